import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

/** Of the bubble, around its text. */
const MARGIN = 52;
const LEAST = 104;

/** What the dog has to say to a step; his bubble is as high as the text. */
@RefClass
export class GuideTips1 extends BaseComponent<string> {
  @child(Node) accessor talk_bg!: Node;
  @child(GameLabel) accessor lb_tip1!: GameLabel;

  override setData(text: string): void {
    super.setData(text);
    this.node.active = text !== '';
    this.lb_tip1.string = text;
    this.node.height = this.talk_bg.height = Math.max(LEAST, this.lb_tip1.node.height + MARGIN);
  }
}
