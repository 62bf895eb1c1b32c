import { decode, encode } from '#client/extension/stream/codec';
import { writeFrame, type Frame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { ServerHealth } from '#client/proxy/proto/HttpProto';
import {
  GetCommonInfo_LoginGame_C2S,
  GetCommonInfoR_LoginGame_S2C,
  LoginGame_LoginGame_C2S,
  Ping_LoginGame_C2S,
  PingR_LoginGame_S2C,
} from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import {
  FrameInfoP_PlayerInfo_S2C,
  GetMultiBasePlayerInfos_PlayerInfo_C2S,
  GetMultiBasePlayerInfosR_PlayerInfo_S2C,
  GetPlayerMoney_PlayerInfo_C2S,
  GetPlayerMoneyR_PlayerInfo_S2C,
  OnNewDayP_PlayerInfo_S2C,
  PushErrorP_PlayerInfo_S2C,
  type redeemRewardP_PlayerInfo_S2C,
} from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { present } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import type { Player } from '#host/game/Player';
import type { HostParts } from '#host/HostParts';
import { logIn } from '#host/module/login/Login';
import { hostParts, stateFolder } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';
import { settled } from '#tests/time';
import fc from 'fast-check';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

let parts: HostParts;
let server: GameServer;

beforeEach(() => {
  parts = hostParts();
  server = new GameServer(parts);
});

const moneyOf = async (player: TestPlayer) => (await player.ask(new GetPlayerMoney_PlayerInfo_C2S(), GetPlayerMoneyR_PlayerInfo_S2C)).money;

test.each<[string, ErrorCode, () => string | void]>([
  ['without the token of the account', ErrorCode.BadValue, () => '0123'],
  ['to a full server', ErrorCode.ServerFull, () => void (parts.servers.all[0]!.s_healthStatus = ServerHealth.Full)],
  ['before the server opens', ErrorCode.NotNow, () => void (parts.servers.all[0]!.openTime = Date.now())],
])('nobody gets in %s', async (_when, code, prepare) => {
  const token = prepare() ?? undefined;
  expect(await new TestPlayer(server, 'ann').logIn(token)).toMatchObject({ err: code });
});

test.each([['{"language":3}', '여행자100000'], ['{"language":"join"}', '旅人100000']])('whose first words are %s is called %s', (ext, name) => {
  const account = { username: 'ann', token: parts.accounts.tokenOf('ann'), clientPasswd: parts.settings.clientPassword, unitServerId: 1 };
  expect(logIn(server.game, { ...account, ext }).player.state.name).toBe(name);
});

test('bytes that are no frames end their own connection only', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const frame = (head: Partial<Frame>) => writeFrame({ module: 5, message: 5, number: 1, answers: 0, received: 0, payload: new Uint8Array(9), ...head });
  const strangers: [string, Uint8Array][] = [
    ['nothing', new Uint8Array()],
    ['half a frame', frame({}).slice(0, 24)],
    ['more than its length', new Uint8Array([...frame({}), 1])],
    ['a request before any login', frame({})],
    ['a login that can not be read', frame({ number: 0, module: 165, payload: new Uint8Array([255, 255]) })],
  ];
  const outcomeOf = (bytes: Uint8Array) => {
    const outcomes: string[] = [];
    server.accept({ send: () => outcomes.push('answered'), close: () => outcomes.push('closed') }).receive(bytes);
    return outcomes.join();
  };
  for (const [what, bytes] of strangers) expect(outcomeOf(bytes), what).toBe('closed');
  const anyLogin = fc.record({ module: fc.constantFrom(2, 165), payload: fc.uint8Array({ maxLength: 60 }) });
  fc.assert(fc.property(anyLogin, (login) => ['answered', 'closed'].includes(outcomeOf(frame({ ...login, number: 0 })))));
  expect(await moneyOf(ann)).toHaveLength(23);
});

test('players who came over one connection are gone when it closes', () => {
  const players: Player[] = [];
  const visitor = server.accept({ send: () => {}, close: () => {} });
  const greet = (module: number, message: number, record: object) => visitor.receive(writeFrame({
    module,
    message,
    number: 0,
    answers: 0,
    received: 0,
    payload: encode(record.constructor as RecordClass, record),
  }));
  for (const username of ['ann', 'bob']) {
    const token = parts.accounts.tokenOf(username);
    greet(165, 2, new Login_Login_C2S({ username, token, clientPasswd: parts.settings.clientPassword, unitServerId: 1 }));
    players.push(server.game.playerOf(username, 1)!);
    greet(2, 4, new LoginGame_LoginGame_C2S({ playerId: players.at(-1)!.id }));
  }
  const there = () => players.map((player) => server.game.sessionOf(player)!.connected);
  expect(there()).toEqual([false, true]);
  visitor.close();
  expect(there()).toEqual([false, false]);
});

test('a request that nobody knows or that is damaged is answered with an error', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const errorOf = async (module: number, id: number, ...payload: number[]) =>
    decode(LoginR_Login_S2C, await ann.askRaw(module, id, new Uint8Array(payload))).err;
  expect(await errorOf(2, 8, 8, 200)).toBe(ErrorCode.BadValue);
  expect(await errorOf(2, 9999)).toBe(ErrorCode.BadValue);
  expect(await errorOf(999, 1)).toBe(ErrorCode.BadValue);
});

