import { seeded, type Random } from '#client/rules/random';
import type { ScoreGame } from '#client/rules/runs/Run';
import { Cannon } from '#client/rules/runs/snake/Cannon';
import type { SnakeSetting } from '#client/rules/runs/snake/SnakeSetting';
import { Trail } from '#client/rules/runs/snake/Trail';
import { cos, sin } from '#client/rules/runs/steadyMath';

export type Point = { x: number; y: number };
/** `kind`: which of the three pictures it has. */
export type Obstacle = Point & { readonly kind: number };
export type Bun = Point & { readonly isGolden: boolean };
export type Barrel = Point & { speedX: number; speedY: number };

/** What a screen may want to show. */
export type SnakeEvent = 'eat' | 'torn' | 'bang' | 'crash';

/** The joystick knows so many directions, counter-clockwise from the right. */
export const DIRECTIONS = 64;
/** Of a dragon that begins, besides his head. */
export const FIRST_SEGMENTS = 5;
export const MOST_SEGMENTS = 60;
export const SEGMENT_LENGTH = 46;
/** Units a step, by the segments that he has gained. */
export const SPEEDS = Array.from({ length: MOST_SEGMENTS - FIRST_SEGMENTS }, (_, gained) => 3.2 + Math.min(gained, 40) * 0.05);
export const SLOWEST = 3;

/** How far the heading turns in a step, in radians: about three degrees. */
export const TURNING = 0.055;
const TURN = { x: cos(TURNING), y: sin(TURNING) };
const HEADINGS = Array.from({ length: DIRECTIONS }, (_, direction): Point => {
  const angle = (direction / DIRECTIONS) * 2 * Math.PI;
  return { x: cos(angle), y: sin(angle) };
});

const MOUTH = 62;
const HEAD = 34;
const OBSTACLE = 52;
const BARREL = 40;
const BODY = 26;
/** Of a bang on the ground. */
export const BLAST = 88;
/** Segments behind the head that can't be bitten: they lie at it even when he turns. */
const NECK = 6;
/** How far apart things stand, how far from them buns lie, and all of them from the head. */
const FREE = 260;
const BUN = 130;
const HEAD_ROOM = 260;
const GOLDEN_CHANCE = 0.1;
export const GOLDEN_WORTH = 3;

function isNear(one: Point, other: Point, distance: number): boolean {
  const dx = one.x - other.x;
  const dy = one.y - other.y;
  return dx * dx + dy * dy < distance * distance;
}

/** A parade dragon eats buns and grows. Each bun is worth as many points as he has segments, so his tail is his treasure. */
export class Snake implements ScoreGame {
  readonly longest: number;
  readonly head: Point = { x: 0, y: 0 };
  heading: Point = HEADINGS[16]!;
  /** Behind the head. */
  segments: Point[] = [];
  readonly buns: Bun[] = [];
  readonly obstacles: Obstacle[] = [];
  readonly cannons: Cannon[] = [];
  readonly barrels: Barrel[] = [];
  score = 0;
  /** What the last bun has brought. */
  points = 0;
  isOver = false;
  readonly isSteered = true;
  #aim = this.heading;
  #steps = 0;
  readonly #random: Random;
  readonly #trail = new Trail(SEGMENT_LENGTH * (MOST_SEGMENTS + 1), 0, 0, 0, -1);

