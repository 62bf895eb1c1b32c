import { HeroLO } from '#client/config/lo/HeroLO';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { MagicalProxy } from '#client/module/magical/MagicalProxy';
import type { Magical } from '#client/module/magical/types/Magical';

/** `teamId`: a saved team, in which heroes wear what they like; 0 for how they go about every day. */
type Wearer = { heroUuid: string; teamId?: number };

export function putOn({ uuid }: Magical, { heroUuid, teamId = 0 }: Wearer): void {
  if (teamId) BattleFormationModule.Ins.wear(teamId, heroUuid, 'magicalUuids', uuid);
  else MagicalProxy.Ins.PutOnMagicalRequest({ uuid, heroUuid });
}

export function takeOff({ uuid }: Magical, { heroUuid, teamId = 0 }: Wearer): void {
  if (teamId) BattleFormationModule.Ins.wear(teamId, heroUuid, 'magicalUuids', '');
  else MagicalProxy.Ins.PutDownMagicalRequest({ uuid });
}

/** The name of who wears it in everyday life; empty when nobody does. */
export function wearerOf({ heroUuid }: Magical): string {
  const hero = HeroModule.Ins.getHero(heroUuid);
  return hero ? HeroLO.get(hero.code)!.name : '';
}
