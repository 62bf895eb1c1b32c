/*
 * Draws a bath room full of diamonds: the room itself, the vessels that hold ever larger heaps,
 * the pool, and small things such as a duck and a towel. Nearly all diamonds come from one heap
 * function, which the vessels and both halves of the pool call with their own width, height and
 * scale. Shapes are drawn around an origin of their own and then moved into a picture frame. The
 * finished pictures are collected under their asset paths in one record at the end.
 */
import { alone } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, radiant, svg, within, type Fill } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { paw } from '#content/art/pictures/town';
import { HEIGHT, hazy, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Where money becomes diamonds: one bathes in them, and the vessel shows how many. */

const INK = '#3B2236';
/**
 * From lightest to darkest. A diamond takes the first three for its facets, and the last one is
 * the ground behind a heap.
 */
const ICE = ['#D8F8FF', '#7CCBFF', '#2F86E0', '#1B5FC0'] as const;
const WOODEN: Fill = ['#F5C07A', '#D98F48', '#B36A2E'];
/** How far the room reaches above a screen of 1280. */
export const ABOVE = (HEIGHT - 1280) / 2;

/**
 * Drawn around its own middle, 40 wide and 38 high before scaling, so that x and y place the
 * centre and the turn does not shift it. The outlined body comes first and the facets are laid
 * over it.
 */
const diamond = (x: number, y: number, scale: number, turn: number): string => group(
  path('M-20 -6L-11 -18H11L20 -6L0 20Z', ICE[1], `stroke="${INK}" stroke-width="4" stroke-linejoin="round"`) +
    path('M-20 -6H-8L0 20Z', ICE[0]) + path('M20 -6H8L0 20Z', ICE[2]) + path('M-11 -18H11L8 -6H-8Z', '#C4F1FF'),
  { x, y, scale, turn },
);

/** Heaped up to a dome of this width and height. */
export function heap(x: number, y: number, width: number, height: number, scale: number): string {
  // Neighbours in a row stand about 32 units apart at scale 1, which is less than a diamond's
  // width of 40, so they overlap.
  const step = 32 * scale;
  // Rows rise by 0.6 of a step. A heap 34 high at scale 0.9 has a step of 28.8, and 34 / 17.28
  // rounds to 2 rows. A height too small for one row still gives one.
  const rows = Math.max(1, Math.round(height / (step * 0.6)));
  const layer = (row: number): string => {
    // Rows narrow along an ellipse. The row number stays below the number of rows, so the root
    // never reaches zero. At width 104 with 2 rows the halves are 52 and about 45.
    const half = (width / 2) * Math.sqrt(1 - (row / rows) ** 2);
    // Odd rows get one diamond more, which keeps them from standing exactly above those of the row
    // below. In the same example both rows come to 4: 104 / 28.8 rounds to 4, and 90 / 28.8 rounds
    // to 3, plus 1.
    const count = Math.max(1, Math.round((half * 2) / step) + (row % 2));
    // A single diamond goes to the middle, as spreading it from edge to edge would divide by zero.
    // The row is part of the second argument of each jitter, so that rows do not all repeat one
    // pattern.
    return times(count, (i) => diamond(
      x + (count === 1 ? 0 : -half + (i * 2 * half) / (count - 1)) + between(i, row * 7 + 3, -2, 2),
      y - row * step * 0.6 + between(i, row * 5 + 11, -2, 2), scale, between(i, row * 13 + 5, -24, 24),
    ));
  };
  // The top row is painted first and the lowest last, so lower diamonds lie in front. The dark
  // oval closes the gaps between rows and is left out where there is just one.
  return (rows > 1 ? oval(x, y, width / 2, height * 0.9, ICE[3]) : '') + times(rows, (k) => layer(rows - 1 - k));
}

/**
 * Lines start at `from` and stop before `to`: from -50 to 60 by 20 gives six, the last at 50. They
 * run straight down to y 0, and the outline cuts off what leaves the slanting sides.
 */
const staves = (outline: string, from: number, to: number, step: number, top: number): string =>
  within(outline, times(Math.ceil((to - from) / step), (i) => line(svg`M${from + i * step} ${top}V0`, '#8A4F22', 3.5, 'opacity="0.55"')));
/**
 * Centred on x 0, so `half` has to follow the width of the vessel at that height; the pail's lower
 * hoop is narrower for this reason.
 */
const hoop = (half: number, y: number, height: number): string => box(-half, y, half * 2, height, 3, '#E0A21A');

/**
 * Each outline serves twice, as the filled body and as the limit for its staves, so that both
 * change together. The bottom edge is y 0.
 */
const [PAIL, TUB] = ['M-62 -72H62L50 0H-50Z', 'M-104 -88H104Q112 -40 92 0H-92Q-112 -40 -104 -88Z'];

/** From a ladle to a tub: each stands on its lower edge. */
const VESSELS = [
  group(solid(box(-7, -112, 14, 90, 7, WOODEN)), { x: 30, y: -22, turn: 42 }) + heap(-10, -46, 62, 10, 0.9) + heap(-10, -42, 50, 10, 0.9) +
    solid(path('M-54 -44H34Q36 -4 -10 -2Q-56 -4 -54 -44Z', WOODEN), line('M-46 -34H26', '#FFE3B0', 4)),
  heap(0, -46, 104, 34, 0.9) +
    solid(path('M-72 -48H72L54 -2H-54Z', ['#FFE98A', '#FFC02E', '#E89A1A']) + box(-78, -54, 156, 14, 7, '#FFDE6A'), paw(0, -20, 28, '#E2483D')),
  line('M-56 -66Q0 -164 56 -66', INK, 15) + line('M-56 -66Q0 -164 56 -66', '#C98A4E', 8) + heap(0, -70, 96, 42, 0.9) +
    solid(path(PAIL, WOODEN), staves(PAIL, -50, 60, 20, -72) + hoop(64, -56, 10) + hoop(56, -18, 10)),
  heap(0, -86, 176, 56, 1) + solid(path(TUB, WOODEN), staves(TUB, -88, 100, 25, -88) + hoop(112, -74, 12) + hoop(110, -24, 12)),
  heap(0, -92, 220, 44, 1) +
    solid(
      path('M-96 -6Q-104 12 -86 12Q-72 8 -74 -10ZM96 -6Q104 12 86 12Q72 8 74 -10Z', GOLD) +
        path('M-126 -88H126Q126 -2 70 0H-70Q-126 -2 -126 -88Z', ['#FFFFFF', '#DCEBF6', '#A9C4DC']) + box(-138, -96, 276, 18, 9, '#fff'),
      line('M-108 -66Q-100 -26 -70 -16', '#fff', 7),
    ),
];

/**
 * Puts the vessels' origin at (148, 156). The 14 units left below it are needed by the feet of the
 * bath, which reach down to y 12.
 */
const vessel = (body: string): Picture => ({ width: 296, height: 170, body: group(body, { x: 148, y: 156 }) });

/** The largest pack is the pool itself; whoever bathes sits between its two rows of diamonds. */
const poolBack: Picture = {
  width: 720, height: 130,
  body: solid(path('M24 90Q24 64 60 64H660Q696 64 696 90V126H24Z', ['#DDF4F8', '#9CCFDC']), '', { border: 4.5 }) + heap(360, 96, 610, 40, 1.2),
};
/**
 * At a height of 14 and a scale of 1.2 the heap shrinks to a single row without the dark oval. The
 * wall is drawn after it and hides the lower part of the diamonds.
 */
const poolFront: Picture = {
  width: 720, height: 170,
  body: heap(360, 34, 630, 14, 1.2) +
    solid(box(14, 40, 692, 120, 26, ['#F2FBFF', '#BFE0EA', '#8AB8CC']), line('M40 52H680', '#fff', 6), { border: 5, light: 'litBig' }),
};

/**
 * Exported as a bare body around its own origin, so it can be placed in other pictures; the frame
 * is added separately below.
 */
export const rubberDuck: string = solid(
  path('M-30 6C-34 -14 -20 -14 -8 -10C-20 -22 -18 -46 4 -46C24 -46 28 -26 18 -14C34 -12 40 -22 44 -18C46 8 30 22 4 22C-14 22 -28 18 -30 6Z', ['#FFF08A', '#FFC41E']) +
    path('M20 -34Q36 -36 38 -28Q34 -20 19 -23Z', '#FF8A2E'),
  disc(8, -34, 4, INK) + line('M2 -2Q14 8 28 -2', '#D98A12', 4), { border: 2.8 },
);
const duck: Picture = { width: 96, height: 92, body: group(rubberDuck, { x: 42, y: 58 }) };

const towel: Picture = {
  width: 76, height: 38,
  body: group(solid(path('M-30 6Q-34 -10 -22 -14H22Q34 -10 30 6Q0 14 -30 6Z', '#fff'), line('M-24 -2Q0 4 24 -2', '#8FC4E8', 4), { border: 2.6 }), { x: 38, y: 20 }),
};

/**
 * Thirteen tiles make a row, and odd rows are shifted left by half a tile. Tile 14 is row 1,
 * column 1, and lands at x 58 - 29 - 8 = 21 and y 332.
 */
const tile = (i: number): string => {
  const [row, column] = [Math.floor(i / 13), i % 13];
  // The colour lookup counts on `scatter` staying at or above 0 and below 1, which gives an index
  // from 0 to 3.
  return box(column * 58 - (row % 2) * 29 - 8, 286 + row * 46, 54, 42, 6, ['#3FA8B8', '#46B0BE', '#3A9EB0', '#4FB8C2'][Math.floor(scatter(i, 31) * 4)]!);
};
/**
 * The ridge rises 26 above the eaves, and every house ends at y 292 however tall it is, behind the
 * sill that is drawn later. Windows are lit or dim by chance, one draw for each.
 */
const roof = (i: number): string => {
  const [x, tall] = [i * 86 - 24, between(i, 9, 40, 84)];
  return path(svg`M${x - 6} ${290 - tall}L${x + 38} ${264 - tall}L${x + 84} ${290 - tall}V292H${x}Z`, i % 2 ? '#3A3F8E' : '#4A4AA0') +
    times(2, (w) => box(x + 16 + w * 30, 300 - tall, 14, 16, 2, '#FFD76A', `opacity="${scatter(i, w) > 0.4 ? 1 : 0.3}"`));
};

/**
 * Drawn with y 0 at the top of a 1280 screen and then moved down by ABOVE, so what fills the extra
 * height has negative y. The plain wall has to come before the tiles, as it shows through the
 * joints of 4 units between them.
 */
export const room: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.5,
  body: group(
    box(0, -ABOVE, WIDTH, 290 + ABOVE, 0, ['#1E2C7A', '#2E3F9A', '#6A6AD0', '#FFB0A0']) +
      times(40, (i) => disc(scatter(i, 3) * WIDTH, between(i, 5, -ABOVE, 190), between(i, 7, 1, 2.4), '#fff', 'opacity="0.8"')) + hazy(times(9, roof), 0.8) +
      box(0, 282, WIDTH, 10, 0, '#F2D9A8') + box(0, 290, WIDTH, HEIGHT, 0, '#2C8496') + times(13 * 26, tile) +
      oval(360, 640, 460, 480, radiant('#FFF3C4/0.5', '#FFF3C4/0.18/0.55', '#FFF3C4/0')) +
      box(0, 980, WIDTH, 500, 0, ['#0F3A5A/0', '#0F3A5A/0.8']),
    { y: ABOVE },
  ),
};

