/*
 * Builds a looping model in which each letter has a bone for its path and a slot of the same name
 * for its fading, both timed by the same two moments.
 */
import { INK } from '#content/art/draw/finish';
import { line } from '#content/art/draw/shapes';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';

const SECONDS = 3.6;
const LETTERS = 3;
const LETTER = 'M-9 -10H9L-9 10H9';

/** Somebody is asleep: one z after the other rises, grows and is gone. */
export function snore(): Model {
  const bones: Bone[] = [];
  const slots: Slot[] = [];
  const moves: Action['bones'] = {};
  const tints: NonNullable<Action['slots']> = {};
  for (let i = 0; i < LETTERS; i++) {
    const name = `z${i}`;
    // Starts are spread over the first half of the loop and each flight takes the other half: 0,
    // 0.6 and 1.2, ending at 1.8, 2.4 and 3.0, within the 3.6 seconds.
    const at = (i / LETTERS) * (SECONDS / 2);
    const end = at + SECONDS / 2;
    bones.push({ name, x: 0, y: 0 });
    // The wide dark stroke under the narrow light one leaves an outline of 3.5 on either side.
    slots.push({ name, bone: name, alpha: 0, part: { area: [-18, -18, 36, 36], body: line(LETTER, INK, 13) + line(LETTER, '#D9E6FF', 6) } });
    moves[name] = [[0, {}], [at, { scaleX: 0.5, scaleY: 0.5 }, 'out'], [end, { x: 46, y: -92, turn: 14, scaleX: 1.5, scaleY: 1.5 }], [SECONDS, {}]];
    tints[name] = [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.3, { alpha: 1 }], [end - 0.4, { alpha: 1 }], [end, { alpha: 0 }], [SECONDS, { alpha: 0 }]];
  }
  return {
    rig: { build: 'snore', bones, slots, width: 100, height: 130 },
    actions: { daiji: { seconds: SECONDS, loop: true, bones: moves, slots: tints } },
  };
}
