/*
 * Runs the hub screen of one entrance: it orders the listed activities by priority, selects one
 * and opens its page in the view stack. A selection goes through #select, which sets the code, the
 * tabs, both ride lists and last the page, while a tap on a tab goes straight to #showPage. Both
 * paths share curActCode, the code of the page on show, which may belong to a tab; #listedCode
 * leads from it back to the activity in the lists. initRunData has to run before updateView, which
 * reads the entrance and code stored there.
 */
import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { ClassUtils } from '#client/extension/basecore/ClassUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { logger } from '#client/extension/log/logger';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr, type ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { ActivityConfig, opensAlone } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActEntranceBgColor, ActivityModuleEventType as Event } from '#client/module/activity/ActivityModuleEventType';
import { ActivityEntranceTabBarConfig, TAB_NOTICE, TAB_SPINE, type HubTabs } from '#client/module/activity/hub/ActivityEntranceTabBarConfig';
import { costsOf, usualCosts } from '#client/module/activity/hub/hubCosts';
import type { Ride } from '#client/module/activity/hub/HubName';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { MainBtnConfig } from '#client/module/main/MainBtnConfig';
import { BTN_ID } from '#client/module/main/MainBtnRow';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Node } from '#engine/Node';
import { Sprite } from '#engine/Sprite';
import { onTap } from '#engine/tap';
import { Widget } from '#engine/Widget';

type Opening = { entrance: ACTIVITY_ENTRANCE; activityCode?: number; data?: object };

const GROUND = 'resources/new_ui/common_unpack/bg';
const GAP = 35;
/** The ids of an activity's goods are those of its gifts, after its code. */
const GOODS_OF_ONE = 1000;
/** Seconds for a turn of the merry-go-round. */
const TURN = 0.35;
/** These pages need the room of the purse. */
const WITHOUT_PURSE = [349, 351];

/** The activities of an entrance ride on a merry-go-round; the one in front shows its page. */
@RefClass
export class ActEntranceView extends BaseView {
  override skinName = 'activity/prefabs/views/ActEntranceView';
  override isOpaque = true;
  @child(ScrollerListComponent) accessor _list_topItems!: ScrollerListComponent<Ride>;
  @child(ViewStackComponent) accessor _gp_content!: ViewStackComponent;
  @child(ResourceBarComponent) accessor _resourceBar!: ResourceBarComponent;
  @child(Node) accessor _gp_top!: Node;
  @child(Node) accessor gp_ground!: Node;
  @child(GameSprite) accessor _img_bg2!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor _blockNode!: Node;
  /** While there is no page. */
  @child(Node) accessor gp_crowd!: Node;
  @child(Node) accessor _block_List!: Node;
  /** The merry-go-round, and the row of names that it folds into for a page that needs the whole screen. */
  @child(Node) accessor gp_ride!: Node;
  @child(Node) accessor gp_names!: Node;
  @child(ScrollerListComponent) accessor list_names!: ScrollerListComponent<Ride>;
  @child(TabBarComponent) accessor _tabBar!: TabBarComponent;
  curEntrance = ACTIVITY_ENTRANCE.FIX;
  curActCode = 0;
  private _tabBarConfigh: HubTabs | null = null;
  private _curTabBarIndex = 0;
  /**
   * Tab codes from the activity's own info, used when no entry of the tab config applies. #select
   * empties them, so that one activity's codes don't serve the next.
   */
  private _needUseCode: readonly number[] = [];
  /**
   * initRunData sets this to null, so the next #showPage counts as a change of page and switches
   * the ground on again.
   */
  #page: ViewClass | null = null;
  /** Where the pages begin below the merry-go-round. */
  #counter?: number;

  override init(): void {
    onTap(this._block_List, () => this.showTips());
    this._tabBar.onItemSelectCallback = (index) => this.tabBarTapFunc(index);
  }

  override initRunData({ entrance, activityCode = 0 }: Opening): void {
    this.curEntrance = entrance;
    this.curActCode = activityCode;
    this.#page = null;
  }

