import type { Action, Key, Offset } from '#content/art/models/Action';

/** Sways between two poses and comes back to the first. */
const sway = (seconds: number, from: Offset, to: Offset): Key[] => [
  [0, from],
  [seconds / 2, to],
  [seconds, from],
];

function run(seconds: number, stride: number, lean: number): Action {
  const half = seconds / 2;
  const swing = (angle: number): Key[] => sway(seconds, { turn: angle }, { turn: -angle });
  return {
    seconds,
    loop: true,
    bones: {
      body: [
        [0, { y: 0 }, 'out'],
        [half / 2, { y: -7 }, 'in'],
        [half, { y: 0 }, 'out'],
        [half * 1.5, { y: -7 }, 'in'],
        [seconds, { y: 0 }],
      ],
      trunk: sway(seconds, { turn: lean - 2 }, { turn: lean + 3 }),
      head: sway(seconds, { turn: -lean / 2 }, { turn: -lean / 2 - 3 }),
      legB: swing(stride),
      legF: swing(-stride),
      armB: swing(-stride),
      armF: swing(stride * 0.8),
      shadow: [
        [0, {}],
        [half / 2, { scaleX: 0.88, scaleY: 0.88 }],
        [half, {}],
        [half * 1.5, { scaleX: 0.88, scaleY: 0.88 }],
        [seconds, {}],
      ],
    },
  };
}

/** Swings back, strikes forward and returns; the blow lands at `hit`. */
function strike(seconds: number, hit: number, arm: [back: number, through: number], reach: number): Action {
  const recover = hit + 0.12;
  return {
    seconds,
    bones: {
      body: [
        [0, {}, 'out'],
        [hit * 0.55, { x: -9 }, 'in'],
        [hit, { x: reach }],
        [recover, { x: reach }],
        [seconds, {}],
      ],
      trunk: [
        [0, {}, 'out'],
        [hit * 0.55, { turn: -11, scaleY: 0.95 }, 'in'],
        [hit, { turn: 13, scaleY: 1.04 }],
        [recover, { turn: 10 }],
        [seconds, {}],
      ],
      head: [
        [0, {}],
        [hit * 0.55, { turn: 6 }, 'in'],
        [hit, { turn: -8 }],
        [seconds, {}],
      ],
      armF: [
        [0, {}, 'out'],
        [hit * 0.6, { turn: arm[0] }, 'in'],
        [hit, { turn: arm[1] }, 'out'],
        [recover, { turn: arm[1] + 8 }],
        [seconds, {}],
      ],
      armB: [
        [0, {}],
        [hit * 0.6, { turn: 30 }, 'in'],
        [hit, { turn: -25 }],
        [seconds, {}],
      ],
      legF: [
        [0, {}],
        [hit, { turn: -22 }],
        [recover, { turn: -22 }],
        [seconds, {}],
      ],
      legB: [
        [0, {}],
        [hit, { turn: 20 }],
        [recover, { turn: 20 }],
        [seconds, {}],
      ],
      shadow: [
        [0, {}],
        [hit, { x: reach }],
        [recover, { x: reach }],
        [seconds, {}],
      ],
    },
    events: [[hit, 'hit']],
  };
}

const idle = (seconds: number): Action => ({
  seconds,
  loop: true,
  bones: {
    trunk: sway(seconds, { scaleX: 1, scaleY: 1 }, { scaleX: 1.02, scaleY: 0.965 }),
    head: [
      [0, { turn: -1 }],
      [seconds * 0.55, { y: 1, turn: 1.5 }],
      [seconds, { turn: -1 }],
    ],
    armB: sway(seconds, { turn: -2 }, { turn: 6 }),
    armF: sway(seconds, { turn: 2 }, { turn: -6 }),
  },
});

