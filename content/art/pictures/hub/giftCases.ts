/*
 * Draws the containers in which goods are shown, in four skins. A skin holds colours, a lining
 * pattern and perhaps a weave, and four pieces are made from it: lid, tray, well and pattern tile.
 * Lid and tray share the shell and the canvas size, so they match as one case. Hinge, tag, sleeper
 * and lights belong to no skin and are added once. The export joins skin and piece into the
 * resource name.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Insets, Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, star, within, type Fill } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

/** Goods: the thing of the activity stands open, the best lies in its lid, the others in its tray. */

const SIZE = 200;
/**
 * Wider than the tray's corners, which end 34 from the edge, so these lie wholly within the
 * borders.
 */
const ROUND: Insets = [60, 60, 60, 60];

/**
 * The shell serves lid and tray, the lining the inside of the lid; the pattern becomes a picture
 * of its own and is not drawn into the lid.
 */
type Skin = {
  shell: readonly string[];
  lining: readonly string[];
  /** Of a compartment. */
  well: readonly string[];
  /** On the lining, 96 x 96. */
  pattern: string;
  /** What the shell is made of, where it isn't smooth. */
  weave?: boolean;
};

/** 92 × 44, and repeats itself. */
const weave = times(2, (row) => times(3, (i) => box(i * 46 - (row % 2) * 23 + 2, row * 22 + 2, 42, 18, 9, row % 2 ? '#E0A25E' : '#D3924C')));
/**
 * Rounds the number of tiles up: a square of 200 takes 3 across and 5 down, 276 by 220, and the
 * caller clips the surplus. Each tile is clipped too, because its shifted row sticks out. The
 * strip cut off at the right edge, from 92 to 113, is what the next tile shows from 0 to 21.
 */
const woven = (width: number, height: number): string => times(Math.ceil(height / 44), (y) => times(Math.ceil(width / 92), (x) => group(within('M0 0H92V44H0Z', weave), { x: x * 92, y: y * 44 })));

/**
 * A skin without a weave stays smooth. A pattern has to fit itself at the edges of its 96 square;
 * in the basket two half-tile stripes cross, which gives the checks.
 */
const SKINS: Record<string, Skin> = {
  jewels: {
    shell: ['#FFD98A', '#E0962E', '#9A5A14'], lining: ['#7A3FA8', '#4A1F78'], well: ['#3A1560', '#6A3A9C'],
    pattern: line('M0 0L96 96M96 0L0 96', '#2F0F54', 3, 'opacity="0.5"') + disc(48, 48, 3.6, '#FFD98A', 'opacity="0.6"') + disc(0, 0, 3.6, '#FFD98A', 'opacity="0.6"') + disc(96, 96, 3.6, '#FFD98A', 'opacity="0.6"'),
  },
  basket: {
    shell: ['#F2BE7A', '#C98440', '#8A4F22'], lining: ['#FFF6E4', '#FFE0C0'], well: ['#A8642E', '#C98A4E'], weave: true,
    pattern: box(0, 0, 48, 96, 0, '#E8505A', 'opacity="0.5"') + box(0, 0, 96, 48, 0, '#E8505A', 'opacity="0.4"'),
  },
  parcel: {
    shell: ['#FFB0A0', '#E0564A', '#9A2A34'], lining: ['#FFF3DC', '#FFDDB0'], well: ['#7A2438', '#B04A52'],
    pattern: path(star(24, 24, 12, 5, 0.5), '#FFB24A', 'opacity="0.55"') + path(star(72, 72, 12, 5, 0.5), '#FF8A7A', 'opacity="0.5"'),
  },
  lanternBox: {
    shell: ['#FF9A6A', '#D03A3A', '#7E1A30'], lining: ['#5A1F4E', '#34123E'], well: ['#3A1230', '#6E2A4A'],
    pattern: disc(48, 48, 26, 'none', 'stroke="#FFB24A" stroke-width="2.4" opacity="0.4"') + disc(48, 48, 16, 'none', 'stroke="#FFB24A" stroke-width="2.4" opacity="0.3"') + disc(0, 0, 5, '#FFB24A', 'opacity="0.4"') + disc(96, 96, 5, '#FFB24A', 'opacity="0.4"'),
  },
};

/**
 * An outline as a path, usable both as a shape and as a clip. A different height moves the lower
 * edge alone; the radius must not exceed half the shorter side.
 */
const rounded = (inset: number, radius: number, tall = SIZE): string => {
  const [near, far, foot] = [inset, SIZE - inset, tall - inset];
  return `M${near + radius} ${near}H${far - radius}Q${far} ${near} ${far} ${near + radius}V${foot - radius}Q${far} ${foot} ${far - radius} ${foot}H${near + radius}Q${near} ${foot} ${near} ${foot - radius}V${near + radius}Q${near} ${near} ${near + radius} ${near}Z`;
};

