/*
 * Turns small vector drawings into timed lists of layers, one list for each named effect, such as
 * a cure, a shield or a puff of smoke. A layer joins a part, drawn around its own origin, with
 * keys for its movement and a separate fade, both timed in seconds from the start of the effect. y
 * grows downwards, so a negative y lies higher. Later layers lie above earlier ones, which is why
 * lights come first and signs after them. BUBBLE, DAZE and CROSS also serve the lasting states, so
 * a change to them shows there too.
 */
import { solid } from '#content/art/draw/finish';
import { disc, oval, path, radiant, svg, type Fill } from '#content/art/draw/shapes';
import { opening, pop, scattered, type Layer } from '#content/art/effects/skills/layers';
import { bar, burst, centred, circle, glowing, PUFF, TWINKLE } from '#content/art/effects/skills/marks';
import type { Part } from '#content/art/models/Part';

const cross = (fill: Fill, ink: string): Part =>
  centred(50, solid(path('M-6 -18H6V-6H18V6H6V18H-6V6H-18V-6H-6Z', fill), '', { border: 2.2, ink }));
/**
 * Drawn pointing up; weaken gets its downward arrow from a turn of 180, not from a second path.
 */
const arrow = (fill: Fill, ink: string): Part =>
  centred(60, solid(path('M0 -24L22 0H9V22H-9V0H-22Z', fill), '', { border: 2.2, ink }));
/**
 * The area must hold the rim as well: 64 plus half the stroke of 6 reaches 67 of 74 sideways, and
 * 17 plus 3 reaches 20 of 24 in height.
 */
const disk = (color: string, rim: string): Part => ({
  area: [-74, -24, 148, 48],
  body: oval(0, 0, 64, 17, color, svg`stroke="${rim}" stroke-width="6" fill-opacity="0.5"`),
});

/** Rises beside the fighter and goes out. */
function rising(part: Part, x: number, at: number, { size = 1, from = 40, way = 100, seconds = 0.42, turn = 0 } = {}): Layer {
  // The scale of a key is multiplied by the size of the sign, so 1.1 is a slight swell for small
  // and large signs alike.
  const place = (y: number, scale: number) => ({ x, y, turn, scaleX: size * scale, scaleY: size * scale });
  return {
    part,
    keys: [
      [0, place(from, 0.3), 'jump'],
      [at, place(from, 0.3), 'out'],
      [at + seconds * 0.3, place(from - way * 0.45, 1.1)],
      [at + seconds, place(from - way, 0.8)],
    ],
    fade: [
      [0, 0, 'jump'],
      [at, 1, 'line'],
      [at + seconds * 0.7, 1, 'line'],
      [at + seconds, 0],
    ],
  };
}

/** A light under somebody's feet, and signs that rise from it. */
function blessing(light: string, rim: string, sign: Part, turn = 0): Layer[] {
  // The turn also decides the direction: any sign that is turned sinks instead of rising.
  const sinks = turn !== 0;
  // The uneven places, delays and sizes keep the signs from moving as one row. The last starts at
  // 0.2 and takes 0.42, so it ends at 0.62, after the disk has gone at 0.55.
  const spots: [x: number, at: number, size: number][] = [
    [-48, 0, 0.8],
    [46, 0.06, 0.95],
    [-20, 0.12, 0.7],
    [26, 0.18, 0.75],
    [-58, 0.2, 0.6],
  ];
  // A rising sign goes from y 40 to 40 - 100 = -60. A sinking one has a negative way, so it goes
  // from -50 to -50 + 90 = 40.
  return [
    pop(disk(light, rim), { y: 55, stays: 0.26, fades: 0.2 }),
    pop(glowing(light, 190), { stays: 0.06, fades: 0.14, size: 0.9 }),
    ...spots.map(([x, at, size]) => rising(sign, x, at, sinks ? { size, turn, from: -50, way: -90 } : { size })),
  ];
}

