import type { Entity } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** Something that a new beginning gives back. */
@RefClass
export class MagicalRebornPanelItem extends BaseComponent<{ itemData: Entity }> {
  @child(BaseItem) accessor item!: BaseItem;

  override setData(row: { itemData: Entity }): void {
    super.setData(row);
    this.item.data = row.itemData;
  }
}
