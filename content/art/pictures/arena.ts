/*
 * Paints one tall backdrop: evening sky, a town with a crowd, a wall with pennants, a round
 * fighting floor, lanterns, and dark heads at the lower edge. `arena` joins the layers from far to
 * near and blurs some of them. `WALL` and `CENTRE` tie the floor, ring and pennants together,
 * while houses, tiers and fans have heights of their own and do not follow. Variation comes from
 * remainders of the index, so the picture is the same on every call.
 */
import { shade } from '#content/art/draw/color';
import type { Picture } from '#content/art/draw/Picture';
import { figureOf } from '#content/art/figures/cast';
import { visage } from '#content/art/figures/still';
import { box, disc, each, glow, group, line, oval, path, star, svg, within, type Fill } from '#content/art/draw/shapes';

const [WIDTH, HEIGHT] = [720, 1600];
/** Where the arena ends and the ground begins, and the middle of the ring. */
const WALL = 580;
/**
 * The ring of radius 500 is 295 high on either side of this line, from y 665 to 1255, and wider
 * than the screen, which cuts its sides.
 */
const CENTRE = 960;
/** The ring is seen from above, slantwise. */
const SLANT = 0.59;

const SKY: Fill = ['#2B2272', '#5B3AA6', '#C25A9A', '#F0A070'];
const FLOOR: Fill = ['#6A4398', '#4C2F80', '#2E1C5C'];
const RING: Fill = ['#8FCFC4', '#4FA8A4', '#2E7F8C'];
const CORE: Fill = ['#86CFC2', '#56AFA8'];
const DUSK = '#26124E';
const [SEAM, MARK, GOLD] = ['#27707F', '#469E9B', '#E8C874'];

/**
 * Counting up to 800 instead of the 720 of the screen makes up for the negative `from`, with which
 * a row starts outside the left edge.
 */
const houses = (base: number, width: number, height: number, colors: readonly [string, string], window: string, from: number): string =>
  Array.from({ length: Math.ceil(800 / width) }, (_, i) => {
    const x = from + i * width * 1.02;
    // The factor lies between 0.78 and 1.22. House 1 gets 0.78 + 0.37 = 1.15, so with a height of
    // 84 it stands about 97 tall.
    const tall = height * (0.78 + ((i * 37) % 45) / 100);
    const [y, middle] = [base - tall, x + width / 2];
    const roof = svg`M${x - 10} ${y + 6}Q${x + width * 0.3} ${y - 4} ${middle} ${y - width * 0.42}Q${x + width * 0.7} ${y - 4} ${x + width + 10} ${y + 6}Q${middle} ${y + 16} ${x - 10} ${y + 6}Z`;
    const lit = [0.26, 0.58].map((part) => box(x + width * part, y + 24, width * 0.14, width * 0.2, 3, window)).join('');
    return box(x + 6, y, width - 12, tall, 0, colors) + path(roof, shade(colors[0], -0.22)) + lit;
  }).join('');

const tier = (y: number, height: number, tone: string): string =>
  box(0, y, WIDTH, height, 0, [tone, shade(tone, -0.25)]) + box(0, y, WIDTH, 5, 0, shade(tone, 0.3), 'opacity="0.7"');

const lanterns = (y: number, sag: number, count: number, scale: number): string => {
  // A parabola that is at `y` on both ends, outside the screen at x -30 and 750, and `sag` lower
  // in the middle.
  const at = (part: number): [number, number] => [part * 780 - 30, y + sag * 4 * part * (1 - part)];
  const [[x1, y1], [x2, y2], [x3, y3]] = [at(0), at(0.5), at(1)];
  // A quadratic curve passes halfway between its control point and its ends, so the control point
  // hangs twice as low. With y 300 and sag 46 it lies at 392 and the rope's middle at 346. The
  // rope then follows `at` exactly, and the lamps hang on it.
  const rope = line(svg`M${x1} ${y1}Q${x2} ${y2 + (y2 - y1)} ${x3} ${y3}`, '#2A1440', 3);
  return rope + Array.from({ length: count }, (_, i) => {
    const [x, hangs] = at((i + 0.5) / count);
    const color = ['#FF5A4A', '#FFB02E', '#FF7FB0'][i % 3]!;
    const lamp = box(-6, -2, 12, 5, 2, '#FFD76A') + oval(0, 16, 15, 14, [shade(color, 0.35), color]) +
      oval(0, 16, 6, 14, '#fff', 'opacity="0.28"') + line('M0 32V42', '#FFD76A', 2);
    // The glow stays outside the scaled group, so its offset and radius are multiplied by `scale`
    // by hand.
    return glow(x, hangs + 18 * scale, 46 * scale, '#FFB45A', 0.6) + group(lamp, { x, y: hangs, scale });
  }).join('');
};

