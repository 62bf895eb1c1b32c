/*
 * Draws one further gift as a row of the group buying list. The row comes with the gift and two
 * counts, and two questions decide its looks: whether enough people have bought for it to be open,
 * and whether a price is still to be shown. It changes nothing itself; a tap goes to the function
 * that came with the data.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { priceOf } from '#client/module/activity/base/buyGift';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { FurtherGift } from '#client/rules/groupBuying';

/**
 * The player's own purchases of this gift are in bought, those that open it for everybody in
 * buyCount.
 */
export type FurtherRow = { gift: FurtherGift; bought: number; buyCount: number; buy: () => void };

/** A dish that comes once enough people sit around the pot. */
@RefClass
export class ActView342Component extends ListItemRenderComponent<FurtherRow> {
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;

  giftTitle(): ChildState {
    return { string: i18n(this.data.gift[6]) };
  }

  rewardList(): ChildState {
    return { dataProvider: GeneralConfig.convertRewardList(this.data.gift[2]) };
  }

  limitTxt(): ChildState {
    const { gift: [, , , limit, count], bought, buyCount } = this.data;
    return buyCount < count ? { string: i18n`满${count}人开锅`, color: '#e69aff' } : { string: i18n`限购：${bought}/${limit}`, color: '#7ff88e' };
  }

  /** Its lid is still on. */
  img_lid(): ChildState {
    return { active: !this.#isOpen };
  }

  costIcon(): ChildState {
    // The default pair keeps the destructuring from failing when the gift has no costs.
    const [[type, code] = [0, 0]] = this.data.gift[1];
    return { source: this.#hasPrice ? EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' : '' };
  }

  override onUpdateComponentDone(): void {
    const { gift: [, costs, , limit, , goods], bought } = this.data;
    const isBought = bought >= limit;
    // Grey wins over all else: yellow and green, for paid and free, appear only on an open gift
    // with something left.
    this.buyBtn.color = !this.#isOpen || isBought ? BTN_COLOR.GRAY : this.#hasPrice || goods ? BTN_COLOR.YELLOW : BTN_COLOR.GREEN;
    // The text ignores whether the gift is open: a closed one that costs 30 shows a grey 30.
    this.buyBtn.string = isBought ? i18n('已购买') : goods ? priceOf(goods) ?? i18n('购 买') : this.#hasPrice ? String(costs[0]![2]) : i18n('领 取');
    // Makes room for the cost icon, which shows under the same condition.
    this.buyBtn.label!.node.x = this.#hasPrice ? 20 : 0;
  }

  onBuyBtnTap(): void {
    // No check here, even for a grey button; the function refuses and tells the player why.
    this.data.buy();
  }

  get #isOpen(): boolean {
    return this.data.buyCount >= this.data.gift[4];
  }

  get #hasPrice(): boolean {
    // Also false once the limit is used up, so a sold-out gift loses its icon and its label moves
    // back to the middle.
    return this.data.gift[1].length > 0 && this.data.bought < this.data.gift[3];
  }
}
