import { defineModule } from '#client/extension/stream/defineModule';
import {
  GuildTranscriptInfo_GuildTranscript_S2C, KillInfo_GuildTranscript_S2C, GuildTranscriptDetail_GuildTranscript_S2C,
  GuildTranscriptP_GuildTranscript_S2C, GetGuildTranscriptInfo_GuildTranscript_C2S,
  GetGuildTranscriptInfoR_GuildTranscript_S2C, GetGuildTranscriptDetailInfo_GuildTranscript_C2S,
  GetGuildTranscriptDetailInfoR_GuildTranscript_S2C, ChallengeGuildTranscript_GuildTranscript_C2S,
  ChallengeGuildTranscriptR_GuildTranscript_S2C,
} from '#client/proxy/proto/GuildTranscriptProto';

export const GuildTranscriptDefine = defineModule(106, {
  GuildTranscriptInfo_GuildTranscript_S2C,
  KillInfo_GuildTranscript_S2C,
  GuildTranscriptDetail_GuildTranscript_S2C,
  GuildTranscriptP_GuildTranscript_S2C,
  GetGuildTranscriptInfo_GuildTranscript_C2S,
  GetGuildTranscriptInfoR_GuildTranscript_S2C,
  GetGuildTranscriptDetailInfo_GuildTranscript_C2S,
  GetGuildTranscriptDetailInfoR_GuildTranscript_S2C,
  ChallengeGuildTranscript_GuildTranscript_C2S,
  ChallengeGuildTranscriptR_GuildTranscript_S2C,
});
