/*
 * Builds a heap of things with three actions in a row: it drops in, lies there in a loop, and is
 * swept away. The table gives each model its pieces and its own names for the three actions. One
 * pass over the pieces fills bones, slots and all three actions together, and then a puff of dust
 * and a broom are added as hidden helpers. Tracks are offsets from each piece's resting place, so
 * an empty key means lying still.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { STEEL } from '#content/art/figures/colors';
import { paw } from '#content/art/pictures/town';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';

/**
 * `x`, `y` and `turn` are the resting place, measured from the ground bone.
 */
type Piece = { body: string; x: number; y: number; turn?: number; /** It moves by itself while the mess lasts. */ lives?: boolean };
/**
 * `width` is more than the size of the rig: it also sets the broom's path and when each piece is
 * swept.
 */
type Mess = { actions: [arrives: string, stays: string, cleared: string]; pieces: Piece[]; width: number };

const feather = solid(path('M0 -22Q14 -4 4 20L-1 22L-4 18Q-14 -4 0 -22Z', '#fff'), line('M0 -14Q3 2 0 20', '#A8B4DA', 2), { border: 2 });
const cushion = solid(
  path('M-62 -34Q0 -48 62 -34Q74 0 62 34Q0 48 -62 34Q-74 0 -62 -34Z', ['#8FB8FF', '#4A5FC0']),
  path('M-6 -42L10 -16L-4 0L16 20L4 42L30 40L26 14L10 0L24 -16L16 -42Z', '#FFFDF5') + line('M-46 -22L-30 -6M-46 -6L-30 -22', '#E8F0FF', 5),
  { border: 3.4, light: 'litHead' },
);
/**
 * The same stroke twice, the second thin and pale as a shine.
 */
const scribble = (d: string, color: string): string => line(d, color, 9) + line(d, '#fff', 2.4, 'opacity="0.35"');
/**
 * Flattened, so that the print seems to lie on the floor.
 */
const track = (size: number): string => group(paw(0, 0, size, '#4A2420'), { scaleY: 0.72, opacity: 0.85 });
const puddle = solid(path('M-70 2Q-60 -18 -24 -14Q4 -30 34 -14Q74 -16 70 6Q56 22 14 18Q-26 26 -54 16Q-72 14 -70 2Z', ['#8A5A34', '#5A3420']), oval(-20, -4, 22, 5, '#C99A62', 'opacity="0.7"'), { border: 2.6 });
const bin = solid(path('M-52 -34H36L52 34H-52Q-66 0 -52 -34Z', STEEL) + oval(44, 0, 13, 37, '#8C9FC0'), line('M-30 -32Q-40 0 -30 32M-4 -32Q-12 0 -2 32', '#8C9FC0', 4) + oval(44, 0, 8, 30, '#3B2236'), { border: 3.4 });

/** What visitors leave behind, by the name of the model. */
const MESSES: Record<string, Mess> = {
  ui_cj: {
    actions: ['ui_cj', 'ui_cj3', 'ui_cj5_xf'], width: 220,
    pieces: [
      { body: cushion, x: 0, y: 0, turn: -10 }, { body: feather, x: -84, y: 22, turn: 70 }, { body: feather, x: 78, y: 30, turn: -50 },
      { body: feather, x: -58, y: -62, turn: 30, lives: true }, { body: feather, x: 54, y: -74, turn: -20, lives: true }, { body: feather, x: 6, y: -96, turn: 8, lives: true },
    ],
  },
  ui_cj2: {
    actions: ['ui_cj2', 'ui_cj4', 'ui_cj5_xf2'], width: 200,
    pieces: [
      { body: scribble('M-48 -30Q-50 -64 -22 -52Q0 -62 22 -52Q50 -64 48 -30Q60 30 0 36Q-60 30 -48 -30Z', '#FF7A6A'), x: 0, y: 0 },
      { body: scribble('M-24 -18L-12 -6M-12 -18L-24 -6M12 -18L24 -6M24 -18L12 -6', '#FFE27A'), x: 0, y: 0 },
      { body: scribble('M-20 14Q0 0 20 14', '#8CF57A'), x: 0, y: 0 }, { body: scribble('M0 18V34Q8 40 12 30V16', '#FF9AC8'), x: 0, y: 0 },
      { body: outlined('crayon', 44), x: 66, y: 30, turn: 20, lives: true },
    ],
  },
  ui_jiayuan: {
    actions: ['ui_jiayuan', 'ui_jiayuan2', 'ui_jiayuan3_ql'], width: 300,
    pieces: [
      { body: puddle, x: 0, y: 30 }, { body: track(36), x: -34, y: -12, turn: -30 }, { body: track(33), x: 6, y: -46, turn: -6 }, { body: track(30), x: -24, y: -78, turn: -26 },
      { body: track(28), x: 14, y: -106, turn: 0 }, { body: outlined('frog', 52), x: 34, y: 10, lives: true },
    ],
  },
  ui_ljt: {
    actions: ['ui_ljt', 'ui_ljt2', 'ui_ljt_qj'], width: 260,
    pieces: [
      { body: bin, x: -40, y: 0, turn: 6 }, { body: outlined('banana', 50), x: 38, y: 26, turn: 40 }, { body: outlined('fish-cake-with-swirl', 40), x: 76, y: 10, turn: -20 },
      { body: outlined('bone', 48), x: 62, y: 40, turn: 14 }, { body: outlined('fly', 30), x: 30, y: -50, lives: true }, { body: outlined('fly', 26), x: 76, y: -34, turn: -30, lives: true },
    ],
  },
};

/**
 * Lengths of the three actions in seconds. The key times below are plain numbers laid out to fit
 * them, so shortening one means checking those too.
 */
