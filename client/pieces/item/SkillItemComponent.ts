import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { ESkillActionType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type SkillData = {
  code?: number;
  /** False draws it grey. */
  unlock?: boolean;
  showSkillType?: boolean;
  /** What unlocks it; the details tell. */
  unlockTips?: string;
};

const NAME_COLORS = { active: '#edc199', passive: '#edcb99' };

/** The icon of a skill, with a badge that tells active ones from passive ones. A tap shows the details. */
@RefClass
export class SkillItemComponent<Data extends SkillData = SkillData> extends BaseComponent<Data> {
  /** Taps do nothing. */
  blockTouch = false;
  @optionalChild(GameSprite) accessor skillIcon: GameSprite | null = null;
  @optionalChild(Label) accessor skillName: Label | null = null;
  @optionalChild(GameSprite) accessor activeSkill: GameSprite | null = null;
  @optionalChild(Node) accessor activeSkillLb: Node | null = null;
  @optionalChild(GameSprite) accessor passiveSkill: GameSprite | null = null;
  @optionalChild(Node) accessor passiveSkillLb: Node | null = null;
  @optionalChild(Node) accessor lock: Node | null = null;

  override setData(data: Data): void {
    super.setData(data);
    const skill = data.code ? SkillBaseLO.get(data.code) : null;
    if (data.code && !skill) this.logError(`code=${data.code}技能在配置中不存在，策划自行检查`);
    if (!skill) return this.reset();
    if (this.skillIcon) this.skillIcon.source = ResPathUtils.getShuzhiPath(skill.iconName);
    const isActive = skill.action === ESkillActionType_Battle_Enum.Action;
    this.showName(skill.name, isActive);
    this.showType(data.showSkillType === false ? null : isActive);
    UIUtils.setGrey(this.node, data.unlock === false);
    if (this.lock) this.lock.active = data.unlock === false;
  }

  override reset(): void {
    if (this.skillIcon) this.skillIcon.source = '';
    this.showName('', false);
    this.showType(null);
    if (this.lock) this.lock.active = false;
  }

  protected showName(name: string, isActive: boolean): void {
    if (!this.skillName) return;
    this.skillName.string = name;
    this.skillName.color = isActive ? NAME_COLORS.active : NAME_COLORS.passive;
  }

  /** Null for no badge. */
  protected showType(isActive: boolean | null): void {
    badge(this.activeSkill, this.activeSkillLb, isActive === true, '01');
    badge(this.passiveSkill, this.passiveSkillLb, isActive === false, '02');
  }

  protected showDetails(): void {
    openView('SkillDetailPanel', UILayerType.View, this._data);
  }

  protected override onLoad(): void {
    onTap(this.node, () => this.showDetails(), () => !this.blockTouch && Boolean(this._data?.code));
  }
}

function badge(ground: GameSprite | null, caption: Node | null, shown: boolean, number: string): void {
  if (!ground || !caption) return;
  ground.node.active = caption.active = shown;
  if (shown) ground.source = `resources/new_ui/skill/juese_img_cwjineng_${number}`;
}
