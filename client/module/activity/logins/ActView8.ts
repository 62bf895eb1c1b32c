/*
 * Draws a sheet of stamps, one for each login day, and lets the player collect those that are due
 * by tapping a stamp or the button below. Days and statuses come from loginDays, which the list,
 * the tips, the scroll position and the button all read anew on each update, so they agree. The
 * tongue is pointed at a stamp last, because it needs the list already filled.
 */
import type { Entity } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityLO } from '#client/core/entity/EntityLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { showRewardDetails } from '#client/module/activity/base/showRewardDetails';
import { dueLogin, isLoginDue, loginDays } from '#client/module/activity/logins/loginDays';
import { Tongue } from '#client/module/activity/logins/Tongue';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';

type Cell = { day: number; rewardData: Entity; status: Status };
const COLUMNS = 5;

/** Today's stamp has left the sheet. */
const [LOOSE, FAST] = [{ angle: 5, scale: 1.12 }, { angle: 0, scale: 1 }];

/** A stamp of the month. */
@RefClass
export class ActView8Component extends ListItemRenderComponent<Cell> {
  @child(Node) accessor gp_stamp!: Node;

  itemBg(): ChildState {
    // Only a due stamp has the first picture; received and future ones share the second.
    return { source: `activity/new_ui/8/auto/mrqd_img_hdk${this.data.status === Status.AVAILABLE ? 1 : 2}.png` };
  }
  dayTips(): ChildState {
    return { string: i18n`第${this.data.day}天` };
  }
  itemNum(): ChildState {
    return { string: String(this.data.rewardData.num) };
  }
  img_face(): ChildState {
    // The face follows the colour of the reward's entity, with face 0 for an entity that has no
    // loader.
    return { source: `activity/new_ui/8/face_${this.#loader?.color ?? 0}` };
  }
  gp_icon(): ChildState {
    return { setBlack: this.data.status === Status.RECEIVED };
  }
  getImg(): ChildState {
    return { active: this.data.status === Status.RECEIVED };
  }

  itemIcon(): ChildState {
    return { source: this.#loader?.icon ?? '' };
  }

  override onUpdateComponentDone(): void {
    const isDue = this.data.status === Status.AVAILABLE;
    // Both poses set angle and scale, so a stamp that was loose gets angle 0 and scale 1 back once
    // its status is no longer available.
    Object.assign(this.gp_stamp, isDue ? LOOSE : FAST);
    if (isDue) this.node.parent?.addChild(this.node);
  }

  onItemBgTap(): void {
    // The item has no view at hand to claim through, so it sends the request to the module itself.
    // The arguments are empty: the tapped day isn't named. Stamps that aren't due show the details
    // of their reward instead.
    if (this.data.status === Status.AVAILABLE) ActivityModule.Ins.getCommonReward({ code: Activity.DailySignIn, jsonArgs: '{}' });
    else showRewardDetails(this.node, this.data.rewardData);
  }

  get #loader() {
    const { type, code } = this.data.rewardData;
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }
}

/** A sheet of stamps that counts logins, not dates. */
@RefClass
export class ActView8 extends ActivityBaseView<Activity.DailySignIn> {
  override skinName = 'activity/prefabs/views/ActView8';
  @child(GameSprite) accessor _bannerImg!: GameSprite;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameLabel) accessor _tips!: GameLabel;
  @child(GameButton) accessor _helpBtn!: GameButton;
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<Cell>;
  @child(CommonButtonComponent) accessor btn_get!: CommonButtonComponent;
  @child(Node) accessor red_dot!: Node;
  @child(Tongue) accessor img_tongue!: Tongue;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._helpBtn, this.showHelp);
    // Whether something is due is asked at the tap and not remembered from the last redraw, so the
    // grey button still answers, with a hint to come back tomorrow.
    this.needs.tap(this.btn_get, () => (isLoginDue(this.code) ? this.claim({}) : PopMgr.Ins.show(i18n('明天再来，还有下一份'))));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // The list has to be filled before it is scrolled and before an item is fetched from it for
    // the tongue.
    this._updateList();
    this._updateTips();
    this._scrollToCurGetDay();
    this.decorateTitleImg(this._bannerImg);
    this._lb_title.string = this.title;
    const isDue = isLoginDue(this.code);
    this.btn_get.color = isDue ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
    this.btn_get.string = i18n(isDue ? '领 取' : '已领取');
    this.red_dot.active = isDue;
    this.img_tongue.sheet = this._list.node;
    // When several stamps wait, the last of them is the target. The index fits the list because
    // its cells are made from the same loginDays in the same order.
    this.img_tongue.target = this._list.getItemByIndex(loginDays(this.code).findLastIndex(({ status }) => status === Status.AVAILABLE));
  }

  _updateList(): void {
    // A stamp shows only the first reward of its day, so each day needs at least one.
    this._list.replaceAll(loginDays(this.code).map(({ day, rewards, status }) => ({ day, rewardData: new EntityLO(...rewards[0]!), status })));
  }

  _updateTips(): void {
    const { days = 1 } = this.data ?? {};
    // The count is the number of login days, and 1 while no data are there. Only the second line
    // depends on whether a stamp is due.
    this._tips.string = isLoginDue(this.code) ? i18n`本月已签到${days}天，\n今天这枚我来舔！` : i18n`本月已签到${days}天，\n明天再来舔一枚！`;
  }

  _scrollToCurGetDay(): void {
    // Rounds the first day not yet received down to the start of its row: index 7 scrolls to 5.
    // When all are received the index is -1, which rounds to -5, and the lower bound turns that
    // into 0.
    const next = loginDays(this.code).findIndex(({ status }) => status !== Status.RECEIVED);
    this._list.scrollToIndex(Math.max(Math.floor(next / COLUMNS) * COLUMNS, 0));
  }
}

@RegisterActConfig(Activity.DailySignIn)
export class ActConfig8 implements ActConfig {
  view = ActView8;
  fillsScreen = true;
  moduleInfo = { claims: dueLogin };
}
