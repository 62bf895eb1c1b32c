import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActView31, cardDays } from '#client/module/activity/acts/ActView31';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** The week card of a festival. */
@RefClass
export class ActView7087 extends ActView31 {
  override skinName = 'activity/prefabs/views/ActView7087';
  protected override buyColor = BTN_COLOR.YELLOW;
}

@RegisterActConfig(Activity.HalloweenWeekCard)
export class ActConfig7087 implements ActConfig {
  view = ActView7087;
  moduleInfo = { claims: cardDays };
}
