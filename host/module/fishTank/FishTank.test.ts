/*
 * Puts fish into a hero's tank and follows what they do to his attack, to the player's power and
 * to the fish themselves. Before each test a new game gets a hero and three fish, which are
 * written straight into the player's store instead of being caught. The helpers all work on that
 * one hero, the first of the formation.
 */
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { SellFish_Fishing_C2S, SellFishR_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import * as Proto from '#client/proxy/proto/FishTankProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { FishingAttr } from '#client/rules/fishing';
import { tankAttributes } from '#client/rules/fishTank';
import { grant } from '#host/game/booking';
import type { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { anglerOf, fishOf, gearOf } from '#host/module/fishing/angler';
import { campaignTeam, formationHeroes } from '#host/module/hero/heroes';
import { detailedCard } from '#host/module/player/cards';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [BIG_ONE, SHIRT] = [55000015, 55000004];
const MONEY = 22;

let server: GameServer;
let ann: TestPlayer;
let player: Player;
let hero: string;

beforeAll(loadContent);
beforeEach(async () => {
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN));
  server.game.change(() => grant(player, [[2, 41004001, 1]]));
  hero = server.game.change(() => formationHeroes(player)[0]!.uuid);
  server.game.change(() => {
    // Two small fish, a and b, can take each other's place, and a big one, c, needs a larger tank.
    // Each lends the same round 10,000 attack, which makes the bonuses easy to read off.
    for (const [uuid, code] of [['a', SHIRT], ['b', SHIRT], ['c', BIG_ONE]] as const)
      fishOf(player).set(uuid, { uuid, code, size: 200, attr: { [Attr.Atk]: 10_000 } });
  });
});

const putIn = (uuid: string, pos: number) => ann.ask(new Proto.PutInFishTank_FishTank_C2S({ heroUuid: hero, pos, uuid }), Proto.PutInFishTankR_FishTank_S2C);
const takeOut = (uuid: string) => ann.ask(new Proto.TakeOutFishTank_FishTank_C2S({ heroUuid: hero, uuid }), Proto.TakeOutFishTankR_FishTank_S2C);
const upgrade = (level: number) => ann.ask(new Proto.FishTankUpGrade_FishTank_C2S({ heroUuid: hero, level }), Proto.FishTankUpGradeR_FishTank_S2C);
/**
 * Attack as it goes into a campaign battle, so a fish has to come through to the team and not just
 * to the tank.
 */
const attack = () => server.game.change(() => Object.values(campaignTeam(player))[0]!.attributes[Attr.Atk]!);

test('bonus of the tank and breeder multiply what a fish lends', () => {
  // The breeder's 1000 are ten-thousandths, a factor of 1.1, and a tank of level 3 gives 1.04:
  // 10,000 * 1.04 * 1.1 = 11,440.
  const sums = tankAttributes(3, [{ [Attr.Atk]: 10_000 }], 1000);
  expect(sums[Attr.Atk]).toBeCloseTo(10_000 * 1.04 * 1.1);
});

test('a fish fights along with its hero until it is taken out, and is nowhere else meanwhile', async () => {
  const [bare, power] = [attack(), player.state.fightCap];
  server.game.change(() => (gearOf(player, 2).currentAttr = [{ code: 5202, type: FishingAttr.Breeder, value: 1000 }]));
  expect((await putIn('a', 2)).fishTankClientInfo[0]).toMatchObject({ heroUuid: hero, fishInfos: [{ type: 2, fishInfo: [{ uuid: 'a', pos: 2 }] }] });
  // A tank of level 1 adds no bonus, so just the breeder's 1.1 counts: 11,000.
  expect(attack()).toBe(bare + 11_000);
  expect(player.state.fightCap).toBeGreaterThan(power);
  // A fish in a tank can't be put in a second time, not even at another place, and can't be sold.
  expect([await putIn('a', 1), await ann.ask(new SellFish_Fishing_C2S({ uuids: ['a'] }), SellFishR_Fishing_S2C)])
    .toEqual([{ err: ErrorCode.AlreadyDone }, { err: ErrorCode.NotNow }]);
  expect(server.game.change(() => detailedCard(server.game, player.id)!.fishTankList)).toMatchObject([{
    heroUuid: hero,
    level: 1,
    fishInfo: [{ pos: 2, fish: { code: SHIRT } }],
  }]);

  // Putting b where a is takes a out: b alone is listed afterwards.
  expect((await putIn('b', 2)).fishTankClientInfo[0]!.fishInfos[0]!.fishInfo).toMatchObject([{ uuid: 'b' }]);
  await takeOut('b');
  // With the tank empty, both values are back exactly, although the breeder is still on the gear:
  // it raises fish and lends nothing by itself.
  expect([attack(), player.state.fightCap]).toEqual([bare, power]);
});

test('a tank has more room at higher levels, which cost fish money', async () => {
  // Place 3 isn't there at level 1, and the player has no fish money yet.
  expect([await putIn('c', 3), await upgrade(1)]).toEqual([{ err: ErrorCode.Locked }, { err: ErrorCode.NotEnough }]);
  server.game.change(() => (player.state.money[MONEY - 1] = 1_000_000));
  expect(await upgrade(1)).toMatchObject({ level: 2, fishTankClientInfo: [{ level: 2 }] });
  // The request names the level to rise from. Sent twice, it is refused the second time instead of
  // taking another level and its price.
  expect(await upgrade(1)).toEqual({ err: ErrorCode.AlreadyDone });
  expect((await putIn('c', 3)).err).toBeUndefined();
  // Rising from 2 up to 14 ends at level 15, the highest.
  for (let level = 2; level < 15; level++) await upgrade(level);
  expect(await upgrade(15)).toEqual({ err: ErrorCode.LimitReached });
  expect(anglerOf(player).hook).toBeNull();
});
