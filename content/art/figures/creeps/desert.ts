/*
 * Draws three desert figures by joining SVG shapes into limb bodies and giving the limb lists to
 * creature. The face passed to each list goes to look on the trunk or the head, so these follow
 * the expression, while the scorpion's tail has a fixed face that ignores it. The scorpion is also
 * wrapped in inFull, which adds a portrait showing the whole figure; the other two carry no
 * portrait of their own. Bodies on a limb at 0,0 use the figure's own coordinates, the others are
 * measured from their joint. Later pieces paint over earlier ones, so faces and ornaments come
 * after the skin.
 */
import { INK, solid } from '#content/art/draw/finish';
import { disc, each, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, inFull, on } from '#content/art/figures/creature';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/**
 * Each entry is a root and an offset, not two end points: [-44, -20, -7, -4] becomes M-44 -20l-7
 * -4 and ends at -51,-24. Every needle starts with its own M, so all of them can share one line of
 * one colour and width without being connected. To move a needle change the first two numbers, to
 * turn or lengthen it the last two. The roots are in the coordinates of the limb they are drawn
 * on, so arms and trunk each have their own list.
 */
const needles = (list: [x: number, y: number, dx: number, dy: number][]) =>
  line(
    each(list, (x, y, dx, dy) => `M${x} ${y}l${dx} ${dy}`),
    '#FFF3C8',
    3,
  );

/**
 * The cactus gets its legs from feet, which puts legB at -14 and legF at 14, both at y -22; boot
 * and pants are given here, while main keeps the default in feet. Its flower is one petal repeated
 * every 72 degrees around 8,-130, and the yellow centre uses the same point, so move both
 * together. In the scorpion the four legs take turns on two bones and differ by their rest angles.
 * The snake's head stacks hood, tongue, face and crown in that order, and the crown has to stay
 * after the face to sit on the brow.
 */
