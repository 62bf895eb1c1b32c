import { HundredDaysLoginLO } from '#client/config/lo/HundredDaysLoginLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import { ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { BLESSING_WEEK, ERRAND_WEEK, STREET_FESTIVAL } from '#content/tables/activity/calendar';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const { gashaponTicket, heroSection, equipLevel, quickIncome, seniorGashaponTicket } = ITEM;

/** The last stamp brings a hero of one's choice. */
const STAMPS: RewardTriple[] = [
  item(gashaponTicket, 2), diamonds(100), item(heroSection, 60), item(gashaponTicket, 5), item(quickIncome, 2), diamonds(300), item(ITEM.heroBoxes[1]!, 1),
];
const LEAVES: RewardTriple[] = [diamonds(20), item(heroSection, 30), goldBags(1)[0]!, item(gashaponTicket, 1), item(equipLevel, 20)];
const TREATS: RewardTriple[] = [item(gashaponTicket, 1), diamonds(60), item(quickIncome, 1), ...goldBags(4), item(gashaponTicket, 2), diamonds(120), item(seniorGashaponTicket, 1)];

const dayRows = (rewards: readonly RewardTriple[]) => [0, rewards.map((reward, index) => [index + 1, [reward]])];

type Errand = [counts: Counts, goal: number, title: string];
const errand = ([counts, goal, title]: Errand, index: number) => [index + 1, [goal], [diamonds(10), item(heroSection, 10)], counts, title];

const ROUNDS: Errand[] = [
  [Counts.HangUpSystemClickTimes, 100, '亲手揍怪兽'], [Counts.HeroUpGradeTimes, 10, '陪宠物练级'],
  [Counts.HangUpSystemClickTimes, 300, '再揍一会儿'], [Counts.HeroUpGradeTimes, 30, '再练几级'],
  [Counts.HangUpSystemClickTimes, 600, '揍到天亮'], [Counts.HeroUpGradeTimes, 60, '练到打烊'],
];

const WISHES: [counts: Counts, goal: number, desc: string, jump: Module][] = [
  [Counts.LoginDay, 2, '来街上看2天灯', Module.Zero], [Counts.HangUpSystemPassSection, 5, '往前闯5关', Module.HangUpSystem], [Counts.HighGashaponTimes, 3, '招募3位新朋友', Module.Gashapon],
  [Counts.LoginDay, 4, '来街上看4天灯', Module.Zero], [Counts.HeroUpGradeTimes, 40, '陪宠物练40级', Module.Hero], [Counts.TouchGoldHand, 4, '摸4次点金手', Module.TouchGoldHand],
  [Counts.HangUpSystemClickTimes, 800, '亲手揍怪兽800下', Module.HangUpSystem], [Counts.ReceiveHangUpRewardTimes, 10, '清空10次饭盆', Module.HangUpSystem],
];
const PRESENTS: RewardTriple[][] = [[diamonds(100)], [item(gashaponTicket, 3)], [diamonds(100)], [item(seniorGashaponTicket, 2)]];
const TASKS_OF_A_PRESENT = WISHES.length / PRESENTS.length;

/** Whoever comes back finds something waiting, and sees what tomorrow will bring. */
export const loginRows: ActivityRows[] = [
  { code: Activity.SevenLoginDay, title: '七日签到', icon: 'envelope', dates: { from: 'player' }, content: dayRows(STAMPS) },
  {
    code: Activity.DailySignIn, title: '每日签到', banner: '翻到哪一页，哪一页就是你的', icon: 'tear-off-calendar', rider: 'hero_21', entrance: ENTRANCE.fix, priority: 40,
    dates: { from: 'month' }, content: dayRows(steps(28, 0).slice(0, 28).map((index) => LEAVES[index % LEAVES.length]!)),
  },
  {
    code: Activity.DailyLogin, title: '节日点心', banner: '趁热吃，隔夜就没有了', icon: 'dumpling', rider: 'hero_11', entrance: ENTRANCE.festival, priority: 40,
    dates: STREET_FESTIVAL, content: TREATS.map((reward) => [reward]),
  },
  {
    code: Activity.DailyCommonTask, title: '今日跑腿', banner: '顺路的事，顺手的钱', icon: 'scroll', rider: 'hero_44', entrance: ENTRANCE.cycle, priority: 34, dates: { from: 'day' },
    content: [1, ([[Counts.HangUpSystemClickTimes, 50, '替面摊赶走50只怪兽'], [Counts.HeroUpGradeTimes, 5, '帮隔壁遛宠物，练5级'], [Counts.ReceiveHangUpRewardTimes, 2, '收2次碗']] as Errand[]).map(errand)],
  },
  {
    code: Activity.DailyCommonTask2, title: '跑腿比赛', banner: '跑完一圈，还有一圈', icon: 'running-shoe', rider: 'hero_22', entrance: ENTRANCE.cycle, priority: 35, dates: ERRAND_WEEK,
    content: [3, ROUNDS.map(errand)],
  },
  {
    code: Activity.SdBlessing, title: '树下的礼物', banner: '标签上的事做完，礼物自己会晃', icon: 'christmas-tree', rider: 'hero_24', entrance: ENTRANCE.cycle, priority: 36, dates: BLESSING_WEEK,
    content: [
      0, PRESENTS.map((rewards, index) => [index + 1, rewards, steps(TASKS_OF_A_PRESENT).map((task) => index * TASKS_OF_A_PRESENT + task)]),
      WISHES.map(([counts, goal, desc, jump], index) => [index + 1, goal, [diamonds(15), item(heroSection, 20)], counts, desc, jump]),
    ],
  },
  // Players see it as soon as there is something to draw.
  { code: Activity.HundredDaysLogin, title: '千抽', icon: 'admission-tickets', dates: null, content: [] },
];

const TICKETS_A_DAY = 10;
export const hundredDays = rowsOf(HundredDaysLoginLO, steps(100).map((id) => ({ id, reward: [item(gashaponTicket, TICKETS_A_DAY)] })));
