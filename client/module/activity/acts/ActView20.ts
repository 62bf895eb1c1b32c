import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActCommonListPanel } from '#client/module/activity/base/ActCommonListPanel';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { cycleRows } from '#client/module/activity/base/cycleRows';
import { tellState } from '#client/module/activity/base/giftRows';
import { dueTask } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CodesOf, Errands } from '#client/rules/activityContents';

/** Small errands of the day. */
@RefClass
export class ActView20 extends ActCommonListPanel<CodesOf<Errands>> {
  override getDataList(): ActivityRow[] {
    return this.info && this.data ? cycleRows(this.info, this.data, (row) => this.onBtnTap(row)).rows : [];
  }

  override onBtnTap(row: ActivityRow): void {
    if (row.status === Status.AVAILABLE) this.claim({ code: row.id });
    else tellState(row);
  }
}

@RegisterActConfig(Activity.DailyCommonTask, Activity.LanternCommonTask, Activity.LanternDailyCommonTask)
export class ActConfig20 implements ActConfig {
  view = ActView20;
  moduleInfo = { claims: dueTask };
}
