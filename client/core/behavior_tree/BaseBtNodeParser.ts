import type { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { BtParserStatusType } from '#client/core/behavior_tree/enums';
import type { BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { List } from '#client/extension/basecore/List';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

const NO_RESULTS = new List<BattleResVo>();

/** A running node. The factory makes it from its record, and uses it again when it has ended. */
export abstract class BaseBtNodeParser<Vo extends BaseBtNodeVo = BaseBtNodeVo, Board = Blackboard> {
  _data!: Vo;
  /** The steps of the battle that the tree replays. */
  _skillVoList = NO_RESULTS;
  _status = BtParserStatusType.Ready;
  blackboard: Board | null = null;
  /** Seconds of its last frame that it didn't need: the next node begins with them. */
  unused = 0;

  /** For another use. */
  impl(data: Vo, results: List<BattleResVo> | null): void {
    this._data = data;
    this._skillVoList = results ?? NO_RESULTS;
    this._status = BtParserStatusType.Ready;
    this.blackboard = null;
  }

  /** Composites pass it on to their children. */
  setBlackboard(blackboard: Board): void {
    this.blackboard = blackboard;
  }

  get isRunning(): boolean {
    return this._status === BtParserStatusType.Running;
  }

  get isComplete(): boolean {
    return this._status === BtParserStatusType.Complete;
  }

  update(seconds: number): void {
    if (this._status === BtParserStatusType.Ready) {
      this._status = BtParserStatusType.Running;
      this.onStart();
    }
    this.unused = this.isComplete ? seconds : 0;
    if (this.isRunning) this.onUpdate(seconds);
  }

  /** Done, or no longer wanted. */
  end(): void {
    if (this.isComplete) return;
    this._status = BtParserStatusType.Complete;
    this.onDestory();
  }

  protected onStart(): void {}
  protected abstract onUpdate(seconds: number): void;
  /** Cleans up. Runs once, also for a node that never started. */
  protected onDestory(): void {}
}
