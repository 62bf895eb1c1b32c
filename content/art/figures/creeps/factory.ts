/*
 * Draws a robot, an alarm clock and a locomotive as SVG markup. The robot is a fighter with its
 * own head function. The other two are creatures, whose callbacks take the face and return a list
 * of parts, each tied by on to a named bone at a point, with its art drawn around that point as 0
 * 0. feet and holding give several parts, so their results are spread into the list. Spokes, dial
 * ticks and rivets are placed by sine and cosine instead of being written out by hand.
 */
import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, path, svg, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/** First line of his manual: keep out of the rain. Hence the umbrella. */
const tin = (face: Face) =>
  solid(line('M0 -44V-64', '#8C9FC0', 5)) +
  solid(
    path('M-40 -58Q-34 -92 2 -94Q38 -92 42 -58L28 -64L14 -58L1 -64L-13 -58L-27 -64Z', '#F2483C') + disc(1, -95, 4, '#FFC02E'),
    path('M-27 -64Q-20 -88 1 -94Q0 -78 1 -64L-13 -58Z', '#fff', 'opacity=".85"') +
      path('M28 -64Q24 -86 4 -93L14 -58Z', '#fff', 'opacity=".85"'),
  ) +
  form(
    'M-46 -34Q0 -50 46 -34V34Q0 50 -46 34Z',
    ['#F4F7FF', '#C3CEE0', '#98A6C0'],
    path('M-50 14Q0 30 50 14V30Q0 46 -50 30Z', '#E23A4E') + line('M-46 -24Q0 -38 46 -24M-46 -17Q0 -31 46 -17', '#8C9FC0', 2.6),
  ) +
  solid(path('M-46 -34Q0 -22 46 -34Q52 -46 40 -48L-44 -42Z', '#DCE5F2')) +
  group(
    solid(box(-40, -13, 76, 30, 14, '#2B2A48')) +
      look(face, -2, 0, 0.9, { lines: '#8FF0FF', iris: '#5FE0FF', mouth: false, blush: false }),
    { x: 5, y: -2 },
  ) +
  line(`M-8 ${28}H16`, '#fff', 4, 'stroke-dasharray="3 6"');

/** Never late, and never stops at a station either. */
const wheel = (r: number) =>
  solid(
    disc(0, 0, r, '#E8413C'),
    disc(0, 0, r * 0.68, '#3D3A4A') +
      line(
        [0, 45, 90, 135]
          .map((a) => {
            // Spoke ends lie at 0.7 r, a little beyond the dark disc's 0.68 r, so they run into
            // the red rim without a gap. For r = 18 that is 12.6 against 12.24. The stroke width
            // of 3.4 doesn't grow with r.
            const x = Math.cos((a * Math.PI) / 180) * r * 0.7,
              y = Math.sin((a * Math.PI) / 180) * r * 0.7;
            // Each line runs through the centre to the opposite point, so four angles give eight
            // spokes; going on to 180 degrees would only draw them again. The hub disc comes later
            // and hides the crossing. As each piece starts with its own M, the joined string is
            // one valid path.
            return svg`M${x} ${y}L${-x} ${-y}`;
          })
          .join(''),
        '#E8413C',
        3.4,
      ) +
      disc(0, 0, r * 0.25, '#FFC02E'),
  );

/**
 * The clock's ticks start at twelve and go clockwise in steps of 0.5236, which is 30 degrees.
 * Where i divides by 3 the inner end is at 29 instead of 32, so tick 0 runs from 2 -95 to 2 -89
 * and is twice as long as tick 1. On the locomotive, the wheels are at -56 and -16, and the rod on
 * clawF starts at -16 with pins at -40 and 0, exactly on both hubs: move a wheel and the rod must
 * follow. Its mouth outline is written twice, once as fill and once around the teeth, and both
 * must stay equal.
 */
