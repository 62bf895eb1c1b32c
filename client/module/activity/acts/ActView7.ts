import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { ActCommonListView } from '#client/module/activity/base/ActCommonListView';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { tellState } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const HELP = { x: 290, y: -200 };

/** Rewards for having paid something on so many days. */
@RefClass
export class ActView7 extends ActCommonListView<Activity.RechargeTargetDay> {
  override skinName = 'activity/prefabs/views/ActView7';

  override getDataList(): ActivityRow[] {
    const { info, data } = this;
    if (!info || !data) return [];
    this._help_desc.active = this.code === Activity.RechargeTargetDay;
    this._help_desc.children[0]?.setAnchor(1, 0);
    this._help_desc.setPosition(HELP.x, HELP.y);
    const { day = 0 } = data;
    const taken = listOf(data.targeted);
    const rows = info.config[1].map(([code, days, rewards]): ActivityRow => ({
      activityCode: this.code,
      id: code,
      title: i18n`累计充值${days}天`,
      rewards,
      btnFunc: (row) => this.onBtnTap(row),
      way: { done: day, goal: days, text: i18n`${day}天` },
      status: day < days ? Status.UNAVAILABLE : taken.includes(code) ? Status.RECEIVED : Status.AVAILABLE,
    }));
    return rows.sort((one, other) => one.status - other.status);
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status !== Status.AVAILABLE) return tellState(row);
    const request = { code: Activity.RechargeTargetDay, jsonArgs: JSON.stringify({ code: row.id }) };
    ActivityProxy.Ins.GetCommonRewardRequest(request, [request]);
  }
}

@RegisterActConfig(Activity.RechargeTargetDay)
export class ActConfig7 implements ActConfig {
  view = ActView7;
  moduleInfo = {
    noticeFunc(code: Activity.RechargeTargetDay): boolean {
      const { day = 0, targeted } = ActivityModule.Ins.getData(code) ?? {};
      return listOf(ActivityModule.Ins.getInfo(code)?.config[1]).some(([target, days]) => day >= days && !listOf(targeted).includes(target));
    },
  };
}
