import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** Lets the prefab choose what a tap does: it calls this method of another component on the node. */
@RefClass
export class BtnFuncCompoment extends BaseComponent {
  func = '';

  protected override onEnable(): void {
    const button = this.getComponent(GameButton);
    if (button) this.needs.tap(button, this.call);
  }

  private call(): void {
    for (const component of this.node.components as unknown as Record<string, unknown>[]) {
      const method = component[this.func];
      if (typeof method === 'function') method.call(component);
    }
  }
}
