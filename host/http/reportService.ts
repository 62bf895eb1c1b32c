import type { HttpServices } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';
import { valueOf } from '#host/http/HttpServices';

type Step = { type: number };

/** Counts how many players reach each step of the game. */
export function addReportService(http: HttpServices, { store }: HostParts): void {
  http.on('game_center_api', 'nodeRecord', (query) => {
    const steps = (JSON.parse(valueOf(query, 'steps')) as Step[]).map(({ type }) => String(Number(type)));
    store.transaction(() => {
      for (const step of steps) store.write('steps', step, (store.read<number>('steps', step) ?? 0) + 1);
    });
    return { status: 1 };
  });
  // Nobody is paid for advertisements here.
  http.on('game_center_api', 'recordAdsApi', () => ({ status: 1 }));
}
