import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import { Accounts } from '#host/Accounts';
import { Control } from '#host/control';
import type { HostParts } from '#host/HostParts';
import { Servers } from '#host/Servers';
import { loadSettings } from '#host/settings';
import { Store } from '#host/store/Store';

/** A folder for the state of a host; it is gone after the test. */
export function stateFolder(): string {
  const folder = mkdtempSync(join(tmpdir(), 'host-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

/** What a host starts with. Another start in the same folder goes on with its state. */
export function hostParts(folder = stateFolder()): HostParts {
  const store = new Store(folder);
  const settings = loadSettings(store);
  return {
    store,
    settings,
    accounts: new Accounts(store, settings.tokenKey),
    servers: new Servers(store),
    control: new Control(true),
    testMode: true,
  };
}
