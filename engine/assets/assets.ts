import { assetKey, type Asset, type AssetType, type Loader } from '#engine/assets/Asset';
import type { AssetSource } from '#engine/assets/AssetSource';
import type { Manifest } from '#engine/assets/Manifest';
import { report } from '#engine/report';
import type { TextureSource } from 'pixi.js';

const NOTHING: Manifest = { pictures: {}, sounds: {}, models: {}, skeletons: {}, fonts: [] };

/** All that is loaded, each thing once. */
export class Assets implements Loader {
  /** Set once, before anything loads. */
  source: AssetSource | null = null;
  /** Where a file really lies: some carry a digest of their content in their name. */
  locate = async (file: string): Promise<string> => file;
  /** Told of each asset that is handed out; whoever listens decides how long it stays without references. */
  onLoaded = (_asset: Asset): void => {};
  readonly #ready = new Map<string, Asset>();
  readonly #coming = new Map<string, Promise<Asset>>();
  readonly #failed = new Set<string>();

  get manifest(): Manifest {
    return this.source?.manifest ?? NOTHING;
  }

  get blind(): boolean {
    return this.source?.blind ?? true;
  }

  /** What is there already. */
  find<T extends Asset>(type: AssetType<T>, path: string): T | null {
    return (this.#ready.get(assetKey(type, path)) as T | undefined) ?? null;
  }

  load<T extends Asset>(type: AssetType<T>, path: string): Promise<T> {
    const key = assetKey(type, path);
    const ready = this.#ready.get(key);
    if (ready) {
      this.onLoaded(ready);
      return Promise.resolve(ready as T);
    }
    let coming = this.#coming.get(key);
    if (!coming) {
      coming = this.#read(type, path, key);
      this.#coming.set(key, coming);
    }
    return coming as Promise<T>;
  }

  release(asset: Asset): void {
    this.#ready.delete(asset.key);
    asset.destroy();
  }

  async picture(file: string, density: number): Promise<TextureSource> {
    return this.#files.picture(await this.locate(file), density);
  }

  async json(file: string): Promise<unknown> {
    return this.#files.json(await this.locate(file));
  }

  async bytes(file: string): Promise<Uint8Array> {
    return this.#files.bytes(await this.locate(file));
  }

  get #files(): AssetSource {
    if (!this.source) throw new Error('nobody has said where assets come from');
    return this.source;
  }

  async #read<T extends Asset>(type: AssetType<T>, path: string, key: string): Promise<T> {
    try {
      const asset = await type.load(path, this);
      this.#ready.set(key, asset);
      this.onLoaded(asset);
      return asset;
    } catch (error) {
      if (!this.#failed.has(key)) report.error(`${type.name} "${path}" can't be loaded`, error);
      this.#failed.add(key);
      throw error;
    } finally {
      this.#coming.delete(key);
    }
  }
}

export const assets = new Assets();
