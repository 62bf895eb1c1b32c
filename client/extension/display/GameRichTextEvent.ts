import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import { followLink } from '#client/extension/display/text/linkHandler';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { Node } from '#engine/Node';

/** Hands the links of the rich text on its node to an object: a link's handler is a method there, marked `@linkHandler`. */
@RefClass
export class GameRichTextEvent extends BaseComponent {
  private _object: object | null = null;

  static createRichTextCallback(node: unknown, target: object): void {
    if (!(node instanceof Node) || !node.getComponent(GameRichText)) return;
    const event = node.getComponent(GameRichTextEvent) ?? node.addComponent(GameRichTextEvent);
    event.setObject(target);
  }

  setObject(target: object | null): void {
    this._object = target;
  }

  protected override onEnable(): void {
    this.needs.on(this.node, 'link', this.follow);
  }

  private follow(touch: unknown, handler: string, param: string): void {
    if (this._object) followLink(this._object, handler, touch, param);
  }
}
