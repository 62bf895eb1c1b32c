import { seeded, type Random } from '#client/rules/random';
import type { ScoreGame } from '#client/rules/runs/Run';
import { sin } from '#client/rules/runs/steadyMath';

export type Point = { x: number; y: number };
export enum Shape {
  Ellipse,
  Diamond,
}
/** Where one can land: the shape of its top, half as wide as `a` and half as high as `b` says, and who sleeps there. */
export type Block = Point & { readonly shape: Shape; readonly a: number; readonly b: number; readonly guest: number; readonly isGift: boolean };
/** How the last jump has ended. */
export type Landing = 'middle' | 'held' | 'missed';

/** What a run is played on: seconds, how fast strength gathers, and how wide a block is at first and at last. */
export type JumpSetting = readonly [seconds: number, speed: number, widest: number, narrowest: number];

/** Beds and cushions are seen from above, a little from the side. */
const FLAT = 0.62;
const [NEAREST, FARTHEST] = [250, 400];
/** Upwards for each unit to the side. */
const SLOPE = 0.62;
const FULL = 100;
/** Units that a jump with all strength is wide. */
const REACH = 560;
const FLIGHT = 34;
/** Of the top, around its middle. */
const MIDDLE = 0.28;
const GUESTS = 8;
/** So often something new waits: a gift, and blocks that are narrower, and then sway. */
export const STAGE = 10;
export const GIFT = 10;
const [SWAY, SWAY_STEPS] = [34, 150];
const MOST_COMBO = 5;

/** Whether somebody stands on a top who lands so far from its middle. */
export function holds({ shape, a, b }: Pick<Block, 'shape' | 'a' | 'b'>, dx: number, dy: number): boolean {
  const [x, y] = [Math.abs(dx) / a, Math.abs(dy) / b];
  return shape === Shape.Diamond ? x + y <= 1 : x * x + y * y <= 1;
}

/** A frog leaps from bed to bed over the sleeping town: the longer one presses, the farther. */
export class Jump implements ScoreGame {
  readonly longest: number;
  score = 0;
  isOver = false;
  /** How many he has reached. */
  passed = 0;
  strength = 0;
  isPressed = false;
  /** Of the way through the air; 0 while he stands. */
  flight = 0;
  landing: Landing | null = null;
  points = 0;
  readonly at: Point = { x: 0, y: 0 };
  from: Point = { x: 0, y: 0 };
  to: Point = { x: 0, y: 0 };
  block: Block;
  next: Block;
  #steps = 0;
  #combo = 0;
  readonly #random: Random;

  constructor(readonly setting: JumpSetting, seed: number) {
    this.#random = seeded(seed);
    this.longest = setting[0];
    this.block = { x: 0, y: 0, shape: Shape.Ellipse, a: setting[2], b: setting[2] * FLAT, guest: 0, isGift: false };
    this.next = this.#ahead();
  }

  /** 1 begins to gather strength, 0 leaps. Who presses while he is in the air gathers it from the landing on. */
  act([press]: readonly number[]): void {
    if (press === 1) this.isPressed = true;
    else if (this.flight) this.isPressed = false;
    else if (this.isPressed) this.#leap();
  }

  step(): void {
    this.#steps++;
    if (this.flight) return this.#fly();
    if (this.isPressed) this.strength = Math.min(FULL, this.strength + this.setting[1]);
    if (this.#steps >= this.longest * 60) this.isOver = true;
  }

  /** How far the next block has moved to the side by now. */
  get sway(): number {
    return this.passed >= 2 * STAGE ? SWAY * sin((this.#steps / SWAY_STEPS) * 2 * Math.PI) : 0;
  }

  #leap(): void {
    const { x, y } = this.at;
    const [dx, dy] = [this.next.x + this.sway - x, this.next.y - y];
    const way = (this.strength / FULL) * REACH;
    const distance = Math.sqrt(dx * dx + dy * dy);
    this.from = { x, y };
    this.to = { x: x + (dx / distance) * way, y: y + (dy / distance) * way };
    this.isPressed = false;
    this.flight = 1 / FLIGHT;
  }

  #fly(): void {
    this.flight = Math.min(1, this.flight + 1 / FLIGHT);
    this.at.x = this.from.x + (this.to.x - this.from.x) * this.flight;
    this.at.y = this.from.y + (this.to.y - this.from.y) * this.flight;
    if (this.flight < 1) return;
    this.flight = this.strength = 0;
    this.#land();
  }

  #land(): void {
    const { next, block, at } = this;
    const [dx, dy] = [at.x - next.x - this.sway, at.y - next.y];
    if (!holds(next, dx, dy)) {
      // Who hops on the spot may try again.
      const isBack = holds(block, at.x - block.x, at.y - block.y);
      this.landing = isBack ? 'held' : 'missed';
      this.points = 0;
      this.isOver = !isBack;
      return;
    }
    const isMiddle = holds({ ...next, a: next.a * MIDDLE, b: next.b * MIDDLE }, dx, dy);
    this.#combo = isMiddle ? Math.min(MOST_COMBO, this.#combo + 1) : 0;
    this.landing = isMiddle ? 'middle' : 'held';
    this.points = 1 + 2 * this.#combo + (next.isGift ? GIFT : 0);
    this.score += this.points;
    this.passed++;
    this.block = { ...next, x: next.x + this.sway };
    this.next = this.#ahead();
  }

  #ahead(): Block {
    const { x, y } = this.block;
    const [, , widest, narrowest] = this.setting;
    const distance = NEAREST + (FARTHEST - NEAREST) * this.#random();
    // From one side to the other, so that both have room on the screen.
    const side = x <= 0 ? 1 : -1;
    const stage = Math.floor(this.passed / STAGE);
    const a = Math.max(narrowest, widest - stage * 12 - this.#random() * 16);
    return {
      x: x + side * distance,
      y: y + distance * SLOPE,
      shape: this.#random() < 0.6 ? Shape.Diamond : Shape.Ellipse,
      a,
      b: a * FLAT,
      guest: Math.floor(this.#random() * GUESTS),
      isGift: (this.passed + 1) % STAGE === 0,
    };
  }
}
