import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { isAmount } from '#client/rules/battle/attributes';
import type { SummonerGrowth } from '#client/rules/summoner';

/** How far players of `npm run week` have raised their summoner when they pass a section. */
const [LEVELS_OF_SECTION, DESTINY_OF_SECTION] = [0.62, 0.14];

/** What the summoner's rank adds to everybody whom he leads: the shares that it gives himself. */
export const rankBonus = (sectionLevel: number): AttrPair[] => (SummonerUpSectionLO.get(sectionLevel)?.attr ?? []).filter(([type]) => !isAmount(type));

/** How far the summoner of a player whom nobody plays has come. */
export function growthOfRobot(section: number): SummonerGrowth {
  const level = Math.min(Math.floor(section * LEVELS_OF_SECTION), SummonerUpGradeLO.store.length - 1);
  const sectionLevel = SummonerUpSectionLO.store.find(({ maxLevel }) => maxLevel >= level)?.section ?? 0;
  return { level, sectionLevel, destiny: Math.min(Math.floor(section * DESTINY_OF_SECTION), SummonerDestinyLO.store.length) };
}
