import { Box } from '#engine/Box';
import type { Component } from '#engine/Component';
import { NodeEvent } from '#engine/NodeEvent';
import type { World } from '#engine/World';
import type { Container } from 'pixi.js';

export type { Point } from '#engine/Box';
type ComponentClass<T extends Component> = abstract new () => T;

/**
 * A thing on screen: a box in the tree of all that is shown, with components that make something of it.
 *
 * Events: "transform-changed", "size-changed", "anchor-changed", "active-changed", "children-changed" (one came,
 * went, moved among its siblings, appeared, disappeared or changed its size), those of `Touches`, and any own.
 */
export class Node extends Box {
  declare parent: Node | null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  world: World | null = null;
  isValid = true;
  /** Children are seen and touched only inside this node's rectangle. */
  clipsTouch = false;
  #pictures = 0;
  #active = true;
  #inTree = false;
  #leaving = false;
  readonly #patterns: Node[] = [];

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

  /** Takes out pieces of which only copies are shown. They lie in no tree from now on, and go with this node. */
  keepAsPatterns(...pieces: Node[]): void {
    for (const piece of pieces) piece.removeFromParent();
    this.#patterns.push(...pieces);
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
    for (const pattern of this.#patterns) pattern.destroy();
    for (const child of [...this.children]) child.#release();
    this.isValid = false;
    this.events.clear();
  }
}
