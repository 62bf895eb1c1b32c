/*
 * Draws a honeybee, an ant and a beetle as SVG markup. The bee and the ant are creatures made of
 * parts on bones, and the beetle is a fighter with its own head function. The tent is a constant
 * because it doesn't depend on the face, and the ant uses it twice: on its back and in its
 * portrait. The ant's head is a function for the same double use, so a change to either shows up
 * in both pictures.
 */
import { solid } from '#content/art/draw/finish';
import { disc, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD, STEEL } from '#content/art/figures/colors';
import { creature, holding, on, stub } from '#content/art/figures/creature';
import { wing } from '#content/art/figures/creeps/shared';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, pair } from '#content/art/figures/pieces';

/** The armour grew on him, which makes washing easy. */
const beetle = (face: Face) =>
  solid(
    line('M0 -34Q-6 -72 26 -80M26 -80Q44 -82 56 -72M26 -80Q38 -88 38 -104', '#C87A1A', 14),
    line('M-3 -42Q-4 -70 24 -84M28 -86Q34 -92 35 -102', '#FFE08A', 4),
  ) +
  solid(path('M-14 -34Q0 -52 16 -34Z', '#8A4E1A')) +
  form(
    SKULLS.round,
    '#0FA06A',
    path('M-60 -50H60V-14Q0 -34 -60 -14Z', '#0A6E4C') +
      oval(0, 30, 32, 16, '#8FE3B8') +
      oval(-18, -34, 22, 6, '#fff', 'opacity=".4"'),
  ) +
  look(face, 5, 4, 1.08, { iris: '#FFC02E', blush: false }) +
  solid(
    path('M-14 16Q4 8 8 18Q12 8 34 14Q42 22 50 12Q48 30 26 28Q14 28 8 22Q0 28 -12 28Q-30 30 -34 12Q-26 22 -14 16Z', '#FFF3DF'),
  );

/** Yours, as a rule. */
const TENT = solid(
  path('M-64 14L-14 -58L48 -52L66 14Z', '#F2574A') +
    path('M-64 14L-14 -58L22 14Z', '#FF8A5C') +
    line('M-14 -58V-72', '#8A5634', 5) +
    path('M-14 -72L8 -66L-14 -60Z', '#FFC02E'),
  path('M-30 14L-16 -22L4 14Z', '#5A2436') +
    path('M-16 -22L4 14H12Z', '#FFE3B0') +
    line('M22 14L-14 -58M34 -50L50 12', '#FFE3B0', 4),
);

/**
 * Antennae come before the skull so that their roots disappear behind it, and the mandibles come
 * last so that they lie over the face. It is drawn at full size here; the figure shrinks it to
 * 0.78, while the portrait takes it as it is.
 */
const antHead = (face: Face) =>
  pair(solid(line('M0 0Q20 -26 36 -14L46 6', '#3F3570', 7) + disc(46, 8, 7, '#F2B134')), 30, -26) +
  form(SKULLS.round, '#7567B8', oval(0, 26, 36, 16, '#A79BDD')) +
  look(face, 5, 2, 1.05, { iris: '#F2B134' }) +
  pair(solid(path('M-4 -8Q26 -2 20 24Q14 34 0 34Q8 20 -10 8Z', '#F2B134')), 28, 30);

/**
 * The ant's claws are drawn to fit the tent. From their joints at -12 -44 and 34 -40 they end at
 * -52 -106 and 60 -106, just inside the tent's edges, which at that height are near -54 and 62.
 * Move the tent or a claw and the grip is lost. The four legs alternate between legB and legF, so
 * neighbours hang on different bones. as const keeps those names as literals instead of plain
 * strings.
 */
