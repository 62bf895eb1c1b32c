/*
 * Describes the looks of lasting states as layers that share one loop of 1.6 seconds. Every layer
 * has to come back to its first look at the end of the loop, or be invisible there, because the
 * model starts again at once. Signs that rise get this from cycle, which shifts each one in time
 * and wraps it around the seam; things that circle, breathe or turn simply end where they began.
 */
import { disc, oval, path, radiant, ring, svg } from '#content/art/draw/shapes';
import { ELEMENTS } from '#content/art/effects/skills/flakes';
import { BUBBLE, CROSS, DAZE } from '#content/art/effects/skills/help';
import type { Layer } from '#content/art/effects/skills/layers';
import { centred, outlined } from '#content/art/effects/skills/marks';
import type { Ease, Offset } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

/** They last for rounds, so they repeat themselves calmly and without a seam. */
const LOOP = 1.6;
const FRAME = 1 / 60;
const STEPS = 8;

/** The moments of something that begins anew once in a loop, at its own time. */
function cycle<T>(start: number, moment: (part: number) => T): [at: number, value: T, ease?: Ease][] {
  // How far the cycle has come at a given time, from 0 up to 1. Adding LOOP keeps the remainder
  // positive: with start 0.4, time 0 gives 1.2 / 1.6 = 0.75. The start must lie from 0 to below
  // LOOP.
  const partAt = (time: number): number => ((time - start + LOOP) % LOOP) / LOOP;
  // Time 0 is always included, since the loop may open in the middle of a cycle.
  const times = [0, ...Array.from({ length: STEPS }, (_, i) => (start + (i / STEPS) * LOOP) % LOOP)];
  // The set drops the second 0 that arises when a cycle starts at 0.
  const keys = [...new Set(times)].map((time): [number, T, Ease] => [time, moment(partAt(time)), 'line']);
  // One frame before the new start the old cycle reaches its end and is held there. Without this
  // key the sign would slide visibly back to its beginning.
  if (start > FRAME) keys.push([start - FRAME, moment(1), 'jump']);
  // Wrapped times come out of order, hence the sorting. The last key repeats the look at time 0; a
  // cycle that starts at 0 ends on moment(1) instead.
  return [...keys.sort((a, b) => a[0] - b[0]), [LOOP, moment(start > FRAME ? partAt(0) : 1)]];
}

/** Rise one after the other, again and again, up to the chest. */
const rising = (parts: readonly Part[], count: number, { width = 76, from = 52, way = 52, size = 0.55 } = {}): Layer[] =>
  Array.from({ length: count }, (_, i) => {
    // Steps of the golden ratio spread the signs without a visible pattern: with a width of 76 the
    // first two stand at about -23 and 24.
    const x = (((i * 0.618034 + 0.2) % 1) - 0.5) * width;
    // With four signs the starts are 0, 0.4, 0.8 and 1.2, always below LOOP as cycle needs.
    const start = (i / count) * LOOP;
    // The alpha is 0 at both ends of a cycle, which hides the leap back to the start, so the fade
    // can do without 'jump'. A negative way sinks: stone goes from 50 to 62.
    return {
      part: parts[i % parts.length]!,
      keys: cycle(start, (part) => ({ x: x + Math.sin(part * 7) * 5, y: from - part * way, scaleX: size, scaleY: size })),
      fade: cycle(start, (part) => Math.min(0.95, part * 5, (1 - part) * 3)).map(([at, alpha]) => [at, alpha, 'line']),
    };
  });

/** Go round a fighter's head. */
const circling = (part: Part, count: number, { y = 0, width = 40, size = 0.6 } = {}): Layer[] =>
  Array.from({ length: count }, (_, i) => ({
    part,
    keys: Array.from({ length: STEPS + 1 }, (_step, step): [number, Offset, Ease] => {
      // The ninth key lies one full turn after the first, so the circle closes without a seam.
      const angle = (i / count + step / STEPS) * Math.PI * 2;
      const near = size * (1 + Math.sin(angle) * 0.2);
      return [
        (step / STEPS) * LOOP,
        { x: Math.cos(angle) * width, y: y + Math.sin(angle) * 9, scaleX: near, scaleY: near },
        'line',
      ];
    }),
    fade: [
      [0, 1],
      [LOOP, 1],
    ],
  }));

