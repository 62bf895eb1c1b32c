/*
 * Answers the client's requests about pets: catching them, rebelling against a master, letting
 * them go, collecting pay and reading letters. The handlers check and charge, and leave fights,
 * jobs and letters to their own modules. Pay comes from two places: jobs still going on, and ended
 * ones that wait in `serviceOf(player).ended` until they are fetched or posted. Answers are built
 * after the change, so they show the new state.
 */
import { FriendPetDefine } from '#client/proxy/define/FriendPetDefine';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { FriendPetMailType_Friend_Enum as Letter, FriendPetWorkEndReason_Friend_Enum as Reason } from '#client/proxy/proto/FriendProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { CATCH_POWER } from '#client/rules/friendPet';
import { grant } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand, unused } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { neighbour } from '#host/module/friend/people';
import { powerOf, spendPower } from '#host/module/friend/power';
import { demandPrey, fightFor, rebel, type Outcome } from '#host/module/friendPet/fights';
import { expectHunters } from '#host/module/friendPet/hunts';
import { endedJobs, endJob, fetchPay, masterInfo, masterOf, petInfos, petsOf, postPay, serviceOf } from '#host/module/friendPet/jobs';
import { letters, read, tellStory, throwAway } from '#host/module/friendPet/letters';
import { prey, preyInfo, rivals } from '#host/module/friendPet/prey';

/** Whoever loses a fight works in the winner's kitchen. */
export const FriendPet = serverModule(FriendPetDefine, {
  GetFriendPetInfo: (player) => ({
    master: masterInfo(player),
    petInfos: petInfos(player),
    endWorkList: endedJobs(player),
    timesInfo: {},
    workReward: { type: Kind.EEntityTypeMoney, code: Currency.EPropertyTypeGold, num: 1 },
  }),
  SelectPetList(player) {
    demandUnlocked(player, Module.FriendPet);
    return { petList: prey(player).map(preyInfo) };
  },
  GetRevengeList: (player) => ({ petList: rivals(player).map(preyInfo) }),
  CatchPet(player, { playerId }) {
    const target = neighbour(player, playerId);
    // Everything that can rule out the target comes before the power is spent, so an impossible
    // catch is free.
    demandPrey(player, target);
    // Spent before the fight, so a defeat costs as much as a victory.
    spendPower(player, CATCH_POWER);
    const { isWin, clientReward } = paid(player, fightFor(player, target, player.game.clock.now));
    return { isWin, clientReward, powerInfo: powerOf(player), master: masterInfo(player), petInfos: petInfos(player) };
  },
  Rebel(player) {
    // Only somebody who has a master can rebel; without one he is refused before he pays.
    demand(masterOf(player), ErrorCode.NotNow);
    spendPower(player, CATCH_POWER);
    const { isWin, clientReward } = paid(player, rebel(player, player.game.clock.now));
    return { isWin, clientReward, powerInfo: powerOf(player), master: masterInfo(player) };
  },
  ReleasePet(player, { playerId }) {
    // Looked up among the player's own pets, so nobody can release another's. One that has already
    // gone is refused.
    const pet = petsOf(player).find(({ id }) => id === playerId);
    demand(pet, ErrorCode.AlreadyDone);
    const { now } = player.game.clock;
    // The job's end and the letter share one `now`, so both bear the same time. The pay still owed
    // then shows up in `endWorkList`.
    endJob(pet, Reason.Released, now);
    tellStory(Letter.Release, { pet, master: player }, player, now);
    return { petInfos: petInfos(player), endWorkList: endedJobs(player) };
  },

  GetCurWorkRewards(player, { playerId = 0 }) {
    // Without a `playerId`, the 0 lets all pets through; with one, only that pet's pay is fetched.
    const pay = fetchPay(petsOf(player).filter(({ id }) => !playerId || id === playerId), player.game.clock.now);
    // Refused when nothing has gathered, instead of answering with an empty reward.
    demand(pay.length, ErrorCode.AlreadyDone);
    return { petInfos: petInfos(player), clientReward: grant(player, pay) };
  },
  GetWorkRewards(player, { uuid = '' }) {
    const service = serviceOf(player);
    // A request that names no job fetches all the ended ones together.
    const fetched = service.ended.filter((ended) => !uuid || ended.uuid === uuid);
    demand(fetched.length, ErrorCode.AlreadyDone);
    // Taken off the list before the answer is built, so `endWorkList` no longer shows them and a
    // repeated request finds nothing to pay.
    service.ended = service.ended.filter((ended) => !fetched.includes(ended));
    // The pay of several jobs is joined into one grant: two jobs with one entry each give a list
    // of two.
    return { endWorkList: endedJobs(player), clientReward: grant(player, fetched.flatMap(({ gives }) => gives)) };
  },

  GetPetMailList: (player) => ({ mailList: letters(player) }),
  ReadPetMail: (player, { uuid }) => ({ mail: read(player, uuid) }),
  DelPetMail: (player, { uuid }) => ({ delList: throwAway(player, uuid) }),

  AskForHelp: unused,
  Interact: unused,
  GetRecords: unused,
  GetBroadcastRecords: unused,
  Like: unused,
  BuyCatchTimes: unused,
}, {
  enter: expectHunters,
  newDay: postPay,
  deed(player, deed) {
    // Hunters are otherwise set up on entering. This deed does it again for a player who is
    // already in the game.
    if (deed === Deed.HangUpSystemSection) expectHunters(player);
  },
});

/** A rebel keeps what nobody has fetched. */
const paid = (player: Player, { isWin, gives }: Outcome) => ({ isWin, clientReward: gives.length ? grant(player, gives) : undefined });
