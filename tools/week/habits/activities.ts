import { ConstLO } from '#client/config/ConstLO';
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import type { RewardTriple } from '#client/config/RewardList';
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity, GetCommonReward_Activity_C2S } from '#client/proxy/proto/ActivityProto';
import type { BountyKind } from '#client/rules/bounties';
import { carnivalDay, type CarnivalConfig } from '#client/rules/carnival';
import type { FurtherGift } from '#client/rules/groupBuying';
import { serverDaysBetween } from '#client/rules/serverDate';
import { isUnlocked } from '#host/game/unlocks';
import type { Run } from '#host/module/activity/ActivityKind';
import { kindOf, runsOf } from '#host/module/activity/runs';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';
import { EVENT_OPERATIONS, EVENT_REWARDS } from '#tools/week/habits/events';

/** What the client is told of the player; each activity has some of it. */
type Told = {
  tasks: { code: number; key: number; targeted: boolean }[];
  gRewards: number[];
  level: number;
  freeTo: number;
  isGift: boolean;
  taken: number[];
  giftBuyRecord: { id: number }[];
  taskScore: number;
  taskProgRecord: number[];
  giftL: { code: number }[];
  targeted: { code: number }[];
  consumerRewardType?: number;
  buyCount: number;
  days: number;
  rewardDays: number;
};
/** What there is for nothing now, as the client would ask for it. */
type Offers = (run: Run, told: Told) => object[];
type Goal = [code: number, goal: number];

const reached = (goals: readonly Goal[], { tasks }: Told): object[] =>
  goals.filter(([code, goal]) => tasks.some((task) => task.code === code && !task.targeted && task.key >= goal)).map(([code]) => ({ code }));

/** A round begins when all of the one before are paid. */
const rounds: Offers = ({ config: [count, all] }, told) => {
  const size = all.length / count;
  const next = Math.floor(told.tasks.findIndex(({ targeted }) => !targeted) / size) * size;
  return reached(all.slice(next, next + size).map(([code, [goal]]: [number, [number]]) => [code, goal]), told);
};
const logins: Offers = (_run, { tasks }) => (tasks.some(({ key, targeted }, index) => !targeted && key > index) ? [{}] : []);
const pass: Offers = (_run, { level, freeTo }) => (level > freeTo ? [{}] : []);

type Gift = [code: number, goods: number, rewards: unknown, limit: number, _unused: unknown, title: string, conditions: unknown, byAd: number];
const gifts: Offers = ({ config }, { giftL }) =>
  (config as Gift[]).filter(([code, goods, , , , , , byAd]) => !goods && !byAd && !giftL.some((gift) => gift.code === code)).map(([code]) => ({ code }));

const pricedGifts: Offers = ({ code, config }, { targeted }) => {
  const all: [id: number, rewards: unknown, costs: RewardTriple[]][] = code === Activity.DiamondGifts2 ? config.flatMap(([tab]: [unknown[]]) => tab) : config;
  return all.filter(([id, , costs]) => costs.every(([, , num]) => !num) && !targeted.some((gift) => gift.code === id)).map(([id]) => ({ id }));
};

/** A present opens when all the wishes on its label are paid. */
function presents({ config: [, boxes, wishes] }: Run, told: Told): object[] {
  const isPaid = (wish: number): boolean => told.tasks.some(({ code, targeted }) => code === wish && targeted);
  const ready = (boxes as [code: number, rewards: unknown, wishes: number[]][]).filter(([, , label], index) => !told.gRewards[index] && label.every(isPaid));
  return [...reached(wishes, told), ...ready.map(([code]) => ({ type: 1, code }))];
}

function carnival({ config, player, startDt }: Run, told: Told): object[] {
  const { t_task, t_prog_reward, t_gift_list } = config as CarnivalConfig;
  const hasCome = ({ days }: { days: number }): boolean => days <= carnivalDay(startDt, player.game.clock.now);
  return [
    ...reached(t_task.filter(hasCome).map(({ code, target }) => [code, JSON.parse(target)[0]]), told).map((task) => ({ operType: 1, ...task })),
    ...t_prog_reward.filter(({ id, num }) => num <= told.taskScore && !told.taskProgRecord.includes(id)).map(({ id }) => ({ operType: 2, id })),
    ...t_gift_list.filter((gift) => hasCome(gift) && !gift.costs && !gift.product_id && !told.giftBuyRecord.some(({ id }) => id === gift.id))
      .map(({ id }) => ({ operType: 3, id })),
  ];
}

