/** A page that shows whatever prefab a test hands to `window.show`. */
import '#client/components';
import { assets } from '#engine/assets/assets';
import { WebAssets } from '#engine/assets/WebAssets';
import { Stage } from '#engine/Stage';
import { openAllFonts } from '#engine/text/webFonts';
import { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';
import type { PrefabNode } from '#prefab/vocabulary';

// Comes before anything can be shown, since this is where the prefabs' pictures are fetched from.
assets.source = await WebAssets.open('/assets');
const world = new World();
const stage = await Stage.open(world, document.getElementById('game')!);
openAllFonts();

function show(prefab: PrefabNode): void {
  // The previous prefab goes first, so each picture holds one prefab alone.
  world.root.destroyAllChildren();
  world.root.addChild(instantiate(prefab));
}

const page = { show, world, stage };
export type Gallery = typeof page;
// Comes after both awaits: once `window.show` exists, the assets and the stage are ready.
Object.assign(window, page);
