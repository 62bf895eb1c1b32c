/*
 * Builds a child's head as one string of SVG markup. Calling kid with colours and parts gives back
 * a second function that takes a Face, so the choices are made once and the same child can be
 * drawn with one expression after another. All the pieces share the head's coordinates, in which y
 * grows downwards.
 */
import { shade } from '#content/art/draw/color';
import { solid } from '#content/art/draw/finish';
import { disc, group, oval, path, svg } from '#content/art/draw/shapes';
import type { Face } from '#content/art/figures/Face';
import { SKULLS } from '#content/art/figures/head/skulls';
import { gentle, look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/**
 * Closed outlines, filled with the hair colour. They share the skull's origin, so a new cut has to
 * be drawn around (0, 0) too.
 */
const FRINGES = {
  tousled:
    'M-52 -4Q-60 -48 -20 -52Q-16 -62 2 -56Q16 -64 22 -52Q58 -46 52 -2Q44 -16 38 -26Q34 -10 24 -22Q16 -6 4 -22Q-8 -4 -18 -24Q-30 -4 -36 -22Q-46 -16 -52 -4Z',
  parted: 'M-52 4Q-60 -52 0 -54Q60 -52 54 4Q46 -10 42 -24Q20 -22 8 -40Q-10 -16 -40 -20Q-46 -8 -52 4Z',
  quiff:
    'M-50 -2Q-58 -36 -40 -44Q-46 -74 -14 -66Q-6 -90 20 -74Q48 -82 50 -52Q62 -40 52 -2L44 -22Q10 -26 -10 -30Q-30 -26 -42 -18Z',
  curls:
    'M-50 2C-66 -4 -60 -24 -52 -26C-58 -44 -38 -54 -28 -46C-24 -62 0 -62 6 -50C18 -62 40 -54 38 -42C56 -46 62 -26 54 -18C64 -8 58 4 50 2C44 -6 46 -18 38 -20C28 -12 20 -18 16 -26C6 -14 -6 -18 -8 -26C-18 -14 -30 -16 -34 -20C-44 -14 -44 -4 -50 2Z',
  bob: 'M-54 30Q-66 -52 0 -54Q66 -52 58 30Q44 34 40 20Q46 -6 38 -22H-36Q-44 -6 -38 20Q-42 34 -54 30Z',
};

/**
 * behind, before and glasses are finished markup, not names. Glasses must be drawn around (0, 0),
 * because kid moves them to the middle of the features.
 */
interface Kid {
  skin?: string;
  hair?: string;
  cut?: keyof typeof FRINGES;
  iris?: string;
  behind?: string;
  before?: string;
  freckles?: boolean;
  glasses?: string;
}

/** A child's head: skin, a fringe, and whatever lies behind or on it. */
export const kid =
  ({
    skin = '#FFDDB8',
    hair = '#7A4A2A',
    cut = 'tousled',
    iris = '#5A7A3A',
    behind = '',
    before = '',
    freckles = false,
    glasses = '',
  }: Kid) =>
  (face: Face) => {
    // Features, nose, freckles and glasses all use this x, so they shift sideways together: the
    // outermost left freckle lands at 5 - 28 = -23. One ear drawing serves both sides, mirrored by
    // s.
    const x = 5,
      ear = (s: number) =>
        group(solid(disc(0, 0, 10, skin), oval(2, 1, 4.5, 5.5, shade(skin, -0.2))), { x: s * 48, y: 6, scaleX: s });
    // The order of joining is the order of painting. Ears come before the skull, which covers
    // their inner halves; hair comes after the glasses, and before is painted last so that a hat
    // lies over the hair.
    return (
      behind +
      ear(-1) +
      ear(1) +
      form(SKULLS.round, skin) +
      look(gentle(face), x, 2, 1.08, { iris, big: 1.1 }) +
      path('M-3 12Q0 8 4 12Q4 16 0 16Q-4 16 -3 12Z', shade(skin, -0.25), svg`transform="translate(${x} 0)"`) +
      (freckles
        ? spots('#D98A5A', [
            [x - 28, 12, 1.8],
            [x - 22, 16, 1.8],
            [x + 24, 12, 1.8],
            [x + 30, 16, 1.8],
          ])
        : '') +
      group(glasses, { x, y: 2 }) +
      form(FRINGES[cut], hair, oval(-14, -42, 24, 5, '#fff', 'opacity=".28" transform="rotate(-8 -14 -42)"')) +
      before
    );
  };
