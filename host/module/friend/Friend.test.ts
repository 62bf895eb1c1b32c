/*
 * Tests friendships, shared dishes and messy homes with Ann and Bob on one host, and with the
 * neighbours that the host's realm already holds. Requests go through the test clients, while
 * scenes are set up and checked directly in the state. Each test begins with a new host, a fixed
 * seed and both players at the same layer. Hours pass by moving the host's clock, not by waiting.
 */
import { ConstLO } from '#client/config/ConstLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import * as Proto from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DISH_KEEPS, dishRewards } from '#client/rules/friend';
import { seeded } from '#client/rules/random';
import { itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { teamsOf } from '#host/module/battleFormation/savedTeams';
import { tableOf } from '#host/module/friend/dishes';
import { hold, homeOf } from '#host/module/friend/homes';
import { befriend, friendsOf, peopleOf } from '#host/module/friend/people';
import { powerOf } from '#host/module/friend/power';
import { rosterOf } from '#host/module/hero/heroes';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';

/**
 * The first two are seconds for the clock. FAR is a `riskLayer` and has nothing to do with MINUTE,
 * though both are 60.
 */
const [MINUTE, HOUR, FAR] = [60, 3600, 60];

let server: GameServer;
let ann: TestPlayer;
let bob: TestPlayer;
/**
 * Both are undefined until `beforeEach` fills them; the cast is there for the types only.
 */
let [annHerself, bobHimself] = [] as unknown as [Player, Player];

beforeAll(loadContent);
beforeEach(async () => {
  server = new GameServer(hostParts());
  server.game.random = seeded(5);
  [ann, bob] = [await new TestPlayer(server, 'ann').enter(), await new TestPlayer(server, 'bob').enter()];
  [annHerself, bobHimself] = ['ann', 'bob'].map((name) => server.game.playerOf(name, 1)!) as [Player, Player];
  // Set after both have entered, so the request that a player this far gets on entering, as the
  // test with cid shows, hasn't come to them.
  server.game.change(() => [annHerself, bobHimself].forEach(({ state }) => (state.riskLayer = FAR)));
});

const pass = async (seconds: number) => {
  await server.game.parts.control.run('clock', { seconds });
  // After the clock has moved, so that the tick already sees the new time.
  server.game.tick(Infinity);
};
/**
 * Ann and Bob, at layer 60, would pass the second condition; the limit on the id is a condition of
 * its own.
 */
const neighbours = () => server.game.realm(1).playerIds.map((id) => server.game.player(id)!).filter(({ state, id }) => id < 100_000 && state.riskLayer > 40);
/** Nobody drops in for a day, and a dish of this level is ready. */
function serve(owner: Player, level = 1): void {
  server.game.change(() => {
    const home = homeOf(owner);
    home.nextVisit = server.game.clock.now + 24 * HOUR;
    home.dish = { level, playerId: 0, openDt: 0, refreshDt: server.game.clock.now };
    home.mess = [];
  });
}
/**
 * `holderId` is whom the client believes to hold the dish, 0 for nobody. If somebody else has it
 * by then, the answer is DishChanged.
 */
const capture = (who: TestPlayer, owner: Player, holderId = 0, level = 1) =>
  who.ask(new Proto.CaptureCan_Friend_C2S({ playerId: owner.id, holderId, level }), Proto.CaptureCanR_Friend_S2C);
const eat = (who: TestPlayer, request: { level?: number; watchAd?: boolean }) => who.ask(new Proto.OpenCan_Friend_C2S(request), Proto.OpenCanR_Friend_S2C);
/**
 * The amount of the first reward of type 1, or undefined when there is none, as in a refused
 * answer.
 */
const goldIn = ({ clientReward }: { clientReward?: { items: Iterable<{ type: number; num: number }> } }) =>
  [...clientReward?.items ?? []].find(({ type }) => type === 1)?.num;

describe('friends', () => {
  test('whoever is asked answers after a while, and both have a friend', async () => {
    const [robot] = neighbours();
    expect(await ann.ask(new Proto.AddFriend_Friend_C2S({ friendId: robot!.id }), Proto.AddFriendR_Friend_S2C)).toEqual({});
    // The empty answer only says that the request has gone out. The friendship comes later, and
    // then on both sides together.
    expect(friendsOf(annHerself)).toEqual([]);
    await pass(2 * MINUTE);
    expect([friendsOf(annHerself), friendsOf(robot!)]).toEqual([[robot!.id], [annHerself.id]]);
    expect(ann.pushes.some((push) => push instanceof Proto.AgreeRequestP_Friend_S2C)).toBe(true);
  });

  test('somebody asks each newcomer, as soon as he can have friends', async () => {
    // Cid enters at the beginning of the game and finds no request. Entering again under the same
    // name is the same player, now far enough, and then one waits for him.
    const cid = await new TestPlayer(server, 'cid').enter();
    const { requestList } = await cid.ask(new Proto.GetRequestList_Friend_C2S(), Proto.GetRequestListR_Friend_S2C);
    expect(requestList).toHaveLength(0);
    server.game.change(() => (server.game.playerOf('cid', 1)!.state.riskLayer = FAR));
    await new TestPlayer(server, 'cid').enter();
    expect(peopleOf(server.game.playerOf('cid', 1)!).requests).toHaveLength(1);
  });

  test('who is blocked asks in vain and never learns why; two who ask each other are friends', async () => {
    const ask = (who: TestPlayer, { id }: Player) => who.ask(new Proto.AddFriend_Friend_C2S({ friendId: id }), Proto.AddFriendR_Friend_S2C);
    await ask(ann, bobHimself);
    await ann.ask(new Proto.JoinBlackList_Friend_C2S({ playerId: bobHimself.id }), Proto.JoinBlackListR_Friend_S2C);
    // Ann's block has taken back her own request, so Bob agrees too late; a push has told him that
    // it is gone, but not why.
    const agreed = await bob.ask(new Proto.AgreeRequest_Friend_C2S({ friendId: annHerself.id }), Proto.AgreeRequestR_Friend_S2C);
    expect([agreed, bob.pushes.some((push) => push instanceof Proto.DelFriendP_Friend_S2C)]).toEqual([{ err: ErrorCode.AlreadyDone }, true]);
    // Bob gets the same empty answer as for any request, yet it doesn't show among Ann's.
    expect([await ask(bob, annHerself), peopleOf(annHerself).requests.includes(bobHimself.id)]).toEqual([{}, false]);
    await ann.ask(new Proto.TickOutBlackList_Friend_C2S({ playerId: bobHimself.id }), Proto.TickOutBlackListR_Friend_S2C);
    await ask(bob, annHerself);
    // With the block lifted, two requests in opposite directions are enough, and nobody has to
    // agree.
    await ask(ann, bobHimself);
    expect([friendsOf(annHerself), friendsOf(bobHimself)]).toEqual([[bobHimself.id], [annHerself.id]]);
    expect(await ask(ann, bobHimself)).toEqual({ err: ErrorCode.AlreadyDone });
  });

  test('a ham a day for each friend, taken once', async () => {
    server.game.change(() => befriend(annHerself, bobHimself));
    const { Give, Take } = Proto.FriendGoodsOperationType_Friend_Enum;
    const operate = (who: TestPlayer, operation: number) =>
      who.ask(new Proto.OperateFriendGoods_Friend_C2S({ operation }), Proto.OperateFriendGoodsR_Friend_S2C);
    const hams = () => itemsOf(bobHimself)[30000120] ?? 0;
    // Compared with the number before, so the test doesn't depend on what a new player owns.
    const before = hams();
    expect(await operate(ann, Give)).not.toHaveProperty('err');
    expect(await operate(ann, Give)).toEqual({ err: ErrorCode.AlreadyDone });
    expect([await operate(bob, Take), await operate(bob, Take)]).toEqual([expect.objectContaining({ goodsList: expect.anything() }), {
      err: ErrorCode.AlreadyDone,
    }]);
    expect(hams()).toBe(before + 1);
  });
});

describe('dishes', () => {
  test('of two who want one dish in the same moment one has it, the other keeps his power, and then beats the guard', async () => {
    const owner = neighbours()[0]!;
    serve(owner);
    // Both requests go out before either answer is awaited, and both name nobody as the holder.
    // Ann's is served first and costs 5 of her 30 power; Bob's no longer fits, and he keeps his
    // 30.
    const [first, second] = await Promise.all([capture(ann, owner), capture(bob, owner)]);
    expect([first.capCans.length, first.powerInfo.power, second.err, powerOf(bobHimself).power]).toEqual([1, 25, ErrorCode.DishChanged, 30]);

    // Ann has chosen a saved team for dishes of this level; Bob's heroes are many times as strong.
    const [weak] = rosterOf(annHerself).formation.filter(Boolean);
    server.game.change(() => {
      // A single hero guards the dish, the first of Ann's formation.
      if (weak) teamsOf(annHerself).teams[0]!.members = [{ uuid: weak, pos: 1, original: weak }];
      teamsOf(annHerself).chosen[Module.CaptureCan1] = 1;
    });
    // Emptied, so that what is found below comes from Bob's attack and not from Ann's own capture.
    ann.pushes.length = 0;
    // This time Bob names Ann as the holder, so his request fits and leads to a fight. It costs 5
    // as well, from 30 to 25.
    const { capCans, powerInfo } = await capture(bob, owner, annHerself.id);
    const record = ann.pushes.find((push) => push instanceof Proto.NewCanRecordP_Friend_S2C)?.records[0];
    expect([record?.level, record?.cBaseInfo.playerId, powerInfo.power]).toEqual([1, bobHimself.id, 25]);
    const lost = ann.pushes.find((push) => push instanceof Proto.PetCanInfoP_Friend_S2C);
    // One dish, one holder: if Bob has 1, Ann must have been told of 0. Without such a push she
    // counts as still having hers, and then Bob must have 0.
    expect(lost?.capCans?.length ?? 1).toBe(1 - capCans.length);
  });

  test('eaten once, doubled once; nothing is eaten in a messy home or before its time without a price', async () => {
    const owner = neighbours()[0]!;
    serve(owner);
    // Ann's own home is served too, so that no visitor can leave a mess there during the two
    // hours.
    serve(annHerself);
    await capture(ann, owner);
    // The dish isn't ready yet. Eating it early has a price, which Ann can't pay.
    expect(await eat(ann, { level: 1 })).toEqual({ err: ErrorCode.NotEnough });
    await pass(2 * HOUR);
    // The two hours are over, so the mess is now all that stands in the way; once it is cleared,
    // the same request succeeds.
    server.game.change(() => (homeOf(annHerself).mess = [[1, bobHimself.id]]));
    expect(await eat(ann, { level: 1 })).toEqual({ err: ErrorCode.NotNow });
    server.game.change(() => (homeOf(annHerself).mess = []));
    const meal = await eat(ann, { level: 1 });
    // The reward follows the level of the dish and Ann's layer, and the eaten dish leaves her
    // table.
    expect([goldIn(meal), meal.capCans.length]).toEqual([dishRewards(1, FAR)[0]![2], 0]);
    server.game.parts.testMode = true;
    const [again, once] = [await eat(ann, { watchAd: true }), await eat(ann, { watchAd: true })];
    // Doubling gives the gold of the meal once more. After that there is nothing left to double.
    expect([goldIn(again), again.watchedAdNum, once]).toEqual([goldIn(meal), 1, { err: ErrorCode.NotNow }]);
  });

  test('three at most, none of a level twice; whoever has left the game blocks no pot', async () => {
    const owners = neighbours().slice(0, 5);
    // Levels 1, 2, 3, 4 and 1 again: the fifth pot is for the rule against two of one level, the
    // fourth for the limit of three.
    owners.forEach((owner, place) => serve(owner, [1, 2, 3, 4, 1][place]));
    expect((await capture(ann, owners[0]!)).err).toBeUndefined();
    expect(await capture(ann, owners[4]!)).toEqual({ err: ErrorCode.LimitReached });
    // The pot of a level belongs to the owner one place lower in the list, as levels start at 1
    // and places at 0.
    for (const level of [2, 3]) await capture(ann, owners[level - 1]!, 0, level);
    expect([tableOf(annHerself).homes.length, await capture(ann, owners[3]!, 0, 4)]).toEqual([3, { err: ErrorCode.LimitReached }]);
    // Puts off the visitors until long after the time that passes below, so only the keeping time
    // can end a dish.
    server.game.change(() => owners.forEach((owner) => (homeOf(owner).nextVisit += 10 * DISH_KEEPS)));
    // Long enough for the dish of level 1 to be ready, which takes no more than two hours, and
    // then to be kept to its end. Levels 2 and 3 are still Ann's.
    await pass(2 * HOUR + DISH_KEEPS);
    const { capCans } = await ann.ask(new Proto.GetFriendPetCanInfo_Friend_C2S(), Proto.GetFriendPetCanInfoR_Friend_S2C);
    expect([...capCans!].map(({ canInfo }) => canInfo?.level)).toEqual([2, 3]);
  });
});

describe('mess', () => {
  const clean = (who: TestPlayer, { id }: Player) => who.ask(new Proto.ClearHome_Friend_C2S({ playerId: id }), Proto.ClearHomeR_Friend_S2C);
  const disturb = (who: TestPlayer, { id }: Player) => who.ask(new Proto.Disturb_Friend_C2S({ playerId: id }), Proto.DisturbR_Friend_S2C);

  test('there is room for four; one cleaning clears all, and a clean home costs nothing', async () => {
    [annHerself, bobHimself].forEach((player) => serve(player));
    // Each mess takes 25 from 100, leaving 75, 50, 25 and 0. The fifth finds no room and is
    // refused.
    for (let left = 75; left >= 0; left -= 25) expect(await disturb(bob, annHerself)).toMatchObject({ enviromentHp: left });
    expect(await disturb(bob, annHerself)).toEqual({ err: ErrorCode.HomeChanged });
    expect(ann.pushes.filter((push) => push instanceof Proto.DisturbP_Friend_S2C)).toHaveLength(4);
    expect(await clean(bob, annHerself)).toEqual({ err: ErrorCode.NotNow });
    expect(await clean(ann, annHerself)).toMatchObject({ beDisturbFlag: '[]', enviromentHp: 100 });
    // The refusal carries the state of the home along, so a client with an old picture can put it
    // right.
    expect(await clean(ann, annHerself)).toEqual({ err: ErrorCode.HomeChanged, beDisturbFlag: '[]', enviromentHp: 100 });
    // From 30 each: Bob's four disturbances cost 2 apiece, Ann's one cleaning 2. The refused
    // requests have cost nothing.
    expect([powerOf(annHerself).power, powerOf(bobHimself).power]).toEqual([28, 22]);
  });

  test('after a night with the host off there is news, at least one dish is left, and one cleaning puts all right', async () => {
    // What happens during the night is left to chance, so one seed would prove little. The message
    // of the check names the seed that fails.
    for (let seed = 1; seed <= 20; seed++) {
      const folder = stateFolder();
      server = new GameServer(hostParts(folder));
      ann = await new TestPlayer(server, 'ann').enter();
      const owners = neighbours().slice(0, 3);
      server.game.change(() => {
        annHerself = server.game.playerOf('ann', 1)!;
        annHerself.state.riskLayer = FAR;
        owners.forEach((owner, place) => {
          homeOf(owner).dish = { level: place + 1, playerId: 0, openDt: 0, refreshDt: 0 };
          // A held dish is written down on both sides: in the home of its owner, and in the list
          // of homes at Ann's table.
          hold(homeOf(owner).dish, annHerself.id, server.game.clock.now);
          tableOf(annHerself).homes.push(owner.id);
        });
        // The result isn't used; the call matters only for what it does to the state before this
        // is saved.
        homeOf(annHerself);
      });
      // The host is closed and a new one opened on the same folder, so nothing runs during the
      // nine hours.
      await server.close();
      server = new GameServer(hostParts(folder));
      server.game.random = seeded(seed);
      // Moved before Ann enters, so that her return already finds the whole night behind her.
      server.game.clock.move(9 * HOUR);
      ann = await new TestPlayer(server, 'ann').enter();
      annHerself = server.game.playerOf('ann', 1)!;
      const { capCans } = await ann.ask(new Proto.GetFriendPetCanInfo_Friend_C2S(), Proto.GetFriendPetCanInfoR_Friend_S2C);
      const { info } = await ann.ask(new Proto.GetDisturbInfo_Friend_C2S({ playerId: annHerself.id }), Proto.GetDisturbInfoR_Friend_S2C);
      expect([info.beDisturbFlag !== '[]', capCans!.length >= 1], `seed ${seed}`).toEqual([true, true]);
      expect(await clean(ann, annHerself)).toMatchObject({ enviromentHp: ConstLO.number('FriendEnviromentHpMax') });
      // She left with three dishes, and a night may take some but can't add any.
      expect(capCans!.length).toBeLessThanOrEqual(3);
    }
  });
});
