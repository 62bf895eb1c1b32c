import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import '#client/module/guild/components/GuildLogItem';
import { GuildBasePanel } from '#client/module/guild/GuildBase';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import type { GuildActionLog_Guild_S2C as Log } from '#client/proxy/proto/GuildProto';
import { GuildProxy } from '#client/proxy/proxy/GuildProxy';

/** The notice board of the village: what happened, the newest first. */
@RefClass
export class GuildLogView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildLogView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<Log>;
  @child(GameButton) accessor btn_close!: GameButton;

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
    this.needs.listen(this.guild, Event.GuildLogUpdate, this.updateView);
  }

  override initRunData(): void {
    GuildProxy.Ins.GetGuildActionLogLRequest([]);
  }

  override updateView(): void {
    this.list.dataProvider = this.guild.logs.toSorted((one, other) => other.dt - one.dt);
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { GuildLogView: GuildLogView } }
