/*
 * Draws the fitting room as separate layers: the room with its mirror, the valance, the tailor
 * with her bubble, the tags, and the rail with what hangs on it. The room is drawn in the
 * coordinates of a 1280 screen and then moved down by ABOVE, so its background has to start at
 * -ABOVE to fill the picture. The mirror's outline is shared by frame, pane, reflections and light
 * bulbs, and one curtain is drawn and then mirrored for the other side.
 */
import { under } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, star, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import { posed } from '#content/art/figures/still';
import { HEIGHT, WIDTH } from '#content/art/scenes/air';
import { times } from '#content/art/scenes/chance';

/** A fitting room: whoever is dressed stands before a large mirror, and his clothes hang on a rail below. */

const INK = '#3B2236';
/** How far the room reaches above a screen of 1280. */
const ABOVE = (HEIGHT - 1280) / 2;
/**
 * The arch spans 176 to 544 and rises from 352 to 168, so it is 184 high and 184 to either side of
 * 360. The bulbs rely on these numbers.
 */
const MIRROR = 'M176 792V352Q176 168 360 168Q544 168 544 352V792Z';
/**
 * The left curtain only: wide at the top, drawn in to 60 at y 640, and wider again below. It
 * begins at -ABOVE so that no gap shows on high screens.
 */
const CLOTH = `M0 ${-ABOVE}H176Q172 330 118 520Q92 600 60 640Q96 760 92 900V1300H0Z`;

const bulb = (x: number, y: number): string => glow(x, y, 40, '#FFE9A0', 0.9) + solid(disc(x, y, 9, '#FFFBE0'), '', { border: 2.4 });
const arch = (i: number): string => {
  // Goes from half a turn to a full one, and as y grows downwards this is the upper half of the
  // circle: 0 gives (176, 352), 6 gives (360, 168) and 12 gives (544, 352). Thirteen bulbs are
  // thus needed to reach both ends; those on the straight sides are placed apart.
  const angle = Math.PI * (1 + i / 12);
  return bulb(360 + Math.round(Math.cos(angle) * 184), 352 + Math.round(Math.sin(angle) * 184));
};
const SPARKS: [x: number, y: number, size: number][] = [[250, 330, 13], [470, 300, 9], [300, 250, 13], [430, 420, 9], [236, 470, 13], [494, 500, 9]];
/**
 * Drawn in the frame's own coordinates; the room then shrinks it to 0.92 to let the gold rim show.
 * The shift of 28.8 there is 360 * 0.08 and keeps it centred, so another scale needs another
 * shift.
 */
const glass = within(MIRROR, box(160, 150, 400, 650, 0, ['#5A7AC8', '#8FB8E8', '#E2C0D4']) +
  path('M210 800L420 150H480L270 800ZM300 800L500 190H516L322 800Z', '#fff', 'opacity="0.28"') + each(SPARKS, (x, y, size) => path(star(x, y, size, 4, 0.25), '#fff')));

/**
 * Each crease moves inwards as it falls, like the gathered cloth: the one at 100 passes 66 at y
 * 640 and ends at 60. The golden tie is added after the clipped folds and starts at -10, which
 * puts its cut end outside the picture.
 */
const drape = solid(path(CLOTH, ['#B8264A', '#8E1C44', '#5A1038']), within(CLOTH,
  [24, 62, 100, 138].map((x) => line(`M${x} ${-ABOVE}V40Q${x + 6} 340 ${x * 0.62 + 4} 640T${x * 0.6} 920V1300`, '#3A0826', 9, 'opacity="0.42"')).join('') + line(`M8 ${-ABOVE}V40Q12 400 8 920V1300`, '#FF8AA0', 5, 'opacity="0.35"'),
), { border: 4.6 }) + solid(path('M-10 620Q40 664 84 626L88 660Q44 702 -10 660Z', GOLD), '', { border: 3.4 });

/**
 * From the bottom up: shadow, side, then the top plate, whose oval hides the straight upper edge
 * of the side.
 */
const dais = oval(360, 836, 176, 34, '#1A0A20', 'opacity="0.35"') +
  solid(path('M210 796V834Q220 868 360 868Q500 868 510 834V796Z', ['#F2574A', '#B8283A']), '', { border: 4.4 }) +
  solid(oval(360, 798, 150, 34, ['#FFFBEC', '#FFE3B8']), oval(360, 798, 124, 26, 'none', 'stroke="#F2574A" stroke-width="5"') + oval(360, 798, 98, 19, 'none', 'stroke="#F2574A" stroke-width="3"'), { border: 4 });

/** Behind everything; the boards go on below the rail. */
const room: Picture = {
  width: WIDTH, height: HEIGHT, density: 1.5,
  body: group(
    box(0, -ABOVE, WIDTH, 770 + ABOVE, 0, ['#4A2A5E', '#8A4A72', '#B8687A']) + times(12, (i) => box(i * 62 + 6, -ABOVE, 30, 770 + ABOVE, 0, '#fff', 'opacity="0.05"')) +
      box(0, 770, WIDTH, 510 + ABOVE, 0, ['#8A4A3A', '#4A2230']) + times(7, (i) => line(`M${360 + (i - 3) * 70} 770L${360 + (i - 3) * 290} ${1280 + ABOVE}`, '#2E1420', 4, 'opacity="0.4"')) + box(0, 762, WIDTH, 14, 0, '#FFD0A0') +
      oval(360, 520, 430, 460, radiant('#FFE9B0/0.65', '#FFD9A0/0.25/0.55', '#FFD9A0/0')) +
      solid(path(MIRROR, ['#FFE98A', '#F0A82A', '#A8641A']), '', { border: 5.4 }) +
      group(path(MIRROR, '#5A7AC8', `stroke="${INK}" stroke-width="9"`) + glass, { x: 28.8, y: 38, scale: 0.92 }) +
      times(13, arch) + each([[176], [544]], (x) => [430, 510, 590].map((y) => bulb(x, y)).join('')) +
      drape + group(drape, { x: WIDTH, scaleX: -1 }) + dais + glow(360, 560, 230, '#FFF3C4', 0.7),
    { y: ABOVE },
  ),
};

