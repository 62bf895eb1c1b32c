import type { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { CompositeBtNodeParser } from '#client/core/behavior_tree/CompositeBtNodeParser';
import type { ConditionBtNodeVo } from '#client/core/behavior_tree/records';

/** Runs its children only where its condition holds when it starts. */
export abstract class ConditionBtNodeParser<
  Vo extends ConditionBtNodeVo = ConditionBtNodeVo,
  Board = Blackboard,
> extends CompositeBtNodeParser<Vo, Board> {
  protected override onStart(): void {
    if (!this.doCondition()) this.end();
  }

  protected abstract doCondition(): boolean;
}
