/*
 * Builds three looping ways to get about: steps on alternating legs, leaps of the whole body, and
 * gliding. Key times are shares of `seconds`, so one number sets the pace of a whole gait. The
 * loop joins without a jump because `wave` makes whole swings and so ends on its first offset even
 * with a lag; a fractional count of swings would break this.
 */
import type { Action, Key, Offset } from '#content/art/models/Action';
import { each, wave, type Tracks } from '#content/art/models/moves/keys';
import { flap } from '#content/art/models/moves/stand';

interface Gait {
  /** Of a round of two steps. */
  seconds: number;
  /** Degrees that the legs swing to each side. */
  stride: number;
  /**
   * Degrees of tilt: `run` sways the trunk between lean - 1 and lean + 2, so 7 gives 6 to 9, while
   * `leap` rocks it from -lean on the way up to +lean on the way down.
   */
  lean: number;
}

/**
 * With `by` 38 and a round of 0.56 seconds the joint starts at 38, is at -38 after 0.28 and back
 * at 38 at the end; a negative `by` gives the opposite step.
 */
const swing = (seconds: number, by: number, late = 0): Key[] => wave(seconds, 1, { turn: by }, { turn: -by }, late);

/** Two hops in a round. */
const hops = (seconds: number, top: Offset): Key[] => [
  [0, {}, 'out'],
  [seconds / 4, top, 'in'],
  [seconds / 2, {}, 'out'],
  [seconds * 0.75, top, 'in'],
  [seconds, {}],
];

/** What the wind takes hold of. */
const streaming = (seconds: number, lean: number): Tracks => ({
  ...each('tail', (order) => wave(seconds, 1, { turn: lean - 4 }, { turn: lean + 10 }, 0.2 + order * 0.1)),
  ...each('trail', (order) => wave(seconds, 2, { turn: lean * 1.6 }, { turn: lean * 1.6 + 9 }, 0.25 + order * 0.1)),
  back: wave(seconds, 2, { turn: -2 }, { turn: 3 }, 0.25),
});

export function run({ seconds, stride, lean }: Gait): Action {
  // `legF` and `legB` get opposite signs, and `armF` and `armB` each swing against the leg of the
  // same letter. The body is down at the start and at half the round, when the legs are furthest
  // apart, and highest when they pass each other.
  return {
    seconds,
    loop: true,
    bones: {
      body: hops(seconds, { y: -8 }),
      trunk: wave(seconds, 2, { turn: lean - 1, scaleY: 0.97 }, { turn: lean + 2, scaleY: 1.03 }, 0.1),
      head: wave(seconds, 2, { turn: -lean / 2 }, { turn: -lean / 2 - 4 }, 0.3),
      armF: swing(seconds, stride * 0.5),
      armB: swing(seconds, -stride),
      weapon: swing(seconds, -stride * 0.3, 0.1),
      ...each('legF', (order) => swing(seconds, -stride, order * 0.2)),
      ...each('legB', (order) => swing(seconds, stride, order * 0.2)),
      ...streaming(seconds, lean),
      shadow: hops(seconds, { scaleX: 0.88, scaleY: 0.88 }),
    },
  };
}

/** Those with a body of their own get about in leaps, whatever legs they have. */
export function leap({ seconds, lean }: Gait, height: number): Action {
  // `stride` is not read; the legs swing a fixed 26. The body peaks at 45 percent of the round,
  // lands at 88 and stays down while the trunk squashes into the pose that opens the next round.
  // The wheel passes 0, 120, 240 and 360 degrees at even speed, so its last key looks like its
  // first.
  return {
    seconds,
    loop: true,
    bones: {
      body: [
        [0, {}, 'out'],
        [seconds * 0.45, { y: -height }, 'in'],
        [seconds * 0.88, {}],
        [seconds, {}],
      ],
      trunk: [
        [0, { scaleX: 1.08, scaleY: 0.88 }, 'out'],
        [seconds * 0.25, { turn: -lean, scaleX: 0.96, scaleY: 1.07 }],
        [seconds * 0.7, { turn: lean, scaleX: 0.97, scaleY: 1.04 }],
        [seconds, { scaleX: 1.08, scaleY: 0.88 }],
      ],
      head: wave(seconds, 1, { turn: 3 }, { turn: -5 }, 0.2),
      top: wave(seconds, 1, {}, { y: -3, turn: -3 }, 0.25),
      armF: wave(seconds, 1, { turn: 8 }, { turn: -26 }, 0.1),
      armB: wave(seconds, 1, { turn: -8 }, { turn: 30 }, 0.1),
      ...each('clawF', (order) => wave(seconds, 1, { turn: 8 }, { turn: -20 }, 0.1 + order * 0.1)),
      ...each('clawB', (order) => wave(seconds, 1, { turn: -8 }, { turn: 20 }, 0.1 + order * 0.1)),
      ...each('legF', (order) => swing(seconds, -26, order * 0.25)),
      ...each('legB', (order) => swing(seconds, 26, order * 0.25)),
      ...each('stepF', (order) => swing(seconds, -14, order * 0.3)),
      ...each('stepB', (order) => swing(seconds, 14, order * 0.3)),
      ...each('wheel', () => [0, 1, 2, 3].map((third): Key => [(seconds * third) / 3, { turn: third * 120 }, 'line'])),
      ...streaming(seconds, 4),
      ...flap(seconds, 0.7),
      shadow: wave(seconds, 1, {}, { scaleX: 0.8, scaleY: 0.8 }),
    },
  };
}

export function glide({ seconds, lean }: Gait): Action {
  // Both legs keep a turn of the same sign, between 18 and 32 degrees, instead of alternating, so
  // `stride` plays no part.
  return {
    seconds,
    loop: true,
    bones: {
      body: wave(seconds, 1, {}, { y: -6 }),
      trunk: wave(seconds, 1, { turn: lean + 2 }, { turn: lean + 5 }, 0.1),
      head: wave(seconds, 1, { turn: -lean }, { turn: -lean - 3 }, 0.2),
      ...each('legF', () => wave(seconds, 1, { turn: 18 }, { turn: 26 })),
      ...each('legB', () => wave(seconds, 1, { turn: 24 }, { turn: 32 }, 0.2)),
      ...streaming(seconds, lean),
      ...flap(seconds, 1.2),
    },
  };
}
