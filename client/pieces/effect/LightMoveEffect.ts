import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { PlacedMaterialEffect, type Edges } from '#client/pieces/effect/PlacedMaterialEffect';
import { shown } from '#engine/shown';

/** Bands of light sweep across a picture. */
@RefClass
export class LightMoveEffect extends PlacedMaterialEffect {
  @shown accessor lightColor = '#FFFFFF14';
  @shown accessor showLightRange: Edges = [0, 0, 0, 0];
  /** Units a second, to the right and up. */
  @shown accessor uvMoveSpeed = { x: 0, y: 0 };
  @shown accessor lightHeight = 10;
  /** From the beginning of one band to that of the next. */
  @shown accessor lightSpace = 30;
  protected readonly materialPath = ResPathUtils.getMaterialPath('light_move/light_move');
  #rotate = 0;

  /** Degrees, -90 to 90. */
  get rotate(): number {
    return this.#rotate;
  }

  set rotate(degrees: number) {
    this.#rotate = Mathf.clamp(degrees, -90, 90);
    this.redraw();
  }

  protected uniforms() {
    const { height } = this.node;
    return {
      lightColor: this.lightColor,
      showLightRange: this.inside(this.showLightRange),
      uvMoveSpeed: this.speed(this.uvMoveSpeed),
      rotate: this.rotate,
      lightHeight: this.lightHeight / height,
      lightSpace: this.lightSpace / height,
    };
  }
}
