/*
 * Draws bamboo steamers in three states, a marker, a cook behind a large basket on a tiled stove,
 * and the light behind it all. The weaving helpers take half the width as their measure and draw
 * around the middle of the opening, so one `basket` and one `rim` serve both the small steamers
 * and the cook's. Callers then move the result into place. Depth comes from the order in which the
 * strings are joined.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { times } from '#content/art/scenes/chance';

/** A special for every day of the week, each in a steamer of its own. */

const BAMBOO = ['#FFE0A0', '#DDA458', '#A8682E'];
/**
 * The slats stand 22 apart across a width of 2 * `half`, hence `half / 11` of them: 4 for a half
 * of 40, 26 for 280. They overshoot above and below, and the clip to `side` trims them to the
 * curved bottom.
 */
const basket = (half: number, tall: number): string => {
  const side = svg`M${-half} 0V${tall}Q0 ${tall + half * 0.34} ${half} ${tall}V0Z`;
  return solid(path(side, BAMBOO), within(side, times(Math.ceil(half / 11), (i) => line(svg`M${-half + i * 22} -10V${tall + half}`, '#8A5220', 3, 'opacity="0.45"')) +
    line(svg`M${-half} ${tall * 0.36}Q0 ${tall * 0.36 + half * 0.34} ${half} ${tall * 0.36}`, '#FFF0C8', 6) + line(svg`M${-half} ${tall * 0.86}Q0 ${tall * 0.86 + half * 0.34} ${half} ${tall * 0.86}`, '#8A5220', 5)), { border: half > 100 ? 5 : 3.4, light: half > 100 ? 'litBig' : 'lit' });
};
/**
 * The mouth of the basket lies at y 0, where `basket` has its straight upper edge, so the rim has
 * to be drawn after the basket to hide that edge.
 */
const rim = (half: number, inside: readonly string[]): string => solid(oval(0, 0, half, half * 0.3, BAMBOO), oval(0, 2, half * 0.88, half * 0.24, inside), { border: half > 100 ? 5 : 3.4 });
/**
 * The slats fan out downwards from 0.2 to 0.36 of `half` per step. With a half of 42 the outermost
 * runs from x -25 to -45, and the dome clips the rest. The lower edge bends by the same 0.34 as
 * the basket, so the two curves fit.
 */
const lid = (half: number): string => {
  const dome = svg`M${-half} 0Q${-half} ${-half * 0.62} 0 ${-half * 0.66}Q${half} ${-half * 0.62} ${half} 0Q0 ${half * 0.34} ${-half} 0Z`;
  return solid(path(dome, BAMBOO), within(dome, times(7, (i) => line(svg`M${(i - 3) * half * 0.2} ${-half * 0.7}L${(i - 3) * half * 0.36} ${half * 0.4}`, '#8A5220', 3, 'opacity="0.45"')) +
    line(svg`M${-half} ${-half * 0.14}Q0 ${half * 0.18} ${half} ${-half * 0.14}`, '#FFF0C8', 5)), { border: 3.4 }) + solid(box(-9, -half * 0.66 - 9, 18, 14, 6, '#A8682E'), '', { border: 3 });
};
const puff = (x: number, y: number, size: number): string => oval(x, y, size, size * 0.8, radiant('#FFFFFF/0.85', '#FFFFFF/0.35/0.6', '#FFFFFF/0'));

/**
 * `top` shares the basket's origin at (48, 48), while `more` stays outside the group and counts
 * from the corner of the picture. The shared size of 96 by 92 keeps the basket in place when one
 * state replaces another.
 */
const small = (top: string, more = ''): Picture => ({ width: 96, height: 92, body: group(basket(40, 22) + top, { x: 48, y: 48 }) + more });
const DARK = ['#6A4420', '#3E2410'];

const bun = (x: number): string => solid(path(svg`M${x - 15} 2Q${x - 16} -18 ${x} -20Q${x + 16} -18 ${x + 15} 2Q${x} 8 ${x - 15} 2Z`, ['#fff', '#F4E2CC']), line(svg`M${x} -18V-10M${x - 7} -16L${x - 3} -9M${x + 7} -16L${x + 3} -9`, '#D9B48A', 2), { border: 2.4 });

/**
 * Seven tiles a row, odd rows half a tile to the left. The remainder by 3 keeps the colour index
 * within the list.
 */
const tile = (i: number): string => {
  const [row, column] = [Math.floor(i / 7), i % 7];
  return box(40 + column * 104 - (row % 2) * 52, 590 + row * 60, 98, 54, 8, ['#D0685A', '#C25A4E', '#DC7A68'][(i * 5) % 3]!);
};
const STOVE = 'M52 560H668V900Q668 930 638 930H82Q52 930 52 900Z';
/**
 * The foot of the flame is its origin, so it grows upwards from y 926. At size 1 the tip reaches
 * 926 - 86 * 0.8 = 857, just below the upper edge of the stove's opening at 850.
 */
const flame = (x: number, size: number): string => group(path('M0 0C-30 -8 -34 -44 -10 -74C-8 -54 6 -56 4 -86C34 -60 40 -12 0 0Z', ['#FFE27A', '#FF7A1E']), { x, y: 926, scale: size * 0.8 });
const stove = solid(path(STOVE, '#8E3E34'), within(STOVE, times(7 * 7, tile) + box(30, 548, 660, 34, 0, '#3B2236', 'opacity="0.3"')), { border: 5, light: 'litBig' }) +
  solid(box(24, 528, 672, 46, 16, ['#F4F8FF', '#A8B4CC', '#7A88A8']), line('M44 540H676', '#fff', 5), { border: 5 }) +
  solid(path('M110 930V878Q110 850 140 850H580Q610 850 610 878V930Z', ['#3B1A1E', '#6A2A1E']), flame(180, 0.8) + flame(260, 1) + flame(360, 0.8) + flame(460, 1) + flame(540, 0.8), { border: 5 });

/**
 * The hero comes before the basket and rim, which cover his lower part, and the steam comes last.
 * All of them move down by 64 together, so the basket overlaps the stove's metal top.
 */
const cook: Picture = {
  width: 720, height: 940, density: 1.5,
  body: stove + group(group(still(figureOf('hero_47'), { mood: 'happy', mouth: 'grin' }), { x: 360, y: 344, scale: 2.1 }) +
    group(basket(280, 200) + rim(280, ['#FFFBEA', '#E8C48A']), { x: 360, y: 320 }) +
    puff(130, 300, 90) + puff(590, 300, 90) + puff(240, 332, 70) + puff(480, 332, 70), { y: 64 }),
};

const FOLDER = 'activity/new_ui/341';
export const STEAMERS: Record<string, Picture> = {
  [`${FOLDER}/steamer_open`]: small(rim(40, ['#FFF3D9', '#E0A85A']) + bun(-16) + bun(16), puff(48, 18, 26)),
  [`${FOLDER}/steamer_empty`]: small(rim(40, DARK)),
  [`${FOLDER}/steamer_closed`]: small(lid(42)),
  [`${FOLDER}/chosen`]: { width: 104, height: 20, body: path('M52 2L66 18H38Z', '#FFE27A', 'stroke="#3B2236" stroke-width="3" stroke-linejoin="round"') },
  [`${FOLDER}/cook`]: cook,
  [`${FOLDER}/light`]: limelight('#FFB07A', '#FFE8C0', 560),
};
