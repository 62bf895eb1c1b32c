import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { RuneModule } from '#client/module/rune/RuneModule';

const IS_READY: Record<string, (hero: Hero) => boolean> = {
  level: (hero) => HeroModule.Ins.isHeroCanUpLevelOrUpSection(hero),
  star: (hero) => HeroModule.Ins.isHeroCanUpStar(hero),
  equip: ({ uuid }) => HeroEquipModule.Ins.isHeroDue(uuid),
  artifact: ({ uuid }) => !MagicalModule.Ins.getHeroMagical(uuid) && MagicalModule.Ins.isHaveNoHeroMagical(),
  rune: ({ uuid }) => RuneModule.Ins.checkOneHeroHaveRuneCanUp(uuid),
};

/** The first of the team who can be raised in this way right now. */
export function readyHero(kind: string): Hero | null {
  const team = HeroModule.Ins.uuidListOnPos.map((uuid) => HeroModule.Ins.getHero(uuid));
  return team.find((hero) => hero && IS_READY[kind]!(hero)) ?? null;
}
