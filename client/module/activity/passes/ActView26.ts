/*
 * Joins the shared pass parts into the pass of Activity.ChampionWarOrder. The config points to
 * ActView26, a panel that gets its level, progress and row list from ForPass. Its activate button
 * opens the offer panel and hands over its own activity code, from which that panel looks up the
 * pass.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { PassActConfig } from '#client/module/activity/passes/PassActConfig';
import { PassLevelRow } from '#client/module/activity/passes/PassLevelRow';
import { PassOffer } from '#client/module/activity/passes/PassOffer';
import { ForPass } from '#client/module/activity/passes/passScreen';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

@RefClass
export class ActView26Component extends PassLevelRow {
  /**
   * A free reward that is ready neither lights the row nor shows its button; reached and due are
   * judged by the bought track alone.
   */
  protected override hasOneTrack = true;
  protected override shade = 0.8;
  /**
   * Needed because passRows appends an end row for this activity, and that row takes its ground
   * from here.
   */
  protected override terminus = 'activity/new_ui/26/auto/zhanling_img_zldiban06.png';
  protected idle = () => 'activity/new_ui/5/zhanling_img_lansexuanxiang.png';
}

/** The pass that floors of the tower fill. */
@RefClass
export class ActView26 extends ForPass(ActivityBasePanel) {
  override skinName = 'activity/prefabs/views/ActView26';

  override _onBtnActivateTap(): void {
    openView('ActView26RewardView', UILayerType.View, { activityCode: this.code });
  }
}

@RefClass
export class ActView26RewardView extends PassOffer {
  override skinName = 'activity/prefabs/views/ActView26RewardView';
}

@RegisterActConfig(Activity.ChampionWarOrder)
export class ActConfig26 extends PassActConfig {
  override view = ActView26;
}