/** Gathers strength, leaps with the weapon raised and lands with a blow. */
const skill: Action = {
  seconds: 1.1,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.22, { y: 7 }, 'out'],
      [0.45, { x: 6, y: -46 }],
      [0.56, { x: 10, y: -48 }, 'in'],
      [0.7, { x: 24 }],
      [0.88, { x: 24 }],
      [1.1, {}],
    ],
    trunk: [
      [0, {}],
      [0.22, { scaleX: 1.1, scaleY: 0.84 }, 'out'],
      [0.45, { scaleX: 0.95, scaleY: 1.08, turn: -14 }],
      [0.56, { turn: -18 }, 'in'],
      [0.7, { turn: 16, scaleX: 1.1, scaleY: 0.88 }],
      [0.88, { turn: 8 }],
      [1.1, {}],
    ],
    head: [
      [0, {}],
      [0.22, { y: 4 }],
      [0.45, { turn: -6 }],
      [0.7, { turn: 8 }],
      [1.1, {}],
    ],
    armF: [
      [0, {}],
      [0.22, { turn: 20 }, 'out'],
      [0.45, { turn: -125 }],
      [0.56, { turn: -140 }, 'in'],
      [0.7, { turn: -10 }],
      [0.88, { turn: -6 }],
      [1.1, {}],
    ],
    armB: [
      [0, {}],
      [0.22, { turn: -15 }, 'out'],
      [0.45, { turn: 110 }],
      [0.7, { turn: 20 }],
      [1.1, {}],
    ],
    legF: [
      [0, {}],
      [0.45, { turn: -35 }],
      [0.7, { turn: -15 }],
      [1.1, {}],
    ],
    legB: [
      [0, {}],
      [0.45, { turn: 30 }],
      [0.7, { turn: 18 }],
      [1.1, {}],
    ],
    shadow: [
      [0, {}],
      [0.45, { scaleX: 0.6, scaleY: 0.6 }],
      [0.56, { x: 10, scaleX: 0.6, scaleY: 0.6 }, 'in'],
      [0.7, { x: 24 }],
      [0.88, { x: 24 }],
      [1.1, {}],
    ],
  },
  events: [[0.7, 'hit']],
};

const flinch: Action = {
  seconds: 0.4,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.08, { x: -13 }],
      [0.2, { x: -9 }],
      [0.4, {}],
    ],
    trunk: [
      [0, {}, 'out'],
      [0.08, { turn: -15, scaleX: 0.94 }],
      [0.2, { turn: -8 }],
      [0.4, {}],
    ],
    head: [
      [0, {}, 'out'],
      [0.08, { turn: -14, x: -3 }],
      [0.2, { turn: 6 }],
      [0.4, {}],
    ],
    armF: [
      [0, {}, 'out'],
      [0.1, { turn: -50 }],
      [0.4, {}],
    ],
    armB: [
      [0, {}, 'out'],
      [0.1, { turn: 50 }],
      [0.4, {}],
    ],
  },
};

/** Stays lying; whoever plays it lets the body fade. */
const fall: Action = {
  seconds: 0.9,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.16, { x: -10, y: -18, turn: -20 }, 'in'],
      [0.46, { x: 8, y: -16, turn: -88 }, 'out'],
      [0.56, { x: 6, y: -23, turn: -84 }, 'in'],
      [0.66, { x: 5, y: -16, turn: -88 }],
      [0.9, { x: 5, y: -16, turn: -88 }],
    ],
    head: [
      [0, {}],
      [0.16, { turn: 14 }],
      [0.46, { turn: -10 }],
      [0.9, { turn: -4 }],
    ],
    armF: [
      [0, {}],
      [0.2, { turn: -90 }],
      [0.5, { turn: -30 }],
      [0.9, { turn: -24 }],
    ],
    armB: [
      [0, {}],
      [0.2, { turn: 80 }],
      [0.5, { turn: 40 }],
      [0.9, { turn: 34 }],
    ],
    legF: [
      [0, {}],
      [0.3, { turn: -40 }],
      [0.6, { turn: -8 }],
      [0.9, { turn: -6 }],
    ],
    legB: [
      [0, {}],
      [0.3, { turn: 26 }],
      [0.6, { turn: 8 }],
      [0.9, { turn: 6 }],
    ],
    shadow: [
      [0, {}],
      [0.46, { x: -28, scaleX: 1.4 }],
      [0.9, { x: -28, scaleX: 1.4 }],
    ],
  },
};

/** Everything that anyone asks a character to do. */
export const MOVEMENTS: Record<string, Action> = {
  daiji: idle(1.6),
  paobu: run(0.56, 38, 7),
  paobu2: run(0.44, 44, 11),
  walk: run(0.84, 24, 3),
  gongji: strike(0.66, 0.3, [-95, 40], 24),
  gongji2: strike(0.6, 0.26, [-130, 55], 16),
  gongji3: strike(0.74, 0.36, [60, -95], 30),
  jineng: skill,
  shouji: flinch,
  siwang: fall,
};
