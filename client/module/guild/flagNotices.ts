import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { GuildModule } from '#client/module/guild/GuildModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** The parts of flags that this device has shown to the player. */
const SEEN = 'guild/flags';
/** What he may choose from on each tab. */
const OFFERED: Record<number, () => string[]> = {
  [NoticeType.GuildIconCreationTab]: () => GuildIconLO.store.getValues().map(({ icon }) => icon),
  [NoticeType.GuildAvatarCreationTab]: () =>
    GuildAvatarLO.store.getValues().filter((sign) => GuildModule.Ins.checkGuildAvatarUnlock(sign).isUnlock).map(({ avatar }) => avatar),
};
const seen = (): string[] => UserCacheMgr.Ins.getData<string[]>(SEEN) ?? [];

const FLAG_NOTICES = Object.keys(OFFERED).map(Number);

/** A tab calls until he has looked at all that he may choose there. */
export function watchFlags(): void {
  for (const notice of FLAG_NOTICES) {
    NoticeMgr.Ins.registerCB(notice, () => OFFERED[notice]!().some((part) => !seen().includes(part)), GuildModule.Ins, Module.Guild);
  }
}

export function flagsSeen(notice: number): void {
  UserCacheMgr.Ins.saveData(SEEN, [...new Set([...seen(), ...OFFERED[notice]!()])]);
  NoticeMgr.Ins.updateNotice(notice);
}
