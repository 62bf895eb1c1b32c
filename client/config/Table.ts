/*
 * Turns a description of columns into a row class whose static side is the table: it decodes rows,
 * stores them and finds them. Table and ListTable differ only in the store that they hand to
 * defineTable. Rows arrive in one of two ways: init keeps the bytes until the first lookup decodes
 * them, or begin and then parse or parseGroup fill the store group by group. Either way the group
 * whose count equals the rows remaining ends the reading, locks the new store and puts it in place
 * of the old one.
 */
import type { Column } from '#client/config/columns';
import type { ConfigParserOutVo } from '#client/config/ConfigParserOutVo';
import { Dictionary, type Key } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { BinaryReader } from '#client/extension/stream/BinaryReader';
import type { BinaryWriter } from '#client/extension/stream/BinaryWriter';

type Columns = Record<string, Column<any, any>>;
type Row<C> = { readonly [K in keyof C]: C[K] extends Column<infer T, any> ? T : never };
type Input<C> = C extends Column<any, infer I> ? I : never;
/**
 * A column may be left out of a row when its input accepts undefined: langText can be omitted, int
 * can't.
 */
type OptionalNames<C> = { [K in keyof C]: undefined extends Input<C[K]> ? K : never }[keyof C];
type RowInput<C> =
  & { readonly [K in Exclude<keyof C, OptionalNames<C>>]: Input<C[K]> }
  & {
    readonly [K in OptionalNames<C>]?: Input<C[K]>;
  };

export type TableClass<Row = object, Given = any, Store = any, K = any> = {
  new (): Row;
  /** The reading weight of one row. */
  readonly weight: number;
  /** Names and kinds of the columns. */
  readonly layout: string;
  readonly store: Store;
  get(key: K): Row | null;
  begin(): void;
  init(reader: BinaryReader, byteLength: number, rowCount: number): void;
  parse(reader: BinaryReader, budget: number, remaining: number, out: ConfigParserOutVo): void;
  parseGroup(reader: BinaryReader, count: number, remaining: number): void;
  parseData(reader: BinaryReader): Row;
  tryToInit(): void;
  writeData(writer: BinaryWriter, row: Given): void;
};

/** A row as the content gives it: `RowOf<typeof HeroLO>`. */
export type RowOf<T extends TableClass> = Parameters<T['writeData']>[1];

type StoreKind<S> = {
  create(): S & { setReadonly(readonly: boolean): void };
  add(store: S, row: never): void;
  find(store: S, key: never): unknown;
};

/** A table looked up by its first column: `class HeroLO extends Table('code', { code: int, name: langText }) {}`. */
export function Table<C extends Columns, K extends keyof C & string>(
  key: K,
  columns: C,
): TableClass<Row<C>, RowInput<C>, Dictionary<Row<C>[K] & Key, Row<C>>, Row<C>[K]> {
  return defineTable(columns, {
    create: () => new Dictionary<Row<C>[K] & Key, Row<C>>(),
    add: (store, row: Row<C>) => store.add(row[key] as Row<C>[K] & Key, row),
    find: (store, wanted: Row<C>[K] & Key) => store.getValue(wanted),
  });
}

/** A table looked up by position. */
export function ListTable<C extends Columns>(columns: C): TableClass<Row<C>, RowInput<C>, List<Row<C>>, number> {
  return defineTable(columns, {
    create: () => new List<Row<C>>(),
    add: (store, row: Row<C>) => store.add(row),
    find: (store, position: number) => store.get(position),
  });
}

function defineTable<C extends Columns, S>(columns: C, kind: StoreKind<S>): TableClass<Row<C>, RowInput<C>, S> {
  // The value lives under `_name`, because `name` itself is a getter on the prototype.
  const fields = Object.entries(columns).map(([name, column]) => ({ name, field: `_${name}`, column }));

  // Each call makes a new class, so tables share no state. Inside the static methods `this` is the
  // class that extends this one, and assignments land there.
  class Rows {
    static readonly weight = fields.reduce((sum, { column }) => sum + column.weight, 0);
    /**
     * For example `code:int,name:langText`. A table file carries this text and is refused when it
     * differs, so renaming or reordering columns needs a newly written file.
     */
    static readonly layout = Object.entries(columns).map(([name, column]) => `${name}:${column.kind}`).join(',');
    static _store = kind.create();
    /**
     * Both start as the same store, so a first parse without begin fills what lookups see.
     */
    static _reading = this._store;
    static _complete = false;
    static _buffer: BinaryReader | null = null;
    static _count = 0;

    static get store(): S {
      this.tryToInit();
      return this._store;
    }

    static get(key: never): unknown {
      return kind.find(this.store, key) ?? null;
    }

    /** Starts a reading. After a restart the old rows answer until the new ones are complete. */
    static begin(): void {
      // Rows still waiting in the buffer are decoded first, so that they can answer during the new
      // reading.
      this.tryToInit();
      this._start();
    }

    static _start(): void {
      this._reading = kind.create();
      // Before the first complete reading there are no old rows to protect, so lookups see new
      // rows as they arrive.
      if (!this._complete) this._store = this._reading;
    }

    /** Keeps the rows unread until somebody asks for one. */
    static init(reader: BinaryReader, byteLength: number, rowCount: number): void {
      this._buffer = new BinaryReader();
      // Taking the bytes also moves the shared reader on to the next table of the file.
      this._buffer.init(reader.readBytes(byteLength));
      this._count = rowCount;
    }

    static tryToInit(): void {
      if (!this._buffer) return;
      this._start();
      // Passing the count as the remainder too makes this a complete reading in one group.
      this.parseGroup(this._buffer, this._count, this._count);
      this._buffer = null;
      this._count = 0;
    }

    /** Reads as many rows as the budget pays for, at least one. */
    static parse(reader: BinaryReader, budget: number, remaining: number, out: ConfigParserOutVo): void {
      // Rounding up lets the cost exceed the budget: with weight 5, budget 11 and 4 rows left, 3
      // rows are read for 15.
      const count = Math.min(Math.ceil(budget / this.weight), remaining);
      out.doRow = this.weight * count;
      out.doCount = count;
      this.parseGroup(reader, count, remaining);
    }

    static parseGroup(reader: BinaryReader, count: number, remaining: number): void {
      for (let i = 0; i < count; i++) kind.add(this._reading, this.parseData(reader) as never);
      // `remaining` includes this group, so the two are equal only for the last one. A caller that
      // passes a wrong remainder leaves the reading open or ends it too soon.
      if (count !== remaining) return;
      this._reading.setReadonly(true);
      this._store = this._reading;
      this._complete = true;
    }

    static parseData(reader: BinaryReader): Rows {
      const row = new this() as unknown as Record<string, unknown>;
      // A row's bytes hold neither names nor marks, so columns must be read in the order in which
      // writeData wrote them.
      for (const { field, column } of fields) row[field] = column.read(reader);
      return row as unknown as Rows;
    }

    static writeData(writer: BinaryWriter, row: Record<string, unknown>): void {
      for (const { name, column } of fields) column.write(writer, row[name]);
    }
  }

  for (const { name, field } of fields) {
    Object.defineProperty(Rows.prototype, name, {
      // There is no setter, so assigning to a column of a row throws in module code.
      get(this: Record<string, unknown>) {
        return this[field];
      },
      enumerable: true,
    });
  }
  return Rows as unknown as TableClass<Row<C>, RowInput<C>, S>;
}
