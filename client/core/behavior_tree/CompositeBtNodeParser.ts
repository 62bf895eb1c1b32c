import { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { BehaviorTreeParserFactory, parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import type { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { CompositeType, ParallelResultBtType } from '#client/core/behavior_tree/enums';
import { CompositeBtNodeVo, type BaseBtNodeVo } from '#client/core/behavior_tree/records';
import type { List } from '#client/extension/basecore/List';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** Runs its children one after the other, or all at once. */
@parserOf(CompositeBtNodeVo)
export class CompositeBtNodeParser<
  Vo extends CompositeBtNodeVo = CompositeBtNodeVo,
  Board = Blackboard,
> extends BaseBtNodeParser<Vo, Board> {
  readonly children: BaseBtNodeParser<BaseBtNodeVo, any>[] = [];
  #next = 0;

  override impl(data: Vo, results: List<BattleResVo> | null): void {
    super.impl(data, results);
    this.#next = 0;
    for (const child of data.children) this.children.push(BehaviorTreeParserFactory.instance.createParser(child, results));
  }

  override setBlackboard(blackboard: Board): void {
    super.setBlackboard(blackboard);
    for (const child of this.children) child.setBlackboard(blackboard);
  }

  protected override onUpdate(seconds: number): void {
    if (this._data.compositeType === CompositeType.Parallel) this.#runAll(seconds);
    else this.#runInTurn(seconds);
  }

  #runAll(seconds: number): void {
    let running = 0;
    for (const child of this.children) {
      child.update(seconds);
      if (!child.isComplete) running++;
    }
    const enough = this._data.resultType === ParallelResultBtType.Once ? this.children.length - 1 : 0;
    if (running <= enough) this.end();
  }

  #runInTurn(seconds: number): void {
    let rest = seconds;
    for (; this.#next < this.children.length; this.#next++) {
      const child = this.children[this.#next]!;
      child.update(rest);
      if (!child.isComplete) return;
      rest = child.unused;
    }
    this.unused = rest;
    this.end();
  }

  protected override onDestory(): void {
    for (const child of this.children) BehaviorTreeParserFactory.instance.recover(child);
    this.children.length = 0;
  }
}
