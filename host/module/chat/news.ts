import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import type { News } from '#client/rules/chat';
import type { Realm } from '#host/game/Realm';
import { listenersOf, say } from '#host/module/chat/channels';

/** Tells a server what has happened: `announce(player.realm, News.ChapterPassed, [name, 3])`. The text stands in `talk.ts`. */
export function announce(realm: Realm, news: News, values: readonly (string | number)[]): void {
  const listeners = listenersOf(realm.game).filter((player) => player.seen.serverId === realm.serverId);
  say(realm, Channel.SameServer, { from: 0, text: JSON.stringify(values), broadcastId: news }, listeners);
}
