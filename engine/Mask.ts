/*
 * Draws a white shape the size of the node and sets it as the mask of the node's view, while
 * `clipsTouch` limits touches too. Enabling sets all this up and listens for size and anchor
 * changes; disabling undoes it but keeps the shape for the next time.
 */
import { Component } from '#engine/Component';
import { component } from '#prefab/instantiate';
import { Graphics } from 'pixi.js';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Mask: Mask;
  }
}

/** Shows, and lets touch, only what lies inside the node's own shape. */
@component
export class Mask extends Component {
  shape: 'rectangle' | 'ellipse' = 'rectangle';
  radius = 0;
  #shape = new Graphics();

  protected override onEnable(): void {
    this.node.addPicture(this.#shape);
    this.node.view.mask = this.#shape;
    this.node.clipsTouch = true;
    this.node.on('size-changed', this.#draw, this);
    this.node.on('anchor-changed', this.#draw, this);
    this.#draw();
  }

  protected override onDisable(): void {
    this.node.off('size-changed', this.#draw, this);
    this.node.off('anchor-changed', this.#draw, this);
    this.node.clipsTouch = false;
    this.node.view.mask = null;
    this.node.removePicture(this.#shape);
  }

  protected override onDestroy(): void {
    this.#shape.destroy();
  }

  #draw(): void {
    const { left, top, width, height } = this.node;
    this.#shape.clear();
    // The node's y grows upward, the renderer's downward: with `top` 30 and `height` 60 the
    // ellipse's middle lies at 0.
    if (this.shape === 'ellipse') this.#shape.ellipse(left + width / 2, height / 2 - top, width / 2, height / 2);
    else this.#shape.roundRect(left, -top, width, height, this.radius);
    this.#shape.fill('white');
  }
}
