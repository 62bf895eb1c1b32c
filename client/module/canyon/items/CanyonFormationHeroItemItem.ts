import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { Hero } from '#client/module/hero/types/Hero';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { Node } from '#engine/Node';

export interface CanyonFormationHeroItemItemVo {
  hero: Hero;
  /** From 0 to 1; nothing where it doesn't matter. */
  life?: number;
  isChosen: boolean;
}

/** A hero who may come along, or who has: with the life that is left to him. */
@RefClass
export class CanyonFormationHeroItemItem extends BaseComponent<CanyonFormationHeroItemItemVo> {
  @child(BaseItem) accessor heroItem!: BaseItem;
  @child(commonProgressBar) accessor life_bar!: commonProgressBar;
  @child(Node) accessor img_chosen!: Node;
  @child(Node) accessor img_out!: Node;

  override setData(data: CanyonFormationHeroItemItemVo): void {
    super.setData(data);
    const { hero, life, isChosen } = data;
    this.heroItem.data = HeroDataLoader.of(hero);
    this.life_bar.node.active = life !== undefined;
    this.life_bar.init(life ?? 1, 1);
    this.img_chosen.active = isChosen;
    this.img_out.active = life === 0;
    UIUtils.setGrey(this.heroItem.node, life === 0);
  }
}