/** The first kind will do: what he spends anyway counts. */
const bounty: Offers = (_run, { consumerRewardType }) => (consumerRewardType === 0 ? [{ id: 1 }] : []);
const target: Offers = (
  { config: [kinds] },
  told,
) => (told.consumerRewardType ? reached((kinds as BountyKind[])[told.consumerRewardType - 1]![1].map(([code, [goal]]) => [code, goal]), told) : []);
const dishes: Offers = ({ config: [, further], data }, { buyCount }) =>
  (further as FurtherGift[]).filter(([id, costs, , , count, goods]) => !costs.length && !goods && count <= buyCount && !data.targeted[id]).map(([id]) => ({
    id,
  }));

const treat: Offers = ({ startDt, player }, { taken }) => (taken.includes(serverDaysBetween(startDt, player.game.clock.now) + 1) ? [] : [{}]);

const REWARDS: Partial<Record<Activity, Offers>> = {
  [Activity.SevenLoginDay]: logins,
  [Activity.DailySignIn]: logins,
  [Activity.DailyLogin]: treat,
  [Activity.LanternDailyLogin]: treat,
  [Activity.DailyCommonTask]: rounds,
  [Activity.DailyCommonTask2]: rounds,
  [Activity.LanternCommonTask]: rounds,
  [Activity.LanternDailyCommonTask]: rounds,
  [Activity.FlashCapsuleHigh]: rounds,
  [Activity.FlashCapsuleHigh7010]: rounds,
  [Activity.SdBlessing]: presents,
  [Activity.HonorOrderTask]: ({ code }, told) =>
    reached(ActivityTaskLO.store.getValues().filter(({ activity }) => activity === code).map((task) => [task.code, task.target![0]!]), told),
  [Activity.HangUpSystemWarOrder]: pass,
  [Activity.ChampionWarOrder]: pass,
  [Activity.ModuleWarOrder]: pass,
  [Activity.TrialBossOrder]: pass,
  [Activity.ExperienceWarOrder]: pass,
  [Activity.ExperienceWarOrder2]: pass,
  [Activity.ExperienceWarOrder3]: pass,
  [Activity.HonorOrder]: pass,
  [Activity.WholeLifeCard1092]: (_run, { isGift }) => (isGift ? [] : [{}]),
  [Activity.TimeLimitGift]: gifts,
  [Activity.TimeLimitGift7006]: gifts,
  [Activity.LanternTimeLimitGift]: gifts,
  [Activity.ConsumerReward]: target,
  [Activity.ConsumerReward2]: target,
};
const OPERATIONS: Partial<Record<Activity, Offers>> = {
  [Activity.SevenDayCarnival]: carnival,
  [Activity.SevenDayCarnival2]: carnival,
  [Activity.DiamondGifts]: pricedGifts,
  [Activity.DiamondGifts2]: pricedGifts,
  [Activity.ConsumerReward]: bounty,
  [Activity.ConsumerReward2]: bounty,
  [Activity.GroupBuying]: dishes,
  [Activity.HundredDaysLogin]: (
    { player },
    { days, rewardDays },
  ) => (days > rewardDays && player.state.riskLayer > ConstLO.number('HundredDaysLoginLimit') ? [{}] : []),
};

/** Takes whatever an activity has for nothing. */
export const takeGifts: Habit = {
  name: 'gifts',
  act(guest) {
    const { player } = guest;
    return player.game.change(() => runsOf(player)).filter(({ code }) => isUnlocked(player, code + 100_000)).some((run) => takeFrom(guest, run));
  },
};

function takeFrom(guest: Guest, run: Run): boolean {
  const { code } = run;
  const told = (kindOf(code)!.told?.(run) ?? run.data) as Told;
  const ask = (offers: Offers | undefined, Request: typeof GetCommonReward_Activity_C2S): boolean => {
    const [offer] = offers?.(run, told) ?? [];
    return offer !== undefined && guest.ask(new Request({ code, jsonArgs: JSON.stringify(offer) }));
  };
  return ask(REWARDS[code as Activity] ?? EVENT_REWARDS[code], GetCommonReward_Activity_C2S) ||
    ask(OPERATIONS[code as Activity] ?? EVENT_OPERATIONS[code], DoCommonOperation_Activity_C2S);
}
