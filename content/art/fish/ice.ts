/*
 * Draws six fish as markup when the module loads. The scarf and the bath are variations of `fish`;
 * the popsicle, the penguin, the seal and the whale give their parts directly. `Fish` asks for a
 * body alone, so the popsicle can do without a fin and the penguin without a tail. Tails are
 * painted behind the body and fins in front, each from an origin of its own, so their numbers
 * can't be compared with those of the body before `JOINT` or `FIN` is added.
 */
import { fish, gaze, SLEEPY, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';

/**
 * Square on the left, where the stick goes in, and round on the right. The stick is the tail: its
 * box ends at x 12, which `JOINT` moves to -34, ten units behind the edge at -44. Without that
 * overlap a gap could open when the tail moves.
 */
const lolly = 'M-44 -28Q-44 -34 -36 -34H24Q48 -32 48 0Q48 32 24 34H-36Q-44 34 -44 28Z';
/**
 * The whale's outline, used both for the skin and to clip what lies on it. The pale belly reaches
 * x 80 while the nose ends at 70, so the two uses must keep the same path.
 */
const hull = 'M70 -4C70 -34 34 -46 -8 -42C-40 -38 -56 -16 -56 0C-52 24 -26 38 8 38C44 38 70 26 70 -4Z';

/**
 * An eye radius of 0, as in the bath, makes `fish` leave out the open eye, and `SLEEPY` draws
 * closed lids instead. The cheek still follows the eye's position: 0, 0 puts it at 2, 20. The bath
 * water comes near the end of `extra` with a see-through fill, so that the body shows below the
 * surface. Both flippers of the penguin are in `fin`, and therefore turn together around `FIN` and
 * lie in front of the body.
 */
export const ICE: Record<string, Fish> = {
  popsicle: {
    tail: solid(box(-30, -7, 42, 14, 7, ['#F8DDB0', '#D9A86A']), line('M-18 0H0', '#B3783A', 2.4)),
    body: solid(path(lolly, ['#BFF0FF', '#6FC0F0']), within(lolly, path('M-50 -40H4Q-10 0 4 40H-50Z', '#FFB8D8') + box(-34, -26, 60, 7, 3.5, '#fff', 'opacity="0.6"')) ) +
      path('M36 -30Q46 -28 47 -12Q38 -14 36 -30Z', '#fff', 'opacity="0.8"') + gaze(28, -6, 9) + gaze(6, -6, 9) + line('M12 10Q18 15 25 10', INK, 3.2) + oval(-12, 46, 4, 7, '#6FC0F0') + oval(10, 50, 3, 5, '#6FC0F0'),
  },

  scarf: fish({
    skin: ['#D8F0FF', '#8AB8E8'], fins: ['#BFE0FF', '#6F9AD8'], mouth: line('M42 14q4 -5 8 0q4 5 7 0', INK, 3),
    extra: solid(path('M6 -44Q22 -36 18 0Q20 34 6 44L-10 42Q2 20 0 0Q2 -24 -8 -42Z', ['#FF7A6A', '#D8304A']), line('M-2 -32L16 -30M2 -10L18 -8M2 12L18 12M-2 32L14 32', '#FFE27A', 4)) +
      solid(path('M-6 36L-22 62L-4 66L8 42Z', ['#F2604E', '#B8243C']), line('M-16 62L-18 70M-8 64L-9 72', '#FFE27A', 3)) + solid(disc(26, -44, 8, '#fff') + path('M2 -34C6 -50 42 -48 44 -28Z', '#F2604E'), '', { border: 2.2 }),
  }),

  penguin: {
    body: solid(path('M-34 46C-46 4 -30 -52 4 -54C36 -54 48 -6 36 46Z', ['#5A6AA0', '#2A2F5A']), path('M-18 46C-26 8 -8 -24 8 -22C26 -20 32 14 24 46Z', '#FFFFFF') + path('M-8 -20C-4 -40 24 -40 26 -18Q8 -6 -8 -20Z', '#FFFFFF')) +
      gaze(4, -26, 6.4, 2) + gaze(20, -26, 6.4, 2) + solid(path('M8 -18L32 -12L8 -6Z', '#FFB03E'), '', { border: 2 }) + solid(path('M2 6L14 12L2 20L-8 12ZM14 12L26 6V20Z', '#E83A44'), '', { border: 2 }) +
      solid(oval(-12, 50, 13, 6, '#FFB03E') + oval(18, 50, 13, 6, '#FFB03E'), '', { border: 2 }),
    fin: solid(path('M26 -20C44 -12 50 6 46 16C36 14 28 6 24 -2Z', '#3F4A80'), '') + group(solid(path('M-36 -22C-52 -8 -56 10 -50 18C-40 14 -34 4 -32 -4Z', '#3F4A80')), {}),
  },

  bath: fish({
    shape: 'round', skin: ['#FFC0A0', '#F07A6A'], fins: ['#FFD9A8', '#F0A05A'], eye: [0, 0, 0],
    extra: SLEEPY(8, -8) + SLEEPY(32, -8) + solid(box(-22, -60, 48, 18, 6, ['#FFFFFF', '#DCEBFF']), line('M-14 -51H18', '#6FB0F0', 4)) +
      each([[-36, -62], [38, -66]], (x, y) => line(`M${x} ${y}q8 -8 0 -16t0 -16`, '#fff', 5, 'opacity="0.7"')) + path('M-58 24Q-30 14 0 24T52 22V46Q0 64 -58 46Z', ['#BFF5FF/0.85', '#5FB8E8/0.75']) + line('M-58 24Q-30 14 0 24T52 22', '#fff', 4),
  }),

  seal: {
    tail: solid(path('M12 -6C-8 -8 -24 -24 -34 -20C-30 -8 -34 4 -38 14C-24 18 -4 14 12 12Z', ['#A8B8D0', '#6A7C9C'])),
    body: solid(path('M-56 20C-50 -8 -20 -12 0 -18C4 -48 30 -58 50 -44C68 -30 62 0 46 14C30 40 -40 48 -56 20Z', ['#C9D8EA', '#7F92B4']), oval(-6, 24, 30, 9, '#E8F0FA', 'opacity="0.7"') + each([[-24, 0], [-10, -6], [-34, 8]], (x, y) => disc(x, y, 4, '#6A7C9C', 'opacity="0.5"'))) +
      gaze(34, -30, 7, 2) + gaze(52, -28, 6.4, 2) + solid(oval(46, -18, 11, 7, '#F4F8FF'), oval(48, -21, 5, 3.4, INK), { border: 1.6 }) + line('M40 -8Q46 -2 52 -8', INK, 3) + line('M36 -18L24 -20M36 -15L26 -12M57 -18L68 -20', INK, 2),
    fin: solid(path('M0 0C18 -4 34 -2 40 -10C44 4 28 18 4 18ZM6 8C22 12 38 10 46 2C48 18 26 28 4 20Z', ['#A8B8D0', '#6A7C9C']), '') + line('M50 -14L58 -20M54 -6L64 -6', '#FFE27A', 4),
  },

  whale: {
    tail: solid(path('M14 -8C-6 -12 -14 -34 -34 -38C-36 -20 -24 -8 -18 0C-26 10 -36 22 -32 38C-12 34 -4 12 14 10Z', ['#8FA8F0', '#4A5AB8'])),
    body: solid(path(hull, ['#9AB4F8', '#4F62C0']), within(hull, path('M80 8Q20 16 -20 42H80Z', '#EAF2FF') + line('M30 16L16 38M44 14L34 38M58 10L52 34', '#B8C8F0', 3.4)) + oval(6, -30, 34, 6, '#fff', 'opacity="0.35"'), { border: 3 }) +
      SLEEPY(44, -8) + line('M44 8Q56 10 66 2', INK, 3.4) + solid(path('M-12 -44C-8 -64 26 -70 44 -48L30 -38Q8 -48 -12 -44Z', '#FFE27A'), line('M4 -58L14 -44M22 -62L30 -46', '#F0A03A', 5)) + solid(disc(-18, -48, 7, '#fff'), '', { border: 2 }) +
      solid(disc(74, -12, 11, '#D9F4FF'), disc(70, -16, 3, '#fff'), { border: 1.6 }),
    fin: solid(path('M4 0C2 20 -14 32 -26 30C-24 16 -22 8 -14 0Z', ['#8FA8F0', '#4A5AB8'])),
  },
};
