/*
 * Draws the carnival screen, where the player picks one of seven days, then a tab within that day,
 * and sees the tasks or gifts that belong to both. The chosen day and tab are the state its
 * methods share: a tap on another day that has come resets the tab and redraws the screen, while a
 * tap on a tab refills only the list. Config and progress are read again from carnivalState on a
 * redraw, so the view keeps no copy of them. The config class registers the view for both
 * carnivals and decides when their red point shows, using a daily mark that opening the view
 * writes.
 */
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ActView407DayItem } from '#client/module/activity/carnival/ActView407DayItem';
import type { ProgressReward } from '#client/module/activity/carnival/ActView407ProgressRewardItem';
import { ActView407TaskItemType as Kind, type CarnivalRow } from '#client/module/activity/carnival/ActView407TaskItem';
import {
  carnivalClaims,
  carnivalData,
  configOf,
  getCurDay,
  GIFT_TAB_TYPE,
  giftRank,
  isGiftFree,
  isTaskDue,
  taskRank,
  type CarnivalCode,
} from '#client/module/activity/carnival/carnivalState';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { UnequalProgressBar } from '#client/pieces/progressBar/UnequalProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';

/** Rows that leave room for spectators. */
const FEW = 3;
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const BOARDS = 'activity/new_ui/407/auto/qtkh_img_yeqian';
type Style = { selected: string; normal: string; captions: [string, string] };
const SEVEN_DAYS: Style = { selected: `${BOARDS}1`, normal: `${BOARDS}3`, captions: ['七天', '狂欢嘉年华'] };
/**
 * Codes without an entry fall back to SEVEN_DAYS in the style getter. The captions are kept
 * untranslated and go through i18n only when updateView draws them.
 */
const CARNIVAL_STYLE: Readonly<Record<number, Style>> = {
  [Activity.SevenDayCarnival]: SEVEN_DAYS,
  [Activity.SevenDayCarnival2]: { selected: `${BOARDS}1`, normal: `${BOARDS}2`, captions: ['半月', '目标送福利'] },
};

const seenKey = (code: CarnivalCode): string => `ShowRedFlag_${code}`;

/** A parade of seven days: each has its tasks and gifts, and their points light the fuse to further rewards. */
@RefClass
export class ActView407 extends ActivityBaseView<CarnivalCode> {
  override skinName = 'activity/prefabs/views/ActView407';
  override isOpaque = true;
  @child(GameLabel) accessor timeTxt!: GameLabel;
  @child(GameLabel) accessor tipsTxt1!: GameLabel;
  @child(GameLabel) accessor tipsTxt2!: GameLabel;
  @child(GameLabel) accessor curScoreTxt!: GameLabel;
  @child(GameSprite) accessor img_body!: GameSprite;
  @child(Node) accessor img_spark!: Node;
  @child(Node) accessor gp_crowd!: Node;
  @child(UnequalProgressBar) accessor progressBar!: UnequalProgressBar;
  @child(ListView) accessor pbRewardList!: ListView<ProgressReward>;
  @child(ScrollerListComponent) accessor taskList!: ScrollerListComponent<CarnivalRow>;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  /**
   * Stays within 1 to 7: initRunData clamps it, and later changes come from the boards, whose
   * indexes are those of DAYS.
   */
  private _curSelectDay = 1;
  private _curSelectTabType = 0;

