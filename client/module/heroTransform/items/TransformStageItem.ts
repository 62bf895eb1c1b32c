import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { HeroTransformUtil } from '#client/module/heroTransform/utils/HeroTransformUtil';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { SkillItemComponent } from '#client/pieces/item/SkillItemComponent';
import { buffsOfStage } from '#client/rules/heroTransform';

/** A stage with its skills. `chosen`: the one that the hero has kept; `act` chooses, or chooses anew. */
export type StageRow = { stage: number; isReached: boolean; chosen: number; act: (row: StageRow) => void };

const CHOICES = [0, 1, 2];

@RefClass
export class TransformStageItem extends BaseComponent<StageRow> {
  @child(GameSprite) accessor stageSign!: GameSprite;
  @child(GameLabel) accessor stageName!: GameLabel;
  @child(GameLabel) accessor stageState!: GameLabel;
  @child(CommonButtonComponent) accessor btnStage!: CommonButtonComponent;

  override setData(row: StageRow): void {
    super.setData(row);
    const { stage, isReached, chosen } = row;
    this.stageSign.source = `heroTransform/new_ui/part_${stage}${isReached ? '_done' : ''}`;
    this.stageName.string = i18n(HeroTransformUtil.sectionNames[stage - 1]!);
    this.stageState.string = isReached ? '' : i18n('完成后三选一');
    this.btnStage.node.active = isReached;
    this.btnStage.string = chosen ? i18n('重 选') : i18n('挑 选');
    for (const choice of CHOICES) {
      const code = buffsOfStage(stage)[choice]!;
      const skill = this.node.find(`skill${choice}`)!.getComponent(SkillItemComponent)!;
      skill.data = { code, showSkillType: false };
      UIUtils.setBlack(skill.node, chosen > 0 && chosen !== code, 0.45);
      this.node.find(`chosen${choice}`)!.active = chosen === code;
    }
  }

  protected override onLoad(): void {
    this.btnStage.onTap(() => this._data.act(this._data));
  }
}
