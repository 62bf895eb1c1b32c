/*
 * Shows one toy as a shrunken, tappable item frame with its name. The entity reference is resolved
 * to a data loader once, and both frame and label are fed from it, so they speak of the same toy.
 */
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

const SCALE = 0.6;

/** A toy that the machines hold. */
@RefClass
export class ToyMakerPreItemComp extends BaseComponent<EntityReference> {
  @child(Node) accessor itemNode!: Node;
  @child(BaseItem) accessor frame!: BaseItem;
  @child(GameLabel) accessor itemName!: GameLabel;

  override setData(entity: EntityReference): void {
    super.setData(entity);
    // The reference has to resolve: the name is read from the loader below without a check.
    const loader = EntityDataLoader.Ins.getDataLoader(entity)!;
    this.itemNode.scale = SCALE;
    this.frame.touchEnable = true;
    this.frame.data = loader;
    this.itemName.string = loader.name;
  }
}
