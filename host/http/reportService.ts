import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import type { HostParts } from '#host/HostParts';
import type { HttpServices } from '#host/http/HttpServices';
import { valueOf } from '#host/http/HttpServices';

type Step = { type: number };
/** So many reports are kept; the oldest make room. All of them are written with each new one. */
const MOST_REPORTS = 500;
const [LONGEST_ID, LONGEST_TEXT] = [20, 500];

/** Counts how many players reach each step of the game. */
export function addReportService(http: HttpServices, { store }: HostParts): void {
  http.on('game_center_api', 'nodeRecord', (query) => {
    const steps = (JSON.parse(valueOf(query, 'steps')) as Step[]).filter(({ type }) => Number.isInteger(type) && type in ReportType);
    store.transaction(() => {
      for (const { type } of steps) store.write('steps', String(type), (store.read<number>('steps', String(type)) ?? 0) + 1);
    });
    return { status: 1 };
  });
  // Whoever runs the host finds them in its store.
  http.on('game_center_api', 'set_reportMsgApi', (query) => {
    const [type, from, by] = ['type', 'from_id', 'report_id'].map((name) => valueOf(query, name).slice(0, LONGEST_ID));
    const text = valueOf(query, 'from_content').slice(0, LONGEST_TEXT);
    const reports = store.read<object[]>('reports', 'all') ?? [];
    store.write('reports', 'all', [...reports, { type, from, by, text }].slice(-MOST_REPORTS));
    return { status: 1 };
  });
  // Nobody is paid for advertisements here.
  http.on('game_center_api', 'recordAdsApi', () => ({ status: 1 }));
}
