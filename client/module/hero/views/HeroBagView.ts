import { HeroLO } from '#client/config/lo/HeroLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { BagProxy } from '#client/module/bag/BagProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroBagViewItem, type HeroBagEntry } from '#client/module/hero/items/HeroBagViewItem';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { canCompound, chipsOfNewHeroes, type HeroChips } from '#client/module/hero/utils/heroChips';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { ALL_PROFESSIONS as ALL, professionTabs } from '#client/module/hero/utils/professionTabs';
import { HeroGetView } from '#client/module/hero/views/HeroGetView';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import type { CompoundR_Bag_S2C, UsePropR_Bag_S2C } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** In seconds. A refused request opens no reveal. */
const COMPOUND_PATIENCE = 2;

/** Every hero whom the player has, and those whom his chips are about to become. */
@RefClass
export class HeroBagView extends BaseView {
  override skinName = 'hero/prefabs/heroBagView';
  override isOpaque = true;
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(ScrollerListComponent, 'heroes') accessor content!: ScrollerListComponent<HeroBagEntry>;
  @child(GameButton) accessor transformBtn!: GameButton;
  private _curIndex = ALL;
  private readonly _timer = this.needs.timer();
  #entries: HeroBagEntry[] = [];

  override init(): void {
    this.content.setItemComponent(HeroBagViewItem);
    this.content.addItemTouchEvent((_node, index) => this.#choose(this.content.dataProvider[index]!), this);
    this.filterTabBar.onItemSelectCallback = (index) => this._updateTab(index);
    this.filterTabBar.setData(professionTabs());
  }

  override addEvents(): void {
    this.needs.tap(this.transformBtn, () => openView('TransformMainView'));
    this.needs.listen(UIMgr.Ins, UIEventType.OpenAnimationDone, this._onViewOpen);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this._onHeroListUpdate);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this._onHeroListUpdate);
    this.needs.listen(BagModule.Ins, BagModuleEventType.UseBagItem, this._bagItemUseCallBack);
    this.needs.listen(BagModule.Ins, BagModuleEventType.CompoundBagItem, this._bagItemUseCallBack);
    redPoint(this.needs, NoticeType.HeroTransform, this.transformBtn.node, { x: 58, y: 26 });
  }

  override updateView(): void {
    this._updateAllHero();
    this.filterTabBar.setIndex(ALL);
    this.transformBtn.node.active = [Module.HeroTransform, Module.HeroArtifactUpSection].some((id) => UnlockMgr.Ins.checkPass(id).allow);
  }

  private _onHeroListUpdate(): void {
    this._updateAllHero();
    this._updateHeroList();
  }

  private _updateAllHero(): void {
    const chips = chipsOfNewHeroes();
    const [ready, others] = [chips.filter(canCompound), chips.filter((each) => !canCompound(each))];
    const asEntry = (each: HeroChips): HeroBagEntry => ({ chips: each });
    const heroes = inOrder(HeroModule.Ins.heroList).map((hero): HeroBagEntry => ({ hero }));
    this.#entries = [...ready.map(asEntry), ...heroes, ...others.map(asEntry)];
  }

  private _updateTab(index: number): void {
    this._curIndex = index;
    this._updateHeroList();
  }

  private _updateHeroList(): void {
    const professionOf = ({ hero, chips }: HeroBagEntry): number => HeroLO.get(hero?.code ?? chips!.heroCode)!.profession;
    this.content.replaceAll(this.#entries.filter((entry) => this._curIndex === ALL || professionOf(entry) === this._curIndex));
  }

  #choose({ hero, chips }: HeroBagEntry): void {
    if (hero) {
      const heroes = this.content.dataProvider.flatMap((entry) => entry.hero?.uuid ?? []);
      openView('HeroQuickTrainView', UILayerType.View, { uuid: hero.uuid, heroes });
    } else if (!canCompound(chips)) PopMgr.Ins.show(i18n`还差${chips.needed - chips.owned}个碎片`);
    else if (!this._callCompound) this.#compound(chips);
  }

  /** One is being put together. */
  private get _callCompound(): boolean {
    return this._timer.isSet;
  }

  #compound({ item }: HeroChips): void {
    this._timer.later(COMPOUND_PATIENCE);
    BagProxy.Ins.CompoundRequest({ code: item, num: 1 });
  }

  private _bagItemUseCallBack(_type: BagModuleEventType, [reply]: [UsePropR_Bag_S2C | CompoundR_Bag_S2C]): void {
    this._updateHeroList();
    const hero = reply.clientReward?.heros?.[0];
    if (!hero) return;
    UIMgr.Ins.open(HeroGetView, UILayerType.View, { code: hero.code });
  }

  private _onViewOpen(_type: UIEventType, [name]: string[]): void {
    if (name === HeroGetView.name) this._timer.stop();
  }
}
