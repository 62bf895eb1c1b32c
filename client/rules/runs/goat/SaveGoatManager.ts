/*
 * Plays one level: sets up the map's things as bodies, waits for one line, then moves bees and
 * bodies until a dog is lost or the time is up. `act` starts the clock, even if no line comes of
 * it, and from then on 60 calls of `step` make one second of the map. Within a step the bees fly
 * first, so that their blows count in the physics that follows, and the judging comes last. A dog
 * lost in the very last step therefore still loses the level.
 */
import { BeeAI, BEE } from '#client/rules/runs/goat/BeeAI';
import { Entity, type GoatMap, type Thing } from '#client/rules/runs/goat/GoatMap';
import { PathFindingManager, type Point } from '#client/rules/runs/goat/PathFindingManager';
import { drawable } from '#client/rules/runs/goat/pen';
import { steadily } from '#client/rules/runs/goat/steadily';
import type { LevelGame } from '#client/rules/runs/hall';
import Matter, { type Body } from 'matter-js';

const { Bodies, Composite, Constraint, Engine } = Matter;

export type GoatEvent = 'hit' | 'sting' | 'crack';

export const DOG = 52;
export const LINE = 16;
/** So long one may think. */
const LONGEST = 600;
const STEP = 1000 / 60;
/**
 * Force for each unit of mass. It is added by hand, as the engine's own gravity is off: that lets
 * balloons rise while the rest falls.
 */
const GRAVITY = 0.0011;
/** Steps between two bees, and between two looks for a way. */
const [BEE_EVERY, LOOK_EVERY] = [22, 18];
/** Who falls below this, or flies above, is lost. */
const [BOTTOM, TOP] = [-430, 620];

const solid = { friction: 0.9, frictionStatic: 4, restitution: 0.05 };

/** One line of lamps, drawn by hand, falls, holds, and keeps the bees from the dog among the cabbages. */
export class SaveGoatManager implements LevelGame {
  readonly longest = LONGEST;
  isOver = false;
  hasWon = false;
  readonly dogs: Body[] = [];
  readonly bees: BeeAI[] = [];
  readonly bricks: Body[] = [];
  readonly rocks: Body[] = [];
  readonly planks: Body[] = [];
  readonly balloons: Body[] = [];
  readonly hives: Thing[] = [];
  /** What the player has drawn, and where it was drawn. */
  line: Body | null = null;
  path: readonly Point[] = [];
  readonly #engine = Engine.create({ gravity: { x: 0, y: 0, scale: 0 } });
  readonly #ways = new PathFindingManager();
  #thinking = 0;
  /**
   * -1 while the player thinks, 0 once the line is there. `step` counts up before it calls
   * `#pass`, so the first pass sees 1, which is why the remainders there are compared with 1.
   */
  #steps = -1;

