import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';

/** What a ranking asks of those who want a place in it. */
export type Thresholds = readonly (readonly [ranking: Ranking, least: number])[];

export const thresholdOf = (thresholds: Thresholds, ranking: Ranking): number | undefined => thresholds.find(([type]) => type === ranking)?.[1];

/** Somebody on the road; `rank` is 0 for whom hasn't set off yet. */
export type Racer = { rank: number; score: number; info: Partial<BaseInfo_GameDef_S2C> };
/** How the player stands in a race that runs on energy: the leaders and his neighbours, the first one first. */
export type RaceData = { own: Racer; racers: Racer[]; honour: number; guildRank: number };
/** The activity that holds the energy of a race comes after so many codes. */
export const COMPANION = 2;
/** What one energy brings. */
export type RaceConfig = readonly [miles: number];

/** So many energies bring the player past the next one. */
export const energyToPass = ([miles]: RaceConfig, own: number, ahead: number): number => Math.floor((ahead - own) / miles) + 1;

/** Who has helped a guild how much: what `GetCommonDetailInfo` tells of a race. */
export type GuildShares = { name: string; rank: number; members: { score: number; info: Partial<BaseInfo_GameDef_S2C> }[] };
