/*
 * Adds a light effect and a running timer to the panel of a single offer. The offer itself is left
 * to `SingleOffer`, and `hasGiftsLeft` decides whether the activity is open.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { hasGiftsLeft } from '#client/module/activity/offers/gifts';
import type { OfferData } from '#client/module/activity/offers/OfferPanel';
import { SingleOffer } from '#client/module/activity/offers/SingleOffer';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Luck for somebody who has bought nothing: a fortune cookie breaks open. */
@RefClass
export class ActView32 extends SingleOffer {
  override skinName = 'activity/prefabs/views/ActView32';
  override readonly code = Activity.NoRechargeGift;
  @child(GameSpine) accessor spine_light!: GameSpine;
  @child(GameLabel) accessor lb_time!: GameLabel;

  override addEvents(): void {
    super.addEvents();
    // The second animation is started from the callback of the first, so that the opening can play
    // out before the loop takes its place.
    this.spine_light.playThen('ui_shengxing_chuxian', () => this.spine_light.play('ui_shengxing_xunhuan', true));
  }

  override updateView(params?: OfferData): void {
    super.updateView(params);
    // The timer is set again with each update, after the base class has done its part.
    this.decorateTimer(this.lb_time);
  }
}

@RegisterActConfig(Activity.NoRechargeGift)
export class ActConfig32 implements ActConfig {
  view = ActView32;
  moduleInfo = { isOpen: hasGiftsLeft };
}
