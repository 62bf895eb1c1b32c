import { SecondAchievementTaskLO } from '#client/config/lo/SecondAchievementTaskLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { TaskType_Task_Enum as List, type Task_Task_S2C } from '#client/proxy/proto/TaskProto';
import { deedsOf, type Deeds } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import { isUnlocked } from '#host/game/unlocks';
import { orderProgress, ordersOf } from '#host/module/task/fishOrders';
import { tasksOf } from '#host/module/task/taskPoints';

export function dealtTasks(player: Player, type: List): TaskLO[] {
  return TaskLO.store.getValues().filter((task) => task.type === type && isDealt(player, task));
}

/** There are none for a feature that is closed. An achievement follows the one before it in its chain. */
export function isDealt(player: Player, { code, type, jumpModule }: TaskLO): boolean {
  if (!isUnlocked(player, jumpModule)) return false;
  if (type === List.FishDaily) return ordersOf(player).some((order) => order.code === code);
  const former = type === List.SecondAchievement && SecondAchievementTaskLO.store.find(({ nextCode }) => nextCode === code);
  return !former || tasksOf(player).taken[former.code] !== undefined;
}

/** Whoever had done `deeds` since he began stood there. */
export function progressOf(player: Player, task: TaskLO, deeds: Deeds = deedsOf(player)): number {
  const { type, subType } = task;
  if (type === List.FishDaily) return orderProgress(player, task);
  const { day, week } = tasksOf(player);
  const start = { [List.Daily]: day.start, [List.Week]: week.start, [List.HeroTransform]: week.start }[type as number];
  return (deeds[subType as keyof Deeds] ?? 0) - (start?.[subType as keyof Deeds] ?? 0);
}

export const goalOf = ({ target }: TaskLO): number => target!.at(-1)!;

export function isDue(player: Player, task: TaskLO): boolean {
  return !tasksOf(player).taken[task.code] && progressOf(player, task) >= goalOf(task);
}

export function taskRecord(player: Player, task: TaskLO): Sent<Task_Task_S2C> {
  const dt = tasksOf(player).taken[task.code] ?? 0;
  const index = ordersOf(player).findIndex(({ code }) => code === task.code) + 1;
  return { code: task.code, index, key: Math.min(progressOf(player, task), goalOf(task)), isDone: isDue(player, task), isTarget: dt > 0, dt };
}

export const taskRecords = (player: Player, type: List) => dealtTasks(player, type).map((task) => taskRecord(player, task));
