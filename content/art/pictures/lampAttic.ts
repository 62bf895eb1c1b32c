/*
 * Draws an attic at night and the things in it: a candelabrum with bulbs, a stove, plates, frames
 * and scenes behind glass. Single pictures are constants or functions called once; the others take
 * colours, a quality or a state. The table at the end is built when the module loads. Scattered
 * stars and uneven roofs come from remainders of the index, without chance, so the same drawing
 * results each time. The window's middle steers rays and frame, but the x of its stars and houses
 * is fixed.
 */
import { under } from '#content/art/draw/compose';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, ring, star, within, type Fill } from '#content/art/draw/shapes';
import { QUALITIES } from '#content/art/ui/palette';

/** The attic of the lamplighters: a round window over the town, and before it whatever is to shine. */

const GOLD: Fill = ['#FFF0A0', '#FFC02E', '#D9801A'];
const [WIDTH, HEIGHT] = [720, 1180];
/** The window's middle. */
const [X, Y] = [360, 756];

function rays(count: number, reach: number, color: string, opacity: number): string {
  // Half the angle of one ray, which is a quarter of the pitch. With 18 rays the pitch is 20
  // degrees and half is 5, so ray and gap are both 10 degrees wide.
  const half = Math.PI / count / 2;
  const point = (angle: number) => `${Math.round(X + Math.cos(angle) * reach)} ${Math.round(Y + Math.sin(angle) * reach)}`;
  return Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2;
    return path(`M${X} ${Y}L${point(angle - half)}L${point(angle + half)}Z`, color, `opacity="${opacity}"`);
  }).join('');
}

function town(): string {
  return Array.from({ length: 7 }, (_, i) => {
    // The remainder makes the roofs uneven: for i 0, 1 and 2 the tops lie 0, 37 and 14 below Y +
    // 100.
    const [x, top] = [100 + i * 80, Y + 100 + ((i * 37) % 60)];
    const windows = each([[16, 26], [40, 26]], (at, low) => box(x + at, top + low, 12, 16, 3, '#FFD36A'));
    const roof = path(`M${x - 10} ${top + 6}Q${x + 20} ${top - 2} ${x + 39} ${top - 34}Q${x + 58} ${top - 2} ${x + 88} ${top + 6}Z`, '#3A2C70');
    return box(x + 6, top, 66, 300, 0, ['#4A3A8E', '#7A4A96']) + roof + windows;
  }).join('');
}

function attic(): Picture {
  const planks = Array.from({ length: 13 }, (_, i) => box(i * 60, 0, 4, HEIGHT, 0, '#1E0F3A', 'opacity="0.35"')).join('');
  // x stays from 130 to 589 and y within 230 from Y - 220, so the stars fall mostly on the sky,
  // and those beyond the round window are clipped.
  const stars = Array.from({ length: 34 }, (_, i) => disc(130 + ((i * 197) % 460), Y - 220 + ((i * 83) % 230), 1 + (i % 3) * 0.7, '#fff', `opacity="${0.4 + (i % 5) * 0.12}"`)).join('');
  // The circle is one arc that ends 0.1 short of its start: SVG drops an arc whose two ends
  // coincide, and the view would then be clipped to nothing.
  const view = within(`M${X} ${Y - 236}A236 236 0 1 1 ${X - 0.1} ${Y - 236}Z`, box(X - 240, Y - 240, 480, 480, 0, ['#1E2A80', '#5A4AB8', '#E88AA8', '#FFC88A']) + stars + town());
  const cross = `M${X} ${Y - 234}V${Y + 234}M${X - 234} ${Y}H${X + 234}`;
  // The ink ring covers radius 223 to 253 and so hides the edge of the view, cut at 236. The
  // wooden ring is 5 narrower on either side, which leaves the ink as its border.
  const frame = ring(X, Y, 238, INK, 30) + ring(X, Y, 238, '#9A5E36', 20) + ring(X, Y, 244, '#FFC88A', 3, 'opacity="0.6"') + line(cross, INK, 14) + line(cross, '#8A5230', 7);
  const light = oval(X, Y + 24, 330, 320, radiant('#FFE9A0/0.75', '#FFB04A/0.3/0.5', '#FFB04A/0'));
  const ground = box(0, 0, WIDTH, HEIGHT, 0, ['#3A1E50', '#4A2A6A', '#6A3A6E', '#4A2658']);
  // Rays and light come last, so they fall on the frame and the planks as well as on the view.
  return { width: WIDTH, height: HEIGHT, density: 1, body: ground + planks + view + frame + rays(18, 900, '#FFE9A0', 0.07) + light };
}

