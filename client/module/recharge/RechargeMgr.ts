/*
 * Takes a purchase from the chosen goods to the payment. Vouchers are offered first; then an order
 * is fetched from the recharge host, its data is added to the pending purchase, and a web page or
 * the platform's SDK takes the money. The pending purchase lives in RechargeModule and is the
 * state all steps share: later answers are compared with it, so those of a replaced purchase have
 * no effect. Apart from that, the class requests the goods list and opens the recharge and VIP
 * views.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { CMD_RESULT, PerformType } from '#client/core/constant/platform';
import { GameHttp, GameHttpMethodType } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr, httpParameters, type HttpParameters } from '#client/core/http/HttpMgr';
import { parseReply } from '#client/core/http/readReply';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { payByVouchers } from '#client/module/recharge/payByVouchers';
import { PurchaseVO } from '#client/module/recharge/PurchaseVO';
import { webPaymentLink } from '#client/module/recharge/webPaymentLink';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Goods, OrderReply, PaymentSwitchReply } from '#client/proxy/proto/HttpProto';

/** What a seller says of a purchase: which row of which activity, and what it brings. */
export type PurchaseDescription = { activityType: number | string; code: number | string; productName: string; reward?: unknown };

/**
 * Looked up by name because RechargeModule imports this class, and importing it back would close a
 * circle. The module must be registered before a purchase starts.
 */
const module = () => named('RechargeModule')!;

/** The way of every purchase: an order, then the payment through the platform or its page. */
@RefClass
export class RechargeMgr {
  static get Ins() {
    return single(this);
  }

  getGoodList(): void {
    // Without a recharge host nothing is sent, and the goods known so far remain.
    if (!AgentConfig.Ins.getHost(HostType.Recharge)) return;
    // 0 stands for no chosen server.
    const server = String(AgentMgr.Ins.selectServer?.s_id ?? 0);
    const parameters = httpParameters({
      action: 'pay_goods_list',
      os_code: AgentMgr.Ins.osCode,
      platform: AgentConfig.Ins.AGENT_CODE,
      area: server,
      server_id: server,
      playerId: String(PlayerModule.Ins.playerInfo?.playerId ?? ''),
      user_id: AgentMgr.Ins.suid,
    });
    // Errors are passed on too; the module then keeps its old list. If the module cannot be found
    // when the reply comes, the reply is dropped.
    GameHttp.Ins.get(HostType.Recharge, parameters, (error, text) => named('RechargeModule')?.onGoodsList(error, text));
  }