test('a second device ends the session of the first, which gets no second chance in it', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const other = await new TestPlayer(server, 'ann').enter();
  expect(ann.pushes).toEqual([new PushErrorP_PlayerInfo_S2C({ err: ErrorCode.OtherDevice })]);
  expect([ann.connected, other.connected]).toEqual([false, true]);
});

test('a host that stops tells the players, and has noted at once how long they were there', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  await parts.control.run('clock', { seconds: 90 });
  void server.close();
  expect(server.game.playerOf('ann', 1)!.state.onLineTime).toBe(90);
  await settled();
  expect(ann.pushes).toEqual([new PushErrorP_PlayerInfo_S2C({ err: ErrorCode.ServerStops })]);
});

test('players can leave although the disk is full', async () => {
  await new TestPlayer(server, 'ann').enter();
  await parts.control.run('clock', { seconds: 90 });
  const player = server.game.playerOf('ann', 1)!;
  const write = vi.spyOn(parts.store, 'putText').mockImplementation(() => {
    throw new Error('the disk is full');
  });
  const log = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  server.game.sessionOf(player)!.close();
  expect([log.mock.calls.length, player.state.onLineTime]).toEqual([1, 0]);
  write.mockRestore();
  expect(await moneyOf(await new TestPlayer(server, 'ann').enter())).toHaveLength(23);
});

test('who takes in nothing of what he is sent begins anew', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const frames = ['长'.repeat(300_000)];
  for (let i = 0; i < 5; i++) server.game.playerOf('ann', 1)!.push(FrameInfoP_PlayerInfo_S2C, { frames });
  server.game.tick();
  await settled();
  expect([ann.connected, server.game.sessions]).toEqual([false, []]);
});

test('a new day is told once, also to who enters in it again', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const { state } = server.game.playerOf('ann', 1)!;
  await parts.control.run('clock', { days: 1 });
  server.game.tick(Infinity);
  await settled();
  const told = ({ pushes }: TestPlayer) => pushes.filter((push) => push instanceof OnNewDayP_PlayerInfo_S2C).length;
  expect(told(ann)).toBe(1);
  expect(state.loginDays).toBe(2);
  const again = await new TestPlayer(server, 'ann').enter();
  expect(told(again)).toBe(0);
  expect(state.loginDays).toBe(2);
});

test('what is given while a player is away or entering is booked once and shown', async () => {
  const ann = new TestPlayer(server, 'ann');
  await ann.logIn();
  const player = server.game.playerOf('ann', 1)!;
  const give = (num: number) => server.game.change(() => present(player, [[1, 2, num]]));
  give(10);
  const { playerInfo } = await ann.ask(new GetCommonInfo_LoginGame_C2S(), GetCommonInfoR_LoginGame_S2C);
  expect([playerInfo.playerMoney.money[1], ann.pushes.length]).toEqual([10, 1]);
  give(5);
  expect([(await moneyOf(ann))[1], ann.pushes.length]).toEqual([10, 1]);
  await ann.ask(new Ping_LoginGame_C2S({ inGame: true }), PingR_LoginGame_S2C);
  give(1);
  expect((await moneyOf(ann))[1]).toBe(16);
  expect(ann.pushes.map((push) => (push as redeemRewardP_PlayerInfo_S2C).clientReward.items[0]!.num)).toEqual([10, 5, 1]);
});

test('everybody has a card, robots too, and strangers can ask for it', async () => {
  const bob = await new TestPlayer(server, 'bob').enter();
  const { playerId } = server.game.playerOf('bob', 1)!.state;
  const [neighbour] = server.game.realm(1).playerIds.map((id) => server.game.player(id)!);
  const ids = [playerId, neighbour!.id, 1, 99999, playerId + 1, -5];
  const ask = new GetMultiBasePlayerInfos_PlayerInfo_C2S({ playerIds: ids });
  const { baseInfos } = await bob.ask(ask, GetMultiBasePlayerInfosR_PlayerInfo_S2C);
  expect(baseInfos.map((info) => info.name)).toEqual([`旅人${playerId}`, neighbour!.name]);
});

test('a killed host comes back with the same player', async () => {
  const folder = stateFolder();
  const before = new GameServer(hostParts(folder));
  await new TestPlayer(before, 'ann').enter();
  before.game.change(() => present(before.game.playerOf('ann', 1)!, [[1, 1, 7]]));
  const kept = structuredClone(before.game.playerOf('ann', 1)!.state);

  const after = new GameServer(hostParts(folder));
  const ann = await new TestPlayer(after, 'ann').enter();
  expect((await moneyOf(ann))[0]).toBe(7);
  expect(after.game.player(kept.playerId)!.state).toEqual(kept);
});

test('tests order replies to fail or to stay out', async () => {
  const ann = await new TestPlayer(server, 'ann').enter();
  const reply = 'GetPlayerMoneyR_PlayerInfo_S2C';
  await parts.control.run('fail', { reply, err: ErrorCode.Locked });
  expect(await ann.ask(new GetPlayerMoney_PlayerInfo_C2S(), GetPlayerMoneyR_PlayerInfo_S2C)).toEqual({ err: ErrorCode.Locked });
  await parts.control.run('fail', { reply, mute: true });
  await expect(moneyOf(ann)).rejects.toThrow('0 answers');
  expect(await moneyOf(ann)).toHaveLength(23);
});
