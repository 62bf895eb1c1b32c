import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import type { Uniforms } from '#client/pieces/effect/MaterialEffect';
import { PlacedMaterialEffect, type Edges } from '#client/pieces/effect/PlacedMaterialEffect';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { shown } from '#engine/shown';

/** Repeats a small picture in rows over the sprite's own. Without one the sprite keeps its usual look. */
@RefClass
export class UvRepeatEffect extends PlacedMaterialEffect {
  /** Between columns (x) and rows (y). */
  @shown accessor detailImgGap = { x: 0, y: 0 };
  /** How far the odd rows (x) and the even rows (y) are shifted to the right. */
  @shown accessor detailImgOffset = { x: 0, y: 0 };
  /** Units a second, to the right and up. */
  @shown accessor detailImgMoveSpeed = { x: 0, y: 0 };
  @shown accessor detailImgScale = { x: 1, y: 1 };
  /** 0 is black, 1 leaves the colours as they are. */
  @shown accessor brightness = 1;
  @shown accessor showTextureRange: Edges = [0, 0, 0, 0];
  protected readonly materialPath = ResPathUtils.getMaterialPath('uv_repeat/uv_repeat');
  #detailImg = '';
  #detail: SpriteFrame | null = null;
  #detailLoad = 0;

  /** Path of the small picture. */
  get detailImg(): string {
    return this.#detailImg;
  }

  set detailImg(path: string) {
    if (path === this.#detailImg) return;
    this.#detailImg = path;
    this.#setDetail(null);
    if (this._isMaterialValid) this.#loadDetail();
  }

  protected uniforms(): Uniforms {
    if (!this.#detail) return {};
    const { width, height } = this.node;
    const [tileWidth, tileHeight] = [this.#detail.width * this.detailImgScale.x, this.#detail.height * this.detailImgScale.y];
    return {
      detailTexture: this.#detail,
      uvRange: [(tileWidth + this.detailImgGap.x) / width, (tileHeight + this.detailImgGap.y) / height],
      showUvRange: [tileWidth / width, tileHeight / height],
      // Both are ways to the right, so both are parts of the width.
      rowUvOffset: [this.detailImgOffset.x / width, this.detailImgOffset.y / width],
      uvMoveSpeed: this.speed(this.detailImgMoveSpeed),
      brightness: this.brightness,
      showTextureRange: this.inside(this.showTextureRange),
    };
  }

  protected override onEnable(): void {
    if (!this.#detail) this.#loadDetail();
    super.onEnable();
  }

  protected override onDisable(): void {
    ResourceManager.sInstance.stopLoad(this.#detailLoad);
    super.onDisable();
  }

  protected override onDestroy(): void {
    this.#setDetail(null);
    super.onDestroy();
  }

  protected override get isComplete(): boolean {
    return this.#detail !== null;
  }

  #loadDetail(): void {
    if (!this.#detailImg) return;
    this.#detailLoad = ResourceManager.sInstance.loadSpriteFrame(this.#detailImg, (_error, frame) => this.#setDetail(frame));
  }

  #setDetail(frame: SpriteFrame | null): void {
    ResourceManager.sInstance.stopLoad(this.#detailLoad);
    if (frame) ResourceManager.sInstance.cacheAsset(frame);
    if (this.#detail) ResourceManager.sInstance.uncacheAsset(this.#detail);
    this.#detail = frame;
    this.redraw();
    this.show();
  }
}
