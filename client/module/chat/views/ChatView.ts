import { TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { ChatModule } from '#client/module/chat/ChatModule';
import { TalkView } from '#client/module/chat/views/TalkView';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType } from '#client/module/guild/GuildModuleEventType';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

type Opening = { channelType?: Channel; isCacheCurChannelType?: boolean } | null;

/** The public channels. */
@RefClass
export class ChatView extends TalkView {
  override skinName = 'chat/prefabs/view/ChatView';
  @child(TabBarComponent) accessor _tabBar!: TabBarComponent;
  @child(Node) accessor gp_say!: Node;
  @child(GameLabel) accessor lb_empty!: GameLabel;
  /** The own server's channel carries the news: nobody talks there. */
  private readonly _closeWorldChat = true;
  readonly types: readonly Channel[] = [Channel.SameServer, Channel.EChatChannelTypeGuild, Channel.EChatChannelTypeZone];

  override init(): void {
    super.init();
    this._tabBar.onItemSelectCallback = (index) => {
      ChatModule.Ins.curChannel = this.types[index]!;
      this.#openLane();
      this.updateList();
    };
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.listen(GuildModule.Ins, GuildModuleEventType.GetPlayerGuildRResponse, () => this.#openLane());
  }

  override initRunData(data?: Opening): void {
    super.initRunData(data);
    const tabs = this.#tabs();
    const wanted = tabs.find(({ index }) => this.types[index] === data?.channelType) ?? tabs[0];
    this._tabBar.currentIndex = TabBarComponent.NONE;
    this._tabBar.setData(tabs);
    if (wanted) this._tabBar.setIndex(wanted.index);
    else {
      this.#openLane(this.#whyClosed());
      this.chat_scr.dataProvider = [];
    }
    ChatModule.Ins.updateChatNotice();
  }

  protected override get channel(): Channel {
    return ChatModule.Ins.curChannel;
  }

  /** Where nobody would hear the player he reads why, in place of the line to write in. */
  #openLane(whyNot = this.channel === Channel.EChatChannelTypeGuild && !GuildModule.Ins.isJoinGuild() ? i18n('加入联盟，就能和伙伴们在这里聊天') : ''): void {
    this.gp_say.active = !whyNot;
    this.lb_empty.string = whyNot || i18n('巷子里静悄悄的，说点什么吧');
  }

  /** Until the players of other servers can be heard. */
  get #daysLeft(): number {
    return ChatModule.ServerChatOpenLimint - TimerManager.Ins.getServerOpenDays();
  }

  #tabs() {
    const tab = (channel: Channel, text: string, notice: number) => ({
      index: this.types.indexOf(channel),
      text,
      notice,
      noticeParams: { showNum: true },
      ...TAB_LOOK,
      foreground: '',
    });
    return [
      ...(this.#daysLeft <= 0 ? [tab(Channel.EChatChannelTypeZone, '跨服', NoticeType.ChatZoneChannel)] : []),
      ...(this._closeWorldChat ? [] : [tab(Channel.SameServer, '世界', NoticeType.ChatSamserverChannel)]),
      ...(UnlockMgr.Ins.checkPass(Module.Guild).allow ? [tab(Channel.EChatChannelTypeGuild, '联盟', NoticeType.ChatGuildChannel)] : []),
    ];
  }

  #whyClosed(): string {
    return i18n`开服第${ChatModule.ServerChatOpenLimint + 1}天，别处的玩家也会到巷子里来，还有${this.#daysLeft}天。好友和邻居现在就能私聊。`;
  }
}
