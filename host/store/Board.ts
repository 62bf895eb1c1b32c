import type { Store } from '#host/store/Store';

export type Placed = { member: number; score: number };

/** Who is best at something: players or guilds by their ids. Of equals, who got there first stands higher. */
export class Board {
  constructor(
    private readonly store: Store,
    private readonly name: string,
    private readonly now: () => number,
  ) {}

  /** The same score again keeps its place. */
  set(member: number, score: number): void {
    this.store.run(
      `INSERT INTO scores VALUES (?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET minus = excluded.minus, since = excluded.since WHERE minus != excluded.minus`,
      this.name,
      member,
      -score,
      this.now(),
    );
  }

  scoreOf(member: number): number | null {
    return this.#rowOf(member)?.score ?? null;
  }

  /** 1 for the best, null for who has no score. */
  placeOf(member: number): number | null {
    const row = this.#rowOf(member);
    if (!row) return null;
    const { better } = this.store.get<{ better: number }>(
      'SELECT count(*) AS better FROM scores WHERE board = ? AND (minus, since, member) < (?, ?, ?)',
      this.name,
      -row.score,
      row.since,
      member,
    )!;
    return better + 1;
  }

  /** Everybody on it, the best first. */
  all(): Placed[] {
    // No limit.
    return this.top(-1);
  }

  top(count = 200): Placed[] {
    return this.store.all('SELECT member, -minus AS score FROM scores WHERE board = ? ORDER BY minus, since, member LIMIT ?', this.name, count);
  }

  /** Those whose scores come closest to this one, the closest first. */
  near(score: number, count: number): Placed[] {
    const rows = (side: string): Placed[] =>
      this.store.all(
        `SELECT member, -minus AS score FROM scores WHERE board = ? AND minus ${side} LIMIT ?`,
        this.name,
        -score,
        count,
      );
    const distance = (placed: Placed): number => Math.abs(placed.score - score);
    return [...rows('>= ? ORDER BY minus'), ...rows('< ? ORDER BY minus DESC')].sort((a, b) => distance(a) - distance(b)).slice(0, count);
  }

  /** Whoever has from `least` to `most`, the best first. */
  between(least: number, most: number, count = 200): Placed[] {
    return this.store.all(
      'SELECT member, -minus AS score FROM scores WHERE board = ? AND minus BETWEEN ? AND ? ORDER BY minus, since, member LIMIT ?',
      this.name,
      Math.ceil(-most),
      Math.floor(-least),
      count,
    );
  }

  remove(member: number): void {
    this.store.run('DELETE FROM scores WHERE board = ? AND member = ?', this.name, member);
  }

  clear(): void {
    this.store.run('DELETE FROM scores WHERE board = ?', this.name);
  }

  #rowOf(member: number): { score: number; since: number } | null {
    return this.store.get('SELECT -minus AS score, since FROM scores WHERE board = ? AND member = ?', this.name, member);
  }
}
