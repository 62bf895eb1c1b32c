/*
 * Draws an onion, an eggplant and a troll as SVG markup. The two vegetables are creatures: their
 * trunk carries the face, and stub arms and feet are added as separate parts on their own bones.
 * The troll is a fighter, with a head function of its own and a bridge supplied through behind.
 * Within a part, the face from look is followed by whatever has to lie over it, such as tears, a
 * leaf cap or a big nose, so those terms must stay after it. The troll's head also reads
 * face.mouth itself: shout gives an open shape, and all other mouths share one closed line.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, line, oval, path } from '#content/art/draw/shapes';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form, inked, spots } from '#content/art/figures/pieces';

/** Three questions for who crosses his bridge, which he wears in case someone comes. */
const troll = (face: Face) =>
  solid(
    path('M-44 -6L-78 -22Q-70 12 -44 16ZM44 -6L78 -22Q70 12 44 16Z', '#58B13C') +
      path('M-16 -38Q-34 -72 -22 -84Q-12 -62 -6 -66Q-4 -92 14 -96Q10 -72 18 -66Q30 -80 42 -76Q28 -58 20 -36Z', '#E8762B'),
  ) +
  form(
    'M0 -44C36 -44 50 -20 52 4C58 28 40 48 0 48C-40 48 -58 28 -52 4C-50 -20 -36 -44 0 -44Z',
    '#6CC44A',
    oval(0, 46, 44, 18, '#8FDB6A') +
      spots('#3F9A34', [
        [-36, -16, 5],
        [-28, -26, 3],
        [38, 20, 4],
      ]),
  ) +
  look(face, 5, -4, 1, { mouth: false, iris: '#E8762B', blush: false }) +
  line(`M-26 -20H34`, '#8A3F1A', 7) +
  solid(path('M-8 0Q-24 24 0 28Q30 30 26 12Q22 2 12 -2Z', '#4FA83A'), oval(-2, 12, 5, 4, '#fff', 'opacity=".4"')) +
  acting('mouth', inked(face.mouth === 'shout' ? 'M-24 34Q4 26 32 34Q28 46 4 46Q-20 46 -24 34Z' : 'M-26 34Q4 40 32 33', 3.2)) +
  solid(path('M-18 36L-15 18L-6 37ZM20 37L26 18L31 35Z', '#FFF6E0'), '', { border: 1.8 });

/**
 * The onion's leaves are mounted at -104 and reach down to -96, below the top of the body near
 * -108, so no gap opens between the two. Its handkerchief is joined to the stub inside one armF
 * part and therefore turns with the arm, while the eggplant gets its item through holding, which
 * gives a list to spread. The tears are fixed shapes placed to suit the face at 7 -46: if look
 * moves, they have to move too. The same goes for the eggplant, whose cap, strap and camera are
 * drawn after its face.
 */
