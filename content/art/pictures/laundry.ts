/*
 * Builds the pictures of a laundry scene: the room, the washing machine with the layers that go in
 * front of or into its porthole, and small parts such as batteries, programmes and labels. The
 * machine and its glass are separate pictures so that a figure can be drawn between them; both
 * take their size from RADIUS, as does the swirl. Pieces are strings of shapes joined from back to
 * front, so moving a term changes what covers what. Everything is built while the module loads and
 * is listed in LAUNDRY by picture path.
 */
import { solid } from '#content/art/draw/finish';
import { emblem, thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, ring, star, within, type Fill } from '#content/art/draw/shapes';
import { BUTTONS } from '#content/art/ui/palette';

/** The laundry at night, whose machine washes heroes stronger. */

const [WIDTH, HEIGHT] = [720, 1680];
/** Where the floor begins: higher screens show more of the wall. */
const FLOOR = 1210;
const DARK = '#3B2236';
const STEEL: Fill = ['#FFFFFF', '#C9D6E6', '#8FA2BC'];

/** Costumes dry on a line. */
function costume(color: string, sign: string): string {
  // The origin is near the collar; the cape comes first so that it hangs behind the shirt.
  const cape = path('M-30 -8Q-46 40 -40 84Q0 96 40 84Q46 40 30 -8Z', BUTTONS.red.fill, 'opacity="0.9"');
  const shirt = path('M-16 -10H16L40 8L30 28L22 22V70H-22V22L-30 28L-40 8Z', color);
  // The pegs reach from y -22 to -2, across the shirt's upper edge at -10, so the rope must pass
  // 22 above the origin.
  const pegs = box(-19, -22, 7, 20, 3, '#E0A45E') + box(12, -22, 7, 20, 3, '#E0A45E');
  return solid(cape, '', { border: 3 }) + solid(shirt, emblem(sign, 0, 32, 30, '#fff'), { border: 3 }) + pegs;
}

function window(x: number, y: number): string {
  // Straight sides up to y - 20, then a half circle of radius 92, which puts the top at y - 112,
  // where the sky box begins.
  const view = `M${x - 92} ${y + 84}V${y - 20}A92 92 0 0 1 ${x + 92} ${y - 20}V${y + 84}Z`;
  // The moon becomes a crescent because a dark disc of radius 21 covers part of it, shifted up and
  // to the left. Each house has lit windows up to 31 from its left side, so a house narrower than
  // that would have one hanging in the air; the narrowest is 34.
  const town = box(x - 92, y - 112, 184, 200, 0, ['#1B1650', '#4B3A9A', '#C87AA8']) + disc(x + 36, y - 44, 24, '#FFF3C4') + disc(x + 26, y - 50, 21, '#33297A') +
    each([[-76, 60, 40], [-34, 84, 38], [10, 52, 34], [48, 74, 40]], (dx, height, width) =>
      box(x + dx, y + 84 - height, width, height, 0, '#3A2A6C') + box(x + dx + 10, y + 96 - height, 8, 11, 1, '#FFE08A') + box(x + dx + 23, y + 96 - height, 8, 11, 1, '#FFE08A'));
  // Both strokes are centred on the outline, and the town covers their inner halves. Outside
  // remain 7 of the orange frame and 5 of the dark edge.
  return path(view, '#FFE9C0', `stroke="${DARK}" stroke-width="24"`) + path(view, 'none', 'stroke="#E8A35C" stroke-width="14"') + within(view, town) +
    line(`M${x} ${y - 108}V${y + 84}M${x - 92} ${y}H${x + 92}`, '#E8A35C', 9);
}

