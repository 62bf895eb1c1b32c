/*
 * Paints a river at night and the boats, title lanterns, ice lollies and chest that go with it. A
 * boat is put together from back to front: reflection, inside of the hull, cargo, front of the
 * hull, wake. Each cargo is therefore drawn around the boat's origin and may reach down into the
 * hull. The dumpling bowl brings its own front and back and skips the hull. The dumpling, the
 * lotus and the shadow effect are exported for other drawings.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import type { Mood } from '#content/art/figures/Face';
import { still, visage } from '#content/art/figures/still';
import { houses } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { between, times } from '#content/art/scenes/chance';

/** The lantern festival: a floating market on the town's river, where each activity is a boat. */

const GOLD = ['#FFF0A0', '#FFC02E', '#E08A12'];
/**
 * The figure's own origin lands on `x`, `y`; mood and mouth are handed on, so the same character
 * can look different from boat to boat.
 */
const someone = (name: string, mood: Mood, mouth: string, x: number, y: number, scale: number): string => group(still(figureOf(name), { mood, mouth }), { x, y, scale });

/** The hull hides the feet of what stands in the boat, and carries its name. */
const hull = (color: string): string => solid(
  path('M-96 -30Q-64 -10 0 -10Q64 -10 96 -30Q92 18 62 34H-62Q-92 18 -96 -30Z', [shade(color, 0.25), color, shade(color, -0.3)]),
  line('M-92 -24Q-62 -3 0 -3Q62 -3 92 -24', '#FFE3A0', 5) + line('M-80 20Q0 34 80 20', shade(color, -0.45), 3, 'opacity="0.5"'), { border: 3.4 },
);
/**
 * The far rim and the dark inside. It must come before the cargo, and the hull after it, or the
 * cargo would seem to stand in front of the boat.
 */
const inside = solid(path('M-92 -28Q0 -44 92 -28Q60 -8 0 -8Q-60 -8 -92 -28Z', '#5A2E3A'), '', { border: 3 });
/**
 * Four streaks of light that get shorter and fainter further down. The width is twice the distance
 * to the left, which keeps them centred: the first starts at -67.2 and is 134.4 wide, the last
 * starts at about -21 and is 42 wide.
 */
const reflection = oval(0, 36, 96, 13, '#0A1E4A', 'opacity="0.5"') + times(4, (i) => line(svg`M${-96 * (0.7 - i * 0.16)} ${46 + i * 9}h${96 * (1.4 - i * 0.32)}`, '#FFD08A', 4, svg`opacity="${0.6 - i * 0.13}"`));
const wake = line('M-108 30q20 14 50 8M108 30q-20 14 -50 8', '#BFF3F5', 4, 'opacity="0.8"');

/**
 * `y` is the ground on which the parcel stands, and it grows upwards from there. The lid sticks
 * out by 4 on both sides and on top, and the ribbon is longer by the same 4.
 */
const present = (x: number, y: number, width: number, height: number, color: string, bow: string): string => group(
  solid(box(-width / 2, -height, width, height, 5, [shade(color, 0.2), shade(color, -0.12)]) + box(-width / 2 - 4, -height - 4, width + 8, 15, 5, color), box(-6, -height - 4, 12, height + 4, 0, bow)) +
    solid(path(`M0 ${-height - 4}C-30 ${-height - 6} -26 ${-height - 32} 0 ${-height - 6}C26 ${-height - 32} 30 ${-height - 6} 0 ${-height - 4}Z`, bow)), { x, y });

/** A sweet dumpling with a face. */
export const dumpling = (x: number, y: number, radius: number, color = '#FFF8EE', isScared = false): string => group(
  solid(disc(0, 0, 22, ['#FFFFFF', color]), oval(-8, -12, 7, 4, '#fff') + oval(-14, 5, 4, 2.6, '#FF8FA0', 'opacity="0.7"') + oval(14, 5, 4, 2.6, '#FF8FA0', 'opacity="0.7"')) +
    (isScared ? line('M-9 -6V1M9 -6V1', INK, 4.4) + oval(0, 8, 3.6, 4.6, '#7A1B35') : line('M-11 -1Q-7 -7 -3 -1M3 -1Q7 -7 11 -1M-4 4Q0 9 4 4', INK, 2.6)),
  { x, y, scale: radius / 22 });

