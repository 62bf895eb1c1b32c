/*
 * Draws a steaming pot, a dish cover and a ribbon, exported by picture path. The pot is built from
 * back to front: handles, body, rim and broth, then bubbles, food and steam. Anything moved to an
 * earlier place in that chain may vanish behind the broth.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { between, times } from '#content/art/scenes/chance';

/** The whole town eats from one pot: the more come, the cheaper it is. */

const BODY = 'M92 124H628L590 250Q360 300 130 250Z';
/**
 * The ranges keep each centre inside the broth: at x 160 or 560 the oval still reaches from about
 * y 97 to 155, and y stays within 100 to 146.
 */
const bubble = (i: number): string => disc(between(i, 3, 160, 560), between(i, 5, 100, 146), between(i, 7, 5, 13), '#FFC08A', 'opacity="0.75" stroke="#B03A1E" stroke-width="2"');
/**
 * Later entries overlap earlier ones, so the one in the middle, put last, lies on top.
 */
const FOOD: [name: string, x: number, y: number, turn: number][] = [['shrimp', 196, 116, -20], ['mushroom', 270, 138, 14], ['leafy-green', 448, 136, -12], ['fish-cake-with-swirl', 532, 114, 10], ['dumpling', 362, 106, 0]];
const steam = (x: number, y: number): string => oval(x, y, 84, 56, radiant('#FFFFFF/0.5', '#FFFFFF/0.2/0.6', '#FFFFFF/0'));

/**
 * The clip path for the pale swirl repeats the broth's oval by hand: 360 - 246 = 114 and 360 + 246
 * = 606, with a height radius of 50. If the oval moves or grows, the path must follow. The handles
 * are open strokes whose ends are covered by the body.
 */
const pot: Picture = {
  width: 720, height: 300, density: 1.5,
  body: solid(path('M92 140C20 120 20 200 106 190M628 140C700 120 700 200 614 190', 'none', 'stroke="#E0A21A" stroke-width="20"'), '', { border: 5 }) +
    solid(path(BODY, ['#FFE08A', '#E0982E', '#A8601E']), within(BODY, times(9, (i) => disc(130 + i * 58, 214, 13, '#FFF0B0', 'opacity="0.6"'))) + line('M108 150L134 238', '#fff', 8, 'opacity="0.5"'), { border: 5, light: 'litBig' }) +
    solid(oval(360, 124, 272, 62, GOLD), oval(360, 126, 246, 50, ['#F0562B', '#C22A1E']), { border: 5 }) +
    within('M114 126A246 50 0 0 1 606 126A246 50 0 0 1 114 126Z', path('M360 70C300 100 420 130 360 180H610V70Z', '#FFE3B0', 'opacity="0.55"')) + times(22, bubble) +
    FOOD.map(([name, x, y, turn]) => outlined(name, 60, { x, y, turn })).join('') + steam(170, 70) + steam(360, 58) + steam(560, 70),
};

/** The further dishes come on plates; those nobody has ordered yet have a cover. */
const cover: Picture = {
  width: 190, height: 110,
  body: group(solid(path('M-80 30C-80 -36 -40 -56 0 -56C40 -56 80 -36 80 30Z', ['#F4F8FF', '#B8C8E4', '#8CA0C8']), line('M-56 6C-52 -24 -30 -38 -12 -40', '#fff', 7), { border: 4 }) + solid(box(-88, 26, 176, 14, 7, ['#fff', '#A8B8D8']), '', { border: 3.6 }) + solid(disc(0, -62, 9, GOLD), '', { border: 3 }), { x: 95, y: 70 }),
};
/**
 * The lower edge is notched, its middle 18 higher than its corners. The tilt turns about the
 * origin, so it happens before the shift into the picture.
 */
const ribbon: Picture = {
  width: 150, height: 110,
  body: group(solid(path('M-66 -44H66V44L0 26L-66 44Z', ['#FF7A6A', '#D0283E']), line('M-56 -34H56', '#fff', 4, 'opacity="0.6"'), { border: 4 }), { x: 75, y: 54, turn: -6 }),
};

const FOLDER = 'activity/new_ui/342';
export const HOT_POT: Record<string, Picture> = { [`${FOLDER}/pot`]: pot, [`${FOLDER}/cover`]: cover, [`${FOLDER}/ribbon`]: ribbon };
