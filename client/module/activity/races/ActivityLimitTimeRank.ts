import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActEntranceBgColor, ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { listOf } from '#client/module/activity/base/listOf';
import { SprintBarrier } from '#client/module/activity/races/SprintBarrier';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PodiumComponent } from '#client/module/player/items/PodiumComponent';
import type { RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { RankConfig, type RankTab } from '#client/module/ranking/RankConfig';
import { RankModule } from '#client/module/ranking/RankModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { thresholdOf } from '#client/rules/races';

const CODE = Activity.LimitTimeRanking;
const SEEN = 'ActConfig404';
const STEPS = 3;
/** In seconds; then a list that hasn't come is given up. */
const PATIENCE = 5;
const tab = (number: number): string => ResPathUtils.getCommonTexturePath(`tab/common_btn_yeqian${number}.png`);
const TABS = ['招募排行', '宝箱排行'];
/** What is counted behind the tabs. */
const UNITS = ['次', '分'];

/** Who draws most, and who makes most of his chests. */
@RefClass
export class ActivityLimitTimeRank extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActLimitTimeRank';
  override code: number = CODE;
  @child(TabBarComponent) accessor _tabbar!: TabBarComponent;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameSprite) accessor _bannerImg!: GameSprite;
  @child(GameButton) accessor _helpBtn!: GameButton;
  @child(GameButton) accessor _rewardBtn!: GameButton;
  @child(PodiumComponent) accessor podium!: PodiumComponent;
  @child(ScrollerListComponent) accessor list_ranks!: ScrollerListComponent<RankRow>;
  @child(SprintBarrier) accessor gp_barrier!: SprintBarrier;
  _isGettingData = false;
  private _selectIndex = 0;
  private _showServerNum: RankTab['showServerNum'];
  private _showCheckFunc: RankTab['showCheckFunc'];

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    this._isGettingData = false;
    this._selectIndex = 0;
    UserCacheMgr.Ins.saveBaseTypeData(SEEN, 1);
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(CODE), CODE);
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._helpBtn, this.showHelp);
    this.needs.tap(this._rewardBtn, this._onClickShowRewardBtn);
    this._tabbar.onItemSelectCallback = (index) => this._updateTab(index);
    this._tabbar.setData(TABS.map((text, index) => ({ index, text: i18n(text), backgroundSelected: tab(1), background: tab(2) })));
    this._tabbar.setIndex(0);
    ActivityModule.Ins.dispatchEvent(Event.CHANGE_ENTR_BG_COLOR, ActEntranceBgColor.DeepBrown);
  }

  _updateTab(index: number): void {
    this._selectIndex = index;
    this.updateView();
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (this._isGettingData || !this.info) return;
    this._isGettingData = true;
    const index = this._selectIndex;
    const { rankType, rankSubType, cacheTime, titleStr, bannerImg, showServerNum, showCheckFunc } = this.#entry;
    this._bannerImg.source = bannerImg!;
    this._lb_title.string = i18n(titleStr!);
    this._showServerNum = showServerNum;
    this._showCheckFunc = showCheckFunc;
    let isDone = false;
    const show = (list: RankList_Ranking_S2C | null): void => {
      if (isDone || !this.visible) return;
      isDone = true;
      this._isGettingData = false;
      // He has looked elsewhere meanwhile.
      if (index === this._selectIndex) this.#draw(list);
      else this.updateView();
    };
    this.needs.later(PATIENCE, () => show(null));
    RankModule.Ins.getRankList(rankType!, rankSubType, cacheTime, show);
    this.decorateTimer(this._lb_time);
  }

  _onClickShowRewardBtn(): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'LimitTimeRanking' });
  }

  get #entry(): RankTab {
    return RankConfig.LimitTimeRanking[this._selectIndex]!;
  }

  #draw(list: RankList_Ranking_S2C | null): void {
    const ranks = [...list?.ranks ?? []];
    const unit = i18n(UNITS[this._selectIndex]!);
    this.podium.data = ranks.slice(0, STEPS).map(({ key, playerBaseInfo }) => ({ baseInfo: playerBaseInfo!, value: `${key}${unit}` }));
    this.list_ranks.hasPlayAnimation = false;
    this.list_ranks.dataProvider = ranks.slice(STEPS).map((rankData): RankRow => ({
      rankData,
      valueSuffix: unit,
      showServerNum: this._showServerNum,
      showCheckFunc: this._showCheckFunc,
    }));
    const { rankType, descText } = this.#entry;
    const score = listOf(this.data?.scores).find(([type]) => type === rankType)?.[1] ?? 0;
    this.gp_barrier.data = { unit, score, least: thresholdOf(this.info!.config, rankType!), descText: descText!, rank: list?.selfRank?.rank ?? 0, ranks };
  }
}

/** Its red point is on until the player has been here once, for good. */
@RegisterActConfig(CODE)
export class ActConfig404 implements ActConfig {
  view = ActivityLimitTimeRank;
  moduleInfo = { noticeFunc: () => this.isOpen() && !UserCacheMgr.Ins.getBaseTypeData(SEEN) };

  isOpen(): boolean {
    return UnlockMgr.Ins.checkPass(ActivityModule.Ins.getActivityModuleId(CODE)).allow;
  }
}
