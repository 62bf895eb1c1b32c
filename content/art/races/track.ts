/*
 * Paints a ring road seen from a slant with a small town on the island in its middle, and the
 * night sky, kerb and glow used around it. The road is a stack of ovals measured from `MIDDLE`;
 * houses, trees, lights and onlookers are set in absolute picture coordinates. `track` joins the
 * parts from back to front: trees and street lamps outside the ring, the road, then the town. The
 * house and tree helpers take the point on the ground where the thing stands, which makes it easy
 * to judge what should cover what.
 */
import { outlined } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, svg } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { roof } from '#content/art/places/buildings';
import { paw } from '#content/art/pictures/town';
import { between, times } from '#content/art/scenes/chance';

/** The road round the lamp-lit town; the middle of its ring is that of the picture. */

const [WIDTH, HEIGHT] = [720, 560];
/**
 * Moves the road alone. The houses, the belfry and the onlookers have fixed numbers and would have
 * to be moved along with it.
 */
const MIDDLE = { x: 360, y: 300 };

/**
 * The type of `fill` is read off the fifth parameter of `oval`, so it takes whatever `oval` takes
 * and follows when that changes.
 */
const road = (rx: number, ry: number, dy: number, fill: Parameters<typeof oval>[4], more = ''): string => oval(MIDDLE.x, MIDDLE.y + dy, rx, ry, fill, more);
/**
 * Goes from the largest oval to the smallest, as each covers the middle of the one before. The red
 * dashes straddle the kerb's edge, and the road surface then hides their inner part. The surface
 * is 340 by 202 and the island 254 by 118, which leaves a lane some 85 wide with the dashed line
 * at 300 close to its middle. The island sits higher, at -12 and -13, so that it seems raised.
 */
const ringRoad =
  road(362, 222, 14, '#0F1238', 'opacity="0.4"') + road(352, 214, 6, INK) + road(348, 210, 4, '#FFF3DC') +
  road(348, 210, 4, 'none', 'stroke="#E8483E" stroke-width="12" stroke-dasharray="30 30"') +
  road(340, 202, 3, ['#6A5A9A', '#8A78B8', '#A593CC']) + road(300, 162, 0, 'none', 'stroke="#FFE9B8" stroke-width="5" stroke-dasharray="26 22" opacity="0.75"') +
  road(254, 118, -12, INK) + road(250, 114, -13, ['#2F7A7A', '#4FA37A', '#7FC46A']);

/**
 * Taken from the third parameter of `roof`. `roof` is also called without it, so `home` may pass
 * on `undefined`; `belfry` does this to reach `top`, which comes after.
 */
type Tones = Parameters<typeof roof>[2];
const BLUE: Tones = ['#6FB8F0', '#2F74C8', '#1F4A8A'];
const TEAL: Tones = ['#5FD0C0', '#1F8A88', '#14586A'];
const PLUM: Tones = ['#C08AE8', '#7A4AB8', '#4A2A80'];
const pane = (x: number, y: number): string => box(x - 9, y - 11, 18, 22, 4, INK) + box(x - 6, y - 8, 12, 16, 2, ['#FFF6C0', '#FFB93E']) + line(svg`M${x} ${y - 8}v16`, INK, 2);

/**
 * `x` is the middle of the house and `y` its foot. The windows sit 22 percent of the width to
 * either side and 62 percent of the way up: for a house 104 wide and 58 high at 360, 346 they are
 * at about 337 and 383, with y near 310. The roof comes last and starts where the walls end, at `y
 * - high`.
 */
const home = (x: number, y: number, width: number, high: number, tones?: Tones, top = 38): string =>
  solid(box(x - width / 2, y - high, width, high, 3, ['#F7CFA4', '#B8788E']), '', { border: 2.8 }) + glow(x, y - high * 0.5, width * 0.8, '#FFC65A', 0.55) +
  pane(x - width * 0.22, y - high * 0.62) + pane(x + width * 0.22, y - high * 0.62) + group(roof(width, top, tones), { x, y: y - high });

/** The town's highest house rings its bell for each round. */
const belfry = (x: number, y: number): string =>
  home(x, y, 74, 92, undefined, 20) +
  solid(box(x - 26, y - 142, 52, 44, 4, ['#FFE3B0', '#D99A6A']) + box(x - 17, y - 136, 34, 38, 14, '#5A2E4A'), '', { border: 2.8 }) +
  glow(x, y - 116, 40, '#FFD76A', 0.9) + outlined('bell', 30, { x, y: y - 116 }, 2) + group(roof(60, 26), { x, y: y - 140 });

/**
 * The trunk reaches 2 below the origin, into the shadow. The shadow is inside the group and
 * shrinks with the tree.
 */
const tree = (x: number, y: number, scale: number): string => group(
  oval(0, 2, 30, 7, '#0F1238', 'opacity="0.4"') + solid(box(-5, -30, 10, 32, 4, '#7A4A3A'), '', { border: 2.6 }) +
    solid(disc(-18, -44, 20, '#3FA37A') + disc(18, -44, 20, '#2F8A72') + disc(0, -64, 24, '#5FC08A'), disc(-8, -70, 7, '#A8E8B0', 'opacity="0.7"'), { border: 3 }),
  { x, y, scale },
);

