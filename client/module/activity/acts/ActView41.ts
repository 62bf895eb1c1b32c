import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActCommonListPanel } from '#client/module/activity/base/ActCommonListPanel';
import { buyGift } from '#client/module/activity/base/buyGift';
import { giftRows, tellState, type GiftRow } from '#client/module/activity/base/giftRows';
import { freeGifts } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, LimitedGift } from '#client/rules/activityContents';

/** Gifts of the lantern festival. */
@RefClass
export class ActView41 extends ActCommonListPanel<CodesOf<LimitedGift[]>> {
  override getDataList(): GiftRow[] {
    return this.info && this.data ? giftRows(this.info, this.data, (row) => this.onBtnTap(row)) : [];
  }

  override onBtnTap(row: GiftRow): void {
    const { status, id, ext: gift = 0, rewards, activityCode } = row;
    if (status === Status.HASBUY) tellState(row);
    else if (id) buyGift(activityCode, id, gift, rewards);
    else this.claim({ code: gift });
  }
}

@RegisterActConfig(Activity.LanternTimeLimitGift)
export class ActConfig41 implements ActConfig {
  view = ActView41;
  moduleInfo = { claims: freeGifts };
}
