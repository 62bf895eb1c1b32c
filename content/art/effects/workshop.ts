/*
 * Draws and animates two models, a jointed arm and a music box. Drawings are markup strings put on
 * bones, and each model has a resting action that loops and others that play once and return to
 * the resting pose. The arm is a chain of three bones, so a turn of the upper one carries the rest
 * along. In the music box, `lampAt` gives the place for both sockets and lamps, and a count from 1
 * to 5 picks which lamps burn.
 */
import { solid } from '#content/art/draw/finish';
import { thing } from '#content/art/draw/icons';
import { box, disc, glow, group, line, oval, path, type Fill } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Slot } from '#content/art/models/Part';

/** What stands and hangs in the toy doctor's workshop. */

const STEEL: Fill = ['#FFFFFF', '#C9D6E6', '#8FA2BC'];
const ORANGE: Fill = ['#FFC27A', '#FA8A2C', '#D8601A'];
/**
 * Lies on 0, 0, the point about which the bone turns, so it covers the pivot at any angle.
 */
const JOINT = disc(0, 0, 17, STEEL) + disc(0, 0, 7, '#5A6A86');

/**
 * Reaches 10 beyond `length` at both ends, so that the next joint, set 2 beyond `length`, still
 * sits on the bar: 170 for 168 and 132 for 130.
 */
const bar = (length: number, fill: Fill): string =>
  solid(box(-17, -10, 34, length + 20, 17, fill), line(`M-8 12V${length - 14}`, '#fff', 6, 'opacity="0.6"'), { border: 4 }) + JOINT;

/** Hangs from the ceiling with a screwdriver in its hand, and gets to work at a break-through. */
export function robotArm(): Model {
  const tool = solid(box(-21, -6, 42, 44, 14, STEEL), line('M-8 6V26M8 6V26', '#8FA2BC', 5), { border: 4 }) + group(thing('screwdriver', 0, 0, 92), { y: 76, turn: 135 });
  // Twelve jerks from 0.5 to 1.38 seconds, turning and shifting to and fro; they fit between 0.42
  // and 1.5, while the arm holds still.
  const screws: Key[] = Array.from({ length: 12 }, (_, i): Key => [0.5 + i * 0.08, { turn: i % 2 ? 9 : -9, y: i % 2 ? -7 : 5 }]);
  const reach = (at: number, upper: number, lower: number): [Key, Key] => [[at, { turn: upper }], [at, { turn: lower }]];
  // Each moment is a pair of keys for upper and lower arm at the same time; they are taken apart
  // again below. The arm begins and ends at 0, and 1.9 has to match the length of `tupo`.
  const moments = [reach(0, 0, 0), reach(0.42, 9, -12), reach(1.5, 9, -12), reach(1.9, 0, 0)];
  return {
    rig: {
      build: 'robot_arm',
      bones: [
        { name: 'upper', x: 0, y: 0, angle: 10 },
        { name: 'lower', parent: 'upper', x: 0, y: 170, angle: 34 },
        { name: 'tool', parent: 'lower', x: 0, y: 132, angle: 4 },
      ],
      slots: [
        { name: 'tool', bone: 'tool', part: { area: [-70, -20, 140, 170], body: tool } },
        { name: 'lower', bone: 'lower', part: { area: [-30, -30, 60, 200], body: bar(130, STEEL) } },
        { name: 'upper', bone: 'upper', part: { area: [-30, -30, 60, 240], body: bar(168, ORANGE) } },
      ],
      width: 240, height: 420,
    },
    actions: {
      daiji: {
        seconds: 3.2, loop: true,
        bones: { upper: [[0, {}], [1.6, { turn: 3 }], [3.2, {}]], lower: [[0, {}], [1.6, { turn: -6 }], [3.2, {}]], tool: [[0, {}], [0.8, { turn: 6 }], [3.2, {}]] },
      },
      tupo: {
        seconds: 1.9,
        bones: { upper: moments.map(([upper]) => upper), lower: moments.map(([, lower]) => lower), tool: [[0, {}], ...screws, [1.9, {}]] },
      },
    },
  };
}

/**
 * Counted from 1, because `lit` compares the number with the count and `lampAt` takes 3 as the
 * middle.
 */
const LAMPS = [1, 2, 3, 4, 5];

