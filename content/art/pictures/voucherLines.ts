/*
 * Draws what hangs and stands around the bath: vouchers on their pegs, sagging lines, a post,
 * seals, an open hatch and the bather in his tub. The vouchers come from one function that derives
 * cuts, stains, drops and pegs from the width and height in SIZES, so a new size needs no drawing
 * of its own. Most bodies are drawn around a handy origin and then moved into their frame by a
 * group, whose offsets have to leave room for whatever sticks out.
 */
import { frozen } from '#content/art/figures/Face';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, group, line, oval, path, radiant, star, svg, within, type Fill } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** Gold vouchers hang to dry beside the bath, each larger than the last. */

/** Width and height of the paper, from the smallest. */
const SIZES: [width: number, height: number][] = [[134, 110], [158, 121], [182, 132], [236, 144], [288, 158], [412, 176]];
const [MARGIN, ABOVE] = [16, 24];
const BROWN = '#7E4508';

const droplet = (x: number, y: number, scale: number): string => group(
  solid(path('M0 -12C6 -4 9 1 9 6A9 9 0 0 1 -9 6C-9 1 -6 -4 0 -12Z', '#BFF5FF'), disc(-3, 5, 2.4, '#fff'), { border: 2 }), { x, y, scale },
);
/**
 * Reaches from 18 above its origin to 20 below it, so at height 0 it grips the paper's upper edge
 * from both sides.
 */
const peg = (x: number, turn: number): string => group(
  solid(box(-7, -18, 14, 38, 4, ['#F2C488', '#C98046']), line('M-7 0H7', '#7A4528', 3) + line('M0 4V18', '#7A4528', 2.4), { border: 2.6 }), { x, turn },
);

/** Pegged to its line; the paper is still wet at its lower edge. */
function voucher([width, height]: [number, number]): Picture {
  // The cut corners grow with the paper but stop at 26: a width of 134 gives about 18.8, while 236
  // would give 33 and is held at 26.
  const [half, cut] = [width / 2, Math.min(26, width * 0.14)];
  // The origin is the middle of the upper edge, where the paper hangs. The upper corners are cut,
  // the lower ones rounded by 12.
  const shape = svg`M${cut - half} 0H${half - cut}L${half} ${cut}V${height - 12}Q${half} ${height} ${half - 12} ${height}H${12 - half}Q${-half} ${height} ${-half} ${height - 12}V${cut}Z`;
  // The stain starts at about three quarters of the height and waves; being clipped to the paper,
  // it may run square into the rounded corners.
  const wet = path(svg`M${-half} ${height * 0.78}Q${-half / 2} ${height * 0.68} 0 ${height * 0.78}T${half} ${height * 0.76}V${height}H${-half}Z`, '#C9701A', 'opacity="0.32"');
  const shine = path(svg`M${-width * 0.42} ${height}L${-width * 0.2} 0H${-width * 0.06}L${-width * 0.28} ${height}Z`, '#fff', 'opacity="0.3"');
  // Wet edge, paw and shine are clipped to the shape. Drops and pegs are added after it, since
  // they reach beyond the paper.
  const body = solid(
    path(shape, ['#FFF6B8', '#FFD04A', '#F2A01E']),
    within(shape, wet + group(paw(0, 0, height * 0.5, '#fff'), { x: width * 0.3, y: height * 0.42, turn: 14, opacity: 0.3 }) + shine) +
      box(10 - half, 20, width - 20, height - 30, 8, 'none', 'stroke="#B5701A" stroke-width="2.6" stroke-dasharray="8 6" opacity="0.75"') + disc(0, 14, 6, BROWN),
    { border: 3.8, light: 'litHead' },
  ) + droplet(-width * 0.3, height + 12, 0.8) + droplet(width * 0.18, height + 20, 0.66) + peg(-width * 0.34, -4) + peg(width * 0.34, 5);
  // ABOVE leaves 24 for pegs that stand up 18, and 36 remain below for the drops: the lower one
  // ends at about 20 + 15 * 0.66 = 30 under the paper. The smallest voucher thus becomes a picture
  // of 166 by 170.
  return { width: width + MARGIN * 2, height: height + ABOVE + 36, body: group(body, { x: half + MARGIN, y: ABOVE }) };
}

