/*
 * Builds the passes: their stops with a free and a paid side, their price and their help page.
 * `levels` makes the stops, and `pass` joins them with goods and help for the passes that count
 * points by a fixed step. The campaign pass has a list of stretches as its content instead, and
 * the honor pass keeps only its goods id in the row, while its levels and challenges stand in
 * honorTables. Steps, stops and season lengths feed the data and the texts from the same values,
 * so the help pages follow when a number changes.
 */
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { HonorOrderLevelLO } from '#client/config/lo/HonorOrderLevelLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Counts } from '#client/proxy/proto/TaskProto';
import type { PassConfig, Stretch } from '#client/rules/passes';
import { ENTRANCE, goodsId, PEACE, type ActivityRows, type Goods } from '#content/tables/activity/activity';
import { CAMPAIGN } from '#content/tables/curves';
import { goldBags } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { openingOf } from '#content/tables/unlocks';
import type { Page } from '#content/tables/player/helpRows';
import { diamonds, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const { heroSection, gashaponTicket, seniorGashaponTicket, equipLevel, toyToken, quickIncome, summonerLevel } = ITEM;

/** A pass is the only gift of its activity. */
const PASS = 1;
/**
 * Counted in days: 2 * WEEKS is a season of 14 days, 4 * WEEKS one of 28.
 */
const WEEKS = 7;

/** They take turns, so that each level brings something else. */
const FREE: RewardTriple[][] = [[diamonds(20)], goldBags(1), [item(heroSection, 30)], [item(gashaponTicket, 1)], [item(equipLevel, 20)]];
/**
 * As long as FREE, so the same free and paid rewards meet each time round. Lists of different
 * lengths would drift against each other and make new pairs.
 */
const PAID: RewardTriple[][] = [
  [diamonds(80), item(heroSection, 80)], [item(gashaponTicket, 2), ...goldBags(2)], [diamonds(80), item(equipLevel, 60)],
  [item(quickIncome, 1), item(summonerLevel, 40)], [item(seniorGashaponTicket, 1), item(toyToken, 3)],
];
/**
 * Gives `count` pairs of free and paid rewards; slice keeps the list from running past that
 * number. Stop 7 has index 6, and 6 % 5 = 1 picks the gold bags on the free side and the two
 * tickets with gold bags on the paid one. The stops share the arrays of FREE and PAID and do not
 * copy them, so nobody may change a stop in place.
 */
const levels = (count: number): [RewardTriple[], RewardTriple[]][] =>
  steps(count, 0).slice(0, count).map((index) => [FREE[index % FREE.length]!, PAID[index % PAID.length]!]);

/**
 * Uses the same gift number as the goodsId calls for the passes; the two must agree for price and
 * pass to belong together.
 */
const goods = (price: number) => [{ gift: PASS, price }];
/** `moves`: what the player does for the next stop; `ends`: when the season does. */
const help = (stops: number, moves: string, ends: string, hasFree = true): Page => ({
  行李: [
    `夜班电车一共停${stops}站，每到一站就有一份行李。`, hasFree ? '左边的行李人人都有，右边的要有车票。' : '有车票的人才能领。',
    '晚些买票也不亏：已经过的站，行李都还在。',
  ],
  开车: [moves],
  换季: [ends, '没领的行李会寄到信箱，新的一季从头算起。'],
});
/**
 * Callers pass the constant that also stands in `dates`, which keeps the text true to the season.
 */
const everyDays = (days: number): string => `每${days}天换一季。`;

/** `step`: points for a level. */
const pass = (
  code: number, step: number, count: number, price: number, moves: (step: number) => string, ends: string, hasFree = true,
): { content: PassConfig; goods: Goods[]; help: Page } => ({
  content: [goodsId(code, PASS), step, levels(count).map(([free, paid]) => [hasFree ? free : [], paid]), [diamonds(60)], price * 4],
  goods: goods(price),
  help: help(count, moves(step), ends, hasFree),
});

/**
 * STRETCHES divides this by ten to count its starting points, so it has to be a multiple of ten.
 */
const LAST_SECTION = CAMPAIGN.chapters * CAMPAIGN.sectionsOfChapter;
/**
 * Sections from one start to the next, and also the least length of a stretch.
 */
const BETWEEN_STRETCHES = 10;
/** In the two weeks of a season somebody who plays twice a day comes so far on what is left of the campaign. */
const WAY_OF_A_SEASON = 0.6;
/**
 * No more than the shortest stretch has sections, so that even there each stop can have a section
 * of its own.
 */
const STOPS_OF_A_STRETCH = 10;
/**
 * One stretch for each start, 0, 10, 20 and so on, reaching over 60% of what is left. With 300
 * sections, start 0 ends at 180 and start 100 at 100 + 120 = 220. Near the end the share gets too
 * small: from 290 it would be 6, so Math.max lifts it to 10 and the stretch ends at 300. The
 * stretches overlap, and all carry the same goods id, so the price is the same wherever a player
 * begins.
 */
const STRETCHES = steps(LAST_SECTION / BETWEEN_STRETCHES - 1, 0).map((index): Stretch => {
  const begin = index * BETWEEN_STRETCHES;
  const end = begin + Math.max(BETWEEN_STRETCHES, Math.round((LAST_SECTION - begin) * WAY_OF_A_SEASON));
  return [goodsId(Activity.HangUpSystemWarOrder, PASS), 272, levels(STOPS_OF_A_STRETCH), end, begin];
});

const SEASON = 4 * WEEKS;
/**
 * Three activities relay each other: each lasts 28 days and comes back after 84. They open on days
 * 1, 29 and 57, so the third runs out with day 84 and the first returns on day 85, with no gap or
 * overlap. `every` must be the number of codes times SEASON, so a fourth code would need 4 there.
 */
const experience = ([Activity.ExperienceWarOrder, Activity.ExperienceWarOrder2, Activity.ExperienceWarOrder3] as const).map((code, index): ActivityRows => ({
  code, title: '历练战令', banner: '每天的任务都是车票', icon: 'tram-car', rider: 'hero_55', entrance: ENTRANCE.cycle, priority: 32,
  after: openingOf(Module.Task), dates: { from: 'opening', day: 1 + index * SEASON, days: SEASON, every: 3 * SEASON }, ...pass(code, 100, 25, 68, (points) => `每得${points}点日活跃，往前开一站。`, everyDays(SEASON)),
}));

/**
 * Shared by the row's help page and the level table. The last level needs 20 * 100 = 2000 points.
 */
const [HONOR_LEVELS, HONOR_STEP] = [20, 100];

/** Season tickets for the night tram, whose stops are the levels. */
export const passRows: ActivityRows[] = [
  {
    code: Activity.HangUpSystemWarOrder, title: '通关战令', banner: '往前闯的每一站都有行李', icon: 'tram', rider: 'hero_14', entrance: ENTRANCE.cycle, priority: 33,
    dates: { from: 'player', days: 2 * WEEKS, every: 2 * WEEKS }, content: STRETCHES, goods: goods(68),
    help: help(STOPS_OF_A_STRETCH, '往前闯关，电车就往前开：站牌上写着要到第几关。', everyDays(2 * WEEKS)),
  },
  ...experience,
  {
    code: Activity.ModuleWarOrder, title: '赛季战令', icon: 'tram', dates: { from: 'week' }, after: Math.max(PEACE, openingOf(Module.SeasonArena)),
    ...pass(Activity.ModuleWarOrder, 2, 15, 30, (fights) => `每打${fights}场竞技场，往前开一站。`, '每周一换一季。'),
  },
  {
    code: Activity.ChampionWarOrder, title: '登塔战令', icon: 'tram', dates: { from: 'opening', days: SEASON, every: SEASON },
    after: Math.max(PEACE, openingOf(Module.Champion)), ...pass(Activity.ChampionWarOrder, 3, 15, 45, (floors) => `荣耀之塔每上${floors}层，往前开一站。`, everyDays(SEASON), false),
  },
  {
    code: Activity.TrialBossOrder, title: '首领战令', icon: 'tram', dates: { from: 'opening', days: SEASON, every: SEASON },
    after: Math.max(PEACE, openingOf(Module.TrialBoss)), ...pass(Activity.TrialBossOrder, 2, 20, 45, (fights) => `每挑战${fights}次入侵的怪兽，往前开一站。`, everyDays(SEASON)),
  },
  {
    code: Activity.HonorOrder, title: '荣誉战令', banner: '挑战写在车票背面', icon: 'trophy', rider: 'hero_32', entrance: ENTRANCE.cycle, priority: 31,
    dates: { from: 'month' }, content: [goodsId(Activity.HonorOrder, PASS)], goods: goods(68),
    help: help(HONOR_LEVELS, `荣誉挑战每得${HONOR_STEP}分，往前开一站。`, '每月一号换一季。'),
  },
  { code: Activity.HonorOrderTask, title: '荣誉挑战', icon: 'trophy', dates: { from: 'month' }, content: [] },
];

/** What it takes, and how many points it brings. */
const CHALLENGES: [counts: Counts, goal: number, points: number, desc: string, jump: Module][] = [
  [Counts.LoginDay, 5, 100, '来这条街上5天', Module.Zero],
  [Counts.LoginDay, 15, 200, '来这条街上15天', Module.Zero],
  [Counts.HangUpSystemPassSection, 10, 100, '往前闯10关', Module.HangUpSystem],
  [Counts.HangUpSystemPassSection, 30, 300, '往前闯30关', Module.HangUpSystem],
  [Counts.HighGashaponTimes, 20, 200, '去宠物店招募20次', Module.Gashapon],
  [Counts.HeroUpGradeTimes, 100, 200, '陪宠物练100级', Module.Hero],
  [Counts.HangUpSystemClickTimes, 3000, 200, '亲手揍怪兽3000下', Module.HangUpSystem],
  [Counts.ShopBuyTimes, 15, 200, '在黑市买15样东西', Module.Shop],
  [Counts.TouchGoldHand, 15, 200, '摸15次点金手', Module.TouchGoldHand],
  [Counts.ToyMakerEntryTimes, 30, 300, '抓30次玩具', Module.ToyMaker],
];

/**
 * `exp` is the total from the start of the season, so level 3 needs 300 points in all. The ten
 * challenges bring exactly 2000 together, just what level 20 asks: dropping one, or adding a
 * level, puts the last stop beyond what they give. A task code is the activity number times 1000
 * plus the place in CHALLENGES, so the order there fixes the codes. `target` holds two things,
 * first the goal and then the points.
 */
export const honorTables = [
  rowsOf(HonorOrderLevelLO, levels(HONOR_LEVELS).map(([rewards, paidRewards], index) => ({ level: index + 1, exp: (index + 1) * HONOR_STEP, rewards, paidRewards }))),
  rowsOf(ActivityTaskLO, CHALLENGES.map(([subType, goal, points, desc, jumpModule], index) => ({
    code: Activity.HonorOrderTask * 1000 + index + 1, activity: Activity.HonorOrderTask, subType, target: [goal, points], rewards: [item(heroSection, 20)], desc, jumpModule,
  }))),
];
