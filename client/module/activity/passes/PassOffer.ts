/*
 * Shows what the paid track of a pass holds and sells it. Rewards, price and level are read from
 * passOf at each update, and the panel closes itself as soon as an update finds the pass bought.
 * The buy button goes through buyGift, which gets the goods and the same reward list that is on
 * display. GUIDE, the hero shown here, is exported for other panels.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { passOf } from '#client/module/activity/passes/passState';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** Who shows the luggage. */
export const GUIDE = 41000406;

/** All that a pass brings to whoever buys it, and its price. */
export abstract class PassOffer extends ActivityBasePanel {
  @child(ScrollerListComponent) accessor gp_allRewards!: ScrollerListComponent;
  @child(CommonButtonComponent) accessor btn_buy!: CommonButtonComponent;
  @child(GameLabel) accessor lb_now!: GameLabel;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, () => {
      // Looked up at the moment of the tap, so the goods belong to the current state of the pass;
      // without data the tap does nothing.
      const pass = passOf(this.code);
      if (pass) buyGift(this.code, pass.goods, this.code, this.#rewards);
    });
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const pass = passOf(this.code);
    if (!pass) return;
    // The ticket is bought: back to the stops.
    if (pass.data.isPurchase) return void this.close();
    this.heroDynamicModel.model = HeroDataLoader.of({ code: GUIDE }).model;
    this.gp_allRewards.replaceAll(GeneralConfig.convertRewardList(this.#rewards));
    this.btn_buy.string = priceOf(pass.goods) ?? i18n('购 买');
    // Names the levels whose paid rewards are made up for at once, such as 1—12 at level 12. At
    // level 0 there are none, so the line stays empty.
    this.lb_now.string = pass.data.level ? i18n`激活后立刻补领1—${pass.data.level}级` : '';
  }

  get #rewards(): RewardTriple[] {
    // Sums the paid track over all levels, also those not reached yet. Without data it yields an
    // empty list.
    return (passOf(this.code)?.levels ?? []).reduce<RewardTriple[]>((sum, { paid }) => GeneralConfig.rewardsAdd(sum, paid), []);
  }
}
