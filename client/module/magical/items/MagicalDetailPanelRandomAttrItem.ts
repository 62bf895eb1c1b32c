import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';

/** A skill, or an attribute with its value as tables store it. */
export type EntryRow = { skillId?: number; type?: number; value?: number; valuePrefix?: string };

const HEIGHT = 40;

/** An attribute of a saved value, as magicals show it: what counts for the whole team says so. */
export function entryValue(type: number, value: number): string {
  return GeneralConfig.getAttrValueStr(type, value) + (GeneralConfig.isWholeAttrType(type) ? i18n('（唯一）') : '');
}

/** One entry of a magical. */
@RefClass
export class MagicalDetailPanelRandomAttrItem extends BaseComponent<EntryRow> {
  @child(GameLabel) accessor attrName!: GameLabel;
  @child(GameLabel) accessor attrValue!: GameLabel;
  @child(GameSprite) accessor iconSprite!: GameSprite;
  @optionalChild(GameSprite) accessor skillIcon: GameSprite | null = null;
  @child(GameRichText) accessor skillDesc!: GameRichText;

  override setData(row: EntryRow | null | undefined): void {
    if (!row) return;
    super.setData(row);
    const { skillId, type = 0, value = 0, valuePrefix = '' } = row;
    const skill = skillId ? SkillBaseLO.get(skillId) : null;
    this.skillDesc.node.active = skill !== null;
    if (this.skillIcon) this.skillIcon.node.active = skill !== null;
    this.attrName.node.active = this.attrValue.node.active = skill === null;
    if (skill) return this.#showSkill(skill);
    this.iconSprite.source = GeneralConfig.getAttrIcon(type);
    this.attrName.string = GeneralConfig.getAttrName(type);
    this.attrValue.string = valuePrefix + entryValue(type, value);
    this.node.height = HEIGHT;
  }

  #showSkill({ iconName, name, desc }: SkillBaseLO): void {
    this.iconSprite.source = 'magical/ui/auto/shenqi_img_jineng';
    if (this.skillIcon) this.skillIcon.source = ResPathUtils.getShuzhiPath(iconName);
    this.skillDesc.string = `<outline color=#000000 width=2><color=#ce6fff>${name}</color>：\n${desc}</outline>`;
    this.node.height = this.skillDesc.node.height;
  }
}
