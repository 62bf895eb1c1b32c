/*
 * Adds the shared pass screen to a given base class, so that full pages and pop-ups can use the
 * same code. Each updateView refreshes the timer and then _updateList, which draws level,
 * progress, ticket button and rows from passState. Subclasses supply the skin and
 * _onBtnActivateTap, and may extend _updateList. The shared state is _orderCode, which remembers
 * the pass the list was last scrolled for.
 */
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import type { BaseView } from '#client/extension/ui/BaseView';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { priceOf } from '#client/module/activity/base/buyGift';
import { passOf, passProgress, passRows, type PassLevelRowVo } from '#client/module/activity/passes/passState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/**
 * Lists what a base must offer for the mixin to work. The any[] rest parameter is required by
 * TypeScript, which accepts a mixin base only with such a constructor.
 */
type Screen = abstract new (...values: any[]) => BaseView & {
  code: number;
  addEvents(): void;
  updateView(params?: { activityCode?: number }): void;
  decorateTimer(label: GameLabel): void;
  showHelp(): void;
};

/** What pages and pop-ups of passes have in common: the way so far, its stops, and the ticket for the better luggage. */
export function ForPass<S extends Screen>(Base: S) {
  abstract class PassScreen extends Base {
    @child(GameLabel) accessor lb_time!: GameLabel;
    @child(GameLabel) accessor lb_level!: GameLabel;
    @child(GameLabel) accessor allProgressNum!: GameLabel;
    @child(commonProgressBar) accessor bonus_points_pro_bar!: commonProgressBar;
    @child(ScrollerListComponent) accessor list_rewards!: ScrollerListComponent<PassLevelRowVo>;
    @child(CommonButtonComponent) accessor btn_buy!: CommonButtonComponent;
    @child(GameButton) accessor btn_help!: GameButton;
    @child(GameLabel) accessor mult_lb!: GameLabel;
    /** Of the pass whose way is shown. */
    _orderCode = 0;

    override addEvents(): void {
      super.addEvents();
      // Read through this, so the handler is the one the concrete screen implements.
      this.needs.tap(this.btn_buy, this._onBtnActivateTap);
      this.needs.tap(this.btn_help, this.showHelp);
    }

    override updateView(params?: { activityCode?: number }): void {
      super.updateView(params);
      this.decorateTimer(this.lb_time);
      this._updateList();
    }

    _updateList(): void {
      // Until info and data are both there, the labels and the list are left as they are.
      const pass = passOf(this.code);
      if (!pass) return;
      const { have, need } = passProgress(this.code);
      this.lb_level.string = String(pass.data.level);
      this.allProgressNum.string = `${have}/${need}`;
      this.bonus_points_pro_bar.init(have, need);
      this.btn_buy.node.active = !pass.data.isPurchase;
      this.btn_buy.string = i18n`激活战令 ${priceOf(pass.goods) ?? ''}`;
      // Shown only when buying would give something at once: not after the purchase, and not at
      // level 0.
      this.mult_lb.string = pass.data.isPurchase || !pass.data.level ? '' : i18n`激活后立刻补领1—${pass.data.level}级`;
      // The request names the pass but no level, so the button of each row sends the same one.
      this.list_rewards.replaceAll(passRows(this.code, () => ActivityModule.Ins.getCommonReward({ code: this.code, jsonArgs: '{}' })));
      // Begins where the player is.
      if (this._orderCode === this.code) return;
      // Remembered so that later updates, for instance after taking a reward, do not pull the list
      // away from where the player has scrolled.
      this._orderCode = this.code;
      // Goes to the last level whose free reward is taken, but not beyond the level reached. With
      // freeTo 4 and level 7 that is index 3, the fourth row; with nothing taken, -1 is raised to
      // 0.
      this.list_rewards.scrollToIndex(Math.max(Math.min(pass.data.freeTo, pass.data.level) - 1, 0));
    }

    /** What the ticket brings, and its price. */
    abstract _onBtnActivateTap(): void;
  }
  return PassScreen;
}
