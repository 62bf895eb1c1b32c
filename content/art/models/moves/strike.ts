/*
 * Turns a blow, given by its length, moment of impact and reach, into a complete action. The blow
 * is first cut into named moments, and every track is keyed to these, so body, hands, light and
 * face meet at the same instant. A common lunge comes first; a recoil and then the hands of the
 * chosen fighting style are laid over it, and a later layer replaces whole bones of an earlier
 * one. The light of the swing is added only when the hands bring a swing track.
 */
import type { Action, Key, Offset } from '#content/art/models/Action';
import type { Moves } from '#content/art/figures/Figure';
import type { Blow } from '#content/art/models/moves/blows';
import { each, later, type Tracks } from '#content/art/models/moves/keys';

/** The moments of a blow: strength is gathered, held, let go; it hits, stands for a moment, and all settles. */
export interface Beats {
  /**
   * Only the overhead arm and the face use this moment.
   */
  half: number;
  /**
   * End of the wind-up, a share of the time before impact, so slow blows gather for longer.
   */
  gathered: number;
  /**
   * A fixed 0.08 before the hit: the strike itself is equally fast however long the blow was
   * prepared.
   */
  start: number;
  /**
   * The same moment at which strike sends its 'hit' event, so what is seen and what is reported
   * agree.
   */
  hit: number;
  /**
   * The follow-through is reached 0.1 after the hit.
   */
  held: number;
  /**
   * Normally 0.26 after the hit, but at least 0.06 before the end, which leaves room for the last
   * key.
   */
  settled: number;
  /**
   * Whip and lunge close with an empty offset here, so the figure is back at rest when the action
   * is over.
   */
  end: number;
}

/**
 * With hit 0.5 and seconds 1 the moments are 0.14, 0.275, 0.42, 0.5, 0.6, 0.76 and 1; with seconds
 * 0.7 the cap brings settled down to 0.64. They stay in rising order only while hit is above about
 * 0.18 and seconds exceeds hit by more than 0.16. Keep to that when a new blow is defined.
 */
export const beats = ({ seconds, hit }: Blow): Beats => ({
  half: hit * 0.28,
  gathered: hit * 0.55,
  start: hit - 0.08,
  hit,
  held: hit + 0.1,
  settled: Math.min(hit + 0.26, seconds - 0.06),
  end: seconds,
});

/** Back, further back, through, a little further, home. */
export const whip = (t: Beats, back: Offset, through: Offset, after: Offset = through): Key[] => [
  [0, {}, 'out'],
  [t.gathered, back],
  [t.start, grown(back), 'in'],
  [t.hit, through, 'out'],
  [t.held, after],
  [t.end, {}],
];

/**
 * Lets the drawn-back pose creep on between gathered and start instead of freezing: a turn of -72
 * becomes -77.76. Only turn and x grow; y and the scales are copied as they are. A missing or zero
 * value is falsy and spreads to nothing, which also keeps undefined from being multiplied into
 * NaN.
 */
const grown = (offset: Offset): Offset => ({
  ...offset,
  ...(offset.turn && { turn: offset.turn * 1.08 }),
  ...(offset.x && { x: offset.x * 1.1 }),
});

/** An arm that goes over the head must be led there, else it takes the short way behind the back. */
const overhead = (t: Beats, through: Offset): Key[] => [
  [0, {}, 'in'],
  [t.half, { turn: -105, x: -14, y: -12 }, 'out'],
  [t.gathered, { turn: -186, x: -38, y: -24 }],
  [t.start, { turn: -196, x: -44, y: -26 }, 'in'],
  [t.hit, through, 'out'],
  [t.held, { ...through, turn: through.turn! + 12 }],
  [t.end, {}],
];

