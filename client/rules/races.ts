import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** What a ranking asks of those who want a place in it. */
export type Thresholds = readonly (readonly [ranking: Ranking, least: number])[];

export const thresholdOf = (thresholds: Thresholds, ranking: Ranking): number | undefined => thresholds.find(([type]) => type === ranking)?.[1];

/** Somebody on the road; `rank` is 0 for whom hasn't set off yet. */
export type Racer = { rank: number; score: number; info: BaseInfo_GameDef_S2C };
/** How the player stands in a race that runs on energy: the leaders and his neighbours, the first one first. */
export type RaceData = { own: Racer; racers: Racer[]; honour: number; guildRank: number };
/** The activities that hold the energy of a race. */
export const HOLDERS = { [Activity.ResourceRanking]: Activity.NationalExchange, [Activity.ThanksgivingFeast]: 1025 } as const;
export type RaceCode = keyof typeof HOLDERS;
/** What one energy brings. */
export type RaceConfig = readonly [miles: number];

/** So many energies bring the player past the next one. */
export const energyToPass = ([miles]: RaceConfig, own: number, ahead: number): number => Math.floor((ahead - own) / miles) + 1;

/** Who has helped a guild how much: what `GetCommonDetailInfo` tells of a race. */
export type GuildShares = { name: string; rank: number; members: { score: number; info: Partial<BaseInfo_GameDef_S2C> }[] };

/** What is announced: from when on, how many days each, a delay in days, one unused, and each kind with its picture and prizes. */
export type Trailer = readonly [
  anchor: number,
  days: number,
  shift: number,
  _unused: unknown,
  kinds: readonly (readonly [picture: string, rewards: RewardTriple[]])[],
];

/** The kind that is announced so many days from now, and when its time is over: then it begins itself. */
export function announced([anchor, period, shift, , kinds]: Trailer, now: number, days = 0): { kind: number; until: number } {
  const day = Math.floor((now - anchor) / DAY_SECONDS) + days + (period - shift);
  const turn = Math.floor(day / period);
  const kind = (turn % kinds.length) - 1;
  return { kind: kind < 0 ? 2 : kind, until: anchor + ((turn + 1) * period - (period - shift)) * DAY_SECONDS };
}
