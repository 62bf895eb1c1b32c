import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FishIconItemComponent } from '#client/module/fishing/items/FishIconItemComponent';
import type { FishVo } from '#client/module/fishing/records';
import { Node } from '#engine/Node';

export type BoxFish = { fish: FishVo; isChosen: boolean };

/** A fish of the box; a tap chooses it. */
@RefClass
export class FishingBoxListItemComponent extends BaseComponent<BoxFish> {
  @child(FishIconItemComponent) accessor fishIconItem!: FishIconItemComponent;
  @child(Node) accessor img_chosen!: Node;

  override setData(row: BoxFish): void {
    super.setData(row);
    this.fishIconItem.data = row.fish;
    this.img_chosen.active = row.isChosen;
  }
}
