import type { RewardTriple } from '#client/config/RewardList';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { isPayable } from '#client/module/hero/utils/nextSteps';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

type Skin = { code: number; costs: readonly RewardTriple[] };

const SEEN = 'SeenSkinOffers';
const seen = (): number[] => UserCacheMgr.Ins.getData<number[]>(SEEN) ?? [];

/** A skin that the player could buy and hasn't seen yet. Its price buys much else, too: who has left it calls for no second look. */
export const isSkinOffer = (module: Module, { code, costs }: Skin): boolean => !seen().includes(code) && isPayable(module, costs);

/** The player has stood before these. */
export function leaveSkins(module: Module, skins: readonly Skin[]): void {
  const left = skins.filter((skin) => isSkinOffer(module, skin)).map(({ code }) => code);
  if (!left.length) return;
  UserCacheMgr.Ins.saveData(SEEN, [...seen(), ...left]);
  NoticeMgr.Ins.updateNotice(NoticeType.Summoner_Skin);
  HeroModule.Ins.dispatchEvent(EHeroEventType.HeroListUpdate);
}
