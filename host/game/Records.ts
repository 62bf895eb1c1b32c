import { attempt } from '#client/extension/log/attempt';
import type { Store } from '#host/store/Store';

/** A change of several records is written here as a whole before it goes into each of them. */
const UNFINISHED = 'unfinished';

/**
 * The store's records as live objects. Whoever answers a request changes them freely; afterwards all of it is written
 * or all of it is undone.
 */
export class Records {
  /** With the text that is on disk. */
  readonly #open = new Map<string, { value: object; text: string }>();
  readonly #used = new Set<string>();
  /** Those that lack no field. */
  readonly #whole = new WeakSet<object>();

  constructor(private readonly store: Store) {
    this.#finish();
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

  /** Begins as `fresh`, which also fills in what a record of an earlier version lacks. */
  part<T extends object>(key: string, fresh: () => T): T {
    const part = this.get<T>(key) ?? this.begin(key, {} as T);
    if (this.#whole.has(part)) return part;
    for (const [name, value] of Object.entries(fresh())) if (!Object.hasOwn(part, name)) Object.assign(part, { [name]: value });
    this.#whole.add(part);
    return part;
  }

  save(): void {
    // The last change may still wait for room on the disk, and must not come after this one.
    this.#finish();
    const changed: [key: string, value: object, text: string][] = [];
    for (const key of this.#used) {
      const open = this.#open.get(key);
      const text = JSON.stringify(open?.value);
      if (open && text !== open.text) changed.push([key, open.value, text]);
    }
    if (changed.length > 1) this.store.write(UNFINISHED, Object.fromEntries(changed));
    else for (const [key, value] of changed) this.store.write(key, value);
    for (const [key, value, text] of changed) this.#open.set(key, { value, text });
    this.#used.clear();
    if (changed.length > 1) attempt('finishing a change', () => this.#finish());
  }

  undo(): void {
    for (const key of this.#used) {
      const open = this.#open.get(key);
      if (open?.text) open.value = JSON.parse(open.text);
      else this.#open.delete(key);
    }
    this.#used.clear();
  }

  /** Also what a killed host has left. */
  #finish(): void {
    const unfinished = this.store.read<Record<string, object>>(UNFINISHED);
    if (!unfinished) return;
    for (const [key, value] of Object.entries(unfinished)) this.store.write(key, value);
    this.store.remove(UNFINISHED);
  }
}
