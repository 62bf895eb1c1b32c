import { RefClass } from '#client/extension/basecore/RefDecorator';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { StageLadderView } from '#client/module/activity/stages/StageLadderView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** The bosses of the lantern festival. */
@RefClass
export class ActView8027 extends StageLadderView {
  override _onRewardDetailBtnHandler(): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'FrightChallengeRewards' });
  }
}

@RegisterActConfig(Activity.LanternExtremeBattle)
export class ActConfig8027 implements ActConfig {
  view = ActView8027;
}
