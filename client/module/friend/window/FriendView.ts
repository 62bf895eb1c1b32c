import { AgentConfig } from '#client/core/agent/AgentConfig';
import { PerformType } from '#client/core/constant/platform';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { i18n } from '#client/extension/i18n/i18n';

import { DeviceUtils } from '#client/core/utils/DeviceUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { setSignedTabs, TAB_LOOK } from '#client/module/common/tabLook';
import { FriendViewType } from '#client/module/friend/types/FriendViewType';
import { FriendMainSubView } from '#client/module/friend/window/FriendMainSubView';
import { NoticeType } from '#client/module/notice/NoticeType';

const { Friend, Recommend, Request, WxGame } = FriendViewType;
const TABS = {
  [Friend]: { text: '我的好友', sign: 'shuzhi/item_two-hearts', notice: NoticeType.Friend_Gift },
  [Recommend]: { text: '推荐好友', sign: 'shuzhi/item_telescope' },
  [Request]: { text: '申请列表', sign: 'shuzhi/item_incoming-envelope', notice: NoticeType.Friend_Request },
};

/** Friends, who may become one, and who wants to. */
@RefClass
export class FriendView extends ScreenPanel {
  override skinName = 'friend/prefabs/friendView';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(ViewStackComponent) accessor subViewContent!: ViewStackComponent;
  #mode: FriendViewType | null = null;

  override initRunData(_data?: { viewIndex?: FriendViewType } | null): void {
    this.#mode = null;
    this.tabBar.onItemSelectCallback = (index) => this.#select(index);
    setSignedTabs(this.tabBar, [Friend, Recommend, Request], TABS);
    if (hasPlatformFriends()) this.tabBar.setData([...this.tabBar.data, platformTab()]);
  }

  override updateView(data?: { viewIndex?: FriendViewType } | null): void {
    this.tabBar.setIndex(data?.viewIndex || Friend);
  }

  override onClose(): void {
    this.subViewContent.closeCurrent();
  }

  #select(viewType: FriendViewType): void {
    if (viewType === this.#mode) return;
    this.#mode = viewType;
    this.subViewContent.open(FriendMainSubView, { viewType });
  }
}

const hasPlatformFriends = (): boolean => DeviceUtils.Ins.IsXyx && Boolean(SDKMgr.Ins.getPerformConfig(PerformType.OneToOneShare, false));

function platformTab() {
  const isQQ = AgentConfig.Ins.AGENT_CODE === 'qq_xyx';
  return {
    ...TAB_LOOK,
    index: WxGame,
    text: isQQ ? i18n('Q\nQ\n好\n友') : i18n('微\n信\n好\n友'),
    background: ResPathUtils.getCommonTexturePath('common/common_img_weixuan'),
    backgroundSelected: ResPathUtils.getCommonTexturePath('common/common_img_xuanzhong'),
  };
}
