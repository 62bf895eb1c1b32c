import { PlayerModuleEventType as Event } from '#client/core/constant/moduleEvents';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { findClass, named, RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { whyClosed } from '#client/module/common/whyClosed';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { PlayerCard } from '#client/module/player/views/PlayerCard';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { MasterInfo_PlayerInfo_S2C, PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** `blockArrest`, `blockVisit`: met where players can't be caught, or visited. */
export type OtherPlayer = { playerId?: number; blockArrest?: boolean; blockVisit?: boolean };

/** Seconds for which a card is taken for new. */
const FRESH = 30;

/** The card of another player, and what one can do with him. */
@RefClass
export class OtherPlayerInfoPanel extends PlayerCard {
  override skinName = 'player/prefabs/view/otherPlayerInfoPanel';
  @child(CommonButtonComponent) accessor btn_chat!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_fight!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_friend!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_black!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_go_home!: CommonButtonComponent;
  blockArrest?: boolean;
  blockVisit?: boolean;
  baseData: PublicPlayerInfo_PlayerInfo_S2C | null = null;
  private _canArrest = false;

  override init(): void {
    super.init();
    this.formation.onChoose = (hero) => openView('CommonHeroInfoDetailView', UILayerType.View, { hero, playerId: this.playerId });
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_chat, this.onBtnChatTap);
    needs.tap(this.btn_fight, () => named('FriendModule')?.spar(this.playerId));
    needs.tap(this.btn_friend, this.#endFriendship);
    needs.tap(this.btn_black, this.#block);
    needs.tap(this.btn_go_home, this.onBtnGoHomeTap);
    needs.tap(this.btn_conquer, this.onBtnConquerTap);
    needs.listen(PlayerModule.Ins, Event.onPublicPlayerInfoR, (_type: Event, [card]: PublicPlayerInfo_PlayerInfo_S2C[]) => this.#show(card!));
    needs.listen(PlayerModule.Ins, Event.onGetPublicPlayerMasterInfoR,
      (_type: Event, [master]: MasterInfo_PlayerInfo_S2C[]) => void (master!.playerId === this.playerId && this.updateMaster(master!)));
  }

  override updateView({ playerId = 0, blockArrest, blockVisit }: OtherPlayer): void {
    Object.assign(this, { playerId, blockArrest, blockVisit, baseData: null });
    this.updateMaster({ identity: 0 });
    this._updateBlack();
    this.btn_chat.node.active = isMailOpen() && UnlockMgr.Ins.checkPass(Module.ChatServer).allow;
    const friends = named('FriendModule');
    this.btn_fight.node.active = friends !== null;
    this.btn_friend.node.active = friends?.isFriend(playerId) === true;
    if (!playerId) return;
    const known = PlayerModule.Ins.getPublicPlayerData(playerId, 0, FRESH);
    if (known) this.#show(known);
    PlayerInfoProxy.Ins.GetPublicPlayerMasterRequest({ playerId });
  }

  _updateBlack(): void {
    const mails = named('MailModule');
    this.btn_black.node.active = isMailOpen() && mails !== null;
    this.btn_black.string = mails?.isInBlackList(this.playerId) ? i18n('解除') : i18n('拉黑');
  }

  onBtnChatTap(): void {
    const privateId = this.playerId;
    if (named('MailModule')?.isInBlackList(privateId)) return PopMgr.Ins.show(i18n('对方在你的黑名单中'));
    if (!privateId) return;
    const talk = (): void => void openView('ChatPmView', UILayerType.View, { privateId });
    named('ChatProxy')?.AddChatListRequest({ tPlayerId: privateId }, [talk]);
    this.close();
  }

  onBtnConquerTap(): void {
    const reason = this.#whyNoArrest();
    if (reason) return PopMgr.Ins.show(reason);
    const { playerId } = this;
    if (named('FriendPetModule')?.master?.baseInfo.playerId === playerId) openView('FriendPetRebalPanel');
    else openView('FriendPetChallengePanel', UILayerType.View, { playerId });
    this.close();
  }

  #whyNoArrest(): string {
    if (this.blockArrest) return i18n('排位赛内无法抓捕萌宠');
    return this._canArrest ? whyClosed(Module.FriendPet, 'FriendPetChallengePanel') : i18n('对方尚未解锁萌宠功能');
  }

  onBtnGoHomeTap(): void {
    const { playerId } = this;
    if (!playerId) return;
    const reason = this.#whyNoVisit();
    if (reason) return PopMgr.Ins.show(reason);
    UIMgr.Ins.closeByLayerType(UILayerType.View);
    openView('FriendHomelandMainView', UILayerType.View, { playerId, openWay: 0 });
  }

  #whyNoVisit(): string {
    if (this.blockVisit) return i18n('排位赛内无法拜访他人家园');
    const sectionId = this.baseData?.baseInfo.riskLayer ?? 0;
    const hasHome = findClass('FriendHomelandMainView') && UnlockMgr.Ins.checkPass(Module.FriendHome, false, { sectionId }).allow;
    if (!hasHome) return i18n('对方尚未解锁家园，无法进入');
    return UnlockMgr.Ins.checkPass(Module.FriendHome).allow ? '' : i18n('尚未解锁家园，无法拜访');
  }

  #show(card: PublicPlayerInfo_PlayerInfo_S2C): void {
    const { baseInfo, guildName, heroList } = card;
    if (baseInfo.playerId !== this.playerId) return;
    this.baseData = card;
    UIUtils.setGrey(this.btn_go_home.node, this.#whyNoVisit() !== '');
    const pets = findClass('FriendPetUtil') as { isFriendPetOpen(player: object): boolean } | null;
    this._canArrest = pets?.isFriendPetOpen({ baseInfo, heroList }) === true;
    UIUtils.setGrey(this.btn_conquer.node, this.#whyNoArrest() !== '');
    const { riskLayer, serverId } = baseInfo;
    this.showPerson(baseInfo, { guildName, section: riskLayer, server: i18n`${serverId}服`, heroes: heroList });
  }

  #endFriendship(): void {
    const friendId = this.playerId;
    CommonModule.Ins.showCommonTip({
      commonTips: i18n('确定要删除这位好友吗？'),
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && named('FriendProxy')?.DelFriendRequest({ friendId }, [{ friendId }])),
    });
  }

  #block(): void {
    const { playerId } = this;
    const isBlocked = named('MailModule')!.isInBlackList(playerId);
    const done = [(): void => this._updateBlack()];
    if (isBlocked) named('MailProxy')?.TickOutMailBlackListRequest({ playerId }, done);
    else named('MailProxy')?.JoinMailBlackListRequest({ playerId }, done);
  }
}

const isMailOpen = (): boolean => UnlockMgr.Ins.checkPass(Module.PersonalMail).allow;
