import type { RewardTriple } from '#client/config/RewardList';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';

/** What waits under a lantern. */
export enum MagpieEvent {
  Gift = 1,
  Riddle,
  Stall,
  Clover,
}

/** A stall's good: `share` is what is paid of the full price, in percent. */
export type StallRow = [goods: RewardTriple, fullPrice: RewardTriple, share: number, most: number];
/** The layers in their order, what the end of each brings, and what the next bird takes. */
export type MagpieConfig = readonly [
  layers: readonly number[],
  end: readonly RewardTriple[],
  birds: readonly (readonly [id: number, birds: number, cost: readonly RewardTriple[]])[],
];
/**
 * `at`: how many lanterns of the layer he has been to; `isOpen`: the last one's riddle still wants an answer; `luck`: by how
 * many percent gifts have grown for the rest of the layer; `bought`: of each good of the stall where he stands.
 */
export type MagpieData = { layer: number; at: number; isOpen: boolean; luck: number; bought: number[] };

export const freshWay = (layer = 0): MagpieData => ({ layer, at: 0, isOpen: false, luck: 0, bought: [] });

/** Each day the birds build one layer more. */
export const layersBuilt = (startDt: number, now: number): number => Math.floor((serverDayStart(now) - serverDayStart(startDt)) / DAY_SECONDS) + 1;

export const withLuck = (rewards: readonly RewardTriple[], luck: number): RewardTriple[] =>
  rewards.map(([type, code, num]) => [type, code, Math.ceil((num * (100 + luck)) / 100)]);

export const stallPrice = ([, [type, code, num], share]: StallRow): RewardTriple => [type, code, Math.ceil((num * share) / 100)];
