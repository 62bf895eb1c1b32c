import type { RewardList } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { fitGrid } from '#client/module/common/entites/fitGrid';
import { Node } from '#engine/Node';

/** The window's frame, and the least that its title needs. */
const [FRAME, NARROWEST] = [72, 460];

/** A lit shop window with what can be won: from a box, a section, a rank. */
@RefClass
export class CommonRewardPreviewView extends BasePanel {
  override skinName = 'resources/prefabs/view/entites/commonRewardPreviewView';
  @child(Node) accessor background!: Node;
  @child(Node) accessor gp_title!: Node;
  @child(Node) accessor lb_close!: Node;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RewardEntry>;

  override updateView({ entityList }: { entityList: RewardList }): void {
    fitGrid(this.list, entityList.length, { columns: 4, rows: 4, margin: 12 });
    this.background.setSize(Math.max(NARROWEST, this.list.node.width + FRAME), this.list.node.height + FRAME);
    // A tap beside the window closes it.
    this.root.setSize(this.background.width, this.background.height);
    this.gp_title.y = this.background.height / 2 + 6;
    this.lb_close.y = -this.background.height / 2 - 34;
    this.list.dataProvider = EntityDataLoader.Ins.getRewardList(entityList.entites).entites.map((entityLoader) => ({ entityLoader }));
  }
}
