/*
 * Handles the hams that friends send each other. A gift is noted on both sides, in the giver's
 * given and the receiver's got, and taking it later adds the giver to the receiver's taken;
 * goodsOf derives from these what the client may still do. The time of the last ham is kept apart
 * from the daily lists, since helpSince counts it for the bowl.
 */
import {
  FriendGoodsOperationType_Friend_Enum as Operation,
  FriendGoodsType_Friend_Enum as Goods,
  OperateFriendGoodP_Friend_S2C,
  type FriendGoodsInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { HAM, HAMS_A_DAY } from '#client/rules/friend';
import { grant } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';
import { hamsOf } from '#host/module/friend/helpers';
import { friendsOf } from '#host/module/friend/people';

/** `given`, `taken`: to whom and from whom; `got`: who has sent his. */
const today = (player: Player) => player.today('FriendGifts', () => ({ given: [] as number[], taken: [] as number[], got: [] as number[] }));

export function goodsOf(player: Player, ids: readonly number[] = friendsOf(player)): Sent<FriendGoodsInfo_Friend_S2C>[] {
  const { given, taken, got } = today(player);
  return ids.map((playerId) => ({
    playerId,
    details: [{
      type: Goods.FriendPokeBall,
      isGiven: given.includes(playerId),
      dt: hamsOf(player)[playerId] ?? 0,
      canTake: got.includes(playerId) && !taken.includes(playerId),
    }],
  }));
}

/** A ham a day for each friend. */
export function give(player: Player, to: readonly number[]): void {
  const { given } = today(player);
  for (const id of to) {
    const friend = player.game.player(id);
    // The list grows during the loop, so an id that occurs twice in one call is also served once.
    if (!friend || given.includes(id)) continue;
    given.push(id);
    // Has to precede the push below, whose canTake is read from this list.
    today(friend).got.push(player.id);
    hamsOf(friend)[player.id] = player.game.clock.now;
    friend.push(OperateFriendGoodP_Friend_S2C, { goodsInfo: goodsOf(friend, [player.id])[0] });
    did(player, Deed.GiveFriendPokeBall);
  }
}

/**
 * With friendId 0 all friends are meant. Giving is refused only if each of them has had his ham
 * already.
 */
export function operate(player: Player, operation: number | undefined, friendId: number) {
  const friends = friendsOf(player);
  demand(!friendId || friends.includes(friendId), ErrorCode.BadValue);
  const chosen = friendId ? [friendId] : friends;
  const { given, taken } = today(player);
  if (operation === Operation.Give) {
    demand(chosen.some((id) => !given.includes(id)), ErrorCode.AlreadyDone);
    give(player, chosen);
    return { goodsList: goodsOf(player, chosen) };
  }
  demand(operation === Operation.Take, ErrorCode.BadValue);
  const waiting = goodsOf(player, chosen).filter(({ details }) => details?.[0]?.canTake).map(({ playerId = 0 }) => playerId);
  demand(waiting.length, ErrorCode.AlreadyDone);
  // If 30 a day are allowed, 28 are taken and 5 wait, the first 2 are taken and 3 stay. Math.max
  // matters because a negative end would make slice count from the back.
  const hams = waiting.slice(0, Math.max(HAMS_A_DAY - taken.length, 0));
  demand(hams.length, ErrorCode.LimitReached);
  // Noted before the answer is built, so goodsOf no longer offers these hams.
  taken.push(...hams);
  return { clientReward: grant(player, [[...HAM, hams.length]]), goodsList: goodsOf(player, chosen) };
}
