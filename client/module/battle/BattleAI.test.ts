import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { BattleAI } from '#client/module/battle/BattleAI';
import { EAttrType_Battle_Enum, EBattleResult_Battle_Enum, EBuffType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleAgency } from '#client/rules/battle/BattleAgency';
import { AI_TORCH_ENTITY_ID, BattleAIMode } from '#client/rules/battle/BattleClientDef';
import { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleResVo } from '#client/rules/battle/BattleResVo';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import type { Fighter } from '#client/rules/battle/Fighter';
import { heroAt } from '#client/rules/battle/lineup';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { battleTeam } from '#client/rules/battle/team';
import { Node } from '#engine/Node';
import { World } from '#engine/World';
import { lay } from '#tests/ring';
import { loadContent } from '#tools/content/load';
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';

/** Notes what it is given and plays nothing, unless a test says so. */
class Screen implements BattleAgency {
  taps: BattleResVo[] = [];
  results: BattleResVo[] = [];
  calls: string[] = [];

  pushBattleCmdRes(result: BattleResVo): void {
    this.taps.push(result);
  }
  pushBattleRes(result: BattleResVo): void {
    this.results.push(result);
  }
  pushSyncBattleRes(result: BattleResVo): void {
    this.results.push(result);
  }
  executeRes(): void {
    this.calls.push('execute');
  }
  waitClient(): void {
    this.calls.push('wait');
  }
  startOneRound(round: number): void {
    this.calls.push(`start ${round}`);
  }
  endEndRound(round: number): void {
    this.calls.push(`end ${round}`);
  }
  battleEnd(): void {
    this.calls.push('over');
  }
}

const FRAME = 1 / 60;
const HERE = { x: 100, y: -50, z: 0 };
const { Atk } = EAttrType_Battle_Enum;

beforeAll(loadContent);

let world: World;
let screen: Screen;
let ai: BattleAI;
beforeEach(() => {
  world = new World();
  screen = new Screen();
  const node = new Node('battle');
  world.root.addChild(node);
  ai = node.addComponent(BattleAI);
});
afterEach(() => world.destroy());

function run(seconds: number): void {
  for (let time = 0; time < seconds; time += FRAME) world.step(FRAME);
}

function dummy(life: number): BattleEntityData {
  return Object.assign(new BattleEntityData(), { entityId: 2101, code: 41000989, life, lifeMax: life });
}

/** A battle of taps against one enemy. */
function tapBattle(life: number): void {
  ai.addEntity(dummy(life));
  ai.addEntity(tapAttacker(100));
  ai.init(screen, BattleAIMode.ONLY_TORCH, 'uuid', 3);
  ai.play();
}

const lifeOfEnemy = (): number => ai.world!.entites.getValue(2101)!.life;

test('of two quick taps one hits; after the end a tap is seen and changes nothing', () => {
  tapBattle(200);
  run(0.2);
  ai.attack(HERE);
  run(0.05);
  ai.attack(HERE);
  run(0.2);
  expect(lifeOfEnemy()).toBe(100);
  expect(screen.taps).toMatchObject([{ entityId: 2101, value: 100, isSham: false, cmdVo: { touchPos: HERE } }]);

  ai.attack(HERE);
  run(0.2);
  expect(ai.world).toMatchObject({ isEnd: true, result: EBattleResult_Battle_Enum.EBattleResultWin });
  expect(screen.calls.at(-1)).toBe('over');
  ai.setEmoji(1);
  ai.attack({ x: 7, y: 8, z: 0 });
  const [, real, sham] = screen.taps;
  expect(sham).toMatchObject({ isSham: true, battleUUID: '', cmdVo: { touchPos: { x: 7, y: 8, z: 0 } } });
  expect(sham!.cmdVo!.hitEffect).toBe(SummonerEmojiLO.get(1)!.Strike_effect);
  expect(real).toMatchObject({ isSham: false, battleUUID: 'uuid', cmdVo: { touchPos: HERE, hitEffect: '' } });
  expect(lifeOfEnemy()).toBe(0);
});

