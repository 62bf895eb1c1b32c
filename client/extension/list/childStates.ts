import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** What an item says about one of its children. What it doesn't mention stays as it is. */
export interface ChildState {
  /** The text of a label or button. */
  string?: string;
  /** The path of a picture or model. */
  source?: string;
  active?: boolean;
  color?: string | number;
  /** The elements of the list on the child. */
  dataProvider?: readonly unknown[];
  /** What the component on the child shows. */
  data?: unknown;
  setGrey?: boolean;
  /** A number says how dark. */
  setBlack?: boolean | number;
}

export function applyState(node: Node, state: ChildState): void {
  for (const [key, value] of Object.entries(state)) {
    if (value === undefined) continue;
    if (key === 'active') node.active = value;
    else if (key === 'setGrey') UIUtils.setGrey(node, value);
    else if (key === 'setBlack') UIUtils.setBlack(node, Boolean(value), typeof value === 'number' ? value : undefined);
    else {
      const component = key === 'data' ? dataComponent(node) : node.components.find((each) => key in each);
      if (!component) throw new Error(`nothing on it has "${key}"`);
      (component as unknown as Record<string, unknown>)[key] = value;
    }
  }
}

/** The component that shows what is given to the node. Buttons and effects can hold data as well, but draw none of it. */
export function dataComponent(node: Node): Component | undefined {
  const { setData } = BaseComponent.prototype;
  return node.components.find((each) => 'data' in each && (!(each instanceof BaseComponent) || each.setData !== setData));
}
