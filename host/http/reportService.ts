import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import type { HttpServices } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';
import { valueOf } from '#host/http/HttpServices';

type Step = { type: number };

/** Counts how many players reach each step of the game. */
export function addReportService(http: HttpServices, { store }: HostParts): void {
  http.on('game_center_api', 'nodeRecord', (query) => {
    const steps = (JSON.parse(valueOf(query, 'steps')) as Step[]).filter(({ type }) => Number.isInteger(type) && type in ReportType);
    store.transaction(() => {
      for (const { type } of steps) store.write('steps', String(type), (store.read<number>('steps', String(type)) ?? 0) + 1);
    });
    return { status: 1 };
  });
  // Nobody is paid for advertisements here.
  http.on('game_center_api', 'recordAdsApi', () => ({ status: 1 }));
}
