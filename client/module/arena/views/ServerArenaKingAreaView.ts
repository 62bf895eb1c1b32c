import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { PodiumComponent } from '#client/module/player/items/PodiumComponent';
import type { RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { RankModule } from '#client/module/ranking/RankModule';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';

const WINNERS = 3;
const ROW = 'resources/ui/themes/night/card';

/** The stage of the top zone, which everybody may look up to. */
@RefClass
export class ServerArenaKingAreaView extends BaseView {
  override skinName = 'serverArena/prefabs/view/serverArenaKingAreaView';
  override isOpaque = true;
  @child(PodiumComponent) accessor podium!: PodiumComponent;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RankRow>;

  override updateView(): void {
    this.podium.data = [];
    this.list.dataProvider = [];
    RankModule.Ins.getRankList(Ranking.RankingTypeServerArenaPeak, undefined, 0, (list) => {
      if (!this.visible) return;
      const ranks = [...list?.ranks ?? []];
      this.podium.data = ranks.slice(0, WINNERS).map(({ key, playerBaseInfo }) => ({ baseInfo: playerBaseInfo!, value: i18n`积分：${key}` }));
      this.list.dataProvider = ranks.slice(WINNERS).map((rankData) => ({ rankData, keyString: i18n('积分'), decorateItemBgFunc: () => ROW }));
    });
  }
}