function room(): Picture {
  // Rows are counted upwards from FLOOR, so a full tile stands on the floor; the tenth line, at
  // 562, falls behind the ledge.
  const tiles = line(
    Array.from({ length: 11 }, (_, i) => `M${i * 72} 560V${FLOOR}`).join('') + Array.from({ length: 10 }, (_, i) => `M0 ${FLOOR - i * 72}H720`).join(''),
    '#2E8C98', 4, 'opacity="0.4"',
  );
  const wall = box(0, 0, WIDTH, FLOOR, 0, ['#2C3F7A', '#3D6E9E', '#4FA3AE', '#58B5B4']) + tiles + box(0, 548, WIDTH, 18, 0, '#FFF1D2') + box(0, 566, WIDTH, 5, 0, '#1E5A70', 'opacity="0.5"');
  const checks = Array.from({ length: 8 }, (_, row) => Array.from({ length: 12 }, (_, column) => {
    if ((row + column) % 2) return '';
    // Rows deepen towards the viewer: the first runs from 0 to 20, the second from 20 to about 57,
    // the last ends near 453. One row's low is the next one's top, so they join without gaps.
    const [top, low] = [row ** 1.5 * 20, (row + 1) ** 1.5 * 20];
    // Columns spread from the middle, x 360: they are 84 wide at the wall and about 310 at the
    // front edge of the last row. Using the same function for both edges keeps the slanted sides
    // in line from row to row.
    const at = (index: number, depth: number) => 360 + (index - 6) * (84 + depth * 0.5);
    return path(`M${at(column, top)} ${FLOOR + top}H${at(column + 1, top)}L${at(column + 1, low)} ${FLOOR + low}H${at(column, low)}Z`, '#F3C98B', 'opacity="0.75"');
  }).join('')).join('');
  // The heights of the costumes follow this curve by hand: at x 330 the rope is near y 334, so
  // that costume hangs at 356 with its peg tops on the rope. Changing the curve means changing
  // them too.
  const rope = 'M-10 300Q360 372 730 290';
  // The floor is painted after the wall and before the checks, and the soft shadow comes last to
  // darken both. The tilt of a costume is its x modulo 7 less 3, so 330 gives -2 and 574 gives -3.
  const body =
    wall + window(150, 470) + glow(560, 430, 240, '#FFD88A', 0.55) +
    line(rope, '#FFF1D2', 4) + each([[330, 356, '#4F8FE8', 'paw-print'], [452, 354, '#8A5AD8', 'star-formation'], [574, 340, '#3FAE6A', 'lightning-arc']],
      (x, y, color, sign) => group(costume(color, sign), { x, y, turn: (x % 7) - 3 })) +
    box(0, FLOOR, WIDTH, HEIGHT - FLOOR, 0, ['#A65B4C', '#7A3D4A', '#4E2A40']) + checks + box(0, FLOOR - 8, WIDTH, 16, 0, '#FFF1D2') +
    oval(360, FLOOR + 34, 380, 60, radiant('#2A0F2E/0.6', '#2A0F2E/0.35/0.6', '#2A0F2E/0'));
  return { width: WIDTH, height: HEIGHT, density: 1, body };
}

/**
 * Half of 656 is 328, the X of the porthole, which keeps it in the middle of the machine.
 */
const [BROAD, HIGH] = [656, 800];
/** Of the porthole. */
const [X, Y, RADIUS] = [328, 420, 172];

/** The machine without its glass: whoever sits in it is drawn between the two. */
function machine(): Picture {
  const shell = box(14, 22, 628, 750, 74, ['#FFFDF4', '#FFEFCF', '#F6CF97']);
  const front = box(14, 640, 628, 132, 60, '#EFB878', 'opacity="0.35"') + line('M60 44H596', '#fff', 10, 'opacity="0.9"') + line('M30 640H626', '#E2A968', 5);
  const board = solid(box(42, 46, 572, 172, 44, ['#FF9A78', '#EE5A48', '#C93A4A']), line('M82 62H574', '#fff', 6, 'opacity="0.55"'), { border: 5 });
  const display = box(146, 62, 364, 68, 20, DARK) + box(152, 68, 352, 56, 15, ['#123A48', '#0D2A3A']) + line('M168 78H488', '#5FE0D0', 3, 'opacity="0.35"');
  // The feet start at y 764 and the shell ends at 772, so they must be painted first for the shell
  // to stand on them.
  const feet = each([[110], [546]], (x) => solid(box(x - 46, 764, 92, 26, 12, '#6E7F9A'), '', { border: 4 }));
  // Discs shrink from 206 to 172, each leaving a ring of the one before. The outermost reaches up
  // to y 214, slightly over the board, which ends at 218, so the rubber has to follow the board.
  const rubber = disc(X, Y, RADIUS + 34, DARK) + disc(X, Y, RADIUS + 28, STEEL) + disc(X, Y, RADIUS + 8, '#4A5A76') + disc(X, Y, RADIUS, ['#FFF4C8', '#FFCF7A', '#E8859A']);
  const holes = Array.from({ length: 40 }, (_, i) => {
    // A turn of about 137.5 degrees per hole and a distance growing with the square root spread
    // the holes evenly without visible rows. The last one lies about 151 from the centre, well
    // inside the radius of 172.
    const [angle, reach] = [i * 2.39996, 24 * Math.sqrt(i + 0.5)];
    return disc(X + Math.cos(angle) * reach, Y + Math.sin(angle) * reach, 6, '#C9607A', 'opacity="0.22"');
  }).join('');
  const hinge = solid(box(X + RADIUS + 20, Y - 52, 28, 104, 12, STEEL), '', { border: 4 });
  const tray = box(88, 652, 480, 106, 30, DARK) + box(95, 659, 466, 92, 24, ['#5A4A78', '#3A2E56']);
  return { width: BROAD, height: HIGH, density: 1.5, body: feet + solid(shell, front, { border: 6, light: 'litBig' }) + board + display + rubber + holes + hinge + tray };
}

