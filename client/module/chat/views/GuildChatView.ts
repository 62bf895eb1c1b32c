import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ChatModule } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import type { GuildMiniChatItemCompVo } from '#client/module/chat/items/GuildMiniChatItemComp';
import '#client/module/chat/items/GuildMiniChatItemComp';
import { GuildModule } from '#client/module/guild/GuildModule';
import type { NoticeParams } from '#client/module/notice/NoticeImg';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

type Parameters = {
  channel?: Channel;
  /** Whether it has a red point, and which. */
  isNeedRp?: boolean;
  noticeType?: number;
  noticeParams?: NoticeParams & { showNum?: boolean };
  /** It follows the channel that the chat window shows. */
  isCacheCurChannelType?: boolean;
};

/** What scrolls by in a small space. */
const NEWEST = 12;
const MOVE = 0.2;

/** The small chat on other screens: its newest lines, and the way to the window. */
export class GuildChatView extends SubView {
  @child(ListView) accessor chat_mini_scr!: ListView<GuildMiniChatItemCompVo>;
  @child(Node) accessor rpParent!: Node;
  #parameters: Parameters = {};
  #channel = Channel.SameServer;

  override init(node: Node): void {
    super.init(node);
    onTap(this.chat_mini_scr.node, () => this.#open());
  }

  override initRunData(parameters: Parameters = {}): void {
    this.#parameters = parameters;
    const { isNeedRp = false, noticeType, noticeParams } = parameters;
    this.rpParent.active = isNeedRp;
    if (isNeedRp && noticeType) NoticeMgr.Ins.addNoticeListener(noticeType, this.rpParent, noticeParams);
    this.setChannel(parameters.channel || Channel.SameServer);
  }

  override addEvents(): void {
    const { needs } = this;
    this.updateContent();
    needs.listen(ChatModule.Ins, Event.NewMsg, (_type, [{ info }]) => void (info.channelType === this.#heard && this.updateContent(MOVE)));
    needs.listen(ChatModule.Ins, Event.UpdateMessageList, () => this.updateContent());
    needs.listen(ChatModule.Ins, Event.DeletMsg, (_type, [channel]) => void (channel === this.#heard && this.updateContent()));
    needs.listen(ChatModule.Ins, Event.CurChatTypeChanged, (_type, [channel]) => this.#follow(channel));
  }

  override onClose(): void {
    const { noticeType } = this.#parameters;
    if (noticeType) NoticeMgr.Ins.removeNoticeListener(noticeType, this.rpParent);
  }

  /** Without a guild the news are better than silence. */
  get #heard(): Channel {
    return this.#channel === Channel.EChatChannelTypeGuild && !GuildModule.Ins.isJoinGuild() ? Channel.SameServer : this.#channel;
  }

  setChannel(channel: Channel): void {
    this.#channel = channel;
    if (this.isInit) this.updateContent();
  }

  updateContent(seconds = 0): void {
    const messages = ChatModule.Ins.getDataProvider(this.#heard).slice(-NEWEST);
    this.chat_mini_scr.dataProvider = messages.map((chatData) => ({ chatData }));
    this.needs.later(MOVE, () => this.chat_mini_scr.scrollView?.scrollToEnd(seconds));
  }

  #follow(channel: Channel): void {
    const { isCacheCurChannelType, isNeedRp } = this.#parameters;
    if (!isCacheCurChannelType) return;
    this.setChannel(channel);
    this.rpParent.active = isNeedRp === true && channel !== Channel.EChatChannelTypeGuild;
  }

  #open(): void {
    const { isCacheCurChannelType } = this.#parameters;
    openView('ChatView', UILayerType.View, { channelType: this.#channel, isCacheCurChannelType });
  }
}
