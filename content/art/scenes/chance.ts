/** A number from 0 to 1 that looks random and is always the same for the same arguments. */
export function scatter(i: number, salt: number): number {
  const mixed = Math.imul(Math.imul(i * 7919 + salt, 0x45d9f3b) ^ 0x2c1b3c6d, 0x297a2d39);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
}

export const between = (i: number, salt: number, from: number, to: number): number => from + scatter(i, salt) * (to - from);

export const times = (count: number, draw: (i: number) => string): string => Array.from({ length: count }, (_, i) => draw(i)).join('');
