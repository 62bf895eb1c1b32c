import type { Store } from '#host/store/Store';

/** In characters of text. */
const ROOM = 32 << 20;

/** `text` is what lies on disk. `value` is read from it when first asked for; null is a record that isn't there. */
type Entry = { readonly shelf: Shelf; readonly id: string; text: string | null; value?: object | null };

/** What an isolated step has touched, as it was then: nothing for what nobody had used before in this change. */
type Before = Map<Entry, string | undefined>;

class Shelf {
  readonly entries = new Map<string, Entry>();
  /** Nothing of it is missing here. */
  whole = false;
  size = 0;

  constructor(readonly name: string) {}
}

/**
 * The store's records as live objects, on a shelf for each player and for each kind that he has many of. Whoever answers
 * a request changes them freely; afterwards all of it is written or all of it is undone.
 */
export class Records {
  #recent = new Map<string, Shelf>();
  #older = new Map<string, Shelf>();
  #size = 0;
  readonly #used = new Set<Entry>();
  #before: Before | null = null;
  /** Those that lack no field. */
  readonly #complete = new WeakSet<object>();

  /** Where there is no room left, what nobody has used for the longest time is read from disk again when it's needed. */
  constructor(
    private readonly store: Store,
    private readonly room = ROOM,
  ) {}

  /** Don't keep the object: after a refused request another one stands in its place. */
  get<T extends object>(name: string, id: string): T | null {
    const shelf = this.#shelf(name);
    const entry = this.#find(shelf, id);
    // Whoever asks for what nobody has leaves no trace.
    if (!shelf.entries.size && !shelf.whole) this.#recent.delete(name);
    return entry && this.#use<T>(entry);
  }

  /** Only to look at: of what is looked at, nobody asks afterwards whether it has changed. */
  look<T extends object>(name: string, id: string): Readonly<T> | null {
    const entry = this.#find(this.#shelf(name), id);
    return entry && this.#read<T>(entry);
  }

  /** In the order in which they came. */
  all<T extends object>(name: string): T[] {
    const shelf = this.#shelf(name);
    if (!shelf.whole) this.#fetch(shelf);
    return [...shelf.entries.values()].flatMap((entry) => this.#use<T>(entry) ?? []);
  }

  /** Reads none of the records. */
  ids(name: string): string[] {
    const shelf = this.#shelf(name);
    if (!shelf.whole) this.#fetch(shelf);
    return [...shelf.entries.values()].filter(({ value }) => value !== null).map(({ id }) => id);
  }

  set<T extends object>(name: string, id: string, value: T): T {
    const shelf = this.#shelf(name);
    const entry = this.#find(shelf, id) ?? this.#add(shelf, id, null);
    this.#touch(entry);
    entry.value = value;
    return value;
  }

  delete(name: string, id: string): void {
    const entry = this.#find(this.#shelf(name), id);
    if (!entry) return;
    this.#touch(entry);
    entry.value = null;
  }

  /** Everything on this shelf and on those below it. */
  clear(name: string): void {
    const unwritten = [...this.#used].map(({ shelf }) => shelf.name).filter((other) => other === name || other.startsWith(`${name}/`));
    for (const shelf of new Set([...this.store.shelvesBelow(name), ...unwritten])) for (const id of this.ids(shelf)) this.delete(shelf, id);
  }

  /** Begins as `fresh`, which also fills in what a record of an earlier version lacks. */
  part<T extends object>(shelf: string, id: string, fresh: () => T): T {
    const part = this.get<T>(shelf, id) ?? this.set(shelf, id, {} as T);
    if (this.#complete.has(part)) return part;
    for (const [name, value] of Object.entries(fresh())) if (!Object.hasOwn(part, name)) Object.assign(part, { [name]: value });
    this.#complete.add(part);
    return part;
  }

  /** Runs a step. Afterwards all that it has changed is on disk, or nothing has changed. */
  change<T>(step: () => T): T {
    try {
      let written: Map<Entry, string | null>;
      const result = this.store.transaction(() => {
        const answer = step();
        written = this.#write();
        return answer;
      });
      for (const [entry, text] of written!) this.#settle(entry, text);
      return result;
    } catch (error) {
      for (const entry of this.#used) this.#forget(entry);
      throw error;
    } finally {
      this.#used.clear();
      this.#makeRoom();
    }
  }

  /** Within a change: undoes what a step has changed when it fails, and lets the change go on. */
  isolated(step: () => void): void {
    const outer = this.#before;
    const before: Before = (this.#before = new Map());
    try {
      this.store.savepoint(step);
      for (const [entry, text] of before) if (outer && !outer.has(entry)) outer.set(entry, text);
    } catch (error) {
      for (const [entry, text] of before) {
        if (text === undefined) this.#forget(entry);
        else restore(entry, text);
      }
      throw error;
    } finally {
      this.#before = outer;
    }
  }

  /** Outside of changes: gives every record that there is another text. */
  rewrite(change: (text: string) => string): void {
    this.store.eachText((shelf, id, text) => {
      const changed = change(text);
      if (changed !== text) this.store.putText(shelf, id, changed);
    });
    this.#recent.clear();
    this.#older.clear();
    this.#size = 0;
  }

  #shelf(name: string): Shelf {
    let shelf = this.#recent.get(name);
    if (shelf) return shelf;
    shelf = this.#older.get(name) ?? new Shelf(name);
    this.#recent.set(name, shelf);
    this.#size += shelf.size;
    return shelf;
  }

  #find(shelf: Shelf, id: string): Entry | null {
    const known = shelf.entries.get(id);
    if (known || shelf.whole) return known ?? null;
    const text = this.store.text(shelf.name, id);
    return text === null ? null : this.#add(shelf, id, text);
  }

  #fetch(shelf: Shelf): void {
    const known = new Map(shelf.entries);
    shelf.entries.clear();
    for (const { id, value } of this.store.texts(shelf.name)) {
      const entry = known.get(id);
      if (entry) shelf.entries.set(id, entry);
      else this.#add(shelf, id, value);
      known.delete(id);
    }
    for (const [id, entry] of known) shelf.entries.set(id, entry);
    shelf.whole = true;
  }

  #add(shelf: Shelf, id: string, text: string | null): Entry {
    const entry = { shelf, id, text };
    shelf.entries.set(id, entry);
    this.#count(shelf, text?.length ?? 0);
    return entry;
  }

  #touch(entry: Entry): void {
    if (this.#before && !this.#before.has(entry)) {
      this.#before.set(entry, this.#used.has(entry) ? JSON.stringify(entry.value) : undefined);
    }
    this.#used.add(entry);
  }

