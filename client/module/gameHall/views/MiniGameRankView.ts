import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniGameRankItem } from '#client/module/gameHall/items/MiniGameRankItem';
import { MiniGameProxy } from '#client/module/gameHall/MiniGameProxy';
import type { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import type { RankInfo_MiniGame_S2C as Rank } from '#client/proxy/proto/MiniGameProto';

/** Who has got furthest in a game, and of those the swiftest first. */
@RefClass
export class MiniGameRankView extends BasePanel {
  override skinName = 'gameHall/prefabs/miniGameRankView';
  @child(ScrollerListComponent) accessor list_ranks!: ScrollerListComponent<Rank>;
  @child(MiniGameRankItem, 'own') accessor own!: MiniGameRankItem;

  override updateView({ type }: { type: Game }): void {
    this.own.node.active = false;
    this.list_ranks.replaceAll([]);
    this.needs.listen(GameHallModule.Ins, GameHallEventType.RanksUpdate, (_type, [game, list, own]) => {
      if (game !== type) return;
      this.list_ranks.replaceAll([...list]);
      this.own.data = own;
      this.own.node.active = true;
    });
    MiniGameProxy.Ins.GetRankListRequest({ type });
  }
}
