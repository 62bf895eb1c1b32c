/*
 * Builds the daily and the weekly tasks and the boxes that their points open. The short lists are
 * widened to full rows by `task`, which the achievements use as well. Codes start at 10001 for the
 * daily tasks and at 20001 for the weekly ones, so they stay apart in the one table they share. A
 * task pays its reward and, beside it, points; the boxes stand at fixed sums of these points.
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
import { diamonds, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

export type Task = RowOf<typeof TaskLO>;

/**
 * `points` may be left out and is then `POINTS`. `tasks` reads it; `task` itself looks at the
 * first five entries only.
 */
type Sketch = [counts: Counts, goal: number, desc: string, jump: Module, reward: RewardTriple, points?: number];

/**
 * Fills in every column that a sketch doesn't name. The points come as a finished reward, because
 * each list pays them in its own kind of experience; they always stand second in `rewards`, after
 * the reward proper. The flags are those of a task that is there from the start, so a caller who
 * needs others must set them on the result.
 */
export function task(code: number, type: List, [subType, goal, desc, jumpModule, reward]: Sketch, points: RewardTriple): Task {
  return {
    code, type, subType, level: 1, target: [goal], rewards: [reward, points], title: '', name: '', desc,
    progress: 0, jumpModule, isInit: 1, isNow: 0, targetTimes: 1, isAuto: 0, battleType: 0,
  };
}

/** With everything up to the first empty line the last box opens, on whatever day of his way a player is. */
const DAILY: Sketch[] = [
  [Counts.LoginDay, 1, '来这条街上报个到', Module.Zero, diamonds(10)],
  [Counts.HangUpSystemClickTimes, 100, '亲手揍怪兽100下', Module.HangUpSystem, item(ITEM.goldBags[0]!, 1), 20],
  [Counts.HangUpChallengeTimes, 20, '在冒险里打20场', Module.HangUpSystem, item(ITEM.heroSection, 10), 20],
  [Counts.ReceiveHangUpRewardTimes, 2, '清空2次饭盆', Module.HangUpSystem, item(ITEM.goldBags[0]!, 1), 20],
  [Counts.HeroUpGradeTimes, 5, '陪宠物练5级', Module.Hero, item(ITEM.heroSection, 10), 20],
  [Counts.HangUpSystemPassSection, 1, '往前闯1关', Module.HangUpSystem, item(ITEM.equipLevel, 15)],
  [Counts.HighGashaponTimes, 1, '去宠物店招募1次', Module.Gashapon, item(ITEM.gashaponTicket, 1)],

  [Counts.TouchGoldHand, 1, '摸1次点金手', Module.TouchGoldHand, diamonds(10)],
  [Counts.EquipUpGradeTimes, 5, '叮叮当当强化5次装备', Module.Equip, item(ITEM.equipLevel, 15)],
  [Counts.CrystalTowerOpenTowerBox, 3, '听3颗水晶唱歌', Module.CrystalTower, item(ITEM.crystals[1]!, 1)],
  [Counts.ChampionTimes, 1, '爬1次荣耀之塔', Module.Champion, item(ITEM.equipLevel, 15)],
  [Counts.DailyFortressChallengeNum, 1, '挖1次远古遗迹', Module.DailyFortress, item(ITEM.summonerLevel, 15)],
  [Counts.FriendInteractTimes, 1, '去朋友家串1次门', Module.FriendHome, item(ITEM.toyLevel, 5)],
  [Counts.ShopBuyTimes, 1, '在黑市买1样东西', Module.Shop, item(ITEM.dishes[0]!, 1)],
];

