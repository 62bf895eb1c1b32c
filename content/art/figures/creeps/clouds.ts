/*
 * Builds three floating figures from a few small shape helpers and hands them to creature. Puffs
 * of cloud are lists of discs, bolts are one reusable drawing, and the tornado is a stack of bands
 * with things carried around it. Each limb list is a function of the face and passes it on to
 * look, directly or through gust. Pieces are joined as SVG text, so what comes first lies
 * underneath: gust puts its white hair before the blue face for this reason.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, on } from '#content/art/figures/creature';
import type { Face } from '#content/art/figures/Face';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form } from '#content/art/figures/pieces';

/**
 * The drawing runs from y -4 down to 44, so its origin is near the top and a turn on the limb
 * swings the lower point. The hands shrink it to 0.8 with group, which leaves a bolt about 38
 * long.
 */
const bolt = (c = '#FFD23E') =>
  solid(path('M-6 -4L14 -4L6 12L20 12L-8 44L0 20H-14Z', c), path('M-2 0H10L2 14Z', '#fff', 'opacity=".6"'));

/**
 * Discs merge into one mass only if they overlap and share a colour. The first two of the storm
 * cloud are 30 apart with radii 24 and 26, so they overlap well. Keep that in mind when moving
 * one.
 */
const cloud = (list: [x: number, y: number, radius: number][], color: string) =>
  each(list, (x, y, radius) => disc(x, y, radius, color));

/** Cheeks full, hair of cloud, and what comes out curls. */
const gust = (face: Face) =>
  solid(
    cloud(
      [
        [-44, -22, 24],
        [-20, -44, 24],
        [14, -46, 22],
        [-54, 10, 22],
        [-38, 36, 20],
      ],
      '#fff',
    ),
    line('M-58 -16q8 -16 20 -6M-32 -50q10 -14 20 -2M-64 14q2 14 16 10', '#9CCBEA', 4),
    { light: 'litHead', border: 2.8 },
  ) +
  form('M0 -40C30 -40 46 -22 46 4C46 32 26 46 0 46C-28 46 -46 30 -46 4C-46 -22 -28 -40 0 -40Z', '#3DA8F0') +
  disc(-18, 20, 15, '#FF9AC0', 'opacity=".75"') +
  look(face, 10, -8, 1.15, { iris: '#2A6FB0', blush: false }) +
  solid(
    line('M44 14H78C98 14 98 -14 80 -12C72 -10 72 -2 78 0M44 26H92M40 38H66C84 38 84 62 68 60C60 58 62 50 66 50', '#fff', 7),
  );

/**
 * Each entry sets flies to true, because creature takes false when it is left out. Size is 1
 * except for the tornado, which asks for 1.26.
 */
