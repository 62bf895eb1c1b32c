/** The row of a hero family at a star stage. */
export function heroCode(family: number, star = 1): number {
  return 41_000_000 + family * 100 + star;
}

/** A hero's own look is number 0, his skins follow. */
export function heroLook(family: number, skin = 0): number {
  return 10_000 + family * 100 + skin;
}

export function heroChip(family: number): number {
  return 30_100_000 + family;
}
