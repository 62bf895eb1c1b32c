import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import { HeroQuickTrainSubViewType, HeroStagePanel, TABS } from '#client/module/hero/views/HeroStagePanel';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { Equip_GameDef_S2C, Hero_GameDef_S2C, HeroArtifact_GameDef_S2C, Magical_GameDef_S2C, Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type { FishTankInfo_PlayerInfo_S2C, PublicPlayerDetailInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';

const { UpLevel, Equip, Rune } = HeroQuickTrainSubViewType;

/** With `playerId` his server tells what the hero is and wears; else it is given here. */
export type HeroToLookAt = {
  hero: Partial<Hero_GameDef_S2C> | Hero;
  playerId?: number;
  moduleId?: number;
  equipList?: Iterable<Equip_GameDef_S2C>;
  heroArtifactList?: Iterable<HeroArtifact_GameDef_S2C>;
  magicalList?: Iterable<Magical_GameDef_S2C>;
  runeList?: Iterable<Rune_GameDef_S2C>;
  fishTankList?: Iterable<FishTankInfo_PlayerInfo_S2C>;
};

/** Seconds for which an answer is taken for new. */
const FRESH = 60;

/** Any player's hero, to be looked at. */
@RefClass
export class CommonHeroInfoDetailView extends HeroStagePanel {
  override skinName = 'hero/prefabs/commonHeroInfoDetailView';
  @child(GameButton) accessor skillBtn!: GameButton;
  #shown!: HeroToLookAt;
  #hero!: Hero;
  #kind = UpLevel;

  override init(): void {
    super.init();
    this.offerTabs([UpLevel, Equip, Rune]);
    this.tabbar.onItemSelectCallback = (kind) => this._openSubView(kind);
  }

  override addEvents(): void {
    this.needs.tap(this.skillBtn, this._onClickSkillBtn);
    this.needs.listen(PlayerModule.Ins, PlayerModuleEventType.onGetPublicPlayerDetailInfoR, this._onGetPublicPlayerDetailInfoR);
  }

  override updateView(shown: HeroToLookAt): void {
    this.#kind = UpLevel;
    this.#show(shown);
    const { playerId, moduleId = 0 } = shown;
    if (playerId) PlayerModule.Ins.getPublicPlayerDetailData(playerId, moduleId, FRESH, playerId, moduleId);
  }

  /** His page in the book says what he can do, and what he may still learn. */
  private _onClickSkillBtn(): void {
    openView('HandBookHeroDetailView', UILayerType.View, { entity: HeroDataLoader.of({ code: this.#hero.code }) });
  }

  private _onGetPublicPlayerDetailInfoR(_type: PlayerModuleEventType, [card]: PublicPlayerDetailInfo_PlayerInfo_S2C[]): void {
    const { playerId, hero: { uuid } } = this.#shown;
    const hero = [...card!.heroList].find((other) => other.uuid === uuid);
    if (card!.baseInfo.playerId === playerId && hero) this.#show({ ...card!, playerId, hero });
  }

  #show(shown: HeroToLookAt): void {
    this.#shown = shown;
    this.#hero = heroOf(shown.hero);
    this.drawHero(this.#hero);
    this.tabbar.setIndex(this.#kind);
  }

  private _openSubView(kind: HeroQuickTrainSubViewType): void {
    this.#kind = kind;
    this.frame(kind);
    this.onFormationGroup.active = this.#hero.pos > 0;
    const view = findClass<BaseView>(TABS[kind].view);
    if (view) this.subViewContent.open(view, { hero: this.#hero, ...this.#gear });
  }

  /** What others of the team wear stays out. */
  get #gear() {
    const { equipList, heroArtifactList, magicalList, runeList, fishTankList } = this.#shown;
    const own = <T extends { heroUuid: string }>(things: Iterable<T> = []): T[] => [...things].filter(({ heroUuid }) => heroUuid === this.#hero.uuid);
    return {
      equipList: own(equipList),
      heroArtifact: own(heroArtifactList),
      heroMagical: own(magicalList),
      runeList: inSlots(own(runeList)),
      fishTank: own(fishTankList)[0],
    };
  }
}

/** In the order of the slots; an empty one comes without a code. */
const inSlots = (runes: readonly Rune_GameDef_S2C[]): (Rune_GameDef_S2C | null)[] => runes.map((rune) => (rune.code ? rune : null));
