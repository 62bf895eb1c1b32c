import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

/**
 * Remembers from which recipe each file was made. A file is made again when its recipe reads differently,
 * and removed when nobody asks for it any more.
 */
export class Ledger {
  readonly #files: Record<string, [recipe: string, measure?: number]> = {};
  /** Models that share a skeleton ask for the same file at the same time. */
  readonly #running = new Map<string, Promise<number>>();

  private constructor(
    private readonly folder: string,
    private readonly name: string,
    private readonly old: Record<string, [recipe: string, measure?: number]>,
  ) {}

  static async open(folder: string, name: string): Promise<Ledger> {
    const text = await readFile(join(folder, name), 'utf8').catch(() => '{}');
    return new Ledger(folder, name, JSON.parse(text) as Ledger['old']);
  }

  /** Makes the file unless it stands there already. */
  async file(file: string, recipe: string, make: () => Promise<Uint8Array | string> | string): Promise<void> {
    await this.measured(file, recipe, async () => ({ data: await make(), measure: 0 }));
  }

  /** The same for a file of which the making finds out a number, like its length. */
  measured(file: string, recipe: string, make: () => Promise<{ data: Uint8Array | string; measure: number }>): Promise<number> {
    const running = this.#running.get(file) ?? this.#make(file, recipe, make);
    this.#running.set(file, running);
    return running;
  }

  async #make(
    file: string,
    recipe: string,
    make: () => Promise<{ data: Uint8Array | string; measure: number }>,
  ): Promise<number> {
    const hash = createHash('sha1').update(recipe).digest('base64');
    const target = join(this.folder, file);
    const [known, measured = 0] = this.old[file] ?? [];
    if (known === hash && existsSync(target)) {
      this.#files[file] = this.old[file]!;
      return measured;
    }
    const { data, measure } = await make();
    await mkdir(dirname(target), { recursive: true });
    // Whoever reads meanwhile gets the old file or the new one, never half of it.
    await writeFile(`${target}.${process.pid}`, data);
    await rename(`${target}.${process.pid}`, target);
    this.#files[file] = measure ? [hash, measure] : [hash];
    return measure;
  }

  async close(): Promise<void> {
    const gone = Object.keys(this.old).filter((file) => !(file in this.#files));
    await Promise.all(gone.map((file) => rm(join(this.folder, file), { force: true })));
    await mkdir(this.folder, { recursive: true });
    await writeFile(join(this.folder, this.name), JSON.stringify(this.#files));
  }
}
