import type { RewardTriple } from '#client/config/RewardList';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { MailItem } from '#client/module/mail/MailItem';
import { attachmentsOf, isUnread, titleOf } from '#client/module/mail/mailText';
import { stampGround, stampOf } from '#client/module/mail/stamps';
import type { MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';
import { Node } from '#engine/Node';

/** What has room on the envelope. */
const SHOWN = 4;
/** Letters fall as they like. */
const TILTS = [-0.9, 1, -0.7, 0.8, -0.4];

/** A letter on the mat. */
@RefClass
export class MailItem2 extends BaseComponent<MailInfo> {
  @child(Node) accessor gp_letter!: Node;
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(GameSprite) accessor img_paper!: GameSprite;
  @child(GameSprite) accessor img_stamp!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor lb_status!: Node;
  @child(ListView) accessor gp_attachs!: ListView<RewardTriple>;
  index = 0;

  override setData(mail: MailInfo): void {
    super.setData(mail);
    this.getComponent(MailItem)!.data = mail;
    const unread = isUnread(mail);
    const attachments = attachmentsOf(mail);
    this.gp_letter.angle = TILTS[this.index % TILTS.length]!;
    this.img_bg.source = unread && mail.fromPlayer ? 'mail/new_ui/letter_private' : `mail/new_ui/renwu_img_list${unread ? 2 : 1}`;
    this.img_paper.source = stampGround(mail);
    this.img_stamp.source = stampOf(mail);
    this.lb_title.string = titleOf(mail);
    this.lb_status.active = !unread && attachments.length > 0;
    this.gp_attachs.node.opacity = unread ? 255 : 150;
    this.gp_attachs.dataProvider = attachments.slice(0, SHOWN);
  }
}
