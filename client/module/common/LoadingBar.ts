import { AvatarLO } from '#client/config/lo/AvatarLO';
import type { GameLabel } from '#client/extension/display/GameLabel';
import type { Needs } from '#client/extension/ui/Needs';
import { easing } from '#engine/easing';
import { tween, type Tween } from '#engine/tween';
import type { Widget } from '#engine/Widget';

/** Nobody knows how long a load takes: the bar runs ahead and waits for `complete`. Meanwhile it tells of the town's people. */
export class LoadingBar {
  /** Seconds between two stories. */
  static readonly FunnyTipSwitchTime = 2.5;
  /** What the bar pretends to load in a second, and where it waits for the real end. */
  static readonly FakerSpeed = 0.35;
  static readonly FixRate = 0.85;
  /** Seconds from there to the end, and how long the full bar is seen. */
  static readonly ToEndTime = 0.25;
  static readonly CompleteDelayTime = 0.3;

  #rightMargin = 1;
  #running: Tween<LoadingBar> | null = null;

  constructor(
    private readonly progress: Widget,
    private readonly tip: GameLabel,
  ) {}

  /** What the bar lacks, as a part of its length. */
  get rightMargin(): number {
    return this.#rightMargin;
  }

  set rightMargin(part: number) {
    this.#rightMargin = part;
    this.progress.right = part * this.progress.node.parent!.width;
    this.progress.align();
  }

  /** Until the needs are released. */
  start(needs: Needs): void {
    const { FixRate, FakerSpeed, FunnyTipSwitchTime } = LoadingBar;
    this.rightMargin = 1;
    this.#run(FixRate / FakerSpeed, 1 - FixRate);
    this.#tellStory();
    needs.every(FunnyTipSwitchTime, () => this.#tellStory());
    needs.add(() => this.#running?.stop());
  }

  /** All is there; `done` follows when the full bar has been seen. */
  complete(needs: Needs, done: () => void): void {
    this.#run(LoadingBar.ToEndTime, 0);
    needs.later(LoadingBar.ToEndTime + LoadingBar.CompleteDelayTime, done);
  }

  #run(seconds: number, rightMargin: number): void {
    this.#running?.stop();
    this.#running = tween<LoadingBar>(this).to(seconds, { rightMargin }, easing.quadOut).start();
  }

  /** None before the tables are read. */
  #tellStory(): void {
    const stories = AvatarLO.store.getValues().filter(({ desc }) => desc);
    const { name, desc } = stories[Math.floor(Math.random() * stories.length)] ?? { name: '', desc: '' };
    this.tip.string = name && `${name}\n${desc}`;
  }
}
