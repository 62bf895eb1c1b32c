import type { Diary } from '#tools/week/Diary';
import { averageIncome } from '#tools/week/Earnings';
import { buyBestGoods } from '#tools/week/habits/exchanges';
import { payForThings } from '#tools/week/habits/money';
import { droughts, usage } from '#tools/week/materials';

const HOUR = 3600;
/** For a section, a hero or a star. */
const LONGEST_WAIT = 24;
/** In days without a section, as long as the campaign has some in store. */
const [LONGEST_STOP, LAST_STRETCH] = [2, 285];
/** In days, for whatever he needs. */
const LONGEST_DROUGHT = 2;
/** So much of what is paid has to be good for something. */
const LEAST_USE = 0.4;
/** The first ranked matches of somebody, and how many rivals he meets there at least. */
const [FIRST_MATCHES, LEAST_RIVALS] = [10, 4];
/** The part of the fights won that he is said to be strong enough for, once there have been some. */
const [KEPT_PROMISES, FEW_FIGHTS] = [0.8, 10];
/** In stages of the canyon: so much depends on its gifts. */
const WORTH_CHOOSING = 5;
const WEEK = 7;
/** The first week is full of what comes only once, and some sources pay by the week: earlier one can't say. */
const FORTNIGHT = 14;
/** So much more than its share is luck. */
const LUCK = 1.3;

/**
 * What the game promises to everybody: no long wait, something new on each day, and no mode that pays so much that the
 * others aren't worth the while. Answers where it doesn't hold.
 */
export function shortcomings(diary: Diary, isCurious: boolean): string[] {
  const { pages, faults, ranked, advice, canyon } = diary;
  const days = pages.flatMap(({ longestWait, news, looks }, index) => [
    ...(longestWait > LONGEST_WAIT * HOUR ? [`day ${index + 1}: ${Math.round(longestWait / HOUR)} hours without a step forward`] : []),
    ...(isCurious && looks && !news.length ? [`day ${index + 1}: nothing new`] : []),
  ]);
  // Nobody is far enough for it in his first week.
  const poor = !isCurious ? [] : Array.from({ length: Math.floor(pages.length / WEEK) }, (_, week) => week)
    .filter((week) => week && !pages.slice(week * WEEK, (week + 1) * WEEK).some(({ deeds }) => deeds.has(buyBestGoods.name)))
    .map((week) => `week ${week + 1}: the best good of its exchange was too dear`);
  const stops = pages.flatMap((
    { section },
    day,
  ) => (isCurious && section < LAST_STRETCH && pages[day - LONGEST_STOP]?.section === section
    ? [`day ${day + 1}: ${LONGEST_STOP} days without a section`]
    : [])
  );
  const first = ranked.slice(0, FIRST_MATCHES).map(({ rival }) => rival);
  const dull = first.length === FIRST_MATCHES && new Set(first).size < LEAST_RIVALS ? [`ranked matches: always against ${[...new Set(first)].join(', ')}`] : [];
  const lies = advice.fights >= FEW_FIGHTS && advice.won < advice.fights * KEPT_PROMISES
    ? [`only ${advice.won} of ${advice.fights} fights won for which he was said to be strong enough`]
    : [];
  const alike = canyon[1] && canyon[1] - canyon[0] < WORTH_CHOOSING ? [`canyon: with all gifts he ends between stages ${canyon.join(' and ')}`] : [];
  const useless = pages.length < FORTNIGHT || !isCurious ? [] : usage(diary).filter(([, share]) => share < LEAST_USE)
    .map(([thing, share]) => `${thing}: only ${Math.round(share * 100)} % of it is used`);
  const missed = !isCurious ? [] : droughts(pages).filter(([, days]) => days > LONGEST_DROUGHT).map(([thing, days]) => `${thing}: none for ${days} days`);
  const hasPaid = pages.some(({ deeds }) => deeds.has(payForThings.name));
  const greedy = pages.length < FORTNIGHT || hasPaid
    ? []
    : averageIncome(pages).filter(({ hours, diamonds, share }) => share && (Math.max(hours[0]!, hours[1]!) > share[0] * LUCK || diamonds > share[1] * LUCK));
  return [...faults, ...days, ...poor, ...dull, ...lies, ...alike, ...stops, ...useless, ...missed,
    ...greedy.map(({ source }) => `${source}: more than its share of a day's income`)];
}
