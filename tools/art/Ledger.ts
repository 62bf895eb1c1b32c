import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

type Data = Uint8Array | string;

/**
 * Remembers from which recipe each file was made. A file is made again when its recipe reads differently,
 * and removed when nobody asks for it any more.
 */
export class Ledger {
  readonly #files: Record<string, [recipe: string, measure?: number]> = {};
  /** Models that share a skeleton ask for the same file at the same time. */
  readonly #running = new Map<string, Promise<number>>();
  readonly #late = new Map<string, () => Promise<Data>>();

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
  async file(file: string, recipe: string, make: () => Promise<Data> | Data): Promise<void> {
    await this.measured(file, recipe, async () => ({ data: await make(), measure: 0 }));
  }

  /** The same for a file that can wait until somebody wants to see it, or until there is time. */
  async later(file: string, recipe: string, make: () => Promise<Data>): Promise<void> {
    if (this.#isThere(file, recipe)) return;
    this.#files[file] = [digest(recipe)];
    this.#late.set(file, make);
    // Nobody shall get the old one meanwhile.
    await rm(join(this.folder, file), { force: true });
  }

  /** The same for a file of which the making finds out a number, like its length. */
  measured(file: string, recipe: string, make: () => Promise<{ data: Data; measure: number }>): Promise<number> {
    const running = this.#running.get(file) ?? this.#make(file, recipe, make);
    this.#running.set(file, running);
    return running;
  }

  /** The files that can still wait. */
  get late(): string[] {
    return [...this.#late.keys()];
  }

  /** Makes a file that could wait; done at once for all others. */
  async bring(file: string): Promise<void> {
    const make = this.#late.get(file);
    if (!make) return void (await this.#running.get(file));
    this.#late.delete(file);
    const making = make()
      .then((data) => this.#write(file, data))
      .then(() => 0);
    this.#running.set(file, making);
    await making;
  }

  /** Changes with the recipe of a file, also before it is made. */
  digest(file: string): string | undefined {
    return this.#files[file]?.[0];
  }

  async #make(file: string, recipe: string, make: () => Promise<{ data: Data; measure: number }>): Promise<number> {
    if (this.#isThere(file, recipe)) return this.#files[file]![1] ?? 0;
    const { data, measure } = await make();
    await this.#write(file, data);
    this.#files[file] = measure ? [digest(recipe), measure] : [digest(recipe)];
    return measure;
  }

  #isThere(file: string, recipe: string): boolean {
    if (this.old[file]?.[0] !== digest(recipe) || !existsSync(join(this.folder, file))) return false;
    this.#files[file] = this.old[file]!;
    return true;
  }

  async #write(file: string, data: Data): Promise<void> {
    const target = join(this.folder, file);
    await mkdir(dirname(target), { recursive: true });
    // Whoever reads meanwhile gets the old file or the new one, never half of it.
    await writeFile(`${target}.${process.pid}`, data);
    await rename(`${target}.${process.pid}`, target);
  }

  async close(): Promise<void> {
    const gone = Object.keys(this.old).filter((file) => !(file in this.#files));
    await Promise.all(gone.map((file) => rm(join(this.folder, file), { force: true })));
    await mkdir(this.folder, { recursive: true });
    await writeFile(join(this.folder, this.name), JSON.stringify(this.#files));
  }
}

const digest = (recipe: string) => createHash('sha1').update(recipe).digest('base64');
