import { HeroLO } from '#client/config/lo/HeroLO';
import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroBagViewItem, type HeroBagEntry } from '#client/module/hero/items/HeroBagViewItem';
import type { Hero } from '#client/module/hero/types/Hero';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { ALL_PROFESSIONS as ALL, professionTabs } from '#client/module/hero/utils/professionTabs';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

export interface HeroSelectViewData {
  /** Whose level and equipment are passed on. */
  originUuid: string;
  /** The player's own heroes, unless a mode has others. */
  getHeroInfoFunc?: (uuid: string) => Hero | null;
  /** Who can get them; everybody unless told. */
  heirs?: readonly string[];
  inherit?: (target: string) => void;
  /** Takes him out of the team; without it his own panel opens, which does so in the main formation. */
  putDown?: () => void;
}

/** One hero hands his level and his equipment to another. */
@RefClass
export class HeroSelectView extends BasePanel {
  override skinName = 'hero/prefabs/heroChangePutDownConfirmPanel';
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(ScrollerListComponent, 'heroes') accessor content!: ScrollerListComponent<HeroBagEntry>;
  @child(BaseItem) accessor originHeroItem!: BaseItem;
  @child(GameLabel) accessor originHeroName!: GameLabel;
  @child(BaseItem) accessor targetHeroItem!: BaseItem;
  @child(GameLabel) accessor targetHeroName!: GameLabel;
  @child(Node) accessor item_mask!: Node;
  @child(GameLabel) accessor tips!: GameLabel;
  @child(CommonButtonComponent) accessor putDownBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor okBtn!: CommonButtonComponent;
  targetUuid = '';
  private _param: HeroSelectViewData | null = null;
  private _curIndex = ALL;

  override init(): void {
    this.content.setItemComponent(HeroBagViewItem);
    this.content.addItemTouchEvent((_node, index) => this.#choose(this.content.dataProvider[index]!.hero!.uuid), this);
    this.filterTabBar.onItemSelectCallback = (index) => this._updateTab(index);
    this.filterTabBar.setData(professionTabs());
  }

  override initRunData(param: HeroSelectViewData | null): void {
    this._param = param;
    this.targetUuid = '';
  }

  override addEvents(): void {
    this.needs.tap(this.putDownBtn, this.#putDown);
    this.needs.tap(this.okBtn, this.#inherit);
  }

  override updateView(): void {
    this._updateHeroItem();
    this.filterTabBar.setIndex(ALL);
  }

  _updateTab(index: number): void {
    this._curIndex = index;
    const { heirs = HeroModule.Ins.heroList.map(({ uuid }) => uuid), originUuid = '' } = this._param ?? {};
    const heroes = inOrder(heirs.filter((uuid) => uuid !== originUuid).flatMap((uuid) => this.#heroOf(uuid) ?? []));
    this.content.replaceAll(heroes.filter(({ code }) => index === ALL || HeroLO.get(code)!.profession === index).map((hero) => ({ hero })));
  }

  _updateHeroItem(): void {
    const [origin, target] = [this._param?.originUuid ?? '', this.targetUuid].map((uuid) => this.#heroOf(uuid));
    const from = origin && show(origin, this.originHeroItem, this.originHeroName);
    const to = target && show(target, this.targetHeroItem, this.targetHeroName);
    this.item_mask.active = !target;
    this.targetHeroItem.node.active = this.targetHeroName.node.active = Boolean(target);
    this.tips.string = from && to ? i18n`将${from}的等级装备100%转移至${to}` : '';
  }

  #heroOf(uuid: string): Hero | null {
    return (this._param?.getHeroInfoFunc ?? ((id) => HeroModule.Ins.getHero(id)))(uuid);
  }

  #choose(uuid: string): void {
    this.targetUuid = uuid;
    this._updateHeroItem();
  }

  #putDown(): void {
    const { putDown, originUuid: heroUuid = '' } = this._param ?? {};
    if (putDown) putDown();
    else openView('HeroRebornPutDownPanel', UILayerType.View, { heroUuid });
  }

  /** Once, also with two taps. */
  #inherit(): void {
    const { targetUuid } = this;
    if (!targetUuid) return PopMgr.Ins.show(i18n('先选一位继承的伙伴'));
    const inherit = this._param?.inherit;
    this.initRunData(this._param);
    inherit?.(targetUuid);
    this.close();
  }
}

function show(hero: Hero, item: BaseItem, label: GameLabel): string {
  const loader = HeroDataLoader.of(hero);
  item.data = loader;
  label.string = loader.name;
  label.color = COLOR_2_FONT_COLOR[loader.color as 1] ?? '#ffffff';
  return loader.name;
}
