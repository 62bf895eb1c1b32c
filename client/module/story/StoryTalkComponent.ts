import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

const MARGIN = 44;
/** Of the screen. */
const LEFT = -350;

/** A bubble that is as wide as what is said in it. Near the edge of the screen it moves inwards, but for its tail. */
@RefClass
export class StoryTalkComponent extends BaseComponent<string> {
  @child(Node) accessor bg!: Node;
  @child(GameLabel) accessor lb_content!: GameLabel;

  override setData(text: string): void {
    super.setData(text);
    this.lb_content.string = text;
    this.bg.width = this.lb_content.node.width + MARGIN;
    this.bg.x = this.lb_content.node.x = Math.max(0, LEFT + this.bg.width / 2 - this.node.x);
  }
}
