import type { RewardTriple } from '#client/config/RewardList';
import type { LimitedGift } from '#client/rules/activityContents';
import { goodsId, type Goods } from '#content/tables/activity/activity';

/** A gift of a list. `price`: in 元, 0 for nothing, or an advertisement. */
export type Gift = { title: string; price?: number; byAd?: boolean; limit?: number; rewards: RewardTriple[] };

/** Gifts that one can have so many times, with what the till must know of them. */
export function giftList(code: number, gifts: readonly Gift[]): { content: LimitedGift[]; goods: Goods[] } {
  const numbered = gifts.map((gift, index) => ({ ...gift, gift: index + 1 }));
  return {
    content: numbered.map(({ gift, title, price = 0, byAd = false, limit = 1, rewards }): LimitedGift =>
      [gift, price ? goodsId(code, gift) : 0, rewards, limit, 0, title, null, byAd ? 1 : 0]),
    goods: numbered.flatMap(({ gift, price, rewards, title }) => (price ? [{ gift, price, rewards, name: title }] : [])),
  };
}
