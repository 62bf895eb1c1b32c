import { STEPS } from '#host/store/schema';
import { DatabaseSync, type DatabaseSyncInstance, type StatementSyncInstance } from '@photostructure/sqlite';
import { accessSync, closeSync, constants, existsSync, mkdirSync, openSync, statSync } from 'node:fs';
import { join } from 'node:path';

const BUSY = 5;
const DAMAGED = [11, 26];
/** Two hosts that start at the same moment may both fail: who tries again finds out who was first. */
const TRIES = 20;
const LONGEST_PAUSE = 50;

type Value = string | number;

/**
 * What the host remembers, in one SQLite file. What was written is on disk when the call returns, or when the
 * transaction around it has ended; a host that is killed at any moment leaves all of it or nothing.
 */
export class Store {
  readonly #file: string;
  readonly #database: DatabaseSyncInstance;
  readonly #statements = new Map<string, StatementSyncInstance>();
  #inTransaction = false;
  #wasKilled = false;

  constructor(folder: string) {
    this.#file = join(folder, 'players.sqlite');
    mkdirSync(folder, { recursive: true });
    for (const path of [folder, this.#file]) if (existsSync(path)) demandWritable(path);
    // Beside an empty file SQLite would throw away what is left of the players.
    if (sizeOf(`${this.#file}-wal`) && !sizeOf(this.#file)) throw this.#damage();
    createPrivately(this.#file);
    this.#database = this.#open();
    this.transaction(() => this.#takeSteps());
    // Only the changes of this run lie beside the file.
    this.get('PRAGMA wal_checkpoint(TRUNCATE)');
  }

  read<T>(shelf: string, id: string): T | null {
    const text = this.text(shelf, id);
    return text === null ? null : (JSON.parse(text) as T);
  }

  write(shelf: string, id: string, value: unknown): void {
    this.putText(shelf, id, JSON.stringify(value));
  }

  text(shelf: string, id: string): string | null {
    return this.get<{ value: string }>('SELECT value FROM records WHERE shelf = ? AND id = ?', shelf, id)?.value ?? null;
  }

  /** In the order in which they came. */
  texts(shelf: string): { id: string; value: string }[] {
    return this.all('SELECT id, value FROM records WHERE shelf = ? ORDER BY place', shelf);
  }

  /** Some hundred at a time. */
  eachText(step: (shelf: string, id: string, text: string) => void): void {
    const sql = 'SELECT place, shelf, id, value FROM records WHERE place > ? ORDER BY place LIMIT 500';
    type Row = { place: number; shelf: string; id: string; value: string };
    for (let rows = this.all<Row>(sql, 0); rows.length; rows = this.all(sql, rows.at(-1)!.place)) {
      for (const { shelf, id, value } of rows) step(shelf, id, value);
    }
  }

  /** The shelves whose names begin with that of another one and a slash, and that one itself. */
  shelvesBelow(shelf: string): string[] {
    const sql = `SELECT DISTINCT shelf FROM records WHERE shelf = ? OR (shelf > ? AND shelf < ?)`;
    return this.all<{ shelf: string }>(sql, shelf, `${shelf}/`, `${shelf}0`).map((row) => row.shelf);
  }

  /** Null removes the record. */
  putText(shelf: string, id: string, text: string | null): void {
    if (text === null) this.run('DELETE FROM records WHERE shelf = ? AND id = ?', shelf, id);
    else {
      this.run('INSERT INTO records (shelf, id, value) VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET value = excluded.value', shelf, id, text);
    }
  }

  get<Row>(sql: string, ...values: Value[]): Row | null {
    return this.#do(() => this.#prepared(sql).get(...values) as Row | undefined) ?? null;
  }

  all<Row>(sql: string, ...values: Value[]): Row[] {
    return this.#do(() => this.#prepared(sql).all(...values) as Row[]);
  }

  /** Answers how many rows have changed. */
  run(sql: string, ...values: Value[]): number {
    return this.#do(() => this.#prepared(sql).run(...values).changes);
  }

  /** All of it is on disk afterwards, or nothing of it. */
  transaction<T>(step: () => T): T {
    if (this.#inTransaction) return step();
    this.run('BEGIN');
    this.#inTransaction = true;
    try {
      const result = step();
      this.run('COMMIT');
      return result;
    } finally {
      this.#inTransaction = false;
      // A full disk may fail the last step of all, or have ended the transaction by itself.
      if (this.#database.isTransaction) this.run('ROLLBACK');
    }
  }

  /** Within a transaction: nothing of a step that fails remains, and the transaction goes on. */
  savepoint(step: () => void): void {
    this.run('SAVEPOINT step');
    try {
      step();
    } catch (error) {
      this.run('ROLLBACK TO step');
      throw error;
    } finally {
      this.run('RELEASE step');
    }
  }

  close(): void {
    if (!this.#database.isOpen) return;
    try {
      // Prepared statements would keep the lock until they are collected as garbage.
      this.#database.exec('PRAGMA journal_mode = DELETE; PRAGMA locking_mode = NORMAL; SELECT 1 FROM records');
    } catch {
      // A full disk: the next start does what is left.
    } finally {
      this.#database.close();
    }
  }

  #prepared(sql: string): StatementSyncInstance {
    let statement = this.#statements.get(sql);
    if (!statement) this.#statements.set(sql, statement = this.#database.prepare(sql));
    return statement;
  }

  #do<T>(action: () => T): T {
    if (this.#inTransaction && !this.#database.isTransaction) throw new Error('the transaction has failed already');
    try {
      return action();
    } catch (error) {
      throw this.#explained(error);
    }
  }

  /** Keeps every other host out until this one has ended, however it ends. */
  #open(): DatabaseSyncInstance {
    for (let tries = 1;; tries++) {
      const database = new DatabaseSync(this.#file);
      try {
        database.exec('PRAGMA locking_mode = EXCLUSIVE');
        this.#wasKilled = database.prepare('PRAGMA journal_mode').get().journal_mode === 'wal';
        database.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL');
        return database;
      } catch (error) {
        database.close();
        if (codeOf(error) !== BUSY) throw this.#explained(error);
        if (tries === TRIES) throw new StoreIsInUse();
        Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, Math.random() * LONGEST_PAUSE);
      }
    }
  }

  #takeSteps(): void {
    const { user_version: taken } = this.get<{ user_version: number }>('PRAGMA user_version')!;
    if (taken > STEPS.length) throw new Error(`${this.#file} belongs to a later version of the game`);
    for (const step of STEPS.slice(taken)) this.#database.exec(step);
    this.#database.exec(`PRAGMA user_version = ${STEPS.length}`);
    // Where the newest changes are missing, the ids that went with them stay those of the players who had them.
    if (this.#wasKilled) this.run('UPDATE sqlite_sequence SET seq = seq + 1000');
  }

  #explained(error: unknown): unknown {
    return DAMAGED.includes(codeOf(error)) ? this.#damage(error) : error;
  }

  #damage(cause?: unknown): Error {
    const help = 'Put a copy in its place, or move all files of that name away to begin anew.';
    return new Error(`${this.#file} is damaged or missing. ${help}`, { cause });
  }
}

export class StoreIsInUse extends Error {
  constructor() {
    super('another host has this folder');
  }
}

function demandWritable(path: string): void {
  try {
    accessSync(path, constants.W_OK);
  } catch (cause) {
    throw new Error(`${path} can't be written to. Allow it, or name another folder in STATE_DIR.`, { cause });
  }
}

/** Others on this machine have no business in it. SQLite makes its other files alike. */
function createPrivately(file: string): void {
  try {
    closeSync(openSync(file, 'wx', 0o600));
  } catch (error) {
    // To open one that is there would give away the locks that this process holds on it.
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  }
}

const sizeOf = (file: string): number => statSync(file, { throwIfNoEntry: false })?.size ?? 0;
const codeOf = (error: unknown): number => (error as { errcode?: number }).errcode ?? 0;
