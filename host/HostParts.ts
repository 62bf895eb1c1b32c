import type { Accounts } from '#host/Accounts';
import type { Control } from '#host/control';
import type { Servers } from '#host/Servers';
import type { Settings } from '#host/settings';
import type { Store } from '#host/store/Store';

/** What the services of one host share. */
export interface HostParts {
  store: Store;
  settings: Settings;
  accounts: Accounts;
  servers: Servers;
  control: Control;
  testMode: boolean;
}
