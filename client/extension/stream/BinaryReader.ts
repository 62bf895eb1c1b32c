import { Reader } from '#client/extension/stream/protobuf';

/** Reads values one after the other; reading past the end throws. */
export class BinaryReader {
  #reader = Reader.create(new Uint8Array());

  init(bytes: Uint8Array): void {
    this.#reader = Reader.create(bytes);
  }

  get position(): number {
    return this.#reader.pos;
  }

  /** A copy: what keeps it doesn't keep the whole file alive. */
  readBytes(count: number): Uint8Array {
    const reader = this.#reader;
    const end = reader.pos + count;
    if (end > reader.len) throw new RangeError(`${count} bytes wanted, ${reader.len - reader.pos} left`);
    const bytes = new Uint8Array(reader.buf.subarray(reader.pos, end));
    reader.pos = end;
    return bytes;
  }

  readInt(): number {
    return this.#reader.sint32();
  }

  readLong(): number {
    return this.#reader.sint64() as unknown as number;
  }

  readNumber(): number {
    return this.#reader.double();
  }

  readString(): string {
    return this.#reader.string();
  }
}