export const CLOUDS = {
  /** When he loses his temper the lights go out. */
  'cloud-with-lightning': creature({ face: { mood: 'fierce', mouth: 'wave' }, flies: true }, (face) => [
    on('tail', -14, -44, bolt()),
    on('legF', 18, -44, bolt('#FFB02E'), { turn: -12 }),
    on(
      'trunk',
      0,
      -76,
      solid(
        cloud(
          [
            [-40, 8, 24],
            [-22, -16, 26],
            [10, -26, 32],
            [40, -4, 26],
            [34, 16, 20],
            [4, 14, 30],
            [-22, 18, 20],
          ],
          '#4A6BC8',
        ),
        cloud(
          [
            [-22, -22, 15],
            [8, -36, 18],
            [40, -12, 12],
          ],
          '#7F9BEA',
        ) + oval(4, 36, 50, 12, '#2E4A9A'),
        { light: 'litHead', border: 2.8 },
      ) + look(face, 8, -8, 1.08, { iris: '#FFD23E' }),
    ),
    on('clawB', -52, -66, group(bolt(), { scale: 0.8 }), { turn: 60 }),
    on('clawF', 54, -66, group(bolt(), { scale: 0.8 }), { turn: -64 }),
  ]),
  /** Blows your fresh haircut back to yesterday. */
  'wind-face': creature({ face: { mood: 'closed', mouth: 'puff' }, flies: true }, (face) => [
    on(
      'trail',
      -30,
      -84,
      solid(
        path(
          'M14 -30Q-24 -58 -52 -40Q-34 -36 -34 -28Q-58 -26 -66 -6Q-48 -12 -40 -4Q-58 4 -56 24Q-40 10 -20 16L14 20Z',
          '#DCF4FF',
        ),
        line('M-42 -34Q-14 -34 6 -16M-52 -12Q-20 -14 4 -2M-44 12Q-20 6 2 10', '#8FCBEA', 3.6),
      ),
    ),
    on('trunk', 0, -68, gust(face)),
    on(
      'clawB',
      -26,
      -26,
      solid(
        cloud(
          [
            [0, 0, 12],
            [16, 6, 12],
            [-14, 6, 9],
          ],
          '#fff',
        ),
      ),
    ),
    on(
      'clawF',
      24,
      -24,
      solid(
        cloud(
          [
            [0, 0, 12],
            [16, 4, 9],
            [-14, 5, 9],
          ],
          '#fff',
        ),
      ),
    ),
  ]),
  /** Has been turning for so long that he forgot where to. What he took along turns with him. */
  tornado: creature({ face: { mood: 'fierce', mouth: 'shout' }, flies: true, size: 1.26 }, (face) => {
    // The highlight is measured in shares of w and h, so it stays inside the oval at any size. For
    // w 16 and h 10 it starts at -11.2,3.5 and ends at 11.52,3. The lower bands pass y 0 and are
    // placed by their limbs, while the top one passes -72 because its limb sits at 0,0.
    const band = (y: number, w: number, h: number, c: string) =>
      solid(
        oval(0, y, w, h, c),
        line(`M${-w * 0.7} ${y + h * 0.35}Q0 ${y + h * 0.95} ${w * 0.72} ${y + h * 0.3}`, '#fff', 3, 'opacity=".6"'),
      );
    // Drawn around its own origin, so that group can tilt and move it as one piece. Door and walls
    // both end at y 10; change the two together.
    const house = solid(
      box(-14, -12, 28, 22, 2, '#FFE3B0') + path('M-20 -10L0 -30L20 -10Z', '#E8413C'),
      box(-4, -4, 9, 14, 1, '#8A5634'),
    );
    // It belongs to a limb at 40,-60 but is shifted by -92,12, which puts it at -52,-48. With the
    // pivot about 93 away, even a small turn of that limb carries the fish a long way.
    const fish = solid(path('M-14 0Q0 -14 14 0L24 -8V8L14 0Q0 14 -14 0Z', '#FF9A2B'), disc(-6, -2, 2, INK));
    return [
      on(
        'trail',
        0,
        -70,
        group(house, { x: -74, y: -34, turn: -22 }) +
          group(solid(path('M-20 4Q0 -22 20 4Z', '#F2789F') + line('M0 2V16Q0 22 6 20', '#8A5634', 3.5)), {
            x: 64,
            y: 28,
            turn: 30,
          }),
      ),
      on('tail', 0, -10, band(0, 16, 10, '#8A94B8')),
      on('tail', 4, -26, band(0, 27, 13, '#9CA6C8')),
      on('tail', -3, -46, band(0, 39, 16, '#AEB7D6')),
      on(
        'trunk',
        0,
        0,
        band(-72, 54, 22, '#BDC6E2') +
          solid(
            path('M-70 -104Q-66 -58 0 -56Q66 -58 70 -104Q40 -124 0 -124Q-40 -124 -70 -104Z', '#CDD5EE'),
            line('M-60 -82Q0 -54 60 -84', '#fff', 4, 'opacity=".7"') +
              line('M-66 -98Q-50 -80 -30 -76M40 -76Q60 -84 68 -98', '#9CA6C8', 4),
            { light: 'litHead', border: 2.8 },
          ) +
          look(face, 8, -92, 1.06, { iris: '#7C5BD6' }),
      ),
      on(
        'top',
        0,
        -112,
        solid(oval(0, -4, 66, 15, '#E4E9F8'), oval(0, -3, 48, 8, '#9CA6C8')) +
          solid(
            path('M-30 -6L-38 -40L-18 -24L0 -48L18 -24L38 -40L30 -6Q0 4 -30 -6Z', GOLD) +
              disc(0, -48, 5, '#5FB7E8') +
              disc(-38, -40, 4, '#5FB7E8') +
              disc(38, -40, 4, '#5FB7E8'),
            disc(0, -16, 5, '#8C44B8'),
          ),
      ),
      on('clawF', 40, -60, group(fish, { x: -92, y: 12, turn: -14 })),
    ];
  }),
} satisfies Record<string, Figure>;
