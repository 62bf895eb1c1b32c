/*
 * Lets the player buy several levels of a pass at once. The number chosen in mult_opt_group drives
 * everything: a change of it recomputes the target level, the rewards gained and the price, and
 * buying sends that same number. Nothing is cached; the pass and the costs are looked up anew at
 * each step.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { passOf } from '#client/module/activity/passes/passState';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';

/** Stops that one would rather skip, and the luggage that waits there. */
export abstract class BuyLevels extends ActivityBasePanel {
  @child(GameLabel) accessor lb_use!: GameLabel;
  @child(ScrollerListComponent) accessor gp_allRewards!: ScrollerListComponent;
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, this.buy);
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, this.onOptNumChanged);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const pass = passOf(this.code);
    if (!pass) return;
    const left = pass.levels.length - pass.data.level;
    // Also ends the panel after a purchase that reached the last level, since the update that
    // follows finds nothing left to buy.
    if (left <= 0) return void this.close();
    // The limit is set before the preview is drawn, because onOptNumChanged reads the number from
    // this same group.
    this.mult_opt_group.max = left;
    this.onOptNumChanged();
  }

  onOptNumChanged(): void {
    const pass = passOf(this.code);
    if (!pass) return;
    const { data: { level, isPurchase }, levels } = pass;
    const to = level + this.mult_opt_group.num;
    // Levels count from 1 and the array from 0, so slicing from the current level starts at the
    // next one. At level 10 with 3 chosen, slice(10, 13) gives levels 11 to 13. Paid rewards are
    // counted only if the ticket is bought.
    const rewards = levels.slice(level, to).flatMap(({ free, paid }) => (isPurchase ? [...free, ...paid] : free));
    this.lb_use.string = i18n`升到${to}级，可多领：`;
    this.gp_allRewards.replaceAll(GeneralConfig.convertRewardList(rewards.reduce<RewardTriple[]>((sum, each) => GeneralConfig.rewardsAdd(sum, [each]), [])));
    // The button has room for one cost, so it shows the first; buy checks all of them. Without any
    // cost it shows zeros.
    const [type, code, num] = this.#costs[0] ?? [0, 0, 0];
    this.btn_buy.cost = { type, code, num };
  }

  buy(): void {
    if (EntityDataLoader.Ins.checkEnough(this.#costs, true)) this.operate({ num: this.mult_opt_group.num });
  }

  get #costs(): RewardTriple[] {
    // Builds new triples, so the configured prices stay untouched: a unit price of 50 with 3
    // levels chosen becomes 150.
    return (passOf(this.code)?.levelCosts ?? []).map(([type, code, num]) => [type, code, num * this.mult_opt_group.num]);
  }
}
