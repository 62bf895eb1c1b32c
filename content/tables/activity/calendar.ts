import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Dates } from '#client/rules/activityDates';

/** A Monday: all rounds begin here. */
const START = Date.parse('2026-01-05T00:00:00Z');
const DAY_MS = 86_400_000;

/** In a week of a round that has so many of them; the first one is 1. */
function inWeek(week: number, weeks = 4, { weekday = 1, days = 7 } = {}): Dates {
  const first = new Date(START + ((week - 1) * 7 + weekday - 1) * DAY_MS);
  return { from: 'date', date: first.toISOString().slice(0, 10), days, every: weeks * 7 };
}

// Something is always about to begin or to end: four weeks, over and over.

/** Between Monday's large event and Friday's race begins what nobody has met for a month. */
const FROM_THURSDAY = { weekday: 4 };
/** Floats roll through the town. */
export const STREET_FESTIVAL = inWeek(1, 4, FROM_THURSDAY);
export const BOUNTY_WEEK = inWeek(2, 4, FROM_THURSDAY);
export const MARKET_WEEK = inWeek(3, 4, FROM_THURSDAY);
export const TICKET_WEEK = inWeek(4, 4, FROM_THURSDAY);
/** Lanterns float on the river. */
export const LANTERN_FESTIVAL = inWeek(4);

/** They take turns. */
export const BLESSING_WEEK = inWeek(1, 2);
export const ERRAND_WEEK = inWeek(2, 2);

/** Specials and group buying, and what pays for spending. */
export const BARGAIN_WEEK = inWeek(2, 2);
export const GROUP_WEEK = inWeek(1, 2);

/** The one that everybody talks about, and the exchange that takes its money. */
const LARGE: readonly number[][] = [
  [Activity.Monopoly, Activity.FestivalExchangeShop],
  [Activity.Turntable, Activity.Act3028],
  [Activity.NanGuaDeng, Activity.HalloweenExchangeShop],
  [
    Activity.LanternPray, Activity.LanternFestivalEnvoy, Activity.TangYuanEating, Activity.Activity6017, Activity.LanternExtremeBattle,
    Activity.LanternDailyCommonTask, Activity.LanternCommonTask, Activity.LanternDailyLogin, Activity.LanternNewRole,
  ],
];

/** Beside it something small to play with. The festival has toys of its own. */
const TOYS: readonly number[][] = [
  [Activity.IWD_DogSendFlowers, 1356], [Activity.UltimateJump], [Activity.NewMagpie], [],
  [Activity.BeachDiaoBao], [7017], [Activity.SpringFestivalRedpacket, Activity.ValentineSendFlowers, Activity.IWD_IntimacyGift], [],
  [Activity.GluttonousSnake], [2356], [9027], [],
];

/** From Friday to Sunday. */
const RACES: readonly number[][] = [[Activity.ThanksgivingFeast], [Activity.ResourceRanking], [Activity.LimitTimeRanking]];
export const RACE_DAYS = { weekday: 5, days: 3 };

const inTurn = (weeks: readonly number[][], days = {}): [code: number, dates: Dates][] =>
  weeks.flatMap((codes, index) => codes.map((code): [code: number, dates: Dates] => [code, inWeek(index + 1, weeks.length, days)]));

/** When each event is on: a row of such an activity needs no `dates`. */
export const EVENTS: ReadonlyMap<number, Dates> = new Map<number, Dates>([
  ...inTurn(LARGE),
  ...inTurn(TOYS),
  ...inTurn(RACES, RACE_DAYS),
  [Activity.LiveRefreshShop, inWeek(1, 1, { weekday: 3, days: 2 })],
  [Activity.Replacement, inWeek(2)],
]);

/** Newcomers have enough to see: events open to them after this section. */
export const EVENTS_FROM = 30;