/** The lid stands behind the tray, so it has no lower rim. */
function lid({ shell, lining, weave: isWoven }: Skin): Picture {
  // Runs straight down to the canvas edge, without the inset of 4 it has at the sides and the top.
  const outer = `M4 ${SIZE}V50Q4 4 52 4H148Q196 4 196 50V${SIZE}Z`;
  // Lies 18 inside the outer line, which leaves an even rim at the sides and the top.
  const inner = `M22 ${SIZE}V56Q22 22 58 22H142Q178 22 178 56V${SIZE}Z`;
  // The weave is clipped to the outer shape, and the lining comes later and covers its middle. The
  // shadow under the rim is clipped to the lining, so it doesn't darken the shell.
  return {
    width: SIZE, height: SIZE, insets: [60, 60, 60, 10],
    body: solid(path(outer, shell), (isWoven ? within(outer, woven(SIZE, SIZE)) : '') + line('M60 12H140', '#fff', 5, 'opacity="0.8"'), { border: 4, light: 'litBig' }) +
      path(inner, lining as Fill, `stroke="${INK}" stroke-width="5"`) + within(inner, box(0, 18, SIZE, 36, 0, ['#12061F/0.45', '#12061F/0'])),
  };
}
/**
 * One outline is both body and clip, so the weave follows the round corners.
 */
const tray = ({ shell, weave: isWoven }: Skin): Picture => ({
  width: SIZE, height: SIZE, insets: ROUND,
  body: solid(path(rounded(4, 30), shell), (isWoven ? within(rounded(4, 30), woven(SIZE, SIZE)) : '') + line('M40 12H160', '#fff', 5, 'opacity="0.7"'), { border: 4, light: 'litBig' }),
});
/**
 * The stroke of 5 around a box at 3 reaches in to 5.5. The clip starts at 6, so shadow and light
 * leave the border clear. The pool of light lies at the lower left, around 76, 146.
 */
const well = ({ well: fill }: Skin): Picture => ({
  width: 330, height: 178,
  body: box(3, 3, 324, 172, 16, fill, `stroke="${INK}" stroke-width="5"`) + within('M6 20Q6 6 20 6H310Q324 6 324 20V158Q324 172 310 172H20Q6 172 6 158Z',
    box(0, 0, 330, 34, 0, ['#12061F/0.6', '#12061F/0']) + oval(76, 146, 92, 42, radiant('#FFF0C4/0.8', '#FFF0C4/0.3/0.55', '#FFF0C4/0'))),
});

const hinge: Picture = { width: 76, height: 38, body: solid(box(4, 4, 68, 30, 9, GOLD), disc(22, 19, 4, '#8A4B12') + disc(54, 19, 4, '#8A4B12'), { border: 3.4 }) };
/** A price tag on its thread. */
const tag: Picture = {
  width: 80, height: 46, insets: [28, 8, 14, 8],
  body: solid(path('M18 4H70Q76 23 70 42H18L4 32V14Z', ['#FFFBEC', '#FFE7B8']), '', { border: 2.8 }) + disc(18, 23, 4.4, INK),
};
/** What is sold out has made room for somebody who sleeps there. */
const sleeper: Picture = {
  width: 150, height: 110, density: 2,
  body: within('M0 0H150V110H0Z', group(visage(figureOf('hero_48'), { mood: 'closed', mouth: 'cat' }), { x: 72, y: 66, turn: 6, scale: 0.92 }) +
    path('M-6 116V84Q50 52 118 78Q150 92 156 116Z', ['#FFF8EA', '#F2C8B0'], `stroke="${INK}" stroke-width="4"`)),
};
const burst: Picture = {
  width: 380, height: 300, density: 1,
  body: oval(190, 150, 186, 146, radiant('#FFFBE0/0.95', '#FFE9A0/0.6/0.5', '#FFE9A0/0')) + path(star(190, 150, 132, 16, 0.76), '#FFFDF0', 'opacity="0.55"'),
};
/**
 * A shadow that fades towards its rim; it is exported as ground.
 */
const soft: Picture = { width: 120, height: 26, density: 1, body: oval(60, 13, 58, 12, radiant('#12061F/0.6', '#12061F/0.4/0.7', '#12061F/0')) };

/**
 * Four skins with four pieces each give sixteen pictures, such as jewels_lid. Pattern tiles are
 * clipped to their square, because dots on the corners would stick out. A new skin needs nothing
 * more than an entry in SKINS.
 */
export const GIFT_CASES: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(SKINS).flatMap(([name, skin]) => Object.entries({
    lid: lid(skin), tray: tray(skin), well: well(skin),
    pattern: { width: 96, height: 96, density: 1.5, body: within('M0 0H96V96H0Z', skin.pattern) },
  }).map(([piece, picture]) => [`activity/new_ui/hub/${name}_${piece}`, picture]))),
  'activity/new_ui/hub/hinge': hinge,
  'activity/new_ui/hub/tag': tag,
  'activity/new_ui/hub/burst': burst,
  'activity/new_ui/hub/sleeper': sleeper,
  'activity/new_ui/hub/ground': soft,
  'activity/new_ui/hub/lamplight': { width: 300, height: 300, density: 1, body: glow(150, 150, 150, '#FFE9A0') },
};
