/*
 * Builds a resting place as one looping scene: a tent with a pennant, luggage, and a fire with a
 * kettle over it. The still parts are listed first, then sparks and puffs of steam are added to
 * the same lists of slots, bones, moves and tints, which puts them in front. All motion shares one
 * length of time, and every track ends in the state it began with or returns to it unseen.
 */
import { outlined } from '#content/art/draw/compose';
import { type Finish, INK, solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import { box, disc, glow, group, line, oval, path } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Part, Slot } from '#content/art/models/Part';

const SECONDS = 2.4;
const SPARKS = 5;
const PUFFS = 3;

/**
 * `width` is a radius here: 170 gives a shadow 340 across.
 */
const ground = (x: number, y: number, width: number) => oval(x, y, width, width * 0.17, '#20301E', 'opacity="0.2"');

const BIG: Finish = { border: 3.6, light: 'litHead' };

/**
 * The far side with its stripes comes first and the front with the entrance last, so that the
 * front covers the edge where they meet. The pole is drawn twice, 12 wide in ink and 6 wide in
 * brown, which leaves an outline of 3 on both sides.
 */
const tent =
  ground(10, 0, 170) +
  line('M-44 -176V-206', INK, 12) +
  line('M-44 -176V-206', '#A86A3C', 6) +
  solid(
    path('M-44 -172L96 -172L156 0H20Z', ['#FFB65C', '#F0862F']),
    path('M-8 -172H26L100 0H56ZM60 -172H96L156 0H124Z', '#FFF1D0', 'opacity="0.8"'),
    BIG,
  ) +
  solid(
    path('M-44 -172L20 0H-136Z', ['#F58A3C', '#D8622A']),
    path('M-44 -128L-8 0H-92Z', ['#5B3140', '#3D2233']) + path('M-44 -128L-92 0H-112Q-66 -50 -44 -128Z', '#FFD79A'),
    BIG,
  );

const FLAME: Finish = { border: 2.4, ink: '#B3301E' };

const fireplace =
  ground(0, 4, 84) +
  solid([-58, -34, 34, 58].map((x) => oval(x, 2, 17, 12, x % 4 ? '#9AA0AC' : '#B6BCC6')).join('')) +
  group(solid(box(-52, -14, 104, 17, 8, ['#B3764A', '#7E4E2C'])), { turn: 14 }) +
  group(solid(box(-52, -14, 104, 17, 8, ['#9A6238', '#6E4223'])), { turn: -14 });

const kettle =
  solid(line('M-74 6L0 -176L74 6', '#8A5634', 8)) + line('M0 -172V-140', INK, 4) + outlined('pot-of-food', 74, { y: -106 });

const luggage = ground(0, 0, 74) + outlined('wood', 84, { x: -28, y: -36 }) + outlined('backpack', 74, { x: 34, y: -32 });

/**
 * Slot and bone are named apart because several slots can share a bone: glow, fireplace and kettle
 * all hang on the fire and keep still while the flames move.
 */
const part = (name: string, bone: string, area: Part['area'], body: string): Slot => ({ name, bone, part: { area, body } });

