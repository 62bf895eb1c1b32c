import { serverTime } from '#client/core/manager/TimerManager';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { ChatModule, type ChatItem } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import type { ChatEmojiItemVo } from '#client/module/chat/items/ChatEmojiItem';
import '#client/module/chat/items/ChatEmojiItem';
import type { GuildChatItemCompVo } from '#client/module/chat/items/GuildChatItemComp';
import '#client/module/chat/items/GuildChatItemComp';
import { ChatProxy } from '#client/module/chat/ChatProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import {
  EChatChannelType_Chat_Enum as Channel,
  EChatSendCheckType_Chat_Enum as Check,
  GetChatList_Chat_C2S,
  SendMessage_Chat_C2S,
} from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { LONGEST_LINE, SendCDTime } from '#client/rules/chat';
import { Node } from '#engine/Node';
import { ScrollEvent } from '#engine/ScrollView';
import { onTap } from '#engine/tap';
import { InputEvent, TextInput } from '#engine/TextInput';
import { TouchType } from '#engine/Touches';

const ChatMoveTime = 0.2;
const EmojiNum = 15;
/** Who is further up than this reads; who pulls further down than that wants to know what was before. */
const [NEAR, PULL] = [8, 40];
/** Until the new row is there. */
const FEW_FRAMES = 0.05;

/** What the windows of the public channels and of private chat have in common: the lane, and what one says oneself. */
export abstract class TalkView extends BaseView {
  override useDefaultAnimation = false;
  override isOpaque = true;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(ScrollerListComponent) accessor chat_scr!: ScrollerListComponent<GuildChatItemCompVo>;
  @child(Node) accessor new_msg_tip!: Node;
  @child(TextInput) accessor input_edt!: TextInput;
  @child(GameButton) accessor send_btn!: GameButton;
  @child(GameButton) accessor emoji_btn!: GameButton;
  @child(Node) accessor chat_emoji_gp!: Node;
  @child(ListView) accessor list_emoji!: ListView<ChatEmojiItemVo>;
  @child(Node) accessor black_bg!: Node;
  readonly modules: { [channel: number]: Module } = {
    [Channel.EChatChannelTypeZone]: Module.ChatServer,
    [Channel.EChatChannelTypeGuild]: Module.Guild,
    [Channel.EChatChannelTypePrivate]: Module.ChatPrivate,
  };
  private _curSendCDTime = 0;
  private _isFetch = false;
  private lastFetchId = 0;
  #isSending = false;
  #isFull = false;

  protected abstract get channel(): Channel;
  /** In private chat. */
  protected get partner(): number {
    return 0;
  }

