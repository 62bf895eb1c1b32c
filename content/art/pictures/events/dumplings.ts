/*
 * Draws a night pond, a frog, his tongue, a leaf with empty places, a star and the rice balls, and
 * exports them by path. `leaf` serves both the pond and the picture of a single leaf, while
 * `dumpling` and `lotus` are borrowed from the river pictures. The frog is a picture of his own,
 * with a band of water in front of him, and his tongue is another, so each can be placed without
 * redrawing the pond. The pictures are built once, at loading.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still } from '#content/art/figures/still';
import { houses } from '#content/art/places/sky';
import { dumpling, lotus } from '#content/art/pictures/events/river';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** A frog as large as the pond, and the leaves from which he eats. */

const [HEIGHT, ABOVE] = [1600, 160];

/**
 * Takes the centre and the full width; every other measure is a share of the width, so a leaf
 * keeps its proportions at any size.
 */
const leaf = (x: number, y: number, width: number): string => {
  const half = width / 2;
  // The control points lie 0.2 of the width above and below, but such a curve reaches only three
  // quarters of that: a width of 216 gives 32.4 each way. Veins sink less the further out they go.
  // At a width of 150 the middle one drops 21, the outermost 8.4.
  return oval(x, y + 16, width * 0.56, width * 0.17, '#07303A', 'opacity="0.5"') + solid(
    path(svg`M${x - half} ${y}C${x - half} ${y - width * 0.2} ${x + half} ${y - width * 0.2} ${x + half} ${y}C${x + half} ${y + width * 0.2} ${x - half} ${y + width * 0.2} ${x - half} ${y}Z`, ['#8FE08A', '#3FA66A', '#23806A']),
    [-0.42, -0.24, 0, 0.24, 0.42].map((side) => line(svg`M${x} ${y}L${x + width * side} ${y + width * (0.14 - Math.abs(side) * 0.2)}`, '#D9F5A8', 3, 'opacity="0.5"')).join(''), { border: 3.4 },
  );
};

/**
 * Centred on x and y, with the caps just above and below the body; its top is 19 above the centre.
 */
const lantern = (x: number, y: number, color: string): string => glow(x, y, 52, color, 0.7) +
  solid(oval(x, y, 14, 16, [color, '#F05A6A']) + box(x - 7, y - 19, 14, 5, 2, '#FFC02E') + box(x - 7, y + 14, 14, 5, 2, '#FFC02E'), '', { border: 2.6 });
/**
 * Placed by hand to hang on the two cords drawn in the pond, three to each side. If the cords
 * change, these must be moved too.
 */
const LANTERNS = [[6, 160, '#FF7A6A'], [78, 138, '#FFC46A'], [150, 96, '#FF9AC0'], [568, 96, '#FFC46A'], [640, 138, '#FF9AC0'], [714, 160, '#FF7A6A']] as const;

/**
 * The whole scene is shifted down by ABOVE, so the sky has to begin at -160 to fill the top. The
 * water runs from 494 to 1444 in the scene, which is 654 to 1604 in the picture, just past the
 * bottom edge. Leaves and their guests come last, to lie on the ripples.
 */
const pond: Picture = {
  width: 720, height: HEIGHT, density: 1.4,
  body: group(box(0, -ABOVE, 720, 720, 0, ['#12153F', '#1B1F5E', '#3A3F94', '#6A5AA8']) + times(44, (i) => disc(between(i, 3, 0, 720), between(i, 5, -ABOVE, 260), between(i, 7, 1, 2.4), '#fff', 'opacity="0.8"')) +
    hazy(houses(500, 84, 90, ['#4A3A8A', '#5F4896'], '#FFD36A', 9, -20), 1.4) + box(0, 494, 720, 950, 0, ['#3F9FA0', '#1F7A8A', '#155A74', '#10405E']) + glow(360, 560, 420, '#FFE8A0', 0.75) +
    times(44, (i) => line(svg`M${between(i, 11, -20, 700)} ${between(i, 13, 520, 1400)}q18 -8 36 0t36 0`, '#BFF3E5', 4, svg`opacity="${between(i, 17, 0.15, 0.4)}"`)) +
    line('M-20 176Q120 130 230 -20M740 176Q600 130 490 -20', '#2A1440', 3) + LANTERNS.map(([x, y, color]) => lantern(x, y, color)).join('') +
    leaf(60, 848, 150) + group(lotus(), { x: 50, y: 844, scale: 0.66 }) + leaf(650, 862, 156) + group(still(figureOf('hero_54'), { mood: 'happy', mouth: 'grin' }), { x: 650, y: 858, scale: 0.86 }), { y: ABOVE }),
};

/**
 * Serves as both the fill and the clip, so belly and highlights cannot spill over the edge.
 */
const WIDE = 'M0 -8C4 -22 14 -25 23 -24C38 -23 44 -10 43 2C58 10 62 26 52 38C42 50 20 53 0 53C-20 53 -42 50 -52 38C-62 26 -58 10 -43 2C-44 -10 -38 -23 -23 -24C-14 -25 -4 -22 0 -8Z';
const GULLET = 'M-45 15Q0 26 45 15Q46 46 0 49Q-46 46 -45 15Z';
/**
 * The sign of x moves iris and pupil 2 towards the nose: the eye at 23 looks from 21, the one at
 * -23 from -21. The white glints are not mirrored, so the light falls on both eyes from the same
 * side.
 */
