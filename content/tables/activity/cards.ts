/*
 * Lists the cards that pay out by the day, most of them for money. What a card gives is a row read
 * by position, and its shape differs from code to code, so values can't be moved from one card to
 * another unseen. A card on sale names its goods id in `content` and its gift in `goods`;
 * `activityTables` makes the id again from code and gift, and both agree because both use `CARD`.
 * The daily egg has 0 in that place and sells nothing.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { CARD_OF_30_DAYS } from '#client/rules/cards';
import { ENTRANCE, goodsId, PEACE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { openingOf } from '#content/tables/unlocks';
import { diamonds, item } from '#content/tables/values';

/**
 * Extra idling is written in seconds: 4 * `HOUR` is 14400. The number after it is in thousandths,
 * so 200 is a fifth more.
 */
const HOUR = 3600;
/** A card is the only gift of its activity. */
const CARD = 1;

/** Who buys a card gets a bird that lays every day: at once, every day, hours more and thousandths more of idling. */
export const cardRows: ActivityRows[] = [
  {
    code: Activity.WholeLifeCard, title: '特权卡', icon: 'egg', rider: 'hero_53', entrance: ENTRANCE.fix, priority: 25,
    content: [goodsId(Activity.WholeLifeCard, CARD), [diamonds(980)], 4 * HOUR, 200, [item(ITEM.quickIncome, 1)]],
    goods: [{ gift: CARD, price: 98, name: '尊享终生卡' }],
  },
  { code: Activity.WholeLifeCard1092, title: '每日鸡蛋', icon: 'egg', content: [0, [], 0, 0, [diamonds(10), ...goldBags(1)]] },
  {
    code: Activity.MonthCard, title: '尊享月卡', icon: 'egg',
    content: [goodsId(Activity.MonthCard, CARD), 30, [diamonds(300)], [diamonds(60), ...goldBags(1)], 2 * HOUR, 100],
    goods: [{ gift: CARD, price: 30 }],
  },
  {
    code: Activity.MonthCard1009, title: '尊享周卡', icon: 'egg',
    content: [goodsId(Activity.MonthCard1009, CARD), 7, [diamonds(120)], [diamonds(20), item(ITEM.heroSection, 20)], HOUR, 50],
    goods: [{ gift: CARD, price: 12 }],
  },
  {
    code: CARD_OF_30_DAYS, title: '远古通行证', banner: '遗迹的看门人认得这张卡', icon: 'amphora', rider: 'hero_12', entrance: ENTRANCE.fix, priority: 24,
    after: Math.max(PEACE, openingOf(Module.DailyFortress)),
    content: [goodsId(CARD_OF_30_DAYS, CARD), 30, [diamonds(450)], [diamonds(30), item(ITEM.summonerLevel, 30)], HOUR, 50, 1],
    goods: [{ gift: CARD, price: 45 }],
  },
  {
    // Sold at the pond.
    code: Activity.FishingCard, title: '钓鱼卡', icon: 'fishing-pole', after: openingOf(Module.Fishing),
    content: [goodsId(Activity.FishingCard, CARD), 30, [item(ITEM.fishPower, 10)], [item(ITEM.fishPower, 2), item(ITEM.baits[0]!, 5)]],
    goods: [{ gift: CARD, price: 30 }],
  },
];