/**
 * Its foot is the origin, so `turn` fans petals out around one common point.
 */
const petal = (turn: number, width: number, height: number, color: string): string => group(solid(
  path(svg`M0 0C${-width} ${-height * 0.3} ${-width * 0.7} ${-height * 0.8} 0 ${-height}C${width * 0.7} ${-height * 0.8} ${width} ${-height * 0.3} 0 0Z`, [color, '#FFE9F0'])), { turn });
/**
 * The order goes from back to front: wide outer petals, inner petals, flame, and last a short
 * petal. That one is 52 high and the flame begins at 44, so the flame's foot is tucked behind it.
 */
export const lotus = (): string =>
  glow(0, -40, 110, '#FFC46A', 0.9) + [-74, 74, -46, 46].map((turn) => petal(turn, 24, 84, '#FF7FA8')).join('') + petal(-22, 24, 88, '#FF9CBC') + petal(22, 24, 88, '#FF9CBC') +
  solid(path('M0 -44C-16 -58 -6 -72 0 -88C8 -74 16 -58 0 -44Z', ['#FFB02E', '#FFF3A0']), '', { ink: '#C8501A' }) + petal(0, 25, 52, '#FFB4CC');

/**
 * The matrix drops the incoming colours and puts in constants, about 122, 36 and 51 of 255, but
 * keeps the alpha, so what remains is the outline in one colour. Without `sRGB` the constants
 * would be read as linear light and come out much paler.
 */
const SHADOW = '<filter id="paper" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 0.48  0 0 0 0 0.14  0 0 0 0 0.2  0 0 0 1 0"/></filter>';
/** What stands behind lit paper shows as a shadow. */
export const shadowPlay = (body: string): string => `${SHADOW}<g filter="url(#paper)" opacity="0.8">${body}</g>`;

/**
 * What stands in each boat, by the name that ends up in the picture's key. The parts are drawn
 * with the waterline near 0 and everything above it negative.
 */
