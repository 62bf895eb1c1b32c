/*
 * Shows the price and the returns of a reset and runs it once the player can pay. `updateView`
 * keeps the whole request, and `#confirm` later reads cost and callback from it. Nothing is
 * deducted here: `onReset` has to do the actual work.
 */
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** `tips` says what is undone, `rewards` what comes back, `cost` what it takes. */
export type Reset = { tips: string; rewards: readonly EntityReference[]; cost: EntityReference; onReset(): void };

/** Undoes what was learned or raised, and shows beforehand what comes back for it. */
@RefClass
export class CommonResetView extends BasePanel {
  override skinName = 'resources/prefabs/view/entites/commonResetView';
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(ListView) accessor rewardList!: ListView<EntityReference>;
  @child(CommonButtonComponent) accessor btn_cancel!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor btn_reset!: ColorCostBtnComponent;
  #reset!: Reset;

  override addEvents(): void {
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.tap(this.btn_reset, this.#confirm);
  }

  override updateView(reset: Reset): void {
    this.#reset = reset;
    this.lb_tips.string = i18n(reset.tips);
    this.rewardList.dataProvider = reset.rewards;
    this.btn_reset.cost = reset.cost;
  }

  /**
   * A cost without `num` is checked as 0. If the check fails, the panel stays open and `onReset`
   * isn't called.
   */
  #confirm(): void {
    const { type, code, num = 0 } = this.#reset.cost;
    if (!EntityDataLoader.Ins.checkEnough([[type, code, num]], true)) return;
    // The callback runs before the panel closes, so an exception thrown in it leaves the panel
    // open.
    this.#reset.onReset();
    this.close();
  }
}
