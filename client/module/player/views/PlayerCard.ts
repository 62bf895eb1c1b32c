import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { whyClosed } from '#client/module/common/whyClosed';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { TeamPhotoComponent, type Photographed } from '#client/module/player/items/TeamPhotoComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendPetIdentity_Friend_Enum as Identity } from '#client/proxy/proto/FriendProto';
import type { MasterInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

type Person = { playerId: number; name: string; avatar: string; level: number; fightCap: number };
type Standing = { guildName: string; section: number; server: string; heroes: Iterable<Photographed> };

/** What the own card and those of others have in common. */
export abstract class PlayerCard extends BasePanel {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_fightCap!: GameLabel;
  @child(GameLabel) accessor lb_guildName!: GameLabel;
  @child(GameLabel) accessor lb_riskPass!: GameLabel;
  @child(GameLabel) accessor lb_id!: GameLabel;
  @child(GameLabel) accessor lb_server!: GameLabel;
  @child(TeamPhotoComponent) accessor formation!: TeamPhotoComponent;
  @child(Node) accessor gp_collar!: Node;
  @child(Node) accessor gp_master!: Node;
  @child(GameLabel) accessor lb_noMaster!: GameLabel;
  @child(GameLabel) accessor lb_masterName!: GameLabel;
  @child(PlayerHeadDataComponent) accessor playerHead_master!: PlayerHeadDataComponent;
  @child(GameSprite) accessor img_devoteIcon!: GameSprite;
  @child(GameLabel) accessor lb_devote!: GameLabel;
  @child(CommonButtonComponent) accessor btn_conquer!: CommonButtonComponent;
  /** Whose card it is. */
  protected playerId = 0;

  /** The head on a card leads nowhere: its card is open. */
  override init(): void {
    this.playerHead.clickHead = false;
    const reward = named('FriendPetModule')?.workReward;
    if (reward) this.img_devoteIcon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(reward[0], reward[1])?.icon ?? '';
  }

  protected showPerson(person: Person, { guildName, section, server, heroes }: Standing): void {
    this.playerHead.data = { baseInfo: person };
    this.lb_name.string = person.name;
    this.lb_fightCap.string = NumberFormatUtils.formatNumStyle1(person.fightCap);
    this.lb_guildName.string = guildName || i18n('未加入联盟');
    this.lb_riskPass.string = i18n`${section}关`;
    this.lb_id.string = String(person.playerId);
    this.lb_server.string = server;
    this.formation.data = [...heroes];
  }

  /** Whose pet the player is. His own card is silent about it until he can have pets himself. */
  updateMaster(master: Partial<MasterInfo_PlayerInfo_S2C> | null): void {
    if (!master) return;
    const isPet = master.identity === Identity.Pet;
    const ownId = PlayerModule.Ins.playerInfo?.playerId;
    const isOwn = this.playerId === ownId;
    const isOwnPet = isPet && master.publicPlayer!.baseInfo.playerId === ownId;
    this.gp_collar.active = isPet || !isOwn || !whyClosed(Module.FriendPet, 'FriendPetRebalPanel');
    this.lb_noMaster.node.active = !isPet;
    this.gp_master.active = isPet;
    this.gp_collar.height = isPet ? 148 : 92;
    this.btn_conquer.node.active = isPet ? !isOwnPet : !isOwn;
    this.btn_conquer.spriteBg!.source = `friend/new_ui/jy_btn_${isPet ? 'fanpan' : 'zhuabu'}`;
    this.btn_conquer.string = isPet ? (isOwn ? i18n('反叛') : i18n('抢夺')) : i18n('抓捕');
    if (!isPet) return;
    const { baseInfo } = master.publicPlayer!;
    this.lb_masterName.string = baseInfo.name;
    this.playerHead_master.data = { baseInfo };
    this.lb_devote.string = NumberFormatUtils.formatNumStyle1([...(master.gives ?? [])][0]?.num ?? 0);
  }
}
