/*
 * Plays the pet game on a GameServer with two players, ann and bob, and checks fights, jobs, pay,
 * letters and masters. Every test gets a fresh server with seeded random numbers. Most of them set
 * up jobs directly with `hire` inside `game.change`, let time go by with `pass`, and then compare
 * what the protocol answers with what the server holds.
 */
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/FriendPetProto';
import {
  FriendPetIdentity_Friend_Enum as Identity,
  FriendPetWorkEndReason_Friend_Enum as Reason,
  PetMasterP_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { GetPublicPlayerMaster_PlayerInfo_C2S, GetPublicPlayerMasterR_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { CATCH_POWER, wage } from '#client/rules/friendPet';
import { seeded } from '#client/rules/random';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { duel, findBattle } from '#host/module/battle/battles';
import { powerOf } from '#host/module/friend/power';
import { endJob, hire, masterOf, petsOf, serviceOf } from '#host/module/friendPet/jobs';
import { lettersOf } from '#host/module/mail/letters';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [HOUR, DAY, FAR] = [3600, 86400, 100];

let server: GameServer;
let [ann, bob] = [] as unknown as [TestPlayer, TestPlayer];
let [annHerself, bobHimself] = [] as unknown as [Player, Player];

// The content is loaded once for all tests, while `start` replaces the server and both players
// before each one, so no test sees another's jobs or letters.
beforeAll(loadContent);
beforeEach(() => start(5));

async function start(seed: number) {
  server = new GameServer(hostParts());
  // Seeded before anybody enters, so that whatever is drawn from here on is the same in each run.
  server.game.random = seeded(seed);
  [ann, bob] = [await new TestPlayer(server, 'ann').enter(), await new TestPlayer(server, 'bob').enter()];
  [annHerself, bobHimself] = ['ann', 'bob'].map((name) => server.game.playerOf(name, 1)!) as [Player, Player];
  // Both stand on the same layer, whatever a new player starts with. Rewards and wages are
  // reckoned from this field.
  server.game.change(() => [annHerself, bobHimself].forEach(({ state }) => (state.riskLayer = FAR)));
}

/**
 * The clock moves first and the tick follows, so that the tick already works with the new time.
 * `pass(8 * HOUR)` moves it by 28800 seconds.
 */
const pass = async (seconds: number) => {
  await server.game.parts.control.run('clock', { seconds });
  server.game.tick(Infinity);
};
/** Whom any player beats, or nobody does. */
const neighbours = () =>
  server.game.realm(1).playerIds.map((id) => server.game.player(id)!).filter(({ id }) => id < 100_000)
    .sort((a, b) => a.state.fightCap - b.state.fightCap);
const catchPet = (who: TestPlayer, { id }: Player) => who.ask(new Proto.CatchPet_FriendPet_C2S({ playerId: id }), Proto.CatchPetR_FriendPet_S2C);
const fetchPay = (who: TestPlayer) => who.ask(new Proto.GetCurWorkRewards_FriendPet_C2S(), Proto.GetCurWorkRewardsR_FriendPet_S2C);
const letters = async (who: TestPlayer) => [...(await who.ask(new Proto.GetPetMailList_FriendPet_C2S(), Proto.GetPetMailListR_FriendPet_S2C)).mailList];
/**
 * Picks out the numbers of three digits or more, and gives null when there are none. It doesn't
 * tell which field a number came from.
 */
const goldIn = ({ clientReward }: { clientReward?: unknown }) => JSON.stringify(clientReward).match(/\d{3,}/g);

test('a newcomer has lost before he starts: the fight costs power, and both read of it', async () => {
  // The list is sorted by rising `fightCap`, so the last one is the strongest and the first the
  // weakest.
  const strongest = neighbours().at(-1)!;
  const before = powerOf(annHerself).power!;
  const { isWin } = await catchPet(ann, strongest);
  // A lost fight may leave `isWin` out of the answer, so a missing value counts as false. The
  // power is gone all the same, and no pet is gained.
  expect([isWin ?? false, before - powerOf(annHerself).power!, petsOf(annHerself)]).toEqual([false, CATCH_POWER, []]);
  const [letter] = await letters(ann);
  // Also long after others have taken its place.
  for (let i = 0; i < 50; i++) server.game.change(() => duel(annHerself, bobHimself, Module.Friend, EBattleType_Battle_Enum.EBattleTypePvP));
  // The letter only names the battle by its id, so the battle itself has to be found after fifty
  // more duels.
  expect([letter!.result, findBattle(server.game, letter!.battleUuid) !== null]).toEqual([Result.EBattleResultLose, true]);
});

test('who comes too late meets the new master', async () => {
  const [robot] = neighbours();
  server.game.change(() => (robot!.state.riskLayer = FAR));
  // Bob takes the robot before ann tries, so her fight is about a pet that already has a master.
  server.game.change(() => hire(bobHimself, robot!, server.game.clock.now));
  const { isWin } = await catchPet(ann, robot!);
  const [letter] = await letters(ann);
  // Either may win, and the check follows `isWin`: the robot is with ann if she won and with bob
  // if not, and the other one has nobody. The letter names bob in both cases.
  expect([letter!.otherMaster?.playerId, petsOf(isWin ? annHerself : bobHimself), petsOf(isWin ? bobHimself : annHerself)]).toEqual([bobHimself.id, [robot],
    []]);
});

test('nobody works in two kitchens, and whoever loses a pet finds his pay', async () => {
  const [robot] = neighbours();
  server.game.change(() => hire(annHerself, robot!, server.game.clock.now));
  await pass(8 * HOUR);
  // Hiring a pet that works elsewhere ends the old job. Nothing else here takes the robot away
  // from ann.
  server.game.change(() => hire(bobHimself, robot!, server.game.clock.now));
  expect([petsOf(annHerself), petsOf(bobHimself), masterOf(robot!)]).toEqual([[], [robot], bobHimself]);
  const { endWorkList } = await ann.ask(new Proto.GetFriendPetInfo_FriendPet_C2S(), Proto.GetFriendPetInfoR_FriendPet_S2C);
  // Eight hours in ann's kitchen are owed to her as one ended job, marked as taken, with the wage
  // for exactly that time.
  expect([...endWorkList].map(({ reason, gives }) => [reason, [...gives][0]!.num])).toEqual([[Reason.Taken, wage(robot!.state.riskLayer, 8 * HOUR)[0]![2]]]);
  const fetch = () => ann.ask(new Proto.GetWorkRewards_FriendPet_C2S(), Proto.GetWorkRewardsR_FriendPet_S2C);
  // The first request empties the list of ended jobs, so the same request straight afterwards is
  // refused.
  expect([goldIn(await fetch()) !== null, (await fetch()).err]).toEqual([true, ErrorCode.AlreadyDone]);
});

test('pay that nobody fetches for a day comes by letter, once', async () => {
  const [robot] = neighbours();
  server.game.change(() => hire(annHerself, robot!, server.game.clock.now));
  await pass(8 * HOUR);
  // `endJob` returns what is owed, which is compared with the letter's attachments below.
  const gives = server.game.change(() => endJob(robot!, Reason.Released, server.game.clock.now));
  // Three days one by one, so that a second letter for the same job would have time to turn up.
  for (let day = 0; day < 3; day++) await pass(DAY);
  const parcels = lettersOf(annHerself).all.filter(({ key }) => key === EMailType_Mail_Enum.EMailTypeFriendPet);
  // Exactly one letter with the whole pay, and nothing left to fetch at home: the pay is never in
  // both places.
  expect([parcels.map(({ attachs }) => attachs), serviceOf(annHerself).ended]).toEqual([[gives], []]);
});

test('pay gathers for twelve hours, and is there once', async () => {
  const [robot] = neighbours();
  server.game.change(() => hire(annHerself, robot!, server.game.clock.now));
  await pass(20 * HOUR);
  // 20 hours have passed, but the wage expected is that for 12; the other 8 bring nothing.
  const num = wage(robot!.state.riskLayer, 12 * HOUR)[0]![2];
  expect(JSON.stringify((await fetchPay(ann)).clientReward)).toContain(String(num));
  // The clock hasn't moved since the first fetch, so no new pay has gathered.
  expect((await fetchPay(ann)).err).toBe(ErrorCode.AlreadyDone);
});

test('the pet learns at once that he has a master, and everybody can see it', async () => {
  server.game.change(() => hire(bobHimself, annHerself, server.game.clock.now));
  await pass(1);
  // The latest such push counts, in case there were earlier ones.
  const push = ann.pushes.findLast((each) => each instanceof PetMasterP_Friend_S2C) as PetMasterP_Friend_S2C;
  expect(push.master?.baseInfo.playerId).toBe(bobHimself.id);
  const { master } = await bob.ask(new GetPublicPlayerMaster_PlayerInfo_C2S({ playerId: annHerself.id }), GetPublicPlayerMasterR_PlayerInfo_S2C);
  // Bob asks about ann: the identity is hers, a pet, while the player shown is her master.
  expect([master.identity, master.publicPlayer?.baseInfo.playerId]).toEqual([Identity.Pet, bobHimself.id]);
});

test('four days without anybody: the letters are in order, and everybody works in one kitchen', async () => {
  for (let seed = 1; seed <= 2; seed++) {
    // Replaces the server made before the test, so each seed plays on a world of its own.
    await start(seed);
    await new TestPlayer(server, 'ann').enter();
    // Ann gets the strength of the 61st weakest neighbour, so there are weaker and stronger ones
    // around her.
    server.game.change(() => (annHerself.state.fightCap = neighbours()[60]!.state.fightCap));
    server.game.change(() => neighbours().slice(0, 2).forEach((robot) => hire(annHerself, robot, server.game.clock.now)));
    await pass(4 * DAY);
    const mails = await letters(await new TestPlayer(server, 'ann').enter());
    const times = mails.map(({ sendTime }) => sendTime);
    // An empty list would be in order too, so there must be at least one letter.
    expect([mails.length > 0, times]).toEqual([true, [...times].sort((a, b) => a - b)]);
    const { ended } = serviceOf(annHerself);
    // A job that was ended twice would show up here as a repeated `uuid`.
    expect(new Set(ended.map(({ uuid }) => uuid)).size).toBe(ended.length);
    const everybody = server.game.realm(1).playerIds.map((id) => server.game.player(id)!);
    const jobs = everybody.flatMap((player) => petsOf(player).map((pet) => pet.id));
    // A pet in two kitchens would be listed twice, and the set would be smaller than the list.
    // With jobs 3, 5, 5 it is 2 against 3.
    expect(new Set(jobs).size).toBe(jobs.length);
  }
}, 90_000);
