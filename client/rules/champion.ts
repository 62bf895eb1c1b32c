import { ChampionLO } from '#client/config/lo/ChampionLO';
import type { RewardTriple } from '#client/config/RewardList';

/** The item that each fight costs. */
export const TOWER_KEY = 30000123;
/** Keys that can be bought on a day. */
export const KEYS_BOUGHT = 5;

/** The floor of a tower that has a box on top. */
const topOf = (floor: number): number => {
  let id = floor;
  while (ChampionLO.get(id) && !ChampionLO.get(id)!.achievementReward) id++;
  return ChampionLO.get(id) ? id : id - 1;
};

/** The tower in which the player stands: a finished one until its box has been opened. */
export function towerAt(next: number, rewards: readonly number[]): { start: number; end: number } {
  const isFinished = next > 1 && topOf(next - 1) === next - 1;
  const end = isFinished && (!rewards.includes(next - 1) || !ChampionLO.get(next)) ? next - 1 : topOf(next);
  let start = end;
  while (start > 1 && !ChampionLO.get(start - 1)!.achievementReward) start--;
  return { start, end };
}

export const listed = (text: string): RewardTriple[] => (text ? (JSON.parse(text) as RewardTriple[]) : []);

/** Who waits on a floor, place by place. */
export function tenantsOf(floor: Pick<ChampionLO, 'creep1' | 'creep2' | 'creep3' | 'creep4' | 'creep5'>): ([creep: number, level: number] | null)[] {
  return [floor.creep1, floor.creep2, floor.creep3, floor.creep4, floor.creep5].map((text) => (text ? (JSON.parse(text) as [number, number]) : null));
}
