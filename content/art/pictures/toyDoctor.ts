/*
 * Draws the toy doctor's workshop as a tall backdrop, along with the smaller furniture that is
 * laid over it. Tools, patients and gears are named icons given an outline by solid and then
 * placed with group, so one helper serves both the wall and the small bed scene. The constants are
 * ready before the record at the end calls workshop and lists everything by its full path.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant } from '#content/art/draw/shapes';

/** The toy doctor's workshop at night. */

const [WIDTH, HEIGHT] = [720, 1680];
/**
 * Where wall meets worktop: the planks and the wall's colour stop here and the bench fills the
 * rest, 780 units. The lamp's cone and the gears on the bench have fixed heights and do not follow
 * a change.
 */
const BENCH = 900;
/**
 * The painted outline behind each tool has this colour written out again, so a new shade has to be
 * set there as well.
 */
const DARK = '#2E1A38';

/** Hangs on its nail, with its outline painted behind it. */
const tool = (x: number, y: number, name: string, size: number, turn: number): string =>
  group(`<g opacity="0.3">${solid(thing(name, 0, 0, size), '', { border: 3, ink: '#2E1A38' })}</g>`, { x: x + 7, y: y + 9, turn }) +
  group(solid(thing(name, 0, 0, size), '', { border: 1.3 }), { x, y, turn });

/** Already well again, and waiting to be fetched. */
const patient = (x: number, y: number, name: string, size: number): string =>
  oval(x, y + size * 0.46, size * 0.42, 7, DARK, 'opacity="0.4"') + group(solid(thing(name, 0, 0, size), '', { border: 1.2 }), { x, y });

function workshop(): Picture {
  const planks = Array.from({ length: 10 }, (_, i) => line(`M${i * 80} 0V${BENCH}`, DARK, 4, 'opacity="0.28"')).join('');
  // Eighty holes in rows of sixteen: number 79 is column 15, row 4, at 662, 528, still inside the
  // board that ends at 690 and 562. The tools come after the holes and cover them.
  const board = box(30, 352, 660, 210, 24, '#5A3A6E', `stroke="${DARK}" stroke-width="7"`) +
    Array.from({ length: 80 }, (_, i) => disc(62 + (i % 16) * 40, 384 + Math.floor(i / 16) * 36, 3.4, '#3E2650')).join('') +
    tool(262, 500, 'wrench', 88, 20) + tool(600, 446, 'carpentry-saw', 108, 8) + tool(486, 470, 'scissors', 84, 180);
  // A local string that hides the module's shelf picture inside this function. Each row is spread
  // into patient, whose shadow lies at y + 0.46 * size: the bear gives 646 + 42.3, about 688, just
  // above the plank at 690. A toy of another size needs another y, or it floats or sinks.
  const shelf = box(20, 690, 680, 22, 8, ['#E0A05A', '#A8663A'], `stroke="${DARK}" stroke-width="5"`) + line('M90 712V742M630 712V742', '#7A4630', 14) +
    each([[84, 646, 'teddy-bear', 92], [186, 654, 'yo-yo', 72], [566, 644, 'robot', 90], [652, 652, 'nesting-dolls', 78]], patient);
  // The cone's tip at 350 and the end of the cord at 262 are hidden by the shade painted after
  // them. The bright oval comes last, over the shade's lower edge.
  const lamp = path('M360 350L40 980H680Z', radiant('#FFF3B8/0.6', '#FFE9A0/0.28/0.55', '#FFE9A0/0')) +
    line('M360 0V262', DARK, 7) + glow(360, 352, 150, '#FFF6C8', 0.95) +
    solid(path('M288 350Q296 262 360 256Q424 262 432 350Z', ['#FF8A6A', '#D8453E']), line('M318 336Q322 288 346 274', '#fff', 7, 'opacity="0.7"'), { border: 5 }) +
    oval(360, 351, 66, 13, '#FFFBE0');
  // The third number of a gear is half its size, so 24 draws one of 48. The lighter front edge
  // begins 12 above BENCH and covers the seam between wall and worktop.
  const bench = box(0, BENCH, WIDTH, HEIGHT - BENCH, 0, ['#C98A52', '#9A5F3A', '#6A3E34']) + box(0, BENCH - 12, WIDTH, 40, 0, ['#F0BC7E', '#C98A52'], `stroke="${DARK}" stroke-width="5"`) +
    line('M40 1000H300M380 1050H700M90 1110H420', '#7A4A30', 4, 'opacity="0.4"') +
    each([[70, 966, 24], [118, 984, 17], [640, 972, 22]], (x, y, size) => group(solid(thing('gear', 0, 0, size * 2), '', { border: 1.6 }), { x, y })) +
    group(solid(thing('nut-and-bolt', 0, 0, 46), '', { border: 1.4 }), { x: 590, y: 986, turn: 30 });
  // The lamp is added last so that its light falls over tools, toys and bench alike; placed
  // earlier, it would shine on the wall only.
  return {
    width: WIDTH, height: HEIGHT, density: 1,
    body: box(0, 0, WIDTH, BENCH, 0, ['#2A1E4E', '#4A3070', '#7A4878']) + planks + board + shelf + bench + lamp,
  };
}

