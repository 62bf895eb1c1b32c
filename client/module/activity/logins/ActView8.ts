import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { i18n } from '#client/extension/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { isLoginDue, loginDays } from '#client/module/activity/logins/loginDays';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    ActView8Component: ActView8Component;
  }
}

type Cell = { day: number; rewardData: RewardTriple; status: Status };
const COLUMNS = 5;

/** A leaf of the calendar. */
@RefClass
export class ActView8Component extends ListItemRenderComponent<Cell> {
  itemBg(): ChildState { return { source: `activity/new_ui/8/auto/mrqd_img_hdk${this.data.status === Status.AVAILABLE ? 1 : 2}.png` }; }
  dayTips(): ChildState { return { string: i18n`第${this.data.day}天` }; }
  itemNum(): ChildState { return { string: String(this.data.rewardData[2]) }; }
  gp_icon(): ChildState { return { setBlack: this.data.status === Status.RECEIVED }; }
  getImg(): ChildState { return { active: this.data.status === Status.RECEIVED }; }

  itemIcon(): ChildState {
    const [type, code] = this.data.rewardData;
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' };
  }

  onItemBgTap(): void {
    if (this.data.status === Status.AVAILABLE) ActivityModule.Ins.getCommonReward({ code: Activity.DailySignIn, jsonArgs: '{}' });
    else showRewardDetails(this.node, this.data.rewardData);
  }
}

/** A calendar that counts logins, not dates. */
@RefClass
export class ActView8 extends ActivityBaseView {
  override skinName = 'activity/prefabs/views/ActView8';
  @child(GameSprite) accessor _bannerImg!: GameSprite;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameLabel) accessor _tips!: GameLabel;
  @child(GameButton) accessor _helpBtn!: GameButton;
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<Cell>;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._helpBtn, this._onClickHelpBtn);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._updateList();
    this._updateTips();
    this._scrollToCurGetDay();
    this.decorateTitleImg(this._bannerImg);
    this._lb_title.string = this.title;
  }

  _updateList(): void {
    this._list.replaceAll(loginDays(this.code).map(({ day, rewards, status }) => ({ day, rewardData: rewards[0]!, status })));
  }

  _updateTips(): void {
    const { days = 1 } = this.data ?? {};
    this._tips.string = isLoginDue(this.code) ? i18n`这个月来了${days}天，点亮着的那一页领取` : i18n`这个月来了${days}天，明天翻到下一页`;
  }

  _scrollToCurGetDay(): void {
    const next = loginDays(this.code).findIndex(({ status }) => status !== Status.RECEIVED);
    this._list.scrollToIndex(Math.max(Math.floor(next / COLUMNS) * COLUMNS, 0));
  }

  _onClickHelpBtn(): void {
    openView('CommonRulerHelperView', UILayerType.View, { moduleId: ActivityModule.Ins.getActivityModuleId(this.code) });
  }
}

@RegisterActConfig(Activity.DailySignIn)
export class ActConfig8 implements ActConfig {
  view = ActView8;
  moduleInfo = { noticeFunc: isLoginDue };
}
