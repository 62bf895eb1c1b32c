/*
 * Draws three figures, two as limb lists for creature and the shark as options for fighter with a
 * head function of its own. The crab and the shrimp use look for their faces, while the shark
 * draws its mouth itself and lets look add only the rest. Its jaw depth is worked out once from
 * the expression and then shared by the outline, the tongue and the lower teeth, so that these
 * move together. Local shapes are joined in painting order, from back to front.
 */
import { INK, solid } from '#content/art/draw/finish';
import { disc, each, group, line, oval, path, within } from '#content/art/draw/shapes';
import { creature, on } from '#content/art/figures/creature';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form, inked, spots, stick } from '#content/art/figures/pieces';

/**
 * One drawing serves both sides of the crab: the back claw is mirrored with scaleX -1, the front
 * one enlarged to 1.2. The shine is rotated about its own centre, 4,-44, so the angle can change
 * without moving it.
 */
const claw = (c: string) =>
  solid(
    line('M-2 4L10 -14', c, 10) + path('M8 -10Q-18 -36 0 -62Q16 -72 24 -62Q10 -50 18 -36Q26 -52 42 -54Q52 -22 8 -10Z', c),
    oval(4, -44, 5, 10, '#fff', 'opacity=".35" transform="rotate(16 4 -44)"'),
  );

/** Dentists raise their price when he comes in. */
const shark = (face: Face) => {
  // How far the lower jaw drops. A shout adds 12, a flat mouth takes away 6, and other
  // expressions, the grin included, leave it where it is.
  const wide = face.mouth === 'shout' ? 12 : face.mouth === 'flat' ? -6 : 0;
  // The sign of `up` gives the direction, since y grows downwards: 15 makes the upper row hang,
  // -13 makes the lower row stand.
  const teeth = (y: number, up: number, n: number, from: number, to: number) =>
    Array.from({ length: n }, (_, i) => {
      // The span is shared out evenly, so the teeth touch without gaps. Eight from -34 to 58 are
      // 11.5 wide each, and the third starts at -11.
      const w = (to - from) / n,
        x = from + i * w;
      // The path goes along the gum, then back by half a width to the tip. The gold tooth is the
      // third one, and the test on `up` keeps it out of the lower row.
      return path(`M${x} ${y}h${w}l${-w / 2} ${up}Z`, i === 2 && up > 0 ? '#FFC02E' : '#fff');
    }).join('');
  // The corners stay at y 14 and 8; only the lower edge follows `wide`, so its middle is at 44 for
  // a grin, 56 for a shout and 38 for a flat mouth. The same string is used for the fill, for the
  // area given to within and for the ink line, which keeps the three in register.
  const mouth = `M-34 14Q10 26 58 8Q54 ${42 + wide} 10 ${44 + wide}Q-26 ${42 + wide} -34 14Z`;
  return (
    solid(path('M-22 -34Q-36 -70 -54 -78Q-12 -86 10 -44Z', '#7C8CA8')) +
    form(
      'M-54 8Q-54 -46 0 -50Q44 -52 76 -18Q74 8 58 30Q40 52 6 52Q-48 52 -54 8Z',
      '#8A9AB8',
      path('M-60 20Q-20 8 80 0V60H-60Z', '#F2F6FF') + line('M-46 2v14M-38 2v14M-30 2v14', '#5A6A88', 3.5),
    ) +
    acting(
      'mouth',
      path(mouth, '#7A1B35') +
        within(mouth, oval(14, 46 + wide, 24, 12, '#FF7F8E') + teeth(15, 15, 8, -34, 58) + teeth(46 + wide, -13, 7, -24, 46)) +
        inked(mouth, 2.8),
    ) +
    look(face, 16, -12, 1, { mouth: false, blush: false, iris: '#F2483C' }) +
    line('M40 -34L54 -20M50 -36L44 -20', '#5A6A88', 3) +
    solid(
      path('M-48 -30Q-62 -70 -24 -72Q2 -88 32 -74Q62 -72 46 -34Q0 -56 -48 -30Z', '#2F3F6A') +
        path('M-54 -24Q0 -58 54 -28L52 -38Q0 -70 -54 -36Z', '#FFC02E'),
      disc(4, -62, 8, '#fff') + line('M4 -68V-56M-1 -59Q4 -54 9 -59', '#2F3F6A', 2.2),
    )
  );
};

/**
 * The crab calls look twice: once without a mouth for the eyes on their stalks, once without eyes
 * for the mouth on the shell. Leaving out either switch would give it a second set. Its four legs
 * share two bones, legB and legF in turn, and their rest angles fan them out from 34 to -34
 * degrees.
 */
