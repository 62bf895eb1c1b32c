import { assets } from '#engine/assets/assets';
import { Prefab } from '#engine/assets/Prefab';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { PrefabNode } from '#prefab/vocabulary';

/** In ms: a screen rather appears without some of its pictures than late. */
const PATIENCE = 450;

/** A screen's prefab, once the pictures that it shows from the beginning are there as well. */
export function wholeScreen(path: string): Promise<Prefab> {
  const coming = assets.load(Prefab, path);
  return assets.blind ? coming : coming.then(withPictures);
}

async function withPictures(prefab: Prefab): Promise<Prefab> {
  const missing = [...picturesIn(prefab.root)].filter((source) => !assets.find(SpriteFrame, source));
  if (!missing.length) return prefab;
  const come = Promise.allSettled(missing.map((source) => assets.load(SpriteFrame, source)));
  await Promise.race([come, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  return prefab;
}

function picturesIn({ active = true, components = {}, children = [] }: PrefabNode, found = new Set<string>()): Set<string> {
  if (!active) return found;
  const source = components.GameSprite?.source;
  if (source) found.add(source);
  for (const child of children) picturesIn(child, found);
  return found;
}
