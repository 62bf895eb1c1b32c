/*
 * Draws the pictures for opening a paper lantern: small ones whole and in halves, and a large one
 * in layers with rays, a halo and confetti. The small ones share one shell, drawn above the origin
 * and flipped for the underside, so both halves meet at y 0. All pictures are built while the
 * module loads and are collected in LANTERNS under their paths. Later strings paint over earlier
 * ones, so the order within each sum matters.
 */
import { solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { across, box, disc, each, group, line, oval, path, radiant, ring, star, within, type Fill } from '#content/art/draw/shapes';
import { QUALITIES } from '#content/art/ui/palette';

/** New heroes come in paper lanterns, in the colour of their quality. */

const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#E08A12'];
/**
 * The flat edge lies on y 0 from -52 to 52, so a copy mirrored at the origin closes the lantern
 * without a gap.
 */
const HALF = 'M-52 0Q-50 -42 0 -45Q50 -42 52 0Z';

function half(quality: number): string {
  // A quality without an entry in QUALITIES makes this line throw.
  const { fill, line: rim } = QUALITIES[quality]!;
  const ribs = [18, 38].map((reach) => oval(0, 0, reach, 45, 'none', `stroke="${rim}" stroke-width="4" opacity="0.5"`)).join('');
  // The gold band covers y -6 to 0; together with its flipped copy it hides the seam under one
  // band 12 high.
  return solid(path(HALF, fill) + box(-17, -53, 34, 12, 5, GOLD), within(HALF, ribs) + box(-52, -6, 104, 6, 0, GOLD), { border: 3.4 });
}

const tassel = line('M0 56V72M-5 72V84M0 72V88M5 72V84', '#FFC02E', 3);
/**
 * Kept out of half, or the flipped copy would show a second gleam on the underside.
 */
const shine = group(oval(0, 0, 14, 7, '#fff', 'opacity="0.8"'), { x: -24, y: -26, turn: -32 });

/** Around the origin. */
export function lantern(quality: number): string {
  return tassel + group(half(quality), { scaleY: -1 }) + half(quality) + shine;
}

function closed(quality: number): Picture {
  return { width: 124, height: 160, density: 3, body: group(lantern(quality), { x: 62, y: 64 }) };
}

function upper(quality: number): Picture {
  // The seam lies at y 60 here, at 6 in lower and at 64 in closed. To match a closed lantern, this
  // picture sits 4 below its top and the lower one 58.
  return { width: 124, height: 66, density: 3, body: group(half(quality) + shine, { x: 62, y: 60 }) };
}

function lower(quality: number): Picture {
  return { width: 124, height: 98, density: 3, body: group(tassel + group(half(quality), { scaleY: -1 }), { x: 62, y: 6 }) };
}

// --- the large one, out of which somebody hops

const RIM = 'M4 44A196 40 0 0 1 396 44A196 40 0 0 1 4 44Z';
/**
 * The top edge is the front arc of the ellipse in RIM, dipping to y 84, so bowl and inside fit
 * when their top left corners coincide.
 */
const BELLY = 'M4 44A196 40 0 0 0 396 44Q384 156 270 176H130Q16 156 4 44Z';

const inside: Picture = {
  width: 400, height: 90, body: path(RIM, ['#FFE08A', '#FFFFFF'], 'stroke="#3B2236" stroke-width="6"'),
};

function bowl(): Picture {
  // Folds run together towards the base: x -150 starts at 50 and ends at 140, just inside the gold
  // foot, which begins at 134.
  const folds = [-150, -96, -38, 38, 96, 150].map((x) =>
    line(`M${200 + x} 50Q${200 + x * 0.96} 132 ${200 + x * 0.4} 180`, '#8A0F34', 5, 'opacity="0.45"')).join('');
  const gleam = group(oval(0, 0, 40, 11, '#fff', 'opacity="0.55"'), { x: 68, y: 106, turn: 50 });
  const trim = line('M9 54A193 40 0 0 0 391 54', '#FFD04A', 14) + line('M14 52A193 38 0 0 0 180 84', '#fff', 4, 'opacity="0.8"');
  const shape = path(BELLY, ['#FF7A6A', '#E8283E', '#A3103C']) + box(134, 166, 132, 20, 8, GOLD);
  return { width: 400, height: 194, body: solid(shape, within(BELLY, folds + gleam) + trim, { border: 4, light: 'litBig' }) };
}

function lid(): Picture {
  const folds = [-70, -26, 26, 70].map((x) => line(`M${x * 0.3} -90Q${x * 1.1} -60 ${x * 1.2} 18`, '#8A0F34', 4, 'opacity="0.45"')).join('');
  const shape = path('M-116 16Q-118 -86 0 -92Q118 -86 116 16A116 24 0 0 1 -116 16Z', ['#FF9A8A', '#E8283E']) + box(-34, -108, 68, 20, 8, GOLD);
  const gleam = group(oval(0, 0, 26, 10, '#fff', 'opacity="0.8"'), { x: -66, y: -50, turn: -44 });
  // The pale ovals follow the folds to cover their lower ends and show the lit underside.
  const body = solid(shape, folds + oval(0, 16, 110, 19, '#FFE9A8') + oval(0, 18, 92, 13, '#FFFBE8') + gleam, { border: 4, light: 'litHead' });
  return { width: 250, height: 164, body: group(body, { x: 125, y: 116 }) };
}

// --- the light behind him

/** White and grey: the screen gives it the colour of the quality. */
function rays(): Picture {
  const [x, y] = [360, 790];
  const beam = (count: number, from: number, opacity: number) => Array.from({ length: count }, (_, i) => {
    // Half a beam's angle. With 16 beams the spacing is 22.5 degrees and a beam takes 11.25, so
    // gaps are as wide as beams.
    const [angle, wide] = [from + (i / count) * Math.PI * 2, Math.PI / count / 2];
    // A reach of 1200 passes the farthest corner, about 960 away, so no beam ends in view.
    const end = (at: number) => `${Math.round(x + Math.cos(at) * 1200)} ${Math.round(y + Math.sin(at) * 1200)}`;
    return path(`M${x} ${y}L${end(angle - wide)}L${end(angle + wide)}Z`, '#fff', `opacity="${opacity}"`);
  }).join('');
  const ground = box(0, 0, 720, 1680, 0, ['#E8E8E8', '#DADADA', '#C0C0C0', '#6E6E6E']);
  return { width: 720, height: 1680, density: 1, body: ground + beam(16, 0.05, 0.35) + beam(8, 0.24, 0.3) };
}

function halo(): Picture {
  const spark = (x: number, y: number, size: number) => path(star(x, y, size, 4, 0.28), '#fff');
  const sparks = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * Math.PI * 2;
    return spark(360 + Math.cos(angle) * 282, 360 + Math.sin(angle) * 282, i % 3 ? 11 : 24);
  }).join('');
  const light = oval(360, 360, 350, 350, radiant('#FFFFFF', '#FFF6CF/1/0.22', '#FFD56A/0.8/0.42', '#FFB03E/0.3/0.7', '#FFB03E/0'));
  const dots = ring(360, 360, 304, '#fff', 5, 'opacity="0.6" stroke-dasharray="1 21" stroke-linecap="round"');
  return { width: 720, height: 720, density: 1.5, body: light + ring(360, 360, 282, '#fff', 6, 'opacity="0.75"') + dots + sparks };
}

