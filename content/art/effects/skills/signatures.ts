import { solid } from '#content/art/draw/finish';
import { emblem } from '#content/art/draw/icons';
import { disc, line, oval, path, star, svg, type Fill } from '#content/art/draw/shapes';
import { ELEMENTS, type ElementName } from '#content/art/effects/skills/flakes';
import { opening, pop, type Layer } from '#content/art/effects/skills/layers';
import { bar, centred, TWINKLE } from '#content/art/effects/skills/marks';
import type { Offset } from '#content/art/models/Action';
import type { Part } from '#content/art/models/Part';

/** Where the ground lies below the middle of a fighter. */
const GROUND = 55;

/** A part that stands on the ground: its origin is at the lower edge. */
export const standing = (width: number, height: number, body: string): Part => ({ area: [-width / 2, -height, width, height + 8], body });

/** Shoots up out of the ground, stands and sinks back. */
export function grown(part: Part, { at = 0, size = 1, stays = 0.18, ...place }: Offset & { at?: number; size?: number; stays?: number }): Layer {
  const tall = (to: number): Offset => ({ y: GROUND, ...place, scaleX: size * (0.7 + to * 0.3), scaleY: size * to });
  const end = at + 0.13 + stays + 0.14;
  return {
    part,
    keys: [[0, tall(0.02), 'jump'], [at, tall(0.02), 'out'], [at + 0.08, tall(1.15)], [at + 0.13, tall(1)], [end - 0.14, tall(1.02), 'in'], [end, tall(0.2)]],
    fade: [[0, at ? 0 : 1, 'jump'], [at, 1, 'line'], [end - 0.08, 1, 'line'], [end, 0]],
  };
}

/** Circles around the fighter, before and behind it. */
function circling(part: Part, start: number, seconds: number, { y = 0, width = 70, size = 1 } = {}): Layer {
  const steps = 8;
  return {
    part,
    keys: Array.from({ length: steps + 1 }, (_, i) => {
      const angle = start + (i / steps) * Math.PI * 2.5;
      const near = 0.8 + Math.sin(angle) * 0.25;
      return [(i / steps) * seconds, { x: Math.cos(angle) * width, y: y + Math.sin(angle) * 16 - i * 5, turn: i * 60, scaleX: size * near, scaleY: size * near }, 'line'];
    }),
    fade: [[0, 0], [0.05, 1], [seconds * 0.75, 1], [seconds, 0]],
  };
}

const FLAME = standing(84, 128, solid(
  path('M0 0C-34 0 -40 -34 -24 -58C-20 -46 -12 -46 -10 -56C-14 -82 2 -104 12 -120C12 -98 38 -78 36 -40C34 -14 24 0 0 0Z', ['#FFA02E', '#E8352A']),
  path('M2 -2C-18 -2 -20 -26 -8 -42C-4 -32 4 -36 6 -52C20 -38 24 -4 2 -2Z', ['#FFE27A', '#FFC23A']) + path('M3 -3C-6 -3 -7 -14 -1 -21C6 -18 12 -5 3 -3Z', '#FFFBE0'),
));
const crystal = (fill: Fill): Part =>
  standing(52, 124, solid(path('M-17 0L-20 -66L-4 -118L18 -74L16 0Z', fill), path('M-8 0L-10 -62L-4 -104L2 -64L2 0Z', '#fff', 'opacity="0.55"')));
