import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket } from 'ws';
import { expect, onTestFinished, test, vi } from 'vitest';
import { openWebSocket } from '#client/extension/socket/openWebSocket';
import { readFrame, writeFrame } from '#client/extension/stream/Frame';
import { startGameServer } from '#host/game/GameServer';
import { hostParts } from '#tests/hostParts';

test('an oversized frame ends its own connection; the others are served on', async () => {
  const server = createServer();
  startGameServer(server, hostParts());
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  vi.stubGlobal('WebSocket', WebSocket);
  vi.stubGlobal('location', { href: `http://127.0.0.1:${(server.address() as AddressInfo).port}/index.html` });
  onTestFinished(() => {
    vi.unstubAllGlobals();
    server.close();
  });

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
  expect(await talk(new Uint8Array(2 << 20))).toBe('closed');
  expect(await talk(login)).toBe(3);
});
