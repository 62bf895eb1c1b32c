/*
 * Plays seeded random battles on a stage, frame by frame, and compares what the scene shows with
 * what the battle's record says. `watch` drives the world until the scene reports its end, and
 * gives the time that passed on stage. `compareSteps` wraps the blackboard's `showRes`, so it has
 * to be called before `watch` starts the battle. One stage serves all battles of a test, which is
 * why listeners and the wrapper must be gone before the next one begins.
 */
import { GameLabel } from '#client/extension/display/GameLabel';
import type { BattleMain } from '#client/module/battle/scene/BattleMain';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleEntityType, BattleEnterSceneType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { seeded } from '#client/rules/random';
import { World } from '#engine/World';
import { openStage } from '#tests/battleStage';
import { battleOf, everybody, newBattle, randomTeam } from '#tests/randomBattles';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';

/** `BATTLES=200 npx vitest run scene` plays more of them. */
const BATTLES = Number(process.env.BATTLES ?? 8);
const FRAME = 1 / 30;
/**
 * In seconds of the stage: after about 18000 frames a battle counts as one that never ends.
 */
const LONGEST = 600;

beforeAll(loadContent);
let world: World;
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  world = new World();
});

/** Gives the seconds that it took on screen. */
async function watch(main: BattleMain, battle: BattleVo, skipAt = Infinity): Promise<number> {
  let ended = false;
  const end = (): void => void (ended = true);
  main.node.on(BattleStateEvents.End, end);
  main.procressBattle(battle);
  main.enterScene(battle, BattleEnterSceneType.LeftMove_RightMove);
  let frames = 0;
  for (; !ended && frames * FRAME < LONGEST; frames++) {
    // The default of Infinity is never reached, so such a battle is seen in full.
    if (frames === skipAt) main.skip();
    world.step(FRAME);
    // The world steps synchronously. Without this pause, promises would get no chance to go on
    // between the frames.
    if (frames % 20 === 0) await settled();
  }
  // The next battle runs on the same node, where this listener would otherwise stay.
  main.node.off(BattleStateEvents.End, end);
  expect(ended, `${battle.uuid} never ends`).toBe(true);
  return frames * FRAME;
}

/**
 * One who isn't active counts as 0, whatever his record holds, such as a fighter who was never
 * called in.
 */
const livesOf = (main: BattleMain): Record<number, number> =>
  Object.fromEntries(main.entities.map(({ entityId, active, life }) => [entityId, active ? life : 0]));
const livesAtEnd = (battle: BattleVo): Record<number, number> => Object.fromEntries(battle.entityResults.map(({ entityId, life }) => [entityId, life]));

/** Looks after every step whether the screen says what the record says; gives the steps that it saw and the differences. */
function compareSteps(main: BattleMain, battle: BattleVo): { seen: number; wrong: unknown[] } {
  const found = { seen: 0, wrong: [] as unknown[] };
  // The key is the recorded step itself, not a copy: `step.step` below has to be the same object,
  // or no round is found.
  const roundOf = new Map(battle.rounds.flatMap(({ round, steps }) => steps.map((step) => [step, round])));
  const { blackboard } = main;
  const { showRes } = blackboard;
  const roundLabel = main.node.find('lb_round')!.getComponent(GameLabel)!;
  blackboard.showRes = function(step, part, parts) {
    // A step whose number comes in parts passes here several times. Only the call that turns
    // `isShown` to true is compared, so each step counts once.
    const wasShown = step.isShown;
    showRes.call(this, step, part, parts);
    if (wasShown || !step.isShown) return;
    found.seen++;
    // The sum of the defence is built anew from the heroes on stage, to be held against the one
    // that the team keeps.
    const enemies = main.entities.filter(({ camp, active, entityType }) =>
      active && camp === EBattleSide_Battle_Enum.EBattleSideDefence && entityType === BattleEntityType.HERO
    );
    const team = main.teams.find(({ camp }) => camp === EBattleSide_Battle_Enum.EBattleSideDefence)!;
    const { life, _resIndex } = main.entities.find(({ entityId }) => entityId === step.entityId)!;
    // If a later step has already set this fighter's values, his life is rightly newer than this
    // step. Then the step's own value stands on both sides, and the comparison of lives says
    // nothing.
    const said = [team.sumHp, Number(roundLabel.string), _resIndex === step.resId ? life : step.life];
    const recorded = [enemies.reduce((sum, enemy) => sum + enemy.life, 0), roundOf.get(step.step), step.life];
    // As text both lists can be compared at once: the sum of the team, the round and the life,
    // joined by commas.
    if (String(said) !== String(recorded)) found.wrong.push([step.step, said, recorded]);
  };
  // Puts the original back, so that the next battle wraps that one and not the wrapper of this
  // battle.
  main.node.on(BattleStateEvents.End, () => (blackboard.showRes = showRes));
  return found;
}

