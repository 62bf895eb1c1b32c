import { VipLO } from '#client/config/lo/VipLO';
import {
  AgreeRequestP_Friend_S2C,
  DelFriendP_Friend_S2C,
  FriendInfoP_Friend_S2C,
  NewRequestP_Friend_S2C,
  type FriendInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { block, blackListOf } from '#host/game/blackList';
import { achieved } from '#host/game/deeds';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import type { Sent } from '#host/game/serverModule';
import { petCanInfo } from '#host/module/friend/homes';
import { baseInfo } from '#host/module/player/cards';
import { vipOf } from '#host/module/player/vip';

const MOST_REQUESTS = 50;
const MOST_BLOCKED = 100;

/** By their ids. `requests`: who waits for an answer; `asked`: whose answer the player waits for. */
export const peopleOf = (player: Player) => player.part('Friends', () => ({
  friends: [] as number[],
  requests: [] as number[],
  asked: [] as number[],
  /** Somebody has asked for his friendship as soon as he could have friends. */
  isGreeted: false,
}));

export const friendsOf = (player: Player): number[] => peopleOf(player).friends;
/** Those of them who may look at what the player does. */
export const playedFriends = (player: Player): Player[] => friendsOf(player).flatMap((id) => (isRobot(id) ? [] : player.game.player(id) ?? []));
export const hasRoom = (player: Player): boolean => friendsOf(player).length < (VipLO.get(vipOf(player).level)?.friendMaxNum ?? 0);

export function friendInfos(game: Game, ids: readonly number[]): Sent<FriendInfo_Friend_S2C>[] {
  return ids.flatMap((id) => {
    const info = baseInfo(game, id);
    return info ? [{ baseInfo: info }] : [];
  });
}

/** Another player of the same server. */
export function neighbour(player: Player, id = 0): Player {
  const other = player.game.player(id);
  demand(other && other.id !== player.id && other.state.serverId === player.state.serverId, ErrorCode.BadValue);
  return other;
}

/** Of two who ask each other the second is a friend at once. Who doesn't want to hear of him never learns of it. */
export function askFriend(player: Player, other: Player): void {
  const { friends, requests, asked } = peopleOf(player);
  demand(!friends.includes(other.id), ErrorCode.AlreadyDone);
  demand(hasRoom(player), ErrorCode.LimitReached);
  if (requests.includes(other.id)) {
    demand(befriend(player, other), ErrorCode.LimitReached);
    return tellOfFriend(player, other);
  }
  const theirs = peopleOf(other);
  if (!asked.includes(other.id)) asked.push(other.id);
  if (blackListOf(other).has(player.id) || theirs.requests.includes(player.id) || theirs.requests.length >= MOST_REQUESTS) return;
  theirs.requests.push(player.id);
  other.push(NewRequestP_Friend_S2C, { friendInfo: friendInfos(player.game, [player.id])[0] });
}

/** The player agrees to what the other one has asked, who hears of it. False when one of them has no room for another friend. */
export function befriend(player: Player, other: Player): boolean {
  if (!hasRoom(player) || !hasRoom(other)) return false;
  for (const [one, two] of [[player, other], [other, player]] as const) {
    const people = peopleOf(one);
    forget(people.requests, two.id);
    forget(people.asked, two.id);
    if (!people.friends.includes(two.id)) people.friends.push(two.id);
    achieved(one, Deed.FriendNum, people.friends.length);
  }
  tellOfFriend(other, player);
  return true;
}

function tellOfFriend(player: Player, friend: Player): void {
  const friendInfo = friendInfos(player.game, [friend.id])[0] as never;
  player.push(AgreeRequestP_Friend_S2C, { friendInfo, petCanInfo: petCanInfo(friend) });
}

/** His friends see that he is there no more. */
export function tellOfDeparture(player: Player): void {
  player.game.shout(playedFriends(player), FriendInfoP_Friend_S2C, { friendInfo: friendInfos(player.game, [player.id])[0] });
}

export function reject(player: Player, id: number): void {
  const people = peopleOf(player);
  for (const other of id ? [id] : [...people.requests]) {
    forget(people.requests, other);
    const asker = player.game.player(other);
    if (asker) forget(peopleOf(asker).asked, player.id);
  }
}

export function endFriendship(player: Player, id: number): void {
  demand(friendsOf(player).includes(id), ErrorCode.BadValue);
  forget(friendsOf(player), id);
  const other = player.game.player(id);
  if (!other) return;
  forget(friendsOf(other), player.id);
  other.push(DelFriendP_Friend_S2C, { friendId: player.id });
}

/** Whoever is blocked is no friend any more, and can't become one by what the player has asked before. */
export function shutOut(player: Player, other: Player): void {
  const black = blackListOf(player);
  demand(!black.has(other.id), ErrorCode.AlreadyDone);
  demand(black.size < MOST_BLOCKED, ErrorCode.LimitReached);
  if (friendsOf(player).includes(other.id)) endFriendship(player, other.id);
  reject(player, other.id);
  if (peopleOf(other).requests.includes(player.id)) {
    reject(other, player.id);
    other.push(DelFriendP_Friend_S2C, { friendId: player.id });
  }
  block(player, other.id);
}

function forget(ids: number[], id: number): void {
  const place = ids.indexOf(id);
  if (place >= 0) ids.splice(place, 1);
}
