import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { Json } from '#client/extension/stream/Json';
import { creepAttributes } from '#client/rules/creep';
import { fightPower } from '#client/rules/fightPower';

/** So many go along on a journey. Five of them fight. */
export const MOST_TRAVELLERS = 10;

export type Enemy = [creep: number, level: number];

/** Places of a stage with levels for a player who has come to that section of the campaign: a table tells hundredths of it. */
export const enemiesFor = (creeps: string, section: number): Enemy[] =>
  Json.parse<[number, number][]>(creeps)!.map(([creep, part]) => [creep, Math.min(CreepLevelLO.store.length, Math.max(1, Math.round((section * part) / 100)))]);

/** What a team that beats them easily should have. Some are stronger than anybody in the campaign. */
export function powerOf(enemies: readonly Enemy[]): number {
  const [creep, level] = enemies.reduce((strongest, enemy) => (enemy[1] > strongest[1] ? enemy : strongest));
  const known = Math.min(level, HangUpLO.store.length);
  const growth = fightPower(creepAttributes(creep, level)) / fightPower(creepAttributes(creep, known));
  return Math.floor(HangUpLO.get(known)!.fightCapacity * growth);
}
