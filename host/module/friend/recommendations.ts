/*
 * Suggests strangers of similar strength as friends, and finds players by name or number. The
 * suggested ids are stored per player, so asking again shows the same people until a refresh or
 * until none of them is left. `recommended` tidies the stored list and draws a new one if it is
 * empty; `refresh` always draws, then answers through `recommended`.
 */
import { ConstLO } from '#client/config/ConstLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { FriendInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { chosen } from '#client/rules/random';
import { blackListOf } from '#host/game/blackList';
import { pay, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';
import { demandUnlocked, isUnlocked } from '#host/game/unlocks';
import { equalsOf } from '#host/module/friend/neighbours';
import { friendInfos, peopleOf } from '#host/module/friend/people';

const SHOWN = 8;
/** So many of about his strength the player is likely to get along with. */
const EQUALS = 40;
const LONGEST_SEARCH = 20;

const listOf = (player: Player) => player.part('FriendRecommendations', () => ({ shown: [] as number[], lFreeDt: 0 }));

export function recommended(player: Player) {
  if (!isUnlocked(player, Module.Friend)) return { recommendList: [], lFreeDt: 0 };
  const list = listOf(player);
  const { friends } = peopleOf(player);
  const black = blackListOf(player);
  // Those who became friends or were blocked since the draw drop out. Those merely asked stay in
  // the list until the next draw.
  list.shown = list.shown.filter((id) => !friends.includes(id) && !black.has(id));
  if (!list.shown.length) draw(player);
  return { recommendList: friendInfos(player.game, list.shown), lFreeDt: list.lFreeDt };
}

/** Free every few minutes; who can't wait pays. */
export function refresh(player: Player) {
  demandUnlocked(player, Module.Friend);
  const list = listOf(player);
  const { now } = player.game.clock;
  // With an interval of 300 and the last free refresh at 1000, the next is free from 1300 on.
  const isFree = now >= list.lFreeDt + ConstLO.number('FriendFreeRefreshInterval');
  const clientCost = isFree ? undefined : pay(player, ConstLO.json<Entry[]>('FriendRefreshCosts')!.slice(0, 1));
  // A paid refresh leaves the time alone, so paying doesn't put off the next free one.
  if (isFree) list.lFreeDt = now;
  draw(player);
  return { ...recommended(player), clientCost };
}

function draw(player: Player): void {
  const list = listOf(player);
  const { friends, asked } = peopleOf(player);
  const known = new Set([...friends, ...blackListOf(player), ...asked]);
  const strangers = equalsOf(player, EQUALS).filter((other) => !known.has(other.id) && isUnlocked(other, Module.Friend));
  // Must come before the list is emptied below, since it compares with what was shown last.
  const fresh = strangers.filter(({ id }) => !list.shown.includes(id));
  // Repeats come back only when there is nobody new. With 3 new ones the player sees just those 3,
  // not 8.
  const left = fresh.length ? fresh : strangers;
  list.shown = [];
  while (left.length && list.shown.length < SHOWN) {
    const other = chosen(left, player.game.random);
    // Taken out of the pool, so nobody is drawn twice and the loop ends when the pool runs dry.
    left.splice(left.indexOf(other), 1);
    list.shown.push(other.id);
  }
}

/** By the whole name, or by the number. */
export function search(player: Player, idOrName: string): Sent<FriendInfo_Friend_S2C>[] {
  demandUnlocked(player, Module.Friend);
  demand(idOrName.length <= LONGEST_SEARCH, ErrorCode.BadValue);
  const { game, realm } = player;
  const text = idOrName.trim();
  // Digits may be an id and a name at once: "12" finds player 12 as well as whoever is called 12.
  const found = [/^\d+$/.test(text) ? game.player(Number(text)) : null, text ? realm.names.ownerOf(text) : null];
  const ids = found.flatMap((other) => (other && other.state.serverId === player.state.serverId && other !== player ? [other.id] : []));
  // The set keeps a player who matches by both from being listed twice.
  return friendInfos(game, [...new Set(ids)]);
}
