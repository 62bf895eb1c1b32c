import type { Needs } from '#client/extension/ui/Needs';
import { HandBookEventType } from '#client/module/handBook/HandBookEventType';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const CHAPTERS: readonly [notice: number, kind: Kind][] = [
  [NoticeType.handBookHero, Kind.EEntityTypeHero],
  [NoticeType.handBookArtifact, Kind.EEntityTypeHeroArtifact],
  [NoticeType.handBookMagic, Kind.EEntityTypeMagical],
  [NoticeType.handBookSkin_Hero, Kind.EEntityTypeDerma],
  [NoticeType.handBookSkin_Summoner, Kind.EEntityTypeSummonerDerma],
];
const ALL = [...CHAPTERS.map(([notice]) => notice), NoticeType.Handbook_Hero_Reward];

/** The red points of the hand book: points to collect, and a reward for them. */
export class HandBookNotices {
  readonly #due = new DueNotices(ALL);

  start(needs: Needs): void {
    for (const [notice, kind] of CHAPTERS) NoticeMgr.Ins.registerCB(notice, () => HandBookModule.Ins.isDue(kind), this, Module.Hero);
    NoticeMgr.Ins.registerCB(NoticeType.Handbook_Hero_Reward, () => HandBookModule.Ins.isRewardDue, this, Module.Hero);
    NoticeMgr.Ins.setChildType(NoticeType.handBookSkin, [NoticeType.handBookSkin_Hero, NoticeType.handBookSkin_Summoner]);
    NoticeMgr.Ins.setChildType(NoticeType.handBookEntryRedpoint, ALL);
    NoticeMgr.Ins.setChildType(NoticeType.HeroMenu, NoticeType.handBookEntryRedpoint);
    this.#due.follow(needs, HandBookModule.Ins, HandBookEventType.PagesUpdate, HandBookEventType.RewardTaken);
  }
}
