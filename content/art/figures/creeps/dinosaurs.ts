/*
 * Draws three figures through creature, with expressions reaching further than look: the dodo's
 * lower beak and the t-rex's jaw are separate shapes chosen from face.mouth. The worm replaces the
 * usual portrait with a head of its own. Shapes used more than once, such as the drill, the rings,
 * the soil and the shoe, are built once as text or as a small function and then placed by limbs or
 * by group. The text is joined from back to front, and each limb is drawn around its own joint.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import { STEEL } from '#content/art/figures/colors';
import { creature, on } from '#content/art/figures/creature';
import { acting, type Face } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { HELD } from '#content/art/figures/held/held';
import { look } from '#content/art/figures/look';
import { form, spots } from '#content/art/figures/pieces';

/**
 * A finished string, built once when the module loads. The portrait uses it at full size and the
 * worm's head at 0.84, so a change here shows in both. The collar is added last and covers the
 * wide end of the drill.
 */
const DRILL =
  solid(
    path('M-44 -26Q0 -44 44 -26L8 -104Q0 -112 -8 -104Z', STEEL),
    line('M-44 -34Q4 -28 38 -52M-32 -56Q4 -50 28 -72M-22 -76Q2 -72 18 -90', '#4A5F8C', 6),
  ) + solid(path('M-50 -20Q0 -46 50 -20V-32Q0 -58 -50 -32Z', '#FFC02E'));

/** Just through the ground, drill first. */
const drillHead = (face: Face) =>
  form(
    'M-40 62Q-34 34 -46 6Q-52 -40 0 -42Q52 -40 46 6Q36 34 42 62Z',
    '#FF9AA8',
    line('M-50 34Q0 50 50 34M-50 50Q0 66 50 50', '#D9607A', 4),
  ) +
  look(face, 5, 2, 1.12, { iris: '#A8442A' }) +
  DRILL +
  solid(
    path('M-76 72Q-72 50 -54 54Q-44 38 -28 52Q-8 44 4 56Q22 42 36 52Q52 40 60 56Q74 54 78 72Z', '#8A5634') +
      disc(-66, 28, 8, '#8A5634') +
      disc(68, 22, 9, '#8A5634') +
      disc(58, 2, 5, '#8A5634'),
    oval(-40, 60, 7, 4, '#5F371C') + oval(30, 62, 8, 4, '#5F371C'),
  );

/**
 * The worm is spread out of creature and then given its portrait, which creature itself does not
 * set. The dodo and the t-rex switch off look's mouth because they draw their own. For the dodo a
 * flat mouth means an empty string, so the lower beak appears only with the other expressions. Its
 * sign is part of the clawB body instead of going through holding, so it turns with that wing as
 * one piece.
 */
