import { ADV_FUNTION_NAME, ADV_FUNTION_NAME_TO_KEY } from '#client/core/constant/platform';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { buyGift } from '#client/module/activity/base/buyGift';
import { giftRows, tellState, type GiftRow } from '#client/module/activity/base/giftRows';
import { freeGifts } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, LimitedGift } from '#client/rules/activityContents';

/** From this limit on the count begins anew after so many. */
const [MANY, FOLD] = [100, 99];

/** Gifts of the day, the week and the month. */
@RefClass
export class ActView6 extends ActCommonListView<CodesOf<LimitedGift[]>> {
  override skinName = 'activity/prefabs/views/ActView6';

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // The tabs stand there.
    this._img_viewBg.node.active = this._lb_title.node.active = false;
  }

  override getDataList(): GiftRow[] {
    const { info, data } = this;
    return info && data ? giftRows(info, data, (row) => this.onBtnTap(row), { rowOf: withAd }) : [];
  }

  override onBtnTap(row: GiftRow): void {
    const { status, id, ext: gift = 0, showAdvGp, rewards, activityCode } = row;
    if (status === Status.HASBUY) return tellState(row);
    if (id) return buyGift(activityCode, id, gift, rewards);
    if (!showAdvGp) return this.claim({ code: gift });
    const place = ADV_FUNTION_NAME.DailyGiftActivityReward;
    Object.assign(ActivityModule.Ins, { dailyAdvActCode: activityCode, dailyAdvActGiftCode: gift });
    SDKMgr.Ins.playAds({ ad_position: place, ad_key: ADV_FUNTION_NAME_TO_KEY[place] });
  }
}

function withAd(row: GiftRow, [, goods, , limit, , , , byAd]: LimitedGift, times: number): GiftRow {
  const folded = limit >= MANY ? { max: ((limit - 1) % FOLD) + 1, key: i18n`限购：${times % FOLD}` } : {};
  const isByAd = !goods && Boolean(byAd);
  return { ...row, ...folded, ...(isByAd && { btnLabel: '', advTxt: i18n('观 看') }), showAdvGp: isByAd && row.status !== Status.HASBUY };
}

@RegisterActConfig(Activity.TimeLimitGift, 8006, 9006)
export class ActConfig6 implements ActConfig {
  view = ActView6;
  moduleInfo = { claims: freeGifts };
}
