/*
 * Carries rankings between client and server. A request names a ranking by `rankType` and
 * `subType`, and the answer brings `err` and perhaps a `RankList_Ranking_S2C`, which holds one
 * record for each place and the asker's own apart from them. The plain and the team request are
 * built from the same two field records, so their shapes can't drift apart. A third message
 * combines both halves, the name of the ranking and its list, for a ranking that comes without a
 * request.
 */
import { int64, list, Message, optional, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, GuildBaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/**
 * The numbers are what `rankType` carries, so each is written out and must stay as it is. They
 * have gaps, such as 7, 8, 23 and 33, so a loop from the lowest to the highest meets numbers
 * without a member. The field itself is a plain `uint32` and doesn't hold callers to this enum.
 */
export enum RankingType_Ranking_Enum {
  Zero = 0,
  RankingTypeArena = 1,
  RankingTypeFightCap = 2,
  RankingTypeLevel = 3,
  RankingTypeGuild = 4,
  RankingTypeGuildBoss = 5,
  RankingTypeGuildLevel = 6,
  RankingTypeGuildServerBossHurt = 9,
  RankingTypePlayerServerBossHurt = 10,
  RankingTypeTeamArena = 11,
  RankingTypeZoneFightCap = 12,
  RankingTypeZoneExpeditionRobot = 13,
  RankingTypeChampion = 14,
  RankingTypeTeamExpedition = 15,
  RankingTypeFightCapActivity = 16,
  RankingTypeGuildTranscript = 17,
  RankingTypeGuildWarScore = 18,
  RankingTypeGuildWarScorePeak = 19,
  RankingTypeHeroChallenge = 20,
  RankingTypeActivityZoneConsumeRank = 21,
  RankingTypeSingleTeamArena = 22,
  /**
   * The peak ranking comes first here, 24 before 25, while among the scores it comes second, 19
   * after 18. One can't be computed from the other by a fixed step.
   */
  RankingTypeGuildWarPlayerPeak = 24,
  RankingTypeGuildWarPlayer = 25,
  RankingTypeChessGrade = 26,
  RankingTypeTeamArenaMatch = 27,
  RankingTypeTeamArenaEliminate = 28,
  RankingTypeTeamArenaEliminateSingle = 29,
  RankingTypeActivityZoneDevoteGoodsRank = 30,
  RankingTypeActivityNewZoneConsumeRank = 31,
  RankingTypeAbyssLair = 32,
  RankingTypeActivityNewZoneDragonBoatGradeRank = 34,
  RankingTypeActivityNewZoneConsumeRank1 = 35,
  RankingTypeActivityZoneFishing = 36,
  RankingTypeActivityStormWarPlayer = 37,
  RankingTypeActivityStormWarGuild = 38,
  RankingTypeActivityStormWarTopThree = 39,
  RankingTypeTribeBattlePlayer = 40,
  RankingTypeTribeBattleGuild = 41,
  RankingTypeManorPlayer = 42,
  RankingTypeManorGuild = 43,
  RankingTypeActivityRechargeRank = 44,
  RankingTypeHeroSpirit = 45,
  RankingTypePeakWarFreedom = 46,
  RankingTypePeakWarHighLadder = 47,
  RankingTypePeakWarLevelFightCap = 48,
  RankingTypeNewZoneActivityQuora = 49,
  RankingTypeNewZoneActivityNationalDayJiu = 51,
  RankingTypeBeastZonePlayer = 52,
  RankingTypeBeastZoneGuild = 53,
  RankingTypeHorseRacingFirst = 54,
  RankingTypeHorseRacingSecond = 55,
  RankingTypeHangUp = 56,
  RankingTypeGuildBattleTermGuildScore = 57,
  RankingTypeGuildBattleBoss = 58,
  RankingTypeTeamArenaMatch1 = 61,
  RankingTypeTeamArenaMatch2 = 62,
  RankingTypeTeamArenaEliminate1 = 63,
  RankingTypeTeamArenaEliminate2 = 64,
  /**
   * Player and guild alternate here: players have 65 and 67, guilds 66 and 68. The arena and manor
   * variants stand side by side instead, such as 61 and 62.
   */
  RankingTypeActivityStormWarPlayer1 = 65,
  RankingTypeActivityStormWarGuild1 = 66,
  RankingTypeActivityStormWarPlayer2 = 67,
  RankingTypeActivityStormWarGuild2 = 68,
  RankingTypeManorPlayerSecTwo = 69,
  RankingTypeManorPlayerSecThree = 70,
  RankingTypeManorGuildSecTwo = 71,
  RankingTypeManorGuildSecThree = 72,
  RankingTypeGuildBattlePlayerRank = 75,
  RankingTypeManorSeason = 76,
  RankingTypeGuildDefencePlayerStage = 83,
  RankingTypeWildBoss = 84,
  RankingTypeWildBoss1 = 85,
  RankingTypeWildBoss2 = 86,
  RankingTypeWildBoss3 = 87,
  RankingTypeWildBoss4 = 88,
  RankingTypeManorSingleServerGuild = 89,
  RankingTypeManorSingleServerSeason = 90,
  RankingTypeGuildBattleSingleTermGuildScore = 91,
  RankingTypeGuildBattleDailyGuildScore = 92,
  RankingTypeGuildBattleSingleDailyGuildScore = 93,
  RankingTypeActivityStormWarPlayerSingle = 94,
  RankingTypeActivityStormWarGuildWeekSingle = 95,
  RankingTypePetChallenge = 99,
  RankingTypeFairArena = 100,
  RankingTypeNewZoneBeachRank = 101,
  RankingTypeRaceTowerTotalLayer = 102,
  RankingTypePetChallengeSingle = 103,
  RankingTypePetFightCap = 104,
  RankingTypeNewZoneRealSF2020Rank = 105,
  RankingTypeNewZoneRealSF2020NianShouRank = 106,
  RankingTypeEliteArena = 107,
  RankingTypeSeasonArenaDaily = 109,
  RankingTypeSeasonArenaWeek = 110,
  RankingTypeTrialBossHurt = 120,
  RankingTypeHangUpSection = 121,
  RankingTypeCanyon = 122,
  RankingTypeActivity23Guild = 123,
  RankingTypeActivity23Player = 124,
  RankingTypeServerArena = 125,
  RankingTypeServerArenaPeak = 126,
  RankingTypeServerQualifying = 127,
  RankingTypeValentineSendFlowers = 128,
  RankingTypeRecruit7Day = 129,
  RankingTypeColour7Day = 130,
}

/** Ranks of activities pass the activity code instead. */
export enum RankingSubType_Ranking_Enum {
  Zero = 0,
}

/** One place of a ranking: a player's or a guild's. */
export class Rank_Ranking_S2C extends Message({
  /** 1 is the best, 0 is for who has none. */
  rank: uint32,
  /** What the ranking goes by: section, fight power, score. */
  key: int64,
  playerBaseInfo: optional(() => BaseInfo_GameDef_S2C),
  guildBaseInfo: optional(() => GuildBaseInfo_GameDef_S2C),
  /** What only some rankings tell, such as who rises. */
  additionInfo: string,
}) {}
/**
 * `selfRank` can be missing, or be there with rank 0, so check both before showing a place.
 */
export class RankList_Ranking_S2C extends Message({
  /** The best first. */
  ranks: list(() => Rank_Ranking_S2C),
  /** The player's own, or his guild's. */
  selfRank: optional(() => Rank_Ranking_S2C),
}) {}

/** `subType`: `RankingSubType_Ranking_Enum`, or the code of an activity. */
const ranking = { rankType: uint32, subType: uint32 };
/** Without a `list` the server keeps no such ranking. */
const ranked = { err: uint32, list: optional(() => RankList_Ranking_S2C) };

/**
 * `ranking` also goes into the team request and `CommonRankP_Ranking_S2C`; a field added to it
 * changes all three.
 */
export class GetCommonRank_Ranking_C2S extends Message(ranking) {}
/**
 * The answer doesn't repeat `rankType` or `subType`, so whoever asked must remember which ranking
 * the list belongs to.
 */
export class GetCommonRankR_Ranking_S2C extends Message(ranked) {}
export class GetTeamCommonRank_Ranking_C2S extends Message(ranking) {}
export class GetTeamCommonRankR_Ranking_S2C extends Message(ranked) {}
/**
 * Nobody has to have asked for this one, so it names its ranking itself, and its `list` isn't
 * optional as it is in the answers.
 */
export class CommonRankP_Ranking_S2C extends Message({ ...ranking, list: () => RankList_Ranking_S2C }) {}

/** What becomes of a guild at the end of the war, as its place tells in `additionInfo`. */
