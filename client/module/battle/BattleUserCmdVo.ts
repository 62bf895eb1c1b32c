import type { BattleUserCmdType, ScenePosition } from '#client/rules/battle/BattleClientDef';

type Arguments = {
  [BattleUserCmdType.TORCH_ATTACK]: { pos: ScenePosition };
  /** `emoji` and `code` (the turret) are 0 for none. */
  [BattleUserCmdType.TORCH_ATTACK_CHANGED]: { entityID: number; attack: number; emoji: number; code: number };
};

/** What the player does while a battle runs. */
export class BattleUserCmdVo<T extends BattleUserCmdType = BattleUserCmdType> {
  constructor(
    readonly type: T,
    readonly args: Arguments[T],
  ) {}

  is<K extends BattleUserCmdType>(type: K): this is BattleUserCmdVo<K> {
    return (this.type as BattleUserCmdType) === type;
  }
}
