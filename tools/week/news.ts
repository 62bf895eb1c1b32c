import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { heroesOf } from '#host/game/heroes';
import { magicalsOf } from '#host/game/magicals';
import type { Player } from '#host/game/Player';
import { toysOf } from '#host/game/toys';
import { isUnlocked } from '#host/game/unlocks';
import { isHosted } from '#tools/content/hosted';

/** All that a player has met in the game, by its name: features, chapters, heroes, toys and artifacts. */
export function acquaintances(player: Player): string[] {
  const features = ModuleOpenLO.store.getValues().filter(({ moduleId }) => isHosted(moduleId) && isUnlocked(player, moduleId));
  const { chapterID } = HangUpLO.get(player.state.riskLayer)!;
  const chapters = HangUpChapterLO.store.getValues().filter(({ id }) => id <= chapterID);
  const heroes = heroesOf(player).all.map(({ code }) => HeroLO.get(code)!);
  const toys = toysOf(player).all.map(({ code }) => HeroArtifactLO.get(code)!);
  const artifacts = magicalsOf(player).all.map(({ code }) => MagicalLO.get(code)!);
  return [...new Set([...features, ...chapters, ...heroes, ...toys, ...artifacts].map(({ name }) => name))];
}
