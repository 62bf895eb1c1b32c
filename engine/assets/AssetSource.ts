import type { Manifest } from '#engine/assets/Manifest';
import type { TextureSource } from 'pixi.js';

/** Where the bytes come from. An address is a file of the manifest or a whole web address. */
export interface AssetSource {
  readonly manifest: Manifest;
  /** Nothing will be seen: what is only there to be drawn needn't load. */
  readonly blind: boolean;
  /** `density`: pixels for one design unit. */
  picture(address: string, density: number): Promise<TextureSource>;
  json(address: string): Promise<unknown>;
  bytes(address: string): Promise<Uint8Array>;
}
