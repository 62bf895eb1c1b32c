/*
 * Draws a sheet of stamps with the desk, wall and frog around it, and lends its edge, rays and
 * stamp faces to other modules. perforated returns only the data of a path centred on the origin,
 * rays returns finished fragments around the origin, and face returns a whole Picture. The caller
 * has to move the first two into place.
 */
import { INK } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, glow, group, line, oval, path, ring, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { frozen } from '#content/art/figures/Face';
import { still } from '#content/art/figures/still';
import { WIDTH } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** A month is one sheet of stamps, and the frog licks today's. */

const PITCH = 17;

/** The edge of a stamp that was torn off: bites between the teeth, clockwise. */
export function perforated(width: number, height: number): string {
  const run = (length: number, dx: number, dy: number): string => {
    // The number of bites is rounded so that they fill the side exactly: 134 / 17 gives 8 bites of
    // 16.75 each, with a gap of 3.375 before and after the 10 of the bite. A side shorter than 10
    // does not work, as the gap turns negative or the count becomes 0.
    const count = Math.round(length / PITCH);
    const gap = (length / count - 10) / 2;
    const go = svg`l${dx * gap} ${dy * gap}`;
    // The arc spans 10 with a radius of 5, a half circle, and its sweep of 0 makes it bulge into
    // the stamp as long as the sides run clockwise.
    return times(count, () => go + svg`a5 5 0 0 0 ${dx * 10} ${dy * 10}` + go);
  };
  return svg`M${-width / 2} ${-height / 2}` + run(width, 1, 0) + run(height, 0, 1) + run(width, -1, 0) + run(height, 0, -1) + 'Z';
}

/**
 * A ray is 0.28 of its length wide at the end, about 16 degrees, so up to 22 of them leave gaps.
 */
export const rays = (count: number, reach: number, opacity: number): string =>
  times(count, (i) => group(path(svg`M0 0L${-reach * 0.14} ${-reach}H${reach * 0.14}Z`, '#fff', `opacity="${opacity}"`), { turn: (i * 360) / count }));

/** The face of a stamp, in the colour of what it pays. */
export function face(width: number, height: number, quality: number): Picture {
  // quality must be an index of QUALITIES; any other number throws here.
  const { fill, line: rim } = QUALITIES[quality]!;
  // The rays reach as far as the longer side, which is more than the way from the middle to a
  // corner, so they fill the face and the clip trims them.
  return {
    width, height,
    body: within(`M0 0H${width}V${height}H0Z`, box(0, 0, width, height, 0, fill) + group(rays(12, Math.max(width, height), 0.16), { x: width / 2, y: height / 2 + 6 })) +
      box(1.500, 1.500, width - 3, height - 3, 0, 'none', `stroke="${rim}" stroke-width="3"`),
  };
}

const print = (x: number, y: number, size: number, color: string): string =>
  group(oval(0, 8, 13, 11, color) + [[-17, -4], [-7, -15], [7, -15], [17, -4]].map(([dx, dy]) => disc(dx!, dy!, 5.6, color)).join(''), { x, y, scale: size });
/** What cancels a stamp. */
export const postmark: Picture = {
  width: 190, height: 120,
  body: group(
    ring(0, 0, 44, '#FFE3A8', 6) + ring(0, 0, 34, '#FFE3A8', 3, 'stroke-dasharray="7 5"') + print(0, 1, 1, '#FFE3A8') +
      [-24, -8, 8, 24].map((y) => line(`M50 ${y}q12 -9 24 0t24 0t24 0`, '#FFE3A8', 4.5)).join(''),
    { x: 60, y: 66, turn: -14 },
  ),
};

const wall: Picture = {
  width: WIDTH, height: 420, density: 1.5,
  body: box(0, 0, WIDTH, 420, 0, ['#1F4F7A', '#2F7F98', '#6FC0B0']) + times(8, (i) => box(i * 96 - 20, 96, 84, 330, 10, '#17406A', 'opacity="0.28"')) +
    garland([-20, 100], [740, 100], 26, 7, 0.8) + glow(520, 220, 340, '#FFE9A8', 0.8),
};
const desk: Picture = {
  width: WIDTH, height: 1240, density: 1,
  body: box(0, 0, WIDTH, 1240, 0, ['#D98F55', '#B0663C', '#7E4430']) + box(0, 0, WIDTH, 12, 0, '#FFD9A0') +
    times(24, (i) => line(svg`M${between(i, 1, -20, 600)} ${between(i, 2, 26, 1230)}h${between(i, 3, 60, 180)}`, '#6B3428', 4, 'opacity="0.3"')),
};
const frog: Picture = {
  width: 420, height: 330, density: 2,
  body: within('M0 0H420V330H0Z', group(frozen(still(figureOf('hero_39'), { mood: 'happy', mouth: 'shout' })), { x: 190, y: 400, scale: 2.1 })),
};

/** One day of the sheet: the holes between the days belong to it. */
const dots = (d: string): string => line(d, '#8A5A34', 7, 'stroke-dasharray="0.1 16.600"');
/**
 * A day draws just its right and lower holes, which leaves the other two sides to its neighbours,
 * so that none is drawn twice.
 */
const field: Picture = { width: 134, height: 150, body: dots('M134 4V150') + dots('M4 150H134') };
const torn: Picture = {
  width: 170, height: 186,
  body: glow(85, 93, 92, '#FFF0A0') + path(perforated(134, 150), '#FFFDF4', `transform="translate(85 93)" stroke="${INK}" stroke-width="3"`),
};

/** What somebody to the right of it says. */
const bubble: Picture = {
  width: 372, height: 168,
  body: path('M26 4H300Q322 4 322 26V114Q322 136 300 136H294L366 158L244 136H26Q4 136 4 114V26Q4 4 26 4Z', '#FFFDF4', `stroke="${INK}" stroke-width="4" stroke-linejoin="round"`),
};

/**
 * Faces of 110 by 126 leave 12 on each side when centred on a day of 134 by 150.
 */
export const STAMP_SHEET: Record<string, Picture> = {
  'activity/new_ui/8/wall': wall,
  'activity/new_ui/8/desk': desk,
  'activity/new_ui/8/frog': frog,
  'activity/new_ui/8/sheet': { width: 60, height: 60, insets: [16, 16, 16, 16], body: box(2, 2, 56, 56, 5, '#FFFDF4', `stroke="${INK}" stroke-width="4"`) },
  'activity/new_ui/8/bubble': bubble,
  'activity/new_ui/8/postmark': postmark,
  'activity/new_ui/8/auto/mrqd_img_hdk1': torn,
  'activity/new_ui/8/auto/mrqd_img_hdk2': field,
  ...Object.fromEntries(QUALITIES.map((_, quality) => [`activity/new_ui/8/face_${quality}`, face(110, 126, quality)])),
};
