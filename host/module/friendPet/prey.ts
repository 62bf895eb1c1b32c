import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SelectPet_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { chosen } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import type { Sent } from '#host/game/serverModule';
import { equalsOf, someNeighbour } from '#host/module/friend/neighbours';
import { hasPets, hasRoom, hire, identityOf, masterOf, serviceOf } from '#host/module/friendPet/jobs';
import { infoOf } from '#host/module/player/cards';

const [LOOKED_AT, OFFERED] = [24, 10];
/** How many neighbours work for somebody on a day. */
const SERVANTS = 0.4;

/** Players of about the same strength who have got as far as pets. */
const around = (player: Player, fits: (other: Player) => boolean): Player[] => equalsOf(player, LOOKED_AT).filter((other) => hasPets(other) && fits(other));

/** Whom the player could catch. */
export function prey(player: Player): Player[] {
  const { rivals } = serviceOf(player);
  const others = around(player, (other) => masterOf(other) !== player && !rivals.includes(other.id)).slice(0, OFFERED);
  for (const other of others) mingle(other, player);
  return others;
}

/** Who has caught or robbed the player last. */
export const rivals = (player: Player): Player[] =>
  serviceOf(player).rivals.flatMap((id) => player.game.player(id) ?? []).filter((rival) => masterOf(rival) !== player);

/** What neighbours do to each other is worked out when somebody looks, once a day. */
function mingle(robot: Player, watcher: Player): void {
  const today = robot.today('FriendPet', () => ({ hasMingled: false }));
  if (!isRobot(robot.id) || today.hasMingled) return;
  today.hasMingled = true;
  const { random, clock } = robot.game;
  if (masterOf(robot) || random() > SERVANTS) return;
  const master = someNeighbour(robot, Module.FriendPet);
  if (master && master !== robot && master !== watcher && masterOf(master) !== robot && hasRoom(master)) hire(master, robot, clock.now);
}

export function preyInfo(other: Player): Sent<SelectPet_FriendPet_S2C> {
  const master = masterOf(other);
  return { baseInfo: infoOf(other), identity: identityOf(other), masterInfo: master ? infoOf(master) : undefined };
}

/** Some neighbour who would like the player, or one of his pets. */
export function hunter(player: Player): Player | null {
  const others = around(player, (other) => isRobot(other.id) && (hasRoom(other) || masterOf(other) === player));
  return others.length ? chosen(others, player.game.random) : null;
}
