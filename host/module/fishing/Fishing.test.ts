/*
 * Tests fishing in two ways: through a running host, where Ann sends requests as a client would,
 * and directly on the rules `biteOdds` and `cast`, by counting many casts. Before each test a new
 * host gets a state folder and a fixed seed, so the catches don't change from run to run. Small
 * helpers send the requests, move the clock, or write straight into the state to reach a situation
 * without playing up to it.
 */
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { UseProp_Bag_C2S, UsePropR_Bag_S2C } from '#client/proxy/proto/BagProto';
import * as Proto from '#client/proxy/proto/FishingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { biteOdds, cast, FishingAttr, lossOdds, type Angler } from '#client/rules/fishing';
import { seeded } from '#client/rules/random';
import { grant, itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import { anglerOf, fishOf } from '#host/module/fishing/angler';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { hostParts, stateFolder } from '#tests/hostParts';
import type { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [BREAD, BENTO, SOAP] = [30001042, 30001017, 30001019];
const LEFT_BOOT = 55000010;
const MINUTE = 60;

let server: GameServer;
let ann: TestPlayer;
let player: Player;
let folder: string;

beforeAll(loadContent);
beforeEach(async () => {
  folder = stateFolder();
  ({ server, ann, player } = await annPlays(EVERYTHING_OPEN, folder));
  server.game.random = seeded(3);
});

const throwLine = (times: number) => ann.ask(new Proto.Fishing_Fishing_C2S({ times }), Proto.FishingR_Fishing_S2C);
const look = () => ann.ask(new Proto.GetFishingSystemInfo_Fishing_C2S(), Proto.GetFishingSystemInfoR_Fishing_S2C);
const sell = (uuids: string[]) => ann.ask(new Proto.SellFish_Fishing_C2S({ uuids }), Proto.SellFishR_Fishing_S2C);
const keep = (swap = '') => ann.ask(new Proto.KeepFish_Fishing_C2S({ swap }), Proto.KeepFishR_Fishing_S2C);
/**
 * Goes past the checks of the requests; fields that aren't named keep their values.
 */
const change = (state: object) => server.game.change(() => Object.assign(anglerOf(player), state));
const pass = (seconds: number) => server.game.parts.control.run('clock', { seconds });

test('a repeated cast gets the first answer and costs nothing more; a third one is another cast', async () => {
  // Two points of power and two breads are enough for two casts, and not for a third.
  change({ power: 2, bait: BREAD });
  server.game.change(() => grant(player, [[3, BREAD, 2]]));
  const first = await throwLine(0);
  expect(first).toMatchObject({ result: Proto.EFishingResult_Fishing_Enum.Success, fishingInfo: { power: 1, fishTimes: 1, fish: { code: LEFT_BOOT } } });
  // The counter stands at 1 now, so 0 is the cast just made and gets the stored answer. 7 is
  // neither the counter nor one less, and is refused.
  expect(await throwLine(0)).toEqual(first);
  expect(itemsOf(player)[BREAD]).toBe(1);
  expect(await throwLine(7)).toEqual({ err: ErrorCode.Changed });

  // A second host on the same folder reads what the first one has written, so the fish on the hook
  // and the counter outlast a restart.
  const again = new GameServer(hostParts(folder));
  expect(again.game.change(() => anglerOf(again.game.playerOf('ann', 1)!))).toMatchObject({ power: 1, times: 1, hook: { code: LEFT_BOOT } });
  // The boot has been on the hook until now; this cast moves it into the box before throwing
  // again.
  await throwLine(1);
  expect(fishOf(player).all.map(({ code }) => code)).toEqual([LEFT_BOOT]);
  expect(await throwLine(2)).toEqual({ err: ErrorCode.NotEnough });
});

test('power comes back while the host is off, a bento counts beyond the most', async () => {
  change({ power: 1 });
  await throwLine(0);
  // The cast took the only point, so the two shown after 25 minutes have both come back by
  // themselves.
  await pass(25 * MINUTE);
  expect((await look()).fishingInfo.power).toBe(2);
  await pass(600 * MINUTE);
  expect((await look()).fishingInfo).toMatchObject({ power: 30, recoverDt: 0 });
  // The bento adds its 10 to a full 30: the most is a limit for what comes back, not for what is
  // eaten.
  server.game.change(() => grant(player, [[3, BENTO, 1]]));
  await ann.ask(new UseProp_Bag_C2S({ code: BENTO, num: 1, choice: 0 }), UsePropR_Bag_S2C);
  expect((await look()).fishingInfo.power).toBe(40);
});

test('the box has an end: an old fish makes room for the new one', async () => {
  // Sixty fish fill the box. The catch still succeeds, as it hangs on the hook and takes no room;
  // only putting it away fails, and with it the next cast, which would have to do that first.
  server.game.change(() => grant(player, [[11, LEFT_BOOT, 60]]));
  const { fishingInfo } = await throwLine(0);
  expect(await keep()).toEqual({ err: ErrorCode.LimitReached });
  expect(await throwLine(1)).toEqual({ err: ErrorCode.LimitReached });
  expect(await keep(fishingInfo!.fish!.uuid), 'the new one can’t make room for itself').toEqual({ err: ErrorCode.BadValue });
  const old = fishOf(player).ids[0]!;
  // One is sold and one is kept, so the box holds 60 again: 59 old ones and the new one, which the
  // last line sells together.
  expect(await keep(old)).toMatchObject({ fish: { uuid: fishingInfo!.fish!.uuid }, sold: [old], clientReward: { items: [{ type: 1, code: 22 }] } });
  expect(await sell([old])).toEqual({ err: ErrorCode.BadValue });
  expect((await sell([...fishOf(player).ids])).uuids).toHaveLength(60);
});

test('a fisher rises by his catches, but shows what he can do before a new ground opens', async () => {
  const enter = (sceneId: number) => ann.ask(new Proto.ChangeGround_Fishing_C2S({ sceneId }), Proto.ChangeGroundR_Fishing_S2C);
  const breakThrough = (fishingLevel: number) => ann.ask(new Proto.FishingBreakthrough_Fishing_C2S({ fishingLevel }), Proto.FishingBreakthroughR_Fishing_S2C);
  // Written straight into the state, so `learn` hasn't run and the level stays at 4 in spite of
  // the experience. With no landings the tasks of the level are still open.
  change({ level: 4, exp: 100_000 });
  expect([await enter(2), await breakThrough(4)]).toEqual([{ err: ErrorCode.Locked }, { err: ErrorCode.NotNow }]);
  change({ landings: Object.fromEntries(FishLO.store.getValues().map(({ code }) => [code, { num: 50, maxSize: 1, isActive: false }])) });
  // From 4 to 9 in one request: the break-through gives one level, and `learn` then spends the
  // remaining experience on four more.
  expect((await breakThrough(4)).fishingInfo.fishingLevel).toBe(9);
  expect((await enter(2)).fishingInfo.sceneId).toBe(2);
});

test('refined attributes wait until they are saved, and then help', async () => {
  // One soap pays for one refining, so the second one at the end of the test is refused. The
  // second save fails for another reason: nothing waits any more.
  server.game.change(() => grant(player, [[3, SOAP, 1]]));
  const refine = () => ann.ask(new Proto.RefreshFishEquip_Fishing_C2S({ code: 1 }), Proto.RefreshFishEquipR_Fishing_S2C);
  const save = () => ann.ask(new Proto.SaveFishEquip_Fishing_C2S({ code: 1 }), Proto.SaveFishEquipR_Fishing_S2C);
  const { fishEquip: { refreshAttr } } = await refine();
  expect(refreshAttr).toHaveLength(2);
  expect((await look()).fishEquipInfoList[0]).toMatchObject({ currentAttr: [], refreshAttr: [...refreshAttr] });
  expect((await save()).fishEquip).toMatchObject({ currentAttr: [...refreshAttr], refreshAttr: [] });
  expect([await refine(), await save()]).toEqual([{ err: ErrorCode.NotEnough }, { err: ErrorCode.NotNow }]);
});

const CASTS = 100_000;
const tally = (angler: Angler) => {
  const odds = biteOdds(angler);
  // Seeded by the ground, so two tallies on one ground start from the same sequence, and what
  // differs between them comes from the gear.
  const random = seeded(angler.sceneId);
  const ends = { landed: 0, 1: 0, 2: 0, 3: 0, size: 0 };
  const bites = new Map<number, number>();
  for (let times = 0; times < CASTS; times++) {
    const { result, fish } = cast(odds, angler.attributes, 100, random);
    ends[result]++;
    // Taken as a share of the upper end of its kind, or the large kinds would outweigh the small
    // ones in the sum.
    ends.size += fish.size / FishLO.get(fish.code)!.sizeRage[1];
    bites.set(fish.code, (bites.get(fish.code) ?? 0) + 1);
  }
  return { ends, bites };
};

test('100,000 casts on each ground keep to its odds', () => {
  for (const { id } of FishingGroundLO.store.getValues()) {
    const angler = { sceneId: id, fishingLevel: 30, bait: 30001041, attributes: {}, landed: () => 1 };
    const odds = biteOdds(angler);
    // Weights are no shares until they are divided by their sum: 30 of 30, 50 and 20 is 0.3.
    const all = odds.reduce((sum, { weight }) => sum + weight, 0);
    const { bites, ends } = tally(angler);
    expect(odds).toHaveLength(6);
    // Two digits allow a difference of 0.005. Over 100,000 casts a share strays by about 0.0016 at
    // most as its standard deviation, so the limit is some three times that.
    for (const { fish, weight } of odds) expect((bites.get(fish.code) ?? 0) / CASTS, `${id} ${fish.name}`).toBeCloseTo(weight / all, 2);
    // The odds of a break depend on the colour, so they are averaged by how often each kind bites.
    // Both ways of losing a fish, 2 and 3, are held to the same number, as no gear favours either.
    const lost = odds.reduce((sum, { fish, weight }) => sum + (lossOdds(fish.color, {}).break * weight) / all, 0);
    for (const end of [2, 3] as const) expect(ends[end] / CASTS).toBeCloseTo(lost, 2);
  }
});

test('each attribute of the gear does what its text says', () => {
  const angler = { sceneId: 4, fishingLevel: 30, bait: 30001041, attributes: {}, landed: () => 1 };
  const odds = biteOdds(angler);
  const { bites, ends } = tally(angler);
  // The same ground and seed with a single attribute added, to be compared with the bare tally
  // above. The factors below leave room for chance, so they ask for a clear effect and not an
  // exact one.
  const withOne = (type: FishingAttr) => tally({ ...angler, attributes: { [type]: 10_000 } });
  const rare = (counts: Map<number, number>) => odds.reduce((sum, { fish }) => sum + (fish.color >= 4 ? (counts.get(fish.code) ?? 0) : 0), 0);
  expect(rare(withOne(FishingAttr.Luck).bites)).toBeGreaterThan(1.2 * rare(bites));
  expect(withOne(FishingAttr.Line).ends[2]).toBeLessThan(0.6 * ends[2]);
  expect(withOne(FishingAttr.Patience).ends[3]).toBeLessThan(0.6 * ends[3]);
  expect(withOne(FishingAttr.Size).ends.size).toBeGreaterThan(1.02 * ends.size);
});
