/*
 * Ties a `LoadingBar` to the life of a screen: `init` builds it from the screen's children,
 * `addEvents` starts it, and `complete` lets it finish. `init` must come first, because the other
 * two use `bar`.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { LoadingBar } from '#client/module/common/LoadingBar';
import { Widget } from '#engine/Widget';

/** Covers the screen while something large loads, until `complete`. */
@RefClass
export class LoadingView extends BaseView {
  override skinName = 'resources/prefabs/common/loadingView';
  override isPlayDefaultCloseSound = false;
  @child(Widget) accessor progress!: Widget;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  bar!: LoadingBar;

  override init(): void {
    this.bar = new LoadingBar(this.progress, this.lb_tip);
  }

  override addEvents(): void {
    this.bar.start(this.needs);
  }

  complete(): void {
    // Closing waits for the bar's callback, so whoever calls `complete` can't count on the screen
    // being gone when it returns.
    this.bar.complete(this.needs, () => this.close(true));
  }
}
