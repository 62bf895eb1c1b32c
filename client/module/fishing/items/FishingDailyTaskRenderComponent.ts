import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TipsAnswer } from '#client/module/common/types';
import { CommonTipsDialog } from '#client/module/common/views/CommonTipsDialog';
import { TaskModule } from '#client/module/task/TaskModule';
import { TaskProxy } from '#client/module/task/TaskProxy';
import type { TaskVo } from '#client/module/task/TaskVo';

const MOST_STARS = 5;
export const replacementCosts = (): RewardTriple[] => ConstLO.json('FishingRefreshDailyTaskCost') ?? [];

/** An order that somebody of the town has pinned up. */
@RefClass
export class FishingDailyTaskRenderComponent extends ListItemRenderComponent<TaskVo> {
  lb_desc(): ChildState {
    return { string: this.data.config.desc };
  }

  lb_progress(): ChildState {
    return { string: `${this.data.key}/${this.data.target}`, color: this.data.isDone || this.data.isTarget ? '#1F7A2A' : '#A8501E' };
  }

  node_star(): ChildState {
    return { string: '★'.repeat(Math.min(Number(this.data.config.star) || 1, MOST_STARS)) };
  }

  rewardList(): ChildState {
    return { dataProvider: this.data.config.rewards.entites };
  }

  btn_getReward(): ChildState {
    return {
      active: !this.data.isTarget,
      string: this.data.isDone ? i18n('交 货') : i18n('去 钓'),
      color: this.data.isDone ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW,
    };
  }

  btn_refresh(): ChildState {
    return { active: !this.data.isDone && !this.data.isTarget };
  }

  img_done(): ChildState {
    return { active: this.data.isTarget };
  }

  onBtnGetRewardTap(): void {
    if (this.data.isDone) TaskModule.Ins.takeReward(this.data);
    else openView('FishingMainView');
  }

  /** Another wish in its place, for a price. */
  onBtnRefreshTap(): void {
    const { code } = this.data;
    const cost = replacementCosts();
    UIMgr.Ins.open(CommonTipsDialog, UILayerType.Tooltip, {
      cost,
      costTips: (price: string) => i18n`花费${price}换一张订单？`,
      cb: true,
      source: 'FishingDailyTask',
      clickCB: ({ type }: { type: TipsAnswer }) => {
        if (type === TipsAnswer.Confirm && EntityDataLoader.Ins.checkEnough(cost, true)) TaskProxy.Ins.ReplaceFishTaskRequest({ code });
      },
    });
  }
}
