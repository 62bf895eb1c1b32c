import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift } from '#client/module/activity/base/buyGift';
import { cardButton, cardOf, cardRewards, useCard } from '#client/module/activity/cards/cardState';
import { Node } from '#engine/Node';

export type CardInfo = NonNullable<ReturnType<typeof cardOf>>;

/** A card with a pop-up of its own: first it says for how long it lasts, then how long it still does. */
export abstract class DayCard extends ActivityBasePanel {
  @child(Node) accessor _part2_1!: Node;
  @child(Node) accessor _part2_1_1!: Node;
  @child(GameLabel) accessor _days!: GameLabel;
  @child(GameLabel) accessor _reday!: GameLabel;
  @child(GameLabel) accessor _part2_2Lb!: GameLabel;
  @child(ListView) accessor _rewards!: ListView;
  @child(CommonButtonComponent) accessor _btn!: CommonButtonComponent;
  @child(GameButton) accessor btn_close!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_close, this.close);
    this.needs.tap(this._btn, this.#tapped);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const card = cardOf(this.code);
    if (!card) return;
    this._part2_1.active = !card.runs;
    this._part2_1_1.active = card.runs;
    Object.assign(this._btn, cardButton(this.code));
    if (card.runs) this.updateHasBuy(card);
    else this.updateUnBuy(card);
  }

  updateUnBuy({ config }: CardInfo): void {
    this._days.string = String(config[1] ?? 30);
    this.#showRewards(config, 'atOnce', '立即获得');
  }

  updateHasBuy({ config, daysLeft }: CardInfo): void {
    this._reday.string = String(daysLeft);
    this.#showRewards(config, 'daily', '每日可领');
  }

  purchaseMonthCard(code: number, goodsId: number): void {
    buyGift(code, goodsId, code, cardOf(code)?.config[2]);
  }

  #showRewards(config: readonly unknown[], which: 'atOnce' | 'daily', title: string): void {
    this._part2_2Lb.string = title;
    this._rewards.dataProvider = GeneralConfig.convertRewardList(cardRewards(this.code, config)[which]);
  }

  #tapped(): void {
    const card = cardOf(this.code);
    if (card && !card.runs) this.purchaseMonthCard(this.code, card.config[0]);
    else useCard(this.code);
  }
}
