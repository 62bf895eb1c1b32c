import type { ShopLO } from '#client/config/lo/ShopLO';
import { affordableTimes } from '#client/core/entity/affordableSteps';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ShopUIItem2 } from '#client/module/shop/items/ShopUIItem2';
import { ShopGoods } from '#client/module/shop/ShopGoods';
import { ShopModule } from '#client/module/shop/ShopModule';
import { ShopModuleEventType } from '#client/module/shop/ShopModuleEventType';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import type { ShopType_Shop_Enum } from '#client/proxy/proto/ShopProto';

/** At once, of what has no limit. */
const MOST = 999;

/** `buyNum`: the count to begin with; `grid`: where the goods `id` lie in the shop; `add10`: bigger steps. */
export interface Purchase {
  shopConfig: ShopLO;
  type: ShopType_Shop_Enum;
  id: number;
  grid: number;
  buyNum: number;
  add10?: boolean;
}

/** The counter: how many the player takes, and what that costs. */
@RefClass
export class ShopBuyNumView extends BasePanel {
  override skinName = 'shop/prefabs/ShopBuyNumSkin';
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(ShopUIItem2, 'gp_counter') accessor counter!: ShopUIItem2;
  @child(BaseItem, 'gp_baseitem') accessor base_item!: BaseItem;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(GameLabel) accessor lb_buyCountTip!: GameLabel;
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  #purchase!: Purchase;
  #goods!: ShopGoods;

  override addEvents(): void {
    this.needs.tap(this.btn_buy, this.#buy);
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, () => this.#showPrice());
    this.needs.listen(ShopModule.Ins, ShopModuleEventType.SHOP_INFO_UPDATE, () => this.#show());
  }

  override updateView(purchase: Purchase): void {
    this.#purchase = purchase;
    this.#show();
    this.mult_opt_group.num = purchase.buyNum;
  }

  /** The goods may be gone in the meantime. */
  #show(): void {
    const { type, id, grid, add10 = false } = this.#purchase;
    const info = ShopModule.Ins.infoOf(type);
    const goods = info && ShopGoods.allOf(info).find(({ place }) => place.id === id && place.grid === grid);
    if (!goods || goods.left <= 0) return this.close();
    this.#goods = goods;
    const { entity, left, row: { limit } } = goods;
    this.lb_name.string = entity.name;
    this.counter.data = goods;
    this.lb_buyCountTip.node.active = limit > 0;
    this.lb_buyCountTip.string = i18n`限购 ${left}/${limit}`;
    this.mult_opt_group.max = Math.max(1, Math.min(left, affordableTimes(goods.price()), MOST));
    for (const button of [this.mult_opt_group.a10Btn, this.mult_opt_group.r10Btn]) if (button) button.node.active = add10;
    this.mult_opt_group.closeRanks();
    this.#showPrice();
  }

  #showPrice(): void {
    const [type, code, num] = this.#goods.price(this.mult_opt_group.num);
    this.btn_buy.cost = { type, code, num };
  }

  #buy(): void {
    const { num } = this.mult_opt_group;
    if (!EntityDataLoader.Ins.checkEnough([this.#goods.price(num)], true)) return;
    ShopModule.Ins.buy(this.#purchase.type, this.#goods.place, num, () => this.close());
  }
}