  /** The description comes twice, since platforms want it as text. Whoever has vouchers for a gift is asked first. */
  purchase(goods: Goods, _kind = 0, code = '', _text = '', _description?: PurchaseDescription): void {
    // RechargeModule.getGoodInfo returns null for an unknown id, for instance before the goods
    // list has arrived, so this can be empty despite its type.
    if (!goods) return MsgUtils.addMidMsg(i18n('尚未获取信息，请稍后再试'));
    // The order is placed only when payByVouchers calls back; until then no new purchase is
    // pending.
    payByVouchers(goods, () => this.#order(goods, code));
  }

  _getOrderCallback(error: string, text: string | null): void {
    const reply = error ? null : parseReply<OrderReply>(text);
    // A failed request, a reply that gives no object and a status other than ok all end the same
    // way: the player is told and the pending purchase is dropped.
    if (reply?.status !== 'ok') {
      MsgUtils.addMidMsg(i18n('获取订单失败'));
      module().purchaseInfo = null;
      return;
    }
    const purchase = module().purchaseInfo;
    if (!purchase) return;
    const { order_id, order_time, ext, prepare_id } = reply.data;
    // Fills the pending object in place. A new object would fail the identity checks in
    // #askForPage and buy.
    Object.assign(purchase, { orderID: order_id, orderDt: order_time, sdkExt: ext, prepare_id });
    // Only where the platform's configuration names an area is a payment page asked for; elsewhere
    // the SDK is called at once.
    const area = SDKMgr.Ins.getPerformConfig<string>(PerformType.RUW2, '');
    if (area) this.#askForPage(purchase, area);
    else this.buy(purchase);
  }

  /** Only in test builds: pays the order that is on its way. */
  testBuy(): void {
    const purchase = module().purchaseInfo;
    const address = AgentConfig.Ins.getHost(HostType.Recharge);
    // Needs a pending purchase, whose order id is sent along, and a known host.
    if (!purchase || !address) return;
    const parameters = httpParameters({
      action: 'test_pay',
      order_id: purchase.orderID,
      product_id: String(purchase.itemId),
      playerID: String(PlayerModule.Ins.playerInfo?.playerId ?? ''),
      server_id: String(purchase.serverId),
      money: String(purchase.itemPrice),
      os_code: AgentMgr.Ins.osCode,
      platform: AgentConfig.Ins.AGENT_CODE,
      code: purchase.code,
    });
    // Added last, because the signature is worked out from the parameters present at this point;
    // one added afterwards would not be covered.
    parameters.add('sign', GameHttp.Ins.calSign(parameters, GameHttpMethodType.Get));
    HttpMgr.Ins.get(address, null, parameters);
  }

  openRechargeView(index?: number): void {
    // An index of 0 is still handed over; only a missing one opens the view without data.
    openView('RechargeView', UILayerType.View, index === undefined ? undefined : { index });
  }

  openVipView(): void {
    named('ActivityModule')?.openViewByCode(Activity.VipPrivilege);
  }

  /** The platform takes over. However it ends, the next purchase may begin. */
  buy(purchase: PurchaseVO): void {
    // The purchase's fields are spread into the JSON, so the order data must already be in it when
    // this is called.
    SDKMgr.Ins.sdk.purchase(JSON.stringify({ method: 'buy', ...purchase }), ({ result }) => {
      // A failure clears only its own purchase, never a newer one. After a success it stays
      // pending until RechargeModule hears of the payment and clears it.
      if (result !== CMD_RESULT.Success && module().purchaseInfo === purchase) module().purchaseInfo = null;
    });
  }

  #order(goods: Goods, code: string): void {
    const { selectServer, account, tokenFromPhp } = AgentMgr.Ins;
    const serverId = selectServer?.s_id ?? 0;
    const purchase = new PurchaseVO(goods.id, goods.price, serverId, code, goods.name);
    // Stored before the request goes out, since the reply counts only while this very object is
    // pending. If B is bought while A's order is being fetched, B stands here and A's reply is
    // ignored.
    module().purchaseInfo = purchase;
    const parameters: HttpParameters = httpParameters({
      action: 'pay_order',
      username: account,
      token: tokenFromPhp,
      server_id: String(serverId),
      product_id: String(goods.id),
      code,
    });
    GameHttp.Ins.get(HostType.Recharge, parameters, (error, text) => {
      // The order of a purchase that another one has replaced is nobody's.
      if (module().purchaseInfo === purchase) this._getOrderCallback(error, text);
    });
  }

  /** Some regions pay on a page in the browser. Whatever goes wrong there, the platform takes the payment. */
  #askForPage(purchase: PurchaseVO, area_lang: string): void {
    const { qvgid, loginExtData } = AgentMgr.Ins;
    const parameters = httpParameters({
      action: 'Vrek_cutPaymentApi',
      client_id: qvgid,
      user_id: AgentMgr.Ins.suid,
      area_lang,
      timestamp: String(loginExtData.timestamp ?? ''),
    });
    GameHttp.Ins.get(HostType.GameCenter, parameters, (error, text) => {
      if (module().purchaseInfo !== purchase) return;
      // An error is passed on as null, and whenever no link results the SDK's payment follows.
      // With a link, the purchase stays pending while the player is on the page.
      const link = webPaymentLink(error ? null : parseReply<PaymentSwitchReply>(text));
      if (link) SDKMgr.Ins.sdk.openURL(link);
      else this.buy(purchase);
    });
  }
}
