import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { LongTouchButtonComponent } from '#client/extension/display/LongTouchButtonComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import type { GrowthOffer } from '#client/module/hero/utils/growthOffer';
import type { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

export type Growing = {
  /** What the button offers right now; null while it belongs to something else. */
  offer(): GrowthOffer | null;
  /** Opens the question before the step to the next section. */
  advance(): void;
  /** Has to be open before levels are to be had. */
  module: MODULE_Common_Enum;
  /** Sends the request. */
  raise(levels: number, raised: () => void): void;
  onRaised?(): void;
};

/** Carries out what a growth button offers. Who keeps it pressed goes on as long as he can pay, up to the end of the section. */
export class GrowthRaiser {
  constructor(private readonly button: ColorCostBtnComponent, private readonly growing: Growing) {
    const long = button.getComponent(LongTouchButtonComponent)!;
    button.onTap(() => !long.wasLong && this.#press());
    long.addListener(LongTouchEventType.OnTouching, this.#hold, this);
  }

  #press(): void {
    const offer = this.growing.offer();
    if (!offer) return;
    if (offer.closed) PopMgr.Ins.show(offer.closed);
    else if (!offer.levels) this.growing.advance();
    else if (
      UnlockMgr.Ins.checkPass(this.growing.module, true).allow
      && EntityDataLoader.Ins.checkEnough(offer.cost, true, EntityGetWayType.Panel)
    ) this.#raise(offer.levels);
  }

  #hold(): void {
    const offer = this.growing.offer();
    if (offer?.levels && EntityDataLoader.Ins.checkEnough(offer.cost)) this.#raise(offer.levels);
  }

  #raise(levels: number): void {
    SocketMgr.Ins.once(this, () => this.growing.raise(levels, () => {
      // He may have left meanwhile.
      if (!this.button.node.isValid) return;
      AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
      this.growing.onRaised?.();
    }));
  }
}
