import { GoodsLO } from '#client/config/lo/GoodsLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { PushRechargeSuccessP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DIAMOND_PACKS, VOUCHER } from '#client/rules/recharge';
import { entriesOf, inOwnWords, owe, present, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { Refusal } from '#host/game/Refusal';
import { kindOf, runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { addVipExperience } from '#host/module/player/vip';
import { dropOrder, rechargeOf, type Order, type Promised } from '#host/module/recharge/orders';

/** Roughly, in ten-thousandths of a US dollar for one 元. */
const USD = 1400;

/** The order is paid: all that it promised comes, once, also after the activity that sold it. Nobody pays in vain. */
export function deliver(game: Game, order: Order): void {
  const player = game.player(order.playerId)!;
  dropOrder(game, order);
  if (!player.realm.redeem('order', order.id)) return;
  const goods = GoodsLO.get(order.goods)!;
  if (hasAlready(player, goods, order))
    owe(player, EMailType_Mail_Enum.EMailTypeRechargeDuplicate, vouchers(goods.price), [inOwnWords(goods.name)]);
  else handOut(player, goods, order);
  did(player, Deed.RechargeMoney, goods.price);
  did(player, Deed.RechargeTimes);
  addVipExperience(player, goods.price);
  const money = { money: Math.ceil(goods.price), usdAmount: Math.ceil(goods.price * USD) };
  player.push(PushRechargeSuccessP_PlayerInfo_S2C, { orderId: order.id, ...money });
}

/** He has bought it meanwhile, such as with vouchers, and can't have more of it. */
function hasAlready(player: Player, { activity, gift }: GoodsLO, { startDt }: Order): boolean {
  const run = activity ? runOf(player, activity) : null;
  try {
    if (run?.startDt === startDt) kindOf(activity)!.sells?.(run, gift);
    return false;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return error.code === ErrorCode.AlreadyDone || error.code === ErrorCode.LimitReached;
  }
}

const vouchers = (worth: number): Entry[] => (worth > 0 ? [[EEntityType_Common_Enum.EEntityTypeItem, VOUCHER, Math.ceil(worth)]] : []);

/** Gives the player what he has bought, with money or with what he has in the game. */
export function handOut(player: Player, goods: GoodsLO, { rewards, late, unused = 0, startDt }: Promised): void {
  const { bought } = rechargeOf(player);
  // Diamonds count twice the first time; what comes on top of vouchers always does.
  const hasBonus = !bought[goods.id] || goods.moduleId !== DIAMOND_PACKS;
  const things: Entry[] = [...rewards, ...(hasBonus ? entriesOf(goods.bonus) : [])];
  bought[goods.id] = (bought[goods.id] ?? 0) + 1;
  const run = goods.activity ? runOf(player, goods.activity) : null;
  if (run?.startDt === startDt) {
    kindOf(run.code)!.sold?.(run, goods.gift);
    tellActivity(run);
  } else things.push(...late, ...vouchers(goods.price * unused));
  if (things.length) present(player, addedUp(things));
}
