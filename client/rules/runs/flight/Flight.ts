import { seeded } from '#client/rules/random';
import type { ScoreGame } from '#client/rules/runs/Run';
import { sin } from '#client/rules/runs/steadyMath';

export type Point = { x: number; y: number };
export type Lamp = Point & { readonly kind: number };
/** What is in the way: a cloud that stands there, or a goose that comes flying. */
export type Trouble = Point & { readonly kind: 0 | 1; readonly drift: number };
export type FlightEvent = 'gather' | 'throw' | 'strike' | 'crash';

export enum FlightAct {
  LetGo,
  Rise,
  Throw,
}

export const BALLOON_X = -130;
/** Between the water and the sky's end. */
export const [LOWEST, HIGHEST] = [-390, 430];
const SECONDS = 120;
/** So long it waits, moored, for the first touch. */
const MOORED = 60;
const [LIFT, WEIGHT] = [0.16, 0.12];
const FASTEST = 6;
/** Units a step at first, and how much it grows in a second. */
const [SPEED, HASTE] = [4.2, 0.045];
const [RIGHT, LEFT] = [480, -480];
const [REACH, BODY] = [74, 78];
const MELONS = 3;
/** So many lanterns bring one more. */
export const MELON_FOR = 12;
export const MOST_MELONS = 5;
/** So far apart come lanterns of a chain, and one trouble after the other. */
const CHAIN = 84;

/** A balloon over the river: hold to rise, let go to sink. It gathers lanterns, and throws melons at what is in the way. */
export class Flight implements ScoreGame {
  readonly longest = SECONDS + MOORED;
  y = 60;
  speedY = 0;
  lamps: Lamp[] = [];
  troubles: Trouble[] = [];
  melons: Point[] = [];
  /** Melons on board. */
  left = MELONS;
  score = 0;
  isOver = false;
  /** How far it has come. */
  way = 0;
  #rises = false;
  #moored = MOORED * 60;
  #steps = 0;
  #nextLamp = 500;
  #nextTrouble = 1500;
  #chain = { height: 60, wave: 0, left: 0 };
  readonly #random;

  constructor(seed: number, readonly tell: (event: FlightEvent, at: Point) => void = () => {}) {
    this.#random = seeded(seed);
  }

  get speed(): number {
    return SPEED + (this.#steps / 60) * HASTE;
  }

  act([act]: readonly number[]): void {
    if (act === FlightAct.Throw) this.#throw();
    else {
      this.#rises = act === FlightAct.Rise;
      this.#moored = 0;
    }
  }

  step(): void {
    if (this.isOver || this.#moored-- > 0) return;
    this.#steps++;
    this.way += this.speed;
    this.speedY = Math.max(-FASTEST, Math.min(FASTEST, this.speedY + (this.#rises ? LIFT : -WEIGHT)));
    this.y += this.speedY;
    if (this.y > HIGHEST) [this.y, this.speedY] = [HIGHEST, 0];
    this.#come();
    this.#move();
    this.#gather();
    this.#strike();
    const isHit = this.troubles.some((trouble) => near(trouble, { x: BALLOON_X, y: this.y }, BODY));
    if (isHit || this.y < LOWEST) {
      this.isOver = true;
      this.tell('crash', { x: BALLOON_X, y: this.y });
    }
    this.isOver ||= this.#steps >= SECONDS * 60;
  }

  /** Lanterns float by in chains that swing up and down, troubles between them. */
  #come(): void {
    if (this.way > this.#nextLamp) {
      const chain = this.#chain;
      if (chain.left === 0) Object.assign(chain, { left: 5 + Math.floor(this.#random() * 5), height: -190 + this.#random() * 430, wave: this.#random() * 6 });
      chain.left--;
      this.lamps.push({ x: RIGHT, y: chain.height + sin(chain.wave + chain.left * 0.6) * 70, kind: Math.floor(this.#random() * 4) });
      this.#nextLamp = this.way + (chain.left ? CHAIN : 260 + this.#random() * 240);
    }
    if (this.way < this.#nextTrouble) return;
    const kind = this.#random() < 0.5 ? 0 : 1;
    this.troubles.push({ x: RIGHT, y: -260 + this.#random() * 600, kind, drift: kind ? 1 + this.#random() * 2 : 0 });
    this.#nextTrouble = this.way + 520 + this.#random() * 380;
  }

  #move(): void {
    const { speed } = this;
    for (const lamp of this.lamps) lamp.x -= speed;
    for (const trouble of this.troubles) trouble.x -= speed + trouble.drift;
    for (const melon of this.melons) melon.x += 11;
    this.lamps = this.lamps.filter(({ x }) => x > LEFT);
    this.troubles = this.troubles.filter(({ x }) => x > LEFT);
    this.melons = this.melons.filter(({ x }) => x < RIGHT);
  }

  #gather(): void {
    const basket = { x: BALLOON_X, y: this.y };
    const got = this.lamps.filter((lamp) => near(lamp, basket, REACH));
    if (!got.length) return;
    this.lamps = this.lamps.filter((lamp) => !got.includes(lamp));
    for (const lamp of got) {
      if (++this.score % MELON_FOR === 0) this.left = Math.min(MOST_MELONS, this.left + 1);
      this.tell('gather', lamp);
    }
  }

  #throw(): void {
    if (!this.left) return;
    this.left--;
    const melon = { x: BALLOON_X + 50, y: this.y };
    this.melons.push(melon);
    this.tell('throw', melon);
  }

  #strike(): void {
    for (const melon of this.melons) {
      const hit = this.troubles.find((trouble) => near(trouble, melon, 84));
      if (!hit) continue;
      this.troubles = this.troubles.filter((trouble) => trouble !== hit);
      this.melons = this.melons.filter((other) => other !== melon);
      this.tell('strike', hit);
    }
  }
}

const near = (one: Point, other: Point, distance: number): boolean =>
  (one.x - other.x) * (one.x - other.x) + (one.y - other.y) * (one.y - other.y) < distance * distance;