  override addEvents(): void {
    const activities = ActivityModule.Ins;
    this.needs.tapItem(this._list_topItems, this.onItemTap);
    this.needs.tapItem(this.list_names, this.onItemTap);
    this.needs.listen(activities, Event.UPDATE_ENTR_VIEW, this.onNeedToUpdateView);
    this.needs.listen(activities, Event.INFO_UPDATE, this.onNeedToUpdateView);
    this.needs.listen(activities, Event.INFOS_UPDATE, this.onNeedToUpdateView);
    this.needs.listen(activities, Event.CHANGE_ENTR_BG_COLOR, (_type, [color]) => this.setBg(color));
    // Only a literal true blocks; an event without a value lifts the block, here and for the list
    // below.
    this.needs.listen(activities, Event.BLOCkVIEW, (_type, [isBlocked]) => void (this._blockNode.active = isBlocked === true));
    this.needs.listen(activities, Event.BLOCkVIEW_LIST, (_type, [isBlocked]) => void (this._block_List.active = isBlocked === true));
    this.needs.listen(activities, Event.CHANGECOST, this.changeCost);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.VipLevelUpdate, this.onNeedToUpdateView);
    this.needs.listen(UIMgr.Ins, UIEventType.OpenAnimationDone, this.#dropCoveredGround);
    this.needs.add(() => this._gp_content.closeCurrent());
  }

