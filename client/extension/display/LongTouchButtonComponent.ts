import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { TouchType, type Touch } from '#engine/Touches';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    LongTouchButtonComponent: LongTouchButtonComponent;
  }
}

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
    this.node.on(TouchType.Start, this.#press, this);
    this.node.on(TouchType.End, this.#release, this);
    this.node.on(TouchType.Cancel, this.#release, this);
  }

  protected override onDisable(): void {
    this.node.off(TouchType.Start, this.#press, this);
    this.node.off(TouchType.End, this.#release, this);
    this.node.off(TouchType.Cancel, this.#release, this);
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
