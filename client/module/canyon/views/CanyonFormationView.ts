import { HeroLO } from '#client/config/lo/HeroLO';
import { List } from '#client/extension/basecore/List';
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
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonHeroProxy } from '#client/module/canyon/CanyonHeroProxy';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { ALL_PROFESSIONS as ALL, professionTabs } from '#client/module/hero/utils/professionTabs';
import { TeamPhotoComponent } from '#client/module/player/items/TeamPhotoComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { Equip_GameDef_S2C, HeroArtifact_GameDef_S2C, Magical_GameDef_S2C, Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { FishTankInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

/** Five of the ten, each in his place: two in front, three behind them. */
@RefClass
export class CanyonFormationView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonFormationView';
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(TeamPhotoComponent) accessor team!: TeamPhotoComponent;
  @child(GameLabel) accessor lb_hint!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonFormationHeroItemItemVo>;
  @child(CommonButtonComponent) accessor btn_fill!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_look!: CommonButtonComponent;
  private _currentIndex = ALL;
  private _heroList: CanyonFormationHeroItemItemVo[] = [];
  /** Who has been touched on his place, from 1 on: the next one changes with him. */
  #held = 0;

  override init(): void {
    this.team.onChoose = ({ pos = 0 }) => this.#hold(pos);
    this.list.addItemTouchEvent((_node, index) => this.#toggle(this.list.dataProvider[index]!), this);
    this.filterTabBar.onItemSelectCallback = (index) => this._updateTab(index);
    this.filterTabBar.setData(professionTabs());
  }

  override addEvents(): void {
    this.needs.tap(this.btn_fill, () => CanyonProxy.Ins.FixHeroRequest());
    this.needs.tap(this.btn_look, this.#look);
    this.needs.listen(CanyonModule.Ins, CanyonEventType.ChallengeInfoUpdate, this._onHeroListUpdateHandler);
  }

  override updateView(): void {
    this.#held = 0;
    this._onHeroListUpdateHandler();
    this.filterTabBar.setIndex(ALL);
  }

  _updateTab(index: number): void {
    this._currentIndex = index;
    this._updateHeroList();
  }

  _onHeroListUpdateHandler(): void {
    this._heroList = this.getHeroList();
    this._updateHeroList();
    this.lb_hint.string = this.#held ? i18n('再点一位，两位交换位置') : i18n('点场上的伙伴可以换位置');
    this.team.data = CanyonModule.Ins.team;
    this.btn_look.node.active = Boolean(this.#heldUuid);
  }

  getHeroList(): CanyonFormationHeroItemItemVo[] {
    return CanyonModule.Ins.travellers;
  }

  _updateHeroList(): void {
    this.list.dataProvider = this._heroList.filter(({ hero }) => this._currentIndex === ALL || HeroLO.get(hero.code)!.profession === this._currentIndex);
  }

  // What he wears on this journey may have been somebody else's.

  _getHeroEquipByUuid(uuid: string): List<Equip_GameDef_S2C> {
    return CanyonModule.Ins.getHeroByUuid(uuid)?.equipList ?? new List();
  }

  _getHeroRuneByUuid(uuid: string): List<Rune_GameDef_S2C> {
    return CanyonModule.Ins.getHeroByUuid(uuid)?.runeList ?? new List();
  }

  _getHeroArtifactByUuid(uuid: string): List<HeroArtifact_GameDef_S2C> {
    return CanyonModule.Ins.getHeroByUuid(uuid)?.heroArtifactList ?? new List();
  }

  _getHeroMagicalByUuid(uuid: string): List<Magical_GameDef_S2C> {
    return CanyonModule.Ins.getHeroByUuid(uuid)?.magicalList ?? new List();
  }

  _getHeroFishByUuid(uuid: string): List<FishTankInfo_PlayerInfo_S2C> {
    return CanyonModule.Ins.getHeroByUuid(uuid)?.fishList ?? new List();
  }

  get #places(): string[] {
    return [...CanyonModule.Ins.challenge?.places ?? []];
  }

  get #heldUuid(): string {
    return this.#places[this.#held - 1] ?? '';
  }

  #look(): void {
    const uuid = this.#heldUuid;
    const hero = CanyonModule.Ins.getHeroByUuid(uuid)?.hero;
    if (hero)
      openView('CommonHeroInfoDetailView', UILayerType.View, {
        hero,
        equipList: this._getHeroEquipByUuid(uuid),
        runeList: this._getHeroRuneByUuid(uuid),
        heroArtifactList: this._getHeroArtifactByUuid(uuid),
        magicalList: this._getHeroMagicalByUuid(uuid),
        fishTankList: this._getHeroFishByUuid(uuid),
      });
  }

  #hold(place: number): void {
    const places = this.#places;
    const held = this.#held;
    this.#held = held ? 0 : place;
    if (!held || held === place) return this._onHeroListUpdateHandler();
    [places[held - 1], places[place - 1]] = [places[place - 1]!, places[held - 1]!];
    this.#send(places);
  }

  /** In, or out again. Where nobody has left, he takes the place of whoever was touched. */
  #toggle({ hero: { uuid }, life }: CanyonFormationHeroItemItemVo): void {
    const places = this.#places;
    const present = places.indexOf(uuid);
    const free = this.#held ? this.#held - 1 : places.indexOf('');
    if (!life) return PopMgr.Ins.show(i18n('他累倒了，等下一次吧'));
    if (present >= 0) places[present] = '';
    else if (free >= 0) places[free] = uuid;
    else return PopMgr.Ins.show(i18n('先点一位要换下的伙伴'));
    if (!places.some(Boolean)) return PopMgr.Ins.show(i18n('至少留一位'));
    this.#held = 0;
    this.#send(places);
  }

  #send(places: string[]): void {
    CanyonHeroProxy.Ins.ChangePlacesRequest({ places });
  }
}