  override init(): void {
    this.tabBar.onItemSelectCallback = (type) => this._onTabBarItemClick(type);
  }

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    if (!this.code) return;
    // The current day may lie outside the seven boards: day 9 opens on board 7, day 0 on board 1.
    this._curSelectDay = Math.min(Math.max(getCurDay(this.code), 1), DAYS.length);
    this._initTabBar();
    // The mark has to be saved before the notice is refreshed, because noticeFunc answers true for
    // as long as today's mark is absent.
    UserCacheMgr.Ins.saveTodayData(seenKey(this.code), { enterActView: true });
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(this.code), this.code);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const rows = configOf(this.code)?.t_prog_reward ?? [];
    const { score, received } = carnivalData(this.code);
    this.progressBar.sections = rows.map(({ num }) => num).filter((num) => num > 0);
    // The extra 0 keeps the maximum at 0 for an empty reward list, where Math.max would otherwise
    // give -Infinity.
    this.progressBar.maxValue = Math.max(...rows.map(({ num }) => num), 0);
    this.progressBar.curValue = score;
    this.curScoreTxt.string = String(score);
    // The offset counts from the middle of the bar: with a width of 400, a part of 0.75 gives x =
    // 100 and a part of 0.25 gives x = -100.
    this.img_spark.x = (this.progressBar.part - 0.5) * this.progressBar.node.width;
    this.pbRewardList.dataProvider = rows.map(({ id, num, rewards }) => ({
      actCode: this.code,
      id,
      rewards,
      needScore: num,
      received: received.includes(id),
      showRed: !received.includes(id) && score >= num,
    }));
    this._updateTaskList();
    this.#drawTabs();
    this.#drawDays();
    const [one, two] = this.#style.captions;
    this.tipsTxt1.string = i18n(one);
    this.tipsTxt2.string = i18n(two);
    this.decorateTimer(this.timeTxt);
  }

  /**
   * Goes back to the first tab of the chosen day, the one with the lowest weight, since another
   * day may not have the tab that was selected. A day without tabs gets 0.
   */
  _initTabBar(): void {
    this._curSelectTabType = this.#tabs[0]?.type ?? 0;
    this.taskList.hasPlayAnimation = false;
    this.#drawTabs();
  }

  _onTabBarItemClick(type: number): void {
    this._curSelectTabType = type;
    this.taskList.hasPlayAnimation = false;
    this._updateTaskList();
  }

  /**
   * Days still ahead are refused with a message and leave the selection as it was. The tab is
   * reset before updateView, which fills the list by day and tab together.
   */
  _onDayItemClick(day: number): void {
    if (day === this._curSelectDay) return;
    if (day > getCurDay(this.code)) return PopMgr.Ins.show(i18n('活动尚未开启'));
    this._curSelectDay = day;
    this._initTabBar();
    this.updateView();
  }

  _updateTaskList(): void {
    const { code: actCode, _curSelectDay: day, _curSelectTabType: tab } = this;
    const { t_task = [], t_gift_list = [] } = configOf(actCode) ?? {};
    // Both lists are filtered before sorting, so the sort works on a fresh array and leaves the
    // order in the config alone. Equal ranks are settled by id here and by code for tasks, which
    // keeps the order steady between redraws.
    const gifts = t_gift_list.filter((gift) => tab === GIFT_TAB_TYPE && gift.days === day)
      .sort((one, other) => giftRank(actCode, one) - giftRank(actCode, other) || one.id - other.id);
    const tasks = t_task.filter((task) => task.tabType === tab && task.days === day)
      .sort((one, other) => taskRank(actCode, one) - taskRank(actCode, other) || one.code - other.code);
    const rows = [...gifts.map((giftInfo) => ({ actCode, type: Kind.Gift, giftInfo })), ...tasks.map((taskInfo) => ({ actCode, type: Kind.Task, taskInfo }))];
    this.taskList.replaceAll(rows);
    this.gp_crowd.active = rows.length < FEW;
  }

  /**
   * Gifts raise the red point only when they cost nothing, tasks when they are reached and
   * unclaimed. Both checks also demand that the day has come, so a board ahead stays without a red
   * point.
   */
  _checkTabRed(day: number, tab: number): boolean {
    const { t_task = [], t_gift_list = [] } = configOf(this.code) ?? {};
    return tab === GIFT_TAB_TYPE
      ? t_gift_list.some((gift) => gift.days === day && isGiftFree(this.code, gift))
      : t_task.some((task) => task.days === day && task.tabType === tab && isTaskDue(this.code, task));
  }

  /**
   * Tabs are selected by type but their nodes are fetched by place in the row, so the order of the
   * tabs must be the same in setData and in the loop.
   */
  #drawTabs(): void {
    this.tabBar.currentIndex = this._curSelectTabType;
    this.tabBar.setData(this.#tabs.map(({ type, text }) => ({ index: type, text })));
    this.#tabs.forEach(({ type }, place) => {
      const red = this.tabBar.getItemByIndex(place)?.getChildByName('noticeParent');
      if (red) red.active = this._checkTabRed(this._curSelectDay, type);
    });
  }

  /**
   * The half step ends the body in the middle of a day's share: day 1 fills 0.5/7, about 0.07, day
   * 7 fills 6.5/7, about 0.93, and from day 8 on it is full. The offset changes only the printed
   * number: with an offset of 7, board 1 reads as day 8 yet still selects day 1.
   */
  #drawDays(): void {
    const { showDayOffset = 0 } = configOf(this.code)?.t_const ?? {};
    const today = getCurDay(this.code);
    // The dragon grows as far as the day that has come.
    this.img_body.fillRange = Math.min(1, (Math.max(today, 1) - 0.5) / DAYS.length);
    for (const index of DAYS) {
      this.ResBase.getComponent(`day${index}`, ActView407DayItem).data = {
        index,
        bgSource: index === this._curSelectDay ? this.#style.selected : this.#style.normal,
        dayTxt: i18n`${index + showDayOffset}天`,
        isAhead: index > today,
        showRed: this.#tabsOf(index).some(({ type }) => this._checkTabRed(index, type)),
        onClick: (day) => this._onDayItemClick(day),
      };
    }
  }

  get #tabs() {
    return this.#tabsOf(this._curSelectDay);
  }

  /**
   * Builds the tabs from the task types that occur on the day, plus one for gifts if the day has
   * some. Types are sorted first and the final sort by weight is stable, so types 2 and 5 of equal
   * weight stay in that order. A type without a row in t_tab_value gets weight 0.
   */
  #tabsOf(day: number): { type: number; text: string; weight: number }[] {
    const { t_task = [], t_gift_list = [], t_tab_value = [] } = configOf(this.code) ?? {};
    const types = [...new Set(t_task.filter(({ days }) => days === day).map(({ tabType }) => tabType))].sort((one, other) => one - other);
    const tabs = types.map((type) => {
      const { tabBarTxt: text = 'unknow', tabBarSortWeight: weight = 0 } = t_tab_value.find((row) => row.type === type) ?? {};
      return { type, text, weight };
    });
    // Its large weight puts the gift tab behind the task tabs, as long as their configured weights
    // stay below GIFT_TAB_TYPE.
    if (t_gift_list.some(({ days }) => days === day)) tabs.push({ type: GIFT_TAB_TYPE, text: '超值特惠', weight: GIFT_TAB_TYPE });
    return tabs.sort((one, other) => one.weight - other.weight);
  }

  get #style(): Style {
    return CARNIVAL_STYLE[this.code] ?? SEVEN_DAYS;
  }
}

/**
 * Both carnivals share this one config, so the methods take the code as an argument instead of
 * keeping it.
 */
@RegisterActConfig(Activity.SevenDayCarnival, Activity.SevenDayCarnival2)
export class ActConfig407 implements ActConfig {
  view = ActView407;
  moduleInfo = { noticeFunc: (code: CarnivalCode) => this.noticeFunc(code), claims: carnivalClaims };

  /**
   * Lights the red point until the view has been opened today, even with nothing to fetch; after
   * that only open claims keep it lit.
   */
  noticeFunc(code: CarnivalCode): boolean {
    if (!UserCacheMgr.Ins.getTodayData<{ enterActView?: boolean }>(seenKey(code))?.enterActView) return true;
    return carnivalClaims(code).length > 0;
  }

  setNoticeTree(code: CarnivalCode): void {
    const { ACT_407_ENTRANCE, ACT_1407_ENTRANCE } = NoticeType;
    NoticeMgr.Ins.setChildType(code === Activity.SevenDayCarnival ? ACT_407_ENTRANCE : ACT_1407_ENTRANCE, NoticeType.makeActivityType(code));
  }

  _getCurDay(code: CarnivalCode): number {
    return getCurDay(code);
  }
}