  constructor(readonly setting: SnakeSetting, seed: number, readonly tell: (event: SnakeEvent, at: Point) => void = () => {}) {
    this.longest = setting.seconds;
    this.#random = seeded(seed);
    for (let count = 0; count < FIRST_SEGMENTS; count++) this.#grow();
    for (let count = 0; count < setting.obstacles; count++) this.obstacles.push({ ...this.#freePlace(150), kind: 1 + Math.floor(this.#random() * 3) });
    for (let count = 0; count < setting.cannons; count++) this.cannons.push(this.#cannon(count / setting.cannons));
    for (let count = 0; count < setting.barrels; count++) this.barrels.push(this.#barrel(count % 2 === 0));
    for (let count = 0; count < setting.buns; count++) this.#serveBun();
  }

  get hasWon(): boolean {
    return this.setting.goal > 0 && this.segments.length >= this.setting.goal;
  }

  get speed(): number {
    return SPEEDS[this.segments.length - FIRST_SEGMENTS] ?? SLOWEST;
  }

  get secondsLeft(): number {
    return Math.max(0, this.setting.seconds - this.#steps / 60);
  }

  /** The joystick points there. */
  act([direction]: readonly number[]): void {
    this.#aim = HEADINGS[direction!] ?? this.#aim;
  }

  step(): void {
    if (this.isOver) return;
    this.#steps++;
    this.#turn();
    this.#walk();
    this.#eat();
    this.#fire();
    this.#roll();
    this.#checkWay();
    this.isOver ||= this.hasWon || this.#steps >= this.setting.seconds * 60;
  }

  #turn(): void {
    const { heading } = this;
    const aim = this.#aim;
    // Once it's nearly there it takes the aim itself, or it would tremble around it.
    if (heading.x * aim.x + heading.y * aim.y > TURN.x) return void (this.heading = aim);
    const side = heading.x * aim.y - heading.y * aim.x < 0 ? -TURN.y : TURN.y;
    const x = heading.x * TURN.x - heading.y * side;
    const y = heading.x * side + heading.y * TURN.x;
    const length = Math.sqrt(x * x + y * y);
    this.heading = { x: x / length, y: y / length };
  }

  #walk(): void {
    const { heading, head, speed } = this;
    head.x += heading.x * speed;
    head.y += heading.y * speed;
    this.#trail.goTo(head.x, head.y);
    this.segments.forEach((segment, place) => Object.assign(segment, this.#trail.at((place + 1) * SEGMENT_LENGTH)));
  }

  #grow(): void {
    if (this.segments.length < MOST_SEGMENTS) this.segments.push(this.#trail.at((this.segments.length + 1) * SEGMENT_LENGTH));
  }

  #eat(): void {
    const index = this.buns.findIndex((bun) => isNear(bun, this.head, MOUTH));
    if (index < 0) return;
    const [bun] = this.buns.splice(index, 1);
    this.points = this.segments.length * (bun!.isGolden ? GOLDEN_WORTH : 1);
    this.score += this.points;
    this.#grow();
    this.#serveBun();
    this.tell('eat', bun!);
  }

  #fire(): void {
    for (const cannon of this.cannons) {
      const bang = cannon.step(this.head, this.heading, this.speed);
      if (!bang) continue;
      this.tell('bang', bang);
      if (isNear(bang, this.head, BLAST)) this.#crash();
      const hit = this.segments.findIndex((segment) => isNear(bang, segment, BLAST));
      if (hit < 0 || this.segments.length === FIRST_SEGMENTS) continue;
      // Whoever is hit runs off, and all behind him too.
      this.segments.length = Math.max(hit, FIRST_SEGMENTS);
      this.tell('torn', bang);
    }
  }

  #roll(): void {
    const { width, height } = this.setting;
    for (const barrel of this.barrels) {
      barrel.x += barrel.speedX;
      barrel.y += barrel.speedY;
      if (Math.abs(barrel.x) > width / 2 - BARREL) barrel.speedX = -barrel.speedX;
      if (Math.abs(barrel.y) > height / 2 - BARREL) barrel.speedY = -barrel.speedY;
    }
  }

  #checkWay(): void {
    const { head, setting } = this;
    const isOut = Math.abs(head.x) > setting.width / 2 - HEAD || Math.abs(head.y) > setting.height / 2 - HEAD;
    const isBlocked = [...this.obstacles, ...this.cannons].some((thing) => isNear(thing, head, HEAD + OBSTACLE))
      || this.barrels.some((barrel) => isNear(barrel, head, HEAD + BARREL));
    const isBitten = setting.isSolid && this.segments.some((segment, place) => place >= NECK && isNear(segment, head, HEAD + BODY));
    if (isOut || isBlocked || isBitten) this.#crash();
  }

  #crash(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.tell('crash', this.head);
  }

  #cannon(phase: number): Cannon {
    const { x, y } = this.#freePlace(FREE);
    return new Cannon(x, y, phase);
  }

  /** Half of them roll along, half across. */
  #barrel(isAlong: boolean): Barrel {
    const speed = 2 + this.#random();
    return { ...this.#freePlace(FREE), speedX: isAlong ? 0 : speed, speedY: isAlong ? speed : 0 };
  }

  #serveBun(): void {
    this.buns.push({ ...this.#freePlace(BUN), isGolden: this.#random() < GOLDEN_CHANCE });
  }

  /** Away from the rim, from all that stands there, and from the head. */
  #freePlace(distance: number): Point {
    const { width, height } = this.setting;
    const taken = [...this.obstacles, ...this.cannons];
    for (let attempt = 0;; attempt++) {
      const place = { x: (this.#random() - 0.5) * (width - 240), y: (this.#random() - 0.5) * (height - 240) };
      const isFree = !isNear(place, this.head, HEAD_ROOM) && !taken.some((thing) => isNear(place, thing, distance));
      if (isFree || attempt > 30) return place;
    }
  }
}
