/*
 * Plays battles on a real stage in simulated time and checks what can be seen: places, shots, the
 * hit counter and damage numbers. Each test opens a view in a fresh world, and time passes only
 * when the world is stepped, so results do not depend on the speed of the machine. Most tests
 * first hand the battle to procressBattle and enterScene and let a second pass before they look;
 * the hit counter test works on the bare stage.
 */
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';
import type { BattleMain } from '#client/module/battle/scene/BattleMain';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { AI_TORCH_ENTITY_ID, BattleAIMode, BattlePosConfigType, BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { creepContender } from '#client/rules/battle/team';
import { World } from '#engine/World';
import { openStage } from '#tests/battleStage';
import { newBattle } from '#tests/randomBattles';
import { loadContent } from '#tools/content/load';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';

const FRAME = 1 / 60;
const DEFENDER = 2105;

beforeAll(loadContent);
let world: World;
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  world = new World();
});
afterEach(() => world.destroy());

const run = (seconds: number): void => {
  // Whole frames only, rounded up: run(0.02) takes two steps.
  for (let time = 0; time < seconds; time += FRAME) world.step(FRAME);
};

/** The player's taps against five that hold out. */
function tapBattle(mode: BattleAIMode, layout = BattlePosConfigType.Normal): BattleVo {
  const tough = creepContender(42000101, 250);
  const battle = newBattle({}, { 1: tough, 5: tough });
  Object.assign(battle, { battleType: EBattleType_Battle_Enum.EBattleTypeHangUpSystem, posConfigType: layout, aiMode: mode });
  // The player's attacker is an entity of its own beside the teams; its strikes arrive under
  // AI_TORCH_ENTITY_ID.
  battle.aiEntitys.add(tapAttacker(100));
  return battle;
}

const placeOf = (main: BattleMain, entityId: number): [number, number] => {
  const { x, y } = main.blackboard.hud.getModel(entityId)!.node;
  return [x, y];
};

test('whoever acts anew on his way home still gets there, unless his skill leads him elsewhere', async () => {
  const main = await openStage(world, 'battle_pve_view');
  const battle = tapBattle(BattleAIMode.NORMAL, BattlePosConfigType.Hangup);
  main.procressBattle(battle);
  main.enterScene(battle);
  run(1);
  const { blackboard } = main;
  // Leaves the defender on his way home with a new action begun. From (0, 0) to (273, -314) it is
  // about 416 units, or 0.28 s at normal pace, so after 0.05 s he is still running.
  const homewards = (): void => {
    blackboard.onEnitityBeiginAction(DEFENDER);
    blackboard.setEntityPos(DEFENDER, 0, 0);
    blackboard.onEnitityEndAction(DEFENDER);
    run(0.05);
    blackboard.onEnitityBeiginAction(DEFENDER);
  };
  homewards();
  run(0.5);
  // Half a second is ample for the rest of the way, and the new action must not have stopped him.
  expect(placeOf(main, DEFENDER)).toEqual([273, -314]);
  homewards();
  // This time he is placed during the run. Were the old run still alive, it would carry him back
  // to (273, -314).
  blackboard.setEntityPos(DEFENDER, 40, -60);
  run(0.5);
  expect(placeOf(main, DEFENDER)).toEqual([40, -60]);
});

test('everybody stands where the layout of the battle wants him', async () => {
  const main = await openStage(world, 'battle_pve_view');
  // Battles follow each other on one stage, so each layout also has to replace the places of the
  // one before.
  const play = (battle: BattleVo): void => {
    main.procressBattle(battle);
    main.enterScene(battle);
    run(1);
  };
  play(tapBattle(BattleAIMode.NORMAL, BattlePosConfigType.Hangup));
  expect([placeOf(main, AI_TORCH_ENTITY_ID), placeOf(main, DEFENDER)]).toEqual([[-230, 150], [273, -314]]);
  play(tapBattle(BattleAIMode.GUIDE));
  expect(placeOf(main, AI_TORCH_ENTITY_ID)).toEqual([-170, -62]);

  const battle = tapBattle(BattleAIMode.NORMAL, BattlePosConfigType.Hangup);
  const playerId = 7;
  vi.spyOn(PlayerModule.Ins, 'playerInfo', 'get').mockReturnValue({ playerId } as PlayerModule['playerInfo']);
  // Now the second team is the player's own, and the same defender is expected on the left, at x =
  // -286 instead of 273.
  battle.teams[1]!.baseInfo = { playerId, name: 'ann' } as BaseInfo_GameDef_S2C;
  play(battle);
  expect(placeOf(main, DEFENDER)).toEqual([-286, -309]);
});

