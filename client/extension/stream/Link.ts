import { DamagedMessage } from '#client/extension/stream/codec';
import { writeFrame, type Frame } from '#client/extension/stream/Frame';

/**
 * One end of a session that outlives its connections. It numbers what it sends and keeps it until the other end has
 * it: after a cut both repeat what the other one missed, and each frame counts once, in order.
 */
export class Link {
  #sent = 0;
  #received = 0;
  #keptBytes = 0;
  readonly #kept: { number: number; bytes: Uint8Array }[] = [];

  /** The number of the last frame that arrived. */
  get received(): number {
    return this.#received;
  }

  /** How much the other end hasn't confirmed yet. */
  get keptBytes(): number {
    return this.#keptBytes;
  }

  get kept(): Uint8Array[] {
    return this.#kept.map(({ bytes }) => bytes);
  }

  write(frame: Omit<Frame, 'number' | 'received'>): { number: number; bytes: Uint8Array } {
    const written = { number: this.#sent + 1, bytes: writeFrame({ ...frame, number: this.#sent + 1, received: this.#received }) };
    this.#sent++;
    this.#kept.push(written);
    this.#keptBytes += written.bytes.length;
    return written;
  }

  /** Takes a frame in; false for one that came before. */
  take({ number, received }: Frame): boolean {
    this.confirm(received);
    if (number <= this.#received) return false;
    if (number !== this.#received + 1) throw new DamagedMessage(`frame ${number} follows ${this.#received}`);
    this.#received = number;
    return true;
  }

  /** The other end has everything up to this number. */
  confirm(number: number): void {
    if (number > this.#sent) throw new DamagedMessage(`frame ${number} is confirmed, ${this.#sent} were sent`);
    while (this.#kept.length && this.#kept[0]!.number <= number) this.#keptBytes -= this.#kept.shift()!.bytes.length;
  }
}
