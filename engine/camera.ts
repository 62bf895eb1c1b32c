import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { frame } from '#engine/material/frame';
import type { Node } from '#engine/Node';
import { screen } from '#engine/screen';
import { Matrix, RenderTexture, type Renderer } from 'pixi.js';

/** Takes pictures of what nodes show. Without a screen they have their size, but nothing is on them. */
export const camera = {
  /** Set by the stage. */
  renderer: null as Renderer | null,

  /** What lies of `content` in the rectangle of `view`. `former` is a picture taken before that may be drawn over. */
  take(content: Node, view: Node, former: SpriteFrame | null = null): SpriteFrame {
    const { width, height, left, top } = view;
    const picture = former?.width === width && former.height === height ? former : blank(width, height);
    const toPage = view.view.getGlobalTransform().append(new Matrix(1, 0, 0, 1, left, -top));
    const transform = toPage.clone().invert().append(content.view.getGlobalTransform());
    const { pageToWorld } = frame.uniforms;
    frame.uniforms.pageToWorld = pageToWorld.clone().append(toPage);
    this.renderer?.render({ container: content.view, target: picture.texture, transform, clearColor: [0, 0, 0, 0] });
    frame.uniforms.pageToWorld = pageToWorld;
    return picture;
  },
};

function blank(width: number, height: number): SpriteFrame {
  return SpriteFrame.of('copy', RenderTexture.create({ width, height, resolution: screen.pixelsPerUnit, antialias: true }));
}
