/*
 * Builds the movements of each build as tracks of keys: a time in seconds, an offset from the pose
 * at rest, and often the manner of easing towards the next key. An empty offset is the pose at
 * rest, so movements that end on one hand over smoothly to the next. Small functions make the
 * tracks from a few numbers, and the tables at the end file them under the names that callers ask
 * for. Looped movements close on the pose they began with, or they would jerk at the seam.
 */
import type { Action, Key, Offset } from '#content/art/models/Action';
import type { Build } from '#content/art/models/creature';

/** Sways between two poses and comes back to the first. */
const sway = (seconds: number, from: Offset, to: Offset): Key[] => [
  [0, from],
  [seconds / 2, to],
  [seconds, from],
];

/**
 * One round is two steps, so the body rises twice while each leg swings forth and back once. With
 * 0.56 seconds it is highest at 0.14 and 0.42, when the legs pass each other, and lowest at 0,
 * 0.28 and 0.56, when they are furthest apart. The shadow shrinks at the same moments as the body
 * rises.
 */
function run(seconds: number, stride: number, lean: number): Action {
  const half = seconds / 2;
  // Goes from one side to the other and back. The legs get opposite signs, and each arm swings
  // with the leg of the other side, the front one by only 80 percent because it carries the
  // weapon's bone. A stride of 0 keeps all four still and leaves just the bobbing and the lean.
  const swing = (angle: number): Key[] => sway(seconds, { turn: angle }, { turn: -angle });
  // The head turns against the trunk by about half the lean, which keeps the gaze forward: with a
  // lean of 7 the trunk sways between 5 and 10, the head between -3.5 and -6.5.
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

/** The arc of light that a blow draws into the air. */
const flash = (hit: number): Action['slots'] => ({
  swing: [
    [0, { alpha: 0 }, 'jump'],
    [hit - 0.04, { alpha: 0.6 }, 'line'],
    [hit, { alpha: 1 }, 'out'],
    [hit + 0.14, { alpha: 0 }],
  ],
});

/** The arc follows the weapon: it opens, overshoots and thins out. */
const sweep = (hit: number, from: number): Key[] => [
  [0, { turn: from, scaleX: 0.6, scaleY: 0.6 }, 'jump'],
  [hit - 0.04, { turn: from, scaleX: 0.7, scaleY: 0.7 }, 'line'],
  [hit + 0.02, { turn: from * 0.2, scaleX: 1.1, scaleY: 1.1 }, 'out'],
  [hit + 0.14, { turn: 0, scaleX: 1.2, scaleY: 1 }],
];

interface Blow {
  /**
   * Has to be longer than hit + 0.26, the last moment worked out from the blow, or the closing
   * keys would fall out of order.
   */
  seconds: number;
  /**
   * The moment of contact in seconds, on which the other times, the arc of light and the event all
   * depend. It must exceed about 0.18, since only then does hit - 0.08 come after hit * 0.55.
   */
  hit: number;
  /** Where the arm gathers strength, and where it ends. */
  arm: [back: number, through: number];
  /**
   * How far the body shoots forward. The shadow goes the same way, as it hangs on no other bone
   * and would otherwise stay behind.
   */
  reach: number;
  /** Where the arc of light begins. */
  arc: number;
}

/** Crouches back, holds, shoots forward, stands in the blow for a moment and settles. */
function strike({ seconds, hit, arm, reach, arc }: Blow): Action {
  // Over half of the time before the blow goes into crouching back. With a hit at 0.3 the pose is
  // reached at 0.165, held until 0.22, and the blow lands 0.08 seconds later; the body then stays
  // forward until 0.4 and has settled by 0.56.
  const gathered = hit * 0.55;
  // The rush forward takes the same 0.08 seconds in every blow, however long the crouch before it.
  // The arc of light appears halfway through, at hit - 0.04.
  const start = hit - 0.08;
  // For a tenth of a second the pose barely changes, so that the eye can catch the blow.
  const held = hit + 0.1;
  // Here body and trunk have swung slightly past their rest, to -3, before they come back to it.
  // The limbs have no key at this time and go straight home.
  const settled = hit + 0.26;
  // The arm goes a little beyond both of its angles: with -72 and 42 it creeps on to -77.76 before
  // the rush and follows through to 50.4 after the hit. The trunk is squashed while it gathers and
  // stretched at the hit, width and height changing in opposite ways so that it seems to keep its
  // bulk. The legs part in opposite directions for the lunge. The event carries the same time as
  // the contact, so a change of hit moves picture and effect together.
  return {
    seconds,
    bones: {
      body: [
        [0, {}, 'out'],
        [gathered, { x: -16 }],
        [start, { x: -18 }, 'in'],
        [hit, { x: reach }],
        [held, { x: reach + 2 }],
        [settled, { x: -3 }],
        [seconds, {}],
      ],
      trunk: [
        [0, {}, 'out'],
        [gathered, { turn: -15, scaleX: 1.07, scaleY: 0.88 }],
        [start, { turn: -17, scaleX: 1.08, scaleY: 0.86 }, 'in'],
        [hit, { turn: 20, scaleX: 0.96, scaleY: 1.08 }, 'out'],
        [held, { turn: 17, scaleX: 1.04, scaleY: 0.95 }],
        [settled, { turn: -3 }],
        [seconds, {}],
      ],
      head: [
        [0, {}],
        [start, { turn: 9 }, 'in'],
        [hit, { turn: -12 }],
        [held, { turn: -6 }],
        [seconds, {}],
      ],
      armF: [
        [0, {}, 'out'],
        [gathered, { turn: arm[0] }],
        [start, { turn: arm[0] * 1.08 }, 'in'],
        [hit, { turn: arm[1] }, 'out'],
        [held, { turn: arm[1] * 1.2 }],
        [seconds, {}],
      ],
      armB: [
        [0, {}],
        [start, { turn: 45 }, 'in'],
        [hit, { turn: -45 }],
        [held, { turn: -50 }],
        [seconds, {}],
      ],
      legF: [
        [0, {}],
        [gathered, { turn: 10 }, 'in'],
        [hit, { turn: -38 }],
        [held, { turn: -38 }],
        [seconds, {}],
      ],
      legB: [
        [0, {}],
        [gathered, { turn: -6 }, 'in'],
        [hit, { turn: 34 }],
        [held, { turn: 34 }],
        [seconds, {}],
      ],
      shadow: [
        [0, {}],
        [start, { x: -16 }, 'in'],
        [hit, { x: reach, scaleX: 1.12 }],
        [held, { x: reach, scaleX: 1.12 }],
        [seconds, {}],
      ],
      swing: sweep(hit, arc),
    },
    slots: flash(hit),
    events: [[hit, 'hit']],
  };
}

/**
 * The trunk sinks to 0.965 of its height and widens a little, like breathing. The head is lowest
 * at 55 percent of the time and not at half, so it trails behind: at 0.88 instead of 0.8 in a
 * round of 1.6 seconds. The arms move in opposite directions.
 */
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

/**
 * The shadow shrinks as the body rises by 10, which shows the height, since the shadow itself
 * stays on the ground. All three tracks share one length and turn back at 0.8 seconds.
 */
const hover: Action = {
  seconds: 1.6,
  loop: true,
  bones: {
    body: sway(1.6, { y: 0 }, { y: -10 }),
    trunk: sway(1.6, { turn: -2 }, { turn: 3 }),
    shadow: sway(1.6, { scaleX: 1, scaleY: 1 }, { scaleX: 0.88, scaleY: 0.88 }),
  },
};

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
    swing: sweep(0.7, -90),
    shadow: [
      [0, {}],
      [0.45, { scaleX: 0.6, scaleY: 0.6 }],
      [0.56, { x: 10, scaleX: 0.6, scaleY: 0.6 }, 'in'],
      [0.7, { x: 24 }],
      [0.88, { x: 24 }],
      [1.1, {}],
    ],
  },
  slots: flash(0.7),
  events: [[0.7, 'hit']],
};

