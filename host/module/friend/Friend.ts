/*
 * Answers the client's requests about friends, gifts, the black list, recommendations and homes,
 * and keeps no state of its own. A typical handler checks an unlock or turns an id into a player,
 * lets a neighbouring module act, and then builds its answer from what that module has just
 * changed, so the order of calls matters. Going to a home leads through visited, which brings it
 * up to date and refuses the locked; overviews of dishes use homeSeen, which tolerates players
 * without a home. The hooks at the end run on entering, leaving, a new day and a deed.
 */
import { FriendDefine } from '#client/proxy/define/FriendDefine';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendGoodsOperationType_Friend_Enum as Operation } from '#client/proxy/proto/FriendProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { blackListOf, unblock } from '#host/game/blackList';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { duel } from '#host/module/battle/battles';
import { canRecords, deleteRecords, readRecord } from '#host/module/friend/canRecords';
import { capCans, capture, eat, eatAgain, giveUp, watchedToday } from '#host/module/friend/dishes';
import { give, goodsOf, operate } from '#host/module/friend/gifts';
import { comeIn } from '#host/module/friend/guests';
import { hasHome, messInfo, petCanInfo } from '#host/module/friend/homes';
import { clean, disturb } from '#host/module/friend/mess';
import { beginDay, greetNewcomer, willAnswer, willReturn } from '#host/module/friend/neighbours';
import { askFriend, befriend, endFriendship, friendInfos, friendsOf, neighbour, peopleOf, reject, shutOut, tellOfDeparture } from '#host/module/friend/people';
import { buyPower, powerOf, soldToday } from '#host/module/friend/power';
import { recommended, refresh, search } from '#host/module/friend/recommendations';
import { lookAt, lookAtTable } from '#host/module/friend/visits';
import { masterInfo, petInfos } from '#host/module/friendPet/jobs';

