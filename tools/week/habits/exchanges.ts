/*
 * Buys from the exchange shops in two ways that share one rule, `buy`. The habit buys only the
 * first good of a shop, while the table EXCHANGE_OPERATIONS covers the goods after it.
 * `moneyOfToday` names the currency of each running shop's first good, so that other code can
 * leave it unspent.
 */
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { moduleOfActivity } from '#client/rules/unlock';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { runOf } from '#host/module/activity/runs';
import { timesOf } from '#host/module/activity/tools';
import type { Habit } from '#tools/week/Habit';
import { has, type Wishes, type WishOf } from '#tools/week/habits/wishes';

/** Each of the large events has one; they take turns. */
const EXCHANGES = [Activity.FestivalExchangeShop, Activity.Act3028, Activity.HalloweenExchangeShop, Activity.LanternFestivalEnvoy] as const;

type Exchange = WishOf<(typeof EXCHANGES)[number]>;

/**
 * `next` is the first good not yet bought up to its limit, and `isBest` has to match whether that
 * is the first of the list. So later goods wait until the first is sold out, and nothing is
 * skipped because it is too dear.
 */
const buy = (isBest: boolean): Exchange => ({ player, config }, { targeted }) => {
  const next = config.findIndex(([id, , , limit]) => timesOf(targeted, id) < limit);
  // With everything sold out, `next` is -1 and the fallback has no cost, which ends in no wish.
  const [id, , [cost]] = config[next] ?? [0, 0, []];
  return cost && isBest === (next === 0) && has(player, cost) ? [{ id }] : [];
};

export const EXCHANGE_OPERATIONS: Wishes = Object.fromEntries(EXCHANGES.map((code) => [code, buy(false)]));

/**
 * An exchange that isn't running gives an empty array, which flatMap drops.
 */
export const moneyOfToday = (player: Player): number[] => EXCHANGES.flatMap((code) => runOf(player, code)?.config[0]?.[2][0]?.[1] ?? []);

/** He saves for what an exchange leads with: the diary tells whether he could pay for it. The rest comes afterwards. */
export const buyBestGoods: Habit = {
  name: 'best goods',
  act(guest) {
    const { player } = guest;
    return EXCHANGES.filter((code) => isUnlocked(player, moduleOfActivity(code))).some((code) => {
      const run = player.game.change(() => runOf(player, code));
      // A missing run means no wish, and the next exchange is tried.
      const [wish] = run ? buy(true)(run, run.data) : [];
      return wish !== undefined && guest.ask(new DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify(wish) }));
    });
  },
};
