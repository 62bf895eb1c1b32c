import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { HeroLO } from '#client/config/lo/HeroLO';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { ALL_PROFESSIONS as ALL, professionTabs } from '#client/module/hero/utils/professionTabs';
import { TeamPhotoComponent } from '#client/module/player/TeamPhotoComponent';
import { CanyonHeroProxy } from '#client/proxy/proxy/CanyonHeroProxy';
import { CanyonProxy } from '#client/proxy/proxy/CanyonProxy';

const WHOLE = 1000;

/** Five of the ten, each in his place: two in front, three behind them. */
@RefClass
export class CanyonFormationView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonFormationView';
  @child(GameButton) accessor btn_close!: GameButton;
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(TeamPhotoComponent) accessor team!: TeamPhotoComponent;
  @child(GameLabel) accessor lb_hint!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<CanyonFormationHeroItemItemVo>;
  @child(CommonButtonComponent) accessor btn_fill!: CommonButtonComponent;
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
    this.needs.tap(this.btn_close, this.close);
    this.needs.tap(this.btn_fill, () => CanyonProxy.Ins.FixHeroRequest([]));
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
    this.team.data = this.#places.flatMap((uuid, index) => {
      const hero = CanyonModule.Ins.travellerAsHero(uuid);
      return hero ? [{ ...hero, pos: index + 1 }] : [];
    });
  }

  getHeroList(): CanyonFormationHeroItemItemVo[] {
    return [...CanyonModule.Ins.challenge?.heros ?? []].flatMap(({ uuid, life }) => {
      const hero = CanyonModule.Ins.travellerAsHero(uuid);
      return hero ? [{ hero, life: life / WHOLE, isChosen: this.#places.includes(uuid) }] : [];
    });
  }

  _updateHeroList(): void {
    this.list.dataProvider = this._heroList.filter(({ hero }) => this._currentIndex === ALL || HeroLO.get(hero.code)!.profession === this._currentIndex);
  }

  get #places(): string[] {
    return [...CanyonModule.Ins.challenge?.places ?? []];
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
    CanyonHeroProxy.Ins.ChangePlacesRequest({ places }, []);
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CanyonFormationView: CanyonFormationView } }
