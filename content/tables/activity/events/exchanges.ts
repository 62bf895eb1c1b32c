/*
 * Fills four event stores from one price list, each with its own money, dress and avatar, and adds
 * an exchange where seven kinds of leftover money can be spent. Prices and earnings hang on the
 * same daily amount: a full day brings 100, so the dress at 600 takes six days and a seventh
 * leaves 100 for small things. The leftover exchange has no earnings of its own, since its money
 * comes from the other events.
 */
import type { RewardTriple } from '#client/config/RewardList';
import type { PricedGift } from '#client/rules/activityContents';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';

type Good = [reward: RewardTriple, price: number, limit: number, title: string];

/** Who does all of a day's tasks earns so much: it is worth 35 diamonds. */
const A_DAY = 100;
/** Who comes on six of the seven days can pay for it. */
const BEST = 6 * A_DAY;

/** A store: its first good is a dress that one can else only buy. */
const goods = (money: number, dress: number, avatar: number): PricedGift[] => {
  // The dress and the avatar are picked by their place in the item lists. The exclamation marks
  // only quiet the type check: an index past the end would hand undefined to the item.
  const sold: Good[] = [
    [item(ITEM.dresses[dress]!, 1), BEST, 1, '镇店时装'],
    [item(ITEM.gashaponTicket, 1), 340, 2, '招募券'],
    [item(ITEM.avatars[avatar]!, 1), 260, 1, '节日头像'],
    [item(ITEM.quickIncome, 1), 80, 5, '快进怀表'],
    [goldBags(1)[0]!, 40, 10, '小袋金币'],
    [item(ITEM.transformTime, 1), 60, 5, '改造沙漏'],
    [item(ITEM.friendPower, 1), 15, 20, '体力火腿'],
  ];
  // The number of a good is its place in the list, so a good put in the middle renumbers those
  // after it.
  return sold.map(([reward, price, limit, title], index) => [index + 1, [reward], [item(money, price)], limit, title]);
};

/**
 * Ten steps of 10 points pay a tenth of the day each, 10 × 10 = 100. A daily amount that ten does
 * not divide would give broken coins.
 */
const earns = (money: number, unit: string) => [earning(Deed.MixTask, 10, item(money, A_DAY / 10), 10, '每得{0}点日活跃', unit)];
const HELP = (unit: string) => ({ 集市: [`做每日任务就有${unit}，攒够了来换。第一件是镇店之宝，平时只卖点券。`, '活动结束后剩下的，去「零钱兑换」换掉，那里一直开着。'] });

/** What is left of any event's money, at a little less than it was worth. */
const LEFT: [money: number, title: string][] = [
  [ITEM.die, '骰子换金币'], [ITEM.carrot, '胡萝卜换金币'], [ITEM.can, '罐头换金币'], [ITEM.dango, '团子换金币'],
];
const SPARE: [money: number, title: string][] = [[ITEM.sugar, '方糖换面包'], [ITEM.match, '火柴换面包'], [ITEM.ball, '棒球换面包']];
/**
 * Both lists become one, numbered 1 to 7 straight through. A small gold bag costs 50 here against
 * 40 in the stores, which is the loss on leftovers.
 */
const leftovers: PricedGift[] = [
  ...LEFT.map(([money, title]) => [goldBags(1)[0]!, item(money, 50), title] as const),
  ...SPARE.map(([money, title]) => [item(ITEM.baits[1]!, 2), item(money, 2), title] as const),
].map(([reward, cost, title], index) => [index + 1, [reward], [cost], 99, title]);

/**
 * The unit is given twice because the earnings need the counting word with it and the help text
 * needs the bare name.
 */
export const exchangeRows: ActivityRows[] = [
  {
    code: Activity.FestivalExchangeShop, title: '节日集市', banner: '骰子在这里能当钱花', icon: 'shopping-bags', rider: 'hero_37', entrance: ENTRANCE.festival, priority: 80,
    content: goods(ITEM.die, 0, 0), earns: earns(ITEM.die, '颗骰子'), help: HELP('骰子'),
  },
  {
    code: Activity.Act3028, title: '菜市口', banner: '胡萝卜换什么都行，除了胡萝卜', icon: 'carrot', rider: 'hero_51', entrance: ENTRANCE.summer, priority: 80,
    content: goods(ITEM.carrot, 1, 1), earns: earns(ITEM.carrot, '根胡萝卜'), help: HELP('胡萝卜'),
  },
  {
    code: Activity.HalloweenExchangeShop, title: '罐头铺', banner: '保质期很长，耐心可以短一点', icon: 'canned-food', rider: 'hero_27', entrance: ENTRANCE.harvest, priority: 80,
    content: goods(ITEM.can, 2, 2), earns: earns(ITEM.can, '罐番茄'), help: HELP('罐头'),
  },
  {
    code: Activity.LanternFestivalEnvoy, title: '节日使者', banner: '使者的船开了，最好的放在灯下', icon: 'dango', rider: 'hero_28',
    content: goods(ITEM.dango, 3, 3), earns: earns(ITEM.dango, '串团子'), help: HELP('团子'),
  },
  {
    code: Activity.LeftoverExchange, title: '零钱兑换', banner: '节日过去了，口袋里的零钱还能换点什么', icon: 'coin', rider: 'hero_31', entrance: ENTRANCE.cycle, priority: 5,
    after: 40, dates: { from: 'month' }, content: leftovers,
  },
];
