/*
 * Ties the number of an activity to the shape of its content, at compile time only: nothing here
 * checks the data when the game runs. `ActivityContents` is the table; `ContentOf` reads it from
 * code to shape, and `CodesOf` goes back from a shape to the codes that accept it. Most shapes are
 * tuples, in which the place of a value counts and its label is mere explanation. A new element
 * therefore belongs at the end, and slots such as `_unused` must stay, or what follows them
 * shifts.
 */
import type { RewardTriple } from '#client/config/RewardList';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { BountyConfig } from '#client/rules/bounties';
import type { CarnivalConfig } from '#client/rules/carnival';
import type { BoardConfig } from '#client/rules/events/board';
import type { CansConfig } from '#client/rules/events/cans';
import type { DumplingConfig } from '#client/rules/events/dumplings';
import type { LanternConfig } from '#client/rules/events/lanterns';
import type { RecruitConfig } from '#client/rules/events/recruits';
import type { WheelConfig } from '#client/rules/events/wheel';
import type { FlowerConfig } from '#client/rules/flowers';
import type { GroupBuyingConfig } from '#client/rules/groupBuying';
import type { LiveConfig } from '#client/rules/liveStream';
import type { MagpieConfig } from '#client/rules/magpie';
import type { FirstDaysGift, GoodsId, MilestoneGift, TriggerGift } from '#client/rules/offers';
import type { HonorPass, PassConfig, Stretch } from '#client/rules/passes';
import type { GuestRow, PopularConfig } from '#client/rules/presents';
import type { RaceConfig, Thresholds } from '#client/rules/races';
import type { SwapConfig } from '#client/rules/rune';
import type { GameOfJumps, GameOfScores } from '#client/rules/runs/eventRuns';
import type { SnowConfig } from '#client/rules/snowmen';
import type { StageConfig } from '#client/rules/stages';
import type { Condition } from '#client/rules/unlock';

/** A gift that one can have so many times. `goods`: its number at the till, 0 for one that costs nothing. */
export type LimitedGift = [
  gift: number,
  goods: GoodsId | 0,
  rewards: RewardTriple[],
  limit: number,
  _unused?: 0,
  title?: string,
  conditions?: Condition | null,
  byAd?: 0 | 1,
];
/** One that is paid in things of the game. */
export type PricedGift = [gift: number, rewards: RewardTriple[], costs: RewardTriple[], limit: number, title: string, _unused?: 0, shownLimit?: number];
/**
 * Unlike `LimitedGift`, the type has no separate 0 for a gift without a price.
 */
export type WishGift = [gift: number, goods: GoodsId, rewards: RewardTriple[], limit: number];
/** Rewards for so much money, in 元. */
export type RechargeTarget = [amount: number, rewards: RewardTriple[]];
/**
 * Counts days alone: no amount of money is named, as it is in `RechargeThanks`.
 */
export type RechargeDay = [code: number, days: number, rewards: RewardTriple[]];
/** The amount has been paid for so many days. */
export type RechargeThanks = [code: number, amount: number, day: number, rewards: RewardTriple[]];
/**
 * The target sits in a list of its own: for a target of 3 one writes `[3]` and reads
 * `errand[1][0]`. `BlessingTask` has the bare number instead.
 */
export type Errand = [code: number, target: [number], rewards: RewardTriple[], deed: Deed, title?: string];
/**
 * The day is written out, so a list of these needn't be complete or in order to be understood.
 */
export type DayOfRewards = [day: number, rewards: RewardTriple[]];
/**
 * Two fixed zeros keep their places, so `value` is at index 5.
 */
export type SpecialOfDay = [gift: number, goods: GoodsId, rewards: RewardTriple[], 0, 0, value: number];
export type BlessingBox = [code: number, rewards: RewardTriple[], tasks: number[]];
/**
 * `title` and `jump` are required here, while an `Errand` may lack its title and has no jump at
 * all.
 */
export type BlessingTask = [code: number, target: number, rewards: RewardTriple[], deed: Deed, title: string, jump: number];
/**
 * Only elements at the end can be left out. A card of the usual length with rewards at once is
 * thus `[goods, null, rewards]`, where null holds the place of `days`.
 */
