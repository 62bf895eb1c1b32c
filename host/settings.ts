import type { Store } from '#host/store/Store';
import { randomBytes, randomInt } from 'node:crypto';

/** What client and host of one deployment have in common. Each machine makes its own at its first start. */
export interface Settings {
  signKey: string;
  project: string;
  clientPassword: string;
  deviceId: string;
  /** Never leaves the host. */
  tokenKey: string;
}

export function loadSettings(store: Store): Settings {
  const kept = store.read<Settings>('host', 'settings');
  if (kept) return kept;
  const settings = {
    signKey: randomBytes(16).toString('hex'),
    project: 'local',
    clientPassword: randomBytes(4).toString('hex').slice(1),
    deviceId: Array.from({ length: 16 }, () => randomInt(10)).join(''),
    tokenKey: randomBytes(32).toString('hex'),
  };
  store.write('host', 'settings', settings);
  return settings;
}
