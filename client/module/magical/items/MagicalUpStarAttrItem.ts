import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';

/** Of values that rise, and of the others. */
export const [RISING, STEADY] = ['#FCF914', '#FFFFFF'] as const;

export type StarChange = { type: number; leftValue: number; rightValue: number; rightValueTxtColor: string };

/** An attribute now, and after the next step. */
@RefClass
export class MagicalUpStarAttrItem extends BaseComponent<StarChange> {
  @child(GameSprite) accessor iconSprite!: GameSprite;
  @child(GameLabel) accessor valueName!: GameLabel;
  @child(GameLabel) accessor leftAttr!: GameLabel;
  @child(GameLabel) accessor rightAttr!: GameLabel;
  @child(GameSprite) accessor upArrow!: GameSprite;

  override setData(row: StarChange): void {
    super.setData(row);
    const { type, leftValue, rightValue, rightValueTxtColor } = row;
    this.iconSprite.source = GeneralConfig.getAttrIcon(type);
    this.valueName.string = GeneralConfig.getAttrName(type);
    this.leftAttr.string = `+${GeneralConfig.getAttrValueStr(type, leftValue)}`;
    this.rightAttr.string = `+${GeneralConfig.getAttrValueStr(type, rightValue)}`;
    this.rightAttr.color = rightValueTxtColor;
    UIUtils.setGrey(this.upArrow.node, rightValue <= leftValue);
  }
}
