/*
 * Draws assorted held objects as SVG markup, one function to an object. The point 0,0 is where an
 * object meets its joint, as the snail in bodies.ts shows when it hands hike to a weapon joint.
 * Some objects stand on a stick that passes through that point, while lunch and pup hang below it,
 * so shifting coordinates changes how a thing is held and not just how it looks.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, ring } from '#content/art/draw/shapes';
import { DARK, GOLD, RED, WOOD } from '#content/art/figures/colors';
import { coin, spots, stick } from '#content/art/figures/pieces';

export const THINGS = {
  none: () => '',
  // The pearl has a solid of its own after the shell, so it lies on top of both halves.
  pearl: () =>
    solid(stick(-36, 34, 7, '#B37F54')) +
    solid(
      path('M-34 -44C-36 -84 36 -84 34 -44Q0 -34 -34 -44Z', ['#FFD9EA', '#E889B8']) +
        path('M-32 -42Q0 -24 32 -42Q28 -22 0 -20Q-28 -22 -32 -42Z', '#C45E96'),
      line('M-20 -50L-12 -72M0 -48V-74M20 -50L12 -72', '#C45E96', 3),
    ) +
    solid(disc(0, -44, 10, '#fff'), disc(-3, -47, 3, '#D9F4FF')),
  // The bells come before the red case, which covers their lower edges. The ticks turn about y -62
  // and lie 14 to 17 out; the longer hand is 12 and stops short of them.
  alarm: () =>
    solid(
      stick(-40, 32, 8, WOOD) + disc(-15, -86, 10, GOLD) + disc(15, -86, 10, GOLD) + disc(0, -62, 27, RED),
      disc(0, -62, 19, '#fff') +
        line('M0 -62V-74M0 -62L8 -57', DARK, 3.6) +
        [0, 90, 180, 270].map((turn) => group(line('M0 -17V-14', DARK, 2.4), { y: -62, turn })).join(''),
    ) + line('M-34 -96L-42 -104M34 -96L42 -104', '#fff', 5),
  // One end of the shackle goes 4 into the box, whose top is y -2; the other stops at -14, 12
  // above it, so the lock hangs open.
  padlock: () =>
    solid(
      line('M-10 2V-12C-10 -30 14 -30 14 -14', '#B9C3D6', 7) + box(-18, -2, 36, 30, 7, GOLD),
      disc(0, 9, 4.6, '#6B3B12') + path('M-2.5 10H2.5L4 20H-4Z', '#6B3B12'),
    ),
  // The ring reaches y 10 and the box starts at 8, so the box hides the bottom of the handle.
  lunch: () =>
    solid(
      ring(0, 2, 8, '#8E9AB4', 4.5) + box(-21, 8, 42, 30, 7, ['#E6EDF8', '#A9B8D0']) + box(-21, 16, 42, 6, 0, '#E2574A'),
      disc(0, 30, 4, '#E2574A'),
    ),
  // Body and head are centred on x -11, with the ears 12 to either side, while one limb starts
  // near 0,0, where the pup is held. The head is a later solid, so it overlaps the body.
  pup: () =>
    solid(
      path('M-14 44C-26 52 -38 46 -42 38C-32 40 -24 36 -18 28Z', '#8A5038') +
        oval(-11, 36, 12, 17, '#B3765A') +
        line('M0 2L-8 26M-20 30L-26 36', '#B3765A', 8),
      oval(-11, 39, 7, 11, '#F7DCBC'),
    ) +
    solid(
      disc(-23, 2, 4.5, '#B3765A') + disc(1, 2, 4.5, '#B3765A') + oval(-11, 12, 17, 14, '#B3765A'),
      oval(-11, 17, 13, 8, '#F7DCBC') +
        line('M-20 11Q-17 14 -14 11M-8 11Q-5 14 -2 11', DARK, 2.2) +
        oval(-11, 15, 2.6, 1.8, DARK) +
        line('M-14 19Q-11 21 -8 19', DARK, 1.8),
    ),
  hike: () =>
    solid(stick(-62, 40, 6, '#B3763F') + box(-5, -8, 10, 20, 4, '#3A7D6B'), '') + solid(path('M3 -60L34 -52L3 -40Z', RED)),
  // The seat is drawn after the legs. The middle leg reaches y 12 and the outer ones -6, which
  // makes it look nearer.
  stool: () =>
    solid(
      line('M0 12V-40M-18 -40L-24 -6M18 -40L24 -6M-20 -18H20', '#A86A3C', 7) + box(-30, -56, 60, 16, 8, '#D99A5C'),
      line('M-20 -48H18', '#A86A3C', 2.4) + path('M-30 -50Q0 -46 30 -50V-38H-30Z', '#8A5634', 'opacity=".25"'),
    ),
  // The strap is slightly wider than the sole, 20 against 18 from the middle, so it seems to wrap
  // around.
  slipper: () =>
    solid(
      path('M-14 12Q-22 -14 -16 -40Q-12 -58 2 -58Q18 -56 18 -36Q16 -10 10 12Q0 22 -14 12Z', '#5FB7E8') +
        path('M-20 -22Q0 -38 20 -22L18 -46Q0 -62 -18 -46Z', '#F2789F'),
      spots('#fff', [
        [-6, -42, 3],
        [6, -46, 3],
        [8, -34, 3],
        [-10, -32, 3],
      ]),
    ),
  // Both loops of the bow start and end at 12,-38, and the disc there covers the meeting point as
  // a knot.
  gift: () =>
    solid(
      path('M-6 12C-14 -10 -2 -22 4 -36C10 -52 2 -64 -8 -70C14 -72 26 -54 20 -34C14 -18 8 -6 8 12Z', '#18C070'),
      line('M4 -30L16 -26M8 -44L21 -42M-2 -10L10 -6', '#0C8A4E', 4),
    ) +
    solid(
      path('M12 -38C-14 -62 -24 -26 12 -38C40 -60 46 -22 12 -38ZM10 -36L2 -18L12 -24L18 -14L14 -36Z', '#F2483C') +
        disc(12, -38, 6, '#FFC02E'),
    ),
  // Bag and neck overlap between y -22 and -20, and the red cord at -21 hides the seam.
  purse: () =>
    solid(
      path('M-8 -22Q-30 -8 -24 14Q0 26 24 14Q30 -8 8 -22Z', '#C98A52') +
        path('M-12 -34Q0 -28 12 -34L8 -20H-8Z', '#C98A52') +
        line('M-9 -21H9', '#F2483C', 5),
      group(coin(0, 0, 9), { y: 2 }),
    ),
  // The needles cross near y -10, close to the hand, and the knobs are drawn last to cap their
  // upper ends.
  needles: () =>
    solid(line('M-4 22L10 -58M8 22L-8 -56', '#C8D6EA', 4) + disc(10, -60, 4.5, '#F2789F') + disc(-8, -58, 4.5, '#F2789F')),
} satisfies Record<string, () => string>;
