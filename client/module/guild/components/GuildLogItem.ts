import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { TimerManager } from '#client/core/manager/TimerManager';
import { EGuildActionLogType_Guild_Enum as Kind, type GuildActionLog_Guild_S2C as Log } from '#client/proxy/proto/GuildProto';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    GuildLogItem: GuildLogItem;
  }
}

const TEXTS: { [kind: number]: string } = { [Kind.Join]: '加入了联盟', [Kind.Quit]: '退出了联盟', [Kind.Devote]: '进行了签到', [Kind.TickOut]: '被踢出了联盟' };

/** A note on the board: who did what, and when. */
@RefClass
export class GuildLogItem extends ListItemRenderComponent<Log> {
  lb_name(): ChildState {
    return { string: this.data.name };
  }

  lb_content(): ChildState {
    return { string: i18n(TEXTS[this.data.type] ?? '') };
  }

  lb_time(): ChildState {
    return { string: TimerManager.Ins.getTimeLeftDescBySecond(Math.max(0, TimerManager.Ins.getServerTime() - this.data.dt)) };
  }
}
