/*
 * Builds the pictures for a game in which a dog in a cabbage is threatened by bees, from the roof
 * at night down to rocks, planks and candles. Many bodies are drawn around 0, 0, and `centred`
 * gives them a frame; this lets the same drawing be exported for use elsewhere and also become a
 * picture. The cabbage is a shell around whatever it is handed, a dog's head or a closed ball of
 * leaves. The record at the end maps all pictures to their asset keys.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import { frozen, type Face } from '#content/art/figures/Face';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** The cabbage bed on the roof: a dog who grows among the cabbages, and the bees who want to sting him. */

const LEAF = 'M0 4C-14 0 -24 -10 -24 -22C-34 -30 -36 -44 -29 -52C-30 -66 -18 -74 -10 -74C-4 -82 4 -82 10 -74C18 -74 30 -66 29 -52C36 -44 34 -30 24 -22C24 -10 14 0 0 4Z';
/**
 * The front leaves. Their wavy upper edge dips to 20 in the middle, and whatever sits in the
 * cabbage looks out above it.
 */
const CUP = 'M-62 2C-72 44 -38 66 0 66C38 66 72 44 62 2C54 -2 48 10 40 6C32 2 28 16 18 12C10 8 6 20 0 20C-6 20 -10 8 -18 12C-28 16 -32 2 -40 6C-48 10 -54 -2 -62 2Z';
const [VEINS, CUP_VEINS] = ['M0 -2V-62M0 -22L-17 -38M0 -22L17 -38M0 -42L-12 -54M0 -42L12 -54', 'M0 62V34M0 62Q-34 54 -44 22M0 62Q34 54 44 22M0 62Q-18 48 -20 28M0 62Q18 48 20 28'];

/**
 * A leaf has its root near 0, 0, and the turn is about that point. All of them therefore fan out
 * from one spot, 34 below the middle of the cabbage.
 */
const leaf = (turn: number, scale: number, color: string): string =>
  group(solid(path(LEAF, [shade(color, 0.25), color]), line(VEINS, '#E6F9B8', 3.4, 'opacity="0.8"')), { y: 34, turn, scale });

/** Wrapped in leaves; its middle is at 0, 0. */
const cabbage = (inside: string, color = '#6CC04A'): string =>
  each([[-78, 1.02], [78, 1.02], [-46, 1.2], [46, 1.2], [-15, 1.28], [15, 1.28]], (turn, scale) => leaf(turn, scale, shade(color, -0.16))) + inside +
  group(solid(path(CUP, [shade(color, 0.3), color, shade(color, -0.2)]), line(CUP_VEINS, '#E6F9B8', 3.6, 'opacity="0.75"'), { border: 3, light: 'litHead' }), { y: 8 });

const dogHead = (face: Face): string => group(frozen(head(HEADS.dog, face)), { y: -14, scale: 1.14, turn: -4 });
/**
 * The head goes between the back leaves and the cup, so its lower part is hidden and it seems to
 * grow out of the cabbage. Another face changes nothing but the head.
 */
export const cabbageDog = (face: Face = { mood: 'calm', mouth: 'ow' }): string => cabbage(dogHead(face));
/**
 * The same shell with a ball of leaves in place of the head, and a green of its own.
 */
const asleep = cabbage(solid(disc(0, -6, 46, ['#D9F2A0', '#9AD46A']), line('M-30 -30Q0 -48 26 -22M-36 -8Q-6 -30 34 -6', '#7ABF52', 4)), '#5AA84A');

/**
 * Both outline and clip: the stripes reach from -40 to 40, well beyond the body, and are cut to
 * its shape.
 */
