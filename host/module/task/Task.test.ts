/*
 * Checks daily tasks, achievements and their boxes through the requests that a client sends. Deeds
 * and experience are booked straight on the server inside `change`, then the replies show what
 * became of them. Each test starts from a fresh player by way of `enter`, so progress does not
 * leak from one to the next.
 */
import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { EExpType_Exp_Enum } from '#client/proxy/proto/ExpProto';
import * as Proto from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { annPlays } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const { TaskSubType_Task_Enum: Deed, TaskType_Task_Enum: List } = Proto;
/**
 * Entries name money by a code counted from 1, while `state.money` counts from 0, hence `DIAMOND -
 * 1` further down.
 */
const [LAST_BOX, EXPERIENCE, DIAMOND] = [5, 5, 3];
const BADGE = 30001001;

beforeAll(loadContent);

/** A player who has passed so many sections. */
async function enter(passed: number) {
  // The argument is the section he stands before, so having passed 3 means being at 4.
  const { server, ann, player } = await annPlays(passed + 1);
  const change = <T>(step: () => T): T => server.game.change(step);
  return { server, ann, player, change };
}

const askDaily = (ann: TestPlayer) => ann.ask(new Proto.GetDailyTask_Task_C2S(), Proto.GetDailyTaskR_Task_S2C);
const takeAll = (ann: TestPlayer, type: Proto.TaskType_Task_Enum) => ann.ask(new Proto.GetTaskAllReward_Task_C2S({ type }), Proto.GetTaskAllRewardR_Task_S2C);
const openBox = (ann: TestPlayer, id: number) => ann.ask(new Proto.ReceieveDailyTaskBoxReward_Task_C2S({ id }), Proto.ReceieveDailyTaskBoxRewardR_Task_S2C);

test.each([
  { passed: 3, stuck: false },
  { passed: 5, stuck: true },
  { passed: 250, stuck: true },
])('after section $passed the last box of the day can be reached, also by whoever is stuck ($stuck)', async ({ passed, stuck }) => {
  const { ann, player, change } = await enter(passed);
  const { tasks } = await askDaily(ann);
  // Somebody who is stuck cannot pass another section, so tasks that ask for it are left out and
  // the remaining ones must yield enough points.
  const possible = tasks.map(({ code }) => TaskLO.get(code)!).filter(({ subType }) => !stuck || subType !== Deed.HangUpSystemPassSection);
  expect(await openBox(ann, LAST_BOX)).toEqual({ err: ErrorCode.NotNow });
  // The login counts by itself.
  change(() => possible.forEach(({ subType, target }) => subType !== Deed.LoginDay && did(player, subType, target!.at(-1))));
  // Points come from taking the rewards, not from finishing the tasks, so this has to precede the
  // box.
  await takeAll(ann, List.Daily);
  // One tap opens all that the points reach.
  expect((await openBox(ann, LAST_BOX)).info.boxes).toEqual([1, 2, 3, 4, LAST_BOX]);
  expect(await openBox(ann, LAST_BOX)).toEqual({ err: ErrorCode.AlreadyDone });
});

test('the same tasks pay more badges to somebody who has come further, and as many diamonds', async () => {
  const paidAfter = async (passed: number) => {
    const { ann, player, change } = await enter(passed);
    // The same deed is booked for both players, so the rewards differ only through the section
    // reached.
    change(() => did(player, Deed.HeroUpGradeTimes, 5));
    const { clientReward } = await takeAll(ann, List.Daily);
    return Object.fromEntries([...clientReward.items].map(({ code, num }) => [code, num]));
  };
  const [early, late] = [await paidAfter(40), await paidAfter(240)];
  // Compares the ratio, not exact amounts, so the reward tables can change a little without
  // breaking the test.
  expect(late[BADGE]! / early[BADGE]!).toBeGreaterThan(3);
  expect(late[DIAMOND]).toBe(early[DIAMOND]);
});

