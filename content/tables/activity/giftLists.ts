/*
 * Gathers the gift packs, cards, top-up rewards and recruiting tasks of the shop counter, each as
 * a row with its own calendar. Plain packs go through giftList, which is given the same code as
 * the row that spreads its result. Rows that build their own content and sell for money name a
 * gift twice, in goodsId inside the content and in the goods beside it, and the two numbers must
 * agree. Recruiting tasks are made from one table of targets, and the weekly one takes turns
 * between three prizes.
 */
import type { Errand, Errands } from '#client/rules/activityContents';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import { ENTRANCE, inTurn, goodsId, type ActivityRows, type Goods } from '#content/tables/activity/activity';
import { LANTERN_FESTIVAL, MARKET_WEEK, STREET_FESTIVAL } from '#content/tables/activity/calendar';
import { giftList } from '#content/tables/activity/sales';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';

/**
 * The bags get another name because goldBags is already the function that makes a list of rewards.
 * The codes in bags are for places that want one certain size of bag, as the diamond stall does
 * with its second one.
 */
const { gashaponTicket, seniorGashaponTicket, heroSection, equipLevel, summonerLevel, toyToken, quickIncome, transform, goldBags: bags } = ITEM;

/** Recruits, two tasks for each round. */
const DRAWS = [[5, 10], [20, 40], [60, 100]];
/** Each week for another thing; each round counts from the end of the last one. */
const sprint = (prize: number, num: number): Errands => [
  DRAWS.length,
  DRAWS.flat().map((target, index): Errand => {
    // The last target of the round before, found by halving the place in the flat list, which
    // holds only while each round has exactly two tasks. Places 0 and 1 look up round -1, get
    // undefined and so have nothing before them; places 2 and 3 find 10, places 4 and 5 find 40.
    const before = DRAWS[Math.floor(index / 2) - 1]?.at(-1);
    // Only the title shows the difference. The task for 20 recruits reads as 10 more, since 10
    // were done in the first round, and the one for 100 reads as 60 more. The target kept in the
    // errand stays the full number.
    const title = before ? `再招募${target - before}次` : `宠物店招募${target}次`;
    // Rewards climb by place and not by target. Diamonds go 10, 15, 20 up to 35, which makes 135
    // for all six tasks. With 5 as the base amount the other prize takes the same steps, 5 × 2 =
    // 10 up to 5 × 7 = 35; with 1, as for the summoner's notes, it goes from 2 to 7. The numbers 1
    // to 6 are the same in each of the three weekly lists.
    return [index + 1, [target], [diamonds(10 + index * 5), item(prize, num * (index + 2))], Counts.HighGashaponTimes, title];
  }),
];

/**
 * Used twice by the wish row: the content takes the gift numbers and rewards, and the goods take
 * the whole list with names and prices. Keeping both on one table means that what is shown and
 * what is sold have the same number. The satisfies check holds each entry to the shape of goods
 * without widening its type, so the rewards are still known to be there when the content reads
 * them.
 */
const WISHES = [
  { gift: 1, price: 6, name: '小心愿', rewards: [diamonds(60), item(heroSection, 80)] },
  { gift: 2, price: 30, name: '大心愿', rewards: [diamonds(300), item(gashaponTicket, 3)] },
  { gift: 3, price: 68, name: '全街的心愿', rewards: [diamonds(680), item(toyToken, 10), item(seniorGashaponTicket, 1)] },
] satisfies Goods[];
/**
 * Holds for each wish by itself, so the three together can be bought nine times.
 */
const WISH_LIMIT = 3;

