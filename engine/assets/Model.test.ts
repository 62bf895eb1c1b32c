import type { Asset } from '#engine/assets/Asset';
import { Assets } from '#engine/assets/assets';
import { Model } from '#engine/assets/Model';
import { settled } from '#tests/time';
import { TextureSource } from 'pixi.js';
import { expect, onTestFinished, test, vi } from 'vitest';

const SKELETON = { file: 'bones', atlas: 'atlas', armature: 'bowl', actions: {}, skins: [''], points: [] };
const MODEL = { skeleton: 'bowl', density: 1, width: 10, height: 10 };
const FILES: Record<string, object> = {
  bones: { version: '5.5', name: 'bowl', frameRate: 24, armature: [{ name: 'bowl', frameRate: 24, bone: [{ name: 'root' }], slot: [], animation: [] }] },
  atlas: { name: 'bowl', SubTexture: [] },
};

test('bones stay while the picture of a model is on its way, and go with the last model', async () => {
  const assets = new Assets();
  const loaded: Asset[] = [];
  assets.onLoaded = (asset) => void loaded.push(asset);
  let arrive: (source: TextureSource) => void;
  assets.source = {
    blind: false,
    manifest: {
      pictures: {},
      sounds: {},
      fonts: [],
      skeletons: { bowl: SKELETON },
      models: { full: { ...MODEL, texture: 'full' }, lost: { ...MODEL, texture: 'lost' } },
    },
    picture: (file) => (file === 'lost' ? Promise.reject(new Error('lost')) : new Promise((resolve) => (arrive = resolve))),
    json: async (file) => FILES[file],
    bytes: async () => new Uint8Array(),
  };
  const tidy = (): void => loaded.filter(({ references }) => references === 0).forEach((asset) => assets.release(asset));

  const coming = assets.load(Model, 'full');
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  await expect(assets.load(Model, 'lost')).rejects.toThrow('lost');
  await settled();
  tidy();
  arrive!(new TextureSource({ width: 10, height: 10 }));
  const model = await coming;
  expect(model.makePuppet('')!.view).toBeTruthy();
  const [bones] = loaded;
  assets.release(model);
  expect(bones!.references).toBe(0);
});
