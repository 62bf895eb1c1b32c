import type { RewardTriple } from '#client/config/RewardList';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';

/** After so many sections a newcomer may be offered something. */
export const PEACE = 10;

/** What the till sells. Tables get it from `goodsId`: no other number can stand in its column. */
export type GoodsId = number & { readonly isGoods: true };

/** A gift as the table has it; what follows is its activity's own. */
export type Offer<Own extends unknown[] = unknown[]> = [gift: number, goods: GoodsId, _unused: 0, rewards: RewardTriple[], ...Own];

/** What a player reaches, and is offered a gift for. */
export enum GiftType {
  TimeGift,
  PassGift,
  ValleyGuardBattleGift,
  AbyssLabyrinthGift,
}

/** What tells how far he is. */
export const MILESTONES: Readonly<Partial<Record<GiftType, Deed>>> = {
  [GiftType.PassGift]: Deed.HangUpSystemSection,
  [GiftType.ValleyGuardBattleGift]: Deed.ExpeditionSection,
  [GiftType.AbyssLabyrinthGift]: Deed.AbyssLairStageNo,
};

/** A milestone's gift, and the one for a hero's star or the player's level. */
export type MilestoneGift = Offer<[type: GiftType, goal: number]>;
export type TriggerGift = Offer<[deed: Deed, goal: number]>;
/** `hero`: whose star it was. The gift may hold something of his, so its rewards come along. */
export type Triggered = { code: number; dt: number; hero: number; rewards: RewardTriple[] };

/** A gift of the first days: its look and name, and what the same things cost elsewhere. Those without a look have 0. */
export type FirstDaysGift = Offer<[_free: 0, picture: string | number, title?: string, value?: number]>;