/** What regular customers find on the counter. */
export const giftLists: ActivityRows[] = [
  {
    code: Activity.TimeLimitGift, title: '限时礼包', banner: '每天零点换一批新货', icon: 'wrapped-gift', rider: 'hero_52', entrance: ENTRANCE.fix, priority: 30,
    dates: { from: 'day' },
    ...giftList(Activity.TimeLimitGift, [
      { title: '早安小礼', rewards: [diamonds(20), item(heroSection, 10)] },
      { title: '广告小礼', byAd: true, rewards: [diamonds(15), item(equipLevel, 10)] },
      { title: '跑腿礼包', price: 6, limit: 2, rewards: [diamonds(60), ...goldBags(2), item(heroSection, 60)] },
      { title: '招募礼包', price: 18, rewards: [diamonds(180), item(gashaponTicket, 3)] },
      { title: '加练礼包', price: 30, rewards: [diamonds(300), item(quickIncome, 2), item(equipLevel, 80)] },
    ]),
  },
  {
    code: 8006, title: '周礼包', icon: 'wrapped-gift', dates: { from: 'week' },
    ...giftList(8006, [
      { title: '周一见', rewards: [diamonds(50), item(gashaponTicket, 1)] },
      { title: '一周口粮', price: 30, limit: 2, rewards: [diamonds(300), ...goldBags(12), item(heroSection, 300)] },
      { title: '一周手气', price: 68, rewards: [diamonds(680), item(gashaponTicket, 12)] },
      { title: '一周玩具', price: 98, rewards: [diamonds(980), item(toyToken, 20), item(summonerLevel, 200)] },
    ]),
  },
  {
    code: 9006, title: '月礼包', icon: 'wrapped-gift', dates: { from: 'month' },
    ...giftList(9006, [
      { title: '初一红包', rewards: [diamonds(100), item(gashaponTicket, 2)] },
      { title: '搬家礼包', price: 128, limit: 2, rewards: [diamonds(1280), ...goldBags(48), item(transform, 60)] },
      { title: '老主顾礼包', price: 328, rewards: [diamonds(3280), item(seniorGashaponTicket, 10), item(ITEM.heroBoxes[0]!, 1)] },
    ]),
  },
  {
    code: Activity.DiamondGifts, title: '点券礼包', banner: '不花钱，只花点券', icon: 'gem-stone', rider: 'hero_31', entrance: ENTRANCE.cycle, priority: 28,
    dates: { from: 'week' },
    content: [
      [1, [item(heroSection, 50)], [diamonds(0)], 1, '免费礼包'],
      [2, [item(gashaponTicket, 1)], [diamonds(120)], 5, '招募券特价'],
      [3, [item(equipLevel, 60)], [diamonds(80)], 5, '铁匠铺特价'],
      [4, [item(bags[1]!, 1)], [diamonds(60)], 5, '金袋特价'],
      [5, [item(toyToken, 2)], [diamonds(90)], 5, '抓娃娃特价'],
    ],
  },
  {
    code: Activity.DiamondGifts2, title: '跳蚤市场', banner: '东西换东西，旧的不去新的不来', icon: 'basket', rider: 'hero_12', entrance: ENTRANCE.festival, priority: 27,
    dates: MARKET_WEEK,
    content: [
      [[
        [1, [item(bags[0]!, 1)], [diamonds(0)], 1, '免费礼包'],
        [2, [item(seniorGashaponTicket, 1)], [diamonds(240)], 3, '点券换招募'],
        [3, [item(quickIncome, 1)], [diamonds(100)], 3, '点券换加钟'],
      ], '点券摊'],
      [[
        [11, [item(equipLevel, 30)], [item(heroSection, 60)], 10, '奖牌换螺丝'],
        [12, [item(summonerLevel, 30)], [item(heroSection, 80)], 10, '奖牌换笔记'],
        [13, [item(gashaponTicket, 1)], [item(heroSection, 400)], 2, '奖牌换招募券'],
      ], '旧货摊'],
    ],
  },
  {
    code: Activity.RechargeTargetDay, title: '累充天数', banner: '付过账的日子，一天都不白来', icon: 'spiral-calendar', rider: 'hero_41', entrance: ENTRANCE.cycle,
    priority: 20, dates: { from: 'month' },
    content: [0, [
      [1, 1, [diamonds(60), item(gashaponTicket, 1)]],
      [2, 3, [item(gashaponTicket, 3), ...goldBags(4)]],
      [3, 7, [item(gashaponTicket, 5), item(toyToken, 5)]],
      [4, 15, [item(seniorGashaponTicket, 5), item(ITEM.heroBoxes[0]!, 1)]],
    ]],
  },
  {
    code: Activity.OpenServerRecharge, title: '开服累充', banner: '新街开张，头十四天', icon: 'convenience-store', rider: 'hero_23', entrance: ENTRANCE.cycle, priority: 19,
    dates: { from: 'player', days: 14 },
    content: [([[6, 60, 1], [30, 120, 2], [98, 300, 5], [198, 500, 10], [328, 800, 15], [648, 1500, 30]] as const)
      .map(([amount, gems, tickets]) => [amount, [diamonds(gems), item(gashaponTicket, tickets)]])],
  },
  {
    code: Activity.FlashCapsuleHigh, title: '招募冲刺', banner: '多请几个新朋友，招募一次算一次', icon: 'hatching-chick', rider: 'hero_33', entrance: ENTRANCE.cycle, priority: 25,
    dates: { from: 'week' }, grows: true,
    ...inTurn([sprint(heroSection, 5), sprint(equipLevel, 5), sprint(summonerLevel, 1)]),
  },
  {
    code: Activity.FlashCapsuleHigh7010, title: '节日招募', banner: '花车开过宠物店门口', icon: 'fireworks', rider: 'hero_34', entrance: ENTRANCE.festival, priority: 24,
    dates: STREET_FESTIVAL,
    content: [1, [10, 20, 30, 50].map((target, index) =>
      [index + 1, [target], [item(gashaponTicket, index + 1), ...goldBags(1)], Counts.HighGashaponTimes, `节日里招募${target}次`]),
    [[Entity.EEntityTypeItem, gashaponTicket]]],
  },
  {
    code: Activity.WishGifts, title: '许愿礼包', banner: '买一份心意，愿望近一步', icon: 'shooting-star', rider: 'hero_51', entrance: ENTRANCE.festival, priority: 23, dates: MARKET_WEEK,
    content: [
      WISHES.map(({ gift, rewards }) => [gift, goodsId(Activity.WishGifts, gift), rewards, WISH_LIMIT]),
      [[30, [item(gashaponTicket, 2)]], [98, [item(gashaponTicket, 5), diamonds(100)]], [328, [item(seniorGashaponTicket, 8), diamonds(300)]]],
    ],
    goods: WISHES,
  },
  {
    code: Activity.WeekCard, title: '周卡', banner: '一张卡，七天都有人送早餐', icon: 'bento-box', rider: 'hero_53', entrance: ENTRANCE.cycle, priority: 26, dates: { from: 'week' },
    content: [0, steps(7).map((day) => [day, [diamonds(60), ...goldBags(day < 7 ? 1 : 4)]]), goodsId(Activity.WeekCard, Activity.WeekCard)],
    goods: [{ gift: Activity.WeekCard, price: 12 }],
  },
  {
    code: Activity.HalloweenWeekCard, title: '节日餐卡', banner: '花车到哪儿，夜宵送到哪儿', icon: 'cupcake', rider: 'hero_42', entrance: ENTRANCE.festival, priority: 22,
    dates: STREET_FESTIVAL,
    content: [0, steps(7).map((day) => [day, [diamonds(80), item(gashaponTicket, day < 7 ? 1 : 3)]]), goodsId(Activity.HalloweenWeekCard, Activity.HalloweenWeekCard)],
    goods: [{ gift: Activity.HalloweenWeekCard, price: 30 }],
  },
  {
    code: Activity.LanternTimeLimitGift, title: '元宵礼包', banner: '猜中灯谜的人先挑', icon: 'red-paper-lantern', dates: LANTERN_FESTIVAL,
    ...giftList(Activity.LanternTimeLimitGift, [
      { title: '一碗汤圆', rewards: [diamonds(88), ...goldBags(1)] },
      { title: '一盏花灯', price: 18, limit: 2, rewards: [diamonds(180), item(gashaponTicket, 3)] },
      { title: '一街灯火', price: 88, limit: 2, rewards: [diamonds(880), item(gashaponTicket, 12), item(toyToken, 8)] },
    ]),
  },
  {
    code: Activity.TimeLimitGift7006, title: '花车礼包', banner: '花车一停，见者有份', icon: 'balloon', rider: 'hero_32', entrance: ENTRANCE.festival, priority: 34,
    dates: STREET_FESTIVAL,
    ...giftList(Activity.TimeLimitGift7006, [
      { title: '撒糖', rewards: [diamonds(50), item(heroSection, 30)] },
      { title: '彩带礼包', price: 6, limit: 5, rewards: [diamonds(60), item(equipLevel, 60)] },
      { title: '花车礼包', price: 68, limit: 3, rewards: [diamonds(680), item(gashaponTicket, 10)] },
      { title: '随手礼', price: 12, limit: 999, rewards: [diamonds(120), ...goldBags(3)] },
    ]),
  },
];