const CARGO: Record<string, () => string> = {
  /** A sail that is a leaf of the calendar. */
  login: () => solid(box(-4, -136, 8, 120, 3, '#8A5634'), '', { border: 3 }) +
    solid(path('M-44 -128Q0 -138 46 -126Q54 -86 46 -46Q0 -36 -44 -46Q-34 -86 -44 -128Z', '#FFF8E4'), path('M-48 -132Q0 -140 50 -128V-104Q0 -114 -40 -106Z', '#F0504F') + line('M-14 -92H18L0 -56', '#B3283A', 9), { border: 3 }) +
    someone('hero_54', 'happy', 'grin', -64, -10, 0.62),
  // The third parcel stands at -56, on the lids of the two below, which end at -64 and -58. It is
  // drawn last and overlaps both a little.
  gift: () => present(-40, -14, 56, 46, '#F0504F', '#FFD76A') + present(36, -14, 62, 40, '#3D9FF0', '#fff') + present(-2, -56, 50, 40, '#FFB321', '#D8304A'),
  daily: () => someone('hero_53', 'keen', 'shout', -8, -8, 0.92),
  tasks: () => someone('hero_16', 'calm', 'grin', -10, -8, 0.76),
  /** Who is new only shows as a shadow on the screen. */
  newcomer: () => glow(0, -74, 120, '#FFC46A', 0.7) +
    solid(box(-62, -132, 124, 118, 8, '#8A3A3A') + box(-70, -140, 140, 14, 6, GOLD), box(-54, -122, 108, 104, 4, ['#FFF3B8', '#FFC46A']), { border: 3 }) +
    within('M-54 -122H54V-18H-54Z', shadowPlay(group(visage(figureOf('hero_29')), { y: -52, scale: 0.56 }) + path('M-34 -16Q-30 -42 0 -42Q30 -42 34 -16Z', INK))) + line('M0 -122V-18', '#8A3A3A', 4, 'opacity="0.6"'),
  pray: () => group(lotus(), { y: -14, scale: 1.1 }),
  // The keeper comes first, then the posts and the roof, so he stands behind his own stall.
  shop: () => someone('hero_28', 'wink', 'grin', 0, 2, 0.86) + [-72, 72].map((x) => box(x - 5, -116, 10, 100, 3, '#8A5634', `stroke="${INK}" stroke-width="3"`)).join('') +
    solid(path('M-92 -104Q-70 -118 -58 -146H58Q70 -118 92 -104Z', ['#FFF3DF', '#FFE0B0']), [-54, -10, 34].map((x) => path(svg`M${x} -150H${x + 22}L${x + 26 + x * 0.14} -100H${x - 6 + x * 0.2}Z`, '#2FA39A')).join(''), { border: 3 }),
  // The tallest cargo: the balloon ends at -206, and with the origin at 230 that leaves 24 below
  // the upper edge of the picture. The ropes are drawn first, so the balloon covers their upper
  // ends and the passenger stands before them.
  flight: () => line('M-66 -30L-40 -96M66 -30L40 -96M0 -40V-90', '#FFE3A0', 3) + glow(0, -140, 130, '#FFA04A', 0.9) +
    solid(path('M-38 -92C-74 -140 -60 -204 0 -206C60 -204 74 -140 38 -92Z', ['#FF5A4A', '#FF9A3A', '#FFE27A']) + box(-40, -98, 80, 12, 5, GOLD), line('M-14 -96C-34 -140 -28 -190 0 -206C28 -190 34 -140 14 -96', '#B3283A', 3, 'opacity="0.45"'), { border: 3.4 }) +
    someone('hero_49', 'happy', 'shout', 0, -2, 0.62),
};
/**
 * Needs an entry for each key of `CARGO`. The `!` where it is read silences the type check and
 * nothing more: a missing name would hand undefined to `hull` as its colour.
 */
const HULLS: Record<string, string> = { login: '#B3503A', daily: '#3A7A9A', flight: '#8A4FA8', gift: '#C8453B', shop: '#A8643A', pray: '#C8507A', newcomer: '#7A4A8A', tasks: '#3F8A6A' };

/** The bowl swims by itself; its spoon is the oar. */
const bowl = (): string => {
  // The three lower balls come first and the two at -64 after them, so the upper ones lie on top.
  // `as const` keeps each entry a tuple, which gives `x`, `y` and `color` their own types.
  const balls = ([[-50, -42, '#FFF1E0'], [-4, -40, '#FFC8D4'], [42, -42, '#D8F0B8'], [-26, -64, '#FFF1E0'], [20, -64, '#FFDFA0']] as const).map(([x, y, color]) => dumpling(x, y, 25, color)).join('');
  // Spoon, far rim, balls, front wall: in this order the spoon and the balls are in the bowl and
  // not before it.
  return group(solid(box(-5, -96, 10, 110, 5, GOLD) + oval(0, -100, 13, 17, GOLD), '', { border: 3 }), { x: 66, y: -10, turn: 34 }) + solid(oval(0, -30, 92, 20, '#FFE9C8'), '', { border: 3.4 }) + balls +
    solid(path('M-94 -30Q-50 -14 0 -14Q50 -14 94 -30Q90 26 44 40H-44Q-90 26 -94 -30Z', ['#FFFFFF', '#DCEBFA', '#9FC0E8']), line('M-90 -18Q-50 -3 0 -3Q50 -3 90 -18', '#2F74C8', 7), { border: 3.4 });
};
/** Its waterline lies 100 above the lower edge. */
const boat = (body: string): Picture => ({ width: 300, height: 330, density: 1.5, body: group(reflection + body + wake, { x: 150, y: 230 }) });

