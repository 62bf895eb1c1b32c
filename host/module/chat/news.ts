import { BroadcastLO } from '#client/config/lo/BroadcastLO';
import { withParticles } from '#client/extension/i18n/particles';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import type { News, NewsValue } from '#client/rules/chat';
import type { Realm } from '#host/game/Realm';
import { linesOf, listenersOf, say } from '#host/module/chat/channels';

/**
 * Tells a server what has happened: `announce(player.realm, News.ChapterPassed, [player.name, 3])`. The text stands in
 * `talk.ts`; what the game has named itself goes in brackets, so that everybody reads it in his language.
 */
export function announce(realm: Realm, news: News, values: readonly NewsValue[]): void {
  const listeners = listenersOf(realm.game).filter((player) => player.seen.serverId === realm.serverId);
  say(realm, Channel.SameServer, { from: 0, text: JSON.stringify(values), broadcastId: news }, listeners);
}

/** The same as text, for whoever isn't in the game. */
export function latestNews(realm: Realm, count: number, say: (source: string) => string): { at: number; text: string }[] {
  return linesOf(realm).all.slice(-count).flatMap(({ at, text, broadcastId }) => {
    const row = BroadcastLO.get(broadcastId ?? 0);
    const values = row ? (JSON.parse(text || '[]') as NewsValue[]) : [];
    return row ? { at, text: withParticles(say(row.text).replace(/\$\{(\d+)\}/g, (_gap, index) => say(String(values[Number(index)] ?? '')))) } : [];
  });
}
