/*
 * Claims what the running activities give away, one accepted request per call. The habit's `act`
 * walks the unlocked runs, and `takeFrom` merges a run's state into a single `told` object, which
 * it hands with the run to a wish function picked by activity code. Such a function sends nothing
 * itself: it returns the argument objects of possible requests, and an empty array means there is
 * nothing to take. Only the first wish is sent, so further ones wait until the habit acts again
 * and finds them still open.
 */
import { ConstLO } from '#client/config/ConstLO';
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity, GetCommonReward_Activity_C2S } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, Errands, LimitedGift, PricedGift } from '#client/rules/activityContents';
import type { Bought, TaskRecord } from '#client/rules/activityStates';
import type { BountyConfig } from '#client/rules/bounties';
import { carnivalDay, type CarnivalConfig } from '#client/rules/carnival';
import type { PassConfig, Stretch } from '#client/rules/passes';
import { serverDaysBetween } from '#client/rules/serverDate';
import { isUnlocked } from '#host/game/unlocks';
import type { Run } from '#host/module/activity/ActivityKind';
import { kindOf, runsOf } from '#host/module/activity/runs';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';
import { EVENT_OPERATIONS, EVENT_REWARDS } from '#tools/week/habits/events';
import { wishesOf, type Wishes, type WishOf } from '#tools/week/habits/wishes';

/**
 * The progress in `goal` is the least that the task with this code has to show.
 */
type Goal = [code: number, goal: number];

/**
 * Keeps a goal if a record with its code is still unpaid and has come far enough. Goals [5, 3] and
 * [6, 10] against unpaid records with keys 3 and 9 leave only { code: 5 }. A goal without a record
 * is dropped.
 */
const reached = (goals: readonly Goal[], { tasks }: { tasks: TaskRecord[] }): object[] =>
  goals.filter(([code, goal]) => tasks.some((task) => task.code === code && !task.targeted && task.key >= goal)).map(([code]) => ({ code }));

/** A round begins when all of the one before are paid. */
const rounds: WishOf<CodesOf<Errands>> = ({ config: [count, all] }, told) => {
  // The rounds lie end to end in one list and are equally long: 15 tasks in 3 rounds make 5 each.
  const size = all.length / count;
  // Rounds the first unpaid place down to the start of its round: with size 5, place 7 gives 5, so
  // tasks 5 to 9 are looked at. This needs the records in the order of the config. Once all are
  // paid, findIndex gives -1 and `next` becomes -5; the slice from -5 to 0 is empty.
  const next = Math.floor(told.tasks.findIndex(({ targeted }) => !targeted) / size) * size;
  return reached(all.slice(next, next + size).map(([code, [goal]]) => [code, goal]), told);
};
/**
 * The record at index 0 is due from key 1 on, the next one from key 2. However many days are due,
 * there is one empty wish, as the request names no day.
 */
const logins: WishOf<Activity.SevenLoginDay | Activity.DailySignIn> = (
  _run,
  { tasks },
) => (tasks.some(({ key, targeted }, index) => !targeted && key > index) ? [{}] : []);
/**
 * One empty wish stands for all levels above `freeTo`: level 7 with `freeTo` 5 asks, level 5
 * doesn't.
 */
const pass: WishOf<CodesOf<PassConfig> | CodesOf<Stretch[]> | Activity.HonorOrder> = (_run, { level, freeTo }) => (level > freeTo ? [{}] : []);

/**
 * A gift that wants goods or an advert is left alone, and so is one already listed in `giftL`.
 */
const gifts: WishOf<CodesOf<LimitedGift[]>> = ({ config }, { giftL }) =>
  config.filter(([code, goods, , , , , , byAd]) => !goods && !byAd && !giftL.some((gift) => gift.code === code)).map(([code]) => ({ code }));

/**
 * Free means that no cost has a number other than zero; an empty cost list passes too. One earlier
 * purchase rules a gift out, whatever its limit.
 */
const free = (all: readonly PricedGift[], bought: readonly Bought[]): object[] =>
  all.filter(([id, , costs]) => costs.every(([, , num]) => !num) && !bought.some(({ code }) => code === id)).map(([id]) => ({ id }));

/** A present opens when all the wishes on its label are paid. */
const presents: WishOf<Activity.SdBlessing> = ({ config: [, boxes, wishes] }, told) => {
  const isPaid = (wish: number): boolean => told.tasks.some(({ code, targeted }) => code === wish && targeted);
  // `gRewards` runs parallel to `boxes`, so the index has to be that of the unfiltered list. Boxes
  // carry `type: 1` in their wish, which sets them apart from the task wishes that come before
  // them.
  const ready = boxes.filter(([, , label], index) => !told.gRewards[index] && label.every(isPaid));
  return [...reached(wishes.map(([code, goal]) => [code, goal]), told), ...ready.map(([code]) => ({ type: 1, code }))];
};