/** The curtain at the door. */
const curtain: Picture = {
  width: WIDTH, height: 112,
  body: box(0, 0, WIDTH, 14, 0, '#8A4F22') + times(5, (i) => group(solid(
    path('M2 8H142L146 96Q110 108 72 100Q34 108 -2 96Z', ['#3A4FB0', '#26327E']),
    path('M-2 84Q34 96 72 88Q110 96 146 84V110H-2Z', '#fff', 'opacity="0.2"'), { border: 3.6 },
  ), { x: i * 144 })),
};

/** Its edge carries the amounts. */
const shelf: Picture = {
  width: WIDTH, height: 52,
  body: solid(box(8, 5, 704, 40, 8, ['#B8743A', '#7E4520']), line('M18 10H702', '#FFD9A0', 4, 'opacity="0.8"'), { border: 4 }),
};

const steam: Picture = { width: 200, height: 150, density: 1, body: oval(100, 75, 100, 75, radiant('#FFFFFF/0.6', '#FFFFFF/0.25/0.5', '#FFFFFF/0')) };

/** It fills on the way to the next VIP level. */
const pipe: Picture = {
  width: 440, height: 76,
  body: solid(box(6, 14, 428, 44, 22, ['#FFE9A8', '#E0A21A', '#A86A12']) + box(392, 6, 26, 60, 6, GOLD) + box(22, 6, 26, 60, 6, GOLD), '', { border: 4 }),
};

/**
 * The place of a vessel in VESSELS decides its name: index 0 becomes `dqsc_icon_dq1`, and the five
 * of them end at `dq5`. A sixth vessel would be replaced by the empty picture listed after the
 * spread.
 */
export const BATHHOUSE: Record<string, Picture> = {
  'shuzhi/common_icon_dianquan1': alone('gem-stone', 130),
  'shuzhi/common_icon_dianquan': alone('large-blue-diamond', 130),
  'recharge/new_ui/room': room,
  'recharge/new_ui/curtain': curtain,
  'recharge/new_ui/shelf': shelf,
  'recharge/new_ui/pipe': pipe,
  'recharge/new_ui/duck': duck,
  'recharge/new_ui/towel': towel,
  'recharge/new_ui/pool_back': poolBack,
  'recharge/new_ui/pool_front': poolFront,
  'recharge/new_ui/dqsc_img_tbkuang': steam,
  ...Object.fromEntries(VESSELS.map((body, i) => [`recharge/new_ui/dqsc_icon_dq${i + 1}`, vessel(body)])),
  // The last one is the pool, which lies around its guests.
  'recharge/new_ui/dqsc_icon_dq6': { width: 1, height: 1, body: '' },
};
