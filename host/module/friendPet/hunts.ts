import { chosen } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { fightFor } from '#host/module/friendPet/fights';
import { hasPets, masterOf, petsOf, serviceOf } from '#host/module/friendPet/jobs';
import { hunter } from '#host/module/friendPet/prey';

const HOUR = 3600;
/** Nobody comes for a player who has been away for so long. */
const FORGOTTEN = 7 * DAY_SECONDS;
/** How often it is one of his pets whom they want. */
const ROBBERY = 0.5;

type One = { playerId: number };

/** Neighbours come for the player and for his pets, day and night. */
const comes = scheduled('a neighbour looks for a pet', (game: Game, { playerId }: One, at) => {
  const player = game.player(playerId);
  if (!player || !hasPets(player) || (player.awaySince && at - player.awaySince > FORGOTTEN)) return;
  plan(player, at + Math.ceil((8 + 8 * game.random()) * HOUR));
  if (at >= serviceOf(player).peace) hunt(player, at);
});

function hunt(player: Player, at: number): void {
  const robot = hunter(player);
  if (!robot) return;
  const pets = petsOf(player).filter((pet) => pet !== robot);
  // Whoever works for him would rather go home, and whom he serves has him already.
  const isServant = masterOf(robot) === player;
  const target = isServant || !pets.length || player.game.random() > ROBBERY ? player : chosen(pets, player.game.random);
  if (masterOf(target) !== robot) fightFor(robot, target, at);
}

/** He is left in peace on his first day with pets. */
export function expectHunters(player: Player): void {
  if (isRobot(player.id) || !hasPets(player) || huntsOf(player).next > player.game.clock.now) return;
  plan(player, player.game.clock.now + (huntsOf(player).next ? 4 * HOUR : DAY_SECONDS));
}

function plan(player: Player, at: number): void {
  huntsOf(player).next = at;
  comes.at(player.game, at, { playerId: player.id });
}

const huntsOf = (player: Player) => player.part('FriendPetHunts', () => ({ next: 0 }));
