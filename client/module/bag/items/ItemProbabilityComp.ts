import { COLOR_2_FONT_COLOR, COLOR_CONFIG } from '#client/core/constant/quality';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';

type Likely = { item: BaseEntityDataLoader; probability: number };
export type ProbabilityGroup = { color: number; items: Likely[] };

/** 9999 of ten thousand is "99.99%". */
const percentOf = (probability: number): string => `${Math.floor(probability) / 100}%`;

/** All that can come in one colour. */
@RefClass
export class ItemProbabilityComp extends BaseComponent<ProbabilityGroup> {
  @child(GameLabel) accessor lb_color!: GameLabel;
  @child(ListView) accessor items!: ListView<Likely>;

  override setData(group: ProbabilityGroup): void {
    super.setData(group);
    this.items.setItemComponent(ItemProbabilityItemComp);
    this.lb_color.string = i18n(COLOR_CONFIG[group.color]?.name ?? '');
    this.lb_color.color = COLOR_2_FONT_COLOR[group.color]!;
    this.items.dataProvider = group.items;
  }
}

/** One thing with its chance. */
@RefClass
export class ItemProbabilityItemComp extends BaseComponent<Likely> {
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_probability!: GameLabel;

  override setData(likely: Likely): void {
    super.setData(likely);
    const { item, probability } = likely;
    this.base_item.loader = item;
    this.lb_name.string = item.name;
    this.lb_name.color = COLOR_2_FONT_COLOR[item.color]!;
    this.lb_probability.string = percentOf(probability);
  }
}
