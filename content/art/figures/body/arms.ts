/*
 * Builds the markup for one arm and what belongs to it, out of the colours in a `Dress`. `arm`
 * chooses the sleeve by trade and `pad` adds a shoulder plate for two trades. `ARMS` offers `arm`
 * as the ordinary choice beside a wing and a giant glove, all with the same signature, so that one
 * can be swapped for another by its key.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import type { Dress } from '#content/art/figures/body/Dress';
import { GOLD, STEEL } from '#content/art/figures/colors';

/** An arm with its sleeve; the joint is the shoulder. */
export function arm({ trade, main, sleeve, fur }: Dress): string {
  // Mage and helper get a loose sleeve that widens from 16 units at the shoulder to 26 at the hem.
  // Everybody else, also without a trade, gets a straight one down to y 12 and a band over its
  // end. The warrior's sleeve takes the fur colour, so his arm looks bare.
  const cuff =
    trade === 'mage' || trade === 'helper'
      ? path('M-8 -6Q0 -10 8 -6L13 16Q0 22 -13 16Z', shade(main, trade === 'helper' ? 0.15 : -0.1))
      : line('M0 0V12', trade === 'warrior' ? fur : sleeve, 15) + box(-8.5, 11, 17, 9, 3.5, trade === 'tank' ? STEEL : GOLD);
  // The cuff comes last because later shapes paint over earlier ones; put first, its hem would
  // vanish under the arm.
  return solid(line('M0 8V22', fur, 13) + disc(0, 26, 9.5, fur) + cuff);
}

/** What protects the shoulder of those who fight close by. */
export function pad({ trade, main }: Dress): string {
  // An empty string adds nothing when it is joined to other markup.
  if (trade !== 'warrior' && trade !== 'tank') return '';
  return solid(
    path('M-15 4Q-17 -16 0 -17Q17 -16 15 4Q0 10 -15 4Z', trade === 'tank' ? STEEL : GOLD),
    line('M-13 1Q0 6 13 1', '#C37C10', 2.5) + disc(0, -6, 3.5, main),
  );
}

export const ARMS = {
  paw: arm,
  wing: ({ wing }) =>
    solid(
      path('M-9 -2Q0 -13 10 -2Q19 12 13 30Q9 37 5 31Q2 39 -3 32Q-8 36 -10 26Q-16 12 -9 -2Z', wing),
      line('M4 30L3 20M-3 31L-2 21', shade(wing, -0.3), 2.4),
    ),
  /** A fist as large as a table. */
  glove: ({ fur, glove }) =>
    solid(line('M0 0V14', fur, 24)) +
    group(
      solid(
        path('M-18 18H16Q34 22 34 44Q32 66 4 66Q-28 66 -28 42Q-28 28 -18 18Z', glove) +
          path('M10 22Q34 14 36 34Q34 46 20 42Q8 36 10 22Z', glove),
        oval(-10, 54, 9, 4, '#fff', 'opacity="0.35"') + line('M12 28Q16 40 26 40', shade(glove, -0.35), 3),
      ) + solid(box(-18, 11, 35, 11, 5, '#fff'), line('M-8 12V21M4 12V21', glove, 3)),
      { y: -3, scale: 1.16 },
    ),
} satisfies Record<string, (dress: Dress) => string>;
