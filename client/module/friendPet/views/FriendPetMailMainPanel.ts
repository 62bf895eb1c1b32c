import { ConstLO } from '#client/config/ConstLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { CommonModule } from '#client/module/common/CommonModule';
import { setSignedTabs } from '#client/module/common/tabLook';
import { TipsAnswer } from '#client/module/common/types';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { FrientPetMailViewType as Tab } from '#client/module/friendPet/FriendPetEnum';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType } from '#client/module/friendPet/FriendPetModuleEventType';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { FriendPetMailMainPanelItem, type PetLetter } from '#client/module/friendPet/items/FriendPetMailMainPanelItem';
import { NoticeType } from '#client/module/notice/NoticeType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { FriendPetMailStatus_Friend_Enum as Status } from '#client/proxy/proto/FriendProto';

const { PetMail, CanRecord } = Tab;
const TABS = {
  [PetMail]: { text: '萌宠信息', sign: 'shuzhi/item_dog-face', notice: NoticeType.FriendPetNewMail },
  [CanRecord]: { text: '料理信息', sign: 'shuzhi/item_pot-of-food', notice: NoticeType.Friend_Record },
};

/** What was stuck to the fridge while the player was away. */
@RefClass
export class FriendPetMailMainPanel extends ScreenPanel {
  override skinName = 'friendPet/prefabs/friendPetMailMainPanel';
  @child(ScrollerListComponent) accessor pet_mail_list_item!: ScrollerListComponent<PetLetter>;
  @child(GameRichText) accessor lb_capacity!: GameRichText;
  @child(CommonButtonComponent) accessor btn_deleteAll!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_getAll!: CommonButtonComponent;
  @child(TabBarComponent) accessor bottomTabbar!: TabBarComponent;
  @child(GameLabel) accessor titleLb!: GameLabel;
  curSelectIndex = Tab.None;
  protected _firstUpdate = true;
  protected _quickOprFlag = false;

  override init(): void {
    this.pet_mail_list_item.setItemComponent(FriendPetMailMainPanelItem);
    this.bottomTabbar.onItemSelectCallback = (index) => this.onTabbarTap(index);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_getAll, this.onBtnGetAllTap);
    needs.tap(this.btn_deleteAll, this.onBtnDeleteAllTap);
    needs.listen(FriendPetModule.Ins, FriendPetModuleEventType.PetMailListUpdate, () => void (this.curSelectIndex === PetMail && this._updateMailList()));
    needs.listen(FriendModule.Ins, FriendEventType.CAN_RECORD_UPDATE, () => void (this.curSelectIndex === CanRecord && this._updateRecordList()));
  }

  override updateView(data?: { task_view?: Tab } | null): void {
    this.curSelectIndex = Tab.None;
    this._firstUpdate = true;
    setSignedTabs(this.bottomTabbar, [PetMail, CanRecord], TABS);
    this.bottomTabbar.setIndex(data?.task_view ?? PetMail);
    FriendPetProxy.Ins.GetPetMailListRequest();
    this.pet_mail_list_item.hasPlayAnimation = false;
    this._firstUpdate = true;
  }

  onTabbarTap(tab: Tab.PetMail | Tab.CanRecord): void {
    if (tab === this.curSelectIndex) return;
    this.curSelectIndex = tab;
    this.titleLb.string = i18n(TABS[tab].text);
    if (tab === PetMail) this._updateMailList();
    else FriendProxy.Ins.GetCanRecordsRequest();
  }

  _updateMailList(): void {
    const mails = FriendPetModule.Ins.mailDic.getValues();
    this.#fill(mails.map((mail) => ({ letter: { mail }, isRead: mail.status !== Status.Unread, at: mail.sendTime })), ConstLO.number('FriendPetMailCount'));
  }

  _updateRecordList(): void {
    const records = [...FriendModule.Ins.records];
    this.#fill(records.map((canRecord) => ({ letter: { canRecord }, isRead: canRecord.isRead, at: canRecord.dt })), ConstLO.number('FriendCanRecordMaxCount'));
  }

  /** What is new lies on top. */
  #fill(letters: { letter: PetLetter; isRead: boolean; at: number }[], most: number): void {
    const sorted = letters.sort((a, b) => Number(a.isRead) - Number(b.isRead) || b.at - a.at).map(({ letter }) => letter);
    if (this._firstUpdate) this.pet_mail_list_item.dataProvider = sorted;
    else this.pet_mail_list_item.replaceAll(sorted);
    this._firstUpdate = false;
    const [open, close] = ['<color=#7DFE14>', '</color>'];
    const text = i18n`${`${open}${letters.length}/${most}${close}`}  可容纳${`${open}${most}${close}`}条记录，注意查收`;
    this.lb_capacity.string = `<outline width=2 color=#000000><color=#3EE1FF>${text}</color></outline>`;
    this._quickOprFlag = letters.some(({ isRead }) => !isRead);
    this.btn_getAll.grayEffect.enabled = !this._quickOprFlag;
  }

  onBtnGetAllTap(): void {
    if (!this._quickOprFlag) return;
    if (this.curSelectIndex === PetMail) FriendPetProxy.Ins.ReadPetMailRequest({ uuid: '' }, [{ readAll: true }]);
    else FriendProxy.Ins.ReadCanRecordRequest({});
  }

  onBtnDeleteAllTap(): void {
    if (this.curSelectIndex === CanRecord) FriendProxy.Ins.DelCanRecordRequest();
    else if (this.pet_mail_list_item.dataProvider.length) FriendPetProxy.Ins.DelPetMailRequest({ uuid: '' });
  }
}

/** Records of dishes only go all at once. */
export function askToDeleteRecords(done: () => void): void {
  CommonModule.Ins.showCommonTip({
    commonTips: i18n('料理记录只能全部删除，确定要清空吗？'),
    clickCB: ({ type }) => {
      if (type !== TipsAnswer.Confirm) return;
      FriendProxy.Ins.DelCanRecordRequest();
      done();
    },
  });
}
