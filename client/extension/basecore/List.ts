import type { SortType } from '#client/extension/basecore/SortType';

/** The game's ordered sequence: an array with a few operations more. */
export class List<T = any> extends Array<T> {
  /** `map`, `filter` and `concat` give plain arrays: they call the constructor with a length. */
  static override get [Symbol.species](): ArrayConstructor {
    return Array;
  }

  static fromValues<T>(values: Iterable<T>): List<T> {
    return Object.setPrototypeOf([...values], List.prototype) as List<T>;
  }

  add(value: T): this {
    this[this.length] = value;
    return this;
  }

  insert(position: number, value: T): void {
    this.splice(position, 0, value);
  }

  get(position: number): T {
    return this[position]!;
  }

  set(position: number, value: T): void {
    this[position] = value;
  }

  removeAt(position: number): T {
    return this.splice(position, 1)[0]!;
  }

  remove(value: T): void {
    const position = this.indexOf(value);
    if (position >= 0) this.splice(position, 1);
  }

  contains(value: T): boolean {
    return this.includes(value);
  }

  getRandom(): T {
    return this[Math.floor(Math.random() * this.length)]!;
  }

  getIndexByFunc(test: (value: T) => boolean): number {
    return this.findIndex(test);
  }

  clear(): void {
    this.length = 0;
  }

  SortBy(direction: SortType, field: keyof T): List<T> {
    const sorted = [...this].sort((a, b) => (a[field] < b[field] ? -direction : a[field] > b[field] ? direction : 0));
    return List.fromValues(sorted);
  }

  /** A list that became read-only stays so: a table's store is never written again. */
  setReadonly(readonly: boolean): void {
    if (readonly) Object.freeze(this);
  }

  cloneJsList(): T[] {
    return Array.from(this);
  }
}
