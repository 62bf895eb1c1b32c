import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { buyGift, priceOf } from '#client/module/activity/base/buyGift';
import { tellState } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

type WishRow = ActivityRow<{ index: number; goodId?: number }>;

/** Gifts to wish for; whoever buys them comes nearer to the rewards below. */
@RefClass
export class ActView130 extends ActCommonListView<Activity.WishGifts> {
  override skinName = 'activity/prefabs/views/ActView130';

  override getDataList(): WishRow[] {
    const { info, data } = this;
    if (!info || !data) return [];
    const [gifts, targets] = info.config;
    const bought = new Map(listOf(data.giftTargeted));
    const taken = listOf(data.rechargeTargeted);
    const { amount = 0 } = data;
    const rows: WishRow[] = gifts.map(([id, goodId, rewards, max]) => {
      const price = priceOf(goodId);
      const key = bought.get(id) ?? 0;
      return {
        activityCode: this.code,
        id,
        title: price === null ? i18n('找不到商品信息') : i18n`${price}礼包`,
        key,
        max,
        rewards,
        status: key >= max ? Status.HASBUY : Status.CANBUY,
        ext: { index: 1, goodId },
        btnFunc: (row) => this.onGoodBuy(row),
        btnLabel: key >= max ? undefined : i18n('购 买'),
      };
    });
    rows.push(...targets.map(([max, rewards]): WishRow => ({
      activityCode: this.code,
      id: max,
      title: i18n`累充${ZoneUtils.Ins.getPriceText(max)}`,
      key: amount,
      max,
      rewards,
      status: taken.includes(max) ? Status.RECEIVED : amount >= max ? Status.AVAILABLE : Status.UNAVAILABLE,
      ext: { index: 2 },
      btnFunc: (row) => this.onRechargeTarget(row),
    })));
    return rows.sort((one, other) => one.ext!.index - other.ext!.index || byStatus(one, other));
  }

  onGoodBuy(row: WishRow): void {
    if (row.status === Status.CANBUY) buyGift(this.code, row.ext!.goodId!, row.id, row.rewards);
    else tellState(row);
  }

  onRechargeTarget(row: WishRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else tellState(row);
  }
}

@RegisterActConfig(Activity.WishGifts)
export class ActConfig130 implements ActConfig {
  view = ActView130;
  moduleInfo = {
    noticeFunc(code: Activity.WishGifts): boolean {
      const { amount = 0, rechargeTargeted } = ActivityModule.Ins.getData(code) ?? {};
      const targets = listOf(ActivityModule.Ins.getInfo(code)?.config[1]);
      return targets.some(([target]) => amount >= target && !listOf(rechargeTargeted).includes(target));
    },
  };
}