export const GARDEN = {
  /** Whoever hits him weeps in the end. */
  onion: creature({ face: { mood: 'closed', mouth: 'wave' } }, (face) => [
    on('armB', -44, -46, stub('#F2D9B0', 14, 9), { turn: 50 }),
    ...feet(14, { boot: '#6B8A3A', pants: '#F2D9B0' }, -18, 0.8),
    on(
      'trail',
      0,
      -104,
      solid(
        path('M-6 6Q-30 -14 -26 -40Q-12 -34 -4 -12Q-8 -40 8 -56Q16 -38 8 -12Q18 -30 34 -30Q32 -8 8 8Z', '#6FBF4A'),
        line('M-18 -26Q-10 -12 -2 0M6 -40Q4 -18 4 0', '#3F8A34', 3),
      ),
    ),
    on(
      'trunk',
      0,
      0,
      form(
        'M-8 -108Q0 -114 10 -108Q16 -92 40 -78Q60 -62 56 -38Q48 -8 2 -8Q-50 -8 -56 -40Q-58 -66 -34 -80Q-14 -92 -8 -108Z',
        '#E9A25A',
        line('M-4 -108Q-44 -66 -32 -8M8 -108Q50 -66 36 -8M2 -106V-88', '#B9702F', 3.4, 'opacity=".7"') +
          oval(4, -34, 44, 34, '#FFE9C4') +
          oval(-24, -72, 9, 16, '#fff', 'opacity=".4" transform="rotate(40 -24 -72)"'),
      ) +
        look(face, 7, -46, 1.02, { iris: '#6B8A3A' }) +
        solid(path('M-22 -36Q-34 -20 -26 -14Q-16 -14 -22 -36ZM34 -36Q24 -18 32 -12Q42 -14 34 -36Z', '#8FDCFF'), '', {
          border: 1.8,
        }),
    ),
    on(
      'armF',
      46,
      -44,
      stub('#F2D9B0', 14, 9) +
        solid(path('M-14 14L12 10L20 34L6 30L-4 40L-16 32Z', '#fff'), line('M-8 20L8 18M-8 28L10 26', '#F2A3C0', 2.6)),
      { turn: -50 },
    ),
  ]),
  /** Say his name when you take a picture. */
  eggplant: creature({ face: { mood: 'happy', mouth: 'grin' } }, (face) => [
    on('armB', -34, -50, stub('#7B45B0', 14, 10), { turn: 40 }),
    ...feet(14, { boot: '#4A2A6A', pants: '#9A62D0' }, -22, 0.9),
    on(
      'trunk',
      0,
      0,
      form(
        'M-26 -104Q0 -124 28 -104Q34 -74 44 -48Q48 -12 2 -12Q-46 -12 -44 -46Q-36 -74 -26 -104Z',
        '#8C50C8',
        oval(-22, -70, 8, 26, '#fff', 'opacity=".35" transform="rotate(14 -22 -70)"') + oval(6, -14, 36, 12, '#6A3496'),
      ) +
        look(face, 8, -66, 0.96, { iris: '#4FA34B' }) +
        solid(
          path('M-36 -92Q-34 -122 0 -124Q36 -122 38 -92L24 -102L14 -86L2 -102L-10 -86L-20 -102Z', '#4FA34B') +
            path('M-6 -120Q-10 -136 -20 -142L-6 -148Q8 -138 8 -120Z', '#3F8A34'),
          oval(-14, -112, 10, 4, '#fff', 'opacity=".4"'),
        ) +
        line('M-30 -58Q-10 -28 6 -30M36 -58Q28 -36 10 -30', '#2A1F3A', 4) +
        solid(
          box(-12, -36, 34, 22, 5, '#3A3344') + box(-4, -41, 12, 7, 2, '#3A3344'),
          disc(5, -25, 8, '#8FDCFF') + disc(3, -27, 3, '#fff') + disc(17, -31, 2, '#F2483C'),
        ),
    ),
    ...holding('spear', on('armF', 38, -52, stub('#7B45B0', 14, 10), { turn: -46 })),
  ]),
  troll: fighter({
    face: { mood: 'keen', mouth: 'flat' },
    size: 1.22,
    trade: 'warrior',
    main: '#7A5230',
    trim: '#D9A66A',
    fur: '#6CC44A',
    pants: '#5A3A24',
    boot: '#58B13C',
    weapon: 'plunger',
    girth: 1.4,
    head: troll,
    headSize: 0.98,
    // Six blocks stand along the top, each 16 wide and centred on its x, so -90 covers -98 to -82,
    // and neighbours on one side are 10 apart. Nothing stands between -30 and 30, which leaves
    // room for the head. The long slab is painted after them and hides their lower ends, since
    // they reach down to -50 while it starts at -56. The plants are a separate solid added last,
    // so they hang over the stone.
    behind: () =>
      solid(
        path('M-96 -52H96V-34Q66 -32 62 6H46Q40 -26 0 -28Q-40 -26 -46 6H-62Q-66 -32 -96 -34Z', '#A9A3B5') +
          [-90, -64, -38, 38, 64, 90].map((x) => box(x - 8, -70, 16, 20, 3, '#BDB7CB')).join('') +
          box(-100, -56, 200, 10, 3, '#C9C4D6'),
        line('M-82 -46V-36M-60 -46V-30M60 -46V-30M82 -46V-36M-60 -16H-46M60 -16H46', '#7F7890', 3.4),
      ) + solid(path('M-92 -38Q-98 -14 -86 -6Q-80 -20 -82 -36ZM78 -36Q76 -18 88 -12Q94 -24 90 -38Z', '#5FB04A')),
  }),
} satisfies Record<string, Figure>;