const CRYSTAL = crystal(['#EFFCFF', '#5FB0F0']);
const SPIRE = crystal(['#C8A888', '#7A5A48']);
const LIGHTNING: Part = {
  area: [-60, -300, 120, 360],
  body: ['#F09A1E', '#FFF06A', '#FFFFFF'].map((color, i) =>
    path('M22 -296L-30 -150H2L-34 -30H-8L-20 52L44 -74H14L46 -176H16L48 -296Z', color, `stroke="${color}" stroke-width="${[14, 5, 0][i]}" stroke-linejoin="round"${i === 2 ? ' transform="translate(3 -6) scale(0.7 0.98)"' : ''}`)).join(''),
};
/** Round tongues of water that leap up all around. */
const CROWN = standing(190, 124, solid(
  [[-68, -64, 13, -24], [-40, -92, 15, -12], [0, -104, 17, 0], [40, -92, 15, 12], [68, -64, 13, 24]]
    .map(([x, y, r, lean]) => path(svg`M${x! * 0.55 - 16} 0Q${x! - lean! - r!} ${y! * 0.5} ${x! - r!} ${y!}A${r!} ${r!} 0 0 1 ${x! + r!} ${y!}Q${x! - lean! + r!} ${y! * 0.5} ${x! * 0.55 + 16} 0Z`, ['#D6F4FF', '#3D9BEA'])).join('') +
    oval(0, -6, 64, 17, ['#8FD8FF', '#2F86E0']),
  [[-68, -64], [-40, -92], [0, -104], [40, -92], [68, -64]].map(([x, y]) => disc(x! - 4, y! - 3, 4.5, '#fff', 'opacity="0.9"')).join('') +
    oval(0, -8, 44, 8, '#E8FAFF', 'opacity="0.7"'),
));
const swirl = (light: string, dark: string): Part =>
  centred(190, [[-60, 78, 15], [-28, 62, 12], [2, 46, 10], [28, 32, 7], [50, 18, 5]].map(([y, rx, ry]) =>
    oval(0, y!, rx!, ry!, 'none', svg`stroke="${dark}" stroke-width="15" opacity="0.85"`) +
    oval(0, y!, rx!, ry!, 'none', svg`stroke="${light}" stroke-width="9" stroke-dasharray="${rx! * 2.6} ${rx! * 0.9}"`)).join(''));
const TWISTER = swirl('#FFFFFF', '#58BFA4');
const DUST_DEVIL = swirl('#FFEFC8', '#C8924A');
const GRIN = centred(170, solid(
  path('M0 -70C44 -70 66 -34 62 8C60 44 40 58 30 74C22 58 12 62 4 76C-6 60 -16 62 -24 74C-34 58 -60 46 -62 8C-66 -34 -44 -70 0 -70Z', ['#7A45C0', '#2A1248']),
  path('M-40 -20L-8 -8C-12 8 -34 8 -40 -20ZM40 -20L8 -8C12 8 34 8 40 -20Z', ['#FFF06A', '#FF9A2E']) +
    path('M-34 20L-22 30L-12 22L0 32L12 22L22 30L34 20C28 46 -28 46 -34 20Z', '#F6E8FF'), { light: 'litBig' }));
const CLOUD = centred(190, solid(
  disc(-42, 12, 34, ['#C8F06A', '#6FB02E']) + disc(0, -14, 46, ['#D8F88A', '#6FB02E']) + disc(44, 10, 34, ['#B8E85A', '#5F9F2A']) + disc(0, 26, 40, ['#A8DC4A', '#5F9F2A']),
  emblem('death-skull', 0, 2, 56, '#3A5A1A', 'opacity="0.75"')));
const BLOT = centred(190, solid(
  path(star(0, 0, 56, 9, 0.8), '#241E38', 'stroke="#241E38" stroke-width="22" stroke-linejoin="round"') + [[-74, -30, 11], [66, -46, 13], [78, 26, 9], [-62, 52, 9]].map(([x, y, r]) => disc(x!, y!, r!, '#241E38')).join(''),
  disc(-20, -26, 9, '#fff', 'opacity="0.35"'), { ink: '#120E20' }));
