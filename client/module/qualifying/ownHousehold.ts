import { HeroModule } from '#client/module/hero/HeroModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { Household } from '#client/module/qualifying/items/QualifyingHouse';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';

/** The player at his own window. */
export function ownHousehold(heroes: Household['heroes'] = HeroModule.Ins.heroList.filter(({ pos }) => pos > 0)): Household {
  const { name = '', fightCap = 0 } = PlayerModule.Ins.playerInfo ?? {};
  return { name, fightCap, dermaCode: SummonerModule.Ins.info?.dermaCode ?? 0, level: QualifyingModule.Ins.info?.level ?? 1, heroes };
}