// --- the candelabrum

/** Arms end in the middle of the picture's right rim; those of the other side are their mirror images. */
const ARMS: Record<string, [width: number, curve: string]> = {
  outer: [282, 'M14 76Q14 16 169 70T282 54'],
  inner: [104, 'M14 108Q14 48 66 70T104 54'],
};

/**
 * Strokes of falling width on one curve give border, metal and shine; a lit arm has a faint wider
 * stroke beneath. Since both states use the same curve and size, one can replace the other.
 */
function arm([width, curve]: [number, string], isLit: boolean): Picture {
  const body = isLit
    ? line(curve, '#FFE27A', 26, 'opacity="0.25"') + line(curve, INK, 24) + line(curve, '#E8961E', 15) + line(curve, '#FFF3B0', 6)
    : line(curve, INK, 24) + line(curve, '#8A6A4A', 15) + line(curve, '#B8946A', 4, 'opacity="0.7"');
  return { width, height: 124, body };
}

/**
 * Two half circles round the origin, as a single arc cannot close on itself.
 */
const GLASS = 'M-54 0A54 54 0 1 1 54 0A54 54 0 1 1 -54 0Z';
/**
 * A bulb without light gets no glow, and gleam is the opacity of the white reflection at its
 * bottom.
 */
const BULBS: Record<string, { fill: Fill; light?: string; gleam: number }> = {
  lit: { fill: ['#FFFBE0', '#FFD23E', '#F0902A'], light: '#FFC24A', gleam: 0.35 },
  chosen: { fill: ['#E8B8FF', '#9A52E0', '#5A2AA0'], light: '#C86AFF', gleam: 0.35 },
  dark: { fill: ['#8A84A8', '#5E5880', '#443E66'], gleam: 0.08 },
};

function bulb({ fill, light, gleam }: (typeof BULBS)[string]): Picture {
  const shine = group(oval(0, 0, 16, 7, '#fff', 'opacity="0.8"'), { x: -26, y: -30, turn: -42 });
  const body = solid(path(GLASS, fill) + box(-20, -68, 40, 20, 6, GOLD), within(GLASS, oval(0, 40, 44, 24, '#fff', `opacity="${gleam}"`)) + shine, { border: 4, light: 'litHead' });
  // The glass is 108 across on a canvas of 220 in each state, which leaves room for a glow of
  // radius 108 and keeps the bulb in place when its state changes.
  return { width: 220, height: 220, body: (light ? glow(110, 110, 108, light) : '') + group(body, { x: 110, y: 110 }) };
}

/** Turns around the bulb that is looked at. */
function halo(): Picture {
  // The circle of radius 80 is about 502.65 round, and a dot with its gap takes 16.75, so 30 dots
  // close the ring without a seam. A new radius needs a new gap.
  const dots = ring(90, 90, 80, '#FFF3B0', 5, 'stroke-dasharray="1 15.75" stroke-linecap="round"');
  return { width: 180, height: 180, body: ring(90, 90, 70, '#FFF3B0', 6) + dots };
}

// --- the stove, into which other lamps go

const MOUTH = 'M-58 48V-8A58 58 0 0 1 58 -8V48Z';