const [ARRIVES, STAYS, CLEARED] = [0.9, 2.4, 1.8];
/**
 * The origin is where handle and bristles meet, so each wipe turns about that point.
 */
const broom = solid(
  box(-5, -96, 10, 100, 5, '#B3763F') + path('M-26 0H26L34 52Q0 64 -34 52Z', ['#FFE08A', '#E09A2E']),
  box(-28, -6, 56, 14, 6, '#F2483C') + line('M-16 14L-20 50M0 14V54M16 14L20 50', '#B3701A', 3.4),
  { border: 3.4 },
);
const puff = disc(0, 0, 30, '#fff', 'opacity="0.7"');

/** Falls into the home with a thud, stays there with whatever lives in it, and is swept out by a broom. */
export function mess(name: string): Model {
  // A name without an entry in the table throws here.
  const { actions: [arrives, stays, cleared], pieces, width } = MESSES[name]!;
  const bones: Bone[] = [{ name: 'ground', x: 0, y: 0 }];
  const slots: Slot[] = [];
  // `slots` is optional in Action; setting it here is what lets the `!` below hold.
  const come: Action = { seconds: ARRIVES, bones: {}, slots: {} };
  const stay: Action = { seconds: STAYS, loop: true, bones: {}, slots: {} };
  const go: Action = { seconds: CLEARED, bones: {}, slots: {} };
  pieces.forEach(({ body, x, y, turn = 0, lives }, i) => {
    const id = `piece${i}`;
    bones.push({ name: id, parent: 'ground', x, y, angle: turn });
    slots.push({ name: id, bone: id, part: { body } });
    // Pieces start one after another within 0.3 seconds. Of six, the last starts at 0.25, lands at
    // 0.51 and has bounced by 0.65, well before ARRIVES.
    const at = (i / pieces.length) * 0.3;
    // Waits above, falls, squashes flat on landing, hops up by 10 and settles. The turn of 60
    // comes on top of the piece's own angle.
    come.bones[id] = [[0, { y: -150, turn: 60 }], [at, { y: -150, turn: 60 }, 'in'], [at + 0.26, { scaleY: 0.8, scaleX: 1.1 }], [at + 0.4, { y: -10 }], [ARRIVES, {}]];
    come.slots![id] = [[0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.08, { alpha: 1 }], [ARRIVES, { alpha: 1 }]];
    // Keys at 0, 0.6, 1.2, 1.8 and 2.4 swap between rest and a small hop. An odd number of keys
    // makes it end at rest, as it began, so the loop joins. Even and odd pieces hop to opposite
    // sides.
    if (lives) stay.bones[id] = Array.from({ length: 5 }, (_, step): Key => [(step / 4) * STAYS, step % 2 ? { x: (i % 2 ? 12 : -10), y: -14, turn: 10 } : {}]);
    // The broom comes from the left and takes them along one by one.
    const swept = 0.35 + ((x + width / 2) / width) * 0.8;
    // With width 220, a piece at x 0 is swept at 0.35 + 0.5 * 0.8 = 0.75. Within the width the
    // latest is 1.15; `Math.min` keeps the keys of pieces further right from passing CLEARED.
    go.bones[id] = [[0, {}], [swept, {}, 'out'], [Math.min(swept + 0.5, CLEARED), { x: 120, y: -34, turn: 160, scaleX: 0.5, scaleY: 0.5 }], [CLEARED, { x: 120, y: -34, scaleX: 0.5, scaleY: 0.5 }]];
    // Gone 0.4 after being swept, before the flight ends at 0.5, so the turn back in the last key
    // isn't seen.
    go.slots![id] = [[0, { alpha: 1 }], [swept, { alpha: 1 }], [Math.min(swept + 0.4, CLEARED), { alpha: 0 }], [CLEARED, { alpha: 0 }]];
  });
  // Added last, to be drawn over the pieces. Their alpha of 0 keeps them hidden in actions that
  // give them no keys, such as the loop.
  for (const [id, body] of [['puff', puff], ['broom', broom]] as const) {
    bones.push({ name: id, parent: 'ground', x: 0, y: 0 });
    slots.push({ name: id, bone: id, alpha: 0, part: { body } });
  }
  // Nine keys from 0.1 to 1.6 cross the whole width while the tilt flips each time; the fifth is
  // at 0.85 and x 0.
  const wipes = Array.from({ length: 9 }, (_, i): Key => [0.1 + (i / 8) * 1.5, { x: -width / 2 + (i / 8) * width, y: -30, turn: i % 2 ? 26 : -22 }]);
  go.bones.broom = [[0, { x: -width / 2, y: -60 }], ...wipes, [CLEARED, { x: width / 2, y: -60 }]];
  go.slots!.broom = [[0, { alpha: 0 }], [0.12, { alpha: 1 }], [1.55, { alpha: 1 }], [CLEARED, { alpha: 0 }]];
  // The dust spreads from 0.3, just after the first piece lands at 0.26, and has faded by 0.8.
  come.bones.puff = [[0, { scaleX: 0.3, scaleY: 0.3 }], [0.3, { scaleX: 0.4, scaleY: 0.3 }, 'out'], [0.8, { scaleX: 3, scaleY: 1.6 }], [ARRIVES, { scaleX: 3, scaleY: 1.6 }]];
  come.slots!.puff = [[0, { alpha: 0 }], [0.28, { alpha: 0.9 }], [0.8, { alpha: 0 }], [ARRIVES, { alpha: 0 }]];
  return { rig: { build: name, bones, slots, width, height: 180 }, actions: { [arrives]: come, [stays]: stay, [cleared]: go } };
}
