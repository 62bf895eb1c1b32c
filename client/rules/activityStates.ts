import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { CardData } from '#client/rules/cards';
import type { BoardData } from '#client/rules/events/board';
import type { CansTold } from '#client/rules/events/cans';
import type { DumplingTold } from '#client/rules/events/dumplings';
import type { LanternTold } from '#client/rules/events/lanterns';
import type { FlowerData } from '#client/rules/flowers';
import type { LiveData } from '#client/rules/liveStream';
import type { MagpieData } from '#client/rules/magpie';
import type { GiftType, Triggered } from '#client/rules/offers';
import type { PassData } from '#client/rules/passes';
import type { Intimacy, PopularData } from '#client/rules/presents';
import type { RaceData } from '#client/rules/races';
import type { RunsData } from '#client/rules/runs/eventRuns';
import type { SnowData } from '#client/rules/snowmen';
import type { StageData } from '#client/rules/stages';

export type Bought = { code: number; times: number };
/** How far somebody has come with a task, and whether its reward is taken. */
export type TaskRecord = { code: number; key: number; targeted: boolean };

type Tasks = { tasks: TaskRecord[] };
type LimitedGifts = { giftL: Bought[] };
type PricedGifts = { targeted: Bought[] };
/** Codes of what has been taken or bought. */
type Taken = { targeted: number[] };
type DaysTaken = { taken: number[] };
type DatedGifts = Taken & { giftL: [gift: number, endDt: number][] };
type SingleOffers = Taken & { giftL: { code: number; dt: number }[] };
type WeekOfCard = Taken & { isBuy: boolean };
/** Nothing until the server is old enough for them; `consumerRewardType`: the kind that he has chosen, from 1 on. */
type Bounties = Partial<Tasks & { consumerRewardType: number }>;
type Carnival = Tasks & { giftBuyRecord: { id: number; num: number }[]; taskScore: number; taskProgRecord: number[] };

/** What the host tells of how a player stands with an activity, and screens read. Those that aren't here tell nothing. */
export interface ActivityStates {
  [Activity.TimeLimitGift]: LimitedGifts;
  8006: LimitedGifts;
  9006: LimitedGifts;
  [Activity.LanternTimeLimitGift]: LimitedGifts;
  [Activity.TimeLimitGift7006]: LimitedGifts;
  [Activity.DiamondGifts]: PricedGifts;
  [Activity.DiamondGifts2]: PricedGifts;
  [Activity.FestivalExchangeShop]: PricedGifts;
  [Activity.Act3028]: PricedGifts;
  [Activity.HalloweenExchangeShop]: PricedGifts;
  [Activity.LanternFestivalEnvoy]: PricedGifts;
  [Activity.LeftoverExchange]: PricedGifts;
  [Activity.WishGifts]: { giftTargeted: [gift: number, times: number][]; amount: number; rechargeTargeted: number[] };

  [Activity.RechargeTargetDay]: Taken & { day: number };
  [Activity.OpenServerRecharge]: Taken & { amount: number };
  /** `reached`: when an amount was paid. `rewardTargeted` is JSON. */
  [Activity.FirstRecharge]: { amount: number; reached: Record<number, number>; rewardTargeted: string };
  /** `lDt`: when it was bought; `paidDt`: when the last day was taken. */
  [Activity.Newfirstrecharge]: { lDt: number; paidDt: number; oneisget: number; twoisget: number; threeisget: number };

  [Activity.NewRole]: DatedGifts;
  [Activity.NewRole1016]: DatedGifts;
  [Activity.LanternNewRole]: DatedGifts;
  [Activity.NoRechargeGift]: SingleOffers;
  [Activity.CareerGift]: SingleOffers;
  [Activity.PassGift]: Taken & { timeLimit: Record<number, { endDt: number; giftType: GiftType }> };
  [Activity.TriggerGifts]: Taken & { giftL: Triggered[] };
  [Activity.SmallGift]: Taken;
  [Activity.GroupBuying]: { targeted: Record<number, number> };

  [Activity.FlashCapsuleHigh]: Tasks;
  [Activity.FlashCapsuleHigh7010]: Tasks;
  [Activity.DailyCommonTask]: Tasks;
  [Activity.DailyCommonTask2]: Tasks;
  [Activity.LanternCommonTask]: Tasks;
  [Activity.LanternDailyCommonTask]: Tasks;
  /** `gRewards`: 1 for each box that is open. */
  [Activity.SdBlessing]: Tasks & { gRewards: number[] };
  [Activity.SevenDayCarnival]: Carnival;
  [Activity.SevenDayCarnival2]: Carnival;
  [Activity.ConsumerReward]: Bounties;
  [Activity.ConsumerReward2]: Bounties;

