import { DAY_SECONDS, serverDate, serverDayStart, serverWeekday } from '#client/rules/serverDate';

/** Where the days of an activity are counted from; the milestone is the player's own, and the activity says when it was. */
export type Anchor = 'opening' | 'player' | 'milestone';

/**
 * When an activity runs: so many `days`, for good without, from a day on (1 is that of the anchor). With `every` it
 * comes back after so many days. What follows the calendar begins with the day, the week or the month, or on a date.
 */
export type Dates =
  | { from: Anchor; day?: number; days?: number; every?: number }
  | { from: 'date'; date: string; days?: number; every?: number }
  | { from: 'day' | 'week' | 'month' };

/** In seconds; an end of 0 never comes. */
export type Period = { startDt: number; endDt: number };

/** The one in which this moment lies. */
export function periodOf(dates: Dates | null, anchors: Readonly<Record<Anchor, number>>, now: number): Period | null {
  if (!dates) return null;
  const today = serverDayStart(now);
  switch (dates.from) {
    case 'day':
      return lasting(today, 1);
    case 'week':
      return lasting(today - (serverWeekday(now) - 1) * DAY_SECONDS, 7);
    case 'month': {
      const date = serverDate(now);
      const length = new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();
      return lasting(today - (date.getDate() - 1) * DAY_SECONDS, length);
    }
  }
  const anchor = dates.from === 'date' ? Date.parse(`${dates.date}T00:00:00+08:00`) / 1000 : anchors[dates.from];
  if (!anchor) return null;
  const first = serverDayStart(anchor) + ((('day' in dates && dates.day) || 1) - 1) * DAY_SECONDS;
  const { days = 0, every = 0 } = dates;
  const rounds = every ? Math.floor((now - first) / (every * DAY_SECONDS)) : 0;
  const period = lasting(first + rounds * every * DAY_SECONDS, days);
  return now < first || (days && now >= period.endDt) ? null : period;
}

function lasting(startDt: number, days: number): Period {
  return { startDt, endDt: days ? startDt + days * DAY_SECONDS : 0 };
}
