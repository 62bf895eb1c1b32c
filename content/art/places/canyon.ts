/*
 * Paints a desert gorge in depth: sky, hazy table mountains, sandy ground, cliffs with lit caves,
 * and boulders in front. Mountains and cliffs follow one method, in which a silhouette is filled,
 * covered with bands that are too wide, and clipped by the same silhouette. The cliff is drawn
 * once for the left side, mirrored for the right, and both are then stretched together. Irregular
 * details get their sizes and places from between, fed with the index.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, each, glow, group, line, oval, path, svg, within } from '#content/art/draw/shapes';
import { cactus } from '#content/art/places/growth';
import { HEIGHT, MORE, WIDTH, type Place } from '#content/art/places/Place';
import { cloudAt, stars } from '#content/art/places/sky';
import { hazy } from '#content/art/scenes/air';
import { garland } from '#content/art/scenes/borders';
import { between, times } from '#content/art/scenes/chance';

const ROCK = ['#FFB066', '#F07A3E', '#C24A3A', '#7E2748'];

function mesa(x: number, y: number, width: number, dark: string, light: string): string {
  // y is the height of the flat top, while the foot stays at 980 for any y. The ground of the mid
  // layer begins no lower than 940 and covers that foot.
  const shape = svg`M${x - width * 0.72} 980Q${x - width * 0.5} ${y + 150} ${x - width * 0.48} ${y + 40}L${x - width * 0.4} ${y + 8}Q${x} ${y - 14} ${x + width * 0.4} ${y + 8}L${x + width * 0.48} ${y + 44}Q${x + width * 0.52} ${y + 160} ${x + width * 0.74} 980Z`;
  // Four bands, 12, 15, 18 and 21 thick, bend down and up in turn. They're twice as wide as needed
  // on purpose, since the clipping trims them to the slopes.
  const layers = [46, 96, 160, 240].map((low, i) =>
    path(svg`M${x - width} ${y + low}q${width} ${i % 2 ? 14 : -10} ${width * 2} 0v${12 + i * 3}h${-width * 2}Z`, shade(dark, -0.14), 'opacity="0.45"')).join('');
  // Darkens the part to the right of the middle, so the light seems to come from the left.
  const shadow = path(svg`M${x + width * 0.12} ${y - 20}L${x + width * 0.2} 990H${x + width}V${y - 20}Z`, shade(dark, -0.2), 'opacity="0.35"');
  return within(shape, path(shape, [light, dark]) + layers + shadow);
}

/** Layers of stone across a shape, each a little wavy. */
const strata = (from: number, to: number, top: number, low: number): string =>
  times(Math.ceil((low - top) / 54), (i) => {
    // Bands follow every 54, moved by up to 6 either way. The cliff, from -170 to 900, gets 1070 /
    // 54 rounded up, so 20 of them.
    const y = top + i * 54 + between(i, 3, -6, 6);
    const high = between(i, 5, 8, 22);
    const middle = (from + to) / 2;
    // T mirrors the control point of the curve before it, so the upper edge swings one way up to
    // the middle and the other way after it. The lower edge is a single shallow curve, which makes
    // the thickness uneven.
    return path(svg`M${from} ${y}Q${(from * 2 + to) / 3} ${y + between(i, 9, -10, 10)} ${middle} ${y}T${to} ${y}V${y + high}Q${middle} ${y + high + 8} ${from} ${y + high}Z`, i % 2 ? '#8A2A48' : '#FFE0A0', `opacity="${i % 2 ? 0.22 : 0.26}"`);
  });

/** The people of the canyon live in its walls. */
const CAVES: [number, number, number][] = [[34, 150, 1], [66, 300, 1.1], [28, 350, 0.9], [40, 500, 1.1], [26, 700, 1]];
/**
 * The larger, dark arch is painted first and remains visible as a frame around the lit one. The
 * glow is outside the group and therefore multiplies its size by scale itself.
 */
const cave = (x: number, y: number, scale: number): string =>
  glow(x, y, 60 * scale, '#FFC65A', 0.8) +
  group(
    path('M-17 20V-6Q-17 -24 0 -24Q17 -24 17 -6V20Z', '#6A1F3A') + path('M-12 20V-5Q-12 -19 0 -19Q12 -19 12 -5V20Z', ['#FFF3B0', '#FFB53E']) +
      line('M0 -18V20M-12 2H12', '#B3502E', 3),
    { x, y, scale },
  );

/**
 * Begins at x = -20, beyond the picture's edge, so that the border on that side stays out of view.
 * The string serves as fill and as clip, which keeps the strata inside the rock.
 */
const CLIFF = 'M-20 -170L60 -170L84 -60L70 60L70 96L62 210L104 236L92 380L60 420L76 600L40 640L58 860L-20 900Z';
/**
 * The caves are added after the clipped rock, so their glow can spill over its edge.
 */
const cliff = solid(path(CLIFF, ROCK), within(CLIFF, strata(-20, 120, -170, 900)), { border: 3, light: 'litBig' }) + each(CAVES, cave);

/**
 * Listed from back to front: the pale green ones are drawn first, and the warmer ones overlap
 * them.
 */
const MESAS: [number, number, number, string, string][] = [
  [40, 700, 190, '#7FB5B4', '#A8D0C0'], [690, 660, 200, '#7FB5B4', '#A8D0C0'], [190, 560, 150, '#D98E7E', '#F2B89A'],
  [520, 610, 170, '#D98E7E', '#F2B89A'], [352, 760, 130, '#E8A07A', '#FFCFA0'],
];

const boulders = solid(
  path('M-20 1320V1150Q60 1090 150 1140Q230 1150 260 1320Z', ['#E0704A', '#7E2748']) + path('M740 1320V1120Q650 1070 570 1140Q500 1170 480 1320Z', ['#E0704A', '#7E2748']),
  '', { border: 5, light: 'litBig' },
);

/**
 * The cliffs are stretched by 1.16 from y = 0, caves included: their foot moves from 900 to 1044,
 * well below the edge of the sand, and a cave at 700 ends up at 812.
 */
export const canyon: Place = {
  far:
    box(0, -MORE, WIDTH, HEIGHT + MORE * 2, 0, ['#14507E', '#2A93A8', '#8FD6C0', '#FFE9AE/1/0.72']) + glow(360, 620, 460, '#FFF3C4', 0.9) + stars(34, 260) +
    cloudAt(220, 270, 0.9, 0.45) + cloudAt(540, 380, 1, 0.4) + hazy(each(MESAS, mesa), 1.1),
  mid:
    path(`M-10 940Q180 900 360 924Q560 900 730 940V${HEIGHT + MORE}H-10Z`, ['#FFC27A', '#E88A4E', '#B5503E']) +
    times(26, (i) => oval(between(i, 3, 60, 660), between(i, 5, 980, 1420), between(i, 7, 8, 26), between(i, 9, 3, 7), '#8A3A48', 'opacity="0.25"')) +
    group(cliff + group(cliff, { x: WIDTH, scaleX: -1 }), { scaleY: 1.16 }),
  top: { height: 250, body: garland([0, 96], [720, 96], 60, 7, 1.2) },
  foot: { height: 380, body: boulders + group(cactus, { x: 634, y: 1120 }) },
};
