/*
 * Builds a looping model of four wisps with staggered starts; the imported drawing is renamed
 * because the function here is called `steam` too.
 */
import { steam as wisp } from '#content/art/places/kitchen';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';

const SECONDS = 4.2;
const WISPS = 4;

/** Rises from whatever is hot, one wisp after the other. */
export function steam(): Model {
  const bones: Bone[] = [];
  const slots: Slot[] = [];
  const moves: Action['bones'] = {};
  const tints: NonNullable<Action['slots']> = {};
  for (let i = 0; i < WISPS; i++) {
    const name = `wisp${i}`;
    // Starts at 0, 0.525, 1.05 and 1.575; the last wisp is gone at 3.675, before the loop closes
    // at 4.2.
    const at = (i / WISPS) * (SECONDS / 2);
    const end = at + SECONDS / 2;
    // 1.5 is the middle of the indices 0 to 3, giving -96, -32, 32 and 96; it has to change along
    // with `WISPS`.
    bones.push({ name, x: (i - 1.5) * 64, y: 0 });
    slots.push({ name, bone: name, alpha: 0, part: { area: [-46, -180, 92, 190], body: wisp } });
    moves[name] = [[0, { y: 20, scaleY: 0.7 }], [at, { y: 20, scaleY: 0.7 }, 'out'], [end, { x: i % 2 ? 14 : -14, y: -64, scaleX: 1.3, scaleY: 1.15 }], [SECONDS, {}]];
    tints[name] = [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.7, { alpha: 0.9 }], [end, { alpha: 0 }], [SECONDS, { alpha: 0 }]];
  }
  return { rig: { build: 'steam', bones, slots, width: 300, height: 260 }, actions: { daiji: { seconds: SECONDS, loop: true, calm: true, bones: moves, slots: tints } } };
}
