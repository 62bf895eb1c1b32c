/*
 * Encodes one small reply with a nested reward and decodes the same bytes 300,000 times in each of
 * five rounds. The figure comes from the fastest round.
 */
import { decode, encode } from '#client/extension/stream/codec';
import { int32, int64, Message, string } from '#client/extension/stream/Message';
import { cpuTime } from '#tests/bench/cpuTime';

class Reward extends Message({ type: int32, code: int32, num: int64 }) {}
class SmallReply extends Message({ err: int64, text: string, reward: () => Reward }) {}

const ROUNDS = 5;
const MESSAGES = 300_000;

export function benchMessages(): { messagesDecodedPerSecond: number } {
  const reply = new SmallReply({ err: 0, text: '恭喜获得奖励', reward: new Reward({ type: 3, code: 30000120, num: 500 }) });
  // The browser gets plain byte arrays, which read slower than the buffers of Node.js.
  const bytes = Uint8Array.from(encode(SmallReply, reply));
  let best = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const seconds = cpuTime(() => {
      for (let i = 0; i < MESSAGES; i++) decode(SmallReply, bytes);
    });
    // Other work can only slow a round down, so the highest rate says most about the decoder. A
    // round of 0.5 s would give 600,000.
    best = Math.max(best, MESSAGES / seconds);
  }
  return { messagesDecodedPerSecond: Math.round(best) };
}
