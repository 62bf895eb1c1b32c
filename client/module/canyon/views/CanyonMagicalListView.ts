import type { Entity } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import type { CanyonMagicalListItemVo } from '#client/module/canyon/items/CanyonMagicalListItem';
import { onTap } from '#engine/tap';

export interface CanyonMagicalListViewVo {
  list: readonly Entity[];
}

/** Between one and the next. */
const PACE = 0.18;

/** What was won, one after the other. */
@RefClass
export class CanyonMagicalListView extends BaseView {
  override skinName = 'canyon/prefabs/canyonMagicalListView';
  @child(ListView) accessor list!: ListView<CanyonMagicalListItemVo>;

  override addEvents(): void {
    this.needs.add(onTap(this.root, () => this._onBgTap()));
  }

  override updateView(data: CanyonMagicalListViewVo | null): void {
    this.list.dataProvider = (data?.list ?? []).map((rewardInfo, index) => ({ rewardInfo, delay: index * PACE }));
  }

  _onBgTap(): void {
    this.close();
  }
}
