import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { heroOf } from '#client/module/hero/types/Hero';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { Hero_Canyon_S2C } from '#client/proxy/proto/CanyonProto';
import { Node } from '#engine/Node';

/** Somebody on his way through the maze, or a free place. */
export interface GameHeroItemVo {
  hero: (Hero_Canyon_S2C & { isAlive: boolean }) | null;
}

const WHOLE = 1000;

/** A hero in his slot, with the life that is left to him. */
@RefClass
export class GameHeroItemComp extends BaseComponent<GameHeroItemVo> {
  @child(BaseItem) accessor heroItem!: BaseItem;
  @child(commonProgressBar) accessor life_bar!: commonProgressBar;
  @child(Node) accessor img_rise!: Node;

  override setData(data: GameHeroItemVo): void {
    super.setData(data);
    const { hero } = data;
    this.heroItem.node.active = this.life_bar.node.active = hero !== null;
    this.img_rise.active = hero?.isAlive === false;
    if (!hero) return;
    this.heroItem.data = HeroDataLoader.of(heroOf(hero.hero));
    this.life_bar.init(hero.life, WHOLE);
    UIUtils.setGrey(this.heroItem.node, !hero.isAlive);
  }
}
