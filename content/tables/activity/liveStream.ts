/*
 * Defines the live shop: how long a batch of goods stays, and the offers it draws on. THINGS gives
 * goods, discount and limit by hand, `content` numbers them and adds a price worked out from the
 * market, and liveRows wraps the result with the texts.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { LiveConfig, LiveOffer } from '#client/rules/liveStream';
import { ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { ITEM } from '#content/tables/items/codes';
import { marketPrice } from '#content/tables/items/shop';
import { diamonds, item } from '#content/tables/values';

/**
 * Stands in the discount column for goods sold without a reduction; the reduced ones have a
 * smaller number.
 */
const FULL = 10;
/** Small things go for next to nothing; the large ones cost what they cost, and send a large gift. */
const THINGS: [thing: RewardTriple, discount: number, limit: number][] = [
  [item(ITEM.goldBags[0]!, 1), 5, 2], [item(ITEM.goldBags[1]!, 1), 9, 1], [item(ITEM.transformTime, 1), 8, 1], [item(ITEM.anyHeroChip[0]!, 5), 6, 2], [item(ITEM.anyHeroChip[1]!, 3), 8, 1],
  [item(ITEM.toyToken, 1), 9, 1], [item(ITEM.gashaponTicket, 1), 9, 1],
  [item(ITEM.gashaponTicket, 3), FULL, 3], [item(ITEM.seniorToyToken, 1), FULL, 3], [item(ITEM.quickIncome, 1), FULL, 5], [item(ITEM.anyHeroChip[3]!, 3), FULL, 3], [item(ITEM.goldBags[2]!, 1), FULL, 3],
];
/**
 * Goes into both the config and the help text, so the two agree.
 */
const HOURS = 4;
/**
 * The id is the place in THINGS plus one, so inserting in the middle renumbers the later offers.
 * The price is rounded up, 12.3 becoming 13, and is the full one: the discount travels beside it
 * and is not applied here.
 */
const content: LiveConfig = [
  HOURS, 5,
  THINGS.map(([thing, discount, limit], index): LiveOffer => [index + 1, thing, diamonds(Math.ceil(marketPrice([thing]))), discount, limit]),
];

export const liveRows: ActivityRows[] = [{
  code: Activity.LiveRefreshShop, title: '夜市直播', banner: '灯一亮，嗓门就大', icon: 'studio-microphone', rider: 'hero_45', entrance: ENTRANCE.cycle, priority: 50, content,
  help: {
    直播: [`每${HOURS}小时换一批货。红标签的几乎白送，每样有限量，卖完就没了。`],
    礼物: ['买一样东西，就有一件礼物飞上舞台，从香吻到火箭，越贵越响。全镇都看得到是谁送的。'],
  },
}];
