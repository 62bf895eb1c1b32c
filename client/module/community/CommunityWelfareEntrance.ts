/*
 * Decides which tabs the community screen offers and opens the matching view in the stack.
 * `initRunData` builds the list from the platform's switches, and `updateView` lays it out and
 * selects the first tab, so the list must be ready before the update. From then on, selecting a
 * tab leads through `onItemSelectCallback` to the view.
 */
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { child } from '#client/extension/prefab/child';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { CommunityWelfareGameFB } from '#client/module/community/CommunityWelfareGameFB';
import { CommunityWelfareGameForum } from '#client/module/community/CommunityWelfareGameForum';
import { CommunityWelfareGameSign } from '#client/module/community/CommunityWelfareGameSign';
import { CommunityWelfareSharePolitely } from '#client/module/community/CommunityWelfareSharePolitely';
import { NoticeType } from '#client/module/notice/NoticeType';
import { Layout } from '#engine/Layout';

const UI = 'communityWelfare/new_ui/auto';
const LOOK = { icon: `${UI}/shequfuli_btn_yq2.png`, iconSelect: `${UI}/shequfuli_btn_yq1.png`, foreground: `${UI}/shequfuli_img_tz.png` };
/** Each tab keeps its number, whichever others there are. */
const VIEWS: readonly ViewClass[] = [CommunityWelfareGameForum, CommunityWelfareGameSign, CommunityWelfareGameFB, CommunityWelfareSharePolitely];
/** More of them are smaller, and stand closer together. */
const [FEW, MANY] = [{ gap: 15, x: 20, scale: 1, width: 680 }, { gap: 0, x: 25, scale: 0.775, width: 864 }];

/**
 * The second argument is the value for a platform that has no setting of its own.
 */
const isOn = (name: PerformType, byDefault: boolean): boolean => Boolean(SDKMgr.Ins.getPerformConfig<unknown>(name, byDefault));

/** The street of the community: its houses' signs hang below. */
@RefClass
export class CommunityWelfareEntrance extends ScreenPanel {
  override skinName = 'communityWelfare/prefabs/CommunityWelfareEntrance';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(ViewStackComponent) accessor viewStack!: ViewStackComponent;
  #tabs: TabRecord[] = [];

  override init(): void {
    // `VIEWS` is read by the tab's number, not by its position in the bar: with the sign tab off,
    // the third view still belongs to number 2. A new tab therefore needs its view at the same
    // index.
    this.tabBar.onItemSelectCallback = (index) => this.viewStack.open(VIEWS[index]!);
  }

  override initRunData(): void {
    // A tab without a notice gets no `notice` key at all, since spreading `undefined` adds
    // nothing.
    const tab = (index: number, text: string, notice?: number): TabRecord => ({ index, text, ...LOOK, ...(notice && { notice }) });
    // The list starts anew on each call, so tabs don't pile up. The forum depends on no switch, so
    // there is always a first tab to select.
    this.#tabs = [tab(0, '前往论坛')];
    if (isOn(PerformType.CommunityWelfareSign, true)) this.#tabs.push(tab(1, '签到论坛', NoticeType.COMMUNITY_WELFARE_SIGN));
    if (isOn(PerformType.CommunityWelfarePublic, true)) this.#tabs.push(tab(2, ZoneUtils.Ins.area === ZoneType.GAT ? '前往FB' : '官方社区'));
    if (isOn(PerformType.CommunityWelfareSharePolitely, false)) this.#tabs.push(tab(3, '分享有礼'));
  }

  override updateView(): void {
    // Only with all four tabs does the narrow layout apply; three still fit at full size.
    const { gap, x, scale, width } = this.#tabs.length > 3 ? MANY : FEW;
    const layout = this.tabBar.node.getComponent(Layout);
    if (layout) layout.gapX = gap;
    this.tabBar.node.x = x;
    this.tabBar.node.scale = scale;
    this.tabBar.node.width = width;
    this.tabBar.setData(this.#tabs);
    // Selecting comes after `setData`, because the bar must have its tabs first.
    this.tabBar.setIndex(0);
  }

  override onClose(): void {
    // The view inside the stack was opened separately, so it is closed along with this screen.
    this.viewStack.closeCurrent();
  }
}
