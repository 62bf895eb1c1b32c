/*
 * Collects in a fixed order, one request per call: finished tasks, then a box of the day, then one
 * of the week, and last a level of achievement. Tasks come first, so the boxes are looked at again
 * on later calls with the points as they are then.
 */
import { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import { WeekTaskBoxRewardLO } from '#client/config/lo/WeekTaskBoxRewardLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  GetSecondAchievementLevelReward_Task_C2S,
  GetTaskAllReward_Task_C2S,
  ReceieveDailyTaskBoxReward_Task_C2S,
  ReceieveWeekTaskBoxReward_Task_C2S,
  TaskType_Task_Enum as List,
} from '#client/proxy/proto/TaskProto';
import { isUnlocked } from '#host/game/unlocks';
import { tasksOf } from '#host/module/task/taskPoints';
import { dealtTasks, isDue } from '#host/module/task/tasks';
import type { Habit } from '#tools/week/Habit';

type Period = ReturnType<typeof tasksOf>['day'];

/**
 * Finds the first box that is reached and still closed: with 60 points and box 1 opened, a box 2
 * at 40 points is found. Serves the week's rows as well.
 */
const boxOf = (rows: readonly DailyTaskBoxRewardLO[], { points, boxes }: Period) => rows.find((row) => row.points <= points && !boxes.includes(row.id));

/** Takes what the tasks pay, and opens their boxes. */
export const takeTasks: Habit = {
  name: 'tasks',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Task)) return false;
    const { day, week, achievement } = tasksOf(player);
    const type = [List.Daily, List.Week, List.SecondAchievement].find((list) => dealtTasks(player, list).some((task) => isDue(player, task)));
    const [dayBox, weekBox] = [boxOf(DailyTaskBoxRewardLO.store.getValues(), day), boxOf(WeekTaskBoxRewardLO.store.getValues(), week)];
    // The level after the last one in the list: when it ends in 3, level 4 is asked for as soon as
    // the achievement level is 4. Levels are therefore taken one by one.
    const level = achievement.levelTargeted.at(-1)! + 1;
    if (type) return guest.ask(new GetTaskAllReward_Task_C2S({ type }));
    if (dayBox) return guest.ask(new ReceieveDailyTaskBoxReward_Task_C2S({ id: dayBox.id }));
    if (weekBox) return guest.ask(new ReceieveWeekTaskBoxReward_Task_C2S({ id: weekBox.id }));
    return level <= achievement.level && guest.ask(new GetSecondAchievementLevelReward_Task_C2S({ level }));
  },
};