const BEE = 'M-30 4C-28 -20 -8 -26 8 -24C28 -22 36 -8 34 6C32 22 14 28 -4 26C-20 24 -32 16 -30 4Z';
/** Flies to the right; the sting is its spear. `up`: where the wings are. */
export function bee(up = true, isDizzy = false): string {
  const eye = (x: number): string => oval(x, -3, 6.4, 8, '#fff') + disc(x + 2, -1, 3.8, INK);
  // The wing is not turned for the downstroke but made shorter, with a half height of 13 instead
  // of 21. Showing the two pictures in turn gives the flutter.
  const wing = (x: number, turn: number, color: string): string => group(solid(oval(0, -20, 12, up ? 21 : 13, color)), { x, y: -16, turn });
  // The crosses replace brows and mouth as well as the eyes, so a dizzy bee has no angry look
  // left.
  const eyes = isDizzy ? line('M10 -8L20 2M20 -8L10 2M24 -8L34 2M34 -8L24 2', INK, 3.6) : eye(15) + eye(28) + line('M8 -13L20 -8M36 -13L26 -8', INK, 4.4) + line('M16 12Q22 7 28 12', INK, 3);
  // Sting and wings come first, because the body has to cover their roots; the eyes come last, on
  // top of the stripes.
  return solid(path('M-26 0L-52 8L-26 14Z', STEEL)) + wing(-12, -34, '#E2F6FF') + wing(4, 6, '#F4FCFF') +
    solid(path(BEE, '#FFC42E'), within(BEE, path('M-18 -40L-22 40H-8L-4 -40ZM4 -40L0 40H10L14 -40Z', '#4A2436')), { border: 2.8 }) +
    line('M18 -20Q22 -36 34 -36M26 -16Q34 -28 44 -24', INK, 3.4) + disc(35, -36, 4, INK) + disc(45, -24, 4, INK) + eyes;
}

const HIVE = 'M-26 -66Q0 -78 26 -66Q48 -60 44 -42Q62 -34 56 -14Q66 2 52 16Q50 34 30 38Q0 52 -30 38Q-50 34 -52 16Q-66 2 -56 -14Q-62 -34 -44 -42Q-48 -60 -26 -66Z';
/**
 * The three bands start and end at the notches of `HIVE`, at heights -42, -14 and 16, so a change
 * to the outline must be repeated here. The inner oval of the entrance sits 3 lower than the outer
 * one, which leaves the rim thicker above, as in a deep hole.
 */
const hive = solid(line('M0 -84V-62', '#8A5634', 9)) + solid(path(HIVE, ['#FFD36A', '#E8962E']),
  line('M-44 -42Q0 -28 44 -42M-56 -14Q0 2 56 -14M-52 16Q0 32 52 16', '#B3661E', 5) + oval(16, 2, 19, 17, '#4A1F2E') + oval(16, 5, 13, 11, '#7A2E2E'), { border: 3.2, light: 'litHead' });

const DROP = 'M0 -17C9 -4 12 1 12 7A12 12 0 0 1 -12 7C-12 1 -9 -4 0 -17Z';
/**
 * Two drops on either side of a head, tilted away from each other. They are drawn about the same
 * middle as the cabbage and can be laid over it without moving.
 */
export const sweat = each([[-92, -8, -20], [92, -16, 20]], (x, y, turn) => group(solid(path(DROP, ['#E6FAFF', '#6FC8F5'])), { x, y, turn }));

/** What the player draws becomes a rope of lights. */
export const lampRope = (d: string, lamps: readonly (readonly [x: number, y: number])[]): string =>
  line(d, '#FFE08A', 46, 'opacity="0.22"') + line(d, INK, 25) + line(d, '#FFB52E', 17) + line(d, '#FFF6C4', 9) +
  lamps.map(([x, y], i) => glow(x, y, 34, '#FFE9A0', 0.7) + disc(x, y, 10, INK) + disc(x, y, 7.5, ['#FF7A6A', '#fff', '#7FE0FF'][i % 3]!)).join('');

/**
 * `y` moves the body down from the middle of the frame. The hive needs it: its stem begins at -84,
 * which in a frame 160 high would be at -4 and cut off; with 18 it begins at 14.
 */
const centred = (body: string, width: number, height: number, scale = 1, y = 0): Picture => ({ width, height, body: group(body, { x: width / 2, y: height / 2 + y, scale }) });
/**
 * Made like the lamps on `lampRope`, whose three colours return in the same order in `lamp_0` to
 * `lamp_2`. Keep both in step, or single lamps will no longer match the rope.
 */
const lamp = (color: string): Picture => centred(glow(0, 0, 34, '#FFE9A0', 0.8) + disc(0, 0, 10, INK) + disc(0, 0, 7.5, color), 70, 70);

const TOP = 160;
/**
 * Houses are as wide as their distance, 104, so the row has no gaps, and the eaves reach 14 over
 * the neighbours. The fading is applied later to the row as a whole.
 */
