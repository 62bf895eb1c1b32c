/*
 * Builds the swamp creeps as vector drawings, keyed by name for whoever looks up a figure. Two
 * routes lead there: a figure with an ordinary two-legged body hands a description to fighter,
 * which works out the limbs, while the odd shapes go through creature with a callback that lists
 * its limbs by hand. Each limb names a bone, a position and a drawing around its own origin, so it
 * can be turned at the joint. The face comes in as an argument, and eyes, mouth and jaw follow
 * from it.
 */
import { INK, solid } from '#content/art/draw/finish';
import { disc, group, line, oval, path, within } from '#content/art/draw/shapes';
import { arm } from '#content/art/figures/body/arms';
import { dress } from '#content/art/figures/body/Dress';
import { TRUNK } from '#content/art/figures/body/trades';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, holding, on } from '#content/art/figures/creature';
import { wing } from '#content/art/figures/creeps/shared';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, spots, twinkle } from '#content/art/figures/pieces';

/** Leaves its tail as a present when it can't win; this one has a bow already. */
const lizard = (face: Face) =>
  solid(path('M-40 -22L-60 -34L-48 -8L-64 -2L-48 12Z', '#F2B134')) +
  form(
    'M-46 -2Q-46 -44 4 -44Q40 -44 46 -14Q70 -4 68 18Q60 40 20 42Q-44 44 -46 -2Z',
    '#18C070',
    path('M-20 44Q20 16 80 14V60H-20Z', '#C8F5B0') +
      spots('#0C8A4E', [
        [-26, -22, 6],
        [-34, -4, 4],
        [-14, -34, 4],
      ]),
  ) +
  disc(58, 4, 2.4, INK) +
  look(face, 14, 0, 1.06, { iris: '#F2B134' }) +
  solid(
    path('M-48 -14Q0 -34 46 -18L48 -28Q0 -44 -46 -24Z', '#7A2A5A') +
      path('M-44 -22L-72 -30L-66 -18L-74 -8L-46 -14Z', '#7A2A5A'),
  );

/**
 * The satisfies check holds each entry to Figure while keeping the exact keys in the type. The
 * lizard's head is a function, so fighter can't take body colours from it and sets no portrait;
 * fur therefore repeats the green of the head by hand. Its resting weapon angle of 62 is meant
 * from the body: fighter subtracts the arm's default -36, giving the limb a turn of 98. In the
 * mosquito two of the three legs share the bone legF, so they move as one.
 */
