import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroFormationViewHeroItemComponent, type Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import type { Hero } from '#client/module/hero/types/Hero';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

export type MapChange = { lender: Hero; borrower: Hero; onChange(): void };

/** Somebody of the team fights with the levels of the hero who is to join it: one of the two has to do without. */
@RefClass
export class BattleFormationMapChangePanel extends BasePanel {
  override skinName = 'hero/prefabs/battleFormationMapChangePanel';
  @child(ListView) accessor heroes!: ListView<Candidate>;
  @child(GameLabel) accessor lb_tips!: GameLabel;
  @child(CommonButtonComponent) accessor btn_cancel!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_change!: CommonButtonComponent;
  #change!: MapChange;

  override init(): void {
    this.heroes.setItemComponent(HeroFormationViewHeroItemComponent);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.tap(this.btn_change, () => {
      this.#change.onChange();
      this.close();
    });
  }

  override updateView(change: MapChange): void {
    this.#change = change;
    const { lender, borrower } = change;
    this.heroes.dataProvider = [lender, borrower].map((hero) => ({ hero, isPlaced: false }));
    this.lb_tips.string = i18n`他的等级正借给${HeroDataLoader.of(borrower).name}。一起上阵时，队里每位宠物都用回自己的等级。`;
  }
}