export type CardOfDays = [
  goods: GoodsId,
  /** Null for the usual 30. */
  days?: number | null,
  atOnce?: RewardTriple[],
  daily?: RewardTriple[],
  seconds?: number,
  thousandths?: number,
  ruins?: number,
];
/**
 * Not the order of `CardOfDays`: `daily` comes last, at index 4, after `seconds` and
 * `thousandths`, whereas there it is at index 3. Code for one card can't read the other by index.
 */
export type CardForLife = [goods: GoodsId | 0, atOnce?: RewardTriple[], seconds?: number, thousandths?: number, daily?: RewardTriple[]];

/** `money`: what one needs for them, shown above the page. */
export type Errands = [cycles: number, errands: Errand[], money?: [type: number, code: number][]];
/**
 * The leading 0 takes index 0, so the boxes are at 1 and the tasks at 2.
 */
export type Blessing = [0, boxes: BlessingBox[], tasks: BlessingTask[]];
type WeekOfCard = [0, days: DayOfRewards[], goods: GoodsId];

/** What the content of an activity looks like: designers write it, the host pays by it, screens show it. */
export interface ActivityContents {
  [Activity.VipPrivilege]: [];
  /**
   * An object, not a tuple, and each part may be missing, so readers need a fallback at every
   * step.
   */
  [Activity.EnjoyPrivileges]: { t_const?: { vip_level: number }; t_event_reward?: { rewards?: RewardTriple[] }[] };

  [Activity.TimeLimitGift]: LimitedGift[];
  /**
   * Codes written as plain numbers are keys like the others, and `ContentOf<8006>` finds this
   * shape.
   */
  8006: LimitedGift[];
  9006: LimitedGift[];
  [Activity.LanternTimeLimitGift]: LimitedGift[];
  [Activity.TimeLimitGift7006]: LimitedGift[];
  [Activity.DiamondGifts]: PricedGift[];
  /**
   * One level deeper than `DiamondGifts`: a list of tabs, each with its own gifts and its name.
   */
  [Activity.DiamondGifts2]: [gifts: PricedGift[], tab: string][];
  [Activity.FestivalExchangeShop]: PricedGift[];
  3028: PricedGift[];
  [Activity.HalloweenExchangeShop]: PricedGift[];
  [Activity.LanternFestivalEnvoy]: PricedGift[];
  [Activity.LeftoverExchange]: PricedGift[];
  [Activity.WishGifts]: [gifts: WishGift[], targets: RechargeTarget[]];

  [Activity.RechargeTargetDay]: [0, days: RechargeDay[]];
  /**
   * The targets are wrapped once more, so they are at `content[0]`; `FirstRecharge` below is the
   * bare list.
   */
  [Activity.OpenServerRecharge]: [targets: RechargeTarget[]];
  [Activity.FirstRecharge]: RechargeThanks[];
  /**
   * The days carry no number: the first list of rewards belongs to the first day, and reordering
   * them changes who gets what when.
   */
  [Activity.Newfirstrecharge]: [goods: GoodsId, days: RewardTriple[][]];

  [Activity.NewRole]: FirstDaysGift[];
  [Activity.NewRole1016]: FirstDaysGift[];
  [Activity.LanternNewRole]: FirstDaysGift[];
  [Activity.NoRechargeGift]: FirstDaysGift[];
  [Activity.CareerGift]: FirstDaysGift[];
  [Activity.PassGift]: MilestoneGift[];
  [Activity.TriggerGifts]: TriggerGift[];
  [Activity.SmallGift]: SpecialOfDay[];
  [Activity.GroupBuying]: GroupBuyingConfig;

  [Activity.FlashCapsuleHigh]: Errands;
  [Activity.FlashCapsuleHigh7010]: Errands;
  [Activity.DailyCommonTask]: Errands;
  [Activity.DailyCommonTask2]: Errands;
  [Activity.LanternCommonTask]: Errands;
  [Activity.LanternDailyCommonTask]: Errands;
  [Activity.SdBlessing]: Blessing;
  [Activity.SevenDayCarnival]: CarnivalConfig;
  [Activity.SevenDayCarnival2]: CarnivalConfig;
  [Activity.ConsumerReward]: BountyConfig;
  [Activity.ConsumerReward2]: BountyConfig;

  [Activity.WeekCard]: WeekOfCard;
  [Activity.HalloweenWeekCard]: WeekOfCard;
  [Activity.MonthCard]: CardOfDays;
  [Activity.MonthCard1009]: CardOfDays;
  2009: CardOfDays;
  [Activity.FishingCard]: CardOfDays;
  [Activity.WholeLifeCard]: CardForLife;
  [Activity.WholeLifeCard1092]: CardForLife;