/** Stays where it is and breathes. */
const breathing = (
  part: Part,
  { size = 1, by = 0.04, alpha = 1, ...place }: Offset & { size?: number; by?: number; alpha?: number } = {},
): Layer => ({
  part,
  keys: [0, LOOP / 2, LOOP].map((at, i) => [
    at,
    { ...place, scaleX: size * (1 + (i % 2) * by), scaleY: size * (1 + (i % 2) * by) },
  ]),
  fade: [
    [0, alpha],
    [LOOP / 2, alpha * 0.85],
    [LOOP, alpha],
  ],
});

/** Up to the chest: the face stays free. */
const ICE = centred(
  170,
  path(
    'M-58 68L-66 22L-46 6L-32 24L-12 0L8 22L26 4L42 26L62 10L66 44L54 68Z',
    radiant('#E8FAFF/0.15', '#9FDCFF/0.45/0.7', '#5FB8F5/0.85'),
    'stroke="#F0FCFF" stroke-width="5" stroke-linejoin="round"',
  ) +
    path(
      'M-48 52L-50 24M-14 60L-10 22M24 58L28 24M50 54L56 34',
      'none',
      'stroke="#fff" stroke-width="5" stroke-linecap="round" opacity="0.85"',
    ),
);
/**
 * The dark line is 11 wide under a bright one of 6, which leaves an outline of 2.5 on each side.
 */
const HALO = centred(
  90,
  oval(0, 0, 32, 10, 'none', 'stroke="#8A5A10" stroke-width="11"') +
    oval(0, 0, 32, 10, 'none', 'stroke="#FFE27A" stroke-width="6"'),
);
/**
 * The four ticks look the same after a quarter turn, so marked can turn by just 90 degrees in a
 * loop and start again unnoticed.
 */
const AIM = centred(
  130,
  ring(0, 0, 44, '#7A1020', 8) +
    ring(0, 0, 44, '#FF5A4A', 4.5) +
    [0, 90, 180, 270]
      .map(
        (turn) =>
          svg`<path transform="rotate(${turn})" d="M0 -56V-34" stroke="#7A1020" stroke-width="9" stroke-linecap="round"/><path transform="rotate(${turn})" d="M0 -56V-34" stroke="#FF5A4A" stroke-width="5" stroke-linecap="round"/>`,
      )
      .join(''),
);
const MIST: Part = {
  area: [-70, -26, 140, 52],
  body:
    disc(-30, 2, 20, '#B8A8D8', 'opacity="0.5"') +
    disc(4, -2, 24, '#C8B8E8', 'opacity="0.5"') +
    disc(36, 4, 18, '#B8A8D8', 'opacity="0.5"'),
};

/**
 * A stronger swell than the default of 0.04, and no offset, because the origin is already above
 * the head.
 */
const aboveHead = (thing: string, size = 40): Layer[] => [breathing(outlined(thing, size), { by: 0.14 })];

/** What is seen of a buff for as long as it lasts. Those above the head have their origin there, the others in the middle of the body. */
export const STATES: Record<string, Layer[]> = {
  dazed: circling(DAZE, 3),
  frozen: [breathing(ICE, { by: 0.01, alpha: 0.9 })],
  burning: rising(ELEMENTS.fire.flakes, 5, { size: 0.7, way: 40 }),
  poisoned: rising(ELEMENTS.poison.flakes, 5),
  charged: rising(ELEMENTS.spark.flakes, 4, { way: 30, from: 20, width: 96, size: 0.6 }),
  stone: rising([ELEMENTS.rock.flakes[0]!], 4, { way: -12, from: 50, width: 90, size: 0.6 }),
  charmed: rising(ELEMENTS.love.flakes, 3, { from: 6, way: 44, width: 50 }),
  healing: rising([CROSS], 4),
  shielded: [breathing(BUBBLE, { size: 1.04, by: 0.03 })],
  warded: [breathing(HALO, { by: 0.08 })],
  marked: [
    {
      part: AIM,
      keys: [
        [0, { scaleX: 1.3, scaleY: 1.3 }, 'line'],
        [LOOP, { turn: 90, scaleX: 1.3, scaleY: 1.3 }],
      ],
      fade: [
        [0, 0.9],
        [LOOP, 0.9],
      ],
    },
  ],
  hidden: [breathing(MIST, { y: 46, by: 0.16 })],
  silenced: aboveHead('muted-speaker'),
  angry: aboveHead('anger-symbol', 36),
  doomed: aboveHead('skull', 36),
  locked: aboveHead('locked', 36),
};
