/*
 * Draws tins with three faces, tall mountain backdrops, boards and planks as SVG strings, and
 * gathers them in one record keyed by picture path. `can` paints a tin from a colour set and a
 * face; `layer` paints a backdrop from a season and calls `can` again for the sleepers on its
 * upper shelf. It is all put together once, while the module loads, so constants and arrow helpers
 * must stand above the record that uses them. Within a picture later pieces cover earlier ones, so
 * the order of the joined strings is the depth.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, within } from '#content/art/draw/shapes';
import { garland } from '#content/art/scenes/borders';
import { between, scatter, times } from '#content/art/scenes/chance';

/** A fairground stall whose shelves climb a mountain: spring at its foot, an evergreen garden, and snow on top. */

type Tin = { tin: [string, string, string]; band: [string, string] };
/**
 * The order matters: the record at the end pairs these by index with the letters l, c and j, and
 * each layer picks its sleepers by index.
 */
const TINS: Tin[] = [
  { tin: ['#D8F3FF', '#7CC6F0', '#3D86C8'], band: ['#FFB8CC', '#F27A9C'] },
  { tin: ['#FFE9C0', '#FFB05A', '#D9702A'], band: ['#C8F59A', '#62BE4A'] },
  { tin: ['#FFF8D0', '#FFD24A', '#D9962A'], band: ['#D8ECFF', '#7AA8E8'] },
];
/**
 * Flat at -96, where the lid hides the edge, and bulging down to 8 at the foot. It also clips the
 * paper, so the band follows the sides.
 */
const SIDE = 'M-46 -96V-10Q-46 6 0 8Q46 6 46 -10V-96Z';
const ASLEEP = line('M-20 -50Q-13 -43 -6 -50M6 -50Q13 -43 20 -50', INK, 3.4) + line('M-5 -37Q0 -33 5 -37', INK, 3);
/**
 * The pupils sit at 0.9 of the eyes' distance, 11.7 instead of 13, so both look slightly inwards.
 */
const AFRAID = [-13, 13].map((x) => disc(x, -54, 9.5, '#fff', `stroke="${INK}" stroke-width="2.8"`) + disc(x * 0.9, -56, 3.8, INK)).join('') + oval(0, -35, 5, 6.4, '#7A1F3A', `stroke="${INK}" stroke-width="2.6"`) +
  line('M-27 -70L-15 -74M27 -70L15 -74', INK, 3);
const OUT = line('M-20 -56L-8 -44M-8 -56L-20 -44M8 -56L20 -44M20 -56L8 -44', INK, 3.6) + line('M-7 -34Q0 -39 7 -34', INK, 3);

/** One that has been hit stays where it is, so that the pile stands. */
function can({ tin: [light, middle, low], band }: Tin, face: 'asleep' | 'afraid' | 'out'): Picture {
  const isBroken = face === 'out';
  // Band and strips are drawn larger than the tin, out to 60 on either side and from -110 to 20;
  // the clip trims them.
  const paper = within(SIDE, path('M-60 -74Q0 -62 60 -74V-24Q0 -12 -60 -24Z', band) + box(-40, -110, 9, 130, 4, '#fff', 'opacity="0.5"') + box(30, -110, 16, 130, 0, low, 'opacity="0.35"'));
  const body = solid(path(isBroken ? 'M-46 -88L-38 -60L-46 -36V-10Q-46 6 0 8Q46 6 46 -10V-40L36 -58L46 -88Z' : SIDE, [light, middle, low]), paper + line('M-46 -14Q0 -2 46 -14', '#fff', 3, 'opacity="0.5"'), { border: 3.2 });
  // The torn lid is tilted by 22 degrees and reaches about 145 above the origin. It fits because
  // the origin lies 156 below the top of the picture.
  const lid = isBroken
    ? solid(oval(0, -90, 46, 13, '#3A2A4A'), oval(0, -87, 36, 8, '#1B1030'), { border: 3.2 }) +
      group(solid(oval(0, -24, 42, 24, [light, middle]), oval(0, -24, 30, 16, 'none', `stroke="${low}" stroke-width="3"`), { border: 3.2 }), { x: 16, y: -96, turn: 22 })
    : solid(oval(0, -96, 46, 13, [light, middle]), oval(0, -96, 35, 8.5, 'none', `stroke="${low}" stroke-width="2.6"`) + oval(6, -97, 9, 4, 'none', 'stroke="#8A94A8" stroke-width="3.4"'), { border: 3.2 });
  // A broken tin needs its dark opening behind the body, so that the front wall covers the lower
  // half; a whole one needs the lid on top, to hide the flat upper edge.
  return { width: 130, height: 170, body: group((isBroken ? lid + body + OUT : body + lid + (face === 'afraid' ? AFRAID : ASLEEP)), { x: 60, y: 156 }) };
}

