import type { Needs } from '#client/extension/ui/Needs';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { canCompound, chipsOfNewHeroes } from '#client/module/hero/utils/heroChips';
import { canAwake, canRaise, canRiseAStar } from '#client/module/hero/utils/nextSteps';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';

const GOLD = EPropertyType_Property_Enum.EPropertyTypeGold;
const ALL = [NoticeType.Hero_Upgrade_And_Upsection_Formation, NoticeType.Hero_Formation_Right_Top, NoticeType.Hero_Chip_Compound];

/** The red points of the heroes. */
export class HeroNotices {
  readonly #due = new DueNotices(ALL);

  start(needs: Needs): void {
    const ofTeam = (test: (hero: Hero) => boolean) => (): boolean =>
      HeroModule.Ins.uuidListOnPos.some((uuid) => uuid !== '' && test(HeroModule.Ins.getHero(uuid)!));
    NoticeMgr.Ins.registerCB(NoticeType.Hero_Upgrade_And_Upsection_Formation, ofTeam(canRaise), this, Module.Hero);
    NoticeMgr.Ins.registerCB(
      NoticeType.Hero_Formation_Right_Top,
      ofTeam((hero) => canRiseAStar(hero) || canAwake(hero)),
      this,
      Module.Hero,
    );
    NoticeMgr.Ins.registerCB(NoticeType.Hero_Chip_Compound, () => chipsOfNewHeroes().some(canCompound), this, Module.Hero);
    NoticeMgr.Ins.setChildType(NoticeType.Hero_Bag_Entrance, NoticeType.Hero_Chip_Compound);
    NoticeMgr.Ins.setChildType(NoticeType.HeroMenu, ALL);
    this.#due.follow(needs, HeroModule.Ins, EHeroEventType.HeroListUpdate);
    this.#due.follow(needs, BagModule.Ins, BagModuleEventType.Update);
    this.#due.follow(needs, WalletModule.Ins, GOLD);
  }
}
