import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { GameMgr } from '#client/core/manager/GameMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { recallBattle } from '#client/module/battle/pastBattles';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { FrientPetMailViewType as Kind, RecordWatchIdentity as Reader } from '#client/module/friendPet/FriendPetEnum';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { FriendPetModuleEventType as Event } from '#client/module/friendPet/FriendPetModuleEventType';
import { FriendPetProxy } from '#client/module/friendPet/FriendPetProxy';
import { FriendPetUtil } from '#client/module/friendPet/FriendPetUtil';
import { expiryOf } from '#client/module/friendPet/items/FriendPetMailMainPanelItem';
import { showPlayer } from '#client/module/friendPet/showPlayer';
import { askToDeleteRecords } from '#client/module/friendPet/views/FriendPetMailMainPanel';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { TeamPhotoComponent } from '#client/module/player/items/TeamPhotoComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { PetMail_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetMailStatus_Friend_Enum as Status, FriendPetMailType_Friend_Enum as Letter, type CanRecord_Friend_S2C } from '#client/proxy/proto/FriendProto';
import type { BaseInfo_GameDef_S2C, Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { escapeMarkup } from '#engine/text/markup';

const [NAME, DISH] = ['#FF6E6E', '#F686ED'];

/** A story in full: who stood against the player, and the fight to see again. */
@RefClass
export class FriendPetMailDetailPanel extends BasePanel {
  override skinName = 'friendPet/prefabs/friendPetMailDetailPanel';
  @child(CommonButtonComponent) accessor _btn_del!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor _btn_watch!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor readBtn!: CommonButtonComponent;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameLabel) accessor _lb_date!: GameLabel;
  @child(GameRichText) accessor _rt_content!: GameRichText;
  @child(PlayerHeadDataComponent) accessor _playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor _playerName!: GameLabel;
  @child(GameLabel) accessor _playerFightCap!: GameLabel;
  @child(TeamPhotoComponent) accessor formation!: TeamPhotoComponent;
  #uuid = '';
  #kind = Kind.None;
  #opponentId = 0;

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this._btn_del, this.#delete);
    needs.tap(this._btn_watch, this.#watch);
    needs.tap(this.readBtn, () => showPlayer(this.#mail?.master.playerId));
    needs.listen(FriendPetModule.Ins, Event.DelPetMailRResponse, () => this.close());
    needs.listen(FriendPetModule.Ins, Event.PetMailListUpdate, () => void (this.#mail && this.#showMail(this.#mail)));
    needs.listen(FriendModule.Ins, FriendEventType.CAN_RECORD_UPDATE, () => void (this.#record && this.#showRecord(this.#record)));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, (_type, [card]) => this.#arrived(card as PublicPlayerInfo_PlayerInfo_S2C));
  }

  override updateView({ uuid, type }: { uuid: string; type: Kind }): void {
    [this.#uuid, this.#kind] = [uuid, type];
    for (const label of [this._lb_title, this._lb_time, this._lb_date, this._playerName, this._playerFightCap]) label.string = '';
    this._rt_content.string = '';
    this.formation.data = [];
    for (const { node } of [this._btn_del, this._btn_watch, this.readBtn]) node.active = false;
    const mail = this.#mail;
    const record = this.#record;
    if (mail) {
      const isVague = FriendPetUtil.getMailShowPlayerInfo(mail, FriendPetUtil.getMailShowPlayerType(mail)).info === null;
      if (mail.status === Status.Unread || isVague) FriendPetProxy.Ins.ReadPetMailRequest({ uuid });
      this.#showMail(mail);
    } else if (record) {
      if (record.isRead) this.#showRecord(record);
      else FriendProxy.Ins.ReadCanRecordRequest({ uuid });
    }
  }

  override onClose(): void {
    this.#uuid = '';
  }

  get #mail(): PetMail_FriendPet_S2C | null {
    return this.#kind === Kind.PetMail ? FriendPetModule.Ins.mailDic.getValue(this.#uuid) ?? null : null;
  }

  get #record(): CanRecord_Friend_S2C | null {
    return this.#kind === Kind.CanRecord ? FriendModule.Ins.getRecordInfoByUuid(this.#uuid) : null;
  }

  #head(title: string, expireTime: number, at: number): void {
    this._lb_title.string = title;
    this._lb_time.string = FriendPetUtil.getMailSurplusTimeTxt({ expireTime });
    this._lb_date.string = new Date(GameMgr.Ins.changeLocalTime(at) * 1000).toLocaleDateString();
  }

  #showMail(mail: PetMail_FriendPet_S2C): void {
    const reader = FriendPetUtil.getMailIdentity(mail);
    const { title, desc } = FriendPetUtil.getMailTxt(mail.type, mail.result, reader) ?? { title: i18n('未知标题'), desc: '' };
    this.#head(title, mail.expireTime, mail.sendTime);
    const { pet, master, otherMaster } = mail;
    this._rt_content.string = `    ${FriendPetUtil.decorateTips(desc, 0, pet.name, master.name, otherMaster?.name, '76de79', 'ffffff')}`;
    this.readBtn.node.active = mail.type === Letter.Disturb && reader === Reader.Pet;
    this._btn_del.node.active = true;
    this._btn_watch.node.active = mail.battleUuid !== '';
    const { info } = FriendPetUtil.getMailShowPlayerInfo(mail, FriendPetUtil.getMailShowPlayerType(mail));
    if (!info || info.playerId === this.#opponentId) return;
    this.#opponentId = info.playerId;
    this._updatePlayerInfo({ baseInfo: info, heroList: [] });
    const known = PlayerModule.Ins.getPublicPlayerData(info.playerId, Module.FriendPet, 180);
    if (known) this.#arrived(known);
  }

  #arrived(card: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (this.#mail && card.baseInfo.playerId === this.#opponentId) this._updatePlayerInfo(card);
  }

  #showRecord(record: CanRecord_Friend_S2C): void {
    const { cBaseInfo, bBaseInfo, level, result, lTeam, rTeam, dt, battleUuid } = record;
    const own = PlayerModule.Ins.playerInfo?.playerId;
    const nameOf = ({ playerId, name }: BaseInfo_GameDef_S2C): string => `<color=${NAME}>${playerId === own ? i18n('你') : escapeMarkup(name)}</color>`;
    const dish = `<color=${DISH}>${FriendCansLO.get(level)?.name ?? ''}</color>`;
    const [attacker, attacked] = [nameOf(cBaseInfo), nameOf(bBaseInfo)];
    const isOwn = cBaseInfo.playerId === own;
    this.#head(i18n('料理争夺信息'), expiryOf(record), dt);
    this._rt_content.string = `    ${
      result !== Result.EBattleResultWin
        ? i18n`${attacker}尝试抢夺${attacked}的${dish}，但是失败了。`
        : isOwn
        ? i18n`${attacker}成功抢夺${attacked}的${dish}！`
        : i18n`${attacker}成功抢夺${attacked}的${dish}，赶紧复仇吧！`
    }`;
    this._btn_del.node.active = true;
    this._btn_watch.node.active = Boolean(battleUuid);
    if (isOwn) this._updatePlayerInfo({ baseInfo: bBaseInfo, heroList: rTeam.team });
    else this._updatePlayerInfo({ baseInfo: cBaseInfo, heroList: lTeam.team });
  }

  _updatePlayerInfo({ baseInfo, heroList }: { baseInfo: BaseInfo_GameDef_S2C; heroList: Iterable<Hero_GameDef_S2C> }): void {
    this._playerHead.data = { baseInfo };
    this._playerName.string = baseInfo.name;
    this._playerFightCap.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap ?? 0)}`;
    this.formation.data = [...heroList];
  }

  #delete(): void {
    if (this.#kind === Kind.PetMail) FriendPetProxy.Ins.DelPetMailRequest({ uuid: this.#uuid });
    else askToDeleteRecords(() => this.close());
  }

  #watch(): void {
    const uuid = this.#mail?.battleUuid || this.#record?.battleUuid;
    if (uuid) recallBattle(uuid, EBattleType_Battle_Enum.EBattleTypeFriend);
  }
}
