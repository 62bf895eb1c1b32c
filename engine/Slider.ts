import { Component } from '#engine/Component';
import { TouchType, type Touch } from '#engine/Touches';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Slider: Slider;
  }
}

/** Told by the node with the new value while the player drags. */
export const SLID = 'slid';

/** A value between 0 and 1 that the finger sets. Its child "knob" stands there, its child "bar" reaches so far. */
@component
export class Slider extends Component {
  #value = 0;

  get value(): number {
    return this.#value;
  }

  set value(value: number) {
    this.#value = Math.min(1, Math.max(0, value));
    this.#show();
  }

  protected override onEnable(): void {
    this.node.on(TouchType.Start, this.#press, this);
    this.node.on(TouchType.Move, this.#drag, this);
    this.#show();
  }

  protected override onDisable(): void {
    this.node.off(TouchType.Start, this.#press, this);
    this.node.off(TouchType.Move, this.#drag, this);
  }

  #press(touch: Touch): void {
    touch.keep();
    this.#drag(touch);
  }

  #drag(touch: Touch): void {
    this.value = (this.node.toLocal(touch).x - this.node.left) / this.node.width;
    this.node.emit(SLID, this.#value);
  }

  #show(): void {
    const reach = this.#value * this.node.width;
    const [knob, bar] = [this.node.getChildByName('knob'), this.node.getChildByName('bar')];
    if (knob) knob.x = this.node.left + reach;
    if (bar) bar.width = reach;
  }
}
