import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { DIRECTIONS } from '#client/rules/runs/snake/Snake';
import { Node } from '#engine/Node';
import type { Touch } from '#engine/Touches';

/** How far the knob goes, and how far a finger goes before it means anything. */
const REACH = 66;
const REST = 14;

/** Steers from wherever the finger lies: it needn't stay on the stick. */
@RefClass
export class Joystick extends BaseComponent {
  @child(Node) accessor knob!: Node;
  onSteer = (_direction: number): void => {};
  #last = -1;
  /** The finger's own middle: it follows whoever goes too far, so that turning back takes no long way. */
  #middle = { x: 0, y: 0 };

  onTouchStart(touch: Touch): void {
    const { node } = this;
    this.#middle = node.contains(touch) ? { ...node.middle } : { x: touch.x, y: touch.y };
    this.onTouchMove(touch);
  }

  onTouchMove(touch: Touch): void {
    const dx = touch.x - this.#middle.x;
    const dy = touch.y - this.#middle.y;
    const distance = Math.hypot(dx, dy);
    if (distance < REST) return;
    const beyond = Math.max(0, 1 - REACH / distance);
    this.#middle = { x: this.#middle.x + dx * beyond, y: this.#middle.y + dy * beyond };
    const part = Math.min(distance, REACH) / distance;
    this.knob.setPosition(dx * part, dy * part);
    const direction = Math.round((Math.atan2(dy, dx) / (2 * Math.PI)) * DIRECTIONS + DIRECTIONS) % DIRECTIONS;
    if (direction === this.#last) return;
    this.#last = direction;
    this.onSteer(direction);
  }

  /** The dragon goes on as he went. */
  release(): void {
    this.knob.setPosition(0, 0);
    this.#last = -1;
  }
}
