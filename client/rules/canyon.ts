import type { CanyonLO } from '#client/config/lo/CanyonLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { HeroProfessionType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { listed } from '#client/rules/champion';
import { incomeOf } from '#client/rules/income';

/** Each day one entry; of the gifts that are offered one is chosen. */
export const CANYON = { entries: 1, offered: 3 };
/** After each of the first stages there is a gift, later only after a boss: nobody can have them all. */
export const EASY_GIFTS = 5;
export const STAGES_OF_A_BOSS = 5;
const FRONT_PLACES = 2;

/** Stages of a usual day: each pays its part. */
const STAGES_A_DAY = 32;

/** What a won stage brings to somebody who has come to that section of the campaign. */
export const stagePrizes = (
  { rewards, fixedRewards }: CanyonLO,
  section: number,
): RewardTriple[] => [...incomeOf('canyon', section, 1 / STAGES_A_DAY), ...listed(rewards), ...listed(fixedRewards)];

/** Who can use a gift. From 10 on it is one trade. */
export enum Bearers {
  Everybody,
  Front,
  Back,
}
const FIRST_TRADE = 10;

export const bearersOf = (profession: HeroProfessionType_Hero_Enum): number => FIRST_TRADE + profession;
export const tradeOf = (bearers: number): HeroProfessionType_Hero_Enum | null => (bearers > FIRST_TRADE ? bearers - FIRST_TRADE : null);

/** `place` counts from 1. */
export function canBear(bearers: number, heroCode: number, place: number): boolean {
  if (bearers === Bearers.Everybody) return true;
  if (bearers === Bearers.Front) return place <= FRONT_PLACES;
  if (bearers === Bearers.Back) return place > FRONT_PLACES;
  return HeroLO.get(heroCode)!.profession === tradeOf(bearers);
}

export const isBossStage = (stage: number): boolean => stage % STAGES_OF_A_BOSS === 0;

/** The last boss that somebody has beaten who has won so many stages. */
export const lastBossOf = (won: number): number => won - (won % STAGES_OF_A_BOSS);

export const bringsGift = (stage: number): boolean => stage <= EASY_GIFTS || isBossStage(stage);

/** How far somebody may skip who has won so many stages last time: not the last ones, in which his gifts decide. */
export const skippable = (won: number): number => lastBossOf(Math.max(0, won - STAGES_OF_A_BOSS));
