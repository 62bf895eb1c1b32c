/*
 * Draws the tailor's workshop where a star is sewn onto a toy: the room, the table, the tailor,
 * the sewn star, pieces of yarn, a panel and felt patches. The pictures are separate layers that
 * share a few helpers, above all the one for yarn, and are exported under one path. Insets run
 * left, top, right, bottom. The long thread uses them so that only the band from y 230 to 290
 * stretches in height, where the yarn runs straight down, and its bends keep their form.
 */
import { shade } from '#content/art/draw/color';
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, each, glow, group, line, oval, path, star } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { posed } from '#content/art/figures/still';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';
import { panel } from '#content/art/ui/kit';

/** Where a star is sewn onto a toy, with the thread of its twin. */

const GOLD = ['#FFF6A0', '#FFC01E', '#F08A12'];
/**
 * Strokes the same line three times, each narrower than the last: a dark edge, the yellow yarn and
 * a dashed light core. At the default width these are 13, 8 and about 2.7 wide, so the edge shows
 * 2.5 on either side.
 */
const yarn = (d: string, width = 8): string =>
  line(d, '#7E4508', width + 5) + line(d, '#FFC83A', width) + line(d, '#FFF3B0', width * 0.34, 'stroke-dasharray="7 7"');

/**
 * Each x is the centre of a spool. Three stand on the left shelf and three on the right one, which
 * leaves the middle free for the lamp and its cone of light.
 */
const SPOOLS: [x: number, color: string][] = [[36, '#F2603E'], [94, '#4FBF6A'], [152, '#A85AF0'], [572, '#3D9FF0'], [630, '#FF7FB0'], [688, '#FFC83A']];
/**
 * A spool is 60 high from y 0, and the shelves in room begin at y 60 within the same group, so the
 * spools rest on them. Moving one without the other would leave them floating.
 */
const spool = (x: number, color: string): string => solid(
  box(x - 24, 0, 48, 10, 4, '#E0A25A') + box(x - 24, 50, 48, 10, 4, '#E0A25A') + box(x - 18, 8, 36, 44, 4, [shade(color, 0.3), color]),
  line(`M${x - 17} 20H${x + 17}M${x - 17} 30H${x + 17}M${x - 17} 40H${x + 17}`, shade(color, -0.3), 2.6), { border: 3 });
/** Screens show the middle of it. */
const room: Picture = {
  width: WIDTH, height: HEIGHT, density: 1,
  body: box(0, 0, WIDTH, HEIGHT, 0, ['#23405E', '#3F7A80/1/0.4', '#1E3A58/1/0.66', '#16293F']) + times(12, (i) => box(i * 64 - 10, 0, 30, HEIGHT, 0, '#fff', 'opacity="0.05"')) +
    path('M290 160H430L650 800H70Z', ['#FFF3B0/0.5', '#FFE08A/0.28/0.6', '#FFE08A/0']) + glow(360, 500, 330, '#FFE08A', 0.8) +
    group(solid(box(-10, 60, 226, 16, 6, '#B8743A')) + solid(box(520, 60, 214, 16, 6, '#B8743A')) + each(SPOOLS, spool), { y: 300 }) + line('M360 100V270', INK, 6) +
    group(solid(path('M-76 56Q-68 2 0 0Q68 2 76 56Z', ['#FF9A6A', '#D9442E']), path('M-76 56Q0 42 76 56L74 44Q0 30 -74 44Z', '#FFE9A0'), { border: 4 }), { x: 360, y: 262 }),
};
/**
 * The marks in the wood are 170 apart and step through three heights, 46, 72 and 98, before
 * starting again.
 */
const table: Picture = {
  width: WIDTH, height: 150, density: 1.5,
  body: box(0, 4, WIDTH, 146, 0, ['#E8A860', '#A8622E']) + line(`M0 3H${WIDTH}`, INK, 6) + line(`M0 10H${WIDTH}`, '#FFE3B0', 4) +
    times(5, (i) => line(`M${i * 170 - 40} ${46 + (i % 3) * 26}h120`, '#7A4526', 3, 'opacity="0.3"')),
};

