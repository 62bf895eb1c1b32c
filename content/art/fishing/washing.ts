/*
 * Draws the yard where gear is washed, the tub in two halves, and the laundry that stands for each
 * quality. garment takes a colour from QUALITY and a cut from GARMENTS, and makes a dry and a wet
 * picture of it. The yard has two ropes for the laundry, while tub and tubBack share a width so
 * that somebody can stand between them.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, ring, within, type Fill } from '#content/art/draw/shapes';
import { MORE, WIDTH } from '#content/art/places/Place';
import { houses, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** Refining is washing: what the tackle can hangs on the line, the finer the better dressed. */

const QUALITY = ['', '#8A94A8', '#4FBF35', '#3D8FE8', '#9A5AE0', '#F58A2A', '#E8404A'];
const CLOTH = '#FFFBEF';

/**
 * The shape is the cloth itself, and the detail is laid on it. garment passes them to solid
 * separately and adds the wetness to the detail.
 */
type Garment = (color: string) => [shape: string, detail: string];
/**
 * Used as it is for quality 4 and, with a star on the chest, for quality 6, so a change here
 * alters both.
 */
const shirt: Garment = (color) => [
  path('M-24 0H24L84 10V60H56V122H-56V60H-84V10Z', CLOTH),
  path('M-24 0L0 22L24 0H38L4 35H-4L-38 0Z', color) + box(-84, 48, 28, 12, 0, color) + box(56, 48, 28, 12, 0, color) + box(-56, 106, 112, 16, 0, color),
];
/**
 * Starts at 2, although QUALITY also has a colour for 1. Asking garment for a quality without an
 * entry here throws.
 */
const GARMENTS: Record<number, Garment> = {
  2: (color) => [path('M-66 0H66V116H-66Z', CLOTH), box(-66, 14, 132, 8, 0, color) + box(-66, 103, 132, 5, 0, color) + times(12, (i) => line(`M${-60 + i * 11} 112V120`, color, 3))],
  3: (color) => [
    path('M-26 0Q0 14 26 0L56 8L80 44L58 60L52 52V120H-52V52L-58 60L-80 44L-56 8Z', CLOTH),
    line('M-26 2Q0 18 26 2', color, 8) + path('M-80 44L-58 60L-52 52L-73 34ZM80 44L58 60L52 52L73 34Z', color) + box(-52, 108, 104, 12, 0, color),
  ],
  4: shirt,
  // The wavy hem is six arcs of 19.33, together 115.98, which fits the 116 from -58 to 58. Another
  // width of the shirt needs another step.
  5: (color) => [
    path('M-24 0H24L84 10V62H58V126H-58V62H-84V10Z', CLOTH),
    path('M-24 0L0 22L24 0H38L4 35H-4L-38 0Z', color) + box(-84, 48, 28, 14, 0, color) + box(56, 48, 28, 14, 0, color) + path(`M-58 126V114${'q9.700 -16 19.330 0'.repeat(6)}V126Z`, color),
  ],
  6: (color) => {
    const [shape, detail] = shirt(color);
    return [shape, `${detail}${path('M0 34L5 46L18 46L8 54L12 66L0 58L-12 66L-8 54L-18 46L-5 46Z', '#FFD25E')}`];
  },
};

const peg = (x: number): string => solid(box(x - 6, -14, 12, 30, 4, ['#F2C488', '#C98046']), line(`M${x - 4} 0H${x + 4}`, '#7A4528', 2.6), { border: 2.2 });
/**
 * The tip is 1.8 radii above y, and the lower half is a half circle around y + 1, so a drop ends
 * at y + 1 + radius.
 */
const drop = (x: number, y: number, radius: number): string =>
  path(`M${x} ${y - radius * 1.8}Q${x + radius} ${y} ${x + radius} ${y + 1}A${radius} ${radius} 0 0 1 ${x - radius} ${y + 1}Q${x - radius} ${y} ${x} ${y - radius * 1.8}Z`, '#BFF5FF', 'stroke="#2A6A9A" stroke-width="2.2"');

function garment(quality: number, isWet: boolean): Picture {
  const color = QUALITY[quality]!;
  const [shape, detail] = GARMENTS[quality]!(color);
  // The darker water goes into the detail, on the cloth, while the glow and the drops are painted
  // before the garment and lie behind it.
  const water = isWet ? path('M-50 120V70Q-30 96 0 88T52 76V120Z', '#6FC0E8', 'opacity="0.2"') : '';
  const wet = isWet ? glow(0, 64, 92, color, 0.7) + drop(-44, 142, 6) + drop(8, 152, 7) + drop(40, 138, 5) : '';
  // The upper edge of the cloth is at 0, where the pegs sit, and moves to y 18 to leave room for
  // them. Below, the lowest drop ends at 160 + 18 = 178, so the height of 180 has almost nothing
  // to spare.
  return { width: 184, height: 180, density: 2, body: group(wet + solid(shape, detail + water, { border: 3.2 }) + peg(-38) + peg(38), { x: 92, y: 18 }) };
}

