/*
 * Draws five fish as markup, once, when the module loads. The angler and the dragon go through
 * `fish`, which makes tail, body and fin from a few settings and paints their `extra` on top; the
 * jelly, the ray and the fountain spell out their parts by hand. Bodies use the coordinates of the
 * whole picture, while a tail or fin is drawn around its own origin and moved to `JOINT` or `FIN`
 * later. Within a part, the order of the string is the order of painting.
 */
import { fish, gaze, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, glow, group, line, oval, path, star, within } from '#content/art/draw/shapes';

/**
 * The dome runs from the left rim over the top to the right, and four shallow curves lead back
 * along y 8 as a scalloped hem.
 */
const bell = 'M-48 8C-50 -34 -26 -54 2 -54C32 -54 54 -32 50 8Q36 -2 26 8Q14 -2 2 8Q-10 -2 -22 8Q-36 -2 -48 8Z';
/**
 * Serves as the skin and again as the clip for the belly. The belly path runs on to x 80, well
 * past the nose at 66, and needs that clip to end at the rim.
 */
const hull = 'M66 -2C66 -34 32 -44 -8 -40C-40 -36 -56 -16 -56 0C-52 24 -26 38 8 38C42 38 66 26 66 -2Z';
/**
 * Seen from above, with the lower half mirroring the upper one across y 0. A point moved on one
 * side has to move on the other too, as do the ray's eyes at y -8 and 8.
 */
const wing = 'M64 0C48 -12 30 -16 18 -40C10 -52 -4 -50 -10 -38C-18 -18 -40 -12 -56 0C-40 12 -18 18 -10 38C-4 50 10 52 18 40C30 16 48 12 64 0Z';

/**
 * The jelly's strands are shifted by x 46 to cancel `JOINT`, so the one at -24 also hangs at -24
 * in the whole picture. On the ray, the thin lines run from star centre to star centre, so a moved
 * star needs its line moved as well. Cords and horns are drawn twice, wide in ink and then
 * narrower in colour: 7 under 3.4 leaves an outline of 1.8 on either side.
 */
