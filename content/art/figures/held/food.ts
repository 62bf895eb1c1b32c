/*
 * Draws food, drink and kitchen things to hold, as SVG strings around a grip at 0, 0. Containers
 * are layered from back to front: straws or leaves that stand behind come first, then the vessel,
 * then its contents as details. Repeated bits such as pearls or grooves come from rows of numbers
 * passed through each. One drawing, pot, is both an entry and the base of another, so a change to
 * it shows in both.
 */
import { solid } from '#content/art/draw/finish';
import { across, box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import { RED } from '#content/art/figures/colors';
import { leaf, stick } from '#content/art/figures/pieces';

/**
 * The rim box spans y -33 to -23 and is painted after the jar, covering its top edge at -26. The
 * drips start at -24, so they seem to run out from under the rim.
 */
const pot = () =>
  solid(
    path('M-20 -26Q-26 -4 -14 8H14Q26 -4 20 -26Z', '#D9824A') + box(-20, -33, 40, 10, 5, '#B3612F'),
    path('M-19 -24Q-12 -12 -8 -22Q-2 -8 4 -22Q12 -14 19 -24Z', '#FFC02E'),
  );

/**
 * The shorthand pot is read while this object is being built, so the constant has to be declared
 * above it; below, loading the module would throw.
 */
export const FOOD = {
  pot,
  // The jar is lowered and shrunk by the group, while the honey lies outside it and keeps plain
  // coordinates. Adjusting the group's y or scale therefore needs the honey path adjusted by hand.
  honeypot: () =>
    group(pot(), { y: 14, scale: 0.95 }) +
    solid(
      path('M-18 -22Q0 -30 18 -22Q20 -8 14 -6Q8 -4 8 -14Q2 -12 0 2Q-8 4 -8 -12Q-16 -8 -18 -22Z', '#FFC02E'),
      disc(-6, -20, 3, '#FFF3B0'),
    ),
  // Rows are a height and a half-width: [-66, 21] becomes a box from -21, 42 wide and 11 high,
  // starting at y -71. Rows 12 apart leave a gap of 1, while the top two are 10 apart and overlap
  // by 1. The corner radius of 5.5 is half the height, which makes the ends round.
  dipper: () =>
    solid(stick(-50, 36, 9, '#B3763F')) +
    solid(
      each(
        [
          [-42, 15],
          [-54, 20],
          [-66, 21],
          [-78, 17],
          [-88, 10],
        ],
        (y, r) => box(-r, y - 5, r * 2, 11, 5.5, '#D9964E'),
      ),
      path('M-21 -70Q0 -84 20 -68Q24 -52 17 -50Q13 -40 9 -50Q2 -46 0 -34Q-6 -34 -6 -50Q-14 -46 -17 -56Z', '#FFC02E') +
        disc(-8, -68, 3.5, '#FFF3B0'),
    ) +
    solid(path('M6 -40Q12 -28 6 -24Q0 -28 6 -40Z', '#FFC02E'), '', { border: 1.8 }),
  // The soup oval is 22 by 5 inside a rim of 28 by 8, leaving a band of metal around it. In the
  // steam, T mirrors the previous control point: (-14, -78) reflected about (-8, -84) gives (-2,
  // -90), so each wisp bends left and then right.
  ladle: () =>
    solid(leaf(3, -30, 50, 0.9, '#6FBF73') + leaf(-3, -20, -56, 0.8, '#6FBF73')) +
    solid(
      stick(-50, 34, 7, '#9A6A42') +
        path('M-28 -58H28Q26 -34 0 -34Q-26 -34 -28 -58Z', ['#E8EEF8', '#9AA9C4']) +
        oval(0, -58, 28, 8, '#C8D6EA'),
      oval(0, -58, 22, 5, '#8FD06A'),
    ) +
    line('M-8 -70Q-14 -78 -8 -84T-8 -98M10 -70Q4 -78 10 -84T10 -96', '#fff', 4, 'opacity=".8"'),
  // The straw is drawn first and ends at y -46, behind the lid that spans -52 to -39. The pearls
  // have radius 5 and must stay inside a narrowing cup: at y 25 its wall is near x 26, and the
  // outermost pearl reaches 24.
  boba: () =>
    solid(line('M10 -46L18 -84', RED, 9)) +
    solid(
      path('M-34 -42H34L24 46Q0 54 -24 46Z', ['#FFF3E0', '#E0B184', '#B87E52']) + box(-38, -52, 76, 13, 6, '#fff'),
      each(
        [
          [-14, 36],
          [0, 40],
          [14, 36],
          [-8, 27],
          [8, 27],
          [-18, 25],
          [19, 25],
        ],
        (x, y) => disc(x, y, 5, '#4A2A22'),
      ) +
        disc(0, -8, 13, '#fff', 'opacity=".85"') +
        path('M0 1C-10 -6 -7 -16 0 -11C7 -16 10 -6 0 1Z', RED),
    ),
  // The straw follows the glass, so it lies in front of it. Its lower end at (4, -40) meets the
  // sagging surface of the juice; moving the liquid level means moving that end too.
  juice: () =>
    solid(
      stick(-18, 8, 5, '#D6EDF7') + oval(0, 10, 13, 4, '#D6EDF7') + path('M-17 -52Q-18 -20 0 -17Q18 -20 17 -52Z', '#D6EDF7'),
      path('M-16 -42Q0 -36 16 -42Q15 -22 0 -20Q-15 -22 -16 -42Z', '#E8322F') + line('M-10 -46V-32', '#fff', 3),
    ) + solid(line('M4 -40L16 -68L26 -66', '#4FA34B', 4)),
  // The pod points upward so that the stem falls below the grip. Pod, cap and stem are painted in
  // that order, each overlapping the one before.
  chili: () =>
    solid(
      path('M-10 -4Q-14 -40 2 -62Q14 -76 28 -74Q14 -62 14 -34Q14 -8 6 4Q-4 8 -10 -4Z', '#E8322F') +
        path('M-13 -2Q0 -12 10 0Q6 12 -2 12Q-12 12 -13 -2Z', '#4FA34B') +
        stick(8, 24, 6, '#3B8C3A'),
      line('M-3 -12Q-4 -40 8 -56', '#FF9A7A', 4),
    ),
  // Carried by the rim.
  sweets: () =>
    group(
      solid(
        path('M-26 -26H26Q24 0 0 2Q-24 0 -26 -26Z', '#3D7FD9') +
          each(
            [
              [-14, -32],
              [2, -34],
              [16, -31],
              [-4, -44],
              [9, -44],
            ],
            (x, y) => disc(x, y, 10, '#fff'),
          ),
        line('M-20 -16Q0 -8 20 -16', '#fff', 3) + disc(2, -36, 2.4, '#F2789F'),
      ) + line('M-10 -62q-5 -6 0 -11t0 -11M10 -62q-5 -6 0 -11t0 -11', '#fff', 3.4, 'opacity=".8"'),
      { x: 20, y: 8 },
    ),
  // The root tapers down to (0, 20), below the grip, and the greens are painted after it so that
  // they cover its top. H takes an absolute x, so M2 -20H9 is a stroke 7 long, not 9.
  carrot: () =>
    solid(
      path('M-12 -44Q0 -54 12 -44Q12 -8 0 20Q-12 -8 -12 -44Z', '#FF8A2E') +
        path('M-2 -46Q-22 -58 -18 -74Q-4 -70 0 -56Q0 -74 10 -80Q18 -66 4 -48Z', '#5FB04A'),
      line('M-10 -32H0M2 -20H9M-7 -8H0', '#D9622A', 3),
    ),
  // Rows are a height and a half-width matched to the bulge of the cob. Each line sags by half its
  // control offset: [-62, 9] runs from x -9 to 9 and dips to y -58.5 in the middle.
  corn: () =>
    solid(leaf(2, 10, 34, 1.7) + leaf(-2, 10, -34, 1.7), '', { border: 1.4 }) +
    solid(
      path('M-15 -8C-20 -50 -10 -76 0 -80C10 -76 20 -50 15 -8Q0 4 -15 -8Z', across('#FFE98A', '#FFC02E')) +
        stick(-10, 28, 8, '#5DB84E'),
      each(
        [
          [-62, 9],
          [-50, 12],
          [-38, 14],
          [-26, 14],
          [-14, 13],
        ],
        (y, half) => line(`M${-half} ${y}Q0 ${y + 7} ${half} ${y}`, '#E0931E', 2.4),
      ) + line('M-6 -76V-6M6 -76V-6', '#E0931E', 2),
    ),
} satisfies Record<string, () => string>;
