import { TimeMgr } from '#client/extension/time/TimeMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const { Summoner_Upgrade_And_Upsection: Growth, Summoner_Destiny_Active: Destiny, HeroMenu } = NoticeType;

/** The red points of the summoner. Whatever changes in a frame is looked at once, in the next one. */
export class SummonerNotices {
  #isDue = false;

  start(): void {
    NoticeMgr.Ins.registerCB(Growth, () => SummonerModule.Ins.checkCanUpLevelOrUpSection(), this, Module.Summoner);
    NoticeMgr.Ins.registerCB(Destiny, () => SummonerModule.Ins.checkDestinyActive(), this, Module.SummonerDestiny);
    NoticeMgr.Ins.setChildType(HeroMenu, [Growth, Destiny]);
    SummonerModule.Ins.addListener(SummonerModuleEventType.SummonerInfoUpdate, this.#changed, this);
    BagModule.Ins.addListener(BagModuleEventType.Update, this.#changed, this);
  }

  stop(): void {
    for (const id of [Growth, Destiny]) NoticeMgr.Ins.removeCB(id);
    SummonerModule.Ins.removeListener(SummonerModuleEventType.SummonerInfoUpdate, this.#changed, this);
    BagModule.Ins.removeListener(BagModuleEventType.Update, this.#changed, this);
  }

  #changed(): void {
    if (this.#isDue) return;
    this.#isDue = true;
    TimeMgr.Ins.callFew(() => {
      this.#isDue = false;
      for (const id of [Growth, Destiny]) NoticeMgr.Ins.updateNotice(id);
    }, this);
  }
}
