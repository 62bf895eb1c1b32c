import type { Ease, Key, Offset } from '#content/art/models/Action';
import { several } from '#content/art/models/moves/joints';

export type Tracks = Record<string, Key[]>;

const SCALES = new Set(['scaleX', 'scaleY']);

/** The offset that lies `share` of the way from one to the other. */
function between(from: Offset, to: Offset, share: number): Offset {
  const fields = Object.keys({ ...from, ...to }) as (keyof Offset)[];
  return Object.fromEntries(
    fields.map((field) => {
      const rest = SCALES.has(field) ? 1 : 0;
      const [a, b] = [from[field] ?? rest, to[field] ?? rest];
      return [field, a + (b - a) * share];
    }),
  );
}

/** Swings between two offsets so many times, and ends as it began. `late`: share of a swing by which it lags behind. */
export function wave(seconds: number, swings: number, from: Offset, to: Offset, late = 0): Key[] {
  const turns = Array.from({ length: swings * 2 + 2 }, (_, i) => ((i * 0.5 + late) / swings) * seconds).filter(
    (time) => time > 0.001 && time < seconds - 0.001,
  );
  const place = (time: number) =>
    between(from, to, (1 - Math.cos((time * swings * 2 * Math.PI) / seconds - late * 2 * Math.PI)) / 2);
  const inner = turns.map((time, i): Key => [time, place(time), i === turns.length - 1 && late ? 'in' : 'smooth']);
  return [[0, place(0), late ? 'out' : 'smooth'], ...inner, [seconds, place(seconds)]];
}

/** The same for all joints of a kind, each a little later than the one before. */
export function each(kind: string, keys: (order: number) => Key[]): Tracks {
  return Object.fromEntries(several(kind).map((name, order) => [name, keys(order)]));
}

/** Keys that come later, for what is dragged along. The end stays. */
export function later(keys: Key[], by: number): Key[] {
  const end = keys.at(-1)![0];
  return keys.map(([at, offset, ease], i): [number, Offset, Ease?] => [
    i && i < keys.length - 1 ? Math.min(at + by, end - 0.02) : at,
    offset,
    ease,
  ]);
}
