/*
 * Draws the pictures of a stage with five singers: a stand and a portrait for each, the square
 * with its audience, and the light, note and pedestal around the box. A quality from 1 to 5 ties
 * things together: it picks the row of STANDS, the colours from QUALITIES and the figure that
 * sings. stand() cuts its shape out of an elliptical ring by way of ringAt(), so the five pieces
 * fit side by side. The tables must stay above `atlas`, which reads them while the module loads.
 * The square is drawn from -MORE and moved down by MORE, so its sky starts at the upper edge.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { under } from '#content/art/draw/compose';
import { box, disc, glow, group, line, oval, path, star, svg, within } from '#content/art/draw/shapes';
import { figureOf } from '#content/art/figures/cast';
import { GOLD } from '#content/art/figures/colors';
import { frozen, type Face } from '#content/art/figures/Face';
import { still, visage } from '#content/art/figures/still';
import { MORE } from '#content/art/places/Place';
import { houses, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';
import { QUALITIES } from '#content/art/ui/palette';

/** The crystals of the town sing: every colour is a voice, and five voices are a choir. */

const singerOf = (quality: number): string => `creep_${42000200 + quality}`;
/**
 * Quality 1 takes entry 2 of QUALITIES, and so on up to 5, which takes entry 6. A quality without
 * an entry throws here when the result is taken apart.
 */
export const tonesOf = (quality: number): { fill: [string, string]; ink: string } => {
  const { fill, line: ink } = QUALITIES[quality + 1]!;
  return { fill: fill as [string, string], ink };
};

/** Rays around a point. */
export const beams = (x: number, y: number, count: number, reach: number, color: string, opacity: number): string =>
  times(count, (i) => {
    // A ray fills half of its share of the circle. With 12 rays a share is 30 degrees, so the
    // first goes from -7.5 to 7.5 and a gap of 15 follows before the next.
    const [from, to] = [i - 0.25, i + 0.25].map((at) => (at / count) * Math.PI * 2);
    const end = (angle: number): string => svg`${x + Math.cos(angle) * reach} ${y + Math.sin(angle) * reach}`;
    return path(svg`M${x} ${y}L${end(from!)}L${end(to!)}Z`, color, svg`opacity="${opacity}"`);
  });

/** The stands make half a ring before the box; each fills the area that answers to a finger. Degrees from the right, counter-clockwise. */
const STANDS: [from: number, to: number, x: number, y: number, mouth: Face['mouth']][] = [
  [186, 143, -244, 65, 'cat'], [143, 109, -180, -28, 'ow'], [109, 71, 1, -58, 'grin'], [71, 37, 178, -27, 'shout'], [37, -6, 242, 67, 'cat'],
];
/** Where the ring's middle lies above that of the stands, and how far it reaches inside and outside. */
const RING = { up: 138, inner: [176, 104], outer: [340, 320] } as const;
/**
 * All five stands share this size, whatever their shape; stand() shifts its slice so that the x
 * and y of its row come to lie in the middle.
 */
const SIZE = [300, 320] as const;

/**
 * `part` goes from 0 at the inner ellipse to 1 at the outer one. The y grows downwards, as in the
 * drawing, so 90 degrees points to the front of the ring: `part` 0 gives y 104 - 138 = -34, and
 * `part` 1 gives 182.
 */
function ringAt(degrees: number, part: number): [number, number] {
  const angle = (degrees / 180) * Math.PI;
  const reach = (axis: 0 | 1): number => RING.inner[axis] + (RING.outer[axis] - RING.inner[axis]) * part;
  return [Math.cos(angle) * reach(0), Math.sin(angle) * reach(1) - RING.up];
}

function stand(quality: number): Picture {
  // In the table y grows upwards, unlike in ringAt(). That is why the shift at the end takes x
  // away but adds y: for quality 3, at 1 and -58, the origin lands at 149 and 102 in the picture.
  const [from, to, x, y] = STANDS[quality - 1]!;
  const { fill: [top, low], ink } = tonesOf(quality);
  // Nine points joined by straight lines stand in for a curve; `first` may be larger or smaller
  // than `last`, which sets the direction.
  const edge = (part: number, first: number, last: number): string =>
    Array.from({ length: 9 }, (_, i) => svg`${ringAt(first + ((last - first) * i) / 8, part)[0]} ${ringAt(first + ((last - first) * i) / 8, part)[1]}`).join('L');
  // The outer edge runs one way and the inner one back, so the outline does not cross itself. Both
  // are drawn in from the shared borders, by 1.6 degrees outside and 3 inside, since a degree is
  // shorter near the middle. For 109 to 71 that is 107.4 to 72.6 and then 74 to 106.
  const shape = `M${edge(0.98, from - 1.6, to + 1.6)}L${edge(0.03, to + 3, from - 3)}Z`;
  const [middleX, middleY] = ringAt((from + to) / 2, 0.58);
  // Wide strokes with round joins soften the corners. Ink of width 20 reaches 10 units out and the
  // coloured stroke of 13 covers 6.5 of them, so 3.5 units of ink stay visible.
  const round = (color: string, width: number): string => `stroke="${color}" stroke-width="${width}" stroke-linejoin="round"`;
  return {
    width: SIZE[0],
    height: SIZE[1],
    body: group(
      group(path(shape, shade(ink, -0.5), round(shade(ink, -0.5), 14)), { y: 14 }) + path(shape, INK, round(INK, 20)) + path(shape, [top, low], round(low, 13)) +
        within(shape, path(shape, [top, low]) + beams(middleX, middleY, 12, 210, '#FFFFFF', 0.16) + oval(middleX, middleY + 46, 62, 17, shade(ink, -0.2), 'opacity="0.35"')),
      { x: SIZE[0] / 2 - x, y: SIZE[1] / 2 + y },
    ),
  };
}

