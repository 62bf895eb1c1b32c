/** Units between two marks. */
const GAP = 4;

/** The way that a head has gone: whoever follows walks exactly there. */
export class Trail {
  /** The newest mark stands first in time, at `#newest`; older ones follow around the ring. */
  readonly #xs: Float64Array;
  readonly #ys: Float64Array;
  #newest = 0;
  #headX: number;
  #headY: number;

  /** Behind a head that has come straight here from this direction. */
  constructor(length: number, x: number, y: number, fromX: number, fromY: number) {
    const marks = Math.ceil(length / GAP) + 2;
    this.#xs = Float64Array.from({ length: marks }, (_, mark) => x + fromX * mark * GAP);
    this.#ys = Float64Array.from({ length: marks }, (_, mark) => y + fromY * mark * GAP);
    this.#headX = x;
    this.#headY = y;
  }

  goTo(x: number, y: number): void {
    this.#headX = x;
    this.#headY = y;
    for (;;) {
      const dx = x - this.#xs[this.#newest]!;
      const dy = y - this.#ys[this.#newest]!;
      const distance = Math.sqrt(dx * dx + dy * dy);
      if (distance < GAP) return;
      const [lastX, lastY] = [this.#xs[this.#newest]!, this.#ys[this.#newest]!];
      this.#newest = (this.#newest + this.#xs.length - 1) % this.#xs.length;
      this.#xs[this.#newest] = lastX + (dx / distance) * GAP;
      this.#ys[this.#newest] = lastY + (dy / distance) * GAP;
    }
  }

  /** Where one is who walks so far behind. */
  at(distance: number): { x: number; y: number } {
    const { length } = this.#xs;
    const dx = this.#headX - this.#xs[this.#newest]!;
    const dy = this.#headY - this.#ys[this.#newest]!;
    const beyond = Math.max(0, distance - Math.sqrt(dx * dx + dy * dy)) / GAP;
    const mark = Math.min(Math.floor(beyond), length - 2);
    const part = Math.min(1, beyond - mark);
    const one = (this.#newest + mark) % length;
    const next = (one + 1) % length;
    return {
      x: this.#xs[one]! + (this.#xs[next]! - this.#xs[one]!) * part,
      y: this.#ys[one]! + (this.#ys[next]! - this.#ys[one]!) * part,
    };
  }
}
