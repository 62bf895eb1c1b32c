import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import { HeroModule } from '#client/module/hero/HeroModule';
import { heroOf } from '#client/module/hero/types/Hero';

/** Whom the player hasn't met yet, the finest first. */
export function heroesToCome(): Candidate[] {
  const color = (code: number): number => HeroLO.get(code)?.color ?? 0;
  return HeroHandbookLO.store.getValues()
    .filter(({ subType }) => !HeroModule.Ins.hasHeroBySubType(subType))
    .sort((a, b) => color(b.code) - color(a.code))
    .map(({ code }) => ({ hero: heroOf({ uuid: '', code, level: 0, starLevel: 0 }), isPlaced: false, isToCome: true }));
}
