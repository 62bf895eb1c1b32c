import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { QaulifyingRankViewItem } from '#client/module/qualifying/items/QaulifyingRankViewItem';
import type { RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankModule } from '#client/module/ranking/RankModule';
import { RankPage } from '#client/module/ranking/views/RankPage';
import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';

/** Who has climbed how high in the player's area. */
@RefClass
export class QaulifyingRankView extends RankPage {
  override skinName = 'qualifying/prefabs/qaulifyingRankView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RankRow>;
  @child(QaulifyingRankViewItem) accessor self!: QaulifyingRankViewItem;

  override updateView({ rankType, tabTxt = '排行榜', rankTypeTxt = '' }: RankTab): void {
    this.lb_title.string = i18n(tabTxt);
    this.list.dataProvider = [];
    this.self.node.active = false;
    const row = (rankData: Rank_Ranking_S2C): RankRow => ({
      rankData,
      keyString: i18n(rankTypeTxt),
      decorateValueFunc: (level) => String(QualifyingLevelLO.get(level || 1)?.score ?? 0),
    });
    RankModule.Ins.getRankList(rankType!, undefined, 0, (list) => {
      if (!this.visible) return;
      this.list.dataProvider = [...list?.ranks ?? []].map(row);
      this.self.node.active = list?.selfRank !== undefined;
      if (list?.selfRank) this.self.data = { ...row(list.selfRank), isSelf: true, decorateItemBgFunc: () => 'resources/ui/themes/guild/card_own' };
    });
  }
}
