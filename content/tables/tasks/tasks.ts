/*
 * Turns short hand-written lists of daily and weekly tasks into rows for the task table, and adds
 * one table of point boxes for each of the two rhythms. A sketch holds only what differs between
 * tasks; `task` spreads it over the full row and puts the points next to the sketch's own reward.
 * The points per task and the thresholds of the boxes belong together: change one and the number
 * of tasks needed for a box changes too.
 */
import { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { WeekTaskBoxRewardLO } from '#client/config/lo/WeekTaskBoxRewardLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { RowOf } from '#client/config/Table';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum as Exp } from '#client/proxy/proto/ExpProto';
import { TaskSubType_Task_Enum as Counts, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

export type Task = RowOf<typeof TaskLO>;

/**
 * `task` takes this apart by position, so the order here and in its parameter list must stay the
 * same.
 */
type Sketch = [counts: Counts, goal: number, desc: string, jump: Module, reward: RewardTriple];

/**
 * The first daily sketch becomes code 10001 with target [1] and two rewards: 20 diamonds, then 10
 * points of daily experience.
 */
export function task(code: number, type: List, [subType, goal, desc, jumpModule, reward]: Sketch, points: RewardTriple): Task {
  return {
    code, type, subType, level: 1, target: [goal], rewards: [reward, points], title: '', name: '', desc,
    progress: 0, jumpModule, isInit: 1, isNow: 0, targetTimes: 1, isAuto: 0, battleType: 0,
  };
}

/**
 * The place in the list makes the code: the first is 10001, the thirteenth 10013. A task put in
 * the middle shifts the codes of those behind it, while one added at the end leaves them alone.
 */
const DAILY: Sketch[] = [
  [Counts.LoginDay, 1, '登录游戏', Module.Zero, diamonds(20)],
  [Counts.HangUpSystemPassSection, 2, '推进冒险2关', Module.Risk, gold(20000)],
  [Counts.ReceiveHangUpRewardTimes, 2, '领取2次挂机奖励', Module.Risk, item(ITEM.heroSection, 10)],
  [Counts.HangUpSystemClickTimes, 100, '亲手攻击100下', Module.Risk, gold(20000)],
  [Counts.HeroUpGradeTimes, 10, '宠物升级10次', Module.Hero, item(ITEM.heroSection, 10)],
  [Counts.TouchGoldHand, 1, '使用1次点金手', Module.TouchGoldHand, diamonds(10)],
  [Counts.HighGashaponTimes, 1, '扭蛋1次', Module.Gashapon, item(ITEM.gashaponTicket, 1)],
  [Counts.EquipUpGradeTimes, 5, '强化装备5次', Module.Equip, item(ITEM.equipLevel, 15)],
  [Counts.CrystalTowerOpenTowerBox, 3, '打开3颗水晶', Module.CrystalTower, item(ITEM.crystals[1]!, 1)],
  [Counts.ChampionTimes, 1, '挑战1次荣耀之塔', Module.Champion, item(ITEM.equipSection, 2)],
  [Counts.DailyFortressChallengeNum, 1, '挑战1次远古遗迹', Module.DailyFortress, item(ITEM.summonerLevel, 15)],
  [Counts.FriendInteractTimes, 1, '去朋友家串1次门', Module.FriendHome, item(ITEM.friendPower, 5)],
  [Counts.ShopBuyTimes, 1, '在黑市买1样东西', Module.Shop, item(ITEM.dishes[0]!, 1)],
];

const WEEKLY: Sketch[] = [
  [Counts.LoginDay, 5, '本周登录5天', Module.Zero, diamonds(100)],
  [Counts.HangUpSystemPassSection, 15, '推进冒险15关', Module.Risk, item(ITEM.gashaponTicket, 3)],
  [Counts.HighGashaponTimes, 10, '扭蛋10次', Module.Gashapon, item(ITEM.seniorGashaponTicket, 1)],
  [Counts.ToyMakerEntryTimes, 10, '抓玩具10次', Module.ToyMaker, item(ITEM.toyToken, 3)],
  [Counts.TrialBossTimes, 3, '参加3次怪兽入侵', Module.TrialBoss, item(ITEM.toyLevel, 60)],
  [Counts.GuildTranscriptTimes, 5, '挑战5次联盟首领', Module.GuildTranscript, item(ITEM.summonerSection, 10)],
  [Counts.GuildDevoteTimes, 5, '为联盟出力5次', Module.Guild, item(ITEM.redPacket, 1)],
  [Counts.CrystalTowerOpenTowerBox, 20, '打开20颗水晶', Module.CrystalTower, item(ITEM.crystals[2]!, 2)],
  [Counts.FriendCanGet, 10, '吃完10盘料理', Module.FriendHome, item(ITEM.friendPower, 20)],
];

/**
 * Thirteen daily tasks make 130 points, so ten of them reach the last box at 100.
 */
const DAILY_POINTS = 10;
/**
 * Nine weekly tasks make 135; six give 90, and the seventh passes 100 with 105.
 */
const WEEKLY_POINTS = 15;
const points = (kind: Exp, num: number): RewardTriple => [Entity.EEntityTypeExp, kind, num];

/** Five boxes; the last opens when nearly everything is done. */
const boxes = (most: number, gift: (box: number) => RewardTriple[]) =>
  [1, 2, 3, 4, 5].map((id) => ({ id, points: (most * id) / 5, rewards: gift(id) }));

/**
 * Daily and weekly tasks share one table, so their codes start 10000 apart. The boxes stand at 20,
 * 40, 60, 80 and 100 points, and their gifts grow with the box number: the third daily box gives
 * 30 diamonds and 30000 gold, the third weekly one 120 diamonds and 6 chips.
 */
export const dailyTables = [
  rowsOf(TaskLO, [
    ...DAILY.map((sketch, index) => task(10001 + index, List.Daily, sketch, points(Exp.EExpTypeDailyTask, DAILY_POINTS))),
    ...WEEKLY.map((sketch, index) => task(20001 + index, List.Week, sketch, points(Exp.EExpTypeWeekTask, WEEKLY_POINTS))),
  ]),
  rowsOf(DailyTaskBoxRewardLO, boxes(100, (box) => [diamonds(10 * box), gold(10000 * box)])),
  rowsOf(WeekTaskBoxRewardLO, boxes(100, (box) => [diamonds(40 * box), item(ITEM.anyHeroChip[2]!, 2 * box)])),
];
