/*
 * Builds the SVG markup of a goblin, a ninja and an ogre, each a fighter whose head is a function
 * from a Face to a string. fighter is handed the function, not its result, so the face is supplied
 * when the head is drawn. Inside a head the pieces are joined with +, and SVG paints later pieces
 * over earlier ones: what sticks out behind comes before the skull form, the features from look
 * come after it, and whatever has to cover the face comes last. Changing the order of the terms
 * changes what hides what.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, star, svg } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, inked } from '#content/art/figures/pieces';

/** An inch for every lie. */
const tengu = (face: Face) =>
  solid(
    path('M-40 -28Q-70 -30 -66 4Q-56 -2 -54 10Q-66 30 -46 38Q-10 56 12 50Q46 54 56 32Q66 22 54 6Q68 -22 40 -30Z', '#F4F2F8'),
  ) +
  form(SKULLS.round, '#F0413D', oval(-16, -32, 24, 7, '#fff', 'opacity=".3"')) +
  look(face, 5, 0, 1.02, { iris: '#FFC02E', blush: false }) +
  line(`M-32 -20Q-16 -28 -4 -16M14 -16Q26 -28 42 -20`, '#fff', 7) +
  solid(path('M2 8Q20 2 74 -8Q88 -6 86 4Q84 12 70 12Q30 20 6 22Q-4 16 2 8Z', '#E0302C'), line('M14 10L70 -2', '#FF9A8A', 3.4)) +
  solid(path('M-12 -38L-8 -62H14L18 -38Z', '#2E2A4A') + disc(3, -62, 6, '#FFC02E'));

/** If you see him, he wants you to. */
const ninja = (face: Face) =>
  solid(path('M-40 -10Q-70 -30 -84 -16Q-74 -10 -78 0Q-62 -6 -50 4Q-72 12 -70 28Q-54 22 -42 8Z', '#E5577F')) +
  form(
    SKULLS.round,
    '#43346A',
    path('M-42 -14Q0 -24 46 -14Q52 2 44 16Q0 26 -42 16Q-48 2 -42 -14Z', '#FFCF8A') +
      oval(-16, -33, 24, 6, '#fff', 'opacity=".2"'),
  ) +
  look(face, 5, 0, 1.05, { iris: '#7C5BD6', mouth: false, blush: false }) +
  solid(
    path('M-50 -14Q0 -34 50 -14L48 -28Q0 -46 -46 -28Z', '#E5577F') + box(-14, -38, 34, 18, 4, STEEL),
    path(star(3, -29, 7, 4, 0.4), INK),
  );

/** Who loses pays for the lesson. Who wins as well. */
const oni = (face: Face) =>
  solid(
    Array.from({ length: 9 }, (_, i) => {
      // Nine spikes, 28.8 degrees apart, fan out from 0.86 to 2.14 times pi. SVG's y grows
      // downwards, so the middle one (i = 4, 1.5 pi) points straight up, and the open part of the
      // ring lies under the chin.
      const a = Math.PI * (0.86 + i * 0.16),
        x = Math.cos(a),
        y = Math.sin(a);
      // A triangle with its base near the skull and its tip outside. Adding and subtracting 17
      // times the crosswise direction gives the two base corners: for i = 4 they are 17 -38 and
      // -17 -38, with the tip at 0 -66.
      return path(
        svg`M${x * 40 - y * 17} ${y * 38 + x * 17}L${x * 78} ${y * 66}L${x * 40 + y * 17} ${y * 38 - x * 17}Z`,
        '#FFF3DF',
      );
    }).join(''),
  ) +
  form(
    'M0 -44C34 -44 52 -22 52 4L58 24Q40 48 0 48Q-40 48 -58 24L-52 4C-52 -22 -34 -44 0 -44Z',
    '#D8264A',
    path('M-16 -46L4 -18L24 -46Z', '#A8163A') + oval(0, 46, 40, 10, '#A8163A'),
  ) +
  solid(
    path('M-34 -32Q-52 -50 -44 -78Q-26 -64 -14 -40ZM38 -32Q58 -50 50 -78Q30 -64 18 -40Z', GOLD),
    line('M-42 -58L-30 -52M48 -58L36 -52', '#B36A0E', 3),
  ) +
  look(face, 5, -4, 1.08, { iris: '#FFC02E', blush: false, mouth: false }) +
  group(
    path('M-30 18Q0 28 30 18Q28 42 0 42Q-28 42 -30 18Z', '#5A0F2A') +
      path('M-27 21Q0 30 27 21V27Q0 35 -26 27Z', '#fff') +
      inked('M-30 18Q0 28 30 18Q28 42 0 42Q-28 42 -30 18Z', 2.6) +
      solid(path('M-26 38L-22 12L-14 38ZM26 38L22 12L14 38Z', '#FFF6E0'), '', { border: 1.8 }) +
      path('M-8 8Q0 2 8 8L10 14H-10Z', '#A8163A'),
    { x: 5 },
  );

/**
 * satisfies checks each entry against Figure but keeps the literal keys, so a misspelt DOJO key is
 * a compile error. A plain Record annotation would lose that.
 */
export const DOJO = {
  goblin: fighter({
    face: { mood: 'keen', mouth: 'smirk' },
    rest: { armF: -20, weapon: 66 },
    trade: 'warrior',
    main: '#2E2A4A',
    trim: '#FFC02E',
    fur: '#F0413D',
    pants: '#FFF3DF',
    boot: '#8A5634',
    weapon: 'leaf',
    head: tengu,
  }),
  ninja: fighter({
    face: { mood: 'fierce', mouth: 'flat' },
    rest: { armB: 60 },
    trade: 'assassin',
    main: '#35264F',
    trim: '#E5577F',
    fur: '#FFCF8A',
    sleeve: '#43346A',
    pants: '#35264F',
    boot: '#241A38',
    scarf: '#E5577F',
    trail: 'scarf',
    weapon: 'star',
    head: ninja,
    // Both strokes meet at -26 -58 and have nearly the same slope, so they read as one long
    // object. Move that point in both.
    behind: () => solid(line('M-26 -58L24 10', '#33284A', 8) + line('M-36 -72L-26 -58', '#FFC02E', 8)),
  }),
  ogre: fighter({
    face: { mood: 'fierce', mouth: 'grin' },
    size: 1.26,
    trade: 'warrior',
    main: '#F2A93B',
    trim: '#33284A',
    fur: '#D8264A',
    pants: '#33284A',
    boot: '#D8264A',
    weapon: 'kanabo',
    girth: 1.4,
    head: oni,
    headSize: 1.02,
    low: -2,
    // The band sags to y -3.5 in its middle, and the second shape starts at y -6 to cover that
    // spot.
    before: () =>
      line('M-32 -9Q0 2 32 -9', '#FFF3DF', 11) + solid(path('M-6 -6L-14 14L-4 10L0 16L6 10L14 12L6 -6Z', '#FFF3DF')),
  }),
} satisfies Record<string, Figure>;