  /**
   * The stretches come bare, without the `PassConfig` that most other passes have around them.
   */
  [Activity.HangUpSystemWarOrder]: Stretch[];
  [Activity.ExperienceWarOrder]: PassConfig;
  [Activity.ExperienceWarOrder2]: PassConfig;
  [Activity.ExperienceWarOrder3]: PassConfig;
  [Activity.ModuleWarOrder]: PassConfig;
  [Activity.ChampionWarOrder]: PassConfig;
  [Activity.TrialBossOrder]: PassConfig;
  [Activity.HonorOrder]: HonorPass;
  /** They have a table of their own. */
  [Activity.HonorOrderTask]: [];

  [Activity.SevenLoginDay]: [0, days: DayOfRewards[]];
  [Activity.DailySignIn]: [0, days: DayOfRewards[]];
  /**
   * Again no day numbers, unlike `SevenLoginDay` above, so only the position tells the day.
   */
  [Activity.DailyLogin]: RewardTriple[][];
  [Activity.LanternDailyLogin]: RewardTriple[][];
  /** Its days have a table of their own. */
  [Activity.HundredDaysLogin]: [];

  [Activity.OverseasRecruit]: RecruitConfig;
  [Activity.Turntable]: WheelConfig;
  [Activity.NanGuaDeng]: CansConfig;
  [Activity.LanternPray]: LanternConfig;
  [Activity.TangYuanEating]: DumplingConfig;
  [Activity.Monopoly]: BoardConfig;
  [Activity.GluttonousSnake]: GameOfScores;
  [Activity.Activity6017]: GameOfScores;
  7017: GameOfScores;
  [Activity.UltimateJump]: GameOfJumps;
  [Activity.LanternExtremeBattle]: StageConfig;
  9027: StageConfig;

  [Activity.LiveRefreshShop]: LiveConfig;
  [Activity.IWD_IntimacyGift]: GuestRow[];
  /**
   * A list with one element: the rewards are at `content[0]`, not the content itself.
   */
  [Activity.SpringFestivalRedpacket]: [packet: RewardTriple[]];
  [Activity.ValentineSendFlowers]: PopularConfig;
  [Activity.BeachDiaoBao]: SnowConfig;
  [Activity.Replacement]: SwapConfig;
  [Activity.IWD_DogSendFlowers]: FlowerConfig;
  1356: FlowerConfig;
  2356: FlowerConfig;
  [Activity.NewMagpie]: MagpieConfig;

  [Activity.ResourceRanking]: RaceConfig;
  [Activity.ThanksgivingFeast]: RaceConfig;
  /** What brings the miles of the race that runs beside it. */
  [Activity.NationalExchange]: [energy: number];
  1025: [energy: number];
  [Activity.ActivityPreview]: [];
  [Activity.LimitTimeRanking]: Thresholds;

  /**
   * Each visit has its days in a list of one number, as an `Errand` has its target.
   */
  [Activity.GameCommunityTask]: [0, visits: [code: number, days: [number], rewards: RewardTriple[], deed: Deed][]];
  /**
   * Exactly one entry, with a fixed 0 between code and rewards, so the rewards are at
   * `content[0][2]`.
   */
  [Activity.UserNameRecharge]: [[code: number, 0, rewards: RewardTriple[]]];
  /**
   * Found by `id` within `t_rewards`, where the two shapes above go by position.
   */
  [Activity.GameCommunityTask2]: { t_rewards: { id: number; rewards: RewardTriple[] }[] };
}

/**
 * Grows with the interface: a code that is missing there gets `unknown` from `ContentOf`, and its
 * content can't be used without a check. `CodesOf` compares structure, not names, so an empty
 * tuple would also match the activities whose content is a plain list.
 */
export type ActivityCode = keyof ActivityContents;
/** The activities whose content looks so. */
export type CodesOf<Content> = { [Code in ActivityCode]: Content extends ActivityContents[Code] ? Code : never }[ActivityCode];
/** Events with a small game. */
export type GameCode = Activity.GluttonousSnake | Activity.Activity6017 | 7017 | Activity.UltimateJump;
/** What the activity with this code has written in its table; of any other number nobody knows. */
export type ContentOf<Code extends number> = Code extends ActivityCode ? ActivityContents[Code] : unknown;
