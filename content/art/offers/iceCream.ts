/*
 * Draws a cart with a seller and an empty cone, the scoops that go on it, a frozen guest and three
 * lights, exported by picture path. The cart is painted from back to front, and heights near the
 * counter are derived from one constant. Scoops share one shape built from a radius and differ
 * only in colour.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { still, visage } from '#content/art/figures/still';
import { limelight } from '#content/art/offers/stage';
import { times } from '#content/art/scenes/chance';

/** An ice-cream cart stops at the screen: the goods are frozen into the scoops, and what melts has an end. */

const [WIDTH, HEIGHT] = [720, 760];
/** Where the counter lies in the picture. */
const COUNTER = 414;

/**
 * The top edge at 444 lies under the counter board, which covers y 414 to 452.
 */
const FRONT = 'M40 444H680V630Q680 686 624 686H96Q40 686 40 630Z';
/**
 * Four bars pass right through the hub, 45 degrees apart, and so make eight spokes.
 */
const wheel = (x: number): string => group(solid(
  disc(0, 0, 58, ['#8A4B6A', '#5A2448']),
  disc(0, 0, 45, '#FFF0D2') + times(4, (i) => group(box(-5, -48, 10, 96, 4, '#E0566A'), { turn: i * 45 })) + disc(0, 0, 15, GOLD), { border: 4, light: 'litHead' },
), { x, y: 680 });

const CONE = 'M-122 -20H122L26 240Q0 262 -26 240Z';
/**
 * Each step adds two lines that lean 170 either way over a height of 300. For i = 4 they start at
 * x -98 and 162 and end at 72 and -8. within trims them to the cone.
 */
const cone = group(solid(
  path(CONE, ['#FFD28A', '#E89A46', '#C9742A']),
  within(CONE, times(8, (i) => line(svg`M${i * 52 - 306} -30L${i * 52 - 136} 270M${i * 52 - 46} -30L${i * 52 - 216} 270`, '#A85A1E', 5, 'opacity="0.55"'))), { border: 4, light: 'litBig' },
), { x: 360, y: 240 });

const drop = (x: number, y: number, scale: number): string => group(solid(
  path('M0 -16C8 -4 12 2 12 8A12 12 0 0 1 -12 8C-12 2 -8 -4 0 -16Z', '#FFD76A'), oval(-4, 6, 3, 5, '#fff'), { border: 2.6 }), { x, y, scale });

/**
 * Painted before the cart's front and counter, which cover the lower part.
 */
const seller = group(still(figureOf('hero_26'), { mood: 'happy', mouth: 'grin' }), { x: 108, y: 470, scale: 1.85 });

/**
 * The cone seems to stand in the hole because its clip is all above y 424 plus the lower half of
 * the hole's oval, 66 by 11. The tip, which would reach about y 491, is cut away. The golden arc
 * painted afterwards puts the ring's near side in front of the cone. All these parts must move
 * together with COUNTER.
 */
const cart: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.5,
  body: oval(360, 742, 330, 16, '#0E0726', 'opacity="0.5"') + seller +
    solid(path(FRONT, ['#FFF8EC', '#FFE3C4']),
      within(FRONT, times(5, (i) => box(40 + i * 142, 430, 71, 270, 0, '#FF9DB4', 'opacity="0.55"')) + box(40, 444, 640, 26, 0, '#7A2A50', 'opacity="0.25"')), { border: 5, light: 'litBig' }) +
    wheel(112) + wheel(608) +
    solid(box(18, COUNTER, 684, 38, 16, ['#FFD98A', '#E0923E']), line(svg`M36 ${COUNTER + 9}H684`, '#fff', 4, 'opacity="0.7"'), { border: 5 }) +
    solid(oval(360, COUNTER + 10, 84, 17, GOLD), oval(360, COUNTER + 9, 66, 11, '#7E4520'), { border: 4 }) +
    within(`M0 0H720V${COUNTER + 10}H426A66 11 0 0 1 294 ${COUNTER + 10}H0Z`, cone) +
    line(`M285 ${COUNTER + 13}A75 13 0 0 0 435 ${COUNTER + 13}`, '#FFC93E', 9) +
    drop(474, 310, 1) + drop(468, 364, 0.7) +
    group(solid(path('M-34 2Q-30 -10 -8 -8Q6 -14 16 -6Q36 -6 34 4Q10 12 -34 2Z', '#FFD76A'), oval(-10, -3, 8, 2, '#fff'), { border: 2.6 }), { x: 474, y: COUNTER + 6 }),
};

/** The skirt drips over what lies below. */
function scoop([light, tone, deep]: readonly [string, string, string]): Picture {
  const r = 112;
  // The ball is 2.16 radii wide at its hem, shared by six drips: 241.92 / 6 = 40.32.
  const step = (2.16 * r) / 6;
  // Drips run from right to left, hence the minus signs. There must be as many depths as the
  // divisor in step, or the hem won't end below its starting side. A curve sinks half its control
  // depth, so 0.62 reaches about 35 down.
  const skirt = [0.34, 0.5, 0.3, 0.62, 0.36, 0.46].map((depth) => svg`q${-step / 2} ${r * depth} ${-step} 0`).join('');
  const ball = `${svg`M${-1.08 * r} ${0.4 * r}C${-1.1 * r} ${-0.5 * r} ${-0.62 * r} ${-r} 0 ${-r}C${0.62 * r} ${-r} ${1.1 * r} ${-0.5 * r} ${1.08 * r} ${0.4 * r}`}${skirt}Z`;
  // Places are fractions of the radius, so they move with it; the dots' own size of 4 does not.
  const spots = ([[-0.8, 0], [0.78, -0.1], [0.62, -0.46], [-0.72, 0.32], [0.86, 0.28]] as const).map(([x, y]) => disc(x * r, y * r, 4, deep, 'opacity="0.5"')).join('');
  const shine = group(oval(0, 0, 0.3 * r, 0.15 * r, '#fff', 'opacity="0.75"'), { x: -0.5 * r, y: -0.5 * r, turn: -42 });
  // The size and the shift are fixed numbers and don't follow r. With 112 the top lies at y 6 and
  // the sides at about 9 and 251, so a larger radius needs a larger picture.
  return { width: 260, height: 220, density: 1.5, body: group(solid(path(ball, [light, tone]), shine + spots, { border: 4, light: 'litBig' }), { x: 130, y: 118 }) };
}

/** Someone has frozen in from above. */
const bear: Picture = {
  width: 240, height: 220, density: 1.5,
  body: group(visage(figureOf('hero_11'), { mood: 'happy', mouth: 'grin' }), { x: 120, y: 122, scale: 1.7, turn: 5 }),
};

const FOLDER = 'activity/new_ui/16';
export const ICE_CREAM: Record<string, Picture> = {
  [`${FOLDER}/cart`]: cart,
  [`${FOLDER}/bear`]: bear,
  [`${FOLDER}/scoop_1`]: scoop(['#FFF6D0', '#FFD76A', '#C98A1A']),
  [`${FOLDER}/scoop_2`]: scoop(['#E0FFF0', '#7FDCC0', '#2F8A78']),
  [`${FOLDER}/scoop_3`]: scoop(['#FFE0F0', '#FF94BE', '#C23A78']),
  [`${FOLDER}/berry`]: limelight('#FF9CC8', '#FFD0E4'),
  [`${FOLDER}/mint`]: limelight('#7FE0D0', '#D0FFF4'),
  [`${FOLDER}/mango`]: limelight('#FFC06A', '#FFF0C0'),
};
