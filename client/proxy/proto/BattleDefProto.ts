import { int32, int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, KeyValue_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** What a step of a battle tells. */
export enum BattleResTypes {
  /** A skill effect, or a buff at work. */
  Effect = 0,
  /** An effect that the player caused with a tap. */
  Cmd = 1,
  BuffSet = 2,
  BuffEnd = 3,
  /** A summoned fighter appears, or a beaten one stands up again. */
  Call = 4,
  Beaten = 5,
  /** Life that a blow drains or throws back. */
  Answer = 6,
}

/** One step. Ids are 0 where they mean nothing, as with the source of a buff that ran out. */
export class SBattleRes_BattleDef_S2C extends Message({
  type: uint32,
  /** Whom it happens to. */
  entityId: uint32,
  sourceId: uint32,
  skillId: uint32,
  effectId: uint32,
  /** What really left life and shield, or entered them where the status says `Cure`. */
  value: int64,
  /** Bits by the numbers of `EEffectStatus_Battle_Enum`. */
  status: uint32,
  life: int64,
  anger: int32,
  shield: int64,
  /** The buff that was set, ended or did this. */
  buffId: optional(uint32),
  buffCode: optional(uint32),
  rounds: optional(uint32),
  /** How often the buff lies on the fighter; 0 where it only happens and doesn't stay. */
  overlay: optional(uint32),
}) {}

export class SBattleRound_BattleDef_S2C extends Message({
  round: uint32,
  steps: list(() => SBattleRes_BattleDef_S2C),
}) {}

export class SBattleEntity_BattleDef_S2C extends Message({
  entityId: uint32,
  code: uint32,
  type: uint32,
  level: uint32,
  sectionLevel: uint32,
  life: int64,
  lifeMax: int64,
  anger: int32,
  angerMax: int32,
  /** As the tables store them. */
  attr: list(() => KeyValue_GameDef_S2C),
  ext: string,
  dermaCode: uint32,
  skillIds: list(uint32),
}) {}

export class SBattleTeam_BattleDef_S2C extends Message({
  camp: uint32,
  entities: list(() => SBattleEntity_BattleDef_S2C),
  destiny: optional(() => SBattleEntity_BattleDef_S2C),
  baseInfo: optional(() => BaseInfo_GameDef_S2C),
}) {}

export class SBattleEntityResult_BattleDef_S2C extends Message({
  entityId: uint32,
  life: int64,
  totalHurt: int64,
  totalCure: int64,
  totalInjury: int64,
}) {}

/** A battle from its teams to its end. */
export class SBattle_BattleDef_S2C extends Message({
  uuid: string,
  battleType: uint32,
  seed: uint32,
  maxRound: uint32,
  teams: list(() => SBattleTeam_BattleDef_S2C),
  /** Absent, like all that follows, where the client fights the battle itself. */
  result: optional(uint32),
  rounds: optional(list(() => SBattleRound_BattleDef_S2C)),
  entityResults: optional(list(() => SBattleEntityResult_BattleDef_S2C)),
  clientReward: optional(() => SClientReward_GameDef_S2C),
  /** Of the presentation parameters that the client keeps for this battle. */
  clientKey: string,
}) {}
