import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Hero } from '#client/module/hero/types/Hero';
import { Label } from '#engine/Label';

export type BeforeAndAfter = {
  name: string;
  leftAttr: number | string;
  leftAttrSuffix?: string;
  rightAttr: number | string;
  rightAttrSuffix?: string;
  /** The values are numbers to be shortened. */
  formatValue?: boolean;
  showBackground?: boolean;
};

/** What a step of growth has changed: name, value before, arrow, value after. */
@RefClass
export class HeroUpgradeAttrItem extends BaseComponent<BeforeAndAfter> {
  @child(Label) accessor valueName!: Label;
  @child(Label) accessor leftAttr!: Label;
  @child(Label) accessor rightAttr!: Label;
  @child(GameSprite) accessor background!: GameSprite;

  override setData(row: BeforeAndAfter): void {
    super.setData(row);
    const written = (value: number | string): string => (row.formatValue ? NumberFormatUtils.formatNumStyle1(Number(value)) : String(value));
    this.valueName.string = row.name;
    this.leftAttr.string = written(row.leftAttr) + (row.leftAttrSuffix ?? '');
    this.rightAttr.string = written(row.rightAttr) + (row.rightAttrSuffix ?? '');
    this.background.enabled = row.showBackground === true;
  }
}

type Attributes = Pick<Hero, 'attr'>;

/** Some attributes before a step and after it. */
export function changesOf(types: readonly number[], before: Attributes, after: Attributes): BeforeAndAfter[] {
  return types.map((type) => {
    const suffix = GeneralConfig.getAttrSuffix(type);
    return {
      name: `${GeneralConfig.getAttrName(type)}：`,
      leftAttr: GeneralConfig.getAttrValue(type, before.attr.getValue(type)),
      leftAttrSuffix: suffix,
      rightAttr: GeneralConfig.getAttrValue(type, after.attr.getValue(type)),
      rightAttrSuffix: suffix,
      formatValue: true,
    };
  });
}

/** Attack, life, defence and speed. */
export function mainAttributes(before: Attributes, after: Attributes): BeforeAndAfter[] {
  return changesOf([1, 2, 3, 4], before, after);
}
