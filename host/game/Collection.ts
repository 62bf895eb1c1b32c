import type { Records } from '#host/store/Records';

type Id = string | number;

/** Records of one kind by their ids. Change them freely within a request or a hook. */
export class Collection<T extends object> {
  constructor(
    private readonly records: Records,
    private readonly shelf: string,
  ) {}

  get(id: Id): T | null {
    return this.records.get(this.shelf, String(id));
  }

  /** For whoever is about to ask for one after the other: brings them all from disk at once. */
  fetch(): void {
    this.records.ids(this.shelf);
  }

  /** In the order in which they came. */
  get all(): T[] {
    return this.records.all(this.shelf);
  }

  /** In the same order. Many long records cost nothing this way. */
  get ids(): string[] {
    return this.records.ids(this.shelf);
  }

  get size(): number {
    return this.ids.length;
  }

  /** Takes the place of the record that has this id. */
  set(id: Id, value: T): T {
    return this.records.set(this.shelf, String(id), value);
  }

  delete(id: Id): void {
    this.records.delete(this.shelf, String(id));
  }
}