  [Activity.WeekCard]: WeekOfCard;
  [Activity.HalloweenWeekCard]: WeekOfCard;
  [Activity.MonthCard]: CardData;
  [Activity.MonthCard1009]: CardData;
  2009: CardData;
  [Activity.FishingCard]: CardData;
  [Activity.WholeLifeCard]: CardData;
  [Activity.WholeLifeCard1092]: CardData;

  [Activity.HangUpSystemWarOrder]: PassData;
  [Activity.ExperienceWarOrder]: PassData;
  [Activity.ExperienceWarOrder2]: PassData;
  [Activity.ExperienceWarOrder3]: PassData;
  [Activity.ModuleWarOrder]: PassData;
  [Activity.ChampionWarOrder]: PassData;
  [Activity.TrialBossOrder]: PassData;
  [Activity.HonorOrder]: PassData;
  [Activity.HonorOrderTask]: Tasks;

  [Activity.SevenLoginDay]: Tasks & { days: number };
  [Activity.DailySignIn]: Tasks & { days: number };
  [Activity.DailyLogin]: DaysTaken;
  [Activity.LanternDailyLogin]: DaysTaken;
  [Activity.HundredDaysLogin]: { days: number; rewardDays: number };

  [Activity.OverseasRecruit]: { extractTimes: number };
  [Activity.NanGuaDeng]: CansTold;
  [Activity.LanternPray]: LanternTold;
  [Activity.TangYuanEating]: DumplingTold;
  [Activity.Monopoly]: BoardData;
  [Activity.GluttonousSnake]: RunsData;
  [Activity.Activity6017]: RunsData;
  7017: RunsData;
  [Activity.UltimateJump]: RunsData;
  [Activity.LanternExtremeBattle]: StageData;
  9027: StageData;

  [Activity.LiveRefreshShop]: Pick<LiveData, 'bought'>;
  [Activity.IWD_IntimacyGift]: Record<number, Intimacy>;
  /** `taken`: the families of heroes whose packet he has. */
  [Activity.SpringFestivalRedpacket]: DaysTaken;
  [Activity.ValentineSendFlowers]: Pick<PopularData, 'given'>;
  [Activity.BeachDiaoBao]: SnowData;
  [Activity.IWD_DogSendFlowers]: FlowerData;
  1356: FlowerData;
  2356: FlowerData;
  [Activity.NewMagpie]: MagpieData;

  [Activity.ResourceRanking]: RaceData;
  [Activity.ThanksgivingFeast]: RaceData;
  [Activity.LimitTimeRanking]: { scores: [ranking: Ranking, score: number][] };

  [Activity.GameCommunityTask]: { mails: number[]; eventDt: number; tasks: (TaskRecord & { taskSubType: Deed })[] };
  [Activity.UserNameRecharge]: Taken;
  [Activity.GameCommunityTask2]: Taken;
}

/** What is the same for the whole town, and told with it. */
export interface TownStates {
  /** `buyCount`: how many purchases there are; `baseInfos`: of whom the latest. */
  [Activity.GroupBuying]: { buyCount: number; baseInfos: BaseInfo_GameDef_S2C[] };
  [Activity.LiveRefreshShop]: Omit<LiveData, 'bought'>;
  [Activity.ValentineSendFlowers]: Omit<PopularData, 'given'>;
}

export type StateOf<Code extends number> = Code extends keyof ActivityStates ? ActivityStates[Code] : object;
export type TownStateOf<Code extends number> = Code extends keyof TownStates ? TownStates[Code] : object;

/** Of these a field may be missing: then it counts as 0, or as empty. */
type Sparse =
  | Activity.RechargeTargetDay
  | Activity.OpenServerRecharge
  | Activity.WishGifts
  | Activity.GroupBuying
  | Activity.HundredDaysLogin
  | Activity.OverseasRecruit
  | Activity.BeachDiaoBao
  | Activity.NanGuaDeng
  | Activity.LanternPray
  | Activity.TangYuanEating
  | Activity.LanternExtremeBattle
  | 9027
  | Activity.LimitTimeRanking;
/** What arrives of it at the client. */
export type ArrivedOf<Code extends number> = Code extends Sparse ? Partial<StateOf<Code> & TownStateOf<Code>> : StateOf<Code> & TownStateOf<Code>;
