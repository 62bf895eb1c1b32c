import { Container } from 'pixi.js';
import type { Component } from '#engine/Component';
import { Events } from '#engine/Events';
import type { World } from '#engine/World';

export type Point = { x: number; y: number };
type ComponentClass<T extends Component> = abstract new () => T;
const DEGREES = Math.PI / 180;

/** An event that climbs from its node to the root until somebody stops it. */
export class NodeEvent {
  stopped = false;

  constructor(
    readonly type: string,
    readonly target: Node,
    readonly data: unknown,
  ) {}

  stop(): void {
    this.stopped = true;
  }
}

/**
 * A thing on screen. Its (0,0) is its own anchor point and the origin of its children; y points up, angles turn
 * counter-clockwise in degrees. This file alone knows that the renderer sees it upside down.
 *
 * Events: "transform-changed", "size-changed", "anchor-changed", "active-changed", "children-changed" (one came,
 * went, moved among its siblings, appeared, disappeared or changed its size), those of `Touches`, and any own.
 */
export class Node {
  readonly view = new Container();
  readonly events = new Events(() => this.path);
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  parent: Node | null = null;
  world: World | null = null;
  isValid = true;
  /** Children are seen and touched only inside this node's rectangle. */
  clipsTouch = false;
  /** Fingers are thick: it answers on at least so much of the world, also where it is smaller. */
  leastTouch = 0;
  #pictures = 0;
  #active = true;
  #inTree = false;
  #leaving = false;
  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #angle = 0;
  #opacity = 255;

  constructor(public name = '') {}

  get path(): string {
    return this.parent ? `${this.parent.path}/${this.name}` : this.name;
  }

  // --- place and look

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

  /** Puts something drawn into the node, below its children. */
  addPicture(picture: Container): void {
    this.view.addChildAt(picture, this.#pictures++);
  }

  removePicture(picture: Container): void {
    if (picture.parent !== this.view) return;
    this.view.removeChild(picture);
    this.#pictures--;
  }

  // --- tree

  addChild(child: Node): void {
    this.insertChild(child, this.children.length);
  }

  /** A negative index counts from the end. */
  insertChild(child: Node, index: number): void {
    child.removeFromParent();
    const at = index < 0 ? Math.max(0, this.children.length + 1 + index) : Math.min(index, this.children.length);
    this.children.splice(at, 0, child);
    child.parent = this;
    this.view.addChildAt(child.view, this.#pictures + at);
    child.#refresh();
    this.events.emit('children-changed');
  }

  removeFromParent(): void {
    const parent = this.parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.view.removeChild(this.view);
    this.parent = null;
    this.#refresh();
    parent.events.emit('children-changed');
  }

  /** Changes the parent and stays where it is on screen. */
  moveTo(parent: Node): void {
    const place = parent.toLocal(this.toWorld({ x: 0, y: 0 }));
    parent.addChild(this);
    this.setPosition(place.x, place.y);
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }

  set siblingIndex(index: number) {
    const parent = this.parent;
    if (!parent) return;
    const others = parent.children.filter((child) => child !== this);
    const at = index < 0 ? Math.max(0, others.length + 1 + index) : Math.min(index, others.length);
    others.splice(at, 0, this);
    parent.children.splice(0, others.length, ...others);
    parent.view.setChildIndex(this.view, parent.#pictures + at);
    parent.events.emit('children-changed');
  }

  getChildByName(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** The nearest node of that name at any depth below. */
  find(name: string): Node | null {
    let level = this.children;
    while (level.length) {
      const found = level.find((child) => child.name === name);
      if (found) return found;
      level = level.flatMap((child) => child.children);
    }
    return null;
  }

  /** It is that node, or lies somewhere below it. */
  liesIn(outer: Node): boolean {
    for (let node: Node | null = this; node; node = node.parent) if (node === outer) return true;
    return false;
  }

  get active(): boolean {
    return this.#active;
  }

  set active(active: boolean) {
    if (active === this.#active) return;
    this.#active = active;
    this.view.visible = active;
    this.#refresh();
    this.events.emit('active-changed');
    this.parent?.events.emit('children-changed');
  }

  /** It, and all above it up to a world, are active. */
  get activeInTree(): boolean {
    return this.#inTree;
  }

  /** Makes this node the root of a world. */
  enter(world: World): void {
    this.world = world;
    this.#refresh();
  }

  destroy(): void {
    // Hooks that run on the way may ask for it again.
    if (this.#leaving || !this.isValid) return;
    this.#leaving = true;
    this.removeFromParent();
    this.#release();
    this.view.destroy({ children: true });
  }

  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  // --- components

  addComponent<T extends Component>(type: new () => T, properties?: Partial<T>): T {
    const component = new type();
    component.node = this;
    this.components.push(component);
    if (properties) Object.assign(component, properties);
    component.awake();
    return component;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | null {
    for (const component of this.components) if (component instanceof type) return component;
    return null;
  }

  getComponentsInChildren<T extends Component>(type: ComponentClass<T>): T[] {
    const own = this.components.filter((component): component is T => component instanceof type);
    return own.concat(this.children.flatMap((child) => child.getComponentsInChildren(type)));
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.components.splice(index, 1);
    component.dispose();
  }

  // --- events

  on(type: string, handler: (...values: any[]) => void, owner?: unknown): void {
    this.events.on(type, handler, owner);
  }

  off(type: string, handler: (...values: any[]) => void, owner?: unknown): void {
    this.events.off(type, handler, owner);
  }

  emit(type: string, ...values: unknown[]): void {
    this.events.emit(type, ...values);
  }

  /** Tells this node and then all above it. */
  bubble(type: string, data?: unknown): void {
    const event = new NodeEvent(type, this, data);
    for (let node: Node | null = this; node && !event.stopped; node = node.parent) node.events.emit(type, event);
  }

  // --- conversion

  /** The middle of its rectangle, in the world. */
  get middle(): Point {
    return this.toWorld({ x: (this.left + this.right) / 2, y: (this.bottom + this.top) / 2 });
  }

  toWorld(point: Point): Point {
    let { x, y } = point;
    for (let node: Node | null = this; node?.parent; node = node.parent) {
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
    for (let node: Node | null = this; node; node = node.parent) {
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

  #moved(): void {
    if (this.events.has('transform-changed')) this.events.emit('transform-changed');
  }

  #refresh(): void {
    if (this.parent) this.world = this.parent.world;
    const inTree = this.#active && (this.parent ? this.parent.#inTree : this.world?.root === this);
    if (inTree === this.#inTree) return;
    this.#inTree = inTree;
    for (const component of [...this.components]) component.awake();
    for (const child of [...this.children]) if (child.parent === this) child.#refresh();
  }

  /** Components go first: they may still need their children to let go of them. */
  #release(): void {
    for (const component of [...this.components]) component.dispose();
    for (const child of [...this.children]) child.#release();
    this.isValid = false;
    this.events.clear();
  }
}
