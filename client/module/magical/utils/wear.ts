import { HeroLO } from '#client/config/lo/HeroLO';
import { List } from '#client/extension/basecore/List';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Magical } from '#client/module/magical/types/Magical';
import { BattleFormationHeroInfo_BattleFormation_S2C as Member } from '#client/proxy/proto/BattleFormationProto';
import { MagicalProxy } from '#client/proxy/proxy/MagicalProxy';

/** `teamId`: a saved team, in which heroes wear what they like; 0 for how they go about every day. */
type Wearer = { heroUuid: string; teamId?: number };

export function putOn({ uuid }: Magical, { heroUuid, teamId = 0 }: Wearer): void {
  if (teamId) wearInTeam(teamId, heroUuid, uuid);
  else MagicalProxy.Ins.PutOnMagicalRequest({ uuid, heroUuid }, []);
}

export function takeOff({ uuid }: Magical, { heroUuid, teamId = 0 }: Wearer): void {
  if (teamId) wearInTeam(teamId, heroUuid, '');
  else MagicalProxy.Ins.PutDownMagicalRequest({ uuid }, []);
}

/** Nobody else of the team keeps it. */
function wearInTeam(teamId: number, heroUuid: string, uuid: string): void {
  const members = BattleFormationModule.Ins.getTeamFormationHeroInfoList(teamId);
  BattleFormationModule.Ins.changeTeam(teamId, members.map((member) => new Member({
    ...member, magicalUuids: member.heroUuid === heroUuid ? List.fromValues(uuid ? [uuid] : []) : member.magicalUuids.filter((worn) => worn !== uuid),
  })));
}

/** The name of who wears it in everyday life; empty when nobody does. */
export function wearerOf({ heroUuid }: Magical): string {
  const hero = HeroModule.Ins.getHero(heroUuid);
  return hero ? HeroLO.get(hero.code)!.name : '';
}
