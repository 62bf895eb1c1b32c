import { ConstLO } from '#client/config/ConstLO';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendHomelandMess } from '#client/module/friend/homeland/FriendHomelandMess';
import { calm, wobble } from '#client/module/friend/homeland/wobble';
import { hasHome } from '#client/module/friend/neighbours/visitHome';
import { FriendHomelandListViewType as Walk, FriendHomelandMainViewOpenWay as OpenWay } from '#client/module/friend/types/FriendViewType';
import { FrientPetMailViewType as News } from '#client/module/friendPet/FriendPetEnum';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType as Event } from '#client/module/friendPet/FriendPetModuleEventType';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RankModule } from '#client/module/ranking/RankModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendPetIdentity_Friend_Enum as Identity } from '#client/proxy/proto/FriendProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { GetPublicPlayerPetsR_PlayerInfo_S2C, MasterInfo_PlayerInfo_S2C, PublicPetInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { RankingSubType_Ranking_Enum, RankingType_Ranking_Enum } from '#client/proxy/proto/RankingProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

type Neighbours = { left?: number; right?: number };
type Door = { playerId: number; riskLayer?: number };

const SILHOUETTE = 'friend/new_ui/jy_img_jianying';
/** How far a balloon carries the third pet, and for how long. */
const [DRIFT, BREEZE] = [20, 4];
const FRESH = 30;

/** Who works in a home, whom its owner serves, and the way on to the next home. */
export abstract class FriendHomelandPets extends FriendHomelandMess {
  static readonly ModleNum = 5;

  @child(GameButton) accessor master_playerHead_mask!: GameButton;
  @child(GameSprite) accessor img_avatar!: GameSprite;
  @child(GameLabel) accessor master_pid_lb!: GameLabel;
  @child(Node) accessor pet_rp!: Node;
  @child(GameButton) accessor mail_box!: GameButton;
  @child(Node) accessor mail_tip_img!: Node;
  @child(GameButton) accessor left_btn!: GameButton;
  @child(GameButton) accessor right_btn!: GameButton;
  protected modelList: Node[] = [];
  protected _otherPetsInfo: PublicPetInfo_PlayerInfo_S2C[] = [];
  protected _otherMasterInfo: MasterInfo_PlayerInfo_S2C | null = null;
  private readonly _posPetInfo = new Map<number, BaseInfo_GameDef_S2C>();

  override init(): void {
    super.init();
    this.modelList = Array.from({ length: FriendHomelandPets.ModleNum }, (_, index) => this.root.find(`model_0${index + 1}`)!);
    const floating = this.modelList[2]!;
    const { x } = floating;
    tween(floating).to(BREEZE, { x: x + DRIFT }, easing.sineOut).to(BREEZE, { x: x - DRIFT }, easing.sineOut).repeat(Infinity).start();
  }

  protected get hasPets(): boolean {
    return UnlockMgr.Ins.checkPass(Module.FriendPet).allow;
  }

