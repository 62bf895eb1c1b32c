import { bool, int32, int64, list, Message, string, uint32 } from '#client/extension/stream/Message';

/** One entry of a map; the proxies make `Dictionary`s of them. */
export class KeyValue_GameDef_S2C extends Message({ key: uint32, value: int64 }) {}

/** Anything that can be owned, given or paid: see `EEntityType_Common_Enum`. */
export class Entity_GameDef_S2C extends Message({ type: uint32, code: uint32, num: int64 }) {}

export class ModuleBaseInfo_GameDef_S2C extends Message({ moduleId: uint32, values: list(() => KeyValue_GameDef_S2C) }) {}

/** What everybody may know of a player. */
export class BaseInfo_GameDef_S2C extends Message({
  playerId: int64,
  name: string,
  level: uint32,
  fightCap: int64,
  avatar: string,
  frame: string,
  /** The look of the summoner. */
  dermaCode: uint32,
  /** The campaign section that is being fought. */
  riskLayer: uint32,
  /** When the player went offline; 0 while he is online. */
  offlineTime: uint32,
  serverId: uint32,
  /** Set when servers were merged. */
  originalServerId: uint32,
}) {}

export class Skill_GameDef_S2C extends Message({ code: uint32 }) {}

export class Hero_GameDef_S2C extends Message({
  uuid: string,
  code: uint32,
  dermaCode: uint32,
  level: uint32,
  sectionLevel: uint32,
  starLevel: uint32,
  awakeLevel: uint32,
  /** Place in the main formation; 0 outside it. */
  pos: uint32,
  fightCap: int64,
  attr: list(() => KeyValue_GameDef_S2C),
  skillList: list(() => Skill_GameDef_S2C),
  transformLevel: uint32,
  /** In the copies that a saved team keeps: the hero it stands for. */
  originalUuid: string,
  /** How many a reward gives. */
  num: uint32,
}) {}

export class Equip_GameDef_S2C extends Message({
  uuid: string,
  code: uint32,
  level: uint32,
  sectionLevel: uint32,
  /** Who wears it. */
  heroUuid: string,
}) {}

export class MagicalEntryInfo_GameDef_S2C extends Message({ pos: uint32, id: uint32, level: uint32, isShow: bool }) {}
export class Magical_GameDef_S2C extends Message({
  uuid: string,
  code: uint32,
  level: uint32,
  starLevel: uint32,
  heroUuid: string,
  entry: list(() => MagicalEntryInfo_GameDef_S2C),
  /** On the way to the next level. */
  exp: uint32,
  /** Material lies in one heap. */
  num: uint32,
}) {}

export class Rune_GameDef_S2C extends Message({ uuid: string, code: uint32, heroUuid: string, num: int32 }) {}

export class HeroArtifact_GameDef_S2C extends Message({
  uuid: string,
  code: uint32,
  num: int32,
  level: uint32,
  sectionLevel: uint32,
  heroUuid: string,
}) {}

export class SClientReward_GameDef_S2C extends Message({
  items: list(() => Entity_GameDef_S2C),
  heros: list(() => Hero_GameDef_S2C),
  /** The codes of those `items` that stand in for what the player has already. */
  converted: list(uint32),
}) {}

export class SClientCost_GameDef_S2C extends Message({ items: list(() => Entity_GameDef_S2C) }) {}

/** What everybody may know of a guild. */
export class GuildBaseInfo_GameDef_S2C extends Message({
  guildId: int64,
  name: string,
  level: uint32,
  /** `GuildIconLO` and `GuildAvatarLO`: the ground of its emblem, and what stands on it. */
  icon: string,
  avatar: string,
  /** Its members. */
  num: uint32,
  fightCap: int64,
  serverId: uint32,
  /** Set when servers were merged. */
  originalServerId: uint32,
}) {}

/** A fight between two players that both remember. */
export class DuelRecord_GameDef_S2C extends Message({
  attackBaseInfo: () => BaseInfo_GameDef_S2C,
  /** JSON: `rKey` is the side's score after the battle, `pKey` the one before it; ranked matches have `oldLevel`. */
  attackKeyStr: string,
  defenceBaseInfo: () => BaseInfo_GameDef_S2C,
  defenceKeyStr: string,
  /** `EBattleResult_Battle_Enum`, for the attacker. */
  result: uint32,
  /** It can be seen again as long as the record is kept. */
  battleUuid: string,
  time: uint32,
}) {}

/** An entry of the hand book: how many of its stars the player has reached, and of how many he has collected the points. */
export class HandBookPage_GameDef_S2C extends Message({ type: uint32, family: uint32, reached: uint32, claimed: uint32 }, 0) {}
/** Asks for the points of an entry up to that many stars: who asks twice gets them once. */
export class HandBookClaim_GameDef_C2S extends Message({ family: uint32, claimed: uint32 }, 0) {}
/** How every kind's own module asks, and is answered. */
export const HAND_BOOK_CLAIM = { pages: list(() => HandBookClaim_GameDef_C2S) };
export const HAND_BOOK_CLAIMED = { err: uint32, pages: list(() => HandBookPage_GameDef_S2C) };
