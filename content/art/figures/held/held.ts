/*
 * Merges fourteen tables of drawing functions into one lookup by name. Spreading copies the
 * entries in order, so when two tables share a key the later one wins without an error.
 */
import { BLADES } from '#content/art/figures/held/blades';
import { FOOD } from '#content/art/figures/held/food';
import { GAMES } from '#content/art/figures/held/games';
import { LAMPS } from '#content/art/figures/held/lamps';
import { MUSIC } from '#content/art/figures/held/music';
import { PLANTS } from '#content/art/figures/held/plants';
import { POLEARMS } from '#content/art/figures/held/polearms';
import { SHIELDS } from '#content/art/figures/held/shields';
import { SHOTS } from '#content/art/figures/held/shots';
import { SIGNS } from '#content/art/figures/held/signs';
import { STAFFS } from '#content/art/figures/held/staffs';
import { STAGE } from '#content/art/figures/held/stage';
import { THINGS } from '#content/art/figures/held/things';
import { TOOLS } from '#content/art/figures/held/tools';

/** All that hands hold. The grip is at 0, 0, the thing stands upright. */
export const HELD = {
  ...BLADES,
  ...POLEARMS,
  ...STAFFS,
  ...LAMPS,
  ...SHOTS,
  ...SHIELDS,
  ...TOOLS,
  ...MUSIC,
  ...FOOD,
  ...PLANTS,
  ...GAMES,
  ...SIGNS,
  ...THINGS,
  ...STAGE,
};
/**
 * The names stay exact because the tables use satisfies; annotating one as Record<string, ...>
 * would widen this type and let misspelt names through.
 */
export type Held = keyof typeof HELD;
