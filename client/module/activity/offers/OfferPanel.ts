import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { serverTime } from '#client/core/manager/TimerManager';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { giftsLeft, offerOf, type OfferCode, type OfferOf } from '#client/module/activity/offers/gifts';

export type OfferData = { activityCode?: number; giftCode?: number };

/** A pop-up that sells one gift at a time. Once nothing is left to be had it goes. */
export abstract class OfferPanel<Code extends OfferCode> extends ActivityBasePanel<Code> {
  protected giftCode = 0;
  readonly #ending = this.needs.timer();

  override initRunData(params?: OfferData): void {
    super.initRunData(params);
    this.giftCode = params?.giftCode ?? 0;
  }

  /** What is shown: the one that was asked for, or the first. */
  protected get offer(): OfferOf<Code> | undefined {
    const left = giftsLeft(this.code);
    const [gift] = left.find(([code]) => code === this.giftCode) ?? left[0] ?? [];
    return gift === undefined ? undefined : offerOf(this.code, gift);
  }

  protected rewardsOf([, , , rewards]: OfferOf<Code>): readonly RewardTriple[] {
    return rewards;
  }

  protected goodsIn(offer: OfferOf<Code>) {
    return GeneralConfig.convertRewardList(this.rewardsOf(offer));
  }

  protected priceLabel([, goods]: OfferOf<Code>): string {
    return priceOf(goods) ?? i18n('找不到商品信息');
  }

  protected override get endDt(): number {
    const gift = this.offer?.[0];
    return giftsLeft(this.code).find(([code]) => code === gift)?.[1] ?? 0;
  }

  /** A gift whose time is up goes while one looks at it. */
  override decorateTimer(label: GameLabel): void {
    super.decorateTimer(label);
    const { endDt } = this;
    if (endDt) this.#ending.later(Math.max(endDt - serverTime(), 1), () => this.updateView());
    else this.#ending.stop();
  }

  /** Nothing is left to be had. */
  protected leave(): void {
    this.needs.nextFrame(this.close);
  }

  protected buy(): void {
    const { offer } = this;
    if (offer) buyGift(this.code, offer[1], offer[0], this.rewardsOf(offer));
  }
}
