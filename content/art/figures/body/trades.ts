/*
 * Gives each trade its body as a pair of strings: first the silhouette, then what is painted on
 * it. The pair has the order in which `solid` takes its arguments elsewhere. Fighters share
 * `TRUNK`, while mage and helper wear the wider `ROBE`. The keys of `TRADES` are also the values
 * that `trade` in `Dress` allows, so a new entry here widens that type.
 */
import { box, disc, line, path, star } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { GOLD, STEEL, YELLOW } from '#content/art/figures/colors';

/**
 * Symmetrical about x 0, with the shoulders at y -44 and the lower edge at 8.
 */
export const TRUNK = 'M-18 -44Q0 -52 18 -44Q27 -26 27 -8Q27 7 0 8Q-27 7 -27 -8Q-27 -26 -18 -44Z';
/**
 * Has the same shoulder line as `TRUNK`, so arms and neck fit both, but spreads to 36 on each side
 * at the hem.
 */
export const ROBE = 'M-18 -44Q0 -52 18 -44Q28 -20 36 14Q0 26 -36 14Q-28 -20 -18 -44Z';

/**
 * Built once, when the module loads, and shared by warrior and shooter; it takes nothing from the
 * dress.
 */
const BELT =
  path('M-30 -13Q0 -4 30 -13V-3Q0 6 -30 -3Z', '#6B3B22') + box(-7, -11, 14, 12, 3, GOLD) + box(-3.5, -8, 7, 6, 1.5, '#6B3B22');

/** What a fighter wears by his trade: the trunk, and what lies on it. The joint is between the hips. */
export const TRADES = {
  warrior: (dress) => [
    path(TRUNK, dress.main),
    path('M-9 -50H9L6 -8H-6Z', dress.fur) +
      path('M-12 -50L-5 -8H-9L-20 -46Z', dress.trim) +
      path('M12 -50L5 -8H9L20 -46Z', dress.trim) +
      BELT,
  ],
  // The trunk itself is steel here, so `main` shows only on the breastplate and the skirt.
  tank: (dress) => [
    path(TRUNK, STEEL),
    path('M-15 -38Q0 -44 15 -38V-22Q10 -8 0 -4Q-10 -8 -15 -22Z', dress.main, `stroke="${YELLOW}" stroke-width="3"`) +
      path(star(0, -23, 8, 5, 0.5), GOLD) +
      path('M-30 -6Q0 6 30 -6V8H-30Z', dress.main),
  ],
  assassin: (dress) => [
    path(TRUNK, dress.main),
    line('M-20 -40L18 -4M20 -40L-18 -4', dress.trim, 5) +
      disc(0, -22, 5.5, GOLD) +
      path('M-30 -9Q0 0 30 -9V0Q0 8 -30 0Z', dress.trim),
  ],
  mage: (dress) => [
    path(ROBE, dress.main),
    path('M-38 4Q0 18 38 4V26H-38Z', GOLD) +
      path('M-10 -50L0 -24L10 -50Z', dress.trim) +
      path(star(0, -10, 7, 5, 0.48), GOLD) +
      path(star(-17, -2, 4, 5, 0.48), GOLD) +
      path(star(17, -2, 4, 5, 0.48), GOLD),
  ],
  helper: (dress) => [
    path(ROBE, dress.main),
    path('M-15 -32Q0 -26 15 -32L22 12Q0 20 -22 12Z', '#FFF8EA') +
      path('M0 2C-14 -7 -9 -19 0 -12C9 -19 14 -7 0 2Z', '#F2574A') +
      line('M-14 -32L-10 -47M14 -32L10 -47', '#FFF8EA', 4.5),
  ],
  shooter: (dress) => [
    path(TRUNK, dress.main),
    path('M-22 -44L-11 -48L30 -4L24 6Z', '#7A4A2A') + disc(6, -18, 4.5, GOLD) + BELT,
  ],
} satisfies Record<string, (dress: Dress) => [shape: string, detail: string]>;
