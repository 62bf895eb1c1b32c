import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { ChatItem } from '#client/module/chat/ChatModule';
import { escapeMarkup } from '#engine/text/markup';
import { Widget } from '#engine/Widget';

export type GuildMiniChatItemCompVo = { chatData: ChatItem };

const LOWEST = 32;
/** The text is as high as it will be only after this time. */
const DELAY = 0.1;

/** A line of the small chat. */
@RefClass
export class GuildMiniChatItemComp extends BaseComponent<GuildMiniChatItemCompVo> {
  @child(GameRichText) accessor content_lb!: GameRichText;
  readonly #timer = this.needs.timer();

  override setData(data: GuildMiniChatItemCompVo): void {
    super.setData(data);
    const { info, textFlow } = data.chatData;
    const name = info.fromPlayer ? escapeMarkup(info.fromPlayer.name) : i18n('小镇广播');
    this.content_lb.string = `<color=#eb8541>${name}: </color>${textFlow}`;
    this.#timer.later(DELAY, this.#fit);
  }

  #fit(): void {
    this.node.height = Math.max(LOWEST, this.content_lb.node.height);
    this.content_lb.getComponent(Widget)?.align();
  }
}
