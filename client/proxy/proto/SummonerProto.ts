import { list, Message, uint32 } from '#client/extension/stream/Message';
import { SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** The player's own character. */
export class SummonerInfo_Summoner_S2C extends Message({
  level: uint32,
  sectionLevel: uint32,
  /** The skin that is worn; 0 for the own look. */
  dermaCode: uint32,
  /** The last node of the destiny path that is activated. */
  destiny: uint32,
  /** In the order in which they are cast. */
  battleSkills: list(uint32),
  /** The activated ones, beside the look that everybody starts with. */
  skins: list(uint32),
}) {}

export class GetSummonerInfo_Summoner_C2S extends Message({}) {}
export class GetSummonerInfoR_Summoner_S2C extends Message({ err: uint32, info: () => SummonerInfo_Summoner_S2C }) {}
export class SummonerUpGrade_Summoner_C2S extends Message({}) {}
export class SummonerUpGradeR_Summoner_S2C extends Message({
  err: uint32,
  info: () => SummonerInfo_Summoner_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class SummonerUpSection_Summoner_C2S extends Message({}) {}
export class SummonerUpSectionR_Summoner_S2C extends Message({
  err: uint32,
  info: () => SummonerInfo_Summoner_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
/** The nodes are activated one after the other. */
export class ActivateDestiny_Summoner_C2S extends Message({ id: uint32 }) {}
export class ActivateDestinyR_Summoner_S2C extends Message({
  err: uint32,
  info: () => SummonerInfo_Summoner_S2C,
  clientCost: () => SClientCost_GameDef_S2C,
}) {}
export class SetBattleSkills_Summoner_C2S extends Message({ battleSkills: list(uint32) }) {}
export class SetBattleSkillsR_Summoner_S2C extends Message({ err: uint32, info: () => SummonerInfo_Summoner_S2C }) {}

/** Something else than its own module has changed the summoner. */
export class SummonerInfoP_Summoner_S2C extends Message({ info: () => SummonerInfo_Summoner_S2C }) {}
