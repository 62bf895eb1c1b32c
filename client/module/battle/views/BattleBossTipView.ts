/*
 * Plays a boss warning whose spine events show and hide two captions. The view closes by whichever
 * comes first: the end of the animation, the time limit, or the opening of another screen. The
 * name handed to updateView selects both the spine file and the animation in it.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { isOtherScreen } from '#client/extension/ui/isOtherScreen';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { stopTweens } from '#engine/tween';

/** Whatever happens to the animation, the battle begins after so many seconds. */
const LONGEST = 4;

/** Warns of a boss, with an animation that says when its captions come and go. Whoever wants to go elsewhere isn't held up. */
@RefClass
export class BattleBossTipView extends BaseView {
  override skinName = 'battle/prefabs/view/battle_boss_tip_view';
  override isPlayDefaultCloseSound = false;
  override isBlockInputEvents = false;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(GameSpine) accessor bg_effect!: GameSpine;
  @child(GameLabel) accessor lb_boss!: GameLabel;
  @child(GameLabel) accessor lb_laixi!: GameLabel;

  override addEvents(): void {
    // The first entry of the event's data names the opened view; isOtherScreen decides whether
    // this one gives way.
    this.needs.listen(UIMgr.Ins, UIEventType.Open, (_type: UIEventType, [view]: string[]) => void (isOtherScreen(view!, this) && this.close()));
  }

  override updateView([name]: string[]): void {
    // The captions stay hidden until the animation's own event shows them.
    this.#showCaptions(0);
    // Both listeners are in place before play, so that an early event isn't missed.
    this.bg_effect.setEventListener((_track, { data }) => {
      if (data.name === 'chengxu_zi') this.#showCaptions(255);
      else if (data.name === 'xiaoshi') this.#showCaptions(0);
    });
    this.bg_effect.setCompleteListener(() => this.close());
    this.bg_effect.source = `battle/new_spine/${name}/${name}`;
    this.bg_effect.play(name!, false, true);
    // Closes the view even if the animation never reports its end.
    this.needs.later(LONGEST, () => this.close());
  }

  override removeEvents(): void {
    this.bg_effect.setEventListener(null);
    this.bg_effect.setCompleteListener(null);
  }

  #showCaptions(opacity: number): void {
    for (const { node } of [this.lb_boss, this.lb_laixi]) {
      // A tween still running on the caption would overwrite the opacity set next.
      stopTweens(node);
      node.opacity = opacity;
    }
  }
}
