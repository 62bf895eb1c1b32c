import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { ShopUIItem } from '#client/module/shop/items/ShopUIItem';
import { ShopGoods } from '#client/module/shop/ShopGoods';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopModuleEventType } from '#client/module/shop/ShopModuleEventType';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ShopType_Shop_Enum as Shop } from '#client/proxy/proto/ShopProto';

/** The floating stall of the otter, who takes nothing but fish money. */
@RefClass
export class FishingBaitShopView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingBaitShopView';
  @child(ListView) accessor list_goods!: ListView<ShopGoods>;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  collect: unknown[] = [];
  _firstUpdate = false;
  curShopType = 0;
  curWorkType = 0;
  readonly shopProxy = ShopModule.Ins;
  onCloseCB?: () => void;

  override init(): void {
    this.list_goods.setItemComponent(ShopUIItem);
  }

  override initRunData(data?: { onCloseCB?: () => void }): void {
    this.onCloseCB = data?.onCloseCB;
    this.list_goods.dataProvider = [];
    this.shopProxy.getShopInfo(Shop.ShopTypeBait, () => void (this.visible && this._updateView()));
  }

  override addEvents(): void {
    this.needs.listen(this.shopProxy, ShopModuleEventType.SHOP_INFO_UPDATE, this._updateViewCB);
    this.needs.listen(WalletModule.Ins, Currency.EPropertyTypeFishGoldMoney, this._updateViewCB);
  }

  override onClose(): void {
    this.perClose();
  }

  perClose(): void {
    this.onCloseCB?.();
  }

  _updateViewCB(): void {
    this._updateView();
  }

  /** What another shop tells is none of its business. */
  _updateView(): void {
    const info = this.shopProxy.curShopInfo;
    if (info?.type !== Shop.ShopTypeBait) return;
    this.curShopType = info.type;
    this.curWorkType = ShopWorkLO.get(info.type)?.workType ?? 0;
    this.updateList();
  }

  updateList(): void {
    this.resourceBar.data = { data: [[Entity.EEntityTypeMoney, Currency.EPropertyTypeFishGoldMoney, false]] };
    this.list_goods.dataProvider = ShopGoods.allOf(this.shopProxy.curShopInfo!);
  }
}
