import { HeroLO } from '#client/config/lo/HeroLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { ALL_PROFESSIONS, professionTabs } from '#client/module/hero/utils/professionTabs';
import { HeroTransformModule } from '#client/module/heroTransform/HeroTransformModule';
import { HeroTransformChoosePanelItem } from '#client/module/heroTransform/items/HeroTransformChoosePanelItem';
import type { Node } from '#engine/Node';

/** Who gets into the cabin. */
@RefClass
export class HeroTransformChoosePanel extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformChoosePanel';
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ScrollerListComponent) accessor heroes!: ScrollerListComponent<Hero>;
  private _curIndex = ALL_PROFESSIONS;

  override init(): void {
    this.heroes.setItemComponent(HeroTransformChoosePanelItem);
    this.heroes.addItemTouchEvent((_node: Node, index: number) => this.#choose(this.heroes.dataProvider[index]!), this);
    this.tabbar.onItemSelectCallback = (index) => this._updateTab(index);
    this.tabbar.setData(professionTabs());
  }

  override updateView(): void {
    this.tabbar.setIndex(ALL_PROFESSIONS);
  }

  private _updateTab(index: number): void {
    this._curIndex = index;
    this._updateHeroList();
  }

  private _updateHeroList(): void {
    const isShown = ({ code }: Hero): boolean => this._curIndex === ALL_PROFESSIONS || HeroLO.get(code)!.profession === this._curIndex;
    this.heroes.replaceAll(inOrder(HeroModule.Ins.heroList).filter(isShown));
  }

  #choose({ uuid }: Hero): void {
    this.close();
    HeroTransformModule.Ins.choose(uuid);
  }
}
