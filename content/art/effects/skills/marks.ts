import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import { box, disc, line, path, radiant, ring, star, svg, type Fill } from '#content/art/draw/shapes';
import type { Part } from '#content/art/models/Part';

/** A part in a square around its origin. */
export const centred = (size: number, body: string): Part => ({ area: [-size / 2, -size / 2, size, size], body });

export const glowing = (color: string, size = 160): Part =>
  centred(size, disc(0, 0, size / 2, radiant(`${color}/0.95`, `${color}/0.5/0.45`, `${color}/0`)));

/** Colours of a burst from its rim to its middle. */
export type Heat = readonly [string, string, string];
const HOT: Heat = ['#FF6A1F', '#FFC42E', '#FFF6C8'];

/** The jagged star of a blow. */
export const burst = ([rim, middle, core]: Heat = HOT, points = 11): Part =>
  centred(
    224,
    path(star(0, 0, 106, points, 0.5), rim) +
      path(star(0, 0, 84, points, 0.5), middle) +
      path(star(0, 0, 60, points - 2, 0.52), core) +
      disc(0, 0, 26, '#fff'),
  );

export const circle = (color: string): Part =>
  centred(200, ring(0, 0, 92, color, 7) + ring(0, 0, 78, color, 2.5, 'opacity="0.6"'));

const chip = (color: string, corners: number): Part =>
  centred(34, solid(path(star(0, 0, 12, corners, 0.8), color), '', { border: 2 }));
export const CHIPS = [chip('#D98A78', 5), chip('#F2B487', 4), chip('#B0627A', 5)];
export const PUFF: Part = centred(56, disc(0, 0, 24, '#F7CFAE') + disc(-4, -5, 18, '#FFE9CF'));
export const TWINKLE: Part = centred(48, path('M0-22Q3-3 22 0Q3 3 0 22Q-3 3 -22 0Q-3-3 0-22Z', '#FFFBE0'));

/** A cut along x, from its origin: broad in the middle, pointed at both ends. */
export const cut = (length: number, width: number, color = '#FF8A1F', bend = 0): Part => {
  const shape = (w: number, from: number, to: number): string =>
    svg`M${from} 0Q${length * 0.45} ${bend - w} ${to} ${bend * 0.1}Q${length * 0.5} ${bend + w * 0.7} ${from} 0Z`;
  return {
    area: [-6, Math.min(0, bend) - width - 6, length + 12, 2 * width + Math.abs(bend) + 12],
    body: path(shape(width, 0, length), color) + path(shape(width * 0.62, length * 0.05, length * 0.95), '#fff'),
  };
};

/** The broad arc that a swung weapon leaves behind. */
export const ARC: Part = {
  area: [-110, -116, 226, 236],
  body:
    path('M-84 -84C40 -128 134 -20 78 108C78 16 26 -50 -84 -84Z', ['#FFD23E', '#FF8A1F']) +
    path('M-64 -82C42 -108 112 -14 82 84C74 8 28 -46 -64 -82Z', '#fff'),
};

/** A thing of the picture set with the outline that everything here has. */
export const outlined = (name: string, size: number, turn = 0): Part =>
  centred(size * 1.2, `<g transform="rotate(${turn})">${solid(thing(name, 0, 0, size), '', { border: 80 / size })}</g>`);

const tooth = (x: number, long: number, wide: number): string =>
  svg`M${x - wide} 0Q${x - wide * 0.3} ${long * 0.6} ${x} ${long}Q${x + wide * 0.3} ${long * 0.6} ${x + wide} 0Z`;

/** Half a mouth; the teeth point down. */
export const JAW: Part = {
  area: [-70, -34, 140, 84],
  body: solid(
    path('M-62 0Q-58 -28 0 -28Q58 -28 62 0Q30 8 0 8Q-30 8 -62 0Z', ['#F0606A', '#B02848']) +
      path(
        [
          [-46, 30, 11],
          [-22, 22, 10],
          [0, 20, 9],
          [22, 22, 10],
          [46, 30, 11],
        ]
          .map(([x, l, w]) => tooth(x!, l!, w!))
          .join(''),
        ['#FFFFFF', '#FFE9CF'],
      ),
  ),
};

export const bar = (color: Fill, width: number, height: number): Part => ({
  area: [-width / 2, -height / 2, width, height],
  body: box(-width / 2, -height / 2, width, height, Math.min(width, height) / 2, color),
});

/** Jagged lines in the ground. */
export const CRACK: Part = {
  area: [-130, -46, 260, 92],
  body: [
    'M0 0L-44 -8L-70 6L-122 -4',
    'M0 0L-30 18L-52 16L-92 38',
    'M0 0L6 20L-8 30L4 42',
    'M0 0L38 14L60 10L104 34',
    'M0 0L40 -10L66 2L122 -10',
  ]
    .map((way) => line(way, '#5A2440', 7) + line(way, '#FFD98A', 2.6))
    .join(''),
};
