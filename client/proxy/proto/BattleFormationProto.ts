import { list, Message, numbered, string, uint32, uint64 } from '#client/extension/stream/Message';
import { Equip_GameDef_S2C, Hero_GameDef_S2C, HeroArtifact_GameDef_S2C, Magical_GameDef_S2C, Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** A saved team: copies of its heroes, and of what they wear in it. */
export class BattleFormationInfo_BattleFormation_S2C extends Message({
  heroList: list(() => Hero_GameDef_S2C),
  equipList: list(() => Equip_GameDef_S2C),
  heroArtifactList: numbered(4, list(() => HeroArtifact_GameDef_S2C)),
  runeList: numbered(8, list(() => Rune_GameDef_S2C)),
  magicalList: list(() => Magical_GameDef_S2C),
  teamId: numbered(11, uint32),
  fightCap: uint64,
  teamName: string,
}) {}
export class BattleFormationHeroInfo_BattleFormation_S2C extends Message({
  heroUuid: string,
  pos: uint32,
  /** The owned hero whose growth it shows. */
  originalHeroUuid: string,
  magicalUuids: list(string),
  heroArtifactUuids: list(string),
  runeUuidInfos: list(() => UuidInfos_BattleFormation_S2C),
}) {}
/** A team as the client wants it. */
export class BattleFormationTeamInfo_BattleFormation_S2C extends Message({
  teamId: uint32,
  heroList: list(() => BattleFormationHeroInfo_BattleFormation_S2C),
}) {}

export class GetBattleFormationInfo_BattleFormation_C2S extends Message({}) {}
export class GetBattleFormationInfoR_BattleFormation_S2C extends Message({
  err: uint32,
  teams: list(() => BattleFormationInfo_BattleFormation_S2C),
  modules: list(() => BattleFormationModuleInfo_BattleFormation_S2C),
}) {}
export class ModifyBattleFormationName_BattleFormation_C2S extends Message({ teamId: uint32, teamName: string }) {}
export class ModifyBattleFormationNameR_BattleFormation_S2C extends Message({ err: uint32 }) {}
export class ModifyBattleFormationTeam_BattleFormation_C2S extends Message({
  team: () => BattleFormationTeamInfo_BattleFormation_S2C,
}) {}
export class ModifyBattleFormationTeamR_BattleFormation_S2C extends Message({
  err: uint32,
  battleFormationInfo: () => BattleFormationInfo_BattleFormation_S2C,
}) {}
export class BattleFormationInfoP_BattleFormation_S2C extends Message({
  battleFormationInfo: () => BattleFormationInfo_BattleFormation_S2C,
}) {}
/** Which team a game mode fights with; 0 for the main formation. */
export class BattleFormationModuleInfo_BattleFormation_S2C extends Message({ moduleId: uint32, teamId: uint32 }) {}
export class ChooseBattleFormationTeam_BattleFormation_C2S extends Message({ moduleId: uint32, teamId: uint32 }) {}
export class ChooseBattleFormationTeamR_BattleFormation_S2C extends Message({
  err: uint32,
  modules: list(() => BattleFormationModuleInfo_BattleFormation_S2C),
}) {}
/** `uuid` takes the first free place of the team. */
export class PutHeroOnByOneKey_BattleFormation_C2S extends Message({ teamId: uint32, uuid: string }) {}
export class PutHeroOnByOneKeyR_BattleFormation_S2C extends Message({
  err: uint32,
  battleFormationInfo: () => BattleFormationInfo_BattleFormation_S2C,
}) {}

export class UuidInfos_BattleFormation_S2C extends Message({ uuids: list(string) }) {}
export class ModuleInfoP_BattleFormation_S2C extends Message({
  modules: list(() => BattleFormationModuleInfo_BattleFormation_S2C),
}) {}