export const BUBBLE = centred(
  190,
  disc(0, 0, 84, radiant('#8FE3FF/0', '#8FE3FF/0.1/0.74', '#7FDCFF/0.65/0.94', '#FFFFFF/1')) +
    path('M-62 -34Q-50 -64 -18 -74', 'none', 'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity="0.95"'),
);
/**
 * Centred on its origin, so at y -90 its 300 units span -240 to 60, and its foot ends just below
 * the ring at 55.
 */
const PILLAR = bar(['#FFFFFF/0', '#FFE9A0/0.9', '#FFFFFF'], 110, 300);
export const DAZE = centred(
  56,
  solid(path('M0 -22L6 -7L22 -6L10 4L14 20L0 11L-14 20L-10 4L-22 -6L-6 -7Z', ['#FFF06A', '#FFB321']), '', { border: 2.2 }),
);
/**
 * Its long side lies along y, so scaleY alone sets the length of a streak.
 */
const SPEEDLINE = bar(['#FFFFFF', '#FFE9A0'], 6, 66);

export const CROSS = cross(['#F4FFD0', '#8CE05A'], '#1F6A2E');

/** What helps or hinders without a blow. */
export const HELP: Record<string, Layer[]> = {
  cure: [...blessing('#8FF06A', '#E6FFCF', CROSS), pop(TWINKLE, { at: 0.1, x: 30, y: -50, size: 0.9 })],
  boost: blessing('#FFC46A', '#FFF3D0', arrow(['#FFE27A', '#FF8A2E'], '#8A3A10')),
  weaken: blessing('#B46AFF', '#F2D0FF', arrow(['#E0B0FF', '#8A3FE0'], '#3A1460'), 180),
  shield: [
    pop(disk('#8FDCFF', '#FFFFFF'), { y: 55, stays: 0.3 }),
    pop(BUBBLE, { stays: 0.08, fades: 0.12, size: 0.9 }),
    pop(TWINKLE, { at: 0.08, x: 40, y: -46 }),
  ],
  daze: [
    pop(glowing('#FFE27A', 150), { y: -50, stays: 0.2 }),
    ...Array.from({ length: 4 }, (_, i): Layer => ({
      part: DAZE,
      keys: Array.from({ length: 7 }, (_unused, step) => {
        // The four stars start a quarter turn apart. Seven keys make six steps of an eighth, so
        // each star covers three quarters of a circle in 0.48 seconds, just when its fade ends.
        const angle = (i / 4 + step / 8) * Math.PI * 2;
        // A flat ellipse, 46 wide and 12 high to each side, passes for a circle seen from the
        // front. The scale runs from 0.55 at the top to 0.85 at the bottom, where a star seems
        // nearest.
        return [
          step * 0.08,
          {
            x: Math.cos(angle) * 46,
            y: -62 + Math.sin(angle) * 12,
            turn: step * 40,
            scaleX: 0.7 + Math.sin(angle) * 0.15,
            scaleY: 0.7 + Math.sin(angle) * 0.15,
          },
          'line',
        ];
      }),
      fade: [
        [0, 0],
        [0.06, 1],
        [0.38, 1],
        [0.48, 0],
      ],
    })),
  ],
  rise: [
    {
      part: PILLAR,
      keys: [
        [0, { y: -90, scaleX: 0.1 }, 'out'],
        [0.12, { y: -90, scaleX: 1.1 }],
        [0.3, { y: -90, scaleX: 0.9 }, 'in'],
        [0.5, { y: -90, scaleX: 0.05 }],
      ],
      fade: [
        [0, 1],
        [0.36, 1],
        [0.5, 0],
      ],
    },
    opening(circle('#FFE9A0'), { y: 55, flat: 0.3, size: 1.1, seconds: 0.4 }),
    ...[-40, 0, 44].map((x, i) => rising(TWINKLE, x, 0.06 * i, { way: 140 })),
  ],
  crit: [
    pop(glowing('#FFF3A8', 260), { size: 1.1, stays: 0.08, fades: 0.16 }),
    ...Array.from({ length: 12 }, (_, i): Layer => {
      // The first angles are 0, 37, 74 and 90: gaps of 37, 37 and 16 degrees that repeat, so the
      // rays look uneven but are the same each time.
      const angle = i * 30 + (i % 3) * 7;
      // Here 0 points up and angles run clockwise, unlike in flung, where 0 leads to the right.
      // The upright bar can thus take the same angle as its turn and lie along its ray.
      const [x, y] = [Math.sin((angle * Math.PI) / 180), -Math.cos((angle * Math.PI) / 180)];
      const line = (way: number, long: number) => ({ x: x * way, y: y * way, turn: angle, scaleX: 1.4, scaleY: long });
      return {
        part: SPEEDLINE,
        keys: [
          [0, line(50, 0.3), 'out'],
          [0.12, line(118, 1.3)],
          [0.26, line(165, 0.2)],
        ],
        fade: [
          [0, 1],
          [0.14, 1],
          [0.26, 0],
        ],
      };
    }),
    opening(circle('#FFFFFF'), { size: 1.7, seconds: 0.28 }),
    pop(burst(), { size: 1.05, turn: -10, stays: 0.08 }),
  ],
  fall: [
    ...scattered([PUFF], 5, [180, 360], { at: 0.3, reach: 62, start: { y: 52 }, falls: -16, spin: 0, seconds: 0.4 }),
    ...[-44, 20, -16, 46, -34, 8, 30].map((x, i) =>
      rising(TWINKLE, x, 0.25 + i * 0.08, { size: 0.75 - (i % 3) * 0.15, way: 130, seconds: 0.7 }),
    ),
  ],
  smoke: [
    ...scattered([PUFF], 8, [0, 360], { reach: 58, size: 1.5, falls: -24, spin: 0, seconds: 0.42 }),
    pop(PUFF, { size: 2.6, stays: 0.06, fades: 0.2 }),
  ],
  dust: [
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((i): Layer => {
        // The outer puffs are smaller: 1.1, 0.9 and 0.7. They also travel further, so the cloud
        // thins out towards its ends.
        const size = 1.1 - i * 0.2;
        return {
          part: PUFF,
          keys: [
            [0, { x: side * 12, scaleX: 0.3, scaleY: 0.3 }, 'out'],
            [0.2, { x: side * (44 + i * 20), y: -6 - i * 3, scaleX: size, scaleY: size * 0.8 }],
            [0.36, { x: side * (54 + i * 26), y: -12, scaleX: size * 0.8, scaleY: size * 0.7 }],
          ],
          fade: [
            [0, 0.9],
            [0.18, 0.85],
            [0.36, 0],
          ],
        };
      }),
    ),
  ],
  gather: [
    pop(disk('#FFD65A', '#FFF8D8'), { y: 55, stays: 0.14 }),
    ...Array.from({ length: 8 }, (_, i): Layer => {
      const angle = (i / 8) * 360;
      const [x, y] = [Math.sin((angle * Math.PI) / 180), -Math.cos((angle * Math.PI) / 180)];
      const line = (way: number, long: number) => ({ x: x * way, y: y * way, turn: angle, scaleY: long });
      // Three short delays, 0, 0.02 and 0.04, break up the ring. The last streak ends at 0.24,
      // while the glow in the middle already starts at 0.13.
      const at = (i % 3) * 0.02;
      // The reverse of the rays in crit: the streaks run inwards from 130 to 36, invisible until
      // their own start and shrinking to a fifth as they fade.
      return {
        part: SPEEDLINE,
        keys: [
          [0, line(130, 0.4), 'jump'],
          [at, line(130, 0.4), 'in'],
          [at + 0.15, line(46, 1)],
          [at + 0.2, line(36, 0.2)],
        ],
        fade: [
          [0, 0, 'jump'],
          [at, 0.3, 'line'],
          [at + 0.08, 1, 'line'],
          [at + 0.2, 0],
        ],
      };
    }),
    pop(glowing('#FFE27A', 200), { at: 0.13, size: 0.8, stays: 0.02 }),
    pop(TWINKLE, { at: 0.14, size: 2.4, stays: 0 }),
  ],
};
