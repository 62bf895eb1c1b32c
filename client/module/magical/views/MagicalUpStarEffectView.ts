import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';

/** The light of a new star, over everything. `endCb` hears when it has gone out. */
@RefClass
export class MagicalUpStarEffectView extends BaseView {
  override skinName = 'magical/prefabs/magicalUpStarEffectView';
  override useDefaultAnimation = false;
  @child(GameSpine) accessor upStarEffect!: GameSpine;
  #endCb: (() => void) | null = null;

  override updateView({ endCb }: { endCb?: () => void }): void {
    this.#endCb = endCb ?? null;
    this.upStarEffect.setCompleteListener(() => this.close());
    this.needs.nextFrame(() => this.upStarEffect.play('ui_sxcg', false, true));
  }

  /** Whoever waits for the end hears of it however the view closes. */
  override onClose(): void {
    this.upStarEffect.setCompleteListener(null);
    this.#endCb?.();
    this.#endCb = null;
  }
}
