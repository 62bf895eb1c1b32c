import type { AssetSource } from '#engine/assets/AssetSource';
import { pictureKey } from '#engine/assets/Manifest';

/** Something loaded. Whoever uses it holds a reference; what nobody holds may be thrown away. */
export abstract class Asset {
  references = 0;

  constructor(readonly path: string) {}

  get key(): string {
    return assetKey(this.constructor, this.path);
  }

  /** Gives back what the garbage collector doesn't. */
  destroy(): void {}
}

/** What a kind of asset needs to load itself and the others it is made of. */
export interface Loader extends AssetSource {
  load<T extends Asset>(type: AssetType<T>, path: string): Promise<T>;
}

/** The class of a kind of asset: `load(SpriteFrame, path)`. */
export interface AssetType<T extends Asset> {
  readonly name: string;
  load(path: string, loader: Loader): Promise<T>;
}

export function assetKey(type: { name: string }, path: string): string {
  return `${type.name} ${pictureKey(path)}`;
}
