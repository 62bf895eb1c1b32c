import type { HostParts } from '#host/HostParts';

const ADDRESS = 'address';

/** Players live in the memory of their host: a second one in the same folder would overwrite them. */
export async function demandOnlyHost({ store, settings }: HostParts): Promise<void> {
  const address = store.read<string>(ADDRESS);
  if (!address) return;
  const answer = await fetch(`${address}/launch.js`, { signal: AbortSignal.timeout(2000) }).then((reply) => reply.text(), () => '');
  // After a crash another program may have taken the port.
  if (answer.includes(settings.signKey)) throw new HostRunsAlready(address);
}

export function noteAddress({ store }: HostParts, address: string): void {
  store.write(ADDRESS, address);
}

export class HostRunsAlready extends Error {
  constructor(address: string) {
    super(`The game is running already, at ${address}. Another one needs a folder of its own: STATE_DIR=other npm start`);
  }
}