/**
 * Three sources share one operation and are told apart by `operType`: 1 for tasks, 2 for score
 * rewards, 3 for free gifts. Tasks and gifts wait for their day, score rewards only for the score.
 * A task's `target` is JSON text whose first element is the goal, so "[30]" means 30.
 */
const carnival: WishOf<CodesOf<CarnivalConfig>> = ({ config: { t_task, t_prog_reward, t_gift_list }, player, startDt }, told) => {
  const hasCome = ({ days }: { days: number }): boolean => days <= carnivalDay(startDt, player.game.clock.now);
  return [
    ...reached(t_task.filter(hasCome).map(({ code, target }) => [code, JSON.parse(target)[0]]), told).map((task) => ({ operType: 1, ...task })),
    ...t_prog_reward.filter(({ id, num }) => num <= told.taskScore && !told.taskProgRecord.includes(id)).map(({ id }) => ({ operType: 2, id })),
    ...t_gift_list.filter((gift) => hasCome(gift) && !gift.costs && !gift.product_id && !told.giftBuyRecord.some(({ id }) => id === gift.id))
      .map(({ id }) => ({ operType: 3, id })),
  ];
};

/** The first kind will do: what he spends anyway counts. */
const bounty: WishOf<CodesOf<BountyConfig>> = (_run, { consumerRewardType }) => (consumerRewardType === 0 ? [{ id: 1 }] : []);
/**
 * The chosen kind counts from 1 and the list from 0, hence the minus one. While the choice is 0
 * this yields nothing, so `takeFrom` goes on to `bounty`, which makes the choice.
 */
const target: WishOf<CodesOf<BountyConfig>> = ({ config: [kinds] }, { consumerRewardType: chosen, tasks = [] }) =>
  chosen ? reached(kinds[chosen - 1]![1].map(([code, [goal]]) => [code, goal]), { tasks }) : [];
const dishes: WishOf<Activity.GroupBuying> = ({ config: [, further] }, { buyCount, targeted }) =>
  further.filter(([id, costs, , , count, goods]) => !costs.length && !goods && count <= buyCount && !targeted[id]).map(([id]) => ({ id }));

/**
 * Days are numbered from 1: a difference of 0 since the start is day 1. Only today's number is
 * looked up, so a missed day is not asked for.
 */
const treat: WishOf<Activity.DailyLogin | Activity.LanternDailyLogin> = ({ startDt, player }, { taken }) =>
  taken.includes(serverDaysBetween(startDt, player.game.clock.now) + 1) ? [] : [{}];

/**
 * Keyed by activity code and sent as reward requests. Entries below the spread replace those of
 * the same code in EVENT_REWARDS.
 */
const REWARDS: Wishes = {
  ...EVENT_REWARDS,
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
  // These tasks are not in the run's config: they are the table rows that name this activity, with
  // the first number of `target` as goal.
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
/**
 * Asked after REWARDS. A code may stand in both tables, as ConsumerReward does, with a different
 * wish in each.
 */
const OPERATIONS: Wishes = {
  ...EVENT_OPERATIONS,
  [Activity.SevenDayCarnival]: carnival,
  [Activity.SevenDayCarnival2]: carnival,
  [Activity.DiamondGifts]: ({ config }, { targeted }) => free(config, targeted),
  // Here the gifts come in groups, so the first element of each group is flattened into one list
  // before the check.
  [Activity.DiamondGifts2]: ({ config }, { targeted }) => free(config.flatMap(([tab]) => tab), targeted),
  [Activity.ConsumerReward]: bounty,
  [Activity.ConsumerReward2]: bounty,
  [Activity.GroupBuying]: dishes,
  // The layer has to be above the limit, not equal to it, and there must be more days than
  // rewarded ones.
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
    // Activities are unlocked under their code plus 100000, so code 5 is checked as 100005. `some`
    // stops at the first run that gave something.
    return player.game.change(() => runsOf(player)).filter(({ code }) => isUnlocked(player, code + 100_000)).some((run) => takeFrom(guest, run));
  },
};

function takeFrom(guest: Guest, run: Run): boolean {
  const { code } = run;
  const kind = kindOf(code)!;
  // Later spreads win: `town` overrides fields of the same name from `told`, and `run.data` serves
  // only where the kind tells nothing itself. Spreading undefined adds nothing, so both may be
  // absent.
  const told = { ...(kind.told?.(run) ?? run.data), ...kind.town?.(run) };
  const ask = (wishes: Wishes, Request: typeof GetCommonReward_Activity_C2S): boolean => {
    const [wish] = wishesOf(wishes, run, told);
    return wish !== undefined && guest.ask(new Request({ code, jsonArgs: JSON.stringify(wish) }));
  };
  // The operation is tried only if there was no reward wish or its request returned false.
  return ask(REWARDS, GetCommonReward_Activity_C2S) || ask(OPERATIONS, DoCommonOperation_Activity_C2S);
}
