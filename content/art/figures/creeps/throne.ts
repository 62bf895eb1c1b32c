/*
 * Draws the throne creeps from layered shapes, with lanterns, wings and headgear made here and the
 * faces taken from shared helpers. The skull describes himself to fighter and supplies only a
 * head, while the moon and the dragon list their limbs for creature. Depth comes from order alone:
 * later limbs, and later shapes within a limb, cover earlier ones. Faces are passed in and not
 * stored, so a change of expression means drawing again with another face.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path, radiant, within } from '#content/art/draw/shapes';
import { GOLD } from '#content/art/figures/colors';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import { skull } from '#content/art/figures/creeps/shared';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { look } from '#content/art/figures/look';
import { form, spots, twinkle } from '#content/art/figures/pieces';

/** Stole all lamps of the town, because he fears the dark: they still glow in his belly. */
const lampion = (x: number, y: number, s: number, c = '#F2483C') =>
  group(
    line('M0 -14V-24', '#8A5634', 2) +
      oval(0, 0, 12, 13, c) +
      oval(0, 0, 5, 12, '#FFB05A') +
      box(-6, -15, 12, 4, 1, '#FFE98A') +
      box(-6, 11, 12, 4, 1, '#FFE98A') +
      line('M0 15V22', '#FFE98A', 2),
    { x, y, scale: s },
  );

/**
 * One wing, with its root at 0,0 so that it turns at the shoulder, stretching left to about x
 * -104. The wing for the other side is the same drawing mirrored by a negative scaleX. The struts
 * use the outer colour and go on top of the paler skin, or they would vanish under it.
 */
const batwing = (c: string, inner: string) =>
  solid(
    path('M0 0Q-26 -62 -64 -76Q-62 -60 -66 -54Q-92 -50 -104 -26Q-84 -28 -74 -16Q-84 0 -80 18Q-60 2 -42 12Q-30 -2 4 16Z', c),
    path('M-4 -2Q-28 -52 -60 -68Q-60 -40 -70 -16Q-42 -20 -42 10Q-30 -4 0 8Z', inner, 'opacity=".75"') +
      line('M-2 -2Q-40 -40 -64 -72M-2 0Q-46 -28 -98 -28M0 4Q-40 -8 -78 14', c, 5),
  );

/**
 * The skull's trade gives him the slash, as he names no moves. The moon is all trunk: his face and
 * nightcap share that one limb with the disc and can't drift apart from it, while the stars sit on
 * the trail bone and move separately. His light crescent is two overlapping shapes, the inner one
 * at 70 percent, which softens the edge between them.
 */
