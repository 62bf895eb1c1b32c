import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import { touchGoldEventType, touchGoldModule } from '#client/module/touchGold/touchModule';
import { TouchGoldHandDefine } from '#client/proxy/define/TouchGoldHandDefine';
import type * as Proto from '#client/proxy/proto/TouchGoldHandProto';

/** The golden hand. */
@RefClass
export class TouchGoldHandProxy extends BaseProxy(TouchGoldHandDefine) {
  static get Ins() {
    return single(this);
  }

  GetTouchGoldHandInfoRResponse({ info }: Proto.GetTouchGoldHandInfoR_TouchGoldHand_S2C): void {
    touchGoldModule.Ins.updateInfo(info, touchGoldEventType.updateInfo);
  }

  TouchGoldRResponse({ info, clientReward, clientCost, showList, watchAd }: Proto.TouchGoldR_TouchGoldHand_S2C): void {
    touchGoldModule.Ins.updateInfo(info ?? null, touchGoldEventType.touchGold, clientReward, clientCost, showList, watchAd);
    if (watchAd) CommonModule.Ins.dispatchEvent(CommonModuleEventType.CommonRewardViewRefreshAdvState);
  }
}