/** Water, foam and the shine of the porthole, in front of whoever sits inside. */
function glass(): Picture {
  // Leaves 4 around the porthole. To lie exactly over the machine's opening, the picture's corner
  // belongs at X - 176 and Y - 176, which is 152 and 244.
  const size = RADIUS * 2 + 8;
  const centre = size / 2;
  // Two half circles, because an arc that ends where it starts draws nothing.
  const rim = `M${centre - RADIUS} ${centre}A${RADIUS} ${RADIUS} 0 1 0 ${centre + RADIUS} ${centre}A${RADIUS} ${RADIUS} 0 1 0 ${centre - RADIUS} ${centre}Z`;
  // The water fills the square down to its corners and relies on within to round it off. Its
  // surface stays more than 70 below the centre, leaving the upper part clear for the figure; the
  // foam hides the waterline.
  const water = path(`M0 ${centre + 92}Q${centre * 0.5} ${centre + 72} ${centre} ${centre + 90}Q${centre * 1.5} ${centre + 108} ${size} ${centre + 84}V${size}H0Z`, ['#8FE4FF', '#3F9FE8'], 'opacity="0.72"');
  const foam = each([[52, 96, 26], [92, 88, 20], [128, 98, 24], [172, 92, 18], [212, 102, 26], [254, 94, 20], [292, 92, 26]], (x, y, radius) =>
    disc(x, centre + y, radius, '#FFFFFF', 'opacity="0.93"') + disc(x - radius * 0.3, centre + y - radius * 0.3, radius * 0.4, '#E4F6FF'));
  const shine = line(`M${centre - 130} ${centre - 60}A142 142 0 0 1 ${centre - 60} ${centre - 130}`, '#fff', 17, 'opacity="0.75"') +
    line(`M${centre - 140} ${centre - 18}A142 142 0 0 1 ${centre - 139} ${centre - 26}`, '#fff', 17, 'opacity="0.75"');
  return { width: size, height: size, body: within(rim, water + foam) + ring(centre, centre, RADIUS - 3, '#FFFFFF', 6, 'opacity="0.35"') + shine };
}

/** Turns in the drum while a break-through runs. */
function swirl(): Picture {
  const centre = RADIUS;
  // The arms reach about 152 from the centre, less than the radius of 172, so they stay inside the
  // picture at any angle of turning.
  const arms = Array.from({ length: 6 }, (_, i) => group(path('M0 0Q70 -60 150 -26Q96 -20 0 0Z', i % 2 ? '#BFF0FF' : '#FFFFFF', 'opacity="0.7"'), { x: centre, y: centre, turn: i * 60 }));
  return { width: centre * 2, height: centre * 2, body: disc(centre, centre, centre - 4, ['#6FC8F8', '#4A8CE0'], 'opacity="0.55"') + arms.join('') };
}

/**
 * Null means empty: the case turns grey, the bolt dark, the shine weaker, and the glow is left
 * out.
 */
function battery(charge: Fill | null): Picture {
  const shape = box(24, 3, 24, 12, 5, STEEL) + box(9, 11, 54, 74, 14, charge ?? ['#8A7CA8', '#5F5280']);
  const sign = path('M41 24L20 54H33L28 76L52 44H38Z', charge ? '#FFFFFF' : '#4A3E68');
  const light = charge ? glow(36, 48, 42, '#D8FF8A', 0.9) : '';
  return { width: 72, height: 92, body: light + solid(shape, line('M20 24V72', '#fff', 6, `opacity="${charge ? 0.7 : 0.25}"`) + sign, { border: 4 }) };
}

/** A programme of the machine, one for each part of the body. */
function programme(sign: string, isDone: boolean): Picture {
  const ground: Fill = isDone ? ['#FFF6B0', '#FFC23A'] : ['#FFF9EC', '#F0CDA4'];
  const ink = isDone ? '#9C4A12' : '#A8705A';
  const light = isDone ? glow(40, 40, 40, '#FFF3A0') : '';
  return { width: 80, height: 80, body: light + solid(disc(40, 39, 27, ground), emblem(sign, 40, 39, 36, ink), { border: 3.4 }) };
}
/**
 * The order decides the keys: the first sign becomes part_1 and part_1_done. Inserting one in the
 * middle renumbers all that follow.
 */
