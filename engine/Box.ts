import { Events } from '#engine/Events';
import { Container } from 'pixi.js';

export type Point = { x: number; y: number };
const DEGREES = Math.PI / 180;

/**
 * Where a node lies, how big it is and how it looks. Its (0,0) is its own anchor point and the origin of its children;
 * y points up, angles turn counter-clockwise in degrees. This file alone knows that the renderer sees it upside down.
 */
export class Box {
  readonly view = new Container();
  readonly events = new Events(() => this.path);
  parent: Box | null = null;
  /** Fingers are thick: it answers on at least so much of the world, also where it is smaller. */
  leastTouch = 0;
  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #angle = 0;
  #opacity = 255;
  #drawn = true;

  constructor(public name = '') {}

  get path(): string {
    return this.parent ? `${this.parent.path}/${this.name}` : this.name;
  }

  get x(): number {
    return this.view.x;
  }

  set x(x: number) {
    this.view.x = x;
    this.#moved();
  }

  get y(): number {
    return 0 - this.view.y;
  }

  set y(y: number) {
    this.view.y = -y;
    this.#moved();
  }

  setPosition(x: number, y: number): void {
    this.view.position.set(x, -y);
    this.#moved();
  }

  get angle(): number {
    return this.#angle;
  }

  set angle(degrees: number) {
    this.#angle = degrees;
    this.view.rotation = -degrees * DEGREES;
    this.#moved();
  }

  get scaleX(): number {
    return this.view.scale.x;
  }

  set scaleX(scale: number) {
    this.view.scale.x = scale;
    this.#moved();
  }

  get scaleY(): number {
    return this.view.scale.y;
  }

  set scaleY(scale: number) {
    this.view.scale.y = scale;
    this.#moved();
  }

  /** Both directions at once; reads the horizontal one. */
  get scale(): number {
    return this.view.scale.x;
  }

  set scale(scale: number) {
    this.view.scale.set(scale);
    this.#moved();
  }

  /** 0 to 255; what lies in the node fades with it. */
  get opacity(): number {
    return this.#opacity;
  }

  set opacity(opacity: number) {
    this.#opacity = Math.min(255, Math.max(0, opacity));
    this.view.alpha = this.#opacity / 255;
    this.#showOrSpare();
  }

  /** Switched off where something else covers it: it and what lies in it live on, but cost no drawing. */
  get drawn(): boolean {
    return this.#drawn;
  }

  set drawn(drawn: boolean) {
    this.#drawn = drawn;
    this.#showOrSpare();
  }

  get width(): number {
    return this.#width;
  }

  set width(width: number) {
    this.setSize(width, this.#height);
  }

  get height(): number {
    return this.#height;
  }

  set height(height: number) {
    this.setSize(this.#width, height);
  }

  setSize(width: number, height: number): void {
    if (width === this.#width && height === this.#height) return;
    this.#width = width;
    this.#height = height;
    this.events.emit('size-changed');
    this.parent?.events.emit('children-changed');
  }

  get anchorX(): number {
    return this.#anchorX;
  }

  get anchorY(): number {
    return this.#anchorY;
  }

  setAnchor(x: number, y: number): void {
    if (x === this.#anchorX && y === this.#anchorY) return;
    this.#anchorX = x;
    this.#anchorY = y;
    this.events.emit('anchor-changed');
  }

  /** The edges of the node's rectangle, in its own space. */
  get left(): number {
    return -this.#anchorX * this.#width;
  }

  get bottom(): number {
    return -this.#anchorY * this.#height;
  }

  get right(): number {
    return this.left + this.#width;
  }

  get top(): number {
    return this.bottom + this.#height;
  }

  /** The middle of its rectangle, in the world. */
  get middle(): Point {
    return this.toWorld({ x: (this.left + this.right) / 2, y: (this.bottom + this.top) / 2 });
  }

  toWorld(point: Point): Point {
    let { x, y } = point;
    for (let node: Box | null = this; node?.parent; node = node.parent) {
      const sin = Math.sin(node.#angle * DEGREES);
      const cos = Math.cos(node.#angle * DEGREES);
      const [sx, sy] = [x * node.scaleX, y * node.scaleY];
      x = node.x + sx * cos - sy * sin;
      y = node.y + sx * sin + sy * cos;
    }
    return { x, y };
  }

  toLocal(point: Point): Point {
    if (!this.parent) return point;
    const outer = this.parent.toLocal(point);
    const [x, y] = [outer.x - this.x, outer.y - this.y];
    const sin = Math.sin(this.#angle * DEGREES);
    const cos = Math.cos(this.#angle * DEGREES);
    return { x: (x * cos + y * sin) / this.scaleX, y: (y * cos - x * sin) / this.scaleY };
  }

  /** Whether a point of the world lies in the node's rectangle. */
  contains(point: Point): boolean {
    const { x, y } = this.toLocal(point);
    return x >= this.left && x <= this.right && y >= this.bottom && y <= this.top;
  }

  /** How far beyond its edges it still answers touches, in its own units. */
  get touchMargin(): Point {
    let [scaleX, scaleY] = [1, 1];
    for (let node: Box | null = this; node; node = node.parent) {
      scaleX *= Math.abs(node.scaleX);
      scaleY *= Math.abs(node.scaleY);
    }
    return { x: Math.max(0, this.leastTouch / scaleX - this.width) / 2, y: Math.max(0, this.leastTouch / scaleY - this.height) / 2 };
  }

  /** Whether a touch there is still meant for it. */
  reaches(point: Point): boolean {
    if (!this.leastTouch) return this.contains(point);
    const [{ x, y }, margin] = [this.toLocal(point), this.touchMargin];
    return x >= this.left - margin.x && x <= this.right + margin.x && y >= this.bottom - margin.y && y <= this.top + margin.y;
  }

  /** The renderer would draw what can't be seen all the same. */
  #showOrSpare(): void {
    this.view.renderable = this.#drawn && this.#opacity > 0;
  }

  #moved(): void {
    if (this.events.has('transform-changed')) this.events.emit('transform-changed');
  }
}
