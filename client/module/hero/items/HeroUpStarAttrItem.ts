import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';

/** `next`: the value after the next star. */
export type StarAttr = { type: number; value: number; next: number };

@RefClass
export class HeroUpStarAttrItem extends BaseComponent<StarAttr> {
  @child(GameSprite) accessor attrIcon!: GameSprite;
  @child(Label) accessor attrName!: Label;
  @child(Label) accessor attrCurValue!: Label;
  @child(Node) accessor upGroup!: Node;
  @child(Label) accessor attrUpValue!: Label;
  @child(Node) accessor arrowImg!: Node;
  @child(Label) accessor attrNextValue!: Label;

  override setData(row: StarAttr): void {
    super.setData(row);
    const { type, value, next } = row;
    this.attrIcon.source = GeneralConfig.getAttrIcon(type);
    this.attrName.string = GeneralConfig.getAttrName(type);
    this.attrCurValue.string = attrText(type, value);
    this.attrUpValue.string = `(+${attrText(type, GeneralConfig.getAttrGain(type, value, next))})`;
    this.attrNextValue.string = attrText(type, next);
    this.upGroup.active = this.arrowImg.active = this.attrNextValue.node.active = next > value;
  }
}
