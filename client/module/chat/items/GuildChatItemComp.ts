import { CHAT_JUBAO_TYPE } from '#client/core/constant/social';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ChatModule, type ChatItem } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { report } from '#client/module/chat/report';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { Node, type Point } from '#engine/Node';
import { TouchType } from '#engine/Touches';
import { Widget } from '#engine/Widget';

export type GuildChatItemCompVo = { chatData: ChatItem };

/** From the edge of the row. */
const [HeadWidgetOffset, NameWidgetOffset, ChatContentWidgetOffset, ChatBgWidgetOffset] = [12, 120, 136, 110];
/** Of the bubble: beside a short line; around one that takes several rows. */
const MARGIN = 40;
const [WIDEST, ONE_ROW, TWO_ROWS, ROW] = [440, 42, 70, 28];
/** A row that has moved so far was scrolled, not tapped. */
const MOVED = 30;
const HOUSES = 4;

/** What somebody says out of his window: the player himself lives at the right. */
@RefClass
export class GuildChatItemComp extends BaseComponent<GuildChatItemCompVo> {
  static #last = 0;
  @child(PlayerHeadDataComponent) accessor playerHead_node!: PlayerHeadDataComponent;
  @child(GameLabel) accessor player_name_lb!: GameLabel;
  @child(GameRichText) accessor content_lb!: GameRichText;
  @child(GameSprite) accessor content_bg!: GameSprite;
  @child(GameButton) accessor btn_jubao!: GameButton;
  @child(Node) accessor touchArea!: Node;
  @child(GameSprite) accessor img_left!: GameSprite;
  @child(GameSprite) accessor img_right!: GameSprite;
  @child(Node) accessor img_flowers!: Node;
  @child(GameSprite) accessor img_washing!: GameSprite;
  readonly #id = ++GuildChatItemComp.#last;
  #isOwn = false;
  #touchedAt: Point = { x: 0, y: 0 };

  override setData(data: GuildChatItemCompVo): void {
    super.setData(data);
    const { info, textFlow } = data.chatData;
    this.#isOwn = info.fromPlayer?.playerId === PlayerModule.Ins.playerInfo?.playerId;
    this.playerHead_node.node.active = info.fromPlayer !== undefined;
    if (info.fromPlayer) this.playerHead_node.data = { baseInfo: info.fromPlayer };
    this.player_name_lb.string = info.fromPlayer?.name ?? '';
    this.content_lb.string = textFlow;
    this.btn_jubao.node.active = false;
    this.#build(info.msgId, this.#isOwn);
    this.#place();
  }

  protected override onEnable(): void {
    this.needs.listen(ChatModule.Ins, Event.SelectChatElm, this.#select);
    this.needs.listen(ChatModule.Ins, Event.ChatElmTouchStart, this.#touchElsewhere);
    this.needs.tap(this.btn_jubao, this.#report);
    this.needs.on(this.content_lb.node, 'drawn', this.#place);
    this.needs.on(this.touchArea, TouchType.Start, this.#touchStart);
    this.needs.on(this.touchArea, TouchType.End, this.#touchEnd);
    this.btn_jubao.node.active = false;
  }

  /** The same line always comes out of the same houses. */
  #build(msgId: number, isOwn: boolean): void {
    const house = (side: number, speaks: boolean): string => `chat/new_ui/${speaks ? 'window' : 'wall'}_${(msgId + side) % HOUSES}`;
    this.img_left.source = house(0, !isOwn);
    this.img_right.source = house(2, isOwn);
    this.img_washing.node.active = msgId % 3 === 0;
    this.img_washing.source = `chat/new_ui/washing_${Math.floor(msgId / 3) % 3}`;
    pin(this.img_washing.node, !isOwn, 106);
    pin(this.img_flowers, isOwn, -1);
  }

  #place(): void {
    const isOwn = this.#isOwn;
    const { content_lb: text, content_bg: bubble } = this;
    const width = text.segments.reduce((sum, segment) => sum + segment.width, 0);
    const rows = Math.max(1, Math.round(text.node.height / ROW));
    const isShort = width <= text.maxWidth && rows === 1;
    bubble.node.setSize(isShort ? width + MARGIN : WIDEST, isShort ? ONE_ROW : Math.max(TWO_ROWS, ONE_ROW + (rows - 1) * ROW));
    bubble.source = isOwn ? 'resources/ui/props/talk-mine' : 'resources/ui/props/talk-other';
    text.horizontalAlign = isOwn && isShort ? 'right' : 'left';
    pin(this.playerHead_node.node, isOwn, HeadWidgetOffset);
    this.player_name_lb.align = isOwn ? 'right' : 'left';
    pin(this.player_name_lb.node, isOwn, NameWidgetOffset);
    pin(bubble.node, isOwn, ChatBgWidgetOffset);
    pin(text.node, isOwn, ChatContentWidgetOffset);
    pin(this.btn_jubao.node, isOwn, ChatBgWidgetOffset + bubble.node.width + 12);
  }

  #touchStart(touch: { keep(): void }): void {
    touch.keep();
    this.#touchedAt = this.node.toLocal({ x: 0, y: 0 });
    ChatModule.Ins.dispatchEvent(Event.ChatElmTouchStart, this.#id);
  }

  #touchEnd(): void {
    const { x, y } = this.node.toLocal({ x: 0, y: 0 });
    if (Math.hypot(x - this.#touchedAt.x, y - this.#touchedAt.y) <= MOVED) ChatModule.Ins.dispatchEvent(Event.SelectChatElm, this.#id);
  }

  #select(_type: unknown, [id]: [number]): void {
    this.btn_jubao.node.active = id === this.#id;
  }

  #touchElsewhere(_type: unknown, [id]: [number]): void {
    if (id !== this.#id) this.btn_jubao.node.active = false;
  }

  #report(): void {
    const { fromPlayer, content } = this.data.chatData.info;
    if (fromPlayer) report(CHAT_JUBAO_TYPE.Chat, fromPlayer, content, () => (this.btn_jubao.node.active = false));
  }
}

/** To the right edge of the row what is the player's own, to the left one what others say. */
function pin(node: Node, isOwn: boolean, offset: number): void {
  const widget = node.getComponent(Widget)!;
  widget.left = isOwn ? undefined : offset;
  widget.right = isOwn ? offset : undefined;
  widget.align();
}