const HEART = centred(170, solid(path('M0 66C-92 0 -64 -64 -28 -60C-10 -58 0 -42 0 -32C0 -42 10 -58 28 -60C64 -64 92 0 0 66Z', ['#FFB0CC', '#E8306E']), path('M-44 -26C-46 -40 -36 -48 -26 -48', 'none', 'stroke="#fff" stroke-width="9" stroke-linecap="round" opacity="0.85"')));
const WAVES: Part = centred(180, [34, 58, 82].map((r, i) => {
  const way = svg`M${r * 0.64} ${-r * 0.77}A${r} ${r} 0 0 0 ${-r * 0.2} ${-r * 0.98}M${-r} 0`;
  const arc = svg`M${-r * 0.5} ${-r * 0.87}A${r} ${r} 0 0 0 ${-r * 0.5} ${r * 0.87}`;
  return way && line(arc, '#2F6FA8', 15 - i * 2) + line(arc, i % 2 ? '#FFFFFF' : '#8FE0F5', 9 - i * 2);
}).join(''));
const DRIP: Part = {
  area: [-74, -66, 148, 150],
  body: solid(path('M-66 -40C-66 -62 66 -62 66 -40C68 -14 60 10 52 10C42 10 46 -8 36 -8C26 -8 30 50 18 50C6 50 12 4 0 4C-10 4 -8 74 -22 74C-36 74 -28 2 -40 2C-50 2 -48 26 -56 26C-66 26 -66 -20 -66 -40Z', ['#FFD84A', '#E8901E']), path('M-52 -36Q-20 -50 20 -48', 'none', 'stroke="#fff" stroke-width="7" stroke-linecap="round" opacity="0.8"')),
};
const COLUMN = bar(['#FFFFFF/0', '#FFF6C0/0.9', '#FFFFFF/0.95'], 96, 330);

/** By what one knows an element at once. */
export const SIGNATURES: Record<ElementName, Layer[]> = {
  fire: [grown(FLAME, { x: -32, size: 0.8, at: 0.03 }), grown(FLAME, { x: 34, size: 0.75, at: 0.06 }), grown(FLAME, { size: 1.1 })],
  ice: [[-46, -24, 0.75], [44, 22, 0.8], [-20, -8, 0.95], [20, 8, 1.05]].map(([x, turn, size], i) => grown(CRYSTAL, { x: x!, turn: turn!, size: size!, at: i * 0.02 })),
  rock: [[-44, -26, 0.7], [42, 24, 0.75], [0, 4, 1]].map(([x, turn, size], i) => grown(SPIRE, { x: x!, turn: turn!, size: size!, at: i * 0.03 })),
  water: [grown(CROWN, { stays: 0.08 })],
  spark: [{ part: LIGHTNING, keys: [[0, { scaleX: 1 }, 'jump'], [0.07, { scaleX: -0.9 }, 'jump'], [0.15, { scaleX: 1.05 }, 'jump'], [0.24, { scaleX: 1 }]], fade: [[0, 1, 'jump'], [0.05, 0.2, 'jump'], [0.07, 1, 'line'], [0.13, 0.9, 'line'], [0.24, 0]] }],
  wind: [{ part: TWISTER, keys: Array.from({ length: 8 }, (_, i) => [i * 0.06, { scaleX: i % 2 ? -0.9 : 0.95, scaleY: 0.95, x: i % 2 ? 5 : -5 }, 'jump']), fade: [[0, 0], [0.05, 1], [0.32, 1], [0.44, 0]] }],
  sand: [{ part: DUST_DEVIL, keys: Array.from({ length: 8 }, (_, i) => [i * 0.06, { scaleX: i % 2 ? -0.9 : 0.95, scaleY: 0.95, x: i % 2 ? 5 : -5 }, 'jump']), fade: [[0, 0], [0.05, 1], [0.32, 1], [0.44, 0]] }],
  leaf: Array.from({ length: 6 }, (_, i) => circling(ELEMENTS.leaf.flakes[i % 2]!, (i / 6) * Math.PI * 2, 0.46, { y: 34 - i * 13, size: 1.1 })),
  light: [{ part: COLUMN, keys: [[0, { y: -90, scaleX: 0.1 }, 'out'], [0.08, { y: -90, scaleX: 1.15 }], [0.22, { y: -90, scaleX: 0.9 }, 'in'], [0.36, { y: -90, scaleX: 0.05 }]], fade: [[0, 1], [0.24, 1], [0.36, 0]] }, pop(TWINKLE, { size: 2.4 })],
  shadow: [pop(GRIN, { size: 0.85, stays: 0.2, y: -6 })],
  poison: [pop(CLOUD, { size: 0.8, stays: 0.22 })],
  ink: [pop(BLOT, { size: 0.8, stays: 0.22, from: 0.1 })],
  love: [pop(HEART, { size: 0.75, stays: 0.14 })],
  sound: [0, 0.08].map((at) => opening(WAVES, { at, size: 1.3, x: 20, seconds: 0.34 })),
  sweet: [pop(DRIP, { size: 0.95, stays: 0.2, y: -14 })],
};
