/*
 * Shows one pass on two tabs, the reward levels and the challenges, which are separate activities
 * with their own codes and data. Both codes are registered to the same view: the code passed on
 * opening picks the tab, while the view's own code stays that of the reward pass. Data changes of
 * either activity redraw the whole view. challengeRows joins the configured tasks with the
 * player's records, and both the list and the claims hook of the challenge activity are built from
 * it.
 */
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { byStatus, type ActivityRow } from '#client/module/activity/base/ActivityRow';
import { listOf } from '#client/module/activity/base/listOf';
import { PassActConfig } from '#client/module/activity/passes/PassActConfig';
import { PassLevelRow } from '#client/module/activity/passes/PassLevelRow';
import { PassOffer } from '#client/module/activity/passes/PassOffer';
import { ForPass } from '#client/module/activity/passes/passScreen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';

/**
 * With "as const" the two codes keep their literal types, which the type of #tab is made of.
 */
const [REWARDS, CHALLENGES] = [Activity.HonorOrder, Activity.HonorOrderTask] as const;
const TAB = 'ui/recharge/ui/chongzhi_btn_yeqian';

@RefClass
export class ActView303Component extends PassLevelRow {
  protected idle = () => 'activity/new_ui/123/auto/zhanling_img_hongsexuanxiang.png';
}

/** The pass that challenges fill; they stand on its other tab. */
@RefClass
export class ActView303 extends ForPass(ActivityBaseView) {
  override skinName = 'activity/prefabs/views/ActView303';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(Node) accessor gp_rewards!: Node;
  @child(ScrollerListComponent) accessor list_tasks!: ScrollerListComponent<ActivityRow>;
  #tab: typeof REWARDS | typeof CHALLENGES = REWARDS;

  override init(): void {
    // The index handed over is the one given in the tab data, so it is an activity code and not a
    // position in the bar.
    this.tabBar.onItemSelectCallback = (index) => {
      this.#tab = index;
      this.updateWhenIndexChange();
    };
  }

  override initRunData(params?: { activityCode?: number }): void {
    // The code stays REWARDS even when the challenges were asked for, because passOf and the offer
    // need the code of the pass. Only the tab follows the parameter, and anything other than
    // CHALLENGES leads to the rewards.
    this.code = REWARDS;
    this.#tab = params?.activityCode === CHALLENGES ? CHALLENGES : REWARDS;
  }

  override updateView(): void {
    super.updateView();
    this.updateTopModel();
    this.updateWhenIndexChange();
  }

  override onDataUpdate(_type: ActivityModuleEventType, [code]: [code: number]): void {
    // A challenge can change without the pass data changing, so both codes have to be let through;
    // events of other activities are ignored.
    if (code === REWARDS || code === CHALLENGES) this.updateView();
  }

  /** Level, points and time stand above both tabs. */
  updateTopModel(): void {
    this._updateList();
  }

  updateWhenIndexChange(): void {
    this.initBottomList();
    const hasChallenges = this.#tab === CHALLENGES;
    this.gp_rewards.active = !hasChallenges;
    this.list_tasks.node.active = hasChallenges;
    // The task rows are built only while their tab is shown; switching to it builds them afresh
    // from the current data.
    if (hasChallenges) this.list_tasks.replaceAll(challengeRows());
  }

  initBottomList(): void {
    const tabs = [
      { index: REWARDS, icon: 'activity/ui/303/xsml_icon_jiangli.png', text: '奖励' },
      { index: CHALLENGES, icon: 'activity/ui/303/xsml_icon_tiaozhan.png', text: '挑 战' },
    ];
    // Set from #tab on each redraw, so the bar keeps agreeing with the content below it, also when
    // the view was opened straight on the challenges.
    this.tabBar.currentIndex = this.#tab;
    this.tabBar.setData(tabs.map((tab) => ({
      ...tab,
      background: `${TAB}0.png`,
      backgroundSelected: `${TAB}1.png`,
      notice: NoticeType.makeActivityType(tab.index),
      vo: { id: tab.index },
    })));
  }

  override _onBtnActivateTap(): void {
    openView('ActView303Reward', UILayerType.View, { activityCode: REWARDS });
  }
}

function challengeRows(): ActivityRow[] {
  // Records are keyed by task code, since the rows follow the config and not the records. A task
  // without a record counts as progress 0 and not taken.
  const records = new Map(listOf(ActivityModule.Ins.getData(CHALLENGES)?.tasks).map((record) => [record.code, record]));
  return ActivityTaskLO.store.getValues().filter(({ activity }) => activity === CHALLENGES).map((task): ActivityRow => {
    const { key = 0, targeted = false } = records.get(task.code) ?? {};
    // The target holds the amount to reach first and the points second; the points are appended to
    // the title, as in "+20".
    const [max = 0, points = 0] = task.target ?? [];
    // Taken wins over reached, so a finished task whose reward was fetched does not become
    // available again. With a target of 5, progress 7 is available and 3 is not; the row shows
    // them as 5 and 3 of 5, because the key is capped at max.
    const status = targeted ? Status.RECEIVED : key >= max ? Status.AVAILABLE : Status.UNAVAILABLE;
    return {
      activityCode: CHALLENGES,
      id: task.code,
      title: `${task.desc}  +${points}`,
      status,
      rewards: task.rewards.triples,
      key: Math.min(key, max),
      max,
      btnLabel: status === Status.UNAVAILABLE && task.jumpModule ? i18n('前 往') : undefined,
      // The tap acts on the status the row was built with: it fetches when available, jumps when
      // unfinished and a jump target is configured, and does nothing once received. New data takes
      // effect when updateView builds new rows.
      btnFunc: ({ id }) => {
        if (status === Status.AVAILABLE) ActivityModule.Ins.getCommonReward({ code: CHALLENGES, jsonArgs: JSON.stringify({ code: id }) });
        else if (status === Status.UNAVAILABLE && task.jumpModule) JumpMgr.Ins.jumpTo(task.jumpModule);
      },
    };
  }).sort((one, other) => byStatus(one, other));
}

@RefClass
export class ActView303Reward extends PassOffer {
  override skinName = 'activity/prefabs/views/ActView303Reward';
}

/** One request fetches all that are done. */
function dueChallenge(): Claim[] {
  // Taken from the same rows as the list, so the claim and the buttons agree on what is available.
  // With nothing available the result is an empty list.
  const due = challengeRows().find(({ status }) => status === Status.AVAILABLE);
  return due ? [{ values: { code: due.id } }] : [];
}

@RegisterActConfig(REWARDS)
export class ActConfig303 extends PassActConfig {
  override view = ActView303;

  /** The challenges lie on its page. */
  setNoticeTree(code: number): void {
    // Hangs the notice of the challenges under that of the pass, so the two are linked although
    // they belong to different activities.
    NoticeMgr.Ins.setChildType(NoticeType.makeActivityType(code), NoticeType.makeActivityType(CHALLENGES));
  }
}

@RegisterActConfig(CHALLENGES)
export class ActConfig306 implements ActConfig {
  view = ActView303;
  /**
   * The claims come from the challenge rows. The duePass hook of PassActConfig would not fit here,
   * as it reads levels and tracks of a pass.
   */
  moduleInfo = { claims: dueChallenge };
}