  override init(): void {
    this.input_edt.maxLength = LONGEST_LINE;
    this.list_emoji.dataProvider = Array.from({ length: EmojiNum }, (_, index) => ({ number: String(index + 1).padStart(2, '0') }));
    onTap(this.black_bg, () => this.close());
    onTap(this.chat_emoji_gp, () => (this.chat_emoji_gp.active = false));
    onTap(this.new_msg_tip, () => this.#showNewest(ChatMoveTime));
  }

  override addEvents(): void {
    const { needs } = this;
    const [list, input] = [this.chat_scr.node, this.input_edt.node];
    needs.tap(this.send_btn, this.#send);
    needs.tap(this.emoji_btn, () => (this.chat_emoji_gp.active = !this.chat_emoji_gp.active));
    needs.listen(ChatModule.Ins, Event.SelectEmoji, (_type, [code]) => (this.input_edt.string += code));
    needs.listen(ChatModule.Ins, Event.UpdateMessageList, (_type, [{ channelType, msgId }]) => void (channelType === this.channel && this.#showHistory(msgId)));
    needs.listen(ChatModule.Ins, Event.DeletMsg, (_type, [channel]) => void (channel === this.channel && this.#draw()));
    needs.listen(ChatModule.Ins, Event.NewMsg, (_type, [item]) => void (this.concerns(item) && this.#hear(item)));
    needs.on(list, ScrollEvent.Scrolling, this.#scrolled);
    needs.on(list, TouchType.End, this.#fetchEarlier);
    needs.on(list, TouchType.Wheel, this.#turned);
    needs.on(input, InputEvent.Began, () => this.warnOfLength());
    needs.on(input, InputEvent.Changed, () => this.warnOfLength());
    needs.on(input, InputEvent.Ended, (_text: string, confirmed: boolean) => void (confirmed && this.#send()));
  }

  override initRunData(_data?: unknown): void {
    this._curSendCDTime = this.lastFetchId = 0;
    this.#isSending = this._isFetch = this.chat_emoji_gp.active = false;
  }

  /** Shows the channel, or the partner, from its newest line on. */
  protected updateList(): void {
    this.lastFetchId = 0;
    this.#draw();
    this.#showNewest();
    // What the server hasn't been asked for yet.
    if (this.channel === Channel.EChatChannelTypeZone && !this.chat_scr.dataProvider.length) this.#ask(0);
  }

  protected concerns({ info }: ChatItem): boolean {
    return info.channelType === this.channel;
  }

  /** By how much the newest line may lie below the window without the player reading further up. */
  protected get follows(): boolean {
    const { maxOffset, offset } = this.chat_scr.scrollerView;
    return maxOffset.y - offset.y <= NEAR;
  }

  /** Once, until there is room again. */
  protected warnOfLength(): void {
    const isFull = [...this.input_edt.string].length >= LONGEST_LINE;
    if (isFull && !this.#isFull) PopMgr.Ins.show(i18n`文本最大可以输入${LONGEST_LINE}字符`);
    this.#isFull = isFull;
  }

  #draw(): void {
    this.chat_scr.hasPlayAnimation = true;
    this.chat_scr.dataProvider = ChatModule.Ins.getDataProvider(this.channel, this.partner).map((chatData) => ({ chatData }));
  }

  #showNewest(seconds = 0): void {
    this.chat_scr.scrollerView.scrollToEnd(seconds);
    this.#showTip(false);
  }

  #showTip(isNew: boolean): void {
    this.new_msg_tip.x = isNew ? 0 : this.root.width * 2;
  }

  // --- what others say

  #hear({ info }: ChatItem): void {
    const isOwn = info.fromPlayer?.playerId === PlayerModule.Ins.playerInfo?.playerId;
    const wasNear = this.follows;
    this.#draw();
    this.needs.later(FEW_FRAMES, () => {
      if (isOwn || wasNear) this.#showNewest(ChatMoveTime);
      else this.#showTip(true);
    });
  }

  /** Who reads further up stays where he is when older lines come before. */
  #showHistory(before: number | undefined): void {
    const { chat_scr: list } = this;
    const [count, height, { offset }] = [list.dataProvider.length, list.content.height, list.scrollerView];
    this.#draw();
    if (!before || !count) this.#showNewest();
    else list.scrollerView.scrollTo(0, offset.y + list.content.height - height);
  }

  #scrolled(): void {
    if (this.chat_scr.scrollerView.offset.y < -PULL) this._isFetch = true;
    if (this.follows) this.#showTip(false);
  }

  #fetchEarlier(): void {
    const oldest = this.chat_scr.dataProvider[0]?.chatData.info.msgId;
    const isPulled = this._isFetch;
    this._isFetch = false;
    if (!isPulled || !oldest) return;
    if (oldest === this.lastFetchId) PopMgr.Ins.show(i18n('没有历史记录'));
    else this.#ask(this.lastFetchId = oldest);
  }

  /** A wheel pulls nothing: at the upper end it asks for more by itself. */
  #turned({ amount }: { amount: number }): void {
    const oldest = this.chat_scr.dataProvider[0]?.chatData.info.msgId;
    if (amount < 0 && oldest && oldest !== this.lastFetchId && this.chat_scr.scrollerView.offset.y <= 0) this.#ask(this.lastFetchId = oldest);
  }

  #ask(msgId: number): void {
    const request = new GetChatList_Chat_C2S({ channelType: this.channel, msgId });
    ChatProxy.Ins.GetChatListRequest(request, [request]);
  }

  // --- what the player says

  #send(): void {
    const left = this._curSendCDTime + SendCDTime - serverTime();
    if (this._curSendCDTime && left >= 0) return PopMgr.Ins.show(i18n`口舌干燥的，请休息${Math.max(1, Math.ceil(left))}秒`);
    const content = this.input_edt.string;
    if (!content.trim()) return PopMgr.Ins.show(i18n('不能发送空消息'));
    if (this.#isSending) return;
    this.#isSending = true;
    const message = new SendMessage_Chat_C2S({
      channelType: this.channel,
      checkType: Check.Length,
      content,
      moduleId: this.modules[this.channel] ?? 0,
      params: '',
      playerId: this.partner,
      teamId: 0,
    });
    ChatModule.Ins.sensitiveCheck(content, (error, _passed, text) => this.#checked(message, error, text), [message]);
  }

  /** The text stays until it is on its way. */
  #checked(message: SendMessage_Chat_C2S, error: string, text: string): void {
    this.#isSending = false;
    if (error) return PopMgr.Ins.show(i18n('请求失败，请重试'));
    message.content = text;
    this._curSendCDTime = serverTime();
    ChatProxy.Ins.SendMessageRequest(message, [message]);
    this.input_edt.string = '';
    this.chat_emoji_gp.active = false;
  }
}
