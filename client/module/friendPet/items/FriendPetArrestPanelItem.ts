import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { SelectPet_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetIdentity_Friend_Enum as Identity } from '#client/proxy/proto/FriendProto';

/** `isRival`: he has caught or robbed the player before. */
export type Prey = { pet: SelectPet_FriendPet_S2C; isRival: boolean };

const SIGNS: Record<Identity, [text: string, color: string]> = {
  [Identity.Tourist]: ['自由', 'green'],
  [Identity.Master]: ['主人', 'purple'],
  [Identity.Pet]: ['萌宠', 'brown'],
};
const [AWAY, HERE] = ['#A04A3C', '#256B1A'];

/** Somebody who could work for the player. */
@RefClass
export class FriendPetArrestPanelItem extends BaseComponent<Prey> {
  @child(PlayerHeadDataComponent) accessor playerHeadNode!: PlayerHeadDataComponent;
  @child(GameSprite) accessor playerIdentityImg!: GameSprite;
  @child(GameLabel) accessor identity_lb!: GameLabel;
  @child(CommonButtonComponent) accessor arrestBtn!: CommonButtonComponent;
  @child(GameLabel) accessor playerFightCap!: GameLabel;
  @child(GameLabel) accessor playerOnline!: GameLabel;
  @child(GameLabel) accessor playerHangup!: GameLabel;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor playerIdentityTips!: GameLabel;

  override setData(prey: Prey): void {
    super.setData(prey);
    const { pet: { baseInfo, identity, masterInfo }, isRival } = prey;
    const [text, color] = isRival ? ['仇人', 'red'] : SIGNS[identity as Identity];
    this.playerHeadNode.data = { baseInfo };
    this.playerIdentityImg.source = `resources/ui/kit/btn_small_${color}`;
    this.identity_lb.string = i18n(text!);
    this.playerName.string = baseInfo.name;
    this.playerFightCap.string = i18n`战力:${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
    this.playerHangup.string = i18n`关卡:${baseInfo.riskLayer}`;
    this.playerOnline.color = baseInfo.offlineTime ? AWAY : HERE;
    this.playerOnline.string = baseInfo.offlineTime ? TimerManager.Ins.getFormatBySecond2(serverTime() - baseInfo.offlineTime) : i18n('在线');
    this.playerIdentityTips.string = masterInfo ? i18n`在${masterInfo.name}家洗碗` : isRival ? i18n('他赢过您一次') : i18n('还没有主人');
  }

  protected override onLoad(): void {
    this.arrestBtn.onTap(() => openView('FriendPetChallengePanel', UILayerType.View, { playerId: this._data.pet.baseInfo.playerId }));
  }
}
