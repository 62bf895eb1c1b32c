import { findClass } from '#client/extension/basecore/RefDecorator';
import { dataComponent } from '#client/extension/list/childStates';
import { ListEvent } from '#client/extension/list/ListEvent';
import { logger } from '#client/extension/log/logger';
import { optionalChild } from '#client/extension/prefab/child';
import { Component } from '#engine/Component';
import { Events } from '#engine/Events';
import { Layout } from '#engine/Layout';
import { Node } from '#engine/Node';
import { ScrollView } from '#engine/ScrollView';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** In seconds. */
const [PATIENCE, FADE] = [0.2, 0.15];

/** The component that shows an element. The list takes items into use (`imlp`) and back (`recover`) as it needs them. */
export interface ItemComponent<T = any> extends Component {
  data: T;
  index?: number;
  imlp?(): void;
  recover?(): void;
}
export type ItemClass<T = any> = new () => ItemComponent<T>;
export type Item<T> = { readonly node: Node; readonly component: ItemComponent<T>; index: number };

/**
 * What all lists have in common. Their items lie in the child "content", or in the list's node if it has none. The
 * `Layout` there says how, and the node "item" there is their template: change it before the list gets its data.
 */
export abstract class BaseList<T = any> extends Component {
  /** The item class by its registered name, instead of `setItemComponent`. Without any, the template's own component is it. */
  itemComponentName = '';
  /** Shown while the list is empty. */
  @optionalChild(Node) accessor emptyTip: Node | null = null;
  protected elements: readonly T[] = [];
  #isEmpty = false;
  #type: ItemClass<T> | null = null;
  #template: Node | null = null;
  #content: Node | null = null;
  readonly #spare: Item<T>[] = [];
  readonly #touches = new Events(() => this.node.path);

  /** Draws every element again. */
  protected abstract redraw(): void;
  /** The node of an element, or null while it has none. */
  abstract getItemByIndex(index: number): Node | null;

  get dataProvider(): readonly T[] {
    return this.elements;
  }

  set dataProvider(elements: readonly T[]) {
    this.elements = elements;
    this.#tellEmpty(elements.length === 0);
    this.redraw();
  }

  /** Nobody is told of an emptiness that ends in a moment, when the host has answered. */
  #tellEmpty(isEmpty: boolean): void {
    const tip = this.emptyTip;
    if (!tip) return;
    if (isEmpty && !this.#isEmpty) {
      stopTweens(tip);
      tip.opacity = 0;
      tween(tip).delay(PATIENCE).to(FADE, { opacity: 255 }).start();
    }
    tip.active = this.#isEmpty = isEmpty;
  }

  get item(): Node {
    this.#template ??= this.content.getChildByName('item');
    if (!this.#template) throw new Error(`the list ${this.node.path} has no child "item"`);
    return this.#template;
  }

  get content(): Node {
    return (this.#content ??= this.node.getChildByName('content') ?? this.node);
  }

  get layout(): Layout | null {
    return this.content.getComponent(Layout);
  }

  /** The scroll view around the items. */
  get scrollView(): ScrollView | null {
    const outer = this.node.parent?.getComponent(ScrollView);
    return this.node.getComponent(ScrollView) ?? (outer?.content === this.content ? outer : null);
  }

  setItemComponent(type: ItemClass<T>): void {
    this.#type = type;
    if (!this.item.getComponent(type)) this.item.addComponent(type);
  }

  /** The callback gets the node and the position of the tapped item. */
  addItemTouchEvent(callback: (node: Node, index: number) => void, owner?: unknown): void {
    this.#touches.on(ListEvent.ListItemTouched, callback, owner);
  }

  removeItemTouchEvent(callback: (node: Node, index: number) => void, owner?: unknown): void {
    this.#touches.off(ListEvent.ListItemTouched, callback, owner);
  }

  protected override onLoad(): void {
    this.item.removeFromParent();
  }

  protected override onDestroy(): void {
    this.#template?.destroy();
    for (const { node } of this.#spare) node.destroy();
  }

  /** Another element in a place that the list has, shown by the same item. */
  protected replace(index: number, element: T): void {
    if (index in this.elements && this.elements[index] !== element) this.elements = this.elements.with(index, element);
  }

  protected take(): Item<T> {
    const item = this.#spare.pop() ?? this.#make();
    this.content.addChild(item.node);
    item.component.imlp?.();
    return item;
  }

  protected giveBack(item: Item<T>): void {
    item.node.removeFromParent();
    item.component.recover?.();
    item.index = -1;
    this.#spare.push(item);
  }

  protected draw(item: Item<T>, index: number): void {
    item.index = index;
    item.component.index = index;
    try {
      item.component.data = this.elements[index]!;
    } catch (error) {
      logger.error(`element ${index} of the list ${this.node.path} can't be drawn`, error);
    }
  }

  #make(): Item<T> {
    const type = this.#itemClass();
    const node = clone(this.item);
    node.active = true;
    const component = node.getComponent(type) as ItemComponent<T>;
    const item: Item<T> = { node, component, index: -1 };
    const wanted = (): boolean => this.#touches.has(ListEvent.ListItemTouched);
    onTap(node, () => this.#touches.emit(ListEvent.ListItemTouched, node, item.index), wanted);
    node.on(ListEvent.ListItemTouched, (...values: unknown[]) => this.node.emit(ListEvent.ListItemTouched, ...values));
    return item;
  }

  #itemClass(): ItemClass<T> {
    if (!this.#type) {
      const type = findClass<ItemComponent<T>>(this.itemComponentName) ?? dataComponent(this.item)?.constructor;
      if (!type) throw new Error(`the list ${this.node.path} knows no item class "${this.itemComponentName}"`);
      this.setItemComponent(type as ItemClass<T>);
    }
    return this.#type!;
  }
}
