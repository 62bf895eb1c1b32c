import { List } from '#client/extension/basecore/List';
import { PBType, PFType, type MessageField, type RecordClass } from '#client/extension/stream/Message';
import { Reader, Writer } from '#client/extension/stream/protobuf';

const VARINT = 0;
const BLOCK = 2;
const MAX_DEPTH = 32;

/** Says of received bytes that they aren't a message; what else a broken peer causes comes out as this too. */
export class DamagedMessage extends Error {}

export function encode<T extends object>(type: RecordClass<T>, message: Partial<T> | null): Uint8Array {
  const writer = Writer.create();
  if (message) writeRecord(writer, type, message);
  return writer.finish();
}

/** Fields that this side doesn't know are skipped: the peer may be newer. */
export function decode<T extends object>(type: RecordClass<T>, bytes: Uint8Array): T {
  try {
    const reader = Reader.create(bytes);
    return readRecord(reader, type, bytes.length, 0);
  } catch (error) {
    throw new DamagedMessage(`damaged message ${type.name}: ${(error as Error).message}`);
  }
}

function writeRecord(writer: Writer, type: RecordClass, message: object): void {
  const { fields } = type;
  for (let number = 1; number < fields.length; number++) {
    const field = fields[number];
    if (!field) continue;
    const value = (message as Record<string, unknown>)[field.n];
    if (value === undefined || value === null) continue;
    try {
      writeField(writer, number, field, value);
    } catch (error) {
      throw new TypeError(`${type.name}.${field.n}: ${(error as Error).message}`, { cause: error });
    }
  }
}

function writeField(writer: Writer, number: number, field: MessageField, value: unknown): void {
  if (field.ft === PFType.Repeated) {
    writer.uint32((number << 3) | BLOCK).fork();
    for (const item of value as Iterable<unknown>) writeValue(writer, field, item);
    writer.ldelim();
  } else {
    const wire = field.bt === PBType.string || field.bt === PBType.object ? BLOCK : VARINT;
    writer.uint32((number << 3) | wire);
    writeValue(writer, field, value);
  }
}

function writeValue(writer: Writer, field: MessageField, value: unknown): void {
  switch (field.bt) {
    case PBType.int32:
      writer.int32(whole(value, -0x80000000, 0x7fffffff));
      break;
    case PBType.uint32:
      writer.uint32(whole(value, 0, 0xffffffff));
      break;
    case PBType.int64:
      writer.int64(whole(value, Number.MIN_SAFE_INTEGER, Number.MAX_SAFE_INTEGER));
      break;
    case PBType.uint64:
      writer.uint64(whole(value, 0, Number.MAX_SAFE_INTEGER));
      break;
    case PBType.bool:
      writer.bool(value as boolean);
      break;
    case PBType.string:
      writer.string(value as string);
      break;
    case PBType.object:
      writer.fork();
      writeRecord(writer, field.refCls!, value as object);
      writer.ldelim();
  }
}

function whole(value: unknown, least: number, most: number): number {
  if (Number.isInteger(value) && (value as number) >= least && (value as number) <= most) return value as number;
  throw new RangeError(`${value} is not a whole number from ${least} to ${most}`);
}

function readRecord<T extends object>(reader: Reader, type: RecordClass<T>, end: number, depth: number): T {
  if (depth > MAX_DEPTH) throw new RangeError('nested too deeply');
  const message = new type();
  const { fields } = type;
  while (reader.pos < end) {
    const tag = reader.uint32();
    const field = fields[tag >>> 3];
    const wire = tag & 7;
    if (!field) skip(reader, wire);
    else if (field.ft === PFType.Repeated) {
      expectWire(wire, BLOCK);
      (message as Record<string, unknown>)[field.n] = readList(reader, field, depth);
    } else {
      expectWire(wire, field.bt === PBType.string || field.bt === PBType.object ? BLOCK : VARINT);
      (message as Record<string, unknown>)[field.n] = readValue(reader, field, depth);
    }
  }
  if (reader.pos !== end) throw new RangeError('a field reaches past its record');
  return message;
}

function readList(reader: Reader, field: MessageField, depth: number): List<unknown> {
  const end = blockEnd(reader);
  const list = new List<unknown>();
  while (reader.pos < end) list.push(readValue(reader, field, depth));
  if (reader.pos !== end) throw new RangeError('an item reaches past its list');
  return list;
}

function readValue(reader: Reader, field: MessageField, depth: number): unknown {
  switch (field.bt) {
    case PBType.int32:
      return reader.int32();
    case PBType.uint32:
      return reader.uint32();
    case PBType.int64:
      return safe(reader.int64() as unknown as number);
    case PBType.uint64:
      return safe(reader.uint64() as unknown as number);
    case PBType.bool:
      return reader.bool();
    case PBType.string:
      return reader.string();
    case PBType.object:
      return readRecord(reader, field.refCls!, blockEnd(reader), depth + 1);
  }
}

function blockEnd(reader: Reader): number {
  const length = reader.uint32();
  const end = reader.pos + length;
  if (end > reader.len) throw new RangeError('a block reaches past the end');
  return end;
}

function safe(value: number): number {
  if (!Number.isSafeInteger(value)) throw new RangeError('a number beyond the safe range');
  return value;
}

function expectWire(wire: number, expected: number): void {
  if (wire !== expected) throw new RangeError(`wire type ${wire} in place of ${expected}`);
}

function skip(reader: Reader, wire: number): void {
  if (wire === VARINT) reader.skip();
  else {
    expectWire(wire, BLOCK);
    reader.pos = blockEnd(reader);
  }
}