export const DINOSAURS = {
  /** Heard that he is extinct and begs to differ, in writing. */
  dodo: creature({ face: { mood: 'keen', mouth: 'flat' } }, (face) => [
    on(
      'clawB',
      -26,
      -58,
      solid(line('M0 0Q-16 -4 -20 -16', '#7C8AA6', 9)) + group(HELD.protest(), { x: -20, y: -18, turn: -14 }),
    ),
    on(
      'tail',
      -40,
      -46,
      solid(
        each(
          [
            [-10, -8],
            [-18, 4],
            [-6, 10],
          ],
          (x, y) => disc(x, y, 11, '#E4E8F0'),
        ),
      ),
    ),
    ...[-12, 14].map((x, i) =>
      on(
        i ? 'legF' : 'legB',
        x,
        -20,
        solid(line('M0 0V14', '#FFB02E', 7) + path('M-8 18Q2 8 8 12L20 15L16 21H-8Z', '#FFB02E')),
      ),
    ),
    on(
      'trunk',
      0,
      0,
      form('M-46 -50Q-44 -78 -4 -78Q44 -78 44 -44Q42 -14 0 -14Q-44 -14 -46 -50Z', '#9AA6BC', oval(8, -20, 36, 22, '#DCE3EE')),
    ),
    on(
      'head',
      12,
      -88,
      form('M-36 8Q-40 -34 0 -36Q36 -36 38 4Q36 34 2 34Q-32 34 -36 8Z', '#AEB9CC', oval(10, 4, 32, 26, '#E9EEF6')) +
        look(face, 6, -2, 0.92, { mouth: false, iris: '#E8762B' }) +
        solid(
          path('M8 -2Q44 -14 62 10Q66 30 50 34Q50 22 40 20Q22 22 8 16Z', '#FFC04A'),
          path('M50 2Q66 10 62 26Q54 36 48 33Q52 18 44 12Z', '#7A4A36') + disc(28, 3, 2, INK),
        ) +
        acting('mouth', face.mouth === 'flat' ? '' : solid(path('M12 18Q26 24 40 20L36 30Q20 32 12 18Z', '#E8762B'))) +
        solid(path('M-10 -32Q-24 -50 -10 -56Q-6 -46 0 -46Q0 -60 14 -58Q8 -48 12 -34Z', '#7C8AA6')),
    ),
    on(
      'clawF',
      16,
      -54,
      solid(path('M-16 -8Q12 -16 20 6Q10 26 -6 24Q-20 14 -16 -8Z', '#7C8AA6'), line('M-6 16L0 6M2 18L8 8', '#5F6C88', 3)) +
        solid(
          oval(24, 12, 11, 14, '#FFF8EA', 'transform="rotate(20 24 12)"'),
          spots('#8FC7E8', [
            [20, 8, 2.4],
            [28, 16, 2],
            [25, 4, 1.8],
          ]),
        ),
      { turn: -10 },
    ),
  ]),
  /** Which end is the head? Win first, then he tells. */
  worm: {
    ...creature({ face: { mood: 'wink', mouth: 'smile' } }, (face) => {
      // Four curves in one path; each has its own M, so joining them with nothing between is
      // enough. For y -14 the curve has its control point at -2 and sags by 6 in the middle. They
      // run from -40 to 40, wider than either body, so both ends of the worm can use the same
      // rings.
      const rings = line([-14, -32, -50, -68].map((y) => `M-40 ${y}Q0 ${y + 12} 40 ${y}`).join(''), '#E07A88', 3.4);
      // A heap 76 wide, with its crumbs placed relative to x so that they move along. The calls
      // with -38 and 36 cover -76 to 0 and -2 to 74, which overlap by 2 and leave no gap in the
      // ground.
      const soil = (x: number) =>
        solid(
          path(
            `M${x - 38} 2Q${x - 34} -12 ${x - 22} -10Q${x - 10} -20 ${x} -12Q${x + 14} -20 ${x + 22} -9Q${x + 36} -10 ${x + 38} 2Z`,
            '#8A5634',
          ),
          spots('#5F371C', [
            [x - 20, -3, 4, 2.4],
            [x + 8, -6, 4, 2.4],
            [x + 24, -2, 3, 2],
          ]),
        );
      // Two bodies stand at -38 and 34, close to the centres of the two heaps. The one on the tail
      // has a fixed calm face and a hat, and only the one on the head follows the expression and
      // wears the drill. The soil comes last in the list, on a trunk at 0,0, so its numbers are
      // figure coordinates.
      return [
        on(
          'tail',
          -38,
          -4,
          form('M-20 0Q-30 -34 -20 -58Q-14 -84 6 -84Q28 -82 24 -56Q14 -28 20 0Q0 6 -20 0Z', '#F2909A', rings) +
            look({ mood: 'calm', mouth: 'smile' }, 3, -62, 0.56, { iris: '#7C5BD6', still: true }) +
            solid(
              path('M-20 -72Q-18 -98 6 -98Q28 -96 28 -70Q4 -80 -20 -72Z', '#8A5634') +
                path('M-26 -70Q4 -84 34 -68V-75Q4 -90 -26 -77Z', '#6B3B22'),
            ),
        ),
        on(
          'head',
          34,
          -4,
          form(
            'M-26 0Q-18 -36 -30 -66Q-36 -114 2 -116Q38 -114 34 -74Q24 -40 30 0Q0 8 -26 0Z',
            '#FFA3A8',
            rings + oval(-16, -92, 6, 12, '#fff', 'opacity=".4"'),
          ) +
            look(face, 5, -78, 0.84, { iris: '#A8442A', blush: false }) +
            group(DRILL, { x: 1, y: -80, scale: 0.84 }),
        ),
        on('trunk', 0, 0, soil(-38) + soil(36)),
      ];
    }),
    portrait: drillHead,
  },
  /** Afraid of nothing but open shoelaces. */
  't-rex': creature({ face: { mood: 'fierce', mouth: 'shout' }, size: 1.14 }, (face) => {
    // Degrees by which the lower jaw turns open. The fallback needs ?? because 0 is a real entry:
    // with || a flat mouth would open by 10.
    const jaw = { shout: 22, ow: 14, flat: 0 }[face.mouth] ?? 10;
    // Takes the width of one tooth, not the end of the row. Five teeth of 9 from 18 reach to 63,
    // and six from 22 reach to 76. A positive `up` points down, a negative one points up.
    const teeth = (n: number, from: number, w: number, y: number, up: number) =>
      Array.from({ length: n }, (_, i) => path(`M${from + i * w} ${y}h${w}l${-w / 2} ${up}Z`, '#fff')).join('');
    // Both legs use this one string. The sole ends at y 30 and the legs hang at -30, so the shoes
    // stand exactly on 0. Changing the sole or the height of the joint means changing the other
    // too.
    const shoe =
      solid(
        line('M0 -8V10', '#0F9A55', 24) +
          path('M-15 8H10Q16 14 28 14Q36 18 34 27H-15Z', '#F2483C') +
          box(-16, 23, 51, 7, 3, '#fff'),
        line('M10 14l8 -5M16 17l8 -5', '#fff', 3),
      ) + solid(line('M18 12Q30 0 38 6M18 12Q34 14 42 22', '#fff', 2.6), '', { border: 1.6 });
    // In the head the lower jaw comes before the skull, which covers its hinge, and the upper
    // teeth come after so that they hang in front. The lower teeth are inside the turned group and
    // swing with the jaw; the upper ones stay put. A shout turns that group by 22 degrees around
    // 0,12.
    return [
      on(
        'tail',
        -22,
        -46,
        solid(
          path('M8 -22Q-36 -18 -54 12Q-70 30 -90 16Q-82 46 -50 38Q-18 30 12 20Z', '#12B05F') +
            path('M-14 -18l-6 -13l-10 17ZM-34 -8l-11 -11l-5 19ZM-50 8l-14 -7l0 18Z', '#F2B134'),
        ),
      ),
      on('legB', -18, -30, shoe),
      on('legF', 20, -30, shoe),
      on(
        'trunk',
        0,
        0,
        form(
          'M-38 -50Q-40 -104 4 -104Q42 -102 40 -50Q36 -24 0 -24Q-36 -24 -38 -50Z',
          '#17BF69',
          path('M0 -90Q18 -60 10 -20H50V-90Z', '#D5F5A0') + line('M8 -76H40M10 -62H40M12 -48H40M12 -34H40', '#A3D070', 3),
        ),
      ),
      on('clawB', 24, -66, solid(line('M0 0L16 2L22 9M16 2L25 1', '#0F9A55', 7)), { turn: -14 }),
      on(
        'head',
        2,
        -116,
        acting(
          'mouth',
          group(solid(path('M-20 -6Q30 6 72 2Q78 20 58 24Q10 30 -18 20Z', '#12A858') + teeth(5, 18, 9, 6, -10)), {
            x: 0,
            y: 12,
            turn: jaw,
          }),
        ) +
          form(
            'M-42 6Q-50 -50 -4 -56Q20 -58 32 -44Q70 -46 84 -24Q90 0 78 8Q20 8 -8 22Q-38 28 -42 6Z',
            '#17BF69',
            spots('#0C8A4E', [
              [-30, -26, 6, 5],
              [-22, -42, 5, 4],
              [-34, -8, 4],
            ]) + oval(10, -54, 26, 6, '#fff', 'opacity=".3"'),
          ) +
          teeth(6, 22, 9, 7, 11) +
          disc(74, -24, 3, INK) +
          solid(path('M-30 -46l-6 -15l17 6ZM-12 -56l2 -16l13 12ZM-42 -24l-15 -8l5 17Z', '#F2B134')) +
          look(face, 6, -22, 1.02, { mouth: false, blush: false, iris: '#FFC02E' }),
      ),
      on('clawF', 26, -56, solid(line('M0 0L16 2L22 9M16 2L25 2', '#17BF69', 7.5))),
    ];
  }),
} satisfies Record<string, Figure>;
