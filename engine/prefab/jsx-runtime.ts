import type { Children, ComponentProperties, NodeProperties, PrefabNode } from '#prefab/vocabulary';

type Part<P> = (properties: P) => PrefabNode;

export namespace JSX {
  export type Element = PrefabNode;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
  export interface IntrinsicElements {
    node: NodeProperties & ComponentProperties & { children?: Children };
  }
}

/** `<node name="btn" width={200} Sprite={{ … }}>`: numbers and texts are the node's own, the rest are components. */
export function jsx<P extends object>(type: 'node' | Part<P>, properties: P): PrefabNode {
  if (typeof type === 'function') return type(properties);
  const node: PrefabNode = {};
  const components: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(properties)) {
    if (value === undefined) continue;
    if (key === 'children') node.children = flatten(value as Children);
    else if (typeof value === 'object') components[key] = value;
    else (node as Record<string, unknown>)[key] = value;
  }
  if (Object.keys(components).length) node.components = components;
  return node;
}

export const jsxs = jsx;

/** `<>…</>`: a part that gives several nodes. */
export function Fragment({ children }: { children?: Children }): PrefabNode {
  return flatten(children) as unknown as PrefabNode;
}

function flatten(child: Children): PrefabNode[] {
  if (Array.isArray(child)) return child.flatMap(flatten);
  return child ? [child] : [];
}