  protected watchPets(): void {
    const { needs } = this;
    this.modelList.forEach((model, place) => needs.tap(model.find('touchArea')!.getComponent(GameButton)!, () => this._onModelClick(place)));
    needs.tap(this.master_playerHead_mask, this.#openPets);
    needs.tap(this.mail_box, this.#openLetters);
    needs.tap(this.left_btn, () => this._goAdjacentHandler(OpenWay.L2R));
    needs.tap(this.right_btn, () => this._goAdjacentHandler(OpenWay.R2L));
    needs.listen(FriendPetModule.Ins, Event.PetListUpdate, () => this.#petsChanged());
    needs.listen(FriendPetModule.Ins, Event.PetEffectUpdate, () => void (this.isOwnHome && this.#drawPets()));
    needs.listen(FriendPetModule.Ins, Event.MasterUpdate, () => void (this.isOwnHome && this._updateMasterInfo()));
    needs.listen(FriendPetModule.Ins, Event.PetMailListUpdate, () => this._updateNewMailState());
    needs.listen(FriendPetModule.Ins, Event.PetRecordListUpdate, () => {
      this.pet_rp.active = false;
      if (this.isOwnHome) this._updateMasterInfo();
    });
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerMasterInfoR, (_type, [master, playerId, screen]) => {
      if (this.#isMeant(playerId, screen)) this.#showOtherMaster(master as MasterInfo_PlayerInfo_S2C);
    });
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerPetInfoR, (_type, [reply, playerId, screen]) => {
      if (!this.#isMeant(playerId, screen)) return;
      this._otherPetsInfo = [...(reply as GetPublicPlayerPetsR_PlayerInfo_S2C).publicPlayer];
      this._updateModelShow(this._otherPetsInfo);
    });
    needs.listen(FriendModule.Ins, FriendEventType.CAN_RECORD_UPDATE, () => this._updateNewMailState());
  }

  /** A home that has been left, or another screen, may have asked. */
  #isMeant(playerId: unknown, screen: unknown): boolean {
    return this.visible && playerId === this.params.playerId && screen === this && !this.isOwnHome;
  }

  protected restPets(): void {
    this._otherPetsInfo = [];
    this._otherMasterInfo = null;
    for (const node of [this.master_playerHead_mask.node, this.mail_tip_img]) calm(node);
  }

  /** On each refresh. */
  protected refreshPets(): void {
    const { hasPets } = this;
    this.master_playerHead_mask.node.active = hasPets;
    this._updateNewMailState();
    if (!hasPets) return this._updateModelShow(null);
    if (this.isOwnHome) {
      this.#drawPets();
      this._updateMasterInfo();
      return;
    }
    const { playerId } = this.params;
    this._updateModelShow(null);
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId }, [playerId, this]);
    PlayerInfoProxy.Ins.GetPublicPlayerPetsRequest({ playerId }, [playerId, this]);
  }

  // --- pets

  #drawPets(): void {
    this._updateModelShow(FriendPetModule.Ins.petInfos);
  }

  #petsChanged(): void {
    if (this.isOwnHome) return this.#drawPets();
    const own = new Set(FriendPetModule.Ins.petInfos.map(({ baseInfo }) => baseInfo.playerId));
    this._otherPetsInfo = this._otherPetsInfo.filter(({ baseInfo }) => !own.has(baseInfo.playerId));
    this._updateModelShow(this._otherPetsInfo);
  }

  _updateModelShow(pets: readonly PublicPetInfo_PlayerInfo_S2C[] | null): void {
    this._posPetInfo.clear();
    for (const model of this.modelList) model.active = false;
    if (!pets) return;
    const { playerId } = this.params;
    const scenes = FriendPetModule.Ins;
    if (pets.some((pet) => scenes.getPetWorkIndex(playerId, pet) === undefined)) {
      scenes.clearEffect(playerId);
      for (const pet of pets) scenes.checkAddEffect(playerId, pet);
    }
    for (const pet of pets) {
      const place = scenes.getPetWorkIndex(playerId, pet) ?? -1;
      const model = this.modelList[place];
      if (!model) continue;
      this._posPetInfo.set(place, pet.baseInfo);
      model.active = true;
      model.find('lb_model_name')!.getComponent(GameLabel)!.string = pet.baseInfo.name;
    }
  }

  _onModelClick(place: number): void {
    const playerId = this._posPetInfo.get(place)?.playerId;
    if (!playerId) return;
    if (this.isOwnHome) openView('OtherPlayerInfoPanel', UILayerType.View, { playerId, blockArrest: false });
    else if (playerId === this.ownId) PopMgr.Ins.show(i18n('不能抓捕自己'));
    else openView('FriendPetChallengePanel', UILayerType.View, { playerId });
  }

  // --- the master on the wall

  _updateMasterInfo(): void {
    this.#showMaster(FriendPetModule.Ins.master?.baseInfo);
    this.pet_rp.active = FriendPetModule.Ins.master !== null && FriendPetModule.Ins.isCanArrest();
  }

