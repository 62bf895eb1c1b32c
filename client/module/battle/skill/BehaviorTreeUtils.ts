import type { BattleStage } from '#client/core/behavior_tree/BattleStage';
import { DirectionType } from '#client/core/behavior_tree/enums';
import { BattleCampPosType } from '#client/rules/battle/BattleClientDef';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** Effects of a skill are numbered in its row; the last digit of an effect's code is its number. */
const NUMBERS = 10;

export class BehaviorTreeUtils {
  /** Whether a step's effect is the one meant: 0 means any, below 10 the first, second … of its skill, else a code. */
  static isEffectIDEnabled(_blackboard: BattleStage | null, { effectId }: BattleResVo, wanted: number | string): boolean {
    const id = Number(wanted);
    return id === 0 || id === (id < NUMBERS ? effectId % NUMBERS : effectId);
  }

  static directionOf(blackboard: BattleStage, entityId: number): DirectionType {
    return blackboard.getEntityCampPosType(entityId) === BattleCampPosType.Left ? DirectionType.Front : DirectionType.Back;
  }
}
