import { ItemLO } from '#client/config/lo/ItemLO';
import type { RewardTriple } from '#client/config/RewardList';
import { affordableTimes } from '#client/core/entity/affordableSteps';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { EntityFacts } from '#client/module/common/entites/EntityFacts';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { contentsOf } from '#client/rules/items';

/** At once. */
const MOST = 9999;

/** `left` of `limit` may still be bought; `endDt`: when the offer ends, by the server's clock. */
export type ItemOffer = {
  entity: EntityReference;
  price: RewardTriple;
  limit?: number;
  left?: number;
  endDt?: number;
  buy(num: number): void;
};

/** Exchanges something for one thing, as often as the player likes and can. */
@RefClass
export class ItemBuyView extends EntityFacts {
  override skinName = 'resources/prefabs/view/entites/itemBuyPanel';
  @child(GameLabel) accessor lb_dt!: GameLabel;
  @child(GameLabel) accessor lb_limit!: GameLabel;
  @child(ListView) accessor gp_reward!: ListView<EntityReference>;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(ColorCostBtnComponent) accessor btn_ope!: ColorCostBtnComponent;
  #offer!: ItemOffer;

  override addEvents(): void {
    this.needs.tap(this.btn_ope, this.#buy);
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, () => this.#showPrice());
    this.needs.every(1, () => this.#showTime());
  }

  override updateView(offer: ItemOffer): void {
    const entity = EntityDataLoader.Ins.getDataLoader(offer.entity);
    if (!entity) return this.close();
    this.#offer = offer;
    this.showFacts(entity);
    const { limit, left = Infinity, price } = offer;
    this.lb_limit.node.active = limit !== undefined;
    this.lb_limit.string = i18n`限购：${left}/${limit ?? ''}`;
    const contents = contentsOf(ItemLO.get(entity.code)).map(([kind, each, amount]) => ({ type: kind, code: each, num: amount }));
    this.gp_reward.node.active = contents.length > 0;
    this.gp_reward.dataProvider = contents;
    Object.assign(this.mult_opt_group, { min: 1, max: Math.max(1, Math.min(left, affordableTimes(price), MOST)), num: 1 });
    this.#showPrice();
    this.#showTime();
  }

  get #cost(): RewardTriple {
    const [type, code, num] = this.#offer.price;
    return [type, code, num * this.mult_opt_group.num];
  }

  #showPrice(): void {
    const [type, code, num] = this.#cost;
    this.btn_ope.cost = { type, code, num };
  }

  #showTime(): void {
    const { endDt } = this.#offer;
    this.lb_dt.node.active = endDt !== undefined;
    if (endDt !== undefined) this.lb_dt.string = i18n`剩余时间：${TimerManager.Ins.getFormatBySecond4(endDt)}`;
  }

  #buy(): void {
    if (!EntityDataLoader.Ins.checkEnough([this.#cost], true)) return;
    this.#offer.buy(this.mult_opt_group.num);
    this.close();
  }
}
