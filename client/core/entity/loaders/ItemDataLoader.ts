/*
 * Answers for items, which the bag counts by code. Details open in one of two views, depending on
 * whether the item has contents. The way to the shop leads from the item's `goodsId` to the goods
 * and then to the shop's reply, and it ends silently where one of them is absent.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { BaseEntityDataLoader, type IconRect } from '#client/core/entity/BaseEntityDataLoader';
import type { EntityActionType } from '#client/core/entity/EntityActionType';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { contentsOf } from '#client/rules/items';

type Owned = { level?: number; expiredDt?: number };

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeItem)
export class ItemDataLoader extends BaseEntityDataLoader<ItemLO, Owned> {
  override get config(): ItemLO | null {
    return ItemLO.get(this.code);
  }

  override get hasNum(): number {
    return named('BagModule')?.getItemNumByID(this.code) ?? 0;
  }

  get expiredDt(): number {
    return this._originData?.expiredDt ?? 0;
  }

  /** Boxes show what may be in them. */
  override showDetails(_action: EntityActionType, posInfo: IconRect): void {
    const view = contentsOf(this.config).length ? 'ItemSimpleDetailView_Box' : 'ItemSimpleDetailView';
    this.openDetails(view, posInfo);
  }

  /** Offers as many packs as are missing, where the shop sells the item now. */
  override showBuyView(): void {
    const goodsId = this.config?.goodsId;
    const goods = goodsId ? ShopLO.get(goodsId) : null;
    const shop = named('ShopModule');
    if (!goods || !shop) return;
    // The rest runs when the shop has its data, and what is missing is worked out only then. With
    // 5 wanted, none owned and 2 in a pack it is ceil(5 / 2) = 3 packs; with 7 owned it would be
    // -1, which is raised to 1. The pack's size is the number of the first entry in the goods.
    shop.getShopInfo(goods.type, () => {
      const record = [...(shop.curShopInfo?.buyRecords ?? [])].find(({ id }) => id === goodsId);
      // No record for these goods means that the shop doesn't offer them now.
      if (!record) return;
      openView('ShopBuyNumView', UILayerType.View, {
        shopConfig: goods,
        type: goods.type,
        buyNum: Math.max(1, Math.ceil((this.num - this.hasNum) / goods.goods.entites[0]!.num)),
        id: goods.id,
        grid: record.grid ?? 0,
        add10: true,
      });
    });
  }
}
