import { EChatChannelType_Chat_Enum as Channel, NewMessageP_Chat_S2C, SChatMsg_Chat_S2C } from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { CHAT_PAGE, ZONE_CHAT_DAYS } from '#client/rules/chat';
import { serverDaysBetween } from '#client/rules/serverDate';
import { blackListOf, isDeafTo } from '#host/game/blackList';
import type { Game } from '#host/game/Game';
import type { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { isUnlocked } from '#host/game/unlocks';
import { baseInfo } from '#host/module/player/cards';

export type Line = { msgId: number; from: number; to?: number; at: number; text: string; broadcastId?: number };
export type Said = Pick<Line, 'from' | 'text' | 'broadcastId'>;

const { SameServer, EChatChannelTypeGuild: Guild, EChatChannelTypePrivate: Private, EChatChannelTypeZone: Zone } = Channel;
/** Of each channel, and of all that a player has written with others. */
const KEPT = 500;

/** What all servers of this host share. */
export const host = (game: Game): Realm => game.realm(0);

/** Who keeps the lines that this player reads in a channel; null while he has no such channel. */
function keeperOf(player: Player, channel: Channel): Keeper | null {
  if (channel === SameServer) return player.realm;
  if (channel === Guild) return player.group('Guild');
  if (channel === Private) return player;
  return channel === Zone && hasZone(player.realm) ? host(player.game) : null;
}

/** The first weeks of a server belong to its own people. */
export function hasZone({ game, serverId }: Realm): boolean {
  return serverDaysBetween(game.parts.servers.find(serverId)!.openTime, game.clock.now) >= ZONE_CHAT_DAYS;
}

export const linesOf = (keeper: Keeper) => keeper.collection<Line>('Chat');

export const isSilent = (keeper: Keeper): boolean => linesOf(keeper).size === 0;

function keep(keeper: Keeper, line: Line): void {
  const lines = linesOf(keeper);
  lines.set(line.msgId, line);
  const { ids } = lines;
  for (const id of ids.slice(0, ids.length - KEPT)) lines.delete(id);
}

function newLine(game: Game, said: Said): Line {
  const numbers = host(game).part('Chat', () => ({ last: 0 }));
  return { ...said, msgId: ++numbers.last, at: game.clock.now };
}

/** Says something to all who read a channel. `place` is the server, the guild or, for 跨服, any server. */
export function say(place: Keeper, channel: Channel, said: Said, listeners: readonly Player[]): void {
  const { game } = place;
  const line = newLine(game, said);
  keep(channel === Zone ? host(game) : place, line);
  const readers = listeners.filter((player) => !(said.from && isDeafTo(player, said.from)) && (channel !== Zone || hasZone(player.realm)));
  game.shout(readers, NewMessageP_Chat_S2C, { message: recordOf(game, channel, line) });
}

export const listenersOf = (game: Game): Player[] => game.sessions.map(({ player }) => player).filter((player) => isUnlocked(player, Module.ChatServer));

/** Both keep it, so that each may forget the other. */
export function whisper(from: Player, to: Player, said: Omit<Said, 'from'>): void {
  const { game } = from;
  const line: Line = { ...newLine(game, { ...said, from: from.id }), to: to.id };
  const message = recordOf(game, Private, line);
  const deaf = blackListOf(to).has(from.id);
  for (const player of deaf ? [from] : [from, to]) {
    keep(player, line);
    player.push(NewMessageP_Chat_S2C, { message });
  }
}

/** The newest lines, or those before one; in private chat those with the same partner, or the newest with each. */
export function pageOf(player: Player, channel: Channel, before: number): SChatMsg_Chat_S2C[] {
  const keeper = keeperOf(player, channel);
  if (!keeper) return [];
  const blocked = blackListOf(player);
  const lines = linesOf(keeper).all.filter(({ from, msgId }) => !blocked.has(from) && (!before || msgId < before));
  return shown(player, channel, lines, linesOf(keeper).get(before)).map((line) => recordOf(player.game, channel, line));
}

function shown(player: Player, channel: Channel, lines: readonly Line[], next: Line | null): readonly Line[] {
  if (channel !== Private) return lines.slice(-CHAT_PAGE);
  const partners = next ? [partnerIn(player, next)] : [...new Set(lines.map((line) => partnerIn(player, line)))];
  return partners.flatMap((partner) => lines.filter((line) => partnerIn(player, line) === partner).slice(-CHAT_PAGE / 2));
}

const partnerIn = (player: Player, { from, to = 0 }: Line): number => (from === player.id ? to : from);

function recordOf(game: Game, channelType: Channel, { msgId, from, to, at, text, broadcastId }: Line): SChatMsg_Chat_S2C {
  return new SChatMsg_Chat_S2C({
    msgId,
    channelType,
    sendDt: at,
    content: text,
    broadcastId: broadcastId ?? 0,
    fromPlayer: (from && baseInfo(game, from)) || undefined,
    toPlayer: (to && baseInfo(game, to)) || undefined,
  });
}
