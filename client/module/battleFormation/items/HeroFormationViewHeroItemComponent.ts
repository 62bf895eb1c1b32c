import { Node } from '#engine/Node';
import { HeroStarComponent } from '#client/component/ui/item/HeroStarComponent';
import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameSprite } from '#client/extension/components/GameSprite';
import type { Hero } from '#client/module/hero/types/Hero';

export type Candidate = { hero: Hero; isPlaced: boolean };

const FADED = 120;

/** The photo of a hero who may come along. */
@RefClass
export class HeroFormationViewHeroItemComponent extends BaseComponent<Candidate> {
  @child(GameSprite) accessor card!: GameSprite;
  @child(GameSprite) accessor head!: GameSprite;
  @child(GameSprite) accessor foot!: GameSprite;
  @child(GameSprite) accessor profession!: GameSprite;
  @child(GameLabel) accessor level!: GameLabel;
  @child(HeroStarComponent) accessor stars!: HeroStarComponent;
  @child(Node) accessor placed!: Node;

  override setData(candidate: Candidate): void {
    super.setData(candidate);
    const { hero, isPlaced } = candidate;
    const loader = HeroDataLoader.of(hero);
    this.card.source = `hero/new_ui/formation/card_${loader.color}`;
    this.foot.source = `hero/new_ui/formation/foot_${isPlaced ? 'placed' : loader.color}`;
    this.head.source = loader.avatar3;
    this.head.node.opacity = isPlaced ? FADED : 255;
    this.profession.source = PROFESSION_CONFIG[loader.config!.profession as 1].smallIcon;
    this.level.string = String(hero.level);
    this.stars.data = hero.starLevel;
    this.stars.node.active = !isPlaced;
    this.placed.active = isPlaced;
  }
}
