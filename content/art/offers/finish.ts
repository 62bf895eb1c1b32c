/*
 * Draws a finishing arch, a table, cups, tabs and a light, exported by picture path. Patterns such
 * as checks, stripes and shreds come from small functions of an index, repeated and joined into
 * one string. Where a pattern runs past its shape, within cuts it to the same path that draws the
 * shape.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { limelight } from '#content/art/offers/stage';
import { between, times } from '#content/art/scenes/chance';

/** Whoever gets past the finishing line finds refreshments. */

const BANNER = 'M22 30Q360 -8 698 30V150Q360 112 22 150Z';
const squares = (i: number): string => {
  // The index runs along rows of 24: i = 26 is row 1, column 2, an odd sum, so a square is drawn
  // at (78.4, 16).
  const [row, column] = [Math.floor(i / 24), i % 24];
  // An even sum gives an empty string, which leaves a gap when the pieces are joined. The 24
  // columns of 28.2 span 676.8, just enough for the banner's width of 676.
  return (row + column) % 2 ? '' : box(22 + column * 28.2, row * 16, 28.2, 16, 0, '#3B2236');
};
/**
 * Each slanted stripe lies 78 below the last and rises by 20 from left to right. For i = 2 its
 * left edge runs from y 226 to 262, its right edge from 206 to 242.
 */
const pole = (x: number): string => solid(box(x - 15, 40, 30, 700, 10, ['#FF8A7A', '#C22A4A']), times(9, (i) => path(svg`M${x - 15} ${70 + i * 78}L${x + 15} ${50 + i * 78}V${86 + i * 78}L${x - 15} ${106 + i * 78}Z`, '#FFF8EA')), { border: 4 }) +
  solid(disc(x, 34, 22, GOLD), disc(x - 6, 26, 6, '#fff'), { border: 4 });
const shred = (i: number): string => group(box(-8, -4, 16, 8, 2, ['#FFE27A', '#7FE0D0', '#FF94BE', '#9CC8FF'][i % 4]!), { x: between(i, 3, 60, 660), y: between(i, 5, 170, 620), turn: i * 53 });

/**
 * Poles and shreds come before the banner, which hides the pole tops it crosses. The rows of
 * squares are straight; only the cut to BANNER makes them seem to follow its curve.
 */
const arch: Picture = {
  width: 720, height: 760, density: 1.5,
  body: pole(46) + pole(674) + times(34, shred) +
    solid(path(BANNER, ['#FFFDF2', '#FFE6B8']), within(BANNER, times(3 * 24, squares) + group(times(2 * 24, squares), { y: 126 }) + path('M22 74Q360 36 698 74V112Q360 74 22 112Z', '#fff', 'opacity="0"')), { border: 5, light: 'litHead' }),
};

const CLOTH = 'M26 44H694L676 290Q360 322 44 290Z';
const table: Picture = {
  width: 720, height: 330, density: 1.5,
  body: solid(path(CLOTH, ['#5AC8E8', '#2A7AC0']),
    within(CLOTH, times(13, (i) => path(svg`M${i * 56 - 8} 40H${i * 56 + 20}L${i * 55 + 14} 330H${i * 55 - 12}Z`, '#fff', 'opacity="0.3"')) + path('M20 268Q360 306 700 268V340H20Z', '#FFE27A')), { border: 5, light: 'litBig' }) +
    solid(box(8, 10, 704, 42, 18, ['#FFE0A0', '#D08A3E']), line('M30 21H688', '#fff', 5, 'opacity="0.7"'), { border: 5 }),
};

/**
 * The straw is stroked twice, 15 wide and then 9, which leaves a dark rim of 3 on both sides. It
 * is painted first, so that the lid covers its lower end.
 */
const cup = (colors: readonly string[]): Picture => ({
  width: 180, height: 220, density: 1.5,
  body: group(
    line('M36 -104L58 -156H84', '#3B2236', 15) + line('M36 -104L58 -156H84', '#FF6A7A', 9) +
      solid(path('M-70 -104H70L52 40Q0 54 -52 40Z', colors), path('M-66 -74H66L64 -56H-64Z', '#fff', 'opacity="0.35"') + line('M-52 -92L-38 26', '#fff', 8, 'opacity="0.5"'), { border: 4, light: 'litBig' }) +
      solid(oval(0, -104, 74, 14, ['#fff', '#E8EEF8']), '', { border: 3.6 }),
    { x: 90, y: 168 }),
});

/** What the tabs carry: the number on a runner's back. */
const bib = (isOn: boolean): Picture => ({
  width: 150, height: 84,
  body: solid(box(8, 8, 134, 66, 12, isOn ? ['#FFF8B8', '#FFC93E'] : ['#E8E2F4', '#B4A8D0']),
    [[20, 20], [130, 20], [20, 62], [130, 62]].map(([x, y]) => disc(x!, y!, 4.5, '#3B2236')).join(''), { border: 3.6 }),
});

const FOLDER = 'activity/new_ui/334';
export const FINISH: Record<string, Picture> = {
  [`${FOLDER}/arch`]: arch,
  [`${FOLDER}/table`]: table,
  [`${FOLDER}/cup_1`]: cup(['#FFB0C0', '#F0506A']),
  [`${FOLDER}/cup_2`]: cup(['#C8F4A0', '#5CB83E']),
  [`${FOLDER}/cup_3`]: cup(['#FFE08A', '#F0A02E']),
  [`${FOLDER}/tab_on`]: bib(true),
  [`${FOLDER}/tab_off`]: bib(false),
  [`${FOLDER}/light`]: limelight('#7FE0A0', '#E8FFD0', 480),
};