/** What every blow does to the body, whatever the hands do. */
export function lunge(t: Beats, reach: number, weight = 1): Tracks {
  // One motion for tail and trail. It goes further after the hit, from 8 to 24, as loose things
  // do, and the delay handed to later rises by 0.03 with each order, so the joints follow one
  // another.
  const drag = whip(t, { turn: -12 }, { turn: 8 }, { turn: 24 });
  // Reach moves body and shadow together, so the shadow stays below the leap; the lift in y is
  // left to the body. Weight scales that lift and the bending of the trunk up to held, while the
  // small swing back at settled is the same for all. With reach 60 the body goes -18, 60, 63, -3,
  // 0.
  return {
    body: [
      [0, {}, 'out'],
      [t.gathered, { x: -14 }],
      [t.start, { x: -18 }, 'in'],
      [t.hit, { x: reach, y: -14 * weight }, 'out'],
      [t.held, { x: reach + 3 }],
      [t.settled, { x: -3 }],
      [t.end, {}],
    ],
    trunk: [
      [0, {}, 'out'],
      [t.gathered, { turn: -15 * weight, scaleX: 1.06, scaleY: 0.9 }],
      [t.start, { turn: -17 * weight, scaleX: 1.08, scaleY: 0.87 }, 'in'],
      [t.hit, { turn: 23 * weight, scaleX: 0.96, scaleY: 1.08 }, 'out'],
      [t.held, { turn: 18 * weight, scaleX: 1.04, scaleY: 0.95 }],
      [t.settled, { turn: -3 }],
      [t.end, {}],
    ],
    head: whip(t, { turn: 9 }, { turn: -16 }, { turn: -8 }),
    top: later(whip(t, { turn: 6, y: 2 }, { turn: -10, y: -6 }, { turn: 4 }), 0.04),
    armB: whip(t, { turn: -72 }, { turn: 46 }, { turn: 50 }),
    second: whip(t, { turn: 40 }, { turn: -30 }),
    legF: whip(t, { turn: 20 }, { turn: -52 }, { turn: -36 }),
    legB: whip(t, { turn: -16 }, { turn: 46 }, { turn: 36 }),
    ...each('tail', (order) => later(drag, 0.06 + order * 0.03)),
    ...each('trail', (order) => later(drag, 0.08 + order * 0.03)),
    back: later(whip(t, { turn: -5 }, { turn: 9 }, { turn: -3 }), 0.04),
    ...each('wingF', () => whip(t, { turn: -24 }, { turn: 22 }, { turn: 12 })),
    ...each('wingB', () => whip(t, { turn: 24 }, { turn: -22 }, { turn: -12 })),
    shadow: [
      [0, {}],
      [t.start, { x: -16 }, 'in'],
      [t.hit, { x: reach, scaleX: 1.1 }],
      [t.held, { x: reach, scaleX: 1.1 }],
      [t.end, {}],
    ],
  };
}

/** The arc of light follows the weapon: it opens, overshoots and thins out. */
export const arc = (t: Beats, from: number, height = 1): Tracks => ({
  swing: [
    [0, { turn: from, scaleX: 0.6, scaleY: 0.6 * height }, 'jump'],
    [t.hit - 0.04, { turn: from, scaleX: 0.7, scaleY: 0.7 * height }, 'line'],
    [t.hit + 0.02, { turn: from * 0.2, scaleX: 1.1, scaleY: 1.1 * height }, 'out'],
    [t.hit + 0.14, { scaleX: 1.2, scaleY: height }],
  ],
});

/**
 * Slots and shows use the same window as arc, from 0.04 before the hit to 0.14 after it; with a
 * hit at 0.5 that is 0.46 to 0.64. Change the three together, or the light shows while it is not
 * moving.
 */
export const flash = (t: Beats): Pick<Action, 'slots' | 'shows'> => ({
  slots: {
    swing: [
      [0, { alpha: 0.6 }, 'jump'],
      [t.hit - 0.04, { alpha: 0.6 }, 'line'],
      [t.hit, { alpha: 1 }, 'out'],
      [t.hit + 0.14, { alpha: 0 }],
    ],
  },
  shows: {
    swing: [
      [0, 'nothing'],
      [t.hit - 0.04, ''],
      [t.hit + 0.14, 'nothing'],
    ],
  },
});

/** Grim while it lasts, with a shout at the blow. */
export const effort = (t: Beats, before = 'fierce'): Action['shows'] => ({
  eyes: [
    [0, before === 'fierce' ? '' : before],
    [before === 'fierce' ? t.half : t.start, 'fierce'],
    [t.settled + 0.04, ''],
  ],
  mouth: [
    [0, ''],
    [t.half, 'grin'],
    [t.start + 0.04, 'shout'],
    [t.held + 0.08, 'grin'],
    [t.settled + 0.06, ''],
  ],
});

/**
 * Being functions, the entries of HANDS run only when strike picks one. That is why they may call
 * limbs, which is declared below the table.
 */
type Hands = (t: Beats) => Tracks;

