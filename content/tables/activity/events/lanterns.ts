/*
 * Makes up the five activities of the lantern festival: lanterns that bring in goods over time,
 * dumplings to eat for points, two lists of errands and a gift for each login. They feed one
 * another, as lanterns, errands, logins and daily deeds all hand out the dumplings that the eating
 * game uses up. Lists are written in short form and numbered by their place, and the help texts
 * are worked out from the same tables as the prizes.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { RewardTriple } from '#client/config/RewardList';
import type { Errand } from '#client/rules/activityContents';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { Dumpling, DumplingConfig, Filling } from '#client/rules/events/dumplings';
import type { LanternConfig } from '#client/rules/events/lanterns';
import { earning, type ActivityRows } from '#content/tables/activity/activity';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item, steps } from '#content/tables/values';

const { heroSection, equipLevel, toyLevel, gashaponTicket, quickIncome, dango } = ITEM;
/**
 * The cast promises three rice balls, and their order in the item list decides which is which.
 */
const [SESAME, OSMANTHUS, STRAWBERRY] = ITEM.riceBalls as [number, number, number];
/**
 * Times are in seconds, so 8 * 60 * MINUTE is 28,800, and the help text divides it back to 8
 * hours.
 */
const MINUTE = 60;

/**
 * A lantern is lit in one of two ways: it has a price and a zero behind it, or no price and the
 * sum of top-ups that lights it. The time between two catches falls from 90 to 20 minutes, and as
 * the fastest lit lantern sets the pace, later ones are worth more than their own goods.
 */
const LANTERNS: LanternConfig = [8 * 60 * MINUTE, [
  [1, '星星灯', 90 * MINUTE, 'lantern_star', Color.EColorTypeGreen, '最小的一盏，也会发光', gold(20_000), 0, [item(SESAME, 1), item(heroSection, 6)]],
  [2, '玉兔灯', 60 * MINUTE, 'lantern_rabbit', Color.EColorTypeBlue, '跑一圈，歇一会儿', null, 60, [item(OSMANTHUS, 1), item(equipLevel, 5)]],
  [3, '莲花灯', 45 * MINUTE, 'lantern_lotus', Color.EColorTypePurple, '漂得慢，却从不空手', diamonds(280), 0, [item(dango, 8), item(toyLevel, 5)]],
  [4, '锦鲤灯', 30 * MINUTE, 'lantern_koi', Color.EColorTypePurple, '顺水而来，带回好运', null, 100, [item(STRAWBERRY, 1), diamonds(4)]],
  [5, '祥龙灯', 20 * MINUTE, 'lantern_dragon', Color.EColorTypeOrange, '夜夜绕城，雪糕最多', null, 300, [diamonds(5), item(dango, 8)]],
]];

/**
 * The chances add up to 10,000, so 4000 is 40%. Only the last and rarest filling differs between
 * dumplings.
 */
const filled = (best: RewardTriple): Filling[] => [[4000, item(heroSection, 3)], [3500, item(equipLevel, 3)], [2000, item(dango, 4)], [500, best]];
const SURPRISES = [10, 20] as const;
/**
 * The second number is the points for eating one. Three sesame and four osmanthus, the full
 * earnings of the row below, make 3 × 10 + 4 × 20 = 110.
 */
const DUMPLINGS: Dumpling[] = [
  [SESAME, 10, filled(diamonds(SURPRISES[0]))], [OSMANTHUS, 20, filled(diamonds(SURPRISES[1]))], [STRAWBERRY, 40, filled(item(gashaponTicket, 1))],
];
/**
 * The first dumpling can speak for all three in the help text because they share their chances.
 * The names there are matched by place, so a reordered filling needs reordered names.
 */
const [[, , FILLINGS]] = DUMPLINGS as [Dumpling];
const GOALS: [grade: number, reward: RewardTriple][] = [
  [100, diamonds(20)], [300, item(quickIncome, 1)], [600, item(gashaponTicket, 1)], [1000, item(dango, 60)], [1500, diamonds(60)], [2000, item(gashaponTicket, 3)],
];
/**
 * Goals are numbered from 1 in the order written, so a new goal in the middle shifts the numbers
 * after it.
 */
const BOWL: DumplingConfig = [DUMPLINGS, GOALS.map(([grade, reward], index) => [index + 1, grade, [reward]])];

