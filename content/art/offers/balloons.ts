/*
 * Builds the art of one offer as vector markup and exports it as a table from picture path to
 * picture. One balloon shape is drawn about its own origin, then shifted for the tall balloons on
 * a string and squashed for the tabs. In each body the pieces are joined in painting order, so a
 * later piece covers an earlier one.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { limelight } from '#content/art/offers/stage';
import { times } from '#content/art/scenes/chance';

/** Gifts that want to fly away are tied to a rail. */

const RUBBER = 'M0 -92C52 -92 84 -54 84 -8C84 44 40 86 0 96C-40 86 -84 44 -84 -8C-84 -54 -52 -92 0 -92Z';
/**
 * Spans x -84 to 84 and y -92 to 108, so callers must shift it into view. At (95, 100) the knot
 * ends at y 208, just above the string's start at 212. At least two colours are needed, as the
 * knot takes the second.
 */
const rubber = (colors: readonly string[]): string => solid(
  path('M-11 108L0 92L11 108Z', colors[1]!) + path(RUBBER, colors),
  group(oval(0, 0, 26, 13, '#fff', 'opacity="0.8"'), { x: -40, y: -46, turn: -42 }) + line('M62 -20Q66 30 30 62', '#fff', 5, 'opacity="0.35"'), { border: 4, light: 'litBig' },
);

/**
 * The order counts: entry i becomes balloon_(i + 1), and the second entry also colours the lit
 * tab.
 */
const COLORS = [['#FFB0B8', '#F0485C', '#C22A4A'], ['#FFF0A0', '#FFC02E', '#E08A12'], ['#B8E8FF', '#3FA0F0', '#2466C4']];
const balloon = (colors: readonly string[]): Picture => ({
  width: 190, height: 420, density: 1.5,
  body: line('M95 212C70 270 118 320 95 416', '#3B2236', 7) + line('M95 212C70 270 118 320 95 416', '#FFF3D9', 3) + group(rubber(colors), { x: 95, y: 100 }),
});

/** The tabs are small ones. */
const small = (colors: readonly string[], isOn: boolean): Picture => ({
  width: 150, height: 130,
  body: (isOn ? oval(75, 62, 74, 62, '#FFF6C8', 'opacity="0.55"') : '') + group(rubber(colors), { x: 75, y: 58, scaleX: 0.74, scaleY: 0.52 }),
});

const post = (x: number): string => solid(box(x - 13, 20, 26, 450, 8, ['#E8B070', '#A8683A']), line(svg`M${x - 6} 34V450`, '#FFE3B0', 4), { border: 4 });
const knot = (x: number): string => solid(path(svg`M${x} 44C${x - 26} 26 ${x - 30} 62 ${x} 48C${x + 30} 62 ${x + 26} 26 ${x} 44Z`, '#F0485C'), disc(x, 46, 5, '#FFC0C8'), { border: 3 });
const BOX = 'M30 186H690L660 440H60Z';
/**
 * The box comes last and hides the feet of the posts. Its dots stand in ten columns, with even i
 * set 46 lower: i = 12 gives column 2, row 1, so (202, 374). Dots that fall below the box's edge
 * at 440 are cut off by within.
 */
const rail: Picture = {
  width: 720, height: 490, density: 1.5,
  body: oval(360, 470, 330, 12, '#0E0726', 'opacity="0.45"') + post(64) + post(656) +
    solid(box(14, 28, 692, 34, 17, ['#FFD98A', '#D98A3A']), line('M34 37H684', '#fff', 4, 'opacity="0.7"'), { border: 4.5 }) + [190, 360, 530].map(knot).join('') +
    solid(path(BOX, ['#6A5AD0', '#3F3494']), within(BOX, times(30, (i) => disc(70 + (i % 10) * 66, 236 + Math.floor(i / 10) * 92 + (i % 2 ? 0 : 46), 13, '#FFE27A', 'opacity="0.8"'))) + line('M40 198H680', '#B8AEFF', 5), { border: 5, light: 'litBig' }),
};

/** How much more it holds for the money. */
const burst: Picture = {
  width: 230, height: 230,
  body: solid(path(star(115, 115, 104, 14, 0.78), ['#FFF08A', '#FFB92A', '#F07A1E']), disc(115, 115, 70, '#E8344E') + disc(115, 111, 70, ['#FF7A7A', '#E8344E']), { border: 4.5, light: 'litBig' }),
};

const FOLDER = 'activity/new_ui/1016';
export const BALLOONS: Record<string, Picture> = {
  ...Object.fromEntries(COLORS.map((colors, i) => [`${FOLDER}/balloon_${i + 1}`, balloon(colors)])),
  [`${FOLDER}/tab_on`]: small(COLORS[1]!, true),
  [`${FOLDER}/tab_off`]: small(['#C8BEE8', '#8A7CC0', '#5F5294'], false),
  [`${FOLDER}/rail`]: rail,
  [`${FOLDER}/burst`]: burst,
  [`${FOLDER}/light`]: limelight('#7FB0FF', '#D0E4FF', 500),
};