/** She keeps her pins where she finds them again. */
const tailor: Picture = {
  width: 340, height: 330,
  body: group(
    frozen(posed(figureOf('hero_44'), { armF: -118, armB: -60 }, { mood: 'happy', mouth: 'laugh' })), { x: 190, y: 318, scaleX: -1.5, scaleY: 1.5 }) +
    group(solid(path('M-4 42L0 -42Q8 -48 10 -36L4 44Z', ['#FFFFFF', '#B4C4DE']), '', { border: 3 }), { x: 106, y: 168, turn: 17 }) +
    solid(path('M162 232L126 214L116 234L150 256Q166 252 162 232Z', ['#8E62E0', '#5E3AB0']), path('M134 218L124 238L116 234L126 214Z', '#FFC83A'), { border: 4 }) +
    solid(oval(108, 218, 16, 14, ['#FBDDA8', '#E8B878']), '', { border: 4 }),
};

/**
 * Both stars share a centre. The dashed one has radius 34 against 40, so the stitches run just
 * inside the edge, and the group turns the two together.
 */
const sewn: Picture = {
  width: 110, height: 110,
  body: group(solid(
    path(star(0, 0, 40, 5, 0.54), GOLD, 'stroke="#FFC83A" stroke-width="10" stroke-linejoin="round"'),
    path(star(0, 0, 34, 5, 0.54), 'none', 'stroke="#A8600A" stroke-width="3.4" stroke-dasharray="7 6" stroke-linejoin="round"'), { border: 4.4 }), { x: 55, y: 58, turn: 8 }),
};

/** From the star down to what is left of the twin, however far that is. */
const thread: Picture = {
  width: 400, height: 420, insets: [10, 230, 10, 130],
  body: yarn('M392 16Q300 122 120 106Q14 100 14 214V320Q14 400 92 404'),
};
const needleThread: Picture = { width: 120, height: 70, body: yarn('M8 34Q64 76 108 10') };
/**
 * Each pair gives the height of a loop and half its width: the first runs from x 32 to 128 at y 14
 * and sags by 8 in the middle. The loops are drawn from the top down, so the lower ones lie in
 * front.
 */
const coil: Picture = {
  width: 160, height: 86,
  body: oval(80, 76, 76, 10, '#0A1A30', 'opacity="0.5"') + each<[number, number]>([[14, 48], [32, 62], [50, 68], [64, 62]], (y, wide) => yarn(`M${80 - wide} ${y}Q80 ${y + 16} ${80 + wide} ${y}`, 10)),
};

/** A panel that begins below the table: above it there is room for whoever is on it. */
const ABOVE = 372;
/**
 * A panel without insets gets zeros, so the sum for the top inset below still yields a number.
 */
const { width, height, insets: [left, top, right, bottom] = [0, 0, 0, 0], body } = panel();
/**
 * Height, top inset and the body's offset all grow by ABOVE. If the inset stayed as it was, the
 * panel's upper border would fall into the part that stretches.
 */
const board: Picture = { width, height: height + ABOVE, insets: [left, top + ABOVE, right, bottom], body: group(body, { y: ABOVE }) };

/** A patch of felt. */
const felt = (color: string): Picture => ({
  width: 72, height: 76, insets: [28, 28, 28, 32],
  body: box(0, 4, 72, 72, 18, shade(color, -0.6)) + box(0, 0, 72, 72, 18, shade(color, -0.45)) + box(4, 4, 64, 64, 15, [shade(color, 0.25), color]) +
    box(11, 11, 50, 50, 9, 'none', `stroke="${shade(color, -0.45)}" stroke-width="2.6" stroke-dasharray="8 7"`),
});
/** By the colours of the signs of attributes. */
const FELTS = { red: '#F29484', green: '#8CD08E', blue: '#8FBDF0', purple: '#BFA0EC', orange: '#F5B072', yellow: '#F0D070' };

/**
 * Each name in FELTS becomes a key such as felt_red. The other keys come from the names of the
 * constants, so renaming a constant also renames its picture.
 */
export const TOY_TAILOR = under('toyMain/new_ui/tailor/', { room, table, tailor, sewn, thread, needleThread, coil, board, ...Object.fromEntries(Object.entries(FELTS).map(([name, color]) => [`felt_${name}`, felt(color)])) });
