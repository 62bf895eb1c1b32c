import { GameRichText } from '#client/extension/display/GameRichText';
import { ChatModule, type ChatBroadcastPopInfoVo } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** In seconds: until it is there, and how long it stays. */
const [ENTRANCE, STAY] = [0.4, 4];
const BESIDE = 720;

/** Great news: a bird pulls its banner across the home screen. */
export class ChatBroadcastMsgView {
  #node: Node | null = null;
  #flight: Tween<Node> | null = null;

  /** `node` lies on the screen already. */
  show(node: Node, { info }: ChatBroadcastPopInfoVo): void {
    this.dispose();
    this.#node = node;
    node.find('lb_news')!.getComponent(GameRichText)!.string = info.textFlow;
    node.x = BESIDE;
    this.#flight = tween(node).to(ENTRANCE, { x: 0 }, easing.backOut).delay(STAY).to(ENTRANCE, { x: -BESIDE }).call(() => this.#end()).start();
  }

  dispose(): void {
    this.#flight?.stop();
    this.#flight = null;
    this.#node?.destroy();
    this.#node = null;
  }

  #end(): void {
    this.dispose();
    ChatModule.Ins.dispatchEvent(Event.BroadcastPopComplete);
  }
}
