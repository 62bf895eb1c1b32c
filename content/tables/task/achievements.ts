/*
 * Unfolds each chain of goals into single tasks and writes three tables: the tasks, the links from
 * one step to the next, and the levels that their points lead to. Tasks and links meet through
 * `achievementCode`, which is worked out from the place of a chain in the list and of a goal in
 * its chain. The tasks themselves are built by `task`, as the daily and weekly ones are, and then
 * get their own flags.
 */
import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { SecondAchievementTaskLO } from '#client/config/lo/SecondAchievementTaskLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum as Exp } from '#client/proxy/proto/ExpProto';
import { TaskSubType_Task_Enum as Counts, TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { ITEM } from '#content/tables/items/codes';
import { task } from '#content/tables/task/tasks';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** A chain shows one step at a time; `#` in its text stands for the goal, `photo` is what the album shows of it. */
type Chain = { counts: Counts; jump: Module; photo: string; text: string; goals: number[]; reward: (step: number) => RewardTriple };

/**
 * Steps count from 1 here, so the first gives 8 diamonds, the second 16 and the twelfth 96.
 */
const gems = (step: number): RewardTriple => diamonds(8 * step);

/**
 * The place in this list is part of the codes and is the group of the chain. A new chain belongs
 * at the end, since one put in between would give all later ones other codes; the same holds for a
 * goal within its chain.
 */
const CHAINS: Chain[] = [
  {
    counts: Counts.HangUpSystemSection, jump: Module.HangUpSystem, photo: 'road', text: '走过第#关',
    goals: [5, 10, 20, 30, 45, 60, 90, 120, 150, 200, 250, 300], reward: gems,
  },
  {
    counts: Counts.HeroMaxUpGrade, jump: Module.Hero, photo: 'muscles', text: '把一只宠物养到#级',
    goals: [10, 20, 40, 60, 100, 150, 200, 300], reward: (step) => item(ITEM.heroSection, 20 * step),
  },
  {
    counts: Counts.HeroStarOne, jump: Module.Hero, photo: 'star', text: '捧红一只#星宠物',
    goals: [2, 3, 5, 7, 10, 12, 15], reward: (step) => item(ITEM.anyHeroChip[2]!, 5 * step),
  },
  {
    counts: Counts.HeroSubTypeNum, jump: Module.Gashapon, photo: 'friends', text: '认识#位伙伴',
    goals: [5, 10, 15, 20, 30, 40, 53], reward: () => item(ITEM.gashaponTicket, 1),
  },
  {
    counts: Counts.HighGashaponTimes, jump: Module.Gashapon, photo: 'luck', text: '招财猫挥手#次',
    goals: [10, 30, 60, 100, 200, 500], reward: (step) => item(ITEM.seniorGashaponTicket, step),
  },
  {
    counts: Counts.ChampionLayer, jump: Module.Champion, photo: 'tower', text: '登上荣耀之塔#层',
    goals: [10, 20, 40, 60, 100, 150, 200], reward: (step) => item(ITEM.magicalChip, 5 * step),
  },
  {
    counts: Counts.EquipTotalGrade, jump: Module.Equip, photo: 'armour', text: '全身装备共#级',
    goals: [50, 150, 400, 800, 1500, 3000], reward: (step) => item(ITEM.equipLevel, 50 * step),
  },
  {
    counts: Counts.CrystalTowerOpenTowerBox, jump: Module.CrystalTower, photo: 'crystal', text: '听#颗水晶唱歌',
    goals: [10, 50, 150, 400, 1000], reward: (step) => item(ITEM.crystals[2]!, step),
  },
  {
    counts: Counts.HeroArtifactStarNums, jump: Module.HeroArtifact, photo: 'toys', text: '玩具身上共#颗星',
    goals: [5, 15, 30, 60, 100], reward: (step) => item(ITEM.toyToken, 2 * step),
  },
  {
    counts: Counts.HangUpSystemClickTimes, jump: Module.HangUpSystem, photo: 'fist', text: '亲手揍怪兽#下',
    goals: [500, 2000, 10000, 50000], reward: (step) => item(ITEM.dishes[1]!, step),
  },
  {
    counts: Counts.FriendNum, jump: Module.Friend, photo: 'party', text: '拥有#位好友',
    goals: [1, 5, 10, 20], reward: (step) => item(ITEM.friendPower, 3 * step),
  },
  {
    counts: Counts.LoginDay, jump: Module.Zero, photo: 'calendar', text: '一起过了#天',
    goals: [3, 7, 14, 30, 60, 100], reward: gems,
  },
  {
    counts: Counts.LevelUpRole, jump: Module.Summoner, photo: 'captain', text: '小队长练到#级',
    goals: [10, 30, 60, 100, 150, 200], reward: (step) => item(ITEM.summonerLevel, 20 * step),
  },
  {
    counts: Counts.HeroPutOnNum, jump: Module.Hero, photo: 'team', text: '#只宠物一起出发',
    goals: [2, 3, 4, 5], reward: (step) => item(ITEM.gashaponTicket, step),
  },
  {
    counts: Counts.FightCap, jump: Module.Hero, photo: 'strength', text: '战力达到#',
    goals: [10000, 30000, 80000, 200000, 500000, 1000000, 2000000], reward: gems,
  },
  {
    counts: Counts.CompoundHeroTimes, jump: Module.Hero, photo: 'puzzle', text: '用碎片拼出#位伙伴',
    goals: [1, 3, 8, 15], reward: (step) => item(ITEM.anyHeroChip[2]!, 5 * step),
  },
  {
    counts: Counts.RuneLevelNums, jump: Module.Rune, photo: 'lanterns', text: '天灯点到共#级',
    goals: [5, 20, 60, 150, 300], reward: gems,
  },
  {
    counts: Counts.FashionTypeActivatedNum, jump: Module.HeroDerma, photo: 'dress', text: '衣柜里有#身新衣服',
    goals: [1, 3, 6, 10], reward: gems,
  },
];

/**
 * Only whole multiples of 10000 are shortened: 30000 becomes 3万 and 2000000 becomes 200万, while
 * 500 or 15000 would stay as they are.
 */
const amount = (goal: number): string => (goal % 10000 ? String(goal) : `${goal / 10000}万`);

/**
 * What one step earns. A level asks for twice as much, so two steps make one level.
 */
const POINTS = 10;
/**
 * At 20 points each these levels take 1000 points. The chains have 107 steps, which give 1070, so
 * removing more than seven steps puts the last level out of reach.
 */
const LEVELS = 50;
/**
 * Both arguments count from 0: the third step of the second chain is 30000 + 200 + 2 + 1 = 30203.
 * A chain has room for 100 steps before its codes meet those of the next.
 */
const achievementCode = (chain: number, step: number): number => 30000 + (chain + 1) * 100 + step + 1;

/**
 * The flags must stand after the spread, because `task` sets `isInit` to 1 and `isNow` to 0 and
 * would win otherwise. Only the first step of a chain is there from the start. `reward` gets step
 * + 1, as a step of 0 would make most rewards nothing.
 */
const achievements = CHAINS.flatMap(({ counts, jump, photo, text, goals, reward }, chain) => goals.map((goal, step) => ({
  ...task(
    achievementCode(chain, step),
    List.SecondAchievement,
    [counts, goal, text.replace('#', amount(goal)), jump, reward(step + 1)],
    [Entity.EEntityTypeExp, Exp.EExpTypeSecondAchievement, POINTS],
  ),
  icon: photo,
  // What was done before the step came up counts too.
  isNow: 1,
  isInit: step === 0 ? 1 : 0,
})));

/**
 * The first chain runs from 30101 to 30112; each step names the one after it, and the last has
 * `nextCode` 0, which ends the chain. The chips of a level change every ten levels: level 9 takes
 * entry 0, level 10 entry 1. Level 50 would ask for entry 5, so `Math.min` holds it at 4.
 */
export const achievementTables = [
  rowsOf(TaskLO, achievements),
  rowsOf(SecondAchievementTaskLO, CHAINS.flatMap(({ goals }, chain) => goals.map((_, step) => ({
    code: achievementCode(chain, step),
    group: chain + 1,
    nextCode: step + 1 < goals.length ? achievementCode(chain, step + 1) : 0,
  })))),
  rowsOf(SecondAchievementLevelLO, steps(LEVELS).map((level) => ({
    level, exp: 2 * POINTS, rewards: [diamonds(20), item(ITEM.anyHeroChip[Math.min(Math.floor(level / 10), 4)]!, 5)],
  }))),
];
