import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import '#client/module/guild/items/GuildTranscriptBossInfoItem';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import type { GuildTranscriptBossInfoItemVo } from '#client/module/guild/items/GuildTranscriptBossInfoItem';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';

const COLUMNS = 3;

/** All bosses on the way: beaten, up now, and still to come. */
@RefClass
export class GuildTranscriptBossListView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildTranscriptBossListView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<GuildTranscriptBossInfoItemVo>;

  override addEvents(): void {
    this.needs.listen(this.guild, Event.GuildTranscriptInfoUpdate, this.#show);
  }

  override updateView(): void {
    this.#show();
    const { killedId = 0 } = this.guild.guildTranscriptInfo ?? {};
    this.needs.later(0, () => this.list.scrollToIndex(Math.floor(killedId / COLUMNS) * COLUMNS));
  }

  #show(): void {
    this.list.dataProvider = GuildTranscriptLO.store.getValues().map((cfg) => ({ cfg }));
  }
}
