import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';

/** For a few days everybody runs for the same thing; each place gets something at the end. */
export type Race = {
  readonly code: number;
  readonly ranking: Ranking;
  /** Where its ranking has another one than the code. */
  readonly subType?: number;
  /** The letter that brings the prize. */
  readonly letter: Mail;
  /** What somebody whom nobody plays gets on a day, from the laziest to the keenest. */
  readonly daily: readonly [number, number];
  /** Its activity says how much one needs for a place. */
  readonly hasThreshold?: boolean;
  /** The guild sees who has got how much, though it doesn't race itself. */
  readonly hasShares?: boolean;
  /** What they get counts for their guilds, too. */
  readonly guilds?: { readonly ranking: Ranking; readonly letter: Mail };
};

const BY_ENERGY = {
  ranking: Ranking.RankingTypeActivity23Player,
  letter: Mail.EMailTypeRankingTypeActivity23Player,
  daily: [20, 200],
  guilds: { ranking: Ranking.RankingTypeActivity23Guild, letter: Mail.EMailTypeRankingTypeActivity23Guild },
} as const;

/** Several may belong to one activity. */
export const RACES: readonly Race[] = [
  { code: Activity.LimitTimeRanking, ranking: Ranking.RankingTypeRecruit7Day, letter: Mail.EMailTypeRecruit7Day, daily: [4, 110], hasThreshold: true },
  { code: Activity.LimitTimeRanking, ranking: Ranking.RankingTypeColour7Day, letter: Mail.EMailTypeColour7Day, daily: [100, 3000], hasThreshold: true },
  {
    code: Activity.BeachDiaoBao,
    ranking: Ranking.RankingTypeNewZoneBeachRank,
    subType: 0,
    letter: Mail.EMailTypeNewZoneBeachRebate,
    daily: [30, 260],
    hasShares: true,
  },
  { code: Activity.ResourceRanking, ...BY_ENERGY },
  { code: Activity.ThanksgivingFeast, ...BY_ENERGY },
];

/** Of its rankings and their prizes. */
export const subTypeOf = ({ code, subType = code }: Race): number => subType;

export const raceOf = (code: number, ranking: Ranking): Race => RACES.find((race) => race.code === code && race.ranking === ranking)!;
