import { Component } from '#engine/Component';
import { onTap } from '#engine/tap';
import { FINGER } from '#engine/Touches';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Toggle: Toggle;
    ToggleGroup: ToggleGroup;
  }
}

/** Told by the node with the new state, when the player changes it. */
export const TOGGLED = 'toggled';

/** Holds the toggles below it: one of them is always on. */
@component
export class ToggleGroup extends Component {
  select(chosen: Toggle): void {
    for (const toggle of this.node.getComponentsInChildren(Toggle)) toggle.isChecked = toggle === chosen;
  }
}

/** A switch with a child "on" and a child "off", of which one shows. */
@component
export class Toggle extends Component {
  #checked = false;
  #release = (): void => {};

  get isChecked(): boolean {
    return this.#checked;
  }

  set isChecked(checked: boolean) {
    this.#checked = checked;
    this.#show();
  }

  protected override onEnable(): void {
    this.node.leastTouch = FINGER;
    this.#release = onTap(this.node, () => this.#tap());
    this.#show();
  }

  protected override onDisable(): void {
    this.#release();
  }

  #tap(): void {
    const group = this.#group();
    if (group && this.#checked) return;
    if (group) group.select(this);
    else this.isChecked = !this.#checked;
    this.node.emit(TOGGLED, this.#checked);
  }

  #group(): ToggleGroup | null {
    for (let node = this.node.parent; node; node = node.parent) {
      const group = node.getComponent(ToggleGroup);
      if (group) return group;
    }
    return null;
  }

  #show(): void {
    const [on, off] = [this.node.getChildByName('on'), this.node.getChildByName('off')];
    if (on) on.active = this.#checked;
    if (off) off.active = !this.#checked;
  }
}
