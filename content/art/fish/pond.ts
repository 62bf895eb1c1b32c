/*
 * Draws catches as strings of SVG shapes, one entry per name. Melon, catfish and lily hand colours
 * and details to fish(), which builds the animal from them; shell, frog and streamer write out
 * their body, fin and tail strings themselves and leave out a part they lack. Inside a string the
 * order is the painting order, so whatever stands later covers what stands earlier. Coordinates
 * lie around 0, 0, and the roster scales and centres them for its icons.
 */
import { fish, gaze, SLEEPY, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';

/**
 * Outline of the streamer's body, with the open mouth at x 58 and the narrow end at x -54. It
 * serves both as the filled shape and as the bounds given to within, so the scales keep to the
 * body when the path changes.
 */
const tube = 'M58 -24C20 -40 -20 -30 -44 -12L-54 -4V6L-44 14C-20 32 20 40 58 24Z';

/**
 * The streamer's scales stand in four columns at x 14, -3, -20 and -37. Odd columns sit 8 lower,
 * and ovals 22 wide at steps of 17 overlap by 5, so each column laps over the one nearer the
 * mouth. Their pieces are joined without a separator, because an array added to a string would
 * bring commas into the markup. The catfish's spectacle ring at 32, -12 repeats the centre of its
 * eye, so the two have to move together.
 */
export const POND: Record<string, Fish> = {
  melon: fish({
    shape: 'round', skin: ['#8FE06A', '#3F9A4A'], fins: ['#FF8A7A', '#E0405A'], belly: '#FF7A86',
    marks: line('M-40 -40Q-20 0 -40 40M-18 -48Q0 0 -18 48M6 -48Q24 0 6 48', '#1F6A3A', 7) + path('M-60 20Q0 36 50 16V60H-60Z', '#FF6A78') + line('M-60 19Q0 35 50 15', '#F4FFE0', 6) +
      each([[-30, 36], [-10, 40], [10, 38]], (x, y) => oval(x, y, 2.4, 3.6, INK)),
  }),

  shell: {
    body: solid(path('M-54 26C-66 -10 -40 -50 0 -50C40 -50 60 -14 46 18C34 44 -30 52 -54 26Z', ['#FFE9C4', '#F0A88A']),
      line('M-34 20C-44 -8 -20 -34 4 -32C28 -30 34 -4 22 8C10 18 -10 12 -8 -4C-6 -14 8 -14 10 -6', '#C9607A', 6)) +
      solid(path('M40 6C64 0 74 12 70 30C60 44 40 42 30 34Z', '#FFC9B8'), '') + gaze(54, 14, 7, 2) + line('M50 30Q56 34 62 29', INK, 3) +
      solid(path('M-40 -44Q-52 -64 -32 -68Q-4 -74 20 -66Q38 -62 28 -46L14 -48Q14 -58 -6 -58Q-26 -58 -26 -44Z', ['#5A5A78', '#3A3A54']), '', { border: 2.2 }),
    fin: line('M-10 16q-8 8 0 14t-4 14', '#3A3A54', 4),
  },

  frog: {
    body: solid(path('M-62 -26Q-40 -66 6 -62Q52 -58 66 -24Q40 -30 26 -20Q2 -32 -18 -20Q-40 -32 -62 -26Z', ['#9AE86A', '#3F9A4A']), line('M2 -60Q-12 -40 -18 -22M2 -60Q18 -42 26 -22M2 -60V-28', '#2A7A3A', 3)) +
      solid(path('M-36 16C-40 -10 -20 -18 2 -18C26 -18 42 -8 38 16C36 40 -32 42 -36 16Z', ['#B8F08A', '#6FC04A']), oval(2, 26, 24, 12, '#F4FFD0')) +
      solid(disc(-16, -18, 12, '#9AE06A') + disc(20, -18, 12, '#9AE06A'), '', { border: 2 }) + gaze(-15, -19, 8, 2) + gaze(21, -19, 8, 2) +
      line('M-20 8Q2 22 26 8', INK, 3.6) + each([[-26, 6], [30, 6]], (x, y) => oval(x, y, 6, 4, '#FF7A8A', 'opacity="0.6"')),
    fin: solid(path('M-34 18Q-48 34 -30 34L-14 30ZM26 18Q42 34 24 34L8 30Z', '#7FCC5A'), '', { border: 2 }) + line('M-2 -4V-44', '#2A7A3A', 4),
  },

  catfish: fish({
    shape: 'blunt', skin: ['#9AA8C8', '#5A6A94'], fins: ['#8A9AC0', '#4F5F8A'], belly: '#E8EEFA', eye: [32, -12, 8], back: 'M0 -38C-6 -52 -20 -54 -28 -46L-24 -30Z',
    mouth: line('M34 12Q48 16 56 8', INK, 3.6),
    extra: line('M50 12Q74 18 68 44M44 16Q58 34 46 56M52 4Q80 0 88 18', '#FFFDF4', 6) + line('M24 -27Q34 -34 46 -27', '#FFFDF4', 7) + line('M22 -12H12M42 -12H56', INK, 2.6) + disc(32, -12, 12, 'none', `stroke="${INK}" stroke-width="3"`),
  }),

  lily: fish({
    skin: ['#FFD9EC', '#F08AC0'], fins: ['#FFF0F8', '#F4A0D0'], tail: 'veil', eye: [0, 0, 0],
    back: 'M16 -34C22 -54 12 -66 0 -72C-2 -62 -6 -58 -10 -56C-18 -64 -30 -62 -38 -58C-32 -44 -28 -34 -16 -30Z',
    extra: SLEEPY(30, -8) + line('M22 -3L18 1M30 -1V4M38 -3L42 1', INK, 2.4) + solid(oval(-8, -44, 9, 5, '#FFE27A'), '', { border: 1.8 }),
  }),

  /** A paper carp that flew over the roofs until yesterday. */
  streamer: {
    tail: solid(path('M10 -12L-30 -34Q-22 -14 -26 0Q-22 16 -30 36L10 14Z', ['#FF7A5A', '#E0304A']), line('M-2 -10L-22 -22M-2 12L-22 24', '#FFD76A', 5)),
    body: solid(path('M-6 -30Q-20 -56 -42 -52Q-34 -36 -34 -20ZM-2 30Q-14 52 -34 50Q-28 36 -26 20Z', ['#FFD76A', '#F0902A'])) +
      solid(path(tube, ['#FF7A5A', '#E0304A']), within(tube,
        ['#FFE9B0', '#FFC24A', '#FFE9B0', '#FFC24A'].map((color, i) => [-26, -9, 9, 26].map((y) => oval(14 - i * 17, y + (i % 2) * 8, 11, 9.5, color, 'stroke="#C22A44" stroke-width="2.6"')).join('')).join('') +
        box(20, -44, 46, 90, 0, '#FFF6E4') + line('M22 -40Q14 0 22 40', '#C22A44', 4)), { border: 2.8 }) +
      solid(oval(58, 0, 9, 24, '#FFD76A'), oval(59, 0, 5, 18, '#8A1F3A'), { border: 2 }) + gaze(38, -8, 11) + oval(36, 12, 6, 4, '#FF5C7A', 'opacity="0.5"'),
    fin: group(solid(path('M0 0C-4 14 -18 22 -26 18C-22 8 -20 2 -14 -4Z', ['#FFE27A', '#F0902A'])), { x: 4, y: 2 }),
  },
};
