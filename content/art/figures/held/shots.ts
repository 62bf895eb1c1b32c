/*
 * Draws throwing and shooting things, along with what they shoot, as SVG strings around a grip at
 * 0, 0. The launcher and its missile are usually separate solids, ordered so that whichever is
 * nearer comes later. Spots where pieces touch are matched by hand, so shifting one means shifting
 * the other.
 */
import { INK, solid } from '#content/art/draw/finish';
import { across, box, disc, each, group, line, oval, path, star } from '#content/art/draw/shapes';
import { BLUE, STEEL, YELLOW } from '#content/art/figures/colors';
import { glass, stick, twinkle } from '#content/art/figures/pieces';

/** What flies. */
export const SHOTS = {
  boomerang: () =>
    solid(
      path('M-6 10Q-12 -30 6 -50Q12 -56 16 -48Q4 -30 10 6Q10 14 2 14Q-5 14 -6 10Z', '#D98A4E'),
      line('M-7 0L10 -3M-4 -26L7 -24', '#F2483C', 4),
    ),
  // The bow stands upright and the arrow flies to the right. The string comes first and is already
  // drawn back to (-20, 0), where the arrow's tail crosses it. The five colours read the same from
  // either end, matching limbs that mirror about y 0.
  firebow: () =>
    solid(line('M-10 -76L-20 0L-10 76', '#FFFBE6', 3), '', { border: 1.6 }) +
    solid(
      path(
        'M-20 -92C-4 -84 8 -68 16 -50C28 -34 30 -16 18 0C30 16 28 34 16 50C8 68 -4 84 -20 92C-8 72 0 56 4 40C10 24 8 10 2 0C8 -10 10 -24 4 -40C0 -56 -8 -72 -20 -92Z',
        ['#FFFDF0', '#FFD25A', '#B5322E', '#FFD25A', '#FFFDF0'],
      ),
      line('M9 -46L15 -42M13 -36L19 -33M11 38L17 34M8 48L14 44M12 -26L20 -24', '#7A1B35', 2.8) +
        box(7, -11, 13, 22, 4, '#7A1B35'),
    ) +
    solid(
      line('M-24 0H52', '#8A5634', 5) +
        path('M46 -11C58 -14 60 -6 78 0C60 6 58 14 46 11L52 0Z', '#FF5A2E') +
        path('M-32 -9L-14 0L-32 9L-25 0Z', '#FFD24A'),
      path('M52 -5Q62 -4 68 0Q62 4 52 5Z', '#FFE98A'),
    ),
  // Fork, band and stone are painted from back to front. The pouch is a detail of the stone, so it
  // lies over the stone's lower part and hides the middle of the band.
  slingshot: () =>
    solid(line('M0 30V-18M0 -18C-20 -24 -24 -40 -22 -58M0 -18C20 -24 24 -40 22 -58', '#A8683A', 9)) +
    solid(line('M-22 -56Q-10 -34 0 -32Q10 -34 22 -56', '#F2574A', 4.5)) +
    solid(
      path('M0 -66C12 -62 20 -50 14 -38Q0 -30 -14 -38C-20 -50 -12 -62 0 -66Z', '#8A4B2A'),
      path('M-15 -42Q0 -48 15 -42Q10 -34 0 -34Q-10 -34 -15 -42Z', '#D9A878') + oval(-5, -54, 3, 4, '#fff', 'opacity=".6"'),
    ),
  // The tank spans x 4 to 36 and overlaps the barrel, whose side is at 14. The drops shrink from 5
  // to 3 as they rise, and each has its own solid, so they stay separate.
  squirt: () =>
    solid(
      box(-10, -62, 24, 60, 7, across('#FFD24A', '#F2862E')) +
        box(-6, -80, 12, 20, 3, '#F2483C') +
        path('M-10 -14H-28V0H-10Z', '#F2483C') +
        disc(20, -34, 16, glass(BLUE)),
      line('M-4 -54V-20', '#fff', 4, 'opacity=".7"'),
    ) +
    each(
      [
        [-4, -96, 5],
        [6, -106, 4],
        [-2, -116, 3],
      ],
      (x, y, r) => solid(disc(x, y, r, '#8FE0FF'), '', { border: 1.4 }),
    ),
  // The body starts at y -76, two above the nose's base, and covers that joint. The stick is drawn
  // first and ends at -20, just inside the body.
  rocket: () =>
    solid(stick(-20, 44, 6, '#D9A65A')) +
    solid(
      path('M-15 -74L0 -104L15 -74Z', YELLOW) +
        box(-14, -76, 28, 58, 5, across('#FF7A5A', '#D92E2E')) +
        path('M-14 -28L-24 -12H-14ZM14 -28L24 -12H14Z', YELLOW),
      line('M-14 -62H14M-14 -36H14', '#FFE98A', 4) + path(star(0, -49, 8, 5, 0.5), '#FFE98A'),
    ) +
    group(twinkle(6, -6, 10, '#FFF3A8'), {}),
  // The dart is separate from the pipe and hovers over its mouth: its base bows up from y -58 to
  // -60, while the pipe ends at -56.
  blowpipe: () =>
    solid(stick(-56, 20, 11, '#C98A52'), line('M-5 -42H5M-5 -20H5M-5 2H5', '#8A5634', 3)) +
    solid(path('M-7 -58Q0 -62 7 -58L1 -86Z', '#FF8A2E')),
  // Inside the function star is still the imported helper, since an object key creates no
  // variable.
  star: () => solid(path(star(0, -16, 26, 4, 0.36, 0.4), STEEL), disc(0, -16, 5, INK)),
  // The cap turns about its own centre: a box from (0, -42), 14 by 10, has its middle at (7, -37),
  // the pivot given. The fuse starts under the cap and ends at (26, -52), close enough to the
  // spark's centre at (30, -54) to be covered by it.
  bomb: () =>
    solid(
      line('M8 -38Q14 -54 26 -52', '#D9B27A', 4) +
        disc(0, -16, 22, '#33284A') +
        box(0, -42, 14, 10, 3, '#5A4A78', 'transform="rotate(20 7 -37)"'),
      oval(-8, -24, 6, 8, '#fff', 'opacity=".45" transform="rotate(30 -8 -24)"'),
    ) + solid(path(star(30, -54, 11, 6, 0.45), '#FFC02E'), '', { border: 1.6 }),
} satisfies Record<string, () => string>;
