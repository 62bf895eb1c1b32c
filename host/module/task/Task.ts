/*
 * Pays players for daily, weekly, fishing and achievement tasks, and for the boxes that their
 * points open. A claim runs through `take`, which marks the task and works out its reward, and
 * then `reward`, which grants it and lists the tasks anew. What was taken, the points and the
 * starting counts live in the state behind `tasksOf`. The day and week hooks reset their part of
 * it, and the deed hook pushes progress to players who are in the game.
 */
import { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { WeekTaskBoxRewardLO } from '#client/config/lo/WeekTaskBoxRewardLO';
import { TaskDefine } from '#client/proxy/define/TaskDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskP_Task_S2C, TaskSubType_Task_Enum as Deed, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grown } from '#client/rules/income';
import { taskRewards } from '#client/rules/task';
import { entriesOf, grant, pay, type Entry } from '#host/game/booking';
import { deedsOf, did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked, isUnlocked } from '#host/game/unlocks';
import { dealOrders, replacementCosts, replaceOrder } from '#host/module/task/fishOrders';
import { newPeriod, tasksOf } from '#host/module/task/taskPoints';
import { dealtTasks, goalOf, isDealt, isDue, progressOf, taskRecord, taskRecords } from '#host/module/task/tasks';

/**
 * Lists whose progress the deed hook sends by itself. Fishing orders are missing because that hook
 * sends them as a whole list.
 */
const SHOWN = [List.Daily, List.Week, List.SecondAchievement];

/** What the player can do today, this week, and on his way. */
export const Task = serverModule(TaskDefine, {
  GetDailyTask: (player) => ({ info: tasksOf(player).day, tasks: taskRecords(player, List.Daily) }),
  GetWeekTask: (player) => ({ info: tasksOf(player).week, tasks: taskRecords(player, List.Week) }),
  GetSecondAchievementTask: (player) => ({ info: tasksOf(player).achievement, tasks: taskRecords(player, List.SecondAchievement) }),

  GetTaskModuleInfo: (player, { type = 0 }) => ({ type, tasks: taskRecords(player, type) }),
  ReplaceFishTask(player, { code = 0 }) {
    demandUnlocked(player, Module.Fishing);
    // An order whose reward was taken keeps its place until the next day and cannot be exchanged
    // for a fresh one.
    demand(!tasksOf(player).taken[code], ErrorCode.AlreadyDone);
    const clientCost = pay(player, replacementCosts());
    replaceOrder(player, code);
    return { clientCost, tasks: taskRecords(player, List.FishDaily) };
  },

  GetTaskReward(player, { code = 0 }) {
    const task = TaskLO.get(code);
    demand(task && isDealt(player, task), ErrorCode.BadValue);
    demand(!tasksOf(player).taken[code], ErrorCode.AlreadyDone);
    demand(isDue(player, task), ErrorCode.NotNow);
    // `take` runs as an argument, before the body of `reward`, so the list in the reply already
    // shows this task as taken.
    return reward(player, task.type, take(player, task));
  },
  // Each round takes what is due, which may uncover the next of a chain: with 3000 taps the goals
  // 500 and 2000 fall in two rounds and the third finds nothing. The loop ends only because a task
  // that was taken is no longer due.
  GetTaskAllReward(player, { type = 0 }) {
    const rewards: Entry[] = [];
    // The next achievement of a chain may have been reached long ago.
    for (let due = dueTasks(player, type); due.length; due = dueTasks(player, type)) rewards.push(...due.flatMap((task) => take(player, task)));
    demand(rewards.length, ErrorCode.NotNow);
    return reward(player, type, addedUp(rewards));
  },

  ReceieveDailyTaskBoxReward: (player, { id }) => openBoxes(player, 'day', DailyTaskBoxRewardLO.store.getValues(), id),
  ReceieveWeekTaskBoxReward: (player, { id }) => openBoxes(player, 'week', WeekTaskBoxRewardLO.store.getValues(), id),
  GetSecondAchievementLevelReward(player, { level = 0 }) {
    const { achievement } = tasksOf(player);
    demandUnlocked(player, Module.Task);
    // The list rises and starts with 1, so its last entry is the highest level taken and is never
    // undefined.
    const taken = achievement.levelTargeted.at(-1)!;
    demand(level > taken, ErrorCode.AlreadyDone);
    demand(level <= achievement.level, ErrorCode.NotNow);
    // Takes the skipped levels along: with 1 taken and 3 asked for, the length is 2 and the rows
    // are 2 and 3.
    const due = Array.from({ length: level - taken }, (_, i) => SecondAchievementLevelLO.get(taken + i + 1)!);
    // Levels have to be added in rising order and before the grant, since addAchievementPoints
    // also goes on from the last entry.
    achievement.levelTargeted.push(...due.map((row) => row.level));
    return { info: achievement, clientReward: grant(player, addedUp(due.flatMap(({ rewards }) => entriesOf(rewards)))) };
  },
  GetTaskInfo: unused,
  GetTaskDone: unused,
  GetTargetTaskInfo: unused,
  GetTargetTaskChapterReward: unused,
}, {
  newWeek(player) {
    begin(player, 'week', List.Week, List.HeroTransform);
  },
  newDay(player) {
    begin(player, 'day', List.Daily, List.FishDaily);
    dealOrders(player);
    // Has to come after `begin`, which copies the counts as the start of the day: a login booked
    // earlier would not count for it.
    did(player, Deed.LoginDay);
  },
  // `before` is the count of this deed before it grew, which tells the tasks it moved from those
  // that were full already.
  deed(player, deed, before) {
    // Whoever is still on his way in asks for all tasks when he is there.
    if (!player.game.sessionOf(player)?.inGame || !isUnlocked(player, Module.Task)) return;
    if (deed === Deed.SucceedFish) player.push(TaskP_Task_S2C, { tasks: taskRecords(player, List.FishDaily) });
    // With a goal of 5, going from 4 to 5 is sent because 4 is below the goal, while going from 5
    // to 6 is not.
    const moved = TaskLO.store.getValues().filter((task) =>
      task.subType === deed && SHOWN.includes(task.type) &&
      !tasksOf(player).taken[task.code] && progressOf(player, task, { [deed]: before }) < goalOf(task) && isDealt(player, task)
    );
    if (moved.length) player.push(TaskP_Task_S2C, { tasks: moved.map((task) => taskRecord(player, task)) });
  },
});

/**
 * Starts a period with no points, no opened boxes and the present counts as its zero. Achievements
 * are left alone, as they count from the very start.
 */
function begin(player: Player, period: 'day' | 'week', ...lists: List[]): void {
  const tasks = tasksOf(player);
  tasks[period] = newPeriod(deedsOf(player));
  // Goes by the whole table, not by the tasks dealt now, so marks of fishing orders that have
  // since left the list go as well.
  for (const { code } of TaskLO.store.getValues().filter(({ type }) => lists.includes(type))) delete tasks.taken[code];
}

const dueTasks = (player: Player, type: List): TaskLO[] => dealtTasks(player, type).filter((task) => isDue(player, task));

/**
 * Marks the task and returns its reward without granting it, so the caller has to pass the result
 * to `reward`.
 */
function take(player: Player, task: TaskLO): Entry[] {
  demandUnlocked(player, Module.Task);
  // Other code only asks whether there is a value here, so the time doubles as the mark.
  tasksOf(player).taken[task.code] = player.game.clock.now;
  return taskRewards(task, player.state.riskLayer);
}

function reward(player: Player, type: List, rewards: readonly Entry[]) {
  // The grant comes before the list is built, so the records show the state after it.
  return { type, clientReward: grant(player, rewards), tasks: taskRecords(player, type) };
}

/** Along with those before it. */
function openBoxes(player: Player, period: 'day' | 'week', boxes: readonly DailyTaskBoxRewardLO[], id = 0) {
  const box = boxes.find((each) => each.id === id);
  const info = tasksOf(player)[period];
  demandUnlocked(player, Module.Task);
  demand(box, ErrorCode.BadValue);
  demand(!info.boxes.includes(box.id), ErrorCode.AlreadyDone);
  // Points are compared but not spent, so opening one box does not put a later one further away.
  demand(info.points >= box.points, ErrorCode.NotNow);
  // With boxes at 20, 40 and 60 points and the first one open, asking for the third opens the
  // second and third.
  const due = boxes.filter(({ id: each, points }) => points <= box.points && !info.boxes.includes(each));
  // Marked before the grant, and in the same object that the reply carries as `info`.
  info.boxes.push(...due.map(({ id: each }) => each));
  return { info, clientReward: grant(player, grown(addedUp(due.flatMap(({ rewards }) => rewards.triples)), player.state.riskLayer)) };
}
