import { MsgUtils } from '#client/core/utils/MsgUtils';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { EmailEventType as Event } from '#client/module/mail/EmailEventType';
import { MailProxy } from '#client/module/mail/MailProxy';
import { contentText, getLink, getText, isUnread, purchaseOf, type Found } from '#client/module/mail/mailText';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EMailStatus_Mail_Enum as Status, type MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';

type MailEvents = { [Event.UpdateEmailList]: []; [Event.UpdateBlackList]: [] };

/** The player's letters, and whom he wants to hear nothing of. */
@MVCRegister
export class MailModule extends BaseModule<MailEvents> {
  static get Ins() {
    return single(this);
  }

  readonly #mails = new List<MailInfo>();
  #blackList: readonly number[] = [];

  override onEnterGame(): void {
    NoticeMgr.Ins.registerCB(NoticeType.MailMain, () => [...this.#mails].some(isUnread), this, Module.Mail);
    MailProxy.Ins.GetMailListRequest();
    MailProxy.Ins.GetMailBlackListRequest();
  }

  override onExitGame(): void {
    this.#mails.clear();
    this.#blackList = [];
  }

  getMailList(): List<MailInfo> {
    return this.#mails;
  }

  getMail(uuid: string): MailInfo | null {
    return this.#mails.find((mail) => mail.uuid === uuid) ?? null;
  }

  AddEmail(mail: MailInfo | null | undefined): void {
    if (!mail) return;
    this.#mails.add(mail);
    this.#tell();
    if (isUnread(mail) && purchaseOf(mail)) MsgUtils.addMidMsg(i18n('第三方充值成功，请在「邮件」中领取您充值获得的金券！'));
  }

  /** All there are. */
  setMails(mails: Iterable<MailInfo>): void {
    this.#mails.clear();
    this.#tell();
    for (const mail of mails) this.AddEmail(mail);
  }

  /** Letters that are known already have another state now. */
  changeMails(mails: Iterable<MailInfo>): void {
    for (const mail of mails) {
      const known = this.getMail(mail.uuid);
      if (known) Object.assign(known, mail);
      else this.#mails.add(mail);
    }
    this.#tell();
  }

  markRead(uuids: Iterable<string>): void {
    for (const uuid of uuids) {
      const mail = this.getMail(uuid);
      if (mail) mail.status = Status.EMailStatusRead;
    }
    this.#tell();
  }

  removeMails(uuids: Iterable<string>): void {
    for (const uuid of uuids) {
      const mail = this.getMail(uuid);
      if (mail) this.#mails.remove(mail);
    }
    this.#tell();
  }

  getContentText(kind: number, propertys: string, ownText: string): string {
    return contentText(kind, propertys, ownText);
  }

  getText(text: string): Found {
    return getText(text);
  }

  getLink(text: string, finalIndex: number): Found | null {
    return getLink(text, finalIndex);
  }

  isInBlackList(playerId: number): boolean {
    return this.#blackList.includes(playerId);
  }

  setBlackList(playerIds: Iterable<number>): void {
    this.#blackList = [...playerIds];
    this.dispatchEvent(Event.UpdateBlackList);
  }

  #tell(): void {
    NoticeMgr.Ins.updateNotice(NoticeType.MailMain);
    this.dispatchEvent(Event.UpdateEmailList);
  }
}