/** Between the two posts; each sags more than the one above. */
const clothesline = (sag: number): Picture => {
  // A curve of this kind passes halfway to its control point, hence the doubled sag. With 10 the
  // control lies at 32 and the middle of the line at 21, well inside a height of 36.
  const d = svg`M6 12Q350 ${12 + sag * 2} 694 8`;
  // The same curve three times, widest first: an ink rim, the cord, and the dashes of its twist.
  return { width: 700, height: sag + 26, body: line(d, '#3B2236', 10) + line(d, '#FFE9B8', 5) + line(d, '#C98A4E', 5, 'stroke-dasharray="3 9"') };
};
const post: Picture = {
  width: 34, height: 920,
  body: solid(box(6, 6, 22, 908, 8, ['#E0A25E', '#9A5C2A']), times(3, (i) => box(4, 24 + i * 270, 26, 12, 4, ['#FFE27A', '#E0A21A'])), { border: 4 }),
};

/** What comes on top. */
const seal = (fill: Fill, size: number): Picture => ({
  width: size, height: size, body: solid(path(star(size / 2, size / 2, size / 2 - 4, 12, 0.84), fill), '', { border: size > 80 ? 4 : 2.8 }),
});

/**
 * Used both as the tub's outline and as the mask for its staves and hoops, so these end at the
 * bulging sides. Its foot is at 0 and its rim at -96.
 */
const STAVES = 'M-108 -96H108Q118 -44 96 0H-96Q-118 -44 -108 -96Z';
/**
 * The bubbles sit around the rim. They are drawn after the bather and before the tub, so they
 * cover his lower edge while the wood hides their undersides.
 */
const FOAM: [x: number, y: number, radius: number][] = [[-84, -100, 22], [-50, -112, 26], [-10, -106, 24], [30, -112, 26], [66, -106, 24], [92, -98, 18]];
const wisp = (x: number, y: number): string => oval(x, y, 34, 74, radiant('#FFFFFF/0.5', '#FFFFFF/0.2/0.5', '#FFFFFF/0'));
/** Somebody bathes below the last line, where nothing hangs. */
const bather: Picture = {
  width: 260, height: 310,
  body: group(
    wisp(-96, -170) + wisp(88, -180) + group(frozen(visage(figureOf('hero_21'), { mood: 'happy', mouth: 'laugh' })), { x: 2, y: -170, scale: 1.3, turn: 6 }) +
      group(solid(path('M-30 6Q-34 -10 -22 -14H22Q34 -10 30 6Q0 14 -30 6Z', '#fff'), line('M-24 -2Q0 4 24 -2', '#8FC4E8', 4), { border: 2.6 }), { x: 8, y: -234, scale: 1.2, turn: 6 }) +
      solid(FOAM.map((bubble) => disc(...bubble, '#F2FBFF')).join(''), '', { border: 3 }) +
      solid(
        path(STAVES, ['#F5C07A', '#D98F48', '#B36A2E']),
        within(STAVES, times(9, (i) => line(svg`M${-96 + i * 24} -96V0`, '#8A4F22', 3.5, 'opacity="0.5"')) + box(-120, -82, 240, 13, 3, '#E0A21A') + box(-120, -28, 240, 13, 3, '#E0A21A')),
        { border: 4.6, light: 'litHead' },
      ),
    { x: 130, y: 300 },
  ),
};

/** Its shutters stand open; whoever has a privilege finds a present behind them. */
const hatch: Picture = {
  width: 150, height: 160,
  body: solid(box(30, 8, 112, 140, 6, ['#B97A3E', '#7E4A22']), box(40, 18, 92, 120, 3, radiant('#B88A4E', '#5E3A1A')), { border: 4 }) +
    solid(path('M32 10L8 2V156L32 146Z', ['#E0A25E', '#A8662E']), line('M14 34V124M24 32V126', '#7A4528', 2.4), { border: 3.4 }),
};

/**
 * Names count from 1, while the arrays count from 0: voucher_1 is the smallest and line_1 has the
 * sag of 10. The order of SIZES therefore decides which name gets which paper. The two level seals
 * share a size, so one can take the other's place without a jump.
 */
export const VOUCHER_LINES: Record<string, Picture> = {
  ...Object.fromEntries(SIZES.map((size, i) => [`recharge/new_ui/voucher_${i + 1}`, voucher(size)])),
  ...Object.fromEntries([10, 14, 18].map((sag, i) => [`recharge/new_ui/line_${i + 1}`, clothesline(sag)])),
  'recharge/new_ui/post': post,
  'recharge/new_ui/extra': seal(['#FF8A7A', '#E0303E'], 70),
  'recharge/new_ui/level_on': seal(['#FF9A8A', '#E8414E', '#B0202E'], 104),
  'recharge/new_ui/level_off': seal(['#E8EEF5', '#A9B4C8', '#7C879E'], 104),
  'recharge/new_ui/hatch': hatch,
  'recharge/new_ui/bather': bather,
};
