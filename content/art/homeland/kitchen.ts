/*
 * Paints a kitchen at night as one tall background, and the counter, table, pot, broth and lid as
 * separate pictures to be laid over it. The background is a single string in which wall, window,
 * panels, floor, rug, light and door follow each other from back to front. The pot is split so
 * that its broth can lie behind a dish and its side before it. The helper centred, which wraps a
 * drawing around its own origin, also serves the other homeland drawings.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { houses, stars } from '#content/art/places/sky';
import { paw } from '#content/art/pictures/town';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';

/** The kitchen where a player lives: its furniture is the menu of the screen. Drawn for 720 × 1280, with 160 more above and below. */

const [WIDTH, HEIGHT, MORE] = [720, 1280, 160];

/** A round window on the town at night. */
function moonGate(x: number, y: number, radius: number): string {
  // A full circle needs two arcs, since SVG leaves out an arc that ends where it starts. For the
  // window at 360, 352 with radius 122 they run from 238 to 482 and back.
  const pane = svg`M${x - radius} ${y}A${radius} ${radius} 0 0 1 ${x + radius} ${y}A${radius} ${radius} 0 0 1 ${x - radius} ${y}Z`;
  // Painted as a square around the window; sky and houses may run past the circle because the pane
  // clips them.
  const view =
    box(x - radius, y - radius, radius * 2, radius * 2, 0, ['#1F2A78', '#4A4FB4', '#B06AB8']) + stars(110, y) +
    glow(x + 52, y - 54, 80, '#FFF0B8', 0.9) + disc(x + 52, y - 54, 25, '#FFF3C4') +
    houses(y + radius, 62, 74, ['#5A3F94', '#7A4F96'], '#FFD36A', 6, x - radius - 20) +
    garland([x - radius, y - 30], [x + radius, y - 10], 30, 4, 0.62);
  // Discs from large to small leave rings: ink at 143, wood at 139, ink again at 125, and the view
  // at 122. So the wood shows 14 wide, with a bright line along its middle at 132.
  return (
    glow(x, y, radius * 1.7, '#FFB46A', 0.55) + disc(x, y, radius + 21, INK) + disc(x, y, radius + 17, ['#E8A05A', '#9A5A34']) +
    disc(x, y, radius + 3, INK) + within(pane, view) + disc(x, y, radius + 10, 'none', 'stroke="#FFD9A0" stroke-width="3" opacity="0.7"')
  );
}

/**
 * Paws in eight columns and five rows, odd rows shifted by half a step. For i = 9 that is column
 * 1, row 1: x = 40 + 92 + 46 = 178 and y = 274. The wall runs down to 620, below the upper edge of
 * the floor, so no gap can open there.
 */
const wall =
  box(0, -MORE, WIDTH, 620 + MORE, 0, ['#3A1C48', '#8C3F58', '#D9785A']) +
  times(40, (i) => group(paw(0, 0, 22, '#FFD9A0'), { x: 40 + (i % 8) * 92 + (Math.floor(i / 8) % 2) * 46, y: 190 + Math.floor(i / 8) * 84, opacity: 0.12 }));
/**
 * The insets start at -14 and the last ends at 724, so the row runs off the screen on both sides.
 */
const panels =
  box(0, 520, WIDTH, 92, 0, ['#A8623C', '#7A4030']) + box(0, 512, WIDTH, 13, 0, '#E8A868') +
  times(9, (i) => box(i * 84 - 14, 538, 66, 62, 8, '#5A2E2A', 'opacity="0.35"'));
/**
 * The joints spread towards the viewer: 62 apart at the back, 148 apart at the lower end, with the
 * middle one upright at 360.
 */
const floor =
  box(0, 608, WIDTH, HEIGHT + MORE - 608, 0, ['#D98F55', '#B0663C', '#8A4A34']) +
  times(15, (i) => line(svg`M${360 + (i - 7) * 62} 610L${360 + (i - 7) * 148} ${HEIGHT + MORE}`, '#6B3428', 4, 'opacity="0.45"')) +
  times(16, (i) => {
    const y = between(i, 3, 625, 1040);
    // Turns depth into size: at y = 855 this is 245 / 490 = 0.5, and the scratch becomes 59 long
    // and 4 thick. The smallest y asked for is 625, which keeps the value above zero.
    const near = (y - 610) / 490;
    return box(between(i, 5, 0, 690), y, 34 + 50 * near, 3 + 2 * near, 2, '#6B3428', 'opacity="0.4"');
  }) +
  box(0, 608, WIDTH, 22, 0, ['#3A1430/0.6', '#3A1430/0']);
