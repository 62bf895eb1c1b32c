import { HeroLO } from '#client/config/lo/HeroLO';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListEvent } from '#client/extension/list/ListEvent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { HeroFormationChangePosItemComp } from '#client/module/battleFormation/items/HeroFormationChangePosItemComp';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { GuildBaseView } from '#client/module/guild/views/GuildBase';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import type { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import type { PublicPlayerDetailInfo_PlayerInfo_S2C as Detail } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';

export type GuildWarFormationShowViewVo = { baseInfo: BaseInfo; onClickItemCb?: () => void };

const ALL = 0;
const CACHE_SECONDS = 10;

/** A team that can only be looked at. */
class ShownTeam implements IFormationSelecter {
  readonly formation = new Dictionary<string, number>();

  constructor(readonly heroes: readonly Hero[], readonly fightCap: number) {
    for (const { uuid, pos } of heroes) if (pos) this.formation.add(uuid, pos);
  }

  getHero(uuid: string): Hero | null {
    return this.heroes.find((hero) => hero.uuid === uuid) ?? null;
  }

  tryPutOnHero(): void {}
  tryPutDownHero(): void {}
  tryMoveHero(): void {}
  onHeroPutDown(): void {}
  onHeroHeld(): void {}
}

/** Somebody's team for the war, as it stands on the field. */
@RefClass
export class GuildWarFormationShowView extends GuildBaseView {
  override skinName = 'guild_war/prefabs/view/guild_war_formation_show_view';
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(ScrollerListComponent) accessor content!: ScrollerListComponent<CanyonFormationHeroItemItemVo>;
  @child(HeroFormationChangePosItemComp) accessor formation!: HeroFormationChangePosItemComp;
  @child(Node) accessor fightGroup!: Node;
  @child(GameLabel) accessor name_lb!: GameLabel;
  @child(GameLabel) accessor fightcap_lb!: GameLabel;
  _data!: GuildWarFormationShowViewVo;
  _currentIndex = ALL;
  #heroes: readonly Hero[] = [];

  override init(): void {
    this.formation.blockTouch = true;
    this.fightGroup.active = false;
  }

  override initRunData(data: GuildWarFormationShowViewVo): void {
    this._data = data;
    this.#heroes = [];
  }

  override addEvents(): void {
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerDetailInfoR,
      (_type: unknown, [detail]: [Detail, ...unknown[]]) => this.#show(detail));
    this.needs.on(this.content.node, ListEvent.ListItemTouched, () => this._data.onClickItemCb?.());
  }

  override updateView(): void {
    const { playerId, name, fightCap } = this._data.baseInfo;
    this.name_lb.string = name;
    this.fightcap_lb.string = NumberFormatUtils.formatNumStyle1(fightCap);
    PlayerModule.Ins.getPublicPlayerDetailData(playerId, Module.GuildWar, CACHE_SECONDS);
  }

  #show(detail: Detail): void {
    if (detail.baseInfo.playerId !== this._data.baseInfo.playerId) return;
    this.#heroes = detail.heroList.map((hero) => heroOf(hero));
    this.formation.data = new ShownTeam(this.#heroes, detail.baseInfo.fightCap);
    this._initTabBar();
  }

  /** All, and each trade that is there. */
  _initTabBar(): void {
    const trades = [...new Set(this.#heroes.map(({ code }) => HeroLO.get(code)!.profession))].sort((a, b) => a - b);
    this.filterTabBar.onItemSelectCallback = (index) => {
      this._currentIndex = index;
      this._updateHeroList();
    };
    this.filterTabBar.setData([{ index: ALL, text: i18n('全部') },
      ...trades.map((trade) => ({ index: trade, text: i18n(PROFESSION_CONFIG[trade as Profession].name) }))]);
    this.filterTabBar.setIndex(ALL);
  }

  _updateHeroList(): void {
    const shown = this.#heroes.filter(({ code }) => this._currentIndex === ALL || HeroLO.get(code)!.profession === this._currentIndex);
    this.content.dataProvider = shown.map((hero) => ({ hero, isChosen: false }));
  }
}