export const DEEP: Record<string, Fish> = {
  jelly: {
    tail: group([-24, -6, 12, 30].map((x, i) => line(`M${x} 0q-12 12 0 24t0 24${i % 2 ? 'q-8 8 0 14' : ''}`, ['#FFB8E8', '#BFE8FF'][i % 2]!, 7, 'opacity="0.85"')).join(''), { x: 46, y: 6 }),
    body: glow(0, -14, 70, '#BFF0FF', 0.5) + `<g opacity="0.88">${solid(path(bell, ['#F4FDFF', '#A8D8FF']), line('M-30 -20Q-20 -42 6 -44', '#fff', 6, 'opacity="0.9"') + each([[-22, -22], [4, -34], [30, -24]], (x, y) => disc(x, y, 6, '#FFB8E8', 'opacity="0.6"')))}</g>` +
      gaze(8, -12, 8, 2) + gaze(30, -12, 8, 2) + oval(20, 1, 4, 3.4, '#7A4A8A'),
  },

  angler: fish({
    shape: 'round', skin: ['#6A5A9A', '#33285E'], fins: ['#8A6AC0', '#4A3480'], belly: '#9A86C8', eye: [16, -12, 9],
    mouth: path('M-4 8Q26 18 46 0Q48 30 22 34Q2 34 -4 8Z', '#2A0F2E', `stroke="${INK}" stroke-width="2.6"`) + path('M2 10L7 20L12 12ZM18 13L23 23L28 11ZM34 8L38 17L42 4ZM10 33L14 25L18 34ZM27 33L30 24L35 30Z', '#fff'),
    extra: glow(58, -46, 44, '#FFF3A0', 0.95) + line('M2 -44Q20 -76 54 -58', INK, 7) + line('M2 -44Q20 -76 54 -58', '#8A6AC0', 3.4) + solid(disc(58, -48, 11, ['#FFFFE0', '#FFD23E']), box(52, -62, 12, 7, 2, '#8A94A8'), { border: 2.2 }) +
      line('M6 0Q16 5 26 0', '#A88AE0', 3) + solid(path('M-20 20L-10 10L-4 40L-12 48L-18 40Z', '#4FA3E8'), '', { border: 2 }),
  }),

  ray: {
    tail: line('M8 0Q-24 -10 -36 8T-60 4', INK, 10) + line('M8 0Q-24 -10 -36 8T-60 4', '#6A5AC8', 5),
    body: solid(path(wing, ['#5A4AC0', '#2A2470']), within(wing, each([[-4, -26, 5], [8, 28, 6], [-28, -2, 5], [14, -16, 3.4], [-10, 12, 3.4], [22, 12, 3], [-2, 0, 4]], (x, y, radius) => path(star(x, y, radius * 1.5, 5, 0.45), '#FFF3A0')) +
      line('M-4 -26L14 -16M8 28L22 12M-28 -2L-2 0L-10 12', '#BFC8FF', 1.8, 'opacity="0.7"')), { border: 3 }) + gaze(40, -8, 6.4, 2) + gaze(40, 8, 6.4, 2) + line('M54 -4Q58 0 54 4', '#BFC8FF', 3),
  },

  fountain: {
    tail: solid(path('M14 -8C-6 -12 -14 -34 -34 -38C-36 -20 -24 -8 -18 0C-26 10 -36 22 -32 38C-12 34 -4 12 14 10Z', ['#FF8A7A', '#C9304A'])),
    body: line('M4 -46Q0 -74 -22 -74M8 -46Q10 -82 10 -84M12 -46Q16 -74 38 -74', '#BFF0FF', 9) + each([[-26, -66], [42, -66], [-6, -84], [26, -86]], (x, y) => disc(x, y, 5, '#E8FBFF')) +
      solid(path(hull, ['#FF9A8A', '#D8344E']), within(hull, path('M80 8Q20 16 -20 42H80Z', '#FFF3E4') + line('M30 16L16 38M44 14L34 38M58 10L52 34', '#F0B8A0', 3.4)) + oval(0, -28, 30, 6, '#fff', 'opacity="0.35"'), { border: 3 }) +
      solid(box(-10, -50, 36, 12, 5, ['#E8EEFA', '#A8B4CC']), '', { border: 2.2 }) + gaze(42, -8, 8) + line('M42 10Q54 12 62 4', INK, 3.4) + solid(path('M-18 -2L-6 -8L-2 4L10 8L-2 14L-6 24L-14 14L-26 12L-16 6Z', '#FFE27A'), '', { border: 1.6 }),
    fin: solid(path('M4 0C2 20 -14 32 -26 30C-24 16 -22 8 -14 0Z', ['#FF8A7A', '#C9304A'])),
  },

  dragon: fish({
    shape: 'long', skin: ['#FF8A6A', '#D8243E'], fins: ['#FFE98A', '#F0A02A'], tail: 'veil', eye: [36, -8, 9], belly: '#FFE9A8',
    marks: each([[-40, -6], [-26, 4], [-12, -6], [2, 4], [-34, 12], [-18, 14]], (x, y) => line(`M${x} ${y - 7}q-9 7 0 14`, '#FFD25E', 3)),
    extra: line('M14 -20Q4 -44 -8 -48M26 -22Q22 -46 14 -56M6 -34L-6 -34M22 -42L10 -42', INK, 9) + line('M14 -20Q4 -44 -8 -48M26 -22Q22 -46 14 -56M6 -34L-6 -34M22 -42L10 -42', '#FFD25E', 4.6) +
      line('M58 0Q78 -14 84 4M56 6Q72 14 70 30', '#FFE98A', 5) + solid(path('M-10 10H14V30H-10Z', '#4FA3E8'), line('M-4 10V2H8V10', '#4FA3E8', 3.4) + line('M-10 18H14', '#2A6AB0', 3), { border: 2.2 }),
  }),
};
