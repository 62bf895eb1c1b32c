/*
 * Draws one good of a list as a cell: the item, its name and frame, a discount tag, the count
 * bought and a price button. Both `setData` and `start` lead to `dataChanged`, which waits until
 * the two have happened, in whichever order they come. The cell decides nothing about a purchase;
 * it passes the tap on to the `buy` callback in its data.
 */
import type { Entity } from '#client/config/RewardList';
import { SHOP_ITEM_BG_FRAME_COLOR } from '#client/core/constant/quality';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

/** `dis`: the share of the full price, in percent; `cur` of `max` are bought. */
export type BridgeGood = { shop: Entity; cost: Entity; dis?: number; cur?: number; max?: number; buy?: () => void };

@RefClass
export class ActView348ShopItemComp extends BaseComponent<BridgeGood> {
  @child(BaseItem, 'baseItemNode') accessor baseItem!: BaseItem;
  @child(GameSprite) accessor frame!: GameSprite;
  @child(Node) accessor gp_discount!: Node;
  @child(GameLabel) accessor blb_discount!: GameLabel;
  @child(GameLabel) accessor lab_name!: GameLabel;
  @child(GameLabel) accessor limitLb!: GameLabel;
  @child(ColorCostBtnComponent, 'node_purchase') accessor btn_purchase!: ColorCostBtnComponent;
  private _isStart = false;

  protected override start(): void {
    this._isStart = true;
    // The callback is looked up at the moment of the tap, so this one handler serves whatever data
    // the cell is given later.
    this.btn_purchase.onTap(() => this.data.buy?.());
    this.dataChanged();
  }

  override setData(data: BridgeGood): void {
    super.setData(data);
    this.dataChanged();
  }

  dataChanged(): void {
    if (!this.data || !this._isStart) return;
    const { shop, cost, dis, cur, max } = this.data;
    const loader = EntityDataLoader.Ins.getDataLoader(shop);
    this.btn_purchase.cost = cost;
    this.lab_name.string = loader?.name ?? '';
    this.gp_discount.active = Boolean(dis);
    if (dis) this.blb_discount.string = ZoneUtils.Ins.getDiscount(dis);
    // Both numbers are needed for a limit. They are compared with undefined and not tested for
    // truth, so that 0 bought of 3 still shows as 0/3.
    const isLimited = cur !== undefined && max !== undefined;
    this.limitLb.node.active = isLimited;
    if (isLimited) this.limitLb.string = `${cur}/${max}`;
    this.baseItem.data = shop;
    if (this.baseItem.frame) this.baseItem.frame.node.active = false;
    this.frame.source = SHOP_ITEM_BG_FRAME_COLOR[loader?.color ?? 0] ?? '';
    // At 3 of 3 only the words and the colour change. The button still takes taps, so `buy` has to
    // refuse by itself.
    const isSold = isLimited && cur >= max;
    this.btn_purchase.string = i18n(isSold ? '已兑换' : '兑 换');
    this.btn_purchase.color = isSold ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW;
  }
}
