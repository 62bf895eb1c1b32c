import { thing } from '#content/art/draw/icons';
import { oval } from '#content/art/draw/shapes';
import type { Action, Key } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Slot } from '#content/art/models/Part';
import { cloud } from '#content/art/pictures/scenes';

const SECONDS = 30;
const FLAP = 0.25;
const HOP = 0.5;

type Spot = [x: number, y: number];

/** Where the butterflies come by; each ends where it began. */
const FLIGHTS: Spot[][] = [
  [[-250, 250], [-120, 170], [-40, 260], [120, 330], [250, 240], [130, 150], [-30, 190], [-250, 250]],
  [[270, 330], [180, 250], [60, 380], [-90, 300], [-220, 370], [-60, 420], [140, 400], [270, 330]],
];
const CLOUDS = [
  { from: -480, y: -440, scale: 0.8 },
  { from: 60, y: -520, scale: 1.1 },
];

/** What stirs in a quiet place: clouds on their way, butterflies over the flowers, and a rabbit that comes by. */
export function wildlife(): Model {
  const slots: Slot[] = CLOUDS.map(({ scale }, i) => ({
    name: `cloud${i}`,
    bone: `cloud${i}`,
    part: { area: [-80, -64, 160, 96], body: cloud(0, 0, scale) },
  }));
  const bones: { name: string; x: number; y: number; parent?: string }[] = CLOUDS.map(({ y }, i) => ({ name: `cloud${i}`, x: 0, y }));
  const moves: Action['bones'] = Object.fromEntries(CLOUDS.map(({ from }, i) => [`cloud${i}`, drift(from)]));
  FLIGHTS.forEach((flight, i) => {
    slots.push({ name: `wings${i}`, bone: `wings${i}`, part: { area: [-22, -22, 44, 44], body: thing('butterfly', 0, 0, 40 - i * 6) } });
    bones.push({ name: `flight${i}`, x: 0, y: 0 }, { name: `wings${i}`, parent: `flight${i}`, x: 0, y: 0 });
    moves[`flight${i}`] = flight.map(([x, y], at): Key => [(at / (flight.length - 1)) * SECONDS, { x, y, turn: at % 2 ? 14 : -10 }]);
    moves[`wings${i}`] = Array.from({ length: SECONDS / FLAP + 1 }, (_, at) => [at * FLAP, { scaleX: at % 2 ? 0.3 : 1 }]);
  });
  slots.push(
    { name: 'shade', bone: 'trail', part: { area: [-30, -8, 60, 16], body: oval(0, 0, 28, 6, '#20301E', 'opacity="0.2"') } },
    { name: 'rabbit', bone: 'rabbit', part: { area: [-36, -70, 72, 74], body: thing('rabbit', 0, -32, 68) } },
  );
  bones.push({ name: 'trail', x: 0, y: 452 }, { name: 'rabbit', parent: 'trail', x: 0, y: 0 });
  return {
    rig: { build: 'wildlife', bones, slots, width: 720, height: 1280 },
    actions: { daiji: { seconds: SECONDS, loop: true, bones: { ...moves, ...hops([420, 180, -60, -420]) } } },
  };
}

/** Across the sky and on from its other end. */
function drift(from: number): Key[] {
  const [left, right] = [-480, 480];
  const turn = ((right - from) / (right - left)) * SECONDS;
  const start: Key[] = from === left ? [] : [[0, { x: from }, 'line'], [turn, { x: right }, 'jump']];
  return [...start, [from === left ? 0 : turn + 0.05, { x: left }, 'line'], [SECONDS, { x: from === left ? right : from }]];
}

/** Hops from stop to stop and looks around at each. */
function hops([start, ...stops]: number[]): Action['bones'] {
  const trail: Key[] = [[0, { x: start }]];
  const rabbit: Key[] = [[0, {}]];
  let [x, at] = [start!, 4];
  for (const stop of stops) {
    const count = Math.round(Math.abs(stop - x) / 60);
    trail.push([at, { x }, 'line']);
    for (let hop = 0; hop < count; hop++) {
      rabbit.push([at + hop * HOP, { scaleY: 0.9 }, 'out'], [at + (hop + 0.5) * HOP, { y: -26, turn: 6, scaleY: 1.06 }, 'in']);
    }
    at += count * HOP;
    x = stop;
    trail.push([at, { x }]);
    rabbit.push([at, { scaleY: 0.9 }], [at + 0.3, {}], [at + 1.5, { turn: -4 }], [at + 1.7, {}]);
    at += 3;
  }
  return { trail: [...trail, [SECONDS, { x }]], rabbit: [...rabbit, [SECONDS, {}]] };
}
