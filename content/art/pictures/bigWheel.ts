/*
 * Draws a fair's big wheel in separate layers: the wheel with its unlit lanterns, the legs, the
 * hub, the ground behind and a lit lantern. A single function turns a seat number into a point on
 * the circle, and spokes, bulbs and lanterns are all placed by it, so they stay in line when the
 * number of seats or the reach changes.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, ring, star, svg } from '#content/art/draw/shapes';
import { houses } from '#content/art/places/sky';
import { WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** Who has been drawn rides on the big wheel of the fair: nine look out of their lanterns, the finest has the hub. */

const SEATS = 9;
/** From the hub to the lanterns. */
const REACH = 262;
/**
 * Half of it is 310, which leaves 48 beyond the reach of 262. The cap of the top lantern needs 47
 * of that.
 */
const SIZE = 620;

/**
 * Seat 0 is at the top and the others follow clockwise, because sine serves for x and the cosine
 * is subtracted for y. Seat 0 of 9 lies at (310, 48), seat 1 at about (478, 109).
 */
const at = (seat: number, seats: number, reach = REACH): [x: number, y: number] => {
  const angle = (seat / seats) * Math.PI * 2;
  return [SIZE / 2 + Math.sin(angle) * reach, SIZE / 2 - Math.cos(angle) * reach];
};
/**
 * The dark ring below is 8 wider, so 4 show on either side as an outline.
 */
const rim = (radius: number, color: string, width: number): string => ring(SIZE / 2, SIZE / 2, radius, INK, width + 8) + ring(SIZE / 2, SIZE / 2, radius, color, width);
const spokes = times(SEATS, (i) => {
  const spoke = svg`M${SIZE / 2} ${SIZE / 2}L${at(i, SEATS)[0]} ${at(i, SEATS)[1]}`;
  return line(spoke, INK, 15) + line(spoke, '#FF9A7A', 8);
});
const UNLIT = solid(oval(0, 0, 44, 40, ['#9A5A8A', '#5A2A62']) + box(-14, -47, 28, 10, 4, '#C98A4A'), line('M-42 0H42', '#C98A4A', 5) + line('M-16 -38Q-28 0 -16 38M16 -38Q28 0 16 38', '#3A1248', 4, 'opacity="0.4"'), { border: 3.4 });
/**
 * Of the 36 bulbs every fourth falls on one of the 9 seats and disappears under the lantern
 * painted later. The lanterns are moved but not turned, so they hang upright all around.
 */
const wheel: Picture = {
  width: SIZE, height: SIZE, density: 1.5,
  body: glow(SIZE / 2, SIZE / 2, SIZE / 2, '#FFE9A8', 0.7) + rim(REACH, '#FFD05A', 15) + rim(REACH - 34, '#FF9A7A', 5) + spokes +
    times(36, (i) => disc(...at(i, 36), 5, i % 2 ? '#fff' : '#FFF3A8')) +
    // Where nobody rides the lanterns are out.
    times(SEATS, (i) => group(UNLIT, { x: at(i, SEATS)[0], y: at(i, SEATS)[1] })),
};
const legs: Picture = {
  width: 520, height: 460, density: 1,
  body: [-1, 1].map((side) => {
    // Both legs start at the same point at the top and end at x 24 and 496. The thin light line
    // runs 4 units further left on both, as if lit from one side.
    const leg = svg`M260 10L${260 + side * 236} 446`;
    return line(leg, INK, 30) + line(leg, '#7A4AB8', 20) + line(svg`M256 10L${256 + side * 236} 446`, '#B48AE8', 5);
  }).join(''),
};
/** Whose colour it is says the ground behind. */
const hub: Picture = {
  width: 400, height: 400, density: 1.5,
  body: path(star(200, 200, 196, 18, 0.82), '#FFF3B0', 'opacity="0.9"') +
    solid(disc(200, 200, 146, ['#FFB0A6', '#F0504F', '#B8263A']), disc(200, 200, 122, radiant('#FFFFFF', '#FFE9A0/1/0.55', '#FFB04A')) + ring(200, 200, 130, '#FFD76A', 7), { border: 5, light: 'litBig' }),
};
/**
 * The ground is painted over the houses, so their lower ends are hidden by its curve.
 */
const fair: Picture = {
  width: WIDTH, height: 420, density: 1,
  body: group(houses(150, 100, 92, ['#4A1450', '#5E1F5A'], '#FFD98A', 8, -40), { opacity: 0.8 }) +
    path('M-10 152Q360 124 730 152V430H-10Z', ['#5A2260', '#34103F', '#260B34']),
};

/** Of paper that is lit from inside. */
const glass: Picture = {
  width: 140, height: 150,
  body: solid(oval(70, 80, 62, 59, ['#FFFDE8', '#FFD27A']) + box(51, 10, 38, 14, 5, ['#FFF0A0', '#FFC02E', '#E08A12']), '', { border: 3.4 }),
};
export const BIG_WHEEL: Record<string, Picture> = {
  'gacha/new_ui/wheel/wheel': wheel,
  'gacha/new_ui/wheel/legs': legs,
  'gacha/new_ui/wheel/hub': hub,
  'gacha/new_ui/wheel/fair': fair,
  'gacha/new_ui/wheel/glass': glass,
};
