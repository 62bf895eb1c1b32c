/*
 * Keeps the goods on sale and the pending purchase, and tells listeners when the goods or the
 * recharge tabs change. RechargeMgr does the requests: it sets the pending purchase and hands the
 * goods list back here. A pushed payment success clears the purchase and fetches the list again,
 * while leaving the game empties both.
 */
import { PlayerModuleEventType, RechargeModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { readReply } from '#client/core/http/readReply';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { BagModule } from '#client/module/bag/BagModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { PurchaseVO } from '#client/module/recharge/PurchaseVO';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { Goods, GoodsListReply } from '#client/proxy/proto/HttpProto';

type Events = { [Event.GoodListUpdated]: []; [Event.RechargeActivityChanged]: []; [Event.PushRechargeSuccessPPush]: [orderId: string] };
import { VOUCHER } from '#client/rules/recharge';

/** What is sold for money, and the purchase that is on its way. */
@MVCRegister
export class RechargeModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  /** They pay for gifts, 1 元 each. */
  readonly vouchersCode = VOUCHER;
  /**
   * Null while nothing is pending. RechargeMgr compares this object by identity, so putting a copy
   * here would make it drop the replies to the running purchase.
   */
  purchaseInfo: PurchaseVO | null = null;
  #goods = new Map<number, Goods>();

  override onEnterGame(): void {
    // openRecharge is a constant declared below the class; that works because it is read only when
    // this method runs, after the file has been loaded.
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Recharge, openRecharge));
    this.needs.listen(this, Event.PushRechargeSuccessPPush, this.#paid);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.VipLevelUpdate, this.#tabsChanged);
  }

  override onExitGame(): void {
    // An order or page reply that arrives after this no longer matches and is ignored.
    this.purchaseInfo = null;
    this.#goods.clear();
  }

  /** In the order of the list. */
  get goodsList(): Goods[] {
    return [...this.#goods.values()];
  }

  getGoodInfo(id: number | string): Goods | null {
    // Text ids work as well: '12' finds the goods 12. An unknown or non-numeric id gives null.
    return this.#goods.get(Number(id)) ?? null;
  }

  /** The list that was there stays when none comes. */
  onGoodsList(error: string, text: string | null): void {
    const reply = readReply<GoodsListReply>(error, text);
    if (!reply) return;
    // The map is replaced as a whole, so goods missing from the new list disappear. If an id comes
    // twice, the later entry wins but keeps the place of the first.
    this.#goods = new Map(reply.goods.map((goods) => [goods.id, goods]));
    this.dispatchEvent(Event.GoodListUpdated);
  }

  showRechargeVouchersBarUI(): boolean {
    return BagModule.Ins.getItemNumByID(this.vouchersCode) > 0;
  }

  /** What was bought for the first time costs or brings something else now. */
  #paid(): void {
    // Cleared at once, without waiting for the new list.
    this.purchaseInfo = null;
    RechargeMgr.Ins.getGoodList();
  }

  #tabsChanged(): void {
    // The tabs may depend on the VIP level, so its change is passed on as an event of this module.
    this.dispatchEvent(Event.RechargeActivityChanged);
  }
}

const openRecharge = (): void => RechargeMgr.Ins.openRechargeView();
