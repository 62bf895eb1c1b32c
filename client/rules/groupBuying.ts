import type { RewardTriple } from '#client/config/RewardList';
import type { GoodsId } from '#client/rules/offers';

/** From so many purchases on the price is this share of the full one, in ten-thousandths. */
export type Tier = [count: number, ratio: number];
export type GroupGift = [id: number, costs: RewardTriple[], rewards: RewardTriple[], limit: number, tiers: Tier[]];
/** It opens with so many purchases of the group's gift, and costs something of the game, or money. */
export type FurtherGift = [id: number, costs: RewardTriple[], rewards: RewardTriple[], limit: number, count: number, goods: GoodsId | 0, title: string];
export type GroupBuyingConfig = [group: GroupGift, further: FurtherGift[]];

export const FULL_PRICE = 10_000;

export const ratioAt = (tiers: readonly Tier[], count: number): number => tiers.findLast(([from]) => from <= count)?.[1] ?? FULL_PRICE;
export const priceAt = (full: number, ratio: number): number => Math.ceil((full * ratio) / FULL_PRICE);
