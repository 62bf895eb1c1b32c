import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { BehaviorTreeEventType } from '#client/core/behavior_tree/enums';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import type { Node } from '#engine/Node';

/** Runs trees, most of them in turn and some beside. Listeners hear `Start` and `Complete`, each with the parser. */
@RefClass
export class BehaviorTree extends ComponentListener {
  /** Carries the blackboard; without it, the tree's own node does. */
  blackboardNode: Node | null = null;
  timeScale = 1;
  readonly #inTurn: BaseBtNodeParser[] = [];
  readonly #beside: BaseBtNodeParser[] = [];

  /** Runs when all that were added before have ended. */
  add(parser: BaseBtNodeParser): void {
    this.#take(parser, this.#inTurn);
  }

  /** What a tap of the player causes is seen at once. */
  addCmdRun(parser: BaseBtNodeParser): void {
    this.#take(parser, this.#beside);
  }

  /** Runs at once, beside the others. */
  addSyncRun(parser: BaseBtNodeParser): void {
    this.#take(parser, this.#beside);
  }

  /** Drops them all, wherever they are, without a word. */
  clear(): void {
    for (const parser of [...this.#inTurn.splice(0), ...this.#beside.splice(0)]) BehaviorTreeParserFactory.instance.recover(parser);
  }

  protected override update(seconds: number): void {
    const passed = seconds * this.timeScale;
    for (let i = this.#beside.length - 1; i >= 0; i--) this.#run(this.#beside[i], this.#beside, passed);
    this.#run(this.#inTurn[0], this.#inTurn, passed);
  }

  protected override onDestroy(): void {
    this.clear();
  }

  #take(parser: BaseBtNodeParser, list: BaseBtNodeParser[]): void {
    const blackboard = (this.blackboardNode ?? this.node).getComponent(Blackboard);
    if (blackboard) parser.setBlackboard(blackboard);
    list.push(parser);
  }

  /** A parser that fails ends as well: the scene waits for it. */
  #run(parser: BaseBtNodeParser | undefined, list: BaseBtNodeParser[], seconds: number): void {
    if (!parser) return;
    if (!parser.isRunning) this.dispatchEvent(BehaviorTreeEventType.Start, parser);
    try {
      parser.update(seconds);
    } catch (error) {
      this.logError(`${parser.constructor.name} failed`, error);
      parser.end();
    }
    // It may have cleared the tree.
    const at = parser.isComplete ? list.indexOf(parser) : -1;
    if (at < 0) return;
    list.splice(at, 1);
    this.dispatchEvent(BehaviorTreeEventType.Complete, parser);
    BehaviorTreeParserFactory.instance.recover(parser);
  }
}
