import { GoodsLO } from '#client/config/lo/GoodsLO';
import { PushRechargeSuccessP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { DIAMOND_PACKS } from '#client/rules/recharge';
import { addedUp } from '#client/rules/entries';
import { entriesOf, present, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { kindOf, runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { addVipExperience } from '#host/module/player/vip';
import { dropOrder, rechargeOf, type Order } from '#host/module/recharge/orders';

/** Roughly, in ten-thousandths of a US dollar for one 元. */
const USD = 1400;

/** The order is paid: all that it promised comes, once, also after the activity that sold it. */
export function deliver(game: Game, order: Order): void {
  const player = game.player(order.playerId)!;
  dropOrder(game, order);
  if (!player.realm.redeem('order', order.id)) return;
  const goods = GoodsLO.get(order.goods)!;
  handOut(player, goods, order);
  did(player, Deed.RechargeMoney, goods.price);
  did(player, Deed.RechargeTimes);
  addVipExperience(player, goods.price);
  const money = { money: Math.ceil(goods.price), usdAmount: Math.ceil(goods.price * USD) };
  player.push(new PushRechargeSuccessP_PlayerInfo_S2C({ orderId: order.id, ...money }));
}

/** Gives the player what he has bought, with money or with what he has in the game. */
export function handOut(player: Player, goods: GoodsLO, { rewards, late, startDt }: Pick<Order, 'rewards' | 'late' | 'startDt'>): void {
  const { bought } = rechargeOf(player);
  // Diamonds count twice the first time; what comes on top of vouchers always does.
  const hasBonus = !bought[goods.id] || goods.moduleId !== DIAMOND_PACKS;
  const things: Entry[] = [...rewards, ...(hasBonus ? entriesOf(goods.bonus) : [])];
  bought[goods.id] = (bought[goods.id] ?? 0) + 1;
  const run = goods.activity ? runOf(player, goods.activity) : null;
  if (run?.startDt === startDt) {
    kindOf(run.code)!.sold?.(run, goods.gift);
    tellActivity(run);
  } else things.push(...late);
  if (things.length) present(player, addedUp(things));
}
