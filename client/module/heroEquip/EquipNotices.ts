import type { Needs } from '#client/extension/ui/Needs';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

const { Equip_Main, EquipmentMenu, FishTankEntrance } = NoticeType;

/** The red point of what the heroes of the main formation wear. */
export class EquipNotices {
  readonly #due = new DueNotices([Equip_Main]);

  start(needs: Needs): void {
    NoticeMgr.Ins.setChildType(EquipmentMenu, [Equip_Main, FishTankEntrance]);
    const isDue = (): boolean => HeroModule.Ins.uuidListOnPos.some((uuid) => HeroEquipModule.Ins.isHeroDue(uuid));
    NoticeMgr.Ins.registerCB(Equip_Main, isDue, this, Module.Equip);
    this.#due.follow(needs, HeroEquipModule.Ins, EHeroEquipEventType.EquipListUpdate);
    this.#due.follow(needs, BagModule.Ins, BagModuleEventType.Update);
    this.#due.follow(needs, HeroModule.Ins, EHeroEventType.OnFormationHeroInfoUpdate);
    this.#due.follow(needs, SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate);
    this.#due.follow(needs, HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate);
    this.#due.follow(needs, MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate);
  }
}
