/*
 * Fills a panel with one gift's goods, its former price and its buy button. `OfferPanel` picks the
 * offer, and each update asks for it anew, so once no gift is left the panel leaves and draws
 * nothing.
 */
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { OfferPanel, type OfferData } from '#client/module/activity/offers/OfferPanel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** An activity that has one gift to sell, with what the same things cost elsewhere. */
export abstract class SingleOffer extends OfferPanel<Activity.CareerGift | Activity.NoRechargeGift> {
  @child(ListView) accessor rewardList!: ListView;
  @child(GameLabel) accessor lb_oldPrice!: GameLabel;
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.buyBtn, this.buy);
  }

  override updateView(params?: OfferData): void {
    super.updateView(params);
    const { offer } = this;
    if (!offer) return this.leave();
    this.rewardList.dataProvider = this.goodsIn(offer);
    // The former price is the eighth field of the offer; where that is missing, the price text of
    // 0 is shown.
    this.lb_oldPrice.string = ZoneUtils.Ins.getPriceText(offer[7] ?? 0);
    this.buyBtn.string = this.priceLabel(offer);
  }
}
