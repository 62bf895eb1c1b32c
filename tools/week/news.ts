import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { heroesOf } from '#host/module/hero/heroes';
import { toysOf } from '#host/module/heroArtifact/toys';
import { magicalsOf } from '#host/module/magical/magicals';
import { runesOf } from '#host/module/rune/Rune';
import { isHosted } from '#tools/content/hosted';

/** All that a player has met in the game, by its name: features, chapters, heroes, toys, artifacts, and runes of each level. */
export function acquaintances(player: Player): string[] {
  const features = ModuleOpenLO.store.getValues().filter(({ moduleId }) => isHosted(moduleId) && isUnlocked(player, moduleId));
  const { chapterID } = HangUpLO.get(player.state.riskLayer)!;
  const chapters = HangUpChapterLO.store.getValues().filter(({ id }) => id <= chapterID);
  const heroes = heroesOf(player).all.map(({ code }) => HeroLO.get(code)!);
  const toys = toysOf(player).all.map(({ code }) => HeroArtifactLO.get(code)!);
  const artifacts = magicalsOf(player).all.map(({ code }) => MagicalLO.get(code)!);
  const { stock, worn } = runesOf(player);
  const runes = [...Object.keys(stock).map(Number), ...Object.values(worn).flat()].flatMap((code) => RuneLO.get(code) ?? []);
  const names = [...features, ...chapters, ...heroes, ...toys, ...artifacts].map(({ name }) => name);
  return [...new Set([...names, ...runes.map(({ name, level }) => `${name}${level}`)])];
}
