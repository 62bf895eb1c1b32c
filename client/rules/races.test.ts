/*
 * Walks a trailer of three kinds, three days each, through nine days, and checks which is
 * announced and when it gives way.
 */
import { announced, type Trailer } from '#client/rules/races';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { expect, test } from 'vitest';

const [ANCHOR, DAYS] = [1_700_000_000, 9];
const trailer = (shift: number): Trailer => [ANCHOR, 3, shift, 0, [['a', []], ['b', []], ['c', []]]];

test.each([
  [0, [0, 0, 0, 1, 1, 1, 2, 2, 2]],
  [1, [2, 0, 0, 0, 1, 1, 1, 2, 2]],
])('with a delay of %i days the announcements turn in this order, each until the next one begins', (shift, kinds) => {
  // The last second of each day. With a delay of 1, day 0 counts as 2, so turn 0 wraps to kind 2.
  const days = Array.from({ length: DAYS }, (_, day) => announced(trailer(shift), ANCHOR + (day + 1) * DAY_SECONDS - 1));
  expect(days.map(({ kind }) => kind)).toEqual(kinds);
  for (const { kind, until } of days) {
    expect([announced(trailer(shift), until - 1).kind, announced(trailer(shift), until).kind]).toEqual([kind, (kind + 1) % 3]);
  }
  expect(announced(trailer(shift), ANCHOR, 4).kind).toBe(kinds[4]);
});
