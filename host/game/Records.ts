import type { Store } from '#host/store/Store';

const UNFINISHED = 'unfinished';

/**
 * The store's records as live objects. Whoever answers a request changes them freely; afterwards all of it is written
 * or all of it is undone.
 */
export class Records {
  /** With the text that is on disk. */
  readonly #open = new Map<string, { value: object; text: string }>();
  readonly #used = new Set<string>();

  constructor(private readonly store: Store) {
    const unfinished = store.read<Record<string, object>>(UNFINISHED);
    if (unfinished) this.#writeAll(Object.entries(unfinished));
  }

  /** Don't keep the object: after a refused request another one stands in its place. */
  get<T extends object>(key: string): T | null {
    this.#used.add(key);
    const open = this.#open.get(key);
    if (open) return open.value as T;
    const value = this.store.read<T>(key);
    if (value) this.#open.set(key, { value, text: JSON.stringify(value) });
    return value;
  }

  begin<T extends object>(key: string, value: T): T {
    this.#used.add(key);
    this.#open.set(key, { value, text: '' });
    return value;
  }

  save(): void {
    const changed: [string, object][] = [];
    for (const key of this.#used) {
      const open = this.#open.get(key);
      const text = open && JSON.stringify(open.value);
      if (open && text !== open.text) changed.push([key, open.value]);
    }
    // A host that is killed between two records finishes them when it starts again.
    if (changed.length > 1) this.store.write(UNFINISHED, Object.fromEntries(changed));
    this.#writeAll(changed);
    this.#used.clear();
  }

  undo(): void {
    for (const key of this.#used) {
      const open = this.#open.get(key);
      if (open?.text) open.value = JSON.parse(open.text);
      else this.#open.delete(key);
    }
    this.#used.clear();
  }

  #writeAll(changed: [string, object][]): void {
    for (const [key, value] of changed) {
      this.store.write(key, value);
      this.#open.set(key, { value, text: JSON.stringify(value) });
    }
    if (changed.length > 1) this.store.remove(UNFINISHED);
  }
}
