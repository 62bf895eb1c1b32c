import { ConstLO } from '#client/config/ConstLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { FrientPetMailViewType as Kind } from '#client/module/friendPet/FriendPetEnum';
import { FriendPetUtil } from '#client/module/friendPet/FriendPetUtil';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { PetMail_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetMailStatus_Friend_Enum as Status, type CanRecord_Friend_S2C } from '#client/proxy/proto/FriendProto';

/** Written whole: so the build finds them. */
const SIGNS = { fight: 'shuzhi/item_pot-of-food', read: 'shuzhi/item_open-mailbox-with-lowered-flag', unread: 'shuzhi/item_love-letter' };

export type PetLetter = { mail?: PetMail_FriendPet_S2C; canRecord?: CanRecord_Friend_S2C };

/** Until when a record of a fight for a dish can be read. */
export const expiryOf = ({ dt }: Pick<CanRecord_Friend_S2C, 'dt'>): number => (dt ? dt + (ConstLO.number('FriendCanRecordExpire') || 604800) : 0);

/** A note on the fridge: a story of pets, or of a dish. */
@RefClass
export class FriendPetMailMainPanelItem extends BaseComponent<PetLetter> {
  @child(GameLabel) accessor mailTitle!: GameLabel;
  @child(GameLabel) accessor mailState!: GameLabel;
  @child(GameLabel) accessor mailTime!: GameLabel;
  @child(GameLabel) accessor mailContent!: GameLabel;
  @child(GameSprite) accessor mailReadImg!: GameSprite;
  @child(GameSprite) accessor mailBgImg!: GameSprite;
  @child(GameButton) accessor mailButton!: GameButton;

  override setData(letter: PetLetter): void {
    super.setData(letter);
    const { title, text, isRead, at } = letter.mail ? storyOf(letter.mail) : fightOf(letter.canRecord!);
    this.mailTitle.string = title;
    this.mailContent.string = text;
    this.mailState.string = isRead ? '' : i18n('新');
    this.mailTime.string = i18n`${TimerManager.Ins.getFormatBySecond2(Math.max(serverTime() - at, 60))}前`;
    this.mailReadImg.source = letter.canRecord ? SIGNS.fight : isRead ? SIGNS.read : SIGNS.unread;
    this.mailBgImg.source = `mail/new_ui/renwu_img_list${isRead ? 1 : 2}`;
  }

  protected override onLoad(): void {
    this.mailButton.onTap(this._onClick, this);
  }

  _onClick(): void {
    const { mail, canRecord } = this._data;
    const now = serverTime();
    if (mail && (mail.expireTime ?? 0) <= now) return PopMgr.Ins.show(i18n('邮件已过期'));
    if (canRecord && expiryOf(canRecord) <= now) return PopMgr.Ins.show(i18n('记录已过期'));
    openView('FriendPetMailDetailPanel', UILayerType.View, { uuid: (mail ?? canRecord)!.uuid, type: mail ? Kind.PetMail : Kind.CanRecord });
  }
}

function storyOf(mail: PetMail_FriendPet_S2C) {
  const { title = i18n('未知标题'), desc = '' } = FriendPetUtil.getMailTxt(mail.type, mail.result, FriendPetUtil.getMailIdentity(mail)) ?? {};
  const names = { '{pet}': mail.pet.name, '{master}': mail.master.name, '{other}': mail.otherMaster?.name ?? '' };
  const text = Object.entries(names).reduce((told, [gap, name]) => told.replaceAll(gap, name), desc);
  return { title, text, isRead: mail.status !== Status.Unread, at: mail.sendTime };
}

function fightOf({ cBaseInfo, bBaseInfo, level, result, isRead, dt }: CanRecord_Friend_S2C) {
  const isAttacker = cBaseInfo.playerId === PlayerModule.Ins.playerInfo?.playerId;
  const dish = FriendCansLO.get(level)?.name ?? '';
  const won = result === Result.EBattleResultWin;
  const text = isAttacker ? i18n`你去抢${bBaseInfo.name}的${dish}` : i18n`${cBaseInfo.name}来抢你的${dish}`;
  return { title: won === isAttacker ? i18n('赢了') : i18n('输了'), text, isRead, at: dt };
}
