/*
 * Pairs each kind of magic with three colours and a few small pieces that can fly about. Little
 * makers such as `shard` or `ball` draw one shape in given colours, and nearly all pass through
 * `flake`, which centres the shape and gives it a thin border. `ELEMENTS` puts them together once
 * on loading, so the same parts are shared by all effects. `tail` uses just the colours: it nests
 * three tongues whose points, at the usual length of 120, lie at -120, -90 and -54, with the round
 * heads around the origin.
 */
import { solid } from '#content/art/draw/finish';
import { disc, line, oval, path, star, svg, type Fill } from '#content/art/draw/shapes';
import { centred, type Heat } from '#content/art/effects/skills/marks';
import type { Part } from '#content/art/models/Part';

/** What magic is made of: the colours of its light, and the pieces that fly about. */
export interface Element {
  /**
   * The order counts, as users unpack it by position: rim, middle, core, from dark to light. These
   * have to be plain colour strings, because `storm` appends an opacity to the second one.
   */
  heat: Heat;
  /**
   * Needs at least one entry. Users pick with the index modulo the length, so a single flake, as
   * in `love`, is simply repeated.
   */
  flakes: Part[];
  /** Its flakes have a tip above, which goes ahead when they fly. */
  tip?: true;
}

/**
 * `ink` is added only if given. Otherwise the option is left out altogether, not passed as
 * undefined, and the spread of undefined adds nothing.
 */
const flake = (size: number, shape: string, detail = '', ink?: string): Part =>
  centred(size, solid(shape, detail, { border: 2, ...(ink && { ink }) }));

/**
 * Drawn upright with its tip at -24, within the half size of 27. The heart is a smaller flame near
 * the foot, so the tip keeps the outer colour.
 */
const flame = (fill: Fill, heart: Fill): Part =>
  flake(
    54,
    path('M0 22C-16 22 -20 6 -12 -4C-9 2 -6 2 -5 -3C-7 -13 0 -20 6 -24C5 -14 16 -8 16 6C16 16 10 22 0 22Z', fill),
    path('M0 18C-8 18 -9 9 -3 3C-1 7 2 5 3 0C8 5 9 17 0 18Z', heart),
  );
/**
 * Longer above than below and pointed at the top, so a turn of 270 makes it fly to the left with
 * its point ahead.
 */
const shard = (fill: Fill): Part =>
  flake(54, path('M0 -24L9 -4L4 22L-6 20L-9 -2Z', fill), path('M0 -20L3 -3L0 18L-4 -2Z', '#fff', 'opacity="0.7"'));
/**
 * A half circle of radius 13 around y 7 closes the lower end, so the drop reaches from -20 to 20
 * and turns about its middle.
 */
const drop = (fill: Fill): Part =>
  flake(
    46,
    path('M0 -20C6 -8 13 -1 13 7A13 13 0 0 1 -13 7C-13 -1 -6 -8 0 -20Z', fill),
    disc(-4, 7, 3.4, '#fff', 'opacity="0.8"'),
  );
/**
 * Lies slantwise with no tip above, which is why the element that uses it has no `tip`.
 */
const leaf = (fill: Fill): Part =>
  flake(50, path('M-20 6C-14 -14 8 -18 20 -8C16 10 -4 18 -20 6Z', fill), line('M-16 5Q0 2 14 -6', '#fff', 1.8, 'opacity="0.6"'));
/**
 * `size` is the radius, and the part is as wide as the ball plus 5 on each side: 12 gives 34. The
 * shine is measured by the radius too, so it keeps its place on smaller balls.
 */
const ball = (fill: Fill, size = 14): Part =>
  flake(size * 2 + 10, disc(0, 0, size, fill), disc(-size * 0.35, -size * 0.4, size * 0.24, '#fff', 'opacity="0.85"'));
/**
 * A star with notches of just 0.82 looks like a rough stone; the number of corners tells one rock
 * from another.
 */
const rock = (fill: Fill, corners: number): Part => flake(52, path(star(0, 0, 19, corners, 0.82), fill));
const zigzag = (fill: Fill): Part => flake(60, path('M6 -26L-12 3H-1L-7 26L13 -5H2Z', fill));
/**
 * A finished part, not a maker, as a single colouring is used.
 */
const heart: Part = flake(
  52,
  path('M0 19C-26 0 -18 -18 -8 -17C-3 -17 0 -12 0 -9C0 -12 3 -17 8 -17C18 -18 26 0 0 19Z', ['#FF9CC0', '#F0407A']),
  disc(-8, -8, 3.4, '#fff', 'opacity="0.8"'),
);
/**
 * Four points at 21 with sides drawn in to 4. Its fills are pale, so it brings its own brown ink.
 */
const twinkle = (fill: string): Part => flake(50, path('M0-21Q4-4 21 0Q4 4 0 21Q-4 4 -21 0Q-4-4 0-21Z', fill), '', '#B8742A');
/**
 * An open line has no area to fill, so it skips `flake` and makes its own edge: white of 8 below,
 * colour of 3.4 above, leaving 2.3 of white on both sides.
 */
const curl = (color: string): Part =>
  centred(
    64,
    line('M-26 6C-10 12 16 12 20 -2C22 -14 4 -16 2 -4', '#FFFFFF', 8) +
      line('M-26 6C-10 12 16 12 20 -2C22 -14 4 -16 2 -4', color, 3.4),
  );
/**
 * The head is an oval tilted about its own centre; the centre is repeated in the rotation and has
 * to move along with it.
 */
