import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import type { CanyonBuffItemVo } from '#client/module/canyon/items/CanyonBuffItem';

/** What the team has been given on its way, the last first. */
@RefClass
export class CanyonBuffListView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonBuffListView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonBuffItemVo>;

  override updateView(): void {
    this.list.dataProvider = [...CanyonModule.Ins.buffList].reverse().map((id) => ({ id, isChosen: false }));
  }
}
