import type { Diary, Page } from '#tools/week/Diary';

/** Whoever has less than this of a thing doesn't wonder what it's for. */
const NOTICED = 20;

/** The part of all that came which has been spent, for whatever lies about; the most useless first. */
export function usage({ pages, spent }: Diary): [thing: string, share: number][] {
  return [...pages.at(-1)!.purse].filter(([, left]) => left >= NOTICED)
    .map(([thing, left]): [string, number] => [thing, (spent.get(thing) ?? 0) / ((spent.get(thing) ?? 0) + left)])
    .sort((a, b) => a[1] - b[1]);
}

/** For how many days in a row he looked for a thing in vain each time: he had less than half of what he needed, and spent none. */
export function droughts(pages: readonly Page[]): [thing: string, days: number][] {
  const things = new Set(pages.flatMap(({ lacks }) => [...lacks.keys()]));
  return [...things].map((thing): [string, number] => {
    let [days, longest] = [0, 0];
    for (const { lacks, looks, spent } of pages) {
      days = (lacks.get(thing) ?? 0) > looks / 2 && !spent.has(thing) ? days + 1 : 0;
      longest = Math.max(longest, days);
    }
    return [thing, longest];
  });
}