const roofs = times(8, (i) => {
  // With a draw of 60 the top is at 860 and the foot at 1260. The dark area painted from 1100 on
  // hides the feet, whatever the height drawn.
  const top = 760 + TOP - between(i, 5, 60, 150);
  const x = i * 104 - 50;
  return path(svg`M${x - 14} ${top + 10}Q${x + 24} ${top - 8} ${x + 52} ${top - 56}Q${x + 80} ${top - 8} ${x + 118} ${top + 10}Z`, '#123F52') + box(x, top, 104, 400, 0, i % 2 ? '#1F5A6E' : '#2A7A78') +
    times(4, (w) => box(x + 20 + (w % 2) * 42, top + 40 + Math.floor(w / 2) * 70, 18, 26, 3, '#FFD36A', `opacity="${scatter(i, w) > 0.4 ? 0.9 : 0.2}"`));
});
/** The roof at night. Below the bed it is dark: that's where one falls. */
const roof: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#0F3A5A', '#14606E', '#2E9080', '#8AC48A']) + times(46, (i) => disc(scatter(i, 1) * WIDTH, between(i, 2, 60, 640), between(i, 3, 1, 2.8), '#fff', 'opacity="0.7"')) +
    glow(560, 340 + TOP, 280, '#FFF3B0', 0.55) + disc(560, 340 + TOP, 84, ['#FFF9D8', '#FFE59A']) + disc(530, 318 + TOP, 13, '#F2CF86', 'opacity="0.6"') + disc(590, 362 + TOP, 18, '#F2CF86', 'opacity="0.6"') +
    group(roofs, { opacity: 0.75 }) + box(0, 940 + TOP, WIDTH, 600, 0, ['#12303E', '#081820']),
};
/**
 * The box reaches past the left and lower edges, which keeps its ends out of sight. Boards are 76
 * high, and the nails use the same step: those at 106 sit 26 below the joint at 80, those at 182
 * below the joint at 156.
 */
const planter: Picture = {
  width: WIDTH, height: 640, density: 1,
  body: box(-10, 0, 740, 660, 0, ['#C98550', '#9A5C3A', '#7A4430']) + line('M-10 3H730', INK, 6) + line('M0 12H720', '#F2BE86', 5, 'opacity="0.8"') + each([[80], [156], [232], [308]], (y) => line(`M0 ${y}H720`, '#5A2E28', 5, 'opacity="0.55"')) +
    times(10, (i) => disc(36 + (i % 2) * 648, 30 + Math.floor(i / 2) * 76, 5, '#5A2E28', 'opacity="0.6"')),
};
/** Stretches sideways; its upper edge is what one stands on. */
const soil: Picture = {
  width: 120, height: 130, insets: [34, 44, 34, 20],
  body: box(3, 3, 114, 140, 14, ['#8A5644', '#4A2834'], `stroke="${INK}" stroke-width="6"`) + line('M18 12H102', '#B98A70', 5, 'opacity="0.8"') + times(9, (i) => oval(24 + scatter(i, 3) * 72, 24 + (i % 3) * 9, 6, 3.6, '#A8705A', 'opacity="0.7"')),
};
/**
 * Nails and inner frame lie within the 26 that are kept at every side. When the crate is
 * stretched, only the plain 38 in the middle grow, and the nails stay round.
 */
const crate: Picture = {
  width: 90, height: 90, insets: [26, 26, 26, 26],
  body: solid(box(4, 4, 82, 82, 9, ['#D9986A', '#A8643A']), box(16, 16, 58, 58, 4, 'none', 'stroke="#7A4430" stroke-width="4"') + each([[12, 12], [78, 12], [12, 78], [78, 78]], (x, y) => disc(x, y, 3, '#5A2E28')), { border: 3.4 }),
};
const ROCK = 'M50 4C76 2 96 22 97 50C98 78 78 97 50 97C20 97 3 76 4 50C5 20 26 6 50 4Z';
/**
 * Both rocks share outline and light and differ in their cracks alone, so one can take the other's
 * place without a jump.
 */
const rock = (cracks: string): Picture => ({ width: 100, height: 100, body: solid(path(ROCK, ['#C8CCE0', '#8A8FB0', '#5E6388']), line('M24 30Q34 20 48 20', '#fff', 6, 'opacity="0.6"') + line(cracks, '#3B3A5A', 4), { border: 3.4, light: 'litHead' }) });
/**
 * The highlight spans 10 to 14 and so just fits into the upper inset of 14; moved lower, it would
 * thicken when the plank is stretched in height.
 */
