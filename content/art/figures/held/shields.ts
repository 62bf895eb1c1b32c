/*
 * Draws shields and things used as shields, as SVG strings. Unlike upright weapons they surround
 * the grip at 0, 0, reaching out on all sides of it. Each is layered as a rim or backing with a
 * smaller face on top, and the difference in size is what shows as the rim. Two entries share one
 * function and differ only in colour.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, path, ring, star } from '#content/art/draw/shapes';
import { DARK, GOLD, RED, STEEL, YELLOW } from '#content/art/figures/colors';
import { leaf } from '#content/art/figures/pieces';

/**
 * The face repeats the outline at a half-width of 21 inside 28, leaving 7 of steel at the sides.
 * Both paths have to change together to keep that rim even.
 */
const starred = (color: string) =>
  solid(
    path('M-28 -30Q0 -42 28 -30V2Q22 24 0 34Q-22 24 -28 2Z', STEEL),
    path('M-21 -24Q0 -33 21 -24V0Q16 17 0 25Q-16 17 -21 0Z', color) + path(star(0, -4, 12, 5, 0.5), '#fff'),
  );

export const SHIELDS = {
  // The constant notice is declared further down, which works because it is read when this
  // function is called, after the module has loaded. The notice sits inside the outer group, so it
  // is moved and scaled along with the wall.
  icewall: () =>
    group(
      solid(
        path(
          'M-40 -38L-22 -60L0 -50L22 -62L42 -38V14Q34 44 0 62Q-34 44 -40 14Z',
          ['#F2FBFF', '#8FD0F5', '#3D84D9'],
          `stroke="${YELLOW}" stroke-width="6"`,
        ),
        path('M-34 16L-14 -30L2 -8L14 -24L36 16Q30 38 0 54Q-28 40 -34 16Z', '#2D62B4') +
          path('M-25 -6L-14 -30L-2 -14L-9 -7L-15 -13ZM5 -12L14 -24L24 -6L15 -3L11 -9Z', '#fff'),
      ) + notice(2, 20),
      { x: 8, y: -2, scale: 0.86 },
    ),
  // The pale field is bounded by the centre line and covers only the left half; the gold shape
  // follows it and crosses the middle.
  crestshield: () =>
    solid(
      path('M-34 -42Q0 -54 36 -42Q42 18 0 50Q-40 18 -34 -42Z', ['#A86AD0', '#6A3A96'], `stroke="${YELLOW}" stroke-width="6"`),
      path('M0 -40V36Q-28 12 -26 -34Z', '#F4E6C8', 'opacity=".9"') + path('M-8 22Q-10 -14 12 -32Q14 -4 10 22Z', GOLD),
    ),
  // Both leaves grow from the bark's edge: (26, -32) is about 39.7 from the centre of a disc of
  // radius 40. The growth rings shift by 1 right and down each time, so they are deliberately
  // off-centre.
  treering: () =>
    solid(
      disc(0, -2, 40, '#7A5038') + leaf(26, -32, 30, 0.9) + leaf(18, -38, -10, 0.7),
      disc(0, -2, 32, '#E8BE86') +
        ring(0, -2, 23, '#C4905A', 3) +
        ring(1, -1, 14, '#C4905A', 3) +
        disc(2, 0, 5, '#C4905A') +
        line('M4 0L26 12', '#A8744A', 3),
    ),
  potlid: () =>
    solid(
      disc(0, 0, 36, ['#F4F7FF', '#B4C2DA', '#8496B8']) + box(-7, -44, 14, 10, 4, '#4A2818'),
      ring(0, 0, 27, '#8496B8', 3) + disc(0, 0, 10, '#4A2818') + disc(-2, -3, 3, '#fff', 'opacity=".7"'),
    ),
  // The ring has radius 24 and width 17, so it spans 15.5 to 32.5 from the centre. The bands run
  // from 14 to 34 and so cross it fully, at quarter turns starting from 20 degrees.
  buoy: () =>
    solid(
      ring(0, 0, 24, '#fff', 17),
      [20, 110, 200, 290].map((turn) => group(path('M-10 -34H10V-14H-10Z', '#F0693D'), { turn })).join(''),
    ),
  // The inner path carries its own gold stroke, which forms the line between the two greens.
  shell: () =>
    solid(
      path('M-34 -26Q0 -46 34 -26Q36 14 0 38Q-36 14 -34 -26Z', ['#3FD89A', '#0A7A50']),
      path('M-26 -20Q0 -36 26 -20Q27 10 0 28Q-27 10 -26 -20Z', '#0FA06A', 'stroke="#FFC02E" stroke-width="4"') +
        path(star(0, -4, 14, 5, 0.5), GOLD),
    ),
  shield: () => starred('#3D8FDC'),
  redshield: () => starred('#E0503F'),
} satisfies Record<string, () => string>;

/** "Have you seen this bear?" */
const notice = (x: number, y: number) =>
  group(
    solid(
      box(-15, -18, 30, 36, 2, '#FFF6DC'),
      disc(-6, -9, 3, '#8FA6C8') +
        disc(6, -9, 3, '#8FA6C8') +
        disc(0, -4, 8, '#8FA6C8') +
        disc(-3, -5, 1.2, DARK) +
        disc(3, -5, 1.2, DARK) +
        line('M-9 10H9', RED, 3.4) +
        disc(0, -16, 2.4, RED),
      { border: 1.8 },
    ),
    { x, y, turn: -6 },
  );
