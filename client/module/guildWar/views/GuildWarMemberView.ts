/*
 * Lists the members of one guild in the war, with flag, name and number of fighters. openMembers
 * decides which side is meant and passes on just that choice, not the data. The view then reads
 * the side from the war module at each refresh, so an update of the own guild while it is open
 * shows the current line-up.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildBasePanel, showFlag } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import type { GuildWarMemberItemVo } from '#client/module/guildWar/items/GuildWarMemberItem';
import '#client/module/guildWar/items/GuildWarMemberItem';
import '#client/module/guildWar/views/GuildWarFormationShowView';
import type { GuildWarSideInfo_GuildWar_S2C as Side } from '#client/proxy/proto/GuildWarProto';

export type GuildWarMemberViewVo = { isOwn: boolean };

/** One of the two guilds: who comes along this evening, and on which route. */
@RefClass
export class GuildWarMemberView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_member_view';
  @child(GameSprite) accessor avatar_bg!: GameSprite;
  @child(GameSprite) accessor avatar!: GameSprite;
  @child(GameLabel) accessor guild_name_lb!: GameLabel;
  @child(GameLabel) accessor num_lb!: GameLabel;
  @child(ScrollerListComponent) accessor member_list!: ScrollerListComponent<GuildWarMemberItemVo>;
  #isOwn = true;
  readonly #war = GuildWarModule.Ins;

  override initRunData({ isOwn }: GuildWarMemberViewVo): void {
    this.#isOwn = isOwn;
  }

  override addEvents(): void {
    this.needs.listen(this.#war, Event.SelfGuildInfoUpdate, this.#refresh);
  }

  override updateView(): void {
    this.#refresh();
  }

  #refresh(): void {
    // Either side can be null, so everything below falls back to an empty flag, name and list.
    const side = this.#isOwn ? this.#war.self : this.#war.opponent;
    showFlag(this.avatar, this.avatar_bg, side?.guild ?? { avatar: '', icon: '' });
    this.guild_name_lb.string = side?.guild.name ?? '';
    // Flattens the routes into one row per fighter, ordered by route and then by falling strength:
    // route 1 with 500 and 900 and route 2 with 700 gives 900, 500, 700.
    const fighters = (side?.routes ?? []).flatMap(({ index, entities }) => entities.map(({ baseInfo }) => ({ baseInfo, route: index, isOwn: this.#isOwn })))
      .sort((a, b) => a.route - b.route || b.baseInfo.fightCap - a.baseInfo.fightCap);
    this.num_lb.string = i18n`出战${fighters.length}人`;
    // Only of the own guild one knows who stays in bed.
    const others = this.#isOwn ? this.guild.members.filter(({ baseInfo }) => !fighters.some((fighter) => fighter.baseInfo.playerId === baseInfo.playerId)) : [];
    // Members without a route get route 0 and are appended after the sort; sorted along with the
    // rest they would come first. The label above counts fighters alone.
    this.member_list.dataProvider = [...fighters, ...others.map(({ baseInfo }) => ({ baseInfo, route: 0, isOwn: true }))];
  }
}

export function openMembers(side: Side | null): void {
  const war = GuildWarModule.Ins;
  // Own or foreign is told by object identity, so callers must pass the module's own self or
  // opponent object and not a copy.
  if (side) openView('GuildWarMemberView', UILayerType.View, { isOwn: side === war.self });
  else PopMgr.Ins.show(i18n('对手还没有定下来'));
}
