/*
 * Passes the toggle event of its node on to its own listeners as `Event1`, with the values
 * unchanged; `Event2` goes out only when someone calls its method.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import { TOGGLED } from '#engine/Toggle';

export enum ComponentEventHandlerEvent {
  /**
   * Its value is 0, so compare with the member instead of testing for truth.
   */
  Event1,
  Event2,
}

/** Tells listeners of the toggle on its node, with the new state. */
@RefClass
export class ComponentEventHandler extends ComponentListener {
  dispatchEvent_id1(...values: unknown[]): void {
    this.dispatchEvent(ComponentEventHandlerEvent.Event1, ...values);
  }

  dispatchEvent_id2(...values: unknown[]): void {
    this.dispatchEvent(ComponentEventHandlerEvent.Event2, ...values);
  }

  protected override onEnable(): void {
    this.needs.on(this.node, TOGGLED, this.dispatchEvent_id1);
  }
}
