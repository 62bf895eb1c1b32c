/*
 * Puts a single prefab into a world, with the skill data loaded first. The asset source is
 * replaced for the whole process, not just for this world.
 */
import { expect, vi } from 'vitest';
import '#client/components';
import '#client/screens';
import { SkillBTDataLoader } from '#client/core/behavior_tree/SkillBTDataLoader';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { assets } from '#engine/assets/assets';
import type { Node } from '#engine/Node';
import type { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';
import { ContentAssets } from '#tests/ContentAssets';
import { readPrefab } from '#tools/prefabs';

/** One scene of a battle, without the game around it. The tables have to be there. */
export const openStage = async (world: World, view: 'battle_view' | 'battle_pve_view'): Promise<BattleMain> =>
  (await openScene(world, `battle/prefabs/view/${view}`)).getComponent(BattleMain)!;

export async function openScene(world: World, prefab: string): Promise<Node> {
  assets.source = new ContentAssets();
  SkillBTDataLoader.Ins.loadConfig('resources/skills/data');
  // Loading is started without a promise to await, so the flag is polled; if it stays false,
  // `waitFor` rejects and no node is added.
  await vi.waitFor(() => expect(SkillBTDataLoader.Ins.isLoaded).toBe(true));
  const node = instantiate(await readPrefab(prefab));
  world.root.addChild(node);
  return node;
}
