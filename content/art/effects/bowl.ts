/*
 * Puts together a bowl with a heap of things in it, in four degrees of fullness chosen by name.
 * The things are sandwiched between the back and the front of the bowl, hang on its bone and so
 * squash along with it, while they hop one after another. The two fullest bowls also get a glow
 * behind and three twinkles above. Everything runs in a single loop, so each list of keys has to
 * close within the same time.
 */
import { outlined } from '#content/art/draw/compose';
import { glow, path, star } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';
import { bowlBack, bowlFront } from '#content/art/pictures/town';

const SECONDS = 2.4;

type Piece = [thing: string, x: number, y: number, size: number, turn: number];

/** What has gathered, from a first bone to a heap. */
const FILLINGS: Record<string, Piece[]> = {
  ui_goupen_01: [['bone', -14, -20, 54, -24], ['coin', 24, -18, 34, 0]],
  ui_goupen_02: [['bone', -40, -28, 58, -30], ['meat-on-bone', 10, -40, 58, 8], ['coin', -18, -22, 40, 0], ['coin', 34, -22, 42, 0]],
  ui_goupen_03: [
    ['bone', -44, -36, 60, -30], ['bone', 42, -38, 58, 40], ['meat-on-bone', 4, -66, 68, 0], ['coin', -26, -30, 44, 0],
    ['coin', 28, -28, 46, 0], ['gem-stone', 0, -30, 44, 0],
  ],
  ui_goupen_04: [
    ['ticket', -58, -66, 52, -30], ['scroll', 58, -68, 56, 26], ['bone', -30, -102, 58, -14], ['meat-on-bone', 28, -104, 70, -24],
    ['bone', -70, -38, 56, 40], ['bone', 70, -36, 56, -36], ['fish', -8, -66, 58, 14], ['gem-stone', 38, -50, 50, 8],
    ['coin', -42, -34, 48, 0], ['coin', 4, -28, 50, 0], ['coin', 52, -22, 42, 0],
  ],
};

/** The dog's bowl, which fills while the player is away; the fuller it is, the livelier. */
export function bowl(name: string): Model {
  // The name must be one of the four keys above; another gives undefined, and the loop over the
  // pieces throws.
  const filling = FILLINGS[name]!;
  // Compares text, not numbers. It works because the names differ only in two digits of fixed
  // length.
  const isFull = name >= 'ui_goupen_03';
  const slots: Slot[] = [];
  const bones: Bone[] = [{ name: 'bowl', x: 0, y: 0 }];
  // Keys fall at 0, 0.6, 1.2, 1.8 and 2.4 s. The odd ones squash the bowl, so the first and the
  // last agree and the loop has no seam.
  const moves: Action['bones'] = { bowl: Array.from({ length: 5 }, (_, i): Key => [(i / 4) * SECONDS, { scaleY: i % 2 ? 0.975 : 1, scaleX: i % 2 ? 1.015 : 1 }]) };
  const tints: NonNullable<Action['slots']> = {};

  if (isFull) {
    bones.push({ name: 'light', x: 0, y: -30 });
    slots.push({ name: 'light', bone: 'light', part: { area: [-150, -150, 300, 300], body: glow(0, 0, 148, '#FFE27A', 0.85) } });
    tints.light = [[0, { alpha: 0.6 }], [SECONDS / 2, { alpha: 1 }], [SECONDS, { alpha: 0.6 }]];
  }
  slots.push({ name: 'back', bone: 'bowl', part: { area: [-74, -34, 148, 44], body: bowlBack() } });
  filling.forEach(([thing, x, y, size, turn], i) => {
    // The square is 1.24 times the size of the thing, so a thing of 50 has 6 to spare on each side
    // for its outline. The tilt is on the bone and needs no room here.
    const [id, r] = [`piece${i}`, size * 0.62];
    bones.push({ name: id, parent: 'bowl', x, y, angle: turn });
    slots.push({ name: id, bone: id, part: { area: [-r, -r, 2 * r, 2 * r], body: outlined(thing, size) } });
    // Hops start within the first 1.7 s and last 0.44 s. The last of eleven pieces starts at about
    // 1.55 and is down by 1.99, well before the loop ends.
    const at = (i / filling.length) * (SECONDS - 0.7);
    moves[id] = [[0, {}], [at, {}, 'out'], [at + 0.22, { y: -9, turn: i % 2 ? 5 : -5 }, 'in'], [at + 0.44, {}], [SECONDS, {}]];
  });
  slots.push({ name: 'front', bone: 'bowl', part: { area: [-92, -22, 184, 96], body: bowlFront() } });
  for (let i = 0; isFull && i < 3; i++) {
    const id = `twinkle${i}`;
    bones.push({ name: id, x: [-62, 60, 18][i]!, y: [-78, -92, -118][i]! });
    slots.push({ name: id, bone: id, alpha: 0, part: { area: [-22, -22, 44, 44], body: path(star(0, 0, 20, 4, 0.3), '#fff') } });
    // The twinkles start at 0.2, 0.9 and 1.6 s and take 0.6 s, so the last is out at 2.2.
    const at = 0.2 + i * 0.7;
    moves[id] = [[0, { scaleX: 0.3, scaleY: 0.3 }], [at, { scaleX: 0.3, scaleY: 0.3 }], [at + 0.3, { turn: 40 }], [at + 0.6, { scaleX: 0.3, scaleY: 0.3, turn: 80 }], [SECONDS, { scaleX: 0.3, scaleY: 0.3 }]];
    tints[id] = [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.3, { alpha: 1 }], [at + 0.6, { alpha: 0 }], [SECONDS, { alpha: 0 }]];
  }
  const action: Action = { seconds: SECONDS, loop: true, bones: moves, slots: tints };
  return { rig: { build: name, bones, slots, width: 180, height: 150 }, actions: { [name]: action, daiji: action } };
}
