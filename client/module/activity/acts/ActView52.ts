import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { tellState } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import { RechargeMgr } from '#client/module/recharge/RechargeMgr';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Rewards for what was paid altogether while the server is young. */
@RefClass
export class ActView52 extends ActCommonListView<Activity.OpenServerRecharge> {
  override skinName = 'activity/prefabs/views/ActView52';

  override getDataList(): ActivityRow[] {
    const { info, data } = this;
    if (!info || !data) return [];
    const { amount: paid = 0 } = data;
    const taken = listOf(data.targeted);
    const [targets] = info.config;
    const next = targets.find(([amount]) => paid < amount)?.[0];
    const rows = targets.map(([amount, rewards]): ActivityRow => ({
      activityCode: this.code,
      id: amount,
      title: i18n`累计充值${ZoneUtils.Ins.getPriceText(amount)}`,
      rewards,
      btnFunc: (row) => this.onBtnTap(row),
      status: amount === next ? Status.GO_RECHARGE : paid < amount ? Status.UNAVAILABLE : taken.includes(amount) ? Status.RECEIVED : Status.AVAILABLE,
      key: Math.min(paid, amount),
      max: amount,
      way: { done: paid, goal: amount, text: ZoneUtils.Ins.getPriceText(paid) },
    }));
    return rows.sort((one, other) => byStatus(one, other));
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else if (row.status === Status.GO_RECHARGE) RechargeMgr.Ins.openRechargeView();
    else tellState(row);
  }
}

@RegisterActConfig(Activity.OpenServerRecharge)
export class ActConfig52 implements ActConfig {
  view = ActView52;
  moduleInfo = {
    noticeFunc(code: Activity.OpenServerRecharge): boolean {
      const { amount = 0, targeted } = ActivityModule.Ins.getData(code) ?? {};
      return listOf(ActivityModule.Ins.getInfo(code)?.config[0]).some(([target]) => amount >= target && !listOf(targeted).includes(target));
    },
  };
}