/**
 * Drawn at full size and reduced to 0.56, so the 240 from foot to tip become about 134 on the
 * picture. The glow at -196 is centred on the lit glass between -214 and -170.
 */
const streetLamp = (x: number, y: number): string => group(
  glow(0, -196, 120, '#FFC06A', 0.8) + oval(0, 0, 26, 7, '#0F1238', 'opacity="0.4"') +
    solid(box(-5, -170, 10, 168, 4, '#5A4A86') + box(-16, -8, 32, 10, 4, '#5A4A86') + path('M-22 -214H22L14 -170H-14Z', ['#FFF6C0', '#FFB93E']) + path('M-30 -212L0 -240L30 -212Z', '#D8384A'), line('M-6 -210L-4 -174M8 -210L5 -174', INK, 2), { border: 3 }),
  { x, y, scale: 0.56 },
);

/** A string of small lights. */
function bulbs(x1: number, y1: number, x2: number, y2: number, sag: number, count = 7): string {
  // A straight line plus a parabola that is 0 at both ends and `sag` in the middle, where 4 * 0.5
  // * 0.5 = 1.
  const at = (t: number): [number, number] => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + sag * 4 * t * (1 - t)];
  // A quadratic curve goes only halfway towards its control point, hence `sag * 2`; with that the
  // rope is the very curve that `at` computes and the bulbs hang on it. From y = 240 to 196 with a
  // sag of 14, the control point is at 218 + 28 = 246 and the curve's middle at 232, just as
  // `at(0.5)` gives.
  const rope = svg`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`;
  return line(rope, '#2A1440', 2.6) + times(count, (i) => {
    // The half step keeps bulbs off the ends: with 7 they run from t = 0.07 to 0.93. Two strings
    // that meet in one point, as above the belfry, thus do not put two bulbs there.
    const [x, y] = at((i + 0.5) / count);
    return glow(x, y + 4, 16, '#FFC46A') + disc(x, y + 4, 4.4, ['#FFF0A8', '#FFB0C4', '#B8F0FF'][i % 3]!);
  });
}

const FANS: [who: string, x: number, y: number][] = [
  ['hero_24', 236, 382], ['hero_39', 284, 394], ['hero_26', 332, 400], ['hero_43', 380, 402], ['hero_21', 428, 397], ['hero_48', 474, 388],
];
/**
 * The shadow has a fixed size of 26 by 6 that suits the default scale; a different `scale` changes
 * the figure but not its shadow.
 */
const fan = (who: string, x: number, y: number, scale = 0.42): string =>
  oval(x, y, 26, 6, '#0F1238', 'opacity="0.35"') + group(frozen(still(figureOf(who), { mood: 'happy', mouth: 'grin' })), { x, y, scale });

/**
 * The back houses stand at 274 to 290 and the belfry at 254; they are painted before the front row
 * at 332 and 346, which may cover their feet. The lights and then the onlookers, whose feet are
 * lowest, go on top.
 */
const town =
  tree(170, 322, 0.7) + tree(552, 320, 0.7) + home(214, 290, 70, 50, TEAL, 30) + home(506, 290, 74, 50, PLUM, 30) + home(290, 274, 78, 66, PLUM, 34) + home(432, 274, 78, 66, BLUE, 34) +
  belfry(360, 254) + home(250, 332, 84, 50, BLUE, 34) + home(470, 332, 84, 50, TEAL, 34) + home(360, 346, 104, 58, undefined, 40) +
  bulbs(222, 240, 360, 196, 14) + bulbs(360, 196, 498, 240, 14) + each(FANS, (who, x, y) => fan(who, x, y));

const track: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.6,
  body: tree(74, 130, 0.6) + tree(646, 130, 0.6) + streetLamp(30, 198) + streetLamp(690, 198) + ringRoad + town,
};

/** The sky of a race, from below the merry-go-round to the road's barrier. */
const night: Picture = {
  width: WIDTH, height: 1100, density: 1,
  body:
    box(0, 0, WIDTH, 1100, 0, ['#241C5C', '#3F3A8E', '#3A5AA0', '#24568A', '#1A3F6A']) + glow(360, 300, 440, '#FFB47A', 0.5) +
    times(30, (i) => paw(between(i, 3, 0, WIDTH), between(i, 5, 60, 1060), 34, '#ffffff0d')),
};

/** What to do stands on it, along the lower rim. */
const kerb: Picture = {
  width: WIDTH, height: 180, density: 1.5, insets: [20, 20, 20, 20],
  body: box(0, 0, WIDTH, 180, 0, INK) + box(0, 5, WIDTH, 175, 0, ['#5A3F9A', '#35256A']) + line(`M0 11H${WIDTH}`, '#fff', 3, 'opacity="0.3"'),
};

const shine: Picture = { width: 130, height: 130, density: 1, body: glow(65, 65, 62, '#FFB45A') };

export const TRACK: Record<string, Picture> = {
  'activity/new_ui/race/track': track,
  'activity/new_ui/race/night': night,
  'activity/new_ui/race/kerb': kerb,
  'activity/new_ui/race/shine': shine,
};
