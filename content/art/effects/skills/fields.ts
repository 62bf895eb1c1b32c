/*
 * Builds effects that sweep over a whole side of the battle out of an element's colours and
 * flakes. `field` looks up the element, then lets one of three makers turn it into layers: a big
 * shape for the mass, and many small pieces around it. The pieces share a pattern: they wait
 * unseen at their starting point, fly off at their own moment and fade at the end. Nothing is
 * random, since places, sizes and delays are computed from a piece's index, so the same form and
 * element give the same picture on every call.
 */
import { solid } from '#content/art/draw/finish';
import { path, svg } from '#content/art/draw/shapes';
import { ELEMENTS, type Element, type ElementName } from '#content/art/effects/skills/flakes';
import type { Layer } from '#content/art/effects/skills/layers';
import { bar, centred, glowing } from '#content/art/effects/skills/marks';
import type { Part } from '#content/art/models/Part';

/**
 * What covers a whole side of the battle, some 360 wide and 460 high. As with blows, it comes from the right.
 */
const HEIGHT = 460;
/**
 * Steps by the golden ratio and keeps the fraction, so neighbours land far apart while the range
 * from 0 up to 1 fills evenly: 0, 1, 2, 3 give about 0.3, 0.918, 0.536, 0.154. Callers shift the
 * index to get a second series that does not run along with the first.
 */
const spread = (i: number): number => (i * 0.618034 + 0.3) % 1;

/** A wall of something with a curling crest. */
const crest = ([rim, middle, core]: Element['heat']): Part => ({
  area: [-90, -HEIGHT / 2, 230, HEIGHT],
  body:
    path(
      svg`M120 ${-HEIGHT / 2}C-20 ${-HEIGHT / 2} -76 -140 -78 0C-76 140 -20 ${HEIGHT / 2} 120 ${HEIGHT / 2}C40 120 36 -120 120 ${-HEIGHT / 2}Z`,
      rim,
      'opacity="0.9"',
    ) +
    path('M80 -206C-10 -196 -58 -120 -60 0C-58 120 -10 196 80 206C16 110 14 -110 80 -206Z', middle) +
    path('M40 -176C-10 -160 -42 -100 -44 0C-42 100 -10 160 40 176C-6 96 -8 -96 40 -176Z', core, 'opacity="0.85"'),
});

/** Rolls over everybody. */
const wave = ({ heat, flakes }: Element): Layer[] => [
  {
    part: crest(heat),
    keys: [
      [0, { x: 250, scaleX: 0.7, scaleY: 0.75 }, 'line'],
      [0.2, { x: 60, scaleX: 1.05, scaleY: 1 }, 'line'],
      [0.46, { x: -210, scaleX: 0.8, scaleY: 1.06 }],
    ],
    fade: [
      [0, 0],
      [0.07, 0.95],
      [0.34, 0.95],
      [0.46, 0],
    ],
  },
  ...Array.from({ length: 12 }, (_, i): Layer => {
    // The rows are evenly spaced from about -198 to 198, and the delay alone is scattered, below
    // 0.1 s. Every flake is gone before 0.52 s, shortly after the crest.
    const [y, late] = [(i / 11 - 0.5) * HEIGHT * 0.86, spread(i) * 0.1];
    // Between 0.9 and 1.6. The index is shifted by 4 so that size is not tied to delay.
    const size = 0.9 + spread(i + 4) * 0.7;
    return {
      part: flakes[i % flakes.length]!,
      keys: [
        [0, { x: 230, y }, 'jump'],
        [late, { x: 230, y, scaleX: size, scaleY: size }, 'line'],
        [late + 0.2, { x: 20, y: y - 34, turn: 150, scaleX: size, scaleY: size }, 'line'],
        [late + 0.42, { x: -210, y: y + 16, turn: 320, scaleX: size * 0.7, scaleY: size * 0.7 }],
      ],
      fade: [
        [0, 0, 'jump'],
        [late, 1, 'line'],
        [late + 0.34, 1, 'line'],
        [late + 0.42, 0],
      ],
    };
  }),
];

