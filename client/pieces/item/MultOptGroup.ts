import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { LongTouchEventType } from '#client/extension/display/GameBtn/LongTouchEventType';
import { LongTouchButtonComponent } from '#client/extension/display/LongTouchButtonComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { optionalChild } from '#client/extension/prefab/child';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import { MultOptGroupTypes } from '#client/pieces/item/MultOptGroupTypes';
import { Label } from '#engine/Label';

/** Between two buttons. */
const GAP = 10;

/** Chooses a number by buttons that add and take away. */
@RefClass
export class MultOptGroup extends ComponentListener {
  /** Told when the player wants more than the most. */
  maxTips = '';
  @optionalChild(GameButton, 'reduce10') accessor r10Btn: GameButton | null = null;
  @optionalChild(GameButton, 'reduce1') accessor r1Btn: GameButton | null = null;
  @optionalChild(GameButton, 'add1') accessor a1Btn: GameButton | null = null;
  @optionalChild(GameButton, 'add10') accessor a10Btn: GameButton | null = null;
  @optionalChild(GameButton, 'addMax') accessor maxBtn: GameButton | null = null;
  @optionalChild(Label) accessor useNum: Label | null = null;
  #num = 1;
  #min = 1;
  #max = 1;

  get num(): number {
    return this.#num;
  }

  set num(num: number) {
    const next = Mathf.clamp(num, this.#min, this.#max);
    if (this.useNum) this.useNum.string = String(next);
    if (next === this.#num) return;
    this.#num = next;
    this.dispatchEvent(MultOptGroupTypes.NumberChanged, next);
  }

  get min(): number {
    return this.#min;
  }

  set min(min: number) {
    this.#min = min;
    this.num = this.#num;
  }

  get max(): number {
    return this.#max;
  }

  set max(max: number) {
    this.#max = max;
    this.num = this.#num;
  }

  /** After some of the buttons have come or gone. */
  closeRanks(): void {
    const shown = this.node.children.filter(({ active }) => active);
    let x = -shown.reduce((sum, { width }) => sum + width + GAP, -GAP) / 2;
    for (const child of shown) {
      child.x = x + child.width / 2;
      x += child.width + GAP;
    }
  }

  protected override onLoad(): void {
    this.#step(this.r10Btn, -10);
    this.#step(this.r1Btn, -1);
    this.#step(this.a1Btn, 1);
    this.#step(this.a10Btn, 10);
    this.maxBtn?.onTap(() => this.#add(this.#max - this.#num || 1));
    this.num = this.#num;
  }

  /** A tap makes one step, a long touch many. */
  #step(button: GameButton | null, change: number): void {
    const long = button?.getComponent(LongTouchButtonComponent);
    long?.addListener(LongTouchEventType.OnTouching, () => (this.num += change), this);
    button?.onTap(() => !long?.wasLong && this.#add(change));
  }

  #add(change: number): void {
    if (change > 0 && this.#num === this.#max && this.maxTips) PopMgr.Ins.show(this.maxTips);
    this.num += change;
  }
}
