import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { optionalChild } from '#client/extension/prefab/child';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

/** Something that lies about in a shop: what it lies in changes from one to the next, and its label hangs to its right or left. */
@RefClass
export class OfferThing extends BaseItem {
  index = 0;
  /** The beginning of the pictures' names; they are numbered from 1 on. */
  grounds = '';
  groundCount = 3;
  /** The colour of its name, in place of that of its quality. */
  ink = '';
  @optionalChild(GameSprite) accessor ground: GameSprite | null = null;
  @optionalChild(Node) accessor flag: Node | null = null;
  @optionalChild(Node) accessor caption: Node | null = null;

  override set renderData(data: BaseItemRenderData | null) {
    super.renderData = data;
    if (this.ground && this.grounds) this.ground.source = `${this.grounds}_${(this.index % this.groundCount) + 1}`;
    // The last one of each round looks to the other side.
    const side = (this.index + 1) % this.groundCount ? 1 : -1;
    if (this.flag) this.flag.scaleX = side;
    if (this.caption) this.caption.x = Math.abs(this.caption.x) * side;
  }

  override decorateName(data: BaseItemRenderData | null): void {
    super.decorateName(data);
    if (this.ink && this.itemName) this.itemName.color = this.ink;
  }
}