/** The turning plate on which the toy stands; a lamp burns for each stage that it has reached. */
export function musicBox(): Model {
  const drum = 'M-150 -96V-34Q-150 10 0 10Q150 10 150 -34V-96Z';
  // The sockets are added to this drawing later and squash along with the drum; the lamps have
  // bones of their own without a parent and don't.
  const body = oval(0, 0, 176, 30, '#2A1430', 'opacity="0.35"') +
    solid(path(drum, ['#FF8FA8', '#E0527E', '#A83468']), path('M-150 -60Q-150 -18 0 -18Q150 -18 150 -60V-50Q150 -6 0 -6Q-150 -6 -150 -50Z', '#FFD76A'), { border: 5, light: 'litBig' }) +
    solid(oval(0, -96, 152, 40, ['#FFF9E6', '#FFD9A0']), oval(0, -96, 124, 30, 'none', 'stroke="#F0A050" stroke-width="5"') + oval(0, -96, 90, 21, 'none', 'stroke="#F0A050" stroke-width="3" opacity="0.6"'), { border: 5 });
  // The row curves like the drum: lamp 3 lies at 0, -32, its neighbours at -35.5 and the outer
  // ones at -46, since the square of 2 times 3.5 is 14.
  const lampAt = (lamp: number): [number, number] => [(lamp - 3) * 52, -32 - Math.abs(lamp - 3) ** 2 * 3.5];
  const sockets = LAMPS.map((lamp) => {
    const [x, y] = lampAt(lamp);
    return disc(x, y, 14, '#5A1E3E') + disc(x, y, 10, '#8A4A66');
  }).join('');
  // The same above and below its axis, so the flip to `scaleY` -1 ends in the same shape and looks
  // like a turn.
  const winder = solid(path('M0 -7H34V-26A18 18 0 0 1 70 -26V-7L70 7V26A18 18 0 0 1 34 26V7H0Z', ['#FFE88A', '#F0A82E']), '', { border: 4 });
  const slots: Slot[] = [
    { name: 'winder', bone: 'winder', part: { area: [-6, -54, 84, 108], body: winder } },
    { name: 'drum', bone: 'drum', part: { area: [-184, -150, 368, 190], body: body + sockets } },
    ...LAMPS.map((lamp): Slot => ({
      name: `lamp${lamp}`, bone: `lamp${lamp}`, alpha: 0,
      part: { area: [-26, -26, 52, 52], body: glow(0, 0, 26, '#FFF08A', 0.9) + disc(0, 0, 11, ['#FFFFFF', '#FFE45A']) },
    })),
  ];
  // A single key at 0 holds for the whole action: with a count of 3, lamps 1 to 3 are on, 4 and 5
  // off.
  const lit = (count: number): Action['slots'] => Object.fromEntries(LAMPS.map((lamp) => [`lamp${lamp}`, [[0, { alpha: lamp <= count ? 1 : 0 }]]]));
  const still = (count: number): Action => ({
    seconds: 2, loop: true, slots: lit(count),
    bones: { winder: [[0, {}, 'line'], [1, { scaleY: -1 }, 'line'], [2, {}]] },
  });
  // The flicker of the newest lamp must come after `lit`, whose steady entry for it is replaced.
  // Everything ends as `still` with the same count begins, so that one can follow without a jump.
  const opening = (count: number): Action => ({
    seconds: 1, slots: { ...lit(count), [`lamp${count}`]: [[0, { alpha: 0 }], [0.4, { alpha: 1 }], [0.55, { alpha: 0.2 }], [0.7, { alpha: 1 }]] },
    bones: {
      drum: [[0, {}], [0.2, { scaleX: 1.08, scaleY: 0.84 }], [0.42, { scaleX: 0.95, scaleY: 1.1 }], [0.64, {}]],
      winder: [[0, {}, 'line'], [0.25, { scaleY: -1 }, 'line'], [0.5, {}, 'line'], [0.75, { scaleY: -1 }, 'line'], [1, {}]],
      [`lamp${count}`]: [[0, { scaleX: 0.3, scaleY: 0.3 }], [0.4, { scaleX: 2, scaleY: 2 }], [1, {}]],
    },
  });
  const places = LAMPS.map((lamp) => {
    const [x, y] = lampAt(lamp);
    return { name: `lamp${lamp}`, x, y };
  });
  // `flatMap` yields two actions for each count, ten in all, named with the count at the end.
  return {
    rig: { build: 'music_box', bones: [{ name: 'drum', x: 0, y: 0 }, { name: 'winder', x: 142, y: -52 }, ...places], slots, width: 370, height: 190 },
    actions: Object.fromEntries(LAMPS.flatMap((count) => [[`jingzhi${count}`, still(count)], [`kaiqi${count}`, opening(count)]])),
  };
}