/** Where the toys go that a break-through takes. */
const tray: Picture = {
  width: 120, height: 120,
  body: box(4, 8, 112, 108, 24, '#8A5A3A') + box(4, 4, 112, 106, 24, ['#FFF6E0', '#F0CF9E'], 'stroke="#8A5A3A" stroke-width="5"') +
    box(16, 16, 88, 82, 16, '#E0B884', 'stroke="#B98150" stroke-width="3" stroke-dasharray="9 7"'),
};

/** Of the patient: who he is, and how he gets on. */
const chart: Picture = {
  width: 232, height: 206,
  body: box(8, 18, 216, 186, 18, DARK, 'opacity="0.35"') + solid(box(6, 12, 216, 184, 18, ['#C98A52', '#9A5F3A']), '', { border: 4 }) +
    box(17, 28, 194, 158, 8, ['#FFFDF4', '#FFEFD2']) + solid(path('M78 26V14Q78 6 86 6H142Q150 6 150 14V26Z', ['#FFFFFF', '#B9C6DA']), disc(114, 14, 4, '#5A6A86'), { border: 3.4 }),
};

/** Patients rest on it. */
const cushion = oval(150, 96, 140, 14, DARK, 'opacity="0.35"') + solid(
  path('M24 50Q10 14 60 24Q150 6 240 24Q290 14 276 50Q296 92 240 84Q150 104 60 84Q4 92 24 50Z', ['#B98CF0', '#7C4FC0']),
  line('M50 44Q150 30 250 44', '#fff', 5, 'opacity="0.4"') + each([[30, 22], [270, 22], [28, 82], [272, 82]], (x, y) => disc(x, y, 9, '#FFD76A')),
  { border: 5 },
);

/** In a quiet corner of the workshop: here toys are taken apart, or wake up after a break-through. */
const bed: Picture = {
  width: 560, height: 300,
  body: box(3, 3, 554, 294, 26, ['#2A1E4E', '#4A3070', '#7A4878']) +
    Array.from({ length: 6 }, (_, i) => line(`M${80 + i * 80} 6V236`, DARK, 4, 'opacity="0.28"')).join('') +
    tool(78, 96, 'wrench', 62, 20) + tool(484, 92, 'scissors', 58, 180) +
    path('M236 4L120 262H440L324 4Z', radiant('#FFF3B8/0.75', '#FFE9A0/0.32/0.6', '#FFE9A0/0')) +
    path('M6 236H554V270Q554 294 530 294H30Q6 294 6 270Z', ['#E0A05A', '#A8663A']) + line('M6 236H554', DARK, 5) +
    each([[56, 266, 17], [92, 274, 12], [506, 268, 16]], (x, y, size) => group(solid(thing('gear', 0, 0, size * 2), '', { border: 1.6 }), { x, y })) +
    group(cushion, { x: 130, y: 176 }) +
    box(3, 3, 554, 294, 26, 'none', `stroke="${DARK}" stroke-width="6"`),
};

/** A place on the shelf where toys wait; their name stands on the board. */
const shelf: Picture = {
  width: 146, height: 190,
  body: box(3, 3, 140, 184, 16, ['#3A2860', '#6A4478']) + line('M38 6V136M73 6V136M108 6V136', DARK, 3, 'opacity="0.25"') +
    path('M4 134H142V172Q142 186 128 186H18Q4 186 4 172Z', ['#4E2E36', '#38202C']) + line('M6 137H140', '#D9985E', 7) +
    box(3, 3, 140, 184, 16, 'none', `stroke="${DARK}" stroke-width="5"`),
};

/** Turns behind what is chosen. */
const shine: Picture = { width: 300, height: 300, body: glow(150, 150, 146, '#FFE27A', 0.9) };

/**
 * The cushion is kept as a bare string because the bed draws it too, moved by 130 to put its
 * middle at 280, half the bed's width. Here it gets a size of its own; its shadow ends at 110, so
 * a height of 112 holds it.
 */
export const TOY_DOCTOR: Record<string, Picture> = {
  'toyTransform/new_ui/workshop': workshop(),
  'toyTransform/new_ui/tray': tray,
  'toyTransform/new_ui/chart': chart,
  'toyTransform/new_ui/cushion': { width: 300, height: 112, body: cushion },
  'toyTransform/new_ui/bed': bed,
  'toyTransform/new_ui/shelf': shelf,
  'toyTransform/new_ui/shine': shine,
};