type Sketch = [deed: Deed, goal: number, title: string, reward: RewardTriple];
/**
 * Turns a short line into a full errand; its place gives the number, and the goal and the reward
 * each get a list of their own.
 */
const errands = (rows: Sketch[]): Errand[] => rows.map(([deed, goal, title, reward], index) => [index + 1, [goal], [reward], deed, title]);
/**
 * Each evening brings two errands, a login and a running total of activity: the third asks for 3
 * logins and 3 × 60 = 180 points.
 */
const EVENINGS = steps(7);
/**
 * One entry is one login, in this order, so whatever goldBags returns takes as many days as it has
 * entries.
 */
const TREATS = [item(SESAME, 3), item(dango, 20), item(OSMANTHUS, 3), ...goldBags(2), item(STRAWBERRY, 2), diamonds(60), item(gashaponTicket, 1)];

/** What the boats of the floating market hold; they have no place in a hub. */
export const lanternRows: ActivityRows[] = [
  {
    code: Activity.LanternPray, title: '花灯祈福', icon: 'red-paper-lantern', content: LANTERNS,
    help: {
      花灯: ['点亮的花灯漂在河上，过一阵就捞回一支雪糕。最快的那盏定快慢，每一盏都带来自己的口味。', `冰柜装得下${LANTERNS[0] / 60 / MINUTE}小时的雪糕。常回来看看！`],
      点灯: ['星星灯只要金币，莲花灯要点券。其余的，节日里累充够了会自己亮起来。', '节日结束时没领的雪糕，随信送到。'],
    },
  },
  {
    code: Activity.TangYuanEating, title: '吃汤圆', icon: 'rice-ball-sesame', content: BOWL,
    earns: [
      earning(Deed.FinishBranchTask, 1, item(SESAME, 1), 3, '每跑完一件今日跑腿', '个黑芝麻汤圆'),
      earning(Deed.MixTask, 25, item(OSMANTHUS, 1), 4, '每得{0}点日活跃', '个桂花汤圆'),
    ],
    help: {
      吃汤圆: [`每个汤圆里都藏着东西，还换来积分：${DUMPLINGS.map(([, grade], index) => `${['黑芝麻', '桂花', '草莓'][index]}${grade}分`).join('，')}。`, '花灯、节日任务和每日任务也会带来汤圆。没吃完的不会坏，下次灯会接着吃。'],
      概率: [`${FILLINGS.map(([chance], index) => `${['进阶奖牌', '强化螺丝', '团子', '惊喜'][index]}${chance / 100}%`).join('，')}：黑芝麻里是${SURPRISES[0]}点券，桂花里是${SURPRISES[1]}点券，草莓里是一张招募券。`],
    },
  },
  {
    code: Activity.LanternCommonTask, title: '节日任务', icon: 'scroll',
    content: [3, errands([
      [Deed.HangUpSystemClickTimes, 100, '赶走偷灯笼的怪兽100只', item(SESAME, 3)], [Deed.HeroUpGradeTimes, 10, '陪宠物练10级', item(OSMANTHUS, 2)],
      [Deed.HangUpSystemClickTimes, 300, '赶走偷灯笼的怪兽300只', item(OSMANTHUS, 3)], [Deed.HeroUpGradeTimes, 30, '陪宠物练30级', item(STRAWBERRY, 2)],
      [Deed.HighGashaponTimes, 5, '招募5位赏灯的朋友', item(STRAWBERRY, 3)], [Deed.HeroUpGradeTimes, 60, '陪宠物练60级', item(dango, 60)],
    ])],
  },
  {
    code: Activity.LanternDailyCommonTask, title: '每日任务', icon: 'alarm-clock',
    content: [EVENINGS.length, errands(EVENINGS.flatMap((evening): Sketch[] => [
      [Deed.LoginDay, evening, `来河边赏灯${evening}晚`, item(SESAME, 1)], [Deed.MixTask, evening * 60, `日活跃累计${evening * 60}点`, item(OSMANTHUS, 1)],
    ]))],
  },
  { code: Activity.LanternDailyLogin, title: '登录有礼', icon: 'tear-off-calendar', rider: 'hero_54', content: TREATS.map((reward) => [reward]) },
];
