import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';

type Kind<T> = abstract new (...args: never[]) => T;
/** A component stands on a node, a view has a root. */
type Owner = { node: Node } | { root: Node };
type Field<T> = (
  target: ClassAccessorDecoratorTarget<any, T>,
  context: ClassAccessorDecoratorContext,
) => ClassAccessorDecoratorResult<any, T>;

/**
 * A child of the prefab, found by the field's name when somebody first asks for it:
 * `@child(GameLabel) accessor lb_name!: GameLabel;` or, without a component, `@child(Node) accessor gp_empty!: Node;`
 */
export function child<T extends Component | Node>(type: Kind<T>, name?: string): Field<T> {
  return ({ get, set }, context) => ({
    get(this: Owner) {
      const child = name ?? String(context.name);
      const found = get.call(this) ?? find(this, child, type);
      if (!found) throw new Error(`${this.constructor.name} has no child "${child}" with ${type.name} in its prefab`);
      set.call(this, found);
      return found;
    },
  });
}

/** A child that only some prefabs have: null where it is missing. */
export function optionalChild<T extends Component | Node>(type: Kind<T>, name?: string): Field<T | null> {
  return ({ get, set }, context) => ({
    init: () => undefined as unknown as null,
    get(this: Owner) {
      const known = get.call(this);
      if (known !== undefined) return known;
      const found = find(this, name ?? String(context.name), type);
      // A prefab sets properties before the children are there, so only a node on screen is sure to have none.
      if (found || rootOf(this).activeInTree) set.call(this, found);
      return found;
    },
  });
}

function rootOf(owner: Owner): Node {
  return 'root' in owner ? owner.root : owner.node;
}

function find<T extends Component | Node>(owner: Owner, name: string, type: Kind<T>): T | null {
  const node = rootOf(owner).find(name);
  if (!node || (type as unknown) === Node) return node as T | null;
  return node.getComponent(type as unknown as Kind<Component>) as T | null;
}
