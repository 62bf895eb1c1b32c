import type { RewardTriple } from '#client/config/RewardList';
import type { BoardName } from '#client/rules/events/ActVIew343Config';
import type { Random } from '#client/rules/random';

/** `shop`: the picture of the building that opens here after so many own laps; until then there is only its ground. */
export type Cell = { rewards: RewardTriple[]; shop?: string; name?: string; opensAfter?: number };
export type BoardConfig = { board: BoardName; cost: RewardTriple; cells: Cell[]; laps: [lap: number, rewards: RewardTriple[]][] };
export type BoardData = { place: number; laps: number; taken: number[] };
/** What the dice have shown. */
export type Rolled = { rolls: number[] };

/** So many portions an open shop hands out. */
export const PORTIONS = 3;
const SIDES = 6;

export const rollDie = (random: Random): number => 1 + Math.floor(random() * SIDES);

export const isShopOpen = ({ shop, opensAfter = 0 }: Cell, laps: number): boolean => Boolean(shop) && laps >= opensAfter;

/** What somebody gets who stops on a cell after so many laps. */
export function rewardsOn(cell: Cell, laps: number): RewardTriple[] {
  const portions = isShopOpen(cell, laps) ? PORTIONS : 1;
  return cell.rewards.map(([type, code, num]) => [type, code, num * portions]);
}