  /**
   * Prefers the activity asked for, then the most welcome page, then simply the first ride. That
   * last case means that only pop-ups are listed: one opens on its own and gp_crowd stays visible.
   */
  override updateView({ data }: Partial<Opening> = {}): void {
    this._blockNode.active = this._block_List.active = false;
    this.gp_crowd.active = true;
    this.lb_title.string = entranceTitle(this.curEntrance);
    this.updateMoney();
    const rides = this.#rides;
    const first = rides.find(({ look }) => look.id === this.#listedCode) ?? mostWelcome(rides) ?? rides[0];
    // An empty entrance closes on the next frame, not within this call.
    if (!first) return void this.needs.nextFrame(this.close);
    this.#select(first.look.id, data);
  }

  isOpen(page: ViewClass): boolean {
    return this.#page === page;
  }

  /**
   * Serves both lists, though it reads only the upper one: #showRides fills them with the same
   * rides, so an index means the same activity in each.
   */
  onItemTap(_node: Node, index: number): void {
    const code = this._list_topItems.dataProvider[index]?.look.id;
    if (code === undefined) return;
    // A pop-up opens without changing the selection, so the current page, its tabs and the lists
    // stay as they are.
    if (!isPage(code)) this.#showPage(code);
    else if (code !== this.#listedCode) this.#select(code);
    else this.#showPage(this.curActCode);
  }

  /** What has ended is gone, and nothing is left of a hub that has nothing to show. */
  onNeedToUpdateView(): void {
    const rides = this.#rides;
    // While the listed activity is still there, only the lists are refreshed and the page isn't
    // reopened. If it is gone, another page is selected; pop-ups alone don't keep the hub open, as
    // mostWelcome then finds nothing.
    if (rides.some(({ look }) => look.id === this.#listedCode)) return this.#showRides(rides);
    const next = mostWelcome(rides);
    if (next) this.#select(next.look.id);
    else this.close();
  }

  tabBarTapFunc(index: number): void {
    // Choosing the tab that is already current does nothing. This also covers index 0 right after
    // #select, which resets the index before it sets up the bar.
    if (index === this._curTabBarIndex) return;
    this._curTabBarIndex = index;
    // Read on the first tap that needs it and kept until the next #select. An empty result isn't
    // remembered as such, so a later tap looks again.
    if (!this._tabBarConfigh && !this._needUseCode.length) {
      const config = ActivityModule.Ins.getInfo(this.curActCode)?.config as { 0?: { 5?: readonly number[] } } | undefined;
      this._needUseCode = config?.[0]?.[5] ?? [];
    }
    // For the time-limited gifts, index 1 gives 8006, and #showPage makes that the current code.
    // An index without a code moves the tab but leaves the page.
    const code = (this._tabBarConfigh?.codeIndex ?? this._needUseCode)[index];
    if (code !== undefined) this.#showPage(code);
  }

  updateMoney(): void {
    this._resourceBar.data = { data: usualCosts(this.curEntrance), gap: GAP };
  }

  /**
   * A code with costs of its own shows those; a missing code or one without costs falls back to
   * the usual ones of the entrance.
   */
  changeCost(_type: Event, [code]: [code?: number]): void {
    const costs = code === undefined ? null : costsOf(code);
    if (costs) this._resourceBar.data = { data: costs, gap: GAP };
    else this.updateMoney();
    // A page that takes the whole screen has no room for money that it doesn't deal in.
    this._resourceBar.node.active = costs !== null || this.gp_ride.active;
    // Without a code nothing matches, so the top stays visible; of the codes, only 349 and 351
    // hide it.
    this._gp_top.active = !WITHOUT_PURSE.includes(code!);
  }

  setBg(color: ActEntranceBgColor): void {
    this._img_bg2.source = `${GROUND}/${color === ActEntranceBgColor.Red ? 'zhanling_bg_buodongdi2' : 'lhhd_bg_huodongdi'}.jpg`;
  }

  /** Of the sprite's first material. */
  setMaterialProperty(sprite: GameSprite, name: string, value: unknown): void {
    if (sprite.material) Object.assign(sprite.material, { [name]: value });
  }

  showTips(): void {
    PopMgr.Ins.show(i18n('请先完成当前的操作'));
  }

  /** The one that stands on the merry-go-round for the page that shows. */
  get #listedCode(): number {
    const owner = Object.entries(ActivityEntranceTabBarConfig).find(([, { codeIndex }]) => codeIndex.includes(this.curActCode));
    return owner ? Number(owner[0]) : this.curActCode;
  }

  get #rides(): Ride[] {
    const looks = ActivityModule.Ins.getActivityImgByEntrance(this.curEntrance).filter(({ inList }) => inList);
    // The filter above has made a new array, so sorting in place doesn't reorder the module's own.
    // Higher priority comes first, and equals keep their order.
    return looks.sort((one, other) => other.priority - one.priority).map((look) => ({ look, isSelected: look.id === this.#listedCode }));
  }

  #select(code: number, data?: object): void {
    // Has to be set before #rides is read, since isSelected is worked out from it; otherwise the
    // old activity would be marked and scrolled to.
    this.curActCode = code;
    this._needUseCode = [];
    this._curTabBarIndex = 0;
    this.#showTabs(ActivityEntranceTabBarConfig[code] ?? null);
    const rides = this.#rides;
    this.#showRides(rides);
    const place = rides.findIndex(({ isSelected }) => isSelected);
    this._list_topItems.scrollerView.scrollTo(place * this._list_topItems.item.width, 0, TURN);
    // One item less than the upper list: for the third ride, place 2, the rides scroll to two item
    // widths and the names to one, which leaves the previous name in front of the selected one.
    this.list_names.scrollerView.scrollTo((place - 1) * this.list_names.item.width, 0, TURN);
    this.#showPage(code, data);
  }

  #showRides(rides: Ride[]): void {
    this._list_topItems.replaceAll(rides);
    this.list_names.replaceAll(rides);
  }

  /** A page that takes the whole screen hides the ground, which would cost a third of each frame. Until its pictures are there, the ground stays. */
  #dropCoveredGround(_type: UIEventType, [name]: string[]): void {
    const page = this.#page;
    // The event tells of any view by name, so it counts only for the page on show, and only while
    // the merry-go-round is folded away.
    if (this.gp_ride.active || !page || name !== ClassUtils.getClassName(page)) return;
    const pictures = this._gp_content.node.getComponentsInChildren(Sprite).map(({ source }) => source).filter(Boolean);
    ResourceManager.sInstance.preload(pictures, SpriteFrame, () => {
      // The pictures may arrive late. By then the hub may be hidden or show another page, which
      // could still need the ground.
      if (this.visible && this.#page === page) this.gp_ground.active = false;
    });
  }

  /**
   * Needs the lists filled first, because the row of names appears only for more than one ride.
   * #select therefore calls #showRides before #showPage.
   */
  #fold(isFolded: boolean): void {
    this.gp_ride.active = !isFolded;
    this.gp_names.active = isFolded && this.list_names.dataProvider.length > 1;
    const room = this._gp_content.node.getComponent(Widget)!;
    // Taken once, before top is first overwritten. Read again after a fold it would be 0, and
    // unfolded pages would slide under the merry-go-round.
    this.#counter ??= room.top!;
    room.top = isFolded ? 0 : this.#counter;
    // The page ends above the row of names; with a single ride there is no row and it reaches the
    // bottom.
    room.bottom = this.gp_names.active ? this.gp_names.height : 0;
    room.align();
  }

  #showTabs(tabs: HubTabs | null): void {
    this._tabBarConfigh = tabs;
    this._tabBar.node.active = tabs !== null;
    if (!tabs) return;
    this._tabBar.node.setPosition(tabs.position.x, tabs.position.y);
    this._tabBar.currentIndex = 0;
    // The arrays of a tab config run in parallel: one index gives a tab's name, colour, icon,
    // notice and, in tabBarTapFunc, its code.
    this._tabBar.setData(tabs.nameArr.map((text, index) => ({
      index,
      text,
      fontFixedColor: tabs.fontFixedColor[index],
      icon: tabs.icons[index],
      spineInfo: TAB_SPINE,
      notice: tabs.notice?.[index],
      noticeParams: TAB_NOTICE,
    })));
  }

  /** Pop-ups open over the page that is there. */
  #showPage(code: number, data: object = {}): void {
    const config = ActivityConfig.Ins.getConfig(code);
    if (!config) return;
    logger.log('打开活动界面', code, ClassUtils.getClassName(config.view));
    // Returns before curActCode and #page change, so the hub still knows which page lies beneath.
    // Here as below, an activityCode within data would override the one passed in.
    if (opensAlone(config)) return UIMgr.Ins.open(config.view, UILayerType.View, { activityCode: code, ...data });
    this.curActCode = code;
    // #dropCoveredGround may have switched the ground off for the previous page. Opening the same
    // page again leaves it as it is.
    if (this.#page !== config.view) this.gp_ground.active = true;
    this.#page = config.view;
    this.gp_crowd.active = false;
    this.#fold(config.fillsScreen === true);
    this._gp_content.open(config.view, { activityCode: code, ...data });
  }
}

/** What waits there to be fetched comes before what is only to be seen, and that before what is sold. Pop-ups open only when they are tapped. */
function mostWelcome(rides: readonly Ride[]): Ride | undefined {
  // Leaves out pop-ups and codes without a config, so the result is undefined when nothing else is
  // listed.
  const pages = rides.filter(({ look }) => isPage(look.id));
  return pages.find(({ look }) => NoticeMgr.Ins.isOn(NoticeType.makeActivityType(look.id))) ?? pages.find(({ look }) => !isSold(look.id)) ?? pages[0];
}

/**
 * Goods 8006012 divided by 1000 and rounded down gives 8006, so that activity counts as sold.
 */
const isSold = (code: number): boolean => RechargeModule.Ins.goodsList.some(({ id }) => Math.floor(id / GOODS_OF_ONE) === code);

function isPage(code: number): boolean {
  const config = ActivityConfig.Ins.getConfig(code);
  return config !== null && !opensAlone(config);
}

/** The hub is called like the button that leads there. */
function entranceTitle(entrance: ACTIVITY_ENTRANCE): string {
  const buttons = Object.values(MainBtnConfig.BTN_CONFIG);
  // An entrance that no button's notice type matches takes the name of the cycle activity button.
  const row = buttons.find(({ noticeType }) => noticeType === NoticeType.ACTIVITY_ERANCE[entrance]) ?? MainBtnConfig.BTN_CONFIG[BTN_ID.CYCLE_ACTIVITY]!;
  return row.labelFunc?.() ?? i18n(row.label!);
}
