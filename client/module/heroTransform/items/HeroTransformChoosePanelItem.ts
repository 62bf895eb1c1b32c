import { BaseItemType } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroTransformUtil } from '#client/module/heroTransform/utils/HeroTransformUtil';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** A hero who could get into the cabin, and how far he is. */
@RefClass
export class HeroTransformChoosePanelItem extends BaseComponent<Hero> {
  @child(BaseItem) accessor heroItem!: BaseItem;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(GameLabel) accessor heroStage!: GameLabel;

  override setData(hero: Hero): void {
    super.setData(hero);
    const loader = HeroDataLoader.of(hero);
    this.heroItem.itemType = BaseItemType.Plus;
    this.heroItem.data = loader;
    this.heroName.string = loader.name;
    this.heroStage.string = HeroTransformUtil.progressOf(hero.transformLevel) ?? i18n(HeroTransformUtil.sectionNames.at(-1)!);
  }
}
