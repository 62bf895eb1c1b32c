export class ColorUtils {
  /** The colour for a 24-bit number, or for its hexadecimal digits with or without "0x" before them. */
  static hexToCCColor(rgb: number | string): string {
    const value = typeof rgb === 'string' ? parseInt(rgb, 16) : rgb;
    return `#${(value & 0xffffff).toString(16).padStart(6, '0')}`;
  }
}