/** Pours out of a mouth and widens. */
const breath = ({ heat, flakes }: Element): Layer[] => [
  {
    part: glowing(heat[1], 340),
    keys: [
      [0, { x: 120, scaleX: 0.3, scaleY: 0.3 }, 'out'],
      [0.22, { x: -30, scaleX: 1.2, scaleY: 1 }],
      [0.5, { x: -70, scaleX: 1.3, scaleY: 1.1 }],
    ],
    fade: [
      [0, 0.9],
      [0.3, 0.8],
      [0.5, 0],
    ],
  },
  ...Array.from({ length: 18 }, (_, i): Layer => {
    // `aim` lies between -1 and 1 and sets both the height a piece reaches, up to 190 either way,
    // and its tilt of up to 40, so it points roughly along its path. The base turn of 270 lays an
    // upright tip to the left. Delays grow evenly to about 0.19 s, so the last piece is gone by
    // 0.49 s, just before the glow.
    const [aim, late] = [(spread(i) - 0.5) * 2, (i / 18) * 0.2];
    // The final size, from 1 to 2.3. Pieces leave the mouth at 0.3, and this growth is what widens
    // the stream.
    const size = 1 + spread(i + 7) * 1.3;
    return {
      part: i % 3 ? flakes[i % flakes.length]! : glowing(heat[i % 2 ? 0 : 1]!, 120),
      keys: [
        [0, { x: 230, scaleX: 0.3, scaleY: 0.3 }, 'jump'],
        [late, { x: 230, turn: 270, scaleX: 0.3, scaleY: 0.3 }, 'out'],
        [late + 0.3, { x: -90 - spread(i + 2) * 90, y: aim * 190, turn: 270 + aim * 40, scaleX: size, scaleY: size }],
      ],
      fade: [
        [0, 0, 'jump'],
        [late, 1, 'line'],
        [late + 0.2, 0.95, 'line'],
        [late + 0.3, 0],
      ],
    };
  }),
];

/**
 * Takes the colours in reverse, the middle one first and the rim second; the third is not used.
 */
const cloud = ([rim, middle]: Element['heat']): Part =>
  centred(
    200,
    solid(path('M-80 26C-104 4 -74 -26 -50 -20C-44 -56 16 -62 30 -28C62 -40 96 -6 76 22C60 42 -60 42 -80 26Z', [middle, rim])),
  );

/** Comes down on everybody. */
const storm = ({ heat, flakes }: Element): Layer[] => [
  ...[-100, 0, 96].map((x, i): Layer => {
    // The middle cloud hangs 14 lower than its neighbours, at -222 instead of -236, so the row is
    // not flat.
    const y = -236 + (i % 2) * 14;
    return {
      part: cloud(heat),
      keys: [
        [0, { x: x + 40, y: y - 14, scaleX: 0.4, scaleY: 0.4 }, 'out'],
        [0.12, { x, y }],
        [0.6, { x: x - 14, y: y - 4 }],
      ],
      fade: [
        [0, 0],
        [0.08, 1],
        [0.48, 1],
        [0.6, 0],
      ],
    };
  }),
  ...Array.from({ length: 20 }, (_, i): Layer => {
    // The landing point: x within 165 of the middle, y from -60 to 240. Different index steps for
    // x and y keep the points from lining up.
    const [x, y] = [(spread(i * 2 + 1) - 0.5) * 330, (spread(i + 3) - 0.4) * 300 + 60];
    // The first piece falls at 0.06 s, when the clouds are nearly opaque, and the last starts at
    // 0.288 s and lands at 0.488 s, just as they begin to fade.
    const late = 0.06 + (i / 20) * 0.24;
    // Even pieces are streaks of light, odd ones are flakes. A streak keeps its tilt of 12 because
    // that matches its fall: 60 sideways over 290 down, for a landing at y 60, is about 12
    // degrees. Flakes tumble on to 90 instead.
    const isStreak = i % 2 === 0;
    return {
      part: isStreak ? bar([`${heat[1]}/0`, heat[2]], 6, 110) : flakes[i % flakes.length]!,
      keys: [
        [0, { x: x + 60, y: -230, turn: 12 }, 'jump'],
        [late, { x: x + 60, y: -230, turn: 12 }, 'line'],
        [late + 0.2, { x, y, turn: isStreak ? 12 : 90 }],
      ],
      fade: [
        [0, 0, 'jump'],
        [late, 1, 'line'],
        [late + 0.16, 1, 'line'],
        [late + 0.2, 0],
      ],
    };
  }),
];

/**
 * `Form` is taken from these keys, so a maker added here can be asked for at once.
 */
const FORMS = { wave, breath, storm };
export type Form = keyof typeof FORMS;

/**
 * Returns a new list on each call, but the flake parts in it are the shared ones from `ELEMENTS`.
 */
export function field(form: Form, element: ElementName): Layer[] {
  return FORMS[form](ELEMENTS[element]);
}
