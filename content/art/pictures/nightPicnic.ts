/*
 * Draws a night outdoors as SVG text: a meadow and a road under the same sky, a moon, and a lit
 * and an unlit mark for an hour. The foregrounds are strings built once when the module loads, and
 * the night scene lays the one it is given over sky, houses and hill. Heights count from the upper
 * edge of a screen of 1280, so what reaches above it has a negative y until the finished scene is
 * pushed down.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, star, svg, within } from '#content/art/draw/shapes';
import { hazy, HEIGHT, WIDTH } from '#content/art/scenes/air';
import { between, scatter, times } from '#content/art/scenes/chance';

/** Where the team rests while the bowl fills: a blanket in the meadow above the town, and the moon for a clock. */

/** How far the picture reaches above a screen of 1280. */
const ABOVE = (HEIGHT - 1280) / 2;
const DARK = '#3B2236';

/**
 * Whatever height a house gets, its wall ends at 586: with a height of 60 it runs from 506 to 586.
 * The hill is painted afterwards and hides this foot.
 */
const house = (i: number): string => {
  const [x, tall] = [i * 88 - 30, between(i, 21, 56, 100)];
  const top = 566 - tall;
  const roof = svg`M${x - 12} ${top + 6}Q${x + 34} ${top - 6} ${x + 42} ${top - 36}Q${x + 50} ${top - 6} ${x + 96} ${top + 6}Z`;
  const windows = [14, 46].map((at) => box(x + at, top + 22, 18, 22, 3, '#FFD36A', `opacity="${scatter(i, at) > 0.3 ? 1 : 0.25}"`)).join('');
  return box(x, top, 84, tall + 20, 0, ['#4A4A9E', '#6A5AB0']) + path(roof, '#3A3A86') + windows;
};

/** The blanket lies in perspective, its checks with it. */
const QUILT = 'M84 640H636L740 1010H-20Z';
/**
 * Rows and gaps widen toward the viewer, from 30 high at 640 to 46 high at 930. The bars are wider
 * than the blanket and rely on being cut to its outline.
 */
const FOLDS: [y: number, height: number][] = [[640, 30], [700, 34], [768, 38], [844, 42], [930, 46]];
const column = (i: number): string => {
  // The steps are an eighth of the blanket's far and near edges, 552 / 8 = 69 and 760 / 8 = 95. So
  // i = 0 gives 84 and -20, its left corners, and a new outline needs new numbers here.
  const [far, near] = [360 + (i - 4) * 69, 360 + (i - 4) * 95];
  return path(svg`M${far} 640H${far + 34}L${near + 47} 1010H${near}Z`, '#E8414E', 'opacity="0.75"');
};
const quilt =
  group(path(QUILT, '#0B2238', 'opacity="0.45"'), { y: 12 }) +
  solid(path(QUILT, '#FFF3E2'), within(QUILT, times(8, column) + each(FOLDS, (y, height) => box(-30, y, 780, height, 0, '#E8414E', 'opacity="0.5"'))), { border: 4 });

const TUFT = 'M-16 0Q-18 -18 -26 -26Q-10 -20 -6 -4Q-6 -26 2 -38Q6 -20 4 -4Q12 -20 24 -24Q14 -14 14 0Z';
const grass = times(7, (i) => group(path(TUFT, '#2F8F86'), { x: 30 + i * 110, y: 1280 + (i % 2) * 5, scale: between(i, 3, 1, 1.6) }));
const fireflies = times(9, (i) => {
  const [x, y] = [between(i, 5, 20, 700), between(i, 9, 1030, 1260)];
  return glow(x, y, 20, '#E9FF9A') + disc(x, y, 3, '#FBFFD0');
});

/** Sky, town and hill, with what lies in front of them. */
function night(front: string): Picture {
  const stars = times(70, (i) => disc(scatter(i, 7) * WIDTH, between(i, 13, -ABOVE, 460), between(i, 17, 0.8, 2.6), '#fff', `opacity="${between(i, 19, 0.3, 1).toFixed(2)}"`));
  const scene =
    box(0, -ABOVE, WIDTH, 800 + ABOVE, 0, ['#0F1446', '#2E3A92', '#7A62C0', '#E89AA0']) + stars + hazy(times(9, house), 1.2) +
    path(`M-10 540Q180 490 360 520Q560 486 730 540V${HEIGHT}H-10Z`, ['#3F8F86', '#23606E', '#153A52', '#0E2A40']) +
    oval(360, 640, 420, 170, radiant('#FFE9A8/0.8', '#FFD98A/0.3/0.55', '#FFD98A/0')) + front;
  // Moves the sky's upper edge from -ABOVE to 0, where the picture begins.
  return { width: WIDTH, height: HEIGHT, density: 1.5, body: group(scene, { y: ABOVE }) };
}

/** What lies on this side of the road. */
const roadside = box(0, 700, WIDTH, HEIGHT, 0, ['#2A2458', '#1A1644', '#120E32']) + grass + fireflies;

/** It sleeps, too. */
function moon(): Picture {
  const face =
    solid(disc(0, 0, 50, ['#FFFBE0', '#FFE08A', '#F5B84A']), disc(22, -20, 8, '#F2C25A', 'opacity="0.6"') + disc(-30, 26, 6, '#F2C25A', 'opacity="0.6"'), { border: 4, light: 'litHead' }) +
    line('M-24 2Q-16 10 -8 2M10 2Q18 10 26 2', DARK, 4.5) + oval(-26, 14, 7, 4, '#FF7A6A', 'opacity="0.5"') + oval(28, 14, 7, 4, '#FF7A6A', 'opacity="0.5"') + oval(1, 19, 5, 6, '#7A1B35');
  const cap = path('M-46 -18C-44 -58 -6 -76 34 -62C62 -54 72 -30 68 -8C58 -26 48 -32 38 -30L44 -18Q0 -38 -46 -18Z', '#5A7BE8');
  const stripes = line('M-30 -38L-14 -28M-8 -54L10 -34M18 -58L32 -36', '#FFF3D9', 5);
  // Drawn around 0, 0 and then moved to 155, which leaves the glow of radius 150 a margin of 5.
  // The bobble comes last to cover the cap's tip.
  const body = glow(0, 0, 150, '#FFF0B0') + face + solid(cap, stripes, { border: 3 }) + solid(disc(68, -4, 10, '#FFF3D9'), '', { border: 3 });
  return { width: 310, height: 310, body: group(body, { x: 155, y: 155 }) };
}

/** One for each hour that fits into the bowl. */
const hour = (isLit: boolean): Picture => ({
  width: 56, height: 56,
  body: isLit
    ? glow(28, 28, 28, '#FFE27A', 0.8) + solid(path(star(28, 29, 15, 5, 0.52), ['#FFF6A8', '#FFB92A'], 'stroke="#FFD04A" stroke-width="3" stroke-linejoin="round"'), '', { border: 2.4 })
    : disc(28, 28, 5, '#B9B4F0', 'opacity="0.8"'),
});

export const NIGHT_PICNIC: Record<string, Picture> = {
  'hangup/new_ui/night/meadow': night(quilt + grass + fireflies),
  'hangup/new_ui/night/road': night(roadside),
  'hangup/new_ui/night/moon': moon(),
  'hangup/new_ui/night/hour': hour(true),
  'hangup/new_ui/night/hour_ahead': hour(false),
};
