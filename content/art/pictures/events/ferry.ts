/*
 * Draws one large picture of a lit ship at a quay, with dark figures behind its portholes and in
 * its door. `ship`, `quay` and `door` each return markup in the same coordinates, and `ferry`
 * stacks them in that order, then shifts and scales the whole. The figures are darkened by a
 * filter that is looked up by id, so its definition has to be part of the same picture.
 */
import { shade } from '#content/art/draw/color';
import { outlined } from '#content/art/draw/compose';
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { still, visage } from '#content/art/figures/still';
import { times } from '#content/art/scenes/chance';

/** A ferry lands at the quay. Whoever stands before a lit pane is only a shape, and the next one is in the door already. */

const SHADE = '<filter id="silhouette" color-interpolation-filters="sRGB"><feColorMatrix values="0 0 0 0 0.2  0 0 0 0 0.08  0 0 0 0 0.24  0 0 0 1 0"/></filter>';
/**
 * The filter replaces every colour by one dark violet and keeps only the transparency, so any
 * figure turns into its outline. It works only where SHADE is in the markup as well.
 */
const silhouette = (body: string): string => `<g filter="url(#silhouette)" opacity="0.92">${frozen(body)}</g>`;

/** Light and low colour of purple, orange and red. */
const GLASS = { purple: ['#D9A8FF', '#8A4AE0'], orange: ['#FFD08A', '#F08A1E'], red: ['#FF9A8A', '#D8303C'] } as const;

/**
 * A `side` of -1 mirrors the face and moves the eyes 4 to the left instead of the right: at x =
 * 506 they sit at 491 and 513.
 */
function porthole(x: number, y: number, color: keyof typeof GLASS, who: string, side = 1): string {
  const radius = 50;
  const [top, low] = GLASS[color];
  // Eight rivets, 45 degrees apart. Their 55.5 is the middle of the ring between 50 and 61, and
  // does not follow when the radius changes.
  const rivets = times(8, (i) => disc(x + Math.cos((i * Math.PI) / 4) * 55.5, y + Math.sin((i * Math.PI) / 4) * 55.5, 2.8, '#8A4A1A'));
  // Ring, glass, figure, eyes, glint, from back to front. The eyes are drawn after the figure and
  // outside the filter, which would otherwise darken them too.
  return glow(x, y, radius * 2.1, low, 0.75) + solid(disc(x, y, radius + 11, ['#FFE9B0', '#D9963A']), rivets, { border: 3.4 }) +
    disc(x, y, radius, [shade(top, 0.3), low]) +
    within(svg`M${x - radius} ${y}A${radius} ${radius} 0 1 1 ${x + radius} ${y}A${radius} ${radius} 0 1 1 ${x - radius} ${y}Z`,
      silhouette(group(visage(figureOf(who)), { x, y: y + 18, scale: radius / 72, scaleX: side }))) +
    [-1, 1].map((eye) => oval(x + eye * 11 + side * 4, y + 20, 4, 5.5, '#FFFBE0')).join('') +
    line(svg`M${x - 31} ${y - 15}A35 35 0 0 1 ${x - 5} ${y - 34}`, '#fff', 6, 'opacity="0.7"');
}

const HULL = 'M-30 428H750V790Q720 880 600 886H120Q0 880 -30 790Z';
const DOOR = 'M278 800V642Q278 576 360 576Q442 576 442 642V800Z';

/**
 * The portholes mirror each other about the middle at 360, and those on the right take -1, so the
 * figures on the two sides face opposite ways.
 */
const ship = (): string =>
  solid(path(HULL, ['#4F7FD8', '#2A4AA0', '#182A6A']),
    path('M-30 428H750V462H-30Z', '#FFF1D6') + path('M-30 800Q0 880 120 886H600Q720 880 750 800V900H-30Z', '#C8384A') +
      [500, 620, 740].map((y) => line(`M-30 ${y}H750`, '#16265E', 3, 'opacity="0.4"')).join(''), { border: 5, light: 'litBig' }) +
  porthole(86, 556, 'orange', 'hero_13') + porthole(214, 556, 'purple', 'hero_32') + porthole(506, 556, 'red', 'hero_14', -1) +
  porthole(634, 556, 'orange', 'hero_29', -1) + porthole(86, 696, 'purple', 'hero_55') + porthole(634, 696, 'purple', 'hero_52', -1);

/**
 * Odd rows move left by 52, half the step of 104, to break the joints. The stones fade by 0.06 a
 * row but never below 0.1: row 6 has 0.14, and row 7 would have 0.08 and gets 0.10.
 */
const quay = (): string =>
  box(-60, 868, 840, 900, 0, ['#6A4478', '#432A62', '#22143E']) + box(-60, 862, 840, 14, 0, '#E0A8A0') +
  times(10, (row) => times(9, (i) => box(i * 104 - (row % 2) * 52 - 40, 884 + row * 46, 96, 38, 9, '#8A5E94', `opacity="${Math.max(0.1, 0.5 - row * 0.06).toFixed(2)}"`)));

/**
 * The ramp is painted over the light on the ground and widens downwards; each tread is 24 lower
 * and 9 longer at both ends, which keeps pace with the slope of the rails.
 */
const door = (): string =>
  glow(360, 700, 300, '#FFE0A0', 1) +
  solid(path('M262 800V640Q262 560 360 560Q458 560 458 640V800Z', '#FFE3B0'), path(DOOR, ['#FFFCE8', '#FFD27A']), { border: 4.6 }) +
  silhouette(group(still(figureOf('hero_12')), { x: 352, y: 806, scale: 1.24 })) + [340, 376].map((x) => oval(x, 698, 6, 8, '#FFE36A')).join('') +
  path('M278 796H442L520 956H200Z', radiant('#FFF0C0/0.7', '#FFD27A/0.2', '#FFD27A/0')) +
  solid(path('M286 800H434L492 956H228Z', ['#F2B878', '#B86E44']), times(6, (i) => line(`M${280 - i * 9} ${822 + i * 24}H${440 + i * 9}`, '#7A4430', 4)), { border: 4.4 }) +
  line('M286 800L228 956M434 800L492 956', '#FFE3A0', 6) + outlined('luggage', 78, { x: 200, y: 918 }) + outlined('package', 62, { x: 512, y: 926 });

/** Where the pages of the hub begin on the screen for which this was drawn. */
const TOP = 530;

/**
 * The shift puts the top of the hull at the upper edge: 428 × 0.96 - 411 is about 0. Across, the
 * middle stays in place, as 360 × 0.96 + 14 is about 360. The sign is painted after its post and
 * hides the post's upper end.
 */
const ferry: Picture = {
  width: 720, height: 1100, density: 1.5,
  body: SHADE + group(ship() + quay() + door() + each([[640, 1000]], (x: number, y: number) => line(svg`M${x} ${y}V800`, '#8A5634', 9)) +
    solid(box(540, 766, 166, 66, 12, ['#FFFDF2', '#F2DEB8']), '', { border: 3.6 }), { x: 14, y: 119 - TOP, scale: 0.96 }),
};

export const FERRY: Record<string, Picture> = { 'activity/new_ui/400/ferry': ferry };
