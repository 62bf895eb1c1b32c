/*
 * Shows one reward for each login day with a claim button and a progress bar, and decides when the
 * activity is open and what it has to claim. Each view update reads the days reached and the days
 * claimed from the activity data, then redraws the list and the button from these two numbers.
 * Claiming also needs a challenge section beyond a configured limit. An answered claim raises a
 * flag, and the reward popup that opens after it closes this page together with the hub around it.
 */
import { ConstLO } from '#client/config/ConstLO';
import { HundredDaysLoginLO } from '#client/config/lo/HundredDaysLoginLO';
import type { Entity } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

type Cell = { id: number; itemData: Entity; status: Status };
const CODE = Activity.HundredDaysLogin;
const FRAME = 'activity/new_ui/401/ui/qckh_img_tbkuang';

const limit = (): number => ConstLO.number('HundredDaysLoginLimit');
/**
 * Without challenge info the section is 0, so claiming stays locked for any limit of 0 or more.
 * Both values are read at each call, so a tap checks the current progress and not that of the last
 * redraw.
 */
const section = (): number => HangUpModule.Ins.challengeInfo?.sectionId ?? 0;

@RefClass
export class ActView401Component extends ListItemRenderComponent<Cell> {
  normalBgImg(): ChildState {
    // Received days share the picture with the suffix 1 with the available ones; only days not yet
    // reached use the plain name.
    return { source: this.data.status === Status.UNAVAILABLE ? FRAME : `${FRAME}1` };
  }
  blackGroup(): ChildState {
    return { setBlack: this.data.status === Status.RECEIVED };
  }
  getImg(): ChildState {
    return { active: this.data.status === Status.RECEIVED };
  }
  dayTxt(): ChildState {
    return { string: i18n`第${this.data.id}天` };
  }
  itemNum(): ChildState {
    return { string: `x${NumberFormatUtils.formatNumStyle1(this.data.itemData.num)}` };
  }

  itemIcon(): ChildState {
    const { type, code } = this.data.itemData;
    return { source: EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '' };
  }

  onBlackGroupTap(): void {
    showRewardDetails(this.node, this.data.itemData);
  }
}

