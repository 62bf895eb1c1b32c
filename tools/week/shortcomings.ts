import type { Diary } from '#tools/week/Diary';

const HOUR = 3600;
const BEGINNER_DAYS = 3;

/** What the first week promises to everybody: no long wait, and something new on each day. Answers where it doesn't hold. */
export function shortcomings({ pages, faults }: Diary, isCurious: boolean): string[] {
  const days = pages.flatMap(({ longestWait, news }, index) => {
    const mostHours = index < BEGINNER_DAYS ? 3 : 12;
    return [
      ...(longestWait > mostHours * HOUR ? [`day ${index + 1}: ${Math.round(longestWait / HOUR)} hours without a step forward`] : []),
      ...(isCurious && !news.length ? [`day ${index + 1}: nothing new`] : []),
    ];
  });
  return [...faults, ...days];
}