/**
 * Seven pennants 120 apart run from x 0 to 720, so the first and last are cut in half by the
 * screen. The tips end at y 572, above the floor.
 */
const pennant = (i: number): string => group(
  path('M-36 0H36V34L0 48L-36 34Z', i % 2 ? ['#E8B84A', '#C97824'] : ['#3FA8A4', '#226E92']) +
    line('M-30 32L0 42L30 32', '#fff', 2.5, 'opacity="0.5"') +
    disc(0, 20, 8, '#fff', 'opacity="0.85"') + each([[-10, 8], [0, 5], [10, 8]], (x, y) => disc(x, y, 3.4, '#fff', 'opacity="0.85"')),
  { x: i * 120, y: WALL - 56 },
);

const ringed = (radius: number, fill: Fill, more = ''): string => oval(360, CENTRE, radius, radius * SLANT, fill, more);
/**
 * An ellipse is drawn here, not a squashed circle, so the stroke keeps one width all round.
 */
const circle = (radius: number, color: string, width: number, opacity: number): string =>
  ringed(radius, 'none', svg`stroke="${color}" stroke-width="${width}" opacity="${opacity}"`);

/**
 * The half step turns the spokes away from the horizontal: with 20 of them the first is at 9
 * degrees. `SLANT` applies to y alone, which puts both ends on the same ellipses that `ringed`
 * draws.
 */
function spokes(from: number, to: number, count: number, color: string, width: number, opacity: number): string {
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * Math.PI * 2;
    const [x, y] = [Math.cos(angle), Math.sin(angle) * SLANT];
    return line(svg`M${360 + x * from} ${CENTRE + y * from}L${360 + x * to} ${CENTRE + y * to}`, color, width, `opacity="${opacity}"`);
  }).join('');
}

/**
 * The stars are drawn flat around the origin and squashed as a group, so the slant shortens their
 * points as it does the ring.
 */
const emblem = group(
  path(star(0, 0, 236, 8, 0.56, Math.PI / 8), MARK) + path(star(0, 0, 196, 8, 0.56, Math.PI / 8), CORE) +
    path(star(0, 0, 104, 8, 0.6), MARK, 'opacity="0.7"'),
  { x: 360, y: CENTRE, scaleY: SLANT },
);

/**
 * The clip matters for the outer spokes: at radius 1000 they would reach up to about y 370, over
 * the town. A dark copy of the ring, 14 lower, gives it a thick edge.
 */
const floor =
  box(0, WALL, WIDTH, HEIGHT - WALL, 0, FLOOR) +
  within(`M0 ${WALL}H720V${HEIGHT}H0Z`, spokes(500, 1000, 26, '#2E1C5C', 5, 0.5) + circle(640, '#2E1C5C', 5, 0.5)) +
  group(ringed(500, '#1F3F5A'), { y: 14 }) + ringed(500, RING) + circle(487, GOLD, 8, 0.8) +
  spokes(300, 470, 20, SEAM, 4, 0.5) + circle(470, SEAM, 4, 0.6) + ringed(300, CORE, `stroke="${SEAM}" stroke-width="5"`) +
  circle(270, GOLD, 4, 0.5) + emblem + box(0, WALL, WIDTH, 30, 0, '#2A1048', 'opacity="0.45"');

/** Soft like what lies behind the fighters. */
const soft = (body: string, by: number): string =>
  `<filter id="soft${by}" x="0" y="0" width="1" height="1"><feGaussianBlur stdDeviation="${by}"/></filter><g filter="url(#soft${by})">${body}</g>`;

/**
 * Numbers of heroes, read in steps of 3. As 3 does not divide the length of 20, a row repeats
 * nobody before its 21st place, and the longest row has 13. Keep the length free of the factor 3.
 */
