import { closeSync, fsyncSync, mkdirSync, openSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/**
 * What the host remembers: one JSON file a key, such as `accounts/17…` or `players/1/17…`.
 * When `write` returns, the value is on disk; a host that is killed at any moment leaves the old value or the new one.
 */
export class Store {
  constructor(private readonly folder: string) {}

  read<T>(key: string): T | null {
    const file = this.#file(key);
    let text: string;
    try {
      text = readFileSync(file, 'utf8');
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
      throw error;
    }
    try {
      return JSON.parse(text) as T;
    } catch (error) {
      throw new Error(`${file} is damaged; restore or remove it`, { cause: error });
    }
  }

  write(key: string, value: unknown): void {
    const file = this.#file(key);
    const draft = `${file}.draft`;
    mkdirSync(dirname(file), { recursive: true });
    const descriptor = openSync(draft, 'w', 0o600);
    try {
      writeFileSync(descriptor, JSON.stringify(value));
      fsyncSync(descriptor);
    } finally {
      closeSync(descriptor);
    }
    renameSync(draft, file);
  }

  remove(key: string): void {
    rmSync(this.#file(key), { force: true });
  }

  /** The last parts of all keys in a folder: `keys('players/1')` gives the accounts that play there. */
  keys(folder: string): string[] {
    const path = join(this.folder, ...folder.split('/').map(toFileName));
    let files: string[];
    try {
      files = readdirSync(path);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
      throw error;
    }
    return files.filter((file) => file.endsWith('.json')).map((file) => decodeURIComponent(file.slice(0, -'.json'.length)));
  }

  #file(key: string): string {
    return `${join(this.folder, ...key.split('/').map(toFileName))}.json`;
  }
}

/** Keys hold what players typed: nothing of it may name another folder, nor two of them one file where case doesn't count. */
function toFileName(part: string): string {
  return part.replace(/[^a-z0-9_-]+/g, (others) =>
    Array.from(Buffer.from(others, 'utf8'), (byte) => `%${byte.toString(16).padStart(2, '0')}`).join(''),
  );
}