const hill = (d: string, colors: string[]): string => path(d, colors);
/**
 * Drawn at a size of 16 and scaled from there, so r = 8 halves it. The turn comes from x, which
 * keeps neighbours from all facing the same way.
 */
const blossom = (x: number, y: number, r: number, petals: string, heart: string): string =>
  group(times(5, (i) => group(oval(0, -9, 6.6, 9, petals), { turn: i * 72 })) + disc(0, 0, 4.4, heart), { x, y, scale: r / 16, turn: x * 7, opacity: 0.9 });
/**
 * The origin is at the foot of the trunk, so y is where the tree stands and a larger scale grows
 * it upwards from there.
 */
const pine = (x: number, y: number, scale: number, snow: boolean): string => group(
  solid(box(-6, -16, 12, 22, 2, '#6B4428') + path('M0 -120L36 -62H20L48 -12H-48L-20 -62H-36Z', ['#6FB89A', '#2F6F66']), snow ? path('M0 -120L26 -78Q10 -66 0 -80Q-10 -66 -26 -78Z', '#fff') + line('M-38 -20Q0 -34 38 -20', '#fff', 7) : '', { border: 3 }), { x, y, scale });

const HEIGHT = 1600;
/**
 * `grows` is finished markup, painted after the near hill and before the ground, so the ground
 * hides whatever reaches below its edge.
 */
type Season = { sky: string[]; far: string[]; near: string[]; ground: string[]; grows: string; above: Tin };
/**
 * Paints from the sky forwards. A tin's own origin is at 60 across and its foot near 162 down, so
 * both are scaled by 0.66 and subtracted: the one at 120 starts at 80.4 and 195.1. Its foot then
 * ends just below 300, where the board, painted afterwards, covers it.
 */
const layer = ({ sky, far, near, ground, grows, above }: Season): Picture => ({
  width: 720, height: HEIGHT, density: 1.3,
  body: box(0, 0, 720, HEIGHT, 0, sky) + glow(380, 760, 420, '#FFF3C4', 0.8) + hill('M-20 960Q90 720 210 810Q330 630 450 770Q580 670 740 900V1600H-20Z', far) +
    hill('M-20 1060Q160 900 340 1000Q540 860 740 1020V1600H-20Z', near) + grows + hill('M-20 1130Q360 1050 740 1130V1600H-20Z', ground) +
    oval(384, 1072, 300, 22, '#1F4A3A', 'opacity="0.35"') +
    // Those of the next shelf sleep up there.
    [120, 212, 508, 600].map((x) => group(can(above, 'asleep').body, { x: x - 60 * 0.66, y: 302 - 162 * 0.66, scale: 0.66 })).join('') +
    solid(box(-20, 300, 760, 30, 8, ['#F2C488', '#A8643A']), times(11, (i) => line(`M${i * 70 + 10} 304v22`, '#7A4030', 3, 'opacity="0.5"')), { border: 4 }) + garland([196, 338], [556, 338], 8, 4, 0.62),
});

