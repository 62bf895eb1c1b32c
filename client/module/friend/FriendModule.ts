import { ADV_FUNTION_NAME } from '#client/core/constant/platform';
import { BottomMenuEnum } from '#client/core/constant/screen';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import type { AdParams } from '#client/core/utils/sdks/SdkInterface';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendHomes } from '#client/module/friend/FriendHomes';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { FriendHomelandMainViewOpenWay } from '#client/module/friend/types/FriendViewType';
import { BattlePVPView } from '#client/module/friend/views/BattlePVPView';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GetDisturbInfo_Friend_C2S, type CanRecord_Friend_S2C } from '#client/proxy/proto/FriendProto';

const { EBattleTypePvP, EBattleTypeFriendCan } = EBattleType_Battle_Enum;
const { Friend, FriendHomeLand, Friend_Request, Friend_Gift, Friend_Can, Friend_Record } = NoticeType;

/** The player's friends and their homes. */
@MVCRegister
export class FriendModule extends FriendHomes {
  static get Ins() {
    return single(this);
  }

  private _records = new List<CanRecord_Friend_S2C>();
  private _addRecordFlag = false;
  private _isFetchDisturbInfo = false;
  #isFriendOpen = false;
  /** Tells the red point when the next dish is ready. */
  private readonly _updateHandlerFunc = { onUpdate: (): void => this.#watchDishes() };
  #hadReward = false;

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Friend, jumpToFriendView));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.FriendHome, jumpToFriendHome));
    this.#isFriendOpen = UnlockMgr.Ins.checkPass(Module.Friend).allow;
    this.#askForAll();
    this.needs.listen(BattleMgr.Ins, EBattleTypePvP, this.startBattlePvP);
    this.needs.listen(BattleMgr.Ins, EBattleTypeFriendCan, this.startBattleFriendCan);
    const { openBattleView, closeBattleView } = this;
    this.needs.add(BattleModule.Ins.setConfig(EBattleTypePvP, {
      name: i18n('切磋'),
      isModal: true,
      openView: openBattleView,
      closeView: closeBattleView,
    }));
    this.#registerNotices();
    this.needs.add(BattleModule.Ins.setConfig(EBattleTypeFriendCan, {
      name: i18n('抢夺'),
      isModal: true,
      bgPath: 'battle/bg/jiayuan_bg_zdcj',
    }));
    this.needs.add(UpdateMgr.Ins.addUpdateHandler(this._updateHandlerFunc));
    this.#progressed();
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.ChallengeInfoUpdate, this.#progressed);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Refresh, this.onBagItemUpdate);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this.#adWatched);
  }

  override onUpdateData(): void {
    FriendProxy.Ins.GetFriendPetCanInfoRequest();
    FriendProxy.Ins.GetFriendGoodsInfoRequest();
  }

  override onExitGame(): void {
    super.onExitGame();
    this._isFetchDisturbInfo = false;
    this._records.clear();
  }

  /** His dish stays in sight while the player holds it. */
  deleteFriend(playerId = 0): void {
    if (!playerId) return;
    const place = this.friendList.findIndex(({ baseInfo }) => baseInfo.playerId === playerId);
    if (place >= 0) {
      this.friendList.splice(place, 1);
      UIMgr.Ins.close('OtherPlayerInfoPanel');
      const home = this.canList.findIndex((entry) => entry.playerId === playerId);
      if (home >= 0 && this.canList[home]!.canInfo?.playerId !== this.ownId) this.canList.splice(home, 1);
      this.canList = this._sortCanList(this.canList);
    }
    this.dispatchEvent(FriendEventType.INFO_UPDATE);
    this.dispatchEvent(FriendEventType.CAN_UPDATE);
  }

  // --- who tried to take which dish

  get records(): List<CanRecord_Friend_S2C> {
    return this._records;
  }

  set records(list: List<CanRecord_Friend_S2C> | null) {
    this._records = list ?? new List();
    this.#recordsChanged();
  }

  get addRecordFlag(): boolean {
    return this._addRecordFlag;
  }

  set addRecordFlag(flag: boolean) {
    this._addRecordFlag = flag;
    NoticeMgr.Ins.updateNotice(Friend_Record);
  }

  addRecordList(list?: Iterable<CanRecord_Friend_S2C | null> | null): void {
    if (!list) return;
    const given = [...list];
    for (const record of given) if (record && !this.getRecordInfoByUuid(record.uuid)) this._records.insert(0, record);
    if (given.length) this.#recordsChanged();
    else NoticeMgr.Ins.updateNotice(Friend_Record);
  }

  /** Without a record all are read. */
  updateRecordInfo(record?: CanRecord_Friend_S2C | null): void {
    const place = record ? this._records.findIndex(({ uuid }) => uuid === record.uuid) : -1;
    if (record && place >= 0) this._records[place] = record;
    if (!record) { for (const known of this._records) known.isRead = true; }
    if (!record || place >= 0) this.#recordsChanged();
    else NoticeMgr.Ins.updateNotice(Friend_Record);
  }

  getRecordInfoByUuid(uuid: string): CanRecord_Friend_S2C | null {
    return this._records.find((record) => record.uuid === uuid) ?? null;
  }

  isHaveNewRecord(): boolean {
    return this._addRecordFlag || this._records.some(({ isRead }) => !isRead);
  }

  canRecordRed(): boolean {
    return this.isHaveNewRecord();
  }

  #recordsChanged(): void {
    this.dispatchEvent(FriendEventType.CAN_RECORD_UPDATE);
    NoticeMgr.Ins.updateNotice(Friend_Record);
  }

  // --- battles

  /** A friendly fight: nobody wins or loses anything. */
  spar(playerId: number): void {
    FriendProxy.Ins.SparRequest({ playerId });
  }

  startBattlePvP(): void {
    BattleMgr.Ins.startBattle(EBattleTypePvP);
  }

  startBattleFriendCan(): void {
    BattleMgr.Ins.startBattle(EBattleTypeFriendCan);
  }

  openBattleView(): void {
    UIMgr.Ins.open(BattlePVPView, UILayerType.View, { battleType: EBattleTypePvP });
  }

  closeBattleView(): void {
    UIMgr.Ins.close(BattlePVPView);
  }

  // --- what happens by itself

  #askForAll(): void {
    FriendProxy.Ins.GetFriendListRequest();
    FriendProxy.Ins.GetRequestListRequest();
    FriendProxy.Ins.GetRecommendListRequest();
    FriendProxy.Ins.GetFriendGoodsInfoRequest();
    FriendProxy.Ins.GetFriendPetCanInfoRequest();
    FriendProxy.Ins.GetBlackListRequest();
    FriendProxy.Ins.GetCanRecordsRequest();
  }

  #registerNotices(): void {
    const { FriendPet, FriendPetNewMail, GameHallEntrance } = NoticeType;
    NoticeMgr.Ins.setChildType(Friend, [Friend_Request, Friend_Gift]);
    NoticeMgr.Ins.setChildType(FriendHomeLand, [Friend_Can, Friend_Record, FriendPet, FriendPetNewMail, GameHallEntrance]);
    NoticeMgr.Ins.registerCB(Friend_Request, this.hasRequestNotAgree, this, Module.Friend);
    NoticeMgr.Ins.registerCB(Friend_Gift, this.hasGift, this, Module.Friend);
    NoticeMgr.Ins.registerCB(Friend_Can, this.hasCanReward, this, Module.Friend);
    NoticeMgr.Ins.registerCB(Friend_Record, this.canRecordRed, this, Module.Friend);
  }

  /** How far the player is, he learns after he has come in; and features open on his way. */
  #progressed(): void {
    if (!this.#isFriendOpen && UnlockMgr.Ins.checkPass(Module.Friend).allow) {
      this.#isFriendOpen = true;
      this.#askForAll();
    }
    if (this._isFetchDisturbInfo || !UnlockMgr.Ins.checkPass(Module.FriendHome).allow) return;
    this._isFetchDisturbInfo = true;
    FriendProxy.Ins.GetDisturbInfoRequest(new GetDisturbInfo_Friend_C2S({ playerId: this.ownId }));
    FriendProxy.Ins.GetFriendPetCanInfoRequest();
  }

  #watchDishes(): void {
    if (this.hasCanReward() === this.#hadReward) return;
    this.#hadReward = !this.#hadReward;
    NoticeMgr.Ins.updateNotice(Friend_Can);
  }

  #adWatched(_type: unknown, [ad]: [ad?: Partial<AdParams> | null]): void {
    if (ad?.ad_position === ADV_FUNTION_NAME.FriendCanReward) FriendProxy.Ins.OpenCanRequest({ watchAd: true }, [{ watchAd: true }]);
  }
}

function jumpToFriendView(): void {
  openView('FriendView');
}

function jumpToFriendHome(): void {
  CommonModule.Ins.switchMainState(BottomMenuEnum.Risk, true);
  const { playerId } = PlayerModule.Ins.playerInfo!;
  openView('FriendHomelandMainView', UILayerType.View, { playerId, openWay: FriendHomelandMainViewOpenWay.None });
}
