import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { PrefabNode } from '#prefab/vocabulary';

type ComponentClass = new () => Component;

export const componentClasses = {
  /** The game's own register of classes; the engine's components are known already. */
  find: (_name: string): ComponentClass | null => null,
};

const engineComponents = new Map<string, ComponentClass>();

/** Makes an engine component known to prefabs under its class name. */
export function component(type: ComponentClass, context: ClassDecoratorContext): void {
  engineComponents.set(context.name!, type);
}

const madeFrom = new WeakMap<Node, PrefabNode>();

export function instantiate(prefab: PrefabNode): Node {
  const node = new Node(prefab.name);
  madeFrom.set(node, prefab);
  node.setAnchor(prefab.anchorX ?? 0.5, prefab.anchorY ?? 0.5);
  node.setSize(prefab.width ?? 0, prefab.height ?? 0);
  node.setPosition(prefab.x ?? 0, prefab.y ?? 0);
  node.scaleX = prefab.scaleX ?? prefab.scale ?? 1;
  node.scaleY = prefab.scaleY ?? prefab.scale ?? 1;
  node.angle = prefab.angle ?? 0;
  node.opacity = prefab.opacity ?? 255;
  node.active = prefab.active ?? true;
  for (const [name, properties] of Object.entries(prefab.components ?? {})) {
    const type = engineComponents.get(name) ?? componentClasses.find(name);
    if (type) node.addComponent(type, properties as Partial<Component>);
    else report.error(`${node.name}: there is no component "${name}"`);
  }
  for (const child of prefab.children ?? []) node.addChild(instantiate(child));
  return node;
}

/** A twin of a node that came from a prefab, as it looks now; what code added later stays behind. */
export function clone(node: Node): Node {
  return instantiate(snapshot(node));
}

function snapshot(node: Node): PrefabNode {
  const prefab = madeFrom.get(node) ?? {};
  const { name, x, y, width, height, scaleX, scaleY, angle, opacity, anchorX, anchorY, active } = node;
  const components = Object.fromEntries(
    Object.entries(prefab.components ?? {}).map(([type, properties], index) => {
      const live = node.components[index] as unknown as Record<string, unknown> | undefined;
      const values = Object.keys(properties as object).map((key) => [key, live?.[key]]);
      return [type, Object.fromEntries(values)];
    }),
  );
  const children = node.children.filter((child) => madeFrom.has(child)).map(snapshot);
  return { name, x, y, width, height, scaleX, scaleY, angle, opacity, anchorX, anchorY, active, components, children };
}
