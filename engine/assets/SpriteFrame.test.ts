import type { Loader } from '#engine/assets/Asset';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { TextureSource } from 'pixi.js';
import { expect, test } from 'vitest';

test('pictures that share a file may differ in density', async () => {
  const picture = { width: 40, height: 20, file: 'shared.webp' };
  const pictures = { coarse: { ...picture, density: 1, frame: [0, 0, 40, 20] }, fine: { ...picture, density: 2, frame: [100, 60, 80, 40] } };
  const loader = {
    manifest: { pictures },
    picture: async (_file: string, density: number) => new TextureSource({ width: 200, height: 100, resolution: density }),
  } as unknown as Loader;
  const [coarse, fine] = [await SpriteFrame.load('coarse', loader), await SpriteFrame.load('fine', loader)];
  expect([coarse, fine].map(({ width, height }) => [width, height])).toEqual([[40, 20], [40, 20]]);
  const { frame, source } = fine.texture;
  expect([frame.x, frame.y, frame.width, frame.height].map((value) => value * source.resolution)).toEqual([100, 60, 80, 40]);
});
