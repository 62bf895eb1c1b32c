import { solid } from '#content/art/draw/finish';
import { box, disc, each, group, line, oval, path, ring, star } from '#content/art/draw/shapes';
import { BLUE, CREAM, GOLD, RED, WOOD, YELLOW } from '#content/art/figures/colors';
import { HELD } from '#content/art/figures/held/held';
import { cloudlet, glass, twinkle } from '#content/art/figures/pieces';

/** What is carried on the back; the shoulders lie at 0, 0. */
export const LUGGAGE = {
  cello: () =>
    group(
      solid(
        box(-5, -96, 10, 60, 3, '#5A2E2A') +
          disc(0, -98, 8, '#5A2E2A') +
          path(
            'M0 -44C22 -44 28 -28 19 -14C15 -8 16 -2 24 6C32 30 18 44 0 44C-18 44 -32 30 -24 6C-16 -2 -15 -8 -19 -14C-28 -28 -22 -44 0 -44Z',
            ['#E8803A', '#B8481F', '#7A2A1A'],
          ),
        box(-4, -40, 8, 34, 2, '#3A1F1A') +
          box(-10, 16, 20, 6, 2, '#3A1F1A') +
          line('M-2 -90V22M2 -90V22', '#FFF3D9', 1.4) +
          line('M-14 -6Q-9 2 -13 10M14 -6Q9 2 13 10', '#5A1F1A', 3),
      ),
      { x: -30, y: -6, turn: -24 },
    ),
  /** A pole of lanterns, as carried through the streets. */
  lanterns: () =>
    solid(line('M-16 34L-40 -84Q-62 -108 -104 -84', WOOD, 6)) +
    each(
      [
        [-50, -58, '#FF6A4A'],
        [-76, -68, '#FFB02E'],
        [-102, -50, '#FF6FB5'],
      ],
      (x, y, color) =>
        line(`M${x} ${y - 18}V${y}`, '#FFF3D9', 2.4) +
        solid(
          oval(x, y + 14, 15, 17, color) + box(x - 8, y - 6, 16, 5, 2, GOLD) + box(x - 8, y + 29, 16, 5, 2, GOLD),
          oval(x, y + 14, 7, 15, '#FFE9A0') + line(`M${x} ${y + 34}v9`, YELLOW, 3),
        ),
    ),
  snowboard: () =>
    group(
      solid(
        box(-15, -78, 30, 132, 15, ['#FF8A5C', '#E2574A', '#3D78D9']),
        path(star(0, -46, 11, 6, 0.5), '#fff') + line('M-9 -14H9M-9 16H9', '#fff', 4),
      ),
      { x: -20, y: 2, turn: -20 },
    ),
  parcels: () =>
    solid(
      box(-64, -56, 56, 50, 5, '#E0AE70') + box(-56, -10, 44, 34, 4, '#C98F52'),
      box(-42, -56, 12, 50, 0, '#F6D9A8') + box(-40, -10, 10, 34, 0, '#F6D9A8') + path('M-24 -24h10v10h-10Z', RED),
    ) + solid(path('M-64 -56L-52 -74H6L-8 -56Z', '#F0C48C'), '', { border: 2 }),
  /** The clouds on which her concert takes place. */
  stage: () =>
    solid(cloudlet(-48, 28, 1.4, '#FFF6FF') + cloudlet(48, 30, 1.3, '#FFF6FF'), '') +
    each(
      [
        [-66, -52, 1],
        [62, -66, 1.2],
      ],
      (x, y, scale) =>
        group(solid(oval(0, 0, 7, 5.5, YELLOW) + line('M6 -1L7 -24C10 -18 16 -18 15 -10', YELLOW, 3.6), '', { border: 2 }), {
          x,
          y,
          scale,
        }),
    ),
  flags: () => flag(-46, '#2FA37A') + flag(-20, '#E8B02E') + flag(46, '#2FA37A') + flag(20, '#E8B02E'),
  cakes: () =>
    solid(
      line('M-22 -74V24M-66 -74V24', WOOD, 5) +
        each(
          [
            [-58, CREAM],
            [-32, '#F2789F'],
            [-6, CREAM],
          ],
          (y, color) => box(-74, y, 60, 24, 6, color),
        ) +
        path('M-82 -56L-44 -84L-6 -56Z', '#B3344A'),
      [-46, -20, 6]
        .map(
          (y) =>
            disc(-60, y, 6.5, '#FFC86A') +
            disc(-60, y, 3, '#D98A3A') +
            disc(-42, y, 6.5, '#FFC86A') +
            disc(-42, y, 3, '#D98A3A'),
        )
        .join('') + line('M-64 -60L-44 -75L-24 -60', '#F2789F', 3),
    ),
  violin: () => group(HELD.violin(), { x: -20, y: 2, turn: -38, scale: 1.12 }),
  satchel: () =>
    solid(box(-50, -34, 46, 50, 12, '#E2483D') + box(-46, -2, 30, 22, 6, '#C43530'), box(-36, -8, 10, 10, 3, GOLD)) +
    solid(
      group(box(-4, -40, 8, 34, 2, YELLOW) + path('M-4 -40L0 -52L4 -40Z', '#FFE3B0'), { x: -38, y: -28, turn: -14 }) +
        group(box(-5, -34, 10, 30, 2, '#8FD0F5'), { x: -22, y: -30, turn: 6 }),
    ),
  shell: () =>
    solid(
      oval(-24, 2, 56, 54, ['#5AC88A', '#0F8F5B', '#0A6A4A']),
      path(star(-30, 0, 22, 6, 0.98), '#E5C84A', 'opacity=".9"') +
        line('M-52 0L-78 0M-42 -20L-56 -44M-18 -20L-8 -46M-42 20L-56 44M-18 20L-8 46', '#0A5A40', 4.5),
    ) + solid(ring(-24, 2, 55, '#F2DC9A', 7), '', { border: 1.8 }),
  wheel: () =>
    solid(
      ring(-14, -14, 58, '#B9C3D6', 9) +
        line('M-14 -14L-14 -70M-14 -14L38 8M-14 -14L-66 8M-14 -14L34 -44M-14 -14L-62 -44', '#8E9AB4', 4.5),
      [0, 40, 80, 120, 160, 200, 240, 280, 320]
        .map((turn) => group(line('M0 -62V-54', '#6F7690', 3.5), { x: -14, y: -14, turn }))
        .join(''),
    ),
  cheese: () =>
    solid(
      path('M-84 4L-72 -50L6 -78V4Z', ['#FFE27A', '#FFB92E']),
      each(
        [
          [-54, -24, 10],
          [-30, -48, 8],
          [-34, -10, 8],
          [-68, -8, 6],
        ],
        (x, y, r) => disc(x, y, r, '#D98A12'),
      ),
    ),
  tank: () =>
    solid(
      box(-46, -44, 34, 58, 14, glass(BLUE)) + box(-36, -54, 14, 12, 4, RED),
      path('M-46 -18Q-30 -26 -12 -18V2Q-14 12 -29 12Q-44 12 -46 2Z', '#2D84E0') +
        line('M-38 -34V-2', '#fff', 4, 'opacity=".7"'),
    ),
  letters: () =>
    solid(path('M-62 -14H-12V26H-62Z', '#8A5634') + path('M-64 -16H-10V4L-37 14L-64 4Z', '#A86A3C'), disc(-37, 8, 4.5, GOLD)) +
    solid(
      group(box(-13, -12, 26, 18, 2, '#fff'), { x: -50, y: -20, turn: -14 }) +
        group(box(-13, -12, 26, 18, 2, CREAM), { x: -28, y: -22, turn: 10 }),
      group(line('M-12 -11L0 -2L12 -11', RED, 2), { x: -50, y: -20, turn: -14 }) +
        group(line('M-12 -11L0 -2L12 -11', BLUE, 2), { x: -28, y: -22, turn: 10 }),
      { border: 1.8 },
    ),
  crackers: () =>
    line('M-16 -40C-44 -44 -60 -20 -64 16', '#8A5634', 4) +
    solid(
      each(
        [
          [-28, -40, 20],
          [-42, -32, 40],
          [-52, -18, 60],
          [-60, -2, 76],
          [-64, 16, 86],
        ],
        (x, y, turn) => group(box(-11, -5, 9, 16, 2.5, RED) + box(2, -5, 9, 16, 2.5, RED), { x, y, turn }),
      ),
      each(
        [
          [-28, -40, 20],
          [-42, -32, 40],
          [-52, -18, 60],
          [-60, -2, 76],
          [-64, 16, 86],
        ],
        (x, y, turn) => group(line('M-10 -1H-3M3 -1H10', YELLOW, 2.6), { x, y, turn }),
      ),
    ),
  ice: () =>
    solid(
      path('M-26 10L-92 -14L-58 -24L-86 -62L-46 -48L-52 -92L-16 -60L6 -30L30 -60L62 -88L56 -46L88 -50L58 -18L40 10Z', [
        '#FFFFFF',
        '#A9DDFF',
        '#5A9BE8',
      ]),
      line('M-20 -4L-76 -14M-18 -14L-76 -54M-10 -20L-46 -78M24 -16L54 -76M30 -8L76 -44', '#5A9BE8', 3),
    ),
  exams: () =>
    each(
      [
        [-56, -10, -24, RED],
        [-66, -58, 14, '#3E9E5A'],
        [-30, -98, -10, RED],
        [44, -104, 16, BLUE],
      ],
      (x, y, turn, color) =>
        group(
          solid(
            box(-17, -21, 34, 42, 2, '#FFFBEF'),
            line('M-10 -12H10M-10 -4H10M-10 4H2', '#B9C3D6', 3) + line('M2 12L6 16L14 4', color, 4),
            { border: 2 },
          ),
          { x, y, turn },
        ),
    ),
  pillow: () =>
    group(
      solid(
        path('M-30 -22Q0 -16 30 -22Q24 0 30 22Q0 16 -30 22Q-24 0 -30 -22Z', '#FFF3E4'),
        line('M-22 -14Q0 -10 22 -14M-22 14Q0 10 22 14', '#8FD0F5', 3.4) + twinkle(0, 0, 8, '#8FD0F5'),
      ),
      { x: -36, y: 4, turn: -18, scale: 1.15 },
    ),
  wave: () =>
    solid(
      path('M30 60H-84C-112 6 -98 -84 -34 -100C0 -108 30 -92 34 -66C20 -80 2 -78 -8 -66C-30 -40 8 10 30 20Z', [
        '#8FE6F5',
        '#2FA8D9',
        '#1F78C4',
      ]),
      line('M-84 50C-104 0 -86 -66 -44 -84M-66 52C-82 12 -70 -44 -34 -66M-46 54C-58 22 -52 -16 -30 -38', '#D9F8FF', 4),
    ) +
    solid(
      disc(34, -66, 8, '#fff') +
        disc(24, -78, 10, '#fff') +
        disc(8, -88, 10, '#fff') +
        disc(-10, -96, 9, '#fff') +
        disc(-28, -98, 7, '#fff') +
        disc(26, -62, 5, '#fff'),
    ) +
    each(
      [
        [48, -84, 4],
        [54, -66, 3],
        [40, -98, 3],
      ],
      (x, y, r) => solid(disc(x, y, r, '#D9F8FF'), '', { border: 1.6 }),
    ),
  tailfan: () =>
    solid(
      [-84, -63, -42, -21, 0, 21, 42, 63, 84]
        .map((turn) =>
          group(
            path('M-5 0C-12 -50 -22 -84 -17 -104C-10 -120 10 -120 17 -104C22 -84 12 -50 5 0Z', [
              '#3FD98A',
              '#0FA58C',
              '#0C6A78',
            ]),
            { turn },
          ),
        )
        .join(''),
      [-84, -63, -42, -21, 0, 21, 42, 63, 84]
        .map((turn) =>
          group(
            line('M0 -30V-84', '#8FF0A8', 2.6) +
              oval(0, -98, 12, 14, '#FFC83A') +
              oval(0, -97, 8, 10, '#22C7D9') +
              disc(0, -95, 5.5, '#2D2F90') +
              disc(-2, -98, 1.8, '#fff'),
            { turn },
          ),
        )
        .join(''),
    ),
} satisfies Record<string, () => string>;

const flag = (turn: number, color: string) =>
  group(
    solid(
      line('M0 0V-104', '#D98A12', 4) +
        path('M2 -104C20 -112 30 -96 50 -104L46 -84L52 -66C32 -58 20 -74 2 -66Z', color) +
        path(star(0, -108, 7, 4, 0.5), GOLD),
      disc(24, -85, 8, '#FFD76A'),
    ),
    { turn, scaleX: turn < 0 ? -1 : 1 },
  );
