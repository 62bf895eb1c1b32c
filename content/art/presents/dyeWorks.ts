/*
 * Draws a dyer's workshop: the room with its hanging cloths, a vat holding two colours, and a
 * paper lantern in either of them. Shapes are joined back to front as the module loads, and within
 * trims folds, ribs and dye to the outline they belong to. Shades of a cloth or lantern are
 * derived from its one colour, so a new variant needs just that.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** The octopus has enough arms to dye. */

const cloth = (x: number, width: number, low: number, color: string): string => {
  // The hem runs back from right to left, and T mirrors the first curve, so one half sags by 8 and
  // the other rises by 8. With x = 110, width = 92 and low = 170 it passes 202, 156 and 110,
  // dipping to 178 and then rising to 162.
  const hem = svg`M${x} 0H${x + width}V${low}Q${x + width * 0.75} ${low + 16} ${x + width * 0.5} ${low}T${x} ${low}Z`;
  // The folds lie at uneven parts of the width, and the paw keeps 56 above the hem however long
  // the cloth is.
  return solid(path(hem, [shade(color, -0.35), color, shade(color, -0.12)]), within(hem, [0.25, 0.55, 0.8].map((at) => line(svg`M${x + width * at} 0V${low - 4}`, shade(color, -0.4), 7, 'opacity="0.3"')).join('')) + paw(x + width / 2, low - 56, 40, '#ffffff40'), { border: 3 });
};
/**
 * The bricks fill ten rows of 62, down past 600, and the floor painted from 470 covers the rest.
 * The outer cloths start at -24 and end at 746, so the picture's edges cut them.
 */
const works: Picture = {
  width: 720, height: 1100, density: 1,
  body:
    box(0, 0, 720, 1100, 0, ['#2A1D58', '#5A3A7C', '#7A4680', '#3A2458']) + times(90, (i) => box((i % 9) * 96 - (Math.floor(i / 9) % 2) * 48 + 3, Math.floor(i / 9) * 62, 90, 55, 8, Math.floor(i / 9) % 2 ? '#5A3A80' : '#624088', 'opacity="0.45"')) +
    glow(360, 220, 380, '#FFC98A', 0.6) + cloth(-24, 118, 290, '#E8485E') + cloth(110, 92, 170, '#F2A52E') + cloth(520, 92, 170, '#3FB488') + cloth(628, 118, 290, '#4A8CE8') +
    box(0, 470, 720, 630, 0, ['#4A2C54', '#2A1838']) + box(0, 464, 720, 10, 0, '#B87A6A'),
};
/**
 * An ellipse made of two half arcs, because a single arc that ends where it starts is not drawn.
 */
const SURFACE = 'M42 64A258 46 0 0 0 558 64A258 46 0 0 0 42 64Z';
/**
 * The whole surface is painted blue first; the red shape then covers its left part, with its
 * winding right edge as the border between the dyes. The surface is 30 narrower than the rim on
 * both sides, which leaves the rim visible.
 */
const vat: Picture = {
  width: 600, height: 300, density: 1.5,
  body:
    oval(300, 290, 260, 10, '#140A26', 'opacity="0.5"') + [150, 450].map((x) => solid(path(svg`M${x - 34} 236H${x + 34}L${x + 26} 288H${x - 26}Z`, ['#A8563A', '#6A2C34']), '', { border: 4 })).join('') +
    solid(path('M14 62C18 182 70 244 154 252H446C530 244 582 182 586 62Z', ['#F7B076', '#CE6C3E', '#7A3430']), line('M60 122Q74 186 112 220', '#FFE6C2', 12, 'opacity="0.55"'), { border: 5, light: 'litBig' }) +
    solid(oval(300, 62, 288, 56, ['#FFD09A', '#C8683A']), '', { border: 5 }) + path(SURFACE, ['#2E48B8', '#6A9CFF']) +
    within(SURFACE, path('M20 0H290C230 38 390 56 290 74C220 88 340 98 270 132H20Z', ['#B82844', '#FF7A6A'])) + [[146, 78, 13], [186, 86, 8], [410, 80, 10], [448, 70, 14]].map(([x, y, r]) => disc(x!, y!, r!, '#fff', 'opacity="0.25"')).join('') +
    solid(box(126, 168, 348, 52, 16, ['#FFF6DC', '#F0CE9A']), disc(142, 194, 5, '#9A5A34') + disc(458, 194, 5, '#9A5A34'), { border: 3.4 }),
};
/**
 * Symmetric about x = 92, which is why lantern measures its ribs from there: the rib for 52 starts
 * at 144, bends towards 170 and ends at 133.6, following the bulge. The lantern is moved down by
 * 70, so its cord, starting at -70, hangs from the top edge.
 */
const PAPER = 'M14 44Q92 22 170 44Q178 118 148 196Q92 212 36 196Q6 118 14 44Z';
/** What hangs in it shines through its paper. */
const lantern = (color: string): Picture => ({
  width: 184, height: 300, density: 1.5,
  body: group(
    line('M92 -70V10', '#3A1E2E', 5) + glow(92, 120, 110, color, 0.5) +
      solid(path(PAPER, [shade(color, 0.3), color, shade(color, -0.3)]), within(PAPER, [-52, -18, 18, 52].map((x) => line(svg`M${92 + x} 24Q${92 + x * 1.5} 118 ${92 + x * 0.8} 210`, shade(color, -0.35), 4, 'opacity="0.45"')).join('') + glow(92, 120, 84, '#FFF3C4', 0.95)), { border: 4, light: 'litBig' }) +
      [[38, 20, 108], [188, 24, 96]].map(([y, height, width]) => solid(box(92 - width! / 2, y! - 12, width!, height!, 8, ['#FFD98A', '#B8703A']), '', { border: 3.4 })).join(''),
    { y: 70 },
  ),
});
export const DYE_WORKS: Record<string, Picture> = {
  'activity/new_ui/338/lantern_0': lantern('#F0503E'), 'activity/new_ui/338/lantern_1': lantern('#3F8CF0'),
  'activity/new_ui/338/works': works, 'activity/new_ui/338/vat': vat,
};
