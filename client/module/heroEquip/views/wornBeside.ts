import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { tankToLookAt } from '#client/module/fishTank/tankToLookAt';
import type { FishTankMainViewVo } from '#client/module/fishTank/vos/FishTankVos';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import type { Equip_GameDef_S2C, HeroArtifact_GameDef_S2C, Magical_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { FishTankInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** One's own hero, in a saved team with its `teamId`; or another player's, with what he wears. */
export type GearOfHero = {
  myHeroUuid?: string;
  teamId?: number;
  hero?: Hero;
  equipList?: readonly Equip_GameDef_S2C[];
  heroArtifact?: readonly HeroArtifact_GameDef_S2C[];
  heroMagical?: readonly Partial<Magical_GameDef_S2C>[];
  fishTank?: FishTankInfo_PlayerInfo_S2C;
};

/** The toy of the hero; in a saved team the one that he has there. */
export function toyOf({ myHeroUuid, teamId, heroArtifact = [] }: GearOfHero) {
  if (myHeroUuid === undefined) return heroArtifact[0] ?? null;
  if (!teamId) return HeroArtifactModule.Ins.getHeroArtifact(myHeroUuid);
  return BattleFormationModule.Ins.getTeamInfo(teamId)?.heroArtifactList.find(({ heroUuid }) => heroUuid === myHeroUuid) ?? null;
}

/** The magical that the hero wears, or null. */
export function magicalOf({ myHeroUuid, teamId, heroMagical = [] }: GearOfHero) {
  if (myHeroUuid === undefined) return heroMagical[0] ?? null;
  if (!teamId) return MagicalModule.Ins.getHeroMagical(myHeroUuid);
  return MagicalModule.Ins.getMagical(BattleFormationModule.Ins.getTeamHeroMainMagicalUuid(teamId, myHeroUuid) ?? '');
}

/** What to open for his fish; null when nobody told of them. */
export function tankOf({ myHeroUuid, teamId, fishTank }: GearOfHero): FishTankMainViewVo | null {
  if (myHeroUuid !== undefined) return { heroUuid: myHeroUuid, teamId };
  return fishTank ? tankToLookAt(fishTank) : null;
}
