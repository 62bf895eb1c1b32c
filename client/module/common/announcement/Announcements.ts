import { AgentConfig } from '#client/core/agent/AgentConfig';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { PerformType } from '#client/core/constant/platform';
import { GameHttp } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { httpParameters } from '#client/core/http/HttpMgr';
import { parseReply } from '#client/core/http/readReply';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { clock } from '#client/extension/time/clock';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { AnnouncementPanel } from '#client/module/common/announcement/AnnouncementPanel';
import { AnnouncementPanelType } from '#client/module/common/announcement/AnnouncementPanelType';
import { stopKey } from '#client/module/common/announcement/stopKey';
import { CommonModule } from '#client/module/common/CommonModule';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Entry n has title, picture and text n. */
export interface Announcement {
  /** Changes with every edit. */
  editTime: number;
  titles: string[];
  imgs: string[];
  /** With web entities. */
  contents: string[];
  /** When it arrived, in ms. */
  cacheTime: number;
}

type Reply = { code: number; data?: { title?: string[]; img?: string[]; content?: string[]; editTime?: number } };

const FRESH_MS = 600_000;
/** Where the edit that the player was last offered is kept. */
const SEEN_KEYS = { [AnnouncementPanelType.Channel]: 'ChannelAnnouncement', [AnnouncementPanelType.Game]: 'GameAnnouncement' };

/** What operators and makers have to announce: fetched now and then, offered by itself until the player has enough of it. */
@RefClass
export class Announcements {
  static get Ins() {
    return single(this);
  }

  readonly #latest: Record<AnnouncementPanelType, Announcement | null> = {
    [AnnouncementPanelType.Channel]: null,
    [AnnouncementPanelType.Game]: null,
  };

  get channelAnnouncement(): Announcement | null {
    return this.#latest[AnnouncementPanelType.Channel];
  }

  get gameAnnouncement(): Announcement | null {
    return this.#latest[AnnouncementPanelType.Game];
  }

  /** With `auto` the player sees it only if he still wants to. */
  getAnnouncementAndOpen(type: AnnouncementPanelType, auto = false): void {
    const open = auto ? this.#offer : this.#open;
    if (clock.now() - (this.#latest[type]?.cacheTime ?? 0) < FRESH_MS) return open.call(this, type);
    this.#fetch(type, (announcement) => {
      this.#latest[type] = announcement;
      if (announcement) return open.call(this, type);
      if (!auto) PopMgr.Ins.show(i18n('暂无公告'));
      CommonModule.Ins.dispatchEvent(CommonModuleEventType.AnnouncementEmpty, type);
    });
  }

  #fetch(type: AnnouncementPanelType, done: (announcement: Announcement | null) => void): void {
    const isChannel = type === AnnouncementPanelType.Channel;
    const parameters = httpParameters({ action: isChannel ? 'get_yyNoticeApi' : 'get_gameVerNoticeApi' });
    if (!isChannel) parameters.add('code', AgentConfig.Ins.jsVer);
    GameHttp.Ins.get(HostType.Center, parameters, (error, text) => done(error ? null : read(text)));
  }

  #open(type: AnnouncementPanelType): void {
    UIMgr.Ins.open(AnnouncementPanel, UILayerType.View, { type });
  }

  /** A new edit counts again for a player who had stopped the last one. */
  #offer(type: AnnouncementPanelType): void {
    const cache = UserCacheMgr.Ins;
    const { editTime } = this.#latest[type]!;
    const isNew = editTime !== (cache.getBaseTypeData<number>(SEEN_KEYS[type]) ?? 0);
    const isStopped = Boolean(cache.getBaseTypeData<number>(stopKey(type)));
    if (isStopped && isNew) cache.saveBaseTypeData(stopKey(type), 0);
    if ((!isStopped || isNew) && this.#mayOffer(type)) this.#open(type);
    cache.saveBaseTypeData(SEEN_KEYS[type], editTime);
  }

  #mayOffer(type: AnnouncementPanelType): boolean {
    if (Number(SDKMgr.Ins.getPerformConfig(PerformType.CloseAnnouncement, 1)) !== 1) return false;
    return type === AnnouncementPanelType.Channel || UnlockMgr.Ins.checkPass(MODULE_Common_Enum.Notice).allow;
  }
}

/** Null without any title, and where the reply is none. */
function read(text: string | null): Announcement | null {
  const reply = parseReply<Reply>(text);
  if (reply?.code !== 200 || !reply.data?.title?.length) return null;
  const { title: titles, img: imgs = [], content: contents = [], editTime = 0 } = reply.data;
  const translated = (texts: string[]): string[] => texts.map((text) => i18n(text));
  return { editTime, titles: translated(titles), imgs, contents: translated(contents), cacheTime: clock.now() };
}
