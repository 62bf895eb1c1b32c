/*
 * Plays what a blow does to a figure: a short recoil that returns to rest, or one of two ways to
 * go down that end in a held pose. `thrown` kicks a joint one way, swings it back by 35 percent
 * and settles at zero, while `limp` repeats its resting angle at 0.9 so that the joint stays
 * there. Negative y is up, so `collapse` sinks the body by using `deep` as a positive y. A delay
 * given to `limp` has to stay under 0.4 seconds, or its keys lose their order.
 */
import type { Action, Key } from '#content/art/models/Action';
import { each, later } from '#content/art/models/moves/keys';

/** Thrown back with the blow, swings over and finds its feet again. */
const thrown = (turn: number, late = 0): Key[] =>
  later(
    [
      [0, {}, 'out'],
      [0.07, { turn }],
      [0.2, { turn: turn * -0.35 }],
      [0.42, {}],
    ],
    late,
  );

/**
 * The body is knocked back 20 within 0.07 seconds, hangs there briefly, overshoots by 3 and stands
 * again at 0.42. Other joints lag: the head reaches -17 at 0.09, swings to about 6 at 0.22 and
 * still rests at 0.42, because `later` leaves the first and last keys in place. The sixth tail
 * joint lags 0.15, so its back swing falls at 0.35, before the limit of 0.40 that `later` sets.
 * The three `impact` tracks belong together: size, alpha and shown variant have their last key at
 * 0.17, when alpha is 0.
 */
export const flinch: Action = {
  seconds: 0.42,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.07, { x: -20 }],
      [0.16, { x: -17 }],
      [0.3, { x: 3 }],
      [0.42, {}],
    ],
    trunk: [
      [0, {}, 'out'],
      [0.07, { turn: -20, scaleX: 0.88, scaleY: 1.08 }],
      [0.16, { turn: -14, scaleX: 1.06, scaleY: 0.93 }],
      [0.3, { turn: 5 }],
      [0.42, {}],
    ],
    head: thrown(-17, 0.02),
    top: thrown(-10, 0.04),
    armF: thrown(-66, 0.03),
    armB: thrown(60, 0.03),
    weapon: thrown(30, 0.04),
    second: thrown(-24, 0.04),
    legF: thrown(-26),
    ...each('clawF', () => thrown(-34, 0.03)),
    ...each('clawB', () => thrown(34, 0.03)),
    ...each('wingF', () => thrown(-30, 0.02)),
    ...each('wingB', () => thrown(30, 0.02)),
    ...each('tail', (order) => thrown(16, 0.05 + order * 0.02)),
    ...each('trail', (order) => thrown(-20, 0.05 + order * 0.02)),
    back: thrown(-7, 0.04),
    shadow: [
      [0, {}, 'out'],
      [0.07, { x: -18 }],
      [0.3, {}],
    ],
    impact: [
      [0, { scaleX: 0.45, scaleY: 0.45 }, 'out'],
      [0.08, { turn: 14, scaleX: 1.1, scaleY: 1.1 }],
      [0.17, { turn: 22, scaleX: 1.25, scaleY: 1.25 }],
    ],
  },
  slots: {
    impact: [
      [0, { alpha: 1 }],
      [0.08, { alpha: 0.95 }],
      [0.17, { alpha: 0 }],
    ],
  },
  shows: {
    impact: [
      [0, ''],
      [0.17, 'nothing'],
    ],
    eyes: [
      [0, 'hurt'],
      [0.34, ''],
    ],
    mouth: [
      [0, 'ow'],
      [0.34, ''],
    ],
  },
};

/** A limb flies up and stays where it falls. */
const limp = (up: number, rest: number, late = 0): Key[] => [
  [0, {}],
  [0.18 + late, { turn: up }],
  [0.5 + late, { turn: rest }],
  [0.9, { turn: rest }],
];

/**
 * The face for both ways down. `fall` and the results of `collapse` hold this same object, so a
 * change to it shows in all of them. The switch at 0.4 comes just before the body is down, at 0.46
 * in `fall` and 0.42 in `collapse`.
 */
const beaten: Action['shows'] = {
  eyes: [
    [0, 'hurt'],
    [0.4, 'out'],
  ],
  mouth: [
    [0, 'shout'],
    [0.4, 'flat'],
  ],
};

/** Stays lying; whoever plays it lets the body fade. */
export const fall: Action = {
  seconds: 0.9,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.16, { x: -10, y: -24, turn: -20 }, 'in'],
      [0.46, { x: 8, y: -27, turn: -88 }, 'out'],
      [0.56, { x: 6, y: -35, turn: -84 }, 'in'],
      [0.66, { x: 5, y: -27, turn: -88 }],
      [0.9, { x: 5, y: -27, turn: -88 }],
    ],
    head: limp(14, -4),
    armF: limp(-90, -24),
    armB: limp(80, 34),
    weapon: limp(20, 58, 0.08),
    second: limp(-20, -40, 0.08),
    legF: limp(-40, -6),
    legB: limp(26, 6),
    ...each('tail', () => limp(20, 34, 0.06)),
    ...each('trail', () => limp(24, 44, 0.06)),
    ...each('wingF', () => limp(-30, 30)),
    ...each('wingB', () => limp(30, -30)),
    shadow: [
      [0, {}],
      [0.46, { x: -28, scaleX: 1.4 }],
      [0.9, { x: -28, scaleX: 1.4 }],
    ],
  },
  shows: beaten,
};

/** Bodies of all shapes lose their air: up once more, then flat on the ground, `deep` below where they hovered. */
export const collapse = (deep: number): Action => ({
  seconds: 0.9,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.16, { x: -12, y: -22, turn: -12, scaleX: 0.92, scaleY: 1.1 }, 'in'],
      [0.42, { x: -14, y: deep, turn: -3, scaleX: 1.16, scaleY: 0.46 }, 'out'],
      [0.54, { x: -14, y: deep, turn: -3, scaleX: 1.07, scaleY: 0.64 }],
      [0.68, { x: -14, y: deep, turn: -3, scaleX: 1.12, scaleY: 0.54 }],
      [0.9, { x: -14, y: deep, turn: -3, scaleX: 1.11, scaleY: 0.56 }],
    ],
    head: limp(-12, 8),
    top: [
      [0, {}],
      [0.2, { y: -16, turn: -10 }, 'in'],
      [0.5, { turn: 10 }],
      [0.9, { turn: 10 }],
    ],
    armF: limp(-70, 30),
    armB: limp(70, -30),
    weapon: limp(20, 50, 0.08),
    ...each('clawF', () => limp(-46, 24)),
    ...each('clawB', () => limp(46, -24)),
    ...each('legF', () => limp(-30, -20)),
    ...each('legB', () => limp(30, 20)),
    ...each('stepF', () => limp(-30, -24)),
    ...each('stepB', () => limp(30, 24)),
    ...each('wingF', () => limp(-40, 36)),
    ...each('wingB', () => limp(40, -36)),
    ...each('tail', (order) => limp(16, -14, order * 0.03)),
    shadow: [
      [0, {}],
      [0.42, { x: -14, scaleX: 1.2 }],
      [0.9, { x: -14, scaleX: 1.2 }],
    ],
  },
  shows: beaten,
});