  #use<T extends object>(entry: Entry): T | null {
    this.#touch(entry);
    return this.#read(entry);
  }

  #read<T extends object>(entry: Entry): T | null {
    if (entry.value === undefined) entry.value = JSON.parse(entry.text!) as object;
    return entry.value as T | null;
  }

  #write(): Map<Entry, string | null> {
    const written = new Map<Entry, string | null>();
    for (const entry of this.#used) {
      const { shelf, id, value } = entry;
      const text = value ? JSON.stringify(value) : null;
      if (text === entry.text) continue;
      checkNumbers(value, `${shelf.name}/${id}`);
      this.store.putText(shelf.name, id, text);
      written.set(entry, text);
    }
    return written;
  }

  /** What counts is on disk. */
  #forget(entry: Entry): void {
    this.#used.delete(entry);
    if (entry.text === null) entry.shelf.entries.delete(entry.id);
    else entry.value = undefined;
  }

  #settle(entry: Entry, text: string | null): void {
    this.#count(entry.shelf, (text?.length ?? 0) - (entry.text?.length ?? 0));
    entry.text = text;
    if (text === null) entry.shelf.entries.delete(entry.id);
  }

  #count(shelf: Shelf, more: number): void {
    shelf.size += more;
    this.#size += more;
  }

  #makeRoom(): void {
    if (this.#size < this.room) return;
    this.#older = this.#recent;
    this.#recent = new Map();
    this.#size = 0;
  }
}

/** In the same object, which the change may still be busy with. */
function restore(entry: Entry, text: string): void {
  const value = JSON.parse(text) as object | null;
  if (!value || !entry.value) return void (entry.value = value);
  for (const name of Object.keys(entry.value)) delete (entry.value as Record<string, unknown>)[name];
  Object.assign(entry.value, value);
}

/** JSON has no such numbers, and no message can carry them: who had one could never enter again. */
function checkNumbers(value: unknown, path: string): void {
  if (typeof value === 'number' && !(Math.abs(value) <= Number.MAX_SAFE_INTEGER)) throw new RangeError(`${path} would be ${value}`);
  if (typeof value !== 'object' || !value) return;
  for (const [name, part] of Object.entries(value)) checkNumbers(part, `${path}.${name}`);
}