const plank: Picture = { width: 90, height: 34, insets: [22, 14, 22, 14], body: solid(box(4, 4, 82, 26, 8, ['#FFC46A', '#E8862E']), line('M16 12H74', '#fff', 4, 'opacity="0.5"'), { border: 3.2 }) };
/**
 * Balloon and knot are two closed shapes in one path, which gives them the same fill and border.
 */
const balloon: Picture = { width: 90, height: 110, body: solid(path('M45 6C70 6 82 26 82 46C82 70 60 84 45 90C30 84 8 70 8 46C8 26 20 6 45 6ZM38 92H52L56 102H34Z', ['#FF8AA0', '#E8365A']), oval(30, 32, 9, 14, '#fff', 'opacity="0.7"'), { border: 3.4, light: 'litHead' }) };
/** The tip of its finger is at the upper left. */
const finger: Picture = {
  width: 130, height: 150,
  body: group(solid(path('M-30 96L-34 150H34L30 96Z', '#3D78D9') + box(-34, 92, 68, 20, 9, GOLD)) +
    solid(path('M-10 8Q-10 -3 0 -3Q10 -3 10 8V46Q22 40 30 50Q42 52 40 70Q40 90 26 98H-22Q-34 84 -46 62Q-44 48 -30 54L-10 66Z', '#FFD9B8'), line('M10 46V62M24 50V64', '#D98A6A', 3), { border: 3 }), { x: 24, y: 16, turn: -32 }),
};

/**
 * The three dogs and the closed cabbage share frame, scale and offset, so swapping them changes
 * the face and not the place; the same goes for the three bees. Candles come in three parts
 * because only the wax may stretch: its insets leave 12 by 38 in the middle, while foot and flame
 * keep their shape.
 */
export const GARDEN: Record<string, Picture> = {
  'miniGameSaveGoat/ui/roof': roof,
  'miniGameSaveGoat/ui/planter': planter,
  'miniGameSaveGoat/ui/soil': soil,
  'miniGameSaveGoat/ui/crate': crate,
  'miniGameSaveGoat/ui/rock': rock('M60 20L52 40L64 52'),
  'miniGameSaveGoat/ui/rock_loose': rock('M60 12L48 34L66 50L44 66L56 90M48 34L26 44M66 50L86 46'),
  'miniGameSaveGoat/ui/plank': plank,
  'miniGameSaveGoat/ui/balloon': balloon,
  'miniGameSaveGoat/ui/finger': finger,
  'miniGameSaveGoat/ui/dog': centred(cabbageDog(), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/dog_hurt': centred(cabbageDog({ mood: 'hurt', mouth: 'shout' }), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/dog_glad': centred(cabbageDog({ mood: 'happy', mouth: 'grin' }), 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/sweat': centred(sweat, 230, 70),
  'miniGameSaveGoat/ui/cabbage': centred(asleep, 170, 170, 0.92, 8),
  'miniGameSaveGoat/ui/bee_up': centred(bee(), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/bee_down': centred(bee(false), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/bee_dizzy': centred(bee(true, true), 120, 130, 1, 12),
  'miniGameSaveGoat/ui/hive': centred(hive, 140, 160, 1, 18),
  'miniGameSaveGoat/ui/hit': { width: 130, height: 130, body: path(star(65, 65, 62, 9, 0.5), '#FF8A1F') + path(star(65, 65, 42, 9, 0.5), '#FFF3B0') },
  'miniGameSaveGoat/ui/lamp_0': lamp('#FF7A6A'),
  'miniGameSaveGoat/ui/lamp_1': lamp('#fff'),
  'miniGameSaveGoat/ui/lamp_2': lamp('#7FE0FF'),
  'miniGameSaveGoat/ui/candle_foot': centred(solid(path('M-30 -8H30L22 8H-22Z', GOLD)), 72, 28),
  'miniGameSaveGoat/ui/candle_wax': { width: 36, height: 70, insets: [12, 20, 12, 12], body: solid(box(4, 4, 28, 62, 7, ['#FFFBEA', '#FFD9B0'])) },
  'miniGameSaveGoat/ui/flame': centred(glow(0, -4, 48, '#FFD27A', 0.9) + solid(path('M0 14C-13 10 -11 -6 0 -22C11 -6 13 10 0 14Z', '#FF9A2E'), path('M0 12C-6 10 -5 2 0 -6C5 2 6 10 0 12Z', '#FFF3B0')), 100, 100),
};
