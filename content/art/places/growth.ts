/*
 * Provides plants as ready SVG strings, plus one function for a bush whose colours the caller
 * picks. They're drawn upwards from their origin with negative y, so a scene places them by
 * wrapping them in a group. The ivy is the exception: its path is written in the coordinates of a
 * whole wall and goes in without being moved.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, path, svg } from '#content/art/draw/shapes';
import { paw } from '#content/art/pictures/town';
import { times } from '#content/art/scenes/chance';

/** What grows in the town. All stand on 0, 0. */

const PUFFS: [number, number, number][] = [[-58, -20, 40], [0, -44, 56], [60, -22, 42], [0, -6, 52]];
/**
 * Highlights on the upper puffs, a quarter lighter than the bush's own light colour, so they suit
 * any colour that is passed in.
 */
const LIGHTS: [number, number, number][] = [[-30, -54, 14], [30, -66, 16], [62, -40, 12]];

/**
 * The puffs overlap into one mass, and the last and frontmost reaches down to y = 46, below the
 * origin.
 */
export const bush = (light: string, low: string): string =>
  solid(
    each(PUFFS, (x, y, radius) => disc(x, y, radius, [light, low])),
    each(LIGHTS, (x, y, radius) => disc(x, y, radius, shade(light, 0.25), 'opacity="0.6"')),
    { border: 4, light: 'litHead' },
  );

/**
 * Turns of the leaves, used once for the blades and once for the veins. Both passes have to use
 * the same turn and the same y of -60, or the veins slip off their leaves.
 */
const LEAVES = [-74, -46, -20, 6, 32, 58];
/**
 * The pot is drawn after the leaves, and its rim, from y = -78 to -50, hides the point at -60
 * where they all meet.
 */
export const pottedPlant: string =
  solid(
    LEAVES.map((turn, i) => group(path('M0 0Q-26 -70 0 -150Q26 -70 0 0Z', i % 2 ? '#4FAE7A' : '#2F8F72'), { y: -60, turn })).join(''),
    LEAVES.map((turn) => group(line('M0 -10V-120', '#1F6A5C', 4, 'opacity="0.6"'), { y: -60, turn })).join(''),
    { border: 4, light: 'litHead' },
  ) +
  solid(
    path('M-56 -64H56L42 30H-42Z', ['#FF9A6A', '#C8503A']) + box(-64, -78, 128, 28, 10, ['#FFB088', '#E0684A']),
    paw(0, -8, 46, '#FFE3B0'),
    { border: 4, light: 'litHead' },
  );

/**
 * Trunk and arms are strokes 36 wide in a single path, so they merge into one body. The spines are
 * a thin line over them, dashed 3 on and 16 off.
 */
export const cactus: string =
  solid(line('M0 0V-150M0 -50H-40V-96M0 -70H38V-124', '#4FA36A', 36), line('M0 -10V-150M-40 -60V-92M38 -80V-120', '#A8E08A', 4, 'stroke-dasharray="3 16"'), { border: 4.4, light: 'litHead' }) +
  solid(disc(0, -176, 14, '#FF7FB0') + disc(-12, -168, 9, '#FF9CC0') + disc(12, -168, 9, '#FF9CC0'), disc(0, -172, 5, '#FFE27A'), { border: 3 });

const BLADES: [number, number][] = [[-46, 170], [-16, 230], [18, 190], [46, 140]];
/**
 * The bends are fractions of the height, so a tall blade sways in the same manner as a short one.
 * The entry -16, 230 has its tip at -22, -230.
 */
export const seaweed: string = solid(
  each(BLADES, (x, high) => path(svg`M${x - 12} 0C${x - 34} ${-high * 0.4} ${x + 24} ${-high * 0.6} ${x - 6} ${-high}C${x + 34} ${-high * 0.6} ${x - 6} ${-high * 0.35} ${x + 14} 0Z`, ['#4FCB9A', '#1F7F7A'])),
  '', { border: 4.4, ink: '#123A55' },
);

/**
 * The small twigs start at -44, -90 and 44, -100, on the two side arms. If an arm is moved, its
 * twig has to move along.
 */
export const coral: string = solid(
  line('M0 0V-110M0 -40Q-44 -60 -48 -120M0 -60Q40 -70 46 -140M-44 -90Q-66 -96 -74 -120M44 -100Q66 -104 70 -128', '#FF8A8A', 26),
  line('M-4 -10V-100M42 -90L44 -130', '#FFD0C8', 6),
  { border: 4.4, light: 'litHead' },
);

/** Climbs a wall from y = 1150 up to 420. */
export const ivy: string = solid(
  line('M98 1150C70 980 130 900 92 760S120 560 96 420', '#3F8A6A', 9) +
    times(17, (i) => group(path('M0 0C-20 -6 -22 -26 0 -40C22 -26 20 -6 0 0Z', i % 3 ? '#4FAE7A' : '#7AC98A'), { x: 96 + Math.sin(i * 1.1) * 18, y: 1130 - i * 43, turn: i % 2 ? 66 : -58, scale: 1.05 })),
  '', { border: 3.4 },
);