  #showOtherMaster(info: MasterInfo_PlayerInfo_S2C): void {
    this._otherMasterInfo = info;
    this.pet_rp.active = false;
    this.#showMaster(this.#otherMaster);
  }

  get #otherMaster(): BaseInfo_GameDef_S2C | undefined {
    return this._otherMasterInfo?.identity === Identity.Pet ? this._otherMasterInfo.publicPlayer?.baseInfo : undefined;
  }

  #showMaster(master?: BaseInfo_GameDef_S2C): void {
    calm(this.master_playerHead_mask.node);
    this.master_pid_lb.string = master ? i18n`ID:${master.playerId}` : '';
    this.master_pid_lb.node.parent!.active = master !== undefined;
    if (!master) {
      this.img_avatar.source = SILHOUETTE;
      return wobble(this.master_playerHead_mask.node, 2);
    }
    const avatar = master.avatar || ConstLO.json<string[]>('DefaultAvatar')![0]!;
    this.img_avatar.source = avatar.startsWith('https://') ? avatar : ResPathUtils.getShuzhiPath(avatar);
  }

  #openPets(): void {
    const { isOwnHome: isOwn, params: { playerId } } = this;
    const baseInfo = isOwn ? FriendPetModule.Ins.master?.baseInfo : this.#otherMaster;
    const petInfos = isOwn ? FriendPetModule.Ins.petInfos : this._otherPetsInfo;
    openView('FriendPetMainPanel', UILayerType.View, { playerId, master: { baseInfo }, petInfos, isOwn });
  }

  // --- letters

  _updateNewMailState(): void {
    calm(this.mail_tip_img);
    this.mail_tip_img.active = this.isOwnHome && (FriendPetModule.Ins.isHaveNewMail() || FriendModule.Ins.isHaveNewRecord());
    if (this.mail_tip_img.active) wobble(this.mail_tip_img, 5);
  }

  /** Before there are pets, all news is of dishes. */
  #openLetters(): void {
    if (!this.isOwnHome) PopMgr.Ins.show(i18n('无法查看他人的信件'));
    else openView('FriendPetMailMainPanel', UILayerType.View, { task_view: this.hasPets ? News.PetMail : News.CanRecord });
  }

  // --- from home to home

  protected updateArrows(): void {
    this.left_btn.node.active = this.right_btn.node.active = false;
    const { playerId, selectListType } = this.params;
    if (this.isOwnHome || selectListType === undefined) return;
    if (selectListType === Walk.Homeland) {
      if (FriendModule.Ins.getCanByPlayerId(playerId)) this.#showArrows(this._getAdjacentFriendCanInfo());
      return;
    }
    this._getAdjacentRankInfo((neighbours) => {
      if (!neighbours.left && !neighbours.right) return;
      FriendModule.Ins.getOtherCanInfo(playerId, 10, (home) => void (home && this.params.playerId === playerId && this.#showArrows(neighbours)));
    });
  }

  #showArrows({ left, right }: Neighbours): void {
    this.left_btn.node.active = left !== undefined;
    this.right_btn.node.active = right !== undefined;
  }

  _getAdjacentFriendCanInfo(): Neighbours {
    const homes = FriendModule.Ins.canList.filter(({ playerId }) => playerId !== this.ownId);
    return beside(this.params.playerId, homes.map(({ playerId }) => ({ playerId, riskLayer: FriendModule.Ins.getFriend(playerId)?.baseInfo.riskLayer })));
  }

  _getAdjacentRankInfo(done: (neighbours: Neighbours) => void): void {
    const { RankingTypeFightCap } = RankingType_Ranking_Enum;
    RankModule.Ins.getRankList(RankingTypeFightCap, RankingSubType_Ranking_Enum.Zero, FRESH, (list) => {
      const doors = [...(list?.ranks ?? [])].flatMap((
        { playerBaseInfo },
      ): Door[] => (playerBaseInfo && playerBaseInfo.playerId !== this.ownId ? [playerBaseInfo] : []));
      done(beside(this.params.playerId, doors));
    });
  }

  _goAdjacentHandler(way: OpenWay.L2R | OpenWay.R2L): void {
    const go = ({ left, right }: Neighbours): void => {
      const next = way === OpenWay.L2R ? left : right;
      if (next) this.visit(next, way);
    };
    if (this.params.selectListType === Walk.Homeland) go(this._getAdjacentFriendCanInfo());
    else if (this.params.selectListType === Walk.Rank) this._getAdjacentRankInfo(go);
  }

  protected visit(playerId: number, openWay: OpenWay): void {
    openView('FriendHomelandMainView', UILayerType.View, { playerId, openWay, selectListType: this.params.selectListType });
  }
}

/** The nearest doors to both sides that are open. */
function beside(playerId: number, doors: readonly Door[]): Neighbours {
  const place = doors.findIndex((door) => door.playerId === playerId);
  if (place < 0) return {};
  const isOpen = ({ riskLayer }: Door): boolean => hasHome(riskLayer);
  return { left: doors.slice(0, place).findLast(isOpen)?.playerId, right: doors.slice(place + 1).find(isOpen)?.playerId };
}
