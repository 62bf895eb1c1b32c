import { ServerHealth, type ServerGroup, type ServerRecord } from '#client/proxy/proto/HttpProto';
import { DAY_SECONDS } from '#client/rules/serverDate';
import type { Store } from '#host/store/Store';

const WORLDS = [
  { s_id: 1, name: '晨曦草原', health: ServerHealth.Smooth, daysOpen: 30 },
  { s_id: 2, name: '星光海岸', health: ServerHealth.New, daysOpen: 0 },
];

/** The worlds that players choose from. They all live on this host, each with its own players. */
export class Servers {
  readonly all: ServerRecord[];

  constructor(store: Store) {
    const now = Math.floor(Date.now() / 1000);
    // The clock may have been ahead by mistake.
    const firstStart = Math.min(store.read<number>('host', 'first-start') ?? now, now);
    store.write('host', 'first-start', firstStart);
    this.all = WORLDS.map(({ s_id, name, health, daysOpen }) => ({
      area: s_id,
      s_id,
      s_name: name,
      list_name: name,
      s_healthStatus: health,
      openTime: firstStart - daysOpen * DAY_SECONDS,
      address: '/game',
    }));
  }

  get groups(): ServerGroup[] {
    return [{ list: this.all }];
  }

  get recommended(): ServerRecord[] {
    return this.all.filter((server) => server.s_healthStatus === ServerHealth.New);
  }

  find(id: number): ServerRecord | null {
    return this.all.find((server) => server.s_id === id) ?? null;
  }

  /** For tests: another health or opening time. */
  change(id: number, changes: Partial<Pick<ServerRecord, 's_healthStatus' | 'openTime'>>): ServerRecord {
    const server = this.find(id);
    if (!server) throw new Error(`no server ${id}`);
    return Object.assign(server, changes);
  }

  isFull(id: number): boolean {
    const health = this.find(id)?.s_healthStatus;
    return health === ServerHealth.Full || health === ServerHealth.Crowded;
  }
}
