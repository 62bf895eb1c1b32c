import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import { ConfigMgr } from '#client/core/manager/ConfigMgr';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { helpButton } from '#client/module/common/help/helpButton';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { WalletModule } from '#client/module/recharge/WalletModule';
import type { ShopPage } from '#client/module/shop/items/ShopPageItem';
import { offerRefresh } from '#client/module/shop/offerRefresh';
import { ShopConfig } from '#client/module/shop/ShopConfig';
import { ShopGoods } from '#client/module/shop/ShopGoods';
import { Shopkeeper } from '#client/module/shop/Shopkeeper';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopModuleEventType } from '#client/module/shop/ShopModuleEventType';
import { ShopProxy } from '#client/module/shop/ShopProxy';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ShopType_Shop_Enum as Shop, type ShopInfo_Shop_S2C } from '#client/proxy/proto/ShopProto';
import { ShopWork } from '#client/rules/shop';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { Toggle, TOGGLED } from '#engine/Toggle';
import { Widget } from '#engine/Widget';

const { EPropertyTypeGold: GOLD, EPropertyTypeDiamond: DIAMOND, EPropertyTypeFishGoldMoney: FISH_MONEY } = Currency;

/** How high the buttons stand. */
const FOOT = 156;
/** The width of a tab. */
const TAB = 220;
/** The caption of the refresh button, without and with a price. */
const [ALONE, BESIDE_PRICE] = [{ x: 0, width: 300 }, { x: -70, width: 170 }];

/** The black market: a raccoon opens his coat. The other shops have hung their goods there, too. */
@RefClass
export class ShopRefreshView extends BaseView {
  override skinName = 'shop/prefabs/ShopRefreshRoot';
  override isOpaque = true;
  @child(ListView) accessor list_items!: ListView<ShopPage>;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(Node) accessor gp_tabs!: Node;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(Node) accessor sp_1!: Node;
  @child(Node) accessor gp_foot!: Node;
  @child(Node) accessor gp_btn!: Node;
  @child(Node) accessor gp_pocket!: Node;
  @child(GameSprite) accessor img_pocket!: GameSprite;
  @child(GameLabel) accessor lb_countTime!: GameLabel;
  @child(GameLabel) accessor lb_free!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(ColorCostBtnComponent) accessor btn_refresh!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_refresh!: GameLabel;
  @child(Toggle) accessor check_autoBuy!: Toggle;
  @child(GameButton) accessor btn_autoBuy!: GameButton;
  @child(GameLabel) accessor tip_lb!: GameLabel;
  @child(GameSprite) accessor dealer!: GameSprite;
  @child(Node) accessor speech!: Node;
  @child(Node) accessor flap_left!: Node;
  @child(Node) accessor flap_right!: Node;
  readonly shopProxy = ShopModule.Ins;
  onCloseCB?: () => void;
  #type = Shop.ShopTypeRefresh;
  #keeper!: Shopkeeper;
  /** What hangs in the coat, and what of it has been sold. */
  #shown = { goods: '', sold: 0 };

  override init(): void {
    this.#keeper = new Shopkeeper(this);
  }

  override initRunData(data: { shopType?: Shop; onCloseCB?: () => void } | null): void {
    this.#type = data?.shopType ?? Shop.ShopTypeRefresh;
    this.onCloseCB = data?.onCloseCB;
    this.#shown = { goods: '', sold: 0 };
    this.list_items.dataProvider = [];
    this.#keeper.stop();
    this.#keeper.say('welcome');
  }

