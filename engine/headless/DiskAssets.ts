import type { AssetSource } from '#engine/assets/AssetSource';
import type { Manifest } from '#engine/assets/Manifest';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { TextureSource } from 'pixi.js';

/**
 * Assets for Node.js: pictures have their size but no pixels. It reads at once, so that a test that moves
 * the clock by itself never waits for the disk.
 */
export class DiskAssets implements AssetSource {
  readonly blind: boolean = true;
  readonly manifest: Manifest;

  constructor(private readonly folder: string) {
    this.manifest = JSON.parse(readFileSync(join(folder, 'manifest.json'), 'utf8')) as Manifest;
  }

  async picture(_address: string, density: number): Promise<TextureSource> {
    return new TextureSource({ width: 1, height: 1, resolution: density });
  }

  async json(address: string): Promise<unknown> {
    return JSON.parse(new TextDecoder().decode(await this.bytes(address)));
  }

  async bytes(address: string): Promise<Uint8Array> {
    if (/^https?:/.test(address)) return new Uint8Array(await (await fetch(address)).arrayBuffer());
    return readFileSync(join(this.folder, address));
  }
}
