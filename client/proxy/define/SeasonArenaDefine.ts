import { defineModule } from '#client/extension/stream/defineModule';
import {
  BuyTickets_SeasonArena_C2S, BuyTicketsR_SeasonArena_S2C, Challenge_SeasonArena_C2S, ChallengeR_SeasonArena_S2C,
  GetBattleRecords_SeasonArena_C2S, GetBattleRecordsR_SeasonArena_S2C, GetSeasonArenaInfo_SeasonArena_C2S,
  GetSeasonArenaInfoR_SeasonArena_S2C, Refresh_SeasonArena_C2S, RefreshR_SeasonArena_S2C, SeasonArenaInfo_SeasonArena_S2C,
  SeasonArenaRival_SeasonArena_S2C, SeasonBattleExtInfo_SeasonArena_S2C,
} from '#client/proxy/proto/SeasonArenaProto';

export const SeasonArenaDefine = defineModule(145, {
  SeasonArenaInfo_SeasonArena_S2C,
  SeasonArenaRival_SeasonArena_S2C,
  SeasonBattleExtInfo_SeasonArena_S2C,
  GetSeasonArenaInfo_SeasonArena_C2S,
  GetSeasonArenaInfoR_SeasonArena_S2C,
  Refresh_SeasonArena_C2S,
  RefreshR_SeasonArena_S2C,
  Challenge_SeasonArena_C2S,
  ChallengeR_SeasonArena_S2C,
  GetBattleRecords_SeasonArena_C2S,
  GetBattleRecordsR_SeasonArena_S2C,
  BuyTickets_SeasonArena_C2S,
  BuyTicketsR_SeasonArena_S2C,
});
