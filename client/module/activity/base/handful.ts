const TEN = 10;

/** How often the larger button does it: ten times, and whoever has less puts on all he has. */
export const handful = (owned: number): number => Math.min(TEN, Math.max(2, owned));
