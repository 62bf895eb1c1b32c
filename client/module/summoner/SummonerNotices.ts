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

  start(): void {
    NoticeMgr.Ins.registerCB(Growth, () => SummonerModule.Ins.checkCanUpLevelOrUpSection(), this, Module.Summoner);
    NoticeMgr.Ins.registerCB(Destiny, () => SummonerModule.Ins.checkDestinyActive(), this, Module.SummonerDestiny);
    NoticeMgr.Ins.setChildType(HeroMenu, [Growth, Destiny]);
    SummonerModule.Ins.addListener(SummonerModuleEventType.SummonerInfoUpdate, this.#due.changed, this.#due);
    BagModule.Ins.addListener(BagModuleEventType.Update, this.#due.changed, this.#due);
  }

  stop(): void {
    for (const id of [Growth, Destiny]) NoticeMgr.Ins.removeCB(id);
    SummonerModule.Ins.removeListener(SummonerModuleEventType.SummonerInfoUpdate, this.#due.changed, this.#due);
    BagModule.Ins.removeListener(BagModuleEventType.Update, this.#due.changed, this.#due);
  }
}
