/*
 * Puts an asset source that lives in memory in place of the engine's shared one, so that code
 * under test loads through its usual way. It has to be called while a test runs, because the
 * former source comes back through `onTestFinished`.
 */
import { assets } from '#engine/assets/assets';
import type { PictureInfo } from '#engine/assets/Manifest';
import { TextureSource } from 'pixi.js';
import { onTestFinished } from 'vitest';

/** Gives the test pictures of 30 × 20 without any file. The list that it answers fills with the addresses asked for. */
export function usePictures(files: Record<string, string>, json: unknown = {}): string[] {
  const asked: string[] = [];
  const former = assets.source;
  const info = ([path, file]: [string, string]): [string, PictureInfo] => [path, { width: 30, height: 20, density: 2, file }];
  assets.source = {
    blind: true,
    manifest: { pictures: Object.fromEntries(Object.entries(files).map(info)), sounds: {}, models: {}, skeletons: {}, fonts: [] },
    picture: async (address) => {
      // Noted before the failure below, so an address with "broken" in it is in the list as well.
      asked.push(address);
      if (address.includes('broken')) throw new Error('this is no picture');
      return new TextureSource({ width: 1, height: 1 });
    },
    json: async () => json,
    bytes: async () => new Uint8Array(),
  };
  onTestFinished(() => {
    assets.source = former;
  });
  return asked;
}