/** A board that hangs from the shelf above. */
const hanging = (width: number, height: number): Picture => ({
  width, height: height + 34,
  body: [-1, 1].map((side) => line(`M${width / 2 + side * width * 0.34} 2V42`, '#FFE3A0', 5)).join('') +
    solid(box(4, 34, width - 8, height - 6, 16, ['#F2C488', '#C8834A']), box(12, 42, width - 24, height - 22, 10, '#FFF3D9'), { border: 3.4 }),
});
/**
 * Four units are left free around the wood for its border, hence the 8 added to the width.
 */
const plank = (width: number): Picture => ({ width: width + 8, height: 21, body: solid(box(4, 4, width, 13, 6, ['#F2C488', '#B3703E']), '', { border: 3 }) });

const FOLDER = 'activity/new_ui/340/';
/**
 * One index gives all three values; the differing second arguments 3, 5 and 7 keep place and size
 * from moving in step.
 */
const around = (draw: (x: number, y: number, size: number) => string, count = 60): string => times(count, (i) => draw(Math.round(between(i, 3, 0, 720)), Math.round(between(i, 5, 840, 1100)), between(i, 7, 6, 13)));

/**
 * The position of a face gives the number in the key: 'c' with 'out' becomes dc2, in the colours
 * of TINS[1]. A fourth letter would need a fourth tin, or `can` would throw while loading. The
 * sleepers go round in a circle: layers 1, 2 and 3 take tins 1, 2 and 0.
 */
export const CANS: Record<string, Picture> = {
  ...Object.fromEntries(['l', 'c', 'j'].flatMap((name, index) => (['asleep', 'out', 'afraid'] as const).map((face, state) => [`${FOLDER}auto/zdpd_img_d${name}${state + 1}`, can(TINS[index]!, face)]))),
  [`${FOLDER}layer_1`]: layer({
    above: TINS[1]!,
    sky: ['#2F3490', '#7A56B8', '#F0A0B0', '#FFD9A8', '#FFE9B8'], far: ['#C8A0D8', '#A8B8B8', '#7FBF8A'], near: ['#A8DC94', '#5FB06A'], ground: ['#8FD472', '#3F8A5A', '#1F5A5A'],
    grows: around((x, y, size) => blossom(x, y, size, '#FFC2D4', '#F2577F')),
  }),
  [`${FOLDER}layer_2`]: layer({
    above: TINS[2]!,
    sky: ['#16406E', '#2E8AA8', '#8AD8B8', '#E8F0A8', '#FFE9A8'], far: ['#7AC8B0', '#4FA88A', '#3F8F6A'], near: ['#5FC07A', '#2F8A5A'], ground: ['#6FD07A', '#2F7F5A', '#16504E'],
    grows: times(9, (i) => pine(i * 90 + 10, Math.round(1060 - scatter(i, 3) * 60), 0.8 + scatter(i, 5) * 0.7, false)) + around((x, y, size) => blossom(x, y, size, '#FFE27A', '#F2832E'), 24),
  }),
  [`${FOLDER}layer_3`]: layer({
    above: TINS[0]!,
    sky: ['#141A4E', '#34489A', '#8AA8E0', '#D8E8FF', '#F4F8FF'], far: ['#B8C8F0', '#98B0E0', '#A8C0E8'], near: ['#E8F2FF', '#B0C8EC'], ground: ['#FFFFFF', '#C8DCF4', '#7A98C8'],
    grows: times(9, (i) => pine(i * 90 + 10, Math.round(1070 - scatter(i, 3) * 60), 0.8 + scatter(i, 5) * 0.7, true)) + around((x, y, size) => disc(x, y - 200, size / 3, '#fff'), 70),
  }),
  [`${FOLDER}board_wide`]: hanging(200, 136),
  [`${FOLDER}board_best`]: hanging(172, 184),
  ...Object.fromEntries([2, 3, 4, 5].map((count) => [`${FOLDER}plank_${count}`, plank(count * 102 + 26)])),
};
