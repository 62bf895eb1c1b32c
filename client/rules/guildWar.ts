import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** The routes from above to below; lists hold them in this order. */
export const ROUTES = [1, 2, 3] as const;
export const ROUNDS = 7;
/** The duels of the fullest route must fit into an evening. */
export const MOST_ON_ROUTE = 12;

/** A week from Monday on; a short one, for tests, lasts some minutes. */
export type WarSeason = { readonly begins: number; readonly isShort: boolean };
export type GuildWarRoundPhaseTimeInfo = { readonly roundNum: number };
export type GuildWarPhaseInfo = GuildWarRoundPhaseTimeInfo & { readonly status: Status; readonly startDt: number; readonly endDt: number };

const at = (hour: number, minute = 0): number => (hour * 60 + minute) * 60;
/** The phases of a round by the time of its day. The first day begins with those that a season has once. */
const EVENING: [Status, number][] = [
  [Status.GuildMatch, at(6, 30)],
  [Status.Adjust, at(7)],
  [Status.LockTeam, at(19, 30)],
  [Status.Battle, at(20)],
  [Status.Account, at(20, 10)],
  [Status.Relax, at(20, 15)],
];
const OPENING: [Status, number][] = [[Status.Close, 0], [Status.ZoneMatch, at(6)]];
/** Later rounds are drawn on the evening before: who comes for the battle can stay and enrol for the next one. */
const EVENING_BEFORE: { [status in Status]?: number } = { [Status.GuildMatch]: at(20, 20) - DAY_SECONDS, [Status.Adjust]: at(20, 22) - DAY_SECONDS };
/** In seconds. Screens look 10 s ahead for the next phase. */
const SHORT = {
  [Status.Close]: 12,
  [Status.ZoneMatch]: 12,
  [Status.GuildMatch]: 20,
  [Status.Adjust]: 30,
  [Status.LockTeam]: 12,
  [Status.Battle]: 100,
  [Status.Account]: 12,
  [Status.Relax]: 12,
};

const rounds = Array.from({ length: ROUNDS }, (_, index) => index + 1);

/** Screens ask for them many times a second. */
let latest: { season: WarSeason; phases: readonly GuildWarPhaseInfo[] } | null = null;

/** Those of a whole season, without gaps. */
export function seasonPhases({ begins, isShort }: WarSeason): readonly GuildWarPhaseInfo[] {
  if (latest?.season.begins !== begins || latest.season.isShort !== isShort) latest = { season: { begins, isShort }, phases: phasesFrom(begins, isShort) };
  return latest.phases;
}

function phasesFrom(begins: number, isShort: boolean): GuildWarPhaseInfo[] {
  const order = [...OPENING.map((phase) => [...phase, 1] as const), ...rounds.flatMap((round) => EVENING.map((phase) => [...phase, round] as const))];
  let next = begins;
  const starts = order.map(([status, time, round]) => {
    if (!isShort) return begins + (round - 1) * DAY_SECONDS + ((round > 1 && EVENING_BEFORE[status]) || time);
    next += SHORT[status];
    return next - SHORT[status];
  });
  const end = isShort ? next : begins + ROUNDS * DAY_SECONDS;
  return order.map(([status, , roundNum], index) => ({ status, startDt: starts[index]!, endDt: starts[index + 1] ?? end, roundNum }));
}

/** The phase that holds a moment, also in one of the seasons to come. */
export function phaseAt(season: WarSeason, time: number): GuildWarPhaseInfo {
  const phases = seasonPhases(season);
  const length = phases.at(-1)!.endDt - season.begins;
  const begins = season.begins + Math.floor((time - season.begins) / length) * length;
  const moved = begins === season.begins ? phases : seasonPhases({ ...season, begins });
  return moved.findLast(({ startDt }) => startDt <= time)!;
}

/** In seconds: after the evening has begun, and between the duels of a route. */
const FIRST_DUEL = { calm: 60, short: 16 };
const DUELS_APART = { calm: 8, short: 3 };
/** So long before its first duel and after its last a route is a battlefield. */
const AROUND = 3;

/** When the duels of a route are seen, from 0 on. */
export function duelTime({ isShort }: WarSeason, battle: GuildWarPhaseInfo, index: number): number {
  const pace = isShort ? 'short' : 'calm';
  return battle.startDt + FIRST_DUEL[pace] + index * DUELS_APART[pace];
}

/** When a route is fought over. Where nobody met anybody, it's decided when the others begin. */
export function fightingSpan(season: WarSeason, battle: GuildWarPhaseInfo, duels: readonly { readonly battleDt: number }[]): { from: number; to: number } {
  const first = duels[0]?.battleDt ?? duelTime(season, battle, 0);
  return { from: first - AROUND, to: (duels.at(-1)?.battleDt ?? first) + AROUND };
}

/** From the other side. */
export const turned = (
  result: Result,
): Result => (result === Result.EBattleResultWin ? Result.EBattleResultLose : result === Result.EBattleResultLose ? Result.EBattleResultWin : result);

export const resultOf = (
  own: number,
  other: number,
): Result => (own > other ? Result.EBattleResultWin : own < other ? Result.EBattleResultLose : Result.EBattleResultDraw);

const POINTS = { [Result.EBattleResultWin]: 3, [Result.EBattleResultDraw]: 1, [Result.EBattleResultLose]: 0 };
/** What an evening brings a guild: each route counts, too. */
export const warPoints = (result: Result, routes: number): number => POINTS[result] + routes;

/** Task points of all members for each bolt of lightning. */
export const ACTIVITY_OF_BOLT = 300;
