/*
 * Builds the scenery of a night-time chat (lane, house walls, washing, flowers, beam and sill) as
 * pictures, all drawn once when the module loads. Each pair in WALLS goes through wall(), which
 * paints one storey without an opening, and then shutters() or casement() is laid over it. Both
 * openings are centred on the same point of the storey, so a shut window and a lit one can replace
 * each other without a jump. CHAT_LANE gathers the results under one path prefix, with names
 * numbered by the position of the colours in WALLS.
 */
import { seeded } from '#client/rules/random';
import { outlined, under } from '#content/art/draw/compose';
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import type { Picture } from '#content/art/draw/Picture';
import { box, disc, each, glow, group, line, oval, path, radiant, type Fill } from '#content/art/draw/shapes';

/** Neighbours talk across a lane at night, from window to window: each line is a storey of both houses. */

const STOREY = 131;
/**
 * The wall is 106 wide; the rest leaves room on the right for the cornice, which runs from -6 to
 * 120.
 */
const WIDTH = 126;
const WALLS = [['#C9707A', '#94486A'], ['#D99A62', '#A5624A'], ['#5FA39A', '#35697A'], ['#8A74C4', '#5A4594']] as const;

function wall([light, dark]: readonly [string, string]): string {
  const bricks = each([[18, 22], [58, 112], [30, 118], [70, 14]], (x, y) => box(x, y, 22, 7, 2, shade(light, 0.2), 'opacity="0.35"'));
  // The ink runs from 122 to 135, four units past the storey, which is why storey() adds 4 to its
  // height. The coloured strip from 124 to 132 leaves ink showing above and below as an outline.
  const cornice = box(-6, STOREY - 9, 126, 13, 3, INK) + box(-6, STOREY - 7, 123, 8, 2, '#C98046');
  return box(0, 0, 106, STOREY, 0, [light, dark]) + box(98, 0, 8, STOREY, 0, shade(dark, -0.35)) + bricks + cornice;
}

function shutters(): string {
  const slats = (x: number) => each([[-30], [-15], [0], [15]], (y) => line(`M${x} ${y}h22`, '#2A5A6C', 4));
  const frame = box(-39, -46, 78, 84, 6, '#3A2452') + box(-35, -42, 34, 76, 3, '#4B8F94') + box(1, -42, 34, 76, 3, '#4B8F94');
  // Drawn around 0,0 and then moved to 54,66. casement() uses the same spot, so change both or the
  // window shifts when a storey lights up.
  return group(solid(frame, slats(-29) + slats(7), { border: 3 }), { x: 54, y: 66 });
}

/** Warm light, and room for a head. */
function casement(): string {
  const frame = solid(box(-45, -52, 90, 92, 9, '#8A5634'), '', { border: 3 }) + box(-38, -45, 76, 84, 4, ['#FFF6C0', '#FFB93E']);
  return glow(54, 66, 66, '#FFC65A', 0.9) + group(frame, { x: 54, y: 66 });
}

/** In front of whoever leans out. */
function flowers(): Picture {
  const blossoms = each([[-36, '#FF7FB0'], [-12, '#FFE27A'], [12, '#FFFFFF'], [36, '#FF7FB0']], (x, color) => disc(x, 12, 7, '#4FA34B') + disc(x + 1, 8, 5, color));
  return { width: 110, height: 36, body: group(solid(box(-47, 14, 94, 16, 5, ['#E0955A', '#9A5030']), '', { border: 2.6 }) + blossoms, { x: 55, y: 2 }) };
}

const storey = (colors: readonly [string, string], opening: string): Picture => ({ width: WIDTH, height: STOREY + 4, body: wall(colors) + opening });

/** What the houses go on with where nobody speaks. */
function facade(): Picture {
  // Storeys lie exactly STOREY apart, at 0, 131, 262 and 393. Each later wall is painted over the
  // overhang of the cornice above it, so the order from top to bottom matters.
  const body = WALLS.map((colors, i) => group(wall(colors) + shutters(), { y: i * STOREY })).join('');
  return { width: WIDTH, height: STOREY * WALLS.length, body };
}

/**
 * Each garment hangs from y 0 and is centred near x 0, so that washing() can pin it to the pole
 * and tilt it around its upper edge.
 */
const CLOTHES = [
  (color: string) => path('M-16 0H-6Q0 6 6 0H16L27 13L18 23L13 17V46H-13V17L-18 23L-27 13Z', color),
  (color: string) => path('M-8 0H9V26Q9 32 17 32Q25 34 24 43H-2Q-8 42 -8 34Z', color) + box(-8, 0, 17, 8, 2, '#FFF8E6'),
  (color: string) => path('M-15 0H15L19 42H4L0 18L-4 42H-19Z', color),
];
/**
 * The x of a garment also picks its cut: 38, 80 and 120 round to 1, 2 and 3, so one line shows all
 * three cuts in a row. With `first` 1 they are CLOTHES 2, 0 and 1. The tilt follows x too: about 2
 * degrees, 0 and -2.
 */
const washing = (first: number): Picture => ({
  width: 150, height: 60,
  body: solid(box(4, 3, 140, 7, 3, '#C9A050')) + each([[38, '#FF8A7A'], [80, '#7FD9E8'], [120, '#FFD27A']], (x, color) =>
    group(solid(CLOTHES[(first + Math.round(x / 40)) % 3]!(color)), { x, y: 10, turn: 4 - x / 20, scale: 0.92 })),
});

