import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { BaseList } from '#client/extension/list/BaseList';
import { applyState, type ChildState } from '#client/extension/list/childStates';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** A child, and the method that says what it shows. */
type Described = { node: Node; name: string; describe: () => unknown };

/**
 * An item that speaks of its children by their names. A method called like a child says what the child shows, and one
 * called after it hears its taps:
 *
 *     lb_name(): ChildState { return { string: this.data.name }; }
 *     onBtnApplyTap(): void { … }     // of the child "btn_apply"
 */
export abstract class ListItemRenderComponent<T = any> extends BaseComponent<T> {
  /** Its position in the list. */
  index = 0;
  #described: Described[] | null = null;

  override setData(data: T): void {
    super.setData(data);
    this.dataChanged();
  }

  /** Redraws the item. */
  dataChanged(): void {
    if (this._data == null) return;
    for (const { node, name, describe } of this.#findChildren()) {
      try {
        applyState(node, describe.call(this) as ChildState);
      } catch (error) {
        this.logError(`${this.constructor.name}: its child "${name}" can't be drawn`, error);
      }
    }
    this.onUpdateComponentDone();
  }

  /** The children show the element now. */
  onUpdateComponentDone(): void {}

  /** Given back by its list: the next element finds it without a memory. */
  recover(): void {
    this.index = 0;
    this._data = undefined as T;
  }

  protected override onLoad(): void {
    this.#findChildren();
  }

  /** The children that have a method of their name. Taps are heard from here on. */
  #findChildren(): Described[] {
    if (this.#described) return this.#described;
    this.#described = [];
    for (const [name, node] of childrenByName(this.node)) {
      const describe = methodOf(this, name);
      if (describe) this.#described.push({ node, name, describe });
      const hear = methodOf(this, tapMethod(name));
      if (hear) hearTaps(node, () => hear.call(this));
    }
    return this.#described;
  }
}

/** A method that a subclass has added: a child may be called like a hook. */
function methodOf(item: ListItemRenderComponent, name: string): (() => unknown) | null {
  const base = ListItemRenderComponent.prototype;
  if (name in base) return null;
  for (let type = Object.getPrototypeOf(item) as object; type !== base; type = Object.getPrototypeOf(type) as object) {
    const value: unknown = Object.getOwnPropertyDescriptor(type, name)?.value;
    if (typeof value === 'function') return value as () => unknown;
  }
  return null;
}

function hearTaps(node: Node, action: () => void): void {
  const button = node.getComponent(GameButton);
  if (button) button.onTap(action, node);
  else onTap(node, action);
}

/** `gp_noPet` is heard by `onGpNoPetTap`. */
function tapMethod(child: string): string {
  return `on${child.split('_').map((part) => part.charAt(0).toUpperCase() + part.slice(1)).join('')}Tap`;
}

/** All that lies in an item, the nearest first; what lies in its lists belongs to their items. */
function childrenByName(item: Node): Map<string, Node> {
  const found = new Map<string, Node>();
  for (let level = item.children; level.length;) {
    for (const node of level) if (!found.has(node.name)) found.set(node.name, node);
    level = level.flatMap((node) => (node.getComponent(BaseList) ? [] : node.children));
  }
  return found;
}
