/*
 * Draws the summoners as fighters, each with a child's head from kid. Pieces that need more than a
 * line, such as bag, wings and glasses, are prepared first and then put into the entries. There
 * are two pairs of behind and before: those of fighter are functions and dress the body, those of
 * kid are plain strings, fixed when the module loads, and dress the head. An entry's fur has to
 * repeat the child's skin colour by hand, as nothing links the two.
 */
import { shade } from '#content/art/draw/color';
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, star } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { type Face, frozen } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { kid } from '#content/art/figures/guests/kid';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { paw, spots, twinkle } from '#content/art/figures/pieces';

/** Bag with everything that animals like; a tail wags out of it. */
const pack =
  (color: string, more = '') =>
  () =>
    solid(
      path('M-14 -42Q-46 -48 -48 -20V2Q-46 12 -14 8Z', color) + oval(-32, -46, 17, 8, '#FFF3DF'),
      box(-47, -16, 26, 16, 5, shade(color, -0.25)) + line('M-40 -54Q-46 -46 -40 -38M-26 -54Q-32 -46 -26 -38', '#C98A52', 3),
    ) + more;

const FRIENDLY: Face = { mood: 'calm', mouth: 'grin' };

/**
 * The whole rabbit head, shrunk to 0.4 and tilted. Its expression is its own: the string is made
 * once, while summoner_2 is being built, and doesn't follow the face of the child. It goes in as
 * part of behind, so the hat, painted last, covers whatever lies beneath it.
 */
const hatRabbit = () =>
  group(frozen(head(HEADS.rabbit, { mood: 'happy', mouth: 'cat' })), {
    x: 30,
    y: -64,
    scale: 0.4,
    turn: 14,
  });

/**
 * Drawn around (0, 0), midway between the lenses, because kid shifts glasses to the middle of the
 * face. The lenses leave a gap from x -4 to 4; the bridge runs from -6 to 6 and overlaps both.
 */
const shades = solid(
  path('M-36 -10H-4Q-2 14 -20 14Q-36 12 -36 -10ZM4 -10H36Q36 12 20 14Q2 14 4 -10Z', '#2B2344') +
    box(-6, -10, 12, 5, 1, '#2B2344'),
  path('M-30 -6H-20L-28 8ZM10 -6H20L12 8Z', '#8FDCFF', 'opacity=".8"'),
);

/**
 * The drawing itself is the left wing. The minus in scaleX therefore mirrors it for side 1 and
 * leaves it as it is for side -1. The outermost point at x -70 lands at 70 + 12 = 82 on the right
 * and at -82 on the left.
 */
const plume = (side: number) =>
  group(
    solid(
      path('M0 4Q-22 -46 -64 -48Q-58 -34 -70 -26Q-58 -20 -64 -8Q-50 -8 -50 6Q-24 18 0 14Z', '#fff'),
      line('M-54 -34Q-26 -26 -10 0M-52 -14Q-30 -8 -10 6', '#C9D8F0', 3),
    ),
    { x: side * 12, y: -34, scaleX: -side },
  );

/**
 * Each ring is made of two half circles of radius 15, since an SVG arc that ends where it starts
 * draws nothing. The rings span -36 to -6 and 6 to 36, and the last curve bridges the gap between
 * them.
 */
const rims = line(
  'M-36 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0M6 0a15 15 0 1 0 30 0a15 15 0 1 0 -30 0M-6 -2Q0 -7 6 -2',
  '#C8453B',
  4,
);

/**
 * Hats are given to kid as before, so they cover the fringe; the ring over summoner_5 is given as
 * behind, so the hair is painted over it. The two plaits of summoner_2 are one drawing, mirrored
 * by s and set at x -50 and 50: a change to it shows on both sides. Where skin, hair or cut is
 * left out, the defaults of kid apply, as with the skin of summoner_1, summoner_4 and summoner_6.
 */
