/*
 * Draws two backdrops for the end of a chapter, a festive shore and a rainy street, and the
 * separate pieces that go with them, such as the puddle, umbrella, driftwood and lamps. Heights on
 * the backdrops are written for a screen of 1280 and moved down by `ABOVE`, since the pictures
 * reach 160 beyond it at both ends. Several outlines are kept as path strings because they serve
 * twice, as a shape to fill and as the clip for the details on it.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { beams, roofs, stars } from '#content/art/pictures/feast';
import { lantern, paw, shine } from '#content/art/pictures/town';
import { between, times } from '#content/art/scenes/chance';

/** How a chapter ends: its lamp hangs over the shore again, or everybody waits for better weather below one umbrella. */

const [WIDTH, HEIGHT] = [720, 1600];
/** How far the picture of a screen reaches beyond one of 1280. */
const ABOVE = 160;
/**
 * The upper edge of the water, 726 in the picture.
 */
const WATER = 566 + ABOVE;
/**
 * The shoreline bends around this height of 990; its ends lie lower and its middle at about 993.
 */
const SHORE = 830 + ABOVE;
/**
 * The confetti picks its colour with a fixed `i % 4`, so a fifth colour would go unused and a
 * removed one would leave a hole.
 */
const CONFETTI = ['#FFE27A', '#fff', '#FF9CC0', '#7FE0FF'];

/**
 * The water is 400 high and ends at 1126, well behind the sand that is painted over it. Its last
 * streak of light lies at 726 + 10 + 21 * 12 = 988 and is 4 high, so it just stays above the sand.
 */
const shore: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body:
    box(0, 0, WIDTH, HEIGHT, 0, ['#1E1A5A', '#3A2E8A/1/0.14', '#9A4FA0/1/0.34', '#F08A7A/1/0.45', '#6A4AA8/1/0.46', '#3A3E9A/1/0.62']) + stars +
    beams(360, 330 + ABOVE, 18, 1100, '#FFF0B0') + roofs(WATER - 10, '#5A3A92', -20) + glow(360, 400 + ABOVE, 430, '#FFC66A', 0.8) +
    box(0, WATER, WIDTH, 400, 0, ['#F5A08A', '#7A55B8/1/0.3', '#3A3E9A']) +
    times(22, (i) => box(between(i, 3, 0, 640), WATER + 10 + i * 12, between(i, 5, 40, 130), 4, 2, '#fff', 'opacity="0.3"')) +
    path(svg`M-20 ${SHORE + 26}Q360 ${SHORE - 22} 740 ${SHORE + 30}V${HEIGHT}H-20Z`, ['#FFD9A0', '#E0A070/1/0.2', '#8A5A70/1/0.6', '#5A3A6A']) +
    line(svg`M-20 ${SHORE + 26}Q360 ${SHORE - 22} 740 ${SHORE + 30}`, '#FFF3E0', 9, 'opacity="0.8"') +
    times(30, (i) => disc(between(i, 7, 10, 710), between(i, 9, 380, 1000), 3 + (i % 3) * 2, CONFETTI[i % 4]!)),
};

/**
 * Odd rows are shifted 60 to the left, about half a brick, and still reach 760, past the right
 * edge. The spacing leaves joints of 6 both ways, through which the ground's colour shows.
 */
const BRICKS = times(9, (row) => times(7, (i) => box(i * 118 - (row % 2) * 60, 770 + ABOVE + row * 66, 112, 60, 12, row % 2 ? '#2A3A72' : '#2F4180')));
/**
 * The middle glow comes after the bricks so that its light falls on them, and the rain comes last,
 * in front of everything.
 */
const street: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body:
    box(0, 0, WIDTH, HEIGHT, 0, ['#141C4E', '#22306E/1/0.3', '#2E3F86/1/0.5', '#1E2A5E']) +
    roofs(590 + ABOVE, '#26336E', -60) + glow(60, 470 + ABOVE, 130, '#FFC65A', 0.6) + glow(676, 450 + ABOVE, 140, '#FFC65A', 0.6) +
    box(0, 600 + ABOVE, WIDTH, 900, 0, '#22306A') + BRICKS +
    glow(360, 520 + ABOVE, 330, '#FFB45A', 0.7) +
    times(110, (i) => line(svg`M${between(i, 3, 0, 740)} ${between(i, 5, 0, 1560)}l-12 46`, '#C9DDF5', 2.6, 'opacity="0.45"')),
};

/**
 * `puddle` and `ripples` share this outline and the same size, so the two match when laid on each
 * other.
 */