test('a turret makes the battle faster and shoots at its own pace; without it only the taps strike', async () => {
  const battle = tapBattle(BattleAIMode.ONLY_TORCH);
  // Answers alike for whatever code is asked, so the silence after change(0) cannot come from a
  // missing entry.
  vi.spyOn(HangUpTurretLO, 'get').mockReturnValue({ code: 1, speed: 150, frequence: 4, skill: 1001 } as HangUpTurretLO);
  const main = await openStage(world, 'battle_pve_view');
  const shots: number[] = [];
  let time = 0;
  // Shots are only noted with their time and not carried out, so nobody is worn down while they
  // are counted.
  vi.spyOn(main, 'pushBattleCmdRes').mockImplementation(() => void shots.push(time));
  main.procressBattle(battle);
  main.enterScene(battle);
  run(1);
  const change = (code: number): void => BattleUserCmdMgr.Ins.push(new BattleUserCmdVo(
    BattleUserCmdType.TORCH_ATTACK_CHANGED,
    { entityID: AI_TORCH_ENTITY_ID, attack: 100, emoji: 0, code },
  ));
  const watch = (seconds: number): number => {
    shots.length = 0;
    // Advances the shared time, which the spy above reads, and returns only the shots of this span
    // because the list is emptied first.
    for (const end = time + seconds; time < end; time += FRAME) world.step(FRAME);
    return shots.length;
  };
  change(1);
  // Gives the command time to take effect, so the count starts with the turret at work.
  watch(1);
  // 4 s on the clock are 6 s of battle.
  expect([main.timeScale, main.battleAI!._timeScale, watch(4)]).toEqual([1.5, 1.5, 20]);
  change(0);
  watch(0.1);
  expect([main.timeScale, watch(4)]).toEqual([1, 0]);
  const tap = (): void => BattleUserCmdMgr.Ins.push(new BattleUserCmdVo(BattleUserCmdType.TORCH_ATTACK, { pos: { x: 0, y: 0, z: 0 } }));
  tap();
  watch(0.05);
  tap();
  // The length is read before watch empties the list: one shot for the first tap. The second came
  // only 0.05 s later and brings none, not even belatedly.
  expect([shots.length, watch(0.3)]).toEqual([1, 0]);
});

const PLAIN = { crit: false, miss: false };

test('the blows of one skill are counted, cures are not', async () => {
  const { blackboard: { hud } } = await openStage(world, 'battle_view');
  const [hero, skill, foe] = [1101, 410001, 2101];
  const { node } = hud._hitCountBoard!;
  hud.startRecordHit(hero, skill);
  expect(node.opacity).toBe(0);
  // Three blows and one cure. The board shows itself with the first blow and stays in sight
  // through the cure.
  for (const value of [-5, -5, 20, -5]) {
    hud.addDamage(hero, foe, 1, skill, value, PLAIN, false);
    expect(node.opacity).toBe(255);
  }
  // A blow by somebody else during the same record must not count either, so the label stays at 3
  // and not 4.
  hud.addDamage(foe, hero, 1, skill, -5, PLAIN, true);
  expect(hud._hitCountBoard!.hit_label.string).toBe('3');
});

test('quick strikes of the player add up in one number, and throw back whom they hit', async () => {
  const main = await openStage(world, 'battle_pve_view');
  const battle = tapBattle(BattleAIMode.ONLY_TORCH);
  main.procressBattle(battle);
  main.enterScene(battle);
  run(1);
  const { hud } = main.blackboard;
  // The push moves the figure inside the node, so the child is measured and not the fighter's
  // place.
  const figure = hud.getModel(DEFENDER)!.node.find('model')!;
  const strike = (value: number): void => hud.addDamage(AI_TORCH_ENTITY_ID, DEFENDER, 1000, 1000, value, PLAIN, true);
  // Puts the text together from the digit pictures. A source ends in the character's code in
  // hexadecimal: an ending of _35 is 0x35, the digit 5. Inactive digits are no part of the number.
  const numbers = (): string[] =>
    hud.msgLayer.children.filter(({ name }) => name === 'number').map((number) =>
      number.children.filter(({ name, active }) => name === 'digit' && active)
        .map((digit) => String.fromCodePoint(parseInt(digit.getComponent(GameSprite)!.source.split('_').at(-1)!, 16))).join('')
    );
  strike(-57);
  run(0.07);
  expect(figure.x).toBeGreaterThan(10);
  run(0.2);
  strike(-57);
  hud.addDamage(1101, DEFENDER, 1, 410001, -20, PLAIN, true);
  // 57 + 57 = 114 in one number, since the second strike came while the first was still shown. The
  // hero's blow keeps a number of its own.
  expect(numbers()).toEqual(['114', '20']);
  run(2);
  expect(numbers()).toEqual([]);
  strike(-57);
  // After the old number has gone the sum starts anew: 57, not 171.
  expect(numbers()).toEqual(['57']);
});