  constructor(readonly map: GoatMap, readonly tell: (event: GoatEvent, at: Point) => void = () => {}) {
    steadily(() => map.things.forEach((thing) => this.#build(thing)));
  }

  get secondsLeft(): number {
    return Math.max(0, this.map.time - Math.max(0, this.#steps) / 60);
  }

  get hasBegun(): boolean {
    return this.#steps >= 0;
  }

  /** Where a line may not go. */
  get solids(): Body[] {
    // Dogs and balloons stop the pen but not the bees: `#barriers` leaves them out.
    return [...this.bricks, ...this.rocks, ...this.planks, ...this.dogs, ...this.balloons];
  }

  /** The line, point by point; with it all begins to move. Less than two points draw none. */
  act(values: readonly number[]): void {
    if (this.hasBegun) return;
    this.#steps = 0;
    const points = Array.from({ length: Math.floor(values.length / 2) }, (_, index): Point => ({ x: values[index * 2]!, y: values[index * 2 + 1]! }));
    steadily(() => {
      this.path = drawable(points, this.solids);
      if (this.path.length < 2) return;
      const parts = this.path.slice(1).map((to, index) => {
        const from = this.path[index]!;
        const [dx, dy] = [to.x - from.x, to.y - from.y];
        const length = Math.sqrt(dx * dx + dy * dy);
        // Each piece is 9.6 longer than the gap it spans, so that neighbours overlap and a bend
        // shows no slit.
        return Bodies.rectangle((from.x + to.x) / 2, (from.y + to.y) / 2, length + LINE * 0.6, LINE, { density: 0.004, angle: Math.atan2(dy, dx) });
      });
      this.line = lineOf(parts);
      Composite.add(this.#engine.world, this.line);
    });
  }

  step(): void {
    if (this.isOver) return;
    if (!this.hasBegun) {
      // Thinking and playing share the 600 seconds: a map of 10 seconds leaves 590 to think, so
      // 35400 steps. Then it ends without a win.
      this.isOver = ++this.#thinking >= LONGEST * 60 - this.map.time * 60;
      return;
    }
    this.#steps++;
    steadily(() => this.#pass());
    if (this.#steps >= this.map.time * 60 && !this.isOver) this.isOver = this.hasWon = true;
  }

  #pass(): void {
    if (this.#steps % BEE_EVERY === 1) this.#fly();
    if (this.#steps % LOOK_EVERY === 1) this.#ways.look(this.#barriers, this.dogs.map(({ position }) => position), BEE);
    // With 10 seconds and 30 percent this is step 180. It must be met exactly, so the rocks are
    // loosened once.
    if (this.#steps === Math.round((this.map.time * 60 * this.map.stoneCrackPercent) / 100)) { for (const rock of this.rocks) this.#crack(rock); }
    // Up is more here, so weight is taken away from y. The engine clears forces after each update,
    // so they have to be put on again in each step.
    for (const body of [...this.dogs, ...this.rocks, ...this.planks, ...(this.line ? [this.line] : [])]) body.force.y -= body.mass * GRAVITY;
    for (const balloon of this.balloons) balloon.force.y += balloon.mass * GRAVITY * 9;
    const places = this.dogs.map(({ position }) => position);
    const solids = this.#barriers;
    for (const bee of this.bees) if (bee.fly(this.#ways, places, solids, this.#steps)) this.tell('hit', bee);
    Engine.update(this.#engine, STEP);
    this.#judge();
  }

  /** One more of each hive. */
  #fly(): void {
    if (this.bees.length >= this.map.beeCount * this.hives.length) return;
    // The count so far becomes the bee's phase, so that bees of one hive don't sway alike.
    for (const { x, y } of this.hives) this.bees.push(new BeeAI(x, y - 20, this.bees.length));
  }

  /** What keeps bees out. */
  get #barriers(): Body[] {
    // The first part of a joined body is the body itself, with a hull that would also fill the
    // hollows of the line. Bees have to meet the single pieces.
    return [...this.bricks, ...this.rocks, ...this.planks, ...(this.line?.parts.slice(1) ?? [])];
  }

  #judge(): void {
    const isNear = (one: Point, other: Point, distance: number): boolean =>
      (one.x - other.x) * (one.x - other.x) + (one.y - other.y) * (one.y - other.y) < distance * distance;
    for (const { position } of this.dogs) {
      // Nothing in the physics holds a bee off, so it has to come 4 deeper than mere touching.
      // Rocks are held off by the dog's body, hence the 3 to spare below, and one that still hangs
      // fast does no harm.
      const isStung = this.bees.some((bee) => isNear(bee, position, DOG + BEE - 4));
      const isHurt = this.rocks.some((rock) => !rock.isStatic && isNear(rock.position, position, DOG + rock.circleRadius! + 3));
      if (isStung || isHurt) return this.#lose(position);
    }
    const lost = this.dogs.find(({ position: { x, y } }) => y < BOTTOM || y > TOP || Math.abs(x) > 420);
    if (lost) this.#lose(lost.position);
  }

  /**
   * Told for rocks and falls as well as for bees. `hasWon` stays false, and `isOver` keeps `step`
   * from counting the last step as a win.
   */
  #lose(at: Point): void {
    this.isOver = true;
    this.tell('sting', { x: at.x, y: at.y });
  }

  #crack(rock: Body): void {
    Matter.Body.setStatic(rock, false);
    this.tell('crack', rock.position);
  }

  #build(thing: Thing): void {
    const { entity, x, y, width, height } = thing;
    const angle = (thing.angle * Math.PI) / 180;
    const { world } = this.#engine;
    const add = (list: Body[], body: Body): Body => {
      list.push(body);
      Composite.add(world, body);
      return body;
    };
    if (entity === Entity.Hive) this.hives.push(thing);
    // Endless inertia keeps the dog upright, and with it the point above its middle where a
    // balloon's string is tied.
    if (entity === Entity.Dog) add(this.dogs, Bodies.circle(x, y, DOG, { ...solid, density: 0.0016, inertia: Infinity }));
    if (entity === Entity.Brick) add(this.bricks, Bodies.rectangle(x, y, width, height, { ...solid, angle, isStatic: true }));
    if (entity === Entity.Rock) add(this.rocks, Bodies.circle(x, y, width / 2, { ...solid, density: 0.002, isStatic: true }));
    if (entity === Entity.Seesaw) {
      const plank = add(this.planks, Bodies.rectangle(x, y, width, height, { ...solid, density: 0.004, angle }));
      // Without a first body `pointA` is a fixed place in the world: the plank can turn about its
      // middle but not fall.
      Composite.add(world, Constraint.create({ pointA: { x, y }, bodyB: plank, length: 0, stiffness: 1 }));
    }
    if (entity === Entity.Balloon) {
      const balloon = add(this.balloons, Bodies.circle(x, y, 34, { density: 0.0006, frictionAir: 0.05 }));
      // A balloon belongs to the dog built last, so a map has to name the dog before its balloon.
      // With the balloon 200 above the dog, the string is 200 - 36.4 = 163.6 long.
      const dog = this.dogs.at(-1)!;
      Composite.add(world,
        Constraint.create({ bodyA: dog, pointA: { x: 0, y: DOG * 0.7 }, bodyB: balloon, length: y - dog.position.y - DOG * 0.7, stiffness: 0.4 }));
    }
  }
}

/** Pieces that hold together. The physics would take them for much easier to turn than they are. */
function lineOf(parts: Body[]): Body {
  const line = Matter.Body.create({ parts, ...solid });
  const { x, y } = line.position;
  // Each piece adds its own inertia and its mass times its squared distance from the common
  // middle: a mass of 2 at a distance of 30 adds 1800.
  const inertia = parts.reduce(
    (sum, { position, mass, inertia: own }) => sum + own + mass * ((position.x - x) * (position.x - x) + (position.y - y) * (position.y - y)),
    0,
  );
  Matter.Body.setInertia(line, inertia);
  return line;
}
