/*
 * Turns a number of seconds into text for clocks, durations, countdowns and "last seen" notes. The
 * functions keep no state and round down, so a unit counts only once it is complete.
 */
import { i18n } from '#client/extension/i18n/i18n';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/**
 * A flat 30 days, so 59 days ago still reads as one month.
 */
const MONTH = 30 * DAY;

/** "25:00:07": hours don't end at 24. */
export function clockText(seconds: number, separator = ':'): string {
  return [seconds / HOUR, (seconds % HOUR) / MINUTE, seconds % MINUTE]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(separator);
}

/** "3天5小时": the two largest units, without a zero. */
export function durationText(seconds: number): string {
  const days = Math.floor(seconds / DAY);
  const hours = Math.floor((seconds % DAY) / HOUR);
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  const rest = Math.floor(seconds % MINUTE);
  // The first unit that isn't zero decides. 277200 seconds give 3 days and 5 hours; 3 days and 12
  // minutes give only "3天", because the hours between are zero.
  if (days) return hours ? i18n`${days}天${hours}小时` : i18n`${days}天`;
  if (hours) return minutes ? i18n`${hours}小时${minutes}分` : i18n`${hours}小时`;
  if (minutes) return rest ? i18n`${minutes}分${rest}秒` : i18n`${minutes}分钟`;
  return i18n`${rest}秒`;
}

/** "1天02:03:04". */
export function countdownText(seconds: number): string {
  const days = Math.floor(seconds / DAY);
  return days ? i18n`${days}天${clockText(seconds % DAY)}` : clockText(seconds);
}

/** How long ago somebody was here; 0 is now. */
export function agoText(seconds: number): string {
  if (seconds <= 0) return i18n('在线');
  // The maximum lifts the first 59 seconds to one minute.
  if (seconds < HOUR) return i18n`${Math.max(1, Math.floor(seconds / MINUTE))}分钟前`;
  if (seconds < DAY) return i18n`${Math.floor(seconds / HOUR)}小时前`;
  if (seconds < MONTH) return i18n`${Math.floor(seconds / DAY)}天前`;
  return i18n`${Math.floor(seconds / MONTH)}个月前`;
}
