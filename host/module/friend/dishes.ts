import { ConstLO } from '#client/config/ConstLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { PetCanInfoP_Friend_S2C, type PetCanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { dishRewards, MOST_DISHES } from '#client/rules/friend';
import { watchAd, type Watched } from '#host/game/advertisements';
import { grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';
import { duel } from '#host/module/battle/battles';
import { rememberFight } from '#host/module/friend/canRecords';
import { guestsOf } from '#host/module/friend/guests';
import { hasHome, hold, homeOf, newDish, petCanInfo, type Dish } from '#host/module/friend/homes';
import { playedFriends } from '#host/module/friend/people';
import { spendPower } from '#host/module/friend/power';

/** `homes`: where the player holds dishes; `last`: what he has eaten last, as long as an advertisement can double it. */
export const tableOf = (player: Player) => player.part('FriendDishes', () => ({ homes: [] as number[], last: [] as Entry[] }));
export const watchedToday = (player: Player): Watched => player.today('FriendDishes', () => ({ watchedAdNum: 0, watchAdTime: 0 }));

/** The homes whose dishes he holds. Some may have been lost since he looked last. */
export function heldHomes(player: Player): Player[] {
  const table = tableOf(player);
  const homes = table.homes.flatMap((id) => player.game.player(id) ?? []).filter((owner) => hasHome(owner) && homeOf(owner).dish.playerId === player.id);
  if (homes.length < table.homes.length) table.homes = homes.map(({ id }) => id);
  return homes;
}

export const capCans = (player: Player): Sent<PetCanInfo_Friend_S2C>[] => heldHomes(player).map(petCanInfo);

/** Whoever comes to a dish that is free, or beats its holder, holds it. What the player has seen may be out of date. */
export function capture(player: Player, owner: Player, seen: { holderId: number; level: number }, at = player.game.clock.now): void {
  const { dish } = homeOf(owner);
  demand(dish.playerId === seen.holderId && dish.level === seen.level, ErrorCode.DishChanged);
  demand(dish.refreshDt <= at, ErrorCode.NotNow);
  demand(dish.playerId !== player.id, ErrorCode.AlreadyDone);
  const held = heldHomes(player).map((home) => homeOf(home).dish.level);
  demand(held.length < MOST_DISHES && !held.includes(dish.level), ErrorCode.LimitReached);
  spendPower(player, ConstLO.number('FriendRobCansPower'));
  const holder = player.game.player(dish.playerId);
  if (!holder || beats(player, holder, dish, at)) seize(player, owner, at);
}

/** The holder's guard is the team that he has chosen for dishes of this level. */
function beats(player: Player, holder: Player, { level }: Dish, at: number): boolean {
  const battle = duel(player, holder, Module.CaptureCan1 + level - 1, EBattleType_Battle_Enum.EBattleTypeFriendCan);
  rememberFight(player, holder, battle, level, at);
  return battle.result === Result.EBattleResultWin;
}

function seize(player: Player, owner: Player, at: number): void {
  const { dish } = homeOf(owner);
  const loser = player.game.player(dish.playerId);
  hold(dish, player.id, at);
  tableOf(player).homes.push(owner.id);
  tell(owner, loser, player);
}

/** Nobody holds the dish any more. */
export function release(owner: Player): void {
  const { dish } = homeOf(owner);
  const loser = owner.game.player(dish.playerId);
  Object.assign(dish, { playerId: 0, openDt: 0 });
  tell(owner, loser);
}

/** The dish is gone, and the home cooks another one. */
export function clearAway(owner: Player, at: number): void {
  const home = homeOf(owner);
  home.dish = newDish(owner, at);
}

export function giveUp(player: Player, level: number): void {
  release(homeWith(player, level));
}

/** What isn't ready yet can be eaten at once, for a price. */
export function eat(player: Player, level: number) {
  const owner = homeWith(player, level);
  const { dish } = homeOf(owner);
  const { now } = player.game.clock;
  demand(!homeOf(player).mess.length, ErrorCode.NotNow);
  const clientCost = dish.openDt > now ? pay(player, [JSON.parse(FriendCansLO.get(level)!.quickCap)]) : undefined;
  clearAway(owner, now);
  tell(owner, player);
  const rewards = dishRewards(level, player.state.riskLayer);
  tableOf(player).last = rewards;
  did(player, Deed.FriendCanGet);
  return { clientCost, clientReward: grant(player, rewards) };
}

/** The same once more, for what was eaten last. */
export function eatAgain(player: Player) {
  const table = tableOf(player);
  demand(table.last.length, ErrorCode.NotNow);
  watchAd(player, 'FriendCanReward', watchedToday(player), 'FriendOpenCanAdTimes');
  const rewards = table.last;
  table.last = [];
  return { clientReward: grant(player, rewards) };
}

function homeWith(player: Player, level: number): Player {
  const owner = heldHomes(player).find((home) => homeOf(home).dish.level === level);
  demand(owner, ErrorCode.DishChanged);
  return owner;
}

/** Who has lost a dish and who has it now see it at once, and so do all who could take it next. What he holds now, the winner reads in his answer. */
function tell(owner: Player, loser: Player | null, winner = owner): void {
  const home = petCanInfo(owner) as never;
  const others = new Set([owner, winner, ...playedFriends(owner), ...guestsOf(owner)]);
  if (loser) others.delete(loser);
  owner.game.push(others, PetCanInfoP_Friend_S2C, { petCanInfo: home });
  loser?.push(PetCanInfoP_Friend_S2C, { petCanInfo: home, capCans: capCans(loser) });
}
