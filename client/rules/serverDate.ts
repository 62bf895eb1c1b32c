/** The game's days and weeks are those of the server's zone, UTC+8. */
const ZONE_SECONDS = 8 * 3600;
export const DAY_SECONDS = 86400;

/** A date whose local fields (year, hours, weekday …) read the server's calendar, whatever the device's zone. */
export function serverDate(seconds: number): Date {
  const wall = new Date((seconds + ZONE_SECONDS) * 1000);
  return new Date(
    wall.getUTCFullYear(),
    wall.getUTCMonth(),
    wall.getUTCDate(),
    wall.getUTCHours(),
    wall.getUTCMinutes(),
    wall.getUTCSeconds(),
    wall.getUTCMilliseconds(),
  );
}

/** Monday 1 to Sunday 7. */
export function serverWeekday(seconds: number): number {
  return serverDate(seconds).getDay() || 7;
}

/** The last server midnight, in seconds. */
export function serverDayStart(seconds: number): number {
  return Math.floor((seconds + ZONE_SECONDS) / DAY_SECONDS) * DAY_SECONDS - ZONE_SECONDS;
}

/** How many server midnights lie between two moments. */
export function serverDaysBetween(earlier: number, later: number): number {
  return (serverDayStart(later) - serverDayStart(earlier)) / DAY_SECONDS;
}

/** The server's day as text, "2024-03-01". */
export function serverDay(seconds: number): string {
  return new Date((seconds + ZONE_SECONDS) * 1000).toISOString().slice(0, 10);
}
