import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';

/** What a step adds to an attribute. */
export type AttrGain = { type: number; gain: number };

@RefClass
export class HeroTransformViewAttrItem extends BaseComponent<AttrGain> {
  @child(GameSprite) accessor attrIcon!: GameSprite;
  @child(GameLabel) accessor attrName!: GameLabel;
  @child(GameLabel) accessor attrGain!: GameLabel;

  override setData(row: AttrGain): void {
    super.setData(row);
    const { type, gain } = row;
    this.attrIcon.source = GeneralConfig.getAttrIcon(type);
    this.attrName.string = GeneralConfig.getAttrName(type);
    this.attrGain.string = attrText(type, gain, '+');
  }
}
