type Point = { x: number; y: number };

export class Mathf {
  static clamp(value: number, min: number, max: number): number {
    return Math.min(max, Math.max(min, value));
  }

  static lerp(start: number, end: number, fraction: number): number {
    return start + (end - start) * fraction;
  }

  static floor(value: number): number {
    return Math.floor(value);
  }

  /** Cuts to so many digits after the point, never increasing the value. */
  static limitFloor(value: number, digits: number): number {
    const scale = 10 ** digits;
    // 10.03 * 100 is a little less than 1003 in binary.
    return Math.floor(Number((value * scale).toPrecision(15))) / scale;
  }

  static bezier2(start: Point, control: Point, end: Point, fraction: number): Point {
    const rest = 1 - fraction;
    const along = (from: number, over: number, to: number): number => {
      return rest * rest * from + 2 * rest * fraction * over + fraction * fraction * to;
    };
    return { x: along(start.x, control.x, end.x), y: along(start.y, control.y, end.y) };
  }
}