/** A place to rest between two battles: the tent, a warm meal over the fire, and all that's needed for the way. */
export function camp(): Model {
  const slots = [
    part('tent', 'tent', [-180, -210, 370, 242], tent),
    part('pennant', 'pennant', [-2, -16, 62, 34], solid(path('M0 -14L56 1L0 16Z', ['#FF7A6B', '#D93B3B']))),
    part('luggage', 'luggage', [-78, -84, 156, 100], luggage),
    part('glow', 'fire', [-150, -190, 300, 300], glow(0, -40, 148, '#FFD36B', 0.8)),
    part('fireplace', 'fire', [-90, -40, 180, 64], fireplace),
    part('flameB', 'flameB', [-44, -84, 88, 88], solid(thing('fire', 0, -40, 80), '', FLAME)),
    part('flameF', 'flameF', [-30, -56, 60, 60], thing('fire', 0, -26, 52)),
    part('kettle', 'fire', [-82, -182, 164, 196], kettle),
  ];
  const bones: Bone[] = [
    { name: 'tent', x: -168, y: -56 },
    { name: 'pennant', parent: 'tent', x: -44, y: -190 },
    { name: 'luggage', x: -236, y: 88 },
    { name: 'fire', x: 210, y: 20 },
    { name: 'flameB', parent: 'fire', x: 0, y: 0 },
    { name: 'flameF', parent: 'fire', x: 0, y: 2 },
  ];
  // The two flames beat at different paces, 0.3 s and 0.24 s a step, and lean opposite ways, so
  // they don't move as one.
  const moves: Action['bones'] = { flameB: flicker(8, 5), flameF: flicker(10, -7), pennant: wave() };
  // The glow wavers between 0.6 and 0.9, but its first and last keys are both 0.8, so the loop
  // closes.
  const tints: NonNullable<Action['slots']> = {
    glow: Array.from({ length: 9 }, (_, i) => [(i / 8) * SECONDS, { alpha: i % 8 ? 0.6 + (i % 3) * 0.15 : 0.8 }]),
  };
  /** Comes out of the fire, grows and is gone; `share` of the time passes before. */
  const rise = (name: string, body: string, from: number, share: number, height: number, sway: number): void => {
    // The climb takes half the loop, and `share` has to stay between 0 and 1 for it to end in
    // time. Spark 4 of 5 has 0.8: it leaves at 0.96 s and is gone at 2.16. The bone then goes back
    // down at alpha 0.
    const at = share * (SECONDS / 2);
    const end = at + SECONDS / 2;
    slots.push({ ...part(name, name, [-16, -16, 32, 32], body), alpha: 0 });
    bones.push({ name, parent: 'fire', x: 0, y: from });
    const gone = { x: sway, y: -height, scaleX: 1.5, scaleY: 1.5 };
    moves[name] = [[0, {}], [at, { x: -sway / 2 }, 'out'], [end, gone], [SECONDS, {}]];
    tints[name] = [
      [0, { alpha: 0 }], [at, { alpha: 0 }], [at + 0.25, { alpha: 1 }], [end, { alpha: 0 }], [SECONDS, { alpha: 0 }],
    ];
  };
  for (let i = 0; i < SPARKS; i++) {
    // Sparks drift to alternate sides and ever farther: -24, 33, -42, 51, -60. They start half as
    // far out on the opposite side, so they cross over the fire on the way up.
    rise(`spark${i}`, disc(0, 0, 5, '#FFE27A'), -30, i / SPARKS, 130, (i % 2 ? 1 : -1) * (24 + i * 9));
  }
  for (let i = 0; i < PUFFS; i++) rise(`puff${i}`, glow(0, 0, 15, '#ffffff', 0.8), -140, i / PUFFS, 70, (i - 1) * 16);
  return {
    rig: { build: 'camp', bones, slots, width: 720, height: 500 },
    actions: { daiji: { seconds: SECONDS, loop: true, bones: moves, slots: tints } },
  };
}

/** Flames never stand still, and end as they began. */
function flicker(steps: number, turn: number): Key[] {
  // `steps` must be even. Then the last key is a low flame like the first; an odd number would end
  // on a high one and make the loop jump.
  return Array.from({ length: steps + 1 }, (_, i) => {
    const high = { scaleX: 0.93, scaleY: 1.16 + (i % 3) * 0.05, turn };
    return [(i / steps) * SECONDS, i % 2 ? high : { scaleX: 1.04, scaleY: 0.94, turn: -turn / 2 }];
  });
}

function wave(): Key[] {
  return Array.from({ length: 5 }, (_, i) => [(i / 4) * SECONDS, { scaleX: i % 2 ? 0.84 : 1, turn: i % 2 ? -5 : 4 }]);
}
