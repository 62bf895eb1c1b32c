import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActView10 } from '#client/module/activity/acts/ActView10';
import { dueTask } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Tasks in rounds, for small things of every day. */
@RefClass
export class ActView40 extends ActView10 {
  override skinName = 'activity/prefabs/views/ActView40';
  protected override iconScale = 0.6;
}

@RegisterActConfig(Activity.DailyCommonTask2)
export class ActConfig40 implements ActConfig {
  view = ActView40;
  moduleInfo = { claims: dueTask };
}
