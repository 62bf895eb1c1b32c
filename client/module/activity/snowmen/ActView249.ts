/*
 * Runs the snowman event: the player spends an item to build at numbered places, collects from
 * finished ones and gathers points for rewards. Server data is read through dataOf, which fills
 * the gaps, and both the view and the notice mark use the same small helpers, so they agree on
 * what waits. Building checks the cost and sends the request; the reply leads back to updateView,
 * which draws the places, the points and the costs anew.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType as Event, ActivityReply, ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { handful } from '#client/module/activity/base/handful';
import { listOf } from '#client/module/activity/base/listOf';
import { SnowManComp } from '#client/module/activity/snowmen/SnowManComp';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { isFinished, levelOf, openPlace, PLACES, type Land, type SnowData } from '#client/rules/snowmen';
import { Node } from '#engine/Node';

const CODE = Activity.BeachDiaoBao;
/**
 * From this many owned items on, the activity asks for a notice mark, even if nothing waits to be
 * collected.
 */
const MANY = 10;

/**
 * Before any data has come this gives no lands, 0 points and nothing taken, so callers needn't
 * test for null.
 */
function dataOf(): SnowData {
  const { landInfo, points = 0, taken } = ActivityModule.Ins.getData(CODE) ?? {};
  return { landInfo: listOf(landInfo), points, taken: listOf(taken) };
}
const configOf = () => ActivityModule.Ins.getInfo(CODE)?.config;
/**
 * A land is a triple with its place number first; a finished one whose third field is still 0 has
 * something to collect.
 */
const hasIce = (): boolean => dataOf().landInfo.some((land) => isFinished(land) && !land[2]);
/** Enough points for something that still waits. */
const hasStandard = (): boolean => configOf()?.[2].some(([id, points]) => points <= dataOf().points && !dataOf().taken.includes(id)) ?? false;
/**
 * Counts the event's building item, named by the first config entry. Without config or loader it
 * is 0.
 */
const owned = (): number => {
  const [[type, code] = [0, 0]] = configOf()?.[0] ?? [];
  return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0;
};

/** Ten snowballs make a snowman, who sells ice every morning. */
@RefClass
export class ActView249 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView249';
  override readonly code = CODE;
  @child(Node) accessor gp_places!: Node;
  @child(RoleSpine) accessor helper!: RoleSpine;
  @child(GameLabel) accessor lb_points!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(ColorCostBtnComponent) accessor btn_once!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor btn_ten!: ColorCostBtnComponent;
  @child(GameButton) accessor btn_standard!: GameButton;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_once, () => this.#build(1));
    // The number is worked out at the tap and not when the events are added, since the stock
    // changes while the view is open.
    this.needs.tap(this.btn_ten, () => this.#build(this.#many));
    this.needs.tap(this.btn_standard, () => openView('ActView249Standard', UILayerType.View, { activityCode: this.code }));
    this.needs.tap(this.btn_rank, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'SnowManRank' }));
    this.needs.tap(this.btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // Config and data are both needed below; until they are there the view stays as it is.
    if (!this.info || !this.data) return;
    const { landInfo, points } = dataOf();
    // The one that is being built stands in the middle.
    const current = openPlace(landInfo) || PLACES;
    // The current place goes first and the others follow in rising order. With five places and the
    // third being built this gives 3, 1, 2, 4, 5. If openPlace finds none, the last place goes
    // first.
    const order = [current, ...Array.from({ length: PLACES }, (_, index) => index + 1).filter((place) => place !== current)];
    order.forEach((place, index) => {
      // The node's position in the prefab is fixed and the place moves: child 0 takes the current
      // one. The group therefore needs at least PLACES children, each with a SnowManComp.
      this.gp_places.children[index]!.getComponent(SnowManComp)!.data = {
        land: this.getInfoByIndex(place - 1),
        isOpen: place <= levelOf(landInfo),
        // The claim names no place, so it is the same whichever snowman is tapped.
        sell: () => this.claim({}),
      };
    });
    this.lb_points.string = i18n`积分 ${points}`;
    const [[type, code] = [0, 0]] = this.info.config[0];
    this.btn_once.cost = { type, code, num: 1 };
    // Cost, label and the tap handler all use the same getter, so the button announces the number
    // that a tap will build with.
    this.btn_ten.cost = { type, code, num: this.#many };
    this.btn_ten.string = i18n`堆${this.#many}次`;
    // The mark is also taken off here, or it would stay after the last reward has been fetched.
    if (hasStandard()) NoticeMgr.Ins.addNoticeImg(this.btn_standard.node);
    else NoticeMgr.Ins.removeNoticeImg(this.btn_standard.node);
    this.decorateTimer(this._lb_time);
  }

  /** `index`: from 0 on. */
  getInfoByIndex(index: number): Land {
    // Places count from 1, so index 0 looks for place 1. A place the data doesn't mention gets a
    // triple with zeros, which lets the caller draw it like the others.
    return dataOf().landInfo.find((land) => land?.[0] === index + 1) ?? [index + 1, 0, 0];
  }

  /**
   * Passes on to the underscored method, which calls the parent's version; super there means the
   * parent class, so the two don't call each other in a circle.
   */
  override onDataUpdate(type: Event, values: [code: number]): void {
    this._onDataUpdate(type, values);
  }

  override commonOperationHandle(type: Event, values: [[ActivityRequest], ActivityReply]): void {
    this._commonOperationHandle(type, values);
  }

  _onDataUpdate(type: Event, values: [code: number]): void {
    super.onDataUpdate(type, values);
  }

  _commonOperationHandle(type: Event, values: [[ActivityRequest], ActivityReply]): void {
    super.commonOperationHandle(type, values);
    // Replies to other activities come through here too and need no redraw of this view.
    if (values[0][0].code === this.code) this.updateView();
  }

  /**
   * Derived from the present stock at each reading, so it must not be kept across a build.
   */
  get #many(): number {
    return handful(owned());
  }

  #build(num: number): void {
    const [[type, code] = [0, 0]] = this.info!.config[0];
    const cost: RewardTriple = [type, code, num];
    // If the stock is too small nothing is sent and the helper doesn't cheer.
    if (!EntityDataLoader.Ins.checkEnough([cost], true, EntityGetWayType.Panel)) return;
    this.operate({ times: num });
    // The cheer starts right after the request and doesn't wait for the reply; when it ends the
    // helper goes back to the usual animation.
    this.helper.playThen('cheer', () => this.helper.play(ROLE_ACTION.DJ, true));
  }
}

@RegisterActConfig(CODE)
export class ActConfig249 implements ActConfig {
  view = ActView249;
  fillsScreen = true;
  /**
   * The helpers read ActivityModule and the stock directly, so the mark can be worked out without
   * an open view.
   */
  moduleInfo = { noticeFunc: () => hasIce() || hasStandard() || owned() >= MANY };
}
