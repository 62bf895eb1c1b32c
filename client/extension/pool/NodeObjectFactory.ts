import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import type { Node } from '#engine/Node';

export enum NodeObjectType {
  BattleHeroObj,
}

/** Of each kind; what comes beyond that is destroyed. */
const MOST_KEPT = 20;

/** Keeps nodes that are laborious to make, for their next use. */
@RefClass
export class NodeObjectFactory {
  static get Ins() {
    return single(this);
  }

  readonly #kept = new Map<NodeObjectType, Node[]>();

  get(kind: NodeObjectType): Node | null {
    return this.#kept.get(kind)?.pop() ?? null;
  }

  put(kind: NodeObjectType, node: Node): void {
    const kept = this.#kept.get(kind) ?? [];
    this.#kept.set(kind, kept);
    node.removeFromParent();
    if (kept.length < MOST_KEPT) kept.push(node);
    else node.destroy();
  }
}
