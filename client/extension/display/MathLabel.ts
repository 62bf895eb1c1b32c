import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';

/** A number with a text before it and one after it: "x", 12.34, "万". */
@RefClass
export class MathLabel extends GameLabel {
  #value = 0;
  #shown = 0;
  #prefix = '';
  #suffix = '';

  get value(): number {
    return this.#value;
  }

  set value(value: number) {
    this.#value = value;
    this.#show(value);
  }

  /** Runs a number up or down: `tween(label).to(0.5, { tempValue: 800 })`. */
  get tempValue(): number {
    return this.#shown;
  }

  set tempValue(value: number) {
    this.#show(Math.floor(value));
  }

  get prefix(): string {
    return this.#prefix;
  }

  set prefix(prefix: string) {
    this.#prefix = prefix;
    this.#show(this.#shown);
  }

  get suffix(): string {
    return this.#suffix;
  }

  set suffix(suffix: string) {
    this.#suffix = suffix;
    this.#show(this.#shown);
  }

  #show(value: number): void {
    this.#shown = value;
    this.string = `${this.#prefix}${value}${this.#suffix}`;
  }
}
