/*
 * Draws the parts of a house to be stacked: three states of one storey, a roof, a street and the
 * night behind them. The storeys come from a single function that differs by glass, by what is
 * seen inside and by whether a glow surrounds the window. All parts are plain strings of shapes in
 * which later ones cover earlier ones, so the order of the additions is the order of depth.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { visage } from '#content/art/figures/still';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** Each stage is a storey of one house: the higher the player comes, the more windows are lit, with a basket on the sill. */

const [WIDE, TALL] = [676, 190];

/**
 * Maps an index to a place in rows of ten, with odd rows shifted by half a step: i = 23 is row 2,
 * column 3, at x 222 and y 50. Places that draw 0.55 or less stay empty, so the wall shows
 * scattered bricks instead of a full grid.
 */
const brick = (i: number): string => {
  const [row, column] = [Math.floor(i / 10), i % 10];
  return between(i, 3, 0, 1) > 0.55 ? box(column * 74 - (row % 2) * 37, row * 24 + 2, 66, 19, 4, '#fff', 'opacity="0.06"') : '';
};
/**
 * The curtains and the shine on the glass repeat these numbers as literals: 176 and 496 are the
 * sides, 22 and 154 the top and bottom. Move the window and they have to move too.
 */
const WINDOW = { x: 176, y: 22, width: 320, height: 132 };
/**
 * The glow lies behind the frame and the sill comes last, so it covers the lower edge of the pane.
 * Whatever is passed as inside gets clipped to the glass.
 */
function storey(glass: Fill, inside: string, isLit: boolean): Picture {
  const { x, y, width, height } = WINDOW;
  const pane = svg`M${x} ${y}H${x + width}V${y + height}H${x}Z`;
  return {
    width: WIDE, height: TALL,
    body: box(0, 0, WIDE, TALL + 1, 0, '#6A3F8E') + times(80, brick) + box(0, TALL - 14, WIDE, 14, 0, ['#F2C488', '#B3703C']) + box(0, TALL - 16, WIDE, 3, 0, '#3B2236') +
      (isLit ? glow(x + width / 2, y + height / 2, 190, '#FFD27A', 0.8) : '') +
      solid(box(x - 12, y - 12, width + 24, height + 22, 12, ['#FFF0D0', '#E8B878']), '', { border: 4 }) +
      path(pane, glass, `stroke="${INK}" stroke-width="4"`) + within(pane, inside) +
      solid(box(x - 24, y + height, width + 48, 20, 8, ['#F2A65E', '#B3622E']), '', { border: 3.6 }),
  };
}
/**
 * One curtain is drawn from its outer edge inwards; the right one is the same shape mirrored at x
 * 496, so both hang from the sides of the window.
 */
const curtains = (color: string): string => [0, 1].map((side) => group(
  path('M0 0H58Q54 60 20 132H0Z', color) + line('M20 0Q20 60 8 132M40 0Q38 50 16 120', '#3B2236', 3, 'opacity="0.3"'), { x: side ? 496 : 176, y: 22, scaleX: side ? -1 : 1 },
)).join('');
/**
 * Here the shine lies under the curtains, while in done it is added after them and crosses them.
 */
const dark = storey(['#2A2A5E', '#3F3A7E'], path('M196 154L300 22H340L236 154Z', '#fff', 'opacity="0.08"') + curtains('#4A3A7E'), false);
const lit = storey(['#FFF3B8', '#FFC65A'], curtains('#F2574A'), true);
const done = storey(['#7FA8D8', '#B8C8E8'], curtains('#5A7AC8') + path('M196 154L300 22H340L236 154Z', '#fff', 'opacity="0.3"'), false);

const night: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#17164A', '#3A2F86', '#7A4FA0']) + times(70, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 900), between(i, 3, 1, 2.6), '#fff', 'opacity="0.7"')) +
    glow(96, 210, 130, '#FFF0B8') + disc(96, 210, 44, ['#FFFBE0', '#FFE3A0']),
};

/**
 * Serves as both the shape and the clip for the tiles, whose rows start and end beyond it. The
 * figure is added before the roof, so any part of it inside this outline is hidden.
 */
const ROOF = 'M-6 172Q50 150 96 84Q120 46 168 44H552Q600 46 624 84Q670 150 726 172V190H-6Z';
/** He waits for his honey on the highest floor. */
const roof: Picture = {
  width: WIDTH, height: 196, density: 1.5,
  body: group(frozen(visage(figureOf('hero_24'), { mood: 'happy', mouth: 'laugh' })), { x: 116, y: 62, scale: 1, turn: -6 }) +
    solid(path(ROOF, ['#FF8A6A', '#D8384A', '#9A1F44']), within(ROOF, times(4, (row) => times(18, (i) => path(svg`M${i * 44 - 30 + (row % 2) * 22} ${60 + row * 32}a22 20 0 0 0 44 0`, 'none', 'stroke="#7A1238" stroke-width="4" opacity="0.6"'))) + line('M-6 182H726', '#FFD76A', 9)), { border: 5 }),
};
/**
 * Bushes are two ovals, the lighter one shifted 14 left and 8 up to look lit from there.
 */
const street: Picture = {
  width: WIDTH, height: 110, density: 1.5,
  body: box(0, 20, WIDTH, 90, 0, ['#4A3A6E', '#2A2250']) + line(`M0 22H${WIDTH}`, '#C9A8F0', 4, 'opacity="0.6"') + [60, 660].map((x) => oval(x, 30, 54, 22, '#3F8A4A') + oval(x - 14, 22, 26, 16, '#5AB05A')).join(''),
};

/**
 * The number after floor_ selects the state: 0 dark, 1 lit, 2 done.
 */
export const STAGE_HOUSE = under('qualifying/new_ui/storeys/', { floor_0: dark, floor_1: lit, floor_2: done, night, roof, street });
