import { ConstLO } from '#client/config/ConstLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { EmailEventType as Event } from '#client/module/mail/EmailEventType';
import '#client/module/mail/MailDetailPanel';
import { MailItem2 } from '#client/module/mail/MailItem2';
import { MailModule } from '#client/module/mail/MailModule';
import { MailProxy } from '#client/module/mail/MailProxy';
import { hasAttachmentList, isPets, isUnread } from '#client/module/mail/mailText';
import type { MailInfo_Mail_S2C as MailInfo } from '#client/proxy/proto/MailProto';

const [REGULAR, PETS] = [0, 1];
/** What the server calls all letters of a tab. */
const ALL = ['', 'FriendPet'];
/** The red point lies in this child of a tab. */
const DOT = 3;

/** The doormat: letters that hold something lie on top, emptied ones below. */
@RefClass
export class MailMainPanel extends ScreenPanel {
  override skinName = 'mail/prefabs/mailMainPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<MailInfo>;
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(GameRichText) accessor lb_capacity!: GameRichText;
  @child(GameButton) accessor btn_all!: GameButton;
  @child(GameButton) accessor btn_empty!: GameButton;
  curSelectIndex = REGULAR;
  private _red1 = false;
  private _red2 = false;
  private _quickOprFlag = false;

  override init(): void {
    this.list.setItemComponent(MailItem2);
    this.list.addItemTouchEvent((_node, index) => openView('MailDetailPanel', UILayerType.View, { uuid: this.list.dataProvider[index]!.uuid }));
    this.tabBar.onItemSelectCallback = (index) => {
      if (index === this.curSelectIndex) return;
      this.curSelectIndex = index;
      this.list.hasPlayAnimation = false;
      this.updateView();
    };
  }

  override addEvents(): void {
    // Players write to their friends.
    this.needs.tap(this.btn_empty, () => openView('FriendView'));
    this.needs.tap(this.btn_all, this.#claimAll);
    this.needs.listen(MailModule.Ins, Event.UpdateEmailList, this.updateView);
  }

  override initRunData(): void {
    this.curSelectIndex = REGULAR;
    this.tabBar.setData([
      { index: REGULAR, text: '常规邮件', icon: 'shuzhi/item_envelope', ...TAB_LOOK },
      { index: PETS, text: '萌宠邮件', icon: 'shuzhi/item_dog-face', ...TAB_LOOK },
    ]);
    this.tabBar.setIndex(REGULAR);
  }

  override updateView(): void {
    const mails = MailModule.Ins.getMailList();
    const shown = mails.filter((mail) => isPets(mail) === (this.curSelectIndex === PETS)).sort(byState);
    this._quickOprFlag = shown.some(isUnread);
    this.list.dataProvider = shown;
    this.#showRoom(shown.length);
    this.btn_all.grayEffect.enabled = !this._quickOprFlag;
    this._red1 = mails.some((mail) => !isPets(mail) && isUnread(mail));
    this._red2 = mails.some((mail) => isPets(mail) && isUnread(mail));
    [this._red1, this._red2].forEach((isOn, tab) => (this.tabBar.getItemByIndex(tab)!.children[DOT]!.active = isOn));
  }

  #showRoom(count: number): void {
    const most = ConstLO.json<number>('maxMailNum')!;
    const text = i18n`${`<color=#7DFE14>${count}/${most}</color>`}  邮箱可容纳${`<color=#7DFE14>${most}</color>`}封邮件，注意查收`;
    this.lb_capacity.string = `<outline color=#000000 width=2><color=#3EE1FF>${text}</color></outline>`;
  }

  #claimAll(): void {
    if (this._quickOprFlag) MailProxy.Ins.ReadMailRequest({ uuid: ALL[this.curSelectIndex]! });
  }
}

/** First what may hold something, then the other unread ones, then those that are done with; in each group the newest first. */
function byState(a: MailInfo, b: MailInfo): number {
  const group = (mail: MailInfo): number => (isUnread(mail) ? (hasAttachmentList(mail) ? 0 : 1) : 2);
  return group(a) - group(b) || b.sendTime - a.sendTime;
}
