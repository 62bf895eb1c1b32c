export class ColorUtils {
  /** The colour for a 24-bit number, also one written as "0xffffff". */
  static hexToCCColor(rgb: number | string): number {
    return Number(rgb) & 0xffffff;
  }
}
