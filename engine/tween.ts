import { easing, type Easing } from '#engine/easing';
import { report } from '#engine/report';

/** Something that takes time. `advance` gives back the time it didn't need, or nothing while it goes on. */
interface Action {
  rewind(): void;
  advance(seconds: number): number | null;
}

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
    if (!this.#begun) this.begin();
    this.#begun = true;
    this.#passed += seconds;
    const done = this.#passed >= this.seconds;
    this.apply(done ? 1 : this.#passed / this.seconds);
    return done ? this.#passed - this.seconds : null;
  }
}

class Sequence implements Action {
  readonly actions: Action[] = [];
  #at = 0;

  rewind(): void {
    this.#at = 0;
    for (const action of this.actions) action.rewind();
  }

  advance(seconds: number): number | null {
    let rest = seconds;
    while (this.#at < this.actions.length) {
      const left = this.actions[this.#at]!.advance(rest);
      if (left === null) return null;
      rest = left;
      this.#at++;
    }
    return rest;
  }
}

class Together implements Action {
  #rests: (number | null)[] = [];

  constructor(private readonly actions: readonly Action[]) {}

  rewind(): void {
    this.#rests = [];
    for (const action of this.actions) action.rewind();
  }

  advance(seconds: number): number | null {
    this.actions.forEach((action, index) => {
      const rest = this.#rests[index];
      this.#rests[index] = typeof rest === 'number' ? rest + seconds : action.advance(seconds);
    });
    const unused = this.#rests.map((rest) => rest ?? -1);
    return unused.some((rest) => rest < 0) ? null : Math.min(seconds, ...unused);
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
  #steps = new Sequence();

  constructor(readonly target: T) {}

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
    this.#steps = new Sequence();
    return this.#add(repeated);
  }

  start(): this {
    this.rewind();
    running.add(this);
    return this;
  }

  stop(): void {
    running.delete(this);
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
  for (const each of running) {
    if ((each.target as { isValid?: boolean }).isValid === false) {
      each.stop();
      continue;
    }
    try {
      if (each.advance(seconds) !== null) each.stop();
    } catch (error) {
      each.stop();
      report.error(`an animation of ${(each.target as { path?: string }).path ?? each.target.constructor.name} failed`, error);
    }
  }
}