export const SWAMP = {
  /** Says hello when you are nearly asleep, with a straw. */
  mosquito: creature({ face: { mood: 'happy', mouth: 'smile' }, flies: true }, (face) => [
    on('wingB', -14, -88, group(wing('#DDF2FF'), { scale: 1.25 }), { turn: 46 }),
    on('wingF', -18, -78, group(wing('#BFE2F7'), { scale: 1.2 }), { turn: 10 }),
    on(
      'tail',
      -10,
      -60,
      form(
        'M14 -14C-18 -20 -52 2 -62 40C-66 52 -54 54 -46 46C-26 46 4 30 20 8Z',
        ['#E2574A', '#B3303A'],
        line('M-2 -20L16 18M-22 -14L0 34M-42 2L-18 46M-60 22L-38 56', '#5A2A3A', 8),
      ),
    ),
    ...(
      [
        [-16, 'legB', 22],
        [0, 'legF', 2],
        [14, 'legF', -18],
      ] as const
    ).map(([x, bone, turn]) => on(bone, x, -50, solid(line('M0 0Q-22 10 -14 28L-22 50', '#5A2A3A', 4.5)), { turn })),
    on('trunk', 2, -62, solid(oval(0, 0, 19, 20, '#7A3F4E'), oval(-5, -8, 8, 4, '#fff', 'opacity="0.3"'))),
    on(
      'head',
      14,
      -92,
      // The straw is where others have a nose.
      solid(
        line('M20 14L48 22L74 62', '#fff', 10),
        path('M26 16L34 18M44 21L49 23L52 28M57 35L62 43M67 51L71 57', 'none', 'stroke="#E8302F" stroke-width="10"'),
      ) +
        form(SKULLS.round, '#A85A62', oval(4, 30, 30, 16, '#E3A89E')) +
        look(face, 8, -2, 1.2, { iris: '#FFC02E', blush: false }) +
        solid(
          path('M-46 -16Q-40 -58 8 -56Q42 -54 46 -18Q0 -36 -46 -16Z', '#3D5FB0') +
            path('M-38 -36Q-78 -54 -84 -8Q-64 -24 -44 -20Z', '#3D5FB0') +
            disc(-84, -2, 10, '#FFF3D9') +
            path('M-50 -10Q0 -34 50 -12V-24Q0 -46 -50 -22Z', '#FFF3D9'),
          twinkle(-4, -46, 6, '#FFE98A') + twinkle(22, -44, 4, '#FFE98A') + twinkle(-58, -28, 4, '#FFE98A'),
        ),
      { scale: 0.8 },
    ),
  ]),
  lizard: fighter({
    face: { mood: 'wink', mouth: 'smirk' },
    rest: { weapon: 62 },
    trade: 'assassin',
    main: '#7A2A5A',
    trim: '#F2B134',
    fur: '#18C070',
    pants: '#4A2040',
    boot: '#3E3A4A',
    weapon: 'gift',
    tail: 'stump',
    head: lizard,
  }),
  /** Serves with a smile, never refunds. */
  crocodile: creature({ face: { mood: 'happy', mouth: 'grin' }, size: 1.2 }, (face) => {
    // Degrees by which the lower jaw turns open for the current mouth: a shout gives 26, and the
    // resting grin isn't in the table and falls to 11. It has to be ?? and not ||, or the 0 of a
    // flat mouth would also become 11 and the jaw would never shut.
    const jaw = { shout: 26, ow: 14, flat: 0 }[face.mouth] ?? 11;
    // Five triangular teeth, each 10 wide and set 12 apart, which leaves gaps of 2. A negative up
    // makes them point upwards: row(20, 5, -10) starts teeth at x 20, 32, 44, 56 and 68 for the
    // lower jaw. gilded is an index counted from 0, so 3 in the upper row colours the fourth
    // tooth, at x 54; left out, it matches no index and the whole row stays white.
    const row = (from: number, y: number, up: number, gilded?: number) =>
      Array.from({ length: 5 }, (_, i) =>
        path(
          `M${from + i * 12} ${y}l5 ${up}l5 ${-up}Z`,
          i === gilded ? '#FFC02E' : '#fff',
          `stroke="${INK}" stroke-width="1.4"`,
        ),
      ).join('');
    // One outfit for both arms and the feet, so they match. The trunk below is drawn by hand and
    // doesn't read it: its green and its dark red repeat fur and main as literals, and a change of
    // either colour has to be made in both places.
    const clothes = dress({
      trade: 'warrior',
      main: '#8C2F39',
      trim: '#FFF3DF',
      fur: '#14B866',
      sleeve: '#fff',
      pants: '#3A3344',
      boot: '#2A2030',
    });
    // The order runs from back to front, so the tail and the rear arm come first and the arm with
    // the hook last. The bow tie is a limb of its own because the trunk is stretched by 1.45 in
    // width and would pull it wide too. Inside the head the lower jaw and its teeth go before the
    // skull, which covers the hinge; the upper teeth come after it, outside the turning group, and
    // so stay still while the jaw opens.
    return [
      on(
        'tail',
        -16,
        -36,
        solid(
          path('M0 -18Q-40 -14 -58 14Q-72 34 -96 24Q-82 56 -46 42Q-20 34 6 12Z', '#14B866') +
            path('M-18 -17l-8 -12l-8 18ZM-38 -6l-13 -9l-2 19ZM-54 10l-14 -4l3 16Z', '#0C8A4E'),
        ),
      ),
      on('armB', -30, -62, arm(clothes), { turn: 24 }),
      ...feet(17, clothes),
      on(
        'trunk',
        0,
        -25,
        solid(
          path(TRUNK, '#14B866'),
          within(
            TRUNK,
            path('M-11 -50H11L8 12H-8Z', '#F4FFD8') +
              path('M-12 -50L-5 -8L-8 12H-30V-50ZM12 -50L5 -8L8 12H30V-50Z', '#8C2F39') +
              disc(-13, -18, 2.6, GOLD) +
              disc(-13, -6, 2.6, GOLD),
          ),
        ),
        { scaleX: 1.45 },
      ),
      on('trunk', 0, -66, solid(path('M0 0L-20 -10V12ZM0 0L20 -10V12Z', '#F2B134') + disc(0, 0, 6, '#D98A12'))),
      on(
        'head',
        0,
        -98,
        acting(
          'mouth',
          group(solid(path('M-16 0Q30 -4 74 4Q80 18 62 22Q10 28 -22 18Z', '#0FA05A')) + row(20, 5, -10), { y: 12, turn: jaw }),
        ) +
          form(
            'M-46 4Q-54 -44 -12 -50Q14 -52 24 -34Q66 -34 88 -16Q96 4 78 12Q20 12 -12 26Q-42 26 -46 4Z',
            '#14B866',
            path('M-16 30Q20 4 100 6V30Z', '#BFF0A0') +
              spots('#0C8A4E', [
                [44, -24, 5, 3],
                [58, -20, 4, 3],
                [-34, -18, 6],
              ]),
          ) +
          row(18, 11, 10, 3) +
          solid(oval(80, -20, 9, 7, '#14B866'), disc(82, -21, 2.6, INK)) +
          look(face, 0, -26, 1, { mouth: false, blush: false, iris: '#F2B134' }) +
          solid(
            path('M-38 -40Q-36 -74 2 -74Q26 -72 26 -48Q-6 -60 -38 -40Z', '#3A3344') +
              path('M-50 -36Q-6 -66 40 -44Q36 -36 30 -38Q-6 -54 -44 -30Z', '#2A2030'),
            line('M-34 -46Q-4 -62 24 -50', '#E8413C', 5),
          ),
        { scale: 0.92 },
      ),
      ...holding('hook', on('armF', 32, -62, arm(clothes), { turn: -36 }), 70),
    ];
  }),
} satisfies Record<string, Figure>;
