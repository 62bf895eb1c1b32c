/*
 * Composes the `jineng` action from the shared parts of `strike` and one entry of HANDS. `beats`
 * supplies the times that tracks, face and event share, so that pose and hit fall together. Two
 * carriers move the whole body: `leap` jumps and lands at the hit, `rise` lifts slowly and lets go
 * in the air. Their other keys are fixed seconds, so the hit has to stay between 0.62 and 0.84 and
 * the end after 0.9; the 0.7 and 1.1 in BLOWS fit.
 */
import type { Action } from '#content/art/models/Action';
import type { Moves } from '#content/art/figures/Figure';
import { BLOWS } from '#content/art/models/moves/blows';
import { each, type Tracks } from '#content/art/models/moves/keys';
import { arc, beats, effort, flash, lunge, whip, type Beats } from '#content/art/models/moves/strike';

/**
 * Where `leap` puts body and shadow from the hit until 0.88; `rise` goes only 10 forward.
 */
const { reach } = BLOWS.jineng;

/** Gathers strength, leaps high and lands with the blow. */
const leap = (t: Beats, height: number): Tracks => ({
  body: [
    [0, {}, 'out'],
    [0.2, { y: 6 }, 'out'],
    [0.44, { x: 6, y: -height }],
    [0.57, { x: 10, y: -height - 3 }, 'in'],
    [t.hit, { x: reach }],
    [0.88, { x: reach }],
    [t.end, {}],
  ],
  trunk: [
    [0, {}],
    [0.2, { scaleX: 1.12, scaleY: 0.82 }, 'out'],
    [0.44, { scaleX: 0.94, scaleY: 1.1, turn: -13 }],
    [0.57, { turn: -18 }, 'in'],
    [t.hit, { turn: 17, scaleX: 1.12, scaleY: 0.85 }],
    [0.84, { turn: 9, scaleX: 0.99, scaleY: 1.02 }],
    [t.end, {}],
  ],
  shadow: [
    [0, {}],
    [0.44, { scaleX: 0.6, scaleY: 0.6 }],
    [0.57, { x: 10, scaleX: 0.6, scaleY: 0.6 }, 'in'],
    [t.hit, { x: reach, scaleX: 1.15, scaleY: 1.1 }],
    [0.88, { x: reach }],
    [t.end, {}],
  ],
});

/** Rises slowly, stands in the air with open arms, and lets go. */
const rise = (t: Beats): Tracks => ({
  body: [
    [0, {}, 'out'],
    [0.16, { y: 5 }],
    [0.5, { y: -22 }],
    [0.62, { y: -25 }, 'in'],
    [t.hit, { x: 10, y: -19 }, 'out'],
    [0.9, { x: 6, y: -10 }, 'in'],
    [t.end, {}],
  ],
  trunk: whip(t, { turn: -7, scaleX: 0.97, scaleY: 1.05 }, { turn: 9 }, { turn: 4 }),
  armB: whip(t, { turn: 92 }, { turn: 66 }),
  legF: whip(t, { turn: -14 }, { turn: 10 }),
  legB: whip(t, { turn: 18 }, { turn: 26 }),
  shadow: whip(t, { scaleX: 0.7, scaleY: 0.7 }, { scaleX: 0.75, scaleY: 0.75 }),
});

const HANDS: Record<Moves, (t: Beats) => Tracks> = {
  // The arm passes through more poses than `whip` is given elsewhere: from 18 back over -100 and
  // -178 to -192 at 0.6, then 164 degrees down to -28 by the hit at 0.7.
  slash: (t) => ({
    ...leap(t, 50),
    armF: [
      [0, {}],
      [0.2, { turn: 18 }, 'in'],
      [0.34, { turn: -100, x: -12, y: -10 }, 'out'],
      [0.48, { turn: -178, x: -34, y: -22 }],
      [0.6, { turn: -192, x: -40, y: -24 }, 'in'],
      [t.hit, { turn: -28 }],
      [0.88, { turn: -18 }],
      [t.end, {}],
    ],
    weapon: whip(t, { turn: 104 }, { turn: 104 }),
    ...arc(t, -90, 1.25),
  }),
  bash: (t) => ({
    ...leap(t, 44),
    armF: whip(t, { turn: -64, y: -10 }, { turn: 12, x: 18, y: 8 }),
    weapon: whip(t, { turn: 50, scaleX: 1.1, scaleY: 1.1 }, { scaleX: 1.2, scaleY: 1.2 }),
  }),
  // At the hit the arm is driven back to x -20 and then eases to -12, where `cast` pushes it
  // forward to 8.
  shoot: (t) => ({
    ...rise(t),
    armF: whip(t, { turn: -26, y: -4 }, { turn: -44, x: -20 }, { turn: -34, x: -12 }),
    weapon: whip(t, { turn: 10, scaleX: 1.08, scaleY: 1.08 }, { turn: -20, scaleX: 1.15, scaleY: 1.15 }),
  }),
  cast: (t) => ({
    ...rise(t),
    armF: whip(t, { turn: -112, y: -8 }, { turn: -50, x: 8 }),
    weapon: whip(t, { turn: 92, scaleX: 1.12, scaleY: 1.12 }, { turn: 76, scaleX: 1.2, scaleY: 1.2 }),
  }),
  body: (t) => ({
    ...leap(t, 58),
    armF: whip(t, { turn: -90 }, { turn: 36 }),
    armB: whip(t, { turn: 70 }, { turn: -10 }),
    ...each('clawF', () => whip(t, { turn: -40 }, { turn: 26 })),
    ...each('clawB', () => whip(t, { turn: 40 }, { turn: -26 })),
  }),
};

/** It has worked: a smile until the end. */
const proud = (t: Beats, { eyes = [], mouth = [] }: Action['shows'] = {}): Action['shows'] => ({
  eyes: [...eyes.slice(0, -1), [t.held + 0.06, 'happy']],
  mouth: mouth.slice(0, -1),
});

export function skill(moves: Moves): Action {
  const t = beats(BLOWS.jineng);
  const hands = HANDS[moves](t);
  // A track from `hands` replaces the one of the same name from `lunge` whole; nothing is blended.
  // Only `slash` uses `arc`, so for the others `hands.swing` is undefined, `slots` is too, and the
  // last spread in `shows` adds nothing. `proud` cuts the last key of eyes and mouth from `effort`
  // and lets the eyes end happy at `t.held` + 0.06.
  return {
    seconds: t.end,
    bones: { ...lunge(t, reach), ...hands },
    slots: hands.swing && flash(t).slots,
    shows: { ...proud(t, effort(t, moves === 'cast' ? 'closed' : 'fierce')), ...(hands.swing && flash(t).shows) },
    events: [[t.hit, 'hit']],
  };
}
