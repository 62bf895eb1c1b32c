import type { Ledger } from '#tools/art/Ledger';
import { draughtsmen } from '#tools/art/pictures';
import { copyExternal } from '#tools/externalAssets';
import { availableParallelism } from 'node:os';

const ASSETS = /^\/assets\/(ext-res\/)?(.+)$/;

/** Pictures that nobody has drawn yet. Each comes when somebody asks for it, and the rest when there is time. */
export class LateArt {
  readonly #paths: Map<string, string>;

  /** `names` leads from the path of a file outside the bundles to the name that the page knows. */
  constructor(
    private readonly ledger: Ledger,
    private readonly folder: string,
    private readonly names: Record<string, string>,
  ) {
    this.#paths = new Map(Object.entries(names).map(([path, name]) => [name, path]));
  }

  /** Draws the file of this address, if it is one that can still be drawn. */
  async bring(address: string): Promise<void> {
    const [, external, name = ''] = ASSETS.exec(address) ?? [];
    const path = external ? this.#paths.get(name) : name;
    if (path) await this.#draw(path);
  }

  /** Leaves some cores to those who play already, unless `hurry` is on. */
  async finish(hurry = false): Promise<void> {
    const late = this.ledger.late;
    const draw = async () => {
      for (let path = late.shift(); path; path = late.shift()) await this.#draw(path);
    };
    const cores = availableParallelism();
    await Promise.all(Array.from({ length: hurry ? cores : Math.ceil(cores / 2) }, draw));
    await draughtsmen.dismiss();
  }

  async #draw(path: string): Promise<void> {
    await this.ledger.bring(path);
    const name = this.names[path];
    if (name) await copyExternal(this.folder, path, name);
  }
}
