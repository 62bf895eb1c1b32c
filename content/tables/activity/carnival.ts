import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import type { CarnivalConfig, CarnivalGift, CarnivalTask } from '#client/rules/carnival';
import { goodsId, type ActivityRows, type Goods } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';

const DAYS = steps(7);
const [VISITS, GROWTH] = [1, 2];
const SCORE = 20;

/** Up to which section each day asks: somebody who plays twice a day for ten minutes is there by the evening. */
export const SECTIONS = { first: [15, 30, 45, 60, 75, 85, 95], second: [105, 110, 115, 120, 125, 130, 135] };

type Sketch = [tabType: number, subType: Counts, goal: number, desc: string, jump: Module, rewards: RewardTriple[], isReached?: boolean];

/** What is asked in the course of the days: in all, since the carnival began. */
const tasksOf = (sections: readonly number[]): CarnivalTask[] => DAYS.flatMap((day) => {
  const sketches: Sketch[] = [
    [VISITS, Counts.LoginDay, day, `累计登录${day}天`, Module.Zero, [diamonds(10 + day * 5)]],
    [VISITS, Counts.ReceiveHangUpRewardTimes, day * 2, `清空${day * 2}次饭盆`, Module.HangUpSystem, goldBags(1)],
    [GROWTH, Counts.HangUpSystemSection, sections[day - 1]!, `通关主线第${sections[day - 1]}关`, Module.HangUpSystem, [item(ITEM.gashaponTicket, 1)], true],
    [GROWTH, Counts.HeroUpGradeTimes, day * 15, `陪宠物练${day * 15}级`, Module.Hero, [item(ITEM.heroSection, 20 + day * 5)]],
    [GROWTH, Counts.HangUpSystemClickTimes, day * 150, `亲手揍怪兽${day * 150}下`, Module.HangUpSystem, [item(ITEM.equipLevel, 10 + day * 5)]],
  ];
  return sketches.map(([tabType, subType, goal, desc, jumpModuleId, rewards, isReached], index) => ({
    code: day * 100 + index + 1, days: day, tabType, subType, target: JSON.stringify([goal]), score: SCORE, desc, jumpModuleId, rewards, ...(isReached && { isReached }),
  }));
});

const giftsOf = (code: number): CarnivalGift[] => DAYS.flatMap((day) => [
  { id: day * 10 + 1, days: day, name: '今日一口糖', limit: 1, rewards: [diamonds(5)] },
  { id: day * 10 + 2, days: day, name: '招募加一把', limit: 3, costs: [diamonds(100)], rewards: [item(ITEM.gashaponTicket, 1)] },
  { id: day * 10 + 3, days: day, name: `第${day}天的花车`, limit: 1, product_id: goodsId(code, day * 10 + 3), rewards: [diamonds(day * 60), item(ITEM.gashaponTicket, day)] },
]);
const goodsOf = (code: number): Goods[] =>
  giftsOf(code).flatMap(({ id, days, name, rewards, product_id }) => (product_id ? [{ gift: id, price: days * 6, name, rewards }] : []));

/** All tasks together are worth 700: nobody has to do each of them, or to pay. */
const PROGRESS: [num: number, reward: RewardTriple][] = [
  [80, diamonds(50)], [160, item(ITEM.gashaponTicket, 3)], [260, item(ITEM.quickIncome, 3)], [380, diamonds(150)], [500, item(ITEM.heroBoxes[0]!, 1)],
];

const carnival = (code: number, sections: readonly number[], showDayOffset = 0): Pick<ActivityRows, 'content' | 'goods'> => ({
  content: {
    t_const: { showDayOffset },
    t_tab_value: [{ type: VISITS, tabBarTxt: '每日登录', tabBarSortWeight: 1 }, { type: GROWTH, tabBarTxt: '宠物培养', tabBarSortWeight: 2 }],
    t_task: tasksOf(sections), t_gift_list: giftsOf(code), t_prog_reward: PROGRESS.map(([num, reward], index) => ({ id: index + 1, num, rewards: [reward] })),
  } satisfies CarnivalConfig,
  goods: goodsOf(code),
});

/** It begins with the player, whenever he comes; the second one takes over where the first has ended. */
export const carnivalRows: ActivityRows[] = [
  { code: Activity.SevenDayCarnival, title: '七天狂欢', icon: 'lion', dates: { from: 'player', days: 7 }, ...carnival(Activity.SevenDayCarnival, SECTIONS.first) },
  { code: Activity.SevenDayCarnival2, title: '半月目标', icon: 'lion', dates: { from: 'player', day: 8, days: 7 }, ...carnival(Activity.SevenDayCarnival2, SECTIONS.second, 7) },
];
