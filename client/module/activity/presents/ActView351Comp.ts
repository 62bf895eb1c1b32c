/*
 * Draws one place of the ranking from a Loved record. The component keeps no link to the activity:
 * a tap on its button calls the `give` that came with the data, and the view behind it does the
 * rest.
 */
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { jump } from '#client/extension/moments/jump';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { Popularity } from '#client/rules/presents';

/** `own`: flowers of the player; `missing`: those to the place before. */
export type Loved = Popularity & { own: number; place: number; missing: number; give: () => void };

/** Somebody in his blossom. */
@RefClass
export class ActView351Comp extends BaseComponent<Loved> {
  @child(GameLabel) accessor num_lb!: GameLabel;
  @child(GameLabel) accessor rank!: GameLabel;
  @child(GameLabel) accessor nameLb!: GameLabel;
  @child(RoleSpine) accessor roleSpine!: RoleSpine;
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameButton) accessor button!: GameButton;
  @child(GameLabel) accessor lb_missing!: GameLabel;

  override setData(data: Loved): void {
    // Read before super.setData takes the new record, so that the last line can compare the two
    // heroes.
    const before = this.data;
    super.setData(data);
    const { hero, count, own, place, missing } = data;
    const loader = new HeroDataLoader();
    loader.init({ type: Entity.EEntityTypeHero, code: hero, num: 1 });
    this.roleSpine.source = loader.model;
    this.nameLb.string = loader.name;
    this.num_lb.string = String(count);
    this.rank.string = String(place);
    // The gap comes first; where it is 0, as on the first place, the player's own flowers are
    // shown, or the praise if there are none.
    this.lb_missing.string = missing ? i18n`差${missing}捧` : own ? i18n`我送了${own}捧` : i18n('人气第一');
    // Jumps when another hero takes over this place, but not on the first fill or when just the
    // numbers change.
    if (before && before.hero !== hero) jump(this.node);
  }

  protected override onLoad(): void {
    // Looks up the data at the time of the tap, so the hero shown now gets the flowers.
    this.button.onTap(() => this.data.give());
  }
}