const PARTS = ['bear-head', 'muscular-torso', 'paw', 'fox-tail', 'dna1'];

/** A label sewn into washed clothes, which says what they are good for; the chosen one shines. */
function label(cloth: Fill, seam: string, rim: string): Picture {
  const seams = box(11, 11, 86, 80, 15, 'none', `stroke="${seam}" stroke-width="3" stroke-dasharray="8 7"`);
  // The rim is drawn twice, ending at y 103 and at 98, so the label looks thicker below: 9 of rim
  // show under the cloth and 4 above it. Rounded corners and the bends of the seam end within 30
  // of the sides, inside the insets.
  const ground = box(2, 5, 104, 98, 22, rim) + box(2, 2, 104, 96, 22, rim) + box(6, 6, 96, 88, 18, cloth);
  return { width: 108, height: 106, insets: [30, 30, 30, 33], body: ground + seams };
}

/** Nobody is in it: an open place with a paw on it. */
const vacant: Picture = {
  width: 200, height: 200,
  body: disc(100, 100, 84, '#fff', 'opacity="0.35"') + ring(100, 100, 84, '#fff', 7, 'stroke-dasharray="20 15" stroke-linecap="round"') +
    solid(path('M88 56H112V88H144V112H112V144H88V112H56V88H88Z', ['#FFFFFF', '#FFE9C0']), '', { border: 5 }),
};

const bubbles: Picture = {
  width: 90, height: 120,
  body: each([[26, 90, 18], [58, 62, 12], [34, 40, 8], [64, 22, 14]], (x, y, radius) =>
    disc(x, y, radius, '#fff', 'opacity="0.35"') + ring(x, y, radius, '#fff', 3, 'opacity="0.9"') + disc(x - radius * 0.35, y - radius * 0.35, radius * 0.22, '#fff')) +
    path(star(78, 96, 9, 4, 0.35), '#FFF6B0'),
};

/** A heap of it, to step out of. */
const foam: Picture = {
  width: 460, height: 178,
  body: each([[60, 100, 40], [400, 100, 42], [120, 84, 46], [340, 84, 46], [180, 96, 48], [280, 96, 48], [230, 88, 44]], (x, y, radius) =>
    disc(x, y, radius, ['#FFFFFF', '#D6F0FF'], 'stroke="#8CC8EC" stroke-width="3"')) +
    each([[60, 112, 36], [400, 112, 36], [120, 104, 42], [340, 104, 42], [230, 108, 66]], (x, y, radius) => disc(x, y, radius, '#F4FBFF')) +
    each([[48, 86, 9], [108, 66, 11], [222, 70, 12], [330, 66, 10], [404, 80, 9]], (x, y, radius) => disc(x, y, radius, '#FFFFFF')) +
    each([[24, 30, 14], [430, 40, 18], [380, 18, 9]], (x, y, radius) => disc(x, y, radius, '#fff', 'opacity="0.3"') + ring(x, y, radius, '#fff', 3, 'opacity="0.9"')),
};

/**
 * The parts are spread in last, two entries for each sign, plain and done.
 */
export const LAUNDRY: Record<string, Picture> = {
  'heroTransform/new_ui/room': room(),
  'heroTransform/new_ui/machine': machine(),
  'heroTransform/new_ui/glass': glass(),
  'heroTransform/new_ui/swirl': swirl(),
  'heroTransform/new_ui/bubbles': bubbles,
  'heroTransform/new_ui/vacant': vacant,
  'heroTransform/new_ui/foam': foam,
  'heroTransform/new_ui/label': label(['#FFFBF0', '#FFEBCB'], '#E2B07A', '#B98150'),
  'heroTransform/new_ui/label_chosen': label(['#FFF6B8', '#FFD45E'], '#FFFFFF', '#B8641A'),
  'heroTransform/new_ui/duck': { width: 96, height: 96, body: solid(thing('duck', 48, 48, 84), '', { border: 1.4 }) },
  'heroTransform/new_ui/battery_full': battery(['#D9FF8A', '#7BDC3F', '#3FA82E']),
  'heroTransform/new_ui/battery_empty': battery(null),
  ...Object.fromEntries(PARTS.flatMap((sign, i) => [
    [`heroTransform/new_ui/part_${i + 1}`, programme(sign, false)], [`heroTransform/new_ui/part_${i + 1}_done`, programme(sign, true)],
  ])),
};
