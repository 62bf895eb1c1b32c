import { CHAT_JUBAO_TYPE } from '#client/core/constant/social';
import { BtnEventType } from '#client/extension/components/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { GameRichText } from '#client/extension/components/GameRichText';
import { GameSprite } from '#client/extension/components/GameSprite';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/component/BaseComponent';
import { child } from '#client/extension/component/child';
import { ChatModule, type ChatItem } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { report } from '#client/module/chat/report';
import { PlayerHeadDataComponent } from '#client/module/player/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { Node, type Point } from '#engine/Node';
import { TouchType } from '#engine/Touches';

export type GuildChatItemCompVo = { chatData: ChatItem };

enum Side { Self, Other }
/** From the edge of the row. */
const [HeadWidgetOffset, NameWidgetOffset, ChatContentWidgetOffset, ChatBgWidgetOffset] = [12, 120, 136, 110];
const [LINE, PADDING] = [28, 14];
const [WIDEST, MARGIN] = [440, 40];
/** A row that has moved so far was scrolled, not tapped. */
const MOVED = 30;

/** What somebody says: he leans out of his window, on the right the player himself. */
@RefClass
export class GuildChatItemComp extends BaseComponent<GuildChatItemCompVo> {
  static #last = 0;
  @child(PlayerHeadDataComponent) accessor playerHead_node!: PlayerHeadDataComponent;
  @child(GameLabel) accessor player_name_lb!: GameLabel;
  @child(GameRichText) accessor content_lb!: GameRichText;
  @child(GameSprite) accessor content_bg!: GameSprite;
  @child(GameButton) accessor btn_jubao!: GameButton;
  @child(Node) accessor touchArea!: Node;
  readonly #id = ++GuildChatItemComp.#last;
  #touched: Point = { x: 0, y: 0 };
}
