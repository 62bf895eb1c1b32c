/*
 * Draws the playground by night and the separate parts of a seesaw with its weights, each as a
 * picture of its own. Sizes that belong together are kept in shared constants, and the outlines,
 * clips and picture sizes are worked out from them. Helpers such as `houses` and `weight` return
 * markup or whole pictures for the colors they are given. The record at the end gathers the
 * results, using the names of several constants as keys.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { paw } from '#content/art/pictures/town';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** A lost fight is a seesaw: the winners weigh more, and what makes stronger waits as weights below it. */

const HILL = 780;
const houses = (y: number, color: string, from: number): string => times(9, (i) => {
  // The heights come from a remainder and stay between 66 and 109: i = 0 gives 66, i = 1 gives 66
  // + 41 = 107, and i = 2 gives 66 + 82 % 44 = 104.
  const [x, tall] = [from + i * 94, 66 + ((i * 41) % 44)];
  const roof = path(svg`M${x - 10} ${y - tall + 6}Q${x + 43} ${y - tall - 50} ${x + 96} ${y - tall + 6}Z`, shade(color, -0.2));
  // The wall goes 40 below y so that its foot vanishes behind the trees and the hill, which the
  // playground draws later.
  return box(x, y - tall, 86, tall + 40, 0, color) + roof + box(x + 20, y - tall + 22, 15, 20, 3, '#FFD98A', 'opacity="0.85"') + box(x + 50, y - tall + 22, 15, 20, 3, '#FFD98A', 'opacity="0.85"');
});
/** The playground behind the town, after the lamps have been lit. */
const playground: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body:
    box(0, 0, WIDTH, HEIGHT, 0, ['#171C5A/1/0', '#38408E/1/0.3', '#7A6CB0/1/0.47', '#2A3274/1/0.62', '#1A2058/1/1']) +
    times(56, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 480), between(i, 3, 0.8, 2.4), '#fff', 'opacity="0.75"')) +
    houses(HILL - 4, '#3C4690', -30) + times(9, (i) => disc(i * 92 - 6, HILL + 4, 46 + (i % 3) * 12, ['#2A3A7E', '#324488', '#26347A'][i % 3]!)) +
    path(svg`M-10 ${HILL + 16}Q360 ${HILL - 22} 730 ${HILL + 16}V${HEIGHT + 10}H-10Z`, ['#4A62A8', '#2F3F88/1/0.2', '#1E2862']) +
    line(svg`M-10 ${HILL + 18}Q360 ${HILL - 20} 730 ${HILL + 18}`, '#8AA0DC', 4, 'opacity="0.7"') + glow(360, 640, 400, '#A8B8FF', 0.4),
};

/**
 * Half the beam's length and its thickness. The picture adds 6 on every side for the outline: 2 *
 * 322 + 12 = 656 by 38.
 */
const [HALF, THICK] = [322, 26];
/**
 * The clip repeats the bar's rounded shape and has to change with it. The stripes run from 36 up
 * to 4 while the bar covers 6 to 32, and the last one ends at 662, beyond the bar's end at 650, so
 * without the clip they would stick out.
 */
const beam: Picture = {
  width: HALF * 2 + 12, height: THICK + 12, density: 1.5,
  body: solid(
    box(6, 6, HALF * 2, THICK, 13, ['#FF9A8A', '#D8404A']),
    within(svg`M19 6H${HALF * 2 - 7}Q${HALF * 2 + 6} 6 ${HALF * 2 + 6} 19Q${HALF * 2 + 6} 32 ${HALF * 2 - 7} 32H19Q6 32 6 19Q6 6 19 6Z`,
      times(11, (i) => path(svg`M${26 + i * 60} 36l18 -32h18l-18 32Z`, '#FFF3E0', 'opacity="0.85"')) + box(18, 9, HALF * 2 - 24, 5, 2.5, '#fff', 'opacity="0.5"')), { border: 4 },
  ),
};
const stand: Picture = {
  width: 700, height: 130, density: 1.5,
  body: oval(350, 106, 330, 20, '#0F1440', 'opacity="0.45"') + solid(path('M334 10H366L412 104H288Z', ['#FFC24E', '#E0782A']), paw(350, 72, 40, '#FFF0C8'), { border: 4, light: 'litHead' }),
};
const knob: Picture = { width: 40, height: 40, density: 1.5, body: solid(disc(20, 20, 15, GOLD), disc(16, 15, 4, '#fff'), { border: 3 }) };
/**
 * The cord is drawn twice, 8 wide in ink and 3.4 in color, which leaves an outline of 2.3 on each
 * side.
 */
