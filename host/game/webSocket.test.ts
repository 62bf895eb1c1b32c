import { openWebSocket } from '#client/extension/socket/openWebSocket';
import { decode, encode } from '#client/extension/stream/codec';
import { readFrame, writeFrame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { LoginGame_LoginGame_C2S } from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import { ChangeName_PlayerInfo_C2S, FrameInfoP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { startGameServer } from '#host/game/GameServer';
import { hostParts } from '#tests/hostParts';
import { createServer } from 'node:http';
import { connect, type AddressInfo } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';

async function serve() {
  const server = createServer();
  const gameServer = startGameServer(server, hostParts());
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(async () => {
    await gameServer.close();
    server.close();
  });
  return { game: gameServer.game, port: (server.address() as AddressInfo).port };
}

/** A player who is in the game, and from now on reads nothing of what he is sent. */
async function enterDeaf() {
  const { game, port } = await serve();
  const socket = new WebSocket(`ws://127.0.0.1:${port}/game`);
  onTestFinished(() => socket.terminate());
  await new Promise((resolve) => socket.on('open', resolve));
  let number = 0;
  const send = (request: object, head = { number: ++number, received: number - 1 }) => {
    const record = request.constructor as RecordClass;
    const { define } = game.modules.find((module) => module.define.byRecord(record))!;
    const { id } = define.byRecord(record)!;
    socket.send(writeFrame({ module: define.module, message: id, answers: 0, payload: encode(record, request), ...head }));
  };
  const greet = async (request: object) => {
    send(request, { number: 0, received: 0 });
    return readFrame(await new Promise((resolve) => socket.once('message', resolve))).payload;
  };
  const { accounts, settings } = game.parts;
  const login = { username: 'eve', token: accounts.tokenOf('eve'), clientPasswd: settings.clientPassword, unitServerId: 1 };
  const { playerId } = decode(LoginR_Login_S2C, await greet(new Login_Login_C2S(login))).role!;
  await greet(new LoginGame_LoginGame_C2S({ playerId }));
  socket.pause();
  return { game, player: game.player(playerId)!, send, socket };
}

test('an oversized frame ends its own connection; the others are served on', async () => {
  const { port } = await serve();
  vi.stubGlobal('WebSocket', WebSocket);
  vi.stubGlobal('location', { href: `http://127.0.0.1:${port}/index.html` });
  onTestFinished(() => void vi.unstubAllGlobals());

  const login = writeFrame({ module: 165, message: 2, number: 0, answers: 0, received: 0, payload: new Uint8Array() });
  const talk = (bytes: Uint8Array) =>
    new Promise<number | 'closed'>((resolve) => {
      const connection = openWebSocket('/game', {
        open: () => connection.send(bytes),
        receive: (answer) => (resolve(readFrame(answer).message), connection.close()),
        close: () => resolve('closed'),
      });
    });
  expect(await talk(login)).toBe(3);
  expect(await talk(new Uint8Array(1 << 17))).toBe('closed');
  expect(await talk(login)).toBe(3);
});

test('who knocks at another door is sent away', async () => {
  const { port } = await serve();
  const stranger = connect(port, '127.0.0.1');
  const gone = new Promise((resolve) => stranger.on('close', resolve));
  stranger.write('GET /elsewhere HTTP/1.1\r\nHost: game\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n');
  await gone;
});

test('who takes in nothing of what he is sent is cut off', async () => {
  const { game, player } = await enterDeaf();
  const frames = ['长'.repeat(300_000)];
  for (let sent = 0; game.sessionOf(player)?.connected; sent++) {
    expect(sent).toBeLessThan(100);
    player.push(FrameInfoP_PlayerInfo_S2C, { frames });
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
});

test('whose phone has left the network is away within a minute, and comes back to his session; who only watches stays', async () => {
  vi.useFakeTimers({ toFake: ['setInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  const [silent, watching] = [await enterDeaf(), await enterDeaf()];
  watching.socket.resume();
  const isThere = ({ player }: typeof silent) => player.awaySince === 0;
  const pass = async (seconds: number) => {
    for (let time = 0; time < seconds; time += 10) {
      vi.advanceTimersByTime(10_000);
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  };
  await pass(30);
  expect([silent, watching].map(isThere)).toEqual([true, true]);
  await pass(30);
  expect([silent, watching].map(isThere)).toEqual([false, true]);
  expect(silent.game.sessionOf(silent.player)).not.toBeNull();
});

test('a door opens to the page of this host, and to nobody who stays silent behind it', async () => {
  const { port } = await serve();
  const knock = (headers: object, times = {}) =>
    new Promise((resolve) => {
      const socket = new WebSocket(`ws://127.0.0.1:${port}/game`, { headers: { ...headers }, ...times });
      socket.on('open', () => resolve('in')).on('error', () => resolve('refused'));
      onTestFinished(() => socket.terminate());
    });
  const own = `127.0.0.1:${port}`;
  expect(await knock({ origin: `http://${own}` })).toBe('in');
  expect(await knock({ host: '192.168.0.7:8080', origin: 'http://192.168.0.7:8080' })).toBe('in');
  expect(await knock({ origin: 'http://evil.example.com' })).toBe('refused');
  expect(await knock({ host: `evil.example.com:${port}`, origin: `http://evil.example.com:${port}` })).toBe('refused');

  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const silent = new WebSocket(`ws://${own}/game`);
  await new Promise((resolve) => silent.on('open', resolve));
  const gone = new Promise((resolve) => silent.on('close', resolve));
  vi.advanceTimersByTime(20_000);
  await gone;
});

test('who was sent home changes nothing any more', async () => {
  const { game, player, send } = await enterDeaf();
  const { name } = player.state;
  game.end(game.sessionOf(player)!, ErrorCode.OtherDevice);
  send(new ChangeName_PlayerInfo_C2S({ name: '小灯' }));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(player.state.name).toBe(name);
});
