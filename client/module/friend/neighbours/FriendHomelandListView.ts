import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { setSignedTabs } from '#client/module/common/tabLook';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendHomelandItem, type NeighbourRow } from '#client/module/friend/neighbours/FriendHomelandItem';
import { FriendHomelandRankItem, type HomeRankRow } from '#client/module/friend/neighbours/FriendHomelandRankItem';
import { FriendHomelandListViewType as Tab, FriendViewType } from '#client/module/friend/types/FriendViewType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RankModule } from '#client/module/ranking/RankModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { RankingSubType_Ranking_Enum, RankingType_Ranking_Enum, type Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { Node } from '#engine/Node';

const TABS = {
  [Tab.Homeland]: { text: '邻 居', sign: 'shuzhi/item_pot-of-food' },
  [Tab.Rank]: { text: '排 行', sign: 'shuzhi/item_trophy' },
};
const NOT_YET = -1;

/** Whose door one could knock at: friends, or the strongest of the town. */
@RefClass
export class FriendHomelandListView extends ScreenPanel {
  override skinName = 'friend/prefabs/friendHomelandListView';
  @child(CommonButtonComponent) accessor btn_empty!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_goto!: CommonButtonComponent;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(GameLabel) accessor title_lb!: GameLabel;
  @child(ScrollerListComponent) accessor homeland_list!: ScrollerListComponent<NeighbourRow>;
  @child(ScrollerListComponent, 'rank_list') accessor content!: ScrollerListComponent<HomeRankRow>;
  @child(Node) accessor emptyView2!: Node;
  #tab: Tab | typeof NOT_YET = NOT_YET;

  override init(): void {
    this.homeland_list.setItemComponent(FriendHomelandItem);
    this.content.setItemComponent(FriendHomelandRankItem);
    setSignedTabs(this.tabbar, [Tab.Homeland, Tab.Rank], TABS);
    this.tabbar.onItemSelectCallback = (index) => this.#show(index);
  }

  override addEvents(): void {
    for (const button of [this.btn_goto, this.btn_empty]) {
      this.needs.tap(button, () => {
        this.close();
        openView('FriendView', UILayerType.View, { viewIndex: FriendViewType.Recommend });
      });
    }
    this.needs.listen(FriendModule.Ins, FriendEventType.CAN_UPDATE, () => this.#tab === Tab.Homeland && this.#showNeighbours());
  }

  override updateView(): void {
    this.tabbar.setIndex(Tab.Homeland);
  }

  override onClose(): void {
    this.#tab = NOT_YET;
  }

  #show(tab: Tab): void {
    if (tab === this.#tab) return;
    this.#tab = tab;
    this.title_lb.string = i18n(TABS[tab].text);
    this.homeland_list.node.active = tab === Tab.Homeland;
    this.content.node.active = tab === Tab.Rank;
    if (tab === Tab.Homeland) this.#showNeighbours();
    else this.#showRanking();
  }

  #showNeighbours(): void {
    const own = PlayerModule.Ins.playerInfo?.playerId;
    const rows = FriendModule.Ins.canList.filter(({ playerId }) => playerId !== own).map((canAndFrindInfo, place) => ({ canAndFrindInfo, place }));
    this.homeland_list.dataProvider = rows;
    this.emptyView2.active = rows.length === 0;
  }

  #showRanking(): void {
    this.emptyView2.active = false;
    const { RankingTypeFightCap } = RankingType_Ranking_Enum;
    RankModule.Ins.getRankList(RankingTypeFightCap, RankingSubType_Ranking_Enum.Zero, 0, (list) => {
      if (this.#tab !== Tab.Rank) return;
      this.content.dataProvider = [...(list?.ranks ?? [])].map((rankData: Rank_Ranking_S2C) => ({
        rankData,
        keyString: i18n('战力'),
        canAndFrindInfo: FriendModule.Ins.getCanByPlayerId(rankData.playerBaseInfo?.playerId ?? 0),
      }));
    });
  }
}
