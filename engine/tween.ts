import { easing, type Easing } from '#engine/easing';
import { report } from '#engine/report';

/** Something that takes time. `advance` gives back the time it didn't need, or nothing while it goes on. */
interface Action {
  rewind(): void;
  advance(seconds: number): number | null;
}

/** The animation whose steps are taken right now; null as soon as one of them has stopped it or started it anew. */
let playing: Tween<object> | null = null;

class Span implements Action {
  #passed = 0;
  #begun = false;

  constructor(
    private readonly seconds: number,
    private readonly begin: () => void,
    private readonly apply: (fraction: number) => void,
  ) {}

  rewind(): void {
    this.#passed = 0;
    this.#begun = false;
  }

  advance(seconds: number): number | null {
    const passed = (this.#passed += seconds);
    const begins = !this.#begun;
    this.#begun = true;
    if (begins) this.begin();
    const done = passed >= this.seconds;
    this.apply(done ? 1 : passed / this.seconds);
    return done ? passed - this.seconds : null;
  }
}

/** It ends early when what it moves is destroyed, by one of its steps or by others. */
class Sequence implements Action {
  readonly actions: Action[] = [];
  #at = 0;

  constructor(private readonly target: { isValid?: boolean }) {}

  rewind(): void {
    this.#at = 0;
    for (const action of this.actions) action.rewind();
  }

  advance(seconds: number): number | null {
    let rest = seconds;
    while (this.#at < this.actions.length && this.target.isValid !== false) {
      const left = this.actions[this.#at]!.advance(rest);
      if (left === null || !playing) return null;
      rest = left;
      this.#at++;
    }
    return rest;
  }
}

class Together implements Action {
  /** How long each has ended; -1 while it goes on. */
  readonly #rests: number[];

  constructor(private readonly actions: readonly Action[]) {
    this.#rests = actions.map(() => -1);
  }

  rewind(): void {
    this.#rests.fill(-1);
    for (const action of this.actions) action.rewind();
  }

  advance(seconds: number): number | null {
    let unused = seconds;
    for (let i = 0; i < this.actions.length; i++) {
      const ended = this.#rests[i]! >= 0;
      const rest = ended ? this.#rests[i]! + seconds : (this.actions[i]!.advance(seconds) ?? -1);
      if (!playing) return null;
      this.#rests[i] = rest;
      unused = Math.min(unused, rest);
    }
    return unused < 0 ? null : unused;
  }
}

class Repeat implements Action {
  #round = 0;

  constructor(
    private readonly action: Action,
    private readonly times: number,
  ) {}

  rewind(): void {
    this.#round = 0;
    this.action.rewind();
  }

  advance(seconds: number): number | null {
    let rest = seconds;
    while (this.#round < this.times) {
      const left = this.action.advance(rest);
      if (left === null) return null;
      this.#round++;
      if (this.#round === this.times) return left;
      this.action.rewind();
      // A round that takes no time would never end.
      if (left === rest) return null;
      rest = left;
    }
    return rest;
  }
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Steps that follow each other on game time: `tween(node).to(0.2, { x: 5 }).delay(1).call(f).start()`. */
export class Tween<T extends object> implements Action {
  /** The round in which it was started; it begins with the next. */
  startedIn = 0;
  #steps: Sequence;

  constructor(readonly target: T) {
    this.#steps = new Sequence(target);
  }

  to(seconds: number, values: Numbers<T>, ease: Easing = easing.linear): this {
    return this.#move(seconds, values, ease, () => 0);
  }

  by(seconds: number, values: Numbers<T>, ease: Easing = easing.linear): this {
    return this.#move(seconds, values, ease, (key) => (this.target as Record<string, number>)[key]!);
  }

  /** Calls `apply` every frame with the way done: 0 to 1, beyond it where the easing swings over. */
  drive(seconds: number, apply: (fraction: number) => void, ease: Easing = easing.linear): this {
    return this.#add(new Span(seconds, () => {}, (fraction) => apply(ease(fraction))));
  }

  delay(seconds: number): this {
    return this.#add(new Span(seconds, () => {}, () => {}));
  }

  call(action: () => void): this {
    return this.#add(new Span(0, action, () => {}));
  }

  /** Goes on when all of them have ended. They must not be started themselves. */
  together(...tweens: Tween<any>[]): this {
    return this.#add(new Together(tweens));
  }

  /** Plays all steps so far this many times in all; `Infinity` never ends. */
  repeat(times: number): this {
    const repeated = new Repeat(this.#steps, times);
    this.#steps = new Sequence(this.target);
    return this.#add(repeated);
  }

  /** From the beginning, also when it is playing. */
  start(): this {
    this.stop();
    this.rewind();
    this.startedIn = round;
    running.add(this);
    return this;
  }

  stop(): void {
    running.delete(this);
    if (playing === this) playing = null;
  }

  get isRunning(): boolean {
    return running.has(this);
  }

  rewind(): void {
    this.#steps.rewind();
  }

  advance(seconds: number): number | null {
    return this.#steps.advance(seconds);
  }

  #add(action: Action): this {
    this.#steps.actions.push(action);
    return this;
  }

  #move(seconds: number, values: Numbers<T>, ease: Easing, base: (key: string) => number): this {
    const target = this.target as Record<string, number>;
    let ways: { key: string; from: number; way: number }[] = [];
    const begin = (): void => {
      ways = Object.entries(values as Record<string, number>).map(([key, value]) => {
        const from = target[key]!;
        return { key, from, way: base(key) + value - from };
      });
    };
    return this.#add(
      new Span(seconds, begin, (fraction) => {
        const done = ease(fraction);
        for (const { key, from, way } of ways) target[key] = from + way * done;
      }),
    );
  }
}

const running = new Set<Tween<object>>();
let round = 0;

export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target);
}

export function stopTweens(target: object): void {
  for (const each of running) if (each.target === target) each.stop();
}

export function stopAllTweens(): void {
  running.clear();
}

export function advanceTweens(seconds: number): void {
  round++;
  for (const each of running) if (each.startedIn !== round) play(each, seconds);
  playing = null;
}

function play(each: Tween<object>, seconds: number): void {
  playing = each;
  try {
    if (each.advance(seconds) !== null) each.stop();
  } catch (error) {
    each.stop();
    report.error(`an animation of ${(each.target as { path?: string }).path ?? each.target.constructor.name} failed`, error);
  }
}
