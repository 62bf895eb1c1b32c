import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { chosen } from '#client/rules/random';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import { isRobot } from '#host/game/robots';
import { isUnlocked } from '#host/game/unlocks';
import { give } from '#host/module/friend/gifts';
import { askFriend, befriend, friendsOf, hasRoom, peopleOf } from '#host/module/friend/people';

const [MINUTE, HOUR] = [60, 3600];
const EQUALS = 16;
/** Who has fewer friends is asked by somebody on each new day. */
const FEW = 12;

type Two = { from: number; to: number };

const answers = scheduled('a neighbour answers who wants to be his friend', (game, { from, to }: Two) => {
  const [robot, player] = [game.player(from), game.player(to)];
  if (robot && player && peopleOf(robot).requests.includes(to)) befriend(robot, player);
});

const sendsHam = scheduled('a neighbour sends a ham', (game, { from, to }: Two) => {
  const robot = game.player(from);
  if (robot && friendsOf(robot).includes(to)) give(robot, [to]);
});

/** Who comes closest to the player in power. */
export function equalsOf(player: Player, count = EQUALS): Player[] {
  const { game, realm, state } = player;
  const near = () => rankingOf(realm, Ranking.RankingTypeFightCap).near(state.fightCap, count + 1).filter(({ member }) => member !== player.id);
  // In a new town nobody has been looked at yet.
  if (near().length < count) { for (const id of realm.robotIds) game.player(id); }
  return near().flatMap(({ member }) => game.player(member) ?? []);
}

/** Some neighbour of about the same power, whom nobody plays. */
export function someNeighbour(player: Player, module: Module): Player | null {
  const others = equalsOf(player).filter((other) => isRobot(other.id) && isUnlocked(other, module));
  return others.length ? chosen(others, player.game.random) : null;
}

/** Somebody asks to be the player's friend. */
export function greet(player: Player): void {
  if (!isUnlocked(player, Module.Friend) || !hasRoom(player)) return;
  const people = peopleOf(player);
  const other = someNeighbour(player, Module.Friend);
  if (!other || people.friends.includes(other.id) || people.requests.includes(other.id)) return;
  people.isGreeted = true;
  askFriend(other, player);
}

/** The first one comes as soon as the player can have friends. */
export function greetNewcomer(player: Player): void {
  if (!isRobot(player.id) && !peopleOf(player).isGreeted) greet(player);
}

export function beginDay(player: Player): void {
  const { game } = player;
  const friends = friendsOf(player);
  if (friends.length < FEW) greet(player);
  for (const from of friends) {
    if (isRobot(from)) sendsHam.at(game, game.clock.day + (7 + 15 * game.random()) * HOUR, { from, to: player.id });
  }
}

/** Whoever lives by himself needs a while for his answers. */
export function willAnswer(other: Player, player: Player): void {
  if (isRobot(other.id)) answers.at(other.game, soon(other, MINUTE), { from: other.id, to: player.id });
}

export function willReturn(player: Player, ids: readonly number[]): void {
  for (const from of ids) if (isRobot(from)) sendsHam.at(player.game, soon(player, 20 * MINUTE), { from, to: player.id });
}

const soon = ({ game }: Player, longest: number): number => game.clock.now + Math.ceil(chosen([0.3, 0.6, 1], game.random) * longest);
