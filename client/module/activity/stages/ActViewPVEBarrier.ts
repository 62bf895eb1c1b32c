import { RefClass } from '#client/extension/basecore/RefDecorator';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { StageLadderView } from '#client/module/activity/stages/StageLadderView';

const CODE = 9027;

@RefClass
export class ActViewPVEBarrier extends StageLadderView {
  override _onRewardDetailBtnHandler(): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'FrightChallengeRewards9027' });
  }
}

@RegisterActConfig(CODE)
export class ActConfig9027 implements ActConfig {
  view = ActViewPVEBarrier;
}
