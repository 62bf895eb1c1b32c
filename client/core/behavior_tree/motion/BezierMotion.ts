import { UniformlinearMotion } from '#client/core/behavior_tree/motion/UniformlinearMotion';

/** In a bow over the straight way, or below it. */
export class BezierMotion extends UniformlinearMotion {
  /** How far the middle of the bow lies from the straight way. */
  height = 0;

  protected override place(part: number): void {
    super.place(part);
    const { from, to, position, height } = this;
    position.y += 4 * height * part * (1 - part);
    this.head(to.x - from.x, to.y - from.y + 4 * height * (1 - 2 * part));
  }
}
