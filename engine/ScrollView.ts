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
const SLOWEST = 20;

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
  #drag: { touch: Touch; x: number; y: number } | null = null;
  #speed = { x: 0, y: 0 };
  #gliding = false;
  #moved = { x: 0, y: 0 };
  #tween: Tween<object> | null = null;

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
    this.#speed = { x: 0, y: 0 };
    if (moving) this.#end();
  }

  protected override onEnable(): void {
    const { node } = this;
    node.on(TouchType.Start, this.#touchStart, this);
    node.on(TouchType.Watch, this.#watch, this);
    node.on(TouchType.Move, this.#drags, this);
    node.on(TouchType.End, this.#release, this);
    node.on(TouchType.Cancel, this.#release, this);
    node.on(TouchType.Wheel, this.#wheel, this);
  }

  protected override onDisable(): void {
    const { node } = this;
    node.off(TouchType.Start, this.#touchStart, this);
    node.off(TouchType.Watch, this.#watch, this);
    node.off(TouchType.Move, this.#drags, this);
    node.off(TouchType.End, this.#release, this);
    node.off(TouchType.Cancel, this.#release, this);
    node.off(TouchType.Wheel, this.#wheel, this);
    this.#drag = null;
    this.stop();
  }

  protected override update(seconds: number): void {
    if (this.isDragging) {
      if (seconds > 0) this.#speed = { x: this.#moved.x / seconds, y: this.#moved.y / seconds };
      this.#moved = { x: 0, y: 0 };
    } else if (this.#gliding) this.#glide(seconds);
  }

  #touchStart(touch: Touch): void {
    if (!this.scrollable) return;
    touch.keep();
    this.#grab(touch);
  }

  /** A child has the touch; it loses it when the finger moves far enough along. */
  #watch(touch: Touch): void {
    if (!this.scrollable || touch.keeper === this.node) return;
    if (touch.phase === 'start') this.#grab(touch);
    else if (touch.phase === 'end') this.#drag = null;
    else if (this.#movesAlong(touch)) touch.take(this.node);
  }

  #grab(touch: Touch): void {
    this.stop();
    this.#drag = { touch, x: touch.x, y: touch.y };
    this.#moved = { x: 0, y: 0 };
  }

  #movesAlong({ x, y, start }: Touch): boolean {
    const [dx, dy] = [Math.abs(x - start.x), Math.abs(y - start.y)];
    return (this.vertical && dy > DRAG_BEGINS && (this.horizontal || dy >= dx)) || (this.horizontal && dx > DRAG_BEGINS && (this.vertical || dx > dy));
  }

  #drags(touch: Touch): void {
    const drag = this.#drag;
    if (!drag) return;
    const dx = this.horizontal ? drag.x - touch.x : 0;
    const dy = this.vertical ? touch.y - drag.y : 0;
    if (!dx && !dy) return;
    if (!this.#gliding) this.node.emit(ScrollEvent.Began, this);
    this.#gliding = true;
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
    if (!this.inertia) this.#speed = { x: 0, y: 0 };
  }

  #glide(seconds: number): void {
    const { offset, maxOffset } = this;
    const x = this.#step(offset.x, 'x', maxOffset.x, seconds);
    const y = this.#step(offset.y, 'y', maxOffset.y, seconds);
    this.#place(x, y);
    const resting = Math.abs(this.#speed.x) < SLOWEST && Math.abs(this.#speed.y) < SLOWEST;
    if (resting && x === clamp(x, maxOffset.x) && y === clamp(y, maxOffset.y)) this.#end();
  }

  #step(offset: number, axis: 'x' | 'y', max: number, seconds: number): number {
    const inside = clamp(offset, max);
    if (offset !== inside) {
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

const clamp = (value: number, max: number): number => Math.min(max, Math.max(0, value));
