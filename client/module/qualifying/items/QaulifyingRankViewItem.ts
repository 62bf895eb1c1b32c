import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { QualifyingStageItem } from '#client/module/qualifying/items/QualifyingStageItem';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';

/** A row of the ranked players, with the badge that each has reached. */
@RefClass
export class QaulifyingRankViewItem extends RnakSubViewItem {
  @child(QualifyingStageItem) accessor stageNode!: QualifyingStageItem;

  override setData(row: RankRow | null): void {
    super.setData(row);
    if (row) this.stageNode.data = row.rankData.key || 1;
  }
}
