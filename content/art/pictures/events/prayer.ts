/*
 * Builds the parts of a tall paper lantern as separate pictures, and a set of small lanterns in
 * various shapes. Folds, drum and foot are all 720 wide and centred on 360, and folds and drum
 * share the places of their wires, so they line up when set above each other. The drum borrows its
 * shadows from the river pictures, and the small lanterns reuse the lotus from there. Everything
 * is drawn once, when the module loads.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { still, visage } from '#content/art/figures/still';
import { lotus, shadowPlay } from '#content/art/pictures/events/river';
import { times } from '#content/art/scenes/chance';

/** One tall lantern: a drum that turns over the flame, and a fold of paper for each lantern that can be lit. */

const GOLD = ['#FFF0A0', '#FFC02E', '#E08A12'];
/**
 * Where the wires start and end, in the folds and in the drum alike. In between they bend away
 * from the middle, but they come back to the same x, so a wire runs on from one fold into the
 * next.
 */
const WIRES = [150, 290, 430, 570];

const FOLD = 164;
/**
 * One path serves as the paper and as the clip for what lies on it, so light and wires follow the
 * curved sides.
 */
const foldShape = `M52 2H668Q706 ${FOLD / 2} 668 ${FOLD - 2}H52Q14 ${FOLD / 2} 52 2Z`;
/**
 * `light` goes below the wires and is cut to the paper. It is empty by default; the best fold
 * alone passes a glow.
 */
const fold = (paper: string[], wire: string, light = ''): Picture => ({
  width: 720, height: FOLD,
  body: solid(path(foldShape, paper), within(foldShape, light + WIRES.map((x) => line(svg`M${x} 0Q${x + (x - 360) * 0.07} ${FOLD / 2} ${x} ${FOLD}`, wire, 2.4, 'opacity="0.28"')).join('')), { border: 4 }),
});
const shine = glow(300, FOLD / 2, 240, '#FFF9E0', 0.7);

/**
 * The origin is the upper end of the cord, so `x` and `y` name the point from which it hangs.
 */
const tassel = (x: number, y: number, scale = 1): string => group(line('M0 0V26', '#FFC02E', 5) +
  solid(disc(0, 26, 9, '#E8413C') + path('M-10 34H10L14 86H-14Z', ['#FF6A5A', '#C8283A']), line('M-4 40L-6 82M4 40L6 82', '#FFB0A0', 2.4, 'opacity="0.7"'), { border: 2.6 }), { x, y, scale });

const popsicle = (x: number, y: number, scale: number, turn: number): string => group(solid(
  box(-6, 30, 12, 40, 5, '#E8B878') + path('M-31 -10C-31 -58 31 -58 31 -10V32Q31 42 21 42H-21Q-31 42 -31 32Z', ['#D8F0FF', '#8FC8F8']), '', { border: 3 }), { x, y, scale, turn });

/**
 * Names of bones, compared with the `bone` of each limb; a limb on one of these is left out of the
 * runners.
 */
const HELD = ['weapon', 'second', 'trail'];
/** With empty hands they are easier to tell from each other. */
const runner = (name: string, x: number, y: number, turn: number): string => {
  const figure = figureOf(name);
  // The spread makes a new figure with its own `limbs`, so the one that `figureOf` returned stays
  // as it is for other pictures.
  return group(still({ ...figure, limbs: (face) => figure.limbs(face).filter(({ bone }) => !HELD.includes(bone)) }), { x, y, scale: 0.8, turn });
};

/** The team runs after an ice lolly for ever. */
const drum: Picture = {
  width: 720, height: 356, density: 1.4,
  body: (() => {
    // The paper starts at 156 and ends at 346. The roof, which reaches down to 178, and the gold
    // ring from 332 on are drawn later and cover both edges.
    const shape = 'M76 156H644Q668 244 644 346H76Q52 244 76 156Z';
    // The runners stand 114 apart from 244 to 586, and every second one is 10 higher and leans the
    // other way. The lolly at 126 is ahead of them all on the left.
    const runners = ['hero_2', 'hero_36', 'hero_1', 'hero_28'].map((who, i) => runner(who, 244 + i * 114, 326 - (i % 2) * 10, i % 2 ? 6 : -8)).join('');
    const roof = 'M40 156Q96 136 124 74Q130 46 170 46H550Q590 46 596 74Q624 136 680 156Q690 172 672 178H48Q30 172 40 156Z';
    return line('M360 0V60', '#FFC02E', 8) + glow(360, 240, 330, '#FFA63A', 0.8) +
      solid(path(shape, ['#FFF3B0', '#FFDC7A', '#FFB04A']), within(shape, glow(360, 300, 220, '#FFFBE0', 1) + shadowPlay(runners + popsicle(126, 252, 0.9, -14)) +
        WIRES.map((x) => line(svg`M${x} 150Q${x + (x - 360) * 0.06} 244 ${x} 346`, '#B3482A', 3, 'opacity="0.4"')).join('')), { border: 4 }) +
      solid(path(roof, ['#F2604A', '#B3283A', '#7A1A3A']), [200, 280, 440, 520].map((x) => line(svg`M${x} 50Q${x + (x - 360) * 0.2} 110 ${x + (x - 360) * 0.42} 172`, '#6A1430', 4, 'opacity="0.45"')).join('') + line('M50 168H670', '#FFD76A', 7), { border: 4 }) +
      tassel(50, 176, 0.9) + tassel(670, 176, 0.9) + solid(box(40, 332, 640, 20, 10, GOLD), '', { border: 3.4 });
  })(),
};
/**
 * The tassels are drawn first and start at 30, so the bar, which ends at 38, hides the tops of
 * their cords.
 */
