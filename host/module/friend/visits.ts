import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { DISH_KEEPS, MOST_MESS } from '#client/rules/friend';
import { scheduled } from '#host/game/events';
import type { Player } from '#host/game/Player';
import { Refusal } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import { capture, clearAway, heldHomes, release, tableOf } from '#host/module/friend/dishes';
import { hasHome, homeOf, type Home } from '#host/module/friend/homes';
import { leaveMess } from '#host/module/friend/mess';
import { someNeighbour } from '#host/module/friend/neighbours';

const HOUR = 3600;
/** What was longer ago has left no trace. */
const MEMORY = 24 * HOUR;
/** How often a neighbour who drops in makes a further mess, takes a free dish, or robs one of a player. */
const [MISCHIEF, HUNGER, GREED] = [0.4, 0.5, 0.15];
/** Whoever lives by himself tidies up now and then. */
const TIDINESS = 0.6;

/** Players who are there see their neighbours come. */
const dropsIn = scheduled('a neighbour drops in', (game, { playerId }: { playerId: number }) => {
  const player = game.player(playerId);
  if (!player || !game.sessionOf(player)) return;
  lookAt(player);
  lookAtTable(player);
});

/** A home as it is now. What has happened there is worked out when somebody looks, not all day for everybody. */
export function lookAt(owner: Player): Home {
  const { game } = owner;
  const { now } = game.clock;
  const home = homeOf(owner);
  home.nextVisit = Math.max(home.nextVisit, now - MEMORY);
  for (; home.nextVisit <= now; home.nextVisit += Math.ceil((1 + 2 * game.random()) * HOUR)) {
    settle(owner, home.nextVisit);
    visit(owner, home.nextVisit);
  }
  settle(owner, now);
  if (game.sessionOf(owner)) dropsIn.at(game, home.nextVisit, { playerId: owner.id });
  return home;
}

/** The homes whose dishes the player holds, or held until now. */
export function lookAtTable(player: Player): void {
  for (const id of [...tableOf(player).homes]) {
    const owner = player.game.player(id);
    if (owner && hasHome(owner)) lookAt(owner);
  }
}

/** Dishes that are eaten when they are ready, and those that everybody has forgotten. */
function settle(owner: Player, at: number): void {
  const { dish } = homeOf(owner);
  if (!dish.playerId) return;
  if (!isRobot(dish.playerId)) {
    if (dish.openDt + DISH_KEEPS <= at) release(owner);
  } else if (dish.openDt <= at) clearAway(owner, dish.openDt);
}

function visit(owner: Player, at: number): void {
  const { game } = owner;
  const home = homeOf(owner);
  const { dish } = home;
  const holder = dish.playerId && !isRobot(dish.playerId) ? game.player(dish.playerId) : null;
  const visitor = someNeighbour(holder ?? owner, Module.FriendHome);
  if (!visitor || visitor === owner) return;
  if (isRobot(owner.id) && game.random() < TIDINESS) home.mess = [];
  if (home.mess.length < MOST_MESS && (!home.mess.length || game.random() < MISCHIEF)) tries(() => leaveMess(visitor, owner, at));
  // Nobody wakes up to an empty table.
  const isTempted = holder ? heldHomes(holder).length > 1 && game.random() < GREED : !dish.playerId && game.random() < HUNGER;
  if (isTempted) tries(() => capture(visitor, owner, { holderId: dish.playerId, level: dish.level }, at));
}

/** He has no power left, or no room on his table. */
function tries(step: () => void): void {
  try {
    step();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
  }
}
