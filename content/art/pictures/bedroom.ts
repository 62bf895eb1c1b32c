/*
 * Draws the guild war's field as a bed seen from above, with quilt, ribbons, pillows, blankets, a
 * cat and the marks for results. The two teams' colours are kept in one table, and most parts pick
 * from it by index, 0 for blue and 1 for red. The ribbons are computed from lists of points: a way
 * is joined to the two lamps, its corners are rounded, and the share held by blue is cut off and
 * painted over the red. The place of a ribbon on the screen is worked out from the same points and
 * margins, so both calculations have to change together.
 */
import { shade } from '#content/art/draw/color';
import { outlined, under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, each, glow, group, line, oval, path, radiant, star, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { paw } from '#content/art/pictures/town';
import { between, times } from '#content/art/scenes/chance';

/** The guild war is a pillow fight on a patchwork quilt: blue fights from the lower left, red from the upper right. */

type Point = [x: number, y: number];
const DARK = '#1A0F3A';
/**
 * Index 0 is blue and 1 is red. `main` runs from light to dark, and callers take it apart by
 * position. `cloth` needs four colours, because the patches count in steps modulo 4.
 */
export const TEAMS = [
  { cloth: ['#2F56A8', '#3F74C4', '#274486', '#3A8AB8'], main: ['#8FD0FF', '#3D86E0', '#1D4F98'], light: '#7FD0FF' },
  { cloth: ['#A83A5E', '#C4574E', '#86305E', '#C4703E'], main: ['#FFB09A', '#E84A44', '#98222E'], light: '#FF9A7A' },
] as const;

// --- the quilt; higher than the screen, with the field in its middle

const [PATCH, COLUMNS, ROWS] = [120, 6, 14];
/**
 * Each fills a patch of 120 by 120 with one colour. The patches pick by a number modulo 5, so
 * adding a print means changing that number too.
 */
const PRINTS = [
  (c: string) => times(9, (i) => disc(22 + (i % 3) * 38, 22 + Math.floor(i / 3) * 38, 7, c)),
  (c: string) => paw(60, 58, 74, c),
  (c: string) => each([[4], [36], [68], [100]], (x) => box(x, 0, 13, 120, 0, c)),
  (c: string) => times(8, (i) => box((i % 4) * 30, Math.floor(i / 4) * 60 + (i % 2) * 30, 30, 30, 0, c)),
  (c: string) => path('M60 18L72 46L102 48L79 68L87 98L60 81L33 98L41 68L18 48L48 46Z', c),
];
/**
 * Row 0 of the patches begins here. Four more rows lie above it, with negative numbers, and the
 * first starts at y 386 - 480 = -94, partly outside the picture.
 */
const FIELD_TOP = 386;

function patch(row: number, column: number): string {
  // Each belongs to the guild on whose side of the diagonal it lies.
  const color = TEAMS[row > column ? 0 : 1].cloth[(((row * 3 + column * 2) % 4) + 4) % 4]!;
  // Rows start at -4, and `%` keeps the sign in JavaScript, so the remainder is lifted by the
  // divisor and taken again. Row -3, column 0 gives -9 % 4 = -1, which becomes colour 3. The box
  // is 121 wide instead of 120, so that neighbours overlap and no gap shows between them.
  return group(
    box(0, 0, 121, 121, 0, [shade(color, 0.14), color, shade(color, -0.2)]) + `<g opacity="0.1">${PRINTS[(((row * 2 + column * 3) % 5) + 5) % 5]!('#fff')}</g>` +
      box(4, 4, 112, 112, 14, 'none', 'stroke="#FFE9C8" stroke-width="2.5" stroke-dasharray="9 8" opacity="0.45"'),
    { x: column * PATCH, y: FIELD_TOP + row * PATCH },
  );
}
const HEIGHT = 1600;
/**
 * Patches first, then the dark seams over their edges. Counting from -4 covers the rows above the
 * field, and the lines across begin at the lower edge of that first row.
 */
const quilt: Picture = {
  width: 720, height: HEIGHT, density: 1.5,
  body:
    times(ROWS * COLUMNS, (i) => patch(Math.floor(i / COLUMNS) - 4, i % COLUMNS)) +
    times(COLUMNS - 1, (i) => box((i + 1) * PATCH - 3, 0, 6, HEIGHT, 0, DARK, 'opacity="0.32"')) +
    times(ROWS, (i) => box(0, FIELD_TOP + (i - 3) * PATCH - 3, 720, 6, 0, DARK, 'opacity="0.32"')),
};

// --- ribbons are sewn on it; each takes the colour of whoever holds that part

const LAMPS: Point[] = [[90, 865], [630, 405]];
/**
 * Just the bends between the lamps, in order from the lower left to the upper right. The lamps are
 * added by whoever uses a way. The order matters, since the blue share is measured from the first
 * lamp.
 */
const WAYS: Point[][] = [
  [[88, 760], [80, 400], [190, 385], [459, 394]], [[174, 809], [290, 660], [395, 630], [526, 502]], [[244, 918], [555, 920], [650, 900], [649, 542]],
];

/**
 * Turns a line of points into a path whose corners are curves. The first and last points stay
 * where they are, and at least two points are needed.
 */
function rounded(points: readonly Point[], radius: number): string {
  const towards = ([x, y]: Point, [u, v]: Point): string => {
    // A curve takes up at most half of the stretch to its neighbour, so two curves on a short
    // stretch meet in the middle instead of crossing. Two equal points give a division by zero,
    // and the limit turns that into 0.5 as well.
    const part = Math.min(0.5, radius / Math.hypot(u - x, v - y));
    return svg`${x + (u - x) * part} ${y + (v - y) * part}`;
  };
  // The slice drops the first point, so index i here is point i + 1 of the full list; `points[i]`
  // is the one before and `points[i + 2]` the one after.
  const bends = points.slice(1, -1).map((point, i) => svg`L${towards(point, points[i]!)}Q${point[0]} ${point[1]} ${towards(point, points[i + 2]!)}`);
  return `M${points[0]!.join(' ')}${bends.join('')}L${points.at(-1)!.join(' ')}`;
}

/** The part of a way up to a share of its length. */
function begun(points: readonly Point[], share: number): Point[] {
  // Lengths of the straight stretches. The rounding of corners is not taken into account, so a
  // share refers to the unrounded way.
  const steps = points.slice(1).map(([x, y], i) => Math.hypot(x - points[i]![0], y - points[i]![1]));
  let left = steps.reduce((sum, step) => sum + step, 0) * share;
  // The callback uses up `left` while it searches. When it stops, `left` is zero or negative and
  // says by how much the stretch found goes too far.
  const end = steps.findIndex((step) => (left -= step) <= 0);
  // Rounding can leave a tiny rest at a share of 1; then the whole way is returned as a copy.
  if (end < 0) return [...points];
  const [[x, y], [u, v]] = [points[end]!, points[end + 1]!];
  // For stretches of 100 and 50 and a share of 0.5, `left` starts at 75 and ends at -25, so the
  // part is 1 - 0.25 and the cut lies 75 along the first stretch.
  const part = 1 + left / steps[end]!;
  return [...points.slice(0, end + 1), [x + (u - x) * part, y + (v - y) * part]];
}

/**
 * `held` is blue's share from 0 to 1. The picture is just as large as the points require, plus a
 * margin.
 */
function ribbon(way: readonly Point[], held: number): Picture {
  const points = [LAMPS[0]!, ...way, LAMPS[1]!];
  // The margins have to hold the widest stroke, 26 to either side, and the shadow, which lies 6
  // lower. `ribbonPlace` repeats the 34 and the 40.
  const [left, top] = [0, 1].map((axis) => Math.min(...points.map((point) => point[axis]!)) - 34) as Point;
  const [right, bottom] = [0, 1].map((axis) => Math.max(...points.map((point) => point[axis]!)) + 40) as Point;
  const placed = points.map(([x, y]): Point => [x - left, y - top]);
  // `dashes` takes the place of the round ends, so any value passed there also has to say how the
  // line ends if it should not be the default.
  const run = (color: string, width: number, dashes = '', d = rounded(placed, 44)): string =>
    `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="round" ${dashes || 'stroke-linecap="round"'}/>`;
  // The red runs the full length and the blue is laid over it as far as it is held. Its end is cut
  // straight, because a round one would reach beyond the share. At 0 there is no blue path at all.
  return {
    width: right - left, height: bottom - top, density: 1.5,
    body:
      `<g opacity="0.35" transform="translate(0 6)">${run(DARK, 52)}</g>` + run('#FFF3D8', 46) +
      run(TEAMS[1].main[1], 34) + (held ? run(TEAMS[0].main[1], 34, 'stroke-linecap="butt"', rounded(begun(placed, held), 44)) : '') +
      `<g opacity="0.75">${run('#fff', 3, 'stroke-dasharray="10 11"')}</g>`,
  };
}
/** Where the screen puts the middle of a ribbon's picture, as seen from the middle of the field. */
export const ribbonPlace = (route: number): { x: number; y: number } => {
  // Just the smallest and largest coordinates count here, so the lamps may stand in any order.
  // Routes are numbered from 1.
  const points = [...LAMPS, ...WAYS[route - 1]!];
  const middle = (axis: 0 | 1): number => (Math.min(...points.map((point) => point[axis])) - 34 + Math.max(...points.map((point) => point[axis])) + 40) / 2;
  // The middle of the field is (360, 640), and y is turned round to grow upwards. Route 1 spans x
  // 46 to 670 and y 351 to 905 with its margins, so its middle is (358, 628) and the result is x
  // -2, y 12.
  return { x: middle(0) - 360, y: 640 - middle(1) };
};

// --- what lies on it

export const feather = (x: number, y: number, scale: number, turn: number, opacity = 1): string =>
  group(path('M0 -18C11 -10 10 8 0 18C-10 8 -11 -10 0 -18Z', '#fff') + line('M0 -12V24', '#C9D2EE', 2.4), { x, y, scale, turn, opacity });

/** Seen from above, like the quilt: a pillow, and the blanket that somebody has up to his chin. */
const pillowOf = (): Picture => ({ width: 108, height: 136, body: group(box(-52, -52, 104, 126, 26, DARK, 'opacity="0.4"') + solid(box(-46, -56, 92, 52, 18, ['#FFFFFF', '#E3D9F2']), '', { border: 3 }), { x: 54, y: 60 }) });
/**
 * An empty string as `print` leaves the blanket plain, which the blankets with room for a name
 * rely on.
 */
const coverOf = ([light, main, dark]: readonly [string, string, string], print = paw(0, 42, 30, '#fff')): Picture => ({
  width: 112, height: 92,
  body: group(
    solid(path('M-50 0Q0 -12 50 0V54Q50 66 38 66H-38Q-50 66 -50 54Z', [light, main, dark]), path('M-50 0Q0 -12 50 0V18Q0 6 -50 18Z', '#FFF6E6') + `<g opacity="0.75">${print}</g>`, { border: 3 }),
    { x: 56, y: 16 },
  ),
});

/** The cat of the house lies on the lower corner of the bed, whatever happens. */
function cat(isAwake: boolean): Picture {
  const fur = '#F2A35A';
  // Awake, the tail stands up behind; asleep, it curls forward along the lower edge of the body.
  // It is painted after the body, so the curled one lies in front.
  const tail = line(isAwake ? 'M84 14Q126 10 118 -30Q114 -50 98 -46' : 'M88 14Q70 40 20 30Q-10 26 -26 30', fur, 17);
  return {
    width: 260, height: 170, density: 2,
    body: group(
      oval(4, 30, 104, 17, DARK, 'opacity="0.45"') +
        solid(
          path('M-60 32Q-104 32 -94 -4Q-80 -42 -30 -46Q50 -52 86 -16Q112 30 64 32Z', [shade(fur, 0.2), fur, shade(fur, -0.12)]),
          line('M6 -44Q0 -30 8 -18M34 -42Q28 -26 36 -14M60 -32Q54 -18 62 -6', '#C9702E', 6) + oval(-10, -34, 40, 6, '#fff', 'opacity="0.25"'), { border: 3.4, light: 'litHead' },
        ) +
        solid(tail, '', { border: 3.4 }) +
        group(head({ ...HEADS.cat, fur, light: '#FFF1DA' }, isAwake ? { mood: 'keen', mouth: 'ow' } : { mood: 'closed', mouth: 'flat' }), { x: -58, y: isAwake ? -32 : -8, scale: 0.8, turn: isAwake ? 0 : -12 }),
      { x: 122, y: 108 },
    ),
  };
}

// --- the bed: a headboard with a pillow for each guild, and the foot

const WOOD = ['#C98046', '#8A4A34'];
/**
 * The outline is part of the stroke, so the shapes run 10 units past both sides of the picture to
 * keep their side edges out of sight.
 */
const wood = (d: string, colors = WOOD): string => path(d, colors, `stroke="${INK}" stroke-width="6"`);
/**
 * The group is moved down by 180, which leaves room above the wood for a strip of night sky with
 * stars.
 */
const headboard: Picture = {
  width: 720, height: 420, density: 1,
  body: group(
    box(0, -180, 720, 420, 0, ['#1A1440', '#2A1F5A']) + times(16, (i) => disc(between(i, 3, 20, 700), between(i, 4, -160, 20), 1.6, '#FFF3C4', 'opacity="0.8"')) +
      wood('M-10 250V84Q120 84 180 40Q360 -30 540 40Q600 84 730 84V250Z') + line('M0 102Q130 100 194 58Q360 -6 526 58Q590 100 720 102', '#FFD9A0', 5, 'opacity="0.6"') +
      box(0, 236, 720, 10, 0, DARK, 'opacity="0.45"'),
    { y: 180 },
  ),
};
/**
 * The dark strip grows stronger downwards and ends just above the crest of the wood, so it reads
 * as a shadow on the quilt.
 */
const footboard: Picture = {
  width: 720, height: 300, density: 1,
  body: box(0, 6, 720, 20, 0, [`${DARK}/0`, `${DARK}/0.5`]) + wood('M-10 310V44Q360 10 730 44V310Z', [...WOOD, '#5E3028']) + line('M0 54Q360 22 720 54', '#FFD9A0', 5, 'opacity="0.7"'),
};

/**
 * The outline of a pillow around its middle, 288 wide. The name pillows use it at full size and
 * the invitation at a scale of 0.14, which is why strokes look so thick there.
 */
const SHAPE = 'M-144 -62Q-70 -74 0 -74Q70 -74 144 -62Q134 0 144 62Q70 74 0 74Q-70 74 -144 62Q-134 0 -144 -62Z';
/**
 * Thirteen discs along the top, thirteen along the bottom and five at each side. The sine lifts
 * the long rows from 66 at the corners to 74 in the middle, which follows the bulge of the pillow.
 */
const frill: Point[] = [
  ...Array.from({ length: 26 }, (_, i): Point => [-138 + (i % 13) * 23, (i < 13 ? -1 : 1) * (66 + 8 * Math.sin(((i % 13) / 12) * Math.PI))]),
  ...[-44, -22, 0, 22, 44].flatMap((y): Point[] => [[-140, y], [140, y]]),
];
/**
 * The frill is painted before the pillow, so that just the outer part of each disc shows. The
 * lightest team colour is skipped.
 */
const namePillow = ([, main, dark]: readonly [string, string, string]): Picture => ({
  width: 324, height: 190, density: 1.5,
  body: group(
    group(path(SHAPE, DARK, 'opacity="0.45"'), { y: 14, scale: 1.04 }) + solid(each(frill, (x, y) => disc(x, y, 13, main)), '', { border: 3.4 }) +
      solid(
        path(SHAPE, ['#FFFFFF', '#FFF6EC', '#E3CFE0']),
        line('M-140 -58Q-112 -44 -104 -26M140 -58Q114 -46 108 -30M-140 58Q-114 46 -108 30M140 58Q112 44 104 26', '#C9B0CC', 4), { border: 1.6, ink: dark, light: 'litBig' },
      ),
    { x: 162, y: 90 },
  ),
});

const pale = (body: string): string => `<g opacity="0.5">${body}</g>`;
/** Won: gold; lost: broken; neither yet: silver. */
const cup = (state: 'won' | 'lost' | 'even'): Picture => {
  const silver = pale(outlined('trophy', 38));
  // Both halves are cut from the same silver cup along one zigzag line, then turned by 16 degrees
  // in opposite directions so that the crack opens. The two outlines have to share the points of
  // that zigzag.
  const shards =
    group(within('M-30 -30H2L-6 -6L6 4L-4 30H-30Z', silver), { x: -4, y: 2, turn: -16 }) + group(within('M2 -30H30V30H-4L6 4L-6 -6Z', silver), { x: 5, y: 3, turn: 16 });
  const body = state === 'won' ? glow(0, 0, 28, '#FFD23E', 0.9) + outlined('trophy', 40) : state === 'even' ? silver : shards;
  return { width: 56, height: 56, body: group(body, { x: 28, y: 28 }) };
};

const stampOf = (sign: string, colors: string[]): Picture => ({
  width: 76, height: 76, body: group(solid(disc(0, 0, 31, colors), disc(0, 0, 25, 'none', 'stroke="#fff" stroke-width="2.4" stroke-dasharray="5 5" opacity="0.7"'), { border: 3.4 }) + outlined(sign, 36), { x: 38, y: 38 }),
});

/** A rosette with its two ends. */
const rosetteOf = (sign: string, colors: string[], ends: string): Picture => ({
  width: 76, height: 76,
  body: group(
    solid(path('M-20 16L-24 52L-11 44L-2 52L0 20L2 52L11 44L24 52L20 16Z', ends), '', { border: 3 }) +
      solid(path(star(0, 0, 36, 14, 0.86), colors), disc(0, 0, 24, ['#FFFBE0', '#FFD96A']), { border: 3.4, light: 'litHead' }) + outlined(sign, 36),
    { x: 38, y: 33, scale: 0.8 },
  ),
});

/** Over the guild's button on the home screen: two pillows, and room for two words below them. */
const invitation: Picture = {
  width: 84, height: 66, density: 3,
  body:
    each([[30, -16, 0], [54, 16, 1]], (x, turn, team) => group(solid(path(SHAPE, ['#FFFFFF', '#E8D6E6'], `stroke="${TEAMS[team as 0 | 1].main[1]}" stroke-width="26"`), '', { border: 12 }), { x, y: 17, scale: 0.14, turn })) +
    solid(box(4, 30, 76, 26, 12, ['#4A3A78', '#2A2050']), '', { border: 2.4 }),
};

/**
 * Each way yields three ribbons, such as `lane_1_even`, `lane_1_won` and `lane_1_lost`, with half,
 * all or nothing held by blue; the words are thus meant from blue's side. The numbers follow the
 * order of WAYS and agree with the routes that `ribbonPlace` expects.
 */
export const BEDROOM = {
  'guild_war/new_ui/ui_atlas/common_img_kbm': invitation,
  ...under('guild_war/new_ui/field/', {
    quilt, headboard, footboard,
    ...Object.fromEntries(WAYS.flatMap((way, i) => [['even', 0.5], ['won', 1], ['lost', 0]].map(([name, held]) => [`lane_${i + 1}_${name}`, ribbon(way, held as number)]))),
    bed_l: pillowOf(), bed_r: pillowOf(), cover_l: coverOf(TEAMS[0].main), cover_r: coverOf(TEAMS[1].main),
    /** With room for a name. */
    blanket_l: coverOf(TEAMS[0].main, ''), blanket_r: coverOf(TEAMS[1].main, ''), blanket_idle: coverOf(['#D8D4E6', '#A8A2C0', '#7E7898'], ''),
    cat_asleep: cat(false), cat_awake: cat(true), pillow_l: namePillow(TEAMS[0].main), pillow_r: namePillow(TEAMS[1].main),
    /** Over everything while they sleep: the night, and a ray of the moon. */
    night: { width: 720, height: HEIGHT, density: 0.5, body: box(0, 0, 720, HEIGHT, 0, ['#120E48/0.5', '#120E48/0.26']) + path('M120 300H330L620 1300H250Z', ['#BFD9FF/0.22', '#BFD9FF/0.03']) },
    light: { width: 520, height: 460, density: 0.5, body: oval(260, 230, 260, 230, radiant('#FFE9A8/0.6', '#FFC86A/0.24/0.5', '#FFC86A/0')) },
    duel: { width: 256, height: 52, body: box(2, 2, 252, 48, 24, '#fff', 'opacity="0.8"') + box(5, 5, 246, 42, 21, across('#2F66B8', '#2A1C5A', '#2A1C5A', '#B8343E')) },
    bolt: { width: 100, height: 100, body: disc(50, 55, 42, '#174878') + disc(50, 50, 42, INK) + disc(50, 50, 38, ['#FFF3A8', '#FFB321']) + outlined('high-voltage', 50, { x: 47, y: 45 }) },
    struck: { width: 46, height: 46, body: disc(23, 23, 21, INK) + disc(23, 23, 18, '#FFF3A8') + outlined('high-voltage', 27, { x: 23, y: 22 }) },
    round: { width: 100, height: 104, body: group(solid(disc(0, 0, 45, ['#FFE98A', '#F59A2E']), '', { border: 4, light: 'litHead' }), { x: 50, y: 50 }) },
  }),
  ...under('guild_war/new_ui/ui_atlas/gjls_img_', {
    xjb1: cup('won'), xjb2: cup('lost'), xjb3: cup('even'),
    win: rosetteOf('trophy', [GOLD[0]!, '#F0862A'], '#E2403A'), lose: stampOf('sleeping-face', ['#B9C2D6', '#7A86A6']), draw: stampOf('handshake', ['#BFE8FF', '#5FA8DC']),
  }),
};
