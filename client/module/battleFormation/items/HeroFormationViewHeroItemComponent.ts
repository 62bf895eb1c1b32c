import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { Node } from '#engine/Node';

/** `isToCome`: the player doesn't know him yet. */
export type Candidate = { hero: Hero; isPlaced: boolean; isToCome?: boolean };

const FADED = 120;
const SHADOW = 0.86;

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
    const { hero, isPlaced, isToCome = false } = candidate;
    const loader = HeroDataLoader.of(hero);
    const ground = isToCome ? 0 : loader.color;
    this.card.source = `hero/new_ui/formation/card_${ground}`;
    this.foot.source = `hero/new_ui/formation/foot_${isPlaced ? 'placed' : ground}`;
    this.head.source = loader.avatar3;
    this.head.node.opacity = isPlaced || isToCome ? FADED : 255;
    this.profession.source = PROFESSION_CONFIG[loader.config!.profession as 1].smallIcon;
    this.level.string = String(hero.level);
    this.stars.data = hero.starLevel;
    this.stars.node.active = !isPlaced && !isToCome;
    this.level.node.active = !isToCome;
    UIUtils.setBlack(this.head.node, isToCome, SHADOW);
    this.placed.active = isPlaced;
  }
}
