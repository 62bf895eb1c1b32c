import { HangUpLO } from '#client/config/lo/HangUpLO';
import { defineModule } from '#client/extension/stream/defineModule';
import { Message, uint32 } from '#client/extension/stream/Message';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ChangeName_PlayerInfo_C2S, ChangeNameR_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { saidIn } from '#client/rules/town/names';
import { grant, owe, pay } from '#host/game/booking';
import { recurring } from '#host/game/events';
import { GameServer } from '#host/game/GameServer';
import { serverModules } from '#host/game/modules';
import type { Player } from '#host/game/Player';
import { rankingOf } from '#host/game/rankings';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { ownSide } from '#host/module/battle/battles';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';

beforeAll(loadContent);

class Rob_Street_C2S extends Message({ playerId: uint32 }) {}
class RobR_Street_S2C extends Message({ err: uint32, left: uint32 }) {}
class RobbedP_Street_S2C extends Message({ playerId: uint32 }) {}

const DIAMONDS = [1, 1] as const;
const HATS = 3;
const hatsOf = (player: Player) => player.part('Hats', () => ({ left: HATS }));

/** A feature in which players meet: whoever robs somebody of a hat sells it, and the whole club hears of it. */
const Street = serverModule(defineModule(903, { Rob_Street_C2S, RobR_Street_S2C, RobbedP_Street_S2C }), {
  Rob(player, { playerId = 0 }) {
    const victim = player.game.player(playerId);
    demand(victim && hatsOf(victim).left > 0, ErrorCode.BadValue);
    demand(player.today('Street', () => ({ robbed: 0 })).robbed++ < 2, ErrorCode.LimitReached);
    hatsOf(victim).left--;
    grant(player, [[...DIAMONDS, 10]]);
    player.group('Club')?.push(RobbedP_Street_S2C, { playerId });
    return { left: hatsOf(victim).left };
  },
});

const start = (folder = stateFolder()) => new GameServer(hostParts(folder), [...serverModules, Street]);
const rob = (who: TestPlayer, { id }: Player) => who.ask(new Rob_Street_C2S({ playerId: id }), RobR_Street_S2C);
const neighbours = ({ game }: GameServer): Player[] => game.realm(1).playerIds.map((id) => game.player(id)!);

test('a player whom nobody plays loses something to one player, another one sees it, and so it is after a restart', async () => {
  const folder = stateFolder();
  let server = start(folder);
  const people = () => ['ann', 'bob'].map((name) => server.game.playerOf(name, 1)!) as [Player, Player];
  const comeIn = () => Promise.all(['ann', 'bob'].map((name) => new TestPlayer(server, name).enter())) as Promise<[TestPlayer, TestPlayer]>;
  let [ann, bob] = await comeIn();
  const [, , , robot] = neighbours(server);
  server.game.change(() => {
    const club = server.game.realm(1).newGroup('Club');
    for (const player of people()) club.join(player);
  });
  expect(await rob(ann, robot!)).toEqual({ left: 2 });
  expect(bob.pushes).toContainEqual(new RobbedP_Street_S2C({ playerId: robot!.id }));

  server = start(folder);
  [ann, bob] = await comeIn();
  expect([await rob(ann, robot!), await rob(ann, robot!)]).toEqual([{ left: 1 }, { err: ErrorCode.LimitReached }]);
  await server.game.parts.control.run('clock', { days: 1 });
  expect([await rob(ann, robot!), await rob(bob, robot!)]).toEqual([{ left: 0 }, { err: ErrorCode.BadValue }]);
  server.game.change(() => people()[0].group('Club')!.disband());
  expect([people()[1].group('Club'), server.game.realm(1).groups('Club')]).toEqual([null, []]);
});