/** Three ways to strike for every kind of fighter: what the hands do, and the arc that the weapon draws. */
const HANDS: Record<Moves, [Hands, Hands, Hands]> = {
  slash: [
    (t) => ({ armF: overhead(t, { turn: -34 }), weapon: whip(t, { turn: 104 }, { turn: 102 }), ...arc(t, -40) }),
    (t) => ({
      armF: whip(t, { turn: 34, x: -14 }, { turn: -50, x: 12 }, { turn: -46, x: 14 }),
      weapon: whip(t, { turn: 28 }, { turn: 104 }),
      ...arc(t, -10, 0.4),
    }),
    (t) => ({
      armF: whip(t, { turn: 66, x: -8 }, { turn: -92, y: -4 }, { turn: -104 }),
      weapon: whip(t, { turn: 92 }, { turn: 84 }),
      ...arc(t, 70),
    }),
  ],
  bash: [
    (t) => ({
      armF: whip(t, { x: -10, turn: 12 }, { x: 26, y: -6, turn: -16 }),
      weapon: whip(t, { turn: -10 }, { turn: 14, scaleX: 1.1, scaleY: 1.1 }),
    }),
    (t) => ({
      armF: whip(t, { turn: -58, y: -10 }, { turn: 8, x: 22, y: 4 }),
      weapon: whip(t, { turn: 44 }, { turn: -4, scaleX: 1.08, scaleY: 1.08 }),
    }),
    (t) => ({
      armF: whip(t, { x: -16, y: 6, turn: 20 }, { x: 30, y: -18, turn: -30 }),
      weapon: whip(t, { turn: -16 }, { turn: 26, scaleX: 1.12, scaleY: 1.12 }),
    }),
  ],
  shoot: [
    (t) => ({
      armF: whip(t, { turn: -6, x: 4 }, { turn: -10, x: -16, y: -3 }, { turn: -7, x: -10 }),
      weapon: whip(t, { turn: 8 }, { turn: -8 }, { turn: -3 }),
    }),
    (t) => ({ armF: whip(t, { turn: -4 }, { turn: -8, x: -12 }), weapon: whip(t, { turn: 4 }, { turn: -6 }) }),
    (t) => ({
      armF: whip(t, { turn: -24, y: -4 }, { turn: -32, x: -18, y: -6 }, { turn: -28, x: -12 }),
      weapon: whip(t, { turn: 26 }, { turn: 12 }),
    }),
  ],
  cast: [
    (t) => ({
      armF: whip(t, { turn: -104, x: -8, y: -6 }, { turn: -56, x: 6 }),
      weapon: whip(t, { turn: 84 }, { turn: 82 }),
      armB: whip(t, { turn: 66 }, { turn: 20 }),
    }),
    (t) => ({
      armF: whip(t, { turn: 26 }, { turn: -60, x: 6 }),
      weapon: whip(t, { turn: -30 }, { turn: 80 }),
      armB: whip(t, { turn: 30 }, { turn: -30 }),
    }),
    (t) => ({
      armF: whip(t, { turn: 30, y: 4 }, { turn: -112, y: -8 }),
      weapon: whip(t, { turn: -16 }, { turn: 92 }),
      armB: whip(t, { turn: -20 }, { turn: 84 }),
    }),
  ],
  body: [
    (t) => ({ ...limbs(t, -84, 36), head: whip(t, { turn: -13, x: -5 }, { turn: 13, x: 9 }, { turn: 8, x: 7 }) }),
    (t) => ({ ...limbs(t, 40, -48), head: whip(t, { turn: 8, y: 4 }, { turn: -11, x: 8, y: -4 }) }),
    (t) => ({ ...limbs(t, -60, 60), head: whip(t, { turn: -18, y: 3 }, { turn: 18, x: 6 }) }),
  ],
};

/** Arms, claws and fins of those who fight with all of their body. */
const limbs = (t: Beats, back: number, through: number): Tracks => ({
  armF: whip(t, { turn: back }, { turn: through }),
  armB: whip(t, { turn: -back * 0.6 }, { turn: -through * 0.5 }),
  weapon: whip(t, { turn: back * 0.2 }, { turn: Math.abs(through) * 0.9 }),
  ...each('clawF', (order) => whip(t, { turn: back * 0.4 }, { turn: through * (0.7 - order * 0.15), x: 4 })),
  ...each('clawB', (order) => whip(t, { turn: -back * 0.4 }, { turn: -through * (0.5 - order * 0.15), x: 4 })),
  ...each('stepF', () => whip(t, { turn: 10 }, { turn: -18 })),
  ...each('stepB', () => whip(t, { turn: -8 }, { turn: 16 })),
});

/** Who shoots is thrown back instead of leaping forward. */
const recoil = (t: Beats): Tracks => ({
  body: whip(t, { x: 3 }, { x: -12 }, { x: -9 }),
  trunk: whip(t, { turn: 4, scaleX: 1.04, scaleY: 0.94 }, { turn: -12, scaleX: 0.98, scaleY: 1.04 }, { turn: -8 }),
  head: whip(t, { turn: -3 }, { turn: 8 }, { turn: 4 }),
  armB: whip(t, { turn: -24 }, { turn: 26 }),
  legF: whip(t, {}, { turn: -12 }, { turn: -9 }),
  legB: whip(t, {}, { turn: 14 }, { turn: 10 }),
  shadow: whip(t, {}, { x: -10 }),
});

/**
 * Moves picks the style and way one of its three variants; the blow supplies timing and reach.
 */
export function strike(moves: Moves, way: 0 | 1 | 2, blow: Blow): Action {
  // Computed once and handed to every helper, which keeps all tracks on the same moments.
  const t = beats(blow);
  const hands = HANDS[moves][way](t);
  // Casters hardly lunge: at 0.45 the trunk turns 10.35 instead of 23 at the hit, and their reach
  // is halved below.
  const light = moves === 'cast' ? 0.45 : 1;
  // The order of the spreads decides. Recoil replaces body and shadow of the lunge, so reach has
  // no effect on shooting; hands come last and win, as with armB in cast or head in body. Only the
  // slash variants contain arc, so for the others slots is undefined and the spread in shows adds
  // nothing.
  return {
    seconds: blow.seconds,
    bones: { ...lunge(t, blow.reach * (moves === 'cast' ? 0.5 : 1), light), ...(moves === 'shoot' && recoil(t)), ...hands },
    slots: hands.swing && flash(t).slots,
    shows: { ...effort(t, moves === 'cast' ? 'closed' : 'fierce'), ...(hands.swing && flash(t).shows) },
    events: [[blow.hit, 'hit']],
  };
}
