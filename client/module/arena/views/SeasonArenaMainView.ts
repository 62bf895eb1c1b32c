import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { countdownText } from '#client/core/utils/durationText';
import { findClass, named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { activityButton } from '#client/module/activity/activityButton';
import { SeasonArenaModule } from '#client/module/arena/SeasonArenaModule';
import { SeasonArenaSubViewType } from '#client/module/arena/SeasonArenaSubViewType';
import { LocalSeasonArenaSubView } from '#client/module/arena/views/LocalSeasonArenaSubView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

const { LocalArena, ServerArena } = SeasonArenaSubViewType;

const TABS = [
  { text: '竞技场', background: 'season_arena/new_ui/ui/jjc_btn_jingji1', fontFixedColor: '#ffffff' },
  { text: '跨服竞技场', background: 'season_arena/new_ui/ui/jjc_btn_jingji2', fontFixedColor: '#ffb1df' },
];
const GROUNDS = { [LocalArena]: 'season_arena/new_ui/jjc_img_di2', [ServerArena]: 'season_arena/new_ui/jjc_img_di3' };
/** The button of the war order stands at the left, if there is one. */
const BESIDE_ORDER = { x: 58, scale: 0.86 };
const ALONE = { x: 0, scale: 1 };

/** The arena: one's own neighbourhood, and what lies beyond it. */
@RefClass
export class SeasonArenaMainView extends BaseView {
  override skinName = 'season_arena/prefabs/view/seasonArenaMainView';
  override isOpaque = true;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(Node) accessor _tabBarTipsGroup!: Node;
  @child(GameButton) accessor order_btn!: GameButton;
  @child(GameLabel) accessor lb_order_level!: GameLabel;
  @child(GameSprite) accessor bgImg_machine!: GameSprite;
  @child(ViewStackComponent) accessor _subViewContent!: ViewStackComponent;
  _curViewType: SeasonArenaSubViewType | null = null;

  override initRunData(_data?: { type?: SeasonArenaSubViewType } | null): void {
    this._curViewType = null;
  }

  override addEvents(): void {
    activityButton(this.needs, this.order_btn, Activity.ModuleWarOrder, { node: this.order_btn.node.parent!, update: this._updateOrderBtnVisible.bind(this) });
    this.needs.every(1, this.#count);
  }

  override updateView(data?: { type?: SeasonArenaSubViewType } | null): void {
    this._initTabBar();
    this.#count();
    this.tabBar.setIndex(data?.type ?? LocalArena);
  }

  override onClose(): void {
    this._subViewContent.closeCurrent();
  }

  _initTabBar(): void {
    this.tabBar.onItemSelectCallback = (type) => this._openSubView(type as SeasonArenaSubViewType);
    this.tabBar.setData(TABS.map((tab, index) => ({ index, ...tab, backgroundSelected: tab.background })));
  }

  _updateOrderBtnVisible(isOpen: boolean): void {
    for (const node of [this.tabBar.node, this._tabBarTipsGroup]) Object.assign(node, isOpen ? BESIDE_ORDER : ALONE);
    this.lb_order_level.string = String(named('ActivityModule')?.getData(Activity.ModuleWarOrder)?.level ?? 0);
  }

  _openSubView(type: SeasonArenaSubViewType): void {
    if (type === this._curViewType) return;
    if (type === ServerArena && !this._checkCrossArenaOpen(true)) {
      this.tabBar.setIndex(this._curViewType ?? LocalArena, false);
      return;
    }
    this._subViewContent.open(type === LocalArena ? LocalSeasonArenaSubView : findClass<BaseView>('ServerArenaSubView')!);
    this.bgImg_machine.source = GROUNDS[type];
    this._curViewType = type;
    TABS.forEach((_, index) => {
      const parts = [this.tabBar.getItemByIndex(index), ...['_countDownTime', '_countDownTimeTips'].map((name) => this.root.find(name + index))];
      for (const part of parts) if (part) UIUtils.setBlack(part, index !== type);
    });
  }

  /** With `showTip` the player reads what is missing. */
  _checkCrossArenaOpen(showTip: boolean): boolean {
    return findClass('ServerArenaSubView') !== null && UnlockMgr.Ins.checkPass(Module.ServerArena, showTip).allow;
  }

  #count(): void {
    const now = serverTime();
    const local = SeasonArenaModule.Ins._info;
    const seasons = [local, named('ServerArenaModule')?.serverArenaInfo];
    seasons.forEach((season, index) => {
      const [tips, time] = ['_countDownTimeTips', '_countDownTime'].map((name) => this.root.find(name + index)!.getComponent(GameLabel)!);
      const isLocked = index === ServerArena && !this._checkCrossArenaOpen(false);
      tips!.string = isLocked ? i18n('未解锁') : season && !season.isOpen ? i18n('距离开启') : i18n('剩余');
      time!.string = season && !isLocked ? countdownText(Math.max(0, season.endDt - now)) : '';
    });
  }
}
