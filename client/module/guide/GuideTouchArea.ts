import type { Node, Point } from '#engine/Node';

/** So much more than the target itself is left bright, and can be touched. */
const MARGIN = 10;

/** The part of the screen at which a step points, in the world. */
export class GuideTouchArea {
  private constructor(
    readonly x: number,
    readonly y: number,
    readonly width: number,
    readonly height: number,
  ) {}

  /** The target as it lies on screen, moved by `offset`; `size` ("300,200") takes the place of its own. */
  static of(target: Node, offset: Point, size: string): GuideTouchArea {
    const { middle } = target;
    const corners = [[target.left, target.bottom], [target.right, target.top]].map(([x, y]) => target.toWorld({ x: x!, y: y! }));
    const [width, height] = size
      ? size.split(',').map(Number)
      : [Math.abs(corners[1]!.x - corners[0]!.x) + 2 * MARGIN, Math.abs(corners[1]!.y - corners[0]!.y) + 2 * MARGIN];
    return new GuideTouchArea(middle.x + offset.x, middle.y + offset.y, width!, height!);
  }

  contains({ x, y }: Point): boolean {
    return Math.abs(x - this.x) <= this.width / 2 && Math.abs(y - this.y) <= this.height / 2;
  }

  equals(other: GuideTouchArea | null): boolean {
    return other !== null && this.x === other.x && this.y === other.y && this.width === other.width && this.height === other.height;
  }
}
