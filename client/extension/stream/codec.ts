import { List } from '#client/extension/basecore/List';
import { PBType, PFType, type MessageField, type RecordClass } from '#client/extension/stream/Message';
import { Reader, Writer } from '#client/extension/stream/protobuf';

const VARINT = 0;
const BLOCK = 2;
const MAX_DEPTH = 32;
/** In bytes. */
const SHORT_TEXT = 60;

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
    writer.uint32((number << 3) | wireOf(field));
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

type Read = (reader: Reader, depth: number) => unknown;
/** By tag, what a field is called and how it is read. */
type Plan = ({ readonly name: string; readonly read: Read } | undefined)[];
/** The plan is made once for each type, and kept there: messages come by the thousand. */
type Planned = RecordClass & { plan?: Plan };

function planOf(type: Planned): Plan {
  if (type.plan) return type.plan;
  const plan: Plan = (type.plan = []);
  for (const [number, field] of type.fields.entries()) if (field) plan[(number << 3) | wireOf(field)] = { name: field.n, read: readOf(field) };
  return plan;
}

function readRecord<T extends object>(reader: Reader, type: RecordClass<T>, end: number, depth: number): T {
  if (depth > MAX_DEPTH) throw new RangeError('nested too deeply');
  const message = new type();
  const plan = planOf(type);
  while (reader.pos < end) {
    const tag = reader.uint32();
    const step = plan[tag];
    if (step) (message as Record<string, unknown>)[step.name] = step.read(reader, depth);
    else skip(reader, type, tag);
  }
  if (reader.pos !== end) throw new RangeError('a field reaches past its record');
  return message;
}

const READS: Record<PBType, (field: MessageField) => Read> = {
  [PBType.int32]: () => (reader) => reader.int32(),
  [PBType.uint32]: () => (reader) => reader.uint32(),
  [PBType.int64]: () => (reader) => oneByte(reader) ?? safe(reader.int64() as unknown as number),
  [PBType.uint64]: () => (reader) => oneByte(reader) ?? safe(reader.uint64() as unknown as number),
  [PBType.bool]: () => (reader) => reader.bool(),
  [PBType.string]: () => readText,
  [PBType.object]: ({ refCls }) => (reader, depth) => readRecord(reader, refCls!, blockEnd(reader), depth + 1),
};

function readOf(field: MessageField): Read {
  const readItem = READS[field.bt](field);
  if (field.ft !== PFType.Repeated) return readItem;
  return (reader, depth) => {
    const end = blockEnd(reader);
    const list = new List<unknown>();
    while (reader.pos < end) list.push(readItem(reader, depth));
    if (reader.pos !== end) throw new RangeError('an item reaches past its list');
    return list;
  };
}

/** Most numbers are small. */
function oneByte(reader: Reader): number | null {
  const byte = reader.pos < reader.len ? reader.buf[reader.pos]! : 0x80;
  if (byte >= 0x80) return null;
  reader.pos++;
  return byte;
}

/** What the server leaves to the reader's language is written in private signs: it knows nobody's. They begin with this byte. */
const PRIVATE = 0xee;
let receivedText = (text: string): string => text;

export function setReceivedText(lookup: (text: string) => string): void {
  receivedText = lookup;
}

/** Names and the like, letter by letter: the platform's decoder takes longer to begin than these to end. */
function readText(reader: Reader): string {
  const { buf, pos } = reader;
  const end = blockEnd(reader);
  let text = '';
  let isPrivate = false;
  let at = reader.pos;
  while (at < end && end - reader.pos <= SHORT_TEXT) {
    const byte = buf[at]!;
    const size = byte < 0x80 ? 1 : byte >> 4 === 0xe ? 3 : 0;
    if (byte === PRIVATE) isPrivate = true;
    if (!size || at + size > end) break;
    text += String.fromCharCode(size === 1 ? byte : ((byte & 0xf) << 12) | ((buf[at + 1]! & 0x3f) << 6) | (buf[at + 2]! & 0x3f));
    at += size;
  }
  reader.pos = at === end ? end : pos;
  if (at !== end) return receivedText(reader.string());
  return isPrivate ? receivedText(text) : text;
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

function wireOf({ ft, bt }: MessageField): number {
  return ft === PFType.Repeated || bt === PBType.string || bt === PBType.object ? BLOCK : VARINT;
}

function skip(reader: Reader, { fields }: RecordClass, tag: number): void {
  const wire = tag & 7;
  if (fields[tag >>> 3] || (wire !== VARINT && wire !== BLOCK)) throw new RangeError(`wire type ${wire}`);
  if (wire === VARINT) reader.skip();
  else reader.pos = blockEnd(reader);
}
