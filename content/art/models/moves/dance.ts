/*
 * Sways a figure through 1.8 seconds of fixed key tracks. Trunk, head and top tilt from side to
 * side in two swings while the body hops four times, so the body is down at the end of each tilt
 * of the trunk and highest as the trunk passes the middle.
 */
import type { Action, Key } from '#content/art/models/Action';
import { each, wave } from '#content/art/models/moves/keys';

const SECONDS = 1.8;
/**
 * `late` counts in swings of 0.9 seconds: 0.1 for the head puts it 0.09 seconds behind the trunk.
 */
const swing = (turn: number, late = 0, y = 0): Key[] => wave(SECONDS, 2, { turn: -turn, y: -y }, { turn, y }, late);

/** From one foot to the other with the arms in the air, for as long as the music plays. */
export const dance: Action = {
  seconds: SECONDS,
  bones: {
    body: wave(SECONDS, 4, { y: 0 }, { y: -13 }),
    trunk: swing(9),
    head: swing(10, 0.1),
    top: swing(8, 0.2),
    armF: wave(SECONDS, 2, { turn: -150, x: -14, y: -10 }, { turn: -96, x: -10, y: -8 }),
    armB: wave(SECONDS, 2, { turn: 96, x: 4, y: -6 }, { turn: 150, x: 6, y: -8 }),
    weapon: swing(22, 0.1),
    ...each('legF', () => wave(SECONDS, 2, { turn: -32 }, { turn: 10 })),
    ...each('legB', () => wave(SECONDS, 2, { turn: -10 }, { turn: 32 })),
    ...each('tail', (order) => swing(16, 0.08 * order)),
    ...each('trail', (order) => swing(22, 0.08 * order)),
    shadow: wave(SECONDS, 4, {}, { scaleX: 0.86 }),
  },
  shows: { eyes: [[0, 'happy'], [SECONDS, 'happy']], mouth: [[0, 'grin'], [0.9, 'shout'], [SECONDS, 'grin']] },
};
