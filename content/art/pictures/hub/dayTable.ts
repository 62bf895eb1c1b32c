/*
 * Draws the parts of a turning table: four dishes, a glass dome, a tick for what is eaten, and the
 * cloth, folds, bulbs and steam around them. Dishes and dome are sized from one half-width, W, so
 * that they fit together, and are drawn around an origin before a group moves them onto their
 * canvas. DAY_TABLE files the results by path; it is built on loading, after the constants it
 * uses.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { disc, glow, group, line, oval, path, svg, type Fill } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** One thing a day: a table turns until today's dish stands in front. */

/** Half the width of the dish in front. */
const W = 104;
const LINES = 'opacity="0.8"';

/** A lunch box, seen from the front and a little from above. */
const bento = solid(path(svg`M${-W} -6L${-W * 0.9} ${W * 0.46}Q0 ${W * 0.62} ${W * 0.9} ${W * 0.46}L${W} -6Z`, ['#E0483E', '#8E1738']), '', { border: 4, light: 'litHead' }) +
  solid(oval(0, -6, W, W * 0.3, ['#FF8A6A', '#D0344A']) + oval(0, -6, W * 0.9, W * 0.24, ['#3A1430', '#7A2A44']), '', { border: 4 }) +
  line(svg`M${-W * 0.86} ${W * 0.16}Q0 ${W * 0.4} ${W * 0.86} ${W * 0.16}`, '#FFD95A', 5, 'opacity="0.9"');

/**
 * A round vessel in four colourings: wall, then the opening over the wall's upper edge, then two
 * hoops. The hoops use the radii of the wall's lower arc and so run parallel to it.
 */
const round = (wall: Fill, rim: Fill, inside: Fill, hoops: string): string =>
  solid(path(svg`M${-W} -6V${W * 0.4}A${W} ${W * 0.28} 0 0 0 ${W} ${W * 0.4}V-6Z`, wall), '', { border: 4, light: 'litHead' }) +
  solid(oval(0, -6, W, W * 0.3, rim) + oval(0, -6, W * 0.88, W * 0.23, inside), '', { border: 4 }) +
  [0.12, 0.28].map((y) => line(svg`M${-W} ${W * y}A${W} ${W * 0.28} 0 0 0 ${W} ${W * y}`, hoops, 4, LINES)).join('');

/**
 * A key becomes part of the resource name: steamer ends up as dish_steamer.
 */
const DISHES: Record<string, string> = {
  bento,
  steamer: round(['#FFDFA0', '#D9964E'], ['#FFF3D0', '#F2C88A'], ['#B5783C', '#E8BE84'], '#A8622E'),
  bowl: round(['#8FD8FF', '#3F7FD0'], ['#E8FAFF', '#9FD4F4'], ['#2F5F9A', '#7FB4E0'], '#FFFFFF'),
  cake: round(['#FFC2D8', '#E0568E'], ['#FFF3F8', '#FFC8DC'], ['#9A3460', '#E88AB0'], '#FFF3DC'),
};
/**
 * The origin lies at 120, 46, so a round dish covers about 16 to 224 across and 9 to 117 down.
 * That leaves room for the outline; a larger W needs a larger canvas.
 */
const dish = (body: string): Picture => ({ width: 240, height: 130, body: group(body, { x: 120, y: 46 }) });

/**
 * At 0.96 of W the glass is about 100 to each side, a little less than the dish's 104, so it
 * stands inside the rim.
 */
const dome: Picture = {
  width: 220, height: 150,
  body: group(
    path(svg`M${-W * 0.96} -4A${W * 0.96} ${W * 0.94} 0 0 1 ${W * 0.96} -4A${W * 0.96} ${W * 0.27} 0 0 1 ${-W * 0.96} -4Z`, ['#E8F8FF/0.5', '#BFE4FF/0.16'], 'stroke="#F2FBFF" stroke-width="3.4" stroke-opacity="0.85"') +
      line(svg`M${-W * 0.7} ${-W * 0.36}Q${-W * 0.56} ${-W * 0.74} ${-W * 0.22} ${-W * 0.86}`, '#fff', 6, 'opacity="0.85"') + solid(disc(0, -W * 0.98, W * 0.1, GOLD), '', { border: 3 }),
    { x: 110, y: 118 },
  ),
};

