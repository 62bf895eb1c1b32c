import { RefreshShopLO } from '#client/config/lo/RefreshShopLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { AutoBuyRow } from '#client/module/shop/items/ShopAutoBuyItem';
import { isOpen, ShopGoods } from '#client/module/shop/ShopGoods';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopProxy } from '#client/module/shop/ShopProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';
import { FULL_PRICE, priceOf } from '#client/rules/shop';

/** The shopping list: what is on it is bought as soon as it turns up. */
@RefClass
export class ShopAutoBuyPanel extends BasePanel {
  override skinName = 'shop/prefabs/ShopAutoBuyPanel';
  @child(ScrollerListComponent) accessor autoBuyList!: ScrollerListComponent<AutoBuyRow>;
  @child(CommonButtonComponent) accessor sure_btn!: CommonButtonComponent;
  #type!: ShopType_Shop_Enum;
  #ticked = new Set<number>();

  override addEvents(): void {
    this.needs.tap(this.sure_btn, this.#save);
  }

  override updateView({ shopType }: { shopType: ShopType_Shop_Enum }): void {
    this.#type = shopType;
    const info = ShopModule.Ins.infoOf(shopType);
    const here = new Map((info ? ShopGoods.allOf(info) : []).reverse().map((goods) => [goods.row.id, goods]));
    const ids = new Set(RefreshShopLO.store.getValues().filter(({ type }) => type === shopType).map(({ goodsId }) => goodsId));
    const rows = [...ids].map((id) => ShopLO.get(id)!).filter(isOpen);
    this.#ticked = new Set(info?.autoBuyIds);
    this.autoBuyList.dataProvider = rows.map((row) => ({
      row,
      here: here.get(row.id) ?? null,
      price: here.get(row.id)?.price() ?? priceOf(row, FULL_PRICE, info?.section ?? 1)[0]!,
      ticked: this.#ticked,
    }));
  }

  #save(): void {
    ShopProxy.Ins.SetAutoBuyGoodsRequest({ type: this.#type, ids: [...this.#ticked] }, [this.#type, () => this.close()]);
  }
}
