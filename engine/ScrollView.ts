import { Component } from '#engine/Component';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    ScrollView: ScrollView;
  }
}

export const ScrollEvent = {
  Began: 'scroll-began',
  Scrolling: 'scrolling',
  Ended: 'scroll-ended',
} as const;

/** A finger that moves this far scrolls; less is a tap on what lies below. */
const DRAG_BEGINS = 12;
/** Part of the speed that is left after a second. */
const GLIDE = 0.08;
/** The speed follows the finger by this power a second: many frames pass without a movement, also while it flies along. */
const HASTE = 10;
const SLOWEST = 20;
/** What moves faster is caught by a touch, not tapped. */
const CAUGHT = 150;

/** Shows a part of its child "content", which the finger moves. Offsets count from the upper left end. */
@component
export class ScrollView extends Component {
  horizontal = false;
  vertical = true;
  /** Gives way past the ends and springs back. */
  elastic = true;
  /** Goes on when the finger leaves. */
  inertia = true;
  /** Off while something must hold still. */
  scrollable = true;
  #content: Node | null = null;
  /** The finger that came last, and where it was. */
  #drag: { touch: Touch; x: number; y: number } | null = null;
  readonly #moved = { x: 0, y: 0 };
  readonly #speed = { x: 0, y: 0 };
  /** From the first movement of the finger until it rests again. */
  #gliding = false;
  /** A size changed, or a finger held it where it can't stay. */
  #mayLieBeyond = false;
  #tween: Tween<object> | null = null;
  /** Where its own upper left corner was, from its middle. */
  readonly #corner = { x: 0, y: 0 };

