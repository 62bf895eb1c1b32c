import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { Accounts } from '#host/Accounts';
import { Control } from '#host/control';
import { startGameServer } from '#host/game/GameServer';
import type { HostParts } from '#host/HostParts';
import { createWebServer } from '#host/http/webServer';
import { Servers } from '#host/Servers';
import { loadSettings } from '#host/settings';
import { Store } from '#host/store/Store';

export interface HostOptions {
  stateDir: string;
  /** 0 takes any free one. */
  port?: number;
  /** Others than this machine reach the host only when it listens elsewhere, such as on 0.0.0.0. */
  listenOn?: string;
  buildDir?: string;
  /** Opens the commands of `Control`. */
  testMode?: boolean;
}

const BUILD = fileURLToPath(new URL('../build', import.meta.url));

export async function startHost({ stateDir, port = 0, listenOn = '127.0.0.1', buildDir = BUILD, testMode = false }: HostOptions) {
  const store = new Store(stateDir);
  const settings = loadSettings(store);
  const control = new Control(testMode);
  const parts: HostParts = {
    store,
    settings,
    control,
    testMode,
    accounts: new Accounts(store, settings.tokenKey),
    servers: new Servers(store),
  };
  control.register('server', ({ id, ...changes }) => parts.servers.change(id, changes));
  control.register('account', ({ name, secret, preset }) => parts.accounts.register(name, secret, preset));
  const { server, services } = createWebServer(parts, buildDir);
  const game = startGameServer(server, parts);
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, listenOn, resolve));

  return {
    address: `http://${listenOn}:${(server.address() as AddressInfo).port}`,
    ...parts,
    services,
    game,
    async close() {
      await game.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
