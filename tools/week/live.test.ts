import { beforeAll, expect, it } from 'vitest';
import { loadContent } from '#tools/content/load';
import { KINDS } from '#tools/week/kinds';
import { live } from '#tools/week/live';
import { tableOf } from '#tools/week/report';

beforeAll(loadContent);

it('a seed repeats a life without a fault, and another one gives another', () => {
  const lives = [1, 1, 2].map((seed) => live(KINDS.twice!, 2, seed));
  const [first, again, other] = lives.map(tableOf);
  expect(again).toBe(first);
  expect(other).not.toBe(first);
  expect(lives.flatMap(({ faults }) => [...faults])).toEqual([]);
});