/**
 * The figure is drawn around its own origin and the caller places it; the icons below put that
 * origin at 75,140, near the lower edge of a 150 square.
 */
export function singer(quality: number, face: Face): string {
  return frozen(still(figureOf(singerOf(quality)), face));
}

const NOTE = 'M-7 14A8 6.500 0 1 1 -1 8V-18L16 -23V6A8 6.500 0 1 1 10 0V-11L5 -9V8Z';
const note: Picture = {
  width: 64,
  height: 64,
  body: group(solid(disc(0, 0, 26, GOLD), disc(0, 0, 19, '#FFF3A8') + group(path(NOTE, '#B3560E'), { x: -3, y: 3, scale: 0.66 }), { border: 3 }), { x: 32, y: 32 }),
};

/**
 * The first five stand on the left and the others on the right, a split fixed at 5 below. An
 * eleventh name would land at x 752, outside the square.
 */
const AUDIENCE = ['hero_2', 'hero_40', 'hero_7', 'hero_12', 'hero_33', 'hero_16', 'hero_54', 'hero_21', 'hero_43', 'hero_5'];
/**
 * The halves take x 20 to 228 and 492 to 700, which leaves the middle free for the box. The right
 * half is mirrored. Every second head is 18 higher and tilts the other way, and every third grins
 * with open eyes.
 */
const crowd = times(AUDIENCE.length, (i) => {
  const isLeft = i < 5;
  return group(frozen(visage(figureOf(AUDIENCE[i]!), { mood: i % 3 ? 'closed' : 'happy', mouth: i % 3 ? 'cat' : 'grin' })), {
    x: isLeft ? 20 + i * 52 : 492 + (i - 5) * 52, y: 536 - (i % 2) * 18, scale: 0.62, scaleX: isLeft ? 1 : -1, turn: i % 2 ? 6 : -6,
  });
});

/** The square before the bandstand, on a summer night. */
const square: Picture = {
  width: 720,
  height: 1600,
  density: 1,
  body: group(
    box(0, -MORE, 720, 1600, 0, ['#3A1A6A', '#8A2F86/1/0.2', '#E8607E/1/0.34', '#FFB07A/1/0.44', '#FFB07A']) + stars(50, 240) + glow(360, 500, 420, '#FFE9A0', 1) +
      hazy(houses(456, 96, 100, ['#8A3A92', '#C25A94'], '#FFE08A', 8, -20), 1.2) +
      times(15, (i) => disc(i * 54 - 20, 480 + between(i, 3, -10, 12), between(i, 5, 36, 54), i % 2 ? '#7A2870' : '#93367E')) + crowd +
      path('M-10 556Q360 510 730 556V1500H-10Z', ['#8A2F80', '#4A1A62/1/0.6', '#35104E']) + line('M-10 556Q360 510 730 556', '#FFB0C0', 5, 'opacity="0.6"') + beams(360, 600, 20, 1000, '#FF9CC0', 0.1) +
      garland([-30, 250], [300, 310], 12, 4, 0.9) + garland([420, 310], [750, 250], 12, 4, 0.9),
    { y: MORE },
  ),
};

/** Light that bursts out of the box behind the one who sings. */
const rays: Picture = { width: 640, height: 640, density: 1, body: glow(320, 320, 320, '#FFE27A', 1) + path(star(320, 320, 300, 16, 0.42), '#FFF3C4', 'opacity="0.2"') };

/** Where somebody stood who sings in the box now. */
const gone: Picture = {
  width: 150,
  height: 150,
  body: glow(75, 75, 74, '#FFF3C4', 0.9) + path('M75 132L27 86Q13 66 25 46Q39 26 63 34L77 44L89 34Q113 26 127 46Q137 66 123 86Z', '#FFFFFF', 'fill-opacity="0.28" stroke="#FFFFFF" stroke-width="6" stroke-dasharray="12 11" stroke-linecap="round"'),
};

/** On which the box stands, and sinks. */
const pedestal: Picture = {
  width: 320,
  height: 120,
  body: group(
    solid(path('M-146 0V26Q0 92 146 26V0Z', ['#F7A04A', '#C8602A', '#8A3A1E']) + oval(0, 0, 146, 42, ['#FFE6B0', '#FFC27A']), oval(0, -1, 118, 31, '#F7A04A', 'opacity="0.6"') + oval(0, -2, 96, 24, '#FFF0CC', 'opacity="0.7"'), { border: 5 }),
    { x: 160, y: 48 },
  ),
};

/**
 * One row of STANDS gives a button and an icon, numbered from 1. The icon borrows the mouth of
 * that row, with closed eyes.
 */
const atlas = Object.fromEntries(STANDS.flatMap(([, , , , mouth], index): [string, Picture][] => [
  [`ui_atlas/baoxiang_btn_zp${index + 1}`, stand(index + 1)],
  [`ui_atlas/baoxiang_icon_bx${index + 1}`, { width: 150, height: 150, body: group(singer(index + 1, { mood: 'closed', mouth }), { x: 75, y: 140, scale: 0.92 }) }],
]));

export const CHOIR = under('crystal_tower/new_ui/', { ...atlas, square, note, rays, gone, pedestal });
