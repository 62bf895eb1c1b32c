import type { Diary, Page } from '#tools/week/Diary';
import type { Duel } from '#tools/week/duels';
import { averageIncome } from '#tools/week/Earnings';

const QUALITIES = ['', '白', '绿', '蓝', '紫', '橙', '红'];
const LABEL = 24;
const CELL = 8;
const MOST_LACKS = 5;
const MOST_NEWS = 8;
/** Of two evenings. */
const FIRST_MATCHES = 10;

type Measure = (page: Page) => number | string;

/** The week, a column for each day. */
export function tableOf(diary: Diary): string {
  const { pages, spent, favourites } = diary;
  const last = pages.at(-1)!;
  const deeds = keysOf(pages, ({ deeds }) => deeds);
  const lacks = keysOf(pages, ({ lacks }) => lacks).slice(0, MOST_LACKS);
  const growing = [...last.purse].flatMap(([thing, num]) => (num && !spent.has(thing) ? thing : []));
  const rows: [label: string, measure: Measure][] = [
    ['section', ({ section }) => section],
    ['fight power', ({ power }) => short(power)],
    ['of it by fish, %', ({ fish }) => (fish ? fish.toFixed(1) : '')],
    ['equals beaten, %', ({ won }) => Math.round(won)],
    ['longest wait, hours', ({ longestWait }) => (longestWait / 3600).toFixed(1)],
    ["a night's gold, %", ({ night }) => night.toFixed(1)],
    ['usual wave, seconds', ({ waves }) => Math.round(waves.toSorted((a, b) => a - b)[waves.length >> 1] ?? 0)],
    ['longest wave, seconds', ({ waves }) => Math.round(Math.max(0, ...waves))],
    ['new in the team', ({ changes }) => changes],
    ['heroes', ({ heroes }) => heroes.reduce((sum, each) => sum + each, 0)],
    ...QUALITIES.flatMap((name, color): [string, Measure][] => (name ? [[`heroes ${name}`, ({ heroes }) => heroes[color]!]] : [])),
    ...deeds.map((deed): [string, Measure] => [deed, ({ deeds }) => deeds.get(deed) ?? 0]),
    ...lacks.map((thing): [string, Measure] => [`lacked ${thing}`, ({ lacks, looks }) => percent(lacks.get(thing) ?? 0, looks)]),
    ...growing.map((thing): [string, Measure] => [`unused ${thing}`, ({ purse }) => short(purse.get(thing) ?? 0)]),
  ];
  return [
    line('', pages.map((_, day) => `day ${day + 1}`)),
    ...rows.map(([label, measure]) => line(label, pages.map(measure))),
    ...promises(diary),
    ...favourites.map(([mode, share]) => `${share.toFixed(1)} % of his fight power he owes to: ${mode}`),
    ...pages.slice(0, 1).flatMap(({ defeats }) => defeats.map((defeat) => `lost on day 1: ${defeat}`)),
    ...pages.map(({ news }, day) => `new on day ${day + 1}: ${news.slice(0, MOST_NEWS).join(' ') || 'nothing'}${news.length > MOST_NEWS ? ' …' : ''}`),
  ].join('\n');
}

/** What the game says of its fights, and what they are like. */
function promises({ advice, ranked, canyon }: Diary): string[] {
  const first = ranked.slice(0, FIRST_MATCHES);
  const wins = first.filter(({ hasWon }) => hasWon).length;
  return [
    ...(advice.fights ? [`${percent(advice.won, advice.fights)} won of ${advice.fights} fights for which he was just strong enough`] : []),
    ...(first.length
      ? [`${percent(wins, first.length)} won of the first ${first.length} ranked matches, against ${new Set(first.map(({ rival }) => rival)).size} rivals`]
      : []),
    ...(canyon[1] ? [`other gifts lead the same team to stage ${canyon.join(' or ')} of the canyon`] : []),
  ];
}

/** How much taps bring against the bosses that he has met. */
export function bossTable({ duels }: Diary): string {
  const row = (label: string, measure: (duel: Duel) => number): string => line(label, duels.map((duel) => Math.round(measure(duel))));
  return [
    row('boss of section', ({ section }) => section),
    row('taps bring, %', ({ share }) => share),
    row('seconds', ({ seconds }) => seconds),
    row('won with taps, %', ({ won }) => won),
    row('won without, %', ({ wonAlone }) => wonAlone),
  ].join('\n');
}

/** What a day has brought on average, by its source, beside what it should. */
export function incomeTable(pages: readonly Page[]): string {
  return [
    "a day's income         hours of gold, material, experience and diamonds",
    ...averageIncome(pages).map(({ source, hours, diamonds, share }) =>
      `${source.padEnd(LABEL)}${[...hours.map((num) => num.toFixed(1)), Math.round(diamonds)].map((cell) => String(cell).padStart(CELL)).join('')}${
        share ? `   of ${share.join(' and ')}` : ''
      }`
    ),
  ].join('\n');
}

/** What the pages count, the most frequent first. */
function keysOf(pages: readonly Page[], countsOf: (page: Page) => ReadonlyMap<string, number>): string[] {
  const sums = new Map<string, number>();
  for (const page of pages) for (const [key, num] of countsOf(page)) sums.set(key, (sums.get(key) ?? 0) + num);
  return [...sums].sort(([, a], [, b]) => b - a).map(([key]) => key);
}

function line(label: string, cells: (number | string)[]): string {
  // A Chinese character is as wide as two letters.
  const wide = label.match(/[^\x20-\x7e]/g)?.length ?? 0;
  return `${label.padEnd(LABEL - wide)}${cells.map((cell) => String(cell || '·').padStart(CELL)).join('')}`;
}

const percent = (part: number, whole: number): string => (part ? `${Math.ceil((100 * part) / whole)} %` : '');

function short(num: number): string {
  return num < 10_000 ? String(num) : num < 10_000_000 ? `${Math.round(num / 1000)}k` : `${Math.round(num / 1_000_000)}M`;
}