/** The yard behind the pier, between two bamboo poles. */
function yard(): Picture {
  const pole = (x: number): string => solid(box(x - 11, 60, 22, 760, 8, ['#9FCB6A', '#5F8F3F']), times(7, (i) => line(`M${x - 11} ${130 + i * 110}H${x + 11}`, '#3F6A2A', 5)), { border: 3.4 });
  // Rows of six, 130 apart, with every second row moved by 60 like brickwork. Number 7 is the
  // second stone of the second row: 130 - 40 + 60 = 150, at y 810. The fifth row has only four.
  const stones = times(28, (i) => box((i % 6) * 130 - 40 + (Math.floor(i / 6) % 2) * 60, 764 + Math.floor(i / 6) * 46, 118, 38, 12, '#fff', 'opacity="0.07"'));
  // Hangs from y - 12 at the ends to y + 9 in the middle. The same curve is drawn dark and then
  // narrower in light, which leaves an edge of 2 on both sides.
  const rope = (y: number): string => line(`M-10 ${y - 12}Q360 ${y + 30} 730 ${y - 12}`, '#3B2236', 8) + line(`M-10 ${y - 12}Q360 ${y + 30} 730 ${y - 12}`, '#F2E2C0', 4);
  const body = box(0, -MORE, WIDTH, 1010 + MORE, 0, ['#14285A', '#1F3A6A', '#2F6A8A', '#6FA89A', '#FFCF8A']) + stars(60, 420) + glow(360, 660, 460, '#FFE0A0', 0.6) +
    hazy(houses(764, 88, 110, ['#3F5A80', '#5A7A8A'], '#FFE08A', 9, -30), 1) + box(0, 756, WIDTH, 700, 0, ['#7A6A8A', '#3F3560', '#2A2448']) + stones + pole(10) + pole(710) + rope(162) + rope(382);
  return { width: WIDTH, height: 1280 + MORE * 2, density: 1, body: group(body, { y: MORE }) };
}

const FOAM: Fill = ['#FFFFFF', '#E4F2FF'];
/**
 * The highlights are measured in radii, so they suit any size of bubble: one of radius 30 gets a
 * dot of 7.8, placed 9 up and 9 to the left.
 */
const suds = (list: [number, number, number][]): string => solid(each(list, (x, y, radius) => disc(x, y, radius, FOAM)),
  each(list, (x, y, radius) => disc(x - radius * 0.3, y - radius * 0.3, radius * 0.26, '#fff') + line(`M${x + radius * 0.2} ${y + radius * 0.55}q${radius * 0.3} ${-radius * 0.1} ${radius * 0.38} ${-radius * 0.45}`, '#A9CDE8', 3)), { border: 3.2, ink: '#4A5A8A' });

/** The front half of the tub: whoever washes stands behind it. */
function tub(): Picture {
  const wood = 'M-178 0Q-168 100 -150 130Q0 160 150 130Q168 100 178 0Z';
  // Staves draw together from 40 apart to 35 as the tub narrows. They are longer than the wood and
  // are cut to it together with the hoops.
  const staves = times(8, (i) => line(`M${-140 + i * 40} -10L${-124 + i * 35} 160`, '#7A4528', 4, 'opacity="0.6"'));
  const hoops = line('M-176 40Q0 76 176 40', '#F0B43A', 14) + line('M-160 104Q0 136 160 104', '#F0B43A', 14);
  return {
    width: 380, height: 220, density: 1.5,
    body: group(oval(0, 142, 180, 22, radiant('#1E0F3A/0.5', '#1E0F3A/0')) + solid(path(wood, ['#E0A066', '#9A5A30']), within(wood, staves + hoops), { border: 4.6, light: 'litBig' }) +
      suds([[-136, -6, 26], [-104, 8, 30], [-58, 16, 26], [-10, 14, 32], [42, 16, 26], [88, 8, 30], [132, -6, 26], [-84, -14, 18], [66, -10, 20], [16, -12, 18]]), { x: 190, y: 50 }),
  };
}
/**
 * Half as wide as the wood of the tub, 178, and centred at 190 as well, so both halves line up
 * when their left edges do. It has to be painted before whoever washes, and the tub after.
 */
const tubBack: Picture = { width: 380, height: 90, density: 1.5, body: group(solid(oval(0, 0, 178, 34, ['#8FE0EC', '#4FA8D0']), '', { border: 4.6 }), { x: 190, y: 45 }) };

/**
 * Nearly clear in the middle and dense towards the edge, like a soap bubble.
 */
const shimmer: Picture = {
  width: 56, height: 56, density: 2,
  body: disc(28, 28, 24, radiant('#fff/0.05', '#BFF5FF/0.2/0.7', '#FFB8E8/0.75/0.95', '#fff/0.9')) + ring(28, 28, 24, '#fff', 2.4) + disc(20, 18, 4, '#fff'),
};

/**
 * Dry and wet cloths have the same size and the same origin, so one can replace the other on the
 * rope without a jump.
 */
export const WASHING_PICTURES: Record<string, Picture> = {
  'fishing/new_ui/yard': yard(),
  'fishing/new_ui/tub': tub(),
  'fishing/new_ui/tub_back': tubBack,
  'fishing/new_ui/shimmer': shimmer,
  ...Object.fromEntries([2, 3, 4, 5, 6].flatMap((quality) => [[`fishing/new_ui/cloth_${quality}`, garment(quality, false)], [`fishing/new_ui/cloth_${quality}_wet`, garment(quality, true)]])),
};
