import { box, disc, oval } from '#content/art/draw/shapes';
import type { Action } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part, Slot } from '#content/art/models/Part';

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

/** A die whose six faces are slots of their own, from 6 down to 1; whoever throws it shows one. */
export function die(): Model {
  const cube = box(-48, -48, 96, 96, 22, ['#FFFFFF', '#E9E0F0'], 'stroke="#7B4A24" stroke-width="5"');
  const face = (pips: [number, number][]): Part => ({
    area: [-52, -52, 104, 104],
    body: pips.map(([x, y]) => disc(x * 24, y * 24, 9, pips.length === 1 ? '#E2402E' : '#5A3A6E')).join(''),
  });
  const slots: Slot[] = [
    {
      name: 'shadow',
      bone: 'shadow',
      part: { area: [-60, -14, 120, 28], body: oval(0, 0, 56, 12, '#203015', 'opacity="0.28"') },
    },
    { name: 'cube', bone: 'cube', part: { area: [-52, -52, 104, 104], body: cube } },
    ...[6, 5, 4, 3, 2, 1].map((number): Slot => ({
      name: String(number),
      bone: 'cube',
      part: face(PIPS[number - 1]!),
      alpha: number === 6 ? 1 : 0,
    })),
  ];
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
        { name: 'shadow', x: 0, y: 50 },
        { name: 'cube', x: 0, y: 0 },
      ],
      slots,
      width: 110,
      height: 110,
    },
    actions: { default: roll },
  };
}
