import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { DailyTaskP_Task_S2C, SecondAchievementTaskP_Task_S2C, TaskSubType_Task_Enum as Deed, WeekTaskP_Task_S2C } from '#client/proxy/proto/TaskProto';
import { entriesOf, present } from '#host/game/booking';
import { did, type Deeds } from '#host/game/deeds';
import type { Player } from '#host/game/Player';

/** `start`: what the player had done when it began; `boxes`: those that he has opened. */
type Period = { start: Deeds; points: number; boxes: number[] };

export const newPeriod = (start: Deeds): Period => ({ start: { ...start }, points: 0, boxes: [] });

/** `taken`: when the reward of a task was taken, by its code. `achievement` is told to the client as it is. */
export const tasksOf = (player: Player) => player.part('Task', () => ({
  day: newPeriod({}),
  week: newPeriod({}),
  taken: {} as Record<number, number>,
  achievement: { level: 1, exp: 0, levelTargeted: [1] },
}));

/** They open the boxes of the day or of the week. */
export function addPoints(player: Player, period: 'day' | 'week', num: number): void {
  const info = tasksOf(player)[period];
  info.points += num;
  if (period === 'day') did(player, Deed.MixTask, num);
  player.push(period === 'day' ? DailyTaskP_Task_S2C : WeekTaskP_Task_S2C, { info });
}

export function addAchievementPoints(player: Player, num: number): void {
  const info = tasksOf(player).achievement;
  const top = SecondAchievementLevelLO.store.length;
  info.exp += num;
  while (info.level < top && info.exp >= SecondAchievementLevelLO.get(info.level)!.exp) {
    info.exp -= SecondAchievementLevelLO.get(info.level)!.exp;
    info.level++;
  }
  // At the top the box is gone from the screen: what was left in it comes by itself.
  if (info.level === top) {
    for (let level = info.levelTargeted.at(-1)! + 1; level <= top; level++) {
      info.levelTargeted.push(level);
      present(player, entriesOf(SecondAchievementLevelLO.get(level)!.rewards));
    }
  }
  player.push(SecondAchievementTaskP_Task_S2C, { info });
}
