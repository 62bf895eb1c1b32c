/*
 * Turns short lists of prizes into the reward rows of the rankings. `prizes` pairs each band of
 * places with the diamonds and gold hours at the same index, and `ofRace` does so for the players
 * and guilds of an activity. Ids are counted over the finished list, so a ranking put in the
 * middle shifts the ids of the rows behind it.
 */
import { RankingRewardLO } from '#client/config/lo/RankingRewardLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { goldBags } from '#content/tables/income';
import { diamonds } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Both ends belong to the band, and place 1 is the best.
 */
type Band = [from: number, to: number];

/**
 * Closes the last band, which has to take in the whole rest of the field. Place 10000 would lie in
 * no band.
 */
const LAST = 9999;
/**
 * Bands follow each other without a gap or an overlap. Place 30 falls into [11, 50], index 4,
 * which for `RankingTypeServerArenaPeak` means 150 diamonds and 8 hours of gold.
 */
const BANDS: Band[] = [[1, 1], [2, 2], [3, 3], [4, 10], [11, 50], [51, 200], [201, LAST]];

/** A zone of the guild war has some twenty guilds at most. */
const OF_GUILDS: Band[] = [[1, 1], [2, 2], [3, 3], [4, 6], [7, LAST]];

/** For each band so many diamonds, and gold for so many hours. */
const prizes = (ranking: Ranking, diamondsOf: number[], hours: number[], bands = BANDS, subType = 0) =>
  bands.map(([rankUpper, rankLower], index) => {
    // The `!` silences the compiler about lists that are too short: they need seven entries for
    // `BANDS` and five for `OF_GUILDS`.
    const rewards: RewardTriple[] = [diamonds(diamondsOf[index]!), ...goldBags(hours[index]!)];
    return { ranking, subType, rankUpper, rankLower, rewards };
  });

/**
 * Activities share the same two rankings, so their code goes in as `subType` to tell the rows of
 * one race from those of another.
 */
const ofRace = (code: Activity): ReturnType<typeof prizes> => [
  ...prizes(Ranking.RankingTypeActivity23Player, [70, 60, 52, 44, 34, 22, 12], [8, 7, 6, 5, 4, 2, 1], BANDS, code),
  ...prizes(Ranking.RankingTypeActivity23Guild, [34, 30, 26, 20, 12], [4, 3, 3, 2, 1], OF_GUILDS, code),
];

/** What the places of rankings get. In the middle of the field it is what `INCOME` leaves for them beside the fights. */
export const rankRewards = rowsOf(RankingRewardLO, [
  ...prizes(Ranking.RankingTypeSeasonArenaDaily, [10, 9, 9, 8, 7, 6, 4], [1, 1, 1, 1, 0, 0, 0]),
  ...prizes(Ranking.RankingTypeSeasonArenaWeek, [60, 57, 54, 49, 44, 36, 23], [4, 4, 4, 3, 3, 2, 1]),
  ...prizes(Ranking.RankingTypeServerArena, [68, 66, 64, 62, 60, 58, 39], [4, 4, 4, 4, 4, 3, 2]),
  ...prizes(Ranking.RankingTypeServerArenaPeak, [240, 215, 195, 170, 150, 130, 110], [12, 11, 10, 9, 8, 7, 6]),
  ...prizes(Ranking.RankingTypeGuildWarScore, [60, 50, 40, 25, 15], [6, 5, 4, 2, 1], OF_GUILDS),
  ...prizes(Ranking.RankingTypeGuildWarScorePeak, [120, 100, 90, 60, 40], [12, 10, 8, 5, 3], OF_GUILDS),
  ...prizes(Ranking.RankingTypeGuildWarPlayer, [100, 80, 70, 50, 30, 20, 10], [4, 3, 3, 2, 1, 1, 0]),
  ...prizes(Ranking.RankingTypeGuildWarPlayerPeak, [200, 160, 140, 100, 60, 40, 20], [8, 6, 6, 4, 2, 2, 1]),
  // About three kings fall in a week.
  ...prizes(Ranking.RankingTypePlayerServerBossHurt, [9, 8, 8, 7, 6, 5, 4], [2, 2, 2, 1, 1, 1, 1]),
  ...prizes(Ranking.RankingTypeGuildServerBossHurt, [6, 5, 5, 4, 3, 3, 2], [1, 1, 1, 0, 0, 0, 0]),
  ...prizes(Ranking.RankingTypeNewZoneBeachRank, [70, 60, 52, 44, 34, 22, 12], [8, 7, 6, 5, 4, 2, 1]),
  ...ofRace(Activity.ResourceRanking),
  ...ofRace(Activity.ThanksgivingFeast),
  ...[Ranking.RankingTypeRecruit7Day, Ranking.RankingTypeColour7Day].flatMap((ranking) =>
    prizes(ranking, [60, 52, 45, 38, 27, 20, 12], [6, 5, 4, 3, 2, 1, 1], BANDS, Activity.LimitTimeRanking)),
].map((row, index) => ({ id: index + 1, ...row })));
