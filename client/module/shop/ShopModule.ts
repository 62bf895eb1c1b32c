import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { CommonModule } from '#client/module/common/CommonModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { ShopMgr } from '#client/module/shop/ShopMgr';
import { ShopModuleEventType } from '#client/module/shop/ShopModuleEventType';
import { ShopProxy } from '#client/module/shop/ShopProxy';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ShopType_Shop_Enum as Shop, type BuyRecord_Shop_S2C, type ShopInfo_Shop_S2C } from '#client/proxy/proto/ShopProto';

const SEEN = 'shop/seen';

/** How the player stands with the shops. */
@MVCRegister
export class ShopModule extends BaseModule<{ [ShopModuleEventType.SHOP_INFO_UPDATE]: [] }> {
  static get Ins() {
    return single(this);
  }

  /** The state that came last, of whichever shop. */
  curShopInfo: ShopInfo_Shop_S2C | null = null;
  readonly #infos = new Map<number, ShopInfo_Shop_S2C>();
  readonly #renewal = this.needs.timer();

  override onEnterGame(): void {
    NoticeMgr.Ins.registerCB(NoticeType.SHOP_ShopTypeRefresh, () => this.#hasNews, this, Module.ShopMystical);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Shop, openBlackMarket));
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this.#adWatched);
    // How far he is, the player learns after he has come in.
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.UnlockTypeUpdate, this.#visitFirst);
  }

  override onExitGame(): void {
    this.curShopInfo = null;
    this.#infos.clear();
  }

  override onUpdateData(): void {
    this.#visit();
  }

  /** Null until the shop has been asked. */
  infoOf(type: Shop): ShopInfo_Shop_S2C | null {
    return this.#infos.get(type) ?? null;
  }

  getShopInfo(type: Shop, callback?: () => void): void {
    ShopProxy.Ins.GetShopInfoRequest({ type }, [type, callback]);
  }

  updateShopInfo({ info, type }: { info: ShopInfo_Shop_S2C; type: Shop }): void {
    this.curShopInfo = info;
    this.#infos.set(type, info);
    if (type === Shop.ShopTypeRefresh) this.#awaitNews(info);
    this.dispatchEvent(ShopModuleEventType.SHOP_INFO_UPDATE);
    NoticeMgr.Ins.updateNotice(NoticeType.SHOP_ShopTypeRefresh);
  }

  /** The callback hears of the success. */
  buy(type: Shop, { id, grid }: Pick<BuyRecord_Shop_S2C, 'id' | 'grid'>, num: number, callback?: () => void): void {
    ShopProxy.Ins.BuyGoodsRequest({ type, id, grid, num }, [type, callback]);
  }

  /** Pays for other goods. */
  buyRefreshCount(type: Shop, callback?: () => void): void {
    const buyCount = this.infoOf(type)?.buyCount ?? 0;
    ShopProxy.Ins.RefreshGoodsRequest({ type, isFree: false, buyCount }, [type, callback]);
  }

  refreshForFree(type: Shop, callback?: () => void): void {
    ShopProxy.Ins.RefreshGoodsRequest({ type, isFree: true, buyCount: 0 }, [type, callback]);
  }

  /** The player has had a look at the goods: they are no news any more. */
  markSeen(): void {
    UserCacheMgr.Ins.saveData(SEEN, this.infoOf(Shop.ShopTypeRefresh)?.renewDt);
    NoticeMgr.Ins.updateNotice(NoticeType.SHOP_ShopTypeRefresh);
  }

  get #hasNews(): boolean {
    return UserCacheMgr.Ins.getData<number>(SEEN) !== this.infoOf(Shop.ShopTypeRefresh)?.renewDt;
  }

  #visitFirst(): void {
    if (!this.infoOf(Shop.ShopTypeRefresh)) this.#visit();
  }

  /** What the player wants bought by itself is bought when somebody looks at new goods. */
  #visit(): void {
    if (UnlockMgr.Ins.checkPass(Module.ShopMystical).allow) this.getShopInfo(Shop.ShopTypeRefresh);
  }

  /** Other goods come by themselves, and so does the next free refresh. */
  #awaitNews({ renewDt, freeRefreshDt }: ShopInfo_Shop_S2C): void {
    const next = Math.min(renewDt, freeRefreshDt || Infinity) - serverTime();
    this.#renewal.later(Math.max(next, 0) + 1, () => this.#visit());
  }

  #adWatched(_type: unknown, [ad]: [ad?: Partial<AdParams> | null]): void {
    const type = Shop.ShopTypeRefresh;
    if (ad?.ad_position === 'ShopRefreshCount') ShopProxy.Ins.RefreshGoodsByADRequest({ type }, [type]);
  }
}

const openBlackMarket = (): void => ShopMgr.Ins.openByType({ shopType: Shop.ShopTypeRefresh });