function lane(): Picture {
  // A fixed seed keeps the sky the same on every build. A star takes three draws in the order x,
  // y, radius, so another draw in between would move all stars after it.
  const random = seeded(81);
  const stars = Array.from({ length: 70 }, () => disc(110 + random() * 500, random() * 760, 0.8 + random() * 1.6, '#fff', 'opacity="0.6"')).join('');
  const moon = glow(236, 640, 190, '#FFF0B8', 0.6) + disc(236, 640, 50, ['#FFFBE0', '#FFE5A0']) +
    each([[220, 626, 9], [252, 654, 11], [250, 620, 6]], (x, y, r) => disc(x, y, r, '#F2CE84', 'opacity="0.6"'));
  // A house is 108 wide but stands at most 90 from the next, so neighbours overlap and later ones
  // lie in front. With height 150 the eaves are at 1090 and the tip at 1020. The walls reach down
  // to 1300, and the street, painted afterwards from 1240, hides their feet.
  const town = each([[96, 150], [168, 196], [250, 140], [330, 220], [420, 160], [500, 200], [570, 150]], (x, height) =>
    path(`M${x - 14} ${1240 - height}Q${x + 36} ${1206 - height} ${x + 40} ${1170 - height}Q${x + 44} ${1206 - height} ${x + 94} ${1240 - height}V1300H${x - 14}Z`, '#4A3890') +
    each([[14, 34], [46, 34], [30, 80]], (dx, dy) => box(x + dx, 1240 - height + dy, 15, 19, 2, '#FFD36A', 'opacity="0.85"')));
  const body = box(0, 0, 720, 1600, 0, ['#1B1C5A', '#35318A', '#5A3F9E', '#8A4F98']) + stars + moon + town +
    box(0, 1240, 720, 360, 0, ['#6C4698', '#3A2A6A']) + oval(360, 1340, 300, 80, radiant('#FFD27A/0.5', '#FFD27A/0'));
  return { width: 720, height: 1600, density: 1, body };
}

/** The window-sill on which one leans oneself. */
function sill(): Picture {
  const wood: Fill = ['#9A5A38', '#5E3020'];
  // The board from 4 to 28 lies on ink from 0 to 32, which leaves a dark edge of four units on
  // both sides.
  return { width: 720, height: 210, body: box(0, 24, 720, 186, 0, wood) + box(0, 0, 720, 32, 0, INK) + box(0, 4, 720, 24, 0, ['#FFD9A0', '#D98F55']) };
}

/** The beam from which the signs hang, and lanterns below it. */
function beam(): Picture {
  const ropes = each([[80], [250], [330], [500]], (x) => line(`M${x} 24V70`, '#3A1A2A', 5) + line(`M${x} 24V70`, '#E8B072', 2));
  const lamps = Array.from({ length: 9 }, (_, i) => {
    const [x, color] = [i * 88 + 8, ['#FF6A5A', '#FFB84A', '#FF8AB8'][i % 3]!];
    // The sine follows the sag of the rope: lamps hang at 150 at both ends and at 172 in the
    // middle, where the rope is at 167. Change the curve of the rope and this has to change with
    // it.
    const y = 150 + Math.sin((i / 8) * Math.PI) * 22;
    return glow(x, y, 26, color, 0.7) + solid(oval(x, y, 9, 8, color), '', { border: 1.6 });
  }).join('');
  const rope = line('M-10 142Q360 192 730 142', '#3A2452', 3);
  return { width: 720, height: 200, body: box(0, 0, 720, 200, 0, ['#1B1C5A', '#1B1C5A/0.8', '#1B1C5A/0']) + rope + lamps + box(-10, 12, 740, 16, 8, INK) + box(-10, 15, 737, 9, 4, '#E8B072') + ropes };
}

/** The same rope without signs, for heads to hang on. */
const garland = (): Picture => ({ width: 720, height: 200, body: box(0, 0, 720, 200, 0, ['#1B1C5A', '#1B1C5A/0.85', '#1B1C5A/0.4']) + line('M-10 20Q360 44 730 20', INK, 9) + line('M-10 20Q360 44 730 20', '#E8B072', 4) });

const chosen = (): Picture => ({ width: 124, height: 124, body: glow(62, 62, 62, '#FFE27A', 1) + box(12, 12, 100, 100, 24, '#FFE27A') });

/** A dove brings word of what was said meanwhile. */
const dove = (): Picture => ({ width: 76, height: 76, body: outlined('dove', 66, { x: 38, y: 38 }) });

/**
 * Four colour pairs give eight storeys, `wall_0` to `wall_3` shuttered and `window_0` to
 * `window_3` lit.
 */
export const CHAT_LANE = under('chat/new_ui/', {
  lane: lane(),
  sill: sill(),
  beam: beam(),
  rope: garland(),
  chosen: chosen(),
  facade: facade(),
  flowers: flowers(),
  dove: dove(),
  ...Object.fromEntries(WALLS.flatMap((colors, i) => [[`wall_${i}`, storey(colors, shutters())], [`window_${i}`, storey(colors, casement())]])),
  ...Object.fromEntries([0, 1, 2].map((first) => [`washing_${first}`, washing(first)])),
});
