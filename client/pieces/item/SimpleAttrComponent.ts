import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';
import { Label } from '#engine/Label';

export type SimpleAttrRow = {
  type: number;
  value: number;
  /** Behind the name. */
  appendTxt?: string;
  toFixed?: number;
  /** `ATTR_TYPE` */
  attrType?: number;
  valueTxtColor?: string;
};

/** An attribute's name and value, nothing else. */
@RefClass
export class SimpleAttrComponent<Row extends SimpleAttrRow = SimpleAttrRow> extends BaseComponent<Row> {
  @optionalChild(Label) accessor attrName: Label | null = null;
  @optionalChild(Label) accessor attrValue: Label | null = null;

  override setData(row: Row): void {
    super.setData(row);
    const { type, value, appendTxt = '', toFixed, valueTxtColor } = row;
    if (this.attrName) this.attrName.string = GeneralConfig.getAttrName(type) + appendTxt;
    if (!this.attrValue) return;
    this.attrValue.string = attrText(type, value, '+', toFixed);
    if (valueTxtColor) this.attrValue.color = valueTxtColor;
  }
}
