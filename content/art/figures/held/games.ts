/*
 * Draws play and sports gear, and toys with faces, as SVG strings held at 0, 0. Separate objects
 * in one picture, such as a bat and its ball, each get their own solid, and the later one lies in
 * front. Faces and stitching are thin strokes in the detail layer, where the body cannot cover
 * them.
 */
import { INK, solid } from '#content/art/draw/finish';
import { across, box, disc, each, line, oval, path } from '#content/art/draw/shapes';
import { RED } from '#content/art/figures/colors';
import { stick } from '#content/art/figures/pieces';

/** For play and sport. */
export const GAMES = {
  // The frame is an unfilled oval with a stroke of 7, passed as raw attributes. String lengths are
  // fitted to it by hand: at x 12 the oval spans about y -92 to -48, exactly the string's ends.
  // Resizing the oval means refitting both lists.
  racket: () =>
    solid(
      stick(-28, 30, 8, '#E2483D') +
        line('M0 -28V-44', '#C8D6EA', 5) +
        oval(0, -70, 21, 27, 'none', 'stroke="#2AA7A0" stroke-width="7"'),
      [-12, -4, 4, 12].map((x) => line(`M${x} -92V-48`, '#fff', 1.6)).join('') +
        [-84, -74, -64, -54].map((y) => line(`M-18 ${y}H18`, '#fff', 1.6)).join(''),
    ) +
    solid(
      path('M16 -102L28 -116L44 -104L32 -92Z', '#fff') + disc(21, -92, 6, RED),
      line('M20 -98L34 -110M26 -94L40 -104', '#B9C3D6', 2),
      { border: 2 },
    ),
  // Both seams of the ball have their control at x 26, its centre, so they bow towards each other.
  // The ball's left edge at 13 stays clear of the bat, which reaches 10.
  bat: () =>
    solid(
      path('M-4 24L-5 -16Q-12 -50 -10 -78Q0 -92 10 -78Q12 -50 5 -16L4 24Z', across('#F0BE82', '#C4824A')) +
        box(-7, 22, 14, 7, 3, '#8A5634'),
      box(-6, -4, 12, 26, 3, '#D9483D') + line('M-6 6L6 2M-6 14L6 10', '#fff', 2),
    ) + solid(disc(26, -88, 13, '#fff'), line('M18 -96Q26 -88 20 -78M34 -98Q26 -88 32 -78', RED, 2.4)),
  // The glove surrounds the grip instead of rising from it. Its two creases start just under the
  // dips between the fingers, at (-10, -30) and (6, -30).
  mitt: () =>
    solid(
      path('M-20 8C-30 -14 -20 -34 -10 -30C-8 -40 4 -40 6 -30C14 -36 24 -26 20 -12C30 -10 26 8 12 12Q-4 18 -20 8Z', '#A8603A'),
      line('M-10 -28L-8 -12M6 -28L4 -12M-14 4Q0 10 14 2', '#6B3620', 2.6),
    ),
  // The strings fan out from (0, 10) and are drawn first so that the balloons hide their ends: the
  // left one stops at y -40, while its balloon reaches down to -33. A moved row needs its string
  // end moved as well. Knot, shine and face are all offsets from the row's x and y.
  balloons: () =>
    solid(line('M0 10Q-10 -14 -18 -40M0 10L4 -60M0 10Q14 -14 28 -38', '#FFF3D9', 2.5), '', { border: 1.4 }) +
    each(
      [
        [-22, -56, '#5FB7E8'],
        [30, -54, '#FFC02E'],
        [4, -82, '#E8413C'],
      ],
      (x, y, c) =>
        solid(
          oval(x, y, 19, 23, c) + path(`M${x} ${y + 21}l-5 7h10Z`, c),
          oval(x - 7, y - 8, 4, 7, '#fff', 'opacity=".6"') +
            line(`M${x - 6} ${y - 1}v3M${x + 6} ${y - 1}v3M${x - 7} ${y + 8}q7 6 14 0`, INK, 2.6),
        ),
    ),
  // The neck ends at y -38 and the stick at -40, so the head covers the joint. The mane follows
  // the head in the same layer and lies over its back edge.
  hobby: () =>
    solid(stick(-40, 46, 7, '#F2B134')) +
    solid(
      path('M-20 -38Q-34 -72 -14 -86L-14 -98L-4 -90Q14 -94 20 -78L36 -62Q38 -50 26 -48L8 -56Q10 -46 10 -38Z', '#A86A4A') +
        path('M-18 -40Q-44 -50 -34 -70Q-40 -82 -26 -86Q-24 -96 -12 -92Q-24 -70 -14 -40Z', '#4A2A2A'),
      disc(6, -76, 3.4, INK) + line('M16 -80L10 -56M10 -58L-10 -48', '#F2483C', 4) + disc(30, -56, 1.8, INK),
    ),
  // The moods come from the mouth curves, as y grows downward. The left mouth's middle is at
  // -43.5, below its ends at -48 and -50, so it smiles; the right one's is at -41.5, above -36 and
  // -38, so it frowns.
  masks: () =>
    solid(stick(-34, 30, 5, '#D98A12')) +
    solid(
      path('M-34 -74Q-14 -66 4 -76Q8 -40 -14 -34Q-36 -42 -34 -74Z', '#FFF3DF'),
      line('M-26 -58q4 -5 8 0M-10 -60q4 -5 8 0M-24 -48Q-13 -38 -4 -50', INK, 2.8),
    ) +
    solid(
      path('M6 -64Q22 -58 40 -68Q44 -32 22 -28Q2 -34 6 -64Z', '#8C9FD0'),
      line('M12 -50l7 -3M26 -53l7 1M16 -36Q24 -46 32 -38', INK, 2.8),
    ),
} satisfies Record<string, () => string>;
