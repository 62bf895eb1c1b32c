import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { heroesOf } from '#host/game/heroes';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { isHosted } from '#tools/content/hosted';

/** All that a player has met in the game, by its name: features, chapters, heroes. */
export function acquaintances(player: Player): string[] {
  const features = ModuleOpenLO.store.getValues().filter(({ moduleId }) => isHosted(moduleId) && isUnlocked(player, moduleId));
  const { chapterID } = HangUpLO.get(player.state.riskLayer)!;
  const chapters = HangUpChapterLO.store.getValues().filter(({ id }) => id <= chapterID);
  return [...features, ...chapters, ...heroesOf(player).all.map(({ code }) => HeroLO.get(code)!)].map(({ name }) => name);
}
