import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import type { Needs } from '#client/extension/ui/Needs';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';

/** Under this key the player's device keeps which heads of heroes he has looked at. */
export const HERO_AVATARS_SEEN = 'PlayerAvatarHeroHash';

/** There is a head more to choose from than last time. */
const hasNewHeads = (): boolean =>
  HeroModule.Ins.getHeroInfoRequestDone && HeroModule.Ins.curAvatarHash !== (UserCacheMgr.Ins.getData<number>(HERO_AVATARS_SEEN) ?? 0);

const update = (): void => NoticeMgr.Ins.updateNotice(NoticeType.PLAYER_AVATAR_HERO);

/** The red point on the way to the heads. */
export const avatarNotice = {
  start(needs: Needs): void {
    NoticeMgr.Ins.registerCB(NoticeType.PLAYER_AVATAR_HERO, hasNewHeads, this);
    NoticeMgr.Ins.setChildType(NoticeType.PLAYER_AVATAR, [
      NoticeType.PLAYER_AVATAR_HERO,
      NoticeType.PLAYER_AVATAR_HEROSKIN,
      NoticeType.PLAYER_AVATAR_SUMMONERSKIN,
    ]);
    NoticeMgr.Ins.setChildType(NoticeType.HANGUP_PLAYER, NoticeType.PLAYER_AVATAR);
    needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, update);
  },
};
