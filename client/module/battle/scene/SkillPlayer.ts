import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import type { BaseBtNodeParser } from '#client/core/behavior_tree/BaseBtNodeParser';
import type { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { BehaviorTreeEventType } from '#client/core/behavior_tree/enums';
import type { BattleBlackboard } from '#client/module/battle/scene/BattleBlackboard';
import { BattleBuilderContext } from '#client/module/battle/skill/BattleBuilderContext';
import { BattleBuilderMgr } from '#client/module/battle/skill/BattleBuilderMgr';
import { BattleResTypes } from '#client/proxy/proto/BattleDefProto';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';

/** Has the trees of skills play what happened in a battle, and knows when all of it was seen. */
export class SkillPlayer {
  readonly context = new BattleBuilderContext();
  /** Trees of the action that is seen, running or still to run. */
  readonly #running = new Set<BaseBtNodeParser>();
  /** Shots of the tap attacker on their way. */
  readonly #shots = new Map<BaseBtNodeParser, BattleResVo>();

  constructor(
    private readonly tree: BehaviorTree,
    private readonly board: BattleBlackboard,
  ) {
    tree.addListener(BehaviorTreeEventType.Start, this.#starts, this);
    tree.addListener(BehaviorTreeEventType.Complete, this.#done, this);
  }

  get isBusy(): boolean {
    return this.#running.size > 0 || this.#shots.size > 0;
  }

  play(results: readonly BattleResVo[]): void {
    // The simulation is ahead where attackers follow each other quickly: they are seen side by side.
    const beside = [...this.#running].some(({ _skillVoList }) => _skillVoList.some(({ isShown }) => !isShown));
    const following = results.filter((result) => !this.#followsShot(result));
    for (const parser of BattleBuilderMgr.getInstance.buildResults(following, this.context)) {
      this.#running.add(parser);
      if (beside) this.tree.addSyncRun(parser);
      else this.tree.add(parser);
    }
  }

  /** A tap of the player, or a shot of his turret. */
  playShot(result: BattleResVo): void {
    const parser = BattleBuilderMgr.getInstance.buildWithSingleCommand(result, this.board.getBattleRound(), this.context);
    if (!parser) return;
    if (!result.isSham) this.#shots.set(parser, result);
    this.tree.addCmdRun(parser);
  }

  clear(): void {
    this.tree.clear();
    this.#running.clear();
    this.#shots.clear();
  }

  /** What a shot leads to waits until it has landed. */
  #followsShot(result: BattleResVo): boolean {
    if (!this.#shots.size || result.resType === BattleResTypes.Effect) return false;
    const shot = [...this.#shots.values()].findLast(({ entityId, isShown }) => entityId === result.entityId && !isShown);
    shot?.sequel.push(result);
    return shot !== undefined;
  }

  #starts(_type: BehaviorTreeEventType, [parser]: any[]): void {
    const actor = actorOf(parser);
    if (actor) this.board.beginTurn(actor);
  }

  /** What its nodes have left out is made good for. */
  #done(_type: BehaviorTreeEventType, [parser]: any[]): void {
    this.#running.delete(parser);
    this.#shots.delete(parser);
    for (const step of parser._skillVoList) this.board.showRes(step);
    const actor = actorOf(parser);
    if (actor) this.board.endTurn(actor);
  }
}

/** Whose turn a tree shows; 0 for passive skills and all that happens by itself. */
function actorOf({ _skillVoList: [step] }: BaseBtNodeParser): number {
  const action = SkillBaseLO.get(step?.skillId ?? 0)?.action;
  return action ? step!.sourceId : 0;
}