const beam = box(0, 128, WIDTH, 34, 0, ['#8A5038', '#5A2E2A']) + box(0, 128, WIDTH, 5, 0, '#E8A868') + box(0, 162, WIDTH, 10, 0, '#2A0F2A', 'opacity="0.35"');
/**
 * Drawn as true circles and then flattened, so the rings stay in proportion: a radius of 322
 * becomes about 116 in height. The strokes get thinner at front and back in the same way.
 */
const rug = group(
  disc(0, 0, 322, INK) + disc(0, 0, 317, ['#E0485A', '#A8203F']) + disc(0, 0, 290, 'none', 'stroke="#FFD27A" stroke-width="9" stroke-dasharray="20 15"') +
    disc(0, 0, 262, 'none', 'stroke="#FFD27A" stroke-width="4"'),
  { x: 360, y: 880, scaleY: 0.36 },
);

/** The way to the neighbours stands ajar. */
const door = (x: number, y: number): string =>
  solid(path(svg`M${x - 70} ${y}V${y - 150}Q${x - 68} ${y - 218} ${x} ${y - 220}Q${x + 68} ${y - 218} ${x + 70} ${y - 150}V${y}Z`, ['#C98046', '#7A4030']), '', { border: 3.6 }) +
  path(svg`M${x - 54} ${y}V${y - 146}Q${x - 52} ${y - 202} ${x} ${y - 204}Q${x + 52} ${y - 202} ${x + 54} ${y - 146}V${y}Z`, ['#3A3F9E', '#8A5AC0', '#FFB46A']) +
  path(svg`M${x - 50} ${y}L${x - 10} ${y - 60}H${x + 18}L${x + 54} ${y}Z`, '#FFE0A0', 'opacity="0.8"') +
  houses(y - 56, 34, 40, ['#5A3F94', '#6C4A98'], '#FFD36A', 3, x - 50) +
  solid(path(svg`M${x + 54} ${y}V${y - 146}Q${x + 52} ${y - 190} ${x + 22} ${y - 202}V${y + 18}Z`, ['#5FC0A8', '#2F7F88']) + disc(x + 31, y - 86, 5, GOLD),
    box(x + 30, y - 160, 14, 46, 5, '#1F5F70', 'opacity="0.6"'), { border: 3 });

/**
 * The order matters: the glow around the window reaches down to about 559, and the panels from 512
 * on cover that part. The door comes after the pool of light and is therefore not tinted by it.
 */
const scene = wall + moonGate(360, 352, 122) + panels + floor + beam + rug + oval(360, 760, 460, 330, radiant('#FFE9A8/0.4', '#FFD27A/0.16/0.5', '#FFD27A/0')) + door(640, 612);

/** On whose lower edge the own dishes stand. */
const counter =
  box(0, 26, WIDTH, 260, 0, ['#9A5A38', '#5E3020', '#4A2418']) + box(0, 0, WIDTH, 34, 0, INK) + box(0, 4, WIDTH, 26, 0, ['#FFD9A0', '#D98F55']) +
  times(8, (i) => line(svg`M${i * 96 + 30} 38V280`, '#3A1A1A', 4, 'opacity="0.35"'));

const table = (x: number, y: number): string => {
  // Eight scallops of 55.5 make 444, exactly the way from x - 222 to x + 222, where the closing
  // curve takes over. The depths are control points, so the cloth hangs only half as far: 56 gives
  // 28.
  const hem = [44, 50, 54, 56, 56, 54, 50, 44].map((low) => `q27.75 ${low} 55.5 0`).join('');
  // The table top is painted last and hides the upper edge of the cloth. The fold lines end where
  // two scallops meet.
  return (
    oval(x, y + 128, 236, 44, '#3A1030', 'opacity="0.4"') +
    solid(
      path(`${svg`M${x - 236} ${y}Q${x - 232} ${y + 62} ${x - 222} ${y + 78}`}${hem}${svg`Q${x + 232} ${y + 62} ${x + 236} ${y}Z`}`, ['#FFF8EA', '#F2CFA8']),
      times(8, (i) => line(svg`M${x - 222 + i * 55.5} ${y + 30}V${y + 78}`, '#D9A878', 3, 'opacity="0.6"')) + line(svg`M${x - 224} ${y + 62}Q${x} ${y + 112} ${x + 224} ${y + 62}`, '#E0485A', 6),
      { border: 4 },
    ) +
    oval(x, y, 236, 60, ['#FFFDF5', '#FFE9C8'], `stroke="${INK}" stroke-width="4"`)
  );
};

