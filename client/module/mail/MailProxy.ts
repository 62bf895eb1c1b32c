import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { MailModule } from '#client/module/mail/MailModule';
import { MailDefine } from '#client/proxy/define/MailDefine';
import type * as Proto from '#client/proxy/proto/MailProto';

type BlackList = Proto.GetMailBlackListR_Mail_S2C;

@RefClass
export class MailProxy extends BaseProxy(MailDefine) {
  static get Ins() {
    return single(this);
  }

  GetMailListRResponse({ mails }: Proto.GetMailListR_Mail_S2C): void {
    MailModule.Ins.setMails(mails);
  }

  ReadMailRResponse({ uuids, clientReward }: Proto.ReadMailR_Mail_S2C): void {
    MailModule.Ins.markRead(uuids);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  DelMailRResponse({ uuids }: Proto.DelMailR_Mail_S2C): void {
    MailModule.Ins.removeMails(uuids);
  }

  /** What came while the game was being entered may be in the list already. */
  NewMailPPush({ mail }: Proto.NewMailP_Mail_S2C): void {
    if (!MailModule.Ins.getMail(mail.uuid)) MailModule.Ins.AddEmail(mail);
  }

  AutoDelMailPPush({ uuids }: Proto.AutoDelMailP_Mail_S2C): void {
    MailModule.Ins.removeMails(uuids);
  }

  AutoModMailPPush({ mails }: Proto.AutoModMailP_Mail_S2C): void {
    MailModule.Ins.changeMails(mails);
  }

  /** Whoever has sent the letter hears that it is on its way. */
  AddPersonalMailRResponse(_reply: Proto.AddPersonalMailR_Mail_S2C, [onDone]: unknown[]): void {
    if (typeof onDone === 'function') onDone();
  }

  GetMailBlackListRResponse(reply: BlackList, args: unknown[]): void {
    keep(reply, args);
  }

  JoinMailBlackListRResponse(reply: BlackList, args: unknown[]): void {
    keep(reply, args);
  }

  TickOutMailBlackListRResponse(reply: BlackList, args: unknown[]): void {
    keep(reply, args);
  }
}

function keep({ playerIds }: BlackList, [onDone]: unknown[]): void {
  MailModule.Ins.setBlackList(playerIds);
  if (typeof onDone === 'function') onDone();
}
