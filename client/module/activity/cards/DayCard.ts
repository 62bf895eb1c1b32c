import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift } from '#client/module/activity/base/buyGift';
import { cardButton, cardOf, useCard } from '#client/module/activity/cards/cardState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { CardCode } from '#client/rules/cards';
import { Node } from '#engine/Node';

export type CardInfo = NonNullable<ReturnType<typeof cardOf>>;

/** A card with a pop-up of its own: first it says for how long it lasts, then how long it still does. */
export abstract class DayCard extends ActivityBasePanel<CardCode> {
  @child(Node) accessor _part2_1!: Node;
  @child(Node) accessor _part2_1_1!: Node;
  @child(GameLabel) accessor _days!: GameLabel;
  @child(GameLabel) accessor _reday!: GameLabel;
  @child(GameLabel) accessor _part2_2Lb!: GameLabel;
  @child(Node) accessor gp_atOnce!: Node;
  @child(ListView) accessor _atOnce!: ListView;
  @child(ListView) accessor _rewards!: ListView;
  @child(CommonButtonComponent) accessor _btn!: CommonButtonComponent;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._btn, this.#tapped);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const card = cardOf(this.code);
    if (!card) return;
    this._part2_1.active = !card.runs;
    this._part2_1_1.active = card.runs;
    this.gp_atOnce.active = !card.runs;
    this._atOnce.dataProvider = GeneralConfig.convertRewardList(card.atOnce);
    this._rewards.dataProvider = GeneralConfig.convertRewardList(card.daily);
    this._part2_2Lb.string = i18n('每日可领');
    Object.assign(this._btn, cardButton(this.code));
    if (card.runs) this.updateHasBuy(card);
    else this.updateUnBuy(card);
  }

  updateUnBuy({ days }: CardInfo): void {
    this._days.string = String(days);
  }

  updateHasBuy({ daysLeft }: CardInfo): void {
    this._reday.string = String(daysLeft);
  }

  purchaseMonthCard(code: CardCode, goodsId: number): void {
    buyGift(code, goodsId, code, cardOf(code)?.atOnce);
  }

  #tapped(): void {
    const card = cardOf(this.code);
    if (card && !card.runs) this.purchaseMonthCard(this.code, card.goods);
    else useCard(this.code);
  }
}
