import { ItemLO } from '#client/config/lo/ItemLO';
import { ITEM_COLOR_2_FRAME } from '#client/core/constant/quality';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BagModule } from '#client/module/bag/BagModule';
import { FishingModule } from '#client/module/fishing/FishingModule';

interface Parts {
  readonly _lb_num_power: GameLabel;
  readonly lb_powerTime: GameLabel;
  readonly _baitNum: GameLabel;
  readonly _baitIcon: GameSprite;
  readonly _baitBg: GameSprite;
}

/** What each cast costs the fisher: how much power he has left, when it comes back, and his bait. */
export class Provisions {
  constructor(private readonly parts: Parts) {}

  update(): void {
    this.showPower();
    this.#showBait();
  }

  showPower(): void {
    this.parts._lb_num_power.string = `${FishingModule.Ins.fishingInfo!.power}/${FishingModule.Ins.maxPower}`;
  }

  showTime(): void {
    const { recoverDt = 0 } = FishingModule.Ins.fishingInfo ?? {};
    const left = recoverDt - serverTime();
    this.parts.lb_powerTime.string = recoverDt > 0 && left >= 0 ? i18n`${TimerManager.Ins.getFormatBySecond1(left)}后+1` : '';
  }

  #showBait(): void {
    const { fishingInfo, normalBait } = FishingModule.Ins;
    const { bait } = fishingInfo!;
    const { icon = '', color = 0 } = ItemLO.get(bait) ?? {};
    this.parts._baitNum.string = bait === normalBait ? i18n('无限') : `x${BagModule.Ins.getItemNumByID(bait)}`;
    this.parts._baitIcon.source = ResPathUtils.getShuzhiPath(icon);
    this.parts._baitBg.source = ITEM_COLOR_2_FRAME[color] ?? '';
  }
}
