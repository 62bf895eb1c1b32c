/*
 * Serves two passes, ModuleWarOrder and TrialBossOrder, with one set of classes. The rows tell the
 * two apart by the activity code in their data and choose their pictures by it, while the panels
 * carry the code along from one to the next. Besides the ticket, levels themselves can be bought
 * here: a button opens the panel built on BuyLevels for as long as levels are left.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import type { ChildState } from '#client/extension/list/childStates';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { BuyLevels } from '#client/module/activity/passes/BuyLevels';
import { PassActConfig } from '#client/module/activity/passes/PassActConfig';
import { PassLevelRow } from '#client/module/activity/passes/PassLevelRow';
import { PassOffer } from '#client/module/activity/passes/PassOffer';
import { ForPass } from '#client/module/activity/passes/passScreen';
import { passOf } from '#client/module/activity/passes/passState';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const FOLDER = 'activity/new_ui/33/auto/zhanling_img';

@RefClass
export class ActView33Comp extends PassLevelRow {
  override img_bg() {
    // The ground behind the last stop depends on the row's data, so it is chosen at each call. It
    // must be set before super.img_bg(), which reads terminus for the end row.
    this.terminus = `${FOLDER}_${this.#isArena ? 'zldiban04' : 'zldiban02'}.png`;
    return super.img_bg();
  }

  img_platform(): ChildState {
    return { source: `activity/new_ui/pass/platform_${this.#isArena ? 'green' : 'rust'}` };
  }

  /**
   * An arrow function, so the activity is looked up when the ground is asked for and not while the
   * row is being constructed.
   */
  protected idle = () => `${FOLDER}_${this.#isArena ? 'lvsexuanxiang' : 'hongsexuanxiang'}.png`;

  get #isArena(): boolean {
    return this.data.activityCode === Activity.ModuleWarOrder;
  }
}

/** The passes that fights in the arena and against invading monsters fill. */
@RefClass
export class ActView33 extends ForPass(ActivityBasePanel) {
  override skinName = 'activity/prefabs/views/ActView33';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameButton) accessor btn_level!: GameButton;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    // _updateList scrolls only when _orderCode differs from the code. Resetting it lets the list
    // start at the player's level again each time run data is set.
    this._orderCode = 0;
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_level, () => openView('ActView33BuyLevelView', UILayerType.View, { activityCode: this.code }));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.decorateTitle(this.lb_title);
    const pass = passOf(this.code);
    // Hidden while the pass has no data and once the last level is reached: with 30 levels it
    // shows at level 29 and not at 30. BuyLevels closes itself under the same condition.
    this.btn_level.node.active = pass !== null && pass.data.level < pass.levels.length;
  }

  override _onBtnActivateTap(): void {
    openView('ActView33RewardView', UILayerType.View, { activityCode: this.code });
  }
}

@RefClass
export class ActView33RewardView extends PassOffer {
  override skinName = 'activity/prefabs/views/ActView33RewardView';
}

@RefClass
export class ActView33BuyLevelView extends BuyLevels {
  override skinName = 'activity/prefabs/views/ActView33BuyLevelView';
}

@RegisterActConfig(Activity.ModuleWarOrder, Activity.TrialBossOrder)
export class ActConfig33 extends PassActConfig {
  override view = ActView33;
}