const hook: Picture = { width: 50, height: 120, density: 1.5, body: line('M30 0V72', INK, 8) + line('M30 0V72', '#D9A05A', 3.4) + solid(line('M30 72v12a15 15 0 1 1 -15 15', '#C9D2EE', 7), '', { border: 2.6 }) };

const [WIDE, TALL, RING] = [312, 330, 62];
/** With its ring: the lower, the wider. */
function weight([light, main, dark]: readonly [string, string, string]): Picture {
  const [a, r] = [WIDE / 2, 38];
  // Drawn around x = 0, so each side is the other with its sign turned. With a = 156 the top is
  // 124.8 to either side and the bottom the full 156.
  const shape = svg`M${-a * 0.8} 0H${a * 0.8}Q${a * 0.9} 0 ${a * 0.91} 14L${a} ${TALL - 24}Q${a} ${TALL} ${a - 24} ${TALL}H${24 - a}Q${-a} ${TALL} ${-a} ${TALL - 24}L${-a * 0.91} 14Q${-a * 0.9} 0 ${-a * 0.8} 0Z`;
  // Moves the middle to 156 + 20 = 176, half the picture's 352, and leaves 62 + 10 = 72 above the
  // body for the ring.
  const moved = (body: string): string => `<g transform="translate(${a + 20} ${RING + 10})">${body}</g>`;
  // The ring comes before the body because its ends reach 8 into it and have to be covered.
  return {
    width: WIDE + 40, height: TALL + RING + 30, density: 1.5,
    body: moved(
      oval(0, TALL + 2, a * 1.1, 16, '#0F1440', 'opacity="0.55"') + solid(line(svg`M${-r} 8V-22A${r} ${r} 0 0 1 ${r} -22V8`, main, 24), '', { border: 4 }) +
        solid(path(shape, [light, main, dark]), within(shape, box(-a, 0, WIDE, 9, 0, '#fff', 'opacity="0.5"') + box(-a, TALL - 16, WIDE, 16, 0, shade(dark, -0.3), 'opacity="0.45"')), { border: 5, light: 'litBig' }) +
        solid(box(-110, 28, 220, 132, 26, ['#FFFBE0', '#FFCF6A']), '', { border: 5, ink: shade(dark, -0.3) }),
    ),
  };
}

/** A cloth on the grass, for what the loser still gets: it lies at the lower end of its picture, and above it the players' plates hang in the air. */
const SHEET = 'M50 8H670L712 116H8Z';
/**
 * The stripes fan out towards the viewer: the shift is (i - 3.5) * 12, so the first leans 42 to
 * the left and the last 42 to the right. They are 120 long while the cloth ends at 116, and the
 * clip cuts them at the hem.
 */
const cloth: Picture = {
  width: WIDTH, height: 240, insets: [0, 4, 0, 202],
  body: group(
    solid(path(SHEET, ['#FFF3DC', '#F2D2A6']), within(SHEET, times(8, (i) => path(svg`M${74 + i * 78} 0h38l${(i - 3.5) * 12} 120h-${44}Z`, '#F28A7A', 'opacity="0.36"'))), { border: 3.4 }),
    { y: 42 },
  ),
};

/**
 * Where only a name is given, the constant's name is the key, so renaming `beam` or `hook` changes
 * the record. Both weights have the same shape and differ in color alone.
 */
export const SEESAW: Record<string, Picture> = {
  playground, beam, stand, knob, hook,
  weight: weight(['#A8B4E4', '#6E7CC0', '#4A569A']),
  weight_best: weight(['#FFB27A', '#F0662B', '#B03A24']),
  glow: { width: 400, height: 460, density: 0.5, body: oval(200, 230, 200, 230, radiant('#FFC86A/0.62', '#FFB05A/0.22/0.6', '#FFB05A/0')) },
  jingjichang_img_zidi: cloth,
};