export const SUMMONERS = {
  summoner_1: fighter({
    face: FRIENDLY,
    trade: 'shooter',
    main: '#3D7FD9',
    trim: '#fff',
    fur: '#FFDDB8',
    pants: '#7A5A3A',
    boot: '#C8453B',
    scarf: '#FFC02E',
    trail: 'scarf',
    weapon: 'pennant',
    behind: pack('#E8762B'),
    head: kid({
      before: solid(
        path('M-50 -22Q-50 -64 2 -64Q52 -64 52 -22Q0 -38 -50 -22Z', '#F2483C') +
          path('M14 -34Q64 -40 76 -20Q52 -18 20 -24Z', '#C8303A') +
          disc(2, -64, 5, '#fff'),
        disc(6, -46, 11, '#fff') + paw(6, -46, 0.85, '#F2483C'),
      ),
    }),
  }),
  summoner_2: fighter({
    face: { mood: 'wink', mouth: 'grin' },
    trade: 'mage',
    main: '#C04A8A',
    trim: '#FFE3B0',
    fur: '#FFE3C6',
    boot: '#5A2A6A',
    weapon: 'wand',
    head: kid({
      skin: '#FFE3C6',
      hair: '#E8762B',
      cut: 'parted',
      iris: '#2F9F8A',
      freckles: true,
      behind:
        [-1, 1]
          .map((s) =>
            group(
              solid(
                each(
                  [
                    [0, 0, 12],
                    [5, 16, 11],
                    [7, 31, 9],
                  ],
                  (x, y, r) => disc(x, y, r, '#E8762B'),
                ) + path('M2 38L0 54L8 50L15 54L13 38Z', '#E8762B'),
                box(0, 36, 15, 6, 3, '#7C5BD6'),
              ),
              { x: s * 50, y: 20, scaleX: s },
            ),
          )
          .join('') + hatRabbit(),
      before: solid(
        path('M-36 -36Q-30 -70 -34 -92Q-40 -108 -58 -108Q-30 -124 -12 -104Q16 -76 34 -38Q0 -46 -36 -36Z', '#6A3FA8') +
          path('M-66 -26Q-50 -50 0 -50Q52 -50 68 -28Q30 -38 0 -38Q-34 -36 -66 -26Z', '#7C4FC0'),
        line('M-36 -46Q0 -58 32 -48', '#FFC02E', 7) + twinkle(-12, -78, 7, '#FFE98A'),
      ),
    }),
  }),
  summoner_3: fighter({
    face: { mood: 'wink', mouth: 'grin' },
    trade: 'warrior',
    main: '#9A5A2E',
    trim: '#FFD76A',
    fur: '#E8B07A',
    sleeve: '#F4E4C8',
    pants: '#3D5F9A',
    boot: '#8A4528',
    weapon: 'hobby',
    // The star is a solid of its own because it needs a thinner border than the kerchief; at a
    // radius of 7 a heavy one would swallow its points. It comes second and so lies on top.
    before: () =>
      solid(
        path('M-26 -48Q0 -36 26 -48L6 -22L-4 -26Z', '#F2483C'),
        spots('#fff', [
          [-8, -38, 2],
          [4, -34, 2],
          [12, -40, 2],
        ]),
      ) + solid(path(star(14, -20, 7, 5, 0.5), GOLD), '', { border: 1.4 }),
    head: kid({
      skin: '#E8B07A',
      hair: '#3A2420',
      iris: '#8A4B2A',
      freckles: true,
      before: solid(
        path('M-34 -32Q-42 -76 -16 -78Q2 -66 18 -78Q44 -78 36 -32Q0 -42 -34 -32Z', '#C98A52') +
          path('M-78 -44Q-72 -24 -40 -36Q0 -46 42 -36Q74 -24 80 -46Q74 -12 44 -20Q0 -32 -42 -20Q-74 -10 -78 -44Z', '#B3743F'),
        line('M-36 -42Q0 -52 37 -42', '#F2483C', 7) + paw(0, -60, 0.8, '#8A5634'),
      ),
    }),
  }),
  summoner_4: fighter({
    face: { mood: 'calm', mouth: 'smirk' },
    trade: 'assassin',
    main: '#2F3550',
    trim: '#E5577F',
    fur: '#FFDDB8',
    pants: '#2B2344',
    boot: '#E5577F',
    weapon: 'guitar',
    // Both lapels and their studs are written out, mirrored around x 0. Whoever moves a point on
    // one side has to move its twin: -20 -48 on the left belongs to 20 -48 on the right.
    before: () =>
      solid(
        path('M-20 -48L-8 -46L-14 -18L-28 -30ZM20 -48L8 -46L14 -18L28 -30Z', '#454D70'),
        spots('#C8D6EA', [
          [-20, -34, 1.8],
          [-16, -26, 1.8],
          [20, -34, 1.8],
          [16, -26, 1.8],
        ]),
      ),
    head: kid({ hair: '#7A3FD0', cut: 'quiff', glasses: shades }),
  }),
  summoner_5: fighter({
    face: { mood: 'happy', mouth: 'grin' },
    trade: 'helper',
    main: '#FFFDF5',
    trim: '#fff',
    fur: '#C98A5C',
    boot: '#E5A823',
    weapon: 'orb',
    // The wings start 12 units to either side of the middle and spread outwards, so they don't
    // meet and their order doesn't matter.
    behind: () => plume(1) + plume(-1),
    // A small patch, hence the thin border, as with the star of summoner_3.
    before: () => solid(path('M-26 -34L-14 -38L-12 -26L-25 -22Z', '#F2483C'), '', { border: 1.6 }),
    head: kid({
      skin: '#C98A5C',
      hair: '#4A2A24',
      cut: 'curls',
      iris: '#8A5A2A',
      behind: solid(
        line('M-30 -66a32 10 0 1 0 64 0a32 10 0 1 0 -64 0', '#FFD23E', 7),
        line('M-26 -70Q0 -78 26 -71', '#FFF9C8', 2.6),
      ),
    }),
  }),
  summoner_6: fighter({
    face: { mood: 'keen', mouth: 'smile' },
    rest: { armF: -52, weapon: 6 },
    trade: 'mage',
    main: '#4E8F5B',
    trim: '#FFF3D9',
    fur: '#FFDDB8',
    boot: '#6B3B22',
    weapon: 'storybook',
    head: kid({
      hair: '#33264A',
      cut: 'bob',
      iris: '#4E8F5B',
      glasses: rims,
      before: solid(
        path('M-46 -34Q-44 -58 -58 -74Q-30 -70 -18 -58Q2 -64 22 -58Q36 -70 62 -74Q48 -58 50 -32Q0 -50 -46 -34Z', '#A8744A') +
          path('M-4 -48L2 -38L9 -48Z', '#FFB02E'),
        disc(-17, -48, 8, '#fff') + disc(22, -48, 8, '#fff') + disc(-15, -48, 4, INK) + disc(20, -48, 4, INK),
      ),
    }),
  }),
} satisfies Record<string, Figure>;
