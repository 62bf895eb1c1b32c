import { WebSocket } from 'ws';

/** In requests. The game asks for much at once when a player enters; after that nobody taps so fast. */
const AT_ONCE = 300;
const PER_SECOND = 60;
/** In ms. What takes longer counts as several: nobody has more than half of the host's time for long. */
const USUAL = 1000 / PER_SECOND / 2;

/** Passes on what a connection brings, as fast as a player plays. A flood waits: the socket reads no further meanwhile. */
export class Pace {
  readonly #waiting: Buffer[] = [];
  #allowed = AT_ONCE;
  #since = performance.now();

  constructor(
    private readonly socket: WebSocket,
    private readonly pass: (bytes: Buffer) => void,
  ) {}

  take(bytes: Buffer): void {
    this.#waiting.push(bytes);
    if (this.#waiting.length === 1) this.#go();
  }

  #go = (): void => {
    const now = performance.now();
    this.#allowed = Math.min(AT_ONCE, this.#allowed + ((now - this.#since) / 1000) * PER_SECOND);
    this.#since = now;
    while (this.#waiting.length && this.#allowed >= 1) {
      const begun = performance.now();
      // While it closes, the other end may still talk.
      if (this.socket.readyState === WebSocket.OPEN) this.pass(this.#waiting[0]!);
      // Whatever a machine does that has fallen asleep over it, a second's pause is enough.
      this.#allowed = Math.max(-PER_SECOND, this.#allowed - Math.max(1, (performance.now() - begun) / USUAL));
      this.#waiting.shift();
    }
    if (!this.#waiting.length) return this.socket.resume();
    this.socket.pause();
    setTimeout(this.#go, 1000 / PER_SECOND);
  };
}
