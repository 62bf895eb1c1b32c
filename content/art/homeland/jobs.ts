/*
 * Composes five 600 by 400 backdrops out of strings of SVG shapes and files them under numbered
 * picture names. The pieces are built once, when the module loads, and joined from back to front,
 * so a later string covers an earlier one. Day, lawn and fence serve more than one picture, and
 * their order there decides what hides what.
 */
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { times } from '#content/art/scenes/chance';

/** What is to be seen through the doorway of the house, behind whoever works there. */

const lawn = path('M0 300Q120 262 300 292T600 276V400H0Z', '#79C08A') + path('M0 344Q190 310 360 340T600 324V400H0Z', ['#5FB878', '#338A66']);
/**
 * No picket stands between 130 and 458, which leaves the middle of the doorway open. A picket
 * reaches 12 to either side of its x: 30 gives 18 to 42.
 */
const fence = [30, 74, 118, 470, 514, 558].map((x) => solid(path(svg`M${x - 12} 318V256L${x} 244L${x + 12} 256V318Z`, '#FFF3D9'), '', { border: 2.6 })).join('');
const day = box(0, 0, 600, 400, 0, ['#4F78C8', '#8FC4EA', '#FFE9B8']) + glow(420, 170, 220, '#FFE9A8', 0.9);

/**
 * Drawn around the foot of the trunk and moved as a whole: the crown tops out at -206 - 62 = -268,
 * which lands at 352 - 268 = 84.
 */
const boneTree = group(
  oval(0, 0, 120, 20, '#1F4A2A', 'opacity="0.35"') +
    solid(path('M-22 0Q-8 -60 -16 -130H18Q10 -60 28 0Z', ['#B3703E', '#7A4528']), '', { border: 3.6 }) +
    solid(disc(-66, -150, 50, '#4FB36A') + disc(0, -206, 62, '#4FB36A') + disc(64, -156, 54, '#4FB36A') + disc(0, -140, 52, '#4FB36A'),
      disc(-40, -192, 22, '#7ED98A', 'opacity="0.6"') + disc(22, -230, 22, '#7ED98A', 'opacity="0.6"'), { border: 4, light: 'litBig' }) +
    outlined('bone', 56, { x: -72, y: -150, turn: 20 }) + outlined('bone', 58, { x: -24, y: -220, turn: -30 }) + outlined('bone', 56, { x: 54, y: -200, turn: 40 }) +
    outlined('bone', 60, { x: -2, y: -150, turn: 70 }),
  { x: 136, y: 352 },
);

/**
 * Stacked from the bottom up, so a higher plate overlaps the one below it; odd ones sit 5 to the
 * right. Of eight plates the last lies at 254 - 7 * 17 = 135.
 */
const plates = (x: number, count: number): string => times(count, (i) =>
  group(solid(oval(0, 0, 52, 12, '#FFFFFF') + oval(0, -3, 34, 6, '#BFDDF2'), '', { border: 3 }), { x: x + (i % 2) * 5, y: 254 - i * 17 }));
const scullery =
  box(0, 0, 600, 400, 0, ['#7FB8B0', '#A9D8C8']) + times(40, (i) => box((i % 8) * 76 + 3, Math.floor(i / 8) * 62 + 3, 70, 56, 6, '#fff', 'opacity="0.18"')) +
  solid(box(-10, 262, 620, 36, 6, ['#FFE0A8', '#D9A05A']) + box(-10, 298, 620, 110, 0, ['#B3703E', '#7A4528']), '', { border: 4 }) + plates(90, 8) + plates(210, 4) +
  [[300, 200, 16], [332, 158, 11], [284, 132, 9], [356, 210, 8]].map(([x, y, r]) => disc(x!, y!, r!, '#E6FFFF', 'opacity="0.7" stroke="#fff" stroke-width="3"')).join('');

/**
 * The sand begins above 296, where the water ends, so no strip of sky shows between them.
 */
const washday =
  day + box(0, 236, 600, 60, 0, ['#4FB8D8', '#8FE0E8']) + path('M0 292Q200 270 600 290V400H0Z', ['#FFE9B0', '#E8C07A']) +
  line('M-10 96Q300 150 610 90', '#5A3420', 5) + outlined('t-shirt', 92, { x: 110, y: 156, turn: 4 }) + outlined('socks', 74, { x: 220, y: 168, turn: -6 }) +
  outlined('bikini', 78, { x: 470, y: 156, turn: 5 });

const market =
  box(0, 0, 600, 400, 0, ['#2A2A6E', '#7A4A9A', '#F08A7A']) + glow(300, 90, 260, '#FFC27A', 0.7) + path('M0 300H600V400H0Z', ['#6A4A78', '#3F2A58']) +
  [60, 180, 300, 420, 540].map((x) => outlined('red-paper-lantern', 62, { x, y: 60 + (x % 120 ? 16 : 0) })).join('') +
  solid(box(24, 236, 210, 84, 8, ['#D98F55', '#9A5A3C']), line('M30 262H228M30 290H228', '#6B3428', 4, 'opacity="0.5"'), { border: 4 }) +
  ['carrot', 'tomato', 'leafy-green', 'eggplant'].map((name, i) => outlined(name, 56, { x: 56 + i * 48, y: 222 })).join('');

/**
 * The half transparent lawn lets the night sky darken it. Here the fence comes after the lawn and
 * keeps its feet in sight.
 */
const nobody = box(0, 0, 600, 400, 0, ['#24306E', '#4F5AA0', '#8A7AB8']) + glow(450, 96, 110, '#FFF3C4', 0.8) + disc(450, 96, 34, '#FFF3C4') + group(lawn, { opacity: 0.55 }) + fence;

const scene = (body: string): Picture => ({ width: 600, height: 400, density: 1.5, body });

/**
 * The position makes the name: the first body becomes cj1, so reordering the list swaps the
 * pictures. In the first one the lawn follows the fence and hides the feet of the pickets.
 */
export const JOBS: Record<string, Picture> = Object.fromEntries(
  [day + fence + lawn + boneTree, scullery, washday, market, nobody].map((body, index) => [`friendPet/new_ui/interactImg/jy_img_cj${index + 1}`, scene(body)]),
);
