/*
 * Lists the goods, takes orders and says where to pay them. Goods come from the game's own config,
 * while purchases and orders live in the till, under the account that `askerOf` proves. An order's
 * answer carries the address of its payment page.
 */
import { GoodsLO } from '#client/config/lo/GoodsLO';
import type { GoodsListReply, OrderReply, PaymentSwitchReply } from '#client/proxy/proto/HttpProto';
import type { HostParts } from '#host/HostParts';
import { askerOf } from '#host/http/asker';
import { Refusal, valueOf, type HttpServices } from '#host/http/HttpServices';
import { paymentAddress } from '#host/http/paymentPage';

/** What is sold for money, and the orders for it. Whether one is paid is settled on its page. */
export function addRechargeService(http: HttpServices, parts: HostParts): void {
  http.on('recharge_api', 'pay_goods_list', (query): GoodsListReply => {
    // Counts by goods id, for this account on this server; goods without a count are listed with
    // 0.
    const bought = parts.till!.bought(askerOf(parts, query), Number(valueOf(query, 'server_id')));
    return {
      status: 1,
      goods: GoodsLO.store.getValues().map(({ id, name, price, moduleId, rewards, bonus }) => ({
        id,
        name,
        price,
        module_id: moduleId,
        buy_num: bought[id] ?? 0,
        diamond: rewards.triples[0]?.[2] ?? 0,
        give: bonus.triples[0]?.[2] ?? 0,
        rewards: JSON.stringify(rewards.triples),
      })),
    };
  });

  http.on('recharge_api', 'pay_order', (query, _from, origin): OrderReply => {
    const bill = parts.till!.order(askerOf(parts, query), Number(valueOf(query, 'server_id')), Number(valueOf(query, 'product_id')));
    if (!bill) throw new Refusal('暂时无法购买');
    // The time is in whole seconds, hence the division: 1,999 ms become 1.
    const data = { order_id: bill.id, order_time: Math.floor(Date.now() / 1000), ext: paymentAddress(origin, bill.id), prepare_id: '' };
    return { status: 'ok', data };
  });

  /** For channels that pay in the browser. Who has ordered nothing pays in the game. */
  http.on('game_center_api', 'Vrek_cutPaymentApi', (query, _from, origin): PaymentSwitchReply => {
    // This request names no order, so the account's last one is taken; without one, `payment_url`
    // stays empty.
    const bill = parts.till!.lastOf(askerOf(parts, query));
    return { code: 0, content: { cut_payment_status: 1, payment_url: bill ? paymentAddress(origin, bill.id) : '', is_inner_pay: 0 } };
  });

  http.on('recharge_api', 'test_pay', (query) => {
    // Settles an order as paid without its page, so it is refused outside test mode.
    if (!parts.testMode) throw new Refusal('不在测试模式');
    parts.till!.settle(valueOf(query, 'order_id'), true);
    return { status: 1 };
  });
}
