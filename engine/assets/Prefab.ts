import { Asset, type Loader } from '#engine/assets/Asset';
import { pictureKey } from '#engine/assets/Manifest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { PrefabNode } from '#prefab/vocabulary';

/** A tree of nodes as plain data. The pictures that it shows come along: on a slow line some time after it. */
export class Prefab extends Asset {
  /** Until they have all come, or failed to. */
  readonly pictures: Promise<unknown>;
  readonly #frames: SpriteFrame[] = [];
  #isGone = false;

  private constructor(path: string, readonly root: PrefabNode, loads: Promise<SpriteFrame>[]) {
    super(path);
    this.pictures = Promise.allSettled(loads.map((load) => load.then((frame) => this.#keep(frame))));
  }

  static async load(path: string, loader: Loader): Promise<Prefab> {
    const root = (await loader.json(`${path}.json`)) as PrefabNode;
    const known = [...picturesOf(root)].filter((picture) => pictureKey(picture) in loader.manifest.pictures);
    return new Prefab(path, root, known.map((picture) => loader.load(SpriteFrame, picture)));
  }

  #keep(frame: SpriteFrame): void {
    if (this.#isGone) return;
    frame.references++;
    this.#frames.push(frame);
  }

  override destroy(): void {
    this.#isGone = true;
    for (const frame of this.#frames) frame.references--;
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
