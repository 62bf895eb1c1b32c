import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { QualifyingStageItem } from '#client/module/qualifying/items/QualifyingStageItem';
import { PromotionState } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { easing } from '#engine/easing';
import { tween } from '#engine/tween';

const WORDS = { [PromotionState.None]: '', [PromotionState.Rise]: '又亮了一颗星', [PromotionState.Fall]: '掉了一颗星' };

/** In seconds, for a single star. */
const GLANCE = 3;

/** The badge before and after a match. */
@RefClass
export class QualifyingLevelUpdateView extends BasePanel {
  override skinName = 'qualifying/prefabs/qualifyingLevelUpdateView';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_what!: GameLabel;
  @child(QualifyingStageItem) accessor stage_old!: QualifyingStageItem;
  @child(QualifyingStageItem) accessor stage_new!: QualifyingStageItem;

  override initRunData(_levels: { oldLevel: number; level: number } | null): void {}

  override updateView(levels: { oldLevel: number; level: number } | null): void {
    const { oldLevel, level } = levels ?? { oldLevel: 1, level: 1 };
    const state = level > oldLevel ? PromotionState.Rise : level < oldLevel ? PromotionState.Fall : PromotionState.None;
    const isNewStage = QualifyingUtils.getStage(level) !== QualifyingUtils.getStage(oldLevel);
    this.lb_title.string = isNewStage && state === PromotionState.Rise ? i18n('晋 级') : i18n('段位变化');
    this.lb_what.string = i18n(WORDS[state]);
    this.stage_old.data = oldLevel;
    this.stage_new.data = level;
    if (!isNewStage) this.needs.later(GLANCE, () => this.close());
    const { node } = this.stage_new;
    node.scale = 0.3;
    tween(node).delay(0.3).to(0.35, { scale: 1.25 }, easing.backOut).start();
  }
}
