import type { Entity } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** Something that comes back. */
@RefClass
export class HeroRebornPutDownPanelItem extends BaseComponent<Entity> {
  @child(BaseItem) accessor baseItem!: BaseItem;

  override setData(entity: Entity): void {
    super.setData(entity);
    this.baseItem.data = entity;
  }
}