function stove(): Picture {
  const joints = each(
    [[-78, 30], [-82, -4], [-68, -40], [-38, -66], [0, -76], [38, -66], [68, -40], [82, -4], [78, 30]],
    (x, y) => line(`M${x * 0.78} ${y * 0.8}L${x * 1.06} ${y * 1.06}`, '#7A2A2A', 4, 'opacity="0.55"'),
  );
  const bricks = path('M-90 62V-10A90 84 0 0 1 90 -10V62Z', ['#F08A6A', '#C04A42', '#8A2A3A']) + box(-98, 52, 196, 24, 8, ['#C9A0A8', '#7A5A72']);
  // Painted after the bricks so that no joint crosses the fire. MOUTH serves as the shape and as
  // the clip for the ember light.
  const inside = path(MOUTH, ['#2A0F2E', '#6A1F2A', '#F0702E'], `stroke="${INK}" stroke-width="5"`) + within(MOUTH, oval(0, 50, 90, 60, radiant('#FFB02E', '#FFB02E/0.45', '#FFB02E/0')));
  return { width: 208, height: 184, body: group(solid(bricks, joints, { border: 4, light: 'litHead' }) + inside, { x: 104, y: 100 }) };
}

function flames(): Picture {
  const tongues = 'M-56 50V36Q-50 22 -44 38Q-36 14 -26 36Q-16 26 -8 40Q2 18 12 38Q20 26 28 38Q38 16 46 38Q52 26 56 36V50Z';
  return { width: 116, height: 44, body: group(path(tongues, ['#FFE27A', '#FF7A2E']), { x: 58, y: -8 }) };
}

// --- the workbench

/** Stretches; the screen's lower half. */
const bench: Picture = {
  width: 96, height: 96, insets: [40, 40, 40, 30],
  body: box(0, 0, 96, 130, 34, INK) + box(5, 5, 86, 130, 30, ['#FFD27A', '#B5701E']) + box(12, 12, 72, 130, 24, ['#56306E', '#4A2860']),
};

/** A value as it is, and as it will be. */
const patch = (isNext: boolean): Picture => ({
  width: 96, height: 88, insets: [30, 30, 30, 30],
  body: box(0, 0, 96, 88, 20, INK) + box(3, 3, 90, 82, 17, isNext ? ['#8A4FD0', '#6A34B0'] : '#44285C') +
    box(8, 8, 80, 72, 13, 'none', `stroke="${isNext ? '#E5BEFF' : '#8A6AA8'}" stroke-width="2.5" stroke-dasharray="7 8" opacity="0.7"`),
});

/** The name of a magical on a board in the colour of its quality. */
function board(quality: number): Picture {
  const { fill, line: rim } = QUALITIES[quality]!;
  const shape = 'M8 32L34 6H406L432 32L406 58H34Z';
  // Three strokes on one outline, 10, 6 and 3 wide, nest into ink, rim and a pale line. The widest
  // reaches 5 beyond the shape, which therefore keeps at least 6 from the edge of the canvas.
  return { width: 440, height: 64, body: path(shape, INK, `stroke="${INK}" stroke-width="10" stroke-linejoin="round"`) + path(shape, fill, `stroke="${rim}" stroke-width="6" stroke-linejoin="round"`) + path(shape, 'none', 'stroke="#FFE9B0" stroke-width="3" stroke-linejoin="round"') };
}

const arrow = (color: Fill): Picture => ({
  width: 130, height: 118, body: group(solid(path('M-30 -12H4V-30L36 0L4 30V12H-30Z', color), '', { border: 4 }), { x: 62, y: 59, scale: 1.55 }),
});

/**
 * The insets of 20 keep the round corners of 14 out of the part that stretches, a middle of 8 by
 * 5.
 */
