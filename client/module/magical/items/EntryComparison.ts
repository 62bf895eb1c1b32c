import type { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { MathLabel } from '#client/extension/display/MathLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { entryValue } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { MagicalEntryInfo } from '#client/module/magical/types/Magical';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';

/** Where the arrow stands between two attributes, and between two skills. */
const ARROWS = { attribute: { scale: 0.4, y: -110.5 }, skill: { scale: 0.8, y: -142.5 } };

/** What an entry gives now, and what it will give. */
@RefClass
export class EntryComparison extends BaseComponent<MagicalEntryInfo | null> {
  @child(SkillItemComponent) accessor leftSkill!: SkillItemComponent;
  @child(SkillItemComponent) accessor rightSkill!: SkillItemComponent;
  @child(GameLabel) accessor leftSkillLevel!: GameLabel;
  @child(GameLabel) accessor rightSkillLevel!: GameLabel;
  @child(GameLabel) accessor leftAttrName!: GameLabel;
  @child(GameLabel) accessor rightAttrName!: GameLabel;
  @child(GameLabel) accessor leftAttrValue!: GameLabel;
  @child(MathLabel) accessor rightAttrValue!: MathLabel;
  @child(Node) accessor leftBg!: Node;
  @child(Node) accessor rightBg!: Node;
  @child(Node) accessor rightMaxStarImg!: Node;
  @child(Node) accessor arrowImg!: Node;

  override setData(entry: MagicalEntryInfo | null): void {
    super.setData(entry);
    this.node.active = entry?.isShow === true;
    const { leftSkill, leftAttrName, leftAttrValue, rightSkill, rightAttrName, rightAttrValue, leftSkillLevel, rightSkillLevel } = this;
    const components = [leftSkill, leftAttrName, leftAttrValue, rightSkill, rightAttrName, rightAttrValue, leftSkillLevel, rightSkillLevel];
    for (const node of [...components.map((component) => component.node), this.rightMaxStarImg, this.leftBg, this.rightBg]) node.active = false;
    this.#placeArrow(ARROWS.attribute);
    const now = entry?.isShow ? MagicalUtil.getMagicalAttrUpStarCfg(entry.id, entry.level) : null;
    if (!now || !entry) return;
    const next = MagicalUtil.getMagicalAttrUpStarCfg(entry.id, entry.level + 1);
    this.#showNow(now);
    this.#showNext(next ?? now);
    this.rightBg.active = next !== null && next.skill > 0;
    this.rightMaxStarImg.active = next === null;
  }

  #showNow({ skill, attr }: MagicalUpstarLO): void {
    if (skill) {
      showSkill(this.leftSkill, this.leftSkillLevel, skill);
      this.leftBg.active = true;
      return this.#placeArrow(ARROWS.skill);
    }
    const [type, value] = attr[0]!;
    showText(this.leftAttrName, GeneralConfig.getAttrName(type));
    showText(this.leftAttrValue, `+${entryValue(type, value)}`);
  }

  #showNext({ skill, attr }: MagicalUpstarLO): void {
    if (skill) return showSkill(this.rightSkill, this.rightSkillLevel, skill);
    const [type, value] = attr[0]!;
    showText(this.rightAttrName, GeneralConfig.getAttrName(type));
    this.rightAttrValue.node.active = true;
    this.rightAttrValue.suffix = GeneralConfig.getAttrSuffix(type) + (GeneralConfig.isWholeAttrType(type) ? i18n('（唯一）') : '');
    this.rightAttrValue.value = GeneralConfig.getAttrValue(type, value);
  }

  #placeArrow({ scale, y }: { scale: number; y: number }): void {
    this.arrowImg.scale = scale;
    this.arrowImg.y = y;
  }
}

function showText(label: GameLabel, text: string): void {
  label.node.active = true;
  label.string = text;
}

function showSkill(icon: SkillItemComponent, level: GameLabel, code: number): void {
  icon.node.active = true;
  icon.data = { code };
  showText(level, `Lv.${SkillBaseLO.get(code)!.level}`);
}