export const HONEY_WOOD = {
  /** On duty as soon as it smells honey: the fur hat of a guard and a sting that aims. */
  honeybee: creature({ face: { mood: 'keen', mouth: 'flat' }, flies: true }, (face) => [
    on('wingB', -18, -74, wing(), { turn: 26 }),
    on('wingF', -22, -66, wing('#CDE9FA'), { turn: -8 }),
    on('armB', -8, -48, stub('#4A2436', 12, 8), { turn: 30 }),
    on(
      'tail',
      -4,
      -40,
      solid(path('M-2 20L12 46L18 18Z', STEEL)) +
        form('M-28 -24Q-36 22 6 30Q38 22 30 -24Z', '#FFC02E', line('M-34 -4Q0 8 36 -6M-30 14Q4 26 34 12', '#4A2436', 9)),
    ),
    on(
      'head',
      8,
      -84,
      form(SKULLS.round, '#FFC02E', path('M-60 20Q-30 4 0 20Q30 4 60 20V60H-60Z', '#FFE9A8')) +
        look(face, 6, 2, 1.05, { iris: '#8A4B2A' }) +
        solid(
          path('M-32 -22Q-42 -84 2 -86Q44 -84 34 -22Q0 -34 -32 -22Z', '#33264A'),
          oval(-12, -66, 12, 7, '#fff', 'opacity=".16"'),
        ) +
        solid(line('M-30 -22Q-36 14 -8 36M34 -22Q40 14 14 36', '#F2B134', 3)),
      { scale: 0.8 },
    ),
    ...holding('trumpet', on('armF', 20, -48, stub('#4A2436', 14, 8), { turn: -50 }), 68),
  ]),
  /** Carries everything, your tent included. You may still be in it. */
  ant: {
    ...creature({ face: { mood: 'keen', mouth: 'smirk' } }, (face) => [
      on(
        'tail',
        -14,
        -34,
        solid(
          oval(-30, -2, 32, 25, '#5B4E96'),
          oval(-38, -12, 15, 8, '#fff', 'opacity=".28"') + line('M-14 -22Q-22 0 -12 20M-34 -26Q-42 0 -32 22', '#3F3570', 4),
        ),
      ),
      ...(
        [
          [-20, 'legB'],
          [-4, 'legF'],
          [12, 'legB'],
          [26, 'legF'],
        ] as const
      ).map(([x, bone]) => on(bone, x, -26, solid(line('M0 0Q8 8 2 22H10', '#3F3570', 7)))),
      on('trunk', 6, -36, solid(oval(0, 0, 20, 19, '#5B4E96'))),
      on('clawB', -12, -44, solid(line('M0 0Q-34 -14 -40 -62', '#3F3570', 7))),
      on('trail', 0, -106, TENT),
      on('clawF', 34, -40, solid(line('M0 0Q32 -16 26 -66', '#3F3570', 7))),
      on('head', 16, -60, antHead(face), { scale: 0.78 }),
    ]),
    // Stands after the spread, so it wins over a portrait that creature might have set. Shrunk to
    // 0.92 and raised by 46, the tent reaches from about -112 to -33, and the head, added later,
    // covers its lower part. Passing the face on lets the portrait show the same expression as the
    // figure.
    portrait: (face) => group(TENT, { y: -46, scale: 0.92 }) + antHead(face),
  },
  beetle: fighter({
    face: { mood: 'fierce', mouth: 'flat' },
    size: 1.14,
    trade: 'tank',
    main: '#A8242A',
    trim: '#FFD76A',
    fur: '#0A6E4C',
    sleeve: '#0FA06A',
    boot: '#2A3F3A',
    girth: 1.3,
    head: beetle,
    weapon: 'shell',
    // Not mirrored: the shell runs from about -62 to 10 and so lies mostly on the left, behind the
    // body.
    behind: () =>
      solid(
        path('M-6 -58Q-66 -50 -62 6Q-52 26 -22 16Q0 4 10 -40Z', ['#3FD89A', '#0FA06A', '#0A6E4C']),
        line('M-46 -36Q-54 -14 -46 8M-28 -46Q-36 -10 -26 12', '#0A5A3E', 4) +
          oval(-34, -36, 8, 14, '#fff', 'opacity=".35" transform="rotate(30 -34 -36)"'),
      ),
    // One shoulder plate for each x, with all points counted from it. For x = -30 the dome spans
    // -45 to -15 and peaks at -46, halfway to its control point at -56. The three fringes start at
    // -34, inside the dome's edge at -36, with the middle one 2 longer.
    before: () =>
      [-30, 30]
        .map((x) =>
          solid(
            path(`M${x - 15} -36Q${x} -56 ${x + 15} -36Z`, GOLD) +
              line(`M${x - 10} -34v9M${x} -34v11M${x + 10} -34v9`, '#FFC02E', 5),
          ),
        )
        .join(''),
  }),
} satisfies Record<string, Figure>;
