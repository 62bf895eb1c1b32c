import { RefClass } from '#client/extension/basecore/RefDecorator';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import { TouchType, type Touch } from '#engine/Touches';

/** Tells that a button is held down, and then again and again until it's let go. */
@RefClass
export class LongTouchButtonComponent extends ComponentListener {
  /** Seconds until a touch is a long one, and between the repeats. */
  delay = 0.4;
  interval = 0.08;
  /** Whether the touch, or the last one, was a long one: the tap at its end is then none. */
  wasLong = false;
  #untilNext = Infinity;

  protected override onEnable(): void {
    this.needs.on(this.node, TouchType.Start, this.#press);
    this.needs.on(this.node, TouchType.End, this.#release);
    this.needs.on(this.node, TouchType.Cancel, this.#release);
  }

  protected override onDisable(): void {
    this.#release();
  }

  protected override update(seconds: number): void {
    this.#untilNext -= seconds;
    while (this.#untilNext <= 0) {
      this.#untilNext += this.interval;
      if (!this.wasLong) this.dispatchEvent(LongTouchEventType.OnLongTouchStart);
      this.wasLong = true;
      this.dispatchEvent(LongTouchEventType.OnTouching);
    }
  }

  #press(touch: Touch): void {
    touch.keep();
    this.wasLong = false;
    this.#untilNext = this.delay;
  }

  #release(): void {
    this.#untilNext = Infinity;
  }
}
