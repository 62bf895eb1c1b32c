import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

interface Entry {
  recipe: string;
  /** What the making found out, for the manifest. */
  info: unknown;
}

/**
 * Remembers from which recipe each file was made. A file is made again when its recipe reads differently,
 * and removed when nobody asks for it any more.
 */
export class Ledger {
  made = 0;
  private readonly old: Record<string, Entry>;
  private readonly entries: Record<string, Entry> = {};

  private constructor(
    private readonly folder: string,
    private readonly name: string,
    text: string,
  ) {
    this.old = JSON.parse(text) as Record<string, Entry>;
  }

  static async open(folder: string, name: string): Promise<Ledger> {
    return new Ledger(folder, name, await readFile(join(folder, name), 'utf8').catch(() => '{}'));
  }

  /** Makes the file unless it stands there already, and returns what `make` told of it. */
  async file<T>(file: string, recipe: string, make: () => Promise<{ data: Uint8Array | string; info: T }>): Promise<T> {
    const hash = createHash('sha1').update(recipe).digest('base64');
    const known = this.old[file];
    if (known?.recipe === hash && existsSync(join(this.folder, file))) {
      this.entries[file] = known;
      return known.info as T;
    }
    const { data, info } = await make();
    await mkdir(dirname(join(this.folder, file)), { recursive: true });
    await writeFile(join(this.folder, file), data);
    this.made++;
    this.entries[file] = { recipe: hash, info };
    return info;
  }

  async close(): Promise<void> {
    const gone = Object.keys(this.old).filter((file) => !(file in this.entries));
    await Promise.all(gone.map((file) => rm(join(this.folder, file), { force: true })));
    await mkdir(this.folder, { recursive: true });
    await writeFile(join(this.folder, this.name), JSON.stringify(this.entries));
  }
}
