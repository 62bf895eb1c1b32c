/*
 * Makes the washing raccoon out of an existing hero: it takes over the look, changes the pose and
 * adds a single looping action.
 */
import { fighter } from '#content/art/figures/fighter';
import { PURPLE_HEROES } from '#content/art/figures/heroes/purple';
import { figureRig } from '#content/art/models/figureRig';
import type { Model } from '#content/art/models/Model';
import { wave } from '#content/art/models/moves/keys';

const SECONDS = 3.6;

/** The raccoon scrubs whatever lies in the tub. */
export function washer(): Model {
  // The cast hides the real type, so a missing hero_27 is noticed only when this runs, and then it
  // throws.
  const { look } = (PURPLE_HEROES as unknown as Record<string, ReturnType<typeof fighter>>).hero_27!;
  // Both arms swing between the same angles in opposite order, so one goes forward while the other
  // comes back. The changes of face must stay within SECONDS.
  return {
    rig: { ...figureRig(fighter({ ...look, weapon: undefined, second: undefined, outer: false, rest: { armF: -58, armB: 40 } })), build: 'washer' },
    actions: {
      daiji: {
        seconds: SECONDS,
        loop: true,
        bones: {
          trunk: wave(SECONDS, 6, { turn: -4 }, { turn: 5, y: 4 }),
          head: wave(SECONDS, 6, { turn: 4 }, { turn: -4 }, 0.2),
          armF: wave(SECONDS, 6, { turn: -24 }, { turn: 26 }),
          armB: wave(SECONDS, 6, { turn: 26 }, { turn: -24 }),
          tail: wave(SECONDS, 3, { turn: -6 }, { turn: 8 }),
        },
        shows: { eyes: [[0, 'happy'], [2.2, ''], [3.1, 'happy']], mouth: [[0, 'grin'], [2.2, '']] },
      },
    },
    density: 3,
  };
}
