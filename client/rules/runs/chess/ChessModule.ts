import { seeded } from '#client/rules/random';
import type { ScoreGame } from '#client/rules/runs/Run';

export const SIZE = 5;
export const KINDS = 5;
/** Right and left along a row, down and up along a column. */
export const WAYS = [[1, 0], [-1, 0], [0, 1], [0, -1]] as const;

/** What happens at once: who leaves, who moves up, who comes. Cells count row by row. */
export type Wave = {
  readonly gone: readonly number[];
  readonly moves: readonly (readonly [from: number, to: number])[];
  readonly fresh: readonly { readonly cell: number; readonly kind: number; readonly drop: number }[];
  readonly damage: number;
};
export type ChessEvent = {
  readonly cells: readonly [number, number];
  readonly isMatch: boolean;
  readonly waves: readonly Wave[];
  readonly isShuffled: boolean;
};

export const SECONDS = 60;
/** In steps: until two have changed places, and until a wave has struck. */
const [SWAP, WAVE] = [14, 42];
const DAMAGE = 40;
/** The boss fears one kind for so long, and it strikes twice as hard. */
export const FEAR = 600;

/** Animals on a board: three alike leave it and fly at the boss beside it. */
export class ChessModule implements ScoreGame {
  readonly longest = SECONDS + 15;
  /** The kind in each cell. */
  cells: number[] = [];
  score = 0;
  isOver = false;
  feared = 0;
  #steps = 0;
  #busyUntil = 0;
  readonly #random;

  constructor(seed: number, readonly tell: (event: ChessEvent) => void = () => {}) {
    this.#random = seeded(seed);
    this.#deal();
  }

  get secondsLeft(): number {
    return Math.max(0, SECONDS - this.#steps / 60);
  }

  get isBusy(): boolean {
    return this.#steps < this.#busyUntil;
  }

  step(): void {
    if (this.isOver) return;
    this.#steps++;
    if (this.#steps % FEAR === 0) this.feared = (this.feared + 1 + Math.floor(this.#random() * (KINDS - 1))) % KINDS;
    // What is on its way still counts.
    this.isOver = this.#steps >= SECONDS * 60 && !this.isBusy;
  }

  /** Two neighbours change places, and go back when nobody leaves for it. */
  act([cell = -1, way = -1]: readonly number[]): void {
    const other = this.neighbour(cell, way);
    if (this.isBusy || this.isOver || other < 0 || this.#steps >= SECONDS * 60) return;
    this.#swap(cell, other);
    const waves = this.#strike();
    const isMatch = waves.length > 0;
    if (!isMatch) this.#swap(cell, other);
    const isShuffled = isMatch && !this.hasMove();
    if (isShuffled) this.#deal();
    this.#busyUntil = this.#steps + (isMatch ? SWAP + waves.length * WAVE : SWAP * 2);
    this.tell({ cells: [cell, other], isMatch, waves, isShuffled });
  }

  /** -1 beyond the rim. */
  neighbour(cell: number, way: number): number {
    const [dx, dy] = WAYS[way] ?? [SIZE, 0];
    const [column, row] = [(cell % SIZE) + dx, Math.floor(cell / SIZE) + dy];
    return cell < 0 || column < 0 || row < 0 || column >= SIZE || row >= SIZE ? -1 : row * SIZE + column;
  }

  /** What a move would bring: so many would leave at first. */
  worthOf(cell: number, way: number): number {
    const other = this.neighbour(cell, way);
    if (other < 0) return 0;
    this.#swap(cell, other);
    const count = this.#alike().size;
    this.#swap(cell, other);
    return count;
  }

  hasMove(): boolean {
    return this.cells.some((_, cell) => [0, 2].some((way) => this.worthOf(cell, way) > 0));
  }

  #swap(one: number, other: number): void {
    [this.cells[one], this.cells[other]] = [this.cells[other]!, this.cells[one]!];
  }

  /** A board on which nothing leaves by itself, but something could. */
  #deal(): void {
    do this.cells = Array.from({ length: SIZE * SIZE }, () => Math.floor(this.#random() * KINDS)); while (this.#alike().size || !this.hasMove());
  }

  #strike(): Wave[] {
    const waves: Wave[] = [];
    for (let alike = this.#alike(); alike.size; alike = this.#alike()) {
      const force = [...alike].reduce((sum, cell) => sum + (this.cells[cell] === this.feared ? 2 : 1), 0);
      const damage = DAMAGE * force * (waves.length + 1) * (alike.size > 3 ? 1.5 : 1);
      this.score += damage;
      waves.push({ gone: [...alike], damage, ...this.#fill(alike) });
      // Somebody always stays, or chance could play on for ever.
      if (waves.length === 8) break;
    }
    return waves;
  }

  /** Everybody moves along his column, and new ones come at its end. */
  #fill(gone: ReadonlySet<number>): Pick<Wave, 'moves' | 'fresh'> {
    const moves: [number, number][] = [];
    const fresh: Wave['fresh'][number][] = [];
    for (let column = 0; column < SIZE; column++) {
      let free = SIZE - 1;
      for (let row = SIZE - 1; row >= 0; row--) {
        const from = row * SIZE + column;
        if (gone.has(from)) continue;
        const to = free-- * SIZE + column;
        if (to !== from) moves.push([from, to]);
        this.cells[to] = this.cells[from]!;
      }
      for (let row = free; row >= 0; row--) {
        const cell = row * SIZE + column;
        const kind = Math.floor(this.#random() * KINDS);
        this.cells[cell] = kind;
        fresh.push({ cell, kind, drop: free + 1 });
      }
    }
    return { moves, fresh };
  }

  /** Those who stand in lines of three or more. */
  #alike(): Set<number> {
    const found = new Set<number>();
    for (const way of [0, 2]) {
      this.cells.forEach((kind, cell) => {
        const next = this.neighbour(cell, way);
        const last = next < 0 ? -1 : this.neighbour(next, way);
        if (last >= 0 && this.cells[next] === kind && this.cells[last] === kind) { for (const each of [cell, next, last]) found.add(each); }
      });
    }
    return found;
  }
}
