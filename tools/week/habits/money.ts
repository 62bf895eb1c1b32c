/*
 * Spends a player's money and diamonds. Purchases run through the till, where a bill is ordered
 * and then settled, and stay within a budget that grows by the day. Specials are paid for in the
 * game, through an activity request, and only if he can afford them.
 */
import { GoodsLO } from '#client/config/lo/GoodsLO';
import { DoCommonOperation_Activity_C2S, EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { DIAMOND_PACKS } from '#client/rules/recharge';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { moduleOfActivity } from '#client/rules/unlock';
import { deedsOf } from '#host/game/deeds';
import { isUnlocked } from '#host/game/unlocks';
import { runOf } from '#host/module/activity/runs';
import { timesOf } from '#host/module/activity/tools';
import { tillOf } from '#host/module/recharge/till';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** In 元: 5,600 in four weeks. */
const BUDGET_OF_A_DAY = 200;

/** Every day he buys what is offered, the cheapest first, and diamonds for what is left. */
export const payForThings: Habit = {
  name: 'purchases',
  act(guest) {
    const { player, world } = guest;
    // What is not spent carries over: on the third day 600 have been granted in all, and after 450
    // spent there are 150 left.
    const budget = BUDGET_OF_A_DAY * (Math.floor(world.time / DAY_SECONDS) + 1) - (deedsOf(player)[Deed.RechargeMoney] ?? 0);
    // Goods of an activity come first, from cheap to dear; diamond packs follow from dear to
    // cheap, so that the largest one that fits is tried first.
    const goods = GoodsLO.store.getValues().filter(({ price, activity, moduleId }) =>
      price > 0 && price <= budget && (activity > 0 || moduleId === DIAMOND_PACKS)
    )
      .sort((a, b) => Number(!a.activity) - Number(!b.activity) || (a.activity ? a.price - b.price : b.price - a.price));
    return goods.some(({ id }) => buy(guest, id));
  },
};

function buy({ player }: Guest, goods: number): boolean {
  const till = tillOf(player.game);
  // The order can come back as null, and then nothing is settled and the next goods are tried.
  const bill = till.order(player.state.account, player.state.serverId, goods);
  return bill !== null && till.settle(bill.id, true);
}

/** Whoever has diamonds to spare takes the week's specials. */
export const buySpecials: Habit = {
  name: 'specials',
  act(guest) {
    const { player } = guest;
    const code = Activity.DiamondGifts;
    // While the activity is locked, or has no run, there are no gifts, so the search below never
    // touches a missing run.
    const run = isUnlocked(player, moduleOfActivity(code)) ? player.game.change(() => runOf(player, code)) : null;
    const gifts = run?.config ?? [];
    // Gifts without a positive cost are passed over, as are those already taken up to their limit.
    const wanted = gifts.find(([id, , costs, limit]) => costs.some(([, , num]) => num > 0) && timesOf(run!.data.targeted, id) < limit && guest.affords(costs));
    return wanted !== undefined && guest.ask(new DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify({ id: wanted[0] }) }));
  },
};