const FANS = [5, 1, 35, 3, 20, 11, 27, 2, 14, 25, 40, 12, 28, 4, 22, 41, 15, 32, 17, 43];
const HAZE = box(0, 350, WIDTH, 170, 0, {
  def: '<linearGradient id="arenaHaze" x2="0" y2="1"><stop stop-color="#4E2F8C" stop-opacity="0"/><stop offset="0.5" stop-color="#4E2F8C" stop-opacity="0.42"/></linearGradient>',
  paint: 'url(#arenaHaze)',
});

/** A row of heroes who have come to watch, each a little different in height. */
function fans(y: number, apart: number, scale: number, from: number): string {
  // The row begins 0.3 of a step left of the screen, and an odd `from` moves it by 24 so that
  // heads do not line up with other rows.
  return Array.from({ length: Math.ceil(WIDTH / apart) + 1 }, (_, i) => {
    const head = visage(figureOf(`hero_${FANS[(i * 3 + from) % FANS.length]}`));
    return group(head, { x: (i - 0.3) * apart + (from % 2) * 24, y: y - ((i * 7) % 5) * 3, scale });
  }).join('');
}

/** Whoever sits nearest is only a dark shape with ears. */
const neighbours = ([[70, 140, 'round'], [236, 118, 'long'], [430, 150, 'pointed'], [610, 126, 'round']] as const)
  .map(([x, size, ears]) => {
    // One ear is drawn and the other is its mirror image. The body goes down far enough to leave
    // the picture at the bottom even at the smallest size.
    const ear = { round: oval(-8, -62, 34, 34, DUSK), long: oval(0, -110, 24, 74, DUSK), pointed: path('M-44 -20L-22 -124Q20 -100 46 -56Z', DUSK) }[ears];
    const both = group(ear, { x: -52, turn: -12 }) + group(ear, { x: 52, turn: 12, scaleX: -1 });
    return group(both + oval(0, 20, 104, 96, DUSK) + box(-104, 40, 208, 300, 60, DUSK), { x, y: 1470, scale: size / 140 });
  }).join('');

/** The fighting ground of the town: cool and quiet, so that everything warm on it stands out. */
export function arena(): Picture {
  // Haze follows each row, so the furthest fans lie under all three layers and the nearest under
  // one at 0.6.
  const crowd = fans(418, 62, 0.4, 4) + HAZE + fans(460, 68, 0.45, 1) + HAZE + fans(506, 76, 0.52, 8) + group(HAZE, { opacity: 0.6 });
  const town =
    houses(500, 92, 84, ['#8A5496', '#A85C84'], '#FFE9A8', -30) + houses(512, 118, 66, ['#6B3A86', '#80447A'], '#FFD36A', -66) +
    tier(486, 60, '#58317E') + tier(528, 60, '#66387E') + crowd;
  // The multipliers scatter the stars without chance, and the remainder by 330 keeps them in the
  // upper sky.
  const sky = box(0, 0, WIDTH, WALL, 0, SKY) + glow(390, 430, 300, '#FFF0B0', 0.55) +
    Array.from({ length: 34 }, (_, i) => disc((i * 211) % 720, (i * 97) % 330, 1 + (i % 3) * 0.7, '#fff', 'opacity="0.7"')).join('');
  const wall =
    box(0, WALL - 60, WIDTH, 64, 0, ['#B0557A', '#6C2E62']) + box(0, WALL - 66, WIDTH, 14, 0, ['#F0CE98', '#D08E5A']) +
    Array.from({ length: 7 }, (_, i) => pennant(i)).join('');
  const shadow = box(0, 0, WIDTH, HEIGHT, 0, { def: SHADE, paint: 'url(#arenaShade)' });
  // Each call of `soft` needs its own strength, because the strength is part of the filter's id.
  // The lanterns stay sharp, and the heads come after the shadow, so it does not darken them.
  const body = sky + soft(town, 1.2) + soft(wall + floor, 0.7) + lanterns(300, 46, 9, 1) + lanterns(190, 70, 6, 0.8) + shadow + soft(neighbours, 3);
  return { width: WIDTH, height: HEIGHT, density: 1, body };
}

/**
 * Clear up to 0.4 * 900 = 360 from the point (360, 900), then darker towards the edges. `arena`
 * reads this constant when called, so the call has to wait until the module has loaded.
 */
const SHADE =
  '<radialGradient id="arenaShade" gradientUnits="userSpaceOnUse" cx="360" cy="900" r="900"><stop offset="0.4" stop-color="#12003A" stop-opacity="0"/>' +
  '<stop offset="1" stop-color="#12003A" stop-opacity="0.6"/></radialGradient>';