test('recorded battles play to their end at every speed, and the screen says at each step what the record says', async () => {
  const contenders = everybody();
  const random = seeded(5);
  const main = await openStage(world, 'battle_view');
  // What runs in the world before the first battle is the measure for what may be left after the
  // last.
  const running = world.size;
  const seconds = { 1: 0, 2: 0 };
  for (let seed = 1; seed <= BATTLES; seed++) {
    const battle = battleOf(randomTeam(contenders, random), randomTeam(contenders, random), seed);
    const steps = battle.rounds.reduce((sum, round) => sum + round.steps.length, 0);
    for (const speed of [1, 2] as const) {
      main._speed = speed;
      // Has to wrap `showRes` before `watch` lets the first step happen.
      const found = compareSteps(main, battle);
      seconds[speed] += await watch(main, battle);
      expect(livesOf(main), battle.uuid).toEqual(livesAtEnd(battle));
      expect(found, battle.uuid).toEqual({ seen: steps, wrong: [] });
    }
  }
  // Twice the speed need not halve the time exactly: 100 seconds against 55 give 1.82 and pass,
  // against 60 they give 1.67 and fail.
  expect(seconds[1] / seconds[2]).toBeGreaterThan(1.8);
  // After clearing and one more frame nothing of the battles may still run. Once the view is
  // destroyed, the world and its root have to be empty.
  main.blackboard.clear();
  world.step(FRAME);
  expect(world.size).toBeLessThanOrEqual(running);
  main.node.destroy();
  expect([world.size, world.root.children.length]).toEqual([0, 0]);
});

test('whoever has seen enough sees the end, whenever he asks for it', async () => {
  const contenders = everybody();
  const random = seeded(7);
  const main = await openStage(world, 'battle_view');
  for (let seed = 1; seed <= BATTLES; seed++) {
    const battle = battleOf(randomTeam(contenders, random), randomTeam(contenders, random), seed);
    // Each battle is broken off later than the one before: the first at frame 37, the eighth at
    // frame 296.
    const seconds = await watch(main, battle, seed * 37);
    expect(livesOf(main), battle.uuid).toEqual(livesAtEnd(battle));
    // The end has to come within five seconds of the wish: for the first battle 37 / 30 + 5, about
    // 6.2 seconds.
    expect(seconds).toBeLessThan(seed * 37 * FRAME + 5);
  }
});

test('the client fights a battle as the server would, and never waits in vain', async () => {
  const contenders = everybody();
  const random = seeded(6);
  const main = await openStage(world, 'battle_pve_view');
  const warn = vi.spyOn(console, 'warn');
  for (let seed = 1; seed <= BATTLES; seed++) {
    const [attack, defence] = [randomTeam(contenders, random), randomTeam(contenders, random)];
    const battle = newBattle(attack, defence, seed);
    await watch(main, battle);
    expect(livesOf(main), battle.uuid).toEqual(livesAtEnd(battle));
    // The same teams and the same seed have to give the same lives, whichever of the two ways the
    // battle is fought.
    expect(livesAtEnd(battle)).toEqual(livesAtEnd(battleOf(attack, defence, seed)));
  }
  // Other warnings don't count here; only one with these words fails the test.
  expect(warn.mock.calls.filter(([text]) => String(text).includes('nobody has seen'))).toEqual([]);
});
