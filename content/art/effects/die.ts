/*
 * Draws a die in a slanted view and the action that throws it in from the left. The two side faces
 * are painted into the cube, while the top is left blank and each possible top is a slot on the
 * same bone, so it tumbles along. The action has no keys for those slots, so the caller has to
 * pick the visible one.
 */
import { oval } from '#content/art/draw/shapes';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';
import { sugar } from '#content/art/pictures/events/money';

/**
 * Index is the number less one; a number outside 1 to 6 finds no entry and throws.
 */
const PIPS: [x: number, y: number][][] = [
  [[0, 0]],
  [
    [-1, -1],
    [1, 1],
  ],
  [
    [-1, -1],
    [0, 0],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [0, 0],
    [-1, 1],
    [1, 1],
  ],
  [
    [-1, -1],
    [1, -1],
    [-1, 0],
    [1, 0],
    [-1, 1],
    [1, 1],
  ],
];

/** The pips of a face between two edges, both from -1 to 1. */
const pips = (number: number, x: number, y: number, [ax, ay]: Edge, [bx, by]: Edge, radius: number): string =>
  PIPS[number - 1]!.map(([a, b]) => oval(x + (a * ax + b * bx) * 0.5, y + (a * ay + b * by) * 0.5, radius * 1.1, radius * 0.9, '#6B3A2A')).join('');
/**
 * Half a pip step along one side of a face. For the top, pip [-1, -1] lands at x = (-26 - 26) *
 * 0.5 = -26, y = -28.
 */
type Edge = readonly [x: number, y: number];

/** A lump of sugar with pips of chocolate. What it can show on top are slots of their own, from 6 down to 1: whoever throws it shows one. */
export function die(): Model {
  const area: Part['area'] = [-62, -68, 124, 138];
  const sides = pips(2, -27, 17, [26, 15], [0, 29], 6.5) + pips(3, 27, 17, [26, -15], [0, 29], 6.5);
  const slots: Slot[] = [
    {
      name: 'shadow',
      bone: 'shadow',
      part: { area: [-60, -14, 120, 28], body: oval(0, 0, 56, 12, '#203015', 'opacity="0.28"') },
    },
    { name: 'cube', bone: 'cube', part: { area, body: sugar(sides) } },
    ...[6, 5, 4, 3, 2, 1].map((number): Slot => ({
      name: String(number),
      bone: 'cube',
      part: { area, body: pips(number, 0, -28, [26, -15], [26, 15], 8.5) },
    })),
  ];
  // The cube touches down at 0.3, 0.62 and 0.82, with lower bounces between. It must end on a
  // whole number of turns, here 720, or the drawn faces would stand askew. The shadow shares its x
  // at 0, 0.3 and 0.62 to stay below it.
  const roll: Action = {
    seconds: 1,
    bones: {
      cube: [
        [0, { x: -170, y: -150 }, 'in'],
        [0.3, { x: -80, turn: 200 }, 'out'],
        [0.45, { x: -40, y: -70, turn: 330 }, 'in'],
        [0.62, { x: -8, turn: 520 }, 'out'],
        [0.72, { y: -18, turn: 640 }, 'in'],
        [0.82, { turn: 720 }],
        [1, { turn: 720 }],
      ],
      shadow: [
        [0, { x: -170, scaleX: 0.5 }],
        [0.3, { x: -80 }],
        [0.62, { x: -8 }],
        [1, {}],
      ],
    },
  };
  return {
    rig: {
      build: 'die',
      bones: [
        { name: 'shadow', x: 0, y: 62 },
        { name: 'cube', x: 0, y: 0 },
      ],
      slots,
      width: 110,
      height: 110,
    },
    actions: { default: roll },
  };
}
