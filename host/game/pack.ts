import { encode } from '#client/extension/stream/codec';
import { MAX_PAYLOAD } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';

/** Done within the change that a message tells of: when it can't travel, nothing has changed. */
export function pack(record: RecordClass, message: object | null): Uint8Array {
  const payload = encode(record, message);
  if (payload.length > MAX_PAYLOAD) throw new RangeError(`${record.name} is too long: ${payload.length} bytes`);
  return payload;
}