export const FACTORY = {
  robot: fighter({
    face: { mood: 'keen', mouth: 'flat' },
    trade: 'tank',
    main: '#E23A4E',
    trim: '#fff',
    fur: '#AEBBD0',
    boot: '#5A6078',
    weapon: 'wrench',
    head: tin,
  }),
  /** The whole town wants to beat him every morning. */
  'alarm-clock': creature({ face: { mood: 'fierce', mouth: 'shout' } }, (face) => [
    on('armB', -42, -52, stub('#8C9FC0', 14, 8), { turn: 60 }),
    ...feet(18, { boot: '#8C1F2A', pants: '#B9C8DE' }, -22, 0.9),
    on(
      'trail',
      0,
      -104,
      solid(
        line('M-26 8L-34 -6M26 8L34 -6M0 8V-12', '#8C9FC0', 6) +
          path('M-58 0Q-56 -32 -28 -30Q-12 -26 -14 -10Z', GOLD) +
          path('M58 0Q56 -32 28 -30Q12 -26 14 -10Z', GOLD) +
          box(-7, -24, 14, 16, 4, '#C8D6EA'),
      ) + line('M-66 -14q-8 -8 -2 -18M66 -14q8 -8 2 -18M-76 -8q-10 -14 -2 -30M76 -8q10 -14 2 -30', '#fff', 4, 'opacity=".85"'),
    ),
    on(
      'trunk',
      0,
      0,
      solid(disc(0, -60, 50, '#F0413D'), '', { light: 'litHead', border: 2.8 }) +
        solid(
          disc(2, -60, 39, '#FFFBEF'),
          [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
            .map((i) =>
              line(
                svg`M${2 + Math.sin(i * 0.5236) * 35} ${-60 - Math.cos(i * 0.5236) * 35}L${2 + Math.sin(i * 0.5236) * (i % 3 ? 32 : 29)} ${-60 - Math.cos(i * 0.5236) * (i % 3 ? 32 : 29)}`,
                '#B9A0A0',
                2.6,
              ),
            )
            .join(''),
          { border: 1.8 },
        ) +
        look(face, 8, -66, 0.92, { iris: '#E83A3F' }),
    ),
    ...holding('hand', on('armF', 42, -52, stub('#8C9FC0', 14, 8), { turn: -60 })),
  ]),
  locomotive: creature({ face: { mood: 'fierce', mouth: 'grin' }, size: 1.24 }, (face) => [
    on(
      'trail',
      10,
      -118,
      solid(
        each(
          [
            [-4, -8, 10],
            [-18, -20, 14],
            [-40, -24, 18],
            [-62, -16, 12],
          ],
          (x, y, r) => disc(x, y, r, '#E9E4F0'),
        ),
      ),
    ),
    on(
      'trunk',
      0,
      0,
      solid(
        box(-74, -94, 50, 74, 5, '#A8242A') + path('M-82 -92Q-50 -108 -16 -92V-86H-82Z', '#33284A'),
        box(-64, -82, 28, 24, 4, '#FFE98A') + line('M-74 -46H-24', '#FFC02E', 4),
      ) +
        solid(
          box(-34, -76, 52, 54, 8, '#4A4660'),
          box(-20, -78, 7, 60, 0, '#FFC02E') + box(-34, -70, 60, 8, 4, '#fff', 'opacity=".2"'),
        ) +
        solid(path('M-4 -76L-8 -106H-16V-118H32V-106H24L18 -76Z', '#4A4660') + box(-18, -120, 52, 9, 4, '#FFC02E')),
    ),
    on('wheel', -56, -18, wheel(18)),
    on('wheel', -16, -18, wheel(18)),
    on(
      'trunk',
      0,
      0,
      solid(path('M14 -24H78L98 -2H20Z', '#E8413C'), line('M30 -24L34 -2M44 -24L54 -2M58 -24L74 -2', '#FFE3B0', 5)),
    ),
    on(
      'head',
      34,
      -56,
      solid(
        disc(0, 0, 42, '#33304A') + box(34, -9, 9, 14, 4, '#FFC02E'),
        disc(0, 0, 33, '#6A6588') +
          [0, 60, 120, 180, 240, 300]
            .map((a) => disc(Math.cos((a * Math.PI) / 180) * 37.5, Math.sin((a * Math.PI) / 180) * 37.5, 2.4, '#FFC02E'))
            .join(''),
        { light: 'litHead', border: 2.8 },
      ) +
        look(face, 4, -8, 0.96, { iris: '#FF8A1F', lines: '#1F1830', blush: false, mouth: false }) +
        path('M-22 8Q4 18 30 6Q28 28 4 28Q-20 28 -22 8Z', '#2A1428') +
        within('M-22 8Q4 18 30 6Q28 28 4 28Q-20 28 -22 8Z', line('M-14 6V30M-4 6V30M6 6V30M16 6V30M25 6V30', '#FFC02E', 5)) +
        solid(disc(4, -44, 10, '#FFE98A'), disc(2, -46, 4, '#fff')),
    ),
    on('clawF', -16, -18, solid(line('M-40 0H34', '#C8D6EA', 6) + disc(-40, 0, 5, '#FFC02E') + disc(0, 0, 5, '#FFC02E'))),
  ]),
} satisfies Record<string, Figure>;
