import { defineModule } from '#client/extension/stream/defineModule';
import {
  GuildSkill_GuildSkill_S2C, GetGuildSkillInfo_GuildSkill_C2S, GetGuildSkillInfoR_GuildSkill_S2C,
  LearnGuildSkill_GuildSkill_C2S, LearnGuildSkillR_GuildSkill_S2C, ResetGuildSkill_GuildSkill_C2S,
  ResetGuildSkillR_GuildSkill_S2C,
} from '#client/proxy/proto/GuildSkillProto';

export const GuildSkillDefine = defineModule(147, {
  GuildSkill_GuildSkill_S2C,
  GetGuildSkillInfo_GuildSkill_C2S,
  GetGuildSkillInfoR_GuildSkill_S2C,
  LearnGuildSkill_GuildSkill_C2S,
  LearnGuildSkillR_GuildSkill_S2C,
  ResetGuildSkill_GuildSkill_C2S,
  ResetGuildSkillR_GuildSkill_S2C,
});