test('whom nobody plays is like everybody: grows by the day, fights with a team fit for his section, pays, and has a name of his own', () => {
  const server = start();
  const { game } = server;
  const town = neighbours(server);
  expect(new Set(town.map(({ state }) => state.name)).size).toBe(town.length);
  for (const robot of town) {
    const { fightCapacity } = HangUpLO.get(robot.state.riskLayer)!;
    // From a tenth to six tenths more; whole levels leave a rest.
    expect(Math.abs(robot.state.fightCap / fightCapacity - 1.35), `section ${robot.state.riskLayer}`).toBeLessThan(0.35);
    expect(ownSide(robot, Module.Champion).entities.length).toBeGreaterThan(0);
  }
  const [robot] = town;
  const before = robot!.state.money[0]!;
  game.change(() => owe(robot!, 1, [[...DIAMONDS, 30]]));
  game.change(() => pay(robot!, [[...DIAMONDS, 20]]));
  expect(robot!.state.money[0]).toBe(before + 10);
  expect(rankingOf(game.realm(1), Ranking.RankingTypeFightCap).top(town.length)).toHaveLength(town.length);

  const sections = () => neighbours(server).reduce((sum, { state }) => sum + state.riskLayer, 0);
  const today = sections();
  game.clock.move(DAY_SECONDS);
  expect(sections()).toBeGreaterThan(today);
});

test('a name belongs to one player, however it is written, and leads to him when he is away', async () => {
  const server = start();
  const [ann, bob] = [await new TestPlayer(server, 'ann').enter(), await new TestPlayer(server, 'bob').enter()];
  const call = (who: TestPlayer, name: string) => who.ask(new ChangeName_PlayerInfo_C2S({ name }), ChangeNameR_PlayerInfo_S2C);
  const taken = { err: ErrorCode.NameTaken };
  expect(await call(ann, 'Momo先生')).not.toHaveProperty('err');
  const neighbour = neighbours(server)[0]!;
  const inKorean = saidIn('kr', neighbour.name);
  const wishes = ['MOMO先生', '旅人100000', neighbour.state.name, inKorean];
  for (const name of wishes) expect(await call(bob, name), name).toEqual(taken);
  const { names } = server.game.realm(1);
  expect([inKorean === neighbour.state.name, names.ownerOf(inKorean)]).toEqual([false, neighbour]);
  expect(names.ownerOf('ｍｏｍｏ先生')).toBe(server.game.playerOf('ann', 1));
  server.game.change(() => grant(server.game.playerOf('ann', 1)!, [[...DIAMONDS, 1000]]));
  await call(ann, '阿福');
  expect(await call(bob, 'momo先生')).not.toHaveProperty('err');
});

test('dates that passed while the host was off are made up for in order, once; one that fails holds up the later ones', async () => {
  const seen: number[] = [];
  let fails = false;
  recurring('a test of dates', (after) => (Math.floor(after / DAY_SECONDS) + 1) * DAY_SECONDS, (_game, at) => {
    if (fails) throw new Error('a mistake');
    seen.push(at / DAY_SECONDS);
  });
  const folder = stateFolder();
  const first = Math.floor(start(folder).game.clock.now / DAY_SECONDS) + 1;
  const { game } = start(folder);
  game.clock.move(3 * DAY_SECONDS);
  game.tick(Infinity);
  game.tick(Infinity);
  expect(seen).toEqual([first, first + 1, first + 2]);

  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => log.mockRestore());
  fails = true;
  game.clock.move(2 * DAY_SECONDS);
  game.tick(Infinity);
  fails = false;
  game.tick(Infinity);
  expect([seen.length, log.mock.calls.length]).toEqual([3, 1]);
  game.clock.move(60);
  game.tick(Infinity);
  expect(seen).toEqual([first, first + 1, first + 2, first + 3, first + 4]);

  // A clock that was a month ahead and is set right.
  game.clock.move(30 * DAY_SECONDS);
  game.tick(Infinity);
  game.clock.move(-30 * DAY_SECONDS);
  game.tick(Infinity);
  seen.length = 0;
  game.clock.move(DAY_SECONDS);
  game.tick(Infinity);
  expect(seen).toHaveLength(1);
});
