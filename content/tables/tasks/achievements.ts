/*
 * Makes long-running achievements out of chains of rising goals. Every goal becomes a task of its
 * own, a second table strings the tasks of a chain together, and a third says what the levels cost
 * and give. All codes are computed from positions, so the first two tables agree as long as both
 * walk over `CHAINS` in the same way.
 */
import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { SecondAchievementTaskLO } from '#client/config/lo/SecondAchievementTaskLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum as Exp } from '#client/proxy/proto/ExpProto';
import { TaskSubType_Task_Enum as Counts, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { ITEM } from '#content/tables/items/codes';
import { task } from '#content/tables/tasks/tasks';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

/** A chain shows one step at a time; `#` in its text stands for the goal. */
type Chain = { counts: Counts; jump: Module; text: string; goals: number[]; reward: (step: number) => RewardTriple };

/**
 * Grows evenly with the step, counted from 1: 20 diamonds, then 40, and 240 for the twelfth goal
 * of the first chain.
 */
const gems = (step: number): RewardTriple => diamonds(20 * step);

/**
 * Chains and goals have no codes written beside them; their order gives these. Adding at the end
 * leaves existing codes alone, while sorting or inserting shifts them. Each text needs its `#`, or
 * the goal won't be seen in it.
 */
const CHAINS: Chain[] = [
  {
    counts: Counts.HangUpSystemSection, jump: Module.Risk, text: '冒险通过第#关',
    goals: [5, 10, 20, 30, 45, 60, 90, 120, 150, 200, 250, 300], reward: gems,
  },
  {
    counts: Counts.HeroMaxUpGrade, jump: Module.Hero, text: '一只宠物达到#级',
    goals: [10, 20, 40, 60, 100, 150, 200, 300], reward: (step) => item(ITEM.heroSection, 20 * step),
  },
  {
    counts: Counts.HeroStarOne, jump: Module.Hero, text: '一只宠物达到#星',
    goals: [2, 3, 5, 7, 10, 12, 15], reward: (step) => item(ITEM.anyHeroChip[2]!, 5 * step),
  },
  {
    counts: Counts.HeroSubTypeNum, jump: Module.Gashapon, text: '认识#位伙伴',
    goals: [5, 10, 15, 20, 30, 40, 53], reward: (step) => item(ITEM.gashaponTicket, step),
  },
  {
    counts: Counts.HighGashaponTimes, jump: Module.Gashapon, text: '累计扭蛋#次',
    goals: [10, 30, 60, 100, 200, 500], reward: (step) => item(ITEM.seniorGashaponTicket, step),
  },
  {
    counts: Counts.ChampionLayer, jump: Module.Champion, text: '登上荣耀之塔第#层',
    goals: [10, 20, 40, 60, 100, 150, 200], reward: (step) => item(ITEM.equipSection, 5 * step),
  },
  {
    counts: Counts.EquipTotalGrade, jump: Module.Equip, text: '装备等级加起来达到#级',
    goals: [50, 150, 400, 800, 1500, 3000], reward: (step) => item(ITEM.equipLevel, 50 * step),
  },
  {
    counts: Counts.CrystalTowerOpenTowerBox, jump: Module.CrystalTower, text: '累计打开#颗水晶',
    goals: [10, 50, 150, 400, 1000], reward: (step) => item(ITEM.crystals[2]!, step),
  },
  {
    counts: Counts.HeroArtifactStarNums, jump: Module.HeroArtifact, text: '玩具的星星加起来达到#颗',
    goals: [5, 15, 30, 60, 100], reward: (step) => item(ITEM.toyToken, 2 * step),
  },
  {
    counts: Counts.HangUpSystemClickTimes, jump: Module.Risk, text: '累计亲手攻击#下',
    goals: [500, 2000, 10000, 50000], reward: (step) => item(ITEM.dishes[1]!, step),
  },
  {
    counts: Counts.FriendNum, jump: Module.Friend, text: '拥有#位好友',
    goals: [1, 5, 10, 20], reward: (step) => item(ITEM.friendPower, 10 * step),
  },
  {
    counts: Counts.LoginDay, jump: Module.Zero, text: '累计登录#天',
    goals: [3, 7, 14, 30, 60, 100], reward: gems,
  },
];

/**
 * Paid for each step, whatever its chain. The cost of a level is reckoned from it as well, so
 * changing it alone doesn't change how many steps a level takes.
 */
const POINTS = 10;
const LEVELS = 40;
/**
 * The hundreds tell the chain and the rest the step, both one higher than their index: the first
 * goal of the twelfth chain is 30000 + 1200 + 0 + 1 = 31201.
 */
const achievementCode = (chain: number, step: number): number => 30000 + (chain + 1) * 100 + step + 1;

/**
 * `replace` with a string changes only the first `#`, so a text can show its goal once. The two
 * flags overwrite what `task` has set and so have to come after it.
 */
const achievements = CHAINS.flatMap(({ counts, jump, text, goals, reward }, chain) => goals.map((goal, step) => ({
  ...task(
    achievementCode(chain, step),
    List.SecondAchievement,
    [counts, goal, text.replace('#', String(goal)), jump, reward(step + 1)],
    [Entity.EEntityTypeExp, Exp.EExpTypeSecondAchievement, POINTS],
  ),
  // What was done before the step came up counts too.
  isNow: 1,
  isInit: step === 0 ? 1 : 0,
})));

/**
 * The link is looked up by length: with four goals, index 2 still points to the fourth step, and
 * index 3 gets 0 as nothing follows. Diamonds rise with the level, 35 at level 1 and 80 at level
 * 10. The chips move on by one entry every ten levels, up to entry 4 at level 40, so
 * `ITEM.anyHeroChip` needs at least five entries; the `!` hides it from the compiler if one is
 * lacking.
 */
export const achievementTables = [
  rowsOf(TaskLO, achievements),
  rowsOf(SecondAchievementTaskLO, CHAINS.flatMap(({ goals }, chain) => goals.map((_, step) => ({
    code: achievementCode(chain, step),
    group: chain + 1,
    nextCode: step + 1 < goals.length ? achievementCode(chain, step + 1) : 0,
  })))),
  rowsOf(SecondAchievementLevelLO, steps(LEVELS).map((level) => ({
    level, exp: 2 * POINTS, rewards: [diamonds(30 + 5 * level), item(ITEM.anyHeroChip[Math.min(Math.floor(level / 10), 4)]!, 5)],
  }))),
];
