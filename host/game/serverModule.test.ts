/*
 * Adds a small made-up feature, Garden, to the real server modules and checks through it what the
 * host promises to a module. Planting stores a record and schedules its ripening an hour later,
 * which raises the player's power and pushes a message. The hooks write into a diary, so a test
 * can read which of them ran and in what order. Tests that start a second server on the same
 * folder check what outlasts a restart.
 */
import { defineModule } from '#client/extension/stream/defineModule';
import { Message, uint32 } from '#client/extension/stream/Message';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { GetCommonInfo_LoginGame_C2S, GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { FrameInfoP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { present } from '#host/game/booking';
import { scheduled } from '#host/game/events';
import { GameServer } from '#host/game/GameServer';
import { serverModules } from '#host/game/modules';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { expect, onTestFinished, test, vi } from 'vitest';

class Plant_Garden_C2S extends Message({ seed: uint32 }) {}
class PlantR_Garden_S2C extends Message({ err: uint32, plants: uint32 }) {}
class RipeP_Garden_S2C extends Message({ seed: uint32 }) {}

type Plant = { seed: number; ripe: boolean };
const HOUR = 3600;
/**
 * Two seeds that pass the check but whose answer can't be sent: 7 makes `plants` -1, which a
 * uint32 can't hold, and 8 pushes a string of 2,097,152 characters.
 */
const [UNSPEAKABLE, TOO_LONG] = [7, 8];
/**
 * Keyed by seed, so planting the same seed again replaces the plant.
 */
const plantsOf = (player: Player) => player.collection<Plant>('plants');
const diaryOf = (player: Player) => player.part('Garden', () => ({ lines: [] as string[] }));
const note = (line: string) => (player: Player) => void diaryOf(player).lines.push(line);

/**
 * The planned data holds an id and not the Player, since the event may run after a restart, when
 * the player is another object.
 */
const ripens = scheduled('a plant ripens', (game, { playerId, seed }: { playerId: number; seed: number }) => {
  const player = game.player(playerId)!;
  plantsOf(player).get(seed)!.ripe = true;
  // Comes after `ripe` is set, because `power` below counts the ripe plants, 100 for each.
  updatePower(player);
  player.push(RipeP_Garden_S2C, { seed });
});

const Garden = serverModule(defineModule(901, { Plant_Garden_C2S, PlantR_Garden_S2C, RipeP_Garden_S2C }), {
  Plant(player, { seed = 0 }) {
    plantsOf(player).set(seed, { seed, ripe: false });
    ripens.at(player.game, player.game.clock.now + HOUR, { playerId: player.id, seed });
    // Stands after the writes, so a refused seed such as 12 shows whether the host undoes them.
    demand(seed < 10, ErrorCode.BadValue);
    if (seed === TOO_LONG) player.push(FrameInfoP_PlayerInfo_S2C, { frames: ['x'.repeat(2 << 20)] });
    return { plants: seed === UNSPEAKABLE ? -1 : plantsOf(player).size };
  },
}, {
  create: (player, preset) => note(`created ${preset}`)(player),
  enter: note('enter'),
  leave: note('leave'),
  newDay: note('day'),
  newWeek: note('week'),
  // Puts the seeds into the login data, where the first test reads them back.
  loginData: (player) => ({ guideInfo: { finishFlows: plantsOf(player).all.map(({ seed }) => seed) } }),
  power: (player) => plantsOf(player).all.filter(({ ripe }) => ripe).length * 100,
});

const start = (folder: string) => new GameServer(hostParts(folder), [...serverModules, Garden]);
const plant = (player: TestPlayer, seed: number) => player.ask(new Plant_Garden_C2S({ seed }), PlantR_Garden_S2C);

test('a server module keeps its records, adds to the login data, and hears of comings, goings and days', async () => {
  const server = start(stateFolder());
  const ann = await new TestPlayer(server, 'ann').enter();
  const player = server.game.playerOf('ann', 1)!;
  expect(await plant(ann, 3)).toEqual({ plants: 1 });
  expect(await plant(ann, 12)).toEqual({ err: ErrorCode.BadValue });
  const { guideInfo, playerInfo } = await ann.ask(new GetCommonInfo_LoginGame_C2S(), GetCommonInfoR_LoginGame_S2C);
  expect([[...guideInfo.finishFlows], playerInfo.info.playerId]).toEqual([[3], player.id]);

  // It is Monday. A clock that is set back begins no day twice.
  for (const time of [{ days: 1 }, { days: 6 }, { seconds: -48 * HOUR }]) await server.game.parts.control.run('clock', time);
  server.game.sessionOf(player)!.close();
  await new TestPlayer(server, 'ann').enter();
  // The first four come from the first entry. One day on gives `day`, six more reach the next
  // Monday and give `week` and a single `day`, and 48 hours back give nothing.
  expect(diaryOf(player).lines).toEqual(['created new', 'week', 'day', 'enter', 'day', 'week', 'day', 'leave', 'enter']);
});

test('an order counts once, for good, and each server has its own boards', () => {
  const folder = stateFolder();
  const pay = () => {
    const { game } = start(folder);
    return game.change(() => ['7', '8', '7'].map((order) => game.realm(1).redeem('order', order)));
  };
  // The second 7 is refused within the same change; after the restart all three are, so redeemed
  // orders are kept in the folder.
  expect([pay(), pay()]).toEqual([[true, true, false], [false, false, false]]);
  const { game } = start(folder);
  game.realm(1).board('tower').set(5, 100);
  expect([1, 2].map((id) => game.realm(id).board('tower').placeOf(5))).toEqual([1, null]);
});

test('what nobody can be told has not happened', async () => {
  const server = start(stateFolder());
  const ann = await new TestPlayer(server, 'ann').enter();
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  for (const seed of [UNSPEAKABLE, TOO_LONG]) expect(await plant(ann, seed)).toEqual({ err: ErrorCode.NotNow });
  // Planting came before the failure, and so did the push for seed 8, yet neither leaves a trace.
  expect([plantsOf(server.game.playerOf('ann', 1)!).size, ann.pushes]).toEqual([0, []]);
});

test('a feature that fails keeps nobody out, and changes nothing', async () => {
  const fail = (player: Player) => {
    note('failed')(player);
    player.push(RipeP_Garden_S2C, { seed: 1 });
    throw new Error('a mistake');
  };
  // Two hooks throw after a note and a push, and neither may remain: `failed` is missing from the
  // diary and `pushes` is empty. Garden stands after this module in the list, and its own notes
  // must still appear.
  const Broken = serverModule(defineModule(902, {}), {}, { newDay: fail, enter: fail, loginData: () => ({ guideInfo: { finishFlows: [-1] } }) });
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  const server = new GameServer(hostParts(), [...serverModules, Broken, Garden]);
  const ann = new TestPlayer(server, 'ann');
  await ann.logIn();
  const player = server.game.playerOf('ann', 1)!;
  server.game.change(() => present(player, [[EEntityType_Common_Enum.EEntityTypeHero, 5, 1]]));
  const { playerInfo } = await ann.ask(new GetCommonInfo_LoginGame_C2S(), GetCommonInfoR_LoginGame_S2C);
  expect([playerInfo.info.playerId, ann.pushes, player.state.gifts.length]).toEqual([player.id, [], 1]);
  expect(diaryOf(player).lines).toEqual(['created new', 'week', 'day', 'enter']);
  expect(log.mock.calls.length).toBe(4);
});

test('what was planned happens once, also when the host was off at its time, and again after a failure', async () => {
  const folder = stateFolder();
  const before = start(folder);
  await plant(await new TestPlayer(before, 'ann').enter(), 3);
  await plant(await new TestPlayer(before, 'bob').enter(), 4);
  const broken = before.game.player(before.game.playerOf('bob', 1)!.id)!;
  // Without the plant, `get(seed)!.ripe` throws when Bob's event runs.
  before.game.change(() => plantsOf(broken).delete(4));

  const after = start(folder);
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  await after.game.parts.control.run('clock', { seconds: HOUR });
  const [ann, bob] = ['ann', 'bob'].map((name) => after.game.playerOf(name, 1)!) as [Player, Player];
  // Ann's ripe plant gives 100; Bob's event failed and was logged once.
  expect([ann.state.fightCap, bob.state.fightCap, log.mock.calls.length]).toEqual([100, 0, 1]);
  after.game.change(() => plantsOf(bob).set(4, { seed: 4, ripe: false }));
  // Ann's flag is taken back so that a second run of her event would show.
  after.game.change(() => void (plantsOf(ann).get(3)!.ripe = false));
  await after.game.parts.control.run('clock', { seconds: HOUR });
  // Her event is done and doesn't run again; Bob's failed one was kept and succeeds now that his
  // plant is back.
  expect([plantsOf(ann).get(3)!.ripe, plantsOf(bob).get(4)!.ripe]).toEqual([false, true]);
});
