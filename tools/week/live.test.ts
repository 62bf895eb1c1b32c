import { loadContent } from '#tools/content/load';
import { drawHeroes } from '#tools/week/habits/gasha';
import { lineUp, raiseHeroes } from '#tools/week/habits/heroes';
import { takeIncome } from '#tools/week/habits/income';
import { takeTasks } from '#tools/week/habits/task';
import { KINDS } from '#tools/week/kinds';
import { live } from '#tools/week/live';
import { tableOf } from '#tools/week/report';
import { shortcomings } from '#tools/week/shortcomings';
import { beforeAll, expect, it } from 'vitest';

beforeAll(loadContent);

it('a seed repeats a life, and another one gives another', () => {
  const [first, again, other] = [1, 1, 2].map((seed) => tableOf(live(KINDS.twice!, 1, seed)));
  expect(again).toBe(first);
  expect(other).not.toBe(first);
});

// Whoever plays all day long meets in two days what others meet in a week.
it.each([['twice', 7], ['always', 2]])('playing like "%s" for %i days, nobody is refused what he was shown, or waits too long', (kind, days) => {
  // What is new on a day is left to luck: `npm run week` tells.
  expect(shortcomings(live(KINDS[kind]!, days, 1), false)).toEqual([]);
});

it('a newcomer who only draws, lines up and trains his pets beats the first two bosses, and sees that his taps count', () => {
  const habits = [takeIncome, takeTasks, drawHeroes, lineUp, raiseHeroes];
  const [first, second] = live({ visits: [[19, 40]], habits, taps: 3, isCurious: false }, 1, 1).duels;
  expect(Math.min(first!.won, second!.won)).toBeGreaterThanOrEqual(80);
  expect(Math.min(first!.share, second!.share)).toBeGreaterThan(30);
});