/** A thousand recruits, ten for each of a hundred days. */
@RefClass
export class ActView401 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView401';
  @child(ScrollerListComponent) accessor _rewardList!: ScrollerListComponent<Cell>;
  @child(CommonButtonComponent) accessor _getBtn!: CommonButtonComponent;
  @child(GameLabel) accessor lb_open_level!: GameLabel;
  @child(GameLabel) accessor titleTxt2!: GameLabel;
  @child(GameLabel) accessor lb_reward_tip2!: GameLabel;
  @child(commonProgressBar) accessor claimedBar!: commonProgressBar;
  /**
   * Raised by the answer to this activity's operation, not by the tap, and cleared on close so
   * that a reopened page doesn't react to an earlier claim.
   */
  private _isClickGetBtn = false;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._getBtn, this._onClickBuyBtn);
    this.needs.listen(UIMgr.Ins, UIEventType.Open, this._onViewOpen);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this._updateList();
    this._updateBtnState();
  }

  override onClose(): void {
    super.onClose();
    this._isClickGetBtn = false;
  }

  _updateList(): void {
    const { days, claimed } = this.#state;
    // Ids are compared as day numbers. With 3 claimed and 5 reached, 1 to 3 are received, 4 and 5
    // available, and 6 onwards unavailable. Claimed is tested first because a claimed day has been
    // reached as well. Each row needs a first reward, since the sum below reads its num.
    const cells = HundredDaysLoginLO.store.getValues().map(({ id, reward }): Cell => {
      return { id, itemData: reward.entites.get(0)!, status: id <= claimed ? Status.RECEIVED : id <= days ? Status.AVAILABLE : Status.UNAVAILABLE };
    }).sort((one, other) => one.id - other.id);
    const sum = (list: readonly Cell[]): number => list.reduce((total, { itemData }) => total + itemData.num, 0);
    this._rewardList.replaceAll(cells);
    this.claimedBar.init(claimed, cells.length);
    // The first cells are taken by position, so this agrees with the statuses only while the list
    // is sorted and the ids run from 1 without gaps. Three cells of 10 with one claimed give
    // 10/30.
    this.lb_reward_tip2.string = `${sum(cells.slice(0, claimed))}/${sum(cells)}`;
    this.titleTxt2.string = String(sum(cells));
  }

  /**
   * Locked and already claimed both turn the button grey, but only an unlocked page says that
   * today is claimed. A locked one keeps the claim label and shows the node with the required
   * section.
   */
  _updateBtnState(): void {
    const { days, claimed } = this.#state;
    const isOpen = section() > limit();
    this.lb_open_level.string = i18n`${limit()}关`;
    this.lb_open_level.node.parent!.active = !isOpen;
    this._getBtn.color = isOpen && days > claimed ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
    this._getBtn.string = i18n(isOpen && days <= claimed ? '今日已领取' : '领 取');
  }

  /**
   * The tap handler stays attached while the button is grey, so both conditions are checked again
   * here, each with its own message. Reaching the limit isn't enough: at a limit of 20, section 20
   * is refused and 21 passes.
   */
  _onClickBuyBtn(): void {
    const { days, claimed } = this.#state;
    if (section() <= limit()) return PopMgr.Ins.show(i18n`通关${limit()}关后，可领取`);
    if (days <= claimed) return PopMgr.Ins.show(i18n('没有可领取奖励'));
    // Set before the request goes out: once the last day is claimed, isOpen holds only through
    // this mark, and the activity would otherwise count as closed while its page is still up.
    ActivityModule.Ins.setRuntimeData(CODE, { isOpted: true });
    this.operate({});
  }

  /** A refusal doesn't come here: the page stays, also when somebody else's rewards open later. */
  override commonOperationHandle(...[type, answered]: Parameters<ActivityBaseView['commonOperationHandle']>): void {
    // The flag is raised before the base handler runs, so it already stands if that opens the
    // reward popup.
    const [[{ code }]] = answered;
    if (code === CODE) this._isClickGetBtn = true;
    super.commonOperationHandle(type, answered);
  }

  /** Its rewards take its place, those of others don't. */
  _onViewOpen(_type: unknown, [name]: [name: unknown]): void {
    if (!this._isClickGetBtn || name !== 'CommonRewardView') return;
    this.close();
    // A page of the hub leaves no empty frame behind.
    UIMgr.Ins.close('ActEntranceView');
  }

  get #state(): { days: number; claimed: number } {
    // Before any data arrive this reads as the first day reached and nothing claimed.
    const { days = 1, rewardDays = 0 } = this.data ?? {};
    return { days, claimed: rewardDays };
  }
}

@RegisterActConfig(CODE)
export class ActConfig401 implements ActConfig {
  view = ActView401;
  moduleInfo: ActivityHooks<typeof CODE> = {
    isOpen(code) {
      const data = ActivityModule.Ins.getData(code);
      if (!data) return false;
      // Open while fewer days are claimed than the table has rows. After the last claim it stays
      // open only as long as the runtime mark from the claim button stands.
      return (data.rewardDays ?? 0) < HundredDaysLoginLO.store.length || ActivityModule.Ins.getRuntimeData(code)?.isOpted === true;
    },
    noticeFunc(code) {
      const { days = 0, rewardDays = days } = ActivityModule.Ins.getData(code) ?? {};
      return section() > limit() && days > rewardDays;
    },
    // An arrow function, so `this` is the config object and the notice check can be reached
    // through its moduleInfo.
    claims: (code) => (this.moduleInfo.noticeFunc!(code) ? [{ values: {}, operates: true }] : []),
  };
}
