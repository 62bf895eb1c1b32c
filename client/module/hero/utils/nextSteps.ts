import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import type { Hero } from '#client/module/hero/types/Hero';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { awakeningStar, isSectionDue, levelCosts, maxLevel, nextAwakening, sectionCosts, starCosts } from '#client/rules/heroGrowth';

// Whether a hero can take a step right now: it is open, and the player can pay for it.

export function canRaise(hero: Hero): boolean {
  if (isSectionDue(hero)) return isPayable(Module.HeroUpSection, sectionCosts(hero.sectionLevel));
  if (hero.level >= maxLevel(hero.code, hero.sectionLevel)) return false;
  return isPayable(Module.HeroUpGrade, levelCosts(hero.level, hero.level + 1));
}

export function canRiseAStar({ code }: Hero): boolean {
  const costs = starCosts(code);
  return costs.length > 0 && isPayable(Module.HeroUpStar, costs);
}

export function canAwake(hero: Hero): boolean {
  const step = nextAwakening(hero);
  return step !== null && isReadyToAwake(hero.code, step.awakeLevel) && isPayable(Module.HeroAwaken, step.cost);
}

export function isReadyToAwake(code: number, awakeLevel: number): boolean {
  return (HeroLO.get(code)?.initStar ?? 0) >= awakeningStar(awakeLevel);
}

export function isPayable(module: Module, costs: readonly RewardTriple[]): boolean {
  return UnlockMgr.Ins.checkPass(module).allow && EntityDataLoader.Ins.checkEnough(costs);
}
