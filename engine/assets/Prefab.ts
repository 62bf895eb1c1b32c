import { Asset, type Loader } from '#engine/assets/Asset';
import { pictureKey } from '#engine/assets/Manifest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { PrefabNode } from '#prefab/vocabulary';

/** A tree of nodes as plain data. It comes with the pictures it shows, so that a screen appears at once and whole. */
export class Prefab extends Asset {
  private constructor(
    path: string,
    readonly root: PrefabNode,
    private readonly frames: SpriteFrame[],
  ) {
    super(path);
    for (const frame of frames) frame.references++;
  }

  static async load(path: string, loader: Loader): Promise<Prefab> {
    const root = (await loader.json(`${path}.json`)) as PrefabNode;
    const loads = [...picturesOf(root)]
      .filter((picture) => pictureKey(picture) in loader.manifest.pictures)
      .map((picture) => loader.load(SpriteFrame, picture));
    const results = await Promise.allSettled(loads);
    return new Prefab(path, root, results.flatMap((result) => (result.status === 'fulfilled' ? result.value : [])));
  }

  override destroy(): void {
    for (const frame of this.frames) frame.references--;
  }
}

function picturesOf(node: PrefabNode, found = new Set<string>()): Set<string> {
  for (const properties of Object.values(node.components ?? {})) {
    const source = (properties as { source?: unknown }).source;
    if (typeof source === 'string') found.add(source);
  }
  for (const child of node.children ?? []) picturesOf(child, found);
  return found;
}
