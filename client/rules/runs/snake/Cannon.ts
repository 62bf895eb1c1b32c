import type { Point } from '#client/rules/runs/snake/Snake';

/** In steps. */
const FLIGHT = 78;
const PAUSE = 170;
const RANGE = 760;

/** Shoots fireworks to where the dragon will be if he goes on like this. */
export class Cannon {
  /** Where the shot comes down that is on its way. */
  aim: Point | null = null;
  /** Until the shot comes down, or the next one is fired. */
  stepsLeft: number;

  /** `phase`, from 0 to 1: cannons take turns. */
  constructor(readonly x: number, readonly y: number, phase: number) {
    this.stepsLeft = PAUSE * (1 + phase);
  }

  /** How far the shot has flown, from 0 to 1. */
  get flown(): number {
    return this.aim ? 1 - this.stepsLeft / FLIGHT : 0;
  }

  /** Gives the place where a shot has just come down. */
  step(head: Point, heading: Point, speed: number): Point | null {
    if (--this.stepsLeft > 0) return null;
    const { aim } = this;
    if (aim) {
      this.aim = null;
      this.stepsLeft = PAUSE;
      return aim;
    }
    const [dx, dy] = [head.x - this.x, head.y - this.y];
    if (dx * dx + dy * dy > RANGE * RANGE) return null;
    this.aim = { x: head.x + heading.x * speed * FLIGHT, y: head.y + heading.y * speed * FLIGHT };
    this.stepsLeft = FLIGHT;
    return null;
  }
}
