import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

/** What may come out of the thing that is used. `color`: of that thing. */
export type Outcome = {
  type: number;
  code: number;
  num: number;
  isSelect: boolean;
  color: number;
  index: number;
  /** The player may choose it. */
  isShowToggle: boolean;
};

/** One outcome, with a tick where it is chosen. */
@RefClass
export class BagItemUseComp extends BaseComponent<Outcome> {
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameSprite) accessor toggle!: GameSprite;
  @child(Node) accessor img_chosen!: Node;

  override setData(outcome: Outcome): void {
    super.setData(outcome);
    // What can be chosen is chosen by a touch.
    this.base_item.touchEnable = !outcome.isShowToggle;
    this.base_item.loader = EntityDataLoader.Ins.getDataLoader(outcome);
    this.toggle.node.active = outcome.isShowToggle;
    this.toggle.source = `resources/ui/kit/check_${outcome.isSelect ? 'on' : 'off'}`;
    this.img_chosen.active = outcome.isSelect;
  }
}