const dim: Picture = { width: 48, height: 45, insets: [20, 20, 20, 20], body: box(0, 0, 48, 45, 14, '#1E0D30', 'opacity="0.55"') };
const grows: Picture = { width: 42, height: 38, body: path('M2 15H22V7L40 19L22 31V23H2Z', '#8FF06A') };
/** Boards of the pantry. */
const shelf: Picture = {
  width: 132, height: 34,
  body: box(0, 0, 132, 34, 0, INK) + box(0, 4, 132, 8, 0, '#C98A54') + box(0, 12, 132, 18, 0, ['#8A5230', '#6E3E28']),
};
/** Behind a skill. */
const skillLight: Picture = { width: 130, height: 100, body: glow(65, 50, 50, '#F0B8FF', 0.9) };

/** What entries are engraved on. */
function namePlate(metal: Fill, rim: string): Picture {
  const nails = each([[14, 14], [314, 14], [14, 78], [314, 78]], (x, y) => disc(x, y, 4, rim) + disc(x - 1, y - 1, 1.6, '#fff'));
  return { width: 328, height: 92, body: solid(box(4, 4, 320, 84, 16, metal), box(10, 10, 308, 72, 11, 'none', `stroke="${rim}" stroke-width="2"`) + nails, { border: 3 }) };
}

// --- where one magical is shown

/** Velvet and light behind the glass dome. */
function showcase(): Picture {
  const shape = 'M24 4H536Q556 4 556 24V252Q556 272 536 272H24Q4 272 4 252V24Q4 4 24 4Z';
  const folds = Array.from({ length: 12 }, (_, i) => line(`M${20 + i * 48} 0Q${34 + i * 48} 130 ${16 + i * 48} 276`, '#2A1040', 9, 'opacity="0.35"')).join('');
  const shelfAndLight = oval(280, 128, 200, 130, radiant('#FFE9A0/0.8', '#FFB04A/0.35/0.5', '#FFB04A/0')) + oval(280, 206, 118, 20, '#2A1040', 'opacity="0.5"');
  const cushion = path('M176 210Q280 176 384 210Q396 236 372 240Q280 250 188 240Q164 236 176 210Z', ['#FF8A7A', '#D8384A', '#9A1F44'], `stroke="${INK}" stroke-width="5"`);
  return { width: 560, height: 276, body: path(shape, ['#6A3A8E', '#3A1E56'], `stroke="${INK}" stroke-width="6"`) + within(shape, folds + shelfAndLight) + cushion };
}

/** Where a hero walks home at night; his lamp lights the way. */
function lane(): Picture {
  const [width, height] = [590, 226];
  // The outline lies 3 inside the canvas, so its stroke of 6 ends exactly at the edge.
  const shape = `M24 3H${width - 24}Q${width - 3} 3 ${width - 3} 24V${height - 24}Q${width - 3} ${height - 3} ${width - 24} ${height - 3}H24Q3 ${height - 3} 3 ${height - 24}V24Q3 3 24 3Z`;
  const stars = Array.from({ length: 22 }, (_, i) => disc(16 + ((i * 131) % 560), 12 + ((i * 47) % 74), 1.2 + (i % 3) * 0.6, '#fff', `opacity="${0.35 + (i % 4) * 0.15}"`)).join('');
  const houses = Array.from({ length: 8 }, (_, i) => {
    const [x, top] = [-16 + i * 78, 86 + ((i * 29) % 34)];
    const roof = path(`M${x - 8} ${top + 4}Q${x + 18} ${top - 2} ${x + 36} ${top - 30}Q${x + 54} ${top - 2} ${x + 80} ${top + 4}Z`, '#241648');
    // Houses 0, 3 and 6 have no light, since their remainder by 3 is 0. The road is painted later,
    // over the lower part of the row.
    return box(x + 4, top, 64, 120, 0, '#2E1E58') + roof + (i % 3 ? box(x + 28, top + 20, 12, 16, 3, '#FFC85A', 'opacity="0.8"') : '');
  }).join('');
  const stones = each([[60, 190], [150, 206], [236, 188], [330, 208], [420, 190], [520, 204]], (x, y) => oval(x, y, 30, 7, '#8A6AA8', 'opacity="0.35"'));
  const road = path(`M0 168Q${width / 2} 150 ${width} 168V${height}H0Z`, ['#5A3F78', '#3E2A5A']);
  const body = box(0, 0, width, height, 0, ['#1A1240', '#3A2A72', '#6A4488']) + stars + houses + road + stones;
  return { width, height, body: path(shape, INK, `stroke="${INK}" stroke-width="6"`) + within(shape, body) };
}
/** Of the lamp that goes along. */
const lampLight: Picture = { width: 420, height: 300, density: 1, body: oval(210, 150, 205, 145, radiant('#FFF0B0/0.85', '#FFB84A/0.4/0.45', '#FFB04A/0')) };