test('tasks come with their feature, count what was done since the day began, and pay once', async () => {
  const { server, ann, player, change } = await enter(3);
  const draws = (tasks: readonly Proto.Task_Task_S2C[]) => tasks.find(({ code }) => TaskLO.get(code)!.subType === Deed.HighGashaponTimes);
  // Done while the feature is still closed. The count is kept all the same, which is why the task
  // shows 1 as soon as it appears.
  change(() => did(player, Deed.HighGashaponTimes));
  expect(draws((await askDaily(ann)).tasks)).toBeUndefined();
  change(() => (player.state.riskLayer = 6));
  const task = draws((await askDaily(ann)).tasks)!;
  expect(task).toMatchObject({ key: 1, isDone: true, isTarget: false });

  const take = () => ann.ask(new Proto.GetTaskReward_Task_C2S({ code: task.code }), Proto.GetTaskRewardR_Task_S2C);
  // Once the reward is taken, `isDone` turns false and `isTarget` true: the first means ready to
  // be taken, the second already taken.
  expect(draws((await take()).tasks)).toMatchObject({ isDone: false, isTarget: true });
  expect(await take()).toEqual({ err: ErrorCode.AlreadyDone });
  expect((await askDaily(ann)).info.points).toBe(10);
  // Moving the clock on by a day starts a new period, which clears the points and the marks of
  // taken tasks.
  await server.game.parts.control.run('clock', { days: 1 });
  const { info, tasks } = await askDaily(ann);
  expect([info.points, draws(tasks)]).toEqual([0, expect.objectContaining({ key: 0, isTarget: false })]);
  // NotNow instead of AlreadyDone shows that yesterday's mark is gone and just the progress is
  // lacking.
  expect(await take()).toEqual({ err: ErrorCode.NotNow });
});

test('an achievement brings the next of its chain, which counts from the very start', async () => {
  const { ann, player, change } = await enter(3);
  change(() => did(player, Deed.HangUpSystemClickTimes, 3000));
  const taps = (tasks: readonly Proto.Task_Task_S2C[]) =>
    tasks.flatMap(({ code, key, isTarget }) => (TaskLO.get(code)!.subType === Deed.HangUpSystemClickTimes ? [[key, isTarget]] : []));
  const { tasks } = await ann.ask(new Proto.GetSecondAchievementTask_Task_C2S(), Proto.GetSecondAchievementTaskR_Task_S2C);
  // The key stops at the goal: 3000 taps are booked, but the first achievement shows its own 500.
  expect(taps(tasks)).toEqual([[500, false]]);
  // One request takes 500 and then 2000, which the first one uncovered. The third shows 3000 and
  // stays open because its goal lies higher.
  expect(taps((await takeAll(ann, List.SecondAchievement)).tasks)).toEqual([[500, true], [2000, true], [3000, false]]);
});

test('whoever reaches the last achievement level gets all that is left in its box', async () => {
  const { ann, player, change } = await enter(3);
  const takeLevel = (level: number) => ann.ask(new Proto.GetSecondAchievementLevelReward_Task_C2S({ level }), Proto.GetSecondAchievementLevelRewardR_Task_S2C);
  const rise = (num: number) => change(() => grant(player, [[EXPERIENCE, EExpType_Exp_Enum.EExpTypeSecondAchievement, num]]));
  expect(await takeLevel(2)).toEqual({ err: ErrorCode.NotNow });
  rise(20);
  // Level 1 counts as taken from the beginning, so the list starts with it.
  expect((await takeLevel(2)).info.levelTargeted).toEqual([1, 2]);
  expect(await takeLevel(2)).toEqual({ err: ErrorCode.AlreadyDone });
  const before = player.state.money[DIAMOND - 1]!;
  // Far more than the levels need, so that he lands on the last one whatever the rows ask for.
  rise(100_000);
  const left = SecondAchievementLevelLO.store.getValues().filter(({ level }) => level > 2).flatMap(({ rewards }) => rewards.triples);
  // Adds up just the diamonds of the levels above 2, since the box of level 2 was paid before
  // `before` was read.
  const diamonds = left.filter(([type, code]) => type === 1 && code === DIAMOND).reduce((sum, [, , num]) => sum + num, 0);
  // No request was sent for these levels: reaching the top has paid them by itself.
  expect(player.state.money[DIAMOND - 1]).toBe(before + diamonds);
});
