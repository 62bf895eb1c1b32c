import { SHOP_ITEM_BG_FRAME_COLOR } from '#client/core/constant/quality';
import { SHOP_NOT_ALLOW_TIPS } from '#client/core/constant/reward';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { ShopGoods } from '#client/module/shop/ShopGoods';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';

/** A thing that hangs in the lining of the coat, with its price tag. Of what is sold out only a sign is left. */
@RefClass
export class ShopUIItem extends ListItemRenderComponent<ShopGoods> {
  @child(ColorCostBtnComponent, 'node_purchase') accessor price!: ColorCostBtnComponent;
  @child(GameLabel, 'lb_time') accessor time!: GameLabel;

  frame(): ChildState {
    return { source: SHOP_ITEM_BG_FRAME_COLOR[this.data.entity.color] };
  }

  gp_goods(): ChildState {
    return { active: !this.#isSoldOut };
  }

  gp_sold(): ChildState {
    return { active: this.#isSoldOut };
  }

  baseItemNode(): ChildState {
    return { data: this.data.entity, setBlack: this.data.lock !== '' };
  }

  lab_name(): ChildState {
    return { string: this.data.entity.name };
  }

  lb_limit(): ChildState {
    const { left, row: { limit } } = this.data;
    return { string: i18n`限购 ${left}/${limit}`, active: limit > 0 && this.data.lock === '' };
  }

  gp_discount(): ChildState {
    return { active: this.data.isCheaper };
  }

  blb_discount(): ChildState {
    return { string: this.data.discountText };
  }

  /** It glitters: nothing gets much cheaper. */
  gp_effect(): ChildState {
    return { active: this.data.isBargain };
  }

  gp_lock(): ChildState {
    return { active: this.data.lock !== '' };
  }

  lb_lock(): ChildState {
    return { string: this.data.lock };
  }

  onGpLockTap(): void {
    PopMgr.Ins.show(i18n(SHOP_NOT_ALLOW_TIPS[this.data.row.lock![0]]!));
  }

  onNodePurchaseTap(): void {
    const { info: { type }, place: { grid, id }, row } = this.data;
    openView('ShopBuyNumView', UILayerType.View, { shopConfig: row, type, buyNum: 1, id, grid, add10: row.limit === 0 });
  }

  override onUpdateComponentDone(): void {
    const [type, code, num] = this.data.price();
    this.price.cost = { type, code, num };
    this.price.node.active = this.data.lock === '';
    this.#showTime();
  }

  protected override update(): void {
    if (this._data && this.#isSoldOut) this.#showTime();
  }

  /** When there is something here again. */
  #showTime(): void {
    this.time.string = TimerManager.Ins.getFormatBySecond1(this.data.secondsToNext);
  }

  get #isSoldOut(): boolean {
    return this.data.left <= 0;
  }
}
