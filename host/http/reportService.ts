import type { HttpServices } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';
import { valueOf } from '#host/http/HttpServices';

type Step = { type: number };

/** Counts how many players reach each step of the game. */
export function addReportService(http: HttpServices, { store }: HostParts): void {
  http.on('game_center_api', 'nodeRecord', (query) => {
    const counts = store.read<Record<string, number>>('host', 'steps') ?? {};
    const steps = (JSON.parse(valueOf(query, 'steps')) as Step[]).map(({ type }) => Number(type));
    for (const step of steps) counts[step] = (counts[step] ?? 0) + 1;
    store.write('host', 'steps', counts);
    return { status: 1 };
  });
}