const POOL = 'M10 92C0 50 90 24 190 28C270 16 390 14 470 26C580 20 670 50 660 98C674 154 610 192 510 196C440 222 270 228 190 204C86 210 -18 166 10 92Z';
/** What will be: the puddle shows them in the sun. */
const puddle: Picture = {
  width: 676, height: 226,
  body: path(POOL, ['#FFE9A0', '#FFB45A', '#E86A6A', '#8A4AA0'], 'stroke="#FFE9B8" stroke-width="5"'),
};
/**
 * Only light streaks and rings, with nothing filled in between. The remainders scatter the streaks
 * without chance: the first four begin at 20, 231, 442 - 0 and 93, and the clip cuts off what
 * leaves the pool.
 */
const ripples: Picture = {
  width: 676, height: 226,
  body: within(POOL, times(9, (i) => box(20 + ((i * 211) % 560), 46 + i * 18, 90 + ((i * 53) % 80), 5, 2, '#fff', 'opacity="0.4"')) +
    each([[90, 90, 40], [560, 140, 46], [300, 186, 36]], (x, y, radius) => oval(x, y, radius, radius * 0.3, 'none', 'stroke="#fff" stroke-width="3" opacity="0.6"'))),
};

/**
 * Half the width of the canopy, and its height from the tip down to the hem.
 */
const [SPAN, DOME] = [286, 176];
/**
 * The hem runs back from right to left in six scallops of 95.4, together 572.4 for a width of 572.
 * That number and the curve's control points are fixed, so they must be adapted along with `SPAN`.
 */
const CANOPY = `M0 ${DOME}C17 67 143 0 ${SPAN} 0C429 0 555 67 ${2 * SPAN} ${DOME}${'q-47.7 -30 -95.4 0'.repeat(6)}Z`;
/**
 * The ribs run from the tip to the five points where two scallops meet, at multiples of 95.4; the
 * third is straight and the others bow outwards. The shift by 6 and 30 makes room for the border
 * and for the pole's tip, which begins at -26.
 */
const umbrella: Picture = {
  width: 2 * SPAN + 12, height: DOME + 46,
  body: `<g transform="translate(6 30)">${solid(box(SPAN - 6, -26, 12, 40, 4, '#D9A05A')) +
    solid(path(CANOPY, ['#FF8A5A', '#E8443E', '#B02848']), within(CANOPY,
      [1, 2, 3, 4, 5].map((i) => line(svg`M${SPAN} 0Q${SPAN + (i - 3) * 86} 25 ${i * 95.4} ${DOME}`, '#8A1F2E', 4, 'opacity="0.6"')).join('') +
        line(svg`M0 142Q${SPAN} 46 ${2 * SPAN} 142`, '#FFD98A', 9, 'opacity="0.85"') + paw(SPAN, 66, 76, '#FFE3B0') +
        oval(140, 46, 84, 15, '#fff', 'opacity="0.3" transform="rotate(-24 140 46)"')), { border: 5, light: 'litBig' })}</g>`,
};

/**
 * The two dark lines at 80 and 144 divide this outline into three boards; they are drawn too long,
 * and the clip ends them at the edge.
 */
const PLANK = 'M6 20Q18 6 48 12H638Q682 8 692 26L686 178Q682 202 648 200H46Q12 204 8 176Z';
/** The sea has brought something to put prizes on. */
const driftwood: Picture = {
  width: 700, height: 214,
  body: solid(path(PLANK, ['#D9965A', '#9A5C38']), within(PLANK,
    line('M0 80H720M0 144H720', '#6A3A22', 4, 'opacity="0.5"') + line('M28 36H228M408 116H678M48 172H288', '#F2BC80', 3, 'opacity="0.55"')), { border: 4.4 }),
};

/**
 * The three lamps are one shape in different colours. The rope sags to 87 in its middle, half of
 * the way to its control point, and so fits into 96 with its thickness of 6.
 */
export const CHAPTER_END: Record<string, Picture> = under('hangup/new_ui/end/', {
  shore, street, puddle, ripples, umbrella, driftwood,
  lamp: lantern(['#FFF3B0', '#FFB02E'], shine('#FFF6D0')),
  lamp_next: lantern(['#C98A8A', '#7A4A78'], shine('#E8A878')),
  lamp_dark: lantern(['#5A4A88', '#3A2F66'], shine('#5A4A88')),
  rope: { width: 740, height: 96, density: 1, body: line('M0 4Q370 170 740 4', '#2A1440', 6) },
  glow: { width: 420, height: 420, density: 1, body: oval(210, 210, 210, 210, radiant('#FFE9A0/0.9', '#FFC65A/0.35/0.5', '#FFB05A/0')) },
});