export const THRONE = {
  /** Can't remember why he stands here. A sparrow has moved in where the reason was. */
  skull: fighter({
    face: { mood: 'calm', mouth: 'flat' },
    trade: 'warrior',
    main: '#4B4560',
    trim: '#A79BC9',
    fur: '#F3ECDC',
    pants: '#33284A',
    boot: '#5A4A3A',
    weapon: 'chain',
    // A function in place of an animal, so fighter takes no colours from the head, makes no
    // portrait, and needs fur spelled out above. The order builds the nest: twigs, then the bird,
    // then the jagged rim that hides the bird's lower half, and at last the skull over the foot of
    // the rim. Only the skull receives the face; the sparrow looks the same in every mood.
    head: (face: Face) =>
      solid(line('M-22 -40Q0 -50 26 -40', '#8A5634', 10)) +
      solid(
        oval(4, -52, 16, 14, '#FFC53A') + path('M16 -56L28 -51L16 -47Z', '#F2703A') + path('M-2 -64L0 -74L7 -66Z', '#FFC53A'),
        disc(10, -56, 2.4, INK) + oval(-4, -47, 7, 5, '#E89A1F'),
      ) +
      solid(path('M-34 -30L-26 -44L-14 -36L-4 -46L8 -36L20 -46L36 -30Z', '#F7F2E6')) +
      skull(face),
  }),
  /** When he closes an eye, a street goes dark. */
  'new-moon-face': creature({ face: { mood: 'closed', mouth: 'smirk' }, flies: true }, (face) => [
    on('trail', 0, -70, twinkle(-56, -34, 9, '#FFE98A') + twinkle(54, -44, 7, '#FFE98A') + twinkle(-48, 34, 6, '#fff')),
    on('armB', -44, -50, stub('#6A48B0', 12, 9), { turn: 50 }),
    on(
      'trunk',
      0,
      -68,
      form(
        'M0 -54C34 -54 56 -30 56 0C56 32 32 54 0 54C-34 54 -56 32 -56 0C-56 -30 -34 -54 0 -54Z',
        '#5A3FA0',
        path('M-60 -60H20Q-30 -40 -30 0Q-30 42 20 60H-60Z', '#FFE07A') +
          path('M-60 -60H10Q-44 -40 -44 0Q-44 42 10 60H-60Z', '#FFF3B8', 'opacity=".7"') +
          spots('#48308A', [
            [36, -28, 8, 6],
            [44, 18, 6, 8],
            [20, 40, 7, 5],
            [10, -42, 5, 4],
          ]),
      ) +
        look(face, 10, -4, 1.1, { iris: '#FFC02E', lines: '#1F1238' }) +
        solid(
          path('M-48 -30Q-44 -74 4 -72Q58 -74 74 -24Q60 -30 50 -26Q0 -56 -48 -30Z', '#3D5FB0') + disc(76, -20, 9, '#FFE98A'),
          twinkle(0, -58, 6, '#FFE98A') + twinkle(30, -52, 5, '#FFE98A') + twinkle(56, -40, 4, '#FFE98A'),
        ),
    ),
    ...holding('snuffer', on('armF', 46, -50, stub('#6A48B0', 12, 9), { turn: -50 })),
  ]),
  dragon: creature({ face: { mood: 'fierce', mouth: 'grin' }, size: 1.18 }, (face) => {
    // Degrees the lower jaw drops: 20 for a shout, 12 for ow, and 8 for the resting grin, which
    // has no entry. ?? keeps the 0 of a flat mouth, so it really closes. The belly outline is kept
    // in a name because it is used twice, once for the dark hollow and once to cut the glow and
    // the lamps to it; two copies could come apart and let light spill over the hide.
    const jaw = { shout: 20, ow: 12, flat: 0 }[face.mouth] ?? 8,
      belly = 'M-22 -78Q6 -88 34 -76Q48 -46 34 -20Q6 -8 -22 -20Q-36 -46 -22 -78Z';
    // Wings and tail lie at the back, the front claw before everything. In the trunk the glow goes
    // under the lamps, and the two bands across the belly come last, in the colour of the hide, so
    // the lamps seem to hang behind them. The glow is 96 wide, broader than the belly, and needs
    // the cut. In the head the lower jaw precedes the skull, which hides its hinge, and the fangs
    // follow as part of the skull and don't turn with the jaw. The lantern belongs to the front
    // claw's limb and swings with it.
    return [
      on('wingB', 24, -88, group(batwing('#25215A', '#5A3FA8'), { scaleX: -1.05, scaleY: 1.15 }), { turn: -2 }),
      on('wingF', -20, -84, group(batwing('#2F2A6A', '#7C4FD0'), { scale: 1.15 }), { turn: 12 }),
      on(
        'tail',
        -26,
        -30,
        solid(
          path('M10 -20Q-36 -18 -48 8Q-56 26 -76 16L-96 6L-88 26L-100 38L-74 38Q-36 44 -14 22L12 16Z', '#1E7F74') +
            path('M-18 -15l-8 -13l-8 17ZM-38 -4l-13 -9l-2 18Z', '#FFC02E'),
        ),
      ),
      ...feet(22, { boot: '#17695F', pants: '#23998A' }, -26, 1.1),
      on(
        'trunk',
        4,
        0,
        form('M-30 -84Q4 -100 38 -82Q60 -48 44 -16Q4 0 -36 -16Q-52 -48 -30 -84Z', '#23998A') +
          solid(path(belly, '#3A1F5A')) +
          within(
            belly,
            oval(6, -44, 48, 40, radiant('#FFE98A/.95', '#FF9A2B/.55', '#FF9A2B/0')) +
              lampion(-10, -54, 0.95) +
              lampion(18, -60, 0.85, '#FF8A1F') +
              lampion(24, -32, 0.95) +
              lampion(-2, -28, 0.85, '#FFC02E'),
          ) +
          line('M-28 -64Q6 -54 40 -64M-30 -36Q6 -26 42 -36', '#23998A', 3, 'opacity=".8"'),
      ),
      on(
        'clawB',
        -30,
        -66,
        solid(line('M0 0L-10 18', '#1E7F74', 13) + path('M-18 16L-20 32L-12 26L-6 34L-2 24L4 28L0 14Z', '#FFF3DF')),
      ),
      on(
        'head',
        6,
        -106,
        solid(
          path('M-22 -34Q-54 -48 -50 -84Q-30 -74 -8 -48ZM10 -40Q10 -72 34 -86Q40 -62 28 -36Z', GOLD),
          line('M-44 -62L-32 -58M-36 -50L-24 -46M22 -64L34 -62', '#B36A0E', 3),
        ) +
          solid(path('M-38 -20L-66 -30L-56 -10L-74 -2L-54 8L-60 26L-34 20Z', '#FFC02E')) +
          acting(
            'mouth',
            group(solid(path('M-20 -4Q30 8 66 2Q70 20 50 24Q8 30 -20 18Z', '#1E7F74')), { x: 0, y: 14, turn: jaw }),
          ) +
          form(
            'M-42 6Q-50 -44 -2 -48Q26 -50 36 -28Q66 -32 80 -12Q86 8 72 14Q20 14 -8 26Q-38 30 -42 6Z',
            '#2BB39E',
            spots('#17695F', [
              [-30, -18, 6, 5],
              [-20, -34, 5, 4],
            ]) +
              oval(0, -44, 26, 6, '#fff', 'opacity=".35"') +
              path('M-20 32Q14 8 84 8V40H-20Z', '#8FEBC8'),
          ) +
          path('M18 13l5 12l6 -12ZM36 11l5 12l6 -12ZM56 10l5 13l6 -13Z', '#fff', `stroke="${INK}" stroke-width="1.4"`) +
          solid(oval(70, -14, 8, 6, '#2BB39E'), disc(72, -14, 2.6, INK)) +
          line('M78 -4Q104 -10 112 12M74 2Q92 6 98 24', '#FFC02E', 4) +
          look(face, 4, -16, 1, { mouth: false, blush: false, iris: '#FF8A1F' }),
      ),
      on(
        'clawF',
        40,
        -64,
        solid(line('M0 0L16 14', '#2BB39E', 14) + path('M8 16L8 30L16 26L22 32L26 22L32 22L24 8Z', '#FFF3DF')) +
          group(
            solid(
              oval(0, 0, 15, 17, '#F2483C') + box(-8, -20, 16, 5, 2, '#FFC02E') + box(-8, 15, 16, 5, 2, '#FFC02E'),
              oval(0, 0, 6, 16, '#FFB05A') + line('M0 20V30', '#FFC02E', 3),
            ),
            { x: 24, y: 46 },
          ),
      ),
    ];
  }),
} satisfies Record<string, Figure>;
