import { RefClass } from '#client/extension/basecore/RefDecorator';
import { Actview23 } from '#client/module/activity/races/Actview23';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** The same race on firewood: whoever opens chests finds it, and roasts the town's chickens. */
@RefClass
export class Actview1023 extends Actview23 {
  override skinName = 'activity/prefabs/views/Actview1023';
  override readonly code = Activity.ThanksgivingFeast;
}
