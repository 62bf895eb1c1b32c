/*
 * Turns orders into bills for whoever collects the money, and settles them once it's known whether
 * they were paid. Ordering and settling run inside `game.change`, and a bill shows only the id,
 * name and price of an order.
 */
import { GoodsLO } from '#client/config/lo/GoodsLO';
import type { Game } from '#host/game/Game';
import { Refusal } from '#host/game/Refusal';
import { deliver } from '#host/module/recharge/deliver';
import { dropOrder, findOrder, makeOrder, rechargeOf, type Order } from '#host/module/recharge/orders';
import type { Bill, Till } from '#host/Till';

export function tillOf(game: Game): Till {
  const billOf = (order: Order | null): Bill | null => {
    // Goods that are no longer in the tables leave `name` undefined, and the order then has no
    // bill.
    const { name, price } = GoodsLO.get(order?.goods ?? 0) ?? {};
    return order && name !== undefined ? { id: order.id, name, price: price! } : null;
  };
  return {
    bought(account, serverId) {
      const player = game.playerOf(account, serverId);
      return player ? rechargeOf(player).bought : {};
    },
    order(account, serverId, id) {
      const player = game.playerOf(account, serverId);
      const goods = GoodsLO.get(id);
      if (!player || !goods) return null;
      try {
        return billOf(game.change(() => makeOrder(player, goods)));
      } catch (error) {
        if (error instanceof Refusal) return null;
        throw error;
      }
    },
    find: (id) => billOf(findOrder(game, id)),
    lastOf(account) {
      const orders = game.parts.servers.all.flatMap(({ s_id }) => {
        const player = game.playerOf(account, s_id);
        // A player without an open last order adds nothing to the list. The first server with one
        // wins, not the latest order of all.
        return player ? findOrder(game, rechargeOf(player).lastOrder) ?? [] : [];
      });
      return billOf(orders[0] ?? null);
    },
    settle: (id, isPaid) => game.change(() => {
      const order = findOrder(game, id);
      // An unknown or already settled id changes nothing and gives false.
      if (order) (isPaid ? deliver : dropOrder)(game, order);
      return order !== null;
    }),
  };
}
