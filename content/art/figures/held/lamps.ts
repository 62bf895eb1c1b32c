/*
 * Draws lights to carry, as SVG strings around a grip at 0, 0. Poles come first, then the lamp or
 * flame in its own solid, with the glow in the detail layer.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD, RED, WOOD, YELLOW } from '#content/art/figures/colors';
import { stick } from '#content/art/figures/pieces';

export const LAMPS = {
  // Shade, caps, glow and tassel are all centred on x 24, where the hook ends, so they have to
  // move together.
  lantern: () =>
    solid(line('M0 26V-54Q0 -66 12 -66H24', '#8A5634', 6)) +
    solid(
      oval(24, -38, 17, 19, '#F2483C') + box(14, -61, 20, 6, 3, GOLD) + box(14, -22, 20, 6, 3, GOLD),
      oval(24, -38, 8, 17, '#FF8A5C') + line('M24 -16V-6', '#FFC02E', 3),
    ),
  // The lamp hangs on x 31. Its disc spans y -69 to -19 and tucks into the caps above and below.
  moonlight: () =>
    solid(line('M0 30V-62Q0 -78 16 -78H30', WOOD, 7)) +
    solid(
      box(22, -74, 18, 8, 3, GOLD) + disc(31, -44, 25, '#FF6A4A') + box(22, -22, 18, 7, 3, GOLD),
      disc(31, -44, 17, '#FFE9A0') +
        path('M24 -38V-52L28 -46H34L38 -52V-38Q31 -30 24 -38Z', '#FF8A5C') +
        line('M31 -15V-4', YELLOW, 4),
    ),
  // The melted wax is 24 wide over a candle of 20, so it overhangs by 2 on either side.
  candle: () =>
    solid(
      stick(-20, 26, 8, '#D98A12') +
        path('M-20 -22Q0 -12 20 -22L15 -30H-15Z', GOLD) +
        box(-10, -66, 20, 40, 4, '#FFF8EA') +
        path('M-12 -66H12V-54Q8 -48 5 -56Q0 -46 -4 -56Q-10 -44 -12 -54Z', '#FFE3B0'),
    ) +
    solid(
      path('M0 -100C14 -86 13 -70 0 -69C-13 -70 -12 -84 0 -100Z', '#FF8A1F'),
      path('M1 -88C8 -80 7 -71 0 -71C-6 -72 -5 -80 1 -88Z', '#FFE98A'),
    ),
  // One ray is turned about the grip, not about the torch's head, so the rays fan out: at 28
  // degrees its inner end moves from (0, -40) to about (18.8, -35.3).
  torch: () =>
    [-28, 0, 28].map((turn) => group(line('M0 -40V-54', '#FFF3A8', 5), { turn })).join('') +
    solid(path('M-11 -30H11L7 -14V12H-7V-14Z', '#F2B134') + box(-12, -33, 24, 6, 3, '#FFF8C8'), disc(0, -4, 3, RED)),
} satisfies Record<string, () => string>;
