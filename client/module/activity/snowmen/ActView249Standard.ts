import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ActCommonListPanel } from '#client/module/activity/base/ActCommonListPanel';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { tellState } from '#client/module/activity/base/giftRows';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** What so many points on the beach bring. */
@RefClass
export class ActView249Standard extends ActCommonListPanel<Activity.BeachDiaoBao> {
  override readonly code = Activity.BeachDiaoBao;

  override getDataList(): ActivityRow[] {
    if (!this.info || !this.data) return [];
    const { points = 0 } = this.data;
    const taken = listOf(this.data.taken);
    return this.info.config[2].map(([id, need, rewards]): ActivityRow => ({
      activityCode: this.code,
      id,
      title: i18n`积分达到${need}`,
      rewards,
      key: Math.min(points, need),
      max: need,
      btnFunc: (row) => this.onBtnTap(row),
      status: taken.includes(id) ? Status.RECEIVED : points >= need ? Status.AVAILABLE : Status.UNAVAILABLE,
    })).sort((one, other) => byStatus(one, other));
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else tellState(row);
  }
}