export const DESERT = {
  /** Wants a hug and has never got one. */
  cactus: creature({ face: { mood: 'calm', mouth: 'smile' } }, (face) => [
    ...feet(14, { boot: '#C8663B', pants: '#1B8A46' }, -22),
    on(
      'clawB',
      -32,
      -54,
      solid(
        line('M2 0H-24Q-34 0 -34 -12V-28', '#23A455', 20),
        needles([
          [-44, -20, -7, -4],
          [-34, -38, 0, -8],
          [-16, 10, 2, 7],
          [-14, -10, 0, -7],
        ]),
      ),
      { turn: -6 },
    ),
    on(
      'clawF',
      32,
      -60,
      solid(
        line('M-2 0H26Q36 0 36 -12V-32', '#2DB763', 20),
        needles([
          [46, -24, 7, -4],
          [36, -42, 0, -8],
          [18, 10, -2, 7],
          [16, -10, 0, -7],
        ]),
      ),
      { turn: 6 },
    ),
    on(
      'trunk',
      0,
      0,
      form(
        'M-36 -22Q-44 -126 0 -128Q44 -126 36 -22Q0 -8 -36 -22Z',
        '#2DB763',
        line('M-20 -120Q-28 -60 -22 -14M24 -120Q32 -60 24 -14M2 -126V-10', '#1B8A46', 4, 'opacity=".6"'),
      ) +
        needles([
          [-40, -100, -8, -3],
          [-42, -76, -9, 0],
          [-40, -40, -8, 3],
          [42, -96, 8, -3],
          [42, -38, 8, 3],
          [-20, -112, -3, -9],
          [26, -110, 5, -8],
          [-22, -34, -2, 6],
          [22, -32, 2, 6],
        ]) +
        look(face, 5, -78, 1.06, { iris: '#1B8A46', big: 1.15 }) +
        solid(
          [0, 72, 144, 216, 288]
            .map((a) => oval(0, -10, 7, 10, '#FF6FA5', `transform="translate(8 -130) rotate(${a})"`))
            .join('') + disc(8, -130, 6, '#FFC02E'),
        ) +
        solid(path('M0 -18C-14 -27 -9 -38 0 -31C9 -38 14 -27 0 -18Z', '#F2574A'), '', { border: 1.6 }),
    ),
  ]),
  /** The tail decides before the head does, and has a face of its own. */
  scorpion: inFull(
    creature({ face: { mood: 'calm', mouth: 'ow' } }, (face) => [
      on(
        'tail',
        -34,
        -34,
        solid(
          each(
            [
              [-18, -8, 15],
              [-32, -30, 14],
              [-34, -56, 13],
              [-22, -78, 12],
            ],
            (x, y, r) => disc(x, y, r, '#8A5844'),
          ) + path('M-22 -92Q-26 -116 4 -118Q34 -116 36 -92Q54 -84 52 -62Q42 -74 30 -74Q-6 -72 -22 -92Z', '#E8762B'),
          line('M-29 -20L-14 -20M-45 -42L-22 -42M-45 -66L-24 -68', '#5A3428', 3.5),
        ) + look({ mood: 'fierce', mouth: 'smirk' }, 8, -98, 0.5, { iris: '#FFC02E', blush: false, still: true }),
      ),
      ...(
        [
          [-30, 'legB', 26],
          [-14, 'legF', 14],
          [6, 'legB', -8],
          [22, 'legF', -20],
        ] as const
      ).map(([x, bone, rest]) => on(bone, x, -24, solid(line('M0 0Q-4 14 -4 22', '#5A3428', 7)), { turn: rest })),
      on(
        'clawB',
        30,
        -40,
        solid(
          line('M0 0L14 -20', '#8A5844', 9) +
            path('M10 -18Q-8 -50 20 -58Q14 -44 22 -40Q28 -50 34 -54Q46 -28 10 -18Z', '#8A5844'),
        ),
      ),
      on(
        'trunk',
        0,
        0,
        form(
          'M-50 -30Q-48 -62 0 -62Q50 -62 52 -34Q50 -12 0 -12Q-48 -12 -50 -30Z',
          '#A86A50',
          line('M-30 -64Q-38 -36 -30 -8', '#6E4537', 4) + oval(14, -12, 34, 14, '#E0AE90'),
        ) + look(face, 12, -42, 0.92, { iris: '#8A4B2A' }),
      ),
      on(
        'clawF',
        46,
        -28,
        solid(
          line('M0 0L16 -6', '#A86A50', 10) + path('M12 2Q10 -32 40 -30Q34 -20 40 -14Q48 -20 56 -20Q54 8 12 2Z', '#C07A5A'),
          oval(26, -18, 7, 4, '#fff', 'opacity=".3"'),
        ),
      ),
    ]),
  ),
  /** When she shows her tongue the dunes dance. */
  snake: creature({ face: { mood: 'fierce', mouth: 'fangs' }, size: 1.12 }, (face) => [
    on(
      'tail',
      -34,
      -14,
      solid(
        line('M0 0Q-30 2 -38 -22Q-42 -40 -30 -50', '#0FA05A', 13) +
          disc(-28, -56, 10, '#F2483C') +
          path('M-38 -50Q-28 -42 -18 -50L-22 -42H-34Z', GOLD),
        disc(-31, -59, 3, '#fff'),
      ),
    ),
    on(
      'trunk',
      0,
      0,
      solid(oval(0, -16, 56, 17, '#13B866'), line('M-46 -22Q0 -2 46 -22', '#F2E08A', 5, 'stroke-dasharray="7 7"')) +
        solid(oval(2, -34, 40, 15, '#18C872'), line('M-30 -40Q0 -24 34 -40', '#F2E08A', 5, 'stroke-dasharray="7 7"')),
    ),
    on(
      'head',
      4,
      -44,
      form(
        'M-18 0Q-14 -22 -26 -34Q-62 -54 -52 -96Q-36 -128 0 -128Q36 -128 52 -96Q62 -54 26 -34Q14 -22 18 0Q0 8 -18 0Z',
        '#13B866',
        path('M-12 4Q-8 -24 -22 -38Q0 -54 22 -38Q8 -24 12 4Z', '#F5EBA8') +
          line('M-12 -8H12M-12 -20H12M-18 -32H18', '#C9B860', 3) +
          [-40, 40].map((x) => disc(x, -76, 12, '#7A2A8C') + disc(x, -76, 7, '#FFC02E') + disc(x, -76, 3, '#7A2A8C')).join(''),
      ) +
        solid(
          path('M6 -58Q10 -46 6 -36L-2 -28M6 -36L14 -28', 'none', 'stroke="#F2305F" stroke-width="4" stroke-linecap="round"'),
        ) +
        form(
          'M-34 -84Q-36 -114 0 -116Q36 -114 34 -84Q26 -58 2 -56Q-26 -58 -34 -84Z',
          '#18D07A',
          oval(2, -58, 24, 10, '#BFF5B0'),
        ) +
        look(face, 3, -88, 0.9, { iris: '#C832A0' }) +
        line('M-28 -100l-8 -5M34 -100l8 -5', INK, 3) +
        solid(
          path('M-26 -112L-36 -142L-14 -128L2 -150L18 -128L40 -142L30 -112Q2 -122 -26 -112Z', GOLD) +
            disc(2, -150, 4, '#F2483C') +
            disc(-36, -142, 4, '#F2483C') +
            disc(40, -142, 4, '#F2483C'),
          disc(2, -124, 5, '#C832A0'),
        ) +
        solid(path('M-20 -22Q0 -8 20 -22L18 -12Q0 2 -18 -12Z', GOLD), disc(0, -11, 4, '#F2483C')),
    ),
  ]),
} satisfies Record<string, Figure>;
