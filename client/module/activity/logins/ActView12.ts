/*
 * Shows the rewards for logging in day by day, lets the player claim what is due, and opens the
 * view by itself once a day. `updateView` turns the days into cells and gives the last one a list
 * of its own, while one renderer draws both kinds. The button, its red point and the opening all
 * ask `isLoginDue`, so they agree on what can be claimed.
 */
import type { Entity } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityLO } from '#client/core/entity/EntityLO';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { MathUtils } from '#client/core/utils/MathUtils';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { invite, isInviting } from '#client/module/activity/invite';
import { dueLogin, isLoginDue, loginDays } from '#client/module/activity/logins/loginDays';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';

/**
 * `isBig` marks the last day and picks which of the renderer's paired backgrounds and effects is
 * visible; `status` decides how they look.
 */
type Cell = { day: number; itemData: Entity; isBig: boolean; status: Status };
const STAMP = 'activity/new_ui/12/ui/qrqd_img_wpk';

/** A stamp on the parcel. */
@RefClass
export class ActView12Component extends ListItemRenderComponent<Cell> {
  @child(Node, 'blackGroup') accessor stamp!: Node;

  normalBgImg(): ChildState {
    return this.#ground(false);
  }
  specialBgImg(): ChildState {
    return this.#ground(true);
  }
  normalEffect(): ChildState {
    return { active: !this.data.isBig && this.data.status === Status.AVAILABLE };
  }
  specialEffect(): ChildState {
    return { active: this.data.isBig && this.data.status === Status.AVAILABLE };
  }
  blackGroup(): ChildState {
    return { setBlack: this.data.status === Status.RECEIVED };
  }
  getImg(): ChildState {
    return { active: this.data.status === Status.RECEIVED };
  }

  /**
   * The big cell hides this label, so its text is seen on the earlier days only.
   */
  dayTxt(): ChildState {
    const { day, isBig, status } = this.data;
    return { string: i18n`第${MathUtils.formatNumToCharacter(day)}天`, active: !isBig, color: status === Status.AVAILABLE ? '#FFF3AE' : '#FFFFFF' };
  }

  /**
   * An entity without a loader falls back to `face_0`, and its icon to an empty source.
   */
  img_face(): ChildState {
    return { source: `activity/new_ui/12/face_${this.#loader?.color ?? 0}` };
  }
  itemIcon(): ChildState {
    return { source: this.#loader?.icon ?? '' };
  }

  itemNum(): ChildState {
    return { string: `x${NumberFormatUtils.formatNumStyle1(this.data.itemData.num)}` };
  }

  /** Today's isn't glued on yet. */
  override onUpdateComponentDone(): void {
    // The angle is written in both cases, so that a tilted stamp lies straight again when its
    // status changes.
    this.stamp.angle = this.data.status === Status.AVAILABLE && !this.data.isBig ? -3 : 0;
  }

  onBlackGroupTap(): void {
    showRewardDetails(this.node, this.data.itemData);
  }

  get #loader() {
    const { type, code } = this.data.itemData;
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }

  /**
   * Both backgrounds get a source, but only the one that fits the cell is active. The number at
   * the end is 1 for a small cell and 2 when it is due, 3 for the big one and 4 when that is due.
   */
  #ground(isBig: boolean): ChildState {
    const isDue = this.data.status === Status.AVAILABLE;
    return { source: `${STAMP}${isBig ? (isDue ? 4 : 3) : isDue ? 2 : 1}`, active: this.data.isBig === isBig };
  }
}

/** Seven stamps, and the parcel can be sent: a hero comes with the last one. */
@RefClass
export class ActView12 extends ActivityBasePanel<Activity.SevenLoginDay> {
  override skinName = 'activity/prefabs/views/ActView12';
  override readonly code = Activity.SevenLoginDay;
  @child(ListView) accessor _list!: ListView<Cell>;
  @child(ListView) accessor _lastDay!: ListView<Cell>;
  @child(CommonButtonComponent) accessor _getBtn!: CommonButtonComponent;
  @child(Node) accessor red_dot!: Node;

  override addEvents(): void {
    super.addEvents();
    // The button takes taps even when it is gray, and then answers with a hint instead of a claim.
    this.needs.tap(this._getBtn, () => {
      if (isLoginDue(this.code)) this.claim({});
      else PopMgr.Ins.show(i18n('明天再来，还有下一份'));
    });
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // Only the first reward of a day is shown, and each day must have at least one, because its
    // fields are spread into the entity.
    const cells = loginDays(this.code).map(({ day, rewards, status }, index, { length }): Cell => ({
      day,
      itemData: new EntityLO(...rewards[0]!),
      status,
      isBig: index === length - 1,
    }));
    // Of seven days, six go here and the seventh into `_lastDay`. A single day leaves this list
    // empty, and no days leave both empty.
    this._list.dataProvider = cells.slice(0, -1);
    this._lastDay.dataProvider = cells.slice(-1);
    this._updateBtnState();
  }

  _updateBtnState(): void {
    this._getBtn.color = isLoginDue(this.code) ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
    this._getBtn.string = i18n('领 取');
    this.red_dot.active = isLoginDue(this.code);
  }
}

/**
 * Key under which the day's automatic opening is remembered in the user cache.
 */
const SEEN = 'SevenLoginDay';

@RegisterActConfig(Activity.SevenLoginDay)
export class ActConfig12 implements ActConfig {
  view = ActView12;
  moduleInfo: ActivityHooks<Activity.SevenLoginDay> = {
    claims: dueLogin,
    /** Opens by itself at the first visit of a day on which something is due. */
    afterDataUpdate(code) {
      // Nothing is saved when one of these checks stops it, so a later update on the same day can
      // still open the view.
      if (!isInviting() || !isLoginDue(code) || !ActivityModule.Ins.isOpen(code) || UserCacheMgr.Ins.getTodayData(SEEN)) return;
      // Saved before the invitation, which only queues the view until the player is at home.
      // Further updates in the meantime would otherwise ask for it again.
      UserCacheMgr.Ins.saveTodayData(SEEN, { seen: true });
      invite('ActView12', { activityCode: code });
    },
  };
}
