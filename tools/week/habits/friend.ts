/*
 * Acts for a player among friends: answers requests, swaps hams, holds and opens dishes, clears
 * homes and catches pets. The habits share one shape: they return false if the module, home or
 * pets are not there, gather state inside game.change, and then return the answer to a request.
 * Where requests are chained with ||, one that answers false lets the next be tried. Dishes and
 * tidying both need power, so both fall back on eats when isFit finds too little of it.
 */
import { ConstLO } from '#client/config/ConstLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { CatchPet_FriendPet_C2S, GetCurWorkRewards_FriendPet_C2S, GetWorkRewards_FriendPet_C2S } from '#client/proxy/proto/FriendPetProto';
import {
  AgreeRequest_Friend_C2S,
  BuyPower_Friend_C2S,
  CaptureCan_Friend_C2S,
  ClearHome_Friend_C2S,
  FriendGoodsOperationType_Friend_Enum as Operation,
  OpenCan_Friend_C2S,
  OperateFriendGoods_Friend_C2S,
} from '#client/proxy/proto/FriendProto';
import { HAM, HAMS_A_DAY, MOST_DISHES } from '#client/rules/friend';
import { CATCH_POWER } from '#client/rules/friendPet';
import { itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { heldHomes } from '#host/module/friend/dishes';
import { goodsOf } from '#host/module/friend/gifts';
import { hasHome, homeOf } from '#host/module/friend/homes';
import { friendsOf, peopleOf } from '#host/module/friend/people';
import { powerOf } from '#host/module/friend/power';
import { lookAt, lookAtTable } from '#host/module/friend/visits';
import { earned, hasPets, hasRoom, petsOf, serviceOf } from '#host/module/friendPet/jobs';
import { prey } from '#host/module/friendPet/prey';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

/** Makes friends with whoever asks, and swaps hams with them. */
export const greetFriends: Habit = {
  name: 'friends',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Friend)) return false;
    const { requests, goods } = player.game.change(() => ({
      requests: peopleOf(player).requests.length,
      goods: goodsOf(player).flatMap(({ details = [] }) => details),
    }));
    // Requests come first. Taking is tried while the list has no more than HAMS_A_DAY entries and
    // one of them can be taken; otherwise, or if taking answers false, giving is tried as long as
    // somebody has not been given to yet.
    return (requests > 0 && guest.ask(new AgreeRequest_Friend_C2S()))
      || (goods.length <= HAMS_A_DAY && goods.some(({ canTake }) => canTake) &&
        guest.ask(new OperateFriendGoods_Friend_C2S({ type: 1, operation: Operation.Take })))
      || (goods.some(({ isGiven }) => !isGiven) && guest.ask(new OperateFriendGoods_Friend_C2S({ type: 1, operation: Operation.Give })));
  },
};

/** So many hams he eats when he is tired. */
const A_MEAL = 10;

/**
 * Missing power counts as 0.
 */
const isFit = (player: Player, cost: number): boolean => (powerOf(player).power ?? 0) >= cost;
/**
 * Without hams no request goes out and the answer is false. With 3 hams he eats 3, with 25 he eats
 * 10.
 */
const eats = (guest: Guest): boolean => {
  const hams = itemsOf(guest.player)[HAM[1]] ?? 0;
  return hams > 0 && guest.ask(new BuyPower_Friend_C2S({ num: Math.min(hams, A_MEAL) }));
};
/**
 * Ids for which the game finds no player drop out through the empty array, and friends without a
 * home are filtered out, so callers may look at whatever home they get.
 */
const homesOf = (player: Player): Player[] => friendsOf(player).flatMap((id) => player.game.player(id) ?? []).filter(hasHome);

/** Eats what is ready, and holds the best free dishes of his friends. */
export const eatOut: Habit = {
  name: 'dishes',
  act(guest) {
    const { player } = guest;
    const { now } = player.game.clock;
    if (!hasHome(player)) return false;
    // Comes before the snapshot, so that held and free are read from the table as it is
    // afterwards.
    player.game.change(() => lookAtTable(player));
    // The free dishes are sorted by level, highest first; the search for a wanted dish below
    // relies on that order to find the best one.
    const { held, free, isMessy, isTired } = player.game.change(() => ({
      isTired: !isFit(player, ConstLO.number('FriendRobCansPower')),
      held: heldHomes(player).map((owner) => homeOf(owner).dish),
      free: homesOf(player).map((owner) => ({ playerId: owner.id, dish: lookAt(owner).dish }))
        .filter(({ dish }) => !dish.playerId && dish.refreshDt <= now).sort((a, b) => b.dish.level - a.dish.level),
      isMessy: homeOf(player).mess.length > 0,
    }));
    const ready = held.find(({ openDt }) => openDt <= now);
    // Tiredness is judged before anything else: even a ready dish waits until he has eaten.
    if (isTired) return eats(guest);
    // A mess at home is cleared first, and the ready dish is left for a later call.
    if (ready) return guest.ask(isMessy ? new ClearHome_Friend_C2S({ playerId: player.id }) : new OpenCan_Friend_C2S({ level: ready.level }));
    // No level is held twice: with levels 5 and 3 held and 5 and 4 free, he takes the 4. With
    // MOST_DISHES held he wants nothing.
    const wanted = held.length < MOST_DISHES ? free.find(({ dish }) => !held.some(({ level }) => level === dish.level)) : undefined;
    return wanted !== undefined && guest.ask(new CaptureCan_Friend_C2S({ playerId: wanted.playerId, holderId: 0, level: wanted.dish.level }));
  },
};

/** Puts in order what others have left at his friends'. */
export const tidyUp: Habit = {
  name: 'tidying',
  act(guest) {
    const { player } = guest;
    if (!hasHome(player)) return false;
    // A home where the only mess is his own does not count.
    const [friend, isTired] = player.game.change(() => [
      homesOf(player).find((owner) => lookAt(owner).mess.some(([, visitor]) => visitor !== player.id)),
      !isFit(player, ConstLO.number('FriendClearHomeUsePower')),
    ]);
    // The friend is checked before the meal, so no hams are eaten when there is nothing to tidy.
    return friend !== undefined && (isTired ? eats(guest) : guest.ask(new ClearHome_Friend_C2S({ playerId: friend.id })));
  },
};

/** Collects what his pets have earned, and looks for the weakest who could help. */
export const keepPets: Habit = {
  name: 'pets',
  act(guest) {
    const { player } = guest;
    if (!hasPets(player)) return false;
    // Pay is asked for as of 3600 seconds ago, not now, so he does not collect after every little
    // bit. Prey is looked up only with room for a pet and power for the catch; otherwise, or with
    // no prey at all, weakest stays undefined.
    const { ended, pay, weakest } = player.game.change(() => ({
      ended: serviceOf(player).ended.length,
      pay: petsOf(player).some((pet) => earned(pet, player.game.clock.now - 3600).length > 0),
      weakest: hasRoom(player) && (powerOf(player).power ?? 0) >= CATCH_POWER ? prey(player).sort((a, b) => a.state.fightCap - b.state.fightCap)[0] : undefined,
    }));
    return (ended > 0 && guest.ask(new GetWorkRewards_FriendPet_C2S()))
      || (pay && guest.ask(new GetCurWorkRewards_FriendPet_C2S()))
      || (weakest !== undefined && guest.ask(new CatchPet_FriendPet_C2S({ playerId: weakest.id })));
  },
};
