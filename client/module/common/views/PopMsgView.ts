/*
 * Turns the waiting messages of `PopMgr` into nodes that grow in, stay, fade and destroy
 * themselves. Every update takes what is waiting and shows it in order, in one of three places.
 * The places stack separately, so a message in one doesn't move those in another.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { PopMgr, type PopMessage } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const STAY = 1.4;
const FADE = 0.35;
const STEP = 64;
const MOST = 5;
const LONGEST_LINE = 600;
/** Above and below the text together. */
const PADDING = 20;

/** Shows the floating messages: a new one pushes those before it upwards. It stays open, and touches go through it. */
@RefClass
export class PopMsgView extends BaseView {
  override skinName = 'resources/prefabs/common/popMsgView';
  override isPlayDefaultCloseSound = false;
  override isBlockInputEvents = false;
  @child(Node) accessor gp_float!: Node;
  @child(Node) accessor gp_middle!: Node;
  @child(Node) accessor gp_top!: Node;
  @child(Node) accessor message!: Node;

  override init(): void {
    this.root.keepAsPatterns(this.message);
  }

  override updateView(): void {
    for (const message of PopMgr.Ins.take()) this.#show(message);
  }

  #show({ text, place: where }: PopMessage): void {
    const place = { float: this.gp_float, middle: this.gp_middle, top: this.gp_top }[where];
    // Makes room for the new one: `slice(0, -4)` yields the oldest of five and nothing of four or
    // fewer, so at most four stay beside it.
    for (const older of place.children.slice(0, 1 - MOST)) older.destroy();
    for (const older of place.children) older.y += STEP;
    const node = clone(this.message);
    place.addChild(node);
    const label = node.find('lb_text')!.getComponent(GameLabel)!;
    label.string = text;
    // The width can be judged only after the text is set. Short texts keep their own width; longer
    // ones are held to 600, and the height below is read after that.
    if (label.node.width > LONGEST_LINE) Object.assign(label, { overflow: 'resize' }).node.width = LONGEST_LINE;
    node.height = label.node.height + PADDING;
    node.scale = 0.6;
    tween(node).to(0.2, { scale: 1 }, easing.backOut).delay(STAY).to(FADE, { opacity: 0 }).call(() => node.destroy()).start();
  }
}
