/*
 * Builds robots on the common fighter's body. bot fixes the look of a head first and returns a
 * function that draws it for a given Face. small and large are presets for size, trade and
 * expression, so their blue and red versions differ by colours and, among the small ones, by what
 * they hold. The remaining entries call fighter directly, because they bring tools or a hat of
 * their own.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, path } from '#content/art/draw/shapes';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import type { Held } from '#content/art/figures/held/held';
import { gentle, look } from '#content/art/figures/look';
import { form, twinkle } from '#content/art/figures/pieces';

/**
 * A single hull colour paints both the side blocks and the plate on the skull, so they can't drift
 * apart.
 */
interface Hull {
  hull: string;
  /** Of the face on its screen. */
  glow?: string;
  /**
   * Finished markup. It is painted first, so its lower end vanishes under the skull.
   */
  top?: string;
  /** The big ones have an iron jaw and no mouth. */
  jaw?: boolean;
}

/**
 * jaw changes several things at once: the outline, the place of the coloured plate (below y 18
 * instead of across the top), the height of the screen (30 instead of 46) and whether a mouth is
 * drawn. Lids and iris both take glow, since they must show on the dark screen.
 */
const bot =
  ({ hull, glow = '#8FF0FF', top = '', jaw = false }: Hull) =>
  (face: Face) =>
    top +
    solid(box(-60, -8, 16, 24, 6, hull) + box(44, -8, 16, 24, 6, hull)) +
    form(
      jaw ? 'M-46 -36Q0 -48 46 -36L54 10L36 42Q0 50 -36 42L-54 10Z' : SKULLS.round,
      ['#FFFFFF', '#E4EBF6', '#B4C0D6'],
      path(jaw ? 'M-60 18H60V60H-60Z' : 'M-60 -50H60V-24Q0 -38 -60 -24Z', hull) +
        (jaw ? line('M-18 26V42M0 26V44M18 26V42', INK, 4) : ''),
    ) +
    group(
      solid(box(-38, -18, 76, jaw ? 30 : 46, jaw ? 10 : 20, '#2B2A48')) +
        look(gentle(face), 0, jaw ? -4 : -3, 0.88, { lines: glow, iris: glow, blush: false, mouth: !jaw }),
      { x: 4 },
    );

/**
 * The rod ends at y -58 and the knob of radius 8 around -64 reaches down to -56, so the two
 * overlap and no gap shows.
 */
const aerial = (c: string) => solid(line('M0 -40V-58', '#8C9FC0', 5) + disc(0, -64, 8, c), disc(-2, -67, 2.6, '#fff'));

/**
 * Limbs are the same grey for each small one, unlike large, which uses the hull colour for fur.
 */
const small = (hull: string, main: string, weapon: Held) =>
  fighter({
    face: { mood: 'keen', mouth: 'smile' },
    size: 0.92,
    trade: 'tank',
    main,
    fur: '#AEBBD0',
    boot: shade(hull, -0.4),
    weapon,
    head: bot({ hull, top: aerial('#FFC02E') }),
  });

/**
 * The stacks reach down to y -32, past the upper corners of the jawed outline at -36, so the skull
 * hides their feet. A top for this head has to reach as low.
 */
const PIPES =
  solid(
    box(-47, -72, 14, 40, 4, '#6A7490') + box(33, -72, 14, 40, 4, '#6A7490'),
    line('M-46 -62H-34M34 -62H46', '#FFC02E', 5),
  ) + solid(path('M-14 -36L0 -74L14 -36Z', '#FFC02E'));

/**
 * Against small the size grows from 0.92 to 1.22, about a third more; girth widens the figure
 * further, and headSize is set a little below 1.
 */
const large = (hull: string, main: string) =>
  fighter({
    face: { mood: 'fierce', mouth: 'flat' },
    size: 1.22,
    rest: { armF: -24, weapon: 48 },
    trade: 'tank',
    main,
    fur: hull,
    boot: shade(hull, -0.4),
    weapon: 'hammer',
    girth: 1.45,
    headSize: 0.92,
    head: bot({ hull, jaw: true, glow: '#FFE07A', top: PIPES }),
  });

export const ROBOTS = {
  lanxiaojiqiren: small('#3D8FDC', '#2A5FB0', 'shield'),
  landajiqiren: large('#3D8FDC', '#2A5FB0'),
  hongxiaojiqiren: small('#E0503F', '#A82A22', 'redshield'),
  hongdajiqiren: large('#E0503F', '#A82A22'),
  DLSS_01: fighter({
    face: { mood: 'happy', mouth: 'grin' },
    trade: 'tank',
    main: '#3D8FDC',
    trim: '#fff',
    fur: '#AEBBD0',
    boot: '#5A6078',
    weapon: 'wrench',
    head: bot({
      hull: '#FFC02E',
      top: solid(path('M-28 -36Q-26 -62 0 -62Q26 -62 28 -36Z', '#FFC02E') + disc(0, -54, 9, '#FFF9C8')),
    }),
    // The tools start at y -16, inside the pocket whose upper edge is at -18, and stick out to -28
    // and -26.
    before: () =>
      solid(
        path('M-22 -30Q0 -24 22 -30L24 0Q0 10 -24 0Z', '#8A5634'),
        box(-12, -18, 24, 13, 3, '#6B3B22') + line('M-5 -16V-28M4 -16V-26', '#C8D6EA', 4),
      ),
  }),
  MDS_01: fighter({
    face: { mood: 'wink', mouth: 'grin' },
    trade: 'mage',
    main: '#8B52DE',
    trim: '#FFE3B0',
    fur: '#C9BEE4',
    weapon: 'wand',
    // The hat is added after bot has drawn the head. Passed as top it would be painted first, and
    // the skull would cover the brim.
    head: (face: Face) =>
      bot({ hull: '#8B52DE', glow: '#FFB8F0' })(face) +
      solid(
        path('M-40 -30Q-16 -64 -2 -104Q24 -90 42 -30Q0 -44 -40 -30Z', '#5A3AA8') +
          path('M-60 -22Q0 -52 62 -22Q54 -14 44 -16Q0 -36 -44 -16Q-54 -14 -60 -22Z', '#6E48C0'),
        twinkle(4, -62, 9, '#FFE98A') + twinkle(-14, -44, 5, '#FFE98A'),
      ),
  }),
} satisfies Record<string, Figure>;