const eye = (x: number): string => disc(x, -8, 13, '#fff', `stroke="${INK}" stroke-width="1.2"`) + disc(x - Math.sign(x) * 2, -4, 8.6, '#2C1426') + disc(x - Math.sign(x) * 2, -1.5, 6, '#E59A1A') +
  disc(x - Math.sign(x) * 2, -3, 4, '#2C1426') + disc(x - 2, -8, 3.2, '#fff') + disc(x + 4, 0, 1.5, '#fff');
/** Drawn large, so its lines are thin. */
const glutton = solid(path(WIDE, ['#8FE86A', '#5DC94E', '#3FA63E']), within(WIDE, oval(0, 52, 56, 20, '#D9F5A8') + oval(-20, -19, 12, 4, '#fff', 'opacity="0.35"') + oval(22, -19, 12, 4, '#fff', 'opacity="0.35"')) +
  oval(-50, 18, 6, 4, '#FF5C7A', 'opacity="0.45"') + oval(50, 18, 6, 4, '#FF5C7A', 'opacity="0.45"'), { border: 1.2, light: 'litHead' }) +
  eye(-23) + eye(23) + oval(-4, 9, 1.3, 1.6, '#2F7A34') + oval(4, 9, 1.3, 1.6, '#2F7A34') + path(GULLET, ['#5A0F2A', '#9A2440'], `stroke="${INK}" stroke-width="1.6" stroke-linejoin="round"`);
/** His hat is a lotus leaf, worn upside down. */
const hat = solid(path('M-98 8Q-86 -34 0 -40Q86 -34 98 8Q74 2 62 14Q40 2 20 16Q0 4 -20 16Q-40 2 -62 14Q-74 2 -98 8Z', ['#A8E88A', '#3FA66A', '#2A8A6A']) + line('M4 -36Q10 -54 26 -56', '#3FA66A', 9),
  [-70, -34, 0, 34, 70].map((x) => line(svg`M2 -36Q${x * 0.7} -26 ${x} 2`, '#E3FBC0', 3, 'opacity="0.55"')).join(''), { border: 3.4 });
/**
 * Laid out in larger coordinates and shifted by -100 and -402, so that the point 360, 604 lands at
 * 260, 202. The frog's underside reaches about 800 there; the band of water, whose edge is at 761
 * in the middle, is painted last so that he sits in the pond and not on it.
 */
const frog: Picture = {
  width: 520, height: 420, density: 1.5,
  body: group([[250, 34], [330, 48]].map(([rx, ry]) => oval(360, 772, rx! * 0.74, ry!, 'none', 'stroke="#BFF3E5" stroke-width="5" opacity="0.5"')).join('') + group(glutton, { x: 360, y: 604, scale: 3.7 }) + group(hat, { x: 356, y: 520, turn: -7 }) +
    path('M170 782Q360 740 550 782Q600 800 560 812Q360 850 160 812Q120 800 170 782Z', '#1F7A8A', 'opacity="0.85"') + line('M166 780Q360 738 554 780', '#DFFBF0', 5, 'opacity="0.8"'), { x: -100, y: -402 }),
};
/** It hangs from the middle of his mouth. */
const tongue: Picture = {
  width: 160, height: 250,
  body: solid(path('M18 14Q80 -16 142 14C156 100 124 160 120 208Q80 252 40 208C36 160 4 100 18 14Z', ['#E8506E', '#FF8A9C', '#FFA8B4']), line('M80 26V188', '#D8405E', 5, 'opacity="0.5"'), { border: 4 }),
};
/**
 * Three places at 62, 120 and 178 on the leaf that is 240 wide. With a radius of 25 they leave a
 * gap of 8 between them.
 */
const EMPTY = [-58, 0, 58].map((x) => disc(120 + x, 46, 25, '#0F4A4A', 'opacity="0.25"') + disc(120 + x, 46, 25, 'none', 'stroke="#E8FBD0" stroke-width="3.4" stroke-dasharray="8 8" stroke-linecap="round" opacity="0.85"')).join('');

/**
 * Each key becomes the end of a file name in the record below, so renaming a taste renames its
 * picture.
 */
const TASTES: Record<string, [color: string, crumbs: string]> = { sesame: ['#D9D4E4', '#5A4A68'], osmanthus: ['#FFE08A', '#F5A623'], strawberry: ['#FFB0C4', '#E8405E'] };
/**
 * The crumbs are offsets from the centre at 40, 41, and all three stay well within the radius of
 * 33.
 */
const ball = ([color, crumbs]: [string, string]): Picture => ({
  width: 80, height: 80, body: dumpling(40, 41, 33, color) + [[-12, -20], [3, -25], [15, -17]].map(([x, y]) => disc(40 + x!, 41 + y!, 3.4, crumbs)).join(''),
});

const FOLDER = 'activity/new_ui/18/';
/**
 * The rice balls are kept under a path of their own, outside FOLDER.
 */
export const DUMPLINGS: Record<string, Picture> = {
  [`${FOLDER}pond`]: pond,
  [`${FOLDER}frog`]: frog,
  [`${FOLDER}tongue`]: tongue,
  [`${FOLDER}leaf`]: { width: 240, height: 124, body: leaf(120, 62, 216) + EMPTY },
  [`${FOLDER}star`]: {
    width: 92, height: 92, body: solid(path(star(46, 48, 38, 5, 0.54), ['#FFE66A', '#FFB020'], 'stroke="#FFB020" stroke-width="6" stroke-linejoin="round"'), disc(36, 36, 5, '#fff', 'opacity="0.8"'), { border: 4 }),
  },
  ...Object.fromEntries(Object.entries(TASTES).map(([name, taste]) => [`shuzhi/item_rice-ball-${name}`, ball(taste)])),
};
