import { CARTS } from '#content/art/races/carts';
import { LIVE } from '#content/art/races/live';
import { OMNIBUS } from '#content/art/races/omnibus';
import { PREVIEW } from '#content/art/races/posters';
import { SPRINT } from '#content/art/races/sprint';
import { TRACK } from '#content/art/races/track';

/** Races, what announces them, and the stage from which somebody sells. */
export const RACE_PICTURES = { ...CARTS, ...TRACK, ...OMNIBUS, ...SPRINT, ...PREVIEW, ...LIVE };
