import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { bestOf, nextOffersAt, offersAt } from '#client/rules/liveStream';

/** One of the things that are sold next, the best of them; the others stay a secret. */
@RefClass
export class ActViewLiveStreamPreview extends ActivityBasePanel<Activity.LiveRefreshShop> {
  override skinName = 'activity/prefabs/views/ActViewLiveStreamPreview';
  @child(ListView) accessor list_rewards!: ListView;
  @child(GameLabel) accessor lb_when!: GameLabel;

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info) return;
    const { config, startDt, endDt } = this.info;
    const next = nextOffersAt(config, startDt, TimerManager.Ins.getServerTime());
    const isLast = endDt > 0 && next >= endDt;
    const best = bestOf(offersAt(config, startDt, next));
    this.list_rewards.dataProvider = GeneralConfig.convertRewardList(isLast || !best ? [] : [best[1]]);
    this.lb_when.string = isLast ? i18n('这是最后一场，下周三再见') : i18n('下一场见，其他的先保密');
  }
}
