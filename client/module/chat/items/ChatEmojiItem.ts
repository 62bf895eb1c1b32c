import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ChatModule } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';

/** `number` as it stands in texts: "/07". */
export type ChatEmojiItemVo = { number: string };

@RefClass
export class ChatEmojiItem extends ListItemRenderComponent<ChatEmojiItemVo> {
  img_emoji(): ChildState {
    return { source: `chat/new_ui/emoji/bq_icon_expression${this.data.number}` };
  }

  onImgEmojiTap(): void {
    ChatModule.Ins.dispatchEvent(Event.SelectEmoji, `/${this.data.number}`);
  }
}
