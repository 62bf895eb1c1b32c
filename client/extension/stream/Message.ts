import { List } from '#client/extension/basecore/List';

export enum PFType {
  Optional = 1,
  Repeated = 2,
}

export enum PWType {
  Base = 1,
  Auto = 2,
}

export enum PBType {
  int32 = 1,
  uint32 = 2,
  int64 = 3,
  uint64 = 4,
  bool = 5,
  string = 6,
  object = 7,
}

/** One row of a field table. */
export type MessageField = {
  readonly n: string;
  readonly ft: PFType;
  readonly wt: PWType;
  readonly bt: PBType;
  readonly refCls?: RecordClass;
};

export type RecordClass<T extends object = object> = {
  new (): T;
  /** By field number; numbers that aren't in use are empty. */
  readonly fields: readonly (MessageField | undefined)[];
  /** Where it stands among all records, in the order of their declaration. */
  readonly place: number;
  /** Only where its message has an id of its own choice; 0 if it has none. */
  readonly id?: number;
};

type Thunk<T extends object> = () => RecordClass<T>;

/** What a declaration says of one field; `T` is the type it reads as. */
type Spec<T> = {
  readonly bt: PBType;
  readonly record?: Thunk<object>;
  readonly repeated?: boolean;
  readonly number?: number;
  readonly reads?: T;
};
type Declared = Spec<unknown> | Thunk<object>;
type Reads<D> = D extends Thunk<infer T> ? T : D extends Spec<infer T> ? T : never;

type Shape<F> = { -readonly [K in keyof F]: Reads<F[K]> } & {
  /** Set on a message that was held back while the player entered the game. */
  isDelay?: boolean;
};
type Given<T> = T extends List<infer I> ? readonly I[] : T;

export const int32: Spec<number> = { bt: PBType.int32 };
export const uint32: Spec<number> = { bt: PBType.uint32 };
export const int64: Spec<number> = { bt: PBType.int64 };
export const uint64: Spec<number> = { bt: PBType.uint64 };
export const bool: Spec<boolean> = { bt: PBType.bool };
export const string: Spec<string> = { bt: PBType.string };

export function list<D extends Declared>(item: D): Spec<List<Reads<D>>> {
  return { ...(specOf(item) as Spec<List<Reads<D>>>), repeated: true };
}

/** A field that is left out on purpose at times: whoever reads it has to ask. */
export function optional<D extends Declared>(field: D): Spec<Reads<D> | undefined> {
  return specOf(field) as Spec<Reads<D> | undefined>;
}

/** Gives a field its number; the fields after it count on from there. */
export function numbered<D extends Declared>(number: number, field: D): Spec<Reads<D>> {
  return { ...(specOf(field) as Spec<Reads<D>>), number };
}

function specOf(declared: Declared): Spec<unknown> {
  return typeof declared === 'function' ? { bt: PBType.object, record: declared } : declared;
}

/** The order in which records are declared, which is that of their ids. */
let declaredSoFar = 0;

/**
 * The base class of a message: `class ReadMark extends Message({ playerId: uint64, names: list(string) }) {}`.
 * Fields are numbered in their order. One that nobody set is absent, in the record and on the wire: code that reads
 * what a stranger sent takes it as a `Partial` of the record.
 * Ids count up from 1 in the order of a module's records; `Message({ … }, 14)` gives an id, from which the next ones
 * count on, and 0 stands for none: such a record only travels inside others. New ones go to the end of their file, or every
 * later one gets another id.
 * Nested records are given as `() => Type`; a record that contains itself has to name the type: `(): RecordClass<Node> => Node`.
 */
export function Message<F extends Record<string, Declared>>(declared: F, id?: number) {
  class Record {
    static readonly fields = fieldTable(declared);
    static readonly place = ++declaredSoFar;
    static readonly id = id;

    constructor(values?: object) {
      if (!values) return;
      for (const [name, value] of Object.entries(values)) {
        const plain = Array.isArray(value) && !(value instanceof List);
        Object.assign(this, { [name]: plain ? List.fromValues(value) : value });
      }
    }
  }
  return Record as unknown as {
    new (values?: { [K in keyof F]?: Given<Reads<F[K]>> }): Shape<F>;
    readonly fields: readonly (MessageField | undefined)[];
    readonly place: number;
    readonly id?: number;
  };
}

function fieldTable(declared: Record<string, Declared>): (MessageField | undefined)[] {
  const fields: (MessageField | undefined)[] = [];
  let number = 0;
  for (const [n, declaration] of Object.entries(declared)) {
    const { bt, record, repeated, number: given } = specOf(declaration);
    number = given ?? number + 1;
    if (fields[number]) throw new Error(`"${n}" has the field number ${number}, which is taken`);
    const ft = repeated ? PFType.Repeated : PFType.Optional;
    const wt = repeated || record || bt === PBType.string ? PWType.Auto : PWType.Base;
    fields[number] = record
      ? {
        n,
        ft,
        wt,
        bt,
        get refCls() {
          return record();
        },
      }
      : { n, ft, wt, bt };
  }
  return fields;
}
