/*
 * Sells gifts for things of the game, each up to its limit. operate finds the gift, checks the
 * limit and any dresses, notes the purchase in targeted and returns costs and rewards multiplied
 * by the number bought. The checks come before addTimes, so a refusal uses up none of the limit.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { ActivityContents, PricedGift } from '#client/rules/activityContents';
import { ErrorCode } from '#client/rules/ErrorCode';
import { dressIn } from '#client/rules/items';
import { missing, type Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { addTimes, numberIn, timesOf, type Bought } from '#host/module/activity/tools';

type Tabs = ActivityContents[Activity.DiamondGifts2];

/** Gifts that cost something of the game, so many of each. The first activity has them in tabs. */
export const pricedGifts = activityKind({
  codes: [
    Activity.DiamondGifts2,
    Activity.DiamondGifts,
    Activity.FestivalExchangeShop,
    Activity.Act3028,
    Activity.HalloweenExchangeShop,
    Activity.LanternFestivalEnvoy,
    Activity.LeftoverExchange,
  ],
  fresh: (): { targeted: Bought[] } => ({ targeted: [] }),
  operate({ player, code, config, data: { targeted } }, asked) {
    const gifts = code === Activity.DiamondGifts2 ? (config as Tabs).flatMap(([tab]) => tab) : config as PricedGift[];
    const gift = gifts.find(([id]) => id === asked.id);
    const num = asked.num === undefined ? 1 : numberIn(asked, 'num');
    demand(gift && num > 0, ErrorCode.BadValue);
    const [id, rewards, costs, limit] = gift;
    // With limit 5 and 3 bought, 2 more pass and 3 are refused.
    demand(timesOf(targeted, id) + num <= limit, ErrorCode.LimitReached);
    // Dresses are put on at once, and one of each is enough.
    const dresses = rewards.map(dressOf).filter((dress) => dress !== null);
    // One dress that he already has refuses the whole gift, even if others in it are new. Without
    // dresses the list is empty and every is true, so ordinary gifts can be bought in numbers.
    demand(dresses.every((dress) => num === 1 && missing(player, [dress]).length > 0), ErrorCode.AlreadyDone);
    addTimes(targeted, id, num);
    const times = (entries: Entry[]) => entries.map(([type, item, each]): Entry => [type, item, each * num]);
    // Entries that cost 0 are dropped, which leaves a free gift with no costs at all.
    return { costs: times(costs).filter(([, , each]) => each > 0), rewards: times(rewards.map((reward) => dressOf(reward) ?? reward)) };
  },
});

/**
 * An item that holds a dress is turned into that dress; null means no dress, and the caller keeps
 * the reward as it is.
 */
function dressOf(reward: Entry): Entry | null {
  const [type, code] = reward;
  if (type === Entity.EEntityTypeItem) return dressIn(ItemLO.get(code));
  return type === Entity.EEntityTypeDerma || type === Entity.EEntityTypeSummonerDerma ? reward : null;
}
