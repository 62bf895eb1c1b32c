import type { RewardList } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';

/** What can be won: from a box, a section, a rank. */
@RefClass
export class CommonRewardPreviewView extends BasePanel {
  override skinName = 'resources/prefabs/view/entites/commonRewardPreviewView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RewardEntry>;

  override updateView({ entityList }: { entityList: RewardList<BaseEntityDataLoader> }): void {
    this.list.dataProvider = entityList.entites.map((entityLoader) => ({ entityLoader }));
  }
}
