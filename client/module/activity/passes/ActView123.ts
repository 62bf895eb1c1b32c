/*
 * Puts together a pass: the main page, the row for a level, and pop-ups for activating the pass
 * and buying levels. Much of the work is left to `ForPass`, `PassLevelRow`, `PassOffer` and
 * `BuyLevels`; what the page adds is a watch on the level, so that a rise between two updates
 * opens the level-up view. Three activity codes share the page, so the pop-ups are handed
 * `this.code` to know which pass they serve.
 */
import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActEntranceBgColor, ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { BuyLevels } from '#client/module/activity/passes/BuyLevels';
import { PassActConfig } from '#client/module/activity/passes/PassActConfig';
import { PassLevelRow } from '#client/module/activity/passes/PassLevelRow';
import { PassOffer } from '#client/module/activity/passes/PassOffer';
import { ForPass } from '#client/module/activity/passes/passScreen';
import { passOf } from '#client/module/activity/passes/passState';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

@RefClass
export class ActView123Comp extends PassLevelRow {
  protected idle = () => 'activity/new_ui/123/auto/zhanling_img_hongsexuanxiang.png';
}

/** The pass that daily tasks fill. */
@RefClass
export class ActView123 extends ForPass(ActivityBaseView) {
  override skinName = 'activity/prefabs/views/ActView123';
  @child(GameButton) accessor jumpBtn!: GameButton;
  @child(GameButton) accessor btn_level!: GameButton;
  @child(GameLabel) accessor lb_title!: GameLabel;
  /**
   * The level at the last update, or -1 while there has been none since opening.
   */
  #level = -1;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    this._orderCode = 0;
    // Without this a page opened again would compare with the level of its last showing and
    // announce an old rise.
    this.#level = -1;
  }

  override addEvents(): void {
    super.addEvents();
    ActivityModule.Ins.dispatchEvent(Event.CHANGE_ENTR_BG_COLOR, ActEntranceBgColor.Red);
    this.needs.tap(this.jumpBtn, this.openTaskView);
    this.needs.tap(this.btn_level, () => openView('ActView123BuyLevelView', UILayerType.View, { activityCode: this.code }));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.lb_title.string = ActivityImgLO.get(this.code)?.des_title ?? i18n('历练战令');
    const { level = 0 } = passOf(this.code)?.data ?? {};
    // The first update finds -1 and just records the level. Going from 4 to 6 opens the view once,
    // with 6 and 4. `#level` has to be set after this line, or no rise would be seen.
    if (this.#level >= 0 && level > this.#level) openView('ActView123UpLevelView', UILayerType.View, [level, this.#level, this.code]);
    this.#level = level;
    // Hidden once the last level is reached; with no pass at all 0 < 0 hides it too.
    this.btn_level.node.active = level < (passOf(this.code)?.levels.length ?? 0);
  }

  openTaskView(): void {
    openView('TaskView');
  }

  override _onBtnActivateTap(): void {
    openView('ActView123RewardView', UILayerType.View, { activityCode: this.code });
  }
}

/**
 * `_onBtnActivateTap` opens this view by its class name as a string, so the two have to be renamed
 * together.
 */
@RefClass
export class ActView123RewardView extends PassOffer {
  override skinName = 'activity/prefabs/views/ActView123RewardView';
}

@RefClass
export class ActView123BuyLevelView extends BuyLevels {
  override skinName = 'activity/prefabs/views/ActView123BuyLevelView';
}

@RegisterActConfig(Activity.ExperienceWarOrder, Activity.ExperienceWarOrder2, Activity.ExperienceWarOrder3)
export class ActConfig123 extends PassActConfig {
  override view = ActView123;
}
