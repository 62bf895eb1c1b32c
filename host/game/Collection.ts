import type { Game } from '#host/game/Game';

type Id = string | number;

/** Records of one kind by their ids. Change them freely within a request or a hook. */
export class Collection<T extends object> {
  constructor(
    private readonly game: Game,
    private readonly key: string,
  ) {}

  get(id: Id): T | null {
    const kept = this.#kept;
    return Object.hasOwn(kept, id) ? kept[id]! : null;
  }

  get all(): T[] {
    return Object.values(this.#kept);
  }

  get size(): number {
    return Object.keys(this.#kept).length;
  }

  /** Takes the place of the record that has this id. */
  set(id: Id, value: T): T {
    return (this.#kept[id] = value);
  }

  delete(id: Id): void {
    delete this.#kept[id];
  }

  get #kept(): Record<Id, T> {
    return this.game.change(() => this.game.records.part<Record<Id, T>>(this.key, () => ({})));
  }
}
