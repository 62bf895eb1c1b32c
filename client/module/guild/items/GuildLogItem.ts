import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { EGuildActionLogType_Guild_Enum as Kind, type GuildActionLog_Guild_S2C as Log } from '#client/proxy/proto/GuildProto';

const KINDS: { [kind: number]: { text: string; picture: string } } = {
  [Kind.Join]: { text: '加入了联盟', picture: 'shuzhi/item_party-popper' },
  [Kind.Quit]: { text: '退出了联盟', picture: 'shuzhi/item_waving-hand' },
  [Kind.Devote]: { text: '进行了签到', picture: 'shuzhi/item_pushpin' },
  [Kind.TickOut]: { text: '被踢出了联盟', picture: 'shuzhi/item_hiking-boot' },
};

/** `others`: who did the same right before him. */
export type GuildLogItemVo = Pick<Log, 'type' | 'name' | 'dt'> & { others: number };

/** A note on the board: who did what, and when. */
@RefClass
export class GuildLogItem extends ListItemRenderComponent<GuildLogItemVo> {
  img_kind(): ChildState {
    return { source: KINDS[this.data.type]?.picture ?? '' };
  }

  lb_name(): ChildState {
    const { name, others } = this.data;
    return { string: others ? i18n`${name}等${others + 1}人` : name };
  }

  lb_content(): ChildState {
    return { string: i18n(KINDS[this.data.type]?.text ?? '') };
  }

  lb_time(): ChildState {
    return { string: TimerManager.Ins.getTimeLeftDescBySecond(Math.max(0, serverTime() - this.data.dt)) };
  }
}
