import { single } from '#client/extension/basecore/Single';

export interface Poolable {
  /** Runs once, when the pool creates the object. */
  init(): void;
  /** Runs each time the pool hands the object out. */
  impl(): void;
  /** Stops what the object does and clears its state. */
  recover(): void;
}

export class PoolMgr {
  static get Ins() {
    return single(this);
  }

  readonly #free = new Map<unknown, Poolable[]>();
  /** Objects that were given back: one given back twice must not get two users. */
  readonly #resting = new WeakSet<Poolable>();

  impl<T extends Poolable>(type: new () => T): T {
    let object = this.#free.get(type)?.pop() as T | undefined;
    if (object) this.#resting.delete(object);
    else {
      object = new type();
      object.init();
    }
    object.impl();
    return object;
  }

  recover(object: Poolable): void {
    if (this.#resting.has(object)) return;
    this.#resting.add(object);
    object.recover();
    const free = this.#free.get(object.constructor);
    if (free) free.push(object);
    else this.#free.set(object.constructor, [object]);
  }
}
