/*
 * Carries what a player has learned of the guild skills, and the requests to learn more or to
 * reset a profession. All three replies spread `learned`, so the client can refresh its skills
 * from whichever arrives.
 */
import { list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** How far a player has learned one of the skills of a profession. */
export class GuildSkill_GuildSkill_S2C extends Message({ professionType: uint32, type: uint32, level: uint32 }) {}
const learned = { skills: list(() => GuildSkill_GuildSkill_S2C), /** Resets today. */ resetTimes: uint32 };

export class GetGuildSkillInfo_GuildSkill_C2S extends Message({}) {}
export class GetGuildSkillInfoR_GuildSkill_S2C extends Message({ err: uint32, ...learned }) {}
/**
 * `professionType` and `type` together pick the skill, as in `GuildSkill_GuildSkill_S2C`; a reset
 * names the profession alone.
 */
export class LearnGuildSkill_GuildSkill_C2S extends Message({ professionType: uint32, type: uint32, levels: uint32 }) {}
export class LearnGuildSkillR_GuildSkill_S2C extends Message({ err: uint32, ...learned, clientCost: () => SClientCost_GameDef_S2C }) {}
/** Forgets all skills of a profession. */
export class ResetGuildSkill_GuildSkill_C2S extends Message({ professionType: uint32 }) {}
export class ResetGuildSkillR_GuildSkill_S2C extends Message({
  err: uint32,
  ...learned,
  // What the reset takes and what it gives stay apart, not netted against each other.
  clientCost: () => SClientCost_GameDef_S2C,
  clientReward: () => SClientReward_GameDef_S2C,
}) {}