const note = (fill: Fill): Part =>
  flake(
    60,
    oval(-5, 16, 10, 7.5, fill, 'transform="rotate(-20 -5 16)"') + path('M2 16V-20C6 -12 18 -12 16 2C13 -5 8 -6 7 -5V16Z', fill),
  );
/**
 * Two heads share one path for stems and beam. Each head turns about its own centre, as in `note`.
 */
const notes = (fill: Fill): Part =>
  flake(
    64,
    oval(-15, 17, 9, 7, fill, 'transform="rotate(-20 -15 17)"') +
      oval(13, 12, 9, 7, fill, 'transform="rotate(-20 13 12)"') +
      path('M-11 17V-16L22 -22V12H17V-12L-6 -8V17Z', fill),
  );

/**
 * `satisfies` checks each entry against `Element` but keeps the exact keys, so a wrong name is
 * caught when compiling. `tip` is set where both flakes are drawn with a point at the top;
 * `shadow` and `ink` mix a pointed flake with a round ball and go without it.
 */
export const ELEMENTS = {
  fire: {
    heat: ['#E8352A', '#FF9A2E', '#FFF0A8'],
    flakes: [flame(['#FFB32E', '#F0502A'], '#FFF0A0'), flame(['#FF8A2E', '#D93025'], '#FFD65A')],
    tip: true,
  },
  ice: {
    heat: ['#3F8FE8', '#8FD8FF', '#F0FCFF'],
    flakes: [shard(['#E8FBFF', '#7CC8F5']), shard(['#C8F0FF', '#4FA0E8'])],
    tip: true,
  },
  water: {
    heat: ['#2474D8', '#55B8F5', '#E0F8FF'],
    flakes: [drop(['#9FE0FF', '#2F86E0']), drop(['#C8F0FF', '#4FA8F0'])],
    tip: true,
  },
  wind: { heat: ['#3FB89A', '#A8F0D8', '#FFFFFF'], flakes: [curl('#5FC8AC'), curl('#8FDCC8')] },
  leaf: { heat: ['#3E9A35', '#9BE05A', '#F6FFD0'], flakes: [leaf(['#B4F06A', '#4FB038']), leaf(['#FFD65A', '#8CC83A'])] },
  light: { heat: ['#F2A52E', '#FFE27A', '#FFFFFF'], flakes: [twinkle('#FFF3A8'), twinkle('#FFD65A')] },
  shadow: {
    heat: ['#4A2470', '#9A5AE0', '#F0D8FF'],
    flakes: [ball(['#8A55C8', '#3A1C60'], 12), flame(['#A868E8', '#4A2478'], '#E8C0FF')],
  },
  poison: { heat: ['#4A8A1E', '#A0E03A', '#F4FFC0'], flakes: [ball(['#CFF56A', '#5FA82A']), ball(['#B888E8', '#7A45B8'], 10)] },
  spark: {
    heat: ['#F0A01E', '#FFE94A', '#FFFFFF'],
    flakes: [zigzag(['#FFF58A', '#FFC21F']), zigzag(['#FFFFFF', '#8FDCFF'])],
    tip: true,
  },
  rock: { heat: ['#8A5A3A', '#D9A870', '#FFF0D0'], flakes: [rock(['#C8A888', '#80604A'], 6), rock(['#B89878', '#6F5040'], 5)] },
  ink: { heat: ['#1E1830', '#4A4070', '#A8A0D0'], flakes: [ball(['#4A4468', '#1A1528'], 13), drop(['#5A5480', '#1E1830'])] },
  love: { heat: ['#E8407A', '#FF9CC0', '#FFF0F6'], flakes: [heart] },
  sound: { heat: ['#3F8FC8', '#8FE0F5', '#FFFFFF'], flakes: [notes(['#FFE98A', '#FFB321']), note(['#FFB0D0', '#F0508A'])] },
  sand: { heat: ['#C88A3A', '#F2C878', '#FFF3D0'], flakes: [ball(['#F5D898', '#C8924A'], 9), rock(['#E8C080', '#B07A40'], 7)] },
  sweet: { heat: ['#E88A1E', '#FFC83A', '#FFF6C0'], flakes: [drop(['#FFE07A', '#F0A01E']), ball(['#FFC83A', '#E0861E'], 9)] },
} satisfies Record<string, Element>;
/**
 * Follows the table, so a new element is accepted by `field` without further changes.
 */
export type ElementName = keyof typeof ELEMENTS;

/** A long tongue of light behind what flies to the right. */
export const tail = ([rim, middle, core]: Heat, length = 120, width = 26): Part => ({
  area: [-length, -width, length + width, width * 2],
  body:
    path(
      svg`M${-length} 0Q${-length * 0.4} ${-width} 0 ${-width}A${width} ${width} 0 0 1 0 ${width}Q${-length * 0.4} ${width} ${-length} 0Z`,
      rim,
      'opacity="0.75"',
    ) +
    path(
      svg`M${-length * 0.75} 0Q${-length * 0.3} ${-width * 0.72} 0 ${-width * 0.72}A${width * 0.72} ${width * 0.72} 0 0 1 0 ${width * 0.72}Q${-length * 0.3} ${width * 0.72} ${-length * 0.75} 0Z`,
      middle,
    ) +
    path(
      svg`M${-length * 0.45} 0Q${-length * 0.15} ${-width * 0.4} 2 ${-width * 0.4}A${width * 0.4} ${width * 0.4} 0 0 1 2 ${width * 0.4}Q${-length * 0.15} ${width * 0.4} ${-length * 0.45} 0Z`,
      core,
    ),
});
