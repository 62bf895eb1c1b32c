import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** A prize of the note that tells what there is to be won today. */
@RefClass
export class ActView343TipItemComp extends BaseComponent<{ entityData: EntityReference }> {
  @child(BaseItem) accessor baseItemNode!: BaseItem;

  override setData(data: { entityData: EntityReference }): void {
    super.setData(data);
    this.baseItemNode.data = data.entityData;
  }
}
