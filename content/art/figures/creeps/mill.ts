/*
 * Draws a rat as a `fighter`, and a cockroach and a goose as `creature` part lists. The rat takes
 * a ready head and adds teeth and a golden stalk on top; the other two are put together from
 * joints, listed from back to front. A joint name may come up twice: the cockroach has one `trunk`
 * part for the wings behind its limbs and another for the belly in front. The goose alone works
 * out part of its pose from the face, namely how far the beak opens.
 */
import { INK, solid } from '#content/art/draw/finish';
import { box, disc, group, line, oval, path } from '#content/art/draw/shapes';
import { creature, feet, holding, on, stub } from '#content/art/figures/creature';
import { acting, type Face } from '#content/art/figures/Face';
import { fighter } from '#content/art/figures/fighter';
import type { Figure } from '#content/art/figures/Figure';
import { head } from '#content/art/figures/head/head';
import { HEADS } from '#content/art/figures/head/heads';
import { SKULLS } from '#content/art/figures/head/skulls';
import { look } from '#content/art/figures/look';
import { form, inked } from '#content/art/figures/pieces';

/**
 * One white block made into two teeth by the ink line down its middle. It does not depend on the
 * face, so it is built once and stays the same in any expression.
 */
const TEETH = path('M-7 26H7V38Q0 41 -7 38Z', '#FFFDF0', 'stroke="#3B2030" stroke-width="2"') + inked('M0 27V38', 1.6);

/**
 * The root lies at the origin and the three feather tips point left, so a turn swings the wing
 * about its shoulder.
 */
const PINION =
  'M6 12Q-26 20 -44 4Q-72 2 -86 -22Q-70 -22 -64 -26Q-88 -40 -94 -66Q-76 -56 -68 -58Q-86 -78 -82 -104Q-42 -74 4 -24Z';

/**
 * The two grey seams start exactly in the notches of the outline, at -64 -26 and -68 -58; reshape
 * `PINION` and they must move along. The white patch comes last and stays white whatever `c` is,
 * like the goose's body.
 */
const pinion = (c: string) =>
  solid(
    path(PINION, c),
    line('M-64 -26Q-38 -20 -18 -8M-68 -58Q-42 -42 -14 -20', '#B9C3DA', 4) +
      path('M4 -24Q-12 -34 -24 -26Q-14 -12 -22 4Q-8 12 6 12Z', '#fff'),
  );

