import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import type { GuildLogItemVo } from '#client/module/guild/items/GuildLogItem';
import '#client/module/guild/items/GuildLogItem';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { EGuildActionLogType_Guild_Enum as Kind } from '#client/proxy/proto/GuildProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** The notice board of the village: what happened, the newest first. */
@RefClass
export class GuildLogView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildLogView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<GuildLogItemVo>;

  override addEvents(): void {
    this.needs.listen(this.guild, Event.GuildLogUpdate, this.updateView);
  }

  override initRunData(): void {
    GuildProxy.Ins.GetGuildActionLogLRequest();
  }

  override updateView(): void {
    const rows: GuildLogItemVo[] = [];
    for (const { type, name, dt } of this.guild.logs.toSorted((one, other) => other.dt - one.dt)) {
      const last = rows.at(-1);
      // Everybody signs in every day: that is one line, and whoever comes or goes has his own.
      if (type === Kind.Devote && last?.type === type && last.dt - dt < DAY_SECONDS) last.others++;
      else rows.push({ type, name, dt, others: 0 });
    }
    this.list.dataProvider = rows;
  }
}
