import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/** A bar whose sections are equally long, whatever values they end at. */
@RefClass
export class UnequalProgressBar extends BaseComponent {
  @child(commonProgressBar) accessor progress!: commonProgressBar;
  #sections: readonly number[] = [];
  #curValue = 0;
  #maxValue = Infinity;

  /** The values at which the sections end, in rising order. */
  get sections(): readonly number[] {
    return this.#sections;
  }

  set sections(ends: readonly number[]) {
    this.#sections = ends;
    this.#draw();
  }

  get curValue(): number {
    return this.#curValue;
  }

  set curValue(value: number) {
    this.#curValue = value;
    this.#draw();
  }

  get maxValue(): number {
    return this.#maxValue;
  }

  set maxValue(value: number) {
    this.#maxValue = value;
    this.#draw();
  }

  /** How much of the whole bar is filled. */
  get part(): number {
    return this.#sections.length ? this.#passed / this.#sections.length : 0;
  }

  #draw(): void {
    this.progress.init(this.#passed, this.#sections.length);
  }

  /** Sections, with the part of the one that has begun. */
  get #passed(): number {
    const value = Math.min(this.#curValue, this.#maxValue);
    const passed = this.#sections.filter((end) => end <= value).length;
    const [from = 0, to = Infinity] = [this.#sections[passed - 1], this.#sections[passed]];
    return passed + Math.max(0, value - from) / (to - from);
  }
}