export const MILL = {
  /** Good teeth, better appetite. */
  rat: fighter({
    face: { mood: 'fierce', mouth: 'smirk' },
    trade: 'assassin',
    main: '#5A3A4A',
    trim: '#E5A823',
    fur: '#8A8A96',
    pants: '#3E3A4A',
    weapon: 'fork',
    tail: 'rat',
    // The stalk starts at x 18, just clear of the teeth, which end at 12 after their shift of 5.
    // In the rotated ovals the last two numbers of `rotate` repeat the centre, so the oval turns
    // on the spot; move one and both places need the new numbers.
    head: (face: Face) =>
      head(HEADS.rat, face) +
      group(TEETH, { x: 5 }) +
      solid(
        line('M18 30Q44 34 62 18', '#D9A032', 3.5) +
          oval(66, 12, 5, 9, '#FFC02E', 'transform="rotate(40 66 12)"') +
          oval(56, 12, 4, 8, '#FFC02E') +
          oval(66, 24, 4, 8, '#FFC02E', 'transform="rotate(80 66 24)"'),
        '',
        { border: 1.8 },
      ),
    // The whole bundle lies at negative x, on the side away from where the face looks, and the
    // brown line ties its neck.
    behind: () =>
      solid(
        path('M-10 -44Q-22 -60 -40 -58Q-44 -48 -36 -42Q-74 -26 -64 8Q-44 22 -16 10Z', '#D9B27A'),
        line('M-38 -42Q-28 -46 -18 -44', '#8A5634', 5) +
          path('M-46 -14Q-38 -26 -34 -12Q-40 0 -46 -14Z', '#A87A3A') +
          path('M-28 -6Q-20 -18 -16 -4Q-22 6 -28 -6Z', '#A87A3A') +
          line('M-56 -2Q-54 8 -44 10', '#A87A3A', 2.5),
      ),
  }),
  /** Has outlived every slipper of the village; this one he kept. */
  cockroach: creature({ face: { mood: 'happy', mouth: 'grin' } }, (face) => [
    on(
      'trunk',
      0,
      0,
      solid(
        path('M-18 -92Q-64 -64 -54 -16Q-30 -4 -8 -18Z', '#8F5434') + path('M18 -92Q64 -64 54 -16Q30 -4 8 -18Z', '#A8683F'),
        line('M-40 -60Q-48 -40 -42 -18M40 -60Q48 -40 42 -18', '#5F331F', 3),
      ),
    ),
    on('armB', -26, -54, stub('#5F331F', 14, 8), { turn: 50 }),
    on('clawB', -24, -36, stub('#5F331F', 10, 8), { turn: 60 }),
    ...feet(13, { boot: '#C8453B', pants: '#5F331F' }),
    on(
      'trunk',
      0,
      0,
      form(
        'M-26 -70Q-36 -20 0 -14Q36 -20 26 -70Z',
        '#C98A5C',
        line('M-40 -54Q0 -44 40 -54M-40 -40Q0 -30 40 -40M-40 -27Q0 -17 40 -27', '#8F5434', 3.5),
      ),
    ),
    on(
      'head',
      3,
      -92,
      solid(line('M-14 -34Q-22 -72 -58 -74M16 -34Q26 -78 62 -70', '#5F331F', 4.5)) +
        form(SKULLS.round, '#8F5434', oval(0, 28, 32, 18, '#D9A278') + oval(-18, -30, 22, 7, '#fff', 'opacity=".25"')) +
        look(face, 5, 2, 1.05, { iris: '#E0A21A' }) +
        group(
          solid(
            box(-15, -6, 30, 12, 5, '#FFE3C2') + box(-6, -15, 12, 30, 5, '#FFE3C2'),
            disc(0, 0, 1.6, '#D9A278') + disc(-9, 0, 1.4, '#D9A278') + disc(9, 0, 1.4, '#D9A278'),
            { border: 1.6 },
          ),
          { x: -28, y: -24, turn: 30, scale: 0.9 },
        ),
      { scale: 0.8 },
    ),
    on('clawF', 26, -36, stub('#5F331F', 10, 8), { turn: -60 }),
    ...holding('slipper', on('armF', 28, -54, stub('#5F331F', 16, 9), { turn: -44 })),
  ]),
  /** No child within ten miles dares to pass its gate; the patch of trousers is from the last one. */
  goose: creature({ face: { mood: 'fierce', mouth: 'shout' }, size: 1.1 }, (face) => {
    // The turn of the lower beak; a mouth not listed here, such as a grin, falls back to 12. A
    // larger turn drops the tip further: from about y -47 at 4 to about -32 at 26. The blue patch
    // shares that group and swings along, while the upper beak is drawn outside it and keeps
    // still.
    const open = { shout: 26, ow: 16, flat: 4 }[face.mouth] ?? 12;
    // The trunk follows the head because the neck ends at y -38, inside the body, and would
    // otherwise show its cut edge. The two wings stand first and last to enclose the body.
    return [
      on('clawB', -4, -62, pinion('#DDE4F2'), { turn: 32, scale: 0.95 }),
      ...[-12, 14].map((x, i) =>
        on(
          i ? 'legF' : 'legB',
          x,
          -22,
          solid(line('M0 0V18', '#FF9A2B', 8) + path('M-8 22Q2 8 10 14L26 18L20 24H-8Z', '#FF9A2B')),
        ),
      ),
      on(
        'head',
        22,
        -52,
        form(
          'M-24 14Q-20 -10 -10 -26Q-16 -36 -18 -54Q-18 -92 14 -92Q44 -90 42 -62Q40 -46 24 -42Q18 -26 26 14Z',
          '#fff',
          path('M-30 20Q-20 -10 -8 -26L-2 -24Q-12 -6 -12 20Z', '#CBD5EC'),
        ) +
          acting(
            'mouth',
            group(
              solid(path('M-6 0Q18 -4 44 8Q34 18 -4 12Z', '#E8762B'), path('M2 4Q18 2 34 9Q20 12 2 9Z', '#C8304A')) +
                solid(path('M20 4L46 8L44 36L34 28L26 38L18 28Z', '#3D7FD9'), line('M26 14L38 16M25 21L37 23', '#8FC0F5', 2.4)),
              { x: 26, y: -58, turn: open },
            ),
          ) +
          solid(path('M18 -78Q36 -84 50 -72Q72 -70 78 -58Q52 -52 20 -56Z', '#FF9A2B'), disc(54, -66, 2.2, INK)) +
          line('M30 -56l4 6l4 -6l5 6l4 -6l5 5l4 -5', '#fff', 3) +
          look(face, 8, -70, 0.78, { iris: '#E8302F', mouth: false, blush: false }) +
          solid(
            path('M-16 -84Q-14 -112 12 -112Q38 -110 36 -86Q10 -98 -16 -84Z', '#A56B4B') +
              path('M-22 -82Q10 -106 46 -84L42 -78Q10 -96 -18 -76Z', '#7A4A36'),
          ),
      ),
      on(
        'trunk',
        0,
        0,
        form(
          'M-66 -66Q-56 -48 -46 -50Q-20 -72 14 -70Q50 -64 48 -38Q38 -12 -2 -12Q-50 -14 -66 -66Z',
          '#fff',
          oval(0, -14, 54, 14, '#CBD5EC'),
        ),
      ),
      on('clawF', -2, -52, group(pinion('#fff'), { scale: 0.82 }), { turn: 12 }),
    ];
  }),
} satisfies Record<string, Figure>;
