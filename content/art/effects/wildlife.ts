/*
 * Puts together one looping scene from guests, each of which brings its own bones, slots and
 * moves. `wildlife` joins their lists into a single rig and their moves into a single action, so
 * bone names must differ between guests. All of them share one clock of `SECONDS`, and each has to
 * fill it to the end.
 */
import { outlined } from '#content/art/draw/compose';
import { oval } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Bone, Slot } from '#content/art/models/Part';
import { cloud } from '#content/art/scenes/air';

const SECONDS = 30;
/**
 * Has to divide `SECONDS` into an even number of beats: 30 / 0.25 is 120, so the wings are open at
 * the first and the last key.
 */
const FLAP = 0.25;
const HOP = 0.5;
/** From the middle to where a cloud is out of sight. */
const BEYOND = 480;

type Spot = [x: number, y: number];
type Guest = { bones: Bone[]; slots: Slot[]; moves: Action['bones'] };

/** Each ends where it began. */
const FLIGHTS: Spot[][] = [
  [[-250, 250], [-120, 170], [-40, 260], [120, 330], [250, 240], [130, 150], [-30, 190], [-250, 250]],
  [[270, 330], [180, 250], [60, 380], [-90, 300], [-220, 370], [-60, 420], [140, 400], [270, 330]],
];

/** What stirs in a quiet place: clouds on their way, butterflies over the flowers, and a rabbit that comes by. */
export function wildlife(): Model {
  const clouds = [drifting(-300, -440, 0.8), drifting(160, -520, 1.1)];
  // The rabbit's first and last place, 420 and -420, lie outside the half width of 360, which
  // hides its leap back when the loop restarts.
  const guests = [...clouds, ...FLIGHTS.map(fluttering), hopping([420, 180, -60, -420])];
  const bones = Object.assign({}, ...guests.map(({ moves }) => moves)) as Action['bones'];
  return {
    rig: {
      build: 'wildlife',
      bones: guests.flatMap((guest) => guest.bones),
      slots: guests.flatMap((guest) => guest.slots),
      width: 720,
      height: 1280,
    },
    actions: { daiji: { seconds: SECONDS, loop: true, bones } },
  };
}

/** Out of the sky on its right, and into it again from the left. */
function drifting(from: number, y: number, size: number): Guest {
  // The size serves as the name too, so two clouds of the same size would overwrite each other's
  // moves.
  const name = `cloud${size}`;
  // Keeps the speed the same before and after the leap: from -300 it is 780 of 960, thus 24.375
  // seconds, and the remaining 180 take the rest.
  const leaves = ((BEYOND - from) / (2 * BEYOND)) * SECONDS;
  return {
    bones: [{ name, x: 0, y }],
    slots: [{ name, bone: name, part: { area: [-80, -64, 160, 96], body: cloud(0, 0, size) } }],
    moves: {
      [name]: [
        [0, { x: from }, 'line'],
        [leaves, { x: BEYOND }, 'jump'],
        [leaves + 0.05, { x: -BEYOND }, 'line'],
        [SECONDS, { x: from }],
      ],
    },
  };
}

function fluttering(flight: Spot[], number: number): Guest {
  // The wings hang on the bone that flies, so their flapping in width doesn't disturb the path.
  const [way, wings] = [`flight${number}`, `wings${number}`];
  const pause = SECONDS / (flight.length - 1);
  return {
    bones: [{ name: way, x: 0, y: 0 }, { name: wings, parent: way, x: 0, y: 0 }],
    slots: [{ name: wings, bone: wings, part: { area: [-22, -22, 44, 44], body: outlined('butterfly', 38 - number * 6, {}, 2) } }],
    moves: {
      [way]: flight.map(([x, y], i) => [i * pause, { x, y, turn: i % 2 ? 14 : -10 }]),
      [wings]: Array.from({ length: SECONDS / FLAP + 1 }, (_, i) => [i * FLAP, { scaleX: i % 2 ? 0.3 : 1 }]),
    },
  };
}

/** From stop to stop; it looks around at each. */
function hopping([start, ...stops]: number[]): Guest {
  // `trail` carries the rabbit along the ground and `rabbit` only lifts it, so the shade, which
  // hangs on `trail`, stays down during a hop.
  const trail: Key[] = [[0, { x: start }]];
  const rabbit: Key[] = [[0, {}]];
  let [x, at] = [start!, 4];
  for (const stop of stops) {
    // About 60 to a hop: from 420 to 180 makes 4 hops in 2 seconds. The way is covered at an even
    // pace while the hops run on top.
    const count = Math.round(Math.abs(stop - x) / 60);
    trail.push([at, { x }, 'line'], [at + count * HOP, { x: stop }]);
    // The loop moves `at` on as well, so afterwards it is the moment of landing, the same that
    // `trail` was given above.
    for (let hop = 0; hop < count; hop++, at += HOP) {
      rabbit.push([at, { scaleY: 0.9 }, 'out'], [at + HOP / 2, { y: -26, turn: 6, scaleY: 1.06 }, 'in']);
    }
    rabbit.push([at, { scaleY: 0.9 }], [at + 0.3, {}], [at + 1.5, { turn: -4 }], [at + 1.7, {}]);
    x = stop;
    // Leaves room for the look around, which takes 1.7 seconds, before the next departure. The
    // last landing is at 17 seconds, well before the end.
    at += 3;
  }
  return {
    bones: [{ name: 'trail', x: 0, y: 452 }, { name: 'rabbit', parent: 'trail', x: 0, y: 0 }],
    slots: [
      { name: 'shade', bone: 'trail', part: { area: [-30, -8, 60, 16], body: oval(0, 0, 28, 6, '#20301E', 'opacity="0.2"') } },
      { name: 'rabbit', bone: 'rabbit', part: { area: [-36, -70, 72, 74], body: outlined('rabbit', 64, { y: -33 }) } },
    ],
    moves: { trail: [...trail, [SECONDS, { x }]], rabbit: [...rabbit, [SECONDS, {}]] },
  };
}
