import type { HttpServices } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';

type Step = { type: number };

/** Counts how many players reach each step of the game. */
export function addReportService(http: HttpServices, { store }: HostParts): void {
  http.on('game_center_api', 'nodeRecord', (query) => {
    const counts = store.read<Record<string, number>>('steps') ?? {};
    for (const { type } of JSON.parse(query.get('steps') ?? '[]') as Step[]) counts[Number(type)] = (counts[Number(type)] ?? 0) + 1;
    store.write('steps', counts);
    return { status: 1 };
  });
}
