import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

/** Around the text, left and right, above and below. */
const [SIDE, RIM] = [28, 17];

/** A bubble as large as what is said in it. */
@RefClass
export class ChatBubbleComponent extends BaseComponent<string> {
  @child(GameLabel) accessor lb_text!: GameLabel;
  /** Lines break here. */
  widest = 400;

  get string(): string {
    return this.lb_text.string;
  }

  set string(text: string) {
    this.setData(text);
  }

  override setData(text: string): void {
    super.setData(text);
    const { node } = this.lb_text;
    this.lb_text.overflow = 'none';
    this.lb_text.string = text;
    if (node.width > this.widest) {
      this.lb_text.overflow = 'resize';
      node.width = this.widest;
    }
    this.node.setSize(node.width + SIDE * 2, node.height + RIM * 2);
    node.x = this.node.left + SIDE;
    node.y = (this.node.top + this.node.bottom) / 2;
  }
}
