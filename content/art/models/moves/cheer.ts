import type { Moves } from '#content/art/figures/Figure';
import type { Action, Key, Offset } from '#content/art/models/Action';
import { each, later } from '#content/art/models/moves/keys';
import { flap } from '#content/art/models/moves/stand';

const SECONDS = 1.1;
/** Two leaps, the second one lower: when each crouches, is highest and lands. */
const [CROUCH, TOP, LAND, AGAIN, SECOND, DOWN] = [0.1, 0.28, 0.45, 0.54, 0.7, 0.85];

/** Goes up with the first leap, a little less with the second, and back to rest. */
const raised = (up: Offset, crouched: Offset = {}, late = 0): Key[] => {
  const half = Object.fromEntries(Object.entries(up).map(([field, value]) => [field, field.startsWith('scale') ? (1 + value) / 2 : value * 0.8]));
  return later([[0, {}], [CROUCH, crouched, 'out'], [TOP, up], [LAND, half], [AGAIN, half, 'out'], [SECOND, up], [DOWN, half], [SECONDS, {}]], late);
};

const hops = (height: number): Key[] => [
  [0, {}], [CROUCH, { y: 5 }, 'out'], [TOP, { y: -height }, 'in'], [LAND, {}], [AGAIN, { y: 3 }, 'out'], [SECOND, { y: -height * 0.55 }, 'in'], [DOWN, {}], [SECONDS, {}],
];
const squash: Offset = { scaleX: 1.1, scaleY: 0.84 };
const stretch: Offset = { scaleX: 0.95, scaleY: 1.07 };

/** Everybody is glad with the whole body: at a victory, a rise, a gift. */
export const cheer = (moves: Moves, flies: boolean): Action => ({
  seconds: SECONDS,
  bones: {
    body: hops(moves === 'body' || flies ? 34 : 46),
    trunk: [[0, {}], [CROUCH, squash, 'out'], [TOP, { ...stretch, turn: -4 }], [LAND, { scaleX: 1.07, scaleY: 0.92 }], [AGAIN, squash, 'out'], [SECOND, { ...stretch, turn: 3 }], [DOWN, { scaleX: 1.05, scaleY: 0.94 }], [SECONDS, {}]],
    head: raised({ turn: -7 }, { turn: 4 }, 0.02),
    top: raised({ y: -8, turn: -5 }, {}, 0.04),
    // The shoulder goes back, so that what is held never covers the face.
    armF: raised({ turn: -148, x: -18, y: -14 }, { turn: 24 }),
    armB: raised({ turn: 142, x: 6, y: -8 }, { turn: -26 }),
    weapon: raised({ turn: 44 }, {}, 0.03),
    second: raised({ turn: -30 }, {}, 0.03),
    ...each('clawF', () => raised({ turn: -58 }, { turn: 14 })),
    ...each('clawB', () => raised({ turn: 58 }, { turn: -14 })),
    ...each('legF', () => raised({ turn: -42 }, { turn: -24 })),
    ...each('legB', () => raised({ turn: 38 }, { turn: 24 })),
    ...each('stepF', () => raised({ turn: -20 })),
    ...each('stepB', () => raised({ turn: 20 })),
    ...each('tail', (order) => raised({ turn: 18 }, { turn: -6 }, 0.03 * order)),
    ...each('trail', (order) => raised({ turn: 34 }, { turn: -8 }, 0.03 * order)),
    back: raised({ turn: -4, y: 3 }, {}, 0.03),
    ...flap(SECONDS, 1.3),
    shadow: [[0, {}], [CROUCH, { scaleX: 1.08 }], [TOP, { scaleX: 0.62, scaleY: 0.7 }], [LAND, { scaleX: 1.1 }], [AGAIN, {}], [SECOND, { scaleX: 0.76, scaleY: 0.8 }], [DOWN, { scaleX: 1.06 }], [SECONDS, {}]],
  },
  shows: {
    eyes: [[0, ''], [0.08, 'happy'], [SECONDS - 0.05, '']],
    mouth: [[0, ''], [0.08, 'grin'], [0.16, 'shout'], [LAND, 'grin'], [SECOND - 0.1, 'shout'], [DOWN, 'grin'], [SECONDS - 0.05, '']],
  },
});
