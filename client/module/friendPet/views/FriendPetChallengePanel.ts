import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { showTeam } from '#client/module/friendPet/views/OpponentTeam';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendPetIdentity_Friend_Enum as Identity } from '#client/proxy/proto/FriendProto';
import type { MasterInfo_PlayerInfo_S2C, PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

const UNKNOWN = -1;
const FIGHT = 'Ps:你将与TA进行战斗，战斗胜利TA将成为你的萌宠';
const TEXTS: Record<Identity | typeof UNKNOWN, readonly [tip: string, action: string]> = {
  [UNKNOWN]: ['', ''],
  [Identity.Pet]: ['Ps:TA是萌宠，你将与TA的主人进行争夺战斗！', '立即抓捕'],
  [Identity.Master]: [FIGHT, '立即强夺'],
  [Identity.Tourist]: [FIGHT, '立即抓捕'],
};

/** A poster of whom the player is after, and who will stand in his way. */
@RefClass
export class FriendPetChallengePanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetChallengePanel';
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor identityTips!: GameLabel;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor playerFightCap!: GameLabel;
  @child(GameLabel) accessor challengeTips!: GameLabel;
  @child(GameLabel) accessor lb_opponent!: GameLabel;
  @child(ColorCostBtnComponent) accessor challengeBtn!: ColorCostBtnComponent;
  @child(GameButton) accessor formationBtn!: GameButton;
  @child(Node) accessor heroList!: Node;
  #playerId = 0;
  #opponentId = 0;

  override init(): void {
    this.challengeBtn.notEnoughColor = '#ffffff';
    this.challengeBtn.cost = { ...FriendPetModule.Ins.powerItem, num: FriendPetModule.Ins.arrestPowerCost };
    this.challengeBtn.string = i18n('消耗体力');
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.challengeBtn, this._onChallengeBtnClick);
    needs.tap(this.formationBtn, () => openView('HeroFormationView', UILayerType.View, { moduleId: Module.FriendPet }));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, (_type, [card]) => this.#arrived(card as PublicPlayerInfo_PlayerInfo_S2C));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerMasterInfoR,
      (_type, [master]) => this.#identified(master as MasterInfo_PlayerInfo_S2C));
  }

  override updateView({ playerId }: { playerId: number }): void {
    this.#playerId = playerId;
    this.#opponentId = 0;
    this.playerName.string = this.playerFightCap.string = this.lb_opponent.string = '';
    this.#explain(UNKNOWN);
    showTeam(this.heroList, []);
    const known = PlayerModule.Ins.getPublicPlayerData(playerId, Module.FriendPet, 0);
    if (known) this.#arrived(known);
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId }, [playerId]);
  }

  #explain(identity: Identity | typeof UNKNOWN): void {
    const [tip, action] = TEXTS[identity];
    this.identityTips.string = tip && i18n(tip);
    this.challengeTips.string = action && i18n(action);
  }

  /** Whoever has a master is defended by him. */
  #identified({ playerId, identity, publicPlayer }: MasterInfo_PlayerInfo_S2C): void {
    if (playerId !== this.#playerId) return;
    this.#explain(identity);
    this.#opponentId = publicPlayer?.baseInfo.playerId ?? playerId;
    const known = PlayerModule.Ins.getPublicPlayerData(this.#opponentId, Module.FriendPet, 5);
    if (known) this.#arrived(known);
  }

  #arrived({ baseInfo, heroList }: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (baseInfo.playerId === this.#playerId) {
      this.playerHead.data = { baseInfo };
      this.playerName.string = baseInfo.name;
      this.playerFightCap.string = i18n`战力:${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
    }
    if (baseInfo.playerId !== this.#opponentId) return;
    this.lb_opponent.string = i18n`${baseInfo.name}的队伍`;
    showTeam(this.heroList, heroList);
  }

  _onChallengeBtnClick(): void {
    const pets = FriendPetModule.Ins;
    if (!FriendModule.Ins.isPowerEnough(pets.arrestPowerCost)) return;
    if (pets.petInfos.length >= pets.unlockPetSlotNum) return PopMgr.Ins.show(i18n('萌宠位置已满'));
    if (!pets.isCanArrest()) return PopMgr.Ins.show(i18n('体力不足'));
    const playerId = this.#playerId;
    this.close();
    FriendPetProxy.Ins.CatchPetRequest({ playerId }, [() => UIMgr.Ins.close('FriendPetArrestPanel'), playerId]);
  }
}
