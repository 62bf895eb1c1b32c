import { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { parserOf } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import type { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { DelayBtNodeVo, type BaseActionBtNodeVo } from '#client/core/behavior_tree/records';

/** Does something once and then lasts as long as its record says. */
export abstract class ActionBtNodeParser<
  Vo extends BaseActionBtNodeVo = BaseActionBtNodeVo,
  Board = Blackboard,
> extends BaseBtNodeParser<Vo, Board> {
  _duration = 0;
  #passed = 0;

  protected override onStart(): void {
    this.#passed = 0;
    this._duration = this._data.Duration;
    this.doActionOnce();
  }

  protected override onUpdate(seconds: number): void {
    this.#passed += seconds;
    if (this.#passed < this._duration) return;
    this.unused = this.#passed - this._duration;
    this.end();
  }

  protected abstract doActionOnce(): void;
}

@parserOf(DelayBtNodeVo)
export class DelayBtNodeParser extends ActionBtNodeParser {
  protected override doActionOnce(): void {}
}
