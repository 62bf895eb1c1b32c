import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { FightUpEffect, type FightUp } from '#client/module/common/effects/FightUpEffect';

/** Effects over the whole screen. They keep no touch to themselves, and the view closes when they have ended. */
@RefClass
export class CommonEffectView extends BaseView {
  override skinName = 'resources/prefabs/common/commonEffectView';
  override isPlayDefaultCloseSound = false;
  override isBlockInputEvents = false;
  @child(FightUpEffect, 'fightUpGroup') accessor fightUp!: FightUpEffect;

  override updateView(data: FightUp): void {
    this.fightUp.playEffect(data, () => this.close());
  }
}
