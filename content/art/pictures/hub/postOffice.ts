/*
 * Draws a post office and its parts as SVG strings, built once at load and handed out by name.
 * Figures come from the cast, some with their weapons taken away, are posed and frozen into a
 * still drawing, and two of them are clipped to the canvas. Rays, perforated edges and stamp faces
 * are borrowed from the stamp sheet, so a change there shows here too.
 */
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, radiant, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen } from '#content/art/figures/Face';
import { fighter, type Dressed } from '#content/art/figures/fighter';
import { still } from '#content/art/figures/still';
import { face, perforated, rays } from '#content/art/pictures/hub/stampSheet';
import { shining, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** Each of the seven days pays a stamp for the parcel, which is sent when it is full. */

const GLAD = { mood: 'happy', mouth: 'grin' } as const;
/** Somebody with empty hands, one of them raised. */
const unarmed = (name: string, armF: number, more: Partial<Dressed['look']> = {}): string =>
  frozen(still(fighter({ ...(figureOf(name) as Dressed).look, weapon: undefined, second: undefined, rest: { armF, armB: 40 }, ...more }), GLAD));

const LETTERS = ['#FFF8E6', '#FFE0B0', '#D9F0FF', '#FFD0C8'];
function pigeonhole(i: number): string {
  // Seven columns 101 apart and four rows 86 apart: hole 27 lies at x 620, y 380.
  const [x, y] = [14 + (i % 7) * 101, 122 + Math.floor(i / 7) * 86];
  const letters = times(1 + Math.floor(scatter(i, 5) * 4), (k) => group(
    box(-34, -26, 68, 60, 4, LETTERS[(i + k) % 4]!, `stroke="${INK}" stroke-width="3"`) + line('M-30 -22L0 0L30 -22', '#B98A6A', 3),
    { x: x + 36 + k * 12, y: y + 50 + k * 5, turn: -12 + k * 9 },
  ));
  // The letters reach below the hole, so they are clipped to it; the shadow follows them to darken
  // their upper edges.
  return box(x, y, 96, 74, 8, '#12302E') + within(`M${x} ${y}H${x + 96}V${y + 74}H${x}Z`, letters) + box(x, y, 96, 14, 6, '#0A1E20', 'opacity="0.5"');
}
/**
 * The gold rail from y 104 to 116 covers the seam where the top strip ends at 112 and the wooden
 * wall begins at 110.
 */
const office: Picture = {
  width: WIDTH, height: 1600, density: 1.25,
  body: box(0, 0, WIDTH, 1600, 0, ['#2F7A62', '#23604F', '#1A463F']) + box(0, 110, WIDTH, 400, 0, ['#C98A4E', '#8F5632']) + times(28, pigeonhole) + box(0, 0, WIDTH, 112, 0, ['#1F5A4A', '#2F7A62']) +
    box(0, 104, WIDTH, 12, 0, GOLD) + shining(oval(400, 270, 420, 320, radiant('#FFE9A8/0.75', '#FFC86A/0.3/0.5', '#FFC86A/0'))),
};

/**
 * The origin lies near the lower end of the handle, so turning the hammer swings its head round
 * the grip.
 */
const hammer = solid(
  box(-9, -74, 18, 78, 7, ['#C98046', '#8A4A2A']) + box(-36, -96, 72, 26, 8, GOLD) + box(-32, -108, 64, 16, 5, '#D9344E'),
  line('M-28 -88H20', '#fff', 5, 'opacity="0.7"') + line('M-4 -66V-14', '#F2C090', 4), { border: 2.4 },
);
/**
 * The hammer is painted before the clerk and is covered by him where they meet. His origin at y
 * 396 is below the canvas of 340, and the clip cuts off what hangs over.
 */
const clerk: Picture = {
  width: 460, height: 340, density: 1.75,
  body: within('M0 0H460V340H0Z', group(hammer, { x: 306, y: 222, turn: 24, scale: 1.9 }) + group(unarmed('hero_28', -132, { back: undefined }), { x: 196, y: 396, scale: 2.16 })) +
    [0, 1].map((i) => line(svg`M${396 + i * 22} ${70 - i * 14}q${34 + i * 6} ${30 + i * 8} ${30 + i * 4} ${82 + i * 16}`, '#FFF3C4', 8, 'opacity="0.9"')).join(''),
};

const cord = (d: string): string => line(d, INK, 17) + line(d, '#F2E2C0', 10) + line(d, '#D9344E', 10, 'stroke-dasharray="6 16"');
/**
 * The cords divide the front into three by three fields. The middle one is 212 by 202, which
 * leaves room for a small stamp of 192 by 184.
 */
const parcel: Picture = {
  width: 690, height: 706, density: 1.5,
  body: path('M9 66L55 4H635L681 66Z', ['#F0C48A', '#D9A062'], `stroke="${INK}" stroke-width="6" stroke-linejoin="round"`) + path('M285 66L297 4H393L405 66Z', '#FFE9C0', 'opacity="0.55"') +
    box(9, 62, 672, 638, 14, ['#E2AC6C', '#C98A4A', '#B0733A'], `stroke="${INK}" stroke-width="6"`) +
    times(16, (i) => line(svg`M${between(i, 1, 35, 625)} ${between(i, 2, 86, 666)}h${between(i, 3, 16, 50)}`, '#8F5A2A', 3, 'opacity="0.3"')) + line('M25 72H665', '#fff', 5, 'opacity="0.5"') +
    cord('M239 696V66L261 6M451 696V66L429 6M13 272H677M13 474H677'),
};

/** Loose stamps: the one of today has light around it. */
function loose(width: number, height: number, isDue: boolean): Picture {
  // The canvas has 16 to spare on each side for light and shadow. perforated draws round the
  // origin, so the edge is moved to this centre: 112, 108 for a stamp of 192 by 184.
  const [x, y] = [width / 2 + 16, height / 2 + 16];
  const edge = perforated(width, height);
  return {
    width: width + 32, height: height + 32,
    body: (isDue ? oval(x, y, x, y, radiant('#FFF0A0', '#FFF0A0/0.6/0.7', '#FFF0A0/0')) : '') + path(edge, '#3A1E10', `transform="translate(${x + 3} ${y + 6})" opacity="0.35"`) +
      path(edge, '#FFFDF4', `transform="translate(${x} ${y})" stroke="${INK}" stroke-width="3"`),
  };
}
/**
 * The three heights of a roof use the same scatter(i, 3), so it rises as a whole; different values
 * would skew it.
 */
const roofs = times(10, (i) => path(svg`M${i * 62 - 20} 152V${90 - scatter(i, 3) * 16}L${i * 62 + 12} ${60 - scatter(i, 3) * 16}L${i * 62 + 44} ${90 - scatter(i, 3) * 16}V152Z`, i % 2 ? '#A8461A' : '#C9601E') + box(i * 62 + 4, 110, 12, 14, 2, '#FFF0A0'));
const scenery: Picture = {
  width: 588, height: 152,
  body: within('M0 0H588V152H0Z', box(0, 0, 588, 152, 0, ['#FFD899', '#FF9636']) + group(rays(16, 460, 0.3), { x: 124, y: 106 }) + roofs + group(unarmed('hero_20', -50), { x: 126, y: 194, scale: 1.2 }) + glow(430, 76, 90, '#FFF0A0', 0.9)) +
    box(1.500, 1.500, 585, 149, 0, 'none', 'stroke="#B8611A" stroke-width="3"') + path(star(560, 24, 12, 4, 0.3), '#fff'),
};
const helper: Picture = { width: 190, height: 170, body: group(frozen(still(figureOf('hero_48'), GLAD)), { x: 96, y: 160, scale: 1.05 }) };
const inkPad: Picture = {
  width: 140, height: 80,
  body: solid(box(8, 26, 124, 46, 10, '#5A3A8A') + box(18, 12, 104, 24, 8, '#D9344E'), line('M30 20H90', '#fff', 5, 'opacity="0.5"') + disc(70, 54, 8, '#C9B4FF'), { border: 4, light: 'litHead' }),
};

const STAMP = 'activity/new_ui/12/ui/qrqd_img_wpk';
/**
 * A face is 28 smaller than a small stamp both ways, 164 by 156 against 192 by 184, which leaves a
 * margin of 14 when centred. Its number is the index in QUALITIES, from 0.
 */
export const POST_OFFICE: Record<string, Picture> = {
  [`${STAMP}1`]: loose(192, 184, false), [`${STAMP}2`]: loose(192, 184, true), [`${STAMP}3`]: loose(616, 180, false), [`${STAMP}4`]: loose(616, 180, true),
  'activity/new_ui/12/office': office,
  'activity/new_ui/12/clerk': clerk,
  'activity/new_ui/12/parcel': parcel,
  'activity/new_ui/12/scenery': scenery,
  'activity/new_ui/12/helper': helper,
  'activity/new_ui/12/ink_pad': inkPad,
  ...Object.fromEntries(QUALITIES.map((_, quality) => [`activity/new_ui/12/face_${quality}`, face(164, 156, quality)])),
};
