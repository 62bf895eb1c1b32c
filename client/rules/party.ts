import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { Json } from '#client/extension/stream/Json';

/** So many go along on a journey. Five of them fight. */
export const MOST_TRAVELLERS = 10;

export type Enemy = [creep: number, level: number];

/** Places of a stage with levels for a player who has come to that section of the campaign: a table tells hundredths of it. */
export const enemiesFor = (creeps: string, section: number): Enemy[] =>
  Json.parse<[number, number][]>(creeps)!.map(([creep, part]) => [creep, Math.min(CreepLevelLO.store.length, Math.max(1, Math.round((section * part) / 100)))]);

/** What a team that beats them easily should have. */
export const powerOf = (enemies: readonly Enemy[]): number => HangUpLO.get(Math.max(...enemies.map(([, level]) => level)))?.fightCapacity ?? 0;
