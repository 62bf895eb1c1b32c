/*
 * Builds two carnivals of seven days each from a short sketch per parade. `carnival` joins the
 * parts: `tasksOf` spreads the sketches over the days, `giftsOf` makes three gifts a day, and
 * `goodsOf` picks those among them that cost money. Days count from 1 throughout, and the codes of
 * tasks and gifts are made from them. The second carnival starts on the player's eighth day, yet
 * its own days begin at 1 again.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import type { CarnivalConfig, CarnivalGift, CarnivalTask } from '#client/rules/carnival';
import { goodsId, type ActivityRows, type Goods } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';

/**
 * Has to run from 1 to 7: the lists of sections are read at `day - 1`, and ids and goals are
 * multiplied from it.
 */
const DAYS = steps(7);
/**
 * In the order of the captions in `tabs`: `carnival` pairs them by index.
 */
const [VISITS, GROWTH] = [1, 2];
/**
 * Five tasks make 100 a day. The last reward, at 500, takes 25 of the 35 tasks.
 */
const SCORE = 20;

/** Up to which section each day asks: somebody who plays twice a day for ten minutes is there by the evening. */
export const SECTIONS = { first: [15, 30, 45, 60, 75, 85, 95], second: [115, 125, 135, 145, 155, 165, 175] };

/**
 * `goal` is a number of times or, with `isReached`, a section to arrive at. Only the task that
 * `tasksOf` adds sets that flag.
 */
type Sketch = [tabType: number, subType: Counts, goal: number, desc: string, jump: Module, rewards: RewardTriple[], isReached?: boolean];
/** Captions of the two tabs, and what a day asks: in all, since the carnival began. */
type Parade = { tabs: [string, string]; sections: readonly number[]; asks(day: number): Sketch[] };

const FIRST: Parade = {
  tabs: ['每日登录', '宠物培养'], sections: SECTIONS.first,
  // Goals are totals, so each must grow with the day: day 3 asks for 45 levels, which is 15 more
  // than day 2.
  asks: (day) => [
    [VISITS, Counts.LoginDay, day, `累计登录${day}天`, Module.Zero, [diamonds(10 + day * 5)]],
    [VISITS, Counts.ReceiveHangUpRewardTimes, day * 2, `清空${day * 2}次饭盆`, Module.HangUpSystem, goldBags(1)],
    [GROWTH, Counts.HeroUpGradeTimes, day * 15, `陪宠物练${day * 15}级`, Module.Hero, [item(ITEM.heroSection, 20 + day * 5)]],
    [GROWTH, Counts.HangUpSystemClickTimes, day * 150, `亲手揍怪兽${day * 150}下`, Module.HangUpSystem, [item(ITEM.equipLevel, 10 + day * 5)]],
  ],
};
/** By then he knows the neighbours, and what else there is to do. */
const SECOND: Parade = {
  tabs: ['街坊邻里', '各显本领'], sections: SECTIONS.second,
  // Totals here as well: on day 7 that is 7 times for the first three and 14 toys, for 45
  // diamonds, a gold bag, 24 and 22 pieces.
  asks: (day) => [
    [VISITS, Counts.GuildDevoteTimes, day, `为联盟出${day}次力`, Module.Guild, [diamonds(10 + day * 5)]],
    [VISITS, Counts.FriendCanGet, day, `吃完${day}盘料理`, Module.FriendHome, goldBags(1)],
    [GROWTH, Counts.TrialBossTimes, day, `赶走${day}次入侵的怪兽`, Module.TrialBoss, [item(ITEM.summonerLevel, 10 + day * 2)]],
    [GROWTH, Counts.ToyMakerEntryTimes, day * 2, `抓${day * 2}次玩具`, Module.ToyMaker, [item(ITEM.toyLevel, 8 + day * 2)]],
  ],
};

/**
 * Codes are the day times 100 plus the place in the list: day 3 has 301 to 305, the section task
 * being last. A sketch put in between moves the codes of those after it.
 */
const tasksOf = ({ sections, asks }: Parade): CarnivalTask[] => DAYS.flatMap((day) => {
  const section = sections[day - 1]!;
  const way: Sketch = [GROWTH, Counts.HangUpSystemSection, section, `通关主线第${section}关`, Module.HangUpSystem, [item(ITEM.gashaponTicket, 1)], true];
  return [...asks(day), way].map(([tabType, subType, goal, desc, jumpModuleId, rewards, isReached], index) => ({
    code: day * 100 + index + 1, days: day, tabType, subType, target: JSON.stringify([goal]), score: SCORE, desc, jumpModuleId, rewards, ...(isReached && { isReached }),
  }));
});

/**
 * Ids are the day times 10 plus 1 to 3. The third gift alone has a `product_id` and is paid with
 * money; the first is free and the second costs diamonds.
 */
const giftsOf = (code: number): CarnivalGift[] => DAYS.flatMap((day) => [
  { id: day * 10 + 1, days: day, name: '今日一口糖', limit: 1, rewards: [diamonds(5)] },
  { id: day * 10 + 2, days: day, name: '招募加一把', limit: 3, costs: [diamonds(100)], rewards: [item(ITEM.gashaponTicket, 1)] },
  { id: day * 10 + 3, days: day, name: `第${day}天的花车`, limit: 1, product_id: goodsId(code, day * 10 + 3), rewards: [diamonds(day * 60), item(ITEM.gashaponTicket, day)] },
]);
/**
 * `gift` must be the number that went into `product_id`, because `activityTables` makes the goods
 * id from it once more. Day 3 sells gift 33 at 18 元, with 180 diamonds and 3 tickets.
 */
const goodsOf = (code: number): Goods[] =>
  giftsOf(code).flatMap(({ id, days, name, rewards, product_id }) => (product_id ? [{ gift: id, price: days * 6, name, rewards }] : []));

/** All tasks together are worth 700: nobody has to do each of them, or to pay. */
const PROGRESS: [num: number, reward: RewardTriple][] = [
  [80, diamonds(50)], [160, item(ITEM.gashaponTicket, 3)], [260, item(ITEM.quickIncome, 3)], [380, diamonds(150)], [500, item(ITEM.heroBoxes[0]!, 1)],
];

/**
 * Gifts and goods get the same `code`, which is part of every goods id. It has to be the code of
 * the row that these are spread into.
 */
const carnival = (code: number, parade: Parade, showDayOffset = 0): { content: CarnivalConfig; goods: Goods[] } => ({
  content: {
    t_const: { showDayOffset },
    t_tab_value: parade.tabs.map((tabBarTxt, index) => ({ type: [VISITS, GROWTH][index]!, tabBarTxt, tabBarSortWeight: index + 1 })),
    t_task: tasksOf(parade), t_gift_list: giftsOf(code), t_prog_reward: PROGRESS.map(([num, reward], index) => ({ id: index + 1, num, rewards: [reward] })),
  },
  goods: goodsOf(code),
});

/** It begins with the player, whenever he comes; the second one takes over where the first has ended. */
export const carnivalRows: ActivityRows[] = [
  { code: Activity.SevenDayCarnival, title: '七天狂欢', icon: 'lion', dates: { from: 'player', days: 7 }, ...carnival(Activity.SevenDayCarnival, FIRST) },
  { code: Activity.SevenDayCarnival2, title: '半月目标', icon: 'lion', dates: { from: 'player', day: 8, days: 7 }, grows: true, ...carnival(Activity.SevenDayCarnival2, SECOND, 7) },
];