function dome(): Picture {
  const glass = 'M10 206V100A92 94 0 0 1 194 100V206Z';
  const shine = line('M34 186V104Q36 56 72 34', '#fff', 9, 'opacity="0.7"') + line('M172 186V120', '#fff', 5, 'opacity="0.4"');
  // The glass is painted twice, as a fill of 0.16 and as an outline of 0.75, because one opacity
  // for both would veil the contents or lose the edge.
  return { width: 204, height: 214, body: path(glass, '#DDF0FF', 'opacity="0.16"') + path(glass, 'none', 'stroke="#fff" stroke-width="4" opacity="0.75"') + disc(102, 7, 7, '#fff', 'opacity="0.9"') + shine };
}

const leaflet: Picture = { width: 64, height: 64, insets: [26, 26, 26, 26], body: box(0, 0, 64, 64, 20, ['#56306E', '#45285C']) + box(5, 5, 54, 54, 15, 'none', 'stroke="#B58AD8" stroke-width="2" stroke-dasharray="7 8" opacity="0.6"') };

/** Everything else goes dark while a new star lights up. */
function starNight(): Picture {
  // Steps of 197 and 331 spread the stars over the canvas, and the radius goes through 3, 5.5, 8
  // and 10.5.
  const stars = Array.from({ length: 60 }, (_, i) => path(star((i * 197) % 720, (i * 331) % 1680, 3 + (i % 4) * 2.5, 4, 0.25), '#FFF3B0', `opacity="${0.4 + (i % 5) * 0.12}"`)).join('');
  return { width: 720, height: 1680, density: 1, body: box(0, 0, 720, 1680, 0, ['#140A34/0.9', '#2A1458/0.82', '#140A34/0.9']) + oval(360, 660, 360, 360, radiant('#FFE27A/0.7', '#FFB02E/0.25/0.5', '#FFB02E/0')) + stars };
}

/**
 * Each arm makes two entries, such as arm_outer and arm_outer_lit. Boards run from quality 1 to 7,
 * so QUALITIES needs entries up to index 7, or the module fails while loading.
 */
export const LAMP_ATTIC: Record<string, Picture> = under('magical/new_ui/', {
  attic: attic(),
  ...Object.fromEntries(Object.entries(ARMS).flatMap(([name, shape]) => [[`arm_${name}`, arm(shape, false)], [`arm_${name}_lit`, arm(shape, true)]])),
  ...Object.fromEntries(Object.entries(BULBS).map(([name, look]) => [`bulb_${name}`, bulb(look)])),
  halo: halo(),
  stove: stove(),
  flames: flames(),
  bench,
  patch: patch(false),
  patch_next: patch(true),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((quality) => [`board_${quality}`, board(quality)])),
  arrow: arrow(['#FFF3A0', '#FFB321']),
  plate_brass: namePlate(['#FFE9A8', '#E8B04A'], '#9A6418'),
  plate_chosen: namePlate(['#FFFBE0', '#FFD23E'], '#E8782A'),
  plate_iron: namePlate(['#A8A0C0', '#7E769C'], '#4A4268'),
  showcase: showcase(),
  dome: dome(),
  lane: lane(),
  lamp_light: lampLight,
  leaflet,
  star_night: starNight(),
  line: dim,
  shelf,
  skill_light: skillLight,
  grows,
});
