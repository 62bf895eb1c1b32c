/*
 * Builds the two resting loops, one on the ground and one in the air, from the same length, breath
 * count and face keys. Both spread the loose limbs of one helper into their bones; the airborne
 * one adds a bobbing body, a shrinking shadow, dangling legs and beating wings.
 */
import type { Action } from '#content/art/models/Action';
import { each, wave, type Tracks } from '#content/art/models/moves/keys';

/** Three breaths, in which a figure smiles once and blinks once. */
const SECONDS = 4.8;
/**
 * 1.6 seconds to a breath. The tail in slack takes 2 waves instead, 2.4 seconds each, so it drifts
 * against the breathing yet still fits the loop.
 */
const BREATHS = 3;

/**
 * The amount scales tail and trail alone; arms and claws swing the same for everyone. With 1.5 the
 * tail turns between -7.5 and 10.5.
 */
const slack = (amount: number): Tracks => ({
  armB: wave(SECONDS, BREATHS, { turn: -2 }, { turn: 6 }),
  armF: wave(SECONDS, BREATHS, { turn: 2 }, { turn: -6 }),
  ...each('clawF', (order) => wave(SECONDS, BREATHS, { turn: 3 }, { turn: -7 }, 0.1 + order * 0.1)),
  ...each('clawB', (order) => wave(SECONDS, BREATHS, { turn: -3 }, { turn: 7 }, 0.15 + order * 0.1)),
  ...each('tail', (order) => wave(SECONDS, 2, { turn: -5 * amount }, { turn: 7 * amount }, 0.2 + order * 0.12)),
  ...each('trail', (order) => wave(SECONDS, BREATHS, { turn: 3 * amount }, { turn: -5 * amount }, 0.3 + order * 0.1)),
});

/**
 * The grin opens 0.04 before the eyes smile and ends 0.06 after them. The blink lasts 0.12
 * seconds. Every time must stay below SECONDS.
 */
const atEase: Action['shows'] = {
  eyes: [
    [0, ''],
    [1.5, 'happy'],
    [2.3, ''],
    [3.74, 'closed'],
    [3.86, ''],
  ],
  mouth: [
    [0, ''],
    [1.46, 'grin'],
    [2.36, ''],
  ],
};

export const breathe: Action = {
  seconds: SECONDS,
  loop: true,
  calm: true,
  bones: {
    trunk: wave(SECONDS, BREATHS, {}, { scaleX: 1.02, scaleY: 0.965 }),
    head: wave(SECONDS, BREATHS, { turn: -1.5 }, { turn: 2 }, 0.08),
    top: wave(SECONDS, BREATHS, {}, { y: 2 }, 0.12),
    ...slack(1),
    ...each('wingF', () => wave(SECONDS, BREATHS, { turn: -3 }, { turn: 5 }, 0.1)),
    ...each('wingB', () => wave(SECONDS, BREATHS, { turn: 3 }, { turn: -5 }, 0.1)),
  },
  shows: atEase,
};

/** Wings beat this often in a second. */
const BEATS = 2.5;

/**
 * Beats are rounded to a whole number, so a loop does not end in mid-stroke: 4.8 seconds give 12.
 * The lower bound of 1 keeps a very short action from getting none. The back wings take the
 * opposite signs.
 */
export const flap = (seconds: number, height = 1): Tracks => ({
  ...each('wingF', (order) =>
    wave(seconds, Math.max(1, Math.round(BEATS * seconds)), { turn: -26 * height }, { turn: 14 * height }, order * 0.1),
  ),
  ...each('wingB', (order) =>
    wave(seconds, Math.max(1, Math.round(BEATS * seconds)), { turn: 26 * height }, { turn: -14 * height }, order * 0.1),
  ),
});

export const hover: Action = {
  seconds: SECONDS,
  loop: true,
  calm: true,
  bones: {
    body: wave(SECONDS, BREATHS, {}, { y: -10 }),
    trunk: wave(SECONDS, BREATHS, { turn: -1.5 }, { turn: 2 }, 0.1),
    head: wave(SECONDS, BREATHS, { turn: -1 }, { turn: 2 }, 0.2),
    shadow: wave(SECONDS, BREATHS, {}, { scaleX: 0.88, scaleY: 0.88 }),
    ...slack(1.5),
    ...each('legF', (order) => wave(SECONDS, BREATHS, { turn: -4 }, { turn: 6 }, 0.2 + order * 0.1)),
    ...each('legB', (order) => wave(SECONDS, BREATHS, { turn: -2 }, { turn: 8 }, 0.3 + order * 0.1)),
    ...flap(SECONDS),
  },
  shows: atEase,
};
