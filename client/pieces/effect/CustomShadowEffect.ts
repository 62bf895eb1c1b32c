import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { MaterialEffect, type Uniforms } from '#client/pieces/effect/MaterialEffect';
import { Label } from '#engine/Label';
import { RichText } from '#engine/RichText';
import { shown } from '#engine/shown';

/** Pixels of the page for a unit, on the largest screens. */
const LARGEST_SCALE = 2;

/** A shadow behind a picture or a text. Texts draw theirs along with their letters, which costs nothing per frame. */
@RefClass
export class CustomShadowEffect extends MaterialEffect {
  @shown accessor color = '#000000FF';
  /** To the right and up. */
  @shown accessor offset = { x: 0, y: 0 };
  @shown accessor blur = 0;
  protected readonly materialPath = ResPathUtils.getMaterialPath('shadow/custom-2d-shadow');

  get #text(): Label | RichText | null {
    return this.getComponent(Label) ?? this.getComponent(RichText);
  }

  override redraw(): void {
    super.redraw();
    const reach = Math.hypot(this.offset.x, this.offset.y) + this.blur;
    if (this._material) this._material.padding = Math.ceil(reach * LARGEST_SCALE);
    if (this.#text) this.show();
  }

  protected uniforms(): Uniforms {
    const { x, y } = this.offset;
    return { shadowColor: this.color, shadowOffset: [x, y], shadowBlur: this.blur };
  }

  protected override load(): void {
    if (!this.#text) super.load();
  }

  protected override show(): void {
    const text = this.#text;
    if (text) text.shadow = this._isMaterialValid ? { color: this.color, ...this.offset, blur: this.blur } : null;
    else super.show();
  }

  protected override onFailed(error: unknown): void {
    this.logError('阴影材质加载失败：', error);
  }
}
