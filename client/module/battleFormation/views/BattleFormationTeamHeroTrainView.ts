import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import type { BaseView } from '#client/extension/ui/BaseView';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { HeroFormationViewHeroItemComponent, type Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import { whyClosed } from '#client/module/common/whyClosed';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroQuickTrainSubViewType, HeroStagePanel, TABS } from '#client/module/hero/views/HeroStagePanel';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { EHeroEquipEventType } from '#client/module/heroEquip/types/EHeroEquipEventType';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import { Node } from '#engine/Node';

const { UpLevel, Equip, Rune } = HeroQuickTrainSubViewType;

export type HeroOfTeam = { teamId: number; uuid: string };

/** A hero of a saved team: whose levels he fights with there, and what he wears. */
@RefClass
export class BattleFormationTeamHeroTrainView extends HeroStagePanel {
  override skinName = 'hero/prefabs/battleFormationTeamHeroTrainView';
  @child(Node) accessor gp_lenders!: Node;
  @child(ScrollerListComponent) accessor lenders!: ScrollerListComponent<Candidate>;
  #hero: HeroOfTeam = { teamId: 0, uuid: '' };
  #kind = UpLevel;

  override init(): void {
    super.init();
    this.lenders.setItemComponent(HeroFormationViewHeroItemComponent);
    this.lenders.addItemTouchEvent((_node, index) => this.#lend(this.lenders.dataProvider[index]!), this);
    this.offerTabs([UpLevel, Equip, Rune].filter((kind) => !whyClosed(TABS[kind].module, TABS[kind].view)));
    this.tabbar.onItemSelectCallback = (kind) => this.#openSubView(kind);
  }

  override initRunData(hero: HeroOfTeam): void {
    this.#hero = hero;
    this.#kind = UpLevel;
  }

  override addEvents(): void {
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.#show);
    const refresh = (): void => BattleFormationModule.Ins.refresh();
    this.needs.listen(HeroEquipModule.Ins, EHeroEquipEventType.EquipListUpdate, refresh);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, refresh);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, refresh);
  }

  override updateView(): void {
    this.tabbar.setIndex(this.#kind, false);
    this.frame(this.#kind);
    this.#show();
  }

  /** The other tabs hear of changes themselves. */
  #show(): void {
    const { teamId, uuid } = this.#hero;
    const hero = BattleFormationModule.Ins.getTeamHero(teamId, uuid);
    if (!hero) return this.close();
    this.drawHero(hero);
    this.#showLenders();
    if (this.#kind === UpLevel) this.#openSubView(UpLevel);
  }

  /** What he is here is shown as that of anybody else: he is raised where he lives. */
  #openSubView(kind: HeroQuickTrainSubViewType): void {
    const { teamId, uuid } = this.#hero;
    this.#kind = kind;
    this.frame(kind);
    this.gp_lenders.active = kind === UpLevel;
    const view = findClass<BaseView>(TABS[kind].view);
    const hero = BattleFormationModule.Ins.getTeamHero(teamId, uuid);
    if (view) this.subViewContent.open(view, kind === UpLevel ? { hero } : { myHeroUuid: uuid, teamId });
  }

  /** Nobody lends his levels twice in a team. */
  #showLenders(): void {
    const { teamId, uuid } = this.#hero;
    const own = BattleFormationModule.Ins.getTrueMainHeroUuid(teamId, uuid);
    const taken = BattleFormationModule.Ins.getTeamFormationHeroInfoList(teamId).map(({ originalHeroUuid }) => originalHeroUuid);
    const free = HeroModule.Ins.heroList.filter((hero) => hero.uuid === own || !taken.includes(hero.uuid));
    this.lenders.replaceAll(free.sort((a, b) => b.level - a.level).map((hero) => ({ hero, isPlaced: hero.uuid === own })));
  }

  #lend({ hero, isPlaced }: Candidate): void {
    if (!isPlaced) BattleFormationModule.Ins.mapHero(this.#hero.teamId, this.#hero.uuid, hero.uuid);
  }
}
