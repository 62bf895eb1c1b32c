/*
 * Draws seven fish: two boots from one function with a flag, and five variations of `fish`. The
 * puffer's spines stand on an ellipse of 48 by 44 around -4, 0, each turned outwards: 0 degrees
 * gives the top at -4, -44 and 90 degrees the right at 44, 0. They are painted behind the body,
 * which hides their feet. The angles stop at 236 and begin at -80, the same as 280, which keeps
 * the left side free for the tail.
 */
import { fish, gaze, SLEEPY, type Fish } from '#content/art/fish/Fish';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';

/** Somebody lives in it; the right one has a lamp and a fine house number. */
function boot(isRight: boolean): Fish {
  const leather = isRight ? ['#8F6FD0', '#54389A'] : ['#B9784A', '#7A4528'];
  // Drawn around its own middle, so that the tilt of 8 degrees turns it on the spot before it is
  // moved to -20, 12.
  const patch = group(box(-9, -9, 18, 18, 3, isRight ? '#FFD25E' : '#4FA38A'), { x: -20, y: 12, turn: 8 });
  const laces = line('M-6 -24L10 -18M-5 -10L10 -6M-2 4L12 8', '#FFE3B0', 4);
  // The dark sole repeats the lower corners of the leather, 52, 42 and -34, 42, so a change to one
  // outline belongs in the other. The cuff is a second solid, painted over the upper edge of the
  // shaft.
  const shoe = solid(path('M-34 -38H8L10 8C30 10 50 14 52 32V42H-34Z', leather), path('M-34 32H52V42H-34Z', '#3A2030') + laces + patch) +
    solid(box(-38, -46, 50, 14, 6, isRight ? '#F4D9FF' : '#D9A878'));
  // The eyes sit two units above the middle of their red discs. With its ink rim an eye ends at y
  // -49.2 and the disc at -46, which leaves a red lid below.
  const tenant = solid(disc(-22, -56, 10, '#F2603C') + disc(-2, -56, 10, '#F2603C'), '', { border: 2 }) + gaze(-22, -58, 7.2, 2) + gaze(-2, -58, 7.2, 2);
  // The tenant comes first, so the shoe is painted over him. With no tail or fin, both `still` and
  // `fishModel` fall back to empty markup for those parts.
  return { body: tenant + (isRight ? group(shoe, { scaleX: -1 }) : shoe) };
}

/**
 * Goes straight to `each` for the shirt's marks, so the parameters must keep the order of those
 * tuples: x, y, colour. The petals stop 0.8 short of the middle, and the heart, painted last,
 * closes that hole.
 */
const flower = (x: number, y: number, color: string): string =>
  [0, 72, 144, 216, 288].map((turn) => group(disc(0, -5, 4.2, color), { x, y, turn })).join('') + disc(x, y, 2.8, '#FFC83A');

/** The pier at the end of the lane, and whoever hangs about there. */
export const LANE: Record<string, Fish> = {
  boot: boot(false),
  'boot-right': boot(true),

  minnow: fish({
    shape: 'long', skin: ['#D8FF9A', '#7FD06A'], fins: ['#FFF08A', '#F0B43A'], eye: [32, -5, 11],
    extra: solid(path('M14 -20C22 -32 38 -30 44 -18L34 -14H14Z', '#F2483C'), line('M16 -17H42', '#fff', 3)) + line('M-66 -20H-84M-70 -2H-92M-66 16H-82', '#fff', 4, 'opacity="0.8"'),
  }),

  lazy: fish({
    shape: 'round', skin: ['#9AD0B0', '#5A9A8A'], fins: ['#7ABF9A', '#3F7F74'], eye: [0, 0, 0], mouth: oval(34, 16, 6, 5, '#7A2B45'), belly: '#E8FFE0',
    extra: SLEEPY(26, -8) + solid(path('M-34 -44Q-8 -62 22 -46L16 -36Q-8 -48 -30 -34Z', '#6F8FE8'), disc(-36, -42, 6, '#fff')) +
      solid(oval(56, 10, 9, 9, '#BFF0FF'), disc(53, 7, 2.6, '#fff'), { border: 1.6 }),
  }),

  shirt: fish({
    skin: ['#FFE98A', '#FFC02E'], fins: ['#FFE27A', '#F5A02A'], eye: [0, 0, 0],
    marks: path('M14 -60L22 -20L12 4L24 20L14 60H-40L-34 0L-40 -60Z', ['#35B8C9', '#1F7FB5']) +
      each([[-2, -24, '#fff'], [-22, -8, '#FF9AB8'], [-4, 8, '#FF9AB8'], [-20, 22, '#fff'], [2, 32, '#fff']], flower),
    extra: solid(path('M16 -38L30 -16L16 -8L8 -28ZM14 42L28 22L16 8L8 28Z', '#E6FFF8'), '', { border: 1.4 }) + line('M20 -12H52', INK, 3.4) +
      solid(path('M20 -14H40Q42 4 30 4Q20 4 20 -14ZM43 -14H55Q56 2 49 3Q43 2 43 -14Z', '#3A2A5A'), line('M24 -10L30 -4', '#8FE3FF', 2.4), { border: 1.6 }),
  }),

  puffer: fish({
    shape: 'round', skin: ['#FFE27A', '#F0A03A'], fins: ['#FF9A6A', '#E0603E'], back: 'M-4 -46L-14 -60L-24 -42Z', eye: [20, -12, 12],
    behind: [-80, -56, -32, -8, 16, 40, 64, 90, 116, 140, 164, 188, 212, 236].map((turn) =>
      group(solid(path('M-6 0L0 -16L6 0Z', '#FFF3C4'), '', { border: 2 }), { x: -4 + Math.sin((turn * Math.PI) / 180) * 48, y: -Math.cos((turn * Math.PI) / 180) * 44, turn })).join(''),
    marks: each([[-30, -20], [-10, -34], [-38, 4], [-16, -8]], (x, y) => disc(x, y, 6, '#C9702A', 'opacity="0.5"')),
    mouth: oval(38, 12, 5, 7, '#7A2B45') + line('M8 -30L26 -24', INK, 4),
  }),

  barefoot: fish({
    shape: 'blunt', skin: ['#FF9A7A', '#D8304A'], fins: ['#FFE27A', '#F0A03A'], tail: 'veil', eye: [34, -10, 9],
    extra: solid(path('M44 8C62 12 66 34 54 54C50 44 46 44 42 56C36 46 34 42 28 50C26 30 30 14 44 8Z', '#FFFDF4'), line('M44 22V42M52 24V40', '#D9CFE8', 2.6)) +
      line('M24 -26Q34 -32 46 -24', '#fff', 6) +
      each([[-26, 46, 10], [2, 50, -6]], (x, y, turn) => group(
        solid(path('M-6 -12H6V2Q22 2 22 12H-6Z', '#FFC9A8'), each([[20, 9], [15, 11]], (a, b) => disc(a, b, 3, '#FF9A8A')), { border: 2.2 }), { x, y, turn })) +
      disc(-6, -66, 9, 'none', 'stroke="#FFE98A" stroke-width="5"'),
  }),
};
