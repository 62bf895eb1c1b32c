/*
 * Shows the guild ranking of the peak zone, with the first three places in fixed slots and the
 * rest in a scrolling list. The view is first drawn empty, then once more when RankModule delivers
 * the ranks. Both passes go through #draw, so slots, list and the empty notice are set together.
 */
import { DeviceUtils } from '#client/core/utils/DeviceUtils';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { RnakSubViewItem, type RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { RankModule } from '#client/module/ranking/RankModule';
import { RankingSubType_Ranking_Enum as SubType, RankingType_Ranking_Enum as Ranking, type Rank_Ranking_S2C as Rank } from '#client/proxy/proto/RankingProto';
import { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

const FIRST = 3;
const CACHE_SECONDS = 10;
/** How high the guild's flag stands, by place. */
const FLAGS: { [place: number]: number } = { 1: 13, 2: -2, 3: -7 };

/**
 * Takes the colour first and returns the decorator for a row, so slots and list can differ in
 * colour alone. A rank without guild info counts as strength 0.
 */
const power = (color: string) => ({ guildBaseInfo }: Rank): string =>
  i18n`<color=${color}><outline color=#000000 width=3>战力：${NumberFormatUtils.formatNumStyle1(guildBaseInfo?.fightCap ?? 0)}</outline></color>`;

/** The best guilds of the highest zone. */
@RefClass
export class GuildWarPeakednessView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_peakedness_view';
  @child(ScrollerListComponent) accessor rank_list!: ScrollerListComponent<RankRow>;
  @child(Node) accessor empty_gp!: Node;
  _params: unknown;

  override initRunData(params: unknown): void {
    this._params = params;
    const widget = this.root.getComponent(Widget);
    if (widget) {
      // Moves the centre by half the status bar's height: a bar of 40 gives an offset of 20.
      widget.centerY = DeviceUtils.Ins.statusBarHeight / 2;
      widget.align();
    }
    this.#draw([]);
    RankModule.Ins.getRankList(Ranking.RankingTypeGuildWarScorePeak, SubType.Zero, CACHE_SECONDS, (list) => {
      // The answer may come after the view has gone, so the root is checked before drawing.
      // Without ranks the empty state from above remains.
      if (list?.ranks && this.root?.isValid) this.#draw([...list.ranks]);
    });
  }

  #draw(ranks: readonly Rank[]): void {
    this.empty_gp.active = ranks.length === 0;
    for (let place = 1; place <= FIRST; place++) {
      const slot = this.root.find(`top_${place}_gp`)!;
      const rankData = ranks[place - 1];
      // Slots without a guild are switched off explicitly, since #draw runs repeatedly. With two
      // ranks, places 1 and 2 are filled and place 3 is hidden.
      slot.find('guild_gp')!.active = rankData !== undefined;
      if (rankData) {
        slot.getComponent(RnakSubViewItem)!.data = {
          rankData,
          keyString: i18n('战力'),
          showServerNum: false,
          decorateRichTextFunc: power('#ffd800'),
          decorateValueFunc: (value) => i18n`积分：${value}`,
          decorateItemBgFunc: ({ rank }) => `guild_war/new_ui/gjls_img_pm${rank}.png`,
          decorateGuildOffset: ({ rank }) => ({ x: 0, y: FLAGS[rank] ?? 0 }),
        };
      }
    }
    // Continues where the slots end: of five ranks, the fourth and fifth go into the list, and
    // with three or fewer it is empty.
    this.rank_list.dataProvider = ranks.slice(FIRST).map((rankData) => ({
      rankData,
      keyString: i18n('积分'),
      showServerNum: true,
      decorateRichTextFunc: power('#FFE32A'),
    }));
  }
}