test('a battle of taps is lost by the last round, not before', () => {
  tapBattle(1e9);
  run(3);
  expect(screen.calls).toEqual(['start 1']);
  run(8);
  expect(ai.world!.isEnd).toBe(false);
  run(2);
  expect(ai.world).toMatchObject({ isEnd: true, result: EBattleResult_Battle_Enum.EBattleResultLose });
  expect(screen.calls).toEqual(['start 1', 'end 1', 'start 2', 'end 2', 'start 3', 'end 3', 'over']);
});

test('a turret shoots at its own pace, with its own skill now and then; the player strikes beside it', () => {
  ai.addEntity(dummy(1e9));
  ai.addEntity(tapAttacker(100, 1));
  ai.init(screen, BattleAIMode.ONLY_TORCH, '', 3);
  ai.setTorchInterval(0.3);
  ai.autoAttack(true);
  ai.play();
  run(5);
  const skills = screen.taps.splice(0).map(({ skillId }) => skillId);
  expect([1000, 1001].map((id) => skills.filter((skill) => skill === id).length)).toEqual([16, 2]);
  for (let frame = 0; frame < 60; frame++) {
    ai.attack(HERE);
    run(FRAME);
  }
  const own = screen.taps.filter(({ cmdVo }) => cmdVo!.touchPos.x === HERE.x);
  expect(own).toHaveLength(8);
});

/** Two heroes against two, with the player's taps. */
function heroBattle(mode = BattleAIMode.NORMAL): BattleVo {
  const battle = Object.assign(new BattleVo(), { seed: 9, maxRound: 15 });
  const [fox, bear] = [heroAt(41000105, 60), heroAt(41001105, 60)];
  battle.teams.add(battleTeam(1, { 1: bear, 3: fox })).add(battleTeam(2, { 1: bear, 3: fox }));
  battle.aiEntitys.add(tapAttacker(50));
  ai.seed = battle.seed;
  for (const entity of battle.teams.flatMap(({ entities }) => [...entities])) {
    ai.addEntity(Object.assign(new BattleEntityData(), entity, { skillLst: entity.skillIds }));
  }
  ai.addEntity(battle.aiEntitys[0]!);
  ai.init(screen, mode, '', battle.maxRound);
  ai.play();
  return battle;
}

test('where only taps count nobody else acts, but fire burns down', () => {
  heroBattle(BattleAIMode.ONLY_TORCH);
  const [foe, torch] = [2101, AI_TORCH_ENTITY_ID].map((id) => ai.world!.entites.getValue(id)!) as [Fighter, Fighter];
  lay(EBuffType_Battle_Enum.Firing, foe, torch, 200);
  run(13);
  expect(ai.world!.round).toBe(4);
  expect([foe.life, foe.buffs]).toEqual([foe.lifeMax - 20, []]);
  expect(screen.results.filter(({ skillId }) => skillId)).toEqual([]);
});

test('the next fighter waits until the screen has played the last results, or for five seconds', () => {
  heroBattle();
  run(1);
  const actors = (): number[] => [...new Set(screen.results.filter(({ effectId }) => effectId).map(({ sourceId }) => sourceId))];
  const [first] = actors();
  expect(screen.calls.at(-1)).toBe('wait');
  const before = screen.results.length;
  run(1);
  expect(screen.results).toHaveLength(before);
  for (const { resId } of [...screen.results]) ai.finishRes(resId);
  run(0.1);
  expect(screen.results.length).toBeGreaterThan(before);
  const then = screen.results.length;
  run(6);
  expect(screen.results.length).toBeGreaterThan(then);
  expect(first).toBeDefined();
});

test('seed, teams and what the player did repeat a battle', () => {
  const battle = heroBattle();
  ai.setTorchInterval(0.01);
  for (let frame = 0; !ai.world!.isEnd; frame++) {
    if (frame % 3 === 0) ai.attack(HERE);
    if (frame === 10) ai.resetEntityInitAttr(AI_TORCH_ENTITY_ID, Atk, 500);
    for (const { resId } of screen.results.splice(0)) ai.finishRes(resId);
    run(FRAME);
  }
  const played = ai.world!.steps.map((steps) => [...steps]);
  expect(screen.taps.length).toBeGreaterThan(5);
  fight(battle, ai.world!.orders);
  expect(battle.rounds.map(({ steps }) => [...steps])).toEqual(played);
  expect(battle.result).toBe(ai.world!.result);
});
