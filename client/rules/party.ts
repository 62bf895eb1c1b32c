import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { Json } from '#client/extension/stream/Json';

/** So many go along on a journey. Five of them fight. */
export const MOST_TRAVELLERS = 10;

export type Enemy = [creep: number, level: number];

/** Places of a stage, whose table tells hundredths of that level. */
export const enemiesFor = (creeps: string, level: number): Enemy[] =>
  Json.parse<[number, number][]>(creeps)!.map(([creep, part]) => [creep, Math.min(CreepLevelLO.store.length, Math.max(1, Math.round((level * part) / 100)))]);

/** What a team that beats them easily should have. */
export const powerOf = (enemies: readonly Enemy[]): number => CreepLevelLO.get(Math.max(...enemies.map(([, level]) => level)))!.power;

/** The level of enemies who are a match for such a team. */
export const matchFor = (power: number): number => Math.max(1, CreepLevelLO.store.getValues().findLast((row) => row.power <= power)?.level ?? 1);
