import { DamagedMessage } from '#client/extension/stream/codec';

/** What travels as one piece between client and host: a message with its address and its place in the session. */
export type Frame = {
  module: number;
  message: number;
  /** Running number within the session; 0 for what belongs to the connection alone. */
  number: number;
  /** The number of the request that this frame answers; 0 in requests and pushes. */
  answers: number;
  /** The last number that the sender has received. */
  received: number;
  payload: Uint8Array;
};

/** In bytes. Neither side reads a longer frame. */
export const MAX_FRAME = 1 << 20;
/** Nor does the host read a longer one. No player does more in one request: the longest tell of three minutes of steering, or of a boss fight. */
export const MAX_REQUEST = 1 << 16;
const HEAD = 20;
export const MAX_PAYLOAD = MAX_FRAME - HEAD;
export const MAX_REQUEST_PAYLOAD = MAX_REQUEST - HEAD;

export function writeFrame({ module, message, number, answers, received, payload }: Frame): Uint8Array {
  const length = HEAD + payload.length;
  if (length > MAX_FRAME) throw new RangeError(`message ${message} of module ${module} is too long: ${length} bytes`);
  const bytes = new Uint8Array(length);
  const head = new DataView(bytes.buffer);
  head.setUint32(0, length);
  head.setUint16(4, module);
  head.setUint16(6, message);
  head.setUint32(8, number);
  head.setUint32(12, answers);
  head.setUint32(16, received);
  bytes.set(payload, HEAD);
  return bytes;
}

export function readFrame(bytes: Uint8Array): Frame {
  const head = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  if (bytes.length < HEAD || bytes.length > MAX_FRAME || head.getUint32(0) !== bytes.length) {
    throw new DamagedMessage(`damaged frame of ${bytes.length} bytes`);
  }
  return {
    module: head.getUint16(4),
    message: head.getUint16(6),
    number: head.getUint32(8),
    answers: head.getUint32(12),
    received: head.getUint32(16),
    payload: bytes.subarray(HEAD),
  };
}
