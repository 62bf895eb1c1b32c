/*
 * Shows the gifts that a hero's star or the player's level has triggered. `OfferTabs` settles
 * which gift is selected and calls `_updateContent`, which joins the configured offer with the
 * record in `giftL` that holds the hero and the rewards it was triggered with. Price, purchase and
 * expiry come from `OfferPanel`.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { listOf } from '#client/module/activity/base/listOf';
import { hasGiftsLeft } from '#client/module/activity/offers/gifts';
import { OfferTabs } from '#client/module/activity/offers/OfferTabs';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { Triggered, TriggerGift } from '#client/rules/offers';

/** Who congratulates the player himself. */
const FRIEND = 41000101;
/** How many flowers stand side by side, and how wide one is. */
const [MOST_FLOWERS, FLOWER] = [3, 206];

/** A bouquet for a hero's new star, or for a new level. */
@RefClass
export class ActView90 extends OfferTabs<Activity.TriggerGifts> {
  override skinName = 'activity/prefabs/views/ActView90';
  override readonly code = Activity.TriggerGifts;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameLabel) accessor lb_reason!: GameLabel;
  @child(ScrollerListComponent) accessor list_reward!: ScrollerListComponent;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(CommonButtonComponent) accessor btn_buy!: CommonButtonComponent;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, this.buy);
  }

  protected override rewardsOf(offer: TriggerGift): readonly RewardTriple[] {
    // Rewards in the triggered record win over the configured ones. `goodsIn` and `buy` both come
    // through here, so the goods shown and those passed on to the purchase are the same.
    return this.#triggered(offer)?.rewards ?? super.rewardsOf(offer);
  }

  protected tabOf([, , , , deed, goal]: TriggerGift) {
    return { text: deed === Deed.HeroStarOne ? i18n`${goal}星` : i18n`${goal}级` };
  }

  protected _updateContent(offer: TriggerGift): void {
    // This is `||` and not `??`, so that a hero code of 0 falls back to `FRIEND` just as a missing
    // record does.
    const hero = HeroDataLoader.of({ code: this.#triggered(offer)?.hero || FRIEND });
    const [, , , , deed, goal] = offer;
    this.heroDynamicModel.model = hero.model;
    this.heroDynamicModel.cheer();
    this.lb_reason.string = deed === Deed.HeroStarOne ? i18n`${hero.name}升到${goal}星啦` : i18n`你升到${goal}级啦`;
    const goods = this.goodsIn(offer);
    // Two goods make the list 412 wide, three make it 618, and further goods do not widen it.
    this.list_reward.node.width = Math.min(goods.length, MOST_FLOWERS) * FLOWER;
    this.list_reward.replaceAll(goods);
    this.btn_buy.string = this.priceLabel(offer);
    // The end time is read from the gift in `giftCode`, which `OfferTabs` sets before it calls
    // this method. When that time comes, `updateView` runs again and the gift drops out.
    this.decorateTimer(this.lb_time);
  }

  #triggered([gift]: TriggerGift): Triggered | undefined {
    return listOf(this.data?.giftL).find(({ code }) => code === gift);
  }
}

@RegisterActConfig(Activity.TriggerGifts)
export class ActConfig90 implements ActConfig {
  view = ActView90;
  moduleInfo = { isOpen: hasGiftsLeft };
}