  override addEvents(): void {
    helpButton(this.needs, this.btn_help, Module.ShopMystical);
    this.needs.tap(this.btn_refresh, this.#refresh);
    this.needs.tap(this.btn_autoBuy, this.#editAutoBuy);
    this.needs.add(onTap(this.dealer.node, () => this.#keeper.say('chat')));
    this.needs.listen(this.shopProxy, ShopModuleEventType.SHOP_INFO_UPDATE, this._updateViewCB);
    for (const currency of [GOLD, DIAMOND, FISH_MONEY]) this.needs.listen(WalletModule.Ins, currency, this.#showMoney);
    this.needs.every(1, () => this.#showTimes());
    this.needs.on(this.check_autoBuy.node, TOGGLED, this.#switchAutoBuy);
  }

  override updateView(): void {
    const shops = ShopConfig.openShops;
    this.gp_tabs.active = shops.length > 1;
    this.gp_foot.y = this.gp_tabs.active ? this.gp_tabs.height : 0;
    Object.assign(this.list_items.node.getComponent(Widget)!, { bottom: FOOT + this.gp_foot.y }).align();
    this.sp_1.width = this.gp_tabs.width / shops.length;
    this.tabbar.node.getComponent(Layout)!.gapX = this.sp_1.width - TAB;
    this.tabbar.onItemSelectCallback = (type) => this.#enter(type);
    this.tabbar.setData(shops.map(({ type, name, icon }) => ({ index: type, text: name, icon })));
    this.tabbar.setIndex(this.#type);
  }

  override onClose(): void {
    this.#keeper.stop();
    this.onCloseCB?.();
  }

  /** How the player stands with some shop has arrived. */
  _updateViewCB(): void {
    const info = this.#info;
    if (!info) return;
    const goods = ShopGoods.allOf(info);
    const now = { goods: goods.map(({ place: { id, discount } }) => `${id}/${discount}`).join(), sold: goods.reduce((sum, { place }) => sum + place.num, 0) };
    const before = this.#shown;
    this.#shown = now;
    if (before.goods && before.goods !== now.goods) {
      this.#keeper.say('fresh');
      this.#keeper.changeGoods(() => this.#hang(goods));
    } else {
      if (before.goods && now.sold > before.sold) this.#keeper.say(hasMore(goods) ? 'sold' : 'empty');
      this.#hang(goods);
    }
    this.#showButtons(info);
    this.#showMoney();
    this.#showTimes();
    if (this.#type === Shop.ShopTypeRefresh) this.shopProxy.markSeen();
  }

  /** Other goods for diamonds. */
  buyCount(): void {
    if (this.#info) offerRefresh(this.#info);
  }

  get #info(): ShopInfo_Shop_S2C | null {
    return this.shopProxy.infoOf(this.#type);
  }

  #enter(type: Shop): void {
    this.#type = type;
    const place = this.tabbar.data.findIndex(({ index }) => index === type);
    this.sp_1.x = (place + 0.5) * this.sp_1.width - this.gp_tabs.width / 2;
    this.#shown = { goods: '', sold: 0 };
    if (type !== Shop.ShopTypeRefresh) this.#keeper.say('neighbour');
    this._updateViewCB();
    this.shopProxy.getShopInfo(type);
  }

  #hang(goods: readonly ShopGoods[]): void {
    const finds = goods.filter(({ isSteady }) => !isSteady);
    const steady = goods.filter(({ isSteady }) => isSteady);
    this.list_items.dataProvider = [{ title: '', goods: finds }, { title: finds.length ? i18n('天天都有') : '', goods: steady }]
      .filter((page) => page.goods.length > 0);
  }

  #showButtons({ type, freeRefreshTimes, buyCount, isAutoBuy }: ShopInfo_Shop_S2C): void {
    this.gp_btn.active = ShopWorkLO.get(type)!.workType === ShopWork.Changing;
    // The other shops hang only a few things here.
    this.gp_pocket.active = !this.gp_btn.active;
    this.img_pocket.source = ShopConfig.openShops.find((shop) => shop.type === type)?.icon ?? '';
    const isFree = freeRefreshTimes > 0;
    this.lb_refresh.string = isFree ? i18n('免费刷新') : i18n('刷新');
    const [price] = ConfigMgr.publicBuyCostConfig(ShopConfig.ShopInfo[type]!.moduleId, buyCount)?.costs.entites ?? [];
    Object.assign(this.lb_refresh.node, isFree ? ALONE : BESIDE_PRICE);
    this.btn_refresh.cost = isFree ? null : price;
    this.check_autoBuy.isChecked = isAutoBuy;
  }

  #showMoney(): void {
    const codes = this.#type === Shop.ShopTypeBait ? [FISH_MONEY] : [GOLD, DIAMOND];
    this.resourceBar.setData({ data: codes.map((code) => [Entity.EEntityTypeMoney, code, true] as const), gap: 12 });
  }

  #showTimes(): void {
    const info = this.#info;
    if (!info) return;
    const now = serverTime();
    const until = (time: number): string => TimerManager.Ins.getFormatBySecond1(Math.max(time - now, 0));
    this.lb_countTime.string = until(info.renewDt);
    this.lb_free.string = info.freeRefreshTimes > 0
      ? i18n`剩余${info.freeRefreshTimes}次`
      : info.freeRefreshDt
      ? i18n`${until(info.freeRefreshDt)} 后免费`
      : '';
  }

  #refresh(): void {
    const info = this.#info;
    if (!info) return;
    if (info.freeRefreshTimes > 0) this.shopProxy.refreshForFree(this.#type, () => PopMgr.Ins.show(i18n('刷新成功')));
    else this.buyCount();
  }

  /** An empty shopping list is filled first. */
  #switchAutoBuy(isOn: boolean): void {
    ShopProxy.Ins.SetAutoSwitchRequest({ type: this.#type, isOn }, [this.#type]);
    if (isOn && !this.#info?.autoBuyIds.length) this.#editAutoBuy();
  }

  #editAutoBuy(): void {
    openView('ShopAutoBuyPanel', UILayerType.View, { shopType: this.#type });
  }
}

/** Of what changes; a shop that always has the same sells that. */
function hasMore(goods: readonly ShopGoods[]): boolean {
  const finds = goods.filter(({ isSteady }) => !isSteady);
  return (finds.length ? finds : goods).some(({ left }) => left > 0);
}
