import type { Random } from '#client/rules/random';
import type { Game } from '#host/game/Game';
import { randomInt } from 'node:crypto';

const RANGE = 2 ** 32;

/** Nobody can guess what comes next. */
export const luck: Random = () => randomInt(RANGE) / RANGE;

/** For a battle; never 0, which means that it has none yet. */
export function newSeed({ random }: Game): number {
  return 1 + Math.floor(random() * (RANGE - 1));
}
