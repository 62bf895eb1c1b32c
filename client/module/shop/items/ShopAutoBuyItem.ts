import type { ShopLO } from '#client/config/lo/ShopLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import type { ShopGoods } from '#client/module/shop/ShopGoods';
import { Toggle, TOGGLED } from '#engine/Toggle';

/** `here`: where it lies in the shop right now; `price`: what it costs there, or usually. */
export type AutoBuyRow = { row: ShopLO; here: ShopGoods | null; price: RewardTriple; ticked: Set<number> };

/** Goods that may turn up, to be ticked. */
@RefClass
export class ShopAutoBuyItem extends ListItemRenderComponent<AutoBuyRow> {
  @child(Toggle, 'check_autoBuy') accessor check!: Toggle;

  scaleItem(): ChildState {
    return { data: this.#entity };
  }

  item_name(): ChildState {
    return { string: this.#entity.name };
  }

  costBar(): ChildState {
    const [type, code, num] = this.data.price;
    return { data: [type, code, false, num] };
  }

  gp_discount(): ChildState {
    return { active: this.data.here?.isCheaper === true };
  }

  blb_discount(): ChildState {
    return { string: this.data.here?.discountText ?? '' };
  }

  override onUpdateComponentDone(): void {
    this.check.isChecked = this.data.ticked.has(this.data.row.id);
  }

  protected override onEnable(): void {
    super.onEnable();
    this.needs.on(this.check.node, TOGGLED, this.#tick);
  }

  get #entity() {
    const [type, code, num] = this.data.row.goods.triples[0]!;
    return EntityDataLoader.Ins.getDataLoader({ type, code, num })!;
  }

  #tick(isTicked: boolean): void {
    const { ticked, row } = this.data;
    if (isTicked) ticked.add(row.id);
    else ticked.delete(row.id);
  }
}
