import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { camera } from '#engine/camera';
import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';

/** Shows in a sprite what another part of the screen shows. It finds its nodes by name, anywhere in the same screen. */
@RefClass
export class CopyCamera extends Component {
  /** Its rectangle is what the picture shows. */
  cameraNode = '';
  /** Only what lies in this node gets into the picture. */
  renderNode = '';
  /** Has the `GameSprite` that shows the picture. */
  targetNode = '';
  /** Takes a new picture in every frame. */
  isRealTime = true;
  #picture: SpriteFrame | null = null;
  #scene: { content: Node; view: Node; sprite: GameSprite } | null = null;

  renderToSpriteOnce(): void {
    const { content, view, sprite } = (this.#scene ??= this.#findScene());
    const former = this.#picture;
    sprite.frame = this.#picture = camera.take(content, view, former);
    if (former !== this.#picture) former?.destroy();
  }

  protected override lateUpdate(): void {
    if (this.isRealTime) this.renderToSpriteOnce();
  }

  protected override onDestroy(): void {
    const sprite = this.#scene?.sprite;
    if (sprite && sprite.frame === this.#picture) sprite.frame = null;
    this.#picture?.destroy();
  }

  #findScene() {
    const sprite = this.#find(this.targetNode).getComponent(GameSprite);
    if (!sprite) throw new Error(`"${this.targetNode}" of ${this.node.path} has no GameSprite`);
    return { content: this.#find(this.renderNode), view: this.#find(this.cameraNode), sprite };
  }

  #find(name: string): Node {
    for (let top: Node | null = this.node; top; top = top.parent) {
      const found = top.name === name ? top : top.find(name);
      if (found) return found;
    }
    throw new Error(`there is no "${name}" on the screen of ${this.node.path}`);
  }
}
