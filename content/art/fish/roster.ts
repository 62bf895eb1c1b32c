/*
 * Merges the fish of six grounds into one record and derives a square icon from each when the
 * module loads; of a name used twice only the later ground's fish would remain.
 */
import type { Picture } from '#content/art/draw/Picture';
import { group } from '#content/art/draw/shapes';
import { DEEP } from '#content/art/fish/deep';
import { still, type Fish } from '#content/art/fish/Fish';
import { ICE } from '#content/art/fish/ice';
import { LANE } from '#content/art/fish/lane';
import { MARKET } from '#content/art/fish/market';
import { POND } from '#content/art/fish/pond';
import { WRECK } from '#content/art/fish/wreck';

/** Everybody who can be caught, ground by ground. */
export const FISH: Record<string, Fish> = { ...LANE, ...POND, ...MARKET, ...WRECK, ...ICE, ...DEEP };

const SIZE = 120;

function icon(fish: Fish): Picture {
  // The fish's 0, 0 lands at 62, 64, so a nose at x 58 ends up at 62 + 58 * 0.62, about 98 of 120.
  return { width: SIZE, height: SIZE, density: 2, body: group(still(fish), { x: SIZE / 2 + 2, y: SIZE / 2 + 4, scale: 0.62 }) };
}

/** For lists and frames. */
export const FISH_PICTURES = Object.fromEntries(Object.entries(FISH).map(([name, fish]) => [`shuzhi/fish_${name}`, icon(fish)]));
