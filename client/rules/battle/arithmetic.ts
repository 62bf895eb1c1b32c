/** Far above what floating point adds to a product, far below any share that a table can hold. */
const NOISE = 2 ** -40;

/** Rounds towards positive infinity. 100 × (1 + 0.5 - 0.4) is 110, though the computer says a hair more. */
export function roundUp(value: number): number {
  const nearest = Math.round(value);
  return Math.abs(value - nearest) <= Math.abs(value) * NOISE ? nearest : Math.ceil(value);
}
