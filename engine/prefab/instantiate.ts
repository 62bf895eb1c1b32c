import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { report } from '#engine/report';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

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

/** What came from a prefab: nodes, and of each component the properties that it was given. */
const prefabNodes = new WeakSet<Node>();
const givenProperties = new WeakMap<Component, string[]>();

export function instantiate(prefab: PrefabNode): Node {
  const node = place(prefab);
  for (const [name, properties] of Object.entries(prefab.components ?? {})) {
    const type = engineComponents.get(name) ?? componentClasses.find(name);
    if (type) add(node, type, properties);
    else report.error(`${node.name}: there is no component "${name}", or nobody has imported it`);
  }
  for (const child of prefab.children ?? []) node.addChild(instantiate(child));
  return node;
}

/** A twin of a node as it looks now, with the settings of its components. Children that code added stay behind. */
export function clone(node: Node): Node {
  const twin = place(node);
  const copies = node.components.map((component) => add(twin, component.constructor as ComponentClass, settingsOf(component)));
  for (const child of node.children) if (prefabNodes.has(child)) twin.addChild(clone(child));
  node.components.forEach((component, index) => copyAccessors(component, copies[index]!));
  return twin;
}

function place(look: NodeProperties): Node {
  const node = new Node(look.name);
  prefabNodes.add(node);
  node.setAnchor(look.anchorX ?? 0.5, look.anchorY ?? 0.5);
  node.setSize(look.width ?? 0, look.height ?? 0);
  node.setPosition(look.x ?? 0, look.y ?? 0);
  node.scaleX = look.scaleX ?? look.scale ?? 1;
  node.scaleY = look.scaleY ?? look.scale ?? 1;
  node.angle = look.angle ?? 0;
  node.opacity = look.opacity ?? 255;
  node.active = look.active ?? true;
  return node;
}

function add(node: Node, type: ComponentClass, properties: object): Component {
  const component = node.addComponent(type, properties);
  givenProperties.set(component, Object.keys(properties));
  return component;
}

/** What the prefab gave, and the plain public fields that code may have set since. */
function settingsOf(component: Component): Record<string, unknown> {
  const live = component as unknown as Record<string, unknown>;
  const settings: Record<string, unknown> = { enabled: component.enabled };
  for (const key of givenProperties.get(component) ?? []) settings[key] = live[key];
  for (const [key, value] of Object.entries(live)) if (isSetting(key, value)) settings[key] = value;
  return settings;
}

/** What code has set since through accessors. They may reach for children, so these come first. */
function copyAccessors(from: Component, to: Component): void {
  const [live, copy] = [from, to] as unknown as Record<string, unknown>[];
  for (const key of accessorsOf(from.constructor as ComponentClass)) {
    const value = live![key];
    if (isSetting(key, value) && copy![key] !== value) copy![key] = value;
  }
}

const accessors = new Map<ComponentClass, string[]>();

/** The properties of a class that can be both read and written. */
function accessorsOf(type: ComponentClass): string[] {
  const known = accessors.get(type);
  if (known) return known;
  const found = new Map<string, PropertyDescriptor>();
  for (let base = type.prototype as object; base !== Component.prototype; base = Object.getPrototypeOf(base) as object) {
    for (const [key, property] of Object.entries(Object.getOwnPropertyDescriptors(base))) if (!found.has(key)) found.set(key, property);
  }
  const names = [...found].filter(([, { get, set }]) => get && set).map(([key]) => key);
  accessors.set(type, names);
  return names;
}

function isSetting(key: string, value: unknown): boolean {
  return !key.startsWith('_') && ['string', 'number', 'boolean'].includes(typeof value);
}
