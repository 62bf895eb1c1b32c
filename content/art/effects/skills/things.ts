/*
 * Builds the layers of short skill effects around things: a thrown object, a bonk on the head, a
 * cheer of emoji faces, a splat, sprouting plants and a buff badge. Functions take the name of a
 * drawing and return a plain list of layers, mostly put together from `pop`, `opening` and
 * `scattered`, with keys written by hand where an object follows a path of its own. `MISSING` and
 * `SPLAT` are built once, when the module loads, so whoever uses them shares the same arrays.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import { disc, group, path } from '#content/art/draw/shapes';
import { standing } from '#content/art/effects/skills/drawings';
import { opening, pop, scattered, type Layer } from '#content/art/effects/skills/layers';
import { bar, burst, centred, CHIPS, circle, glowing, outlined, TWINKLE } from '#content/art/effects/skills/marks';
import { grown } from '#content/art/effects/skills/signatures';
import type { Part } from '#content/art/models/Part';
import { tablePicture } from '#content/art/pictures/tables';

/**
 * Shared by the three streaks that `turning` lays beside the object, at heights -14, 4 and 18.
 */
const TRAIL = bar(['#FFFFFF/0.9', '#FFFFFF/0'], 84, 7);

/** Turns over and over while it flies. */
const turning = (part: Part): Layer[] => [
  ...[-14, 4, 18].map((y, i): Layer => ({
    part: TRAIL,
    keys: [
      [0, { x: -56 - i * 8, y, scaleX: 0.8 }],
      [0.12, { x: -62 - i * 8, y, scaleX: 1.1 }],
      [0.24, { x: -56 - i * 8, y, scaleX: 0.8 }],
    ],
    fade: [
      [0, 0.55],
      [0.24, 0.55],
    ],
  })),
  {
    part,
    keys: [
      [0, {}, 'line'],
      [0.12, { turn: 180 }, 'line'],
      [0.24, { turn: 360 }],
    ],
    fade: [
      [0, 1],
      [0.24, 1],
    ],
  },
];

/**
 * The 0.24 seconds of `turning` can be repeated without a jolt: the streaks return to their first
 * pose, and the object ends at 360 degrees, which looks like 0.
 */
export const thrown = (name: string): Layer[] => turning(outlined(name, 70));

/** What the picture set doesn't have. */
export const MISSING = {
  shuriken: turning(
    centred(
      84,
      solid(
        path('M0 -38L9 -9L38 0L9 9L0 38L-9 9L-38 0L-9 -9Z', ['#C8D2F0', '#5A6494']),
        path('M0 -38L0 0L-38 0L-9 -9Z M0 38L0 0L38 0L9 9Z', '#fff', 'opacity="0.4"') + disc(0, 0, 5, '#2A2440'),
      ),
    ),
  ),
  snowball: turning(
    centred(
      72,
      solid(
        disc(0, 0, 28, ['#FFFFFF', '#A8D4F5']),
        disc(-9, -10, 8, '#fff') + disc(10, 8, 4, '#8FC0E8') + disc(-6, 14, 3, '#8FC0E8') + disc(13, -8, 2.5, '#8FC0E8'),
      ),
    ),
  ),
};

/** Lands on somebody's head and jumps off again. */
export const bonk = (name: string): Layer[] => [
  pop(burst(), { at: 0.08, size: 0.66, y: -22 }),
  opening(circle('#FFF1C9'), { at: 0.08, size: 1.1, y: -22 }),
  ...scattered(CHIPS, 5, [160, 380], { at: 0.08, reach: 90, start: { y: -22 } }),
  {
    part: outlined(name, 92),
    keys: [
      [0, { x: 62, y: -120, turn: 70 }, 'in'],
      [0.08, { x: 10, y: -44, turn: -18, scaleX: 1.12, scaleY: 0.84 }],
      [0.16, { x: 8, y: -50, turn: -10 }, 'out'],
      [0.3, { x: -24, y: -104, turn: -60 }, 'in'],
      [0.46, { x: -64, y: -30, turn: -150, scaleX: 0.7, scaleY: 0.7 }],
    ],
    fade: [
      [0, 1],
      [0.36, 1],
      [0.46, 0],
    ],
  },
];

/** One large and many small ones: how a face of the emoji packs strikes. */
export const cheer = (name: string): Layer[] => [
  pop(burst(), { size: 0.66 }),
  ...scattered([outlined(name, 34)], 7, [150, 390], { reach: 110, spin: 60, seconds: 0.5 }),
  pop(outlined(name, 84), { stays: 0.16, from: 0.2 }),
];

/** The short star of whatever is thrown. */
export const SPLAT: Layer[] = [
  pop(burst(), { size: 0.6, turn: 20 }),
  opening(circle('#FFF1C9'), { size: 1.1 }),
  ...scattered([...CHIPS, TWINKLE], 7, [100, 400], { reach: 90 }),
];

/** Sprout all around somebody. */
export function sprouting(name: string): Layer[] {
  const size = 62;
  // The drawing is moved up by half its size, 31 of 62, so that the plant grows from its foot.
  // Dividing 80 by the size ties the border to it: a larger `size` gets a smaller border value.
  const plant = standing(size * 1.2, size * 1.1, solid(thing(name, 0, -size / 2, size), '', { border: 80 / size }));
  // The third number is a factor on the 62 of the drawing, not a size: 0.7 gives about 43. The
  // order sets the start, 0.04 seconds apart, so the last plant comes at 0.16.
  const places: [x: number, y: number, size: number][] = [
    [-52, 44, 0.8],
    [50, 46, 0.85],
    [-26, 62, 1],
    [28, 64, 1.05],
    [0, 40, 0.7],
  ];
  return [
    pop(glowing('#C8F58A', 190), { stays: 0.2, fades: 0.2, size: 0.8 }),
    ...places.map(([x, y, scale], i) => grown(plant, { x, y, size: scale, at: i * 0.04, stays: 0.26 })),
    ...scattered([TWINKLE], 5, [200, 340], { at: 0.12, reach: 90, falls: -20, size: 0.6, seconds: 0.5 }),
  ];
}

/** The badge of a buff appears over somebody's head: what befalls him without a blow. */
export function sign(badge: string): Layer[] {
  const { width, body } = tablePicture(`buff_${badge}`);
  // Area and body are shifted by the same half width, which puts the middle of the badge on 0, 0,
  // so `pop` scales it about its centre. Only the width is read, so the picture has to be square.
  const picture: Part = { area: [-width / 2, -width / 2, width, width], body: group(body, { x: -width / 2, y: -width / 2 }) };
  return [
    pop(glowing('#FFF3C8', 130), { y: -62, stays: 0.22, fades: 0.16 }),
    pop(picture, { y: -62, size: 1.2, stays: 0.3, fades: 0.14, from: 0.2 }),
    ...scattered([TWINKLE], 3, [220, 320], { at: 0.06, reach: 60, size: 0.5, falls: 0, start: { y: -62 } }),
  ];
}