const FOOD: [thing: string, x: number, y: number, size: number, turn: number][] = [
  ['fried-shrimp', -100, -4, 70, -30], ['brown-mushroom', 96, -14, 60, -8], ['leafy-green', -62, 18, 54, 20], ['fish-cake-with-swirl', 64, 18, 52, -12],
];
/** Behind the dish of the house, and before it. */
const broth =
  oval(0, -6, 156, 45, ['#FFF3D0', '#D9A868'], `stroke="${INK}" stroke-width="8"`) + oval(0, -2, 138, 35, ['#FF9A3E', '#D9481F']) +
  FOOD.map(([name, x, y, size, turn]) => outlined(name, size, { x, y, turn })).join('');
/**
 * The upper edge sags to 47 in the middle, which leaves the pot open there for the broth and the
 * dish. It is also the clip for band and paws.
 */
const SIDE = 'M-152 -6Q-150 108 -86 132H86Q150 108 152 -6Q146 46 0 47Q-146 46 -152 -6Z';
/**
 * One outline serves both sides, as k = -1 mirrors x. The handles come before the side of the pot,
 * which hides their inner ends.
 */
const handles = [-1, 1].map((k) =>
  solid(path(svg`M${k * 146} 8Q${k * 196} -4 ${k * 190} 34Q${k * 184} 60 ${k * 142} 52L${k * 146} 38Q${k * 170} 40 ${k * 170} 28Q${k * 168} 18 ${k * 148} 22Z`, '#2C82A8'), '', { border: 4 })).join('');
const pot =
  handles +
  solid(
    path(SIDE, ['#5FC6C8', '#2C82A8', '#1D4F88']) + box(-82, 126, 164, 16, 6, '#8A4A2A'),
    within(SIDE, line('M-150 58Q0 102 150 58', '#FFE3B0', 6) + times(7, (i) => group(paw(0, 0, 24, '#BFF2EE'), { x: (i - 3) * 42, y: 98 - Math.abs(i - 3) * 6, opacity: 0.7 }))),
    { border: 4.4, light: 'litBig' },
  ) +
  path('M-152 -4Q-146 46 0 47Q146 46 152 -4Q150 30 0 35Q-150 30 -152 -4Z', '#FFF3D0');
/** Over a dish that is still being cooked. */
const lid = solid(
  path('M-148 0Q-142 -92 0 -98Q142 -92 148 0Q0 44 -148 0Z', ['#7FD8D0', '#2C82A8']) + box(-24, -120, 48, 26, 12, GOLD),
  line('M-110 -26Q-96 -68 -36 -80', '#EAFBFF', 10, 'opacity="0.8"') + paw(20, -34, 44, '#BFF2EE') + line('M-146 2Q0 46 146 2', '#FFE3B0', 7),
  { border: 4.4, light: 'litBig' },
);

/**
 * x and y say where the drawing's 0, 0 lands, which needn't be the middle: the pot has it at 14 of
 * 160. Nothing is measured, so the caller must choose a size that holds the drawing.
 */
export const centred = (width: number, height: number, x: number, y: number, body: string, density = 2): Picture => ({ width, height, density, body: group(body, { x, y }) });

/**
 * Broth, pot and lid share the middle of the opening as their origin and fit together when those
 * points coincide: 165, 62 in the broth, 202, 14 in the pot and 160, 126 in the lid. The
 * background is moved down by MORE, because its wall starts at -160.
 */
export const KITCHEN: Record<string, Picture> = {
  kitchen: { width: WIDTH, height: HEIGHT + MORE * 2, density: 1.5, body: group(scene, { y: MORE }) },
  counter: { width: WIDTH, height: 286, density: 1.5, body: counter },
  table: centred(490, 230, 245, 66, table(0, 0), 1.5),
  broth: centred(330, 130, 165, 62, broth),
  pot: centred(404, 160, 202, 14, pot),
  lid: centred(320, 160, 160, 126, lid),
};