/** Hangs from the rail above the curtains. */
const valance: Picture = {
  width: WIDTH, height: 124,
  body: box(0, 0, WIDTH, 40, 0, '#3E2350') + solid(
    times(8, (i) => path(`M${i * 92 - 8} 34H${i * 92 + 84}V76Q${i * 92 + 38} 120 ${i * 92 - 8} 76Z`, ['#E04A66', '#A8244A'])),
    times(8, (i) => line(`M${i * 92 - 8} 76Q${i * 92 + 38} 120 ${i * 92 + 84} 76`, '#FFC83A', 6)), { border: 4 },
  ) + solid(box(-10, 24, WIDTH + 20, 18, 8, GOLD), '', { border: 4 }),
};

/** She has made it all; her tape still lies around the guest. */
const tailor: Picture = {
  width: 310, height: 260,
  body: oval(170, 242, 64, 13, '#1A0A20', 'opacity="0.35"') +
    group(frozen(posed(figureOf('hero_44'), { armF: -110, armB: 30 }, { mood: 'happy', mouth: 'cat' })), { x: 170, y: 242, scale: 1.36, scaleX: -1 }) +
    line('M128 174Q72 202 42 170', INK, 12) + line('M128 174Q72 202 42 170', '#FFE27A', 7) + line('M128 174Q72 202 42 170', '#C9760C', 7, 'stroke-dasharray="2.5 8"'),
};
/**
 * The box ends at 124 and only the tail goes on to 148, which leaves 4 below for the border.
 */
const bubble: Picture = {
  width: 196, height: 152,
  body: solid(path('M18 4H178Q192 4 192 18V110Q192 124 178 124H120L104 148L92 124H18Q4 124 4 110V18Q4 4 18 4Z', '#FFFBF0'), '', { border: 3.4 }),
};
/** What a dress adds, on a paper tag. */
const tag: Picture = {
  width: 176, height: 74,
  body: line('M88 0V14', '#FFE9B8', 3.4) + solid(path('M14 10H156L172 40L156 70H14Q4 70 4 60V20Q4 10 14 10Z', ['#FFFBEC', '#FFE3B0']), disc(158, 40, 4, INK), { border: 3 }),
};

/** Under the clothes it is dark, so that they stand out. */
const rack: Picture = {
  width: WIDTH, height: 760,
  body: box(0, 0, WIDTH, 760, 0, ['#2A1024/0', '#2A1024/0.78/0.2', '#2A1024/0.94']) + solid(box(-10, 34, WIDTH + 20, 16, 8, GOLD), line(`M0 38H${WIDTH}`, '#fff', 3, 'opacity="0.7"'), { border: 4 }),
};
/**
 * The glow is round and gets stretched to suit the taller frame: its centre moves to 118.8 and its
 * lower end to 237.6 of 240.
 */
const chosen: Picture = { width: 220, height: 240, density: 1, body: group(glow(110, 110, 110, '#FFE08A'), { scaleY: 1.08 }) };

/**
 * Shares its origin with the hanger, at the middle of the neck, so the two fit together without
 * any shift of their own.
 */
const ROBE = 'M-18 2Q0 14 18 2L52 16L76 78L48 92L38 64L50 152Q0 172 -50 152L-38 64L-48 92L-76 78L-52 16Z';
/**
 * The hook's loop rises to -39, so moving the drawing down by 46 leaves 7 above it, enough for
 * half the ink's width. The hanger is painted before the paper, which then hides most of its bar.
 */
const HANGER = 'M0 -30A9 9 0 1 1 9 -21Q2 -16 0 -8M0 -8L-58 20M0 -8L58 20M-58 20H58';
/**
 * Each position is that of the coloured head; the needle runs from there 8 to the right and 9
 * down.
 */
const PINS: [x: number, y: number, color: string][] = [[-48, 34, '#F2483C'], [48, 34, '#3D9FF0'], [-38, 132, '#FFC02E'], [38, 132, '#5FC04A']];
/** Of a dress to come there is only the paper, with cutting lines and pins. */
const pattern: Picture = {
  width: 170, height: 220,
  body: group(
    line(HANGER, INK, 11) + line(HANGER, '#D9C8E8', 5.5) + solid(path(ROBE, ['#FFFBEC', '#F0DDB8']), '', { border: 3 }) +
      path('M-15 12Q0 22 15 12L46 24L64 74L50 80L36 50L43 142Q0 158 -43 142L-36 50L-50 80L-64 74L-46 24Z', 'none', 'stroke="#8A6A9C" stroke-width="3.4" stroke-dasharray="9 7"') +
      line('M0 26V146', '#B79AC4', 2.6, 'stroke-dasharray="3 7"') + line('M-13 76Q-12 60 2 60Q17 62 14 76Q10 86 1 92V100M1 114V115', '#8A6A9C', 9) +
      each(PINS, (x, y, color) => line(`M${x} ${y}l8 9`, '#8A8AA0', 2.6) + disc(x, y, 5.4, color, `stroke="${INK}" stroke-width="2"`)),
    { x: 85, y: 46 },
  ),
};

/**
 * The keys are the constants' own names, so renaming one of them also renames the key of its
 * picture.
 */
export const WARDROBE = under('heroDerma/new_ui/', { room, valance, tailor, bubble, tag, rack, chosen, pattern });
