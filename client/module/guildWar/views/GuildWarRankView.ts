/*
 * Shows one ranking tab for the guilds: the list, the flag of the leading guild and the player's
 * own row. updateView first clears the page and then asks RankModule for the tab's ranking. One
 * row builder serves both the list and the own row, so texts and decorations match and only the
 * background differs.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { showFlag } from '#client/module/guild/views/GuildBase';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankModule } from '#client/module/ranking/RankModule';
import { RankPage } from '#client/module/ranking/views/RankPage';
import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { Node } from '#engine/Node';

const MATTRESS = 'guild_war/new_ui/ranks/mattress';
const STRIPED = 3;

/** How the guilds of the player's zone stand in the war. */
@RefClass
export class GuildWarRankView extends RankPage {
  override skinName = 'guild_war/prefabs/view/guild_war_rank_view';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RankRow>;
  @child(RnakSubViewItem) accessor self!: RnakSubViewItem;
  @child(Node) accessor gp_leader!: Node;
  @child(GameSprite) accessor avatarBgImg!: GameSprite;
  @child(GameSprite) accessor avatarIconImg!: GameSprite;

  override updateView({ rankType, rankTypeTxt = '', decorateRankTitleStr, decorateRichTextFunc, decorateRiseFunc }: RankTab): void {
    this.lb_title.string = decorateRankTitleStr?.() ?? '';
    this.list.dataProvider = [];
    // Everything that depends on the answer is hidden first, so the previous tab's leader or empty
    // notice isn't shown while the new ranking is awaited.
    this.list.emptyTip!.active = this.gp_leader.active = this.self.node.active = false;
    const row = (rankData: Rank_Ranking_S2C): RankRow => ({
      rankData,
      keyString: i18n(rankTypeTxt),
      // Server and strength share a line here.
      decorateRichTextFunc: (rank) => decorateRichTextFunc?.(rank).replace('\n', '') ?? '',
      decorateRiseFunc,
      // The first three ranks have a picture each, so rank 2 gets the one ending in _2, while rank
      // 4 and beyond share the plain one.
      decorateItemBgFunc: ({ rank }) => (rank <= STRIPED ? `${MATTRESS}_${rank}` : MATTRESS),
    });
    RankModule.Ins.getRankList(rankType!, undefined, undefined, (list) => {
      // The ranking may arrive after the page has been hidden, and is then dropped.
      if (!this.visible) return;
      const ranks = [...list?.ranks ?? []];
      this.list.dataProvider = ranks.map(row);
      this.list.emptyTip!.active = ranks.length === 0;
      // The leader is simply the first entry, so this relies on the ranks arriving in order. An
      // empty list gives undefined and keeps the group hidden.
      const leader = ranks[0]?.guildBaseInfo;
      this.gp_leader.active = leader !== undefined;
      if (leader) showFlag(this.avatarIconImg, this.avatarBgImg, leader);
      this.self.node.active = list?.selfRank !== undefined;
      // The later properties win over the spread ones, so the own row keeps its texts but gets its
      // own background whatever its rank.
      if (list?.selfRank) this.self.data = { ...row(list.selfRank), isSelf: true, decorateItemBgFunc: () => `${MATTRESS}_own` };
    });
  }
}
