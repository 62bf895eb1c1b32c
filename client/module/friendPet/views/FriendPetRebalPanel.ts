import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FriendModule } from '#client/module/friend/FriendModule';
import { friendFigure } from '#client/module/friend/window/friendFigure';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType } from '#client/module/friendPet/FriendPetModuleEventType';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { showTeam } from '#client/module/friendPet/views/OpponentTeam';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

/** The scissors lie on the leash. */
@RefClass
export class FriendPetRebalPanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetRebalPanel';
  @child(RoleSpine) accessor masterFigure!: RoleSpine;
  @child(RoleSpine) accessor ownFigure!: RoleSpine;
  @child(GameLabel) accessor masterName!: GameLabel;
  @child(GameLabel) accessor masterFight!: GameLabel;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(Node) accessor heroList!: Node;
  @child(ColorCostBtnComponent) accessor challengeBtn!: ColorCostBtnComponent;

  override init(): void {
    this.challengeBtn.notEnoughColor = '#ffffff';
    this.challengeBtn.cost = { ...FriendPetModule.Ins.powerItem, num: FriendPetModule.Ins.arrestPowerCost };
  }

  override addEvents(): void {
    this.needs.tap(this.challengeBtn, this._onChallengeBtnClick);
    this.needs.listen(FriendPetModule.Ins, FriendPetModuleEventType.MasterUpdate, () => this.updateView());
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, (_type, [card]) => this.#arrived(card as PublicPlayerInfo_PlayerInfo_S2C));
  }

  override updateView(): void {
    const { master } = FriendPetModule.Ins;
    this.ownFigure.source = friendFigure(PlayerModule.Ins.playerInfo!);
    this.masterFigure.node.active = master !== null;
    this.masterName.string = master?.baseInfo.name ?? '';
    this.masterFight.string = master ? i18n`战力:${NumberFormatUtils.formatNumStyle1(master.baseInfo.fightCap)}` : '';
    this.lb_tips.string = master ? i18n('打赢主人，就能剪断绳子，把没交的工钱带回家') : i18n('您没有主人，自由自在');
    showTeam(this.heroList, []);
    if (!master) return;
    this.masterFigure.source = friendFigure(master.baseInfo);
    const known = PlayerModule.Ins.getPublicPlayerData(master.baseInfo.playerId, Module.FriendPet, 5);
    if (known) this.#arrived(known);
  }

  #arrived({ baseInfo, heroList }: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (baseInfo.playerId === FriendPetModule.Ins.master?.baseInfo.playerId) showTeam(this.heroList, heroList);
  }

  _onChallengeBtnClick(): void {
    if (!FriendModule.Ins.isPowerEnough(FriendPetModule.Ins.arrestPowerCost) || !FriendPetModule.Ins.master) return;
    FriendPetProxy.Ins.RebelRequest();
    this.close();
  }
}
