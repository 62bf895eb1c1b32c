import type { TableClass } from '#client/config/Table';
import { BinaryReader } from '#client/extension/stream/BinaryReader';
import { BinaryWriter } from '#client/extension/stream/BinaryWriter';
import { QuickLZ } from '#client/extension/stream/QuickLZ';

/** Tables under their names. */
export type Tables = Readonly<Record<string, TableClass>>;

/** One table of a file; the file's reader stands at its first row. */
export type TableEntry = {
  readonly table: TableClass;
  readonly byteLength: number;
  readonly rowCount: number;
};

/** The file's tables aren't those of this program: one of the two is older. */
export class TablesDontMatch extends Error {}

const FORMAT = 0x4c4f01;
const HEADER_BYTES = 8;
const MOST_BYTES = 64 << 20;

/**
 * A packed file of tables: format, checksum and number of tables, then each table's name, columns, sizes and rows.
 * Its tables are those of the program in the same order.
 */
export class TableFile {
  readonly reader = new BinaryReader();
  /** Tells one content from another. */
  readonly version: number;
  readonly #left: [name: string, table: TableClass][];

  constructor(file: Uint8Array, tables: Tables) {
    const content = QuickLZ.decompress(file, MOST_BYTES);
    if (content.length < HEADER_BYTES) throw new RangeError('the file is cut');
    const header = new DataView(content.buffer, content.byteOffset);
    if (header.getInt32(0, true) !== FORMAT) throw new TablesDontMatch('the file has another format');
    const body = content.subarray(HEADER_BYTES);
    this.version = header.getInt32(4, true);
    if (this.version !== checksum(body)) throw new RangeError('the checksum is wrong');
    this.reader.init(body);
    this.#left = Object.entries(tables);
    const count = this.reader.readInt();
    if (count !== this.#left.length) throw new TablesDontMatch(`${count} tables in place of ${this.#left.length}`);
  }

  /** The next table, null after the last. The one before must have been read to its end. */
  next(): TableEntry | null {
    const expected = this.#left.shift();
    if (!expected) return null;
    const [name, table] = expected;
    const found = `${this.reader.readString()}(${this.reader.readString()})`;
    if (found !== `${name}(${table.layout})`) throw new TablesDontMatch(`${found} in place of ${name}(${table.layout})`);
    return { table, byteLength: this.reader.readInt(), rowCount: this.reader.readInt() };
  }
}

/** Takes in a whole file at once; a table's rows are read when somebody asks for one. */
export function readTables(file: Uint8Array, tables: Tables): void {
  const content = new TableFile(file, tables);
  for (let entry = content.next(); entry; entry = content.next()) {
    entry.table.init(content.reader, entry.byteLength, entry.rowCount);
  }
}

/** Writes a file of these tables with their rows. */
export function writeTables(tables: Tables, rowsOf: (table: TableClass) => readonly object[]): Uint8Array {
  const body = new BinaryWriter();
  const entries = Object.entries(tables);
  body.writeInt(entries.length);
  for (const [name, table] of entries) {
    const rows = rowsOf(table);
    const bytes = writeRows(name, table, rows);
    body.writeString(name);
    body.writeString(table.layout);
    body.writeInt(bytes.length);
    body.writeInt(rows.length);
    body.writeBytes(bytes);
  }
  const bytes = body.finish();
  const content = new Uint8Array(HEADER_BYTES + bytes.length);
  const header = new DataView(content.buffer);
  header.setInt32(0, FORMAT, true);
  header.setInt32(4, checksum(bytes), true);
  content.set(bytes, HEADER_BYTES);
  return QuickLZ.store(content);
}

function writeRows(name: string, table: TableClass, rows: readonly object[]): Uint8Array {
  const writer = new BinaryWriter();
  rows.forEach((row, position) => {
    try {
      table.writeData(writer, row);
    } catch (error) {
      throw new Error(`row ${position} of ${name}: ${(error as Error).message}`, { cause: error });
    }
  });
  return writer.finish();
}

/** Four bytes at a time: the whole file is checked before the first table changes. */
function checksum(bytes: Uint8Array): number {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  const words = bytes.length & ~3;
  let sum = bytes.length;
  for (let at = 0; at < words; at += 4) sum = Math.imul(sum ^ view.getInt32(at, true), 0x01000193);
  for (let at = words; at < bytes.length; at++) sum = Math.imul(sum ^ bytes[at]!, 0x01000193);
  return sum;
}
