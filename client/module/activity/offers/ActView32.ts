import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSpine } from '#client/extension/components/GameSpine';
import { ListView } from '#client/extension/list/ListView';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { hasGiftsLeft } from '#client/module/activity/offers/gifts';
import { OfferPanel, type OfferData } from '#client/module/activity/offers/OfferPanel';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { FirstDaysGift } from '#client/rules/offers';

/** Luck for somebody who has bought nothing: a fortune cookie breaks open. */
@RefClass
export class ActView32 extends OfferPanel<FirstDaysGift> {
  override skinName = 'activity/prefabs/views/ActView32';
  override code = Activity.NoRechargeGift;
  @child(GameSpine) accessor spine_light!: GameSpine;
  @child(ListView) accessor rewardList!: ListView;
  @child(GameLabel) accessor lb_oldPrice!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;
  @child(GameButton) accessor closeBtn!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.closeBtn, this.close);
    this.needs.tap(this.buyBtn, this.buy);
    this.spine_light.playThen('ui_shengxing_chuxian', () => this.spine_light.play('ui_shengxing_xunhuan', true));
  }

  override updateView(params?: OfferData): void {
    super.updateView(params);
    const { offer } = this;
    if (!offer) return this.leave();
    this.rewardList.dataProvider = this.goodsIn(offer);
    this.lb_oldPrice.string = ZoneUtils.Ins.getPriceText(offer[7]);
    this.buyBtn.string = this.priceLabel(offer);
    this.decorateTimer(this.lb_time);
  }
}

@RegisterActConfig(Activity.NoRechargeGift)
export class ActConfig32 implements ActConfig {
  view = ActView32;
  moduleInfo = { isOpen: hasGiftsLeft };
}
