import type { AssetSource } from '#engine/assets/AssetSource';
import type { TextureSource } from 'pixi.js';

const files = new Map<string, { source: Promise<TextureSource>; users: number }>();

/** Loads a file that several pictures or models may share. */
export function openPictureFile(file: string, density: number, loader: AssetSource): Promise<TextureSource> {
  let shared = files.get(file);
  if (!shared) {
    shared = { source: loader.picture(file, density), users: 0 };
    files.set(file, shared);
    shared.source.catch(() => files.delete(file));
  }
  shared.users++;
  return shared.source;
}

export function closePictureFile(file: string): void {
  const shared = files.get(file);
  if (!shared || --shared.users > 0) return;
  files.delete(file);
  void shared.source.then((source) => source.destroy());
}
