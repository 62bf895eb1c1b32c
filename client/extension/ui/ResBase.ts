import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Finds the children of a view's prefab by name. */
export class ResBase {
  readonly #found = new Map<string, Node>();

  constructor(
    private readonly root: Node,
    private readonly viewName: string,
  ) {}

  getNode(name: string): Node {
    let node = this.#found.get(name);
    if (!node?.isValid) {
      const found = this.root.name === name ? this.root : this.root.find(name);
      if (!found) throw new Error(`${this.viewName}: its prefab has no child "${name}"`);
      this.#found.set(name, node = found);
    }
    return node;
  }

  getComponent<T extends Component>(name: string, type: abstract new () => T): T {
    const component = this.getNode(name).getComponent(type);
    if (!component) throw new Error(`${this.viewName}: its child "${name}" has no ${type.name}`);
    return component;
  }

  /** For a child that only some prefabs of the view have. */
  has(name: string): boolean {
    return this.root.name === name || this.root.find(name) !== null;
  }
}
