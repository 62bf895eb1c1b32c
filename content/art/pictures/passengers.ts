import type { Picture } from '#content/art/draw/Picture';
import { group, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { SUMMONERS } from '#content/art/figures/guests/summoners';
import { posed } from '#content/art/figures/still';
import { HEROES } from '#content/tables/hero/roster';

/** Somebody who throws up his arms in a lantern or a car: what stands before him hides his legs, which aren't drawn. */
const passenger = (name: string): Picture => ({
  width: 210, height: 170, density: 2,
  body: within('M0 -40H210V138Q105 190 0 138Z', group(frozen(posed(figureOf(name), { armF: -158, armB: 150 }, { mood: 'happy', mouth: 'laugh' })), { x: 105, y: 200, scale: 0.92 })),
});

export const PASSENGERS: Record<string, Picture> = Object.fromEntries(
  [...HEROES.map(({ family }) => `hero_${family}`), ...Object.keys(SUMMONERS)].map((name) => [`resources/ui/passengers/${name}`, passenger(name)]),
);
