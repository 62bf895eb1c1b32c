import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { HERO, INCOME, PACES } from '#content/tables/curves';
import { raceTrailer } from '#content/tables/activity/races';
import { ITEM } from '#content/tables/items/codes';
import { diamonds, gold, item } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const {
  EColorTypeGreen: Green, EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = Color;
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** A Monday, 0:00 on the server's clock; what runs in cycles counts from here. */
const FIRST_MONDAY = 1704038400;

const devote = (num: number): RewardTriple => [Entity.EEntityTypeMoney, Currency.EPropertyTypeDevote, num];

const constants: Record<string, unknown> = {
  BattleRound: 15,
  RobotPaces: PACES,
  HangUpSystemCD: MINUTE,
  Income: INCOME,
  HangUpAdTimes: [3, 10 * MINUTE],
  TouchGoldHandAdTimes: [5, 10 * MINUTE],
  ShopADRefreshCD: 10 * MINUTE,

  DefaultAvatar: ['head_summoner_1'],
  ChangeNameCost: [diamonds(200)],
  BindPhoneRewards: [diamonds(200), gold(50_000)],
  /** [colour, star] of the hero whose picture a player may wear. */
  HeroAvatarUnlock: [Green, Blue, Purple, Orange, Red].map((color) => [color, 1]),
  HeroAwakenStars: HERO.awakenStars,
  /** `rates`: [colour, how many chips of a hero who needs none any more become one `chip`]. */
  HeroChipReplacement: { chip: ITEM.anyHeroChip[4], rates: [[Green, 100], [Blue, 60], [Purple, 30], [Orange, 10], [Red, 2]] },
  HeroArtifactRollbackCosts: [diamonds(50)],
  HeroTransformResetCosts: [diamonds(50)],
  /** [times a day, seconds each] */
  HeroTransformAdTimes: [5, 30 * MINUTE],

  FriendPowerMax: 30,
  FriendRecoverPowerCD: 30 * MINUTE,
  FriendDisturbUsePower: 2,
  FriendClearHomeUsePower: 2,
  FriendRobCansPower: 5,
  FriendEnviromentHpMax: 100,
  FriendFreeRefreshInterval: 10 * MINUTE,
  FriendRefreshCosts: [diamonds(10)],
  FriendOpenCanAdTimes: [5, 5 * MINUTE],
  FriendCanRecordExpire: 7 * DAY,
  FriendCanRecordMaxCount: 100,
  FriendPetMailCount: 100,
  maxMailNum: 100,

  GuildCreateCosts: [diamonds(300)],
  GuildChangeNameCosts: [diamonds(200)],
  /** [contribution of a member's daily sign-in, experience of his guild] */
  GuildDevote: [100, 20],
  /** Free fights against the guild's boss on a day. */
  GuildTranscriptTimes: 2,
  /** [times a day, seconds in between] */
  GuildTranscriptAdTimes: [3, 10 * MINUTE],
  GuildNoticeWordCoutLimit: 100,
  QuitGuildTimeLimit: 12 * HOUR,
  GuildWarEnrollMemberNum: 10,
  GuildWarEnrollFightCapNum: 100_000,
  GuildWarEnrollActiveNum: 600,
  GuildWarWinRewards: [devote(600), diamonds(100)],
  GuildWarDrawRewards: [devote(400), diamonds(50)],
  GuildWarLoseRewards: [devote(300), diamonds(10)],
  GuildWarBreakRewards: [1, 2, 3].map((routes) => [devote(100 * routes)]),

  /** Keys of the tower: so many at most, and the seconds after which one comes back. */
  ChampionKeys: [10, 2 * HOUR],
  ServerArenaChallengeCosts: [item(ITEM.arenaTicket, 1)],
  SeasonArenaChallengeCosts: [item(ITEM.neighbourTicket, 1)],
  /** A season of 26 days and two days of rest, so that each begins on a Monday. */
  ServerQualifyingDt: [FIRST_MONDAY, 26, 2],

  FishingMaxPower: 30,
  FishingRecoveryCD: 10 * MINUTE,
  FishingNormalBait: ITEM.baits[0],
  FishingBoxCapacity: 60,
  FishingRefreshAttrCost: [item(ITEM.soap, 1)],
  FishingHostUnlockCost: 50,
  FishingRefreshDailyTaskCost: [diamonds(20)],

  HundredDaysLoginLimit: 35,
  CommunityWelfare: [[diamonds(100), item(ITEM.gashaponTicket, 2), gold(20_000)], [diamonds(100), item(ITEM.heroSection, 50)]],
  // Each week: together less than ten diamonds a day.
  CommunityWelfareReward3: [diamonds(20), gold(20_000), item(ITEM.gashaponTicket, 1)],
  ForumCodeRewards: [diamonds(20), gold(20_000), item(ITEM.quickIncome, 1)],
  ActivityTrailer: raceTrailer,
  /** Icon, caption, and the animation and target of the pop-up; without animation nothing pops up. */
  HolidayEntrance: ['common_icon_cjfd', '节日庆典', 'ui_huache', Activity.TimeLimitGift7006],
  HolidayEntrance2: ['entrance_summer', '夏日祭典', '', 0],
  HolidayEntrance3: ['entrance_harvest', '丰收集市', '', 0],
  HolidayEntrance4: ['entrance_winter', '冰雪晚会', '', 0],
};

/** As help pages name them. */
export const constantOf = <T = number>(name: string): T => constants[name] as T;

export const namedConstants = rowsOf(
  ConstLO,
  Object.entries(constants).map(([name, value]) => ({ name, constValue: JSON.stringify(value) })),
);