const bridge = (): string => solid(path('M-20 318Q360 206 740 318V346H640Q360 250 80 346H-20Z', ['#B98AC8', '#6A4A9A']), line('M-20 330Q360 222 740 330', '#FFD9A0', 4, 'opacity="0.6"'), { border: 3 }) +
  times(15, (i) => {
    const x = 24 + i * 48;
    // The posts follow the arch of the handrail, which is 292 - 224 * t * (1 - t) for a curve from
    // 292 with its control point at 180. In the middle, at 360, a post starts at 234 and ends at
    // 264, just inside the roadway at 262.
    return box(x - 4, 290 - 224 * (x / 720) * (1 - x / 720), 8, 30, 3, '#8A5FB0', `stroke="${INK}" stroke-width="2.4"`);
  }) + line('M-20 292Q360 180 740 292', INK, 13) + line('M-20 292Q360 180 740 292', '#D9A8D8', 8);

/** The pictures reach so far above a screen of 1280. */
const [HEIGHT, ABOVE] = [1600, 160];
/**
 * Zero is the top of a screen of 1280, so the sky begins at -160. It ends at 340, and the water,
 * which starts at 300 and is drawn later, covers the rest.
 */
const night = (): string => box(0, -ABOVE, 720, 500, 0, ['#161B5A', '#3A3A9A', '#8A56B4']) + times(50, (i) => disc(between(i, 3, 0, 720), between(i, 5, -ABOVE, 200), between(i, 7, 1, 2.4), '#fff', 'opacity="0.8"'));
const ripples = (top: number): string => times(70, (i) => {
  const y = between(i, 11, top + 50, 1420);
  // Waves grow towards the viewer, which gives the water its depth. With `top` at 300, a wave at
  // 350 has a size of 0.56 and is 36 long; one at 1420 has 1.74 and is 112 long, with a thicker
  // line to match.
  const size = 0.5 + (y - top) / 900;
  return line(svg`M${between(i, 13, -20, 720)} ${y}q${16 * size} ${-7 * size} ${32 * size} 0t${32 * size} 0`, '#A8ECF5', 3 * size, svg`opacity="${between(i, 17, 0.16, 0.42)}"`);
});

/**
 * Fill and clip of the pontoon in one, so planks and front edge end at its outline.
 */
const deck = 'M20 752Q20 682 360 676Q700 682 700 752V790Q700 852 360 858Q20 852 20 790Z';
/**
 * The gaps between planks are 50 apart at the back and 53.5 at the front, so they spread towards
 * the viewer, while the one in the middle stays almost upright at 362 and 361.
 */
const pontoon = (): string => oval(360, 846, 366, 44, '#081A44', 'opacity="0.55"') +
  solid(path(deck, ['#F2C488', '#D08F56', '#8A5438']), within(deck, times(13, (i) => line(svg`M${62 + i * 50} 670L${40 + i * 53.5} 850`, '#7A4030', 3.4, 'opacity="0.45"')) + path('M0 788Q40 834 360 840Q680 834 720 788V880H0Z', '#6B3B2A')), { border: 4 }) +
  line('M34 794Q60 836 360 841Q660 836 686 794', '#FFDCA0', 4, 'opacity="0.7"') + times(9, (i) => line(`M${20 + i * 80} 868q20 -8 40 0t40 0`, '#BFF3F5', 4, 'opacity="0.7"'));

/**
 * Painted from far to near. The water has to follow the houses and the bridge has to follow the
 * ripples, since each covers the lower part of what is behind it. The final shift by `ABOVE` turns
 * the screen's coordinates into those of the picture.
 */
const river: Picture = {
  width: 720, height: HEIGHT, density: 1.4,
  body: group(night() + glow(360, 290, 320, '#FFC08A', 0.6) + hazy(houses(306, 78, 76, ['#4A3A8A', '#6A4A9A'], '#FFD36A', 10, -20), 1.4) +
    box(0, 300, 720, 1200, 0, ['#58B4CC', '#2A8FBC', '#1B6CA6', '#164A88', '#102F66']) + oval(360, 320, 400, 90, '#FFD9A0', 'opacity="0.28"') + ripples(300) + bridge() +
    times(26, (i) => glow(between(i, 19, 10, 710), between(i, 23, 360, 500), 18, '#FFC46A', 0.9)) + pontoon(), { y: ABOVE }),
};

