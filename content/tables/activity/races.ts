/*
 * Makes the rows of the races, of the companions that hold their energy, and of the preview,
 * together with the trailer of first prizes. A race is written out once, and `energy` borrows its
 * title and icon for the companion while taking the dates from the calendar. The prizes are looked
 * up in the ranking rewards, so they follow that table. All of this happens on import, so EVENTS
 * and `rankRewards` must be filled by then.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { Dates } from '#client/rules/activityDates';
import { HOLDERS, type RaceCode, type RaceConfig, type Thresholds, type Trailer } from '#client/rules/races';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { earning, ENTRANCE, type ActivityRows } from '#content/tables/activity/activity';
import { EVENTS, EVENTS_FROM } from '#content/tables/activity/calendar';
import { ITEM } from '#content/tables/items/codes';
import { rankRewards } from '#content/tables/modes/ranking';
import type { RowOf } from '#client/config/Table';
import type { RewardTriple } from '#client/config/RewardList';
import type { RankingRewardLO } from '#client/config/lo/RankingRewardLO';
import { item } from '#content/tables/values';

/**
 * One array serves as the content of both races and as the number in their help, so 10 becomes
 * another number in all four places at once.
 */
const MILES: RaceConfig = [10];
/**
 * Pairs of a ranking and the score that gets one onto its list: 50 for recruiting, 2000 for the
 * other.
 */
const LEAST: Thresholds = [[Ranking.RankingTypeRecruit7Day, 50], [Ranking.RankingTypeColour7Day, 2000]];
/**
 * By position: the first energy drives the carts, the second heats the ovens. Each is used in the
 * `earns` of its race and in the content of its companion.
 */
const [pepper, wood] = ITEM.energies as [number, number];

/** A race has a companion that holds what it runs on; nobody enters that. */
const energy = (code: RaceCode, { title, icon }: ActivityRows, num: number): ActivityRows =>
  ({ code: HOLDERS[code], title, icon, dates: EVENTS.get(code)!, after: EVENTS_FROM, content: [num] });

/**
 * Stands in `raceRows` twice, as a row and as the pattern for its companion, which takes over a
 * new title or icon by itself.
 */
const carts: ActivityRows = {
  code: Activity.ResourceRanking, title: '环城大赛', banner: '吃辣椒，喷火，超车', icon: 'chequered-flag', rider: 'hero_40', entrance: ENTRANCE.cycle, priority: 60, content: MILES,
  earns: [
    earning(Deed.MixTask, 10, item(pepper, 1), 10, '每得{0}点日活跃', '根辣椒'),
    earning(Deed.HangUpSystemPassSection, 1, item(pepper, 1), 5, '每往前闯{0}关', '根辣椒'),
    earning(Deed.ArenaChallengeTimes, 1, item(pepper, 1), 5, '每去竞技场打{0}场', '根辣椒'),
  ],
  help: {
    环城大赛: [`吃一根喷火辣椒，车就往前冲${MILES[0]}里。跑得最远的排在最前面。`],
    联盟: ['每个人跑的路，也都算进联盟的荣耀。联盟名次越高，每个出过力的人分得越多。'],
    冲线: ['星期天半夜收旗，奖励按名次寄到信箱。没吃完的辣椒留到下一次。'],
  },
};
/**
 * The help counts chickens with the same MILES that moves the carts: one bundle of wood makes 10.
 */
const ovens: ActivityRows = {
  code: Activity.ThanksgivingFeast, title: '宝箱派对', banner: '开箱子，捡柴火，烤全镇的鸡', icon: 'poultry-leg', rider: 'hero_24', entrance: ENTRANCE.cycle, priority: 60, content: MILES,
  earns: [
    earning(Deed.CrystalTowerGrade, 50, item(wood, 1), 15, '每开出{0}点宝箱积分', '捆柴火'),
    earning(Deed.MixTask, 20, item(wood, 1), 5, '每得{0}点日活跃', '捆柴火'),
  ],
  help: {
    宝箱派对: [`往炉子里添一捆果木柴，就多烤出${MILES[0]}只鸡。烤得最多的排在最前面。`],
    联盟: ['每个人烤的鸡，也都算进联盟的荣耀。联盟名次越高，每个出过力的人分得越多。'],
    收炉: ['星期天半夜熄火，奖励按名次寄到信箱。没烧完的柴火留到下一次。'],
  },
};

/** What the winner of a race gets. */
const firstPrize = (race: number): RewardTriple[] =>
  (rankRewards.rows as RowOf<typeof RankingRewardLO>[]).find(({ subType, rankUpper }) => subType === race && rankUpper === 1)!.rewards as RewardTriple[];

/** From the beginning of each race on the next one is announced. */
const [FIRST, WEEK] = [Activity.ThanksgivingFeast, 7];
/**
 * The cast claims that this event starts on a fixed date. With another kind of dates `date` would
 * be undefined and the start below NaN; with no entry at all, the next statement would throw on
 * import.
 */
const firstRace = EVENTS.get(FIRST) as Extract<Dates, { from: 'date' }>;
/**
 * Midnight is taken at +08:00, so the result doesn't depend on the time zone of the machine.
 * `Date.parse` gives milliseconds, hence the division before whole days in seconds are taken off:
 * a first race on the 15th puts the start at midnight on the 8th. The prizes begin with FIRST, the
 * race whose date is used.
 */
export const raceTrailer: Trailer = [
  Date.parse(`${firstRace.date}T00:00:00+08:00`) / 1000 - WEEK * DAY_SECONDS, WEEK, 0, 0,
  [['baoxiang', firstPrize(FIRST)], ['jingsu', firstPrize(Activity.ResourceRanking)], ['zhaomu', firstPrize(Activity.LimitTimeRanking)]],
];

/**
 * Code, row and energy are handed to `energy` separately, and the compiler wouldn't notice if
 * those of two races were crossed.
 */
export const raceRows: ActivityRows[] = [
  carts, energy(Activity.ResourceRanking, carts, pepper), ovens, energy(Activity.ThanksgivingFeast, ovens, wood),
  { code: Activity.ActivityPreview, title: '好戏预告', banner: '海报还没干', icon: 'artist-palette', rider: 'hero_30', entrance: ENTRANCE.cycle, priority: 20, after: EVENTS_FROM, content: [] },
  {
    code: Activity.LimitTimeRanking, title: '限时冲榜', banner: '谁招得最多，谁站得最高', icon: 'stopwatch', rider: 'hero_36', entrance: ENTRANCE.cycle, priority: 60, content: LEAST,
    help: {
      冲榜: ['活动开始以后，每次招募、每份宝箱积分都算数。', '招募和宝箱各有一张榜，够到栏杆才能上榜。'],
      截止: ['星期天半夜收榜，奖励按名次寄到信箱。'],
    },
  },
];
