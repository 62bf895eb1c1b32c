import { BaseItemType } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { canCompound, type HeroChips } from '#client/module/hero/utils/heroChips';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

/** An owned hero, or the chips of one to come. */
export type HeroBagEntry = { hero: Hero; chips?: undefined } | { hero?: undefined; chips: HeroChips };

@RefClass
export class HeroBagViewItem extends BaseComponent<HeroBagEntry> {
  @child(BaseItem) accessor heroItem!: BaseItem;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(Node) accessor onPosImg!: Node;
  @child(Node) accessor redNode!: Node;
  @child(Node) accessor compoundImg!: Node;
  @child(GameLabel) accessor compoundNum!: GameLabel;

  override setData(entry: HeroBagEntry): void {
    super.setData(entry);
    const { hero, chips } = entry;
    const loader = HeroDataLoader.of(hero ?? { code: chips.heroCode });
    const isReady = chips !== undefined && canCompound(chips);
    this.heroItem.itemType = BaseItemType.Plus;
    this.heroItem.data = loader;
    this.heroName.string = loader.name;
    this.onPosImg.active = (hero?.pos ?? 0) > 0;
    this.compoundImg.active = isReady;
    this.compoundNum.node.active = chips !== undefined;
    this.compoundNum.string = chips ? `${chips.owned}/${chips.needed}` : '';
    UIUtils.setGrey(this.heroItem.node, chips !== undefined && !isReady);
    this.redNode.active = isReady || (hero !== undefined && HeroModule.Ins.isHeroCanUpStar(hero));
  }
}
