/*
 * These tests rebuild heroes on a host whose clock moves only by command, and check levels, costs,
 * break-through times, chosen skills and weekly tasks. `begin` prepares a player and returns
 * helpers that send requests for him. Called again with the same folder, it starts a host on the
 * saved state, which shows that a break-through outlasts the first one. Elsewhere levels are set
 * directly to reach late stages quickly.
 */
import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import * as Bag from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Task from '#client/proxy/proto/TaskProto';
import * as Proto from '#client/proxy/proto/TransformHeroProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { buffsOfStage } from '#client/rules/heroTransform';
import { grant, itemsOf } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { findBattle } from '#host/module/battle/battles';
import { heroesOf, uuidOfHero } from '#host/module/hero/heroes';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { stateFolder } from '#tests/hostParts';
import { settled } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const [DOG, PIG] = [41004001, 41004701];
const [DOG_CHIP, BATTERY, HOURGLASS] = [30100040, 30001011, 30001012];

beforeAll(loadContent);

/** Somebody who has come far enough, with a dog, a pig and all they need. */
async function begin(folder = stateFolder()) {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN, folder);
  const belongings = [[2, DOG, 1], [2, PIG, 1], [3, BATTERY, 100], [3, DOG_CHIP, 200], [3, HOURGLASS, 5]] as const;
  // On a folder that has been used the player already has his heroes, and a second grant would
  // spoil the counts of materials.
  if (!heroesOf(player).size) server.game.change(() => grant(player, belongings));
  const uuid = (code: number) => uuidOfHero(player, code);
  // `transformLevel` is the level from which the hero starts, as the client knows it, not the one
  // he is to reach.
  const step = (transformLevel: number, code = DOG) =>
    ann.ask(new Proto.TransformHero_TransformHero_C2S({ uuid: uuid(code), transformLevel }), Proto.TransformHeroR_TransformHero_S2C);
  const choose = (section: number, buff: number) =>
    ann.ask(new Proto.ChooseTransformBuff_TransformHero_C2S({ uuid: uuid(DOG), section, buff }), Proto.ChooseTransformBuffR_TransformHero_S2C);
  // `dog` is a function, so that each use reads the hero as he is at that moment.
  return { server, ann, player, uuid, step, choose, dog: () => heroesOf(player).get(uuid(DOG))! };
}

test('a stage is five batteries and a break-through, which ends by the clock of the host, also while it is off', async () => {
  const folder = stateFolder();
  const first = await begin(folder);
  for (let level = 0; level < 5; level++) await first.step(level);
  // The steps from level 0 to 5 cost one battery each, which leaves 95 of 100.
  expect(itemsOf(first.player)[BATTERY]).toBe(95);
  // The dog stands at 5 by now, so a request from level 4 is out of date.
  expect(await first.step(4)).toEqual({ err: ErrorCode.AlreadyDone });
  const { transformInfo } = await first.step(5);
  // The table is read by the level to be reached: the step from 5 to 6 takes its time and chips
  // from entry 6.
  const { time, chips } = HeroTransformLO.get(6)!;
  const buffs = buffsOfStage(1);
  // The level stays 5 while the break-through runs; only the end time is set. The chips are paid
  // at the start.
  expect(transformInfo).toMatchObject({ transformLevel: 5, endDt: first.server.game.clock.now + time });
  expect(itemsOf(first.player)[DOG_CHIP]).toBe(200 - chips);
  // Nobody else fits in.
  expect(await first.step(0, PIG)).toEqual({ err: ErrorCode.NotNow });
  // The skill itself is right, but stage 1 isn't complete before level 6.
  expect(await first.choose(1, buffs[0]!)).toEqual({ err: ErrorCode.NotNow });

  // From here on everything runs on the second host, which has to know the running break-through
  // from the saved state.
  const { server, player, step, choose, dog } = await begin(folder);
  const power = player.state.fightCap;
  // Moves the clock exactly to the end; the tick then lets the scheduled break-through happen.
  await server.game.parts.control.run('clock', { seconds: time });
  server.game.tick(Infinity);
  expect([dog().transformLevel, player.state.fightCap > power]).toEqual([6, true]);

  // A skill of stage 2 is no choice for stage 1, and this is checked before anything else about
  // the stage.
  expect(await choose(1, buffsOfStage(2)[0]!)).toEqual({ err: ErrorCode.BadValue });
  const unskilled = player.state.fightCap;
  expect([...(await choose(1, buffs[1]!)).transformInfo.buffs]).toEqual([buffs[1]]);
  expect(player.state.fightCap).toBeGreaterThan(unskilled);
  // The other skill would be valid too, but the stage already has its choice.
  expect(await choose(1, buffs[0]!)).toEqual({ err: ErrorCode.AlreadyDone });
  const { uuid } = (await server.game.parts.control.run('battle', { account: 'ann', mode: Module.Champion, defence: ['42000101'] })) as { uuid: string };
  expect(findBattle(server.game, uuid)!.rounds!.flatMap(({ steps }) => steps.map(({ skillId }) => skillId))).toContain(buffs[1]);
  // The finished break-through has freed the cabin, so the pig can start although the dog has
  // further stages to go. An ordinary step raises the level at once.
  expect((await step(0, PIG)).hero).toMatchObject({ transformLevel: 1 });
});

