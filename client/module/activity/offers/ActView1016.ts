/*
 * Shows one gift at a time out of several, with tabs and two arrows to move between them, and
 * serves two activities with the same panel. The base class supplies the turning, the buying and
 * the price label; this class says what a tab is called and how an offer is drawn. `ActConfig1016`
 * ties both codes to the view and leaves it to `hasGiftsLeft` whether they are open.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { hasGiftsLeft } from '#client/module/activity/offers/gifts';
import { OfferTabs } from '#client/module/activity/offers/OfferTabs';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { FirstDaysGift } from '#client/rules/offers';

type Code = Activity.NewRole1016 | Activity.LanternNewRole;
const SELLER = 41000205;

/** A panda sells gifts as balloons; the more they hold for the money, the larger stands the figure. */
@RefClass
export class ActView1016 extends OfferTabs<Code> {
  override skinName = 'activity/prefabs/views/ActView1016';
  /**
   * Only a starting value: the type allows either code and the field is not readonly, because the
   * view is registered for both.
   */
  override code: Code = Activity.NewRole1016;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_times!: GameLabel;
  @child(ListView) accessor list_reward!: ListView;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(CommonButtonComponent) accessor btn_buy!: CommonButtonComponent;
  @child(GameButton) accessor btn_left!: GameButton;
  @child(GameButton) accessor btn_right!: GameButton;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, this.buy);
    this.needs.tap(this.btn_left, () => this.turn(-1));
    this.needs.tap(this.btn_right, () => this.turn(1));
    // The figure does not depend on the offer, so it is set here once and not with each offer
    // drawn.
    this.heroDynamicModel.model = HeroDataLoader.of({ code: SELLER }).model;
  }

  protected tabOf([, , , , , , text]: FirstDaysGift) {
    return { text };
  }

  protected override leave(): void {
    PopMgr.Ins.show(i18n('活动已结束'));
    super.leave();
  }

  /**
   * Every part is written for each offer, even when it is blank, or the text of the offer shown
   * before would stay.
   */
  protected _updateContent(offer: FirstDaysGift): void {
    const times = offer[7];
    this.list_reward.dataProvider = this.goodsIn(offer);
    this.btn_buy.string = this.priceLabel(offer);
    this.btn_buy.color = BTN_COLOR.YELLOW;
    // A factor of 5 gives 5倍; without a factor, or with 0, the label is emptied.
    this.lb_times.string = times ? i18n`${times}倍` : '';
    this.decorateTitle(this.lb_title);
    this.decorateTimer(this.lb_time);
  }
}

@RegisterActConfig(Activity.NewRole1016, Activity.LanternNewRole)
export class ActConfig1016 implements ActConfig {
  view = ActView1016;
  moduleInfo = { isOpen: hasGiftsLeft };
}
