/*
 * Draws a bouquet in separate layers: leaves, wrapping paper, three flowers and a light, exported
 * by picture path. A flower is eight petals turned in steps of 45 degrees, with a heart of radius
 * 50 painted over their inner ends. Leaves and paper are both 660 wide, and the paper covers the
 * point where the leaves meet.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { disc, group, line, oval, path, within, type Fill } from '#content/art/draw/shapes';
import { limelight } from '#content/art/offers/stage';
import { between, times } from '#content/art/scenes/chance';

/** Congratulations: the gifts are the flowers of a bouquet. */

const flower = (petal: readonly string[], heart: Fill): Picture => ({
  width: 190, height: 190, density: 1.5,
  body: group(solid(times(8, (i) => group(oval(0, -54, 29, 37, petal), { turn: i * 45 })), '', { border: 4, light: 'litHead' }) + solid(disc(0, 0, 50, heart), '', { border: 3.4 }), { x: 95, y: 95 }),
});

const leaf = (i: number): string => {
  // Leaf 0 leans -74 degrees and leaf 9 leans 74.5, an almost even fan. Another number of leaves
  // needs another step.
  const turn = -74 + i * 16.5;
  // Turning and scaling happen about the leaf's foot, so all ten leaves spring from (330, 430). A
  // length of 210 grows to between 315 and about 391.
  return group(solid(path('M0 0C-34 -60 -30 -150 0 -210C30 -150 34 -60 0 0Z', i % 2 ? ['#8FE07A', '#3F9A4A'] : ['#6ACB7A', '#2A7A50']), line('M0 -10V-180', '#D8F8B0', 3, 'opacity="0.7"'), { border: 3.6 }), { x: 330, y: 430, turn, scale: between(i, 3, 1.5, 1.86) });
};

/** The leaves lie behind the flowers, the paper before them. */
const leaves: Picture = { width: 660, height: 460, density: 1.5, body: times(10, leaf) };
const PAPER = 'M22 14Q170 74 330 40Q490 74 638 14L402 402Q330 428 258 402Z';
/**
 * The lower tail goes first, the sheet over its top, and the bow last, to hide the join around y
 * 400. PAPER is both the sheet's outline and the bound for its dots, so the two stay in step.
 */
const paper: Picture = {
  width: 660, height: 560, density: 1.5,
  body: solid(path('M250 396L196 546Q330 574 464 546L410 396Z', ['#FFB0CC', '#E86A9A']), line('M300 420L276 540M360 420L384 540', '#B83A70', 4, 'opacity="0.5"'), { border: 4.5 }) +
    solid(path(PAPER, ['#FFF8FC', '#FFCDE0', '#F08AB4']), within(PAPER, times(40, (i) => disc(between(i, 7, 40, 620), between(i, 9, 50, 400), 7, '#E0508A', 'opacity="0.35"'))) + path('M22 14Q170 74 330 40L300 404L258 402Z', '#fff', 'opacity="0.3"'), { border: 5, light: 'litBig' }) +
    solid(path('M330 398C250 330 190 380 214 420C232 448 300 432 330 404C360 432 428 448 446 420C470 380 410 330 330 398Z', ['#FFE27A', '#F0921E']) + path('M318 404L262 512L300 500L316 530L334 408Z', '#F0A22E') + path('M342 404L398 512L360 500L344 530L326 408Z', '#F0A22E'), disc(330, 404, 17, '#FFF0A0'), { border: 4 }),
};

const FOLDER = 'activity/new_ui/90';
export const BOUQUET: Record<string, Picture> = {
  [`${FOLDER}/leaves`]: leaves,
  [`${FOLDER}/paper`]: paper,
  [`${FOLDER}/flower_1`]: flower(['#FFB8D0', '#F0508A'], ['#FFFDF2', '#FFE9B0']),
  [`${FOLDER}/flower_2`]: flower(['#FFF3A0', '#FFB52E'], ['#FFFDF2', '#FFE0C0']),
  [`${FOLDER}/flower_3`]: flower(['#C8D8FF', '#6A8AF0'], ['#FFFDF2', '#E8E4FF']),
  [`${FOLDER}/light`]: limelight('#FF9CC0', '#FFE0EC', 500),
};