/** Thrown back with the blow, swings over and finds its feet again. */
const flinch: Action = {
  seconds: 0.42,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.07, { x: -20 }],
      [0.16, { x: -17 }],
      [0.3, { x: 3 }],
      [0.42, {}],
    ],
    trunk: [
      [0, {}, 'out'],
      [0.07, { turn: -20, scaleX: 0.88, scaleY: 1.08 }],
      [0.16, { turn: -14, scaleX: 1.06, scaleY: 0.93 }],
      [0.3, { turn: 5 }],
      [0.42, {}],
    ],
    head: [
      [0, {}, 'out'],
      [0.09, { turn: -16, x: -4 }],
      [0.22, { turn: 8 }],
      [0.42, {}],
    ],
    armF: [
      [0, {}, 'out'],
      [0.1, { turn: -70 }],
      [0.42, {}],
    ],
    armB: [
      [0, {}, 'out'],
      [0.1, { turn: 60 }],
      [0.42, {}],
    ],
    legF: [
      [0, {}, 'out'],
      [0.08, { turn: -26 }],
      [0.3, {}],
    ],
    shadow: [
      [0, {}, 'out'],
      [0.07, { x: -18 }],
      [0.3, {}],
    ],
    impact: [
      [0, { scaleX: 0.45, scaleY: 0.45 }, 'out'],
      [0.08, { turn: 14, scaleX: 1.1, scaleY: 1.1 }],
      [0.17, { turn: 22, scaleX: 1.25, scaleY: 1.25 }],
    ],
  },
  slots: {
    impact: [
      [0, { alpha: 1 }],
      [0.08, { alpha: 0.95 }],
      [0.17, { alpha: 0 }],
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

/** Those without legs of their own to move get about in leaps. */
const leap = (seconds: number, height: number): Action => ({
  seconds,
  loop: true,
  bones: {
    body: [
      [0, {}, 'out'],
      [seconds * 0.45, { y: -height }, 'in'],
      [seconds * 0.9, {}],
      [seconds, {}],
    ],
    trunk: [
      [0, { scaleX: 1.07, scaleY: 0.9 }, 'out'],
      [seconds * 0.25, { turn: -7, scaleX: 0.96, scaleY: 1.06 }],
      [seconds * 0.7, { turn: 7, scaleX: 0.97, scaleY: 1.04 }],
      [seconds, { scaleX: 1.07, scaleY: 0.9 }],
    ],
    shadow: [
      [0, {}],
      [seconds * 0.45, { scaleX: 0.8, scaleY: 0.8 }],
      [seconds * 0.9, {}],
      [seconds, {}],
    ],
  },
});

/** Turns over and lies on its back, which then is `lift` higher than its feet were. */
const overturn = (lift: number): Action => ({
  seconds: 0.9,
  bones: {
    body: [
      [0, {}, 'out'],
      [0.2, { x: -12, y: -lift * 0.75, turn: -70 }, 'in'],
      [0.46, { x: -8, y: -lift, turn: -186 }, 'out'],
      [0.56, { x: -8, y: -lift - 9, turn: -177 }, 'in'],
      [0.66, { x: -8, y: -lift, turn: -182 }],
      [0.9, { x: -8, y: -lift, turn: -180 }],
    ],
    trunk: [
      [0, {}],
      [0.44, {}],
      [0.48, { scaleX: 1.1, scaleY: 0.88 }],
      [0.6, {}],
    ],
    shadow: [
      [0, {}],
      [0.9, { x: -8 }],
    ],
  },
});

/** Everything that anyone asks a character to do. */
const UPRIGHT: Record<string, Action> = {
  daiji: idle(1.6),
  paobu: run(0.56, 38, 7),
  paobu2: run(0.44, 44, 11),
  walk: run(0.84, 24, 3),
  gongji: strike({ seconds: 0.72, hit: 0.3, arm: [-72, 42], reach: 38, arc: -70 }),
  gongji2: strike({ seconds: 0.64, hit: 0.26, arm: [-88, 55], reach: 26, arc: -90 }),
  gongji3: strike({ seconds: 0.8, hit: 0.36, arm: [60, -70], reach: 44, arc: 70 }),
  jineng: skill,
  shouji: flinch,
  siwang: fall,
};
/**
 * The spread has to come first so that the entries after it replace the upright ones. Blows,
 * skill, flinch and idling are kept as they are, even though their tracks for head, legs and back
 * arm have no bone in this skeleton. Falling needs a lift of 108 because the joint lies near the
 * feet: half a turn around it would otherwise put the whole picture below the ground.
 */
const WHOLE = { ...UPRIGHT, paobu: leap(0.5, 20), paobu2: leap(0.4, 24), walk: leap(0.7, 10), siwang: overturn(108) };

/**
 * Every build answers to the same ten names, so a caller can ask for a movement without knowing
 * the build. Those in the air take the blows from the whole pictures but run with a stride of 0,
 * which bobs and leans without leaps. Their lift in the fall is smaller, 72, as their body already
 * starts 22 higher.
 */
export const MOVEMENTS: Record<Build, Record<string, Action>> = {
  upright: UPRIGHT,
  whole: WHOLE,
  airborne: {
    ...WHOLE,
    daiji: hover,
    paobu: run(0.56, 0, 7),
    paobu2: run(0.44, 0, 11),
    walk: run(0.84, 0, 3),
    siwang: overturn(72),
  },
};
