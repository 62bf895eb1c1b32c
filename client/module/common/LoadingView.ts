import { AvatarLO } from '#client/config/lo/AvatarLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameLabel } from '#client/extension/components/GameLabel';
import { BaseView } from '#client/extension/ui/BaseView';
import { easing } from '#engine/easing';
import { tween, type Tween } from '#engine/tween';
import { Widget } from '#engine/Widget';

/** Tells of the town's people while something loads. Nobody knows how long that takes: the bar runs ahead and waits for `complete`. */
@RefClass
export class LoadingView extends BaseView {
  /** Seconds between two stories. */
  static readonly FunnyTipSwitchTime = 2.5;
  /** What the bar pretends to load in a second, and where it waits for the real end. */
  static readonly FakerSpeed = 0.35;
  static readonly FixRate = 0.85;
  /** Seconds from there to the end, and how long the full bar is seen. */
  static readonly ToEndTime = 0.25;
  static readonly CompleteDelayTime = 0.3;

  override skinName = 'resources/prefabs/common/loadingView';
  override isPlayDefaultCloseSound = false;
  @child(Widget) accessor progress!: Widget;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  #rightMargin = 1;
  #running: Tween<LoadingView> | null = null;

  /** What the bar lacks, as a part of its length. */
  get rightMargin(): number {
    return this.#rightMargin;
  }

  set rightMargin(part: number) {
    this.#rightMargin = part;
    this.progress.right = part * this.progress.node.parent!.width;
    this.progress.align();
  }

  override initRunData(): void {
    this.rightMargin = 1;
    this.#run(LoadingView.FixRate / LoadingView.FakerSpeed, 1 - LoadingView.FixRate);
    this.#tellStory();
  }

  override addEvents(): void {
    this.needs.every(LoadingView.FunnyTipSwitchTime, () => this.#tellStory());
    this.needs.add(() => this.#running?.stop());
  }

  /** All is there. */
  complete(): void {
    this.#run(LoadingView.ToEndTime, 0);
    this.needs.later(LoadingView.ToEndTime + LoadingView.CompleteDelayTime, () => this.close(true));
  }

  #run(seconds: number, rightMargin: number): void {
    this.#running?.stop();
    this.#running = tween<LoadingView>(this).to(seconds, { rightMargin }, easing.quadOut).start();
  }

  /** None before the tables are read. */
  #tellStory(): void {
    const stories = AvatarLO.store.getValues().filter(({ desc }) => desc);
    const { name, desc } = stories[Math.floor(Math.random() * stories.length)] ?? { name: '', desc: '' };
    this.lb_tip.string = name && `${name}\n${desc}`;
  }
}
