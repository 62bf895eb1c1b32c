import { List } from '#client/extension/basecore/List';

export type Key = string | number;
type Entry<K, V> = { key: K; value: V };

/**
 * A map whose entries keep the order in which they were added, numbers too.
 * `dictionary[key]` reads a value like `getValue` does, but for keys that are names of its own members.
 */
export class Dictionary<K extends Key = Key, V = any> {
  [key: number]: V;
  readonly #entries = new Map<string, Entry<K, V>>();
  /** The entries by position; made when somebody asks, dropped when one is removed. */
  #order: Entry<K, V>[] | null = null;
  #readonly = false;

  get length(): number {
    return this.#entries.size;
  }

  add(key: K, value: V): void {
    this.setValue(key, value);
  }

  setValue(key: K, value: V): void {
    this.#checkWritable(key);
    const text = String(key);
    const present = this.#entries.get(text);
    if (present) present.value = value;
    else {
      const entry = { key, value };
      this.#entries.set(text, entry);
      this.#order?.push(entry);
    }
    if (!(text in Dictionary.prototype)) (this as Record<string, unknown>)[text] = value;
  }

  overlay(key: K, value: V): void {
    if (this.contains(key)) this.setValue(key, value);
  }

  getValue(key: K): V | undefined {
    return this.#entries.get(String(key))?.value;
  }

  contains(key: K): boolean {
    return this.#entries.has(String(key));
  }

  remove(key: K): V | undefined {
    this.#checkWritable(key);
    const text = String(key);
    const value = this.#entries.get(text)?.value;
    if (this.#entries.delete(text)) {
      this.#order = null;
      if (!(text in Dictionary.prototype)) delete (this as Record<string, unknown>)[text];
    }
    return value;
  }

  removeAt(position: number): V | undefined {
    return this.remove(this.getKeyByIndex(position));
  }

  clear(): void {
    for (const { key } of [...this.#entries.values()]) this.remove(key);
  }

  getKeys(): List<K> {
    return List.fromValues(this.#byPosition().map((entry) => entry.key));
  }

  getValues(): List<V> {
    return List.fromValues(this.#byPosition().map((entry) => entry.value));
  }

  getKeyByIndex(position: number): K {
    return this.#byPosition()[position]!.key;
  }

  getValueByIndex(position: number): V {
    return this.#byPosition()[position]!.value;
  }

  find(test: (value: V) => boolean): V | undefined {
    return this.#byPosition().find((entry) => test(entry.value))?.value;
  }

  foreach(callback: (key: K, value: V, position: number) => unknown): void {
    [...this.#byPosition()].forEach((entry, position) => callback(entry.key, entry.value, position));
  }

  setReadonly(readonly: boolean): void {
    this.#readonly = readonly;
  }

  #byPosition(): Entry<K, V>[] {
    return (this.#order ??= [...this.#entries.values()]);
  }

  #checkWritable(key: K): void {
    if (this.#readonly) throw new TypeError(`read-only dictionary: "${key}" can't be changed`);
  }
}
