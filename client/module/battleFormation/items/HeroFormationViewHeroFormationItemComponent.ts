import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { Hero } from '#client/module/hero/types/Hero';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { easing } from '#engine/easing';
import { Node, type Point } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

type Place = { hero: Hero | null };

const common = ResPathUtils.getCommonTexturePath;
/** By quality. */
const STAR_GROUNDS: Record<number, string> = {
  3: 'hero/new_ui/formation/bz_img_xingxingdi',
  4: common('common/common_img_bzzise'),
  5: common('common/common_img_cengse'),
  6: common('common/common_img_hongse'),
  7: common('common/common_img_jinse'),
};
/** Pixels a second. */
const PACE = 900;
const [FALL, FALL_SECONDS] = [230, 0.26];

/** A place of a formation: light on the floor, and whoever stands in it with his stars, trade, level and name. */
@RefClass
export class HeroFormationViewHeroFormationItemComponent extends BaseComponent<Place> {
  /** He looks to the left. */
  flipX = false;
  @child(GameSprite) accessor base!: GameSprite;
  @child(Node) accessor infoGroup!: Node;
  @child(GameLabel) accessor heroLevel!: GameLabel;
  @child(GameSprite) accessor heroProfession!: GameSprite;
  @child(GameLabel) accessor heroName!: GameLabel;
  @child(HeroStarComponent) accessor heroStarNode!: HeroStarComponent;
  @child(RoleSpine) accessor heroNode!: RoleSpine;
  @child(GameSprite) accessor starBg!: GameSprite;
  @child(GameSpine) accessor landing!: GameSpine;
  #scale = 1;

  get hasHero(): boolean {
    return Boolean(this._data?.hero);
  }

  override setData(place: Place): void {
    super.setData(place);
    const { hero } = place;
    this.infoGroup.active = hero !== null;
    this.infoGroup.scaleX = 1;
    const loader = hero && HeroDataLoader.of(hero);
    this.base.source = `hero/new_ui/formation/place_${loader?.color ?? 0}`;
    this.heroNode.source = loader?.model ?? '';
    if (!loader) return;
    this.heroLevel.string = String(hero.level);
    this.heroName.string = loader.name;
    this.heroProfession.source = PROFESSION_CONFIG[loader.config!.profession as 1].smallIcon;
    this.heroStarNode.data = hero.starLevel;
    this.starBg.source = STAR_GROUNDS[loader.color] ?? STAR_GROUNDS[3]!;
  }

  /** Only the light remains, and whoever is being carried away. */
  hideModel(): void {
    this.infoGroup.scaleX = 0;
  }

  returnToNormal(): void {
    this.setData(this._data);
  }

  /** At once, whatever he was doing. */
  stand(): void {
    const { node } = this.heroNode;
    stopTweens(node);
    node.setPosition(0, 0);
    this.heroNode.scale = this.#scale;
    this.heroNode.isFlipX = this.flipX;
    this.heroNode.play(ROLE_ACTION.DJ, true);
  }

  protected override onLoad(): void {
    this.#scale = this.heroNode.scale;
  }

  // --- how he gets there

  /** From a point of the world, on his own feet. */
  comeFrom(point: Point): void {
    this.stand();
    const { node } = this.heroNode;
    const { x, y } = this.node.toLocal(point);
    const seconds = Math.min(0.45, Math.max(0.12, Math.hypot(x, y) / PACE));
    node.setPosition(x, y);
    this.heroNode.isFlipX = x > 0 !== this.flipX;
    this.heroNode.play(ROLE_ACTION.PB, true);
    tween(node).to(seconds, { x: 0, y: 0 }, easing.sineInOut).call(() => this.stand()).start();
  }

  /** New in the team: out of the light, with a thud. */
  land(): void {
    this.stand();
    const { node } = this.heroNode;
    const { scaleX, scaleY } = node;
    node.setPosition(0, FALL);
    tween(node)
      .to(FALL_SECONDS, { y: 0 }, easing.quadIn)
      .call(() => this.landing.play('ui_sjcg', false, true))
      .to(0.08, { scaleX: scaleX * 1.12, scaleY: scaleY * 0.84 })
      .to(0.22, { scaleX, scaleY }, easing.backOut)
      .start();
  }
}