const foot: Picture = {
  width: 720, height: 124,
  body: tassel(200, 30, 0.8) + tassel(360, 30, 0.8) + tassel(520, 30, 0.8) +
    solid(box(34, 4, 652, 34, 16, GOLD), times(9, (i) => disc(72 + i * 72, 21, 5, '#B3621A')), { border: 4 }),
};

const EAR = path('M-9 8C-16 -20 -10 -44 0 -46C10 -44 16 -20 9 8Z', '#FFF6E0');
const LIGHTS: Record<string, () => string> = {
  star: () => solid(path(star(0, 2, 46, 5, 0.5), ['#D8F8A8', '#5FC84E']), times(5, (i) => {
    // The first rib points straight up: for `i` = 0 the angle is -90 degrees, and the line ends at
    // 0, -40.
    const angle = (i / 5) * Math.PI * 2 - Math.PI / 2;
    return line(svg`M0 2L${Math.cos(angle) * 42} ${2 + Math.sin(angle) * 42}`, '#fff', 3, 'opacity="0.7"');
  }), { border: 2.8 }) + glow(0, 2, 36, '#FFF3A0', 0.9),
  // `side` mirrors place and tilt, which gives ears at -13 and 13 turned by -14 and 14. They come
  // before the body so that it covers their roots.
  rabbit: () => [-1, 1].map((side) => group(solid(EAR, path('M-4 2C-8 -16 -4 -32 0 -34C4 -32 8 -16 4 2Z', '#FF9AAE'), { border: 2.6 }), { x: side * 13, y: -14, turn: side * 14, scale: 0.8 })).join('') +
    solid(oval(0, 10, 36, 30, ['#FFFDF0', '#FFE08A']), line('M-16 -16Q-24 10 -16 38M16 -16Q24 10 16 38', '#E8A052', 2.6, 'opacity="0.6"'), { border: 2.6 }) +
    disc(-11, 6, 4.4, '#D8304A') + disc(11, 6, 4.4, '#D8304A') + line('M-5 17Q0 22 5 17', INK, 2.6) +
    [-24, 24].map((x) => solid(disc(x, 40, 9, '#F0504F'), disc(x, 40, 3, '#FFE08A'), { border: 2.4 })).join(''),
  lotus: () => group(lotus(), { y: 34, scale: 0.66 }),
  koi: () => solid(path('M22 4Q46 -26 52 -20Q48 0 52 26Q42 28 22 8Z', '#FF9A3A') + path('M-44 6C-34 -30 8 -34 28 4C8 36 -34 38 -44 6Z', ['#FF6A4A', '#FFB84A']),
    line('M-12 -16Q-2 4 -12 28M2 -18Q12 4 2 26M14 -12Q22 4 14 20', '#fff', 3, 'opacity="0.65"') + disc(-28, 0, 7, '#fff') + disc(-29, 0, 4, INK), { border: 2.8 }),
  dragon: () => group(visage(figureOf('hero_13')), { y: 8, scale: 0.62 }),
};

const FOLDER = 'activity/new_ui/19/';
/**
 * The small lanterns take their names from the keys of `LIGHTS`, so a new entry there becomes a
 * picture without a change here.
 */
export const PRAYER: Record<string, Picture> = {
  [`${FOLDER}fold_best`]: fold(['#FFF9D8', '#FFE48A', '#FFC65A'], '#C8642A', shine),
  [`${FOLDER}fold_lit`]: fold(['#FFF0C8', '#FFD88A', '#F5B25A'], '#C8642A', shine),
  [`${FOLDER}fold_dark`]: fold(['#6A4A8E', '#4E3676', '#3A2860'], '#9A7AC8'),
  [`${FOLDER}drum`]: drum,
  [`${FOLDER}foot`]: foot,
  [`${FOLDER}popsicle`]: { width: 34, height: 50, body: popsicle(17, 19, 0.36, 12) },
  ...Object.fromEntries(Object.entries(LIGHTS).map(([name, draw]) => [`shuzhi/lantern_${name}`, { width: 112, height: 112, body: group(draw(), { x: 56, y: 54 }) }])),
};
