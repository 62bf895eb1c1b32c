import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { whyClosed } from '#client/module/common/whyClosed';
import { GuideModule } from '#client/module/guide/GuideModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroMainViewItem, type HeroCard } from '#client/module/hero/items/HeroMainViewItem';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { nextFriends } from '#client/module/hero/utils/nextFriends';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';

/** Positions from this one on can't be filled yet. */
const FIRST_LOCKED = 5;
/** Who still travels alone sees that he won't for long. */
const FIRST_FRIENDS = 4;
const BUTTONS: Record<string, readonly [Module, ViewName]> = {
  heroBtn: [Module.Hero, 'HeroBagView'],
  formationBtn: [Module.Formation, 'HeroFormationView'],
  handBookBtn: [Module.Hero, 'HandBookMainView'],
};
const NOTICES = { heroBtn: NoticeType.Hero_Bag_Entrance, handBookBtn: NoticeType.handBookEntryRedpoint };

/** The player's team: the summoner, then everybody who stands in the main formation. */
@RefClass
export class HeroMainView extends BaseView {
  override skinName = 'hero/prefabs/heroMainView';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(ScrollerListComponent, 'cards') accessor content!: ScrollerListComponent<HeroCard>;

  override init(): void {
    this.content.setItemComponent(HeroMainViewItem);
    for (const [name, [, view]] of Object.entries(BUTTONS)) this.ResBase.getNode(name).active = findClass(view) !== null;
  }

  override addEvents(): void {
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.updateFormationHeroList);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.onItemUpdate);
    this.needs.listen(WalletModule.Ins, Currency.EPropertyTypeGold, this.onItemUpdate);
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.onSummonerInfoUpdate);
    for (const [name, [module, view]] of Object.entries(BUTTONS)) {
      this.needs.tap(this.ResBase.getComponent(name, GameButton), () => {
        const reason = whyClosed(module, view);
        if (reason) PopMgr.Ins.show(reason);
        else openView(view);
      });
    }
    for (const [name, notice] of Object.entries(NOTICES)) {
      const button = this.ResBase.getNode(name);
      redPoint(this.needs, notice, button, { x: button.width / 2 - 12, y: button.height / 2 - 12 });
    }
  }

  override updateView(): void {
    this.updateFormationHeroList();
  }

  updateFormationHeroList(): void {
    const cards: HeroCard[] = [{ isSelf: true, showBg: false, lock: false }];
    HeroModule.Ins.uuidListOnPos.forEach((uuid, position) => {
      const heroInfo = HeroModule.Ins.getHero(uuid);
      if (heroInfo) cards.push({ heroInfo, isSelf: false, showBg: cards.length % 2 === 1, lock: position >= FIRST_LOCKED });
    });
    if (cards.length === 1) {
      for (const coming of nextFriends(FIRST_FRIENDS)) cards.push({ coming, isSelf: false, showBg: false, lock: false });
    }
    this.content.replaceAll(cards);
    // It may have pointed at one of the former cards.
    GuideModule.Ins.tiggerCheck();
    this.resourceBar.data = { data: [[Kind.EEntityTypeMoney, Currency.EPropertyTypeGold]] };
  }

  onItemUpdate(): void {
    this.updateFormationHeroList();
  }

  onSummonerInfoUpdate(): void {
    this.updateFormationHeroList();
  }
}
