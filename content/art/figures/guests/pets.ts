/*
 * Defines animal figures, each a shared animal head with a hat added and a fighter's body below.
 * The hats are strings built once, when the module loads, in the coordinates of the head, so one
 * hat can serve several animals. pet joins the two: it reads the coat from HEADS, fills in
 * defaults and hands fighter a head function that redraws the face for the Face it gets and
 * appends the unchanged hat.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import type { Face } from '#content/art/figures/Face';
import { type Fighter, fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { flower, spots, twinkle } from '#content/art/figures/pieces';

/**
 * The lower edge rises from y -14 at the sides to -25 in the middle, which leaves the face free.
 * The knot at the left is part of the same first layer as the cloth; the dots go on top.
 */
const KERCHIEF = solid(
  path('M-50 -14Q-48 -54 0 -56Q48 -54 50 -14Q0 -36 -50 -14Z', '#5C8BD6') +
    path('M-44 -22L-68 -28L-62 -14L-68 -2L-46 -10Z', '#5C8BD6'),
  spots('#fff', [
    [-24, -36, 4],
    [0, -46, 4],
    [24, -36, 4],
    [-10, -32, 3],
    [12, -32, 3],
  ]),
);

const STRAW = solid(
  oval(0, -34, 64, 14, '#F2D27A') + path('M-32 -36Q-32 -68 0 -68Q32 -68 32 -36Z', '#F2D27A'),
  line('M-32 -42Q0 -34 32 -42', '#E8413C', 7) + line('M-50 -32Q0 -20 50 -32', '#C99A3A', 2.6),
);

/**
 * The band is the last shape of its layer and hides the lower ends of the three puffs, which reach
 * down to y -43 and -50 while the band runs from -58 to -32.
 */
const TOQUE = solid(
  disc(-22, -62, 19, '#fff') + disc(22, -62, 19, '#fff') + disc(0, -72, 22, '#fff') + box(-30, -58, 60, 26, 6, '#fff'),
  line('M-12 -54V-42M12 -54V-42', '#C9D4E8', 3),
);

const HELMET = solid(
  path('M-46 -22Q-46 -64 2 -64Q48 -64 48 -22Z', '#FFC02E') +
    box(-8, -68, 18, 44, 6, '#FFD76A') +
    path('M-54 -26H64Q66 -14 54 -16H-50Q-58 -18 -54 -26Z', '#FFC02E'),
  oval(-24, -48, 8, 5, '#fff', 'opacity=".6"'),
);

/**
 * Each glass has radius 8 inside a gold disc of radius 13, which leaves a rim 5 wide.
 */
const GOGGLES = solid(
  path('M-52 -14Q-52 -54 0 -56Q52 -54 52 -14Q0 -34 -52 -14Z', '#8A5634') + disc(-16, -36, 13, GOLD) + disc(20, -36, 13, GOLD),
  disc(-16, -36, 8, '#8FDCFF') + disc(20, -36, 8, '#8FDCFF') + disc(-18, -39, 3, '#fff') + disc(18, -39, 3, '#fff'),
);

/**
 * One petal, 8 above the centre, is turned in steps of 72 degrees. The turning goes around (0, 0),
 * so the flower is drawn there first and moved to its place only by the outer group.
 */
const FLOWER = group(
  solid(
    [0, 72, 144, 216, 288].map((a) => oval(0, -8, 6.5, 9, '#F2483C', `transform="rotate(${a})"`)).join('') +
      disc(0, 0, 5, '#FFC02E'),
  ),
  { x: -34, y: -30 },
);

/**
 * The outer arc has radius 25, the way back has radius 20 and runs in the other direction; what
 * stays between them is the sickle.
 */
const MOON = group(solid(path('M8 -24A25 25 0 1 0 24 10A20 20 0 1 1 8 -24Z', GOLD)) + twinkle(14, -6, 7, '#FFF9C8'), {
  x: -36,
  y: -28,
  scale: 0.9,
});

/**
 * The height follows from the distance to the middle: x 0 gives -34 - 12 = -46, x 40 gives -34, so
 * the flowers form an arch. Colours alternate by index, beginning and ending with pink.
 */
const WREATH = solid(
  [-40, -22, 0, 22, 40]
    .map((x, i) => flower(x, -34 - (40 - Math.abs(x)) * 0.3, 1.2, i % 2 ? '#FFD24A' : '#FF6FA5', '#fff'))
    .join(''),
  '',
  { border: 2 },
);

const TRAY = solid(
  path('M-30 -40H-62V10H-24Z', '#C8453B') + box(-66, -46, 42, 9, 3, '#8C2F39'),
  line('M-62 -22H-28M-62 -4H-28', '#8C2F39', 3) + disc(-46, -13, 5, '#FFC02E'),
);

/** An animal of the house with something on its head. */
function pet(
  animal: keyof typeof HEADS,
  hat: string,
  look: Omit<Fighter, 'head' | 'trade' | 'face'> & Partial<Fighter>,
): Figure {
  // The body gets the same two colours as the head, so both match without being told twice.
  const { fur, light } = HEADS[animal];
  // An entry's own face replaces this one as a whole; mood and mouth aren't merged.
  const face: Face = { mood: 'happy', mouth: 'grin' };
  // The order counts. What stands before the spread is a default that an entry may override; head
  // stands after it and can't be replaced. A fur given in look would change the body alone, since
  // the head takes its coat from HEADS.
  return fighter({ trade: 'helper', face, fur, light, ...look, head: (now) => head(HEADS[animal], now) + hat });
}

export const PETS = {
  QJ_01: pet('dog', KERCHIEF, { main: '#5C8BD6', weapon: 'broom' }),
  QJ_02: pet('kitty', STRAW, { main: '#4FA34B', weapon: 'can', tail: 'thin', face: { mood: 'calm', mouth: 'cat' } }),
  QJ_03: pet('pig', TOQUE, { main: '#E5A823', weapon: 'pan' }),
  QJ_04: pet('bear', HELMET, {
    trade: 'warrior',
    main: '#C8453B',
    pants: '#3D5F9A',
    weapon: 'hammer',
    grip: 0.8,
    face: { mood: 'keen', mouth: 'grin' },
  }),
  QJ_05: pet('lop', FLOWER, { main: '#7C5BD6', weapon: 'carrot', tail: 'ball', face: { mood: 'wink', mouth: 'cat' } }),
  /** Drifts across the sky on its balloons. */
  ZZ_skin_02: pet('pig', GOGGLES, {
    trade: 'warrior',
    main: '#E2483D',
    trim: '#FFC02E',
    pants: '#7A4A2A',
    scarf: '#FFF3DF',
    trail: 'scarf',
    weapon: 'balloons',
  }),
  YDN_skin_01: pet('rabbit', MOON, {
    trade: 'mage',
    main: '#D9304A',
    trim: '#FFE3B0',
    cape: '#7A2A8C',
    trail: 'cape',
    weapon: 'lantern',
  }),
  /** Carries sweet dumplings to the feast, and walks back without them. */
  fwy_z_01: pet('rabbit', WREATH, {
    main: '#C8303F',
    trim: '#FFD24A',
    trade: 'mage',
    weapon: 'sweets',
    tail: 'ball',
    rest: { armF: -56, weapon: 4 },
  }),
  fwy_b_01: pet('lop', KERCHIEF, {
    main: '#2F7FB5',
    tail: 'ball',
    behind: () => TRAY,
    face: { mood: 'closed', mouth: 'grin' },
  }),
} satisfies Record<string, Figure>;
