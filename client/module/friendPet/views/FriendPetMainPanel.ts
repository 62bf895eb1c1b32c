import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { TipsAnswer } from '#client/module/common/types';
import { PowerPurse } from '#client/module/friend/PowerPurse';
import { friendFigure } from '#client/module/friend/window/friendFigure';
import { fetchPay } from '#client/module/friendPet/fetchPay';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType as Event } from '#client/module/friendPet/FriendPetModuleEventType';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { FriendPetUtil } from '#client/module/friendPet/FriendPetUtil';
import { FriendPetMainViewPetItem, type PetSlot } from '#client/module/friendPet/items/FriendPetMainViewPetItem';
import { MasterPlate } from '#client/module/friendPet/MasterPlate';
import { PetAtWork } from '#client/module/friendPet/PetAtWork';
import { showPlayer } from '#client/module/friendPet/showPlayer';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { PetInfo_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { MasterInfo_PlayerInfo_S2C, PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

type Worker = Pick<PetInfo_FriendPet_S2C, 'baseInfo' | 'catchDt'> & Partial<PetInfo_FriendPet_S2C>;
export type PetHousehold = { playerId: number; master: { baseInfo?: BaseInfo_GameDef_S2C }; petInfos: readonly Worker[]; isOwn: boolean };

const [AWAY, HERE] = ['#EB6B69', '#3EEF21'];

/** On whose leash a player is, and whom he has on his own. */
@RefClass
export class FriendPetMainPanel extends ScreenPanel {
  override skinName = 'friendPet/prefabs/friendPetMainPanel';
  @child(GameSprite) accessor noPetImg!: GameSprite;
  @child(Node) accessor pet_place!: Node;
  @child(GameSpine) accessor pet_model!: GameSpine;
  @child(Node) accessor topWorkInfoGroup!: Node;
  @child(Node) accessor petInfoGroup!: Node;
  @child(GameButton) accessor rewardGroup!: GameButton;
  @child(GameSprite) accessor rewardIcon!: GameSprite;
  @child(GameLabel) accessor rewardNum!: GameLabel;
  @child(Node) accessor reward_dot!: Node;
  @child(GameLabel) accessor curPetName!: GameLabel;
  @child(GameLabel) accessor curPetFight!: GameLabel;
  @child(GameLabel) accessor online_tip_lb!: GameLabel;
  @child(RoleSpine) accessor masterFigure!: RoleSpine;
  @child(RoleSpine) accessor ownFigure!: RoleSpine;
  @child(Node) accessor leash_master!: Node;
  @child(Node) accessor leash_pet!: Node;
  @child(GameButton) accessor master_playerHead_mask!: GameButton;
  @child(GameLabel) accessor masterName!: GameLabel;
  @child(GameLabel) accessor masterFight!: GameLabel;
  @child(GameLabel) accessor noMasterTips!: GameLabel;
  @child(Node) accessor gp_devote!: Node;
  @child(GameSprite) accessor upRewardImg!: GameSprite;
  @child(GameLabel) accessor upRewardNum!: GameLabel;
  @child(ListView) accessor petList!: ListView<PetSlot>;
  @child(GameButton) accessor helpBtn!: GameButton;
  @child(CommonButtonComponent) accessor rebelBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor releaseBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor readBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor robBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_conquer!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor arrestBtn!: ColorCostBtnComponent;
  @child(GameLabel) accessor arrestTips!: GameLabel;
  @child(GameLabel) accessor title_tip_01!: GameLabel;
  @child(GameLabel) accessor title_tip_02!: GameLabel;
  protected _curIndex = 0;
  protected _curPlayerInfo: BaseInfo_GameDef_S2C | null = null;
  #data!: PetHousehold;
  #master!: MasterPlate;
  #work!: PetAtWork;
  #purse!: PowerPurse;

  override init(): void {
    const { workReward: [type, code], powerItem, arrestPowerCost } = FriendPetModule.Ins;
    const icon = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    this.rewardIcon.source = this.upRewardImg.source = icon;
    this.#master = new MasterPlate(this);
    this.#work = new PetAtWork(this);
    this.#purse = new PowerPurse(this.root);
    // It costs power, not the ham that stands for it.
    this.arrestBtn.notEnoughColor = '#ffffff';
    this.arrestBtn.cost = { ...powerItem, num: arrestPowerCost };
    this.petList.setItemComponent(FriendPetMainViewPetItem);
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.helpBtn, Module.FriendPet);
    needs.tap(this.btn_conquer, this.onBtnConquerTap);
    needs.tap(this.robBtn, this._onRobBtnClick);
    needs.tap(this.arrestBtn, this._onArrestBtnClick);
    needs.tap(this.readBtn, this._onReadBtnClick);
    needs.tap(this.releaseBtn, this.#release);
    needs.tap(this.rebelBtn, () => openView('FriendPetRebalPanel'));
    needs.tap(this.master_playerHead_mask, this._onMasterHeadClick);
    needs.tap(this.rewardGroup, () => void (this.#data.isOwn && !fetchPay() && openView('FriendPetGetWorkRewardPanel')));
    needs.listen(FriendPetModule.Ins, Event.PetListUpdate, () => this.#showPets());
    needs.listen(FriendPetModule.Ins, Event.MasterUpdate, () => this._updateMasterInfo());
    needs.listen(FriendPetModule.Ins, Event.PetEffectUpdate, () => this.#showScene());
    needs.listen(FriendPetModule.Ins, Event.WorkEndUpdate, () => this.#showPay());
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, (_type, [card]) => this.#arrived(card as PublicPlayerInfo_PlayerInfo_S2C));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerMasterInfoR, (_type, [master]) => this.#devoted(master as MasterInfo_PlayerInfo_S2C));
    needs.every(1, () => this.#showPay());
    this.#purse.watch(needs);
  }

  override updateView(data: PetHousehold): void {
    this.#data = data;
    const { isOwn, playerId } = data;
    if (UnlockMgr.Ins.checkPass(Module.FriendPet).allow) FriendPetProxy.Ins.GetFriendPetInfoRequest();
    this.title_tip_01.string = isOwn ? i18n('我的主人') : i18n('他的主人');
    this.title_tip_02.string = isOwn ? i18n('我的萌宠') : i18n('他的萌宠');
    const owner = isOwn ? PlayerModule.Ins.playerInfo : PlayerModule.Ins.getPublicPlayerData(playerId, 0, 180, null, this)?.baseInfo;
    if (owner) this.ownFigure.source = friendFigure(owner);
    this._updateMasterInfo();
    this.#showPets();
  }

  /** The own pets and master change while one looks at them. */
  protected _updateMyInfo(): void {
    if (!this.#data.isOwn) return;
    this.#data.petInfos = FriendPetModule.Ins.petInfos;
    this.#data.master = { baseInfo: FriendPetModule.Ins.master?.baseInfo };
  }

  get #pet(): Worker | null {
    return this.#data.petInfos[this._curIndex] ?? null;
  }

  // --- the master

  _updateMasterInfo(): void {
    this._updateMyInfo();
    const { master: { baseInfo }, isOwn, playerId } = this.#data;
    this.#master.show(baseInfo);
    this.rebelBtn.node.active = baseInfo !== undefined && isOwn;
    this.#showConquer();
    if (!baseInfo) return;
    this.upRewardNum.string = '0';
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId }, [playerId]);
  }

  #devoted({ playerId, gives }: MasterInfo_PlayerInfo_S2C): void {
    const num = NumberFormatUtils.formatNumStyle1([...gives][0]?.num ?? 0);
    if (playerId === this.#data.playerId) this.upRewardNum.string = num;
    else if (!this.#data.isOwn && playerId === this.#pet?.baseInfo.playerId) this.rewardNum.string = `+${num}`;
  }

  /** Whoever is master of the shown player, unless it's the player himself or somebody of his own. */
  #showConquer(): void {
    const id = this.#data.master.baseInfo?.playerId;
    const isOthers = id !== undefined && id !== PlayerModule.Ins.playerInfo?.playerId;
    this.btn_conquer.node.active = !this.#data.isOwn && isOthers && !FriendPetModule.Ins.petInfos.some(({ baseInfo }) => baseInfo.playerId === id);
  }

  // --- the pets

  #showPets(): void {
    this._updateMyInfo();
    this._updatePetList();
    this._updateCurPetWorkInfo();
    this._updateCurPetBtnVisible();
    this._updateOffLine();
  }

  _updatePetList(): void {
    const { isOwn, petInfos } = this.#data;
    const sectionId = HangUpModule.Ins.challengeInfo?.sectionId ?? 0;
    this.petList.dataProvider = FriendPetModule.Ins.petUnlockList.map((unlockId, index) => ({
      index,
      unlockId,
      playerInfo: petInfos[index]?.baseInfo ?? null,
      selected: index === this._curIndex,
      unlock: !isOwn || sectionId > unlockId,
      noShowRed: !isOwn,
      onClick: (slot) => this._onClickPetItem(slot),
    }));
  }

  _onClickPetItem({ index, unlock, unlockId }: PetSlot): void {
    if (!unlock) return PopMgr.Ins.show(i18n`通关${unlockId}关解锁`);
    if (index === this._curIndex) return;
    this._curIndex = index;
    this.#showPets();
  }

  _updateCurPetWorkInfo(): void {
    const pet = this.#pet;
    const { isOwn } = this.#data;
    this._curPlayerInfo = null;
    this.topWorkInfoGroup.active = this.petInfoGroup.active = this.leash_pet.active = pet !== null;
    this.releaseBtn.node.active = pet !== null && isOwn;
    this.robBtn.node.active = pet !== null && !isOwn;
    this.#showConquer();
    this.#showScene();
    if (!pet) return;
    const { playerId } = pet.baseInfo;
    this.rewardNum.string = '';
    this._updateCurPlayerBaseInfo(pet.baseInfo);
    const known = PlayerModule.Ins.getPublicPlayerData(playerId, 0, 0);
    if (known) this.#arrived(known);
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId }, [playerId]);
    this.#showPay();
  }

  #showScene(): void {
    this.#work.show(this.#data.playerId, this.#pet);
  }

  /** It grows while one looks. */
  #showPay(): void {
    const pet = this.#pet;
    this.reward_dot.active = this.#data.isOwn && FriendPetModule.Ins._checkWorkRewardRed();
    if (pet?.petRecords) this.rewardNum.string = `+${NumberFormatUtils.formatNumStyle1(FriendPetModule.Ins.payOf(pet as PetInfo_FriendPet_S2C))}`;
  }

  #arrived({ baseInfo }: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (baseInfo.playerId === this.#data.playerId) this.ownFigure.source = friendFigure(baseInfo);
    if (baseInfo.playerId !== this.#pet?.baseInfo.playerId) return;
    this._updateCurPlayerBaseInfo(baseInfo);
  }

  _updateCurPlayerBaseInfo(baseInfo: BaseInfo_GameDef_S2C): void {
    this._curPlayerInfo = baseInfo;
    const isSelf = baseInfo.playerId === PlayerModule.Ins.playerInfo?.playerId;
    this.curPetName.string = baseInfo.name;
    this.curPetFight.string = i18n`关卡:${isSelf ? HangUpModule.Ins.challengeInfo?.sectionId ?? 0 : baseInfo.riskLayer}`;
  }

  _updateCurPetBtnVisible(): void {
    const isEmpty = this.#pet === null;
    this.arrestTips.node.active = isEmpty;
    this.arrestBtn.node.active = isEmpty && this.#data.isOwn;
  }

  _updateOffLine(): void {
    const baseInfo = this.#pet?.baseInfo;
    const { offlineTime = 0 } = baseInfo ?? {};
    this.online_tip_lb.color = offlineTime ? AWAY : HERE;
    this.online_tip_lb.string = !baseInfo
      ? ''
      : offlineTime
      ? i18n`离线：${TimerManager.Ins.getFormatBySecond2(serverTime() - offlineTime)}`
      : i18n('在线');
  }

  // --- buttons

  onBtnConquerTap(): void {
    const { baseInfo } = this.#data.master;
    if (!FriendPetUtil.isFriendPetOpen({ baseInfo })) return PopMgr.Ins.show(i18n('对方尚未解锁萌宠功能'));
    if (baseInfo!.playerId === FriendPetModule.Ins.master?.baseInfo.playerId) openView('FriendPetRebalPanel');
    else openView('FriendPetChallengePanel', UILayerType.View, { playerId: baseInfo!.playerId });
    this.close();
  }

  _onRobBtnClick(): void {
    const pet = this.#pet;
    if (this.#data.isOwn || !pet || !FriendPetUtil.isFriendPetOpen(pet)) return;
    openView('FriendPetChallengePanel', UILayerType.View, { playerId: pet.baseInfo.playerId });
    this.close();
  }

  _onArrestBtnClick(): void {
    if (FriendPetModule.Ins.petInfos.length >= FriendPetModule.Ins.unlockPetSlotNum) return PopMgr.Ins.show(i18n('萌宠位置已满'));
    openView('FriendPetArrestPanel');
  }

  _onReadBtnClick(): void {
    showPlayer(this.#pet?.baseInfo.playerId);
  }

  _onMasterHeadClick(): void {
    showPlayer(this.#data.master.baseInfo?.playerId);
  }

  #release(): void {
    const { playerId, name } = this.#pet!.baseInfo;
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`放${name}回家？他还没交的工钱会留给您。`,
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && FriendPetProxy.Ins.ReleasePetRequest({ playerId })),
    });
  }
}