/** Likewise. */
const WEEKLY: Sketch[] = [
  [Counts.LoginDay, 5, '来报到5天', Module.Zero, diamonds(30), 20],
  [Counts.HangUpSystemClickTimes, 1000, '亲手揍怪兽1000下', Module.HangUpSystem, item(ITEM.goldBags[1]!, 1), 20],
  [Counts.HangUpChallengeTimes, 150, '在冒险里打150场', Module.HangUpSystem, item(ITEM.heroSection, 100), 20],
  [Counts.ReceiveHangUpRewardTimes, 10, '清空10次饭盆', Module.HangUpSystem, item(ITEM.goldBags[1]!, 1), 20],
  [Counts.HeroUpGradeTimes, 40, '陪宠物练40级', Module.Hero, item(ITEM.heroSection, 100), 20],

  [Counts.HangUpSystemPassSection, 10, '往前闯10关', Module.HangUpSystem, item(ITEM.gashaponTicket, 3)],
  [Counts.HighGashaponTimes, 10, '去宠物店招募10次', Module.Gashapon, item(ITEM.seniorGashaponTicket, 1)],
  [Counts.ToyMakerEntryTimes, 10, '抓10次玩具', Module.ToyMaker, item(ITEM.toyToken, 3)],
  [Counts.TrialBossTimes, 3, '赶走3次入侵的怪兽', Module.TrialBoss, item(ITEM.toyLevel, 60)],
  [Counts.GuildTranscriptTimes, 5, '挑战5次联盟首领', Module.GuildTranscript, item(ITEM.summonerSection, 10)],
  [Counts.GuildDevoteTimes, 5, '为联盟出5次力', Module.Guild, item(ITEM.guildBossTicket, 2)],
  [Counts.CrystalTowerOpenTowerBox, 20, '听20颗水晶唱歌', Module.CrystalTower, item(ITEM.crystals[2]!, 2)],
  [Counts.FriendCanGet, 10, '吃完10盘料理', Module.FriendHome, item(ITEM.toyLevel, 30)],
];

/**
 * For tasks without points of their own. Up to the empty line the daily list gives 10 + 4 × 20 + 2
 * × 10 = 110 and the weekly one 5 × 20 = 100, just enough for the last box at 100. Lowering a
 * number there can break what is said above the lists.
 */
const POINTS = 10;

/**
 * The code follows from the place in the list: the third daily task is 10003. A task put in
 * between moves the codes of all that follow.
 */
const tasks = (list: List, first: number, exp: Exp, sketches: readonly Sketch[]): Task[] =>
  sketches.map((sketch, index) => task(first + index, list, sketch, [Entity.EEntityTypeExp, exp, sketch[5] ?? POINTS]));

/**
 * By number of the box. Boxes that aren't named here fall back to `ITEM.heroSection`.
 */
const DAILY_SURPRISES: Record<number, RewardTriple> = { 3: item(ITEM.gashaponTicket, 1), 5: item(ITEM.toyToken, 3) };

/**
 * Five boxes at equal distances: with `most` 100 they open at 20, 40, 60, 80 and 100. Only a
 * multiple of 5 gives whole numbers.
 */
const boxes = (most: number, gift: (box: number) => RewardTriple[]) =>
  [1, 2, 3, 4, 5].map((id) => ({ id, points: (most * id) / 5, rewards: gift(id) }));

/**
 * The second daily box holds 10 diamonds and 10 of `ITEM.heroSection`, the third 15 diamonds and
 * the ticket. The last weekly box holds 50 diamonds and 10 chips.
 */
export const dailyTables = [
  rowsOf(TaskLO, [
    ...tasks(List.Daily, 10001, Exp.EExpTypeDailyTask, DAILY),
    ...tasks(List.Week, 20001, Exp.EExpTypeWeekTask, WEEKLY),
  ]),
  // Whoever does his tasks meets somebody new on most days.
  rowsOf(DailyTaskBoxRewardLO, boxes(100, (box) => [diamonds(5 * box), DAILY_SURPRISES[box] ?? item(ITEM.heroSection, 5 * box)])),
  rowsOf(WeekTaskBoxRewardLO, boxes(100, (box) => [diamonds(10 * box), item(ITEM.anyHeroChip[2]!, 2 * box)])),
];