test('who is done comes out once more, also while somebody else is inside', async () => {
  const { server, ann, uuid, step, dog } = await begin();
  const finish = (code: number) => ann.ask(new Proto.FinishTransformHero_TransformHero_C2S({ uuid: uuid(code) }), Proto.FinishTransformHeroR_TransformHero_S2C);
  // Level 30 has no next step, which is what `FinishTransformHero` asks for.
  server.game.change(() => (dog().transformLevel = 30));
  await step(0, PIG);
  // The pig took the dog's place in the cabin, yet the dog can still be shown. The last
  // expectation checks that this doesn't put the pig out.
  expect((await finish(DOG)).hero).toMatchObject({ transformLevel: 30 });
  // The pig is at level 1 and has steps left.
  expect(await finish(PIG)).toEqual({ err: ErrorCode.NotNow });
  const { transformInfo } = await ann.ask(new Proto.GetTransformingHeroInfo_TransformHero_C2S({}), Proto.GetTransformingHeroInfoR_TransformHero_S2C);
  expect(transformInfo!.uuid).toBe(uuid(PIG));
});

test('hourglasses and advertisements shorten a break-through, and are not lost when none runs', async () => {
  const { server, ann, player, step, dog } = await begin();
  const turn = (num: number) => ann.ask(new Bag.UseProp_Bag_C2S({ code: HOURGLASS, num }), Bag.UsePropR_Bag_S2C);
  const watch = () => ann.ask(new Proto.ReduceTransformingTimeByAD_TransformHero_C2S(), Proto.ReduceTransformingTimeByADR_TransformHero_S2C);
  // Keeps only the pushes about the cabin, in the order in which they came.
  const told = () => ann.pushes.flatMap((push) => (push instanceof Proto.TransformHeroP_TransformHero_S2C ? [push.transformInfo] : []));
  expect([await turn(1), await watch()]).toEqual([{ err: ErrorCode.NotNow }, { err: ErrorCode.NotNow }]);
  // The refused use took no hourglass.
  expect(itemsOf(player)[HOURGLASS]).toBe(5);

  // Level 17 is set directly because the step to 18 is a break-through.
  server.game.change(() => (dog().transformLevel = 17));
  await step(17);
  await turn(1);
  for (let times = 0; times < 4; times++) await watch();
  // One push for the hourglass and one for each of four advertisements. Each advertisement takes
  // 1800 seconds, so 7200 falls to 0 in four steps.
  expect(told().map(({ endDt }) => endDt - server.game.clock.now)).toEqual([7200, 5400, 3600, 1800, 0]);
  server.game.tick(Infinity);
  await settled();
  // The end itself sends one more push, with the new level and `endDt` 0. `adTimes` is 4 and not
  // 5, as the refused attempt at the beginning didn't count.
  expect([dog().transformLevel, told().at(-1)]).toMatchObject([18, { transformLevel: 18, endDt: 0, adTimes: 4 }]);
});

test('batteries are earned with tasks, anew each week', async () => {
  const { server, ann, player } = await begin();
  // The codes of the tasks that are done and whose reward hasn't been taken yet.
  const due = async () => {
    const { tasks } = await ann.ask(new Proto.GetTransformHeroInfo_TransformHero_C2S(), Proto.GetTransformHeroInfoR_TransformHero_S2C);
    return tasks.filter(({ isDone }) => isDone).map(({ code }) => code);
  };
  const take = (code: number) => ann.ask(new Task.GetTaskReward_Task_C2S({ code }), Task.GetTaskRewardR_Task_S2C);
  const train = () => server.game.change(() => did(player, Task.TaskSubType_Task_Enum.HeroUpGradeTimes, 30));
  train();
  const [code, ...others] = await due();
  // The training completes exactly one task.
  expect([code! > 0, others]).toEqual([true, []]);
  const before = itemsOf(player)[BATTERY]!;
  await take(code!);
  // The elements are evaluated in order: the batteries have grown, a second taking is refused, and
  // nothing is due any more.
  expect([itemsOf(player)[BATTERY]! > before, await take(code!), await due()]).toEqual([true, { err: ErrorCode.AlreadyDone }, []]);
  await server.game.parts.control.run('clock', { days: 7 });
  // After a week the old progress no longer counts; the same training makes the same task due
  // again.
  expect(await due()).toEqual([]);
  train();
  expect(await due()).toEqual([code]);
});
