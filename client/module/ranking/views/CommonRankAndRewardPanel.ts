/*
 * Shows a window with a row of tabs and one page below it. The opening data settles the list of
 * tabs, and choosing a tab opens its page in the view stack with the tab entry as the page's data.
 * Once a page reports the end of its opening animation, the frame is resized to the page's height.
 * The selected index keeps a page from being opened twice in a row, so it is reset whenever new
 * data arrives.
 */
import { RefClass, withClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { RankConfig, type RankTab } from '#client/module/ranking/RankConfig';
import { CommonRankAndRewardPanelViewType as Kind, ViewTypeToTabbar, viewTypeToView } from '#client/module/ranking/RankEnumType';
import { tabSign } from '#client/module/ranking/tabSign';
import { Layout } from '#engine/Layout';
import { Widget } from '#engine/Widget';

/** The tabs of a name in `RankConfig`, or the caller's own. */
export type RankPanelData = { configName?: keyof typeof RankConfig; viewConfig?: readonly RankTab[] };

const FRAME_WIDTH = 700;
/**
 * The ranking page takes the first set, the other pages the second. The correction is added to the
 * page's height: a ranking page 900 high gets a frame of 840, a reward page of that height one of
 * 900.
 */
const FITS = {
  ranks: { pageY: -520, tabsWidth: 704, correction: -60 },
  rewards: { pageY: -511, tabsWidth: 670, correction: 0 },
};
/**
 * UIMgr's animation event carries the name of a view, and this list tells the window's own pages
 * from other views.
 */
const PAGES: readonly string[] = Object.values(viewTypeToView);

/** The window for all rankings, and for what they pay. */
@RefClass
export class CommonRankAndRewardPanel extends BasePanel {
  override skinName = 'rank/prefabs/view/commonRankAndRewardPanel';
  @child(GameButton, 'btn_close') accessor _closeBtn!: GameButton;
  @child(TabBarComponent, 'tabbar') accessor _tabbar!: TabBarComponent;
  @child(ViewStackComponent, 'gp_content') accessor _gp_content!: ViewStackComponent;
  private _curSelectIndex = -1;
  private readonly _timerId = this.needs.timer();
  #tabs: readonly RankTab[] = [];

  override initRunData(data?: RankPanelData | null): void {
    const { configName, viewConfig } = data ?? {};
    // The caller's own tabs go before a named set; with neither, or with null as data, the
    // GuajiRankView tabs are used.
    this.#tabs = viewConfig ?? RankConfig[configName ?? 'GuajiRankView'];
    // No tab has the index -1, so the first selection passes the check in _updateTab.
    this._curSelectIndex = -1;
  }

  override addEvents(): void {
    this.needs.listen(UIMgr.Ins, UIEventType.OpenAnimationDone, this._onViewOpenAnimationDone);
  }

  override updateView(): void {
    // Set ahead of setIndex(0) below, so that the first selection already finds its handler.
    this._tabbar.onItemSelectCallback = (index) => this._updateTab(index);
    this._tabbar.setData(this.#tabs.map((tab, index) => {
      const { viewType, tabTxt, tabbarData } = tab;
      const usual = ViewTypeToTabbar[viewType];
      // What stands later wins: the usual entry of the view type may replace the sign, tabTxt
      // replaces the usual text, and tabbarData can override them all.
      return { index, icon: tabSign(tab), ...usual, text: tabTxt ?? usual.text, ...tabbarData };
    }));
    this._tabbar.node.active = this.#tabs.length > 1;
    this._tabbar.setIndex(0);
  }

  override onClose(): void {
    this._gp_content.closeCurrent();
  }

  _updateTab(index: number): void {
    const tab = this.#tabs[index];
    // An index outside the list gives no tab and leaves the open page as it is.
    if (index === this._curSelectIndex || !tab) return;
    this._curSelectIndex = index;
    withClass<BaseView>(tab.viewClass ?? viewTypeToView[tab.viewType], (page) => this._gp_content.open(page, tab));
  }

  /** A page has its height by now, and the frame follows it. */
  _onViewOpenAnimationDone(_type: UIEventType, [name]: string[]): void {
    if (!PAGES.includes(name!)) return;
    const { pageY, tabsWidth, correction } = name === viewTypeToView[Kind.RANK] ? FITS.ranks : FITS.rewards;
    const { _gp_content: { node: page }, _closeBtn: { node: close }, _tabbar } = this;
    page.y = pageY;
    _tabbar.node.width = tabsWidth;
    this._timerId.later(0.2, () => {
      // The order matters: the layout brings page.height up to date, the frame takes its size from
      // that, and only then can the button be aligned to the frame's new edges.
      page.getComponent(Layout)!.updateLayout();
      close.parent!.setSize(FRAME_WIDTH, page.height + correction);
      close.getComponent(Widget)!.align();
    });
  }
}
