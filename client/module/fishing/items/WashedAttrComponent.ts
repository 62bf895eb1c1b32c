import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { optionalChild } from '#client/extension/prefab/child';
import { SimpleAttrComponent, type SimpleAttrRow } from '#client/pieces/item/SimpleAttrComponent';

export type WashedRow = SimpleAttrRow & {
  /** The finer the attribute, the finer the garment that bears it. */
  cloth?: string;
  effectName?: string;
  showEffect?: boolean;
};

/** An attribute of the gear, hung up to dry. */
@RefClass
export class WashedAttrComponent extends SimpleAttrComponent<WashedRow> {
  @optionalChild(GameSprite) accessor img_cloth: GameSprite | null = null;

  override setData(row: WashedRow): void {
    super.setData(row);
    if (this.img_cloth) this.img_cloth.source = row.cloth ?? '';
  }
}
