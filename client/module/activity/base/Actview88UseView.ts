/*
 * Asks how many times an exchange shall be made, shows rewards and price for that number, and
 * hands the number to the caller's `buy`. `initRunData` must come first, as it stores the exchange
 * and sets the bounds of the number picker. Each change of the picker redraws through
 * `updateView`; a tap checks the costs again before anything is bought.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { affordableTimes } from '#client/core/entity/affordableSteps';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';

export type Exchange = {
  title: string;
  rewards: readonly RewardTriple[];
  costs: readonly RewardTriple[];
  most: number;
  buy: (num: number) => void;
  /**
   * With a label the picker starts at its maximum, and the button shows this text without a price.
   */
  label?: string;
};

/**
 * Builds new triples, so the entries passed in keep their amounts for the next number.
 */
const times = (entries: readonly RewardTriple[], num: number): RewardTriple[] => entries.map(([type, code, each]) => [type, code, each * num]);

/** Before something of the game is given for something else: how often, and for how much. */
@RefClass
export class Actview88UseView extends BasePanel {
  override skinName = 'activity/prefabs/views/Actview88UseView';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ListView) accessor list_rewards!: ListView;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  #exchange!: Exchange;

  override initRunData(exchange: Exchange): void {
    this.#exchange = exchange;
    // The scarcest cost sets the limit: at most 10, with stock for 7 and 3 times, gives 3. It
    // never drops below 1, so the panel still shows a price when the player can't pay.
    this.mult_opt_group.max = Math.max(1, Math.min(exchange.most, ...exchange.costs.map(affordableTimes)));
    this.mult_opt_group.num = exchange.label ? this.mult_opt_group.max : 1;
    // Goes by what the exchange allows, not by what is affordable: the picker stays visible even
    // if its maximum is 1.
    this.mult_opt_group.node.active = exchange.most > 1;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_buy, this.#buy);
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, () => this.updateView());
  }

  override updateView(): void {
    const { title, rewards, costs, label } = this.#exchange;
    const { num: count } = this.mult_opt_group;
    this.lb_title.string = title;
    this.list_rewards.dataProvider = GeneralConfig.convertRewardList(times(rewards, count));
    // The button has room for the first cost; an exchange without costs falls back to zeros.
    const [[type, code, num] = [0, 0, 0]] = times(costs, count);
    this.btn_buy.string = label ?? i18n('兑 换');
    this.btn_buy.cost = label ? null : { type, code, num };
  }

  #buy(): void {
    const { num } = this.mult_opt_group;
    // All costs count here, not just the one on the button. If something is lacking, the panel
    // stays open and `buy` isn't called.
    if (!EntityDataLoader.Ins.checkEnough(times(this.#exchange.costs, num), true)) return;
    this.#exchange.buy(num);
    this.close();
  }
}
