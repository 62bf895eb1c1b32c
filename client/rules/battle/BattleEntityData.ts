import type { AvatarLO } from '#client/config/lo/AvatarLO';
import { List } from '#client/extension/basecore/List';
import { BattleEntityType_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { Attributes } from '#client/rules/battle/attributes';
import {
  BATTLE_NORMAL_SCALE,
  BattleCampPosType,
  BattleEntityType,
  BattleExpressionDyingType,
  BattleUpdateFlowFlag,
  type ScenePosition,
} from '#client/rules/battle/BattleClientDef';
import type { BuffData } from '#client/rules/battle/BuffData';

/** A combatant of the scene. */
export class BattleEntityData {
  entityType = BattleEntityType.HERO;
  entityId = 0;
  /** Of a hero, a monster or a turret. */
  code = 0;
  playerId = 0;
  camp = EBattleSide_Battle_Enum.EBattleSideAttack;
  campPosType = BattleCampPosType.Left;
  type = BattleEntityType_Battle_Enum.Normal;
  level = 1;
  sectionLevel = 0;
  life = 0;
  lifeMax = 0;
  anger = 0;
  angerMax = 0;
  shield = 0;
  attr: Attributes = {};
  ext: unknown = null;
  dermaCode = 0;
  skillLst = new List<number>();
  visible = true;
  /** Takes part: a summoned fighter only does once it was called. */
  active = true;
  /** False for a tap attacker without turret. */
  enable = true;
  scale = BATTLE_NORMAL_SCALE;
  pos: ScenePosition = { x: 0, y: 0, z: 0 };
  initPos: ScenePosition = { x: 0, y: 0, z: 0 };
  /** A `DirectionType`. */
  direction = 1;
  heroRace = 0;
  model = '';
  /** `type` of its look row. */
  skinType = 0;
  isModelMulTex = false;
  modelScale = 1;
  updateFlag = BattleUpdateFlowFlag.ALL;
  _resIndex = 0;
  exitWay: BattleExpressionDyingType | null = null;
  /** Of the tap attacker: its emoji pack, and when its turret runs out. */
  emoji = 0;
  endTime = 0;
  isDead = false;
  buffs: BuffData[] = [];

  showAs(look: AvatarLO | null): void {
    this.model = look?.model ?? '';
    this.skinType = look?.type ?? 0;
    this.isModelMulTex = look?.isMulTex === 1;
    this.modelScale = (look?.size ?? 100) / 100;
  }
}
