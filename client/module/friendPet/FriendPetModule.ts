import type { RewardTriple } from '#client/config/RewardList';
import { serverTime } from '#client/core/manager/TimerManager';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { SortType } from '#client/extension/basecore/SortType';
import { i18n } from '#client/extension/i18n/i18n';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendPetModuleEventType as Event } from '#client/module/friendPet/FriendPetModuleEventType';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { PetScenes } from '#client/module/friendPet/PetScenes';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type {
  GetFriendPetInfoR_FriendPet_S2C,
  PetInfo_FriendPet_S2C,
  PetMail_FriendPet_S2C,
  PetRecord_FriendPet_S2C,
  TimesInfo_FriendPet_S2C,
  WorkEnd_FriendPet_S2C,
} from '#client/proxy/proto/FriendPetProto';
import {
  FriendPetIdentity_Friend_Enum as Identity,
  FriendPetMailStatus_Friend_Enum as Status,
  type PetPlayerInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { HAM } from '#client/rules/friend';
import { CATCH_POWER, PET_SLOTS, slotsAt, wage } from '#client/rules/friendPet';

const { EBattleTypeFriend } = EBattleType_Battle_Enum;
const { FriendPet, FriendPetArrest, FriendPetWorkReward, FriendPetNewMail } = NoticeType;
/** Seconds between two looks at what the pets do. */
const LOOK = 5;

/** Who works for the player, and for whom he works himself. */
@MVCRegister
export class FriendPetModule extends PetScenes {
  static get Ins() {
    return single(this);
  }

  master: PetPlayerInfo_Friend_S2C | null = null;
  petInfos = new List<PetInfo_FriendPet_S2C>();
  timesInfo: TimesInfo_FriendPet_S2C | null = null;
  selectPetListPullTime = 0;
  endWorkList = new List<WorkEnd_FriendPet_S2C>();
  mailDic = new Dictionary<string, PetMail_FriendPet_S2C>();
  broadcastRecordList = new List<PetRecord_FriendPet_S2C>();
  likeCountInfo: object | null = null;
  curCachePetInfo: PetInfo_FriendPet_S2C | null = null;
  workReward: RewardTriple = [1, 2, 1];
  blockRewardShow = false;
  readonly powerItem = { type: HAM[0], code: HAM[1] };
  readonly arrestPowerCost = CATCH_POWER;
  readonly petUnlockList = List.fromValues(PET_SLOTS);
  readonly #state = new AskWhenOpen(Module.FriendPet, () => this._getModuleData());
  #lastLook = 0;
  readonly #clock = { onUpdate: (): void => this.#look() };

  override onEnterGame(): void {
    this.loadScenes();
    this.needs.listen(BattleMgr.Ins, EBattleTypeFriend, this.#startBattle);
    this.needs.add(BattleModule.Ins.setConfig(EBattleTypeFriend, {
      name: i18n('抓捕'),
      isModal: true,
      bgPath: 'battle/bg/jiayuan_bg_zdcj',
    }));
    NoticeMgr.Ins.setChildType(FriendPet, [FriendPetArrest, FriendPetWorkReward]);
    NoticeMgr.Ins.registerCB(FriendPetArrest, this.isCanArrest, this, Module.FriendPet);
    NoticeMgr.Ins.registerCB(FriendPetWorkReward, this._checkWorkRewardRed, this, Module.FriendPet);
    NoticeMgr.Ins.registerCB(FriendPetNewMail, this.isHaveNewMail, this, Module.FriendPet);
    this.needs.listen(FriendModule.Ins, FriendEventType.POWER_INFO_UPDATE, this.#updateArrest);
    this.needs.add(UpdateMgr.Ins.addUpdateHandler(this.#clock));
    this.#state.begin(this.needs);
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  override onExitGame(): void {
    this.master = this.timesInfo = this.curCachePetInfo = null;
    this.petInfos = new List();
    this.endWorkList = new List();
    this.mailDic.clear();
  }

  protected _getModuleData(): void {
    FriendPetProxy.Ins.GetFriendPetInfoRequest();
    FriendPetProxy.Ins.GetPetMailListRequest();
  }

  // --- who the player is

  protected get ownId(): number {
    return PlayerModule.Ins.playerInfo?.playerId ?? 0;
  }

  protected get ownPets(): readonly PetInfo_FriendPet_S2C[] {
    return this.petInfos;
  }

  get identity(): Identity {
    return this.master ? Identity.Pet : this.petInfos.length ? Identity.Master : Identity.Tourist;
  }

  get unlockPetSlotNum(): number {
    return slotsAt(HangUpModule.Ins.challengeInfo?.sectionId ?? 0);
  }

  /** There is room for a pet, and power for a fight. */
  isCanArrest(): boolean {
    return this.petInfos.length < this.unlockPetSlotNum && (FriendModule.Ins.powerInfo?.power ?? 0) >= this.arrestPowerCost;
  }

  get curInteractTimes(): number {
    return this.timesInfo?.interactTimes ?? 0;
  }

  get curAskHelpTimes(): number {
    return this.timesInfo?.askHelpTimes ?? 0;
  }

  get curArrestTimes(): number {
    return this.timesInfo?.catchTimes ?? 0;
  }

  get curRebelTimes(): number {
    return this.timesInfo?.rebelTimes ?? 0;
  }

  // --- what the server tells

  updateAll({ master, petInfos, timesInfo, workReward, endWorkList }: GetFriendPetInfoR_FriendPet_S2C): void {
    this.timesInfo = timesInfo;
    const { type, code, num } = workReward;
    this.workReward = [type, code, num];
    this.updateMaster(master);
    this.updatePetInfos(petInfos);
    this.updateEndWorkList(endWorkList);
  }

  updateMaster(master?: PetPlayerInfo_Friend_S2C | null): void {
    this.master = master ?? null;
    this.dispatchEvent(Event.MasterUpdate);
  }

  updatePetInfos(pets?: List<PetInfo_FriendPet_S2C> | null): void {
    this.petInfos = pets ? pets.SortBy(SortType.Upper, 'catchDt') : new List();
    this._checkDelEffect(this.ownId);
    for (const pet of this.petInfos) this.checkAddEffect(this.ownId, pet);
    this.#updateArrest();
    NoticeMgr.Ins.updateNotice(NoticeType.FriendPetWorkTimeMax);
    this.dispatchEvent(Event.PetListUpdate, this.petInfos);
  }

  updateEndWorkList(list: List<WorkEnd_FriendPet_S2C>): void {
    this.endWorkList = list;
    NoticeMgr.Ins.updateNotice(FriendPetWorkReward);
    this.dispatchEvent(Event.WorkEndUpdate);
  }

  /** A rebel has nothing left to fetch. */
  onWorkEndPPush(workEnd: WorkEnd_FriendPet_S2C): void {
    const { playerId } = workEnd.baseInfo;
    this.updatePetInfos(List.fromValues(this.petInfos.filter(({ baseInfo }) => baseInfo.playerId !== playerId)));
    if (workEnd.gives.length) this.updateEndWorkList(List.fromValues([...this.endWorkList, workEnd]));
  }

  addInteractRecord(playerId: number, record: PetRecord_FriendPet_S2C): void {
    const pet = this.petInfos.find(({ baseInfo }) => baseInfo.playerId === playerId);
    if (pet) pet.petRecords = List.fromValues([record]);
    this.dispatchEvent(Event.PetRecordListUpdate);
  }

  // --- pay

  /** What a pet has earned until now, of the kind of `workReward`. */
  payOf({ baseInfo, petRecords }: PetInfo_FriendPet_S2C): number {
    const since = petRecords?.[0]?.since;
    return since ? wage(baseInfo.riskLayer, serverTime() - since)[0]?.[2] ?? 0 : 0;
  }

  _checkWorkRewardRed(): boolean {
    return this.endWorkList.length > 0;
  }

  checkBlockRewardShow(flag: boolean): void {
    if (!flag) this.blockRewardShow = true;
  }

  // --- letters

  updateMailByList(mails: Iterable<PetMail_FriendPet_S2C>, isAll = false): void {
    if (isAll) this.mailDic.clear();
    for (const mail of mails) this.mailDic.setValue(mail.uuid, mail);
    this.#mailsChanged();
  }

  /** Without `uuid` all of them. */
  markRead(uuid?: string): void {
    for (const mail of this.mailDic.getValues()) if (!uuid || mail.uuid === uuid) mail.status = Status.Read;
    this.#mailsChanged();
  }

  delMailByList(uuids: Iterable<string>): void {
    for (const uuid of uuids) this.mailDic.remove(uuid);
    this.dispatchEvent(Event.DelPetMailRResponse);
    this.#mailsChanged();
  }

  isHaveNewMail(): boolean {
    return this.mailDic.getValues().some(({ status }) => status === Status.Unread);
  }

  #mailsChanged(): void {
    NoticeMgr.Ins.updateNotice(FriendPetNewMail);
    this.dispatchEvent(Event.PetMailListUpdate);
  }

  // --- fights

  caught(playerId: number): void {
    const pet = this.petInfos.find(({ baseInfo }) => baseInfo.playerId === playerId);
    if (pet) BattleModule.Ins.afterBattle(EBattleTypeFriend, () => openView('FriendPetArrestSuccPanel', UILayerType.View, pet));
  }

  #startBattle(): void {
    BattleMgr.Ins.startBattle(EBattleTypeFriend);
  }

  #updateArrest(): void {
    NoticeMgr.Ins.updateNotice(FriendPetArrest);
  }

  #look(): void {
    const now = serverTime();
    if (now - this.#lastLook < LOOK) return;
    this.#lastLook = now;
    this._updatePetEffect();
  }
}
