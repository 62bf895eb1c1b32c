/** Held with special dresses. */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, star } from '#content/art/draw/shapes';
import { GOLD, RED, STEEL, YELLOW } from '#content/art/figures/colors';
import { stick, twinkle } from '#content/art/figures/pieces';

/**
 * These six keys return as weapon strings in skins.ts, so a renamed key has to be changed there
 * too.
 */
export const STAGE = {
  // The grille stays within the ball's radius of 18: at y -54, 12 below the centre, half the width
  // is about 13.4, and the line reaches 13.
  microphone: () =>
    solid(stick(-44, 34, 7, '#5A3A8A') + box(-11, -52, 22, 12, 5, GOLD)) +
    solid(disc(0, -66, 18, STEEL), line('M-14 -74H14M-17 -64H17M-13 -54H13M-6 -82V-50M6 -82V-50', '#8C9FC0', 2)) +
    twinkle(22, -84, 9, '#FFF3A8'),
  // The middle stripe is an open path, so it gets no fill and brings its stroke as extra
  // attributes.
  surfboard: () =>
    solid(
      path('M0 -112C22 -84 26 -24 14 34Q0 46 -14 34C-26 -24 -22 -84 0 -112Z', ['#8FF0E6', '#2FB5C9', '#1F78C4']),
      path('M0 -112V42', 'none', 'stroke="#fff" stroke-width="4"') +
        path('M-22 -30Q0 -46 22 -30L21 -12Q0 -28 -21 -12Z', '#FFD24A') +
        path(star(0, -74, 9, 5, 0.5), '#fff'),
    ),
  // The handle spans y 2 to 22 and hides the stick's end at 8.
  baton: () => solid(stick(-84, 8, 4, '#fff') + oval(0, 12, 6, 10, '#8A2A3A')) + twinkle(0, -92, 10, '#FFF3A8'),
  /** Keeps the bees calm. */
  smoker: () =>
    solid(
      box(-15, -44, 30, 46, 5, STEEL) +
        path('M-15 -44L-3 -70L12 -66L15 -44Z', '#AEBBD0') +
        path('M15 -34L34 -40V6L15 -2Z', '#A8603A'),
      line('M-15 -30H15M-15 -12H15', '#8C9FC0', 3) + line('M22 -34V0M28 -36V2', '#7A4028', 2.4),
    ) + group(disc(-6, -82, 8, '#fff') + disc(-14, -96, 10, '#fff') + disc(-2, -110, 7, '#fff'), { opacity: 0.75 }),
  // The box runs from x -26 to 28, so its middle is x 1; the tape from -5 to 7 is centred there,
  // not on 0.
  parcel: () =>
    solid(
      box(-26, -34, 54, 44, 4, '#E0AE70'),
      box(-5, -34, 12, 44, 0, '#F6D9A8') +
        box(-20, -28, 12, 9, 1, '#fff') +
        path('M12 -6C4 -12 8 -20 13 -15C18 -20 22 -12 13 -5Z', RED),
    ),
  // The tube reaches down to y -28 and overlaps the stick by 2. The cone is 2 wider than the tube
  // on either side, and the bands stop at the tube's edges, x -12 and 12.
  firework: () =>
    solid(
      stick(-30, 40, 6) + box(-12, -78, 24, 50, 5, RED) + path('M-14 -78L0 -100L14 -78Z', YELLOW),
      path(star(0, -54, 9, 5, 0.5), YELLOW) + line('M-12 -68H12M-12 -38H12', YELLOW, 4),
    ) + twinkle(4, -108, 9, '#FFF3A8'),
} satisfies Record<string, () => string>;