  get content(): Node {
    return (this.#content ??= this.node.find('content') ?? this.#fail());
  }

  get offset(): { x: number; y: number } {
    const { node, content } = this;
    return { x: node.left - (content.x + content.left), y: content.y + content.top - node.top };
  }

  get maxOffset(): { x: number; y: number } {
    return { x: Math.max(0, this.content.width - this.node.width), y: Math.max(0, this.content.height - this.node.height) };
  }

  get isDragging(): boolean {
    return this.#drag?.touch.keeper === this.node;
  }

  get isMoving(): boolean {
    return this.isDragging || this.#gliding || this.#tween !== null;
  }

  scrollTo(x: number, y: number, seconds = 0): void {
    this.stop();
    const max = this.maxOffset;
    const [toX, toY] = [clamp(x, max.x), clamp(y, max.y)];
    if (!seconds) {
      this.#place(toX, toY);
      return;
    }
    const from = this.offset;
    this.node.emit(ScrollEvent.Began, this);
    this.#tween = tween<object>(this)
      .drive(seconds, (done) => this.#place(from.x + (toX - from.x) * done, from.y + (toY - from.y) * done), easing.cubicOut)
      .call(() => this.#end())
      .start();
  }

  scrollToStart(seconds = 0): void {
    this.scrollTo(0, 0, seconds);
  }

  scrollToEnd(seconds = 0): void {
    this.scrollTo(this.maxOffset.x, this.maxOffset.y, seconds);
  }

  /** Holds where it is. */
  stop(): void {
    const moving = this.#gliding || this.#tween !== null;
    this.#tween?.stop();
    this.#speed.x = this.#speed.y = 0;
    if (moving) this.#end();
  }

  protected override onEnable(): void {
    const { node } = this;
    Object.assign(this.#corner, { x: node.left, y: node.top });
    node.on('size-changed', this.#keepPlace, this);
    this.content.on('size-changed', this.#look, this);
    node.on(TouchType.Start, this.#keep, this);
    node.on(TouchType.Watch, this.#watch, this);
    node.on(TouchType.Move, this.#drags, this);
    node.on(TouchType.Wheel, this.#wheel, this);
  }

  protected override onDisable(): void {
    const { node } = this;
    node.off('size-changed', this.#keepPlace, this);
    this.content.off('size-changed', this.#look, this);
    node.off(TouchType.Start, this.#keep, this);
    node.off(TouchType.Watch, this.#watch, this);
    node.off(TouchType.Move, this.#drags, this);
    node.off(TouchType.Wheel, this.#wheel, this);
    this.#drag = null;
    this.stop();
  }

  protected override update(seconds: number): void {
    if (this.isDragging) this.#follow(seconds);
    else if (this.#gliding) this.#glide(seconds);
    else if (this.#mayLieBeyond && !this.#tween) {
      this.#mayLieBeyond = false;
      if (this.#liesBeyond) this.#begin();
    }
  }

  #look(): void {
    this.#mayLieBeyond = true;
  }

  /** A screen that gets lower, as by a phone's keyboard, cuts off the end and not what one reads. */
  #keepPlace(): void {
    const { node, content } = this;
    if (this.horizontal) content.x += node.left - this.#corner.x;
    if (this.vertical) content.y += node.top - this.#corner.y;
    Object.assign(this.#corner, { x: node.left, y: node.top });
    this.#look();
  }

  get #liesBeyond(): boolean {
    const { offset, maxOffset } = this;
    return (this.horizontal && isBeyond(offset.x, maxOffset.x)) || (this.vertical && isBeyond(offset.y, maxOffset.y));
  }

  #begin(): void {
    if (this.#gliding) return;
    this.#gliding = true;
    this.node.emit(ScrollEvent.Began, this);
  }

  #follow(seconds: number): void {
    const part = 1 - Math.exp(-seconds * HASTE);
    if (seconds > 0) {
      this.#speed.x += (this.#moved.x / seconds - this.#speed.x) * part;
      this.#speed.y += (this.#moved.y / seconds - this.#speed.y) * part;
    }
    this.#moved.x = this.#moved.y = 0;
  }

  #keep(touch: Touch): void {
    if (this.scrollable) touch.keep();
  }

  /** It, or something in it, has the touch. When the finger moves far enough along, the touch scrolls. */
  #watch(touch: Touch): void {
    if (touch.phase === 'start') {
      if (!this.scrollable) return;
      const isCaught = this.#gliding && Math.hypot(this.#speed.x, this.#speed.y) > CAUGHT;
      this.#grab(touch);
      if (isCaught) touch.take(this.node);
    } else if (this.#drag?.touch !== touch) return;
    else if (touch.phase === 'end') this.#release();
    else if (!touch.taken && this.scrollable && this.#movesAlong(touch)) {
      touch.take(this.node);
      this.#grab(touch);
    }
  }

  #grab(touch: Touch): void {
    this.stop();
    this.#drag = { touch, x: touch.x, y: touch.y };
    this.#moved.x = this.#moved.y = 0;
  }

  #movesAlong({ x, y, start }: Touch): boolean {
    const [dx, dy] = [Math.abs(x - start.x), Math.abs(y - start.y)];
    if (this.horizontal && this.vertical) return Math.max(dx, dy) > DRAG_BEGINS;
    return this.vertical ? dy > DRAG_BEGINS && dy >= dx : this.horizontal && dx > DRAG_BEGINS && dx > dy;
  }

  #drags(touch: Touch): void {
    const drag = this.#drag;
    if (drag?.touch !== touch || !touch.taken) return;
    const dx = this.horizontal ? drag.x - touch.x : 0;
    const dy = this.vertical ? touch.y - drag.y : 0;
    if (!dx && !dy) return;
    this.#begin();
    drag.x = touch.x;
    drag.y = touch.y;
    this.#moved.x += dx;
    this.#moved.y += dy;
    const { offset, maxOffset } = this;
    this.#place(offset.x + this.#yield(offset.x, dx, maxOffset.x), offset.y + this.#yield(offset.y, dy, maxOffset.y));
  }

  /** Past its ends the content follows half as far, or not at all. */
  #yield(offset: number, change: number, max: number): number {
    const next = offset + change;
    if (next >= 0 && next <= max) return change;
    return this.elastic ? change / 2 : clamp(next, max) - offset;
  }

  #release(): void {
    this.#drag = null;
    this.#mayLieBeyond = true;
    if (!this.inertia) this.#speed.x = this.#speed.y = 0;
  }

  #glide(seconds: number): void {
    const { offset, maxOffset } = this;
    this.#place(this.#step(offset.x, 'x', maxOffset.x, seconds), this.#step(offset.y, 'y', maxOffset.y, seconds));
    const resting = Math.abs(this.#speed.x) < SLOWEST && Math.abs(this.#speed.y) < SLOWEST;
    if (resting && !this.#liesBeyond) this.#end();
  }

  #step(offset: number, axis: 'x' | 'y', max: number, seconds: number): number {
    if (isBeyond(offset, max)) {
      const inside = clamp(offset, max);
      this.#speed[axis] = 0;
      const next = offset + (inside - offset) * Math.min(1, seconds * 12);
      return Math.abs(next - inside) < 0.5 ? inside : next;
    }
    this.#speed[axis] *= GLIDE ** seconds;
    const next = offset + this.#speed[axis] * seconds;
    return this.elastic ? next : clamp(next, max);
  }

  #wheel(event: { amount: number; kept: boolean }): void {
    if (!this.scrollable) return;
    event.kept = true;
    const { offset } = this;
    this.scrollTo(offset.x + (this.vertical ? 0 : event.amount), offset.y + (this.vertical ? event.amount : 0));
  }

  #place(x: number, y: number): void {
    const { node, content } = this;
    const before = { x: content.x, y: content.y };
    if (this.horizontal) content.x = node.left - x - content.left;
    if (this.vertical) content.y = node.top + y - content.top;
    if (content.x !== before.x || content.y !== before.y) node.emit(ScrollEvent.Scrolling, this);
  }

  #end(): void {
    this.#gliding = false;
    this.#tween = null;
    this.node.emit(ScrollEvent.Ended, this);
  }

  #fail(): never {
    throw new Error(`${this.node.path} scrolls nothing: it has no child "content"`);
  }
}

/** Places are sums: they aren't exact. */
const isBeyond = (offset: number, max: number): boolean => offset < -0.01 || offset > max + 0.01;
const clamp = (value: number, max: number): number => Math.min(max, Math.max(0, value));
