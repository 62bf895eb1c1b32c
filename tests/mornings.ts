import { DAY_SECONDS } from '#client/rules/serverDate';
import { hostParts, stateFolder } from '#tests/hostParts';
import { play, type Game } from '#tests/play';
import { stopClock } from '#tests/time';
import { loadContent } from '#tools/content/load';
import { KINDS } from '#tools/week/kinds';
import { live } from '#tools/week/live';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll } from 'vitest';

const HOUR = 3600;
/** When he comes, and how long a day of his life may take to live. */
const [WAKES, PATIENCE] = [8 * HOUR, 60_000];

/**
 * Mornings of somebody who has played like one of the players of `npm run week` since his town began, on a device that
 * doesn't know him yet. The first day is 1.
 */
export function mornings(kind: string, days: readonly number[]): (day: number) => Promise<Game> {
  const worlds = mkdtempSync(join(tmpdir(), 'mornings-'));
  const last = Math.max(...days) - 1;
  let begins = 0;
  beforeAll(() => {
    loadContent();
    live(KINDS[kind]!, last, 1, (world, day) => {
      begins = world.game.clock.now - world.time;
      if (days.includes(day + 1)) cpSync(world.folder, join(worlds, String(day + 1)), { recursive: true });
    });
  }, last * PATIENCE);
  afterAll(() => rmSync(worlds, { recursive: true }));
  return async (day) => {
    stopClock(new Date((begins + (day - 1) * DAY_SECONDS + WAKES) * 1000).toISOString());
    const folder = stateFolder();
    cpSync(join(worlds, String(day)), folder, { recursive: true });
    return play({ account: 'new', parts: hostParts(folder) });
  };
}
