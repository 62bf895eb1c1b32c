import { attrText } from '#client/component/ui/item/HeroAttrItemComponent';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    HeroTransformViewAttrItem: HeroTransformViewAttrItem;
  }
}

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
