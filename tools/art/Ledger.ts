import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/**
 * Remembers from which recipe each file was made. A file is made again when its recipe reads differently,
 * and removed when nobody asks for it any more.
 */
export class Ledger {
  readonly #files: Record<string, string> = {};
  /** Models that share a skeleton ask for the same file at the same time. */
  readonly #running = new Map<string, Promise<void>>();

  private constructor(
    private readonly folder: string,
    private readonly name: string,
    private readonly old: Record<string, string>,
  ) {}

  static async open(folder: string, name: string): Promise<Ledger> {
    const text = await readFile(join(folder, name), 'utf8').catch(() => '{}');
    return new Ledger(folder, name, JSON.parse(text) as Record<string, string>);
  }

  /** Makes the file unless it stands there already. */
  file(file: string, recipe: string, make: () => Promise<Uint8Array | string> | string): Promise<void> {
    const running = this.#running.get(file) ?? this.#make(file, recipe, make);
    this.#running.set(file, running);
    return running;
  }

  async #make(file: string, recipe: string, make: () => Promise<Uint8Array | string> | string): Promise<void> {
    const hash = createHash('sha1').update(recipe).digest('base64');
    this.#files[file] = hash;
    const target = join(this.folder, file);
    if (this.old[file] === hash && existsSync(target)) return;
    const data = await make();
    await mkdir(dirname(target), { recursive: true });
    await writeFile(target, data);
  }

  async close(): Promise<void> {
    const gone = Object.keys(this.old).filter((file) => !(file in this.#files));
    await Promise.all(gone.map((file) => rm(join(this.folder, file), { force: true })));
    await mkdir(this.folder, { recursive: true });
    await writeFile(join(this.folder, this.name), JSON.stringify(this.#files));
  }
}
