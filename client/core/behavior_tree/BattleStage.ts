import type { Position } from '#client/core/utils/PosUtils';
import type { EffectManager } from '#client/module/battle/skill/EffectManager';
import type { BattleCampPosType, ScenePosition } from '#client/rules/battle/BattleClientDef';
import type { BattleData } from '#client/rules/battle/BattleData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import type { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';
import type { Node } from '#engine/Node';

/**
 * What skill trees find on the stage of a battle, and what they let happen there. Positions are those of the scene: design
 * units, y up. Whoever asks for an entity that isn't there gets its place in the layout, and what it should do is left out.
 */
export interface BattleStage {
  readonly battleData: BattleData;

  // --- who stands where
  getBattleRound(): number;
  getEntityData(entityId: number): BattleEntityData | null;
  /** Where it is now, and where it stands when it does nothing. Without `out` the vector is a pooled one (`PosUtils`). */
  getEntityPos(entityId: number, out?: Position): Position;
  getEntityInitPos(entityId: number, out?: Position): Position;
  /** The x nearest to this place where it hides nobody's face. */
  roomFor(entityId: number, x: number, y: number): number;
  /** The size at which it is drawn: offsets at its body are multiplied with it. */
  getEnitiyScale(entityId: number): number;
  getEntityCampPosType(entityId: number): BattleCampPosType;
  getSceneBgPos(): ScenePosition | null;
  /** Play speed. `BehaviorTree.timeScale` has it already: nodes get seconds of battle time. */
  getTimeScale(): number;
  /** Where effects go, and who puts them there and takes them away. */
  getLayer(layer: EffectLayerBtType): Node;
  effectMgr: EffectManager | null;

  // --- fighters
  /** Its turn begins: it stands before the others from now on. At the end of its turn it runs home by itself. */
  onEnitityBeiginAction(entityId: number): void;
  onEnitityEndAction(entityId: number): void;
  /** Puts it elsewhere for this frame; a motion calls this again and again. */
  setEntityPos(entityId: number, x: number, y: number): void;
  playAction(entityId: number, action: string, timeScale: number, isReset: boolean, mix: number): void;
  /** Pushes it away from its front and up; it comes back by itself. Calls during a push are left out. */
  pushEntity(entityId: number, back: number, up: number): void;
  /**
   * The blow lands: number, flinch, life bar, buffs, fall, sound, and all that the step leads to. With several parts the
   * number comes in so many pieces. A step that no node shows is shown when its tree is complete.
   */
  showRes(step: BattleResVo, part?: number, parts?: number): void;

  // --- around them
  startRecordHit(entityId: number, skillId: number): void;
  finishRecordHit(): void;
  /** `targets`: whom the skill reaches. */
  yellSkill(entityId: number, skillId: number, targets?: readonly number[]): void;
  playSound(name: string): void;
  setScenePos(position: ScenePosition): void;
  shakeCamera(seconds: number, distance: number, times: number, lastDistance: number): void;
  /** The camera looks at all of them alike. */
  focusEntites(entityIds: readonly number[]): void;
  playCameraAnimation(): void;
}
