import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { countUp } from '#client/extension/moments/countUp';
import { showGain } from '#client/extension/moments/gain';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

export type AttrRow = {
  /** `EAttrType_Battle_Enum` */
  type: number;
  /** As tables store it. */
  value?: number;
  /** In place of a missing value. */
  initValue?: number;
  valuePrefix?: string;
  /** Digits behind the point, for shares. */
  toFixed?: number;
  /** Parts of a point are told, too. */
  isExact?: boolean;
  typeTxtColor?: string;
  valueTxtColor?: string;
  showBackgroung?: boolean;
  /** What the next step adds, where the prefab has room for it. */
  gain?: number;
};

/** An attribute with its value: a row in the lists of heroes, skins, runes and the like. */
@RefClass
export class HeroAttrItemComponent extends BaseComponent<AttrRow> {
  @optionalChild(Label) accessor attrName: Label | null = null;
  @optionalChild(Label) accessor attrValue: Label | null = null;
  @optionalChild(GameSprite) accessor iconSprite: GameSprite | null = null;
  @optionalChild(GameSprite) accessor backgroung: GameSprite | null = null;
  @optionalChild(Node) accessor gainGroup: Node | null = null;
  @optionalChild(Label) accessor attrGain: Label | null = null;
  @optionalChild(Label) accessor attrBurst: Label | null = null;

  /** Counts up to the value that it shows now, and says how much it has won. */
  growFrom(former: number): void {
    const { type, value = 0 } = this.data;
    if (value <= former || !this.attrValue) return;
    countUp(this.attrValue, former, value, (part) => attrText(type, part));
    if (!this.attrBurst) return;
    showGain(this.attrBurst, attrText(type, GeneralConfig.getAttrGain(type, former, value), '+'));
    // What the next step adds makes room meanwhile.
    const { gainGroup } = this;
    if (!gainGroup) return;
    stopTweens(gainGroup);
    gainGroup.opacity = 0;
    tween(gainGroup).delay(1).to(0.15, { opacity: 255 }).start();
  }

  override setData(row: AttrRow): void {
    super.setData(row);
    const { type, value, initValue = 0, valuePrefix = '', toFixed, isExact = false, typeTxtColor, valueTxtColor, showBackgroung, gain = 0 } = row;
    if (this.iconSprite) this.iconSprite.source = GeneralConfig.getAttrIcon(type);
    show(this.attrName, GeneralConfig.getAttrName(type), typeTxtColor);
    show(this.attrValue, (isExact ? exactText : attrText)(type, value ?? initValue, valuePrefix, toFixed), valueTxtColor);
    if (this.backgroung && showBackgroung !== undefined) this.backgroung.enabled = showBackgroung;
    if (this.gainGroup) this.gainGroup.active = gain > 0;
    show(this.attrGain, attrText(type, gain, '+'));
  }
}

function show(label: Label | null, text: string, color?: string): void {
  if (!label) return;
  label.string = text;
  if (color) label.color = color;
}

/** An attribute's value as players read it. */
export function attrText(type: number, value: number, prefix = '', digits?: number): string {
  return NumberFormatUtils.formatNumStyle1(GeneralConfig.getAttrValue(type, value, digits), prefix) + GeneralConfig.getAttrSuffix(type);
}

function exactText(type: number, value: number, prefix: string, digits?: number): string {
  if (GeneralConfig.getAttrSuffix(type)) return attrText(type, value, prefix, digits);
  return NumberFormatUtils.formatNumStyle1(Math.floor(value) / GeneralConfig.scaleRatio, prefix);
}
