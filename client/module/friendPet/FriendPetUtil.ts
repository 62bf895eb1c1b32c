import { FriendPetMailLO } from '#client/config/lo/FriendPetMailLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RecordWatchIdentity as Reader } from '#client/module/friendPet/FriendPetEnum';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { PetMail_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetMailType_Friend_Enum as Letter } from '#client/proxy/proto/FriendProto';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { escapeMarkup } from '#engine/text/markup';

type Mail = PetMail_FriendPet_S2C;

/** What the screens of pets know about players and letters. */
@RefClass
export class FriendPetUtil {
  /** Whether a player has got as far as pets. */
  static isFriendPetOpen({ baseInfo }: { baseInfo?: { riskLayer?: number } | null }): boolean {
    const sectionId = baseInfo?.riskLayer ?? 0;
    return sectionId > 0 && UnlockMgr.Ins.checkPass(Module.FriendPet, false, { sectionId }).allow;
  }

  static getMailIdentity({ pet, master, otherMaster }: Mail): Reader {
    const own = PlayerModule.Ins.playerInfo?.playerId;
    if (pet.playerId === own) return Reader.Pet;
    if (master.playerId === own) return Reader.Master;
    return otherMaster?.playerId === own ? Reader.OtherMaster : Reader.None;
  }

  static getMailTxt(type: Letter, result: Result | 0, reader: Reader): { title: string; desc: string } | null {
    const won = (result || Result.EBattleResultWin) === Result.EBattleResultWin;
    const row = FriendPetMailLO.store.getValues().find((each) => each.type === type && (each.result === Result.EBattleResultWin) === won);
    const desc = row && { [Reader.None]: '', [Reader.Pet]: row.desc1, [Reader.Master]: row.desc2, [Reader.OtherMaster]: row.desc3 }[reader];
    return row && desc ? { title: row.title, desc } : null;
  }

  /** The names stand out. */
  static decorateTips(text: string, _type: number, pet = '', master = '', other = '', highlight = '76de79', base = 'ffffff'): string {
    const named = (name: string): string => `<color=#${highlight}>${escapeMarkup(name)}</color>`;
    return `<color=#${base}>${text.replaceAll('{pet}', named(pet)).replaceAll('{master}', named(master)).replaceAll('{other}', named(other))}</color>`;
  }

  static getMailSurplusTimeTxt({ expireTime = 0 }: { expireTime?: number }): string {
    const left = Math.max(expireTime - serverTime(), 0);
    return i18n`${TimerManager.Ins.getFormatBySecond2(left)}后过期`;
  }

  /** Against whom the player stands in a letter. */
  static getMailShowPlayerType(mail: Mail): Reader {
    const reader = FriendPetUtil.getMailIdentity(mail);
    if (reader !== Reader.Master) return Reader.Master;
    return mail.otherMaster?.playerId ? Reader.OtherMaster : Reader.Pet;
  }

  static getMailShowPlayerInfo(mail: Mail, type: Reader): { info: BaseInfo_GameDef_S2C | null } {
    const info = { [Reader.None]: null, [Reader.Pet]: mail.pet, [Reader.Master]: mail.master, [Reader.OtherMaster]: mail.otherMaster ?? null }[type];
    return { info: info?.playerId ? info : null };
  }
}
