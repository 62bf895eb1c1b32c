import { Writer } from '#client/extension/stream/protobuf';

/** Writes what `BinaryReader` reads. */
export class BinaryWriter {
  readonly #writer = Writer.create();

  writeBytes(bytes: Uint8Array): void {
    this.#writer.raw(bytes);
  }

  writeInt(value: number): void {
    if (value !== (value | 0)) throw new RangeError(`${value} is not a whole number of 32 bits`);
    this.#writer.sint32(value);
  }

  writeLong(value: number): void {
    if (!Number.isSafeInteger(value)) throw new RangeError(`${value} is not a whole number`);
    this.#writer.sint64(value);
  }

  writeNumber(value: number): void {
    if (!Number.isFinite(value)) throw new RangeError(`${value} is not a number`);
    this.#writer.double(value);
  }

  writeString(value: string): void {
    this.#writer.string(value);
  }

  finish(): Uint8Array {
    return this.#writer.finish();
  }
}
