import type { Random } from '#client/rules/random';
import { Accounts } from '#host/Accounts';
import { Control } from '#host/control';
import type { Forum } from '#host/Forum';
import { luck } from '#host/game/luck';
import { PRESETS } from '#host/game/newPlayer';
import { Roles } from '#host/game/Roles';
import { Servers } from '#host/Servers';
import { loadSettings, type Settings } from '#host/settings';
import { Store } from '#host/store/Store';
import type { Till } from '#host/Till';

/** What the services of one host share. */
export interface HostParts {
  store: Store;
  settings: Settings;
  accounts: Accounts;
  servers: Servers;
  roles: Roles;
  control: Control;
  testMode: boolean;
  /** All that is left to chance in the game draws from here. */
  random: Random;
  /** There as soon as the game server has begun. */
  till?: Till;
  forum?: Forum;
  /** What `tools` have built. */
  buildDir?: string;
}

/** Goes on with the state of an earlier host in the same folder. */
export function openHostParts(stateDir: string, testMode: boolean): HostParts {
  const store = new Store(stateDir);
  const settings = loadSettings(store);
  const accounts = new Accounts(store, settings.tokenKey);
  const servers = new Servers(store);
  const roles = new Roles(store);
  const control = new Control(testMode);
  control.register('server', ({ id, ...changes }) => servers.change(id, changes));
  control.register('account', ({ name, secret = name, preset = 'new' }) => {
    if (!Object.hasOwn(PRESETS, preset)) throw new Error(`no preset "${preset}"; there are ${Object.keys(PRESETS).join(', ')}`);
    return { made: accounts.register(name, secret, preset) };
  });
  return { store, settings, accounts, servers, roles, control, testMode, random: luck };
}
