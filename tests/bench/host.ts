/*
 * Logs one player into a host in the same process, enlarges his record and counts how many pings,
 * reads and changes are answered per second. Requests pass through the client's codec and framing,
 * but reach the host by a plain call. enter does the login and hands back ask, which perSecond
 * then calls over and over.
 */
import { decode, encode } from '#client/extension/stream/codec';
import { readFrame, writeFrame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { LoginGame_LoginGame_C2S, Ping_LoginGame_C2S } from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import { ChangeAvatar_PlayerInfo_C2S, GetPlayerInfo_PlayerInfo_C2S } from '#client/proxy/proto/PlayerInfoProto';
import { GameServer } from '#host/game/GameServer';
import { openHostParts } from '#host/HostParts';
import { loadTables } from '#host/tables';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const HEROES = 400;
const LETTER = 'x'.repeat(1000);
const SECONDS = 2;

/** One player of 400 kB on one core, without the network. Each change waits for the disk. */
export function benchHost() {
  const folder = mkdtempSync(join(tmpdir(), 'host-'));
  loadTables('build');
  const parts = openHostParts(folder, false);
  const { game, ask } = enter(new GameServer(parts));
  const player = game.playerOf('ann', 1)!;
  game.change(() => {
    for (let uuid = 0; uuid < HEROES; uuid++) player.collection('heroes').set(uuid, { uuid, LETTER });
  });
  // Turns alternate between the two, so that no change asks for the avatar which the one before
  // has just set.
  const avatars = ['', 'head_summoner_1'];
  // At 40,000 pings per second, 1e7 / 40,000 is 250, and a tenth of it gives 25 microseconds:
  // dividing by ten after rounding keeps one decimal.
  const figures = {
    pingMicroseconds: Math.round(1e7 / perSecond(() => ask(new Ping_LoginGame_C2S()))) / 10,
    hostReadsPerSecond: perSecond(() => ask(new GetPlayerInfo_PlayerInfo_C2S())),
    hostChangesPerSecond: perSecond((turn) => ask(new ChangeAvatar_PlayerInfo_C2S({ avatar: avatars[turn % 2] }))),
  };
  parts.store.close();
  rmSync(folder, { recursive: true });
  return figures;
}

function enter(server: GameServer) {
  const { game } = server;
  let answer: Uint8Array = new Uint8Array();
  let [sent, received] = [0, 0];
  const visitor = server.accept({ send: (bytes) => void (answer = bytes), close: () => {} });
  const send = (request: object, number: number): Uint8Array => {
    const record = request.constructor as RecordClass;
    const { define } = game.modules.find((module) => module.define.byRecord(record))!;
    const message = define.byRecord(record)!.id;
    // The answer is read as soon as receive returns, so the host must have sent it by then, or the
    // former frame would be read again.
    visitor.receive(writeFrame({ module: define.module, message, number, answers: 0, received, payload: encode(record, request) }));
    const frame = readFrame(answer);
    received = frame.number;
    return frame.payload;
  };
  const { accounts, settings } = game.parts;
  const login = { username: 'ann', token: accounts.tokenOf('ann'), clientPasswd: settings.clientPassword, unitServerId: 1 };
  const { playerId } = decode(LoginR_Login_S2C, send(new Login_Login_C2S(login), 0)).role!;
  send(new LoginGame_LoginGame_C2S({ playerId }), 0);
  // Both login requests carry the number 0; counting starts at 1 with the first request after
  // them.
  return { game, ask: (request: object) => send(request, ++sent) };
}

function perSecond(action: (turn: number) => void): number {
  const start = performance.now();
  let turns = 0;
  // The clock is read before each turn, so the last one may run past the end.
  while (performance.now() - start < SECONDS * 1000) action(turns++);
  return Math.round(turns / SECONDS);
}
