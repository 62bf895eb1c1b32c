/*
 * Lets the player choose a number, shows what that number costs and hands it to whoever opened the
 * panel. `updateView` works out the limit and sets up the chooser; each change there comes back
 * through `_setValueTo`, which prices the button anew. The tap then tests limit and cost for the
 * number last stored and calls `buy`. The panel itself requests nothing and changes no count, so
 * the purchase belongs to the callback.
 */
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import type { RewardTriple } from '#client/config/RewardList';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { MultOptGroup } from '#client/pieces/item/MultOptGroup';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** How many can be bought: what the day and the player's rank still allow, whichever is less. */
export interface BuyTimes {
  /** What is bought. */
  itemCfg?: { type: number; code: number };
  /** The mode whose attempts these are, where no thing stands for one. */
  module?: MODULE_Common_Enum;
  maxBuyNum?: number;
  /**
   * Taken as a second upper limit, not as a count to subtract: with `maxBuyNum` 5 and `hasBuyNum`
   * 3 the limit is 3. Either one left out sets no limit.
   */
  hasBuyNum?: number;
  /** The line under the chooser. */
  bottom_tips?: string;
  /** Offers ten more in place of the most. */
  add10?: boolean;
  /** Of so many together; `attemptCosts` of the rules knows those of the modes. */
  costsOf?: (num: number) => readonly RewardTriple[];
  /** Without it the button is grey. */
  buy?: (num: number) => void;
}

/** The ticket window: further attempts of a mode, as many as the player likes. */
@RefClass
export class CommonBuyTimesPanel extends BasePanel {
  override skinName = 'resources/prefabs/common/commonBuyTimesPanel';
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(MultOptGroup) accessor mult_opt_group!: MultOptGroup;
  @child(ColorCostBtnComponent) accessor btn_buy!: ColorCostBtnComponent;
  @child(GameLabel) accessor lb_buyCountTip!: GameLabel;
  private _canBuyMaxNum = 0;
  #value = 1;
  #data!: BuyTimes;

  override addEvents(): void {
    this.needs.tap(this.btn_buy, this._onCostBtnTap);
    this.needs.listen(this.mult_opt_group, MultOptGroupTypes.NumberChanged, (_type, [num]) => this._setValueTo(num as number));
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.ItemAccessJump, this.close);
  }

  override updateView(data: BuyTimes): void {
    this.#data = data;
    const { itemCfg, module, maxBuyNum = Infinity, hasBuyNum = Infinity, bottom_tips = '', add10 = false } = data;
    // The last operand keeps the limit a finite whole number when both caps are absent, since the
    // chooser gets it as its `max`.
    this._canBuyMaxNum = Math.min(maxBuyNum, hasBuyNum, Number.MAX_SAFE_INTEGER);
    const loader = itemCfg ? EntityDataLoader.Ins.getDataLoader({ ...itemCfg, num: 1 }) : null;
    // The mode is looked up only where no item was given, so an item wins when both are set.
    const mode = loader ? undefined : ModuleOpenLO.store.getValues().find(({ moduleId }) => moduleId === module);
    this.base_item.loader = loader;
    if (mode) this.base_item.renderData = Object.assign(new BaseItemRenderData(), { icon: mode.pic });
    this.lb_name.string = loader?.name ?? mode?.name ?? '---';
    this.lb_buyCountTip.string = bottom_tips;
    this.lb_buyCountTip.node.active = bottom_tips !== '';
    const { a10Btn, maxBtn } = this.mult_opt_group;
    if (a10Btn) a10Btn.node.active = add10;
    if (maxBtn) maxBtn.node.active = !add10;
    this.mult_opt_group.closeRanks();
    // The range has to hold at least 1, even with a limit of 0. The chooser then still shows 1,
    // and the tap refuses it because 0 < 1.
    Object.assign(this.mult_opt_group, { min: 1, max: Math.max(this._canBuyMaxNum, 1), num: 1 });
    this.btn_buy.grayEffect.enabled = !data.buy;
    this._setValueTo(1);
  }

  _setValueTo(num: number): void {
    this.#value = num;
    // The button shows the first cost alone, while the tap checks the whole list. Without costs
    // the type falls back to 0 and the button gets no price.
    const [type = 0, code = 0, amount = 0] = this.#costsOf(num)[0] ?? [];
    this.btn_buy.cost = type ? { type, code, num: amount } : null;
  }

  _onCostBtnTap(): void {
    // This comes before the check of the cost, so a player at the limit is told so, whatever he
    // owns.
    if (this._canBuyMaxNum < this.#value) return PopMgr.Ins.show(i18n('今日购买次数已用完'));
    const { buy } = this.#data;
    if (!buy || !EntityDataLoader.Ins.checkEnough(this.#costsOf(this.#value), true)) return;
    buy(this.#value);
    this.close();
  }

  /**
   * Asked afresh for every number rather than multiplied, so the price may rise from one attempt
   * to the next.
   */
  #costsOf(num: number): readonly RewardTriple[] {
    return this.#data.costsOf?.(num) ?? [];
  }
}
