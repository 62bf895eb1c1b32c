import { startGameServer } from '#host/game/GameServer';
import type { AddressInfo, Socket } from 'node:net';
import { fileURLToPath } from 'node:url';
import '#host/collectGarbage';
import type { HostParts } from '#host/HostParts';
import { gameServices } from '#host/http/gameServices';
import type { Bring } from '#host/http/Resources';
import { createWebServer } from '#host/http/webServer';
import { noteAddress, openAlone } from '#host/onlyHost';
import { loadTables } from '#host/tables';

export interface HostOptions {
  stateDir: string;
  /** From `openAlone`, where the folder was taken before there was anything to run. */
  opened?: HostParts;
  /** 0 takes any free one. */
  port?: number;
  /** Others than this machine reach the host only when it listens elsewhere, such as on 0.0.0.0. */
  listenOn?: string;
  buildDir?: string;
  /** Makes files of the page that the build has left for later. */
  bring?: Bring;
  /** Opens the commands of `Control`. */
  testMode?: boolean;
}

const GOODBYE_MS = 200;
const BUILD = fileURLToPath(new URL('../build', import.meta.url));

export async function startHost(options: HostOptions) {
  const { stateDir, opened, port = 0, listenOn = '127.0.0.1', buildDir = BUILD, bring, testMode = false } = options;
  loadTables(buildDir);
  const parts = { ...(opened ?? (await openAlone(stateDir, testMode))), buildDir };
  const services = gameServices(parts);
  const server = createWebServer(parts, services, buildDir, bring);
  const game = startGameServer(server, parts);
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, listenOn, resolve));
  const name = listenOn.includes(':') ? `[${listenOn}]` : listenOn;
  const address = `http://${name}:${(server.address() as AddressInfo).port}`;
  noteAddress(stateDir, address);

  return {
    address,
    ...parts,
    services,
    game,
    /** Players still hear of it; who doesn't leave is cut off. */
    async close() {
      await game.close();
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeIdleConnections();
      const patience = setTimeout(() => sockets.forEach((socket) => socket.destroy()), GOODBYE_MS);
      await closed;
      clearTimeout(patience);
      parts.store.close();
    },
  };
}
