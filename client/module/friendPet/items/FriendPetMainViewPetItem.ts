import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';

export type PetSlot = {
  index: number;
  /** Who lives there. */
  playerInfo: BaseInfo_GameDef_S2C | null;
  selected: boolean;
  unlock: boolean;
  /** The campaign section that opens it. */
  unlockId: number;
  noShowRed: boolean;
  onClick(slot: PetSlot): void;
};

const ART = 'friendPet/new_ui/kennel';

/** A kennel: lived in, empty with a bone as bait, or still boarded up. */
@RefClass
export class FriendPetMainViewPetItem extends BaseComponent<PetSlot> {
  @child(GameSprite) accessor hut!: GameSprite;
  @child(Node) accessor playerGroup!: Node;
  @child(PlayerHeadDataComponent) accessor playerHeadCompNode!: PlayerHeadDataComponent;
  @child(Node) accessor empty_img!: Node;
  @child(Node) accessor tipsImg!: Node;
  @child(Node) accessor identityImg!: Node;
  @child(GameLabel) accessor identity_lb!: GameLabel;
  @child(Node) accessor arrowImg!: Node;
  @child(GameLabel) accessor unlockTxt!: GameLabel;
  @child(Node) accessor redImg!: Node;
  @child(Node) accessor lock_img!: Node;

  override setData(slot: PetSlot): void {
    super.setData(slot);
    const { playerInfo, selected, unlock, unlockId, noShowRed } = slot;
    const isEmpty = unlock && !playerInfo;
    this.hut.source = `${ART}/hut${unlock ? (selected ? '_on' : '') : '_shut'}`;
    this.lock_img.active = this.unlockTxt.node.active = !unlock;
    this.unlockTxt.string = i18n`${unlockId}关解锁`;
    this.playerGroup.active = this.identityImg.active = playerInfo !== null;
    this.tipsImg.active = this.empty_img.active = isEmpty;
    this.arrowImg.active = selected;
    this.redImg.active = isEmpty && !noShowRed && FriendPetModule.Ins.isCanArrest();
    if (!playerInfo) return;
    this.playerHeadCompNode.data = { baseInfo: playerInfo };
    this.identity_lb.string = playerInfo.playerId === FriendPetModule.Ins.master?.baseInfo.playerId ? i18n('主人') : i18n('萌宠');
  }

  protected override onLoad(): void {
    this.playerHeadCompNode.clickHead = false;
    this.node.getComponent(GameButton)!.onTap(() => this._data?.onClick(this._data));
  }
}