/** Each letter of the title hangs as a lantern. */
const letter = (colors: string[]): Picture => ({
  width: 150, height: 400,
  body: line('M75 0V230', '#2A1440', 4) + glow(75, 278, 75, '#FF9A4A', 0.75) +
    group(solid(oval(0, 0, 58, 50, colors) + box(-24, -58, 48, 13, 5, GOLD) + box(-24, 46, 48, 12, 5, GOLD), oval(0, 0, 32, 50, 'none', 'stroke="#7A1A2A" stroke-width="3" opacity="0.3"') + group(oval(0, 0, 9, 16, '#fff', 'opacity="0.4"'), { x: -32, y: -20, turn: 24 }), { border: 3.4, light: 'litHead' }) +
      line('M-8 60V78M0 60V86M8 60V78', '#FFC02E', 4), { x: 75, y: 278 }),
});

/** A reward frozen into an ice lolly; what it is lies on it. */
const lolly = (color: string): Picture => ({
  width: 76, height: 134,
  body: group(solid(box(-6, 30, 12, 40, 5, '#E8B878'), '', { border: 3 }) +
    solid(path('M-31 -10C-31 -58 31 -58 31 -10V32Q31 42 21 42H-21Q-31 42 -31 32Z', [shade(color, 0.7), shade(color, 0.3)]), group(oval(0, 0, 5, 14, '#fff', 'opacity="0.8"'), { x: -17, y: -24, turn: 16 }) + path('M-27 24L-6 -44H10L-18 40Z', '#fff', 'opacity="0.22"'), { border: 3 }), { x: 38, y: 58 }),
});
const chest: Picture = {
  width: 400, height: 120,
  body: (() => {
    const [x, y, w] = [8, 6, 384];
    // Icicles from right to left, each starting where the last one ended. The path stands at 388,
    // 36; the first curve ends at 348, the ninth at 28. Their control points lie at 52, 60 or 68
    // in turn, and as a curve goes half the way to its control point, they hang down to 44, 48 or
    // 52.
    const drips = times(9, (i) => `Q${x + w - 24 - i * 40} ${y + 46 + (i % 3) * 8} ${x + w - 44 - i * 40} ${y + 30}`);
    return solid(box(x, y, w, 34, 14, ['#FFFFFF', '#BFE6FA']), '', { border: 3.4 }) + times(5, (i) => oval(x + 48 + i * 72, y + 14, 25, 8, '#1F4F8A')) +
      solid(path(`M${x + 4} ${y + 22}H${x + w - 4}L${x + w - 14} ${y + 96}Q${x + w / 2} ${y + 104} ${x + 14} ${y + 96}Z`, ['#8FDCF5', '#3D9FE0', '#2470B8']), path(`M${x + 4} ${y + 22}H${x + w - 4}V${y + 30}${drips}H${x + 4}Z`, '#fff', 'opacity="0.9"'), { border: 3.4 });
  })(),
};

const FOLDER = 'activity/new_ui/Lantern/';
/**
 * The keys are put together from names and places in lists: reordering the colours of the lollies
 * would change which one is `lolly_1`, as their numbers count from one.
 */
export const RIVER: Record<string, Picture> = {
  [`${FOLDER}river`]: river,
  ...Object.fromEntries(Object.entries(CARGO).map(([name, draw]) => [`${FOLDER}boat_${name}`, boat(inside + draw() + hull(HULLS[name]!))])),
  [`${FOLDER}boat_dumplings`]: boat(bowl()),
  [`${FOLDER}letter_red`]: letter(['#FF7A5A', '#E0303A']),
  [`${FOLDER}letter_yellow`]: letter(['#FFC24A', '#F0801E']),
  ...Object.fromEntries(['#5AABF5', '#FF8FB0', '#9C72E8', '#FFC23A', '#5AC8A8'].map((color, index) => [`${FOLDER}lolly_${index + 1}`, lolly(color)])),
  [`${FOLDER}chest`]: chest,
};
