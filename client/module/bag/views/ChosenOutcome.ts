import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** Whom or what the player has picked out of a box, in person, before he decides. */
export class ChosenOutcome extends EventSubView {
  @child(RoleSpine) accessor hero!: RoleSpine;
  @child(GameSprite) accessor picture!: GameSprite;
  @child(GameLabel) accessor lb_choice!: GameLabel;
  @child(GameLabel) accessor lb_story!: GameLabel;
  @child(CommonButtonComponent) accessor btn_detail!: CommonButtonComponent;
  #thing!: BaseEntityDataLoader;

  /** `invitation`: what stands there in place of the thing's own story, as long as it is only the box. */
  show(thing: BaseEntityDataLoader, invitation = ''): void {
    this.#thing = thing;
    const isHero = thing instanceof HeroDataLoader;
    this.hero.node.active = isHero;
    if (isHero) this.hero.source = thing.model;
    this.picture.source = isHero ? '' : thing.icon;
    this.lb_choice.string = thing.name;
    this.lb_story.string = invitation || thing.desc;
    this.btn_detail.node.active = !invitation;
  }

  showDetails(): void {
    const { middle: { x, y }, width, height } = this.btn_detail.node;
    this.#thing.showDetails(EntityActionType.Detial, { x, y, width, height });
  }
}
