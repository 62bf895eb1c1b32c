import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyTickets_ServerArena_C2S, BuyTicketsR_ServerArena_S2C, Challenge_ServerArena_C2S, ChallengeR_ServerArena_S2C,
  GetBattleRecords_ServerArena_C2S, GetBattleRecordsR_ServerArena_S2C, GetServerArenaInfo_ServerArena_C2S,
  GetServerArenaInfoR_ServerArena_S2C, Refresh_ServerArena_C2S, RefreshR_ServerArena_S2C, ServerArenaExtInfo_ServerArena_S2C,
  ServerArenaInfo_ServerArena_S2C, ServerArenaRival_ServerArena_S2C,
} from '#client/proxy/proto/ServerArenaProto';

export const ServerArenaDefine = defineModule(121, {
  ServerArenaInfo_ServerArena_S2C,
  ServerArenaRival_ServerArena_S2C,
  ServerArenaExtInfo_ServerArena_S2C,
  GetServerArenaInfo_ServerArena_C2S,
  GetServerArenaInfoR_ServerArena_S2C,
  Refresh_ServerArena_C2S,
  RefreshR_ServerArena_S2C,
  Challenge_ServerArena_C2S,
  ChallengeR_ServerArena_S2C,
  GetBattleRecords_ServerArena_C2S,
  GetBattleRecordsR_ServerArena_S2C,
  BuyTickets_ServerArena_C2S,
  BuyTicketsR_ServerArena_S2C,
});
