import type { Action, Ease, Key, Offset } from '#content/art/models/Action';
import type { Model } from '#content/art/models/Model';
import type { Part } from '#content/art/models/Part';

/** A piece of an effect: what it shows, how that moves, and how much of it is seen. */
export interface Layer {
  part: Part;
  keys: Key[];
  fade: [at: number, alpha: number, ease?: Ease][];
}

/** What the models of all bullets and strikes play. */
const ACTION = 'play';

/** Nothing is cut off at the end. */
const REST = 0.04;
const FRAMES = 60;

/** Later layers lie above. An effect that repeats itself begins and ends alike. */
export function effectOf(name: string, layers: Layer[], loop = false): Model {
  const ends = layers.flatMap(({ keys, fade }) => [keys.at(-1)![0], fade.at(-1)![0]]);
  const seconds = Math.ceil((Math.max(...ends) + (loop ? 0 : REST)) * FRAMES) / FRAMES;
  const bones = layers.map((_, i) => ({ name: `layer${i}`, x: 0, y: 0 }));
  const action: Action = {
    seconds,
    loop,
    bones: Object.fromEntries(layers.map(({ keys }, i) => [`layer${i}`, keys])),
    slots: Object.fromEntries(
      layers.map(({ fade }, i) => [
        `layer${i}`,
        fade.map(([at, alpha, ease]) => (ease ? [at, { alpha }, ease] : [at, { alpha }])),
      ]),
    ) as Action['slots'],
  };
  return {
    rig: {
      build: `skill_${name}`,
      bones,
      slots: layers.map(({ part }, i) => ({ name: `layer${i}`, bone: `layer${i}`, part, alpha: 0 })),
      width: 300,
      height: 300,
    },
    actions: { [ACTION]: action },
    // Nobody sees in a tenth of a second that it is a little soft.
    density: 1.5,
    sheet: `battleSkillRes/effects/${name}`,
  };
}

const sized = (offset: Offset, size: number): Offset => ({ ...offset, scaleX: size, scaleY: size });

interface Pop extends Offset {
  at?: number;
  /** How large it is at its largest, and how long it stays. */
  size?: number;
  stays?: number;
  fades?: number;
  from?: number;
}

/** Is there at once, swings over its size, stays for a moment and fades. */
export function pop(part: Part, { at = 0, size = 1, stays = 0.1, fades = 0.12, from = 0.3, ...place }: Pop = {}): Layer {
  const still = at + 0.09;
  const end = still + stays + fades;
  return {
    part,
    keys: [
      [0, sized(place, size * from), 'jump'],
      [at, sized(place, size * from), 'out'],
      [at + 0.05, sized(place, size * 1.14)],
      [still, sized(place, size)],
      [still + stays, sized(place, size * 1.02)],
      [end, sized(place, size * 1.12)],
    ],
    fade: [
      [0, at ? 0 : 1, 'jump'],
      [at, 1, 'line'],
      [still + stays, 1, 'line'],
      [end, 0],
    ],
  };
}

interface Flight {
  at?: number;
  seconds?: number;
  /** Degrees, clockwise; 0 leads to the right. */
  angle: number;
  reach: number;
  size?: number;
  spin?: number;
  /** How far it has fallen at the end; a negative one makes it rise. */
  falls?: number;
  start?: Offset;
}

/** Is thrown out of the middle, slows down and falls. */
export function flung(
  part: Part,
  { at = 0, seconds = 0.4, angle, reach, size = 1, spin = 120, falls = 40, start = {} }: Flight,
): Layer {
  const turn = (angle * Math.PI) / 180;
  const [x0, y0] = [start.x ?? 0, start.y ?? 0];
  const [x, y] = [Math.cos(turn) * reach, Math.sin(turn) * reach];
  const place = (way: number, fallen: number): Offset => ({ x: x0 + x * way, y: y0 + y * way + falls * fallen });
  const first = sized({ ...place(0.15, 0), turn: angle }, size * 0.6);
  return {
    part,
    keys: [
      [0, first, 'jump'],
      [at, first, 'out'],
      [at + seconds * 0.4, sized({ ...place(0.8, 0.16), turn: angle + spin * 0.5 }, size), 'line'],
      [at + seconds, sized({ ...place(1.05, 1), turn: angle + spin }, size * 0.55)],
    ],
    fade: [
      [0, at ? 0 : 1, 'jump'],
      [at, 1, 'line'],
      [at + seconds * 0.65, 1, 'line'],
      [at + seconds, 0],
    ],
  };
}

/** Many of them, in a fan from one angle to another. The same count always falls alike. */
export function scattered(
  parts: readonly Part[],
  count: number,
  [from, to]: [number, number],
  flight: Omit<Flight, 'angle'>,
): Layer[] {
  return Array.from({ length: count }, (_, i) => {
    const uneven = (i * 0.618034) % 1;
    return flung(parts[i % parts.length]!, {
      ...flight,
      angle: from + ((to - from) * (i + 0.2 + uneven * 0.6)) / count,
      reach: flight.reach * (0.65 + uneven * 0.5),
      size: (flight.size ?? 1) * (0.7 + ((i * 0.381966) % 1) * 0.6),
      spin: (flight.spin ?? 160) * (i % 2 ? -1 : 1),
    });
  });
}

/** Opens like a ring on water. */
export function opening(
  part: Part,
  {
    at = 0,
    seconds = 0.3,
    size = 1,
    flat = 1,
    ...place
  }: Offset & {
    at?: number;
    seconds?: number;
    size?: number;
    flat?: number;
  } = {},
): Layer {
  const wide = (to: number): Offset => ({ ...place, scaleX: to, scaleY: to * flat });
  return {
    part,
    keys: [
      [0, wide(size * 0.2), 'jump'],
      [at, wide(size * 0.2), 'out'],
      [at + seconds, wide(size)],
    ],
    fade: [
      [0, at ? 0 : 0.9, 'jump'],
      [at, 0.9, 'line'],
      [at + seconds * 0.4, 0.7, 'line'],
      [at + seconds, 0],
    ],
  };
}

/** Drawn out of its origin along x, like a cut, and thinned away. */
export function drawn(
  part: Part,
  {
    at = 0,
    seconds = 0.3,
    size = 1,
    ...place
  }: Offset & {
    at?: number;
    seconds?: number;
    size?: number;
  } = {},
): Layer {
  const long = (x: number, y: number): Offset => ({ ...place, scaleX: size * x, scaleY: size * y });
  return {
    part,
    keys: [
      [0, long(0.05, 0.7), 'jump'],
      [at, long(0.05, 0.7), 'out'],
      [at + seconds * 0.25, long(1, 1)],
      [at + seconds * 0.55, long(1.04, 0.9), 'in'],
      [at + seconds, long(1.08, 0.1)],
    ],
    fade: [
      [0, at ? 0 : 1, 'jump'],
      [at, 1, 'line'],
      [at + seconds * 0.8, 1, 'line'],
      [at + seconds, 0],
    ],
  };
}
