/*
 * Paints a kitchen in four layers: a tiled wall, a shelf with crockery, hanging ladles above, and
 * a stove and counter in front. Food and vessels are fetched by name through outlined, given a
 * size and set down by hand, so their y values depend on the furniture beneath. Stove and counter
 * share the foot, with the counter last because it covers the stove's lower end.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, oval, path, radiant } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/**
 * Eight columns make 15 rows of tiles, 92 apart with gaps of 6. The first row lies at -154, four
 * rows above 214, to fill the space over the picture. Every fifth tile is brighter, and since 5
 * doesn't divide 8, the bright ones shift from row to row. The paws stand three tiles apart.
 */
const tiles =
  times(120, (i) => box((i % 8) * 92 - 6, 214 - 368 + Math.floor(i / 8) * 92, 86, 86, 8, '#fff', `opacity="${(i * 7) % 5 ? 0.08 : 0.17}"`)) +
  times(9, (i) => group(paw(83 + (i % 3) * 276, 257 + Math.floor(i / 3) * 276, 40, '#fff'), { opacity: 0.3 }));

/** 0, 0 is what it rises from. */
export const steam = path('M-12 0C-40 -44 26 -66 -2 -112C-16 -136 2 -158 16 -170C6 -148 30 -132 34 -108C42 -64 -6 -54 16 0Z', ['#fff/0', '#fff/0.65', '#fff/0.1']);

/**
 * The glow lies behind, then come body, oven window, pot and steam. Both plumes rise from y = 772,
 * within the pot's upper part, and the left one is smaller so that they don't look like copies. A
 * stove that is moved has to take pot and steam with it.
 */
const stove =
  glow(636, 960, 240, '#FF9A3E', 0.9) +
  solid(
    box(540, 882, 210, 210, 16, ['#E8607A', '#9A2A4E']) + box(526, 868, 240, 24, 8, ['#FFB0B8', '#C8506A']),
    box(572, 924, 150, 120, 18, '#4A1430') + box(582, 934, 130, 100, 13, ['#FFE27A', '#FF7A2E']) + line('M590 1060H700', '#FFC02E', 8),
    { border: 5, light: 'litBig' },
  ) +
  outlined('pot-of-food', 136, { x: 640, y: 812 }) + group(steam, { x: 604, y: 772, scale: 0.8 }) + group(steam, { x: 668, y: 772 });

/**
 * The worktop starts at 1060 and the stove ends at 1092, so the overlap hides the stove's foot.
 * Cupboard doors are 126 wide in steps of 150, each with its knob in the middle: the second runs
 * from 142 to 268, with the knob at 205.
 */
const counter =
  solid(
    box(-10, 1060, 740, 42, 8, ['#FFE3B0', '#D98F55']) + box(-10, 1098, 740, 240, 0, ['#A8623C', '#6A3A30']),
    times(5, (i) => box(i * 150 - 8, 1126, 126, 190, 14, '#4A2420', 'opacity="0.35"') + disc(i * 150 + 55, 1146, 8, GOLD)),
    { border: 5, light: 'litBig' },
  ) +
  solid(box(54, 1040, 210, 22, 8, ['#F2C488', '#C98046']), '', { border: 4 }) +
  outlined('bread', 110, { x: 120, y: 1002, turn: -6 }) + outlined('carrot', 74, { x: 216, y: 1016, turn: 60 }) + outlined('tomato', 62, { x: 318, y: 1030 });

const LADLES: [x: number, low: number, isSpoon: boolean][] = [[250, 0, false], [320, 20, true], [400, 0, false], [470, 20, true]];
/**
 * The cord ends at 60 + low and the tool begins at 56 + low, so they overlap by 4 and no gap
 * shows. With low = 20 that is 80 and 76.
 */
const ladles = each(LADLES, (x, low, isSpoon) =>
  line(`M${x} -10V${60 + low}`, INK, 5) +
  group(solid(box(-5, 0, 10, 70, 5, STEEL) + (isSpoon ? oval(0, 92, 26, 24, STEEL) : path('M-26 66H26L20 110Q0 122 -20 110Z', STEEL)), '', { border: 4 }), { x, y: 56 + low }));

/**
 * Shelf goods stand at the left and right ends only, which leaves the middle open to the soft
 * light of the far layer.
 */
export const kitchen: Place = {
  far:
    box(0, -MORE, WIDTH, HEIGHT + MORE * 2, 0, ['#2F6A78', '#4F9A94', '#9AD0B0', '#7FB89A']) + tiles +
    oval(360, 540, 460, 420, radiant('#FFF3C4/0.6', '#FFE9A8/0.2/0.6', '#FFE9A8/0')),
  mid:
    solid(box(-10, 190, 740, 20, 6, '#C98046'), box(-10, 190, 740, 6, 3, '#FFD9A0'), { border: 4 }) +
    outlined('teapot', 96, { x: 78, y: 146 }) + outlined('honey-pot', 84, { x: 182, y: 150 }) +
    outlined('bowl-with-spoon', 80, { x: 552, y: 152 }) + outlined('jar', 84, { x: 650, y: 146 }),
  top: { height: 210, body: ladles },
  foot: { height: 680, body: stove + counter },
};
