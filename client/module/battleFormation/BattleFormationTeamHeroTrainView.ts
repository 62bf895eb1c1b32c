import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { EntityLO } from '#client/core/entity/EntityLO';
import { i18n } from '#client/core/i18n/i18n';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { HeroFormationViewHeroItemComponent, type Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { RuneModule } from '#client/module/rune/RuneModule';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

export type HeroOfTeam = { teamId: number; uuid: string };

/** A hero of a saved team: what he wears, and whose levels he fights with there. */
@RefClass
export class BattleFormationTeamHeroTrainView extends BasePanel {
  override skinName = 'hero/prefabs/battleFormationTeamHeroTrainView';
  @child(HeroDynamicModel, 'model') accessor model!: HeroDynamicModel;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(GameLabel) accessor heroLevel!: GameLabel;
  @child(GameLabel) accessor fightNum!: GameLabel;
  @child(ListView) accessor worn!: ListView<EntityLO>;
  @child(ScrollerListComponent) accessor lenders!: ScrollerListComponent<Candidate>;
  @child(GameButton) accessor btn_close!: GameButton;
  #hero: HeroOfTeam = { teamId: 0, uuid: '' };

  override init(): void {
    this.lenders.setItemComponent(HeroFormationViewHeroItemComponent);
    this.lenders.addItemTouchEvent((_node, index) => this.#lend(this.lenders.dataProvider[index]!), this);
  }

  override initRunData(hero: HeroOfTeam): void {
    this.#hero = hero;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.updateView);
  }

  override updateView(): void {
    const { teamId, uuid } = this.#hero;
    const hero = BattleFormationModule.Ins.getTeamHero(teamId, uuid);
    if (!hero) return this.close();
    const loader = HeroDataLoader.of(hero);
    this.model.model = loader.model;
    this.heroName.string = loader.name;
    this.heroLevel.string = i18n`等级${hero.level}`;
    this.fightNum.string = NumberFormatUtils.formatNumStyle1(hero.fightCap);
    this.worn.dataProvider = RuneModule.Ins.getHeroRuneList(uuid).map(({ code }) => new EntityLO(Kind.EEntityTypeRune, code, 1));
    this.#showLenders();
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

declare module '#client/extension/basecore/ByName' { interface ByName { BattleFormationTeamHeroTrainView: BattleFormationTeamHeroTrainView } }
