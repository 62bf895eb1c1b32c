import type { RewardTriple } from '#client/config/RewardList';
import { CHAT_JUBAO_TYPE } from '#client/core/constant/social';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameRichTextEvent } from '#client/extension/display/GameRichTextEvent';
import { GameSprite } from '#client/extension/display/GameSprite';
import { linkHandler } from '#client/extension/display/text/linkHandler';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { isWebAddress } from '#client/extension/utils/outsideText';
import { report } from '#client/module/chat/report';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { EmailEventType as Event } from '#client/module/mail/EmailEventType';
import { MailItem } from '#client/module/mail/MailItem';
import { MailModule } from '#client/module/mail/MailModule';
import '#client/module/mail/MailPrivateSendPanel';
import { MailProxy } from '#client/module/mail/MailProxy';
import { attachmentsOf, isUnread, ownTextOf, titleOf } from '#client/module/mail/mailText';
import { stampGround, stampOf } from '#client/module/mail/stamps';
import { EMailType_Mail_Enum as Kind, type MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';
import { serverDate } from '#client/rules/serverDate';
import { Node } from '#engine/Node';

/** Where the text begins, and how high it is beside attachments and alone. */
const [TOP, TOP_OF_A_PLAYER] = [220, 270];
const [BESIDE, ALONE] = [210, 400];

/** A letter, drawn out of its envelope. What came with it lies in the pocket until somebody takes it. */
@RefClass
export class MailDetailPanel extends BasePanel {
  override skinName = 'mail/prefabs/mailDetailPanel';
  @child(GameRichText) accessor rt_content!: GameRichText;
  @child(GameSprite) accessor img_paper!: GameSprite;
  @child(GameSprite) accessor img_stamp!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_theme!: GameLabel;
  @child(GameRichText) accessor lb_date!: GameRichText;
  @child(Node) accessor accessory_lb!: Node;
  @child(ListView) accessor list_item!: ListView<RewardEntry>;
  @child(Node) accessor ScrollListView_content!: Node;
  @child(GameButton) accessor btn_ope!: GameButton;
  @child(Node) accessor achieveImg!: Node;
  @child(Node) accessor lb_tip!: Node;
  @child(GameButton) accessor btn_reply!: GameButton;
  @child(GameButton) accessor btn_jubao!: GameButton;
  uuid = '';
  data: MailInfo | null = null;

  override init(): void {
    GameRichTextEvent.createRichTextCallback(this.rt_content.node, { openURL: this._openURL });
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_ope, this.#open);
    needs.tap(this.btn_reply, () => openView('MailPrivateSendPanel', UILayerType.View, this.data!.fromPlayer));
    needs.tap(this.btn_jubao, () => report(CHAT_JUBAO_TYPE.Mail, this.data!.fromPlayer!, ownTextOf(this.data!)));
    needs.listen(MailModule.Ins, Event.UpdateEmailList, this.updateView);
  }

  override initRunData(data?: { uuid?: string }): void {
    if (data?.uuid) this.uuid = data.uuid;
  }

  override updateView(): void {
    const mail = (this.data = MailModule.Ins.getMail(this.uuid) ?? this.data);
    if (!mail) return;
    const attachments = attachmentsOf(mail);
    const isPrivate = mail.key === Kind.EMailTypePersonalMessage;
    this.ResBase.getComponent('mailDetailPanel', MailItem).data = mail;
    this.img_paper.source = stampGround(mail);
    this.img_stamp.source = stampOf(mail);
    this.#showAttachments(attachments, isUnread(mail));
    this.ScrollListView_content.y = isPrivate ? TOP_OF_A_PLAYER : TOP;
    this.ScrollListView_content.height = attachments.length ? BESIDE : ALONE;
    this.lb_title.string = this.lb_theme.string = titleOf(mail);
    const date = serverDate(mail.sendTime);
    this.lb_date.string = outlined(`${date.getFullYear()}/${date.getMonth() + 1}/${date.getDate()}`);
    this.rt_content.string = outlined(MailModule.Ins.getContentText(mail.key ?? 0, mail.propertys ?? '', ownTextOf(mail)));
    for (const { node } of [this.btn_reply, this.btn_jubao]) node.active = isPrivate && mail.fromPlayer !== undefined;
    this.lb_tip.active = isPrivate;
    // Whoever has opened it has read it; what holds something waits for the button.
    if (isUnread(mail) && !attachments.length) this.#open();
  }

  #showAttachments(attachments: readonly RewardTriple[], unread: boolean): void {
    const hasSome = attachments.length > 0;
    this.list_item.node.active = this.accessory_lb.active = hasSome;
    this.btn_ope.node.active = hasSome && unread;
    this.achieveImg.active = hasSome && !unread;
    const rewards = EntityDataLoader.Ins.getRewardList(attachments.map(([type, code, num]) => ({ type, code, num })));
    this.list_item.dataProvider = [...rewards.entites].map((entityLoader) => ({ entityLoader }));
  }

  #open(): void {
    MailProxy.Ins.ReadMailRequest({ uuid: this.uuid });
  }

  @linkHandler
  _openURL(_touch: unknown, param: string): void {
    const address = String(JSON.parse(param));
    if (isWebAddress(address)) shell.openWindow(address);
  }
}

const outlined = (text: string): string => `<outline color=#000000 width=2>${text}</outline>`;