export const COAST = {
  /** The whole beach is his. He says so, with a flag. */
  crab: creature({ face: { mood: 'fierce', mouth: 'teeth' } }, (face) => [
    on(
      'trail',
      -20,
      -68,
      solid(stick(-62, 6, 5)) +
        solid(
          path('M2 -62Q22 -70 44 -60L34 -48L44 -36Q22 -42 2 -36Z', '#FFC02E'),
          group(path('M-8 -4L-4 4L4 4L8 -4L3 0L0 -6L-3 0Z', '#E8302F'), { x: 18, y: -50, scale: 1.2 }),
        ),
      { turn: -10 },
    ),
    on('clawB', -46, -44, group(claw('#E0362F'), { scaleX: -1 })),
    on('clawF', 50, -44, claw('#F0453A'), { scale: 1.2 }),
    ...(
      [
        [-40, 'legB', 34],
        [-28, 'legF', 16],
        [28, 'legB', -16],
        [40, 'legF', -34],
      ] as const
    ).map(([x, bone, rest]) => on(bone, x, -24, solid(line('M0 0V18', '#B51E24', 8)), { turn: rest })),
    on(
      'trunk',
      0,
      0,
      form(
        'M-58 -44Q-50 -78 0 -78Q50 -78 58 -44Q52 -12 0 -12Q-52 -12 -58 -44Z',
        '#F0453A',
        oval(0, -12, 44, 16, '#FFD0A8') +
          spots('#C8242A', [
            [-36, -58, 6, 4],
            [-26, -68, 4, 3],
            [40, -60, 5, 4],
          ]) +
          oval(-20, -72, 20, 5, '#fff', 'opacity=".35"'),
      ) +
        solid(line('M-12 -72V-84M20 -72V-84', '#F0453A', 8) + disc(-14, -92, 14, '#fff') + disc(22, -92, 14, '#fff')) +
        look(face, 5, -93, 0.9, { big: 0.95, mouth: false, blush: false }) +
        look(face, 6, -58, 0.95, { eyes: false }),
    ),
  ]),
  /** It isn't bowing, it is loading. */
  shrimp: creature({ face: { mood: 'keen', mouth: 'smirk' } }, (face) => [
    on(
      'tail',
      -8,
      -30,
      solid(
        path('M16 14Q34 -4 52 6Q46 14 50 22Q36 34 14 26Z', '#F0483A') +
          each(
            [
              [14, 16, 13],
              [-4, 14, 16],
              [-20, 2, 18],
              [-24, -18, 20],
            ],
            (x, y, r) => disc(x, y, r, '#FF8A66'),
          ),
        line('M6 4Q10 16 6 28M-14 0Q-2 12 -10 28M-36 -6Q-20 0 -18 18M-44 -18Q-24 -16 -12 -4', '#D93A2E', 4) +
          line('M20 18L40 12M18 22L38 22', '#B51E24', 2.6),
      ),
    ),
    ...(
      [
        [2, 'legB', -12],
        [12, 'legF', -24],
      ] as const
    ).map(([x, bone, rest]) => on(bone, x, -34, solid(line('M0 0L-2 12', '#D93A2E', 5)), { turn: rest })),
    on(
      'head',
      -6,
      -84,
      solid(line('M28 -26Q44 -66 18 -78M20 -30Q14 -66 -12 -68', '#F0483A', 4.5)) +
        form(
          'M-42 4Q-46 -40 0 -42Q40 -42 48 -8Q48 36 4 38Q-36 38 -42 4Z',
          '#FF8A66',
          oval(6, 34, 32, 16, '#FFD9C0') + path('M-50 -14Q0 -30 54 -18V-50H-50Z', '#F0483A'),
        ) +
        solid(path('M22 -32Q44 -42 70 -34Q54 -22 34 -20Z', '#F0483A')) +
        look(face, 6, 2, 1.02, { iris: '#2F7FB5' }),
      { scale: 0.86 },
    ),
    // The claw of a pistol shrimp: it snaps, and a bubble shoots.
    on(
      'clawF',
      16,
      -46,
      solid(
        line('M0 0L16 6', '#F0483A', 10) +
          path('M10 -8Q20 -26 46 -24L62 -16L60 -4L40 0Q60 2 58 12Q40 26 18 18Q6 8 10 -8Z', '#F2574A'),
        oval(24, -12, 8, 4, '#fff', 'opacity=".4" transform="rotate(-20 24 -12)"') + line('M40 -1L26 2', INK, 3),
      ) +
        solid(disc(72, -2, 11, '#BDEBFF'), disc(68, -6, 3.4, '#fff'), { border: 1.8 }) +
        solid(disc(90, -16, 6, '#BDEBFF'), disc(88, -18, 2, '#fff'), { border: 1.6 }),
    ),
  ]),
  shark: fighter({
    face: { mood: 'fierce', mouth: 'grin' },
    size: 1.22,
    trade: 'assassin',
    main: '#2F3F6A',
    trim: '#F2B134',
    fur: '#8A9AB8',
    pants: '#E9EDF5',
    boot: '#2A2030',
    weapon: 'anchor',
    girth: 1.25,
    head: shark,
    low: -4,
    tail: 'shark',
    headSize: 1.06,
  }),
} satisfies Record<string, Figure>;
