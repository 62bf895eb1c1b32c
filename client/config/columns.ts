/*
 * Defines the kinds of columns that tables are built from, each pairing a read with the write that
 * produces its bytes. A table calls them in column order for each row, adds up their weights to
 * share the reading over frames, and puts their kinds into its layout. A read and its write must
 * therefore change together, and a kind's name is part of the file format. Language texts
 * additionally pass through the one shared RowTexts on their way in.
 */
import { RewardList, type RewardTriple } from '#client/config/RewardList';
import { Vector2 } from '#client/config/Vector2';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import type { BinaryReader } from '#client/extension/stream/BinaryReader';
import type { BinaryWriter } from '#client/extension/stream/BinaryWriter';
import { Json } from '#client/extension/stream/Json';

/** A kind of column: how it reads as `T`, and is written from what the content gives, `I`. */
export type Column<T, I = T> = {
  readonly kind: string;
  /** What one value costs when a table is read over several frames. */
  readonly weight: number;
  read(reader: BinaryReader): T;
  write(writer: BinaryWriter, value: I): void;
};

type IntList = List<number> | null;
type Ints = readonly number[] | null | undefined;

/**
 * Relative costs, added up per row: an int and a string together weigh 4.
 */
const WEIGHT = { plain: 1, text: 3, nested: 6 };

/** Turns a language text into the player's language while its row is read. */
export class RowTexts {
  static get Ins() {
    return single(this);
  }

  /**
   * Leaves texts as they are until another function is assigned. Rows read before that keep the
   * text they got.
   */
  translate = (text: string): string => text;
}

export const int: Column<number> = {
  kind: 'int',
  weight: WEIGHT.plain,
  read: (reader) => reader.readInt(),
  write: (writer, value) => writer.writeInt(value),
};

/**
 * The value is a JavaScript number, so whole numbers are exact only up to 2 ** 53.
 */
export const long: Column<number> = {
  kind: 'long',
  weight: WEIGHT.plain,
  read: (reader) => reader.readLong(),
  write: (writer, value) => writer.writeLong(value),
};

export const number: Column<number> = {
  kind: 'number',
  weight: WEIGHT.plain,
  read: (reader) => reader.readNumber(),
  write: (writer, value) => writer.writeNumber(value),
};

export const string: Column<string, string | undefined> = {
  kind: 'string',
  weight: WEIGHT.text,
  read: (reader) => reader.readString(),
  write: (writer, value) => writer.writeString(value ?? ''),
};

export const langText: Column<string, string | undefined> = {
  kind: 'langText',
  weight: WEIGHT.nested,
  // The translator is looked up at each read, so one assigned later applies to rows not yet
  // decoded. The file itself holds the untranslated text.
  read: (reader) => RowTexts.Ins.translate(reader.readString()),
  write: string.write,
};

/** `json<number[][]>()`. Where some rows have no value the type says so: `json<number[] | null>()`. */
export function json<T>(): Column<T, null extends T ? T | undefined : T> {
  return {
    kind: 'json',
    weight: WEIGHT.nested,
    read: (reader) => Json.parse<T>(reader.readString()) as T,
    // An omitted value and null are written alike, so reading can't tell them apart. Comparing
    // with both, rather than testing for falsy, keeps 0 and false as real values.
    write: (writer, value) => writer.writeString(value === undefined || value === null ? '' : JSON.stringify(value)),
  };
}

/** Written as `[type, code, num]` triples. */
export const rewardList: Column<RewardList, readonly RewardTriple[] | undefined> = {
  kind: 'rewardList',
  weight: WEIGHT.nested,
  read: (reader) => RewardList.parserData(reader),
  // An omitted list is written as the count 0 and reads back as an empty RewardList, not as null
  // as with intList.
  write: (writer, value) => RewardList.write(writer, value ?? []),
};

export const vector: Column<Vector2, { readonly x: number; readonly y: number }> = {
  kind: 'vector',
  weight: WEIGHT.nested,
  read: (reader) => Vector2.parserData(reader),
  write: (writer, { x, y }) => {
    writer.writeNumber(x);
    writer.writeNumber(y);
  },
};

/** Null when the list is empty. */
export const intList: Column<IntList, Ints> = {
  kind: 'intList',
  weight: WEIGHT.nested,
  read: (reader) => readList(reader, () => reader.readInt()),
  write: (writer, value) => writeList(writer, value, (item) => writer.writeInt(item)),
};

/**
 * Nests the count-then-items form: [[1], [], [2, 3]] is written as 3, then 1 1, then 0, then 2 2
 * 3. The empty inner list reads back as null.
 */
export const intLists: Column<List<IntList> | null, readonly Ints[] | null | undefined> = {
  kind: 'intLists',
  weight: WEIGHT.nested,
  read: (reader) => readList(reader, () => intList.read(reader)),
  write: (writer, value) => writeList(writer, value, (item) => intList.write(writer, item)),
};

function readList<T>(reader: BinaryReader, readItem: () => T): List<T> | null {
  const count = reader.readInt();
  if (count <= 0) return null;
  const list = new List<T>(count);
  for (let i = 0; i < count; i++) list[i] = readItem();
  // Locked only after it is filled, since everyone who looks up the row gets this same list.
  list.setReadonly(true);
  return list;
}

function writeList<T>(writer: BinaryWriter, items: readonly T[] | null | undefined, writeItem: (item: T) => void): void {
  // Null, undefined and an empty array all become the count 0, which readList turns into null.
  writer.writeInt(items?.length ?? 0);
  items?.forEach(writeItem);
}
