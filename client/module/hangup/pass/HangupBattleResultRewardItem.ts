/*
 * Shows one reward in a list row by giving the row's first `BaseItem` the loader that fits the
 * entity.
 */
import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';

/** One thing that a passed section pays. */
@RefClass
export class HangupBattleResultRewardItem extends BaseComponent<Entity> {
  override setData(entity: Entity): void {
    super.setData(entity);
    // The prefab must contain a `BaseItem`; with none, the assignment below throws.
    const [item] = this.node.getComponentsInChildren(BaseItem);
    item!.loader = EntityDataLoader.Ins.getDataLoader(entity);
  }
}
