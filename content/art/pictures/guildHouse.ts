/*
 * Paints the front of a guild house by night and the pieces that are set on it: roof, lanterns,
 * list rows, notice and foot. What can burn is made by a function of one flag, which changes
 * colours and glow but leaves size and outline alone, so the two states can take each other's
 * place without a jump. Panels that must fit different contents carry insets around their corners.
 * All of it is built once, when the module loads.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** The house of a guild: each member has a lantern below its eaves, and it burns while he is there. */

const FADED = '#8A84B0';

/**
 * The planks begin at 150 while the sky reaches down to 160, so no gap opens between them. Stars
 * keep above 90, clear of the wood. The lamplight comes last and fades to nothing at its rim, so
 * it tints the planks without an edge.
 */
const wall: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, 160, 0, ['#14205A', '#2A3F8E']) + times(26, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 90), between(i, 3, 1, 2.4), '#fff', 'opacity="0.8"')) +
    box(0, 150, WIDTH, HEIGHT - 150, 0, ['#26408A', '#1A2C66']) + times(9, (i) => line(`M${i * 90} 150V${HEIGHT}`, '#12204E', 5, 'opacity="0.55"')) +
    oval(150, 250, 330, 190, radiant('#FFD890/0.5', '#FFD890/0.16/0.6', '#FFD890/0')),
};

/**
 * Serves both as the filled shape and as the border within which the scales are cut off, so the
 * two cannot drift apart. It mirrors about x = 360, and its foot at 176 leaves 8 of the picture's
 * 184 for the border. The head is painted before it, so the roof hides whatever falls behind the
 * ridge.
 */
const ROOF = 'M-40 150Q30 140 90 96Q220 26 360 26Q500 26 630 96Q690 140 760 150V176H-40Z';
/**
 * Odd rows move by 22, half a scale, so that each scale hangs below a joint of the row above. Row
 * 1 starts at x = -8 and y = 80; its last scale ends at 784, so both sides stay covered.
 */
const scales = (row: number): string =>
  times(18, (i) => path(svg`M${i * 44 - 30 + (row % 2) * 22} ${48 + row * 32}a22 20 0 0 0 44 0`, 'none', 'stroke="#132A5E" stroke-width="4" opacity="0.7"'));
/** The oldest member looks over its ridge. */
const roof: Picture = {
  width: WIDTH, height: 184, density: 1.5,
  body: group(frozen(visage(figureOf('hero_32'), { mood: 'happy', mouth: 'laugh' })), { x: 118, y: 50, scale: 0.92, turn: -8 }) +
    solid(path(ROOF, ['#4F7FD8', '#2A4FA0', '#183667']), within(ROOF, times(4, scales)) + line('M-40 168H760', '#FFD76A', 6), { border: 5 }),
};

/**
 * Drawn around 0, 0, so that a shift by 75, 68, half of the picture's size, puts it in the middle.
 */
const BODY = 'M-44 -30Q-58 0 -44 34Q0 48 44 34Q58 0 44 -30Q0 -42 -44 -30Z';
/**
 * The ribs bulge with their distance from the middle: the one at 26 has its control point at
 * 35.36, while the one at 0 stays straight. The join with an empty string matters, since a bare
 * array added to a string would bring commas into the drawing.
 */
const lantern = (isLit: boolean): Picture => ({
  width: 150, height: 136,
  body: group(
    (isLit ? glow(0, 0, 74, '#FFC65A') : '') + line('M0 -66V-44', INK, 8) + line('M0 -66V-44', isLit ? '#FFD76A' : FADED, 4) +
      solid(
        path(BODY, isLit ? ['#FFF6C0', '#FFC24A', '#F08A2E'] : ['#8A94C0', '#56608F']),
        [-26, 0, 26].map((x) => line(svg`M${x} -38Q${x * 1.36} 0 ${x} 40`, isLit ? '#D9701E' : '#3F4876', 2.6, 'opacity="0.4"')).join(''), { border: 3.6 },
      ) + solid(box(-26, -48, 52, 11, 5, isLit ? GOLD : FADED), '', { border: 3 }),
    { x: 75, y: 68 },
  ),
});
/** Before the chin of whoever looks out. */
const rim = (isLit: boolean): Picture => ({
  width: 78, height: 38, body: line('M39 16V36', INK, 8) + line('M39 16V34', isLit ? '#FFD76A' : FADED, 4) + solid(box(8, 4, 62, 14, 6, isLit ? GOLD : FADED), '', { border: 3 }),
});

