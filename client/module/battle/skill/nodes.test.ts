/*
 * Runs small behaviour trees on a Board that writes down what it is told, and compares these notes
 * with the expected order and timing. record builds a node's data, steps the battle results, run
 * queues a parser made from both, and frames moves the world on and counts the notes. World,
 * board, tree and events are made anew before each test, so no notes carry over.
 */
import { BehaviorTree } from '#client/core/behavior_tree/BehaviorTree';
import { BehaviorTreeParserFactory } from '#client/core/behavior_tree/BehaviorTreeParserFactory';
import { Blackboard } from '#client/core/behavior_tree/Blackboard';
import { BehaviorTreeEventType, CompositeType } from '#client/core/behavior_tree/enums';
import { CompositeBtNodeVo, DelayBtNodeVo, type BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { PosUtils } from '#client/core/utils/PosUtils';
import { List } from '#client/extension/basecore/List';
import { logger } from '#client/extension/log/logger';
import { beforeEach, expect, test, vi } from 'vitest';
import '#client/module/battle/skill/nodes';
import { BaseBulletBtNodeParser } from '#client/module/battle/skill/nodes/BaseBulletBtNodeParser';
import { BaseBulletBtNodeVo, EntityEndBtNodeVo, HasSkillEffectVo, PlayActionBtNodeVo, RecordHitBtNodeVo } from '#client/module/battle/skill/records';
import type { SBattleRes_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { BattleCampPosType } from '#client/rules/battle/BattleClientDef';
import { BattleResVo } from '#client/rules/battle/BattleResVo';
import { Node } from '#engine/Node';
import { World } from '#engine/World';

const FRAME = 0.05;

/** Notes what the trees tell it. Fighter 2101 stands on the right and is drawn half as large again. */
class Board extends Blackboard {
  readonly told: unknown[][] = [];
  /**
   * A position of its own for each call, because the parser shifts it and then gives it back to
   * the pool.
   */
  getEntityPos = () => PosUtils.Ins.implXYZ(250, -57, 0);
  getEnitiyScale = () => 1.5;
  getEntityCampPosType = () => BattleCampPosType.Right;
  showRes = (step: BattleResVo, part: number, parts: number) => this.told.push(['hit', step.entityId, part, parts]);
  playAction = (...values: unknown[]) => this.told.push(['action', ...values]);
  startRecordHit = (...values: unknown[]) => this.told.push(['count', ...values]);
  finishRecordHit = () => this.told.push(['counted']);
  onEnitityEndAction = (id: number) => this.told.push(['end', id]);
  focusEntites = (ids: readonly number[]) => this.told.push(['focus', [...ids]]);
}

let world: World;
let board: Board;
let tree: BehaviorTree;
let events: string[];
beforeEach(() => {
  world = new World();
  const node = new Node('battle');
  world.root.addChild(node);
  board = node.addComponent(Board);
  tree = node.addComponent(BehaviorTree);
  events = [];
  tree.addListener(BehaviorTreeEventType.Start, () => events.push('start'), events);
  tree.addListener(BehaviorTreeEventType.Complete, () => events.push('complete'), events);
});

/**
 * A real instance of the class, not a plain object, so that checks by class work and fields not
 * given keep their defaults.
 */
const record = <T extends BaseBtNodeVo>(type: new () => T, fields: Partial<T> = {}): T => Object.assign(new type(), fields);
/**
 * By default effect 1 of skill 30, hence the code 301. Status 0 has no bit set: neither critical
 * nor missed.
 */
const step = (entityId: number, effectId = 301): BattleResVo => new BattleResVo({
  type: 0,
  entityId,
  sourceId: 1101,
  skillId: 30,
  effectId,
  value: 10,
  status: 0,
  life: 90,
  anger: 0,
  shield: 0,
} as SBattleRes_BattleDef_S2C);
const steps = (...targets: number[]): List<BattleResVo> => List.fromValues(targets.map((id) => step(id)));
const run = (data: BaseBtNodeVo, results: List<BattleResVo>): void => tree.add(BehaviorTreeParserFactory.instance.createParser(data, results));

/** What has been told after each frame, for so many frames. */
function frames(count: number): number[] {
  // These are running totals: a number that repeats stands for a frame in which nothing was told.
  return Array.from({ length: count }, () => {
    world.step(FRAME);
    return board.told.length;
  });
}

test('each trigger of a bullet hits at its time, and the node ends after the last', () => {
  // The first trigger waits for 0 seconds and fires in frame 1. Then 0.1 goes down to 0.05, 0 and
  // -0.05, and only a value below zero fires, hence frames 4 and 7. Each trigger tells two notes,
  // one for each target.
  run(record(BaseBulletBtNodeVo, { Triggers: 3, TriggerInterval: 0.1, Duration: 0.1 }), steps(2101, 2102));
  expect(frames(6)).toEqual([2, 2, 2, 4, 4, 4]);
  expect(events).toEqual(['start']);
  // The last trigger falls in frame 7. The node's total of 0.3 has run out by then, but the end is
  // looked at only in a frame with no trigger left, which is frame 8.
  expect(frames(3)).toEqual([6, 6, 6]);
  expect(board.told.map(([, , part, parts]) => `${part}/${parts}`)).toEqual(['1/3', '1/3', '2/3', '2/3', '3/3', '3/3']);
  expect(events).toEqual(['start', 'complete']);
});

test('a skill that repeats itself hits one after the other', () => {
  // The delay uses up frames 1 and 2. An interval of 0.04 is shorter than a frame, and one frame
  // fires one trigger at most, so the three hits come in frames 3, 4 and 5.
  run(record(BaseBulletBtNodeVo, { OneByOne: true, TriggerInterval: 0.04, Delay: 0.1 }), steps(2101, 2103, 2101));
  expect(frames(6)).toEqual([0, 0, 1, 2, 3, 3]);
  expect(board.told.map(([, target]) => target)).toEqual([2101, 2103, 2101]);
});

test('a bullet that is only seen ends at once, and hits nobody', () => {
  // The delay of 1 second plays no part: a node that affects nobody ends before its delay is
  // counted.
  run(record(BaseBulletBtNodeVo, { IsTriggerAffect: false, Delay: 1 }), steps(2101));
  expect(frames(1)).toEqual([0]);
  expect(events).toEqual(['start', 'complete']);
});

test('a hit effect lies before its target, mirrored with it and as large', () => {
  const shown: unknown[] = [];
  // Takes the numbers out of the place at once, since the caller gives it back to the pool right
  // after this call.
  class Parser extends BaseBulletBtNodeParser {
    protected override addHitEffect(...[{ x, y }, ...more]: Parameters<BaseBulletBtNodeParser['addHitEffect']>): void {
      shown.push([x, y, ...more]);
    }
  }
  const parser = new Parser();
  parser.impl(record(BaseBulletBtNodeVo, { EffectOffset: { x: 30, y: 10 }, Rotate: 5, AffectId: 1 }), null);
  parser.setBlackboard(board as never);
  // Only the first passes. The others lack an effect, lack a target, carry effect 2 where 1 is
  // wanted, or are no result at all.
  expect([step(2101), step(2101, 0), step(0), step(2101, 302), null].map((one) => parser.triggerSingleHitEffect(one)))
    .toEqual([true, false, false, false, false]);
  // The offset of 30 and 10 grows by 1.5 to 45 and 15; direction -1 turns the 45 to the left. The
  // last value is undefined because the step names no hit effect of its own.
  expect(shown).toEqual([[250 - 45, -57 + 15, -1, 5, undefined]]);
});

// The step carries 301. Numbers below 10 are compared with its last digit, larger ones with the
// whole code, and in a list one match is enough. The single child leaves one note if it is run.
test.each([['301', 1], ['300,302', 0], ['302,301', 1], ['1', 1], ['2', 0], ['', 1]])('of the effects "%s" %i happened', (skillEffect, count) => {
  const children = [record(RecordHitBtNodeVo)];
  run(record(HasSkillEffectVo, { skillEffect, children }), steps(2101));
  expect(frames(1)).toEqual([count]);
});

test('nodes that need no time follow each other in the same frame; the turn ends in its order', () => {
  const action = record(PlayActionBtNodeVo, { Action: 'gongji', Duration: 0.04 });
  const children = [record(RecordHitBtNodeVo, { IsRecord: true }), action, record(EntityEndBtNodeVo, { entityID: 1105 })];
  run(record(CompositeBtNodeVo, { children }), steps(2101));
  frames(1);
  // All of it fits into one frame. The last two notes have no node of their own here; they follow
  // the end of 1105.
  expect(board.told).toEqual([
    ['count', 1101, 30],
    ['action', 1101, 'gongji', 1, true, 0.05],
    ['end', 1105],
    ['counted'],
    ['focus', []],
  ]);
});

test('trees run in turn, those beside them at once; one that fails ends, too', () => {
  const hit = record(BaseBulletBtNodeVo);
  // Replaces the note-taking field of this one board, so the second tree in the queue fails as it
  // starts its action.
  board.playAction = () => {
    throw new Error('the model is gone');
  };
  const told = vi.spyOn(logger, 'error').mockReturnValue();
  const both = record(CompositeBtNodeVo, { compositeType: CompositeType.Parallel, children: [record(DelayBtNodeVo, { Duration: 0.1 }), hit] });
  run(both, steps(2101));
  run(record(PlayActionBtNodeVo), steps(2102));
  run(hit, steps(2103));
  // Added last and given a single step instead of a list, yet told first: it does not wait for the
  // queue.
  tree.addCmdRun(BehaviorTreeParserFactory.instance.createParser(hit, step(2109)));
  frames(5);
  expect(board.told.map(([, target]) => target)).toEqual([2109, 2101, 2103]);
  // Three trees from the queue and the one beside them: the failed one completes as well, which
  // lets 2103 have its turn.
  expect(events.filter((event) => event === 'complete')).toHaveLength(4);
  expect(told).toHaveBeenCalledOnce();
});
