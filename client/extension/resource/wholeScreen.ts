import { assets } from '#engine/assets/assets';
import { Prefab } from '#engine/assets/Prefab';

/** In ms: a screen rather appears without some of its pictures than late. They come softly. */
const PATIENCE = 450;

/** A screen's prefab, as a rule with all its pictures. */
export async function wholeScreen(path: string): Promise<Prefab> {
  const prefab = await assets.load(Prefab, path);
  const late = assets.blind ? [] : [new Promise((resolve) => setTimeout(resolve, PATIENCE))];
  await Promise.race([prefab.pictures, ...late]);
  return prefab;
}
