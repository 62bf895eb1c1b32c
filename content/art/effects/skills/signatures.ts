/*
 * Builds for each element the few layers that make a hit of that element recognisable, which
 * magic.ts places between its splash and its flying flakes. Three local builders cover things that
 * stand up from the ground, circle the fighter or flip on the spot, while the other entries use
 * the shared pop and opening or write their keys by hand. All of it is plain data made once at
 * load, in seconds and with y growing downwards.
 */
import {
  BLOT,
  CLOUD,
  COLUMN,
  CROWN,
  CRYSTAL,
  DRIP,
  DUST_DEVIL,
  FLAME,
  GRIN,
  HEART,
  LIGHTNING,
  SPIRE,
  TWISTER,
  WAVES,
} from '#content/art/effects/skills/drawings';
import { ELEMENTS, type ElementName } from '#content/art/effects/skills/flakes';
import { opening, pop, type Layer } from '#content/art/effects/skills/layers';
import { TWINKLE } from '#content/art/effects/skills/marks';
import type { Offset } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

/** Where the ground lies below the middle of a fighter. */
const GROUND = 55;

/** Shoots up out of the ground, stands and sinks back. */
export function grown(
  part: Part,
  { at = 0, size = 1, stays = 0.18, ...place }: Offset & { at?: number; size?: number; stays?: number },
): Layer {
  // The width follows the height only by three tenths: at 0.02 of its height a thing already has
  // about 0.71 of its width. The ground comes before the caller's place, so a y given there wins.
  const tall = (to: number): Offset => ({ y: GROUND, ...place, scaleX: size * (0.7 + to * 0.3), scaleY: size * to });
  // Rise, stand and sinking added up: with the defaults 0.13 + 0.18 + 0.14 = 0.45 seconds.
  const end = at + 0.13 + stays + 0.14;
  // It overshoots to 1.15 and settles before it stands. Keep stays above 0, or the keys at at +
  // 0.13 and end - 0.14 fall on the same moment. A late starter is hidden until its time.
  return {
    part,
    keys: [
      [0, tall(0.02), 'jump'],
      [at, tall(0.02), 'out'],
      [at + 0.08, tall(1.15)],
      [at + 0.13, tall(1)],
      [end - 0.14, tall(1.02), 'in'],
      [end, tall(0.2)],
    ],
    fade: [
      [0, at ? 0 : 1, 'jump'],
      [at, 1, 'line'],
      [end - 0.08, 1, 'line'],
      [end, 0],
    ],
  };
}

/** Circles around the fighter, before and behind it. */
function circling(part: Part, start: number, seconds: number, { y = 0, width = 70, size = 1 } = {}): Layer {
  const steps = 8;
  // The fade needs seconds * 0.75 to lie after 0.05 for its times to stay in order; the leaves
  // pass 0.46, which gives 0.345.
  return {
    part,
    keys: Array.from({ length: steps + 1 }, (_, i) => {
      // Two and a half times pi is one and a quarter turns, so each of the eight steps covers
      // 56.25 degrees. The extra key lands exactly on the end.
      const angle = start + (i / steps) * Math.PI * 2.5;
      // Between 0.55 at the back and 1.05 in front. Only this size suggests depth, since a layer
      // keeps its place in the drawing order.
      const near = 0.8 + Math.sin(angle) * 0.25;
      // Each step also lifts the path by 5, so the circle becomes a spiral that ends 40 higher.
      return [
        (i / steps) * seconds,
        {
          x: Math.cos(angle) * width,
          y: y + Math.sin(angle) * 16 - i * 5,
          turn: i * 60,
          scaleX: size * near,
          scaleY: size * near,
        },
        'line',
      ];
    }),
    fade: [
      [0, 0],
      [0.05, 1],
      [seconds * 0.75, 1],
      [seconds, 0],
    ],
  };
}

/** Turns on the spot: a thin thing that shows its other side again and again. */
function whirling(part: Part): Layer {
  // A negative scaleX mirrors the drawing, and 'jump' holds each side until the next key, so it
  // never passes through zero width. The last flip comes at 0.42, just before the fade ends at
  // 0.44.
  return {
    part,
    keys: Array.from({ length: 8 }, (_, i) => [
      i * 0.06,
      { scaleX: i % 2 ? -0.9 : 0.95, scaleY: 0.95, x: i % 2 ? 5 : -5 },
      'jump',
    ]),
    fade: [
      [0, 0],
      [0.05, 1],
      [0.32, 1],
      [0.44, 0],
    ],
  };
}

/** By what one knows an element at once. */
export const SIGNATURES: Record<ElementName, Layer[]> = {
  fire: [
    grown(FLAME, { x: -32, size: 0.8, at: 0.03 }),
    grown(FLAME, { x: 34, size: 0.75, at: 0.06 }),
    grown(FLAME, { size: 1.1 }),
  ],
  ice: [
    [-46, -24, 0.75],
    [44, 22, 0.8],
    [-20, -8, 0.95],
    [20, 8, 1.05],
  ].map(([x, turn, size], i) => grown(CRYSTAL, { x: x!, turn: turn!, size: size!, at: i * 0.02 })),
  rock: [
    [-44, -26, 0.7],
    [42, 24, 0.75],
    [0, 4, 1],
  ].map(([x, turn, size], i) => grown(SPIRE, { x: x!, turn: turn!, size: size!, at: i * 0.03 })),
  water: [grown(CROWN, { stays: 0.08 })],
  spark: [
    {
      part: LIGHTNING,
      keys: [
        [0, { scaleX: 1 }, 'jump'],
        [0.07, { scaleX: -0.9 }, 'jump'],
        [0.15, { scaleX: 1.05 }, 'jump'],
        [0.24, { scaleX: 1 }],
      ],
      fade: [
        [0, 1, 'jump'],
        [0.05, 0.2, 'jump'],
        [0.07, 1, 'line'],
        [0.13, 0.9, 'line'],
        [0.24, 0],
      ],
    },
  ],
  wind: [whirling(TWISTER)],
  sand: [whirling(DUST_DEVIL)],
  leaf: Array.from({ length: 6 }, (_, i) =>
    circling(ELEMENTS.leaf.flakes[i % 2]!, (i / 6) * Math.PI * 2, 0.46, { y: 34 - i * 13, size: 1.1 }),
  ),
  light: [
    {
      part: COLUMN,
      keys: [
        [0, { y: -90, scaleX: 0.1 }, 'out'],
        [0.08, { y: -90, scaleX: 1.15 }],
        [0.22, { y: -90, scaleX: 0.9 }, 'in'],
        [0.36, { y: -90, scaleX: 0.05 }],
      ],
      fade: [
        [0, 1],
        [0.24, 1],
        [0.36, 0],
      ],
    },
    pop(TWINKLE, { size: 2.4 }),
  ],
  shadow: [pop(GRIN, { size: 0.85, stays: 0.07, y: -6 })],
  poison: [pop(CLOUD, { size: 0.8, stays: 0.07 })],
  ink: [pop(BLOT, { size: 0.8, stays: 0.07, from: 0.1 })],
  love: [pop(HEART, { size: 0.75, stays: 0.14 })],
  sound: [0, 0.08].map((at) => opening(WAVES, { at, size: 1.3, x: 20, seconds: 0.34 })),
  sweet: [pop(DRIP, { size: 0.95, stays: 0.07, y: -14 })],
};
