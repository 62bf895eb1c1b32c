import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { DAY_NAMES } from '#client/core/constant/screen';
import { serverTime, type TimeOfDay, TimerManager } from '#client/core/manager/TimerManager';
import { i18n } from '#client/extension/i18n/i18n';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { DAY_SECONDS, serverWeekday } from '#client/rules/serverDate';

/** Weekdays go from Monday 1 to Sunday 7. */
export type Period = { end: TimeOfDay; days: number[] };

export const MIDNIGHT: TimeOfDay = [24, 0, 0];
const WEEK = 7;

/** When a mode is open; a mode without a row in the table never is. */
export function openingPeriods(module: MODULE_Common_Enum): Period[] {
  const text = EntranceTimeLO.get(module)?.timeConfig || '[]';
  const rows = JSON.parse(text) as [TimeOfDay, TimeOfDay, number[]][];
  return rows.filter(([, , days]) => days.length).map(([, end, days]) => ({ end, days: [...days].sort((a, b) => a - b) }));
}

/** The canyon is swept, and nobody gets in. */
export const SUNDAY = 7;

export const today = (): number => serverWeekday(serverTime());
export const untilMidnight = (): number => TimerManager.Ins.getLeftTime(MIDNIGHT);
export const periodOfToday = (periods: readonly Period[]): Period | undefined => periods.findLast(({ days }) => days.includes(today()));

/** Seconds until the last day of the period is over; 0 when it is. */
export function untilEndOf({ end, days }: Period): number {
  return Math.max(0, TimerManager.Ins.getLeftTime(end) + DAY_SECONDS * (days.at(-1)! - today()));
}

/** The same for a mode that stays open until midnight. */
export const untilLastMidnight = ({ days }: Period): number => untilEndOf({ days, end: MIDNIGHT });

/** Seconds until the next day on which something opens, with today's midnight as the first chance. */
export function untilNextOf(periods: readonly Period[]): number {
  const days = periods.flatMap((period) => period.days);
  let wait = 1;
  while (wait < WEEK - 1 && !days.includes(((today() + wait - 1) % WEEK) + 1)) wait++;
  return untilMidnight() + DAY_SECONDS * (wait - 1);
}

/** "周一~周三、周五~周日" */
export function daysText(periods: readonly Period[]): string {
  const name = (day: number): string => i18n(DAY_NAMES[day]!);
  return periods.map(({ days }) => `${name(days[0]!)}~${name(days.at(-1)!)}`).join(i18n('、'));
}
