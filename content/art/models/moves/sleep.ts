/*
 * Builds one looping action from bone waves that share the same length and breath count, so the
 * whole body keeps one rhythm. Claws and tail pass an offset that grows with their order, which
 * sets their waves apart. Eyes and mouth get a single key at 0 and keep it.
 */
import type { Action } from '#content/art/models/Action';
import { each, wave } from '#content/art/models/moves/keys';

/** Two long breaths. */
const SECONDS = 5.2;
/**
 * A whole number, 2.6 seconds to a breath, so that the loop can close where it opened.
 */
const BREATHS = 2;

/** Nods off where he stands: the head sinks, arms and tail hang. */
export const sleep: Action = {
  seconds: SECONDS,
  loop: true,
  calm: true,
  bones: {
    trunk: wave(SECONDS, BREATHS, { turn: 5, scaleX: 1.01, scaleY: 0.94 }, { turn: 3, scaleX: 0.985, scaleY: 0.985 }),
    head: wave(SECONDS, BREATHS, { x: 2, y: 4, turn: 13 }, { x: 1, y: 2, turn: 8 }, 0.08),
    top: wave(SECONDS, BREATHS, { turn: 4 }, { turn: 0 }, 0.14),
    armF: wave(SECONDS, BREATHS, { turn: 10 }, { turn: 6 }, 0.1),
    armB: wave(SECONDS, BREATHS, { turn: 8 }, { turn: 4 }, 0.1),
    ...each('clawF', (order) => wave(SECONDS, BREATHS, { turn: 8 }, { turn: 4 }, order * 0.08)),
    ...each('clawB', (order) => wave(SECONDS, BREATHS, { turn: -8 }, { turn: -4 }, order * 0.08)),
    ...each('wingF', () => wave(SECONDS, BREATHS, { turn: 10 }, { turn: 6 })),
    ...each('wingB', () => wave(SECONDS, BREATHS, { turn: -10 }, { turn: -6 })),
    ...each('tail', (order) => wave(SECONDS, BREATHS, { turn: 6 }, { turn: 2 }, 0.1 + order * 0.08)),
  },
  shows: { eyes: [[0, 'closed']], mouth: [[0, 'ow']] },
};
