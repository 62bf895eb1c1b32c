/** Gives numbers from 0 up to, but not including, 1. */
export type Random = () => number;

/** A random source that gives the same numbers for the same seed on every machine. */
export function seeded(seed: number): Random {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 0x100000000;
  };
}

export function chosen<T>(items: readonly T[], random: Random): T {
  return items[Math.floor(random() * items.length)]!;
}

/** One of them, each as often as its weight says; nothing when there is none. */
export function drawn<T>(items: readonly T[], weightOf: (item: T) => number, random: Random): T | undefined {
  let point = random() * items.reduce((sum, item) => sum + weightOf(item), 0);
  return items.find((item) => (point -= weightOf(item)) < 0) ?? items.at(-1);
}
