import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { RuneModule } from '#client/module/rune/RuneModule';

/** One that is his, and lies about. */
const hasToyFor = (family: number): boolean =>
  HeroArtifactModule.Ins.artifactList.some((toy) => !toy.heroUuid && HeroArtifactLO.get(toy.code)?.exType === family);

const IS_READY: Record<string, (hero: Hero) => boolean> = {
  level: (hero) => HeroModule.Ins.isHeroCanUpLevelOrUpSection(hero),
  star: (hero) => HeroModule.Ins.isHeroCanUpStar(hero),
  equip: ({ uuid }) => HeroEquipModule.Ins.getHeroEquips(uuid).some((equip) => HeroEquipModule.Ins.isEquipDue(equip)),
  magical: ({ uuid }) => !MagicalModule.Ins.getHeroMagical(uuid) && MagicalModule.Ins.isHaveNoHeroMagical(),
  toy: ({ uuid, code }) => !HeroArtifactModule.Ins.getHeroArtifact(uuid) && hasToyFor(HeroLO.get(code)?.subType ?? 0),
  rune: ({ uuid }) => RuneModule.Ins.checkOneHeroHaveRuneCanUp(uuid),
};

/** The first of the team who can be raised in this way right now. */
export function readyHero(kind: string): Hero | null {
  const team = HeroModule.Ins.uuidListOnPos.map((uuid) => HeroModule.Ins.getHero(uuid));
  return team.find((hero) => hero && IS_READY[kind]!(hero)) ?? null;
}