/** For the rope along the eaves. */
const small = (isLit: boolean): Picture => ({
  width: 56, height: 68,
  body: (isLit ? glow(28, 30, 28, '#FFB45A') : '') + group(
    solid(
      oval(0, 20, 15, 14, isLit ? ['#FFE9A0', '#FF9A3A'] : ['#7F89B8', '#525C8C']) + [2, 32].map((y) => box(-7, y, 14, 6, 2, isLit ? GOLD : '#9A9FC4')).join(''),
      oval(0, 20, 6, 14, '#fff', 'opacity="0.35"'), { border: 2.4 },
    ) + line('M0 38V48', isLit ? '#FFD76A' : '#9A9FC4', 3), { x: 28, y: 8 },
  ),
});
/**
 * Has the size of the small lantern, so either fits the same place. The arc is three quarters of a
 * circle and stays open at the upper right.
 */
const hook: Picture = { width: 56, height: 68, body: line('M28 8v10a7 7 0 1 0 7 7', '#B9C9F0', 4, 'opacity="0.85"') };
/**
 * The control point at 20 pulls the middle down to 12, so with its stroke of 4 the rope ends at 14
 * and stays within the 16.
 */
const rope: Picture = { width: WIDTH, height: 16, body: line(`M-4 4Q360 20 ${WIDTH + 4} 4`, '#0A1230', 4) };

/**
 * Insets of 30 take in the whole corner radius of 24 and leave 20 by 58 in the middle to be
 * stretched. The fill lies 3 inside the edge with a radius 3 smaller, which keeps the rim even
 * round the corners.
 */
const row = (edge: string, fill: Fill, shine: number): Picture => ({
  width: 80, height: 118, insets: [30, 30, 30, 30],
  body: box(0, 6, 80, 112, 24, '#0A1230', 'opacity="0.7"') + box(0, 0, 80, 114, 24, edge) + box(3, 3, 74, 108, 21, fill) + line('M26 7H54', '#fff', 3, `opacity="${shine}"`),
});

const foot: Picture = { width: WIDTH, height: 144, body: box(0, 0, WIDTH, 144, 0, ['#101C48', '#0A1230']) + line(`M0 3H${WIDTH}`, '#FFD76A', 5) };
/**
 * The corners end at 3 + 14 = 17, within the insets of 20.
 */
const notice: Picture = { width: 80, height: 62, insets: [20, 20, 20, 20], body: solid(box(3, 3, 74, 56, 14, ['#FFFBEC', '#FFE7BC']), '', { border: 3.4 }) };

/** So dark that both greens of the state can be read. */
const state: Picture = { width: 44, height: 42, insets: [20, 20, 20, 20], body: box(1, 1, 42, 40, 20, '#0A1030', 'stroke="#4A5A94" stroke-width="2"') };

export const GUILD_HOUSE = under('guild/new_ui/house/', {
  wall, roof, rope, hook, foot, notice, state, lantern_on: lantern(true), lantern_off: lantern(false), rim_on: rim(true), rim_off: rim(false), small_on: small(true), small_off: small(false),
  row_on: row('#6F93DC', ['#3F62B4', '#2A4488'], 0.35), row_off: row('#5A78BC', ['#2E4482', '#213264'], 0.25), row_own: row('#E89A26', ['#FFF0B8', '#FFCB62'], 0.9),
});
