import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { SkillItemComponent, type SkillData } from '#client/pieces/item/SkillItemComponent';
import { ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/** What a skill does, and what unlocks it. */
@RefClass
export class SkillDetailPanel extends BasePanel {
  override skinName = 'hero/prefabs/skillDetailPanel';
  @child(SkillItemComponent) accessor skillItem!: SkillItemComponent;
  @child(GameLabel) accessor skillName!: GameLabel;
  @child(GameLabel) accessor skillType!: GameLabel;
  @child(GameLabel) accessor skillDesc!: GameLabel;
  @child(GameLabel) accessor unlockTxt!: GameLabel;

  override updateView(data: SkillData): void {
    const skill = SkillBaseLO.get(data.code ?? 0);
    if (!skill) return this.logError(`技能详情界面找不到对应技能配置，code：${data.code}`);
    this._updateBaseInfo(skill);
    this.skillItem.data = { ...data, showSkillType: false };
    this.unlockTxt.string = data.unlockTips ?? '';
    this.unlockTxt.node.active = Boolean(data.unlockTips);
  }

  protected _updateBaseInfo(skill: SkillBaseLO): void {
    this.skillName.string = skill.name;
    this.skillType.string = skill.action === ESkillActionType_Battle_Enum.Action ? i18n('主动') : i18n('被动');
    this.skillDesc.string = skill.desc;
  }
}
