/*
 * Draws a brick shop front, its awning and a soft spot of light as three separate pictures, keyed
 * by their full path in `SHOP_WINDOW`. Inside the shop the order of drawing is the depth: wall,
 * window frame, lit interior with the pedestal, curtains, shine, sill. `GLASS` is the shared
 * outline that clips both the interior and the shine, so its numbers and those of the frame and
 * the sill belong together.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { between, scatter, times } from '#content/art/scenes/chance';

/** A hero has the shop window to himself. */

const INK = '#3B2236';
const GLASS = 'M70 150Q70 84 136 84H564Q630 84 630 150V640H70Z';
/**
 * Eight bricks make a row, and odd rows move 48 to the left, half the pitch of 96. Brick 9 is row
 * 1, column 1, so it starts at x 96 - 48 + 4 = 52. The colour index fits the three colours as long
 * as `scatter` stays below 1.
 */
const brick = (i: number): string => {
  const [row, column] = [Math.floor(i / 8), i % 8];
  return box(column * 96 - (row % 2) * 48 + 4, 20 + row * 44, 90, 38, 6, ['#B0503E', '#A2483A', '#BC5A44'][Math.floor(scatter(i, 3) * 3)]!);
};
/**
 * Drawn around x 350, so a `scaleX` of -1 gives the mirrored right half. The hem at y 290 + 364 =
 * 654 hangs below the glass, and the sill, drawn last from y 640, covers it.
 */
const curtain = (scaleX: number): string => group(solid(
  path('M-296 -280H-150C-158 -120 -200 -20 -262 60C-246 150 -262 230 -256 290H-296Z', ['#E8405C', '#A01E44']),
  line('M-262 -276C-254 -150 -270 -40 -284 40M-214 -276C-220 -140 -246 -30 -280 50', '#7A1038', 6, 'opacity="0.5"') + solid(box(-300, 48, 50, 20, 8, GOLD), '', { border: 3 }), { border: 4, light: 'litHead' },
), { x: 350, y: 364, scaleX });

const interior = box(0, 0, 700, 700, 0, ['#3A2A78', '#6A4AB0', '#C87AC0']) + oval(350, 420, 300, 330, radiant('#FFF3C4/0.95', '#FFD08A/0.5/0.5', '#FFD08A/0')) +
  path('M350 84L170 640H530Z', radiant('#FFFBE8/0.6', '#FFFBE8/0')) + times(14, (i) => disc(between(i, 5, 90, 610), between(i, 7, 110, 420), between(i, 9, 1.5, 4), '#FFF3C4', 'opacity="0.8"'));
const pedestal = solid(path('M220 592H480L500 640H200Z', ['#FFF3D9', '#E0A85A']) + oval(350, 592, 130, 22, ['#FFFDF2', '#FFE3AE']), '', { border: 4 });

const shop: Picture = {
  width: 700, height: 1010, density: 1.5,
  body: solid(box(8, 14, 684, 980, 26, '#8E3E34'), within('M12 40H688V968Q688 990 666 990H34Q12 990 12 968Z', times(23 * 8, brick)), { border: 5 }) +
    box(54, 68, 592, 588, 78, INK) + box(60, 74, 580, 576, 72, ['#FFD98A', '#B8742E']) + within(GLASS, interior + pedestal) + curtain(1) + curtain(-1) +
    within(GLASS, path('M70 420L330 84H420L70 540ZM70 620L470 84H500L90 640H70Z', '#fff', 'opacity="0.13"')) +
    solid(box(24, 640, 652, 44, 12, ['#FFE0A0', '#C8843A']), line('M44 651H650', '#fff', 5, 'opacity="0.7"'), { border: 5 }),
};

/**
 * Nine strips of 78 meet edge to edge from x 10 to 712, with coral on the even ones so that both
 * ends match.
 */
const awning: Picture = {
  width: 720, height: 170, density: 1.5,
  body: times(9, (i) => solid(path(svg`M${i * 78 + 10} 8H${i * 78 + 88}V120Q${i * 78 + 49} 166 ${i * 78 + 10} 120Z`, i % 2 ? ['#FFFDF2', '#F2DCC0'] : ['#FF7A6A', '#D9344E']), '', { border: 3.4 })) +
    solid(box(6, 4, 708, 24, 12, ['#FFD98A', '#D98A3A']), '', { border: 4 }),
};

const FOLDER = 'activity/new_ui/2';
export const SHOP_WINDOW: Record<string, Picture> = {
  [`${FOLDER}/shop`]: shop,
  [`${FOLDER}/awning`]: awning,
  [`${FOLDER}/spot`]: { width: 420, height: 420, density: 0.5, body: glow(210, 210, 210, '#FFF3C4') },
};
