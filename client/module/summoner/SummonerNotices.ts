import type { Needs } from '#client/extension/ui/Needs';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const { Summoner_Upgrade_And_Upsection: Growth, Summoner_Destiny_Active: Destiny, HeroMenu } = NoticeType;

/** The red points of the summoner. */
export class SummonerNotices {
  readonly #due = new DueNotices([Growth, Destiny]);

  start(needs: Needs): void {
    NoticeMgr.Ins.registerCB(Growth, () => SummonerModule.Ins.checkCanUpLevelOrUpSection(), this, Module.Summoner);
    NoticeMgr.Ins.registerCB(Destiny, () => SummonerModule.Ins.checkDestinyActive(), this, Module.SummonerDestiny);
    NoticeMgr.Ins.setChildType(HeroMenu, [Growth, Destiny]);
    this.#due.follow(needs, SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate);
    this.#due.follow(needs, BagModule.Ins, BagModuleEventType.Update);
  }
}