/** Paper of every colour in the air. */
function confetti(): Picture {
  const colors = ['#FFE27A', '#ffffff', '#FF9CC0', '#7FE0FF', '#FFB03E'];
  // Multiplying and wrapping scatters the scraps the same way on every build: i = 4 gives x 98 and
  // y 474.
  const places = Array.from({ length: 46 }, (_, i): [number, number, number] => [(i * 197) % 700 + 10, (i * 331) % 860 + 10, i]);
  const scraps = each(places, (x, y, i) => {
    const color = colors[i % colors.length]!;
    const scrap = [box(-7, -4, 14, 8, 1.5, color), line('M-8 4Q-4 -8 0 0Q4 8 8 -4', color, 4), disc(0, 0, 4.5, color)][i % 3]!;
    // Size and colour both follow i modulo 5, so scraps of one colour share one size.
    return group(scrap, { x, y, turn: i * 53, scale: 0.8 + (i % 5) * 0.2, opacity: 0.9 });
  });
  return { width: 720, height: 880, density: 1.5, body: scraps };
}

const ribbon: Picture = {
  width: 490, height: 104, body:
    path('M10 52L52 8H438L480 52L438 96H52Z', ['#5A1446', '#3A0A34'], 'stroke="#FFD76A" stroke-width="6" stroke-linejoin="round"') +
    box(60, 14, 370, 4, 2, across('#fff/0', '#fff/0.7', '#fff/0')),
};

/**
 * The index restarts at 0 after slice, so i + 1 is the quality again; entry 0 gets no lantern.
 */
export const LANTERNS: Record<string, Picture> = {
  ...Object.fromEntries(QUALITIES.slice(1, 8).flatMap((_, i) => [
    [`gacha/new_ui/lantern/closed_${i + 1}`, closed(i + 1)],
    [`gacha/new_ui/lantern/upper_${i + 1}`, upper(i + 1)],
    [`gacha/new_ui/lantern/lower_${i + 1}`, lower(i + 1)],
  ])),
  'hero/new_ui/get/inside': inside,
  'hero/new_ui/get/bowl': bowl(),
  'hero/new_ui/get/lid': lid(),
  'hero/new_ui/get/rays': rays(),
  'hero/new_ui/get/halo': halo(),
  'hero/new_ui/get/confetti': confetti(),
  'hero/new_ui/get/ribbon': ribbon,
};
