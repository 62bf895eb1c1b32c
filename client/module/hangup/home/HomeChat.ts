/*
 * Shows a chat widget, a marker for unread private messages and a banner for broadcast news. The
 * marker is set directly when a private message arrives and worked out anew from the unread lists
 * when read states change. A piece of news is kept in #waiting from its event until its banner is
 * shown, and #read tries again each second while the View layer is taken. If the listeners are
 * removed before that, the news goes back to the front of the module's queue.
 */
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { prefabs } from '#client/extension/ui/prefabs';
import { SubView } from '#client/extension/ui/SubView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ChatModule, type ChatBroadcastPopInfoVo, type ChatItem } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { ChatBroadcastMsgView } from '#client/module/chat/views/ChatBroadcastMsgView';
import { GuildChatView } from '#client/module/chat/views/GuildChatView';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { instantiate } from '#prefab/instantiate';

const NEWS = 'chat/prefabs/view/ChatBroadcastMsg';

/** What the home screen shows of the chat: its newest lines, who has written to the player, and great news. */
export class HomeChat extends SubView {
  @child(Node) accessor gp_chat!: Node;
  @child(Node) accessor new_msg_item!: Node;
  @child(PlayerHeadDataComponent) accessor new_msg_player_head!: PlayerHeadDataComponent;
  #widget: GuildChatView | null = null;
  readonly #news = new ChatBroadcastMsgView();
  /** Not read out yet. */
  #waiting: ChatBroadcastPopInfoVo | null = null;

  override init(node: Node): void {
    super.init(node);
    // The head's own button is switched off; opening the chat is left to the tap on new_msg_item.
    this.new_msg_player_head.getComponent(GameButton)!.enabled = false;
    onTap(this.new_msg_item, () => this._onNewMsgItemTouchEndHandler());
  }

  override addEvents(): void {
    const { needs } = this;
    needs.listen(ChatModule.Ins, Event.NewMsg, (_type, [item]) => this.onNewMsgReceive(item));
    needs.listen(ChatModule.Ins, Event.OneHasReadMaxMsgIdListUpdate, this._updateNewMsgItem);
    needs.listen(ChatModule.Ins, Event.HasReadMaxMsgIdListUpdate, this._updateNewMsgItem);
    // #waiting is set before #read runs, since the load callback there compares its news with this
    // field.
    needs.listen(ChatModule.Ins, Event.ShowBroadcastMsg, (_type, [news]) => this.#read(this.#waiting = news));
    this._updateNewMsgItem();
    // Asked for last, when the listener for ShowBroadcastMsg is already in place.
    ChatModule.Ins.showBroadcastMsg();
  }

  /** News that nobody has seen wait for the next time. */
  override removeEvents(): void {
    this.#widget?.hide();
    this.#news.dispose();
    // Position 0 keeps this news ahead of whatever else is queued. It has to be back before
    // BroadcastPopComplete goes out, so that listeners to that event find the queue complete.
    if (this.#waiting) ChatModule.Ins.broadcastPopInfoQueue.insert(0, this.#waiting);
    this.#waiting = null;
    this.needs.release();
    ChatModule.Ins.dispatchEvent(Event.BroadcastPopComplete);
  }

  override onClose(): void {
    this.#widget?.dispose();
  }

  /**
   * Can be called repeatedly: the widget is created once, while its run data is set again on each
   * call. If the chat is locked, the node is hidden and the widget dropped, so a later call after
   * unlocking builds a new one. Passing false for show doesn't hide a widget that is already
   * visible.
   */
  initChatWidget(show: boolean): void {
    const isOpen = UnlockMgr.Ins.checkPass(Module.ChatServer).allow;
    this.gp_chat.active = isOpen;
    if (!isOpen) {
      this.#widget?.hide();
      this.#widget = null;
      return;
    }
    if (!this.#widget) {
      this.#widget = new GuildChatView();
      this.#widget.init(this.gp_chat);
    }
    this.#widget.initRunData({
      channel: ChatModule.Ins.curChannel,
      isNeedRp: true,
      noticeType: NoticeType.ChatHangupView,
      noticeParams: { scale: 1, x: 220, y: 40, showNum: true },
      isCacheCurChannelType: true,
    });
    if (show) this.#widget.show();
  }

  onNewMsgReceive({ info }: ChatItem): void {
    const { fromPlayer, channelType } = info;
    // Only private messages from somebody else move the marker; the player's own lines and
    // messages without a sender are passed over.
    if (channelType !== Channel.EChatChannelTypePrivate || !fromPlayer || isOwn(fromPlayer)) return;
    this.new_msg_item.active = true;
    this.new_msg_player_head.data = { baseInfo: fromPlayer };
  }

  /** Who has written last of those whom the player hasn't read. */
  _updateNewMsgItem(): void {
    // A player without unread messages, or without a recent list, adds an empty array and so drops
    // out.
    const unread = ChatModule.Ins.GetPrivatePlayerList().flatMap((
      { playerId },
    ) => (ChatModule.Ins.hasUnReadMsg(playerId) ? ChatModule.Ins.getRecentMsg(playerId) ?? [] : []));
    // The comparison is strict, so of equal times the earlier entry stays: with sendDt 100, 140
    // and 140 the first 140 wins. An empty list gives null, which hides the marker.
    const newest = unread.filter(({ info }) => info.fromPlayer && !isOwn(info.fromPlayer))
      .reduce<ChatItem | null>((latest, item) => (item.info.sendDt > (latest?.info.sendDt ?? 0) ? item : latest), null);
    this.new_msg_item.active = newest !== null;
    if (newest) this.new_msg_player_head.data = { baseInfo: newest.info.fromPlayer! };
  }

  _onNewMsgItemTouchEndHandler(): void {
    const sender = this.new_msg_player_head.data?.baseInfo;
    if (sender) openView('ChatPmView', UILayerType.View, { privateId: sender.playerId });
    // Worked out again after the tap, so the marker follows the unread state as it is now.
    this._updateNewMsgItem();
  }

  /** Behind another screen nobody would see it. */
  #read(news: ChatBroadcastPopInfoVo): void {
    if (!UIMgr.Ins.isLayerFree(UILayerType.View)) return void this.needs.later(1, () => this.#read(news));
    // The prefab may arrive late. By then removeEvents may have cleared #waiting or newer news may
    // have replaced it, and in both cases this banner is not built.
    this.needs.add(prefabs.load(NEWS, (error, prefab) => {
      // A world that ends tells no view.
      if (error || !prefab || this.#waiting !== news || !this.root.isValid) return;
      // Cleared before the banner is shown, so that removeEvents doesn't queue the same news a
      // second time.
      this.#waiting = null;
      const banner = instantiate(prefab);
      this.root.addChild(banner);
      this.#news.show(banner, news);
    }));
  }
}

/**
 * While playerInfo is missing, the id is compared with undefined and nobody counts as the player.
 */
const isOwn = ({ playerId }: { playerId: number }): boolean => playerId === PlayerModule.Ins.playerInfo?.playerId;
