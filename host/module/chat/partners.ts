import { ChatListInfo_Chat_S2C, HasReadMaxMsgId_Chat_S2C } from '#client/proxy/proto/ChatProto';
import { MOST_PARTNERS } from '#client/rules/chat';
import type { Player } from '#host/game/Player';
import { baseInfo } from '#host/module/player/cards';

type Partner = { playerId: number; dt: number; /** The last line of his that the player has read. */ read: number };

/** With whom a player writes, in the order in which they met. */
const partnersOf = (player: Player) => player.part('ChatPartners', () => ({ list: [] as Partner[] }));

export function chatList(player: Player): ChatListInfo_Chat_S2C[] {
  return partnersOf(player).list.map(({ playerId, dt }) => new ChatListInfo_Chat_S2C({ playerId, dt, baseInfo: baseInfo(player.game, playerId) ?? undefined }));
}

export const readMarks = (player: Player): HasReadMaxMsgId_Chat_S2C[] =>
  partnersOf(player).list.map(({ playerId, read }) => new HasReadMaxMsgId_Chat_S2C({ fromPlayerId: playerId, maxMsgId: read }));

/** Of too many, the one goes with whom he hasn't written for the longest time. */
export function meet(player: Player, playerId: number): void {
  const partners = partnersOf(player);
  const dt = player.game.clock.now;
  const known = partners.list.find((partner) => partner.playerId === playerId);
  if (known) known.dt = dt;
  else partners.list.push({ playerId, dt, read: 0 });
  if (partners.list.length <= MOST_PARTNERS) return;
  const oldest = partners.list.reduce((a, b) => (b.dt < a.dt ? b : a));
  partners.list = partners.list.filter((partner) => partner !== oldest);
}

export function part(player: Player, playerId: number): void {
  const partners = partnersOf(player);
  partners.list = partners.list.filter((partner) => partner.playerId !== playerId);
}

export function markRead(player: Player, playerId: number, msgId: number): void {
  const partner = partnersOf(player).list.find((other) => other.playerId === playerId);
  if (partner) partner.read = msgId;
}
