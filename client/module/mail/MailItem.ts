import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { isUnread, previewOf } from '#client/module/mail/mailText';
import type { MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** What a letter shows in the list and above its text: how long it stays, how it begins, and its seal. */
@RefClass
export class MailItem extends ListItemRenderComponent<MailInfo> {
  lb_time(): ChildState {
    const left = (this.data.expireTime ?? 0) - serverTime();
    return { string: left > 0 ? i18n`剩余${Math.floor(left / DAY_SECONDS)}天` : i18n('无限期') };
  }

  lb_content(): ChildState {
    return { string: previewOf(this.data) };
  }

  img_iocn(): ChildState {
    return { source: `mail/new_ui/youjian_icon_xingfeng0${isUnread(this.data) ? 1 : 2}` };
  }
}
