import { BattleResTypes, type SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import type { ScenePosition } from '#client/rules/battle/BattleClientDef';

/** The part of a step that comes from the player's tap. */
export class BattleUserCmdResVo {
  /** The effect names are those of the active emoji; empty without one. */
  constructor(public touchPos: ScenePosition, public bulletEffect = '', public hitEffect = '') {}
}

/** A step of the battle as the screen plays it. */
export class BattleResVo {
  entityId: number;
  sourceId: number;
  skillId: number;
  effectId: number;
  value: number;
  status: number;
  life: number;
  anger: number;
  shield: number;
  resType: BattleResTypes;
  /** False for a copy that only repeats what was seen. */
  isEventRes = true;
  cmdVo: BattleUserCmdResVo | null = null;
  battleUUID = '';
  /** Only shown: it changes nothing in the battle. */
  isSham = false;
  /** What it leads to, shown together with it. */
  sequel: BattleResVo[] = [];
  /** It has been seen, or made good for. */
  isShown = false;

  constructor(readonly step: SBattleRes_BattleDef_S2C, public resId = -1) {
    this.entityId = step.entityId;
    this.sourceId = step.sourceId;
    this.skillId = step.skillId;
    this.effectId = step.effectId;
    this.value = step.value;
    this.status = step.status;
    this.life = step.life;
    this.anger = step.anger;
    this.shield = step.shield;
    this.resType = step.type ?? BattleResTypes.Effect;
  }

  clone(): BattleResVo {
    return Object.assign(new BattleResVo(this.step, this.resId), this, { sequel: [], isShown: false });
  }
}
