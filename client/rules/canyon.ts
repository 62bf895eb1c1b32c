import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { Json } from '#client/extension/stream/Json';
import type { HeroProfessionType_Hero_Enum } from '#client/proxy/proto/HeroProto';

/** Ten go along, five fight; each day one entry, and three gifts to choose from after each stage. */
export const CANYON = { heroes: 10, places: 5, entries: 1, offered: 3 };
const STAGES_OF_A_BOSS = 5;
const FRONT_PLACES = 2;

/** Who can use a gift. From 10 on it is one trade. */
export enum Bearers { Everybody, Front, Back }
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

/** Places of a stage with levels for a player who has come to that section of the campaign: a table tells hundredths of it. */
export const enemiesFor = (creeps: string, section: number): [creep: number, level: number][] =>
  Json.parse<[number, number][]>(creeps)!.map(([creep, part]) => [creep, Math.min(CreepLevelLO.store.length, Math.max(1, Math.round((section * part) / 100)))]);
