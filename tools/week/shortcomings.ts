import type { Diary } from '#tools/week/Diary';
import { averageIncome } from '#tools/week/Earnings';

const HOUR = 3600;
/** For a section, a hero or a star. */
const LONGEST_WAIT = 24;
/** The first week is full of what comes only once, and some sources pay by the week: earlier one can't say. */
const FORTNIGHT = 14;
/** So much more than its share is luck. */
const LUCK = 1.3;

/**
 * What the game promises to everybody: no long wait, something new on each day, and no mode that pays so much that the
 * others aren't worth the while. Answers where it doesn't hold.
 */
export function shortcomings({ pages, faults }: Diary, isCurious: boolean): string[] {
  const days = pages.flatMap(({ longestWait, news }, index) => [
    ...(longestWait > LONGEST_WAIT * HOUR ? [`day ${index + 1}: ${Math.round(longestWait / HOUR)} hours without a step forward`] : []),
    ...(isCurious && !news.length ? [`day ${index + 1}: nothing new`] : []),
  ]);
  const greedy = pages.length < FORTNIGHT ? [] : averageIncome(pages).filter(({ hours, diamonds, share }) =>
    share && (Math.max(hours[0]!, hours[1]!) > share[0] * LUCK || diamonds > share[1] * LUCK));
  return [...faults, ...days, ...greedy.map(({ source }) => `${source}: more than its share of a day's income`)];
}
