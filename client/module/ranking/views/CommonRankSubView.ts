/*
 * Draws a ranking from the server's list: the first three apart, the rest in a scrolling list, and
 * the player's own row. An update first draws the page empty, then asks RankModule for the list
 * and draws again when the answer comes. The stored tab supplies the texts and formatting hooks
 * for rows and winners, so it must be set before anything is drawn. It also decides whether an
 * answer still belongs to what is on show.
 */
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { PodiumComponent } from '#client/module/player/items/PodiumComponent';
import { RankTopItem } from '#client/module/ranking/items/RankTopItem';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankItemShowType } from '#client/module/ranking/RankEnumType';
import { RankModule } from '#client/module/ranking/RankModule';
import { RankPage } from '#client/module/ranking/views/RankPage';
import type { Rank_Ranking_S2C, RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { Node } from '#engine/Node';

const OWN_GROUND = 'resources/ui/themes/guild/card_own';
/**
 * Tied to the three top items below: it is the number of winners cut off the list, and changing it
 * alone would leave places undrawn or steps empty.
 */
const STEPS = 3;

/** A ranking: the first three on their steps, the others below them, the player himself at the lower rim. */
@RefClass
export class CommonRankSubView extends RankPage {
  override skinName = 'rank/prefabs/view/commonRankSubView';
  @child(PodiumComponent) accessor podium!: PodiumComponent;
  @child(Node) accessor gp_winners!: Node;
  @child(RankTopItem) accessor top1!: RankTopItem;
  @child(RankTopItem) accessor top2!: RankTopItem;
  @child(RankTopItem) accessor top3!: RankTopItem;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RankRow>;
  @child(RnakSubViewItem) accessor self!: RnakSubViewItem;
  /** An answer to an earlier question comes too late. */
  _isGettingData = false;
  #tab: RankTab | null = null;

  override updateView(tab: RankTab): void {
    this.#tab = tab;
    // The computed title goes first, then the fixed one, then the default.
    this.lb_title.string = i18n(tab.decorateRankTitleStr?.() ?? tab.titleStr ?? '排行榜');
    // Clears the rows of the tab before. Drawing nothing also turns the empty tip on, so the next
    // line hides it until the answer is there.
    this.#draw(null);
    this.list.emptyTip!.active = false;
    // Compared with undefined, not tested for truth, so that a type with the value 0 would still
    // be asked for.
    if (tab.rankType === undefined) return;
    this._isGettingData = true;
    RankModule.Ins.getRankList(tab.rankType, tab.rankSubType, tab.getDynamicCacheTime?.() ?? tab.cacheTime, (list) => {
      // Tabs are compared as objects: after a change of tab the answer to the old one is dropped,
      // and so is one that comes while the page is hidden.
      if (this.#tab !== tab || !this.visible) return;
      this._isGettingData = false;
      this.#draw(list);
    });
  }

  override onClose(): void {
    // No tab equals null, so an answer still on its way is ignored after closing.
    this.#tab = null;
  }

  #draw(list: RankList_Ranking_S2C | null): void {
    // The server's order is kept. Of 10 ranks 3 go to the steps and 7 to the list; of 2 the list
    // gets none, yet the tip stays hidden, since it looks at all ranks.
    const ranks = [...list?.ranks ?? []];
    this.#drawWinners(ranks.slice(0, STEPS));
    this.list.hasPlayAnimation = false;
    this.list.dataProvider = ranks.slice(STEPS).map((rank) => this.#row(rank));
    this.list.emptyTip!.active = ranks.length === 0;
    const own = list?.selfRank;
    this.self.node.active = own !== undefined;
    // There is more to tell only of what is his own.
    if (own) this.self.data = { ...this.#row(own), isSelf: true, showCheckFunc: this.#tab?.showCheckFunc, decorateItemBgFunc: () => OWN_GROUND };
  }

  /** Players stand there alive, guilds with their emblems. */
  #drawWinners(winners: readonly Rank_Ranking_S2C[]): void {
    // One guild among the winners makes them all count as guilds. With no winners at all the
    // podium is shown, empty.
    const areGuilds = winners.some(({ guildBaseInfo }) => guildBaseInfo);
    this.podium.node.active = !areGuilds;
    this.gp_winners.active = areGuilds;
    // The tab's own formatter replaces the usual number style and is told that the value is for
    // the top three.
    const valueOf = this.#tab?.decorateValueFunc ?? ((value: number) => NumberFormatUtils.formatNumStyle1(value));
    if (!areGuilds) {
      this.podium.data = winners.map(({ key, playerBaseInfo }) => ({ baseInfo: playerBaseInfo!, value: valueOf(key, RankItemShowType.Top3) }));
    }
    // A step without a winner gets null, and so do all three when players are on the podium, which
    // clears what they showed before.
    [this.top1, this.top2, this.top3].forEach((step, place) => step.setData(areGuilds && winners[place] ? this.#row(winners[place]) : null));
  }

  /**
   * Used for list, guild steps and own row alike, so that the tab's hooks reach each of them.
   */
  #row(rankData: Rank_Ranking_S2C): RankRow {
    const { rankTypeTxt, showServerNum, decorateValueFunc, decorateRiseFunc } = this.#tab ?? {};
    const keyString = i18n(rankTypeTxt ?? '');
    return { rankData, keyString, showServerNum, decorateValueFunc, decorateRiseFunc };
  }
}