/** Friends, and what players do in each other's homes. */
export const Friend = serverModule(FriendDefine, {
  GetFriendList: (player) => ({ friendList: friendInfos(player.game, friendsOf(player)), asked: peopleOf(player).asked }),
  SelectFriend: unused,
  AddFriend(player, { friendId }) {
    demandUnlocked(player, Module.Friend);
    const other = neighbour(player, friendId);
    askFriend(player, other);
    willAnswer(other, player);
  },
  GetRequestList: (player) => ({ requestList: friendInfos(player.game, peopleOf(player).requests) }),
  // Without friendId all waiting requests are accepted. Only those for which befriend succeeds are
  // kept, so with three requests and two successes the answer lists two friends; LimitReached is
  // raised only when none succeeds.
  AgreeRequest(player, { friendId = 0 }) {
    demandUnlocked(player, Module.Friend);
    const { requests } = peopleOf(player);
    demand(friendId ? requests.includes(friendId) : requests.length, ErrorCode.AlreadyDone);
    // The loop runs over a copy, so requests that disappear from the list on the way can't make it
    // skip any.
    const friends = (friendId ? [friendId] : [...requests]).filter((id) => befriend(player, neighbour(player, id)));
    demand(friends.length, ErrorCode.LimitReached);
    return { friendList: friendInfos(player.game, friends), friendInfos: friends.map((id) => homeSeen(player, id)) };
  },
  RejectRequest: (player, { friendId = 0 }) => reject(player, friendId),
  DelFriend: (player, { friendId = 0 }) => endFriendship(player, friendId),

  GetFriendGoodsInfo: (player) => ({ goodsList: goodsOf(player) }),
  OperateFriendGoods(player, { operation, friendId = 0 }) {
    if (operation === Operation.Give) willReturn(player, friendId ? [friendId] : friendsOf(player));
    return operate(player, operation, friendId);
  },
  // Calls give directly instead of operate, so sharing again on the same day isn't refused:
  // friends who already have their ham are passed over, and the deed still counts.
  FakeFriendShare(player) {
    give(player, friendsOf(player));
    willReturn(player, friendsOf(player));
    did(player, Deed.FriendShare);
    return { goodsList: goodsOf(player) };
  },

  GetBlackList: (player) => ({ blackList: blackList(player) }),
  JoinBlackList(player, { playerId }) {
    shutOut(player, neighbour(player, playerId));
    return { blackList: blackList(player) };
  },
  TickOutBlackList(player, { playerId = 0 }) {
    unblock(player, playerId);
    return { blackList: blackList(player) };
  },

  GetRecommendList: (player) => recommended(player),
  RefreshRecommendList: (player) => refresh(player),
  GetByPlayerIdInfo: (player, { idOrName = '' }) => ({ friendList: search(player, idOrName) }),

  GetFriendPetCanInfo(player) {
    // Must come first, since what is held is read below. The fields are then evaluated from top to
    // bottom, so the homes of all friends are looked at before capCans reports the dishes.
    lookAtTable(player);
    return {
      friendInfos: hasHome(player) ? [player.id, ...friendsOf(player)].map((id) => homeSeen(player, id)) : [],
      capCans: capCans(player),
      powerInfo: powerOf(player),
      buyTimes: soldToday(player).bought,
      ...watchedToday(player),
      master: masterInfo(player),
      petPlayers: petInfos(player).map(({ baseInfo, catchDt }) => ({ baseInfo, catchDt })),
    };
  },
  GetPlayerCanInfo(player, { playerId = 0 }) {
    // homeSeen takes it for granted that the player exists, so an unknown id has to be refused
    // here.
    demand(player.game.player(playerId), ErrorCode.BadValue);
    return { playerId, petCanInfo: homeSeen(player, playerId) };
  },
  CaptureCan(player, { playerId, holderId = 0, level = 0 }) {
    // visited has already updated the home, so capture compares holderId and level with the dish
    // as it is now; holderId 0 stands for a free dish. A lost fight is no error: the power is
    // spent and capCans simply lacks the dish.
    capture(player, visited(player, playerId), { holderId, level });
    return { powerInfo: powerOf(player), capCans: capCans(player) };
  },
  OpenCan(player, { level = 0, watchAd = false }) {
    demandUnlocked(player, Module.FriendHome);
    lookAtTable(player);
    // The spread comes first, so the dishes, power and advertisement count after it already
    // reflect the meal. With watchAd the level is ignored, because eatAgain repeats whatever was
    // eaten last.
    return { ...(watchAd ? eatAgain(player) : eat(player, level)), capCans: capCans(player), powerInfo: powerOf(player), ...watchedToday(player) };
  },
  GiveUpCan(player, { level = 0 }) {
    giveUp(player, level);
    return { capCans: capCans(player) };
  },
  BuyPower(player, { num }) {
    demandUnlocked(player, Module.FriendPower);
    return buyPower(player, num);
  },

  GetCanRecords: (player) => ({ records: canRecords(player) }),
  ReadCanRecord: (player, { uuid }) => ({ info: readRecord(player, uuid) }),
  DelCanRecord: deleteRecords,

  GetDisturbInfo(player, { playerId }) {
    const owner = visited(player, playerId);
    // From now on the guest is told when the dish here changes hands, and no longer as a guest of
    // the home where he looked before.
    comeIn(player, owner);
    // Looking at the own home doesn't count as a visit.
    if (owner !== player) did(player, Deed.FriendInteractTimes);
    return { info: messInfo(lookAt(owner)) };
  },
  Disturb: (player, { playerId }) => disturb(player, visited(player, playerId)),
  ClearHome: (player, { playerId }) => clean(player, visited(player, playerId)),

  Spar(player, { playerId }) {
    // Nothing here spends power or calls rememberFight, as a fight for a dish does.
    duel(player, neighbour(player, playerId), Module.Friend, EBattleType_Battle_Enum.EBattleTypePvP);
  },

  ChalPetPlayer: unused,
  ChalMaster: unused,
  FreePetPlayer: unused,
  RefreshPetList: unused,
}, {
  enter: greetNewcomer,
  leave: tellOfDeparture,
  newDay: beginDay,
  deed(player, deed) {
    // The same greeting also runs on entering, so greetNewcomer has to cope with being called
    // repeatedly for one player.
    if (deed === Deed.HangUpSystemSection) greetNewcomer(player);
  },
});

/**
 * Declared below the module that uses it, which works because the handlers read it only when
 * called, after loading has finished.
 */
const blackList = (player: Player) => friendInfos(player.game, [...blackListOf(player)]);

/** Somebody's home, the own one too; both must have one. */
function visited(player: Player, playerId = 0): Player {
  demandUnlocked(player, Module.FriendHome);
  const owner = playerId === player.id ? player : neighbour(player, playerId);
  // Without this the caller would work on the home as somebody saw it last, for example with a
  // dish whose holder has changed since.
  lookAt(owner);
  return owner;
}

/**
 * The id must belong to an existing player. One without a home isn't refused but yields his
 * playerId alone, so a single locked friend can't spoil the whole list.
 */
function homeSeen(player: Player, id: number) {
  const owner = player.game.player(id)!;
  if (hasHome(owner)) lookAt(owner);
  return petCanInfo(owner);
}
