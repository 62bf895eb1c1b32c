/*
 * Draws the scene after the guild war: a moonlit night, four mattresses to be stacked, a pillow, a
 * crown and two beaten figures. The night is one large picture with everything placed in its own
 * coordinates. Mattresses and figures come from functions, so that their variants differ just in
 * size, colours, tilt or side. All of them are handed out under one common prefix.
 */
import { outlined, under } from '#content/art/draw/compose';
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { posed } from '#content/art/figures/still';
import { feather } from '#content/art/pictures/bedroom';
import { houses } from '#content/art/places/sky';
import { hazy, HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** After the pillow fight its best stands on top of all beds, before the moon; the beaten lie on the floor. */

const FLOOR = 1280;
/**
 * Glow and disc follow these two numbers, but the spots on the moon are given in coordinates of
 * the whole picture and have to be moved by hand.
 */
const [MOON_X, MOON_Y] = [360, 600];
/**
 * The order gives the depth: sky and stars, the moon, hazy houses, the floor, and feathers in
 * front. The floor comes after the houses and covers their feet, which reach 10 below its edge.
 */
const night: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#12154A', '#34378E/1/0.5', '#8A5AA8/1/0.76', '#5A3A7E']) + times(80, (i) => disc(between(i, 1, 0, WIDTH), between(i, 2, 0, 960), between(i, 3, 1, 3), '#fff', svg`opacity="${between(i, 4, 0.3, 0.95)}"`)) +
    glow(MOON_X, MOON_Y, 420, '#FFE9A8', 0.9) + disc(MOON_X, MOON_Y, 236, ['#FFFBE0', '#FFE49A']) +
    [[262, 512, 34], [480, 660, 46], [250, 680, 24], [470, 490, 18]].map(([x, y, r]) => disc(x!, y!, r!, '#F2D488', 'opacity="0.6"')).join('') +
    hazy(houses(FLOOR + 10, 100, 200, ['#3A2F7A', '#4A3A8A'], '#FFD76A', 8, -30), 2) +
    path(`M-10 ${FLOOR}Q360 ${FLOOR - 50} 730 ${FLOOR}V${HEIGHT}H-10Z`, ['#6A4A9A', '#2E1F5A'], `stroke="${INK}" stroke-width="5"`) + oval(360, FLOOR + 16, 350, 26, '#120E38', 'opacity="0.5"') +
    times(26, (i) => feather(between(i, 6, 20, 700), between(i, 7, 400, 900), between(i, 8, 0.8, 1.2), between(i, 9, 0, 180))),
};

/** A line of praise is stitched on each mattress. */
function bed(width: number, height: number, [light, main, seam]: [string, string, string], turn: number): Picture {
  // The right and lower edges of the mattress, which begins at about 6 from the top left to leave
  // room for the border.
  const [x, low] = [width + 6, height + 6];
  const edge = `M30 6H${x - 24}Q${x + 10} 6 ${x + 8} ${height / 2 + 6}Q${x + 10} ${low} ${x - 24} ${low}H30Q-4 ${low} -2 ${height / 2 + 6}Q-4 6 30 6Z`;
  // Stripes every 46 units, with one to spare, so that they reach past the right side. A width of
  // 470 gives 12 of them. They are cut to the outline in the next step.
  const ticking = times(Math.ceil(width / 46) + 1, (i) => box(i * 46 - 2, 6, 14, height, 0, seam, 'opacity="0.14"')) + line(`M-4 17H${x + 10}M-4 ${low - 11}H${x + 10}`, seam, 5, 'opacity="0.8"') + line(`M6 14H${x}`, '#fff', 2.4, 'opacity="0.8"');
  const body = solid(path(edge, [light, main]), within(edge, ticking), { border: 4.6, light: 'litBig' });
  // The inner group brings the middle of the mattress to the origin, so the outer one tilts it
  // about its middle. The frame is 40 wider and 24 higher than the mattress, which leaves space
  // for the border and a small tilt.
  return { width: width + 40, height: height + 24, density: 1.5, body: group(group(body, { x: -width / 2 - 6, y: -height / 2 - 6 }), { x: width / 2 + 20, y: height / 2 + 12, turn }) };
}

const PILLOW = 'M-46 -60Q0 -78 46 -60Q58 -32 46 -6Q0 12 -46 -6Q-58 -32 -46 -60Z';
const pillow: Picture = {
  width: 220, height: 200,
  body: group(solid(path(PILLOW, [shade('#FF8AA8', 0.22), '#FF8AA8']), line('M-50 -34Q0 -22 50 -34', shade('#FF8AA8', -0.28), 3) + disc(0, -28, 4, '#FFE08A'), { border: 3 }), { x: 96, y: 146, scale: 1.7, turn: 34 }),
};
/**
 * `side` is 1 or -1 and mirrors the whole pose. With 1 the figure starts at x 207 and is turned by
 * -80 degrees; with -1 it starts at x 23, is turned by 80 and flipped.
 */
const beaten = (name: string, side: number): Picture => ({
  width: 230, height: 150,
  body: group(frozen(posed(figureOf(name), { armF: -20, armB: 30, legF: -12, legB: 14 }, { mood: 'out', mouth: 'flat' })), { x: 115 + side * 92, y: 118, turn: -80 * side, scaleX: side, scale: 0.98 }),
});

/**
 * The mattresses grow wider from `bed_0` to `bed_3`, from 470 to 636, and tilt to alternate sides.
 */
export const BEST_BED = under('guild_war/new_ui/best/', {
  night, pillow, beaten_0: beaten('summoner_1', 1), beaten_1: beaten('summoner_4', -1),
  bed_0: bed(470, 108, ['#FFFFFF', '#DCE6FA', '#7A92CC'], -0.5), bed_1: bed(520, 94, ['#FFE3EE', '#F59ABC', '#B83A6E'], 0.8),
  bed_2: bed(588, 116, ['#FFF6D0', '#FFCB5A', '#C97A14'], -0.6), bed_3: bed(636, 108, ['#E6EEFF', '#9CB8EC', '#3F62B0'], 0.4),
  crown: { width: 110, height: 100, body: outlined('crown', 92, { x: 55, y: 52, turn: -8 }) },
});