/**
 * The ink disc is 5 larger than the green one and shows as its border.
 */
const tick: Picture = { width: 72, height: 72, body: disc(36, 36, 34, INK) + disc(36, 36, 29, ['#B4F57F', '#4FBF35']) + line('M23 36L33 47L51 25', '#fff', 9) };

/** Its colour is that of the page, so it comes white. */
const cloth: Picture = {
  width: 820, height: 520, density: 1.5,
  body: solid(oval(410, 260, 404, 250, ['#FFFFFF', '#E6E6E6']), oval(410, 260, 382, 232, 'none', 'stroke="#fff" stroke-width="5" stroke-dasharray="16 12" opacity="0.8"'), { border: 5 }),
};
/**
 * The nine folds start 86 apart whatever WIDTH is, and the last ends near 722.
 */
const folds: Picture = {
  width: WIDTH, height: 600, density: 1,
  body: times(9, (i) => path(`M${i * 86 - 20} 0Q${i * 86 + 14} 240 ${i * 86} 600H${i * 86 + 34}Q${i * 86 + 50} 230 ${i * 86 + 30} 0Z`, '#12061F', 'opacity="0.14"')),
};
/**
 * Height grows half as fast as width: 64 gives radii of 328 and 188, and -70 gives 194 and 121.
 * Moving a ring down makes the thickness of the table's edge.
 */
const ring = (grown: number, fill: Fill, down = 0, more = ''): string => oval(340, 220 + down, 264 + grown, 156 + grown / 2, fill, more);
const tabletop: Picture = {
  width: 680, height: 460, density: 1.5,
  body: ring(64, '#1A0A24', 22, 'opacity="0.35"') + ring(56, INK, 14) + ring(52, '#7E4520', 12) + ring(54, ['#F2C488', '#C07C42'], 0, `stroke="${INK}" stroke-width="4"`) +
    ring(40, 'none', 0, 'stroke="#FFE3B0" stroke-width="4" opacity="0.75"') + ring(-70, 'none', 0, 'stroke="#8A5030" stroke-width="4" opacity="0.35"'),
};

const bulbs: Picture = {
  width: WIDTH, height: 110, density: 1.5,
  body: line('M-10 12Q360 62 730 12', '#1A0A24', 3.4) + times(13, (i) => {
    // The middle of one of 13 equal parts, so no bulb sits on the picture's edge.
    const at = (i + 0.5) / 13;
    // The height of the string's own curve: ends at 12 and a control point at 62 give 12 + 2 * 50
    // * t * (1 - t). In the middle that is 37. Change the string and this together.
    const y = 12 + 100 * at * (1 - at);
    // One index picks from both lists, so a bulb and its glow match. The bulb's top is 2 below the
    // string.
    return glow(at * WIDTH, y + 12, 30, ['#FFC65A', '#FF9CB8', '#8FE9FF'][i % 3]!, 0.9) + solid(oval(at * WIDTH, y + 11, 7, 9, ['#FFF0B0', '#FFD0DC', '#D0F6FF'][i % 3]!), '', { border: 2 });
  }),
};
const steam: Picture = {
  width: 90, height: 190, density: 1,
  body: path('M32 180C4 136 70 114 42 68C28 44 46 22 60 10C50 32 74 48 78 72C86 116 38 126 60 180Z', ['#fff/0', '#fff/0.6', '#fff/0.05']),
};

export const DAY_TABLE: Record<string, Picture> = {
  ...Object.fromEntries(Object.entries(DISHES).map(([name, body]) => [`activity/new_ui/hub/dish_${name}`, dish(body)])),
  'activity/new_ui/hub/dome': dome,
  'activity/new_ui/hub/eaten': tick,
  'activity/new_ui/hub/cloth': cloth,
  'activity/new_ui/hub/folds': folds,
  'activity/new_ui/hub/tabletop': tabletop,
  'activity/new_ui/hub/bulbs': bulbs,
  'activity/new_ui/hub/steam': steam,
};
