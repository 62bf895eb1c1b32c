import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { CardConfig } from '#client/module/activity/cards/CardConfig';
import { DayCard } from '#client/module/activity/cards/DayCard';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** For whoever sits at the pond every day. */
@RefClass
export class ActView1109 extends DayCard {
  override skinName = 'activity/prefabs/views/ActView1109';
}

@RegisterActConfig(Activity.FishingCard)
export class ActConfig1109 extends CardConfig {
  override view = ActView1109;
}
