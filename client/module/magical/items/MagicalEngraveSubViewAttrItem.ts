import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { entryValue } from '#client/module/magical/items/MagicalDetailPanelRandomAttrItem';
import { MagicalUtil } from '#client/module/magical/MagicalUtil';
import type { MagicalEntryInfo } from '#client/module/magical/types/Magical';
import { GIFT } from '#client/rules/magical';
import { onTap } from '#engine/tap';

export type Plate = { info: MagicalEntryInfo; selected: boolean; choose(pos: number): void };

/** An entry on its brass plate. What a magical can by nature stays as it is, and a dark plate has to be lit first. */
@RefClass
export class MagicalEngraveSubViewAttrItem extends BaseComponent<Plate> {
  @child(GameSprite) accessor plate!: GameSprite;
  @child(GameSprite) accessor attrIcon!: GameSprite;
  @child(GameLabel) accessor attrName!: GameLabel;
  @child(GameLabel) accessor attrValue!: GameLabel;

  protected override onLoad(): void {
    onTap(this.node, () => this._data.choose(this._data.info.pos));
  }

  override setData(data: Plate): void {
    super.setData(data);
    const { info: { pos, id, level, isShow }, selected } = data;
    this.plate.source = `magical/new_ui/plate_${selected ? 'chosen' : isShow && pos !== GIFT ? 'brass' : 'iron'}`;
    const row = isShow ? MagicalUtil.getMagicalAttrUpStarCfg(id, level) : null;
    const skill = row?.skill ? SkillBaseLO.get(row.skill) : null;
    const attribute = row?.attr[0];
    this.attrIcon.node.active = row !== null;
    if (skill) this.attrIcon.source = ResPathUtils.getShuzhiPath(skill.iconName);
    else if (attribute) this.attrIcon.source = GeneralConfig.getAttrIcon(attribute[0]);
    this.attrName.string = skill?.name ?? (attribute ? GeneralConfig.getAttrName(attribute[0]) : i18n('无'));
    this.attrValue.string = skill ? i18n('与生俱来') : attribute ? `+${entryValue(...attribute)}` : i18n('升星时点亮');
  }
}
