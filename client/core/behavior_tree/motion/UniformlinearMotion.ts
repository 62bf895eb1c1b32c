import { MotionEventTypes } from '#client/core/behavior_tree/enums';
import type { Position } from '#client/core/utils/PosUtils';

const DEGREES = 180 / Math.PI;

/** Leads a point straight from one place to another. One object serves many ways, one after the other. */
export class UniformlinearMotion {
  readonly position: Position = { x: 0, y: 0, z: 0 };
  /** Where it heads for right now, in degrees, counter-clockwise. */
  angle = 0;
  listener: ((type: MotionEventTypes, motion: UniformlinearMotion) => void) | null = null;
  protected readonly from: Position = { x: 0, y: 0, z: 0 };
  protected readonly to: Position = { x: 0, y: 0, z: 0 };
  #seconds = 0;
  #passed = 0;

  start(from: Position, to: Position, seconds: number): void {
    Object.assign(this.from, from);
    Object.assign(this.to, to);
    this.#seconds = seconds;
    this.#passed = 0;
    this.place(0);
  }

  get isComplete(): boolean {
    return this.#passed >= this.#seconds;
  }

  update(seconds: number): void {
    if (this.isComplete) return;
    this.#passed += seconds;
    this.place(this.isComplete ? 1 : this.#passed / this.#seconds);
    this.listener?.(MotionEventTypes.Update, this);
    if (this.isComplete) this.listener?.(MotionEventTypes.Complete, this);
  }

  /** Sets position and angle for a part of the way, 0 to 1. */
  protected place(part: number): void {
    const { from, to, position } = this;
    position.x = from.x + (to.x - from.x) * part;
    position.y = from.y + (to.y - from.y) * part;
    position.z = from.z + (to.z - from.z) * part;
    this.head(to.x - from.x, to.y - from.y);
  }

  protected head(dx: number, dy: number): void {
    if (dx || dy) this.angle = Math.atan2(dy, dx) * DEGREES;
  }
}
